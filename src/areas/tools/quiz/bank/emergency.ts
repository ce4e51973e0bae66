/*
 * Builds the emergency rule set for the quiz bank: what a driver does after an accident, after a
 * breakdown on an expressway and when leaving the car in a major earthquake. Each rule carries a
 * correct statement, a near-identical wrong one and an explanation, all written out in seven
 * languages. The whole list goes to defineRules under the key 'emergency', and whatever that call
 * returns is the default export. The call runs once, when the module is first loaded, so importers
 * share one result. There is no logic here, so the correctness of the set rests on the wording of
 * the texts agreeing with each other.
 */
import { defineRules } from './rule'

/**
 * The truth and misreading of a rule share their setup and part at the deciding point, so an edit
 * to one usually has to be mirrored in the other, in the same language. In a01 both stop, prevent
 * further accidents and help the injured; the truth still reports a settled minor accident, the
 * misreading skips the report. In a02 the waiting place flips from beyond the guardrail to inside
 * the car. In a03 key and doors flip together, so changing just one would leave a half-true
 * statement. Explanations state the rule without saying "true" or "false", so they read correctly
 * after either version.
 */
export default defineRules('emergency', [
  {
    id: 'a01',
    section: '第10章 第1节',
    truth: {
      'ja-JP':
        '交通事故を起こしたら、車を止めて続発事故を防ぎ、負傷者を救護し、軽い事故で相手と話がついた場合でも警察に報告する。',
      'zh-CN': '发生交通事故后，应停下车辆、防止后续事故并救助伤者，事故轻微且已与对方谈妥时，也要向警察报告。',
      'zh-TW': '發生交通事故後，應停下車輛、防止後續事故並救助傷者，事故輕微且已與對方談妥時，也要向警察報告。',
      'en-US':
        'After an accident you stop, prevent further accidents and help the injured, and if it was minor and settled with the other party you still report it to the police.',
      'vi-VN':
        'Khi gây tai nạn, phải dừng lại, ngăn tai nạn tiếp theo và cứu giúp người bị thương, còn nếu tai nạn nhẹ và đã thỏa thuận với bên kia thì vẫn phải báo cảnh sát.',
      'ko-KR':
        '교통사고를 내면 차를 세워 후속 사고를 막고 부상자를 구호하며, 가벼운 사고로 상대와 합의한 경우에도 경찰에 신고한다.',
      'ne-NP':
        'दुर्घटना भएमा गाडी रोकेर थप दुर्घटना हुन नदिई घाइतेको उद्धार गर्नुपर्छ, र सानो दुर्घटनामा अर्को पक्षसँग कुरा मिले पनि प्रहरीलाई खबर गर्नुपर्छ।',
    },
    misreading: {
      'ja-JP':
        '交通事故を起こしたら、車を止めて続発事故を防ぎ、負傷者を救護し、軽い事故で相手と話がついた場合は警察への報告を省ける。',
      'zh-CN': '发生交通事故后，应停下车辆、防止后续事故并救助伤者，事故轻微且已与对方谈妥时，可以不向警察报告。',
      'zh-TW': '發生交通事故後，應停下車輛、防止後續事故並救助傷者，事故輕微且已與對方談妥時，可以不向警察報告。',
      'en-US':
        'After an accident you stop, prevent further accidents and help the injured, and if it was minor and settled with the other party you need not report it to the police.',
      'vi-VN':
        'Khi gây tai nạn, phải dừng lại, ngăn tai nạn tiếp theo và cứu giúp người bị thương, còn nếu tai nạn nhẹ và đã thỏa thuận với bên kia thì không cần báo cảnh sát.',
      'ko-KR':
        '교통사고를 내면 차를 세워 후속 사고를 막고 부상자를 구호하며, 가벼운 사고로 상대와 합의한 경우에는 경찰 신고를 생략할 수 있다.',
      'ne-NP':
        'दुर्घटना भएमा गाडी रोकेर थप दुर्घटना हुन नदिई घाइतेको उद्धार गर्नुपर्छ, र सानो दुर्घटनामा अर्को पक्षसँग कुरा मिलेमा प्रहरीलाई खबर गर्नु पर्दैन।',
    },
    explanation: {
      'ja-JP':
        'すぐに車を止め、続発事故を防ぎ、負傷者を救護して、警察に報告します。どんなに軽い事故でも、相手と話がついても、報告は必要です。',
      'zh-CN': '应立即停下车辆，防止后续事故，救助伤者，并向警察报告。无论事故多轻微、是否已谈妥，都必须报告。',
      'zh-TW': '應立即停下車輛，防止後續事故，救助傷者，並向警察報告。無論事故多輕微、是否已談妥，都必須報告。',
      'en-US':
        'Stop at once, prevent further accidents, help the injured and report to the police. The report is required however slight the accident, and even if you have settled it.',
      'vi-VN':
        'Dừng lại ngay, ngăn tai nạn tiếp theo, cứu giúp người bị thương và báo cảnh sát. Dù tai nạn nhẹ đến đâu hay đã thỏa thuận xong vẫn phải báo.',
      'ko-KR':
        '즉시 차를 세우고 후속 사고를 막고 부상자를 구호한 뒤 경찰에 신고합니다. 아무리 가벼운 사고여도, 상대와 합의했어도 신고해야 합니다.',
      'ne-NP':
        'तुरुन्तै गाडी रोकी थप दुर्घटना रोक्नु, घाइतेको उद्धार गर्नु र प्रहरीलाई खबर गर्नुपर्छ। जति सानो दुर्घटना भए पनि, कुरा मिले पनि खबर गर्नैपर्छ।',
    },
  },
  {
    id: 'a02',
    section: '第10章 第2节',
    truth: {
      'ja-JP':
        '高速道路で故障して路肩に止めたときは、車の後方に停止表示器材を置き、ガードレールの外側など道路の外で救援を待つ。',
      'zh-CN': '在高速公路上因故障停在路肩时，应在车后放置停车警示器材，并到护栏外侧等道路以外的地方等待救援。',
      'zh-TW': '在高速公路上因故障停在路肩時，應在車後放置故障警示器材，並到護欄外側等道路以外的地方等待救援。',
      'en-US':
        'After a breakdown on the shoulder of an expressway, you put a warning device behind the car and wait for help off the road, such as beyond the guardrail.',
      'vi-VN':
        'Khi xe hỏng và phải đứng ở lề đường cao tốc, hãy đặt thiết bị cảnh báo phía sau xe và chờ cứu hộ ở ngoài đường, như phía ngoài hộ lan.',
      'ko-KR':
        '고속도로에서 고장으로 갓길에 세웠을 때는 차 뒤쪽에 안전삼각대 등 정지 표시판을 놓고, 가드레일 바깥 등 도로 밖에서 구조를 기다린다.',
      'ne-NP':
        'एक्सप्रेसवेमा गाडी बिग्रेर छेउमा रोकेपछि, गाडीको पछाडि चेतावनी उपकरण राखेर गार्डरेलपारि जस्ता सडकबाहिरको ठाउँमा सहायता पर्खनुपर्छ।',
    },
    misreading: {
      'ja-JP':
        '高速道路で故障して路肩に止めたときは、車の後方に停止表示器材を置き、シートベルトを締めて車の中で救援を待つ。',
      'zh-CN': '在高速公路上因故障停在路肩时，应在车后放置停车警示器材，并系好安全带坐在车内等待救援。',
      'zh-TW': '在高速公路上因故障停在路肩時，應在車後放置故障警示器材，並繫好安全帶坐在車內等待救援。',
      'en-US':
        'After a breakdown on the shoulder of an expressway, you put a warning device behind the car and wait for help inside the car, with your seat belt on.',
      'vi-VN':
        'Khi xe hỏng và phải đứng ở lề đường cao tốc, hãy đặt thiết bị cảnh báo phía sau xe và chờ cứu hộ ở trong xe và thắt dây an toàn.',
      'ko-KR':
        '고속도로에서 고장으로 갓길에 세웠을 때는 차 뒤쪽에 안전삼각대 등 정지 표시판을 놓고, 안전벨트를 매고 차 안에서 구조를 기다린다.',
      'ne-NP':
        'एक्सप्रेसवेमा गाडी बिग्रेर छेउमा रोकेपछि, गाडीको पछाडि चेतावनी उपकरण राखेर सिटबेल्ट बाँधी गाडीभित्रै बसेर सहायता पर्खनुपर्छ।',
    },
    explanation: {
      'ja-JP':
        '停止表示器材を車の後方に置き、ガードレールの外側など安全な場所に避難します。車内に残ると、後続車に追突されるおそれがあります。',
      'zh-CN': '应在车后放置停车警示器材，并撤到护栏外侧等安全地点。留在车内可能被后方来车追尾。',
      'zh-TW': '應在車後放置故障警示器材，並撤到護欄外側等安全地點。留在車內可能被後方來車追撞。',
      'en-US':
        'Put the warning device behind the car and move to a safe place, such as beyond the guardrail. If you stay in the car, you may be hit from behind.',
      'vi-VN':
        'Đặt thiết bị cảnh báo phía sau xe rồi lánh đến nơi an toàn như phía ngoài hộ lan. Ở lại trong xe có thể bị xe sau đâm vào.',
      'ko-KR':
        '안전삼각대 등 정지 표시판을 차 뒤쪽에 놓고 가드레일 바깥 등 안전한 곳으로 대피합니다. 차 안에 남아 있으면 뒤차에 추돌당할 수 있습니다.',
      'ne-NP':
        'गाडीको पछाडि चेतावनी उपकरण राखेर गार्डरेलपारि जस्तो सुरक्षित ठाउँमा जानुपर्छ। गाडीभित्र बस्दा पछाडिबाट आउने गाडी ठोक्किन सक्छ।',
    },
  },
  {
    id: 'a03',
    section: '第10章 第3节',
    truth: {
      'ja-JP':
        '大地震でやむを得ず車を道路に置いて避難するときは、左側に寄せてエンジンを止め、キーを車内に残し、ドアをロックしない。',
      'zh-CN': '大地震时不得已把车留在道路上去避难，应靠左停好并熄火，把钥匙留在车内，不锁车门。',
      'zh-TW': '大地震時不得已把車留在道路上去避難，應靠左停好並熄火，把鑰匙留在車內，不鎖車門。',
      'en-US':
        'If you have to leave your car on the road to evacuate after a major earthquake, you pull to the left, turn off the engine, leave the key inside and keep the doors unlocked.',
      'vi-VN':
        'Khi buộc phải để xe trên đường để sơ tán sau động đất lớn, hãy đưa xe sát bên trái, tắt máy, để chìa khóa trong xe và không khóa cửa.',
      'ko-KR':
        '대지진으로 부득이 차를 도로에 두고 대피할 때는 왼쪽에 붙여 시동을 끄고, 열쇠를 차 안에 두고 문을 잠그지 않는다.',
      'ne-NP':
        'ठूलो भूकम्पमा गाडी सडकमै छोडेर सुरक्षित ठाउँ जानुपरेमा, बायाँ छेउ लगाएर इन्जिन बन्द गरी साँचो गाडीभित्रै छोडेर ढोका लक नगरी जानुपर्छ।',
    },
    misreading: {
      'ja-JP':
        '大地震でやむを得ず車を道路に置いて避難するときは、左側に寄せてエンジンを止め、キーを持って出て、ドアをロックする。',
      'zh-CN': '大地震时不得已把车留在道路上去避难，应靠左停好并熄火，把钥匙随身带走，锁好车门。',
      'zh-TW': '大地震時不得已把車留在道路上去避難，應靠左停好並熄火，把鑰匙隨身帶走，鎖好車門。',
      'en-US':
        'If you have to leave your car on the road to evacuate after a major earthquake, you pull to the left, turn off the engine, take the key with you and lock the doors.',
      'vi-VN':
        'Khi buộc phải để xe trên đường để sơ tán sau động đất lớn, hãy đưa xe sát bên trái, tắt máy, mang chìa khóa theo và khóa cửa lại.',
      'ko-KR':
        '대지진으로 부득이 차를 도로에 두고 대피할 때는 왼쪽에 붙여 시동을 끄고, 열쇠를 가지고 내려 문을 잠근다.',
      'ne-NP':
        'ठूलो भूकम्पमा गाडी सडकमै छोडेर सुरक्षित ठाउँ जानुपरेमा, बायाँ छेउ लगाएर इन्जिन बन्द गरी साँचो आफूसँगै लिएर ढोका लक गरी जानुपर्छ।',
    },
    explanation: {
      'ja-JP':
        '道路の左側に寄せてエンジンを止め、キーは車内の分かりやすい場所に残し、窓を閉め、ドアはロックしません。救助の妨げになるときに車を動かせるようにするためです。',
      'zh-CN': '应靠道路左侧停好并熄火，把钥匙留在车内显眼处，关窗但不锁车门。这样车辆妨碍救援时可以被移走。',
      'zh-TW': '應靠道路左側停好並熄火，把鑰匙留在車內顯眼處，關窗但不鎖車門。這樣車輛妨礙救援時可以被移走。',
      'en-US':
        'Pull to the left, turn off the engine, leave the key where it is easy to find, close the windows and do not lock the doors. The car can then be moved if it blocks rescue work.',
      'vi-VN':
        'Đưa xe sát bên trái, tắt máy, để chìa khóa ở chỗ dễ thấy trong xe, đóng cửa kính và không khóa cửa. Như vậy có thể di chuyển xe khi xe cản trở cứu hộ.',
      'ko-KR':
        '도로 왼쪽에 붙여 시동을 끄고, 열쇠는 차 안의 찾기 쉬운 곳에 두며, 창문은 닫고 문은 잠그지 않습니다. 구조에 방해될 때 차를 옮길 수 있게 하기 위해서입니다.',
      'ne-NP':
        'बायाँ छेउ लगाएर इन्जिन बन्द गर्नु, साँचो भित्रै देखिने ठाउँमा छोड्नु, झ्याल बन्द गर्नु र ढोका लक नगर्नु। यसो गर्दा उद्धारमा बाधा परे गाडी सार्न सकिन्छ।',
    },
  },
])
