/// <reference types="vite/client" />

interface ImportMetaEnv {
  /**
   * Vite writes the text of each of these into the client bundle at build time, so a change needs
   * a new build. The value is a string even for a switch: "false" is truthy and has to be compared
   * as text.
   */
  readonly VITE_NATIVE_APP: string
  readonly VITE_ADS_ENABLED: string
  readonly VITE_MAIN_HOST: string
  readonly VITE_ROOT_DOMAIN: string
  readonly VITE_MAPS_SEARCH_URL: string
  readonly VITE_DEV_API_ORIGIN: string
  readonly VITE_REQUEST_SIGN_SEED: string
  readonly VITE_AVATAR_GENERATOR_HOST: string
  readonly VITE_PICTURE_RESIZE: string
  readonly VITE_GOOGLE_CLIENT_ID: string
  readonly VITE_APPLE_SERVICES_ID: string
  readonly VITE_SISTER_HOST: string
  readonly VITE_CARD_SCRIPT_HOST: string
  readonly VITE_STRIPE_HOST: string
  readonly VITE_PAYPAY_HOST: string
  readonly VITE_HSP_OFFICIAL_SOURCE_URL: string
  readonly VITE_HSP_OFFICIAL_CRITERIA_URL: string
  readonly VITE_HSP_OFFICIAL_EVIDENCE_URL: string
  readonly VITE_GAIMEN_OFFICIAL_RULES_URL: string
  readonly VITE_GAIMEN_OFFICIAL_FORMAT_URL: string
}
