/*
 * Covers identity documents from the server's row to the filed photos. The first tests feed raw
 * rows to the readers, the next one follows private photos through download and release, and the
 * last group runs a whole submission. A fake network answers the requests, so each test decides
 * what the server says and can look at what was sent.
 */
import { describe, expect, it, vi } from 'vitest'
import { effectScope } from 'vue'
import { type FakeResponse, fakeNetwork, noAnswer } from '../../../../tests/fakeNetwork'
import { submitDocument } from './api'
import { normalizePrivateDocumentMediaDescriptors } from './privateMedia'
import { usePrivatePhotos } from './usePrivatePhotos'
import { canUploadDocument, mergeDocumentList, readDocument, rulesOf, titleKeyOf } from './userDocument'

const images = [{ private: '1', document_id: '12', index: '0' }]

// A known status outranks can_resubmit: the pending row stays closed although its flag is 1. The
// statuses 1 and 'uploaded' are not among the known ones, so there the flag decides. The approved
// row without photos counts as not uploaded and is therefore open.
it.each([
  [{ status: 'Approved ', images }, true, false],
  [{ status: 'approved' }, false, true],
  [{ status: 'pending', image_count: '2', can_resubmit: 1 }, true, false],
  [{ status: 'refuse', files: ['a'] }, true, true],
  [{ status: 1, can_resubmit: '1' }, true, true],
  [{ status: 'uploaded', can_resubmit: 0 }, true, false],
])('%j is uploaded: %j, and takes new photos: %j', (row, uploaded, open) => {
  const entry = readDocument(row)
  expect([entry.uploaded, canUploadDocument(entry)]).toEqual([uploaded, open])
})

it('puts the fixed kinds first, and gives an alias a tile of its own', () => {
  const list = mergeDocumentList([
    { code: 'Identity_Card' },
    { type: 'passport' },
    { id: 5 },
    { key: 'passport', images },
  ])
  // Fixed kinds without a row still get an entry. The row with only an id is named after it, and
  // both extra kinds follow in the order of the rows.
  expect(list.map(({ key }) => key)).toEqual([
    'id_card',
    'residence_card',
    'passport',
    'driver_license',
    'identity_card',
    'doc_5',
  ])
  // Of the two passport rows the last wins, and its strings come out as numbers.
  expect(list[2].imageRefs).toEqual([{ document_id: 12, index: 0, private: 1 }])
  // The alias shares the title of id_card but falls under the rules for other kinds: one photo,
  // not two.
  expect([titleKeyOf('identity_card'), rulesOf('identity_card').most]).toEqual(['documents.idCard', 1])
})

it('leaves out a photo that is no reference or does not load, and frees the others with the page', async () => {
  vi.spyOn(URL, 'createObjectURL').mockImplementation((photo) => `blob:${(photo as Blob).size}`)
  const revoke = vi.spyOn(URL, 'revokeObjectURL').mockImplementation(() => {})
  // Each photo has as many bytes as its index, so the size in its address tells which one it is.
  fakeNetwork(({ body: { index } }) =>
    index === '2' ? { status: 404 } : { status: 200, body: new Blob(['x'.repeat(Number(index))]) },
  )
  // The undefined index is filtered out before any request, while 2 is asked for and fails with
  // 404.
  const refs = [1, 2, undefined, 3].map((index) => ({ private: 1, document_id: 4, index }))
  const page = effectScope()
  const shown = page.run(usePrivatePhotos)?.hydratePrivateDocumentMedia(normalizePrivateDocumentMediaDescriptors(refs))
  expect(await shown).toEqual(['blob:1', 'blob:3'])
  page.stop()
  // Addresses are revoked in a promise callback, thus only after `stop()` has returned.
  await vi.waitFor(() => expect(revoke.mock.calls.flat()).toEqual(['blob:1', 'blob:3']))
})

describe('handing a document in', () => {
  const submit = () =>
    submitDocument('id_card', [new File([''], 'front'), new File([''], 'back')], new AbortController().signal)

  it('files the photos in the order of choice', async () => {
    const calls = fakeNetwork(async ({ body }) => {
      const name = (body.file as File | undefined)?.name
      // The front is answered 20 ms late, so an order by completion could put the back first.
      if (name === 'front') await new Promise((later) => setTimeout(later, 20))
      // One answer serves every step: `can_submit` for the policy, `url` for the uploads.
      return { code: 1, data: { can_submit: true, url: name } }
    })
    expect(await submit()).toMatchObject({ ok: true })
    expect(calls.at(-1)?.body).toEqual({ type: 'id_card', images: ['front', 'back'] })
  })

  it.each<[string, FakeResponse | 'silence', RegExp]>([
    ['submissionPolicy', { code: 1, data: { can_submit: '0', msg: 'Not today' } }, /Not today/],
    ['submissionPolicy', 'silence', /Couldn’t check/],
    ['submissionPolicy', { code: 4, msg: 'Closed' }, /Closed/],
    ['upload', undefined, /Couldn’t upload/],
    ['upload', { code: 0, msg: 'Too dark' }, /Too dark/],
  ])('files nothing when %s responds %j', async (step, response, message) => {
    vi.useFakeTimers()
    const calls = fakeNetwork(({ path }) => {
      if (!path.endsWith(step)) return { code: 1, data: { can_submit: 1 } }
      return response === 'silence' ? noAnswer() : response
    })
    const result = submit()
    // Reaches the timeout of the policy request, so the silent case ends without a real wait.
    await vi.advanceTimersByTimeAsync(8000)
    expect(await result).toMatchObject({ ok: false, message: expect.stringMatching(message) })
    expect(calls.filter(({ path }) => path.endsWith('/add'))).toEqual([])
  })
})
