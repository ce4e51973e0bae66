import { defineRules } from './rule'

export default defineRules('beforeDriving', [
  {
    id: 'b01',
    section: '第4章 第3节',
    truth: {
      'ja-JP': '車検に合格している車でも、タイヤ、ブレーキ、灯火などの日常点検は、使用者や運転者が行う必要がある。',
      'zh-CN': '即使车辆已通过车检，轮胎、刹车、车灯等的日常检查仍需由使用人或驾驶人进行。',
      'zh-TW': '即使車輛已通過車檢，輪胎、煞車、車燈等的日常檢查仍需由使用人或駕駛人進行。',
      'en-US':
        'Once a car has passed its vehicle inspection (shaken), routine checks of the tires, brakes and lights are still required of its user or driver.',
      'vi-VN':
        'Khi xe đã đạt đăng kiểm (shaken), việc kiểm tra thường ngày lốp, phanh và đèn vẫn phải do người sử dụng hoặc người lái thực hiện.',
      'ko-KR': '차량 검사(샤켄)에 합격한 차라도 타이어, 브레이크, 등화 등의 일상 점검은 사용자나 운전자가 해야 한다.',
      'ne-NP': 'सवारी जाँच (शाकेन) पास भएको गाडीमा टायर, ब्रेक र बत्तीको नियमित जाँच प्रयोगकर्ता वा चालकले तैपनि गर्नुपर्छ।',
    },
    misreading: {
      'ja-JP': '車検に合格している車なら、タイヤ、ブレーキ、灯火などの日常点検は、次の車検まで行う必要がない。',
      'zh-CN': '只要车辆已通过车检，轮胎、刹车、车灯等的日常检查在下次车检前就无需进行。',
      'zh-TW': '只要車輛已通過車檢，輪胎、煞車、車燈等的日常檢查在下次車檢前就無需進行。',
      'en-US':
        'Once a car has passed its vehicle inspection (shaken), routine checks of the tires, brakes and lights are not required until the next inspection.',
      'vi-VN':
        'Khi xe đã đạt đăng kiểm (shaken), việc kiểm tra thường ngày lốp, phanh và đèn không cần thực hiện cho đến kỳ đăng kiểm sau.',
      'ko-KR': '차량 검사(샤켄)에 합격한 차라면 타이어, 브레이크, 등화 등의 일상 점검은 다음 검사까지 할 필요가 없다.',
      'ne-NP': 'सवारी जाँच (शाकेन) पास भएको गाडीमा टायर, ब्रेक र बत्तीको नियमित जाँच अर्को सवारी जाँचसम्म गर्नु पर्दैन।',
    },
    explanation: {
      'ja-JP':
        '車検は、日常点検の代わりにはなりません。走行距離や車の状態に応じて、運転の前にタイヤ、ブレーキ、灯火などを点検します。',
      'zh-CN': '车检不能代替日常检查。应根据行驶里程和车况，在驾驶前检查轮胎、刹车、车灯等。',
      'zh-TW': '車檢不能代替日常檢查。應依行駛里程和車況，在駕駛前檢查輪胎、煞車、車燈等。',
      'en-US':
        'The vehicle inspection does not replace routine checks. Check the tires, brakes and lights before driving, as the mileage and the car’s condition require.',
      'vi-VN':
        'Đăng kiểm không thay thế việc kiểm tra thường ngày. Tùy quãng đường đã đi và tình trạng xe, hãy kiểm tra lốp, phanh, đèn trước khi lái.',
      'ko-KR':
        '차량 검사는 일상 점검을 대신하지 못합니다. 주행 거리와 차의 상태에 따라 운전 전에 타이어, 브레이크, 등화 등을 점검합니다.',
      'ne-NP': 'सवारी जाँचले नियमित जाँचको ठाउँ लिँदैन। गुडेको दूरी र गाडीको अवस्थाअनुसार चलाउनुअघि टायर, ब्रेक र बत्ती जाँच्नुपर्छ।',
    },
  },
  {
    id: 'b02',
    section: '第4章 第1节',
    truth: {
      'ja-JP': '薬を飲んで強い眠気があるときは、慣れた近くの道でも、運転してはならない。',
      'zh-CN': '服药后非常困倦时，即使是熟悉的短途路线也不得驾驶。',
      'zh-TW': '服藥後非常想睡時，即使是熟悉的短程路線也不得駕駛。',
      'en-US': 'When medicine has made you very drowsy, you must not drive, even if the trip is short and familiar.',
      'vi-VN': 'Khi rất buồn ngủ do uống thuốc, bạn không được lái xe, kể cả khi quãng đường ngắn và quen thuộc.',
      'ko-KR': '약을 먹고 심하게 졸릴 때는 익숙하고 가까운 길이라도 운전하면 안 된다.',
      'ne-NP': 'औषधि खाएर धेरै निद्रा लागेको बेला, चिनेको र छोटो बाटो भए पनि गाडी चलाउनु हुँदैन।',
    },
    misreading: {
      'ja-JP': '薬を飲んで強い眠気があるときは、慣れた近くの道であれば、運転して差し支えない。',
      'zh-CN': '服药后非常困倦时，如果是熟悉的短途路线则可以驾驶。',
      'zh-TW': '服藥後非常想睡時，如果是熟悉的短程路線則可以駕駛。',
      'en-US': 'When medicine has made you very drowsy, you may drive, provided that the trip is short and familiar.',
      'vi-VN': 'Khi rất buồn ngủ do uống thuốc, bạn vẫn được lái xe, miễn là quãng đường ngắn và quen thuộc.',
      'ko-KR': '약을 먹고 심하게 졸릴 때는 익숙하고 가까운 길이라면 운전해도 괜찮다.',
      'ne-NP': 'औषधि खाएर धेरै निद्रा लागेको बेला, चिनेको र छोटो बाटो हो भने गाडी चलाए हुन्छ।',
    },
    explanation: {
      'ja-JP':
        '過労、病気、薬の影響で正常に運転できないおそれがあるときは、運転してはいけません。距離や道への慣れは関係ありません。',
      'zh-CN': '因过度疲劳、疾病或药物影响而可能无法正常驾驶时，不得驾驶。这与距离远近、是否熟悉道路无关。',
      'zh-TW': '因過度疲勞、疾病或藥物影響而可能無法正常駕駛時，不得駕駛。這與距離遠近、是否熟悉道路無關。',
      'en-US':
        'You must not drive when fatigue, illness or medication may keep you from driving properly. The distance and how well you know the road make no difference.',
      'vi-VN':
        'Không được lái xe khi mệt mỏi quá mức, bệnh tật hoặc thuốc có thể khiến bạn không lái bình thường được. Đường gần hay quen cũng không thay đổi điều đó.',
      'ko-KR':
        '과로, 질병, 약의 영향으로 정상적으로 운전하지 못할 우려가 있을 때는 운전하면 안 됩니다. 거리나 길에 익숙한지는 상관없습니다.',
      'ne-NP':
        'अत्यधिक थकान, बिरामी वा औषधिको असरले राम्ररी चलाउन नसकिने सम्भावना भए गाडी चलाउनु हुँदैन। दूरी वा बाटो चिनेको कुराले फरक पार्दैन।',
    },
  },
  {
    id: 'b03',
    section: '第4章 第4节',
    truth: {
      'ja-JP': '積載の制限を超える荷物は、ロープで確実に固定しても、運ぶには警察の許可が必要である。',
      'zh-CN': '超过装载限制的货物，用绳索牢固固定后，仍需警察许可才能运输。',
      'zh-TW': '超過裝載限制的貨物，用繩索牢固固定後，仍需警察許可才能運送。',
      'en-US':
        'A load that exceeds the loading limits and is firmly tied down with ropes still needs a police permit to be carried.',
      'vi-VN': 'Hàng vượt giới hạn chất tải, khi đã buộc chắc bằng dây, vẫn cần giấy phép của cảnh sát mới được chở.',
      'ko-KR': '적재 제한을 넘는 짐은 밧줄로 단단히 고정해도 운반하려면 경찰의 허가가 필요하다.',
      'ne-NP': 'लोडको सीमा नाघेको सामान डोरीले बलियोसँग बाँधे पनि बोक्न प्रहरीको अनुमति चाहिन्छ।',
    },
    misreading: {
      'ja-JP': '積載の制限を超える荷物は、ロープで確実に固定すれば、警察の許可なしで運ぶことができる。',
      'zh-CN': '超过装载限制的货物，用绳索牢固固定后，无需警察许可即可运输。',
      'zh-TW': '超過裝載限制的貨物，用繩索牢固固定後，無需警察許可即可運送。',
      'en-US':
        'A load that exceeds the loading limits and is firmly tied down with ropes may be carried without a police permit.',
      'vi-VN':
        'Hàng vượt giới hạn chất tải, khi đã buộc chắc bằng dây, thì được chở mà không cần giấy phép của cảnh sát.',
      'ko-KR': '적재 제한을 넘는 짐은 밧줄로 단단히 고정하면 경찰의 허가 없이 운반할 수 있다.',
      'ne-NP': 'लोडको सीमा नाघेको सामान डोरीले बलियोसँग बाँधेमा प्रहरीको अनुमतिबिनै बोक्न पाइन्छ।',
    },
    explanation: {
      'ja-JP':
        '荷物は、重さや大きさの制限内で、落ちないように固定して積みます。分割できず制限を超える荷物には、警察署長の許可が必要です。',
      'zh-CN': '货物应在重量和尺寸的限制内装载，并固定好以防掉落。无法分割而超限的货物，需要警察署长的许可。',
      'zh-TW': '貨物應在重量和尺寸的限制內裝載，並固定好以防掉落。無法分割而超限的貨物，需要警察署長的許可。',
      'en-US':
        'Keep a load within the limits of weight and size, and secure it so that it cannot fall. A load that cannot be divided and exceeds the limits needs a police permit.',
      'vi-VN':
        'Hàng phải nằm trong giới hạn trọng lượng, kích thước và được cố định để không rơi. Hàng không thể chia nhỏ mà vượt giới hạn thì cần giấy phép của cảnh sát.',
      'ko-KR':
        '짐은 무게와 크기 제한 안에서 떨어지지 않게 고정해 싣습니다. 나눌 수 없어 제한을 넘는 짐은 경찰서장의 허가가 필요합니다.',
      'ne-NP':
        'सामान तौल र आकारको सीमाभित्र राखी नखस्ने गरी बाँध्नुपर्छ। छुट्याउन नमिल्ने र सीमा नाघ्ने सामानका लागि प्रहरीको अनुमति चाहिन्छ।',
    },
  },
  {
    id: 'b04',
    section: '第4章 第1节',
    truth: {
      'ja-JP': '酒を飲んだ直後は、少量で酔っていないと感じていても、運転してはならない。',
      'zh-CN': '刚喝过酒时，即使喝得很少、自己觉得没醉，也不得驾驶。',
      'zh-TW': '剛喝過酒時，即使喝得很少、自己覺得沒醉，也不得駕駛。',
      'en-US': 'Just after drinking alcohol, you must not drive, even if it was a small amount and you feel sober.',
      'vi-VN': 'Ngay sau khi uống rượu bia, bạn không được lái xe, kể cả khi uống ít và cảm thấy tỉnh táo.',
      'ko-KR': '술을 마신 직후에는 소량이고 취하지 않았다고 느껴도 운전하면 안 된다.',
      'ne-NP': 'मदिरा पिएलगत्तै, थोरै मात्र पिएको र नमातेको जस्तो लागे पनि गाडी चलाउनु हुँदैन।',
    },
    misreading: {
      'ja-JP': '酒を飲んだ直後は、少量で酔っていないと感じていれば、運転して差し支えない。',
      'zh-CN': '刚喝过酒时，只要喝得很少、自己觉得没醉，就可以驾驶。',
      'zh-TW': '剛喝過酒時，只要喝得很少、自己覺得沒醉，就可以駕駛。',
      'en-US': 'Just after drinking alcohol, you may drive, provided that it was a small amount and you feel sober.',
      'vi-VN': 'Ngay sau khi uống rượu bia, bạn vẫn được lái xe, miễn là uống ít và cảm thấy tỉnh táo.',
      'ko-KR': '술을 마신 직후에는 소량이고 취하지 않았다고 느끼면 운전해도 괜찮다.',
      'ne-NP': 'मदिरा पिएलगत्तै, थोरै मात्र पिएको र नमातेको जस्तो लागेमा गाडी चलाए हुन्छ।',
    },
    explanation: {
      'ja-JP': '量や自分の感覚にかかわらず、酒気を帯びて運転してはいけません。少量でも判断や操作が遅れます。',
      'zh-CN': '无论喝了多少、自我感觉如何，体内有酒精时都不得驾驶。少量的酒也会使判断和操作变慢。',
      'zh-TW': '無論喝了多少、自我感覺如何，體內有酒精時都不得駕駛。少量的酒也會使判斷和操作變慢。',
      'en-US':
        'You must not drive with alcohol in your body, whatever the amount and however you feel. Even a little slows your judgment and reactions.',
      'vi-VN':
        'Không được lái xe khi trong người có cồn, bất kể lượng uống hay cảm giác của bản thân. Chỉ một ít cũng làm chậm phán đoán và thao tác.',
      'ko-KR':
        '양이나 자신의 느낌과 상관없이 술기운이 있는 상태로 운전하면 안 됩니다. 소량이라도 판단과 조작이 늦어집니다.',
      'ne-NP': 'मात्रा वा आफ्नो अनुभव जेसुकै भए पनि शरीरमा मदिरा हुँदा गाडी चलाउनु हुँदैन। थोरैले पनि निर्णय र प्रतिक्रिया ढिलो बनाउँछ।',
    },
  },
])
