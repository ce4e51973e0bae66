import type { Page } from '@playwright/test'
import { topPage } from './app'

/** A finger pulls the top page down, far enough to refresh it. */
export const pullDown = (page: Page) =>
  topPage(page)
    .locator('main, .k-page--tabbed')
    .first()
    .evaluate((target) => {
      target.closest('.page')?.scrollTo(0, 0)
      for (const [type, clientY] of Object.entries({ touchstart: 100, touchmove: 400, touchend: 400 })) {
        const touches = [new Touch({ identifier: 1, target, clientX: 100, clientY })]
        target.dispatchEvent(new TouchEvent(type, { touches, bubbles: true, cancelable: true }))
      }
    })
