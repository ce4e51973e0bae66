import { computed, onScopeDispose, type Ref, reactive, ref, watch } from 'vue'
import { whileLoading } from '@/app/dialogs'
import { tellFailure } from '@/app/http/results'
import type { ImageSource } from '@/app/media/chooseImage'
import { shrinkPickedImage } from '@/app/media/prepareImage'
import { uploadImagesByBatch } from '@/app/media/uploadBatch'
import { oss } from '@/app/pictureUrls'
import texts from '@/app/texts/pictures'
import { toast } from '@/app/toast'
import { useText } from '@/i18n/useText'
import { useAbortSignal } from './useAbortSignal'
import { useImagePicker } from './useImagePicker'

interface PictureUploadOptions {
  limit: number
  /** The album by default. */
  sources?: readonly ImageSource[]
  /** Where the files go; "/common/uploadBatch" by default. */
  path?: string
  /** The form's own list, where it has one: `toRef(form, 'images')`. */
  urls?: Ref<string[]>
  /** False keeps the page usable during an upload. */
  overlay?: boolean
}

export type PictureUploads = ReturnType<typeof usePictureUploads>

/**
 * Picks up to `limit` pictures, uploads them and tells what failed; `PictureGrid` draws them. The form sends `urls`, and
 * must not be sent while `uploading` is above 0.
 */
export function usePictureUploads(options: PictureUploadOptions) {
  const { limit, path, urls = ref<string[]>([]), overlay = true } = options
  const t = useText(texts)
  const pickImages = useImagePicker()
  const uploading = ref(0)
  const room = computed(() => Math.max(0, limit - urls.value.length - uploading.value))
  const signal = useAbortSignal()

  // What was uploaded here is shown from the file at hand: at once, and also where the server keeps it private.
  const previews = new Map<string, string>()
  function releasePreviews(kept: readonly string[]): void {
    for (const [url, preview] of previews) if (!kept.includes(url) && previews.delete(url)) URL.revokeObjectURL(preview)
  }
  watch(() => [...urls.value], releasePreviews)
  onScopeDispose(() => releasePreviews([]))

  async function uploadFiles(files: File[]): Promise<void> {
    let someRefused = false
    uploading.value += files.length
    const batch = uploadImagesByBatch(files, {
      url: path,
      prepare: shrinkPickedImage,
      signal,
      onItemSuccess({ urls: [first, ...more], failed, sent }) {
        someRefused ||= failed.length > 0
        if (!previews.has(first)) previews.set(first, URL.createObjectURL(sent))
        urls.value = [...urls.value, first, ...more].slice(0, limit)
      },
      onItemComplete: () => uploading.value--,
    })
    const { failures } = await (overlay ? whileLoading(t('imageUploading'), batch) : batch)
    if (signal.aborted) return
    if (failures.length === files.length) tellFailure(failures[0].error)
    else if (failures.length || someRefused) void toast(t('imageUploadPartialFailed'))
  }

  /** Call it within the tap. */
  async function choose(sourceType = options.sources): Promise<void> {
    if (uploading.value || !room.value) return
    const picked = await pickImages({ count: room.value, sourceType })
    const files = picked.slice(0, room.value)
    if (files.length) await uploadFiles(files)
  }

  return reactive({
    limit,
    urls,
    /** How many files are on their way. */
    uploading,
    room,
    choose,
    remove(index: number): void {
      urls.value = urls.value.filter((_, other) => other !== index)
    },
    /** The address that shows one of `urls`, within `size` px; 0 is its full size. */
    addressOf: (url: string, size = 0): string => previews.get(url) ?? oss(url, size, size),
  })
}
