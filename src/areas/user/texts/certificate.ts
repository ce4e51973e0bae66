/*
 * Supplies the wording for handing in identity documents, in seven languages, from the page header
 * to the outcome of sending. The texts follow the user's path: a document with its status and
 * guidance, then choosing photos by camera or album, then sending and its possible failures. Some
 * texts are built from others: a document name can fill `{title}`, and a `sourceType` word fills
 * `{typeText}`. Placeholders in braces have to keep the same names in every language, or a value
 * would go missing in one of them.
 */
import { defineTexts } from '@/i18n/defineTexts'

/**
 * Quoted keys with a dot, such as `status.pending`, are single flat keys, not nested objects. With
 * a required count of 2 and one photo chosen, `continueSelectContent` reads in English "My Number
 * card: 2 photos are needed. Choose 1 more." The camera and album words are lower case in English
 * because they land mid-sentence: "Couldn’t open the camera". The limit of six is written out in
 * all seven versions of `guide.maxSix`, while `passportSelectionContent` takes `{max}`, so
 * changing the limit means editing the former by hand. Approved and pending each have their own
 * locked message; rejected and unsent have none.
 */
export default defineTexts('certificatePage', {
  title: {
    'zh-CN': '证件夹', 'en-US': 'ID documents', 'ja-JP': '本人確認書類', 'vi-VN': 'Giấy tờ tùy thân',
    'zh-TW': '證件夾', 'ko-KR': '신분증', 'ne-NP': 'परिचयका कागजात',
  },
  headerTitle: {
    'zh-CN': '提交证件，完成实名认证', 'en-US': 'Verify your identity', 'ja-JP': '書類を提出して本人確認', 'vi-VN': 'Xác minh danh tính của bạn',
    'zh-TW': '上傳證件，完成實名認證', 'ko-KR': '신분증으로 본인 인증', 'ne-NP': 'आफ्नो परिचय प्रमाणित गर्नुहोस्',
  },
  headerSubtitle: {
    'zh-CN': '照片只有你和审核人员可以查看',
    'en-US': 'Only you and our reviewers can see the photos',
    'ja-JP': '写真を見られるのは、あなたと審査担当者だけです',
    'vi-VN': 'Chỉ bạn và người xét duyệt xem được ảnh',
    'zh-TW': '照片只有你和審核人員可以查看',
    'ko-KR': '사진은 본인과 심사 담당자만 볼 수 있습니다',
    'ne-NP': 'फोटो तपाईं र जाँच गर्ने टोलीले मात्र हेर्न सक्छ',
  },
  sectionTitle: {
    'zh-CN': '我的证件', 'en-US': 'My documents', 'ja-JP': 'あなたの書類', 'vi-VN': 'Giấy tờ của tôi',
    'zh-TW': '我的證件', 'ko-KR': '내 신분증', 'ne-NP': 'मेरा कागजात',
  },
  uploaded: {
    'zh-CN': '已上传', 'en-US': 'Uploaded', 'ja-JP': '提出済み', 'vi-VN': 'Đã tải lên',
    'zh-TW': '已上傳', 'ko-KR': '제출 완료', 'ne-NP': 'बुझाइएको',
  },
  add: {
    'zh-CN': '添加', 'en-US': 'Add', 'ja-JP': '追加', 'vi-VN': 'Thêm',
    'zh-TW': '新增', 'ko-KR': '추가', 'ne-NP': 'थप्नुहोस्',
  },
  preview: {
    'zh-CN': '查看照片', 'en-US': 'View photos', 'ja-JP': '写真を見る', 'vi-VN': 'Xem ảnh',
    'zh-TW': '查看照片', 'ko-KR': '사진 보기', 'ne-NP': 'फोटो हेर्नुहोस्',
  },
  previewEmpty: {
    'zh-CN': '照片加载失败，请稍后重试', 'en-US': 'Couldn’t load the photos', 'ja-JP': '写真を読み込めませんでした', 'vi-VN': 'Không tải được ảnh',
    'zh-TW': '無法載入照片', 'ko-KR': '사진을 불러오지 못했습니다', 'ne-NP': 'फोटो लोड गर्न सकिएन',
  },
  rejectionReason: {
    'zh-CN': '未通过原因：{reason}', 'en-US': 'Reason for rejection: {reason}', 'ja-JP': '承認されなかった理由：{reason}', 'vi-VN': 'Lý do bị từ chối: {reason}',
    'zh-TW': '未通過原因：{reason}', 'ko-KR': '반려 사유: {reason}', 'ne-NP': 'अस्वीकार हुनुको कारण: {reason}',
  },
  'documents.idCard': {
    'zh-CN': '个人编号卡', 'en-US': 'My Number card', 'ja-JP': 'マイナンバーカード', 'vi-VN': 'Thẻ My Number',
    'zh-TW': '個人編號卡', 'ko-KR': '마이넘버 카드', 'ne-NP': 'माई नम्बर कार्ड',
  },
  'documents.residenceCard': {
    'zh-CN': '在留卡', 'en-US': 'Residence card', 'ja-JP': '在留カード', 'vi-VN': 'Thẻ cư trú',
    'zh-TW': '在留卡', 'ko-KR': '재류카드', 'ne-NP': 'रेसिडेन्स कार्ड',
  },
  'documents.passport': {
    'zh-CN': '护照', 'en-US': 'Passport', 'ja-JP': 'パスポート', 'vi-VN': 'Hộ chiếu',
    'zh-TW': '護照', 'ko-KR': '여권', 'ne-NP': 'पासपोर्ट',
  },
  'documents.driverLicense': {
    'zh-CN': '驾驶证', 'en-US': 'Driver’s license', 'ja-JP': '運転免許証', 'vi-VN': 'Bằng lái xe',
    'zh-TW': '駕照', 'ko-KR': '운전면허증', 'ne-NP': 'ड्राइभिङ लाइसेन्स',
  },
  'documents.other': {
    'zh-CN': '其他证件', 'en-US': 'Other document', 'ja-JP': 'その他の書類', 'vi-VN': 'Giấy tờ khác',
    'zh-TW': '其他證件', 'ko-KR': '기타 서류', 'ne-NP': 'अन्य कागजात',
  },
  'status.pending': {
    'zh-CN': '审核中', 'en-US': 'In review', 'ja-JP': '審査中', 'vi-VN': 'Đang xét duyệt',
    'zh-TW': '審核中', 'ko-KR': '심사 중', 'ne-NP': 'जाँच हुँदै',
  },
  'status.approved': {
    'zh-CN': '已通过', 'en-US': 'Approved', 'ja-JP': '承認済み', 'vi-VN': 'Đã duyệt',
    'zh-TW': '已通過', 'ko-KR': '승인됨', 'ne-NP': 'स्वीकृत',
  },
  'status.rejected': {
    'zh-CN': '未通过', 'en-US': 'Rejected', 'ja-JP': '不承認', 'vi-VN': 'Bị từ chối',
    'zh-TW': '未通過', 'ko-KR': '반려됨', 'ne-NP': 'अस्वीकृत',
  },
  'status.unsent': {
    'zh-CN': '尚未发送', 'en-US': 'Not sent yet', 'ja-JP': '未送信', 'vi-VN': 'Chưa gửi',
    'zh-TW': '尚未送出', 'ko-KR': '전송 안 됨', 'ne-NP': 'पठाइएको छैन',
  },
  'guide.needFrontBack': {
    'zh-CN': '需要正面和背面', 'en-US': 'Front and back', 'ja-JP': '表と裏の2枚', 'vi-VN': 'Mặt trước và mặt sau',
    'zh-TW': '需要正面和背面', 'ko-KR': '앞면과 뒷면', 'ne-NP': 'अगाडि र पछाडिको फोटो',
  },
  'guide.coverNumber': {
    'zh-CN': '正面和背面。请遮住背面的编号和二维码', 'en-US': 'Front and back. Cover the number and the QR code on the back',
    'ja-JP': '表と裏の2枚。裏面の番号とQRコードは隠してください', 'vi-VN': 'Mặt trước và mặt sau. Vui lòng che số và mã QR ở mặt sau',
    'zh-TW': '正面和背面。請遮住背面的號碼和 QR 碼', 'ko-KR': '앞면과 뒷면. 뒷면의 번호와 QR 코드는 가려 주세요',
    'ne-NP': 'अगाडि र पछाडिको फोटो। पछाडिको नम्बर र QR कोड छोप्नुहोस्',
  },
  'guide.maxSix': {
    'zh-CN': '最多 6 张', 'en-US': 'Up to 6 photos', 'ja-JP': '6枚まで', 'vi-VN': 'Tối đa 6 ảnh',
    'zh-TW': '最多 6 張', 'ko-KR': '최대 6장', 'ne-NP': 'बढीमा 6 फोटो',
  },
  'guide.reuploadAnytime': {
    'zh-CN': '可随时重新上传', 'en-US': 'Upload again at any time', 'ja-JP': 'いつでも再提出できます', 'vi-VN': 'Có thể gửi lại ảnh bất cứ lúc nào',
    'zh-TW': '可隨時重新上傳', 'ko-KR': '언제든 다시 제출할 수 있습니다', 'ne-NP': 'जुनसुकै बेला फेरि बुझाउन मिल्छ',
  },

  // Choosing photos
  takePhoto: {
    'zh-CN': '拍照', 'en-US': 'Take a photo', 'ja-JP': '写真を撮る', 'vi-VN': 'Chụp ảnh',
    'zh-TW': '拍照', 'ko-KR': '사진 찍기', 'ne-NP': 'फोटो खिच्नुहोस्',
  },
  selectFromAlbum: {
    'zh-CN': '从相册选择', 'en-US': 'Choose from album', 'ja-JP': 'アルバムから選ぶ', 'vi-VN': 'Chọn từ thư viện',
    'zh-TW': '從相簿選擇', 'ko-KR': '앨범에서 선택', 'ne-NP': 'एल्बमबाट छान्नुहोस्',
  },
  reselectAlbum: {
    'zh-CN': '从相册重新选择', 'en-US': 'Choose new photos', 'ja-JP': 'アルバムから選び直す', 'vi-VN': 'Chọn lại từ thư viện',
    'zh-TW': '從相簿重新選擇', 'ko-KR': '앨범에서 다시 선택', 'ne-NP': 'एल्बमबाट फेरि छान्नुहोस्',
  },
  continueSelectTitle: {
    'zh-CN': '继续选择照片', 'en-US': 'More photos needed', 'ja-JP': '写真が足りません', 'vi-VN': 'Cần thêm ảnh',
    'zh-TW': '繼續選擇照片', 'ko-KR': '사진이 더 필요합니다', 'ne-NP': 'अझै फोटो चाहिन्छ',
  },
  continueSelectContent: {
    'zh-CN': '{title}需要 {required} 张照片，还差 {remain} 张。',
    'en-US': '{title}: {required} photos are needed. Choose {remain} more.',
    'ja-JP': '{title}には写真が{required}枚必要です。あと{remain}枚選んでください。',
    'vi-VN': '{title} cần {required} ảnh. Vui lòng chọn thêm {remain} ảnh.',
    'zh-TW': '{title}需要 {required} 張照片，還差 {remain} 張。',
    'ko-KR': '{title} 사진은 {required}장이 필요합니다. {remain}장 더 선택해 주세요.',
    'ne-NP': '{title} का लागि {required} फोटो चाहिन्छ। अझै {remain} छान्नुहोस्।',
  },
  requiredUpload: {
    'zh-CN': '{title}需要上传 {required} 张照片',
    'en-US': '{title}: {required} photos are needed',
    'ja-JP': '{title}には写真が{required}枚必要です',
    'vi-VN': '{title} cần {required} ảnh',
    'zh-TW': '{title}需要上傳 {required} 張照片',
    'ko-KR': '{title} 사진은 {required}장이 필요합니다',
    'ne-NP': '{title} का लागि {required} फोटो चाहिन्छ',
  },
  passportSelectionTitle: {
    'zh-CN': '还要添加照片吗？', 'en-US': 'Add more pages?', 'ja-JP': 'ほかのページも追加しますか？', 'vi-VN': 'Thêm trang khác?',
    'zh-TW': '還要新增照片嗎？', 'ko-KR': '다른 페이지도 추가할까요?', 'ne-NP': 'अरू पाना थप्ने?',
  },
  passportSelectionContent: {
    'zh-CN': '已选择 {selected} 张，最多 {max} 张。',
    'en-US': 'You have chosen {selected} of up to {max} photos.',
    'ja-JP': '{selected}枚選びました。{max}枚まで提出できます。',
    'vi-VN': 'Bạn đã chọn {selected} trong tối đa {max} ảnh.',
    'zh-TW': '已選擇 {selected} 張，最多 {max} 張。',
    'ko-KR': '{selected}장을 선택했습니다. 최대 {max}장까지 제출할 수 있습니다.',
    'ne-NP': '{selected} फोटो छानियो। बढीमा {max} बुझाउन मिल्छ।',
  },
  continueAdd: {
    'zh-CN': '继续添加', 'en-US': 'Add more', 'ja-JP': '追加する', 'vi-VN': 'Thêm ảnh',
    'zh-TW': '繼續新增', 'ko-KR': '추가하기', 'ne-NP': 'थप्नुहोस्',
  },
  submitNow: {
    'zh-CN': '立即提交', 'en-US': 'Submit now', 'ja-JP': 'このまま提出', 'vi-VN': 'Gửi ngay',
    'zh-TW': '立即送出', 'ko-KR': '지금 제출', 'ne-NP': 'अहिले बुझाउनुहोस्',
  },
  sendAgain: {
    'zh-CN': '重新发送已选照片', 'en-US': 'Send the chosen photos again', 'ja-JP': '選んだ写真をもう一度送る', 'vi-VN': 'Gửi lại ảnh đã chọn',
    'zh-TW': '重新送出已選照片', 'ko-KR': '선택한 사진 다시 보내기', 'ne-NP': 'छानिएका फोटो फेरि पठाउनुहोस्',
  },
  'sourceType.camera': {
    'zh-CN': '相机', 'en-US': 'camera', 'ja-JP': 'カメラ', 'vi-VN': 'máy ảnh',
    'zh-TW': '相機', 'ko-KR': '카메라', 'ne-NP': 'क्यामेरा',
  },
  'sourceType.album': {
    'zh-CN': '相册', 'en-US': 'album', 'ja-JP': 'アルバム', 'vi-VN': 'thư viện ảnh',
    'zh-TW': '相簿', 'ko-KR': '앨범', 'ne-NP': 'एल्बम',
  },
  invokeFailed: {
    'zh-CN': '无法打开{typeText}', 'en-US': 'Couldn’t open the {typeText}', 'ja-JP': '{typeText}を開けませんでした', 'vi-VN': 'Không mở được {typeText}',
    'zh-TW': '無法開啟{typeText}', 'ko-KR': '{typeText} 열기에 실패했습니다', 'ne-NP': '{typeText} खोल्न सकिएन',
  },
  permissionTitle: {
    'zh-CN': '需要权限', 'en-US': 'Permission needed', 'ja-JP': '許可が必要です', 'vi-VN': 'Cần cấp quyền',
    'zh-TW': '需要權限', 'ko-KR': '권한이 필요합니다', 'ne-NP': 'अनुमति चाहिन्छ',
  },
  permissionContent: {
    'zh-CN': '请在系统设置中允许访问{typeText}。',
    'en-US': 'Allow access to the {typeText} in your phone settings.',
    'ja-JP': '端末の設定で{typeText}へのアクセスを許可してください。',
    'vi-VN': 'Vui lòng cho phép truy cập {typeText} trong cài đặt điện thoại.',
    'zh-TW': '請在系統設定中允許取用{typeText}。',
    'ko-KR': '휴대폰 설정에서 {typeText} 접근을 허용해 주세요.',
    'ne-NP': 'फोनको सेटिङमा {typeText} चलाउने अनुमति दिनुहोस्।',
  },
  goSetting: {
    'zh-CN': '去设置', 'en-US': 'Open settings', 'ja-JP': '設定を開く', 'vi-VN': 'Mở cài đặt',
    'zh-TW': '前往設定', 'ko-KR': '설정 열기', 'ne-NP': 'सेटिङ खोल्नुहोस्',
  },

  // Sending
  processing: {
    'zh-CN': '正在提交...', 'en-US': 'Submitting...', 'ja-JP': '提出中...', 'vi-VN': 'Đang gửi...',
    'zh-TW': '送出中...', 'ko-KR': '제출 중...', 'ne-NP': 'बुझाउँदै...',
  },
  submitPolicyFailed: {
    'zh-CN': '无法确认是否可以提交，请稍后重试',
    'en-US': 'Couldn’t check whether you can submit. Please try again later',
    'ja-JP': '提出できるか確認できませんでした。もう一度お試しください',
    'vi-VN': 'Không kiểm tra được điều kiện gửi. Vui lòng thử lại sau',
    'zh-TW': '無法確認是否可以送出，請稍後再試',
    'ko-KR': '제출 가능 여부를 확인하지 못했습니다. 다시 시도해 주세요',
    'ne-NP': 'बुझाउन मिल्छ कि मिल्दैन जाँच्न सकिएन। फेरि प्रयास गर्नुहोस्',
  },
  submitFailed: {
    'zh-CN': '提交失败', 'en-US': 'Couldn’t submit the document', 'ja-JP': '提出できませんでした', 'vi-VN': 'Không gửi được giấy tờ',
    'zh-TW': '送出失敗', 'ko-KR': '제출하지 못했습니다', 'ne-NP': 'कागजात बुझाउन सकिएन',
  },
  uploadFailed: {
    'zh-CN': '照片上传失败', 'en-US': 'Couldn’t upload the photos', 'ja-JP': '写真をアップロードできませんでした', 'vi-VN': 'Không tải ảnh lên được',
    'zh-TW': '照片上傳失敗', 'ko-KR': '사진을 업로드하지 못했습니다', 'ne-NP': 'फोटो अपलोड गर्न सकिएन',
  },
  uploadSuccess: {
    'zh-CN': '已提交，请等待审核', 'en-US': 'Submitted for review', 'ja-JP': '提出しました。審査をお待ちください', 'vi-VN': 'Đã gửi. Vui lòng chờ xét duyệt',
    'zh-TW': '已送出，請等待審核', 'ko-KR': '제출했습니다. 심사를 기다려 주세요', 'ne-NP': 'बुझाइयो। जाँच पर्खनुहोस्',
  },
  approvedLocked: {
    'zh-CN': '已通过审核，无法更改',
    'en-US': 'This document is approved and can’t be changed',
    'ja-JP': '承認済みのため、変更できません',
    'vi-VN': 'Giấy tờ đã được duyệt nên không thể thay đổi',
    'zh-TW': '已通過審核，無法變更',
    'ko-KR': '승인된 서류는 변경할 수 없습니다',
    'ne-NP': 'स्वीकृत भइसकेकाले बदल्न मिल्दैन',
  },
  pendingLocked: {
    'zh-CN': '正在审核，暂时无法更改',
    'en-US': 'This document can’t be changed while it is in review',
    'ja-JP': '審査中のため、変更できません',
    'vi-VN': 'Không thể thay đổi khi đang xét duyệt',
    'zh-TW': '正在審核，暫時無法變更',
    'ko-KR': '심사 중에는 변경할 수 없습니다',
    'ne-NP': 'जाँच भइरहेकाले अहिले बदल्न मिल्दैन',
  },
})
