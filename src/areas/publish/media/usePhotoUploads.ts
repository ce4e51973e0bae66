import { ref, shallowRef } from 'vue'
import { tellFailure } from '@/app/http/results'
import {
  AnimatedImageTooLarge,
  prepareForumUploadImage,
  shouldNormalizeForumImageFormat,
} from '@/app/media/prepareImage'
import { type BatchFailure, uploadImagesByBatch } from '@/app/media/uploadBatch'
import pictureTexts from '@/app/texts/pictures'
import requestTexts from '@/app/texts/request'
import { toast } from '@/app/toast'
import texts from '@/areas/publish/texts/media'
import { useAbortSignal } from '@/composables/useAbortSignal'
import { useText } from '@/i18n/useText'

export interface FailedUpload {
  /** As it was picked: a retry prepares it again. */
  file: File
  reason: string
}

/** The compose page's photos on their way, two at a time, and those that failed. `add` gets each one's addresses. */
export function usePhotoUploads(add: (urls: string[]) => void) {
  const t = useText(texts)
  const tPicture = useText(pictureTexts)
  const tRequest = useText(requestTexts)
  const uploadingCount = ref(0)
  const uploadProgress = ref(0)
  const uploadFails = shallowRef<FailedUpload[]>([])
  const signal = useAbortSignal()
  const waiting: File[] = []

  function addFailure(file: File, reason: string): void {
    uploadFails.value = [...uploadFails.value, { file, reason }]
  }

  function reasonOf({ file, error, unprepared }: BatchFailure): string {
    if (unprepared instanceof AnimatedImageTooLarge) return t('gifTooLarge')
    // Such as an iPhone's HEIC, which most other browsers can't read.
    return unprepared && shouldNormalizeForumImageFormat(file) ? tRequest('imageFormatUnsupported') : error.message
  }

  function onItemFail(failure: BatchFailure): void {
    const { file, error } = failure
    const message = reasonOf(failure)
    addFailure(file, message || tPicture('imageUploadFailed'))
    tellFailure({ ...error, message })
  }

  /** Files that come while a batch runs wait for the next one. */
  async function uploadImagesBatch(files: File[]): Promise<void> {
    const running = uploadingCount.value > 0
    waiting.push(...files)
    uploadingCount.value += files.length
    let batch = running ? [] : waiting.splice(0)
    while (batch.length) {
      await uploadImagesByBatch(batch, {
        signal,
        prepare: prepareForumUploadImage,
        onProgress(percent) {
          uploadProgress.value = Math.min(99, percent)
        },
        onItemSuccess({ file, urls, failed }) {
          add(urls)
          if (!failed.length) return
          addFailure(file, tPicture('imageUploadPartialFailed'))
          void toast(tPicture('imageUploadPartialFailed'))
        },
        onItemFail,
        onItemComplete() {
          if (--uploadingCount.value === 0) uploadProgress.value = 0
        },
      })
      batch = signal.aborted ? [] : waiting.splice(0)
    }
  }

  function removeFailedUploads(entries: readonly FailedUpload[]): void {
    uploadFails.value = uploadFails.value.filter((entry) => !entries.includes(entry))
  }

  return { uploadingCount, uploadProgress, uploadFails, uploadImagesBatch, removeFailedUploads }
}
