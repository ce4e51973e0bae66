import { expect, test } from 'vitest'
import { effectScope, nextTick } from 'vue'
import { successOf } from '@/app/http/results'
import { currentLang } from '@/i18n/catalog'
import { usePagedList } from './usePagedList'
import { useRowTranslations } from './useRowTranslations'

test('a translation holds for one language', async () => {
  const rows = [{ id: '1', title: 'Snow', translatedText: '', showTranslated: false }]
  let answer = (_: string) => {}
  await effectScope().run(async () => {
    const list = usePagedList<(typeof rows)[0]>(async () => successOf({ rows, more: false, total: 1 }))
    await list.restart()
    const { toggleTranslation } = useRowTranslations(list, () =>
      new Promise<string>((resolve) => (answer = resolve)).then(successOf),
    )
    const tap = async (text: string) => {
      toggleTranslation(list.rows[0])
      await nextTick()
      answer(text)
      await new Promise((resolve) => setTimeout(resolve))
    }
    await tap('雪')
    expect(list.rows[0]).toMatchObject({ translatedText: '雪', showTranslated: true })
    currentLang.value = 'vi-VN'
    await nextTick()
    expect(list.rows[0]).toMatchObject({ translatedText: '', showTranslated: false })
    await tap('Tuyết')
    expect(list.rows[0]).toMatchObject({ translatedText: 'Tuyết', showTranslated: true })
  })
})
