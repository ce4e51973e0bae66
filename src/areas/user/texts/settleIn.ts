/*
 * Contains the wording of an application form for opening a shop, in seven languages, registered
 * through defineTexts as 'settleInPage'. The texts follow the form from start to end: an
 * introduction, labels with sample input for name, phone, email and company, complaints about what
 * was entered, and messages for sending, success and failure. The table only words these outcomes.
 * The checks that pick a message live with the form, so a change to a rule there has to be matched
 * here in each language.
 */
import { defineTexts } from '@/i18n/defineTexts'

/**
 * Phone and email have two complaints each, Required for an empty field and Invalid for a filled
 * one that breaks the format; name and company have only the Required one. phoneInvalid spells out
 * its rule: 10 or 11 digits, beginning with 0. The sample 09012345678 has 11 digits and fits,
 * 0312345678 has 10 and fits, but 9012345678 has 10 and starts with 9, so it does not. Keep the
 * sample within that rule if either is edited. companyPlaceholder also invites a shop name, and
 * promoText promises contact after applying, so both describe how applications are handled.
 */
export default defineTexts('settleInPage', {
  title: {
    'zh-CN': '申请开店', 'en-US': 'Open a shop', 'ja-JP': '出店の申込み', 'vi-VN': 'Đăng ký mở shop',
    'zh-TW': '申請開店', 'ko-KR': '입점 신청', 'ne-NP': 'पसल खोल्ने आवेदन',
  },
  applicantName: {
    'zh-CN': '申请人姓名', 'en-US': 'Your name', 'ja-JP': 'お名前', 'vi-VN': 'Họ tên người đăng ký',
    'zh-TW': '申請人姓名', 'ko-KR': '신청자 이름', 'ne-NP': 'आवेदकको नाम',
  },
  namePlaceholder: {
    'zh-CN': '姓名', 'en-US': 'Full name', 'ja-JP': '氏名', 'vi-VN': 'Họ và tên',
    'zh-TW': '姓名', 'ko-KR': '성명', 'ne-NP': 'पूरा नाम',
  },
  phone: {
    'zh-CN': '电话号码', 'en-US': 'Phone number', 'ja-JP': '電話番号', 'vi-VN': 'Số điện thoại',
    'zh-TW': '電話號碼', 'ko-KR': '전화번호', 'ne-NP': 'फोन नम्बर',
  },
  phonePlaceholder: {
    'zh-CN': '例：09012345678', 'en-US': 'e.g. 09012345678', 'ja-JP': '例：09012345678', 'vi-VN': 'VD: 09012345678',
    'zh-TW': '例：09012345678', 'ko-KR': '예: 09012345678', 'ne-NP': 'जस्तै: 09012345678',
  },
  email: {
    'zh-CN': '邮箱', 'en-US': 'Email', 'ja-JP': 'メールアドレス', 'vi-VN': 'Email',
    'zh-TW': '電子郵件', 'ko-KR': '이메일', 'ne-NP': 'इमेल',
  },
  emailPlaceholder: {
    'zh-CN': '例：name@example.com', 'en-US': 'e.g. name@example.com', 'ja-JP': '例：name@example.com', 'vi-VN': 'VD: name@example.com',
    'zh-TW': '例：name@example.com', 'ko-KR': '예: name@example.com', 'ne-NP': 'जस्तै: name@example.com',
  },
  companyName: {
    'zh-CN': '公司名称', 'en-US': 'Company name', 'ja-JP': '会社名', 'vi-VN': 'Tên công ty',
    'zh-TW': '公司名稱', 'ko-KR': '회사명', 'ne-NP': 'कम्पनीको नाम',
  },
  companyPlaceholder: {
    'zh-CN': '公司或店铺的名称', 'en-US': 'Name of your company or shop', 'ja-JP': '会社名または屋号', 'vi-VN': 'Tên công ty hoặc shop',
    'zh-TW': '公司或商店的名稱', 'ko-KR': '회사명 또는 상호', 'ne-NP': 'कम्पनी वा पसलको नाम',
  },
  promoText: {
    'zh-CN': '在 KOBANEST 商城开店，把商品带给在日本生活的外国人。提交后我们会与你联系。', 'en-US': 'Reach foreign residents all over Japan with a shop in the KOBANEST mall. We will contact you after you apply.', 'ja-JP': 'KOBANESTモールに出店して、日本で暮らす外国人に商品を届けませんか。お申込み後、担当者からご連絡します。', 'vi-VN': 'Mở shop trên KOBANEST để đưa sản phẩm đến người nước ngoài tại Nhật. Chúng tôi sẽ liên hệ sau khi bạn đăng ký.',
    'zh-TW': '在 KOBANEST 商城開店，把商品帶給在日本生活的外國人。送出後我們會與你聯絡。', 'ko-KR': 'KOBANEST에 입점해 일본에 사는 외국인에게 상품을 소개해 보세요. 신청 후 담당자가 연락드립니다.', 'ne-NP': 'KOBANEST मा पसल खोलेर जापानमा बस्ने विदेशीसम्म सामान पुर्‍याउनुहोस्। आवेदनपछि हामी सम्पर्क गर्नेछौँ।',
  },
  submit: {
    'zh-CN': '提交申请', 'en-US': 'Apply', 'ja-JP': '申し込む', 'vi-VN': 'Gửi đăng ký',
    'zh-TW': '送出申請', 'ko-KR': '신청하기', 'ne-NP': 'आवेदन पठाउनुहोस्',
  },
  submitLoading: {
    'zh-CN': '正在提交...', 'en-US': 'Sending...', 'ja-JP': '送信中...', 'vi-VN': 'Đang gửi...',
    'zh-TW': '送出中...', 'ko-KR': '보내는 중...', 'ne-NP': 'पठाउँदैछ...',
  },
  submitSuccess: {
    'zh-CN': '申请已提交', 'en-US': 'Application sent', 'ja-JP': '申込みを受け付けました', 'vi-VN': 'Đã gửi đăng ký',
    'zh-TW': '已送出申請', 'ko-KR': '신청이 접수되었습니다', 'ne-NP': 'आवेदन पठाइयो',
  },
  submitFailed: {
    'zh-CN': '申请提交失败', 'en-US': 'Couldn’t send the application', 'ja-JP': '申込みを送信できませんでした', 'vi-VN': 'Không gửi được đăng ký',
    'zh-TW': '申請送出失敗', 'ko-KR': '신청서를 보내지 못했습니다', 'ne-NP': 'आवेदन पठाउन सकिएन',
  },
  nameRequired: {
    'zh-CN': '请输入申请人姓名', 'en-US': 'Enter your name', 'ja-JP': 'お名前を入力してください', 'vi-VN': 'Vui lòng nhập họ tên',
    'zh-TW': '請輸入申請人姓名', 'ko-KR': '이름을 입력해 주세요', 'ne-NP': 'नाम लेख्नुहोस्',
  },
  phoneRequired: {
    'zh-CN': '请输入电话号码', 'en-US': 'Enter your phone number', 'ja-JP': '電話番号を入力してください', 'vi-VN': 'Vui lòng nhập số điện thoại',
    'zh-TW': '請輸入電話號碼', 'ko-KR': '전화번호를 입력해 주세요', 'ne-NP': 'फोन नम्बर लेख्नुहोस्',
  },
  phoneInvalid: {
    'zh-CN': '请输入以 0 开头的 10 位或 11 位日本电话号码', 'en-US': 'Enter a Japanese number of 10 or 11 digits that starts with 0', 'ja-JP': '0から始まる10桁または11桁の電話番号を入力してください', 'vi-VN': 'Vui lòng nhập số điện thoại Nhật gồm 10 hoặc 11 chữ số, bắt đầu bằng 0',
    'zh-TW': '請輸入以 0 開頭的 10 或 11 碼日本電話號碼', 'ko-KR': '0으로 시작하는 10~11자리 일본 전화번호를 입력해 주세요', 'ne-NP': '0 बाट सुरु हुने 10 वा 11 अङ्कको जापानी नम्बर लेख्नुहोस्',
  },
  emailRequired: {
    'zh-CN': '请输入邮箱', 'en-US': 'Enter your email address', 'ja-JP': 'メールアドレスを入力してください', 'vi-VN': 'Vui lòng nhập email',
    'zh-TW': '請輸入電子郵件', 'ko-KR': '이메일을 입력해 주세요', 'ne-NP': 'इमेल लेख्नुहोस्',
  },
  emailInvalid: {
    'zh-CN': '邮箱格式不正确', 'en-US': 'This email address isn’t valid', 'ja-JP': 'メールアドレスの形式が正しくありません', 'vi-VN': 'Email không hợp lệ',
    'zh-TW': '電子郵件格式不正確', 'ko-KR': '이메일 형식이 올바르지 않습니다', 'ne-NP': 'इमेल मिलेन',
  },
  companyRequired: {
    'zh-CN': '请输入公司名称', 'en-US': 'Enter your company name', 'ja-JP': '会社名を入力してください', 'vi-VN': 'Vui lòng nhập tên công ty',
    'zh-TW': '請輸入公司名稱', 'ko-KR': '회사명을 입력해 주세요', 'ne-NP': 'कम्पनीको नाम लेख्नुहोस्',
  },
})
