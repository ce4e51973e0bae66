import { routes, text } from '../../routes'

export default routes({
  // Guests choose a language too; only an account keeps it.
  'POST /kobanest/user/language': ({ body, user }) => {
    if (user) user.language = text(body.language)
  },
})
