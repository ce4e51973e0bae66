/*
 * Supplies the driving question bank as static data: road-rule statements, each paired with a
 * wrong counterpart and a reason, written out in seven languages. The whole list goes through
 * `defineRules` once, when the module is first loaded, and whatever that call returns is the
 * default export. Nothing here picks a language, shuffles or scores. An entry's three texts depend
 * on each other: the true and false statements describe the same situation and part on one tested
 * point, and the explanation settles that point. A change to one text therefore usually has to be
 * carried into the other two, in all seven languages.
 */
import { defineRules } from './rule'

/**
 * Ids run d01 to d20 without repeats; order doesn't follow `section` (d10 is 第6节, after d09 in
 * 第7节). Keep qualifiers identical in `truth` and `misreading`, so only the tested point differs:
 * d05 excludes roundabouts in both and changes 30 meters to 5. Explanations may rebut the wrong
 * value by name: d05 says 5 meters is too late, d19 that N does not lock the wheels, so changing a
 * misreading can strand its explanation. Directions assume left-hand traffic: in d08 the right
 * turn crosses oncoming cars, and d11 overtakes on the right. Swapping sides for right-hand
 * readers would make true statements false.
 */
export default defineRules('driving', [
  {
    id: 'd01',
    section: '第5章 第3节',
    truth: {
      'ja-JP': '信号機のない横断歩道を渡ろうとしている歩行者がいるとき、車は横断歩道の手前で一時停止して道を譲る。',
      'zh-CN': '在没有信号灯的人行横道，有行人正要过街时，车辆应在人行横道前完全停稳并让行。',
      'zh-TW': '在沒有號誌燈的行人穿越道，有行人正要過街時，車輛應在穿越道前完全停穩並禮讓。',
      'en-US':
        'When a pedestrian is about to cross at a crosswalk without traffic lights, a vehicle comes to a complete stop before it and yields.',
      'vi-VN':
        'Khi có người đi bộ sắp qua đường tại vạch sang đường không có đèn tín hiệu, xe phải dừng hẳn trước vạch và nhường đường.',
      'ko-KR': '신호등이 없는 횡단보도를 건너려는 보행자가 있을 때, 차는 횡단보도 앞에서 일시정지하고 양보한다.',
      'ne-NP':
        'ट्राफिक बत्ती नभएको जेब्रा क्रसिङमा पैदलयात्री बाटो काट्न लागेको छ भने, गाडी क्रसिङअघि पूर्ण रूपमा रोकिएर बाटो दिनुपर्छ।',
    },
    misreading: {
      'ja-JP': '信号機のない横断歩道を渡ろうとしている歩行者がいるとき、車は徐行すれば歩行者より先に通過できる。',
      'zh-CN': '在没有信号灯的人行横道，有行人正要过街时，车辆只要徐行就可以先于行人通过。',
      'zh-TW': '在沒有號誌燈的行人穿越道，有行人正要過街時，車輛只要徐行就可以先於行人通過。',
      'en-US':
        'When a pedestrian is about to cross at a crosswalk without traffic lights, a vehicle may go through first if it slows to a crawl.',
      'vi-VN':
        'Khi có người đi bộ sắp qua đường tại vạch sang đường không có đèn tín hiệu, xe được đi qua trước nếu đi thật chậm.',
      'ko-KR': '신호등이 없는 횡단보도를 건너려는 보행자가 있을 때, 차는 서행하면 보행자보다 먼저 통과할 수 있다.',
      'ne-NP': 'ट्राफिक बत्ती नभएको जेब्रा क्रसिङमा पैदलयात्री बाटो काट्न लागेको छ भने, गाडी अति बिस्तारै चलाएर पहिले जान पाइन्छ।',
    },
    explanation: {
      'ja-JP':
        '渡っている歩行者や渡ろうとしている歩行者がいるときは、横断歩道の手前で一時停止して道を譲ります。徐行して先に通ることはできません。',
      'zh-CN': '有行人正在或正要过街时，应在人行横道前完全停稳并让行。不能徐行抢先通过。',
      'zh-TW': '有行人正在或正要過街時，應在行人穿越道前完全停穩並禮讓。不能徐行搶先通過。',
      'en-US':
        'When a pedestrian is crossing or about to cross, come to a complete stop before the crosswalk and yield. You may not go first, even at a crawl.',
      'vi-VN':
        'Khi có người đang hoặc sắp qua đường, phải dừng hẳn trước vạch sang đường và nhường đường. Dù đi thật chậm cũng không được qua trước.',
      'ko-KR':
        '건너고 있거나 건너려는 보행자가 있으면 횡단보도 앞에서 일시정지하고 양보합니다. 서행하며 먼저 지나갈 수는 없습니다.',
      'ne-NP':
        'पैदलयात्री बाटो काट्दै वा काट्न लागेको भए जेब्रा क्रसिङअघि पूर्ण रूपमा रोकिएर बाटो दिनुपर्छ। अति बिस्तारै चलाएर पनि पहिले जान पाइँदैन।',
    },
  },
  {
    id: 'd02',
    section: '第5章 第3节',
    truth: {
      'ja-JP': '信号機のない横断歩道に近づき、渡る人がいるかどうか分からないときは、手前で止まれる速度に落として進む。',
      'zh-CN': '接近没有信号灯的人行横道，无法确定是否有人过街时，应减速到能在横道前停下的速度。',
      'zh-TW': '接近沒有號誌燈的行人穿越道，無法確定是否有人過街時，應減速到能在穿越道前停下的速度。',
      'en-US':
        'Approaching a crosswalk without traffic lights, when you cannot tell whether anyone is about to cross, you slow down so that you can stop before it.',
      'vi-VN':
        'Khi đến gần vạch sang đường không có đèn tín hiệu mà không rõ có ai qua đường hay không, bạn phải giảm tốc để có thể dừng trước vạch.',
      'ko-KR':
        '신호등이 없는 횡단보도에 다가가는데 건너는 사람이 있는지 알 수 없을 때는 그 앞에서 멈출 수 있는 속도로 줄여 진행한다.',
      'ne-NP':
        'ट्राफिक बत्ती नभएको जेब्रा क्रसिङ नजिक पुग्दा कोही बाटो काट्दै छ कि छैन थाहा नभए, क्रसिङअघि रोकिन सक्ने गरी गति घटाउनुपर्छ।',
    },
    misreading: {
      'ja-JP':
        '信号機のない横断歩道に近づき、渡る人がいるかどうか分からないときは、人が見えるまでは速度を落とさずに進んでよい。',
      'zh-CN': '接近没有信号灯的人行横道，无法确定是否有人过街时，在看到人之前可以不减速。',
      'zh-TW': '接近沒有號誌燈的行人穿越道，無法確定是否有人過街時，在看到人之前可以不減速。',
      'en-US':
        'Approaching a crosswalk without traffic lights, when you cannot tell whether anyone is about to cross, you may keep your speed until you see someone.',
      'vi-VN':
        'Khi đến gần vạch sang đường không có đèn tín hiệu mà không rõ có ai qua đường hay không, bạn được giữ nguyên tốc độ đến khi thấy người.',
      'ko-KR':
        '신호등이 없는 횡단보도에 다가가는데 건너는 사람이 있는지 알 수 없을 때는 사람이 보일 때까지 속도를 줄이지 않아도 된다.',
      'ne-NP':
        'ट्राफिक बत्ती नभएको जेब्रा क्रसिङ नजिक पुग्दा कोही बाटो काट्दै छ कि छैन थाहा नभए, मान्छे नदेखिएसम्म उही गतिमा जान पाइन्छ।',
    },
    explanation: {
      'ja-JP':
        '渡る人がいないことが明らかな場合を除き、横断歩道の手前で止まれる速度で進みます。人が見えてからでは間に合いません。',
      'zh-CN': '除非明显没有人过街，否则应以能在人行横道前停下的速度行驶。看到人再减速就来不及了。',
      'zh-TW': '除非明顯沒有人過街，否則應以能在行人穿越道前停下的速度行駛。看到人再減速就來不及了。',
      'en-US':
        'Unless it is clear that nobody is crossing, approach at a speed at which you can stop before the crosswalk. Once you see someone, it is too late.',
      'vi-VN':
        'Trừ khi rõ ràng không có ai qua đường, phải đi với tốc độ có thể dừng trước vạch sang đường. Đợi thấy người mới giảm tốc thì không kịp.',
      'ko-KR':
        '건너는 사람이 없는 것이 분명한 경우가 아니면 횡단보도 앞에서 멈출 수 있는 속도로 진행합니다. 사람이 보인 뒤에는 늦습니다.',
      'ne-NP':
        'बाटो काट्ने कोही छैन भन्ने स्पष्ट नभएसम्म जेब्रा क्रसिङअघि रोकिन सक्ने गतिमा जानुपर्छ। मान्छे देखेपछि मात्र गति घटाउँदा ढिलो हुन्छ।',
    },
  },
  {
    id: 'd03',
    section: '第5章 第4节',
    truth: {
      'ja-JP': '車間距離は、前の車が急に止まっても追突しない長さを保つ必要がある。',
      'zh-CN': '跟车距离必须保持在前车突然停下也不会追尾的程度。',
      'zh-TW': '跟車距離必須保持在前車突然停下也不會追撞的程度。',
      'en-US': 'Your following distance must let you avoid hitting the vehicle ahead even if it stops suddenly.',
      'vi-VN': 'Khoảng cách với xe trước phải đủ để không đâm vào kể cả khi xe đó dừng đột ngột.',
      'ko-KR': '차간 거리는 앞차가 갑자기 멈춰도 추돌하지 않을 만큼 유지해야 한다.',
      'ne-NP': 'अगाडिको गाडीसँगको दूरी, त्यो गाडी अचानक रोकिँदा पनि नठोक्किने जति राख्नुपर्छ।',
    },
    misreading: {
      'ja-JP': '車間距離は、前の車がゆっくり止まるときに追突しない長さがあれば足りる。',
      'zh-CN': '跟车距离只要在前车缓慢停下时不会追尾就足够了。',
      'zh-TW': '跟車距離只要在前車緩慢停下時不會追撞就足夠了。',
      'en-US': 'Your following distance only needs to let you avoid hitting the vehicle ahead when it stops gently.',
      'vi-VN': 'Khoảng cách với xe trước chỉ cần đủ để không đâm vào khi xe đó dừng từ từ.',
      'ko-KR': '차간 거리는 앞차가 천천히 멈출 때 추돌하지 않을 만큼이면 충분하다.',
      'ne-NP': 'अगाडिको गाडीसँगको दूरी, त्यो गाडी बिस्तारै रोकिँदा नठोक्किने जति भए पुग्छ।',
    },
    explanation: {
      'ja-JP':
        '前の車が急に止まっても追突しない車間距離を保たなければなりません。速度が高いときや路面が滑りやすいときは、さらに長くとります。',
      'zh-CN': '必须保持即使前车突然停下也不会追尾的距离。车速高或路面湿滑时，还要留得更长。',
      'zh-TW': '必須保持即使前車突然停下也不會追撞的距離。車速高或路面濕滑時，還要留得更長。',
      'en-US':
        'Keep enough distance to avoid a collision even if the vehicle ahead stops suddenly. Leave more at higher speeds and on slippery roads.',
      'vi-VN':
        'Phải giữ khoảng cách đủ để không đâm vào xe trước kể cả khi xe đó dừng đột ngột. Khi chạy nhanh hoặc đường trơn, cần giữ xa hơn nữa.',
      'ko-KR':
        '앞차가 갑자기 멈춰도 추돌하지 않을 차간 거리를 유지해야 합니다. 속도가 높거나 노면이 미끄러울 때는 더 길게 둡니다.',
      'ne-NP': 'अगाडिको गाडी अचानक रोकिए पनि नठोक्किने दूरी राख्नुपर्छ। गति बढी हुँदा वा सडक चिप्लो हुँदा अझ बढी दूरी राख्नुपर्छ।',
    },
  },
  {
    id: 'd04',
    section: '第5章 第4节',
    truth: {
      'ja-JP': '霧で前が見えにくいとき、最高速度を守っていても、状況に応じてさらに速度を落とす必要がある。',
      'zh-CN': '因雾看不清前方时，即使没有超过最高限速，也需要根据情况进一步减速。',
      'zh-TW': '因霧看不清前方時，即使沒有超過最高速限，也需要視情況進一步減速。',
      'en-US':
        'When fog makes it hard to see ahead, a driver who is within the speed limit still has to slow down further to suit the conditions.',
      'vi-VN':
        'Khi sương mù làm khó nhìn phía trước, người lái đã đi trong giới hạn tốc độ vẫn phải giảm tốc thêm cho phù hợp với tình hình.',
      'ko-KR': '안개로 앞이 잘 보이지 않을 때, 최고 속도를 지키고 있어도 상황에 따라 속도를 더 줄여야 한다.',
      'ne-NP': 'कुहिरोले अगाडि देख्न गाह्रो हुँदा, गति सीमाभित्रै भए पनि अवस्थाअनुसार गति अझ घटाउनुपर्छ।',
    },
    misreading: {
      'ja-JP': '霧で前が見えにくいとき、最高速度を守っていれば、状況に応じてさらに速度を落とす必要はない。',
      'zh-CN': '因雾看不清前方时，只要没有超过最高限速，就不需要根据情况进一步减速。',
      'zh-TW': '因霧看不清前方時，只要沒有超過最高速限，就不需要視情況進一步減速。',
      'en-US':
        'When fog makes it hard to see ahead, a driver who is within the speed limit does not have to slow down further to suit the conditions.',
      'vi-VN':
        'Khi sương mù làm khó nhìn phía trước, người lái đã đi trong giới hạn tốc độ thì không cần giảm tốc thêm cho phù hợp với tình hình.',
      'ko-KR': '안개로 앞이 잘 보이지 않을 때, 최고 속도를 지키고 있으면 상황에 따라 속도를 더 줄일 필요는 없다.',
      'ne-NP': 'कुहिरोले अगाडि देख्न गाह्रो हुँदा, गति सीमाभित्रै भएमा अवस्थाअनुसार गति अझ घटाउनु पर्दैन।',
    },
    explanation: {
      'ja-JP':
        '最高速度は上限であり、その速度なら安全という意味ではありません。天候、見通し、道路や交通の状況に合った速度で走ります。',
      'zh-CN': '最高限速只是上限，并不表示以该速度行驶就安全。应根据天气、视野、道路和交通状况选择车速。',
      'zh-TW': '最高速限只是上限，並不表示以該速度行駛就安全。應依天候、視野、道路和交通狀況選擇車速。',
      'en-US':
        'The speed limit is a maximum, not a promise of safety. Choose a speed that suits the weather, visibility, road and traffic.',
      'vi-VN':
        'Tốc độ tối đa chỉ là giới hạn trên, không có nghĩa là an toàn. Hãy đi với tốc độ phù hợp với thời tiết, tầm nhìn, đường sá và giao thông.',
      'ko-KR':
        '최고 속도는 상한일 뿐 그 속도면 안전하다는 뜻이 아닙니다. 날씨, 시야, 도로와 교통 상황에 맞는 속도로 달립니다.',
      'ne-NP': 'गति सीमा माथिल्लो हद मात्र हो, सुरक्षाको ग्यारेन्टी होइन। मौसम, देखिने दूरी, सडक र ट्राफिकअनुसारको गतिमा चलाउनुपर्छ।',
    },
  },
  {
    id: 'd05',
    section: '第5章 第5节',
    truth: {
      'ja-JP': '交差点（環状交差点を除く）で右左折するときの合図は、交差点の30メートル手前の地点で出し始める。',
      'zh-CN': '在交叉路口（环岛除外）左右转弯时，应在路口前30米处开始打转向灯。',
      'zh-TW': '在交岔路口（圓環除外）左右轉彎時，應在路口前30公尺處開始打方向燈。',
      'en-US':
        'To turn left or right at an intersection (other than a roundabout), you start signaling 30 meters before the intersection.',
      'vi-VN':
        'Khi rẽ trái hoặc rẽ phải tại giao lộ (trừ vòng xuyến), bắt đầu bật xi-nhan tại điểm cách giao lộ 30 mét.',
      'ko-KR': '교차로(회전교차로 제외)에서 좌우회전할 때 방향지시등은 교차로 30미터 앞 지점에서 켜기 시작한다.',
      'ne-NP': 'चोकमा (गोलचक्करबाहेक) दायाँ वा बायाँ मोड्दा, चोकभन्दा 30 मिटर अघिबाट साइडलाइट बाल्न सुरु गर्नुपर्छ।',
    },
    misreading: {
      'ja-JP': '交差点（環状交差点を除く）で右左折するときの合図は、交差点の5メートル手前の地点で出し始める。',
      'zh-CN': '在交叉路口（环岛除外）左右转弯时，应在路口前5米处开始打转向灯。',
      'zh-TW': '在交岔路口（圓環除外）左右轉彎時，應在路口前5公尺處開始打方向燈。',
      'en-US':
        'To turn left or right at an intersection (other than a roundabout), you start signaling 5 meters before the intersection.',
      'vi-VN':
        'Khi rẽ trái hoặc rẽ phải tại giao lộ (trừ vòng xuyến), bắt đầu bật xi-nhan tại điểm cách giao lộ 5 mét.',
      'ko-KR': '교차로(회전교차로 제외)에서 좌우회전할 때 방향지시등은 교차로 5미터 앞 지점에서 켜기 시작한다.',
      'ne-NP': 'चोकमा (गोलचक्करबाहेक) दायाँ वा बायाँ मोड्दा, चोकभन्दा 5 मिटर अघिबाट साइडलाइट बाल्न सुरु गर्नुपर्छ।',
    },
    explanation: {
      'ja-JP': '右左折の合図は、交差点の30メートル手前で出し、曲がり終わるまで続けます。5メートル手前では遅すぎます。',
      'zh-CN': '转弯时应在路口前30米处打转向灯，并持续到转弯结束。到路口前5米才打就太晚了。',
      'zh-TW': '轉彎時應在路口前30公尺處打方向燈，並持續到轉彎結束。到路口前5公尺才打就太晚了。',
      'en-US':
        'Signal 30 meters before the intersection and keep signaling until the turn is complete. At 5 meters it is too late.',
      'vi-VN': 'Bật xi-nhan cách giao lộ 30 mét và giữ đến khi rẽ xong. Cách 5 mét mới bật là quá muộn.',
      'ko-KR': '방향지시등은 교차로 30미터 앞에서 켜고 회전을 마칠 때까지 유지합니다. 5미터 앞에서는 너무 늦습니다.',
      'ne-NP': 'चोकभन्दा 30 मिटर अघि साइडलाइट बालेर मोडिसक्दासम्म बालिराख्नुपर्छ। 5 मिटर अघि बाल्दा धेरै ढिलो हुन्छ।',
    },
  },
  {
    id: 'd06',
    section: '第5章 第5节',
    truth: {
      'ja-JP': '車線を変えるときの合図は、進路を変え始める約3秒前に出す。',
      'zh-CN': '变更车道时，应在开始变道前约3秒打转向灯。',
      'zh-TW': '變換車道時，應在開始變換前約3秒打方向燈。',
      'en-US': 'To change lanes, you start signaling about 3 seconds before you begin to move over.',
      'vi-VN': 'Khi chuyển làn, bắt đầu bật xi-nhan khoảng 3 giây trước khi xe bắt đầu chuyển hướng.',
      'ko-KR': '차로를 바꿀 때 방향지시등은 진로를 바꾸기 시작하기 약 3초 전에 켠다.',
      'ne-NP': 'लेन बदल्दा, लेन बदल्न सुरु गर्नुभन्दा करिब 3 सेकेन्ड अघि साइडलाइट बाल्नुपर्छ।',
    },
    misreading: {
      'ja-JP': '車線を変えるときの合図は、進路を変え始めるのと同時に出す。',
      'zh-CN': '变更车道时，应在开始变道的同时打转向灯。',
      'zh-TW': '變換車道時，應在開始變換的同時打方向燈。',
      'en-US': 'To change lanes, you start signaling at the same moment as you begin to move over.',
      'vi-VN': 'Khi chuyển làn, bắt đầu bật xi-nhan cùng lúc với khi xe bắt đầu chuyển hướng.',
      'ko-KR': '차로를 바꿀 때 방향지시등은 진로를 바꾸기 시작하는 것과 동시에 켠다.',
      'ne-NP': 'लेन बदल्दा, लेन बदल्न सुरु गरेकै क्षणमा साइडलाइट बाल्नुपर्छ।',
    },
    explanation: {
      'ja-JP':
        '安全を確かめてから、進路を変える約3秒前に合図を出します。動き出すのと同時では、周りの車が備えられません。',
      'zh-CN': '确认安全后，在变道前约3秒打转向灯。变道的同时才打，周围车辆来不及应对。',
      'zh-TW': '確認安全後，在變換車道前約3秒打方向燈。變換的同時才打，周圍車輛來不及應對。',
      'en-US':
        'Check that it is safe, then signal about 3 seconds before moving over. A signal given as you move leaves others no time to react.',
      'vi-VN':
        'Kiểm tra an toàn rồi bật xi-nhan khoảng 3 giây trước khi chuyển làn. Bật cùng lúc với khi chuyển thì xe xung quanh không kịp ứng phó.',
      'ko-KR':
        '안전을 확인한 뒤 진로를 바꾸기 약 3초 전에 방향지시등을 켭니다. 움직이는 것과 동시에 켜면 주변 차가 대비할 수 없습니다.',
      'ne-NP':
        'सुरक्षित छ कि छैन हेरेर लेन बदल्नुभन्दा करिब 3 सेकेन्ड अघि साइडलाइट बाल्नुपर्छ। बदल्दै गर्दा मात्र बाले अरू गाडीले तयारी गर्न पाउँदैनन्।',
    },
  },
  {
    id: 'd07',
    section: '第5章 第7节',
    truth: {
      'ja-JP':
        '標識や標示による指定がない交差点を左折するときは、あらかじめできるだけ道路の左端に寄り、徐行して曲がる。',
      'zh-CN': '在没有标志或标线另行指定的交叉路口左转时，应提前尽量靠近道路左侧边缘，徐行转弯。',
      'zh-TW': '在沒有標誌或標線另行指定的交岔路口左轉時，應提前盡量靠近道路左側邊緣，徐行轉彎。',
      'en-US':
        'To turn left at an intersection where no sign or marking says otherwise, you first move as close as you can to the left edge of the road and turn at a crawl.',
      'vi-VN':
        'Khi rẽ trái tại giao lộ không có biển báo hay vạch kẻ chỉ định khác, phải đi sát mép trái đường hết mức từ trước và rẽ thật chậm.',
      'ko-KR':
        '표지나 노면 표시로 따로 지정되지 않은 교차로에서 좌회전할 때는 미리 도로의 왼쪽 가장자리에 최대한 붙어 서행하며 돈다.',
      'ne-NP':
        'चिन्ह वा सडकको रेखाले अन्यथा नतोकेको चोकमा बायाँ मोड्दा, पहिले नै सकेसम्म सडकको बायाँ किनारातिर गएर अति बिस्तारै मोड्नुपर्छ।',
    },
    misreading: {
      'ja-JP':
        '標識や標示による指定がない交差点を左折するときは、あらかじめできるだけ道路の中央に寄り、徐行して曲がる。',
      'zh-CN': '在没有标志或标线另行指定的交叉路口左转时，应提前尽量靠近道路中央，徐行转弯。',
      'zh-TW': '在沒有標誌或標線另行指定的交岔路口左轉時，應提前盡量靠近道路中央，徐行轉彎。',
      'en-US':
        'To turn left at an intersection where no sign or marking says otherwise, you first move as close as you can to the center of the road and turn at a crawl.',
      'vi-VN':
        'Khi rẽ trái tại giao lộ không có biển báo hay vạch kẻ chỉ định khác, phải đi sát tim đường hết mức từ trước và rẽ thật chậm.',
      'ko-KR':
        '표지나 노면 표시로 따로 지정되지 않은 교차로에서 좌회전할 때는 미리 도로의 중앙에 최대한 붙어 서행하며 돈다.',
      'ne-NP': 'चिन्ह वा सडकको रेखाले अन्यथा नतोकेको चोकमा बायाँ मोड्दा, पहिले नै सकेसम्म सडकको बीचतिर गएर अति बिस्तारै मोड्नुपर्छ।',
    },
    explanation: {
      'ja-JP':
        '左折では、あらかじめ左端に寄り、交差点の側端に沿って徐行します。左側を空けると、自転車や二輪車を巻き込むおそれがあります。',
      'zh-CN': '左转时应提前靠近左侧边缘，沿路口的边缘徐行。左侧留出空隙，可能会卷入自行车或摩托车。',
      'zh-TW': '左轉時應提前靠近左側邊緣，沿路口的邊緣徐行。左側留出空隙，可能會捲入自行車或機車。',
      'en-US':
        'Before a left turn, move to the left edge, then follow the corner at a crawl. A gap on your left can trap a bicycle or motorcycle.',
      'vi-VN':
        'Khi rẽ trái, đi sát mép trái từ trước rồi đi thật chậm dọc theo mép giao lộ. Để trống bên trái có thể cuốn xe đạp hoặc xe máy vào.',
      'ko-KR':
        '좌회전은 미리 왼쪽 가장자리에 붙어 교차로 가장자리를 따라 서행합니다. 왼쪽을 비워 두면 자전거나 이륜차가 말려들 수 있습니다.',
      'ne-NP':
        'बायाँ मोड्दा पहिले नै बायाँ किनारामा गएर चोकको छेउ हुँदै अति बिस्तारै चलाउनुपर्छ। बायाँ खाली छोडे साइकल वा मोटरसाइकल च्यापिन सक्छ।',
    },
  },
  {
    id: 'd08',
    section: '第5章 第7节',
    truth: {
      'ja-JP': '双方の信号が青の交差点で右折する車は、先に交差点に入っていても、対向の直進車に道を譲る。',
      'zh-CN': '在双方都是绿灯的交叉路口，右转车辆即使先进入路口，也应让对向直行车先行。',
      'zh-TW': '在雙方都是綠燈的交岔路口，右轉車輛即使先進入路口，也應讓對向直行車先行。',
      'en-US':
        'Where both directions have a green light, a vehicle turning right that entered the intersection first still yields to oncoming vehicles going straight.',
      'vi-VN':
        'Tại giao lộ mà cả hai chiều đều đèn xanh, xe rẽ phải đã vào giao lộ trước vẫn phải nhường xe ngược chiều đi thẳng.',
      'ko-KR': '양쪽 신호가 모두 녹색인 교차로에서 우회전하는 차는 교차로에 먼저 들어갔어도 맞은편 직진 차에 양보한다.',
      'ne-NP':
        'दुवैतर्फ हरियो बत्ती भएको चोकमा दायाँ मोड्ने गाडी चोकमा पहिले पसेको भए पनि उसले सामुन्नेबाट सीधा आउने गाडीलाई बाटो दिनुपर्छ।',
    },
    misreading: {
      'ja-JP': '双方の信号が青の交差点で右折する車は、先に交差点に入っていれば、対向の直進車より優先する。',
      'zh-CN': '在双方都是绿灯的交叉路口，右转车辆只要先进入路口，就比对向直行车优先。',
      'zh-TW': '在雙方都是綠燈的交岔路口，右轉車輛只要先進入路口，就比對向直行車優先。',
      'en-US':
        'Where both directions have a green light, a vehicle turning right that entered the intersection first has priority over oncoming vehicles going straight.',
      'vi-VN':
        'Tại giao lộ mà cả hai chiều đều đèn xanh, xe rẽ phải đã vào giao lộ trước thì được ưu tiên hơn xe ngược chiều đi thẳng.',
      'ko-KR':
        '양쪽 신호가 모두 녹색인 교차로에서 우회전하는 차는 교차로에 먼저 들어갔으면 맞은편 직진 차보다 우선한다.',
      'ne-NP':
        'दुवैतर्फ हरियो बत्ती भएको चोकमा दायाँ मोड्ने गाडी चोकमा पहिले पसेको छ भने उसले सामुन्नेबाट सीधा आउने गाडीभन्दा प्राथमिकता पाउँछ।',
    },
    explanation: {
      'ja-JP': '右折する車は、先に交差点に入っていても、対向の直進車や左折車の進行を妨げてはいけません。',
      'zh-CN': '右转车辆即使先进入路口，也不得妨碍对向直行或左转的车辆。',
      'zh-TW': '右轉車輛即使先進入路口，也不得妨礙對向直行或左轉的車輛。',
      'en-US':
        'A vehicle turning right must not obstruct oncoming vehicles that go straight or turn left, even if it entered the intersection first.',
      'vi-VN': 'Dù vào giao lộ trước, xe rẽ phải không được cản trở xe ngược chiều đi thẳng hoặc rẽ trái.',
      'ko-KR':
        '우회전하는 차는 교차로에 먼저 들어갔더라도 맞은편에서 직진하거나 좌회전하는 차의 진행을 방해하면 안 됩니다.',
      'ne-NP': 'दायाँ मोड्ने गाडी चोकमा पहिले पसेको भए पनि सामुन्नेबाट सीधा आउने वा बायाँ मोड्ने गाडीलाई अवरोध गर्नु हुँदैन।',
    },
  },
  {
    id: 'd09',
    section: '第5章 第7节',
    truth: {
      'ja-JP':
        '信号機のない交差点で、脇道から優先道路に入るときは、徐行して、優先道路を左右どちらから来る車にも道を譲る。',
      'zh-CN': '在没有信号灯的交叉路口，从支路驶入优先道路时，应徐行，并让优先道路上左右两侧的来车先行。',
      'zh-TW': '在沒有號誌燈的交岔路口，從支道駛入優先道路時，應徐行，並讓優先道路上左右兩側的來車先行。',
      'en-US':
        'Entering a priority road from a side road at an intersection without traffic lights, you slow to a crawl and yield to vehicles coming from both the left and the right.',
      'vi-VN':
        'Tại giao lộ không có đèn tín hiệu, khi từ đường nhánh vào đường ưu tiên, phải đi thật chậm và nhường xe đến từ cả bên trái lẫn bên phải.',
      'ko-KR':
        '신호등이 없는 교차로에서 옆길로부터 우선도로에 들어갈 때는 서행하며, 우선도로의 좌우 어느 쪽에서 오는 차에도 양보한다.',
      'ne-NP':
        'ट्राफिक बत्ती नभएको चोकमा सहायक सडकबाट प्राथमिकता सडकमा पस्दा, अति बिस्तारै चलाएर दायाँ र बायाँ दुवैतिरबाट आउने गाडीलाई बाटो दिनुपर्छ।',
    },
    misreading: {
      'ja-JP':
        '信号機のない交差点で、脇道から優先道路に入るときは、徐行して、優先道路を左から来る車にだけ道を譲ればよい。',
      'zh-CN': '在没有信号灯的交叉路口，从支路驶入优先道路时，应徐行，并只需让优先道路上左侧的来车先行。',
      'zh-TW': '在沒有號誌燈的交岔路口，從支道駛入優先道路時，應徐行，並只需讓優先道路上左側的來車先行。',
      'en-US':
        'Entering a priority road from a side road at an intersection without traffic lights, you slow to a crawl and yield to vehicles coming from the left but not the right.',
      'vi-VN':
        'Tại giao lộ không có đèn tín hiệu, khi từ đường nhánh vào đường ưu tiên, phải đi thật chậm và chỉ cần nhường xe đến từ phía bên trái.',
      'ko-KR':
        '신호등이 없는 교차로에서 옆길로부터 우선도로에 들어갈 때는 서행하며, 우선도로의 왼쪽에서 오는 차에만 양보하면 된다.',
      'ne-NP':
        'ट्राफिक बत्ती नभएको चोकमा सहायक सडकबाट प्राथमिकता सडकमा पस्दा, अति बिस्तारै चलाएर बायाँबाट आउने गाडीलाई मात्र बाटो दिए पुग्छ।',
    },
    explanation: {
      'ja-JP': '優先道路や明らかに幅の広い道路に入るときは徐行し、左右どちらから来る車の進行も妨げてはいけません。',
      'zh-CN': '驶入优先道路或明显更宽的道路时应徐行，不得妨碍左右任何一侧的来车。',
      'zh-TW': '駛入優先道路或明顯較寬的道路時應徐行，不得妨礙左右任何一側的來車。',
      'en-US':
        'When entering a priority road or a clearly wider road, slow to a crawl and do not obstruct vehicles from either side.',
      'vi-VN':
        'Khi vào đường ưu tiên hoặc đường rộng hơn rõ rệt, phải đi thật chậm và không cản trở xe đến từ bất kỳ bên nào.',
      'ko-KR':
        '우선도로나 폭이 명백히 넓은 도로에 들어갈 때는 서행하고, 좌우 어느 쪽에서 오는 차의 진행도 방해하면 안 됩니다.',
      'ne-NP':
        'प्राथमिकता सडक वा स्पष्ट रूपमा चौडा सडकमा पस्दा अति बिस्तारै चलाउनुपर्छ र कुनै पनि तर्फबाट आउने गाडीलाई अवरोध गर्नु हुँदैन।',
    },
  },
  {
    id: 'd10',
    section: '第5章 第6节',
    truth: {
      'ja-JP':
        '信号機のない横断歩道とその手前30メートル以内では、走行中の自動車の追越しも、進路を変えない追抜きも禁止されている。',
      'zh-CN': '在没有信号灯的人行横道及其前方（驶近一侧）30米以内，禁止变道超车，也禁止不变道超越行驶中的汽车。',
      'zh-TW':
        '在沒有號誌燈的行人穿越道及其前方（駛近一側）30公尺以內，禁止變換車道超車，也禁止不變換車道超越行駛中的汽車。',
      'en-US':
        'On a crosswalk without traffic lights and within 30 meters before it, overtaking a moving car is prohibited, and passing it without changing lanes is prohibited too.',
      'vi-VN':
        'Tại vạch sang đường không có đèn tín hiệu và trong vòng 30 mét trước đó, cấm chuyển làn để vượt ô tô đang chạy, và cũng cấm chạy lên trước xe đó mà không đổi làn.',
      'ko-KR':
        '신호등이 없는 횡단보도와 그 앞 30미터 이내에서는 주행 중인 자동차를 앞지르기하는 것도, 진로를 바꾸지 않고 앞서 나가는 것도 금지된다.',
      'ne-NP':
        'ट्राफिक बत्ती नभएको जेब्रा क्रसिङ र त्यसअघिको 30 मिटरभित्र गुडिरहेको कारलाई ओभरटेक गर्न निषेध छ, र लेन नबदली उछिन्न पनि निषेध छ।',
    },
    misreading: {
      'ja-JP':
        '信号機のない横断歩道とその手前30メートル以内では、走行中の自動車の追越しは禁止されているが、進路を変えない追抜きはできる。',
      'zh-CN': '在没有信号灯的人行横道及其前方（驶近一侧）30米以内，禁止变道超车，但可以不变道超越行驶中的汽车。',
      'zh-TW':
        '在沒有號誌燈的行人穿越道及其前方（駛近一側）30公尺以內，禁止變換車道超車，但可以不變換車道超越行駛中的汽車。',
      'en-US':
        'On a crosswalk without traffic lights and within 30 meters before it, overtaking a moving car is prohibited, but passing it without changing lanes is allowed.',
      'vi-VN':
        'Tại vạch sang đường không có đèn tín hiệu và trong vòng 30 mét trước đó, cấm chuyển làn để vượt ô tô đang chạy, nhưng được phép chạy lên trước xe đó mà không đổi làn.',
      'ko-KR':
        '신호등이 없는 횡단보도와 그 앞 30미터 이내에서는 주행 중인 자동차를 앞지르기하는 것은 금지되지만, 진로를 바꾸지 않고 앞서 나가는 것은 허용된다.',
      'ne-NP':
        'ट्राफिक बत्ती नभएको जेब्रा क्रसिङ र त्यसअघिको 30 मिटरभित्र गुडिरहेको कारलाई ओभरटेक गर्न निषेध छ, तर लेन नबदली उछिन्न भने पाइन्छ।',
    },
    explanation: {
      'ja-JP':
        '信号機のない横断歩道とその手前30メートル以内では、追越しも追抜きも禁止です。前の車の陰に歩行者がいるかもしれません。',
      'zh-CN': '在没有信号灯的人行横道及驶近一侧的30米以内，超车和不变道超越都被禁止。前车可能挡住了行人。',
      'zh-TW': '在沒有號誌燈的行人穿越道及駛近一側的30公尺以內，超車和不變換車道超越都被禁止。前車可能擋住了行人。',
      'en-US':
        'Both overtaking and passing without changing lanes are prohibited on such a crosswalk and within 30 meters before it. The car ahead may hide a pedestrian.',
      'vi-VN':
        'Tại vạch sang đường không có đèn và trong vòng 30 mét trước đó, cấm cả vượt xe lẫn chạy lên trước mà không đổi làn. Xe phía trước có thể che khuất người đi bộ.',
      'ko-KR':
        '신호등이 없는 횡단보도와 그 앞 30미터 이내에서는 앞지르기도, 진로를 바꾸지 않고 앞서 나가기도 금지입니다. 앞차에 가려진 보행자가 있을 수 있습니다.',
      'ne-NP':
        'यस्तो जेब्रा क्रसिङ र त्यसअघिको 30 मिटरभित्र ओभरटेक गर्न र लेन नबदली उछिन्न दुवै निषेध छ। अगाडिको गाडीले पैदलयात्री छेकेको हुन सक्छ।',
    },
  },
  {
    id: 'd11',
    section: '第5章 第6节',
    truth: {
      'ja-JP': '前の自動車を追い越すときは、その車が右折のため道路の中央や右端に寄っている場合を除き、その右側を通る。',
      'zh-CN': '超越前方汽车时，除该车为右转而靠近道路中央或右侧边缘的情况外，应从其右侧超车。',
      'zh-TW': '超越前方汽車時，除該車為右轉而靠近道路中央或右側邊緣的情況外，應從其右側超車。',
      'en-US':
        'Unless the car ahead has moved to the center or right edge of the road to turn right, you overtake it on its right.',
      'vi-VN':
        'Trừ khi ô tô phía trước đã đi sát tim đường hoặc mép phải để rẽ phải, bạn phải vượt ở phía bên phải của xe đó.',
      'ko-KR':
        '앞의 자동차를 앞지르기할 때는 그 차가 우회전하려고 도로 중앙이나 오른쪽 가장자리에 붙어 있는 경우를 제외하고, 그 오른쪽으로 지나간다.',
      'ne-NP': 'अगाडिको कार दायाँ मोड्न सडकको बीच वा दायाँ किनारामा गएको अवस्थाबाहेक, त्यसलाई दायाँबाट ओभरटेक गर्नुपर्छ।',
    },
    misreading: {
      'ja-JP': '前の自動車を追い越すときは、その車が右折のため道路の中央や右端に寄っている場合を除き、その左側を通る。',
      'zh-CN': '超越前方汽车时，除该车为右转而靠近道路中央或右侧边缘的情况外，应从其左侧超车。',
      'zh-TW': '超越前方汽車時，除該車為右轉而靠近道路中央或右側邊緣的情況外，應從其左側超車。',
      'en-US':
        'Unless the car ahead has moved to the center or right edge of the road to turn right, you overtake it on its left.',
      'vi-VN':
        'Trừ khi ô tô phía trước đã đi sát tim đường hoặc mép phải để rẽ phải, bạn phải vượt ở phía bên trái của xe đó.',
      'ko-KR':
        '앞의 자동차를 앞지르기할 때는 그 차가 우회전하려고 도로 중앙이나 오른쪽 가장자리에 붙어 있는 경우를 제외하고, 그 왼쪽으로 지나간다.',
      'ne-NP': 'अगाडिको कार दायाँ मोड्न सडकको बीच वा दायाँ किनारामा गएको अवस्थाबाहेक, त्यसलाई बायाँबाट ओभरटेक गर्नुपर्छ।',
    },
    explanation: {
      'ja-JP':
        '追越しは、前の車の右側を通るのが原則です。前の車が右折のため中央（一方通行では右端）に寄っているときは、左側を通ります。',
      'zh-CN': '超车原则上从前车右侧进行。前车为右转而靠近中央（单行道为右侧边缘）时，则从左侧通过。',
      'zh-TW': '超車原則上從前車右側進行。前車為右轉而靠近中央（單行道為右側邊緣）時，則從左側通過。',
      'en-US':
        'As a rule, overtake on the right. Go by on the left when the car ahead has moved to the center (on a one-way road, the right edge) to turn right.',
      'vi-VN':
        'Về nguyên tắc, vượt ở bên phải xe trước. Khi xe trước đã đi sát tim đường (đường một chiều là mép phải) để rẽ phải thì vượt bên trái.',
      'ko-KR':
        '앞지르기는 앞차의 오른쪽으로 하는 것이 원칙입니다. 앞차가 우회전하려고 중앙(일방통행에서는 오른쪽 가장자리)에 붙어 있으면 왼쪽으로 지나갑니다.',
      'ne-NP':
        'ओभरटेक सामान्यतया दायाँबाट गर्नुपर्छ। अगाडिको गाडी दायाँ मोड्न बीचमा (एकतर्फी सडकमा दायाँ किनारामा) गएको छ भने बायाँबाट जानुपर्छ।',
    },
  },
  {
    id: 'd12',
    section: '第5章 第8节',
    truth: {
      'ja-JP':
        '標識で認められた場所を除き、交差点とその端から5メートル以内では、乗用車の駐車も、人を降ろすための停車も禁止されている。',
      'zh-CN': '除标志允许的地点外，在交叉路口及距其边缘5米以内，禁止停放小客车，也禁止为让人下车而临时停车。',
      'zh-TW': '除標誌允許的地點外，在交岔路口及距其邊緣5公尺以內，禁止停放小客車，也禁止為讓人下車而臨時停車。',
      'en-US':
        'Unless a sign permits it, parking a private car in an intersection or within 5 meters of its edge is prohibited, and stopping briefly there to drop someone off is prohibited too.',
      'vi-VN':
        'Trừ nơi có biển cho phép, tại giao lộ và trong vòng 5 mét từ mép giao lộ, cấm đỗ ô tô con, và cũng cấm dừng xe để cho người xuống.',
      'ko-KR':
        '표지로 허용된 곳을 제외하고, 교차로와 그 가장자리에서 5미터 이내에서는 승용차의 주차도, 사람을 내려 주기 위한 정차도 금지된다.',
      'ne-NP':
        'चिन्हले अनुमति दिएको ठाउँबाहेक, चोक र त्यसको किनाराबाट 5 मिटरभित्र निजी कार पार्क गर्न निषेध छ, र मान्छे ओराल्न छोटो समय रोक्न पनि निषेध छ।',
    },
    misreading: {
      'ja-JP':
        '標識で認められた場所を除き、交差点とその端から5メートル以内では、乗用車の駐車は禁止されているが、人を降ろすための停車はできる。',
      'zh-CN': '除标志允许的地点外，在交叉路口及距其边缘5米以内，禁止停放小客车，但可以为让人下车而临时停车。',
      'zh-TW': '除標誌允許的地點外，在交岔路口及距其邊緣5公尺以內，禁止停放小客車，但可以為讓人下車而臨時停車。',
      'en-US':
        'Unless a sign permits it, parking a private car in an intersection or within 5 meters of its edge is prohibited, but stopping briefly there to drop someone off is allowed.',
      'vi-VN':
        'Trừ nơi có biển cho phép, tại giao lộ và trong vòng 5 mét từ mép giao lộ, cấm đỗ ô tô con, nhưng được phép dừng xe để cho người xuống.',
      'ko-KR':
        '표지로 허용된 곳을 제외하고, 교차로와 그 가장자리에서 5미터 이내에서는 승용차의 주차는 금지되지만, 사람을 내려 주기 위한 정차는 할 수 있다.',
      'ne-NP':
        'चिन्हले अनुमति दिएको ठाउँबाहेक, चोक र त्यसको किनाराबाट 5 मिटरभित्र निजी कार पार्क गर्न निषेध छ, तर मान्छे ओराल्न छोटो समय रोक्न भने पाइन्छ।',
    },
    explanation: {
      'ja-JP': '交差点とその端から5メートル以内は、駐車も停車も禁止です。人の乗り降りのための短い停車もできません。',
      'zh-CN': '交叉路口及距其边缘5米以内，禁止停放和临时停车。为上下人而短暂停车也不可以。',
      'zh-TW': '交岔路口及距其邊緣5公尺以內，禁止停放和臨時停車。為上下人而短暫停車也不可以。',
      'en-US':
        'Both parking and stopping briefly are prohibited in an intersection and within 5 meters of its edge. That includes letting people in or out.',
      'vi-VN':
        'Tại giao lộ và trong vòng 5 mét từ mép giao lộ, cấm cả đỗ xe lẫn dừng xe. Dừng xe chốc lát cho người lên xuống cũng không được.',
      'ko-KR':
        '교차로와 그 가장자리에서 5미터 이내는 주차도 정차도 금지입니다. 사람이 타고 내리기 위한 짧은 정차도 할 수 없습니다.',
      'ne-NP':
        'चोक र त्यसको किनाराबाट 5 मिटरभित्र पार्क गर्न र छोटो समय रोक्न दुवै निषेध छ। मान्छे चढाउन वा ओराल्न पनि रोक्न पाइँदैन।',
    },
  },
  {
    id: 'd13',
    section: '第5章 第8节',
    truth: {
      'ja-JP':
        '標識で認められた場所を除き、横断歩道の手前5メートル以内は駐車も停車も禁止で、横断歩道を過ぎた先の5メートル以内も同じである。',
      'zh-CN': '除标志允许的地点外，到达人行横道之前的5米以内禁止停放和临时停车，驶过人行横道之后的5米以内同样禁止。',
      'zh-TW':
        '除標誌允許的地點外，到達行人穿越道之前的5公尺以內禁止停放和臨時停車，駛過穿越道之後的5公尺以內同樣禁止。',
      'en-US':
        'Unless a sign permits it, parking and stopping briefly at the roadside are prohibited within 5 meters before a crosswalk, and also within 5 meters after it.',
      'vi-VN':
        'Trừ nơi có biển cho phép, cấm đỗ xe và dừng xe bên đường trong vòng 5 mét trước vạch sang đường, và cũng cấm trong vòng 5 mét sau vạch.',
      'ko-KR':
        '표지로 허용된 곳을 제외하고, 횡단보도에 이르기 전 5미터 이내는 주차와 정차가 금지되며, 횡단보도를 지난 뒤 5미터 이내도 마찬가지다.',
      'ne-NP':
        'चिन्हले अनुमति दिएको ठाउँबाहेक, जेब्रा क्रसिङ पुग्नुअघिको 5 मिटरभित्र पार्क गर्न र छेउ लगाएर छोटो समय रोक्न निषेध छ, र क्रसिङ कटेपछिको 5 मिटरभित्र पनि निषेध छ।',
    },
    misreading: {
      'ja-JP':
        '標識で認められた場所を除き、横断歩道の手前5メートル以内は駐車も停車も禁止だが、横断歩道を過ぎた先なら5メートル以内でもできる。',
      'zh-CN': '除标志允许的地点外，到达人行横道之前的5米以内禁止停放和临时停车，驶过人行横道之后的5米以内则不禁止。',
      'zh-TW':
        '除標誌允許的地點外，到達行人穿越道之前的5公尺以內禁止停放和臨時停車，駛過穿越道之後的5公尺以內則不禁止。',
      'en-US':
        'Unless a sign permits it, parking and stopping briefly at the roadside are prohibited within 5 meters before a crosswalk, but allowed within 5 meters after it.',
      'vi-VN':
        'Trừ nơi có biển cho phép, cấm đỗ xe và dừng xe bên đường trong vòng 5 mét trước vạch sang đường, nhưng được phép trong vòng 5 mét sau vạch.',
      'ko-KR':
        '표지로 허용된 곳을 제외하고, 횡단보도에 이르기 전 5미터 이내는 주차와 정차가 금지되지만, 횡단보도를 지난 뒤라면 5미터 이내라도 할 수 있다.',
      'ne-NP':
        'चिन्हले अनुमति दिएको ठाउँबाहेक, जेब्रा क्रसिङ पुग्नुअघिको 5 मिटरभित्र पार्क गर्न र छेउ लगाएर छोटो समय रोक्न निषेध छ, तर क्रसिङ कटेपछिको 5 मिटरभित्र भने पाइन्छ।',
    },
    explanation: {
      'ja-JP':
        '横断歩道とその前後5メートル以内は、駐車も停車も禁止です。手前でも先でも、止めた車が歩行者を隠してしまいます。',
      'zh-CN': '人行横道及其前后5米以内，禁止停放和临时停车。无论在哪一侧，停着的车都会挡住行人。',
      'zh-TW': '行人穿越道及其前後5公尺以內，禁止停放和臨時停車。無論在哪一側，停著的車都會擋住行人。',
      'en-US':
        'Parking and stopping briefly are prohibited on a crosswalk and within 5 meters before and after it. On either side, a standing car hides pedestrians.',
      'vi-VN':
        'Cấm đỗ xe và dừng xe trên vạch sang đường và trong vòng 5 mét trước và sau vạch. Ở phía nào thì xe đứng đó cũng che khuất người đi bộ.',
      'ko-KR': '횡단보도와 그 앞뒤 5미터 이내는 주차도 정차도 금지입니다. 어느 쪽이든 세워 둔 차가 보행자를 가립니다.',
      'ne-NP':
        'जेब्रा क्रसिङ र त्यसको अघिपछि 5 मिटरभित्र पार्क गर्न र छोटो समय रोक्न निषेध छ। जुनसुकै तर्फ रोकेको गाडीले पैदलयात्रीलाई छेक्छ।',
    },
  },
  {
    id: 'd14',
    section: '第5章 第8节',
    truth: {
      'ja-JP':
        '警察の許可がある場合を除き、車庫の出入口から3メートル以内の道路には、自宅の車庫であっても駐車できない。',
      'zh-CN': '除获得警察许可外，距车库出入口3米以内的道路上，即使是自家车库也不能停放车辆。',
      'zh-TW': '除獲得警察許可外，距車庫出入口3公尺以內的道路上，即使是自家車庫也不能停放車輛。',
      'en-US':
        'Without a police permit, parking on the road within 3 meters of a garage entrance is prohibited even if the garage is your own.',
      'vi-VN':
        'Khi không có giấy phép của cảnh sát, đỗ xe trên đường trong vòng 3 mét từ lối ra vào ga-ra là bị cấm, kể cả khi đó là ga-ra nhà mình.',
      'ko-KR':
        '경찰의 허가가 있는 경우를 제외하고, 차고 출입구에서 3미터 이내의 도로에는 자기 집 차고라도 주차할 수 없다.',
      'ne-NP': 'प्रहरीको अनुमति नभएमा, ग्यारेजको प्रवेशद्वारबाट 3 मिटरभित्रको सडकमा, आफ्नै घरको ग्यारेज भए पनि पार्क गर्न पाइँदैन।',
    },
    misreading: {
      'ja-JP': '警察の許可がある場合を除き、車庫の出入口から3メートル以内の道路には、自宅の車庫であれば駐車できる。',
      'zh-CN': '除获得警察许可外，距车库出入口3米以内的道路上，如果是自家车库则可以停放车辆。',
      'zh-TW': '除獲得警察許可外，距車庫出入口3公尺以內的道路上，如果是自家車庫則可以停放車輛。',
      'en-US':
        'Without a police permit, parking on the road within 3 meters of a garage entrance is allowed as long as the garage is your own.',
      'vi-VN':
        'Khi không có giấy phép của cảnh sát, đỗ xe trên đường trong vòng 3 mét từ lối ra vào ga-ra là được phép, miễn đó là ga-ra nhà mình.',
      'ko-KR':
        '경찰의 허가가 있는 경우를 제외하고, 차고 출입구에서 3미터 이내의 도로에는 자기 집 차고라면 주차할 수 있다.',
      'ne-NP': 'प्रहरीको अनुमति नभएमा, ग्यारेजको प्रवेशद्वारबाट 3 मिटरभित्रको सडकमा, आफ्नै घरको ग्यारेज हो भने पार्क गर्न पाइन्छ।',
    },
    explanation: {
      'ja-JP':
        '車庫や駐車場などの自動車用の出入口から3メートル以内は、駐車禁止です。自宅の車庫の前も例外ではありません。',
      'zh-CN': '距车库、停车场等汽车出入口3米以内禁止停放。自家车库门前也不例外。',
      'zh-TW': '距車庫、停車場等汽車出入口3公尺以內禁止停放。自家車庫門前也不例外。',
      'en-US':
        'Parking is prohibited within 3 meters of a vehicle entrance, such as that of a garage or parking lot. Your own garage is no exception.',
      'vi-VN':
        'Cấm đỗ xe trong vòng 3 mét từ lối ra vào dành cho ô tô, như của ga-ra hay bãi đỗ. Ga-ra nhà mình cũng không phải ngoại lệ.',
      'ko-KR': '차고나 주차장 등 자동차용 출입구에서 3미터 이내는 주차 금지입니다. 자기 집 차고 앞도 예외가 아닙니다.',
      'ne-NP': 'ग्यारेज वा पार्किङ जस्ता गाडीको प्रवेशद्वारबाट 3 मिटरभित्र पार्क गर्न निषेध छ। आफ्नै ग्यारेजअगाडि पनि छुट छैन।',
    },
  },
  {
    id: 'd15',
    section: '第5章 第4节',
    truth: {
      'ja-JP': '夜間に道路を走るとき、街灯で明るい市街地でも、前照灯をつけなければならない。',
      'zh-CN': '夜间在道路上行驶时，在路灯明亮的市区也必须打开前照灯。',
      'zh-TW': '夜間在道路上行駛時，在路燈明亮的市區也必須開啟頭燈。',
      'en-US': 'When driving at night on a town street that is brightly lit, you must still have your headlights on.',
      'vi-VN': 'Khi chạy xe ban đêm trên đường phố có đèn đường sáng, bạn vẫn phải bật đèn chiếu sáng phía trước.',
      'ko-KR': '야간에 도로를 달릴 때, 가로등으로 밝은 시가지에서도 전조등을 켜야 한다.',
      'ne-NP': 'राति गाडी चलाउँदा, सडक बत्तीले उज्यालो भएको सहरी सडकमा पनि हेडलाइट बाल्नुपर्छ।',
    },
    misreading: {
      'ja-JP': '夜間に道路を走るとき、街灯で明るい市街地では、前照灯を消したままでよい。',
      'zh-CN': '夜间在道路上行驶时，在路灯明亮的市区可以不打开前照灯。',
      'zh-TW': '夜間在道路上行駛時，在路燈明亮的市區可以不開啟頭燈。',
      'en-US': 'When driving at night on a town street that is brightly lit, you may leave your headlights off.',
      'vi-VN': 'Khi chạy xe ban đêm trên đường phố có đèn đường sáng, bạn có thể tắt đèn chiếu sáng phía trước.',
      'ko-KR': '야간에 도로를 달릴 때, 가로등으로 밝은 시가지에서는 전조등을 끈 채로 달려도 된다.',
      'ne-NP': 'राति गाडी चलाउँदा, सडक बत्तीले उज्यालो भएको सहरी सडकमा भने हेडलाइट नबाले हुन्छ।',
    },
    explanation: {
      'ja-JP':
        '夜間（日没から日の出まで）は、周りが明るくても前照灯や尾灯などをつけます。灯火には、自分の車を周りに知らせる役目もあります。',
      'zh-CN': '夜间（日落至日出）即使周围明亮，也要打开前照灯、尾灯等。车灯还能让别人注意到你的车。',
      'zh-TW': '夜間（日落至日出）即使周圍明亮，也要開啟頭燈、尾燈等。車燈還能讓別人注意到你的車。',
      'en-US':
        'From sunset to sunrise, use your headlights and tail lights even where it is bright. Lights also let others see your vehicle.',
      'vi-VN':
        'Ban đêm (từ lúc mặt trời lặn đến lúc mọc) phải bật đèn trước, đèn hậu dù xung quanh sáng. Đèn còn giúp người khác nhận ra xe của bạn.',
      'ko-KR':
        '야간(일몰부터 일출까지)에는 주변이 밝아도 전조등과 미등 등을 켭니다. 등화는 내 차를 주변에 알리는 역할도 합니다.',
      'ne-NP':
        'सूर्यास्तदेखि सूर्योदयसम्म वरिपरि उज्यालो भए पनि हेडलाइट र पछाडिको बत्ती बाल्नुपर्छ। बत्तीले अरूलाई तपाईंको गाडी देख्न पनि मद्दत गर्छ।',
    },
  },
  {
    id: 'd16',
    section: '第5章 第5节',
    truth: {
      'ja-JP':
        '警音器は、標識で指定された場所や危険を避けるためやむを得ない場合に使い、前の車に発進を促すためには使えない。',
      'zh-CN': '喇叭用于标志指定的地点或为避免危险而不得已的情况，不可以用来催促前车起步。',
      'zh-TW': '喇叭用於標誌指定的地點或為避免危險而不得已的情況，不可以用來催促前車起步。',
      'en-US':
        'The horn is for places where a sign requires it and for danger that cannot otherwise be avoided, and it may not be used to urge the car ahead to move off.',
      'vi-VN':
        'Còi được dùng ở nơi biển báo yêu cầu hoặc khi buộc phải dùng để tránh nguy hiểm, và không được dùng để giục xe trước chạy đi.',
      'ko-KR':
        '경음기는 표지로 지정된 곳이나 위험을 피하기 위해 부득이한 경우에 쓰며, 앞차의 출발을 재촉하는 데는 쓸 수 없다.',
      'ne-NP':
        'हर्न चिन्हले तोकेको ठाउँमा वा खतरा टार्न नबजाई नहुने बेला बजाइन्छ, र अगाडिको गाडीलाई हिँड्न हतार गराउन बजाउन पाइँदैन।',
    },
    misreading: {
      'ja-JP':
        '警音器は、標識で指定された場所や危険を避けるためやむを得ない場合に使い、前の車に発進を促すためにも使える。',
      'zh-CN': '喇叭用于标志指定的地点或为避免危险而不得已的情况，也可以用来催促前车起步。',
      'zh-TW': '喇叭用於標誌指定的地點或為避免危險而不得已的情況，也可以用來催促前車起步。',
      'en-US':
        'The horn is for places where a sign requires it and for danger that cannot otherwise be avoided, and it may also be used to urge the car ahead to move off.',
      'vi-VN':
        'Còi được dùng ở nơi biển báo yêu cầu hoặc khi buộc phải dùng để tránh nguy hiểm, và cũng được dùng để giục xe trước chạy đi.',
      'ko-KR':
        '경음기는 표지로 지정된 곳이나 위험을 피하기 위해 부득이한 경우에 쓰며, 앞차의 출발을 재촉하는 데도 쓸 수 있다.',
      'ne-NP':
        'हर्न चिन्हले तोकेको ठाउँमा वा खतरा टार्न नबजाई नहुने बेला बजाइन्छ, र अगाडिको गाडीलाई हिँड्न हतार गराउन पनि बजाउन पाइन्छ।',
    },
    explanation: {
      'ja-JP':
        '警音器を鳴らせるのは、標識で指定された場所と、危険を避けるためやむを得ない場合だけです。催促やあいさつには使えません。',
      'zh-CN': '只有在标志指定的地点，或为避免危险而不得已时才可以鸣喇叭。不能用来催促或打招呼。',
      'zh-TW': '只有在標誌指定的地點，或為避免危險而不得已時才可以按喇叭。不能用來催促或打招呼。',
      'en-US':
        'Sound the horn only where a sign requires it or when you have to in order to avoid danger. It is not for hurrying or greeting others.',
      'vi-VN':
        'Chỉ được bấm còi ở nơi biển báo yêu cầu hoặc khi buộc phải bấm để tránh nguy hiểm. Không dùng còi để thúc giục hay chào hỏi.',
      'ko-KR':
        '경음기는 표지로 지정된 곳과 위험을 피하기 위해 부득이한 경우에만 울릴 수 있습니다. 재촉이나 인사에는 쓸 수 없습니다.',
      'ne-NP': 'हर्न चिन्हले तोकेको ठाउँमा र खतरा टार्न अत्यावश्यक हुँदा मात्र बजाउन पाइन्छ। हतार गराउन वा अभिवादन गर्न बजाउनु हुँदैन।',
    },
  },
  {
    id: 'd17',
    section: '第5章 第7节',
    truth: {
      'ja-JP':
        '一方通行ではない道路の交差点付近で緊急自動車が近づいてきたときは、交差点を避け、道路の左側に寄って一時停止する。',
      'zh-CN': '在非单行道的交叉路口附近，有执行任务的紧急车辆驶近时，应避开路口，靠道路左侧完全停稳。',
      'zh-TW': '在非單行道的交岔路口附近，有執行任務的緊急車輛駛近時，應避開路口，靠道路左側完全停穩。',
      'en-US':
        'When an emergency vehicle on a call approaches near an intersection on a two-way road, you keep clear of the intersection, pull to the left and come to a complete stop.',
      'vi-VN':
        'Khi xe khẩn cấp đang làm nhiệm vụ đến gần ở khu vực gần giao lộ trên đường hai chiều, phải tránh giao lộ, nép vào bên trái đường và dừng hẳn lại.',
      'ko-KR':
        '일방통행이 아닌 도로의 교차로 부근에서 긴급자동차가 다가올 때는 교차로를 피해 도로 왼쪽에 붙어 일시정지한다.',
      'ne-NP': 'दुईतर्फी सडकको चोक नजिक ड्युटीमा रहेको आपत्कालीन गाडी आउँदा, चोक खाली राखी सडकको बायाँ लागेर पूर्ण रूपमा रोकिनुपर्छ।',
    },
    misreading: {
      'ja-JP':
        '一方通行ではない道路の交差点付近で緊急自動車が近づいてきたときは、交差点を避け、道路の左側に寄って徐行を続ける。',
      'zh-CN': '在非单行道的交叉路口附近，有执行任务的紧急车辆驶近时，应避开路口，靠道路左侧继续徐行。',
      'zh-TW': '在非單行道的交岔路口附近，有執行任務的緊急車輛駛近時，應避開路口，靠道路左側繼續徐行。',
      'en-US':
        'When an emergency vehicle on a call approaches near an intersection on a two-way road, you keep clear of the intersection, pull to the left and keep moving at a crawl.',
      'vi-VN':
        'Khi xe khẩn cấp đang làm nhiệm vụ đến gần ở khu vực gần giao lộ trên đường hai chiều, phải tránh giao lộ, nép vào bên trái đường và tiếp tục đi thật chậm.',
      'ko-KR':
        '일방통행이 아닌 도로의 교차로 부근에서 긴급자동차가 다가올 때는 교차로를 피해 도로 왼쪽에 붙어 계속 서행한다.',
      'ne-NP':
        'दुईतर्फी सडकको चोक नजिक ड्युटीमा रहेको आपत्कालीन गाडी आउँदा, चोक खाली राखी सडकको बायाँ लागेर अति बिस्तारै चलाइरहनुपर्छ।',
    },
    explanation: {
      'ja-JP':
        '交差点やその付近では、交差点を避け、左側に寄って一時停止し、緊急自動車に道を譲ります。徐行では足りません。',
      'zh-CN': '在交叉路口或其附近，应避开路口，靠左完全停稳，给紧急车辆让行。仅仅徐行是不够的。',
      'zh-TW': '在交岔路口或其附近，應避開路口，靠左完全停穩，禮讓緊急車輛。僅僅徐行是不夠的。',
      'en-US':
        'At or near an intersection, keep clear of it, pull to the left and come to a complete stop for the emergency vehicle. Slowing to a crawl is not enough.',
      'vi-VN':
        'Tại hoặc gần giao lộ, phải tránh giao lộ, nép vào bên trái và dừng hẳn để nhường xe khẩn cấp. Đi thật chậm là chưa đủ.',
      'ko-KR':
        '교차로나 그 부근에서는 교차로를 피해 왼쪽에 붙어 일시정지하고 긴급자동차에 양보합니다. 서행만으로는 부족합니다.',
      'ne-NP':
        'चोकमा वा त्यसको नजिक, चोक खाली राखी बायाँ लागेर पूर्ण रूपमा रोकिई आपत्कालीन गाडीलाई बाटो दिनुपर्छ। अति बिस्तारै चलाएर मात्र पुग्दैन।',
    },
  },
  {
    id: 'd18',
    section: '第5章 第4节',
    truth: {
      'ja-JP': '夜間、対向車とすれ違うときは、前照灯を下向き（ロービーム）にする。',
      'zh-CN': '夜间与对向车辆会车时，应使用近光灯。',
      'zh-TW': '夜間與對向車輛會車時，應使用近光燈。',
      'en-US': 'When meeting an oncoming vehicle at night, you put your headlights on low beam.',
      'vi-VN': 'Ban đêm, khi gặp xe ngược chiều, phải dùng đèn chiếu gần (cốt).',
      'ko-KR': '야간에 마주 오는 차와 엇갈려 지나갈 때는 전조등을 하향등으로 한다.',
      'ne-NP': 'राति सामुन्नेबाट आउने गाडीसँग भेट हुँदा हेडलाइट लो बिम (तलतिर) मा राख्नुपर्छ।',
    },
    misreading: {
      'ja-JP': '夜間、対向車とすれ違うときは、前照灯を上向き（ハイビーム）にする。',
      'zh-CN': '夜间与对向车辆会车时，应使用远光灯。',
      'zh-TW': '夜間與對向車輛會車時，應使用遠光燈。',
      'en-US': 'When meeting an oncoming vehicle at night, you put your headlights on high beam.',
      'vi-VN': 'Ban đêm, khi gặp xe ngược chiều, phải dùng đèn chiếu xa (pha).',
      'ko-KR': '야간에 마주 오는 차와 엇갈려 지나갈 때는 전조등을 상향등으로 한다.',
      'ne-NP': 'राति सामुन्नेबाट आउने गाडीसँग भेट हुँदा हेडलाइट हाई बिम (माथितिर) मा राख्नुपर्छ।',
    },
    explanation: {
      'ja-JP':
        '対向車とすれ違うときや、ほかの車の直後を走るときは、前照灯を下向きにするか減光します。上向きの光は相手の目をくらませます。',
      'zh-CN': '会车或紧跟其他车辆行驶时，应改用近光灯或减弱灯光。远光灯会使对方目眩。',
      'zh-TW': '會車或緊跟其他車輛行駛時，應改用近光燈或減弱燈光。遠光燈會使對方目眩。',
      'en-US':
        'Use your low beams or dim your headlights when meeting a vehicle or driving right behind one. High beams dazzle the other driver.',
      'vi-VN':
        'Khi gặp xe ngược chiều hoặc chạy ngay sau xe khác, phải chuyển sang đèn chiếu gần hoặc giảm sáng. Đèn chiếu xa làm người kia chói mắt.',
      'ko-KR':
        '마주 오는 차와 엇갈리거나 다른 차 바로 뒤를 달릴 때는 전조등을 하향으로 하거나 밝기를 줄입니다. 상향등은 상대의 눈을 부시게 합니다.',
      'ne-NP':
        'सामुन्नेबाट गाडी आउँदा वा अर्को गाडीको ठीक पछाडि चलाउँदा हेडलाइट लो बिममा राख्नु वा मधुरो पार्नुपर्छ। हाई बिमले अर्को चालकको आँखा तिरमिराउँछ।',
    },
  },
  {
    id: 'd19',
    section: '第5章 第9节',
    truth: {
      'ja-JP': 'オートマチック車を駐車して離れるときは、駐車ブレーキをかけ、チェンジレバーをPに入れる。',
      'zh-CN': '停放自动挡汽车并离开时，应拉好驻车制动，并把挡位挂到P挡。',
      'zh-TW': '停放自排車並離開時，應拉好駐車煞車，並把排檔桿排入P檔。',
      'en-US': 'When you park an automatic car and leave it, you set the parking brake and put the lever in P.',
      'vi-VN': 'Khi đỗ và rời khỏi xe số tự động, phải cài phanh đỗ và đưa cần số về P.',
      'ko-KR': '자동변속기 차를 주차하고 떠날 때는 주차 브레이크를 걸고 변속 레버를 P에 놓는다.',
      'ne-NP': 'अटोमेटिक कार पार्क गरेर छोड्दा, पार्किङ ब्रेक लगाएर गियर लिभर P मा राख्नुपर्छ।',
    },
    misreading: {
      'ja-JP': 'オートマチック車を駐車して離れるときは、駐車ブレーキをかけ、チェンジレバーをNに入れる。',
      'zh-CN': '停放自动挡汽车并离开时，应拉好驻车制动，并把挡位挂到N挡。',
      'zh-TW': '停放自排車並離開時，應拉好駐車煞車，並把排檔桿排入N檔。',
      'en-US': 'When you park an automatic car and leave it, you set the parking brake and put the lever in N.',
      'vi-VN': 'Khi đỗ và rời khỏi xe số tự động, phải cài phanh đỗ và đưa cần số về N.',
      'ko-KR': '자동변속기 차를 주차하고 떠날 때는 주차 브레이크를 걸고 변속 레버를 N에 놓는다.',
      'ne-NP': 'अटोमेटिक कार पार्क गरेर छोड्दा, पार्किङ ब्रेक लगाएर गियर लिभर N मा राख्नुपर्छ।',
    },
    explanation: {
      'ja-JP':
        '車が動き出さないよう、駐車ブレーキをかけ、レバーをPに入れてエンジンを止めます。Nでは車輪が固定されません。',
      'zh-CN': '为防止溜车，应拉好驻车制动，挂入P挡并熄火。N挡不能锁住车轮。',
      'zh-TW': '為防止車輛滑動，應拉好駐車煞車，排入P檔並熄火。N檔不能鎖住車輪。',
      'en-US':
        'So that the car cannot roll, set the parking brake, select P and turn off the engine. N does not lock the wheels.',
      'vi-VN': 'Để xe không bị trôi, hãy cài phanh đỗ, về số P và tắt máy. Số N không khóa bánh xe.',
      'ko-KR':
        '차가 움직이지 않도록 주차 브레이크를 걸고 레버를 P에 놓은 뒤 시동을 끕니다. N에서는 바퀴가 고정되지 않습니다.',
      'ne-NP': 'गाडी नगुडोस् भनेर पार्किङ ब्रेक लगाई लिभर P मा राखेर इन्जिन बन्द गर्नुपर्छ। N मा पाङ्ग्रा लक हुँदैन।',
    },
  },
  {
    id: 'd20',
    section: '第5章 第5节',
    truth: {
      'ja-JP':
        '転回（Uターン）禁止の標識や標示がない場所では、ほかの車の正常な通行を妨げるおそれがあるときは、合図をしても転回できない。',
      'zh-CN': '在没有禁止掉头标志或标线的地点，可能妨碍其他车辆正常通行时，即使打了转向灯也不能掉头。',
      'zh-TW': '在沒有禁止迴轉標誌或標線的地點，可能妨礙其他車輛正常通行時，即使打了方向燈也不能迴轉。',
      'en-US':
        'Where no sign or marking bans U-turns, a U-turn that may obstruct the normal flow of other traffic is prohibited even if you signal.',
      'vi-VN':
        'Ở nơi không có biển hay vạch cấm quay đầu, việc quay đầu có thể cản trở xe khác lưu thông bình thường là bị cấm, kể cả khi đã bật xi-nhan.',
      'ko-KR':
        '유턴 금지 표지나 노면 표시가 없는 곳에서, 다른 차의 정상적인 통행을 방해할 우려가 있으면 방향지시등을 켜도 유턴할 수 없다.',
      'ne-NP':
        'यु-टर्न निषेधको चिन्ह वा रेखा नभएको ठाउँमा, अरू गाडीको सामान्य आवागमनमा बाधा पुग्न सक्ने यु-टर्न साइडलाइट बाले पनि गर्न पाइँदैन।',
    },
    misreading: {
      'ja-JP':
        '転回（Uターン）禁止の標識や標示がない場所では、ほかの車の正常な通行を妨げるおそれがあっても、合図をすれば転回できる。',
      'zh-CN': '在没有禁止掉头标志或标线的地点，可能妨碍其他车辆正常通行时，只要打了转向灯就可以掉头。',
      'zh-TW': '在沒有禁止迴轉標誌或標線的地點，可能妨礙其他車輛正常通行時，只要打了方向燈就可以迴轉。',
      'en-US':
        'Where no sign or marking bans U-turns, a U-turn that may obstruct the normal flow of other traffic is allowed as long as you signal.',
      'vi-VN':
        'Ở nơi không có biển hay vạch cấm quay đầu, việc quay đầu có thể cản trở xe khác lưu thông bình thường là được phép, miễn là đã bật xi-nhan.',
      'ko-KR':
        '유턴 금지 표지나 노면 표시가 없는 곳에서, 다른 차의 정상적인 통행을 방해할 우려가 있어도 방향지시등을 켜면 유턴할 수 있다.',
      'ne-NP':
        'यु-टर्न निषेधको चिन्ह वा रेखा नभएको ठाउँमा, अरू गाडीको सामान्य आवागमनमा बाधा पुग्न सक्ने यु-टर्न साइडलाइट बालेमा गर्न पाइन्छ।',
    },
    explanation: {
      'ja-JP':
        '歩行者やほかの車の正常な通行を妨げるおそれがあるときは、禁止の標識がなくても転回できません。合図をしても優先権は得られません。',
      'zh-CN': '可能妨碍行人或其他车辆正常通行时，即使没有禁止标志也不能掉头。打转向灯并不能取得优先权。',
      'zh-TW': '可能妨礙行人或其他車輛正常通行時，即使沒有禁止標誌也不能迴轉。打方向燈並不能取得優先權。',
      'en-US':
        'You must not make a U-turn that may obstruct pedestrians or other vehicles, even where no sign bans it. Signaling gives you no priority.',
      'vi-VN':
        'Khi có thể cản trở người đi bộ hoặc xe khác, không được quay đầu dù không có biển cấm. Bật xi-nhan không đem lại quyền ưu tiên.',
      'ko-KR':
        '보행자나 다른 차의 정상적인 통행을 방해할 우려가 있으면 금지 표지가 없어도 유턴할 수 없습니다. 방향지시등을 켠다고 우선권이 생기지는 않습니다.',
      'ne-NP':
        'पैदलयात्री वा अरू गाडीलाई बाधा पुग्न सक्ने भए निषेधको चिन्ह नभए पनि यु-टर्न गर्न पाइँदैन। साइडलाइट बाल्दैमा प्राथमिकता पाइँदैन।',
    },
  },
])
