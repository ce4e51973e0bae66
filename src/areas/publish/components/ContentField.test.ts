import { mount } from '@vue/test-utils'
import { expect, test } from 'vitest'
import ContentField from './ContentField.vue'

test('each line of the preview is in the language of the whole text', () => {
  const field = mount(ContentField, { props: { modelValue: '直行便で行きました\n直角' } })
  expect(field.findAll('.rich').map((line) => line.attributes('lang'))).toEqual(['ja-JP', 'ja-JP'])
})
