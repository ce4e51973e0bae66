import { formatDateTimeText } from '@/areas/admin/dateTimeText'
import { firstOf, firstText, type Id, idOf, isRecord, listOf, numberOf, recordOf, textOf } from '@/lib/fields'

/** No server allows more points than this. */
export const MOST_REWARD = 100

export interface ManagedFeedback {
  id: Id
  userId: Id
  userName: string
  avatar: string
  content: string
  contact: string
  deviceSummary: string
  browserSummary: string
  images: string[]
  receipt: string
  rewardScore: number
  processedBy: string
  processedAt: string
  createdAt: string
  /** "normal" waits, "hidden" has been answered. */
  status: string
}

function summaryOf(device: unknown): string {
  const { platform, deviceModel, osVersion, ...versions } = recordOf(device)
  const [app, code, wgt] = [versions.appVersion, versions.appVersionCode, versions.wgtVersion].map(textOf)
  const facts = [platform, deviceModel, osVersion, app && `App ${app}${code && ` (${code})`}`, wgt && `WGT ${wgt}`]
  return facts.map(textOf).filter(Boolean).join(' · ')
}

function imagesOf(value: unknown): string[] {
  const paths = (typeof value === 'string' ? value.split(',') : listOf(value)).map((image) =>
    isRecord(image) ? firstText(image.fullurl, image.url, image.path, image.src) : textOf(image),
  )
  return [...new Set(paths.filter(Boolean))]
}

export function readManagedFeedback(value: unknown): ManagedFeedback | undefined {
  const row = recordOf(value)
  if (numberOf(idOf(row.id)) <= 0) return undefined
  const userId = idOf(row.user_id) || '0'
  return {
    id: idOf(row.id),
    userId,
    userName: firstText(row.user_name, row.nickname, row.username) || `UID${userId}`,
    avatar: textOf(row.avatar),
    content: textOf(row.content),
    contact: textOf(row.contact),
    deviceSummary: summaryOf(row.device),
    browserSummary: textOf(recordOf(row.device).browser),
    images: imagesOf(row.images),
    receipt: textOf(row.receipt),
    rewardScore: Math.max(0, numberOf(row.reward_score)),
    processedBy: textOf(row.processed_by),
    processedAt: formatDateTimeText(firstOf(row.processed_at)),
    createdAt: formatDateTimeText(firstOf(row.createtime)),
    status: textOf(row.status) || 'normal',
  }
}

/** The most points that a list's response allows; undefined where it says nothing of them. */
export function readRewardMax(envelope: unknown): number | undefined {
  const { data } = recordOf(envelope)
  const named = [data, envelope, recordOf(data).data]
    .map((holder) => recordOf(holder).reward_max)
    .find((value) => value !== undefined)
  if (named === undefined) return undefined
  const max = Math.floor(Number(named))
  return Number.isFinite(max) ? Math.min(MOST_REWARD, Math.max(0, max)) : MOST_REWARD
}
