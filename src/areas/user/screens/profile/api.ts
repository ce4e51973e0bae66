/*
 * Saves the profile's texts, region and avatar through one endpoint. Each save reports the fields
 * that it changed, in the form the user store takes, so the caller can merge them once the result
 * is good.
 */
import { post } from '@/app/http/request'
import { type Result, withData } from '@/app/http/results'
import { prepareAvatarUploadImage } from '@/app/media/prepareImage'
import { type UploadOptions, uploadImageByBatch } from '@/app/media/uploadBatch'
import { numberOf, recordOf, textOf } from '@/lib/fields'
import type { UserState } from '@/stores/records'
import { type ProfileTexts, profileBody } from './profileFields'

/** The fields of one save, as the user store takes them. */
export type ProfileChangeRecord = Partial<UserState>

const postProfile = (body: object, signal?: AbortSignal) =>
  post('/kobanest/user/profile', body, { quiet: true, signal })

export async function saveProfileTexts(
  user: UserState,
  change: Partial<ProfileTexts>,
): Promise<Result<ProfileChangeRecord>> {
  const body = profileBody(user, change)
  // Gender travels as text but is a number in the store, so '0' goes back as 0. The change is
  // built from what was sent, not from the answer.
  return withData(await postProfile(body), () => ({ ...body, gender: Number(body.gender) }))
}

/** `region` is the label to keep when the server words none. */
export async function saveProfileRegion(
  province_id: number,
  city_id: number,
  region: string,
): Promise<Result<ProfileChangeRecord>> {
  return withData(await postProfile({ province_id, city_id }), (data) => {
    const saved = recordOf(data)
    // An id that the answer lacks or gives as 0 falls back to the one that was sent.
    return {
      region: textOf(saved.region_text) || region,
      province_id: numberOf(saved.province_id) || province_id,
      city_id: numberOf(saved.city_id) || city_id,
    }
  })
}

/** Shrinks the picture, uploads it, and makes it the avatar. */
export async function uploadAvatar(file: File, options: UploadOptions): Promise<Result<ProfileChangeRecord>> {
  const formData = { upload_profile: 'avatar' }
  // `formData` stands last, so it replaces one that the caller's options may carry.
  const uploaded = await uploadImageByBatch(await prepareAvatarUploadImage(file), { ...options, formData })
  // A failed upload ends here, before the profile is posted.
  if (!uploaded.ok) return uploaded
  const [avatar] = uploaded.data.urls
  // The same signal goes to the upload and to this post, so the caller can abort either.
  const saved = await postProfile({ avatar }, options.signal)
  return withData(saved, (data) => ({ avatar: textOf(recordOf(data).avatar) || avatar }))
}
