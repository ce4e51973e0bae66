import { testWrites } from '../../../tests/writes'
import * as api from './api'

// biome-ignore format: a table
testWrites([
  [() => api.signInWithPassword('linh', 'secret'), 'POST /kobanest/user/login', { account: 'linh', password: 'secret', client_id: null }],
  [() => api.signInWithCode('a@example.com', '123456'), 'POST /kobanest/user/emailLogin', { email: 'a@example.com', captcha: '123456' }],
  [() => api.sendEmailCode('bindemail', 'a@example.com'), 'POST /ems/send', { email: 'a@example.com', event: 'bindemail' }],
  [() => api.bindEmail('a@example.com', '123456', 'ABC123'), 'POST /kobanest/user/completeProfile', { email: 'a@example.com', captcha: '123456', invite_code: 'ABC123', source: 'email_completion' }],
  [() => api.bindInvite('ABC123'), 'POST /kobanest/user/inviteBind', { invite_code: 'ABC123', source: 'onboarding' }],
  [() => api.changePassword('secret', '123456'), 'POST /user/changePassword', { newpassword: 'secret', captcha: '123456' }],
  [() => api.changePassword('secret', '123456', 'a@example.com'), 'POST /user/resetpwd', { email: 'a@example.com', newpassword: 'secret', captcha: '123456' }],
  [() => api.deleteAccount('123456'), 'POST /kobanest/user/deleteAccount', { captcha: '123456' }],
])
