/** What is cooked in Taiwan and in Beijing is written in different signs: the traditional one, then the simplified. */
export const SIMPLIFIED_SIGNS: Record<string, string> = Object.fromEntries(
  `雞鸡 麵面 飯饭 湯汤 魚鱼 豬猪 蝦虾 醬酱 燒烧 滷卤 燉炖 鹹咸 鹽盐 醃腌 鍋锅 餅饼 餃饺 餛馄 飩饨 雙双 絲丝 條条 塊块 貝贝
  蘿萝 蔔卜 薑姜 蔥葱 絞绞 燴烩 鮮鲜 鴨鸭 鵝鹅 蠔蚝 蠣蛎 鱈鳕 檸柠 綠绿 紅红 黃黄 藍蓝 粵粤 臺台 灣湾 廣广 東东 揚扬 爐炉
  煙烟 滾滚 熱热 涼凉 乾干 釀酿 腸肠 臘腊 腳脚 頭头 圓圆 團团 葉叶 蓮莲 棗枣 銀银 鑲镶 蘆芦 萵莴 筍笋 凍冻 鹵卤 宮宫 陽阳
  貴贵 婦妇 與与 優优 蘋苹 蓋盖 漢汉 壺壶 雜杂 麥麦 穀谷 餡馅 饅馒 飲饮 龍龙 獅狮 過过 橋桥 線线 擔担 門门 韓韩 國国 豐丰
  濃浓 簡简 單单 葷荤 鱔鳝 鱸鲈 鯽鲫 魷鱿 鰻鳗 鳳凤 馬马 鈴铃 鴿鸽 蘭兰 櫻樱 薩萨 義义 賣卖 雲云 燻熏 燜焖 燙烫 鬆松 漿浆
  媽妈 爺爷 傳传 統统 經经 減减 營营 養养 電电 氣气 歐欧 蘇苏 寶宝 關关 納纳 烏乌 針针 鮑鲍 藥药 發发 鐵铁 貼贴 殼壳 籠笼
  點点 捲卷 齋斋 兩两 鮭鲑 鯉鲤 楊杨 莧苋 懶懒 無无 補补 廚厨 蒓莼`
    .split(/\s+/)
    .map((pair) => [...pair]),
);

/** What Japanese recipes have in signs as often as in kana. Shorter kana would be found in other words. */
export const IN_KANA: Record<string, string> = Object.fromEntries(
  `焼き やき, 揚げ あげ, 唐揚げ からあげ, 炒め いため, 蒸し むし, 和え あえ, 煮物 にもの, 肉じゃが にくじゃが
  お好み おこのみ, ご飯 ごはん, 卵 たまご, 玉子 たまご, 味噌 みそ, 生姜 しょうが, 胡麻 ごま, 豆腐 とうふ, 餃子 ぎょうざ
  蕎麦 そば, 海老 えび, 大根 だいこん, 人参 にんじん, 玉ねぎ たまねぎ, 南瓜 かぼちゃ, ほうれん草 ほうれんそう, じゃが芋 じゃがいも, 里芋 さといも`
    .split(/,\s+|\n\s+/)
    .map((pair) => pair.split(' ')),
);
