/*
 * Builds the shared part of a sign-in form: it checks the agreement, submits the fields through
 * the caller's request and passes the user information in the answer to completeSignIn. The caller
 * supplies the first values, the rules and the request, and can take over the end through
 * handOver. An answer that reports success but yields no user information is shown as a failed
 * sign-in.
 */
import { ref } from 'vue'
import { type Result, withData } from '@/app/http/results'
import { toast } from '@/app/toast'
import { type FormRules, useForm } from '@/composables/useForm'
import { useText } from '@/i18n/useText'
import { usePage } from '@/platform/pages'
import { type CompleteSignInOptions, completeSignIn } from './completeSignIn'
import { readOAuthUserInfo } from './signInPayload'
import texts from './texts/auth'

const t = useText(texts)

interface SignInForm<Values> extends Pick<CompleteSignInOptions, 'loginType'> {
  initial: Values
  rules: FormRules<Values>
  call: (values: Values) => Promise<Result<unknown>>
  /**
   * Called only after a sign-in with a usable payload; left out, it counts as false.
   */
  handOver?: (values: Values) => boolean
}

/** A form that signs in: the agreement first, then its fields; what was typed stays until somebody is signed in. */
export function useSignInForm<Values extends object>({
  loginType,
  initial,
  rules,
  call,
  handOver,
}: SignInForm<Values>) {
  const { query } = usePage()
  const form = useForm(initial, rules)
  const agreed = ref(true)

  // Not a plain check: it also shows the toast when the answer is no, so call it once per attempt.
  function hasAgreed(): boolean {
    if (!agreed.value) void toast(t('agreeFirst'), { icon: 'error', large: true })
    return agreed.value
  }

  async function signIn(): Promise<void> {
    if (!hasAgreed()) return
    // A copy, so that typing during the request can't make handOver see other values than call was
    // given. It is shallow: nested objects would still be shared.
    const values = { ...form.values }
    await form.submit({
      loading: t('loggingIn'),
      // The user information is read from the whole response body, not from its data part, which
      // is why the first argument is ignored.
      call: async () => withData(await call(values), (_, body) => readOAuthUserInfo(body)),
      failure: t('loginFailed'),
      done(payload) {
        if (payload) completeSignIn(payload, { loginType, returnTo: query.url, handOver: () => !!handOver?.(values) })
        else void toast(t('loginFailed'), { icon: 'error', large: true })
      },
    })
  }

  // The form's members come first, so the three added here win over any of the same name.
  return { ...form, agreed, hasAgreed, signIn }
}
