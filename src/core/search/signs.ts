/** What is cooked in Taiwan and in Beijing is written in different signs. */
const TRADITIONAL = `
  雞麵飯湯魚豬蝦醬燒滷燉鹹鹽醃鍋餅餃餛飩雙絲條塊貝蘿蔔薑蔥絞燴鮮鴨鵝蠔蠣鱈檸綠紅黃藍粵臺灣廣東揚爐煙滾熱涼
  乾釀腸臘腳頭圓團葉蓮棗銀鑲蘆萵筍凍鹵宮陽貴婦與優蘋蓋漢壺雜麥穀餡饅飲龍獅過橋線擔門韓國豐濃簡單葷鱔鱸鯽魷鰻鳳馬鈴鴿
  蘭櫻薩義賣雲燻燜燙鬆漿媽爺傳統經減營養電氣歐蘇寶關納烏針鮑藥發鐵貼殼籠點捲齋兩鮭鯉楊莧懶無補廚蒓`;
const SIMPLIFIED = `
  鸡面饭汤鱼猪虾酱烧卤炖咸盐腌锅饼饺馄饨双丝条块贝萝卜姜葱绞烩鲜鸭鹅蚝蛎鳕柠绿红黄蓝粤台湾广东扬炉烟滚热凉
  干酿肠腊脚头圆团叶莲枣银镶芦莴笋冻卤宫阳贵妇与优苹盖汉壶杂麦谷馅馒饮龙狮过桥线担门韩国丰浓简单荤鳝鲈鲫鱿鳗凤马铃鸽
  兰樱萨义卖云熏焖烫松浆妈爷传统经减营养电气欧苏宝关纳乌针鲍药发铁贴壳笼点卷斋两鲑鲤杨苋懒无补厨莼`;
const signsIn = (table: string) => [...table.replace(/\s/g, '')];
const simplified = signsIn(SIMPLIFIED);
export const SIMPLIFIED_SIGNS: Record<string, string> = Object.fromEntries(
  signsIn(TRADITIONAL).map((sign, i) => [sign, simplified[i] ?? sign]),
);

/** What Japanese recipes have in signs as often as in kana. Shorter kana would be found in other words. */
export const IN_KANA: Record<string, string> = Object.fromEntries(
  `焼き やき, 揚げ あげ, 唐揚げ からあげ, 炒め いため, 蒸し むし, 和え あえ, 煮物 にもの, 肉じゃが にくじゃが
  お好み おこのみ, ご飯 ごはん, 卵 たまご, 玉子 たまご, 味噌 みそ, 生姜 しょうが, 胡麻 ごま, 豆腐 とうふ, 餃子 ぎょうざ
  蕎麦 そば, 海老 えび, 大根 だいこん, 人参 にんじん, 玉ねぎ たまねぎ, 南瓜 かぼちゃ, ほうれん草 ほうれんそう, じゃが芋 じゃがいも, 里芋 さといも`
    .split(/,\s+|\n\s+/)
    .map((pair) => pair.split(' ')),
);
