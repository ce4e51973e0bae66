// One video of the compose page: announced, sent to the storage, confirmed, then followed until the server is done.
// Its record lives in the page's form; this keeps only what a draft can't.

import { computed, onScopeDispose, type Ref, ref } from 'vue'
import { pickResponseMessage } from '@/app/http/apiError'
import type { Failure, Result } from '@/app/http/results'
import { type ForumVideoAttachment, isVideoPending } from '@/areas/forum/posts/forumMedia'
import { checkVideo, completeVideo, prepareVideo, uploadToStorage } from '@/areas/forum/video/api'
import { forumVideoCopy } from '@/areas/forum/video/forumVideoCopy'
import { useAbortSignal } from '@/composables/useAbortSignal'
import { usePageTimer } from '@/composables/usePageTimer'
import { createLocalVideoThumbnail, readVideoFile, type SelectedVideo } from './chooseVideo'

/** The server's own words where it has any; a proxy's error page has none. */
const reasonOf = (failure?: Failure) =>
  (failure?.status === 200 && pickResponseMessage(failure.body)) || forumVideoCopy('network')

export function useVideoAttachment(
  value: () => ForumVideoAttachment,
  update: (record: ForumVideoAttachment) => void,
  selected?: SelectedVideo,
) {
  const timer = usePageTimer()
  const signal = useAbortSignal()
  const progress = ref(0)
  /** Why the last step failed; it can be retried. */
  const error = ref('')
  const localSource = ref('')
  const localCover = ref('')

  function show(address: Ref<string>, content: string | Blob = ''): void {
    if (signal.aborted || address.value) return
    address.value = typeof content === 'string' ? content : URL.createObjectURL(content)
  }

  function schedule({ cover_url }: ForumVideoAttachment): void {
    timer.after(cover_url ? 5000 : 1000, refresh)
  }

  function take(result: Result<ForumVideoAttachment>): void {
    if (signal.aborted) return
    error.value = result.ok ? '' : reasonOf(result)
    if (!result.ok) return
    update({ ...result.data, duration: result.data.duration || value().duration })
    if (isVideoPending(result.data) || result.data.status === 'uploading') schedule(result.data)
  }

  async function refresh(): Promise<void> {
    const { id } = value()
    if (id) take(await checkVideo(id, signal))
  }

  function failUpload(failure?: Failure): void {
    if (signal.aborted) return
    error.value = reasonOf(failure)
    update({ status: 'failed' })
  }

  async function upload(video: SelectedVideo): Promise<void> {
    const { size, duration } = video
    progress.value = 0
    update({ status: 'uploading', duration })
    const file = await readVideoFile(video)
    if (!file) return failUpload()
    show(localSource, file)
    const ticket = await prepareVideo(size, signal)
    if (!ticket.ok) return failUpload(ticket)
    const onProgress = (percent: number) => {
      progress.value = percent
    }
    if (!(await uploadToStorage(ticket.data, file, { signal, onProgress })) || signal.aborted) return failUpload()
    const { id } = ticket.data
    update({ id, video_id: id, status: 'confirming', duration })
    take(await completeVideo(id, signal))
  }

  function retry(): void {
    if (!error.value) return
    error.value = ''
    void (selected && !value().id ? upload(selected) : refresh())
  }

  const cover = selected && createLocalVideoThumbnail(selected)
  void cover?.promise.then((content) => show(localCover, content))
  const first = value()
  if (selected && !first.id) void upload(selected)
  // What a draft says may be old; only the finished video of a post is taken on trust.
  else if (!(first.post_id && first.status === 'ready')) schedule(first)

  onScopeDispose(() => {
    cover?.cancel()
    for (const { value: address } of [localSource, localCover])
      if (address.startsWith('blob:')) URL.revokeObjectURL(address)
  })

  const lost = computed(() => ['failed', 'deleted', 'expired'].includes(value().status))
  /** Why the video can't go into the post. */
  const problem = computed(() => error.value || (lost.value ? forumVideoCopy('failed') : ''))
  return { progress, problem, canRetry: computed(() => !!error.value), localSource, localCover, retry }
}
