import { describe, expect, test } from 'vitest'
import { capitalize } from 'vue'
import { currentLang, loadTexts } from '@/i18n/catalog'
import { type Lang, SUPPORTED_LANGS } from '@/i18n/languages'
import { HSP_BONUS_KEYS, HSP_LIMITS, normalizeHspForm } from './hspForm'
import * as table from './hspTables'
import { breakdownExplanation, buildHspReport, resultSummaryText, getHspText as t } from './hspWords'

function speak(lang: Lang): Promise<void> {
  currentLang.value = lang
  return loadTexts()
}

const UNITS: [string, number][] = [
  ['万|萬|만|vạn', 1e4],
  ['लाख', 1e5],
  ['million|triệu|M\\b', 1e6],
  ['करोड', 1e7],
  ['億|亿|억', 1e8],
]

/** The figures of a text, with "3 million" and "300万" as the same number. Those in names such as N2 are none. */
function figuresOf(text: string): number[] {
  return [...text.replace(/\btwo\b/g, '2').matchAll(/(?<![N\d,])\d+(?:,\d{3})*/g)].map(({ 0: digits, index }) => {
    const unit = UNITS.find(([words]) => new RegExp(`^ ?(${words})`).test(text.slice(index + digits.length)))
    return Number(digits.replaceAll(',', '')) * (unit?.[1] ?? 1)
  })
}

describe.each(SUPPORTED_LANGS)('in %s', (lang) => {
  test('labels and hints name the numbers of the table', async () => {
    await speak(lang)
    const added = (text: string) => Number(/\+(\d+)[)）]$/.exec(text)?.[1])
    for (const key of HSP_BONUS_KEYS) expect(added(t(`bonus${capitalize(key)}`)), key).toBe(table.BONUS_POINTS[key])
    expect(added(t('multipleDegrees'))).toBe(table.MULTIPLE_DEGREES_POINTS)
    expect(added(t('mba'))).toBe(table.MBA_POINTS)

    const minimum = table.MINIMUM_INCOME * 10_000
    const figures: [Parameters<typeof t>[0], number[]][] = [
      ['researchHintAcademic', table.RESEARCH_STEPS.academic.map(([, points]) => points)],
      ['researchHintTechnical', table.RESEARCH_STEPS.technical.map(([, points]) => points)],
      ['nationalQualificationsHint', [table.POINTS_PER_QUALIFICATION, HSP_LIMITS.nationalQualifications]],
      ['incomeMinimum', [minimum, table.STATUS_LINE]],
      ['guidanceIncomeMinimum', [minimum]],
      ['bonusManagementInvestment', [100_000_000]],
      ['bonusRdSme', [3]],
      ['researchGrant', [3]],
      ['researchPapers', [3]],
      ['japaneseN2', [400]],
      ['japaneseN1', [480]],
      ['guidanceJapaneseN1', [480]],
      ['prSeventy', [3]],
      ['prEighty', [1]],
    ]
    for (const line of [table.STATUS_LINE, table.FAST_TRACK_LINE] as const)
      for (const name of ['threshold', 'gapTo', 'gapReached'] as const) figures.push([`${name}${line}`, [line]])
    for (const [key, numbers] of figures) expect(figuresOf(t(key)), key).toEqual(expect.arrayContaining(numbers))
  })

  test('an income of 600 reads as six million yen', async () => {
    await speak(lang)
    expect(figuresOf(`600 ${t('incomeUnit')}`).reduce((product, figure) => product * figure)).toBe(6_000_000)
    expect([[], [600, 6_000_000]]).toContainEqual(figuresOf(t('income')))
  })
})

test('the summary of a form that is not complete', async () => {
  await speak('en-US')
  expect(resultSummaryText(buildHspReport(normalizeHspForm({ activity: 'management' }))).split('\n')).toEqual([
    'HSP points self-check summary',
    '',
    'Activity type: Advanced business management',
    'Estimated score: 0 pts',
    'Status: Complete activity, age and income first',
    '70 points to reach 70 / 80 points to reach 80',
    '',
    'Points breakdown',
    ...['Education', 'Experience', 'Annual income', 'Position', 'Qualifications and other bonuses'].map(
      (label) => `- ${label}: 0 pts`,
    ),
    '',
    'Evidence',
    t('documentNone'),
    '',
    t('summaryLocalOnly'),
    t('disclaimer'),
  ])
})

test('the bonus row is explained with its own papers and with what did not count', async () => {
  await speak('ja-JP')
  const bonuses = { training: true, japanDegree: true, managementInvestment: true }
  const report = buildHspReport(
    normalizeHspForm({ activity: 'technical', age: 30, nationalQualifications: 2, bonuses }),
  )
  expect(breakdownExplanation(report, report.visibleBreakdown[5])).toEqual({
    title: 'ポイントの説明 · 資格・その他加点',
    text: [
      '現在の入力：3項目を選択。選択した活動類型に基づく試算は20点です。',
      '',
      '対応する立証資料',
      `• ${t('documentNationalQualifications')}`,
      `• ${t('documentJapanDegree')}`,
      '',
      '重複加点なし：指定研修と日本の高等教育機関での学位は重複加点されません。',
    ].join('\n'),
  })
})
