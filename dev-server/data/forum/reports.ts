// What users have reported, and what they have said about the app. The newest comes first.
import { sample } from '../../world'

export interface SampleReport {
  id: number
  userId: number
  targetType: string
  targetId: number
  reasonCode: number
  reasonText: string
  images: string[]
  /** 0 pending, 1 processed, 2 rejected */
  state: number
  /** Seconds */
  createtime: number
}

export interface SampleFeedback {
  id: number
  userId: number
  content: string
  images: string[]
  device: unknown
  /** Seconds */
  createtime: number
}

export const reports = sample((): SampleReport[] => [])
export const feedbacks = sample((): SampleFeedback[] => [])
