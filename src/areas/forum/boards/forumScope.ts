// Which area a board's post list asks for. A board has a scope (national, regional, both), the list's route has one
// (zenkoku, regional), and so has the chip that the user chose (national, region).

import { textOf } from '@/lib/fields'

const word = (value: unknown) => textOf(value).toLowerCase()

/** A parent area goes before its child. */
export const resolveForumPublishAreaId = (...areas: unknown[]): string => areas.map(textOf).find(Boolean) ?? ''

export const isNationwideForumScope = (scope: unknown): boolean => word(scope) === 'zenkoku'

/** The route's scope after a chip was chosen; it stays through the chips that say nothing of places. */
export function resolveForumRouteScope(routeScope: unknown, chipKey: unknown): string {
  const scopes: Record<string, string> = { national: 'zenkoku', region: 'regional' }
  const chip = word(chipKey)
  return Object.hasOwn(scopes, chip) ? scopes[chip] : word(routeScope)
}

/** The `area_id` of a list; empty means nationwide. */
export function resolveForumListAreaId(
  options: { routeScope?: unknown; chipKey?: unknown; regionId?: unknown; areaId?: unknown } = {},
): string {
  const scope = resolveForumRouteScope(options.routeScope, options.chipKey)
  if (isNationwideForumScope(scope)) return ''
  return textOf(scope === 'regional' ? options.regionId : options.areaId)
}
