import { routes, signedIn } from '../../routes'

const themes = [
  ['桜', 'sakura', '#f3c6d3'],
  ['海辺', 'coast', '#8ecbe8'],
  ['雪国', 'snow', '#d5e3f0'],
  ['提灯', 'lantern', '#c8452f'],
  ['下町', 'town', '#e9dacd'],
  ['みかん', 'orange', '#f0b95a'],
].map(([name, picture, color], i) => ({ id: i + 1, name, image: `/uploads/${picture}.svg`, color }))

export default routes({
  'POST /kobanest/find/user/getTheme': signedIn(({ user }) => ({
    user_no: String(user.id),
    user: { avatar: user.avatar, nickname: user.nickname },
    color: '#e9dacd',
    image: '',
    list: themes,
  })),
})
