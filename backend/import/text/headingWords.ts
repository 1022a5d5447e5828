/** What stands over the parts of a recipe, by languages. Accents and case don't matter. */
export const HEADING_WORDS = {
  ingredients: `
ingredient, ingredients, the ingredients, ingredient list, ingredients list, list of ingredients, recipe ingredients, main ingredients, ingredients needed, ingredients required, ingredient checklist
you need, you'll need, you will need, what you need, what you'll need, what you will need, here's what you need, things you'll need, what i used, what i use, shopping list, what's in it, what goes in, what we send, from your pantry, not included in your delivery, gather
zutaten, die zutaten, zutatenliste, du brauchst, brauchst, ihr braucht, das braucht ihr, man braucht, ihr benötigt, das benötigt ihr, das brauchst du, das brauchen sie, man nehme, was du brauchst, das brauchts, das braucht's, einkaufsliste
les ingrédients, liste des ingrédients, il vous faut, ce qu'il vous faut, il te faut, il nous faut, ingredientes, los ingredientes, lista de ingredientes, necesitas, necesitamos, vas a necesitar, vamos a necesitar, qué necesitas, lo que necesitas, você vai precisar, ingredienti, gli ingredienti, cosa serve, occorrente, cosa ti serve, ti serve, ti servono
ingrediënten, benodigdheden, dit heb je nodig, wat heb je nodig, boodschappenlijst, bestanddele
ingredienser, ingrediensene, ingrediensar, du behöver, det här behöver du, du trenger, dette trenger du, det skal du bruge, du skal bruge, ainekset, ainesosat, raaka-aineet, hráefni, innihald
składniki, lista składników, ingrediente, malzemeler, gerekli malzemeler, ai nevoie de, potrzebujesz, malzemeleri, malzeme listesi, suroviny, ingredience, ingrediencie, potřebujeme, hozzávalók, sastojci, sestavine, koostisosad, ingredientai, sastāvdaļas
ингредиенты, продукты, состав, вам понадобится, нам понадобится, вам потребуется, понадобится, потребуется, что нужно, нам нужно, інгредієнти, съставки, продукти, необходими продукти, састојци, υλικά, τα υλικά, συστατικά
bahan, bahan2, bahan-bahan, bahan bahan, bahan utama, bahan-bahannya, sangkap, mga sangkap, nguyên liệu, ส่วนผสม, วัตถุดิบ
מצרכים, המצרכים, מה צריך, מרכיבים, המרכיבים, רכיבים, חומרים, المكونات, مكونات, المقادير, مقادير, مواد لازم, مواد اولیه, اجزاء
सामग्री, आवश्यक सामग्री, উপকরণ, தேவையான பொருட்கள், 材料, 具材, 食材, 用料, 原料, 配料, 主料, 食材明细, 所需材料, 食材准备, 准备食材, 材料准备, 재료, 준비물, 준비 재료, 준비재료, 기본 재료, 주재료, 필수 재료`,
  directions: `
direction, directions, instruction, instructions, method, methods, steps, preparation, preparations, procedure, the directions, the instructions, the method, the steps, the preparation, the procedure
how to, how to make, how to make it, how to cook, how to cook it, how to prepare, how to do it, how it's done, how i made it, how i make it, how i did it, here's how, what to do, what you do, make it, to make, to prepare, let's cook, let's make it, let's get cooking
cooking instructions, cooking directions, cooking method, cooking steps, recipe instructions, recipe directions, recipe method, recipe steps, recipe preparation, preparation method, preparation steps, preparation instructions, method of preparation, step by step, step-by-step, step by step instructions, step-by-step instructions
zubereitung, die zubereitung, anleitung, anweisungen, zubereitungsschritte, arbeitsschritte, schritte, so geht's, so gehts, so geht es, und so geht's, so wird's gemacht, so wirds gemacht, und so wirds gemacht, und so wird's gemacht, schritt für schritt
la préparation, étapes, les étapes, étapes de préparation, étapes de la recette, préparation de la recette, réalisation, méthode, marche à suivre, progression, mode de préparation, déroulé, comment faire, comment préparer
preparación, la preparación, elaboración, instrucciones, pasos, paso a paso, procedimiento, modo de preparación, modo de elaboración, cómo hacer, cómo preparar, cómo se hace
preparazione, procedimento, istruzioni, esecuzione, come preparare, come fare, come si prepara, come si fa, modo, modo de preparo, modo de fazer, modo de preparação, preparo, preparação, instruções, como fazer, passo a passo, confeção, confecção
bereiding, bereidingswijze, werkwijze, instructies, stappen, aan de slag, zo maak je het, zo maak je, hoe maak je, bereiden, metode
gör så här, gör såhär, så här gör du, så gör du, tillagning, instruktioner, fremgangsmåde, fremgangsmåte, framgangsmåte, sådan gør du, tilberedning, slik gjør du, slik gjør du det, valmistus, valmistusohje, ohje, ohjeet, tee näin, aðferð
przygotowanie, sposób przygotowania, wykonanie, sposób wykonania, przygotowanie krok po kroku, mod de preparare, preparare, instrucțiuni, cum se face, yapılışı, hazırlanışı, nasıl yapılır, postup, postup přípravy, příprava, elkészítés, elkészítése, priprema, postopek, valmistamine, gaminimas, pagatavošana
приготовление, способ приготовления, как приготовить, как готовить, инструкция, инструкция приготовления, пошаговый рецепт, пошаговое приготовление, приготування, спосіб приготування, приготвяне, начин на приготвяне, припрема, εκτέλεση, οδηγίες, διαδικασία, μέθοδος, μέθοδος εκτέλεσης
cara membuat, cara memasak, cara masak, cara buat, cara pembuatan, cara penyediaan, cara-cara, cara2, cara, langkah, langkah-langkah, paraan ng pagluluto, paraan, mga hakbang, paano lutuin, cách làm, cách nấu, hướng dẫn, thực hiện, วิธีทำ, ขั้นตอน
אופן ההכנה, אופן הכנה, איך מכינים, הוראות הכנה, הכנה, שלבי ההכנה, طريقة التحضير, طريقة العمل, طريقة الإعداد, طريقة عمل, الطريقة, التحضير, الخطوات, خطوات التحضير, طرز تهیه, روش تهیه, دستور پخت, طرز پخت
विधि, बनाने की विधि, बनाने का तरीका, तरीका, প্রণালী, செய்முறை, 作り方, つくり方, つくりかた, 作り方は以下, 手順, 調理方法, 下準備, 下ごしらえ, 做法, 作法, 步骤, 步驟, 做法步骤, 制作方法, 制作步骤, 操作步骤, 烹饪步骤, 料理步驟, 만드는 법, 만드는법, 만드는 방법, 만들기, 조리법, 조리 순서, 조리순서, 순서, 만드는 순서, 조리 과정, 조리과정, 조리 방법, 요리 순서, 요리순서`,
  notes: `
note, notes, tip, tips, recipe note, recipe notes, recipe tip, recipe tips, cook's note, cook's notes, cook's tip, cook's tips, cooks notes, chef's note, chef's notes, chef's tip, chef's tips, top tip, top tips, pro tip, pro tips, tips and tricks, tips & tricks, expert tips, footnotes
storage, storing, how to store, how to freeze, how to reheat, how to serve, make ahead, make it ahead, variations, substitutions, serving suggestions, what to serve with
hinweis, hinweise, tipp, tipps, notizen, anmerkungen, nota, notas, consejos, trucos, trucos y consejos, consejos y trucos, dica, dicas, note de l'auteur, notes de l'auteur, notes et astuces, astuce, astuces, conseils, informações adicionais, consigli, consiglio, conservazione, notities, opmerkingen, noter, wskazówki, porady, uwagi, sfaturi, püf noktası, püf noktaları, vinkki, megjegyzés, совет, советы, catatan, הערות, טיפים, ملاحظات, نصائح, نکات, सुझाव, ポイント, コツ, 小贴士, 小貼士, 팁`,
  other: `
my gear, my equipment, camera gear, equipment, special equipment, equipment needed, tools, utensils, utensilien, ustensiles, matériel, utensilios, keukenspullen
nutrition, nutritional, nutrition facts, nutritional facts, nutrition info, nutritional info, nutrition information, nutritional information, nutritional value, nutritional values, nutrition per serving, macros, macros per serving, per serving
nährwerte, nährwertangaben, nährwerte pro portion, valeurs nutritionnelles, informations nutritionnelles, valeur nutritive, información nutricional, informação nutricional, valori nutrizionali, voedingswaarde, voedingswaarden, näringsvärde, näringsvärden, näringsvärde per portion, voedingswaarde per portie, voedingswaarden per portie, valeurs nutritionnelles par portion, información nutricional por ración, información nutricional por porción, informação nutricional por porção, valori nutrizionali per porzione, næringsindhold pr. portion, næringsinnhold per porsjon, wartości odżywcze na porcję, næringsindhold, næringsinnhold, wartości odżywcze, valori nutriționale, besin değerleri, пищевая ценность, энергетическая ценность, 栄養成分, 营养成分, 영양 정보
comments, reviews, ratings, leave a reply, leave a comment, related, related recipes, related posts, related articles, similar recipes, more recipes, other recipes, popular recipes, latest recipes, you may also like, you might also like, more like this, about the author, share this, like this, tags, categories, faq, faqs, frequently asked questions
schreibe einen kommentar, hinterlasse einen kommentar, schreib einen kommentar, laisser un commentaire, deja un comentario, deja una respuesta, lascia un commento, deixe um comentário, deixe uma resposta, geef een reactie, plaats een reactie, lämna ett svar, lämna en kommentar, skriv et svar, skriv en kommentar, legg igjen en kommentar, dodaj komentarz, zostaw komentarz, lasă un răspuns, lasă un comentariu, bir yanıt yazın, yorum yap, добавить комментарий, оставить комментарий, כתיבת תגובה, اترك تعليقا, اترك رد
kommentare, bewertungen, ähnliche rezepte, weitere rezepte, commentaires, recettes similaires, vous aimerez aussi, comentarios, recetas relacionadas, receitas relacionadas, veja também, commenti, ricette correlate, reacties, gerelateerde recepten, kommentarer, fler recept, komentarze, podobne przepisy, comentarii, yorumlar, benzer tarifler, komentáře, hozzászólások, комментарии, похожие рецепты, σχόλια, komentar, תגובות, التعليقات, نظرات, コメント, 関連レシピ, 评论, 相关菜谱, 댓글`,
};

/** Parts of a dish, which stand over their ingredients even without a colon. */
export const DISH_PARTS = `
base, batter, crust, dough, dressing, filling, frosting, icing, garnish, garnishes, glaze, marinade, sauce, topping, toppings, to serve, for serving, to garnish, to finish, to decorate, assembly, cake, salad, crumble, streusel, dry, wet, dry ingredients, wet ingredients, decoration
teig, belag, füllung, guss, boden, soße, außerdem, ausserdem, glasur, garniture, pâte, relleno, masa, recheio, cobertura, molho, impasto, ripieno, deeg, vulling, fyllning, deg, garnering, tillbehör, tilbehør, till servering, til servering, bumbu halus, bahan pelengkap, pelengkap, fyll, fyld, dej, ciasto, nadzienie, dodatkowo, aluat, umplutura, тесто, начинка, 양념장, 양념, 合わせ調味料, 調味料, 調味, 调味, つけだれ, 调料汁, 酱汁, 腌料, 醃料`;

/** How the title of a group begins. */
export const FOR_THE = `
for the, to make the, für den, für die, für das, pour le, pour la, pour les, para el, para la, para los, para las, para o, para a, per il, per la, per lo, per i, per le, per gli, voor de, voor het, pentru, для, για το, για τη, για την, untuk, برای`;

export const STEP_WORDS = `
step, schritt, étape, paso, passo, stap, steg, trin, trinn, vaihe, krok, pasul, pas, adım, lépés, korak, шаг, крок, стъпка, βήμα, langkah, hakbang, bước, שלב, الخطوة, خطوة, مرحله, चरण, स्टेप, ステップ, 手順, 步骤, 步驟, 단계, fase`;

/** What stands before a time. The app's own screens and most pages call them so. */
export const TIME_LABELS = {
  prep: `
prep time, prep, preparation time, preparation, vorbereitungszeit, arbeitszeit, zubereitungszeit, vorbereitung, vorbereiten, zubereitung
temps de préparation, préparation, prép., tiempo de preparación, preparación, prep., tempo di preparazione, preparazione, tempo de preparo, tempo de preparação, preparo, preparação
voorbereidingstijd, bereidingstijd, voorbereiding, voorbereiden, förberedelsetid, förberedelse, forberedelsestid, forberedelse, forb., czas przygotowania, przygotowanie, przygot., timp de preparare, preparare
hazırlama süresi, hazırlama, hazırlık süresi, hazırlık, время подготовки, подготовка, waktu persiapan, persiapan, masa penyediaan, penyediaan, oras ng paghahanda, paghahanda
זמן הכנה, הכנה, وقت التحضير, مدة التحضير, التحضير, زمان آماده‌سازی, زمان آماده سازی, آماده‌سازی, آماده سازی, तैयारी का समय, तैयारी, 準備時間, 下準備, 准备时间, 准备, 준비 시간, 준비시간, 준비`,
  cook: `
cook time, cooking time, cooking, cook, bake time, baking time, baking, bake, kochzeit, backzeit, koch-/backzeit, garzeit, kochen
temps de cuisson, cuisson, tiempo de cocción, cocción, tempo di cottura, cottura, tempo de cozimento, tempo de cozedura, cozimento
kooktijd, baktijd, oventijd, koken, tillagningstid, tillagning, koktid, ugnstid, tilberedningstid, tilberedning, kogetid, bagetid, koketid, steketid
czas gotowania, czas pieczenia, gotowanie, timp de gătire, timp de coacere, gătire, pişirme süresi, pişirme, время приготовления, время готовки, готовка
waktu memasak, masa memasak, memasak, oras ng pagluluto, pagluluto, זמן בישול, זמן אפייה, בישול, وقت الطهي, مدة الطهي, الطهي, زمان پخت, پخت
पकाने का समय, पकाना, 調理時間, 加熱時間, 調理, 烹饪时间, 烹飪時間, 烹饪, 조리 시간, 조리시간, 조리`,
  total: `
total time, total, ready in, gesamtzeit, gesamt, fertig in, temps total, durée totale, prêt en, tiempo total, listo en, tempo totale, pronto in, tempo total, pronto em
totale tijd, totaal, klaar in, total tid, totaltid, totalt, klar på, czas całkowity, łączny czas, łącznie, timp total, toplam süre, toplam, общее время, всего
waktu total, total waktu, jumlah masa, jumlah, kabuuang oras, kabuuan, זמן כולל, סה"כ, الوقت الإجمالي, الإجمالي, زمان کل, مجموع
कुल समय, कुल, 合計時間, 所要時間, 合計, 总时间, 總時間, 总计, 총 시간, 총시간, 합계`,
};
