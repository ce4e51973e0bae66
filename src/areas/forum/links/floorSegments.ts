// Posts and comments name a comment by its floor: ">>12".

import { type ForumLinkSegment, splitForumLinkSegments } from './linkSegments'

export type ForumTextSegment = ForumLinkSegment | { type: 'floor'; text: string; floor: number }

const FLOOR_REF = /(?:>>|&gt;&gt;)(\d{1,5})/g

function cutFloors(text: string): ForumTextSegment[] {
  const segments: ForumTextSegment[] = []
  let done = 0
  for (const { 0: written, 1: digits, index } of text.matchAll(FLOOR_REF)) {
    const floor = Number(digits)
    if (!floor) continue
    if (index > done) segments.push({ type: 'text', text: text.slice(done, index) })
    segments.push({ type: 'floor', text: `>>${floor}`, floor })
    done = index + written.length
  }
  return done && done === text.length ? segments : [...segments, { type: 'text', text: text.slice(done) }]
}

const expandFloorRefs = (segments: readonly ForumLinkSegment[]): ForumTextSegment[] =>
  segments.flatMap((segment) => (segment.type === 'text' ? cutFloors(segment.text) : [segment]))

export const getLinkSegments = (text: string): ForumTextSegment[] => expandFloorRefs(splitForumLinkSegments(text))
