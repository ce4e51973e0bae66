import type { Page } from '@playwright/test'
import { expect, signIn, test, toast, topPage } from './app'
import { agree, sheet } from './controls'
import { photo, pickFiles, video } from './files'
import { postAddress } from './postPage'
import { bodiesTo, requestsTo } from './requests'
import { holdNextCall, loseNextCall } from './standIn'

const COMPOSE = '/pages/forum/v2/release'
const DETAILS = '/pages/forum/v2/postDetails'

const form = (page: Page) => topPage(page, COMPOSE)
const field = (page: Page, name: string) => form(page).locator(`[name=${name}]`)
const button = (page: Page, name: string) => form(page).getByRole('button', { name, exact: true })
const picker = (page: Page, label: string) => form(page).getByRole('button', { name: new RegExp(`^${label}$`) })
const draftOf = (page: Page, suffix = '') =>
  page.evaluate((key) => JSON.parse(localStorage.getItem(key) ?? 'null'), `kobanest:forum_release_draft${suffix}`)

/** Taps rows or buttons of the open sheet, one after the other, until it closes. */
async function tapInSheet(page: Page, ...texts: string[]): Promise<void> {
  for (const text of texts) await sheet(page).locator('button, label').filter({ hasText: text }).last().click()
  await expect(page.getByRole('dialog')).toHaveCount(0)
}

async function choose(page: Page, label: string, ...texts: string[]): Promise<void> {
  await picker(page, label).click()
  await tapInSheet(page, ...texts)
}

/** Answers what was sent, and the id of the post. */
async function submit(page: Page) {
  const [response] = await Promise.all([
    page.waitForResponse(/bbs\/post\/(submit|updateOwn)/),
    form(page).getByTestId('submit').click(),
  ])
  return { sent: response.request().postDataJSON(), id: (await response.json()).data?.post_id }
}

async function edit(page: Page, id: number): Promise<void> {
  await page.evaluate((hash) => void location.assign(hash), `#${COMPOSE}?edit_post_id=${id}`)
  await expect(field(page, 'title')).not.toHaveValue('')
}

/** Edits the new post without a change, and then opens it as somebody else. */
async function editAndHandOver(page: Page, { sent, id }: Awaited<ReturnType<typeof submit>>) {
  await expect(topPage(page, DETAILS)).toContainText(sent.title)
  await edit(page, id)
  const { post_type, ...settings } = sent
  expect((await submit(page)).sent).toEqual({ ...settings, post_id: id })
  await signIn(page, postAddress(id), 'sunita')
  return topPage(page, DETAILS)
}

test('a post from the home tab opens, stands in the nationwide list, and can be edited', async ({ page }) => {
  await signIn(page, '/pages/index')
  await page.getByTestId('tab-publish').click()
  await expect(picker(page, '掲示板')).toHaveText('生活シェア')
  await form(page).getByTestId('submit').click()
  await expect(field(page, 'title')).toBeFocused()
  await expect(field(page, 'title')).toHaveAccessibleDescription('タイトルを入力してください')

  await field(page, 'title').fill('川沿いの桜')
  await field(page, 'content').fill('今日が満開です')
  await field(page, 'content').evaluate((input: HTMLTextAreaElement) => input.setSelectionRange(3, 5))
  await button(page, '太字').click()
  await expect(form(page).getByTestId('preview').locator('strong')).toHaveText('満開')
  await field(page, 'tags').pressSequentially('桜 散歩')
  await choose(page, '地域', '東京都コア', '千葉県', '船橋市', '決定')
  const stays = page.waitForFunction(() => {
    const title = document.querySelector<HTMLInputElement>('[name=title]')?.value
    return title === '川沿いの桜' && document.querySelector('.toasts')?.textContent?.includes('投稿しました')
  })
  const post = await submit(page)
  await stays
  expect(post.sent).toMatchObject({ content: '今日が**満開**です', tags: ['桜', '散歩'], city_name: '船橋市' })
  await expect(topPage(page, DETAILS)).toContainText('川沿いの桜')
  expect(await draftOf(page)).toBeNull()

  await edit(page, post.id)
  await expect(picker(page, '地域')).toHaveText(/東京都コア.* · 千葉県 · 船橋市/)
  await field(page, 'title').fill('川沿いの夜桜')
  for (const leave of [() => page.goBack(), () => form(page).getByTestId('tab-mall').click()]) {
    await leave()
    await page.getByRole('button', { name: '編集を続ける' }).click()
  }
  await submit(page)
  await expect(topPage(page, DETAILS)).toContainText('川沿いの夜桜')
  await page.goBack()
  await expect(topPage(page, '/pages/forum/v2/postList')).toContainText('川沿いの夜桜')
})

test('a poll keeps its settings through an edit, and an anonymous one names no voters', async ({ page }) => {
  await signIn(page, COMPOSE)
  await choose(page, '投稿の種類', '投票', '決定')
  await field(page, 'title').fill('お昼はどこで？')
  await button(page, '選択肢を追加').click()
  for (const [i, option] of ['フォー', 'モモ', 'そば'].entries())
    await form(page)
      .getByRole('textbox', { name: `選択肢${i + 1}` })
      .fill(option)
  for (const name of ['複数選択を許可', '投票した人を表示', '匿名で回答を集める'])
    await form(page).getByRole('switch', { name }).click()
  await field(page, 'responseLimit').pressSequentially('3x０')
  await expect(field(page, 'responseLimit')).toHaveValue('30')
  const post = await submit(page)
  expect(post.sent).toMatchObject({
    poll_options: ['フォー', 'モモ', 'そば'],
    poll_max_choices: 2,
    poll_show_voters: 0,
  })
  const details = await editAndHandOver(page, post)
  await details.getByRole('checkbox', { name: 'モモ' }).click()
  await details.getByTestId('vote').click()
  await expect(details.getByTestId('poll-total')).toContainText('1票')
})

test('a survey with four kinds of question keeps them through an edit, and is answered', async ({ page }) => {
  await signIn(page, COMPOSE)
  await choose(page, '投稿の種類', 'アンケート', '決定')
  await field(page, 'title').fill('日本語教室について')
  await button(page, '常に公開').click()
  for (const [i, kind] of ['短文', '長文', '単一選択', '複数選択'].entries()) {
    if (i) await button(page, '質問を追加').click()
    await field(page, `question${i}`).fill(`${kind}の質問`)
    await form(page).getByTestId('question').nth(i).getByRole('button', { name: kind }).click()
    if (i > 1) await field(page, `options${i}`).fill('はい\nいいえ')
  }
  const details = await editAndHandOver(page, await submit(page))
  for (const name of ['短文', '長文']) await details.getByRole('textbox', { name }).fill('週末がいいです')
  for (const role of ['radio', 'checkbox'] as const) await details.getByRole(role, { name: 'はい' }).click()
  await details.getByTestId('send-answers').click()
  await expect(details.getByTestId('send-answers')).toHaveText('回答を更新する')
})

test.describe('on a phone outside Japan', () => {
  test.use({ timezoneId: 'America/New_York' })

  test('an activity keeps its times and waiting list through an edit, and is joined', async ({ page }) => {
    await signIn(page, COMPOSE)
    await choose(page, '投稿の種類', 'イベント募集', '決定')
    await field(page, 'title').fill('お花見')
    await field(page, 'peopleCount').fill('8')
    await choose(page, '開始日時', '決定')
    await choose(page, '申し込み締切', '決定')
    await form(page).getByRole('switch', { name: 'キャンセル待ち' }).click()
    await field(page, 'waitlistLimit').fill('3')
    await field(page, 'question0').fill('お名前')
    const post = await submit(page)
    expect(post.sent).toMatchObject({
      limit_count: 8,
      waitlist_limit: 3,
      event_start_at: expect.stringMatching(/ \d\d:\d\d$/),
    })
    const details = await editAndHandOver(page, post)
    await details.getByRole('textbox', { name: 'お名前' }).fill('Sunita')
    await details.getByTestId('send-answers').click()
    await expect(details.getByTestId('registration')).toBeVisible()
  })
})

test('a giveaway costs nothing, and the same title again is refused as spam', async ({ page }) => {
  async function giveAway() {
    await signIn(page, `${COMPOSE}?channel=second&intent_code=free`)
    await expect(form(page)).toContainText('¥0と表示されます')
    await field(page, 'title').fill('こたつ差し上げます')
    return submit(page)
  }
  expect((await giveAway()).sent).toMatchObject({ intent_code: 'free', amount_min: 0, amount_max: 0 })
  await expect(topPage(page, DETAILS)).toContainText('¥0')
  await giveAway()
  await expect(form(page).getByRole('timer')).toBeVisible()
  await expect(field(page, 'title')).toHaveValue('こたつ差し上げます')
})

test('a space splits no tag while an input method is composing', async ({ page }) => {
  await signIn(page, COMPOSE)
  await field(page, 'tags').focus()
  const devTools = await page.context().newCDPSession(page)
  await devTools.send('Input.imeSetComposition', { text: 'ni hao', selectionStart: 6, selectionEnd: 6 })
  await expect(field(page, 'tags')).toHaveValue('ni hao')
  await devTools.send('Input.insertText', { text: '你好\u3000' })
  await expect(form(page).getByTestId('tags').getByRole('button')).toHaveText(['你好'])
  await expect(field(page, 'tags')).toHaveValue('')
})

test('a half-written listing outlasts a reload, and is gone once discarded', async ({ page }) => {
  await signIn(page, `${COMPOSE}?channel=second&intent_code=free`)
  await expect(form(page)).toContainText('¥0と表示されます')
  await choose(page, '掲示板', '不動産')
  await field(page, 'amountMin').fill('¥58,000')
  await choose(page, '地域', '東京都コア', '千葉県', '松戸市', '決定')
  for (const [row, file] of [[0, photo()] as const, [1, video()] as const]) {
    await form(page).getByTestId('add-media').click()
    await pickFiles(page, sheet(page).getByRole('button', { name: [/写真/, /動画/][row] }), [file])
    await expect(form(page).getByTestId('media-count')).toHaveText(`${row + 1}/30`)
  }
  await expect.poll(async () => (await draftOf(page)).videos.length).toBe(1)

  await page.reload()
  await expect(picker(page, '掲示板')).toContainText('不動産')
  await expect(field(page, 'amountMin')).toHaveValue('58000')
  await expect(picker(page, '地域')).toContainText('松戸市')
  await expect(form(page).getByTestId('media-count')).toHaveText('2/30')

  await form(page).getByTestId('cancel').click()
  await page.getByRole('button', { name: '保存しない' }).click()
  await expect(topPage(page, '/pages/index')).toBeVisible()
  expect(await draftOf(page)).toBeNull()
})

test('a flat with a price range waits for review', async ({ page }) => {
  await signIn(page, `${COMPOSE}?channel=housing`)
  await field(page, 'title').fill('駅近の1K')
  await button(page, '金額の範囲').click()
  await field(page, 'amountMin').fill('60000')
  await field(page, 'amountMax').fill('70000')
  expect((await submit(page)).sent).toMatchObject({ amount_min: 60000, amount_max: 70000, amount_unit: 'month' })
  await expect(toast(page)).toContainText('審査後に公開')
  await expect(page).toHaveURL(/discover\/channel\?channel=housing/)
})

test('a used car needs its facts and the notice, under a draft of its own', async ({ page }) => {
  await signIn(page, `${COMPOSE}?channel=cars`)
  await field(page, 'title').fill('ロードスターを売ります')
  await field(page, 'amountMin').fill('900000')
  await choose(page, 'メーカー', 'マツダ')
  await choose(page, '車種', 'ロードスター')
  await picker(page, '年式').click()
  await sheet(page).locator('[tabindex="0"]').first().press('ArrowDown')
  await tapInSheet(page, '決定')
  await choose(page, '車両所在地', '瀬戸内', 'エリアまで', '決定')
  await form(page).getByTestId('submit').click()
  await expect(form(page).getByRole('alert')).toContainText('注意事項')
  await expect(form(page).getByRole('checkbox')).toBeFocused()
  await form(page).getByRole('checkbox').check()
  expect([await draftOf(page), await draftOf(page, ':cars')]).toMatchObject([null, { carsEntry: true }])
  const { sent, id } = await submit(page)
  expect(sent).toMatchObject({ sub_category_code: 'car', vehicle_brand: 'mazda', amount_max: 900000 })

  await expect(topPage(page, DETAILS)).toContainText('マツダ')
  await edit(page, id)
  await expect(form(page).getByRole('checkbox')).not.toBeChecked()
  await form(page).getByRole('checkbox').check()
  expect({ ...(await submit(page)).sent, post_type: 'post' }).toEqual({ ...sent, post_id: id })
})

test('an unverified user on the jobs board gets the guide and keeps her form', async ({ page }) => {
  await signIn(page, `${COMPOSE}?channel=jobs`, 'sunita')
  await field(page, 'title').fill('キッチンスタッフ募集')
  await expect(form(page)).toContainText('本人確認が必要です')
  await form(page).getByTestId('submit').click()
  await page.getByRole('button', { name: '本人確認書類へ' }).click()
  await expect(topPage(page, '/pages/user/setting/certificate')).toBeVisible()
  await page.goBack()
  await expect(field(page, 'title')).toHaveValue('キッチンスタッフ募集')
})

test('a call for a pickup leaves the plain draft with its product alone', async ({ page }) => {
  const link = (name: string, value: object) => `${COMPOSE}?${name}=${encodeURIComponent(JSON.stringify(value))}`
  await signIn(page, link('goods_info', { id: 7, type: 'groups', title: 'マンゴー' }))
  await expect(form(page).getByTestId('linked-goods')).toContainText('マンゴー')
  await field(page, 'title').fill('おすすめ')

  await signIn(
    page,
    link('pickup_help', { shop_id: '1', pickup_slot_id: '2', title: 'あと少し', content: '土曜日です' }),
  )
  await expect(picker(page, '掲示板')).toHaveText('生活シェア')
  expect((await submit(page)).sent).toMatchObject({ post_type: 'mutual', title: 'あと少し', groups_goods_id: '' })

  await signIn(page, COMPOSE)
  await expect(picker(page, '掲示板')).toHaveText('生活シェア')
  expect((await submit(page)).sent).toMatchObject({ title: 'おすすめ', goods_id: '', groups_goods_id: 7 })
})

test('a secret is not sent before its author has seen the field for another name', async ({ page }) => {
  const release = await holdNextCall(page, '/bbs/common/category*')
  const sent = bodiesTo(page, '/bbs/post/submit')
  await signIn(page, `${COMPOSE}?category_id=8`)
  await field(page, 'title').fill('だれにも言えない話')
  const send = form(page).getByTestId('submit')
  await expect(send).toHaveText('読み込み中…')
  await send.click({ force: true })
  await release()
  await field(page, 'displayName').fill('通りすがり')
  expect(sent).toEqual([])
  await send.click()
  await expect.poll(() => sent).toMatchObject([{ display_name_override: '通りすがり' }])
})

test.describe('with a bad connection', () => {
  test.use({ tolerated: /ERR_FAILED/ })

  test('the boards and the post can be tried again, and a double tap makes one post', async ({ page }) => {
    await loseNextCall(page, '/bbs/common/category*')
    await signIn(page, COMPOSE)
    await field(page, 'title').fill('電波が弱い')
    await form(page).getByRole('alert').getByRole('button').click()
    await expect(picker(page, '掲示板')).toHaveText('生活シェア')

    await loseNextCall(page, '/bbs/post/submit')
    await form(page).getByTestId('submit').click()
    await expect(toast(page)).toContainText(/ネットワーク|通信/)
    expect(await draftOf(page)).toMatchObject({ title: '電波が弱い' })

    const sent = requestsTo(page, '/post/submit')
    await form(page)
      .getByTestId('submit')
      .evaluate((button: HTMLElement) => [button.click(), button.click()])
    await agree(page, 'もう一度投稿')
    await expect(topPage(page, DETAILS)).toContainText('電波が弱い')
    expect(sent).toHaveLength(1)
  })
})
