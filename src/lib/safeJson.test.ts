import { expect, test } from 'vitest'
import { safeJsonParse, safeParseMaybeEncodedJson } from './safeJson'

const row = { id: 5 }

test.each([
  ['{"id":5}', row, row],
  [row, row, row],
  [encodeURIComponent('{"id":5}'), [], row],
  ['null', null, []],
  ['{"id":', [], []],
  ['%', [], []],
  ['', [], []],
  [undefined, [], []],
  [0, 0, 0],
])('%j is read as %j, or as %j where it may be encoded', (value, plain, encoded) => {
  expect(safeJsonParse(value, [])).toEqual(plain)
  expect(safeParseMaybeEncodedJson(value, [])).toEqual(encoded)
})

test('a fallback may be changed by who gets it', () => {
  const fallback: unknown[] = []
  ;(safeJsonParse('{', fallback) as unknown[]).push(1)
  ;(safeParseMaybeEncodedJson('{', fallback) as unknown[]).push(1)
  expect(fallback).toEqual([])
})
