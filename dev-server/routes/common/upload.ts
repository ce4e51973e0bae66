/*
 * Saves one uploaded picture for a signed-in user and answers in a batch's shape.
 */
import { savePicture } from '../../data/common/pictureUpload'
import { routes, signedIn } from '../../routes'

export default routes({
  'POST /common/uploadBatch': signedIn(async ({ form, origin }) => {
    const url = await savePicture(form)
    return { list: [{ url, fullurl: origin + url }], failed: [] }
  }),
})
