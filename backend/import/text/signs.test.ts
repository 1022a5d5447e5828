import { plainLine, withPlainLetters } from './signs';

test.each([
  ['bold and script letters', '𝗦𝗮𝘂𝗰𝗲 𝓇ℯ𝒸𝒾𝓅ℯ', 'Sauce recipe'],
  ['letters in circles and squares', 'Ⓢⓐⓤⓒⓔ 🅂🄰🅄🄲🄴 🆂🅰🆄🅲🅴', 'Sauce SAUCE SAUCE'],
  ['small capitals', 'ꜱᴀᴜᴄᴇ', 'sauce'],
  ['wide letters', '１．Ａ醤油', '1．A醤油'],
  ['black circles and pictures in black', '❶切る ➋煮る ☑︎卵', '①切る ②煮る ☑卵'],
  ['a blood group', 'Type 🅰', 'Type 🅰'],
  ['blank lines that are none', 'Soup\n\u2800\n2 eggs', 'Soup\n \n2 eggs'],
  ['marks of direction', '\u200f2 ביצים\u200f', '2 ביצים'],
  ['the joiner of Persian', 'آماده\u200cسازی', 'آماده\u200cسازی'],
  [
    'copied messages',
    '[12/03/2024, 18:42:11] Anna: 2 eggs\n12/3/24, 18:42 - Anna: Milk',
    '2 eggs\nMilk',
  ],
  [
    'a time in front of a colon',
    '8:30: mix\n[Sauce] 2 eggs: beat\n[00:01:35] Sauce: stir',
    '8:30: mix\n[Sauce] 2 eggs: beat\n[00:01:35] Sauce: stir',
  ],
])('%s', (_, written, read) => expect(withPlainLetters(written)).toBe(read));

test.each([
  ['☕️ Tiramisù ☕️', 'Tiramisù'],
  ['Sauce 👇🏽', 'Sauce:'],
  ['1️⃣ Boil it 🔥 #dinner', '1. Boil it'],
  ['*Sauce:* 2 * 3 eggs', 'Sauce: 2 * 3 eggs'],
  ['Serve it. Tag me @ana!', 'Serve it.'],
  ['Follow me for more', ''],
  ['ऐसी और रेसिपी के लिए फॉलो करें', ''],
  ['Ikuti saya untuk resep lainnya', ''],
  ['Music: Somebody', ''],
  ['Tag someone who needs this!', ''],
  ['Like, save & share!', ''],
  ['Werbung | unbezahlt', ''],
  ['Instagram ► @ana', ''],
  ['TikTok-style feta pasta'],
  ['Home › Recipes › Soup', ''],
  // What a step says stays, whatever is asked for behind it.
  ['Serve warm, follow me for more!'],
  ['Top with whatever you like and share it.'],
  ['Save and share the sauce between two bowls.'],
  ['पैकेट के निर्देश फॉलो करें'],
  ['Kabarması için takip edin'],
  ['关注一下火候'],
])('the signs of "%s"', (line, plain = line) => expect(plainLine(line)).toBe(plain));
