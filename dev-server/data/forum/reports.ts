import { sample } from '../../world'
import { sampleReports } from '../admin/sampleReports'

/** What users have reported. The newest comes first. */
export const reports = sample(sampleReports)
