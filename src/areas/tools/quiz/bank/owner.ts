/*
 * Supplies the single chapter 11 rule, that a car needs compulsory insurance on public roads even
 * when its inspection and voluntary insurance are in order. `defineRules` turns it into one rule
 * with a true and a false variant, which `questions.ts` places at the end of its list as `o01-t`
 * and `o01-f`.
 */
import { defineRules } from './rule'

/**
 * The one rule still sits in an array, because `defineRules` maps over a list and `questions.ts`
 * flattens the lists of all categories together. With `officialCount` 1 and `bankCount` 2, a mock
 * exam contains either `o01-t` or `o01-f`, and category practice contains both. The statements
 * grant the car a valid inspection and voluntary insurance so that the expired compulsory
 * insurance alone decides the answer.
 */
export default defineRules('owner', [
  {
    id: 'o01',
    section: '第11章 第1节',
    truth: {
      'ja-JP': '車検が有効で任意保険に入っている乗用車は、自賠責保険（共済）の期限が切れると、公道で運転できない。',
      'zh-CN': '车检有效且已投保任意保险的小客车，强制保险（自赔责保险或共济）到期后，不能在公共道路上驾驶。',
      'zh-TW': '車檢有效且已投保任意險的小客車，強制保險（自賠責保險或共濟）到期後，不能在公共道路上駕駛。',
      'en-US':
        'A private car with a valid vehicle inspection (shaken) and voluntary insurance must not be driven on public roads once its compulsory insurance (jibaiseki) has expired.',
      'vi-VN':
        'Ô tô con còn hạn đăng kiểm (shaken) và có bảo hiểm tự nguyện không được chạy trên đường công cộng khi bảo hiểm bắt buộc (jibaiseki) đã hết hạn.',
      'ko-KR':
        '차량 검사(샤켄)가 유효하고 임의보험에 가입한 승용차는 의무보험(자배책 보험·공제) 기한이 끝나면 공공 도로에서 운전할 수 없다.',
      'ne-NP':
        'सवारी जाँच (शाकेन) को म्याद र स्वैच्छिक बिमा भएको निजी कार, अनिवार्य बिमा (जिबाइसेकी) को म्याद सकिएपछि सार्वजनिक सडकमा चलाउन पाइँदैन।',
    },
    misreading: {
      'ja-JP': '車検が有効で任意保険に入っている乗用車は、自賠責保険（共済）の期限が切れても、公道で運転できる。',
      'zh-CN': '车检有效且已投保任意保险的小客车，强制保险（自赔责保险或共济）到期后，仍可在公共道路上驾驶。',
      'zh-TW': '車檢有效且已投保任意險的小客車，強制保險（自賠責保險或共濟）到期後，仍可在公共道路上駕駛。',
      'en-US':
        'A private car with a valid vehicle inspection (shaken) and voluntary insurance may still be driven on public roads once its compulsory insurance (jibaiseki) has expired.',
      'vi-VN':
        'Ô tô con còn hạn đăng kiểm (shaken) và có bảo hiểm tự nguyện vẫn được chạy trên đường công cộng khi bảo hiểm bắt buộc (jibaiseki) đã hết hạn.',
      'ko-KR':
        '차량 검사(샤켄)가 유효하고 임의보험에 가입한 승용차는 의무보험(자배책 보험·공제) 기한이 끝나도 공공 도로에서 운전할 수 있다.',
      'ne-NP':
        'सवारी जाँच (शाकेन) को म्याद र स्वैच्छिक बिमा भएको निजी कार, अनिवार्य बिमा (जिबाइसेकी) को म्याद सकिए पनि सार्वजनिक सडकमा चलाउन पाइन्छ।',
    },
    explanation: {
      'ja-JP':
        '公道で運転するには、有効な車検と自賠責保険（共済）の両方が必要です。任意保険は自賠責保険の代わりにはなりません。',
      'zh-CN': '在公共道路上驾驶，必须同时具备有效的车检和强制保险（自赔责保险或共济）。任意保险不能代替强制保险。',
      'zh-TW': '在公共道路上駕駛，必須同時具備有效的車檢和強制保險（自賠責保險或共濟）。任意險不能代替強制保險。',
      'en-US':
        'To drive on public roads, a car needs both a valid inspection and compulsory insurance. Voluntary insurance does not replace the compulsory one.',
      'vi-VN':
        'Để chạy trên đường công cộng, xe cần có cả đăng kiểm lẫn bảo hiểm bắt buộc còn hiệu lực. Bảo hiểm tự nguyện không thay thế được bảo hiểm bắt buộc.',
      'ko-KR':
        '공공 도로에서 운전하려면 유효한 차량 검사와 의무보험이 모두 필요합니다. 임의보험은 의무보험을 대신하지 못합니다.',
      'ne-NP': 'सार्वजनिक सडकमा चलाउन सवारी जाँच र अनिवार्य बिमा दुवैको म्याद हुनुपर्छ। स्वैच्छिक बिमाले अनिवार्य बिमाको ठाउँ लिँदैन।',
    },
  },
])
