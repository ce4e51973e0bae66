import { Refusal, routes, Success, text, type Words } from '../../routes'
import { sample } from '../../world'

const applications = sample((): Record<'name' | 'mobile' | 'email' | 'company', string>[] => [])

const incomplete: Words = {
  'zh-CN': '请填写完整信息',
  'en-US': 'Some details are missing',
  'ja-JP': '未入力の項目があります',
}
const appliedBefore: Words = {
  'zh-CN': '这个电话号码已经提交过申请',
  'en-US': 'We already have an application with this phone number',
  'ja-JP': 'この電話番号のお申込みはすでに受け付けています',
}

export default routes({
  'POST /kobanest/merchant_interest/add': ({ world, body }) => {
    const [name, mobile, email, company] = [body.name, body.mobile, body.email, body.company_name].map(text)
    if (!name || !/^\d{10,11}$/.test(mobile) || !email.includes('@') || !company) throw new Refusal(incomplete)
    if (applications(world).some((other) => other.mobile === mobile)) throw new Refusal(appliedBefore)
    applications(world).push({ name, mobile, email, company })
    return new Success('')
  },
})
