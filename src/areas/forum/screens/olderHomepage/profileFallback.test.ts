import { expect, test } from 'vitest'
import { readHomepagePost } from '@/areas/forum/posts/forumPost'
import { profileFallback } from './profileFallback'

test('an anonymous post lends the profile neither its alias nor its picture', () => {
  const anonymous = readHomepagePost({ is_anonymous: 1, user: { nickname: 'Mint', avatar: '/mint.png' } })
  const signed = readHomepagePost({ user: { nickname: 'Mai', avatar: '/mai.png' } })
  expect(profileFallback([anonymous])).toEqual({ nickname: '', avatar: '' })
  expect(profileFallback([anonymous, signed])).toEqual({ nickname: 'Mai', avatar: '/mai.png' })
})
