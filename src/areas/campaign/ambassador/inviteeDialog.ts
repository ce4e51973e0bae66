/*
 * Runs the dialog that lists invitees, from opening it to turning its pages. Opening fixes the
 * month and loads page 1; the two buttons load the neighbours of the page last shown. The month,
 * the page and a request counter live in the closure, so one dialog should be created per
 * document.
 */
import { buttonById, byId, setText, wireDialog } from '@/areas/campaign/webPage/elements'
import { fetchInvitees, type InviteePage } from './api'
import { formatNumber, type TextKey, t } from './language'
import { inviteeRow } from './rows'

/** The user's valid invitees of a month, page by page. */
export function createInviteeDialog() {
  const dialog = wireDialog('invitees')
  let month = ''
  let currentPage = 1
  let latestRequest = 0

  // Without a key the line is emptied and hidden, which leaves the list alone to show.
  function showState(key?: TextKey): void {
    byId('invitees-state').hidden = !key
    setText('invitees-state', key ? t(key) : '')
  }

  function render({ items, page, lastPage, total }: InviteePage): void {
    // Taken from the answer, not from the request, so the buttons count from the page the server
    // really gave.
    currentPage = page
    showState(items.length ? undefined : 'inviteListEmpty')
    byId('invitee-list').replaceChildren(...items.map(inviteeRow))
    setText('invitees-summary', t('inviteListTotal', { count: formatNumber(total) }))
    setText('invitees-page', `${page} / ${lastPage}`)
    byId('invitees-paging').hidden = !total
    buttonById('invitees-prev').disabled = page <= 1
    buttonById('invitees-next').disabled = page >= lastPage
  }

  async function loadInviteePage(page: number): Promise<void> {
    const request = ++latestRequest
    showState('inviteListLoading')
    // Old rows and buttons go before the request, so no page can be turned while one is loading.
    // After a failure they stay away, and opening the dialog again starts over.
    byId('invitees-paging').hidden = true
    byId('invitee-list').replaceChildren()
    const answer = await fetchInvitees(month, page)
    // Closing doesn't cancel the request. If the dialog is opened again meanwhile, it is open but
    // the number has moved on, so both checks are needed.
    if (request !== latestRequest || !dialog.open) return
    if (answer) render(answer)
    else showState('inviteListLoadFailed')
  }

  buttonById('invitees-prev').addEventListener('click', () => void loadInviteePage(currentPage - 1))
  buttonById('invitees-next').addEventListener('click', () => void loadInviteePage(currentPage + 1))

  return {
    open(shownMonth: string): void {
      if (dialog.open) return
      // Must be set before the load, which reads it for this page and the following ones.
      month = shownMonth
      setText('invitees-summary', t('inviteListHint'))
      dialog.showModal()
      void loadInviteePage(1)
    },
    close: () => dialog.close(),
  }
}
