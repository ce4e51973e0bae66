import { expect, test } from 'vitest'
import type { Lang } from './languages'
import { loadPhrases, localizeExtendedText, normalizeVisibleText } from './phrases'

test.each<[Lang, unknown, string]>([
  ['ja-JP', '确定', '確認'],
  ['ja-JP', '提示', 'お知らせ'],
  ['ja-JP', '东京都核心区', '東京都コアエリア'],
  ['ja-JP', '打', '打'],
  ['ja-JP', '加载中... ', '加载中... '],
  ['zh-CN', '確認', '确认'],
  ['zh-CN', '今すぐ購入', '立即购买'],
  // Where two phrases read the same in Japanese, the first is meant.
  ['zh-CN', '東京都コアエリア', '东京都核心区'],
  ['zh-CN', '提示', '提示'],
  ['zh-TW', '確認', '確認'],
  ['zh-TW', 'コメント', '留言'],
  ['ko-KR', '{status}掲示板「{boardName}」の投稿審査', '게시판 ‘{boardName}’의 글 심사 {status}'],
  ['ne-NP', 'ログイン', 'लगइन'],
  ['en-US', '加载中...', '加载中...'],
  ['ja-JP', null, ''],
  ['ne-NP', 'constructor', 'constructor'],
])('%s shows %j as %j', async (lang, phrase, text) => {
  await loadPhrases(lang)
  expect(normalizeVisibleText(phrase, lang)).toBe(text)
})

test('a Chinese text by full and by short code', async () => {
  await loadPhrases('ko-KR')
  const text = '剩余 {count} 个名额'
  expect(['ko-KR', 'ko', 'KO', 'zh-CN', ''].map((lang) => localizeExtendedText(text, lang))).toEqual([
    '{count}석 남음',
    '{count}석 남음',
    text,
    text,
    text,
  ])
})
