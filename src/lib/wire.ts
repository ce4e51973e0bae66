// A wire type is a record as the server writes it. The stand-in back-end builds it and the reader takes its field names
// from it, so that neither can rename a field alone.

import { recordOf } from './fields'

/** Other names that back-ends have for the fields of a wire type. */
export type Aliases<Name extends string> = { [name in Name]?: unknown }

/** The field names of a wire type, with values that are still unknown: the server promises nothing. */
export type Unread<Wire> = { readonly [name in keyof Wire]?: unknown }

export const wireOf = <Wire>(value: unknown) => recordOf(value) as Unread<Wire>
