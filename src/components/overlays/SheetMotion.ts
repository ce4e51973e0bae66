import { leaveMotion } from './leaveMotion'

const LEAVE = 200

/** Lets a closed sheet sink. */
export const SheetMotion = leaveMotion((sheet, remove) => {
  sheet.inert = true
  sheet.classList.add('is-leaving')
  setTimeout(remove, LEAVE)
})
