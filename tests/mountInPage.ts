import { mount } from '@vue/test-utils'
import { type Component, nextTick } from 'vue'
import PageStack from '@/components/frame/PageStack.vue'
import { departing, startPages, topPage } from '@/platform/pages'

/** Shows the component as the only page. `/pages/user` is an empty page to cover it with. Needs no timers. */
export async function mountInPage(component: Component) {
  history.replaceState(null, '', '/')
  startPages({
    routes: ['/pages/index', '/pages/user'].map((path) => ({ path, bar: 'own' })),
    entry: '/pages/index',
    load: async (path) => (path === '/pages/index' ? component : { render: () => null }),
  })
  departing.value = []
  const wrapper = mount(PageStack)
  for (let ticks = 0; ticks < 20 && !topPage()?.drawn; ticks += 1) await nextTick()
  return wrapper
}
