const VIOLATION = 'コミュニティガイドライン違反が確認されたため、'
const WARNING =
  '投稿内容がコミュニティガイドラインに抵触する可能性があります。内容をご確認のうえ、今後の投稿にご注意ください。'

/** What a reason field starts with. Japanese for everybody: it is sent to the user as it stands. */
export const MANAGEMENT_REASON_TEMPLATES = {
  documentReject: '提出された内容を確認できなかったため、申請を却下しました。内容をご確認のうえ、再度ご提出ください。',
  feedbackProcess:
    'ご意見をお寄せいただきありがとうございます。内容を確認し、今後のサービス改善の参考とさせていただきます。',
  blacklist: `${VIOLATION}利用を制限しました。`,
  mute: `${VIOLATION}投稿・コメント機能を一時的に制限しました。`,
  warn: WARNING,
  ban: `${VIOLATION}アカウントの利用を停止しました。`,
  unban: '内容を再確認し、アカウントの利用停止を解除しました。',
  unmute: '内容を再確認し、投稿・コメント機能の利用制限を解除しました。',
  unblacklist: '内容を再確認し、利用制限を解除しました。',
  reportDelete: `${VIOLATION}該当コンテンツを削除しました。`,
  reportLimit: 'コミュニティガイドライン違反の可能性があるため、投稿の表示範囲を制限しました。',
  reportWarn: WARNING,
  reportMute: `${VIOLATION}違反内容を削除し、投稿・コメント機能を一時的に制限しました。`,
  reportBlock: `${VIOLATION}違反内容を削除し、対象掲示板での利用を制限しました。`,
  reportReject: '内容を確認しましたが、現時点ではコミュニティガイドライン違反に該当しないと判断しました。',
} as const
