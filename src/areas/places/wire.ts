// The tree of places as the server writes it.

import type { Aliases } from '@/lib/wire'

/** A region, a prefecture or an area inside one. */
export interface WireArea extends Aliases<'title' | 'label'> {
  id: number
  name: string
  /** What it lies in; 0 for a region. */
  pid: number
  childlist?: WireArea[]
}

export interface WireCity extends Aliases<'id'> {
  /** 0 or absent for a city that is no area of the forum. */
  area_id?: number
  city: string
  canonical_name: string
  /** In the reader's language. */
  name: string
}
