// All pages but the home page. The build adds the names of all files that each of them needs: that makes a long list,
// which comes after the first screen.

import type { Component } from 'vue'

export const otherPages = import.meta.glob<{ default: Component }>(['/src/pages/**/*.vue', '!/src/pages/index.vue'])
