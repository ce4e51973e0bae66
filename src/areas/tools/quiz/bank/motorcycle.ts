/*
 * Supplies the chapter 8 rules, which cover helmets, carrying a passenger, and braking before a
 * curve and in general. `defineRules` stamps them with the `motorcycle` category and pairs the
 * statements, after which `questions.ts` builds ids such as `m03-f` from the rule id and the
 * variant suffix. The array order carries through to `GAIMEN_RULES`, where these four rules follow
 * the `expressway` ones. `GAIMEN_CATEGORIES` states their number separately, so adding or removing
 * a rule here means changing `officialCount` and `bankCount` there as well.
 */
import { defineRules } from './rule'

/**
 * `m02` holds a figure, and the test wants the same digits in the same order in each language, so
 * "1" stays an ASCII digit in Nepali too and is not spelled out as a word. A phrase such as "One
 * brake alone" in `m04` contains no digit and so does not count as a figure. The texts must also
 * differ from each other across languages and rules, which means a simplified and a traditional
 * Chinese sentence may not be identical. Sections may skip numbers, as from 第1节 to 第3节, because
 * the test fixes the chapter but accepts any single digit for the section.
 */
export default defineRules('motorcycle', [
  {
    id: 'm01',
    section: '第8章 第1节',
    truth: {
      'ja-JP':
        'オートバイでは運転者も同乗者も乗車用ヘルメットをかぶる必要があり、工事用の安全帽で代用することはできない。',
      'zh-CN': '骑摩托车时，驾驶人和乘坐人都必须戴骑乘用头盔，不可以用工地安全帽代替。',
      'zh-TW': '騎機車時，駕駛人和乘客都必須戴騎乘用安全帽，不可以用工地安全帽代替。',
      'en-US':
        'On a motorcycle both rider and passenger must wear riding helmets, and a builder’s hard hat does not count as one.',
      'vi-VN':
        'Khi đi xe máy, cả người lái và người ngồi sau phải đội mũ bảo hiểm đi xe, và không được dùng mũ bảo hộ công trường để thay thế.',
      'ko-KR': '오토바이는 운전자와 동승자 모두 승차용 헬멧을 써야 하며, 공사용 안전모로 대신할 수 없다.',
      'ne-NP': 'मोटरसाइकलमा चालक र पछाडि बस्ने दुवैले सवारी हेलमेट लगाउनुपर्छ, र त्यसको सट्टा निर्माणस्थलको हेलमेट लगाउन पाइँदैन।',
    },
    misreading: {
      'ja-JP':
        'オートバイでは運転者も同乗者も乗車用ヘルメットをかぶる必要があり、工事用の安全帽で代用することは認められている。',
      'zh-CN': '骑摩托车时，驾驶人和乘坐人都必须戴骑乘用头盔，也可以用工地安全帽代替。',
      'zh-TW': '騎機車時，駕駛人和乘客都必須戴騎乘用安全帽，也可以用工地安全帽代替。',
      'en-US':
        'On a motorcycle both rider and passenger must wear riding helmets, and a builder’s hard hat also counts as one.',
      'vi-VN':
        'Khi đi xe máy, cả người lái và người ngồi sau phải đội mũ bảo hiểm đi xe, và cũng được dùng mũ bảo hộ công trường để thay thế.',
      'ko-KR': '오토바이는 운전자와 동승자 모두 승차용 헬멧을 써야 하며, 공사용 안전모로 대신할 수 있다.',
      'ne-NP': 'मोटरसाइकलमा चालक र पछाडि बस्ने दुवैले सवारी हेलमेट लगाउनुपर्छ, र त्यसको सट्टा निर्माणस्थलको हेलमेट पनि लगाउन पाइन्छ।',
    },
    explanation: {
      'ja-JP':
        '運転者も同乗者も、乗車用ヘルメットをかぶり、あごひもを締めます。工事用の安全帽は乗車用ヘルメットではありません。',
      'zh-CN': '驾驶人和乘坐人都要戴骑乘用头盔并系好下颌带。工地安全帽不是骑乘用头盔。',
      'zh-TW': '駕駛人和乘客都要戴騎乘用安全帽並扣好帽帶。工地安全帽不是騎乘用安全帽。',
      'en-US':
        'Rider and passenger both wear riding helmets with the chin strap fastened. A builder’s hard hat is not a riding helmet.',
      'vi-VN':
        'Cả người lái và người ngồi sau phải đội mũ bảo hiểm đi xe và cài quai. Mũ bảo hộ công trường không phải là mũ bảo hiểm đi xe.',
      'ko-KR': '운전자와 동승자 모두 승차용 헬멧을 쓰고 턱끈을 맵니다. 공사용 안전모는 승차용 헬멧이 아닙니다.',
      'ne-NP': 'चालक र पछाडि बस्ने दुवैले सवारी हेलमेट लगाएर फित्ता कस्नुपर्छ। निर्माणस्थलको हेलमेट सवारी हेलमेट होइन।',
    },
  },
  {
    id: 'm02',
    section: '第8章 第1节',
    truth: {
      'ja-JP':
        '二輪免許を受けていた期間が、外国での期間を含めても1年未満の人は、一般道路でも、側車のないオートバイに人を乗せて運転してはならない。',
      'zh-CN': '持有摩托车驾照的时间（含在国外的时间）不满1年的人，在普通道路上也不得驾驶无边车的摩托车载人。',
      'zh-TW': '持有機車駕照的時間（含在國外的時間）未滿1年的人，在一般道路上也不得駕駛無邊車的機車載人。',
      'en-US':
        'A rider who has held a motorcycle license for less than 1 year, time abroad included, must not carry a passenger on a motorcycle without a sidecar on ordinary roads.',
      'vi-VN':
        'Người có bằng lái mô tô chưa đủ 1 năm, tính cả thời gian ở nước ngoài, không được chở người trên mô tô không có thùng bên khi đi đường thường.',
      'ko-KR':
        '이륜 면허 보유 기간이 외국에서의 기간을 포함해도 1년 미만인 사람은 일반 도로에서도 사이드카가 없는 오토바이에 사람을 태우고 운전하면 안 된다.',
      'ne-NP':
        'विदेशको अवधिसमेत जोड्दा मोटरसाइकल लाइसेन्स लिएको 1 वर्ष नपुगेको व्यक्तिले साधारण सडकमा साइडकार नभएको मोटरसाइकलमा अर्को मान्छे राखेर चलाउन पाउँदैन।',
    },
    misreading: {
      'ja-JP':
        '二輪免許を受けていた期間が、外国での期間を含めても1年未満の人は、一般道路であれば、側車のないオートバイに人を乗せて運転してもよい。',
      'zh-CN': '持有摩托车驾照的时间（含在国外的时间）不满1年的人，在普通道路上可以驾驶无边车的摩托车载人。',
      'zh-TW': '持有機車駕照的時間（含在國外的時間）未滿1年的人，在一般道路上可以駕駛無邊車的機車載人。',
      'en-US':
        'A rider who has held a motorcycle license for less than 1 year, time abroad included, may carry a passenger on a motorcycle without a sidecar on ordinary roads.',
      'vi-VN':
        'Người có bằng lái mô tô chưa đủ 1 năm, tính cả thời gian ở nước ngoài, được phép chở người trên mô tô không có thùng bên khi đi đường thường.',
      'ko-KR':
        '이륜 면허 보유 기간이 외국에서의 기간을 포함해도 1년 미만인 사람은 일반 도로에서는 사이드카가 없는 오토바이에 사람을 태우고 운전해도 된다.',
      'ne-NP':
        'विदेशको अवधिसमेत जोड्दा मोटरसाइकल लाइसेन्स लिएको 1 वर्ष नपुगेको व्यक्तिले साधारण सडकमा साइडकार नभएको मोटरसाइकलमा अर्को मान्छे राखेर चलाउन पाउँछ।',
    },
    explanation: {
      'ja-JP':
        '二輪免許を受けていた期間が1年未満の人は、一般道路でも二人乗りはできません。高速道路では、さらに厳しい条件があります。',
      'zh-CN': '持有摩托车驾照不满1年的人，在普通道路上也不能载人。高速公路上的条件更为严格。',
      'zh-TW': '持有機車駕照未滿1年的人，在一般道路上也不能載人。高速公路上的條件更為嚴格。',
      'en-US':
        'With a motorcycle license held for less than 1 year you may not carry a passenger, even on ordinary roads. On expressways the conditions are stricter still.',
      'vi-VN':
        'Có bằng mô tô chưa đủ 1 năm thì không được chở người, kể cả trên đường thường. Trên đường cao tốc, điều kiện còn nghiêm ngặt hơn.',
      'ko-KR':
        '이륜 면허 보유 기간이 1년 미만이면 일반 도로에서도 사람을 태울 수 없습니다. 고속도로에서는 조건이 더 엄격합니다.',
      'ne-NP': 'मोटरसाइकल लाइसेन्स लिएको 1 वर्ष नपुगेसम्म साधारण सडकमा पनि पछाडि मान्छे राख्न पाइँदैन। एक्सप्रेसवेमा सर्त अझ कडा छन्।',
    },
  },
  {
    id: 'm03',
    section: '第8章 第3节',
    truth: {
      'ja-JP': 'オートバイでカーブを曲がるときは、カーブの手前の直線部分でブレーキをかけ、十分に速度を落とす。',
      'zh-CN': '骑摩托车过弯时，应在进入弯道前的直线路段刹车，充分减速。',
      'zh-TW': '騎機車過彎時，應在進入彎道前的直線路段煞車，充分減速。',
      'en-US': 'To take a curve on a motorcycle, you do your braking on the straight before you enter the curve.',
      'vi-VN': 'Khi vào cua bằng xe máy, hãy phanh để giảm đủ tốc độ trên đoạn thẳng trước khi vào cua.',
      'ko-KR': '오토바이로 커브를 돌 때는 커브 앞의 직선 구간에서 브레이크를 걸어 속도를 충분히 줄인다.',
      'ne-NP': 'मोटरसाइकलमा घुम्ती काट्दा, घुम्तीमा पस्नुअघिको सीधा भागमै ब्रेक लगाएर गति पर्याप्त घटाउनुपर्छ।',
    },
    misreading: {
      'ja-JP': 'オートバイでカーブを曲がるときは、カーブに入って車体を傾けてからブレーキをかけ、十分に速度を落とす。',
      'zh-CN': '骑摩托车过弯时，应在进入弯道、车身倾斜之后刹车，充分减速。',
      'zh-TW': '騎機車過彎時，應在進入彎道、車身傾斜之後煞車，充分減速。',
      'en-US': 'To take a curve on a motorcycle, you do your braking once you are leaning into the curve.',
      'vi-VN': 'Khi vào cua bằng xe máy, hãy phanh để giảm đủ tốc độ sau khi đã vào cua và nghiêng xe.',
      'ko-KR': '오토바이로 커브를 돌 때는 커브에 들어가 차체를 기울인 뒤에 브레이크를 걸어 속도를 충분히 줄인다.',
      'ne-NP': 'मोटरसाइकलमा घुम्ती काट्दा, घुम्तीमा पसेर मोटरसाइकल ढल्काएपछि ब्रेक लगाएर गति पर्याप्त घटाउनुपर्छ।',
    },
    explanation: {
      'ja-JP':
        'カーブの手前の直線部分で十分に速度を落とします。車体を傾けたままブレーキをかけると、横滑りや転倒のおそれがあります。',
      'zh-CN': '应在弯道前的直线路段充分减速。车身倾斜时刹车，可能侧滑或摔倒。',
      'zh-TW': '應在彎道前的直線路段充分減速。車身傾斜時煞車，可能側滑或摔倒。',
      'en-US': 'Slow down enough on the straight before the curve. Braking while leaning can make you skid or fall.',
      'vi-VN': 'Giảm đủ tốc độ trên đoạn thẳng trước khúc cua. Phanh khi xe đang nghiêng có thể làm trượt hoặc ngã.',
      'ko-KR':
        '커브 앞의 직선 구간에서 속도를 충분히 줄입니다. 차체를 기울인 채 브레이크를 걸면 미끄러지거나 넘어질 수 있습니다.',
      'ne-NP': 'घुम्तीअघिको सीधा भागमै गति पर्याप्त घटाउनुपर्छ। ढल्किएको बेला ब्रेक लगाउँदा चिप्लिन वा लड्न सकिन्छ।',
    },
  },
  {
    id: 'm04',
    section: '第8章 第4节',
    truth: {
      'ja-JP': 'オートバイでブレーキをかけるときは、車体を垂直に保ち、前輪と後輪のブレーキを同時に使うのが基本である。',
      'zh-CN': '骑摩托车刹车时，基本方法是保持车身直立，同时使用前轮和后轮的刹车。',
      'zh-TW': '騎機車煞車時，基本方法是保持車身直立，同時使用前輪和後輪的煞車。',
      'en-US':
        'The basic way to brake on a motorcycle is to keep it upright and use the front and rear brakes together.',
      'vi-VN': 'Cách phanh cơ bản trên xe máy là giữ xe thẳng đứng và dùng đồng thời phanh trước và phanh sau.',
      'ko-KR':
        '오토바이에서 브레이크를 걸 때는 차체를 수직으로 유지하고 앞바퀴와 뒷바퀴 브레이크를 동시에 쓰는 것이 기본이다.',
      'ne-NP': 'मोटरसाइकलमा ब्रेक लगाउने आधारभूत तरिका, मोटरसाइकल ठाडो राखेर अगाडि र पछाडिको ब्रेक सँगै लगाउनु हो।',
    },
    misreading: {
      'ja-JP':
        'オートバイでブレーキをかけるときは、車体を垂直に保ち、前輪は使わず後輪のブレーキだけを使うのが基本である。',
      'zh-CN': '骑摩托车刹车时，基本方法是保持车身直立，不用前轮而只用后轮的刹车。',
      'zh-TW': '騎機車煞車時，基本方法是保持車身直立，不用前輪而只用後輪的煞車。',
      'en-US':
        'The basic way to brake on a motorcycle is to keep it upright and use the rear brake without the front one.',
      'vi-VN': 'Cách phanh cơ bản trên xe máy là giữ xe thẳng đứng và chỉ dùng phanh sau, không dùng phanh trước.',
      'ko-KR':
        '오토바이에서 브레이크를 걸 때는 차체를 수직으로 유지하고 앞바퀴는 쓰지 않고 뒷바퀴 브레이크만 쓰는 것이 기본이다.',
      'ne-NP': 'मोटरसाइकलमा ब्रेक लगाउने आधारभूत तरिका, मोटरसाइकल ठाडो राखेर अगाडिको छोडी पछाडिको ब्रेक मात्र लगाउनु हो।',
    },
    explanation: {
      'ja-JP':
        '車体を垂直に保ち、ハンドルを切らずに、前輪と後輪のブレーキを同時にかけます。片方だけでは止まるまでの距離が延び、車体も不安定になります。',
      'zh-CN': '应保持车身直立、车把摆正，同时使用前后轮刹车。只用一边会使停下的距离变长，车身也不稳定。',
      'zh-TW': '應保持車身直立、龍頭擺正，同時使用前後輪煞車。只用一邊會使停下的距離變長，車身也不穩定。',
      'en-US':
        'Keep the motorcycle upright and the handlebars straight, and apply both brakes together. One brake alone takes longer to stop you and unsettles the machine.',
      'vi-VN':
        'Giữ xe thẳng đứng, tay lái thẳng và dùng đồng thời cả hai phanh. Chỉ dùng một phanh làm quãng đường dừng dài hơn và xe mất ổn định.',
      'ko-KR':
        '차체를 수직으로 유지하고 핸들을 꺾지 않은 채 앞뒤 브레이크를 동시에 겁니다. 한쪽만 쓰면 멈추는 거리가 늘고 차체도 불안정해집니다.',
      'ne-NP':
        'मोटरसाइकल ठाडो र ह्यान्डल सीधा राखेर दुवै ब्रेक सँगै लगाउनुपर्छ। एउटा मात्र लगाउँदा रोकिन बढी दूरी लाग्छ र सन्तुलन बिग्रन्छ।',
    },
  },
])
