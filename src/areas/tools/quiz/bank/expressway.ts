/*
 * Supplies the expressway rules of the quiz bank: checks before entering, merging from the
 * acceleration lane and what to do after missing an exit. The entries have the same shape as the
 * emergency set, with a true statement, its false counterpart and an explanation, each keyed by
 * the same seven locale codes. They are passed to defineRules under 'expressway' while the module
 * loads, and the result is exported as the default. The ids here start with "e" and those of the
 * emergency set with "a", which keeps them distinct if the two sets are ever combined.
 */
import { defineRules } from './rule'

/**
 * A section can hold several rules: e02 and e03 both carry '第7章 第2节', so the id, not the section,
 * tells entries apart. The section is one plain string, not a text per locale. Small words decide
 * the answer here. In e03 "must not, even if nobody is behind you" becomes "may, provided that
 * nobody is behind you", so both the verb and the condition have to change together in every
 * language. In e02 "ordinary vehicle" limits the claim in both versions; dropping it from one
 * would add a second difference beside yielding versus priority. In e01 the fuel check stays
 * required in both, and the other three checks flip.
 */
export default defineRules('expressway', [
  {
    id: 'e01',
    section: '第7章 第1节',
    truth: {
      'ja-JP': '高速道路に入る前には、燃料のほか、冷却水、エンジンオイル、積み荷も点検する必要がある。',
      'zh-CN': '驶入高速公路前要检查燃油，还需要检查冷却水、机油和所载货物。',
      'zh-TW': '駛入高速公路前要檢查燃油，還需要檢查冷卻水、機油和所載貨物。',
      'en-US':
        'Before entering an expressway you have to check the fuel, and also the coolant, the engine oil and the load.',
      'vi-VN':
        'Trước khi vào đường cao tốc phải kiểm tra nhiên liệu, và cũng cần kiểm tra nước làm mát, dầu động cơ và hàng hóa.',
      'ko-KR': '고속도로에 들어가기 전에는 연료 외에 냉각수, 엔진 오일, 적재물도 점검해야 한다.',
      'ne-NP': 'एक्सप्रेसवेमा पस्नुअघि इन्धन जाँच्नुपर्छ, र कुलेन्ट, इन्जिन आयल तथा लोड पनि जाँच्नुपर्छ।',
    },
    misreading: {
      'ja-JP': '高速道路に入る前には、燃料を点検すれば、冷却水、エンジンオイル、積み荷の点検は必要ない。',
      'zh-CN': '驶入高速公路前要检查燃油，但不需要检查冷却水、机油和所载货物。',
      'zh-TW': '駛入高速公路前要檢查燃油，但不需要檢查冷卻水、機油和所載貨物。',
      'en-US':
        'Before entering an expressway you have to check the fuel, but not the coolant, the engine oil and the load.',
      'vi-VN':
        'Trước khi vào đường cao tốc phải kiểm tra nhiên liệu, nhưng không cần kiểm tra nước làm mát, dầu động cơ và hàng hóa.',
      'ko-KR': '고속도로에 들어가기 전에는 연료를 점검하면 냉각수, 엔진 오일, 적재물은 점검할 필요가 없다.',
      'ne-NP': 'एक्सप्रेसवेमा पस्नुअघि इन्धन जाँच्नुपर्छ, तर कुलेन्ट, इन्जिन आयल तथा लोड जाँच्नु पर्दैन।',
    },
    explanation: {
      'ja-JP':
        '高速道路で止まったり荷物を落としたりすると、大きな事故につながります。入る前に、燃料、冷却水、エンジンオイル、積み荷を点検します。',
      'zh-CN': '在高速公路上抛锚或掉落货物会引发重大事故。驶入前应检查燃油、冷却水、机油和所载货物。',
      'zh-TW': '在高速公路上拋錨或掉落貨物會引發重大事故。駛入前應檢查燃油、冷卻水、機油和所載貨物。',
      'en-US':
        'Breaking down or losing cargo on an expressway can cause a serious accident. Check the fuel, coolant, engine oil and load before you enter.',
      'vi-VN':
        'Chết máy hoặc rơi hàng trên đường cao tốc có thể gây tai nạn lớn. Trước khi vào, hãy kiểm tra nhiên liệu, nước làm mát, dầu động cơ và hàng hóa.',
      'ko-KR':
        '고속도로에서 차가 서거나 짐이 떨어지면 큰 사고로 이어집니다. 들어가기 전에 연료, 냉각수, 엔진 오일, 적재물을 점검합니다.',
      'ne-NP': 'एक्सप्रेसवेमा गाडी बन्द हुँदा वा सामान खस्दा ठूलो दुर्घटना हुन सक्छ। पस्नुअघि इन्धन, कुलेन्ट, इन्जिन आयल र लोड जाँच्नुपर्छ।',
    },
  },
  {
    id: 'e02',
    section: '第7章 第2节',
    truth: {
      'ja-JP': '高速道路で本線車道に合流する一般の車は、加速車線で十分に加速し、本線車道を走る車に道を譲って入る。',
      'zh-CN': '汇入高速公路主线的普通车辆，应在加速车道充分加速，并让主线上的车辆先行。',
      'zh-TW': '匯入高速公路主線的一般車輛，應在加速車道充分加速，並讓主線上的車輛先行。',
      'en-US':
        'An ordinary vehicle joining an expressway gains enough speed in the acceleration lane and yields to vehicles in the main lane.',
      'vi-VN':
        'Xe thông thường nhập vào đường cao tốc phải tăng đủ tốc độ ở làn tăng tốc và nhường đường cho xe đang chạy trên làn chính.',
      'ko-KR':
        '고속도로 본선에 합류하는 일반 차는 가속 차로에서 충분히 가속하고, 본선을 달리는 차에 양보하며 들어간다.',
      'ne-NP': 'एक्सप्रेसवेमा मिसिने साधारण गाडीले गति बढाउने लेनमा पर्याप्त गति लिनुपर्छ, र उसले मुख्य लेनका गाडीलाई बाटो दिनुपर्छ।',
    },
    misreading: {
      'ja-JP': '高速道路で本線車道に合流する一般の車は、加速車線で十分に加速し、本線車道を走る車より優先して入れる。',
      'zh-CN': '汇入高速公路主线的普通车辆，应在加速车道充分加速，并比主线上的车辆优先通行。',
      'zh-TW': '匯入高速公路主線的一般車輛，應在加速車道充分加速，並比主線上的車輛優先通行。',
      'en-US':
        'An ordinary vehicle joining an expressway gains enough speed in the acceleration lane and has priority over vehicles in the main lane.',
      'vi-VN':
        'Xe thông thường nhập vào đường cao tốc phải tăng đủ tốc độ ở làn tăng tốc và được ưu tiên hơn xe đang chạy trên làn chính.',
      'ko-KR':
        '고속도로 본선에 합류하는 일반 차는 가속 차로에서 충분히 가속하고, 본선을 달리는 차보다 우선해 들어갈 수 있다.',
      'ne-NP': 'एक्सप्रेसवेमा मिसिने साधारण गाडीले गति बढाउने लेनमा पर्याप्त गति लिनुपर्छ, र उसले मुख्य लेनका गाडीभन्दा प्राथमिकता पाउँछ।',
    },
    explanation: {
      'ja-JP': '加速車線で十分に加速してから合流します。優先するのは本線車道を走る車で、その進行を妨げてはいけません。',
      'zh-CN': '应在加速车道充分加速后再汇入。主线上的车辆优先，不得妨碍其行驶。',
      'zh-TW': '應在加速車道充分加速後再匯入。主線上的車輛優先，不得妨礙其行駛。',
      'en-US':
        'Gain enough speed in the acceleration lane before merging. Vehicles in the main lane have priority, and you must not obstruct them.',
      'vi-VN':
        'Tăng đủ tốc độ ở làn tăng tốc rồi mới nhập làn. Xe trên làn chính được ưu tiên, không được cản trở các xe đó.',
      'ko-KR': '가속 차로에서 충분히 가속한 뒤 합류합니다. 본선을 달리는 차가 우선이며 그 진행을 방해하면 안 됩니다.',
      'ne-NP': 'गति बढाउने लेनमा पर्याप्त गति लिएर मात्र मिसिनुपर्छ। मुख्य लेनका गाडीले प्राथमिकता पाउँछन्, तिनलाई अवरोध गर्नु हुँदैन।',
    },
  },
  {
    id: 'e03',
    section: '第7章 第2节',
    truth: {
      'ja-JP': '高速道路で出口を通り過ぎたとき、後続車がいなくても、本線車道を後退して戻ってはならない。',
      'zh-CN': '在高速公路上错过出口时，即使后方没有来车，也不得在主线上倒车返回。',
      'zh-TW': '在高速公路上錯過出口時，即使後方沒有來車，也不得在主線上倒車返回。',
      'en-US':
        'If you miss your exit on an expressway, you must not reverse to it in the main lane, even if nobody is behind you.',
      'vi-VN':
        'Khi đi quá lối ra trên đường cao tốc, bạn không được lùi xe trên làn chính, kể cả khi phía sau không có xe.',
      'ko-KR': '고속도로에서 출구를 지나쳤을 때, 뒤따르는 차가 없어도 본선에서 후진해 돌아가면 안 된다.',
      'ne-NP': 'एक्सप्रेसवेमा निस्कने बाटो छुटेमा, पछाडि गाडी नभए पनि मुख्य लेनमा ब्याक गरेर फर्कन पाइँदैन।',
    },
    misreading: {
      'ja-JP': '高速道路で出口を通り過ぎたとき、後続車がいなければ、本線車道を後退して戻ってもよい。',
      'zh-CN': '在高速公路上错过出口时，只要后方没有来车，就可以在主线上倒车返回。',
      'zh-TW': '在高速公路上錯過出口時，只要後方沒有來車，就可以在主線上倒車返回。',
      'en-US':
        'If you miss your exit on an expressway, you may reverse to it in the main lane, provided that nobody is behind you.',
      'vi-VN': 'Khi đi quá lối ra trên đường cao tốc, bạn được lùi xe trên làn chính, miễn là phía sau không có xe.',
      'ko-KR': '고속도로에서 출구를 지나쳤을 때, 뒤따르는 차가 없으면 본선에서 후진해 돌아가도 된다.',
      'ne-NP': 'एक्सप्रेसवेमा निस्कने बाटो छुटेमा, पछाडि गाडी छैन भने मुख्य लेनमा ब्याक गरेर फर्कन पाइन्छ।',
    },
    explanation: {
      'ja-JP': '本線車道では、後退も転回（Uターン）も禁止されています。出口を通り過ぎたら、次の出口まで進みます。',
      'zh-CN': '主线上禁止倒车和掉头。错过出口时，应继续驶往下一个出口。',
      'zh-TW': '主線上禁止倒車和迴轉。錯過出口時，應繼續駛往下一個出口。',
      'en-US': 'Reversing and U-turns are prohibited in the main lanes. If you miss your exit, go on to the next one.',
      'vi-VN': 'Trên làn chính, cấm lùi xe và quay đầu. Nếu đi quá lối ra, hãy đi tiếp đến lối ra kế tiếp.',
      'ko-KR': '본선에서는 후진도 유턴도 금지입니다. 출구를 지나쳤으면 다음 출구까지 갑니다.',
      'ne-NP': 'मुख्य लेनमा ब्याक गर्न र यु-टर्न गर्न निषेध छ। निस्कने बाटो छुटेमा अर्को निकाससम्म जानुपर्छ।',
    },
  },
])
