/*
 * Holds the wording of both kinds of update, the new build of the app and the resource package, in
 * seven languages. useUpdateStore and resourceUpdate each pass the table to useText and look texts
 * up by key, so a renamed key has to change there too. The resource texts follow the course of an
 * installation: the question, the two progress lines, the reasons for giving up and the restart.
 * Some texts are joined with a version or with the server's notes, so they have to read well next
 * to them.
 */
import { defineTexts } from '@/i18n/defineTexts'

/**
 * `{progress}` must stay as it is in each language: the caller fills it with a rounded number, and
 * the percent sign belongs to the text. With 43.69 percent of a package digested, verification
 * shows 43.69 × 0.75, rounded to 33, as "Verifying update 33%". `updateAvailableTitle` is followed
 * by a space and the version, as in "New version 9.0.0", and `resourceInstallReadyContent` comes
 * after the server's notes and a blank line. `resourceIntegrityFailed` serves a wrong size and a
 * wrong digest alike, and `resourceInstallFailed` any error without a text of its own. Tests match
 * some of the English wording.
 */
export default defineTexts('updateModule', {
  updateAvailableTitle: {
    'zh-CN': '发现新版本', 'en-US': 'New version', 'ja-JP': '新しいバージョンが見つかりました', 'vi-VN': 'Đã có phiên bản mới',
    'zh-TW': '發現新版本', 'ko-KR': '새 버전', 'ne-NP': 'नयाँ संस्करण',
  },
  updateAvailableContent: {
    'zh-CN': '现在更新吗？', 'en-US': 'Update now?', 'ja-JP': '今すぐ更新しますか？', 'vi-VN': 'Cập nhật ngay bây giờ?',
    'zh-TW': '要現在更新嗎？', 'ko-KR': '지금 업데이트할까요?', 'ne-NP': 'अहिले नै अपडेट गर्ने?',
  },
  updateConfirm: {
    'zh-CN': '立即更新', 'en-US': 'Update now', 'ja-JP': '今すぐ更新', 'vi-VN': 'Cập nhật ngay',
    'zh-TW': '立即更新', 'ko-KR': '지금 업데이트', 'ne-NP': 'अहिले अपडेट गर्नुहोस्',
  },
  updateLater: {
    'zh-CN': '稍后', 'en-US': 'Later', 'ja-JP': '後で', 'vi-VN': 'Để sau',
    'zh-TW': '稍後', 'ko-KR': '나중에', 'ne-NP': 'पछि',
  },
  resourceInstallReadyTitle: {
    'zh-CN': '更新已下载', 'en-US': 'Update downloaded', 'ja-JP': 'アップデートをダウンロードしました', 'vi-VN': 'Đã tải xuống bản cập nhật',
    'zh-TW': '更新已下載', 'ko-KR': '업데이트를 내려받았습니다', 'ne-NP': 'अपडेट डाउनलोड भयो',
  },
  resourceInstallReadyContent: {
    'zh-CN': '安装期间可能短暂无法操作，完成后应用会自动重启。现在安装吗？', 'en-US': 'The app may be briefly unavailable while installing and will restart automatically. Install now?', 'ja-JP': 'インストール中は一時的に操作できない場合があります。完了後、アプリは自動的に再起動します。今すぐインストールしますか？', 'vi-VN': 'Ứng dụng có thể tạm thời không thao tác được khi cài đặt và sẽ tự khởi động lại sau khi hoàn tất. Cài đặt ngay?',
    'zh-TW': '安裝期間可能暫時無法操作，完成後 App 會自動重新啟動。要現在安裝嗎？', 'ko-KR': '설치하는 동안 잠시 사용할 수 없으며, 끝나면 앱이 자동으로 다시 시작됩니다. 지금 설치할까요?', 'ne-NP': 'इन्स्टल हुँदा केही बेर एप चलाउन नमिल्न सक्छ, सकिएपछि एप आफैँ रिस्टार्ट हुन्छ। अहिले इन्स्टल गर्ने?',
  },
  resourceInstallConfirm: {
    'zh-CN': '立即安装', 'en-US': 'Install now', 'ja-JP': '今すぐインストール', 'vi-VN': 'Cài đặt ngay',
    'zh-TW': '立即安裝', 'ko-KR': '지금 설치', 'ne-NP': 'अहिले इन्स्टल गर्नुहोस्',
  },
  resourceVerifying: {
    'zh-CN': '正在校验更新 {progress}%', 'en-US': 'Verifying update {progress}%', 'ja-JP': '更新を確認中 {progress}%', 'vi-VN': 'Đang xác minh bản cập nhật {progress}%',
    'zh-TW': '正在驗證更新 {progress}%', 'ko-KR': '업데이트 확인 중 {progress}%', 'ne-NP': 'अपडेट जाँच हुँदैछ {progress}%',
  },
  resourceInstalling: {
    'zh-CN': '正在安装更新 {progress}%', 'en-US': 'Installing update {progress}%', 'ja-JP': '更新をインストール中 {progress}%', 'vi-VN': 'Đang cài đặt bản cập nhật {progress}%',
    'zh-TW': '正在安裝更新 {progress}%', 'ko-KR': '업데이트 설치 중 {progress}%', 'ne-NP': 'अपडेट इन्स्टल हुँदैछ {progress}%',
  },
  resourceIntegrityFailed: {
    'zh-CN': '更新包校验失败', 'en-US': 'Update package verification failed', 'ja-JP': '更新パッケージの検証に失敗しました', 'vi-VN': 'Xác minh gói cập nhật thất bại',
    'zh-TW': '更新檔驗證失敗', 'ko-KR': '업데이트 파일을 확인하지 못했습니다', 'ne-NP': 'अपडेट फाइल प्रमाणित हुन सकेन',
  },
  resourceInstallFailed: {
    'zh-CN': '更新安装失败', 'en-US': 'Failed to install the update', 'ja-JP': '更新のインストールに失敗しました', 'vi-VN': 'Cài đặt bản cập nhật thất bại',
    'zh-TW': '更新安裝失敗', 'ko-KR': '업데이트를 설치하지 못했습니다', 'ne-NP': 'अपडेट इन्स्टल हुन सकेन',
  },
  resourceVerifyTimedOut: {
    'zh-CN': '更新校验超时，请重试', 'en-US': 'Update verification timed out. Please try again', 'ja-JP': '更新の確認がタイムアウトしました。再試行してください', 'vi-VN': 'Xác minh cập nhật quá thời gian. Vui lòng thử lại',
    'zh-TW': '更新驗證逾時，請再試一次', 'ko-KR': '업데이트 확인 시간이 초과되었습니다. 다시 시도해 주세요', 'ne-NP': 'अपडेट जाँचमा धेरै समय लाग्यो। फेरि प्रयास गर्नुहोस्',
  },
  resourceInstallTimedOut: {
    'zh-CN': '安装超时，请重新打开应用', 'en-US': 'Installation timed out. Please reopen the app', 'ja-JP': 'インストールがタイムアウトしました。アプリを開き直してください', 'vi-VN': 'Cài đặt quá thời gian. Vui lòng mở lại ứng dụng',
    'zh-TW': '安裝逾時，請重新開啟 App', 'ko-KR': '설치 시간이 초과되었습니다. 앱을 다시 열어 주세요', 'ne-NP': 'इन्स्टलमा धेरै समय लाग्यो। एप फेरि खोल्नुहोस्',
  },
  resourceRestarting: {
    'zh-CN': '更新完成，正在重启', 'en-US': 'Update complete. Restarting', 'ja-JP': '更新が完了しました。再起動しています', 'vi-VN': 'Cập nhật hoàn tất. Đang khởi động lại',
    'zh-TW': '更新完成，正在重新啟動', 'ko-KR': '업데이트가 끝났습니다. 다시 시작하는 중입니다', 'ne-NP': 'अपडेट पूरा भयो। रिस्टार्ट हुँदैछ',
  },
  resourceRestartTitle: {
    'zh-CN': '更新完成', 'en-US': 'Update complete', 'ja-JP': '更新が完了しました', 'vi-VN': 'Cập nhật hoàn tất',
    'zh-TW': '更新完成', 'ko-KR': '업데이트 완료', 'ne-NP': 'अपडेट पूरा भयो',
  },
  resourceRestartManually: {
    'zh-CN': '自动重启未完成，请关闭应用后重新打开。', 'en-US': 'Automatic restart did not complete. Please close and reopen the app.', 'ja-JP': '自動再起動が完了しませんでした。アプリを終了して、もう一度開いてください。', 'vi-VN': 'Không thể tự động khởi động lại. Vui lòng đóng rồi mở lại ứng dụng.',
    'zh-TW': '自動重新啟動未完成，請關閉 App 後再開啟一次。', 'ko-KR': '자동으로 다시 시작하지 못했습니다. 앱을 닫았다가 다시 열어 주세요.', 'ne-NP': 'एप आफैँ रिस्टार्ट हुन सकेन। एप बन्द गरेर फेरि खोल्नुहोस्।',
  },
})
