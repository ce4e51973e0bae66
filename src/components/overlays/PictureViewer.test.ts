import { mount } from '@vue/test-utils'
import { expect, test, vi } from 'vitest'
import PictureStage from './PictureStage.vue'
import PictureViewer from './PictureViewer.vue'

test('an arrow key counts while the pictures are still on their way', async () => {
  const viewer = mount(PictureViewer, { props: { pictures: ['/1.png', '/2.png', '/3.png'], start: 1 } })
  for (const key of ['ArrowRight', 'ArrowRight']) await viewer.find('[role=dialog]').trigger('keydown', { key })
  await vi.waitFor(() => expect(viewer.findComponent(PictureStage).exists()).toBe(true))
  expect([viewer.find('.counter').text(), viewer.findComponent(PictureStage).props('start')]).toEqual(['3 / 3', 2])
})
