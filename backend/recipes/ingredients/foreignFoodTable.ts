/**
 * Everyday foods in the app's other languages, by aisle. Accents and case don't matter. A star
 * stands for any ending, or for the first part of a compound: "*mehl" is "Weizenmehl" too.
 */
export const FOREIGN_FOOD_TABLE: Record<string, string> = {
  Produce: `*zwiebel, *zwiebeln, knoblauch*, *kartoffeln, kartoffel, *tomaten, karotte*, möhre*, zitrone*, limette*, äpfel, petersilie, schnittlauch, lauch, porree, *gurke, *kohl, *salat, *beeren, *pilze, *kürbis, *spinat, *sellerie, paprikaschote*, ingwer, basilikum, banane*, birne*, suppengrün
ui, uien, knoflook*, aardappel*, tomaat, wortel*, citroen*, appel, appels, prei, komkommer, peterselie, spinazie, *kool, sla, *lök, *lökar, *løg, *løk, vitlöksklyft*, potatis*, kartofler, potet*, tomat, tomater, morot, morötter, gulerod, gulerødder, gulrot, gulrøtter, sitron*, äpple*, æble*, eple*, gurka, agurk, persilja, persille
oignon*, ail, échalote*, pomme, pommes, tomate, tomates, carotte*, citron*, persil, poireau*, poivron*, champignon*, épinard*, concombre*, chou, fraise*, poire, poires, basilic, ciboulette, cebolla*, ajo, ajos, patata*, papa, papas, limón, limones, zanahoria*, pimiento*, perejil, calabac*, manzana*, naranja*, plátano*, aguacate*, lechuga, espinaca*, pepino*, puerro*
cipoll*, aglio, pomodor*, limone, limoni, patate, carota, carote, melanzan*, zucchin*, sedano, prezzemolo, basilico, funghi, mela, mele, cebola*, alho, limão, batata*, cenoura*, pimentão, abobrinha*, laranja*, maçã, alface, ceapă, cepe, usturoi, cartof*, roșii, morcov*, lămâie, ardei, pătrunjel, mărar, varză
cebul*, czosn*, ziemniak*, pomidor*, marchew*, cytryn*, jabłk*, ogór*, kapust*, pietruszk*, koper*, лук, лука, луковиц*, чеснок*, картоф*, помидор*, морков*, лимон*, яблок*, огур*, капуст*, петрушк*, укроп*, зелень, свекл*, гриб*, soğan*, sarımsak, patates, domates, havuç, maydanoz, patlıcan, salatalık, elma
bawang, kentang, wortel, lobak, cabai, cabe, cili, jahe, halia, serai, sibuyas, kamatis, luya, patatas, בצל*, שום, תפוחי אדמה, עגבני*, גזר*, לימון, פטרוזיליה, بصل*, ثوم, بطاطس, بطاطا, طماطم, جزر, ليمون*, بقدونس, پیاز, سیر, سیب, گوجه, هویج, جعفری, प्याज*, लहसुन, आलू, टमाटर, अदरक, नींबू, गाजर, हरी मिर्च, हरा धनिया
ねぎ, ネギ, にんにく, じゃがいも, トマト, にんじん, 人参, キャベツ, 大根, しょうが, 生姜, きゅうり, なす, ピーマン, レモン, しめじ, 白菜, 葱, 蔥, 蒜, 姜, 薑, 土豆, 番茄, 西红柿, 萝卜, 黄瓜, 香菜, 菇, 青椒, 茄子, 양파, 대파, 마늘, 감자, 당근, 고추, 배추, 버섯, 호박, 오이`,
  Meat: `*fleisch, *hack, *speck, *schinken, hähnchen*, *wurst, würstchen, *gehakt, kip, kipfilet*, *vlees, spekjes, *worst, kyckling*, kylling*, *färs, *kött, *kød, *kjøtt, kjøttdeig, skinka, skinke, *korv
poulet, boeuf, bœuf, porc, veau, agneau, dinde, viande, jambon, lardon*, saucisse*, pollo, carne, cerdo, ternera, jamón, manzo, maiale, salsiccia, guanciale, frango, presunto, linguiça, pui, șuncă, kurczak*, mięs*, boczek, boczku, kiełbas*, szynk*, мяс*, фарш*, куриц*, курин*, говядин*, свинин*, колбас*
tavuk, kıyma, et, eti, ayam, daging, manok, baboy, עוף, בשר, دجاج*, لحم*, مرغ, گوشت, चिकन, मटन, 肉, ベーコン, ハム, 排骨, 鸡翅, 고기, 닭, 삼겹살`,
  Seafood: `*lachs, lachsfilet*, *fisch, garnelen, zalm*, vis, garnalen, lax, laxfilé*, laks*, torsk*, fisk, räkor, rejer, reker, saumon, cabillaud, poisson*, crevette*, moules, salmón, pescado, merluza, bacalao, gambas, camarones, salmone, pesce, gamber*, vongole, peixe, bacalhau, camarão, pește, somon, łoso*, ryb*, krewet*, рыб*, лосос*, кревет*
balık, karides, ikan, udang, isda, hipon, דג, סלמון, سمك, جمبري, ماهی, میگو, मछली, 鮭, えび, エビ, 魚, 鱼, 虾, 蝦, 새우, 오징어, 생선`,
  Dairy: `*milch, *sahne, ei, eier, eigelb, eiweiß, *käse, *joghurt, margarin*, schmand, *quark, melk, eieren, *boter, *kaas, slagroom, kookroom, mjölk, mælk, ägg, æg, smör, smør, *grädde, *fløde, *fløte, rømme, ost
lait, beurre, oeuf*, œuf*, crème, fromage, yaourt*, leche, huevo*, mantequilla, queso, nata, yogur, latte, uova, uovo, tuorl*, burro, panna, formaggio, leite, ovo, ovos, manteiga, queijo, iogurte, requeijão, lapte, ou, ouă, unt, smântână, brânză, iaurt, mlek*, jaj*, masło, masła, śmietan*, ser, sera, twar*, молок*, яйц*, яиц, сливочн*, сливки, сливок, сметан*, творог*, сыр, сыра, кефир*
süt, yumurta*, tereyağ*, peynir*, yoğurt, susu, krim, telur, mentega, keju, gatas, itlog, keso, חלב, ביצ*, חמאה, גבינ*, שמנת, حليب, بيض*, زبدة, جبن*, زبادي, شیر, تخم مرغ, کره, پنیر, ماست, दूध, अंड*, मक्खन, पनीर, दही, घी, 牛乳, 卵, バター, チーズ, 生クリーム, ヨーグルト, 蛋, 牛奶, 黄油, 奶油, 우유, 달걀, 계란, 버터, 치즈`,
  Chilled: '豆腐, 두부, טופו, توفو',
  Bakery:
    '*brot, brötchen, *brood, *bröd, pain, pane, pão, pâine, chleb*, bułk*, хлеб*, ekmek, roti, donat, tinapay, לחם, خبز, نان, 食パン, 面包, 식빵',
  'Pasta, rice and grains':
    '*nudeln, reis, haferflocken, müsli, linsen, rijst, ris, nudler, spagetti, linser, havregryn, riz, pâtes, lentilles, arroz, fideos, lentejas, riso, macarrão, orez, ryż*, makaron*, kasz*, рис, риса, макарон*, гречк*, pirinç, makarna, mercimek, beras, bigas, אורז, أرز, عدس, برنج, चावल, दाल, 米, ご飯, ごはん, うどん, 麺, 面条, 쌀, 국수',
  Baking: `*mehl, *zucker, backpulver, *hefe, *stärke, kakao*, *schokolade, bloem, *suiker, bakpoeder, gist, *mjöl, mel, hvedemel, hvetemel, *socker, *sukker, bakpulver, bagepulver, bakepulver, jäst, gær, gjær
farine, sucre, levure, chocolat, harina, masa, azúcar, levadura, polvo de hornear, farina, zucchero, lievito, cioccolato, farinha, açúcar, fermento, leite condensado, făină, zahăr, drojdie, praf de copt, mąka, mąki, cukier, cukru, drożdż*, мука, муки, сахар*, дрожж*, разрыхлител*, крахмал*
un, şeker*, maya, kabartma tozu, tepung, gula, asukal, קמח, סוכר, אבקת אפייה, دقيق, طحين, سكر, خميرة, آرد, شکر, आटा, मैदा, बेसन, चीनी, 砂糖, 小麦粉, 薄力粉, 強力粉, 片栗粉, 糖, 面粉, 麵粉, 淀粉, 酵母, 설탕, 밀가루`,
  'Canned goods':
    '*brühe, tomatenmark, kokosmilch, *bouillon, kokosmelk, *buljong, kokosmjölk, lait de coco, caldo, leche de coco, leite de coco, brodo, bulion*, бульон*, salça*, tavuk suyu, santan, kaldu',
  'Oils and condiments': `öl, *olivenöl, rapsöl, pflanzenöl, sonnenblumenöl, *essig, senf, honig, *soße, *olie, *azijn, mosterd, honing, *saus, *olja, *olje, *vinäger, senap, sennep, honung, honning, huile, vinaigre, moutarde, miel, aceite, vinagre, mostaza, olio, aceto, miele, azeite, óleo, molho, ulei, oțet, miere, olej*, oliw*, ocet, octu, miód, miodu, масло, масла, уксус*, майонез*, соус*, мед, меда
zeytinyağ*, yağ, sirke, bal, minyak, kecap, kicap, cuka, mantika, suka, toyo, שמן, חומץ, דבש, زيت, خل, عسل, روغن, سرکه, तेल, शहद, 油, しょうゆ, みりん, 酢, 味噌, みそ, ソース, マヨネーズ, 醋, 酱, 醬, 生抽, 老抽, 料酒, 간장, 기름, 식용유, 고추장, 된장, 식초`,
  Spices: `*salz, *pfeffer, paprikapulver, zimt, curcuma, muskat*, *kümmel, lorbeer*, *zout, *peper, kaneel, nootmuskaat, *peppar, *peber, kanel, sel, poivre, cannelle, muscade, laurier, sal, pimienta, canela, comino, pimentón, sale, pepe, cannella, noce moscata, pimenta, cominho, sare, piper, sól, soli, pieprz*, cynamon*, соль, соли, перец, перца, кориц*
tuz, karabiber, pul biber, kimyon, tarçın, garam, merica, lada, kunyit, asin, paminta, מלח, כמון, קינמון, פלפל שחור, ملح, كمون, قرفة, فلفل أسود, نمک, زردچوبه, دارچین, زعفران, नमक, हल्दी, जीरा, मसाला, 塩, こしょう, 胡椒, 盐, 鹽, 花椒, 八角, 소금, 후추, 고춧가루`,
  'Nuts and seeds':
    '*nüsse, mandel*, mandler, *noten, *nötter, *nødder, noix, noisette*, amande*, nueces, almendra*, noci, mandorle, nozes, nuci, orzech*, migdał*, орех*, ceviz, badem, אגוז*, שקדים, لوز, گردو, بادام, काजू, बादाम, ごま, 芝麻, 花生, 참깨',
  Drinks:
    'wasser, wein, rotwein, weißwein, *saft, kaffee, bier, wijn, koffie, vatten, vand, vann, kaffe, eau, vin, café, bière, agua, vino, cerveza, acqua, vinho, cerveja, apă, woda, wody, wino, вода, воды, вино, кофе, чай, su, kahve, tubig, מים, ماء, آب, पानी, 水, 酒',
  Household:
    'toilettenpapier, klopapier, *mittel, backpapier, wc-papier, toalettpapper, toiletpapir, papier toilette, lessive, papel higiénico, carta igienica, papier toaletowy, туалетная бумага, tuvalet kağıdı, 洗剤',
  'Personal care':
    'zahnpasta, *seife, tandpasta, dentifrice, savon, jabón, champú, dentifricio, шампунь, ätherisches öl, huile essentielle, aceite esencial, olio essenziale, óleo essencial',
  Baby: 'windeln, luiers, blöjor, couches, pañales, pannolini, fraldas, lampin, tisu basah, bubur bayi',
  Pets: 'makanan kucing, makanan anjing, pasir kucing',
};
