/** A count of likes, favourites or followers, after the user's own has gone from `before` to `now`. */
export const movedCount = (count: number, before: boolean, now: boolean): number =>
  Math.max(0, count + Number(now) - Number(before))
