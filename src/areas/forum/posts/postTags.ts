import { isRecord, listOf, textOf } from '@/lib/fields'

/** A tag is a text, or a record with a name. Some people type the "#" that a card puts before it. */
export function readTags(tags: unknown): string[] {
  const names = listOf(tags).map((tag) => textOf(isRecord(tag) ? tag.name : tag).replace(/^[#＃]+/, ''))
  return [...new Set(names.filter(Boolean))]
}
