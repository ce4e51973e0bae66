import type { Plugin } from 'vite'

/** Fills `__PREVIEW_ORIGINS__` in a web page's content security policy: where a previewed page finds the back-end. */
export function previewOriginsPlugin(): Plugin {
  let origins = ''
  return {
    name: 'preview-origins',
    configResolved({ env }) {
      const hosts = String(env.VITE_PREVIEW_HOSTS ?? '').match(/[^\s,]+/g) ?? []
      origins = hosts.map((host) => `${host}:${env.VITE_PREVIEW_API_PORT}`).join(' ')
    },
    transformIndexHtml: (html) => html.replace('__PREVIEW_ORIGINS__', origins),
  }
}
