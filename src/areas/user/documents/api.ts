import { download, get, post } from '@/app/http/request'
import { type Failure, failureOf, type Result, withData } from '@/app/http/results'
import { rowsOf } from '@/app/http/withPage'
import { uploadImagesByBatch } from '@/app/media/uploadBatch'
import texts from '@/areas/user/texts/certificate'
import { useText } from '@/i18n/useText'
import { flagOf, recordOf, textOf } from '@/lib/fields'
import { compressToJpeg } from '@/platform/media'
import type { PrivateDocumentMediaRef } from './privateMedia'
import { mergeDocumentList } from './userDocument'

const POLICY_TIMEOUT = 8000
const COMPRESSION_TIMEOUT = 10_000
/** Large enough for the small print of a card. */
const COMPRESSION = { quality: 80, longSide: 2400 }

const t = useText(texts)

export const fetchDocumentList = async () =>
  withData(await get('/kobanest/user_document/lists'), (data) => mergeDocumentList(rowsOf(data)))

export const downloadPrivateDocumentMedia = ({ document_id, index }: PrivateDocumentMediaRef, signal?: AbortSignal) =>
  download('/kobanest/user_document/image', { document_id, index }, { quiet: true, signal })

/** Where the server has given no reason, the message names the step that failed. */
const explained = (failure: Failure, step: string): Failure =>
  failure.why === 'unreachable' || !failure.message || (failure.status === 200 && failure.body && !failure.body.msg)
    ? { ...failure, message: step }
    : failure

async function checkDocumentSubmissionPolicy(type: string, signal: AbortSignal): Promise<Result<unknown>> {
  const options = { quiet: true, timeout: POLICY_TIMEOUT, signal }
  const result = await get('/kobanest/user_document/submissionPolicy', { type }, options)
  if (!result.ok) return explained(result, t('submitPolicyFailed'))
  const { can_submit, msg } = recordOf(result.data)
  return flagOf(can_submit) ? result : failureOf('refused', textOf(msg) || t('submitFailed'))
}

/** A photo that can't be compressed, or not in time, goes up as it is. */
function compressSingleImage(photo: File): Promise<File> {
  return new Promise((resolve) => {
    const timer = setTimeout(resolve, COMPRESSION_TIMEOUT, photo)
    compressToJpeg(photo, COMPRESSION)
      .then(resolve, () => resolve(photo))
      .finally(() => clearTimeout(timer))
  })
}

/** Checks that the kind may be handed in, uploads its photos and files them. A failure's `message` is ready to show. */
export async function submitDocument(
  type: string,
  photos: readonly File[],
  signal: AbortSignal,
): Promise<Result<unknown>> {
  const policy = await checkDocumentSubmissionPolicy(type, signal)
  if (!policy.ok) return policy

  const files: File[] = []
  for (const photo of photos) files.push(await compressSingleImage(photo))
  // By position, not as the uploads end: front and back must not swap.
  const urls: string[][] = []
  const { failures } = await uploadImagesByBatch(files, {
    url: '/kobanest/user_document/upload',
    fallbackMessage: t('uploadFailed'),
    quiet: true,
    signal,
    onItemSuccess(item) {
      urls[item.index] = item.urls
    },
  })
  if (failures.length) return explained(failures[0].error, t('uploadFailed'))

  const filed = await post('/kobanest/user_document/add', { type, images: urls.flat() }, { quiet: true, signal })
  return filed.ok ? filed : explained(filed, t('submitFailed'))
}
