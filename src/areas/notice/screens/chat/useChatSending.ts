// A message shows at once under a temporary id, and the response confirms it or marks it as failed. Sending goes on when
// the page closes: whoever opens the conversation again finds what is still on its way, and what has failed.

import { computed, onScopeDispose, ref, toRef, watch } from 'vue'
import { hideLoading, showLoading } from '@/app/dialogs'
import { DROPPED, type Failure, failureOf, type Result, tellFailure } from '@/app/http/results'
import { shrinkPickedImage } from '@/app/media/prepareImage'
import { uploadImagesByBatch } from '@/app/media/uploadBatch'
import { toast } from '@/app/toast'
import { sendChatMessage } from '@/areas/notice/chat/api'
import type { ChatMessageRow } from '@/areas/notice/chat/chatMessage'
import { isUnsent, updateLastSyncedFromMessages, withUnsent } from '@/areas/notice/chat/messageList'
import texts from '@/areas/notice/texts/chat'
import { useImagePicker } from '@/composables/useImagePicker'
import { useUnsentInput } from '@/composables/useUnsentInput'
import { useText } from '@/i18n/useText'
import { nowInSeconds } from '@/lib/nowInSeconds'
import { onAppEvent } from '@/platform/events'
import { imageSize } from '@/platform/media'
import { onPageShow, usePage } from '@/platform/pages'
import { storedListInTab } from '@/platform/storage'
import { useUserStore } from '@/stores/user'
import type { ChatSession } from './useChatSession'

const MOST_IMAGES = 9
const PARALLEL_UPLOADS = 3

/** By user and peer: the page that shows the conversation, or did so last. */
const conversations = new Map<string, ChatSession>()
/** For a reload: what was on its way then, or had failed, in each conversation. */
const storedUnsent = storedListInTab('kobanest:unsent_messages')
const readUnsent = () => new Map(storedUnsent.read() as [string, ChatMessageRow[]][])
onAppEvent('signed-out', () => {
  conversations.clear()
  storedUnsent.write([])
})

export function useChatSending(session: ChatSession, onNewMessage: () => void) {
  const t = useText(texts)
  const user = useUserStore()
  const userId = user.id
  const draft = toRef(useUnsentInput({ text: '' }), 'text')
  const { id, peer } = usePage().query
  const key = `${userId}:${peer === 'shop' ? 'shop ' : ''}${id}`
  // After a reload nobody knows whether a message has gone out: if so, the history takes its place.
  session.rows.value = (readUnsent().get(key) ?? []).map((row) => ({ ...row, sendStatus: 'failed' }))
  function keepUnsent(): void {
    const all = readUnsent().set(key, shown().rows.value.filter(isUnsent))
    storedUnsent.write([...all].filter(([, rows]) => rows.length))
  }
  watch(session.rows, keepUnsent)

  /** Also when the user comes back to this page from another one of the same conversation. */
  function takeOver(): void {
    const { rows, loaded, merge } = session
    const before = conversations.get(key)?.rows.value ?? rows.value
    conversations.set(key, session)
    if (before === rows.value) return
    if (loaded.value) merge(before.filter(({ sendStatus }) => !sendStatus))
    rows.value = withUnsent(rows.value, before.filter(isUnsent))
  }
  takeOver()
  onPageShow(takeOver)

  const shown = () => conversations.get(key) ?? session
  const pickImages = useImagePicker()
  const uploading = ref(false)
  // Never the phone number or the account's name, which the other side would read.
  const ownName = computed(() => user.nickname || t('chatUserFallback'))
  let isOpen = true
  onScopeDispose(() => {
    isOpen = false
    if (uploading.value) hideLoading()
  })

  function setStatus({ id }: ChatMessageRow, sendStatus: ChatMessageRow['sendStatus']): void {
    const { rows } = shown()
    rows.value = rows.value.map((row) => (row.id === id ? { ...row, sendStatus } : row))
  }

  function addRow(message: Pick<ChatMessageRow, 'content' | 'image'>): ChatMessageRow {
    const { rows, loaded } = shown()
    const id = `temp-${message.image ? 'img-' : ''}${Date.now()}-${Math.floor(Math.random() * 1_000_000)}`
    const row: ChatMessageRow = {
      ...message,
      id,
      key: id,
      type: message.image ? 'img' : 'text',
      createtime: nowInSeconds(),
      isRight: true,
      avatar: user.avatar,
      read: false,
      sendStatus: 'sending',
      writtenAfter: loaded.value ? updateLastSyncedFromMessages({ id: 0, time: 0 }, rows.value).id : undefined,
    }
    rows.value = [...rows.value, row]
    onNewMessage()
    return row
  }

  async function deliver(row: ChatMessageRow): Promise<Result<unknown>> {
    const parties = await session.whenPeerKnown()
    const sender = { avatar: user.avatar, name: ownName.value }
    let result: Result<ChatMessageRow | undefined> = parties ? DROPPED : failureOf('unreachable')
    // Never in another user's name.
    if (parties && user.id === userId) result = await sendChatMessage(parties, sender, row)
    if (result.ok && result.data) shown().merge([result.data], row.id)
    else setStatus(row, result.ok ? 'success' : 'failed')
    // The page may have closed meanwhile, and the user signed out.
    if (conversations.has(key)) keepUnsent()
    return result
  }

  async function deliverAndTell(row: ChatMessageRow): Promise<void> {
    tellFailure(await deliver(row), t('chatSendFailed'))
  }

  function retryFailedMessage(row: ChatMessageRow): void {
    const { rows } = session
    const failed = rows.value.find(({ id }) => id === row.id)
    if (failed?.sendStatus !== 'failed') return
    rows.value = [...rows.value.filter((other) => other !== failed), { ...failed, sendStatus: 'sending' }]
    onNewMessage()
    void deliverAndTell(row)
  }

  /** Each picture is sent as soon as its upload has ended. */
  async function uploadChatImages(files: File[]): Promise<void> {
    const failures: Failure[] = []
    const sends: Promise<void>[] = []
    let done = 0
    const showProgress = () => showLoading(`${t('chatUploadingImages')} ${done}/${files.length}`)
    const userLeaves = new AbortController()
    const stop = watch(
      () => user.id,
      () => userLeaves.abort(),
    )
    const end = (result: Result<unknown>) => {
      if (!result.ok) failures.push(result)
      if (++done < files.length && isOpen) showProgress()
    }
    const sendImageMessage = async (url: string, file: File) =>
      end(await deliver(addRow({ content: '', image: { url, ...(await imageSize(file)) } })))

    showProgress()
    await uploadImagesByBatch(files, {
      quiet: true,
      concurrency: PARALLEL_UPLOADS,
      prepare: shrinkPickedImage,
      signal: userLeaves.signal,
      onItemSuccess: ({ urls, sent }) => void sends.push(sendImageMessage(urls[0], sent)),
      onItemFail: ({ error }) => end(error),
    })
    await Promise.all(sends)
    stop()
    if (isOpen) hideLoading()
    if (userLeaves.signal.aborted) return
    if (failures.length === files.length) tellFailure(failures[0], t('chatUploadFailed'))
    else if (failures.length) void toast(t('chatUploadPartialFailed'))
  }

  async function chooseImages(): Promise<void> {
    if (uploading.value) return void toast(t('chatUploadingImages'))
    const files = await pickImages({ count: MOST_IMAGES, sourceType: ['album'] })
    if (!files.length) return
    uploading.value = true
    await uploadChatImages(files)
    uploading.value = false
  }

  return {
    draft,
    ownName,
    uploading,
    sendMessage: (text: string) => deliverAndTell(addRow({ content: text })),
    retryFailedMessage,
    chooseImages,
  }
}
