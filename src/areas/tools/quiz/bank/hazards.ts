/*
 * Supplies the chapter 6 rules of the quiz, on railway crossings, long descents, hill crests, rain
 * and burst tires, with each text in seven languages. `defineRules` adds the category and turns
 * the two opposed statements of a rule into a `t` variant answered true and an `f` variant
 * answered false. `questions.ts` then flattens these rules into its list after the `driving` ones
 * and makes two questions of each, so the five rules here yield ten. A mock exam draws one
 * statement per rule, while category practice shows both.
 */
import { defineRules } from './rule'

/**
 * Ids run from `h01` without a gap and in array order, because the test compares the list by
 * position. `h01` must also keep its meaning, since `GAIMEN_OFFICIAL_REQUIRED_RULE_IDS` names it
 * as the railway crossing topic. Each explanation is attached to both questions of its rule, so it
 * has to read correctly after either statement: that of `h02` follows `h02-t` (low gear, true) and
 * `h02-f` (neutral, false). Opposed statements share their setting and part on one point; in `h03`
 * both demand a crawl, and just the permission to overtake changes.
 */
export default defineRules('hazards', [
  {
    id: 'h01',
    section: '第6章 第1节',
    truth: {
      'ja-JP':
        '交通信号機のない踏切では、遮断機が上がっていて警報機が鳴っていないときも、直前で一時停止して安全を確かめる。',
      'zh-CN': '在没有交通信号灯的铁路道口，栏杆升起且警报器未响时，也要在道口前完全停稳并确认安全。',
      'zh-TW': '在沒有交通號誌燈的平交道，柵欄升起且警報器未響時，也要在平交道前完全停穩並確認安全。',
      'en-US':
        'At a railway crossing without a traffic light, when the barrier is up and the alarm is silent, you still come to a complete stop just before it and check.',
      'vi-VN':
        'Tại nơi giao với đường sắt không có đèn tín hiệu giao thông, khi rào chắn đang mở và chuông không kêu thì vẫn phải dừng hẳn ngay phía trước và kiểm tra an toàn.',
      'ko-KR':
        '교통 신호등이 없는 철길 건널목에서는 차단기가 올라가 있고 경보기가 울리지 않을 때도 바로 앞에서 일시정지해 안전을 확인한다.',
      'ne-NP': 'ट्राफिक बत्ती नभएको रेलवे क्रसिङमा, बार उठेको र घण्टी नबजेको बेला पनि ठीक अघि पूर्ण रूपमा रोकिएर सुरक्षा जाँच्नुपर्छ।',
    },
    misreading: {
      'ja-JP':
        '交通信号機のない踏切では、遮断機が上がっていて警報機が鳴っていないときは、一時停止せずに徐行して通過できる。',
      'zh-CN': '在没有交通信号灯的铁路道口，栏杆升起且警报器未响时，可以不必完全停稳而徐行通过。',
      'zh-TW': '在沒有交通號誌燈的平交道，柵欄升起且警報器未響時，可以不必完全停穩而徐行通過。',
      'en-US':
        'At a railway crossing without a traffic light, when the barrier is up and the alarm is silent, you may cross at a crawl without a complete stop.',
      'vi-VN':
        'Tại nơi giao với đường sắt không có đèn tín hiệu giao thông, khi rào chắn đang mở và chuông không kêu thì được đi thật chậm qua mà không cần dừng hẳn.',
      'ko-KR':
        '교통 신호등이 없는 철길 건널목에서는 차단기가 올라가 있고 경보기가 울리지 않을 때는 일시정지 없이 서행으로 통과할 수 있다.',
      'ne-NP': 'ट्राफिक बत्ती नभएको रेलवे क्रसिङमा, बार उठेको र घण्टी नबजेको बेला पूर्ण रूपमा नरोकिई अति बिस्तारै पार गर्न पाइन्छ।',
    },
    explanation: {
      'ja-JP':
        '踏切の直前（停止線があればその直前）で一時停止し、目と耳で安全を確かめます。止まらずに通過できるのは、信号機の青信号に従う場合です。',
      'zh-CN':
        '应在道口前（有停止线时在线前）完全停稳，用眼看、用耳听确认安全。按交通信号灯的绿灯通行时，才可以不停下。',
      'zh-TW':
        '應在平交道前（有停止線時在線前）完全停穩，用眼看、用耳聽確認安全。依交通號誌的綠燈通行時，才可以不停下。',
      'en-US':
        'Come to a complete stop just before the crossing (or its stop line), then look and listen. You may cross without stopping when a traffic light there shows green.',
      'vi-VN':
        'Phải dừng hẳn ngay trước đường sắt (hoặc vạch dừng), nhìn và nghe để kiểm tra an toàn. Chỉ khi đi theo đèn tín hiệu màu xanh mới được qua mà không dừng.',
      'ko-KR':
        '건널목 바로 앞(정지선이 있으면 그 앞)에서 일시정지하고 눈과 귀로 안전을 확인합니다. 멈추지 않고 통과할 수 있는 것은 신호등의 녹색 신호를 따를 때입니다.',
      'ne-NP':
        'रेलवे क्रसिङको (स्टप लाइन भए त्यसको) ठीक अघि पूर्ण रूपमा रोकिएर हेर्नु र सुन्नुपर्छ। त्यहाँको ट्राफिक बत्ती हरियो हुँदा मात्र नरोकिई पार गर्न पाइन्छ।',
    },
  },
  {
    id: 'h02',
    section: '第6章 第2节',
    truth: {
      'ja-JP': '長い下り坂では、低速のギアに入れ、主にエンジンブレーキで速度を抑える。',
      'zh-CN': '在长下坡路段，应挂低速挡，主要靠发动机制动来控制车速。',
      'zh-TW': '在長下坡路段，應排入低速檔，主要靠引擎煞車來控制車速。',
      'en-US':
        'On a long descent, you shift into a low gear and rely mainly on engine braking to hold your speed down.',
      'vi-VN': 'Khi xuống dốc dài, hãy về số thấp và chủ yếu dùng phanh động cơ để kìm tốc độ.',
      'ko-KR': '긴 내리막길에서는 기어를 저단에 놓고 주로 엔진 브레이크로 속도를 억제한다.',
      'ne-NP': 'लामो ओरालोमा गाडी तल्लो गियरमा राखेर मुख्य रूपमा इन्जिन ब्रेकले गति नियन्त्रण गर्नुपर्छ।',
    },
    misreading: {
      'ja-JP': '長い下り坂では、ギアをニュートラルにし、主にフットブレーキで速度を抑える。',
      'zh-CN': '在长下坡路段，应挂空挡，主要靠脚刹来控制车速。',
      'zh-TW': '在長下坡路段，應排入空檔，主要靠腳煞車來控制車速。',
      'en-US': 'On a long descent, you shift into neutral and rely mainly on the foot brake to hold your speed down.',
      'vi-VN': 'Khi xuống dốc dài, hãy về số mo (N) và chủ yếu dùng phanh chân để kìm tốc độ.',
      'ko-KR': '긴 내리막길에서는 기어를 중립에 놓고 주로 풋 브레이크로 속도를 억제한다.',
      'ne-NP': 'लामो ओरालोमा गाडी न्युट्रलमा राखेर मुख्य रूपमा खुट्टाको ब्रेकले गति नियन्त्रण गर्नुपर्छ।',
    },
    explanation: {
      'ja-JP':
        '低速のギアでエンジンブレーキを使います。ニュートラルでフットブレーキを使い続けると、過熱してブレーキが効かなくなるおそれがあります。',
      'zh-CN': '应挂低速挡，利用发动机制动。挂空挡持续使用脚刹，可能因过热而导致刹车失灵。',
      'zh-TW': '應排入低速檔，利用引擎煞車。排空檔持續使用腳煞車，可能因過熱而導致煞車失靈。',
      'en-US':
        'Use a low gear and engine braking. Riding the foot brake in neutral can overheat the brakes until they fail.',
      'vi-VN':
        'Hãy dùng số thấp và phanh động cơ. Về số mo rồi đạp phanh chân liên tục có thể làm phanh quá nóng và mất tác dụng.',
      'ko-KR':
        '저단 기어로 엔진 브레이크를 사용합니다. 중립에서 풋 브레이크를 계속 쓰면 과열되어 브레이크가 듣지 않을 수 있습니다.',
      'ne-NP': 'तल्लो गियर र इन्जिन ब्रेक प्रयोग गर्नुपर्छ। न्युट्रलमा खुट्टाको ब्रेक थिचिरहँदा ब्रेक तातेर काम नगर्न सक्छ।',
    },
  },
  {
    id: 'h03',
    section: '第6章 第2节',
    truth: {
      'ja-JP': '上り坂の頂上付近では徐行しなければならず、対向車が見えないときも、ほかの自動車を追い越してはならない。',
      'zh-CN': '在上坡的坡顶附近必须徐行，看不到对向来车时，也不得对其他汽车超车。',
      'zh-TW': '在上坡的坡頂附近必須徐行，看不到對向來車時，也不得對其他汽車超車。',
      'en-US':
        'Near the crest of a hill you must slow to a crawl, and you must not overtake another car even when no oncoming vehicle is in sight.',
      'vi-VN': 'Gần đỉnh dốc phải đi thật chậm, và khi không thấy xe ngược chiều thì vẫn không được vượt ô tô khác.',
      'ko-KR':
        '오르막길 정상 부근에서는 서행해야 하며, 마주 오는 차가 보이지 않을 때도 다른 자동차를 앞지르기하면 안 된다.',
      'ne-NP': 'उकालोको टुप्पो नजिक अति बिस्तारै चलाउनुपर्छ, र सामुन्नेबाट गाडी आएको नदेखिँदा पनि अर्को कारलाई ओभरटेक गर्न पाइँदैन।',
    },
    misreading: {
      'ja-JP': '上り坂の頂上付近では徐行しなければならず、対向車が見えないときは、ほかの自動車を追い越してもよい。',
      'zh-CN': '在上坡的坡顶附近必须徐行，看不到对向来车时，则可以对其他汽车超车。',
      'zh-TW': '在上坡的坡頂附近必須徐行，看不到對向來車時，則可以對其他汽車超車。',
      'en-US':
        'Near the crest of a hill you must slow to a crawl, and you may overtake another car as long as no oncoming vehicle is in sight.',
      'vi-VN': 'Gần đỉnh dốc phải đi thật chậm, và khi không thấy xe ngược chiều thì được phép vượt ô tô khác.',
      'ko-KR':
        '오르막길 정상 부근에서는 서행해야 하며, 마주 오는 차가 보이지 않을 때는 다른 자동차를 앞지르기해도 된다.',
      'ne-NP': 'उकालोको टुप्पो नजिक अति बिस्तारै चलाउनुपर्छ, र सामुन्नेबाट गाडी आएको नदेखिँदा भने अर्को कारलाई ओभरटेक गर्न पाइन्छ।',
    },
    explanation: {
      'ja-JP':
        '上り坂の頂上付近は先が見えないため、徐行すべき場所であり、追越しも禁止されています。対向車が見えなくても同じです。',
      'zh-CN': '坡顶附近看不到前方，必须徐行，并且禁止超车。即使看不到对向来车也一样。',
      'zh-TW': '坡頂附近看不到前方，必須徐行，並且禁止超車。即使看不到對向來車也一樣。',
      'en-US':
        'You cannot see beyond the crest, so you must slow to a crawl there and overtaking is prohibited. This holds even when you see no oncoming vehicle.',
      'vi-VN':
        'Gần đỉnh dốc không nhìn được phía trước nên phải đi thật chậm và cấm vượt. Không thấy xe ngược chiều cũng vậy.',
      'ko-KR':
        '오르막길 정상 부근은 앞이 보이지 않으므로 서행해야 하고 앞지르기도 금지입니다. 마주 오는 차가 보이지 않아도 마찬가지입니다.',
      'ne-NP':
        'उकालोको टुप्पो नजिक अगाडि नदेखिने भएकाले अति बिस्तारै चलाउनुपर्छ र ओभरटेक निषेध छ। सामुन्नेबाट गाडी नदेखिए पनि यही नियम हो।',
    },
  },
  {
    id: 'h04',
    section: '第6章 第4节',
    truth: {
      'ja-JP': '雨の日は、晴れの日より速度を落とし、車間距離を長くとって走る。',
      'zh-CN': '雨天行驶时，应比晴天降低车速，并加大跟车距离。',
      'zh-TW': '雨天行駛時，應比晴天降低車速，並加大跟車距離。',
      'en-US': 'In rain, you drive more slowly and keep a longer following distance than in dry weather.',
      'vi-VN': 'Khi trời mưa, hãy đi chậm hơn và giữ khoảng cách với xe trước xa hơn so với khi trời khô ráo.',
      'ko-KR': '비 오는 날에는 맑은 날보다 속도를 줄이고 차간 거리를 길게 두고 달린다.',
      'ne-NP': 'पानी परेको बेला, मौसम सफा हुँदाभन्दा गति घटाएर अगाडिको गाडीसँग बढी दूरी राख्नुपर्छ।',
    },
    misreading: {
      'ja-JP': '雨の日は、晴れの日より速度を落とし、車間距離を短くとって走る。',
      'zh-CN': '雨天行驶时，应比晴天降低车速，并缩短跟车距离。',
      'zh-TW': '雨天行駛時，應比晴天降低車速，並縮短跟車距離。',
      'en-US': 'In rain, you drive more slowly and keep a shorter following distance than in dry weather.',
      'vi-VN': 'Khi trời mưa, hãy đi chậm hơn và giữ khoảng cách với xe trước gần hơn so với khi trời khô ráo.',
      'ko-KR': '비 오는 날에는 맑은 날보다 속도를 줄이고 차간 거리를 짧게 두고 달린다.',
      'ne-NP': 'पानी परेको बेला, मौसम सफा हुँदाभन्दा गति घटाएर अगाडिको गाडीसँग कम दूरी राख्नुपर्छ।',
    },
    explanation: {
      'ja-JP':
        '雨の日は視界が悪く、路面が滑りやすいため、止まるまでの距離が延びます。速度を落とし、車間距離を長くとります。',
      'zh-CN': '雨天视野差、路面滑，停下所需的距离会变长。应降低车速，加大跟车距离。',
      'zh-TW': '雨天視野差、路面滑，停下所需的距離會變長。應降低車速，加大跟車距離。',
      'en-US':
        'Rain reduces visibility and makes the road slippery, so it takes longer to stop. Slow down and leave more distance.',
      'vi-VN':
        'Trời mưa làm tầm nhìn kém và đường trơn nên quãng đường dừng dài hơn. Hãy giảm tốc độ và giữ khoảng cách xa hơn.',
      'ko-KR':
        '비 오는 날은 시야가 나쁘고 노면이 미끄러워 멈출 때까지의 거리가 늘어납니다. 속도를 줄이고 차간 거리를 길게 둡니다.',
      'ne-NP': 'पानी पर्दा कम देखिन्छ र सडक चिप्लो हुन्छ, त्यसैले रोकिन बढी दूरी लाग्छ। गति घटाएर बढी दूरी राख्नुपर्छ।',
    },
  },
  {
    id: 'h05',
    section: '第6章 第5节',
    truth: {
      'ja-JP': '走行中にタイヤが破裂したときは、ハンドルをしっかり握り、ブレーキを少しずつかけて止まる。',
      'zh-CN': '行驶中爆胎时，应握紧方向盘，一点一点地踩刹车使车停下。',
      'zh-TW': '行駛中爆胎時，應握緊方向盤，一點一點地踩煞車使車停下。',
      'en-US': 'If a tire bursts while you are driving, you hold the wheel firmly and brake little by little to stop.',
      'vi-VN': 'Khi nổ lốp lúc đang chạy, hãy giữ chặt vô lăng và phanh từ từ từng chút để dừng lại.',
      'ko-KR': '주행 중 타이어가 터졌을 때는 핸들을 꽉 잡고 브레이크를 조금씩 밟아 멈춘다.',
      'ne-NP': 'गाडी गुडिरहँदा टायर पड्किएमा, स्टेयरिङ बलियोसँग समातेर अलिअलि गर्दै ब्रेक लगाई रोक्नुपर्छ।',
    },
    misreading: {
      'ja-JP': '走行中にタイヤが破裂したときは、ハンドルをしっかり握り、すぐに急ブレーキをかけて止まる。',
      'zh-CN': '行驶中爆胎时，应握紧方向盘，立即用力急刹车使车停下。',
      'zh-TW': '行駛中爆胎時，應握緊方向盤，立即用力緊急煞車使車停下。',
      'en-US': 'If a tire bursts while you are driving, you hold the wheel firmly and brake hard at once to stop.',
      'vi-VN': 'Khi nổ lốp lúc đang chạy, hãy giữ chặt vô lăng và phanh gấp ngay lập tức để dừng lại.',
      'ko-KR': '주행 중 타이어가 터졌을 때는 핸들을 꽉 잡고 곧바로 급브레이크를 밟아 멈춘다.',
      'ne-NP': 'गाडी गुडिरहँदा टायर पड्किएमा, स्टेयरिङ बलियोसँग समातेर तुरुन्तै जोडले ब्रेक लगाई रोक्नुपर्छ।',
    },
    explanation: {
      'ja-JP':
        'ハンドルをしっかり握って車の向きを保ち、少しずつ速度を落とします。急ブレーキをかけると、車の制御を失うおそれがあります。',
      'zh-CN': '应握紧方向盘保持方向，逐渐减速。急刹车可能使车辆失控。',
      'zh-TW': '應握緊方向盤保持方向，逐漸減速。緊急煞車可能使車輛失控。',
      'en-US':
        'Hold the wheel firmly to keep the car straight, and slow down gradually. Sudden braking can make you lose control.',
      'vi-VN': 'Giữ chặt vô lăng để xe đi thẳng và giảm tốc dần. Phanh gấp có thể làm xe mất kiểm soát.',
      'ko-KR':
        '핸들을 꽉 잡아 차의 방향을 유지하고 조금씩 속도를 줄입니다. 급브레이크를 밟으면 차를 제어하지 못할 수 있습니다.',
      'ne-NP': 'स्टेयरिङ बलियोसँग समातेर गाडी सीधा राख्दै बिस्तारै गति घटाउनुपर्छ। अचानक ब्रेक लगाउँदा गाडी नियन्त्रणबाहिर जान सक्छ।',
    },
  },
])
