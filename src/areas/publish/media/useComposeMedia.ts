import { Images, Video } from '@lucide/vue'
import { computed, getCurrentScope, type Ref, reactive } from 'vue'
import { usualImageSources } from '@/app/media/chooseImage'
import { toast } from '@/app/toast'
import { FORUM_MEDIA_LIMIT, type ForumVideoAttachment } from '@/areas/forum/posts/forumMedia'
import { forumVideoCopy } from '@/areas/forum/video/forumVideoCopy'
import { validateSelectedVideo } from '@/areas/forum/video/videoRules'
import { useImagePicker } from '@/composables/useImagePicker'
import { showActionSheet } from '@/platform/dialogs'
import { chooseVideoCompat, type SelectedVideo } from './chooseVideo'
import { type FailedUpload, usePhotoUploads } from './usePhotoUploads'

interface ComposeMediaOptions {
  /** The form's own lists. They are replaced, never changed in place, and the form may replace them too. */
  images: Ref<string[]>
  videos: Ref<ForumVideoAttachment[]>
  /** The post is being sent, or has been. */
  locked?: () => boolean
}

export type ComposeMediaState = ReturnType<typeof useComposeMedia>

export const videoKeyOf = ({ client_key, id }: ForumVideoAttachment): string => client_key ?? String(id)

/** The photos and videos of a post that is being written; `ComposeMedia` draws them. */
export function useComposeMedia({ images, videos, locked = () => false }: ComposeMediaOptions) {
  const scope = getCurrentScope()
  const pickImages = useImagePicker()
  const count = computed(() => images.value.length + videos.value.length)
  const room = computed(() => Math.max(0, FORUM_MEDIA_LIMIT - count.value))
  const photos = usePhotoUploads((urls) => {
    images.value = [...images.value, ...urls.slice(0, room.value)]
  })
  const selectedVideos = new Map<string, SelectedVideo>()
  let mediaSequence = 0
  let choosingMedia = false

  const mayAdd = () => scope?.active !== false && !locked() && room.value > 0

  async function chooseImage(): Promise<void> {
    const files = await pickImages({ count: room.value, sourceType: usualImageSources() })
    if (mayAdd()) await photos.uploadImagesBatch(files.slice(0, room.value))
  }

  async function chooseVideo(): Promise<void> {
    const picked = await chooseVideoCompat()
    if (picked.is === 'cancelled' || !mayAdd()) return
    if (picked.is === 'failed') return toast(forumVideoCopy(picked.code || 'network'))
    const refusal = validateSelectedVideo(picked.video)
    if (refusal) return toast(forumVideoCopy(refusal))
    const client_key = `local-${Date.now()}-${++mediaSequence}`
    selectedVideos.set(client_key, picked.video)
    videos.value = [...videos.value, { client_key, status: 'uploading' }]
  }

  async function chooseMedia(): Promise<void> {
    if (choosingMedia || photos.uploadingCount.value || !mayAdd()) return
    choosingMedia = true
    const actions = [
      { name: forumVideoCopy('photos'), icon: Images },
      { name: forumVideoCopy('video'), icon: Video },
    ]
    const chosen = await showActionSheet({ title: forumVideoCopy('addMedia'), actions })
    choosingMedia = false
    // No timer may come between: a file chooser opens only within the tap on the sheet's row.
    if (chosen >= 0 && mayAdd()) await [chooseImage, chooseVideo][chosen]()
  }

  /** Without a record the video is removed. */
  function updateVideo(key: string, record?: ForumVideoAttachment): void {
    if (!record) selectedVideos.delete(key)
    videos.value = videos.value.flatMap((video) => {
      if (videoKeyOf(video) !== key) return [video]
      return record ? [{ ...record, ...(video.client_key && { client_key: key }) }] : []
    })
  }

  /** Those for which the post has no room stay in the list. */
  function retryFailedUploads(entries: readonly FailedUpload[]): void {
    const fitting = entries.slice(0, Math.max(0, room.value - photos.uploadingCount.value))
    if (fitting.length < entries.length) void toast(forumVideoCopy('mediaHint'))
    photos.removeFailedUploads(fitting)
    void photos.uploadImagesBatch(fitting.map(({ file }) => file))
  }

  return reactive({
    ...photos,
    images,
    videos,
    count,
    room,
    /** Photos and videos that the server doesn't have yet. */
    unsentCount: computed(
      () => photos.uploadingCount.value + photos.uploadFails.value.length + videos.value.filter(({ id }) => !id).length,
    ),
    locked: computed(locked),
    chooseMedia,
    updateVideo,
    retryFailedUploads,
    selectedVideoOf: (key: string) => selectedVideos.get(key),
    removeImage(index: number): void {
      images.value = images.value.filter((_, other) => other !== index)
    },
    reorderImageList(from: number, to: number): void {
      const list = [...images.value]
      list.splice(to, 0, ...list.splice(from, 1))
      images.value = list
    },
  })
}
