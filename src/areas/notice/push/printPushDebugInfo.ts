import { tell } from '@/app/dialogs'
import { config } from '@/config'
import type { Fields } from '@/lib/fields'
import { initPush } from './kitPush'

const TITLE = 'プッシュ通知デバッグ'

function feedbackOf(stage: string, { cid, statusCode, response, error }: Fields): [string, string] | undefined {
  const code = `デバイスコード：${cid}`
  const status = `${code}\nステータスコード：${statusCode}`
  const feedback: Record<string, [title: string, text: string]> = {
    'register-skip-unsupported': [TITLE, 'この環境ではプッシュ通知用のデバイスコードを取得できません'],
    'register-skip-empty-cid': [TITLE, '有効なデバイスコード cid を取得できませんでした'],
    'register-skip-no-need-upload': [TITLE, `${code}\n現在は再バインド不要です`],
    'register-success': ['プッシュ通知の紐付けに成功しました', status],
    'register-response-abnormal': [
      'プッシュ通知の紐付けで異常が発生しました',
      `${status}\n戻り値：${JSON.stringify(response)}`,
    ],
    'register-fail': ['プッシュ通知の紐付けに失敗しました', `${code}\nエラー：${JSON.stringify(error)}`],
    'get-push-client-id-fail': ['デバイスコードの取得に失敗しました', JSON.stringify(error)],
  }
  return feedback[stage]
}

/** For developers: registers the kit's client id anew, and shows how that ends. False when the channel can't run. */
export async function printPushDebugInfo(): Promise<boolean> {
  if (!config.debug) return false
  return initPush({
    reason: 'manual-debug',
    forceUpload: true,
    debugFeedback(stage, details) {
      const [title, text] = feedbackOf(stage, details) ?? []
      if (title) void tell({ title, text })
    },
  })
}
