/*
 * Plays the quiz as a learner would: mock exams of 50 questions against a clock, practice by
 * category, and a review of missed questions. Before the tests, the question bank is read into a
 * table from Japanese statement to right answer, and the helpers use it to answer rightly or
 * wrongly on purpose. Questions are recognised by the text on the screen, so these helpers work
 * while the quiz is shown in Japanese. Progress and records have to outlast reloads and leaving
 * the page.
 */
import { readdirSync } from 'node:fs'
import type { Page } from '@playwright/test'
import type { GaimenRule } from '../../src/areas/tools/quiz/bank/rule'
import { expect, open, test, toast, topPage } from './app'
import { dialog } from './controls'

const QUIZ = '/pages/user/tools/gaimenQuiz'

/** The right answer to each Japanese statement. */
const solutions: Record<string, boolean> = {}
test.beforeAll(async () => {
  const bank = new URL('../../src/areas/tools/quiz/bank/', import.meta.url)
  for (const file of readdirSync(bank)) {
    // Each file of the folder is imported. One without a default export adds no rules.
    const rules: GaimenRule[] = (await import(new URL(file, bank).href)).default ?? []
    for (const { statement, answer } of rules.flatMap((rule) => rule.variants)) solutions[statement['ja-JP']] = answer
  }
})

const tap = (page: Page, id: string) => page.getByTestId(id).click()
const choose = async (page: Page, name: string) => {
  await dialog(page).getByRole('button', { name }).click()
  // The dialog has to be gone before the next step, or it could take the following tap.
  await expect(dialog(page)).toHaveCount(0)
}
const pressBarBack = (page: Page) => topPage(page).locator('.k-bar .k-iconbtn').click()

async function answer(page: Page, rightly: boolean) {
  const statement = await page.getByTestId('statement').innerText()
  // Comparing the two gives the button. For a false statement, answering rightly means false ===
  // true, so answer-false, and answering wrongly means false === false, so answer-true.
  await tap(page, `answer-${solutions[statement] === rightly}`)
}

/** Fifty real taps twice over would take long, so the page taps for itself. */
async function sitMock(page: Page, right: number) {
  await tap(page, 'start-mock')
  await page.getByTestId('statement').evaluate(
    async (statement, { solutions, right }) => {
      for (let i = 0; i < 50; i++)
        for (const id of [`answer-${solutions[statement.textContent?.trim() ?? ''] === i < right}`, 'next']) {
          document.querySelector<HTMLElement>(`[data-test="${id}"]`)?.click()
          // The page changes at once. Drawing each of its states would take a busy machine a minute.
          await Promise.resolve()
        }
    },
    { solutions, right },
  )
  await choose(page, '提出する')
}

test('45 right pass and 44 fail, and the last five of six mocks are listed', async ({ page }) => {
  await page.goto(`/#${QUIZ}`)
  for (const right of [0, 10, 20, 50, 44, 45]) {
    await sitMock(page, right)
    await expect(page.getByTestId('result')).toContainText(`50問中${right}問正解`)
    await expect(page.getByTestId('result')).toContainText(right >= 45 ? '到達しました' : '届きませんでした')
    await expect(page.getByTestId('mistake')).toHaveCount(50 - right)
    await tap(page, 'quiz-home')
  }
  // Newest first: of the six runs the oldest, with 0 right, has dropped out.
  const rows = [/45\/50問\s*合格/, /44\/50問\s*不合格/, /50\/50/, /20\/50/, /10\/50/]
  await expect(page.getByTestId('history').getByRole('listitem')).toHaveText(rows)
  await page.reload()
  await expect(page.getByTestId('history').getByRole('listitem')).toHaveText(rows)

  await tap(page, 'clear-records')
  await choose(page, '消去する')
  await expect(page.getByTestId('history')).toHaveCount(0)
  // The records are kept in a cookie, so clearing them must take it away too.
  expect(await page.evaluate(() => document.cookie)).not.toContain('gaimen')
})

test('a mock outlasts a reload with its clock run on, and counts once when time runs out under a dialog', async ({
  page,
}) => {
  await page.clock.install()
  await page.goto(`/#${QUIZ}`)
  await tap(page, 'start-mock')
  await answer(page, false)
  // A mock lets an answer be changed and gives no verdict. The second answer replaces the first,
  // which is why one question counts as right at the end.
  await answer(page, true)
  await expect(page.getByTestId('verdict')).toHaveCount(0)
  await tap(page, 'mark')
  await tap(page, 'next')
  await page.clock.fastForward('10:00')
  await page.reload()

  await tap(page, 'category-owner')
  await expect(dialog(page)).toContainText('模擬試験は50問中1問まで回答済みです')
  await choose(page, '進捗を残す')
  await tap(page, 'continue')
  await expect(page.getByTestId('progress')).toHaveText('2問目 / 全50問')
  // The ten minutes passed before the reload are taken off the thirty, and the few seconds since
  // bring the display just below 20:00.
  await expect(page.getByRole('timer')).toHaveText(/残り 19:/)

  await tap(page, 'answer-sheet')
  await tap(page, 'submit')
  await expect(dialog(page)).toContainText('未回答が49問、見直しが1問あります')
  // With the ten minutes from before, this uses up the thirty while the dialog is still open.
  await page.clock.fastForward('20:00')
  await expect(toast(page)).toContainText('自動提出しました')
  // The mock has already been handed in by the clock. The tap in the dialog left open must not add
  // a second record, so the history below has one row.
  await choose(page, '提出する')
  await expect(page.getByTestId('result')).toContainText('50問中1問正解')
  await pressBarBack(page)
  await expect(page.getByTestId('history').getByRole('listitem')).toHaveText([/30:00/])
})

test('a practice explains, and its missed question leaves the review when it is answered right', async ({
  page,
  context,
  baseURL,
}) => {
  // The value is not valid percent encoding, so the quiz has to start in spite of a record it
  // can't decode.
  await context.addCookies([{ name: 'kobanest_gaimen_v1', value: '%7B%E0broken', url: baseURL }])
  await page.goto(`/#${QUIZ}`)
  await tap(page, 'category-owner')
  await tap(page, 'next')
  await expect(toast(page)).toContainText('答えを選んでください')
  await answer(page, false)
  // In practice the first answer stands: pressing the other button afterwards must leave the
  // verdict wrong, unlike in a mock.
  await page.locator('[data-test^="answer-"][aria-pressed="false"]').press('Enter')
  await expect(page.getByTestId('verdict')).toContainText('不正解です')
  await expect(page.getByTestId('explanation')).toContainText('自賠責保険')
  await tap(page, 'next')
  await answer(page, true)
  await tap(page, 'next')
  await choose(page, '提出する')
  await tap(page, 'quiz-home')
  // Two questions were answered, one wrongly and one rightly, which gives 50% and leaves one for
  // the review.
  await expect(page.getByTestId('category-owner')).toContainText('正答率 50%')
  await expect(page.getByTestId('start-review')).toContainText('復習する問題 1問')

  await tap(page, 'start-review')
  await answer(page, true)
  await tap(page, 'next')
  await choose(page, '提出する')
  await tap(page, 'quiz-home')
  await expect(page.getByTestId('start-review')).toContainText('復習する問題はまだありません')
})

test('Nepali in the middle of a mock keeps answers and clock, and leaves the app in Japanese', async ({ page }) => {
  await page.clock.install()
  await page.goto(`/#${QUIZ}`)
  await tap(page, 'start-mock')
  await tap(page, 'answer-false')
  await page.clock.fastForward('05:00')
  await tap(page, 'quiz-language')
  await tap(page, 'ne-NP')
  // The range covers Devanagari consonants, so any Nepali statement fits, whichever question was
  // drawn.
  await expect(page.locator('[lang="ne-NP"]').getByTestId('statement')).toHaveText(/[क-ह]/)
  await expect(page.getByTestId('answer-false')).toHaveAttribute('aria-pressed', 'true')
  await expect(page.getByRole('timer')).toHaveText(/24:\d\d बाँकी/)
  await expect(page.locator('html')).toHaveAttribute('lang', 'ja-JP')
  // The language belongs to the quiz alone, so the app's stored settings must not take it up.
  expect(await page.evaluate(() => JSON.stringify(localStorage))).not.toContain('ne-NP')
})

test('the bar and the back key ask before they leave a quiz, which is kept', async ({ page }) => {
  await page.goto('/#/pages/user')
  await expect(topPage(page, '/pages/user')).toBeVisible()
  await open(page, QUIZ)
  await tap(page, 'category-hazards')
  await pressBarBack(page)
  await choose(page, 'ホームへ戻る')
  // Nothing was answered in this round, so there is nothing to continue. After one answer, further
  // down, the quiz is offered again.
  await expect(page.getByTestId('continue')).toHaveCount(0)

  await tap(page, 'category-hazards')
  await answer(page, true)
  await tap(page, 'answer-sheet')
  await expect(page.getByTestId('cell')).toHaveCount(10)
  // The first step back closes the answer sheet, and the second asks about leaving. The one at the
  // end finds no quiz open and leaves the page.
  await page.goBack()
  await expect(page.getByRole('dialog')).toHaveCount(0)
  await page.goBack()
  await choose(page, 'ホームへ戻る')
  await expect(page.getByTestId('continue')).toContainText('危険な場所など · 10問中1問回答')
  await page.goBack()
  await expect(topPage(page, '/pages/user')).toBeVisible()
})
