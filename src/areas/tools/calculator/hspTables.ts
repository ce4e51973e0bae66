// Every number of the points table. Labels and hints repeat some of them; a test holds the two together.

import type { HspActivity, HspBonusKey, HspForm } from './hspForm'

/** From the top: the first step that is reached gives the points. */
export type Steps = readonly (readonly [atLeast: number, points: number])[]

export const STATUS_LINE = 70
/** From here permanent residence can be applied for after one year. */
export const FAST_TRACK_LINE = 80
/** In 10,000 yen; academic research has none. */
export const MINIMUM_INCOME = 300

export const EDUCATION_POINTS: Record<HspActivity, Record<HspForm['education'], number>> = {
  academic: { none: 0, bachelor: 10, master: 20, doctor: 30 },
  technical: { none: 0, bachelor: 10, master: 20, doctor: 30 },
  management: { none: 0, bachelor: 10, master: 20, doctor: 20 },
}

// biome-ignore format: a table
export const EXPERIENCE_STEPS: Record<HspActivity, Steps> = {
  academic:   [[10, 15], [7, 15], [5, 10], [3, 5]],
  technical:  [[10, 20], [7, 15], [5, 10], [3, 5]],
  management: [[10, 25], [7, 20], [5, 15], [3, 10]],
}

// biome-ignore format: a table
export const MANAGEMENT_INCOME_STEPS: Steps = [[3000, 50], [2500, 40], [2000, 30], [1500, 20], [1000, 10]]

/** For academic and technical work; the first line that fits. */
export const INCOME_BY_AGE: readonly { atLeast: number; ageUnder?: number; points: number }[] = [
  { atLeast: 1000, points: 40 },
  { atLeast: 900, points: 35 },
  { atLeast: 800, points: 30 },
  { atLeast: 700, ageUnder: 40, points: 25 },
  { atLeast: 600, ageUnder: 40, points: 20 },
  { atLeast: 500, ageUnder: 35, points: 15 },
  { atLeast: 400, ageUnder: 30, points: 10 },
]

// biome-ignore format: a table
export const AGE_STEPS: Steps = [[40, 0], [35, 5], [30, 10], [0, 15]]

/** By the number of achievements. */
// biome-ignore format: a table
export const RESEARCH_STEPS: Record<HspActivity, Steps> = {
  academic:   [[2, 25], [1, 20]],
  technical:  [[1, 15]],
  management: [],
}

export const POSITION_POINTS: Record<HspForm['position'], number> = { none: 0, director: 5, representative: 10 }
export const JAPANESE_POINTS: Record<HspForm['japaneseLevel'], number> = { none: 0, n2: 10, n1: 15 }
export const MULTIPLE_DEGREES_POINTS = 5
export const MBA_POINTS = 5
export const POINTS_PER_QUALIFICATION = 5

export const BONUS_POINTS: Record<HspBonusKey, number> = {
  innovation: 10,
  innovationSme: 10,
  rdSme: 5,
  foreignQualification: 5,
  japanDegree: 10,
  topUniversity: 10,
  training: 5,
  growthField: 10,
  localGovSupport: 10,
  investmentManagement: 10,
  managementInvestment: 5,
}
