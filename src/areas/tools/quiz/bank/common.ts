import { defineRules } from './rule'

export default defineRules('common', [
  {
    id: 'c01',
    section: '第1章 第1节',
    truth: {
      'ja-JP': '一方通行ではない道路では、工事や追越しなどの場合を除き、車は道路の中央から左の部分を通行する。',
      'zh-CN': '在非单行道的道路上，除施工、超车等情况外，车辆应在道路中央左侧的部分行驶。',
      'zh-TW': '在非單行道的道路上，除施工、超車等情況外，車輛應在道路中央左側的部分行駛。',
      'en-US':
        'On a two-way road, except in cases such as road work or overtaking, vehicles drive to the left of the center of the road.',
      'vi-VN':
        'Trên đường hai chiều, trừ các trường hợp như có công trình hoặc khi vượt xe, xe phải đi ở phần bên trái tính từ tim đường.',
      'ko-KR':
        '일방통행이 아닌 도로에서는 공사나 앞지르기 등의 경우를 제외하고, 차는 도로 중앙의 왼쪽 부분으로 통행한다.',
      'ne-NP': 'दुईतर्फी सडकमा, निर्माण कार्य वा ओभरटेक जस्ता अवस्थाबाहेक, गाडी सडकको बीचबाट बायाँ भागमा चलाउनुपर्छ।',
    },
    misreading: {
      'ja-JP': '一方通行ではない道路では、工事や追越しなどの場合を除き、車は道路の中央から右の部分を通行する。',
      'zh-CN': '在非单行道的道路上，除施工、超车等情况外，车辆应在道路中央右侧的部分行驶。',
      'zh-TW': '在非單行道的道路上，除施工、超車等情況外，車輛應在道路中央右側的部分行駛。',
      'en-US':
        'On a two-way road, except in cases such as road work or overtaking, vehicles drive to the right of the center of the road.',
      'vi-VN':
        'Trên đường hai chiều, trừ các trường hợp như có công trình hoặc khi vượt xe, xe phải đi ở phần bên phải tính từ tim đường.',
      'ko-KR':
        '일방통행이 아닌 도로에서는 공사나 앞지르기 등의 경우를 제외하고, 차는 도로 중앙의 오른쪽 부분으로 통행한다.',
      'ne-NP': 'दुईतर्फी सडकमा, निर्माण कार्य वा ओभरटेक जस्ता अवस्थाबाहेक, गाडी सडकको बीचबाट दायाँ भागमा चलाउनुपर्छ।',
    },
    explanation: {
      'ja-JP':
        '日本では車は左側通行です。中央から右の部分にはみ出せるのは、一方通行の道路や工事など、決められた場合に限られます。',
      'zh-CN': '在日本，车辆靠左通行。只有在单行道、施工等规定的情况下，才可以驶入道路中央右侧的部分。',
      'zh-TW': '在日本，車輛靠左通行。只有在單行道、施工等規定的情況下，才可以駛入道路中央右側的部分。',
      'en-US':
        'Vehicles keep left in Japan. They may use the part right of the center only in set cases, such as one-way roads or road work.',
      'vi-VN':
        'Ở Nhật, xe đi bên trái. Chỉ được lấn sang phần bên phải tim đường trong các trường hợp quy định, như đường một chiều hoặc có công trình.',
      'ko-KR':
        '일본에서 차는 좌측통행입니다. 중앙의 오른쪽 부분으로 나갈 수 있는 것은 일방통행 도로나 공사 등 정해진 경우뿐입니다.',
      'ne-NP':
        'जापानमा गाडी बायाँबाट चल्छ। एकतर्फी सडक वा निर्माण कार्य जस्ता तोकिएका अवस्थामा मात्र बीचबाट दायाँ भागमा जान पाइन्छ।',
    },
  },
  {
    id: 'c02',
    section: '第1章 第2节',
    truth: {
      'ja-JP':
        '赤信号が点灯し（点滅ではない）、青の矢印も「左折可」の標示板もないとき、左折する車は停止位置の手前で止まり、信号が変わるまで待つ。',
      'zh-CN': '红灯常亮（非闪烁），且没有绿色箭头和“可左转”标示牌时，左转车辆应在停止位置前停下，等到信号改变后再走。',
      'zh-TW':
        '紅燈恆亮（非閃爍），且沒有綠色箭頭和「可左轉」標示牌時，左轉車輛應在停止位置前停下，等到號誌改變後再走。',
      'en-US':
        'At a steady red light with no green arrow and no “left turn permitted” board, a vehicle turning left stops before the stopping point and waits until the signal changes.',
      'vi-VN':
        'Khi đèn đỏ sáng liên tục (không nhấp nháy), không có mũi tên xanh và không có bảng “được rẽ trái”, xe rẽ trái dừng trước vị trí dừng và chờ đến khi đèn chuyển màu.',
      'ko-KR':
        '적색 신호가 켜져 있고(점멸 아님) 녹색 화살표도 ‘좌회전 가능’ 표시판도 없을 때, 좌회전하는 차는 정지 위치 앞에서 멈추고 신호가 바뀔 때까지 기다린다.',
      'ne-NP':
        'रातो बत्ती लगातार बलेको (नझिम्किएको) छ र हरियो तीर वा “बायाँ मोड्न पाइने” बोर्ड छैन भने, बायाँ मोड्ने गाडी रोकिने स्थानअघि रोकिएर बत्ती नफेरिएसम्म पर्खनुपर्छ।',
    },
    misreading: {
      'ja-JP':
        '赤信号が点灯し（点滅ではない）、青の矢印も「左折可」の標示板もないとき、左折する車は停止位置の手前で止まり、安全を確かめれば左折できる。',
      'zh-CN': '红灯常亮（非闪烁），且没有绿色箭头和“可左转”标示牌时，左转车辆应在停止位置前停下，确认安全后即可左转。',
      'zh-TW':
        '紅燈恆亮（非閃爍），且沒有綠色箭頭和「可左轉」標示牌時，左轉車輛應在停止位置前停下，確認安全後即可左轉。',
      'en-US':
        'At a steady red light with no green arrow and no “left turn permitted” board, a vehicle turning left stops before the stopping point and may turn once the way is clear.',
      'vi-VN':
        'Khi đèn đỏ sáng liên tục (không nhấp nháy), không có mũi tên xanh và không có bảng “được rẽ trái”, xe rẽ trái dừng trước vị trí dừng và được rẽ nếu thấy an toàn.',
      'ko-KR':
        '적색 신호가 켜져 있고(점멸 아님) 녹색 화살표도 ‘좌회전 가능’ 표시판도 없을 때, 좌회전하는 차는 정지 위치 앞에서 멈추고 안전을 확인하면 좌회전할 수 있다.',
      'ne-NP':
        'रातो बत्ती लगातार बलेको (नझिम्किएको) छ र हरियो तीर वा “बायाँ मोड्न पाइने” बोर्ड छैन भने, बायाँ मोड्ने गाडी रोकिने स्थानअघि रोकिएर सुरक्षित देखिए मोड्न पाउँछ।',
    },
    explanation: {
      'ja-JP':
        '赤信号では、停止位置を越えて進んではいけません。青の矢印や「左折可」の標示板がなければ、安全に見えても左折できません。',
      'zh-CN': '红灯时不得越过停止位置。没有绿色箭头或“可左转”标示牌时，即使看起来安全也不能左转。',
      'zh-TW': '紅燈時不得越過停止位置。沒有綠色箭頭或「可左轉」標示牌時，即使看起來安全也不能左轉。',
      'en-US':
        'At a red light you must not go past the stopping point. Without a green arrow or a “left turn permitted” board you may not turn left, even if it looks safe.',
      'vi-VN':
        'Khi đèn đỏ, không được đi quá vị trí dừng. Nếu không có mũi tên xanh hoặc bảng “được rẽ trái” thì dù thấy an toàn cũng không được rẽ trái.',
      'ko-KR':
        '적색 신호에서는 정지 위치를 넘어 진행하면 안 됩니다. 녹색 화살표나 ‘좌회전 가능’ 표시판이 없으면 안전해 보여도 좌회전할 수 없습니다.',
      'ne-NP':
        'रातो बत्तीमा रोकिने स्थान नाघ्न पाइँदैन। हरियो तीर वा “बायाँ मोड्न पाइने” बोर्ड छैन भने सुरक्षित देखिए पनि बायाँ मोड्न पाइँदैन।',
    },
  },
  {
    id: 'c03',
    section: '第1章 第2节',
    truth: {
      'ja-JP': '信号が青から黄色に変わったとき、停止位置の手前で安全に止まれる車は、そこで止まらなければならない。',
      'zh-CN': '信号由绿灯变为黄灯时，能够在停止位置前安全停下的车辆，必须在该处停下。',
      'zh-TW': '號誌由綠燈變為黃燈時，能夠在停止位置前安全停下的車輛，必須在該處停下。',
      'en-US':
        'When the light changes from green to yellow, a vehicle that can stop safely before the stopping point must stop there.',
      'vi-VN': 'Khi đèn chuyển từ xanh sang vàng, xe có thể dừng an toàn trước vị trí dừng thì phải dừng lại tại đó.',
      'ko-KR':
        '신호가 녹색에서 황색으로 바뀌었을 때, 정지 위치 앞에서 안전하게 멈출 수 있는 차는 그곳에서 멈춰야 한다.',
      'ne-NP': 'बत्ती हरियोबाट पहेँलो हुँदा, रोकिने स्थानअघि सुरक्षित रूपमा रोकिन सक्ने गाडी त्यहीँ रोकिनुपर्छ।',
    },
    misreading: {
      'ja-JP': '信号が青から黄色に変わったとき、停止位置の手前で安全に止まれる車は、注意すればそのまま進んでよい。',
      'zh-CN': '信号由绿灯变为黄灯时，能够在停止位置前安全停下的车辆，小心一些即可继续前进。',
      'zh-TW': '號誌由綠燈變為黃燈時，能夠在停止位置前安全停下的車輛，小心一些即可繼續前進。',
      'en-US':
        'When the light changes from green to yellow, a vehicle that can stop safely before the stopping point may go on with care.',
      'vi-VN': 'Khi đèn chuyển từ xanh sang vàng, xe có thể dừng an toàn trước vị trí dừng thì được đi tiếp nếu chú ý.',
      'ko-KR':
        '신호가 녹색에서 황색으로 바뀌었을 때, 정지 위치 앞에서 안전하게 멈출 수 있는 차는 주의하면 그대로 진행해도 된다.',
      'ne-NP': 'बत्ती हरियोबाट पहेँलो हुँदा, रोकिने स्थानअघि सुरक्षित रूपमा रोकिन सक्ने गाडी होसियार भएर अघि बढ्न पाउँछ।',
    },
    explanation: {
      'ja-JP': '黄色の信号は「止まれ」の意味です。そのまま進めるのは、停止位置に近すぎて安全に止まれない場合だけです。',
      'zh-CN': '黄灯的意思是停止。只有离停止位置太近、无法安全停下时，才可以继续前进。',
      'zh-TW': '黃燈的意思是停止。只有離停止位置太近、無法安全停下時，才可以繼續前進。',
      'en-US':
        'A yellow light means stop. You may go on only if you are too close to the stopping point to stop safely.',
      'vi-VN': 'Đèn vàng có nghĩa là dừng lại. Chỉ được đi tiếp khi đã quá gần vị trí dừng nên không thể dừng an toàn.',
      'ko-KR':
        '황색 신호는 멈추라는 뜻입니다. 정지 위치에 너무 가까워 안전하게 멈출 수 없을 때만 그대로 진행할 수 있습니다.',
      'ne-NP': 'पहेँलो बत्तीको अर्थ रोकिनु हो। रोकिने स्थानको धेरै नजिक पुगेर सुरक्षित रूपमा रोकिन नसकिने भएमा मात्र अघि बढ्न पाइन्छ।',
    },
  },
  {
    id: 'c04',
    section: '第1章 第2节',
    truth: {
      'ja-JP': '青信号で右左折する車と、曲がった先の横断歩道を青信号で渡る歩行者とでは、歩行者が優先する。',
      'zh-CN': '绿灯时转弯的车辆，遇到在转入道路的人行横道上按绿灯过街的行人时，行人优先。',
      'zh-TW': '綠燈時轉彎的車輛，遇到在轉入道路的行人穿越道上依綠燈過街的行人時，行人優先。',
      'en-US':
        'When a vehicle turns on a green light and a pedestrian is crossing on green at the crosswalk it turns into, the pedestrian has priority.',
      'vi-VN':
        'Khi xe rẽ lúc đèn xanh gặp người đi bộ đang qua đường theo đèn xanh trên vạch sang đường ở hướng rẽ vào, người đi bộ được ưu tiên.',
      'ko-KR':
        '녹색 신호에 좌우회전하는 차와, 돌아 들어가는 쪽 횡단보도를 녹색 신호에 건너는 보행자 중에서는 보행자가 우선한다.',
      'ne-NP':
        'हरियो बत्तीमा मोडिने गाडी र मोडिएपछिको जेब्रा क्रसिङमा हरियो बत्तीमै बाटो काट्दै गरेको पैदलयात्रीमध्ये पैदलयात्रीले प्राथमिकता पाउँछ।',
    },
    misreading: {
      'ja-JP': '青信号で右左折する車と、曲がった先の横断歩道を青信号で渡る歩行者とでは、車が優先する。',
      'zh-CN': '绿灯时转弯的车辆，遇到在转入道路的人行横道上按绿灯过街的行人时，车辆优先。',
      'zh-TW': '綠燈時轉彎的車輛，遇到在轉入道路的行人穿越道上依綠燈過街的行人時，車輛優先。',
      'en-US':
        'When a vehicle turns on a green light and a pedestrian is crossing on green at the crosswalk it turns into, the vehicle has priority.',
      'vi-VN':
        'Khi xe rẽ lúc đèn xanh gặp người đi bộ đang qua đường theo đèn xanh trên vạch sang đường ở hướng rẽ vào, xe đang rẽ được ưu tiên.',
      'ko-KR':
        '녹색 신호에 좌우회전하는 차와, 돌아 들어가는 쪽 횡단보도를 녹색 신호에 건너는 보행자 중에서는 차가 우선한다.',
      'ne-NP':
        'हरियो बत्तीमा मोडिने गाडी र मोडिएपछिको जेब्रा क्रसिङमा हरियो बत्तीमै बाटो काट्दै गरेको पैदलयात्रीमध्ये गाडीले प्राथमिकता पाउँछ।',
    },
    explanation: {
      'ja-JP': '車の信号が青でも、横断している歩行者の通行を妨げてはいけません。横断歩道の手前で止まり、道を譲ります。',
      'zh-CN': '即使车辆的信号是绿灯，也不得妨碍正在过街的行人。应在人行横道前停下让行。',
      'zh-TW': '即使車輛的號誌是綠燈，也不得妨礙正在過街的行人。應在行人穿越道前停下禮讓。',
      'en-US':
        'Even on a green light you must not obstruct pedestrians who are crossing. Stop before the crosswalk and yield.',
      'vi-VN':
        'Dù đèn của xe đang xanh, không được cản trở người đi bộ đang qua đường. Hãy dừng trước vạch sang đường và nhường đường.',
      'ko-KR': '차량 신호가 녹색이어도 건너는 보행자의 통행을 방해하면 안 됩니다. 횡단보도 앞에서 멈추고 양보합니다.',
      'ne-NP': 'गाडीको बत्ती हरियो भए पनि बाटो काट्दै गरेका पैदलयात्रीलाई अवरोध गर्नु हुँदैन। जेब्रा क्रसिङअघि रोकिएर बाटो दिनुपर्छ।',
    },
  },
  {
    id: 'c05',
    section: '第1章 第3节',
    truth: {
      'ja-JP': '交通整理をしている警察官の手信号が信号機の信号と違うときは、警察官の手信号に従う。',
      'zh-CN': '指挥交通的警察的手势与信号灯不一致时，应服从警察的手势。',
      'zh-TW': '指揮交通的警察的手勢與號誌燈不一致時，應遵從警察的手勢。',
      'en-US':
        'When the hand signal of a police officer directing traffic differs from the traffic light, you follow the police officer.',
      'vi-VN':
        'Khi hiệu lệnh tay của cảnh sát đang điều khiển giao thông khác với đèn tín hiệu, phải tuân theo hiệu lệnh của cảnh sát.',
      'ko-KR': '교통정리를 하는 경찰관의 수신호가 신호등의 신호와 다를 때는 경찰관의 수신호를 따른다.',
      'ne-NP': 'ट्राफिक मिलाइरहेका प्रहरीको हातको इसारा र ट्राफिक बत्ती फरक परेमा प्रहरीको इसारा मान्नुपर्छ।',
    },
    misreading: {
      'ja-JP': '交通整理をしている警察官の手信号が信号機の信号と違うときは、信号機の信号に従う。',
      'zh-CN': '指挥交通的警察的手势与信号灯不一致时，应服从信号灯的信号。',
      'zh-TW': '指揮交通的警察的手勢與號誌燈不一致時，應遵從號誌燈的燈號。',
      'en-US':
        'When the hand signal of a police officer directing traffic differs from the traffic light, you follow the traffic light.',
      'vi-VN':
        'Khi hiệu lệnh tay của cảnh sát đang điều khiển giao thông khác với đèn tín hiệu, phải tuân theo đèn tín hiệu giao thông.',
      'ko-KR': '교통정리를 하는 경찰관의 수신호가 신호등의 신호와 다를 때는 신호등의 신호를 따른다.',
      'ne-NP': 'ट्राफिक मिलाइरहेका प्रहरीको हातको इसारा र ट्राफिक बत्ती फरक परेमा ट्राफिक बत्ती मान्नुपर्छ।',
    },
    explanation: {
      'ja-JP': '警察官の手信号や指示は、信号機や標識より優先します。信号が青でも、警察官が停止を指示したら止まります。',
      'zh-CN': '警察的手势和指示优先于信号灯和标志。即使是绿灯，警察示意停止时也要停下。',
      'zh-TW': '警察的手勢和指示優先於號誌燈和標誌。即使是綠燈，警察示意停止時也要停下。',
      'en-US':
        'A police officer’s signals and directions come before traffic lights and signs. If the officer tells you to stop, stop even on green.',
      'vi-VN':
        'Hiệu lệnh và chỉ dẫn của cảnh sát được ưu tiên hơn đèn tín hiệu và biển báo. Dù đèn xanh, nếu cảnh sát ra hiệu dừng thì phải dừng.',
      'ko-KR':
        '경찰관의 수신호와 지시는 신호등이나 표지보다 우선합니다. 녹색 신호여도 경찰관이 정지를 지시하면 멈춥니다.',
      'ne-NP': 'प्रहरीको इसारा र निर्देशन ट्राफिक बत्ती र चिन्हभन्दा माथि हुन्छ। बत्ती हरियो भए पनि प्रहरीले रोकिन भनेमा रोकिनुपर्छ।',
    },
  },
  {
    id: 'c06',
    section: '第1章 第4节',
    truth: {
      'ja-JP':
        '走行中の運転者は、緊急時を除き携帯電話を手に持って通話してはならず、ホルダーに固定した画面も見続けてはならない。',
      'zh-CN': '车辆行驶中，除紧急情况外，驾驶人不得手持手机通话，也不得持续注视固定在支架上的屏幕。',
      'zh-TW': '車輛行駛中，除緊急情況外，駕駛人不得手持手機通話，也不得持續注視固定在支架上的螢幕。',
      'en-US':
        'While the vehicle is moving, the driver must not talk on a hand-held phone except in an emergency, and must not keep looking at a screen fixed in a holder.',
      'vi-VN':
        'Khi xe đang chạy, trừ lúc khẩn cấp, người lái không được cầm điện thoại trên tay để nói chuyện, và cũng không được nhìn chăm chú vào màn hình gắn trên giá đỡ.',
      'ko-KR':
        '주행 중인 운전자는 긴급할 때를 제외하고 휴대전화를 손에 들고 통화하면 안 되며, 거치대에 고정한 화면도 계속 보면 안 된다.',
      'ne-NP':
        'गाडी गुडिरहेको बेला चालकले आपत्कालमा बाहेक मोबाइल हातमा लिएर कुरा गर्न पाउँदैन, र होल्डरमा राखेको स्क्रिन पनि हेरिरहन पाउँदैन।',
    },
    misreading: {
      'ja-JP':
        '走行中の運転者は、緊急時を除き携帯電話を手に持って通話してはならないが、ホルダーに固定した画面なら見続けてもよい。',
      'zh-CN': '车辆行驶中，除紧急情况外，驾驶人不得手持手机通话，但可以持续注视固定在支架上的屏幕。',
      'zh-TW': '車輛行駛中，除緊急情況外，駕駛人不得手持手機通話，但可以持續注視固定在支架上的螢幕。',
      'en-US':
        'While the vehicle is moving, the driver must not talk on a hand-held phone except in an emergency, but may keep looking at a screen fixed in a holder.',
      'vi-VN':
        'Khi xe đang chạy, trừ lúc khẩn cấp, người lái không được cầm điện thoại trên tay để nói chuyện, nhưng được phép nhìn chăm chú vào màn hình gắn trên giá đỡ.',
      'ko-KR':
        '주행 중인 운전자는 긴급할 때를 제외하고 휴대전화를 손에 들고 통화하면 안 되지만, 거치대에 고정한 화면은 계속 보아도 된다.',
      'ne-NP':
        'गाडी गुडिरहेको बेला चालकले आपत्कालमा बाहेक मोबाइल हातमा लिएर कुरा गर्न पाउँदैन, तर होल्डरमा राखेको स्क्रिन भने हेरिरहन पाउँछ।',
    },
    explanation: {
      'ja-JP':
        '走行中は、手に持っての通話も、画面を見続けることも禁止です。固定した携帯電話やカーナビの画面でも同じです。',
      'zh-CN': '行驶中禁止手持通话，也禁止持续注视屏幕。固定好的手机和导航仪的屏幕也一样。',
      'zh-TW': '行駛中禁止手持通話，也禁止持續注視螢幕。固定好的手機和導航機的螢幕也一樣。',
      'en-US':
        'Both hand-held calls and staring at a screen are prohibited while moving. This includes a mounted phone or a navigation screen.',
      'vi-VN':
        'Khi xe đang chạy, cấm cả cầm điện thoại nói chuyện lẫn nhìn chăm chú vào màn hình. Điện thoại gắn trên giá và màn hình dẫn đường cũng vậy.',
      'ko-KR':
        '주행 중에는 손에 들고 통화하는 것도, 화면을 계속 보는 것도 금지입니다. 고정한 휴대전화나 내비게이션 화면도 마찬가지입니다.',
      'ne-NP':
        'गाडी गुडिरहँदा हातमा फोन लिएर कुरा गर्न र स्क्रिन हेरिरहन दुवै निषेध छ। होल्डरमा राखेको फोन र नेभिगेसनको स्क्रिनमा पनि यही लागू हुन्छ।',
    },
  },
  {
    id: 'c07',
    section: '第1章 第1节',
    truth: {
      'ja-JP': '歩行者のそばの水たまりを通るとき、制限速度を守っている運転者にも、水をはねないようにする義務がある。',
      'zh-CN': '驶过行人身旁的积水时，遵守限速的驾驶人仍有避免把水溅到行人身上的义务。',
      'zh-TW': '駛過行人身旁的積水時，遵守速限的駕駛人仍有避免把水濺到行人身上的義務。',
      'en-US':
        'When going through a puddle beside pedestrians, a driver who keeps to the speed limit still has a duty to avoid splashing them.',
      'vi-VN':
        'Khi đi qua vũng nước cạnh người đi bộ, người lái đã tuân thủ giới hạn tốc độ vẫn có nghĩa vụ tránh làm bắn nước vào họ.',
      'ko-KR': '보행자 옆의 물웅덩이를 지날 때, 제한 속도를 지키는 운전자에게도 물을 튀기지 않을 의무가 있다.',
      'ne-NP': 'पैदलयात्रीको छेउमा जमेको पानीबाट जाँदा, गति सीमा पालना गरेको चालकलाई पनि पानी छ्यापिनबाट जोगाउने दायित्व हुन्छ।',
    },
    misreading: {
      'ja-JP':
        '歩行者のそばの水たまりを通るとき、制限速度を守っている運転者には、水をはねないようにする義務まではない。',
      'zh-CN': '驶过行人身旁的积水时，遵守限速的驾驶人就没有避免把水溅到行人身上的义务。',
      'zh-TW': '駛過行人身旁的積水時，遵守速限的駕駛人就沒有避免把水濺到行人身上的義務。',
      'en-US':
        'When going through a puddle beside pedestrians, a driver who keeps to the speed limit has no further duty to avoid splashing them.',
      'vi-VN':
        'Khi đi qua vũng nước cạnh người đi bộ, người lái đã tuân thủ giới hạn tốc độ thì không có nghĩa vụ tránh làm bắn nước vào họ.',
      'ko-KR': '보행자 옆의 물웅덩이를 지날 때, 제한 속도를 지키는 운전자에게는 물을 튀기지 않을 의무까지는 없다.',
      'ne-NP': 'पैदलयात्रीको छेउमा जमेको पानीबाट जाँदा, गति सीमा पालना गरेको चालकलाई भने पानी छ्यापिनबाट जोगाउने दायित्व हुँदैन।',
    },
    explanation: {
      'ja-JP':
        '運転者は、徐行するなどして、泥や水をはねないようにしなければなりません。歩行者やほかの車、沿道に住む人への思いやりは運転の基本です。',
      'zh-CN': '驾驶人必须采取徐行等措施，避免溅起泥水。体谅行人、其他车辆和沿路居民是驾驶的基本。',
      'zh-TW': '駕駛人必須採取徐行等措施，避免濺起泥水。體諒行人、其他車輛和沿路居民是駕駛的基本。',
      'en-US':
        'Drivers must avoid splashing mud or water, for example by slowing to a crawl. Consideration for pedestrians, other traffic and residents is the basis of driving.',
      'vi-VN':
        'Người lái phải tránh làm bắn bùn nước, chẳng hạn bằng cách đi thật chậm. Quan tâm đến người đi bộ, xe khác và cư dân ven đường là điều cơ bản khi lái xe.',
      'ko-KR':
        '운전자는 서행하는 등 흙탕물을 튀기지 않도록 해야 합니다. 보행자와 다른 차, 도로변 주민에 대한 배려는 운전의 기본입니다.',
      'ne-NP':
        'चालकले अति बिस्तारै चलाउने जस्ता उपाय गरेर हिलो वा पानी छ्यापिन दिनु हुँदैन। पैदलयात्री, अरू गाडी र सडकछेउका बासिन्दाको ख्याल राख्नु ड्राइभिङको आधार हो।',
    },
  },
  {
    id: 'c08',
    section: '第1章 第4节',
    truth: {
      'ja-JP': '走行中の車から道路に物を捨てることは、たばこの吸い殻のような小さな物でも禁止されている。',
      'zh-CN': '从行驶中的车上往道路上扔东西，即使是烟头之类的小东西也被禁止。',
      'zh-TW': '從行駛中的車上往道路上丟東西，即使是菸蒂之類的小東西也被禁止。',
      'en-US':
        'Throwing something onto the road from a moving vehicle is prohibited even if it is small, such as a cigarette butt.',
      'vi-VN': 'Vứt đồ xuống đường từ xe đang chạy là bị cấm, kể cả khi đó là vật nhỏ như đầu lọc thuốc lá.',
      'ko-KR': '주행 중인 차에서 도로에 물건을 버리는 것은 담배꽁초처럼 작은 것이라도 금지된다.',
      'ne-NP': 'गुडिरहेको गाडीबाट सडकमा सामान फाल्न, चुरोटको ठुटो जस्तो सानो वस्तु भए पनि निषेध छ।',
    },
    misreading: {
      'ja-JP': '走行中の車から道路に物を捨てることは、たばこの吸い殻のような小さな物であれば認められている。',
      'zh-CN': '从行驶中的车上往道路上扔东西，如果是烟头之类的小东西则被允许。',
      'zh-TW': '從行駛中的車上往道路上丟東西，如果是菸蒂之類的小東西則被允許。',
      'en-US':
        'Throwing something onto the road from a moving vehicle is permitted as long as it is small, such as a cigarette butt.',
      'vi-VN': 'Vứt đồ xuống đường từ xe đang chạy là được phép, miễn đó là vật nhỏ như đầu lọc thuốc lá.',
      'ko-KR': '주행 중인 차에서 도로에 물건을 버리는 것은 담배꽁초처럼 작은 것이라면 허용된다.',
      'ne-NP': 'गुडिरहेको गाडीबाट सडकमा सामान फाल्न, चुरोटको ठुटो जस्तो सानो वस्तु हो भने अनुमति छ।',
    },
    explanation: {
      'ja-JP':
        '物の大小にかかわらず、車から物を投げ捨ててはいけません。交通の妨げになる物を道路に置くことも禁止されています。',
      'zh-CN': '无论大小，都不得从车上往外扔东西。在道路上放置妨碍交通的物品也被禁止。',
      'zh-TW': '無論大小，都不得從車上往外丟東西。在道路上放置妨礙交通的物品也被禁止。',
      'en-US':
        'Nothing may be thrown from a vehicle, whatever its size. Placing things on the road that obstruct traffic is prohibited too.',
      'vi-VN': 'Không được vứt đồ từ trên xe, dù lớn hay nhỏ. Đặt vật gây cản trở giao thông trên đường cũng bị cấm.',
      'ko-KR':
        '크기와 상관없이 차에서 물건을 던져 버리면 안 됩니다. 교통에 방해되는 물건을 도로에 두는 것도 금지입니다.',
      'ne-NP': 'सानो होस् वा ठूलो, गाडीबाट केही पनि फाल्नु हुँदैन। आवागमनमा बाधा पुग्ने सामान सडकमा राख्न पनि निषेध छ।',
    },
  },
  {
    id: 'c09',
    section: '第1章 第4节',
    truth: {
      'ja-JP': '飲酒運転では、運転した人のほか、飲酒運転になると知りながら酒や車を提供した人も処罰される。',
      'zh-CN': '发生酒后驾驶时，驾驶人会受处罚，明知对方会酒后驾驶仍提供酒或车辆的人也会受处罚。',
      'zh-TW': '發生酒後駕駛時，駕駛人會受處罰，明知對方會酒後駕駛仍提供酒或車輛的人也會受處罰。',
      'en-US':
        'For drunk driving the driver is punished, and a person who supplied the alcohol or the vehicle knowing it would happen is punished too.',
      'vi-VN':
        'Khi lái xe sau khi uống rượu bia, người lái bị xử phạt, và người biết trước việc đó mà vẫn cung cấp rượu bia hoặc xe cũng bị xử phạt.',
      'ko-KR': '음주운전을 하면 운전한 사람뿐 아니라, 음주운전이 될 것을 알면서 술이나 차를 제공한 사람도 처벌된다.',
      'ne-NP':
        'मदिरा पिएर गाडी चलाएमा चालकलाई सजाय हुन्छ, र त्यसो हुने थाहा पाएर पनि मदिरा वा गाडी दिने व्यक्तिलाई पनि सजाय हुन्छ।',
    },
    misreading: {
      'ja-JP': '飲酒運転では、運転した人は処罰されるが、飲酒運転になると知りながら酒や車を提供した人は処罰されない。',
      'zh-CN': '发生酒后驾驶时，驾驶人会受处罚，明知对方会酒后驾驶仍提供酒或车辆的人则不会受处罚。',
      'zh-TW': '發生酒後駕駛時，駕駛人會受處罰，明知對方會酒後駕駛仍提供酒或車輛的人則不會受處罰。',
      'en-US':
        'For drunk driving the driver is punished, but a person who supplied the alcohol or the vehicle knowing it would happen is not punished.',
      'vi-VN':
        'Khi lái xe sau khi uống rượu bia, người lái bị xử phạt, nhưng người biết trước việc đó mà vẫn cung cấp rượu bia hoặc xe thì không bị xử phạt.',
      'ko-KR':
        '음주운전을 하면 운전한 사람은 처벌되지만, 음주운전이 될 것을 알면서 술이나 차를 제공한 사람은 처벌되지 않는다.',
      'ne-NP':
        'मदिरा पिएर गाडी चलाएमा चालकलाई सजाय हुन्छ, तर त्यसो हुने थाहा पाएर पनि मदिरा वा गाडी दिने व्यक्तिलाई भने सजाय हुँदैन।',
    },
    explanation: {
      'ja-JP': '飲酒運転をするおそれのある人に酒を出したり、車を貸したりしてはいけません。提供した人も処罰の対象です。',
      'zh-CN': '不得向可能酒后驾驶的人提供酒或出借车辆。提供者同样会受到处罚。',
      'zh-TW': '不得向可能酒後駕駛的人提供酒或出借車輛。提供者同樣會受到處罰。',
      'en-US':
        'You must not serve alcohol or lend a vehicle to someone who is likely to drink and drive. Those who supply them are punished as well.',
      'vi-VN':
        'Không được mời rượu bia hoặc cho mượn xe đối với người có khả năng lái xe sau khi uống. Người cung cấp cũng bị xử phạt.',
      'ko-KR': '음주운전을 할 우려가 있는 사람에게 술을 주거나 차를 빌려주면 안 됩니다. 제공한 사람도 처벌 대상입니다.',
      'ne-NP': 'मदिरा पिएर गाडी चलाउन सक्ने व्यक्तिलाई मदिरा वा गाडी दिनु हुँदैन। दिने व्यक्तिलाई पनि सजाय हुन्छ।',
    },
  },
  {
    id: 'c10',
    section: '第1章 第2节',
    truth: {
      'ja-JP':
        '信号機がなく「止まれ」の標識がある交差点では、ほかの車や歩行者が見えないときも、停止線の直前で一時停止する。',
      'zh-CN': '在没有信号灯、设有“止まれ”（停）标志的交叉路口，看不到其他车辆和行人时，也要在停止线前完全停稳。',
      'zh-TW': '在沒有號誌燈、設有「止まれ」（停）標誌的交岔路口，看不到其他車輛和行人時，也要在停止線前完全停穩。',
      'en-US':
        'At an intersection with a stop sign (止まれ) and no traffic light, when no other vehicle or pedestrian is in sight, you still come to a complete stop just before the stop line.',
      'vi-VN':
        'Tại giao lộ không có đèn tín hiệu và có biển “止まれ” (dừng lại), khi không thấy xe khác hay người đi bộ thì vẫn phải dừng hẳn ngay trước vạch dừng.',
      'ko-KR':
        '신호등이 없고 ‘止まれ’(정지) 표지가 있는 교차로에서는 다른 차나 보행자가 보이지 않을 때도 정지선 바로 앞에서 일시정지한다.',
      'ne-NP':
        'ट्राफिक बत्ती नभएको र “止まれ” (रोक्नुहोस्) चिन्ह भएको चोकमा, अरू गाडी वा पैदलयात्री नदेखिँदा पनि स्टप लाइनको ठीक अघि पूर्ण रूपमा रोकिनुपर्छ।',
    },
    misreading: {
      'ja-JP':
        '信号機がなく「止まれ」の標識がある交差点では、ほかの車や歩行者が見えないときは、停止線を徐行して通過できる。',
      'zh-CN': '在没有信号灯、设有“止まれ”（停）标志的交叉路口，看不到其他车辆和行人时，可以徐行通过停止线。',
      'zh-TW': '在沒有號誌燈、設有「止まれ」（停）標誌的交岔路口，看不到其他車輛和行人時，可以徐行通過停止線。',
      'en-US':
        'At an intersection with a stop sign (止まれ) and no traffic light, when no other vehicle or pedestrian is in sight, you may cross the stop line if you slow to a crawl.',
      'vi-VN':
        'Tại giao lộ không có đèn tín hiệu và có biển “止まれ” (dừng lại), khi không thấy xe khác hay người đi bộ thì được đi thật chậm qua vạch dừng.',
      'ko-KR':
        '신호등이 없고 ‘止まれ’(정지) 표지가 있는 교차로에서는 다른 차나 보행자가 보이지 않을 때는 정지선을 서행으로 통과할 수 있다.',
      'ne-NP':
        'ट्राफिक बत्ती नभएको र “止まれ” (रोक्नुहोस्) चिन्ह भएको चोकमा, अरू गाडी वा पैदलयात्री नदेखिँदा अति बिस्तारै चलाएर स्टप लाइन पार गर्न पाइन्छ।',
    },
    explanation: {
      'ja-JP':
        '「止まれ」の標識では、交通の有無にかかわらず、停止線の直前（なければ交差点の直前）で一時停止します。徐行では足りません。',
      'zh-CN': '遇到“止まれ”标志，无论有无车辆行人，都要在停止线前（没有停止线时在路口前）完全停稳。仅仅徐行是不够的。',
      'zh-TW':
        '遇到「止まれ」標誌，無論有無車輛行人，都要在停止線前（沒有停止線時在路口前）完全停穩。僅僅徐行是不夠的。',
      'en-US':
        'At a stop sign, come to a complete stop just before the stop line (or the intersection, if there is no line), whether or not there is traffic. Slowing to a crawl is not enough.',
      'vi-VN':
        'Gặp biển “止まれ”, dù có xe cộ hay không cũng phải dừng hẳn ngay trước vạch dừng (không có vạch thì ngay trước giao lộ). Đi thật chậm là chưa đủ.',
      'ko-KR':
        '‘止まれ’ 표지에서는 통행 여부와 상관없이 정지선 바로 앞(없으면 교차로 바로 앞)에서 일시정지합니다. 서행만으로는 부족합니다.',
      'ne-NP':
        '“止まれ” चिन्हमा आवागमन भए पनि नभए पनि स्टप लाइनको (नभए चोकको) ठीक अघि पूर्ण रूपमा रोकिनुपर्छ। अति बिस्तारै चलाएर मात्र पुग्दैन।',
    },
  },
])
