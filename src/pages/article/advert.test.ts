import { expect, test } from 'vitest'
import { h } from 'vue'
import { config } from '@/config'
import AdvertPage from '@/pages/article/advert.vue'
import { beforePageLoad, topPage, usePage } from '@/platform/pages'
import { mountInPage } from '../../../tests/mountInPage'

test('an address of the app’s own page shows as loading until that page takes its place', async () => {
  beforePageLoad(({ path }) => (path === '/pages/user' ? new Promise(() => {}) : undefined))
  const pages = await mountInPage({
    setup() {
      usePage().query = { url: `${config.mainH5Origin}/#/pages/user` }
      return () => h(AdvertPage)
    },
  })
  expect(topPage()?.path).toBe('/pages/user')
  expect(pages.get('.k-more').text()).toContain('Loading')
})
