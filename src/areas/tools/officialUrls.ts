// The authorities' own pages. They move often, so the operator sets them in `.env`.

export const HSP_OFFICIAL_SOURCE_URL = import.meta.env.VITE_HSP_OFFICIAL_SOURCE_URL
export const HSP_OFFICIAL_CRITERIA_URL = import.meta.env.VITE_HSP_OFFICIAL_CRITERIA_URL
export const HSP_OFFICIAL_EVIDENCE_URL = import.meta.env.VITE_HSP_OFFICIAL_EVIDENCE_URL
export const GAIMEN_OFFICIAL_RULES_URL = import.meta.env.VITE_GAIMEN_OFFICIAL_RULES_URL
export const GAIMEN_OFFICIAL_FORMAT_URL = import.meta.env.VITE_GAIMEN_OFFICIAL_FORMAT_URL
