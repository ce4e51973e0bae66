import { expect, toast } from '../app'
import { dialog } from '../controls'
import { liveIn, test } from './life'

liveIn('desktop')

const INSULT = 'Only a fool would ask that'
const REASON = 'Called a neighbour a fool'

test('a comment is reported, a moderator mutes its author, and the log has it', async ({ life, page }) => {
  const { at, on, button, sheet } = life
  const panel = page.getByTestId('comment-panel')
  const insult = on('comment').filter({ hasText: INSULT })
  async function toPost(): Promise<void> {
    await life.toTab('index')
    await life.tap('search')
    await at('forum/v2/search').getByRole('searchbox').fill('粗大ごみの出し方')
    await at().getByRole('searchbox').press('Enter')
    await life.tap(at().locator('article .k-post__title').first())
    await expect(on('comment').first()).toBeAttached()
  }
  async function comment(text: string): Promise<void> {
    await life.tap('write-comment')
    await panel.locator('textarea').fill(text)
    await life.tap(button('送信', panel))
  }

  await life.launch()
  const author = await life.register()
  await toPost()
  await comment(INSULT)
  await life.expectFigure(on('comment-count'), 36)

  await life.addAccount('sunita')
  await toPost()
  await life.tap(insult.locator('.more'))
  await life.tap(button('通報', sheet()).or(button('通報する', sheet())))
  await life.tap(at('forum/report').locator('label').nth(3), button('送信'))
  await expect(at('forum/v2/postDetails')).toBeVisible()

  await life.addAccount('mayu')
  await life.tap('workbench', 'pendingReports')
  const report = on('report').filter({ hasText: INSULT })
  await life.tap(report.getByTestId('mute'), button('3日', sheet()))
  await sheet().getByRole('textbox').fill(REASON)
  await life.tap(sheet().getByTestId('confirm'))
  await expect(report).toHaveCount(0)

  await life.addAccount('admin')
  await life.tap('management', button('操作ログ'))
  const mute = on('log-entry')
    .filter({ hasText: life.say('ユーザーをミュート') })
    .filter({ hasText: author })
  await expect(mute).toHaveCount(1)
  await expect(mute).toContainText('まゆ')
  await expect(mute).toContainText(REASON)

  await life.switchTo(author)
  await expect(on('management').or(on('workbench'))).toHaveCount(0)
  await life.expectNotices(1)
  await toPost()
  await life.expectFigure(on('comment-count'), 35)
  await expect(insult).toHaveCount(0)
  await comment('Once more')
  await expect(toast(page).or(dialog(page)).filter({ hasText: /\S/ })).toBeVisible()
  await expect(panel.locator('textarea')).toHaveValue('Once more')
})
