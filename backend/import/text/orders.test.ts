import { isOrder } from './orders';

test.each([
  ['en', 'top with berries', 'stir-fry sauce'],
  ['de', 'Zwiebeln schneiden und anbraten', 'Öl zum Braten', 'Zwiebeln in kleinen Würfeln'],
  ['fr', 'Ajoutez 2 œufs', 'Noix de muscade', 'Pour la pâte'],
  ['es', 'Se derrite la mantequilla', 'Nuez moscada', 'Mezcla de especias', 'Para la masa'],
  ['it', 'Pela le patate', 'Tutti gli aromi'],
  ['pt', 'Deixa o feijão de molho', 'Açúcar a gosto'],
  ['nl', 'Pasta koken en laten afkoelen', 'Olie om te bakken'],
  ['pl', 'Mięso pokroić', 'Pięć jajek'],
  ['ro', 'Se coc vinetele', 'Unt la temperatura camerei'],
  ['ru', 'Мясо нарезать и обжарить', 'Соль по вкусу', 'Пять яиц', 'Треть стакана сахара'],
  ['ru', 'Обжарьте лук', 'Спагетти'],
  ['tr', '200 derece fırında pişir', 'Aldığı kadar un'],
  ['ar', 'اغسلي العدس', 'زيت الزيتون'],
  ['fa', 'پیاز را تفت', 'نمک'],
  ['he', 'מקציפים חמאה', 'מלפפונים קטנים'],
  ['hi', '5 मिनट पकाएं', 'नमक स्वादानुसार'],
  ['fil', 'Igisa ang bawang', 'Dahon ng laurel'],
  ['ja', '肉を焼く', '皮をむいた芋'],
  ['ko', '돼지고기 볶기', '돼지고기', '딸기'],
  ['nl', 'Rijst koken (liefst een dag ervoor)', 'Rijst (gekookt)'],
  ['tr', 'Makarnayı haşla süz', 'Pekmez', 'Mayonez'],
  ['id', 'Seduh kopi', 'Kopi bubuk'],
  ['en', 'muddle, add ice', 'ice'],
  ['ko', '파를 썬다', '베이킹 소다', '참치 마요', '가을 무'],
  ['zh', '面条煮熟捞出', '小葱一把'],
  ['zh', '五花肉切块焯水', '西兰花200g（焯水）'],
])('in %s "%s" tells what to do', (_, order, ...foods) => {
  expect([order, ...foods].filter(isOrder)).toEqual([order]);
});
