// What the whole app shares beside the user: the server's settings, the adverts and the language.

import { defineStore } from 'pinia'
import { computed, ref, shallowRef } from 'vue'
import { appVersion } from '@/app/appVersion'
import { tell } from '@/app/dialogs'
import { get } from '@/app/http/request'
import { config } from '@/config'
import { currentLang, loadTexts } from '@/i18n/catalog'
import { getStoredOrSystemLang, setStoredUserLang } from '@/i18n/chosenLanguage'
import { type Lang, normalizeSupportedLang } from '@/i18n/languages'
import { loadPhrases } from '@/i18n/phrases'
import { type Fields, isRecord, recordOf } from '@/lib/fields'
import { closeSplashScreen } from '@/platform/device'
import { stored } from '@/platform/storage'
import { convertHomeModules } from './homeModules'
import { assignKnownKeys } from './records'

interface AdvertLists {
  openAdverts: Fields
  pageAdverts: unknown[]
  /** Lists of adverts by the id of a top-level category. */
  categoryAdverts: Fields
  firstAdverts: unknown[]
  otherAdverts: unknown[]
}

const storedH5Url = stored('kobanest:h5_url', '')

export const useCommonStore = defineStore('common', () => {
  const appStyle = shallowRef<Fields>({})
  const appConfig = shallowRef<Fields>({})
  const adData = shallowRef<AdvertLists>({
    openAdverts: {},
    pageAdverts: [],
    categoryAdverts: {},
    firstAdverts: [],
    otherAdverts: [],
  })
  const modulesData = shallowRef<Fields>({ homeModules: {}, categoryModules: [], searchModules: [] })
  const h5Url = ref('')
  const lang = computed(() => currentLang.value)

  let asked: Lang | undefined

  /** False when another language was requested meanwhile. */
  async function speak(code: Lang): Promise<boolean> {
    asked = code
    await loadTexts(code)
    if (asked !== code) return false
    currentLang.value = code
    document.documentElement.lang = code
    void loadPhrases(code)
    return true
  }

  /** Switches the running app and keeps the language as the user's own choice. Fails when its texts can't be had. */
  async function setLang(next: unknown): Promise<void> {
    if (await speak(normalizeSupportedLang(next))) setStoredUserLang(next)
  }

  /** Follows the stored choice or the device, without storing anything as the user's choice. */
  async function syncLang(): Promise<void> {
    const code = getStoredOrSystemLang()
    if (code !== currentLang.value) await speak(code)
  }

  /** Where the app's pages lie on the web, as the server said last. */
  function setH5Url(url: unknown): void {
    h5Url.value = String(url ?? '')
    storedH5Url.write(h5Url.value)
  }

  /** The server's settings, its styles and the modules of its custom pages. */
  async function getServices(): Promise<boolean> {
    const result = await get('/kobanest/common/init', { version: appVersion() })
    if (!result.ok || !isRecord(result.data)) return false
    appConfig.value = recordOf(result.data.appConfig)
    appStyle.value = recordOf(result.data.appStyle)
    modulesData.value = convertHomeModules(recordOf(result.data.modulesData))
    return true
  }

  async function getAds(): Promise<void> {
    const result = await get('/kobanest/common/adverts', { version: appVersion() })
    if (!result.ok || !isRecord(result.data)) return
    const { data, syspopup } = result.data
    adData.value = { ...recordOf(data), ...assignKnownKeys({ ...adData.value }, data) }
    if (typeof syspopup === 'string' && syspopup) void tell({ text: syspopup })
    else setTimeout(closeSplashScreen, 100)
  }

  // A local back-end for development has neither settings nor adverts.
  let settingsMissing = !(config.debug && /^https?:\/\/[^/]+:8787\/api/.test(config.appurl))
  // Nothing else is requested before the saved session has been restored.
  let busy = true

  /** Once per launch: the saved session first, then what depends on nobody, unless the server is out of reach. */
  async function init(restoreSession: () => Promise<boolean>): Promise<void> {
    h5Url.value = storedH5Url.read()
    const answered = await restoreSession()
    busy = false
    if (answered) await loadSettings()
  }

  /** Asks again on later shows while a lost connection has kept the settings away. */
  async function loadSettings(): Promise<void> {
    if (busy || !settingsMissing) return
    busy = true
    void getAds()
    settingsMissing = !(await getServices())
    busy = false
  }

  return {
    appStyle,
    appConfig,
    adData,
    modulesData,
    h5Url,
    lang,
    setLang,
    syncLang,
    setH5Url,
    init,
    loadSettings,
    getServices,
  }
})
