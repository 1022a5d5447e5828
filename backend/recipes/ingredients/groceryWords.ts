import type { AppLanguageCode } from '#/i18n/languages';

/**
 * Everyday groceries that only their own language names, or names otherwise than the rest, by aisle.
 * Stars stand for what they do in the table of foreign foods.
 */
export const GROCERY_WORDS: Record<Exclude<AppLanguageCode, 'en' | 'en-GB'>, string> = {
  de: `
Produce: *orange, orangen, *traube, *trauben, *gurken, *paprika, brokkoli, *rüben, radieschen, kiwis, mangos, melone*, ananas, pfirsich*, pflaume*, kirschen, fenchel, kräuter, rucola
Bakery: toast*, *brezel, brezeln, *kuchen, semmel*
Pasta, rice and grains: *flocken, couscous, bulgur
Baking: semmelbrösel, paniermehl, rosinen, *zucker, vanille*
Canned goods: *oliven, kichererbsen, *bohnen, mais, *suppe
Oils and condiments: *marmelade, konfitüre, nussnougatcreme, *aufstrich, erdnussbutter
Spices: getrocknete kräuter, currypulver
Frozen: eis, speiseeis, eiscreme, tiefkühl*
Snacks: *keks, *kekse, bonbon*, gummibärchen, salzstangen, *riegel, kaugummi*, süßigkeiten
Drinks: tee, *tee, teebeutel, limo, limonade, sekt, sprudel
Household: küchenrolle*, alufolie, frischhaltefolie, *beutel, *tüten, batterie*, *tabs, taschentücher, kerzen, *schwamm, schwämme, servietten
Personal care: zahnbürste*, deo, *creme, duschgel, pflaster, rasierer, wattestäbchen
Baby: feuchttücher, babynahrung, *brei
Pets: katzen*, hunde*`,
  fr: `
Produce: jus de citron, raisin, raisins, salade*, brocoli*, avocat*, gingembre, haricots verts, pêche*, prune*, melon*, ananas, kiwi*, fenouil, navet*, radis, betterave*, courge*
Bakery: petits pains, baguette*, brioche*, biscotte*
Pasta, rice and grains: flocons d'avoine, céréales, semoule, quinoa
Baking: raisins secs, levure*, chocolat*, cacao, sucre*
Canned goods: concentré de tomate, pois chiches, haricots rouges, maïs, soupe*, cornichon*
Oils and condiments: confiture*, pâte à tartiner, beurre de cacahuète
Frozen: glace, glaces, sorbet*
Snacks: biscuit, biscuits, bonbon*, gâteaux apéritif, gâteaux apéritifs, chewing gum
Drinks: jus, thé, thés, tisane*, coca, limonade*, champagne
Household: eau de javel, essuie tout, sopalin, papier aluminium, papier cuisson, papier alu, film alimentaire, sac poubelle, sacs poubelle, liquide vaisselle, pile, piles, éponge*, bougie*, mouchoirs, serviettes, ampoule*, lessive*
Personal care: shampoing*, shampooing*, brosse à dents, brosses à dents, déodorant*, gel douche, pansement*, rasoir*, coton tiges
Baby: lingettes, petits pots
Pets: croquettes, litière, pâtée`,
  es: `
Produce: zumo de limón, zumo de lima, uva, uvas, fresa*, pera, peras, brócoli, coliflor*, champiñon*, setas, berenjena*, jengibre, melón, sandía*, piña, melocoton*, ciruela*, cereza*, judías verdes, apio, col, kiwi*, rábano*
Meat: salchich*, chorizo, pavo, lomo, bacon
Seafood: atún, mejillones, calamar*
Dairy: yogures, requesón
Bakery: pan, panecillo*, cruasan*, bollo*, barra de pan, tostadas
Pasta, rice and grains: espagueti*, copos de avena, avena, cereales, macarrones, cuscús
Baking: pan rallado, pasas, cacao, chocolate*
Canned goods: tomate frito, tomate triturado, aceitunas, garbanzos, alubias, maíz, sopa*
Oils and condiments: mayonesa, mermelada*, salsa*, crema de cacahuete
Spices: orégano, pimienta*
Frozen: helado*
Snacks: patatas fritas, papas fritas, galleta*, caramelo*, chicle*, palomitas, golosinas
Drinks: zumo*, jugo*, té, infusión*, refresco*, coca cola, gaseosa
Household: papel de cocina, papel de aluminio, papel film, bolsas de basura, bolsa de basura, lavavajillas, detergente*, pilas, lejía, esponja*, servilletas, suavizante, velas, bombilla*
Personal care: pasta de dientes, cepillo de dientes, desodorante*, gel de ducha, tiritas, maquinilla*
Baby: toallitas, papilla*
Pets: comida para gatos, comida para perros, pienso`,
  nl: `
Produce: citroensap, limoensap, sinaasappel, sinaasappels, druif, druiven, aardbei, aardbeien, peer, peren, paprika, gember, bloemkool, sperziebonen, bleekselderij, meloen*, perzik*, pruim*, kersen, radijs*, andijvie, witlof
Meat: worstjes, spek, rookworst, kalkoen*
Bakery: broodje*, beschuit*, krentenbol*, stokbrood
Pasta, rice and grains: havermout, linzen, muesli, mie, couscous
Baking: *chocolade, chocola, rozijnen, *meel
Canned goods: tomatenpuree, olijven, kikkererwten, bonen, mais, *soep, augurk*
Oils and condiments: mayonaise, pindakaas, hagelslag, *jam, appelstroop
Frozen: ijs, ijsje*, roomijs
Snacks: koekje*, koek, koeken, snoep*, drop, kauwgom, ontbijtkoek, borrelnootjes
Drinks: *sap, thee, *thee, frisdrank, limonade*
Household: toiletpapier, keukenrol*, keukenpapier, aluminiumfolie, vershoudfolie, vuilniszak*, afwasmiddel, wasmiddel, wasverzachter, vaatwastabletten, batterij*, spons*, kaarsen, servetten, bakpapier
Personal care: *zeep, tandenborstel*, pleisters, scheermesjes, douchegel
Baby: babydoekjes, billendoekjes
Pets: kattenvoer, hondenvoer, kattenbakvulling, kattenbrokjes, hondenbrokken`,
  it: `
Produce: succo di limone, aranc*, uva, fragol*, pera, pere, cetriol*, peperon*, lattuga, insalata, spinaci, cavolfior*, zenzero, fagiolini, finocchi*, radicchio, rucola, pesche, pesca, prugn*, ciliegi*, melone, anguria, ananas, kiwi, porri, zucca
Meat: salsicc*, wurstel, tacchino, bresaola, speck, mortadella
Seafood: tonno, cozze, calamari
Dairy: stracchino, ricotta, mascarpone
Bakery: panin*, cornett*, brioche, grissini, fette biscottate, pancarrè, focaccia
Pasta, rice and grains: avena, lenticchi*, cereali, penne, farro, cous cous
Baking: amido di mais, gelatina, uvetta, cacao, lievito*, vanillina, cioccolat*
Canned goods: concentrato di pomodoro, passata di pomodoro, pelati, ceci, fagioli, mais, minestra, dado
Oils and condiments: senape, maionese, marmellat*, sugo, sottaceti
Spices: origano
Frozen: gelat*, ghiaccioli
Snacks: patatine*, biscott*, savoiardi, amaretti, caramell*, crackers, cioccolatini
Drinks: succo*, caffè, tè, tisana, birr*, aranciata, spumante
Household: carta da cucina, carta da forno, carta stagnola, carta forno, scottex, pellicola*, sacchetti della spazzatura, sacchi della spazzatura, detersiv*, ammorbidente, candeggina, pile, spugn*, tovaglioli, candele, lampadin*
Personal care: sapone, spazzolin*, deodorant*, bagnoschiuma, cerotti, rasoi*
Baby: salviette, omogeneizzati
Pets: cibo per gatti, cibo per cani, crocchette, lettiera`,
  pl: `
Produce: sok z cytryny, soku z cytryny, banan*, pomarańcz*, winogron*, truskaw*, grusz*, papryk*, sałat*, szpinak*, brokuł*, kalafior*, pieczark*, cukini*, bakłażan*, awokado, imbir*, seler*, por, pory, rzodkiew*, burak*, śliwk*, wiśni*, czereśni*, arbuz*, brzoskwini*, malin*, borówk*, fasolka szparagowa, natka pietruszki
Meat: wieprzowin*, wołowin*, indyk*, parówk*, kabanos*, schab*
Seafood: śledź*, śledzi*, tuńczyk*, dorsz*
Dairy: jogurt*, margaryn*, kefir*, maślank*
Bakery: rogalik*, bagietk*, drożdżówk*
Pasta, rice and grains: płatki owsiane, płatki kukurydziane, płatki, soczewic*, musli
Baking: proszek do pieczenia, czekolad*, rodzynk*, kakao, budyń
Canned goods: koncentrat pomidorowy, oliwki, ciecierzyc*, fasol*, kukurydz*, groszek, zup*, ogórki kiszone
Oils and condiments: oliwa*, musztard*, keczup*, ketchup*, majonez*, dżem*, powidła
Spices: papryka w proszku, papryka słodka, papryka ostra, majeranek
Frozen: lody, mrożon*
Snacks: chips*, ciastk*, cukierk*, paluszki, batonik*, wafle*, krakersy, guma do żucia
Drinks: sok, soki, soku, kawa, kawy, kawę, herbat*, piwo, piwa, oranżad*, wódk*
Household: ręcznik papierowy, ręczniki papierowe, folia aluminiowa, folia spożywcza, papier do pieczenia, worki na śmieci, płyn do naczyń, płyn do płukania, proszek do prania, tabletki do zmywarki, bateri*, gąbk*, świecz*, chusteczki, serwetki
Personal care: szampon*, mydł*, pasta do zębów, szczoteczk*, dezodorant*, żel pod prysznic, plastry
Baby: pielu*, chusteczki nawilżane
Pets: karma*, żwirek`,
  tr: `
Produce: muz, portakal*, üzüm, çilek, armut, biber, marul, ıspanak, brokoli, karnabahar, mantar, kabak, avokado, zencefil, kiraz, karpuz, kavun, şeftali, erik, nar, roka, dereotu, nane, pırasa, lahana, kereviz, turp, mandalina, yeşil fasulye, semizotu
Meat: sosis, sucuk, salam, hindi, pastırma, köfte
Seafood: ton balığı, hamsi
Dairy: krema, kaşar, lor, labne, ayran
Bakery: poğaça, simit, kruvasan, lavaş
Pasta, rice and grains: yulaf*, mısır gevreği, bulgur, şehriye, erişte
Baking: çikolata*, kuru üzüm, vanilin, nişasta
Canned goods: domates salçası, biber salçası, zeytin, nohut, et suyu, kuru fasulye, fasulye, turşu, mısır, çorba
Oils and condiments: sıvı yağ, hardal, ketçap, mayonez, reçel, pekmez, fıstık ezmesi
Spices: toz biber, kırmızı biber, kekik, sumak
Nuts and seeds: fındık, fıstık, çekirdek
Frozen: dondurma
Snacks: cips, bisküvi, şekerleme, kraker, sakız, lokum, gofret
Drinks: portakal suyu, elma suyu, meyve suyu, çay, bira, şarap, kola, maden suyu, gazoz, rakı
Household: kağıt havlu, peçete, alüminyum folyo, streç film, pişirme kağıdı, çöp poşeti, çöp torbası, bulaşık deterjanı, deterjan*, yumuşatıcı, çamaşır suyu, pil, sünger, mum, ampul
Personal care: şampuan*, sabun*, diş macunu, diş fırçası, duş jeli, yara bandı, tıraş bıçağı
Baby: bebek bezi, ıslak mendil, mama
Pets: kedi maması, köpek maması, kedi kumu`,
  pt: `
Produce: suco de limão, sumo de limão, maçã*, limões, uva, uvas, morango*, pera, peras, espinafre*, brócolis, brócolos, couve*, cogumelo*, berinjela*, beringela*, abacate*, gengibre, salsinha, salsa, coentro*, melancia*, melão, abacaxi, ananás, mamão, manga, pêssego*, ameixa*, repolho, quiabo, beterraba*, pepino*, curgete*
Meat: porco, salsicha*, peru, bacon, bife*, fiambre, chouriço
Seafood: salmão, atum, sardinha*
Dairy: mussarela, nata*, creme de leite, requeijão
Bakery: pãezinhos, pãozinho, bolo, torrada*
Pasta, rice and grains: espaguete, esparguete, aveia, lentilha*, cereais, cereal, massa, cuscuz, granola
Baking: cacau, uvas passas, passas, açúcar*, chocolate*
Canned goods: extrato de tomate, molho de tomate, polpa de tomate, azeitona*, grão de bico, feijão, milho, ervilha*, sopa*
Oils and condiments: mostarda, maionese, mel, geleia*, compota*, manteiga de amendoim
Spices: mostarda em pó, páprica, orégano*, colorau, açafrão
Nuts and seeds: amêndoa*, amendoim, castanha*
Frozen: sorvete*, gelado*
Snacks: batatas fritas, batata frita, biscoito*, bolacha*, balas, rebuçado*, pipoca, chiclete
Drinks: suco*, sumo*, chá, chás, coca, refrigerante*, cachaça
Household: papel toalha, papel de cozinha, papel alumínio, papel manteiga, saco de lixo, sacos de lixo, detergente*, sabão em pó, amaciante, água sanitária, pilha*, esponja*, guardanapo*, vela, velas, lâmpada*
Personal care: xampu*, champô*, sabonete*, pasta de dente, pasta de dentes, escova de dentes, desodorante*, desodorizante*, gel de banho, curativo*
Baby: lenços umedecidos, toalhitas
Pets: ração*, areia para gatos`,
  sv: `
Produce: apelsin, apelsiner, *druvor, jordgubbe, jordgubbar, päron, paprika, paprikor, sallad, spenat, *kål, champinjon*, avokado*, ingefära, selleri, purjolök, bär, blåbär, hallon, persika, plommon, vattenmelon, rödbetor, rädisor, dill, sparris, clementiner
Meat: falukorv, kalkon, biff
Dairy: fil, filmjölk, kvarg, keso, gräddfil
Bakery: bullar, croissant*, knäckebröd, kanelbullar, limpa
Pasta, rice and grains: flingor, nudlar, makaroner, bulgur
Baking: *choklad, russin, vaniljsocker, florsocker
Canned goods: tomatpuré, krossade tomater, oliver, kikärter, bönor, majs, ärtsoppa, soppa, inlagd gurka
Oils and condiments: majonnäs, *sylt, marmelad, jordnötssmör
Spices: paprikakrydda
Nuts and seeds: mandel, mandlar, jordnötter, cashewnötter
Frozen: glass, glassar
Snacks: kex, godis*, kakor, tuggummi, popcorn
Drinks: *juice, te, öl, *öl, läsk, saft, cider
Household: hushållspapper, aluminiumfolie, plastfolie, bakplåtspapper, soppåsar, diskmedel, tvättmedel, sköljmedel, maskindiskmedel, batteri, batterier, svamp, disksvamp, ljus, stearinljus, värmeljus, servetter
Personal care: schampo, balsam, tvål, *tvål, tandkräm, tandborst*, plåster, duschkräm, rakhyvlar
Baby: våtservetter, barnmat
Pets: kattmat, hundmat, kattsand`,
  da: `
Produce: appelsin, appelsiner, *druer, jordbær, *bær, pærer, pære, peberfrugt*, salat, *kål, squash, ingefær, selleri, porrer, radiser, rødbeder, melon, vandmelon, ferskner, blommer, asparges, champignon*
Meat: pølse, pølser, leverpostej, kalkun, frikadeller, medister
Dairy: margarine, skyr, kærnemælk, flødeost, tykmælk
Bakery: *brød, boller, croissant*, rundstykker, wienerbrød, kage
Pasta, rice and grains: mysli, bulgur
Baking: *chokolade, rosiner, flormelis, vaniljesukker, *farin, mel, *mel
Canned goods: tomatpuré, flåede tomater, hakkede tomater, oliven, kikærter, bønner, majs, suppe, rødkål
Oils and condiments: eddike, marmelade, *syltetøj, remoulade, jordnøddesmør, nutella
Frozen: is, flødeis, ispinde
Snacks: kiks, slik, småkager, tyggegummi, lakrids, popcorn
Drinks: *juice, te, øl, *øl, sodavand, saftevand, cider
Household: køkkenrulle*, alufolie, husholdningsfilm, bagepapir, affaldsposer, fryseposer, opvaskemiddel, opvasketabs, vaskemiddel, vaskepulver, skyllemiddel, batteri, batterier, svampe, stearinlys, fyrfadslys, servietter
Personal care: sæbe, *sæbe, tandbørste*, plaster, hårbalsam, barberskrabere
Baby: ble, bleer, vådservietter, grød
Pets: kattemad, hundemad, kattegrus`,
  no: `
Produce: appelsin, appelsiner, *druer, jordbær, *bær, pærer, pære, paprika, paprikaer, salat, *kål, brokkoli, sjampinjong*, squash, avokado*, ingefær, selleri, purre, reddiker, rødbeter, melon, vannmelon, fersken, plommer, asparges
Meat: pølse, pølser, leverpostei, kalkun, kjøttkaker
Dairy: brunost, kefir, smøreost
Bakery: *brød, rundstykker, croissant*, boller, knekkebrød, lomper, kake
Baking: *sjokolade, rosiner, melis, vaniljesukker, mel, *mel
Canned goods: tomatpuré, hermetiske tomater, oliven, kikerter, bønner, mais, suppe
Oils and condiments: eddik, majones, *syltetøy, peanøttsmør
Nuts and seeds: *nøtter
Frozen: is, iskrem, frossenpizza
Snacks: potetgull, kjeks, godteri, tyggegummi, popcorn, småkaker
Drinks: *juice, te, øl, *øl, brus, saft, farris
Household: toalettpapir, dopapir, tørkepapir, tørkerull, aluminiumsfolie, plastfolie, bakepapir, søppelposer, oppvaskmiddel, oppvasktabletter, vaskemiddel, tøymykner, batteri, batterier, svamp, stearinlys, telys, servietter
Personal care: sjampo, balsam, såpe, *såpe, tannkrem, tannbørste*, plaster, barberhøvler
Baby: bleie, bleier, våtservietter, barnemat
Pets: kattemat, hundemat, kattesand`,
  ro: `
Produce: suc de lămâie, mere, măr, portocal*, lămâi, strugur*, căpșun*, pere, pară, castraveț*, castravete, salată*, spanac, conopid*, ciuperc*, dovlece*, vinete, vânătă, ghimbir, piersici, prune, cireșe, pepene, ridichi, țelină, sfeclă, mazăre, fasole verde, zmeură, afine
Meat: cârnaț*, curcan, salam, mici, vită, porc
Seafood: crevet*, ton
Dairy: cașcaval, telemea, smântână*
Bakery: chifl*, croissant*, cozonac, covrigi
Pasta, rice and grains: paste, spaghete, fulgi de ovăz, fulgi, linte, cereale, mălai, tăiței
Baking: praf de copt, ciocolat*, stafide, cacao, esență de vanilie, griș
Canned goods: pastă de tomate, pastă de roșii, bulion, măsline, năut, fasole, porumb, supă, ciorbă, murături
Oils and condiments: muștar, maionez*, gem, gemuri, dulceață, unt de arahide
Spices: scorțișoar*, boia, cimbru
Nuts and seeds: alune, arahide, migdal*, semințe
Frozen: înghețat*, congelat*
Snacks: chips*, biscuiț*, bomboane, gumă de mestecat, floricele, napolitane, covrigei, sticksuri
Drinks: suc, sucuri, cafea, ceai*, bere, țuică
Household: hârtie igienică, hârtie de copt, prosoape de hârtie, folie*, saci menajeri, saci de gunoi, detergent*, balsam de rufe, clor, baterii, burete, bureți, lumânări, șervețele, bec, becuri
Personal care: șampon*, săpun*, pastă de dinți, periuț*, gel de duș, plasturi
Baby: scutece, șervețele umede
Pets: mâncare pentru pisici, mâncare pentru câini, nisip pentru pisici`,
  id: `
Produce: apel, lengkuas, pisang, jeruk, anggur, stroberi, pir, mentimun, timun, paprika, selada, bayam, brokoli, kembang kol, jamur, zukini, terong, alpukat, peterseli, semangka, pepaya, mangga, nanas, kangkung, sawi, kol, buncis, daun bawang, labu, jagung manis, tauge
Meat: sosis, bakso, kornet
Seafood: cumi, kepiting, ikan
Pasta, rice and grains: mie, mi instan, mie instan, bihun, kacang lentil, sereal, havermut
Baking: ragi, cokelat, coklat, kismis, gula merah, tepung
Canned goods: pasta tomat, zaitun, kacang arab, kacang merah, jagung, sarden
Oils and condiments: minyak zaitun, saus, saus tomat, saus sambal, sambal, mayones, madu, selai, selai kacang
Spices: kayu manis, ketumbar, jintan, pala, cengkeh, merica
Nuts and seeds: kenari, kacang tanah, kacang mete
Frozen: es krim, es batu
Snacks: keripik, kerupuk, biskuit, permen, wafer, kue kering
Drinks: air, air mineral, jus, kopi, teh, bir, anggur merah, minuman
Household: tisu, tisu toilet, tisu dapur, kantong sampah, plastik sampah, sabun cuci, sabun cuci piring, deterjen, pewangi pakaian, pemutih, baterai, spons, lilin, lampu
Personal care: sampo, sabun, sabun mandi, pasta gigi, odol, sikat gigi, deodoran, pembalut, plester
Baby: popok`,
  ms: `
Produce: epal, pisang, oren, anggur, strawberi, pir, timun, lada benggala, salad, bayam, brokoli, kubis*, cendawan, zukini, terung, avokado, pasli, tembikai, betik, mangga, nanas, kangkung, sawi, kacang panjang, daun bawang, labu, limau
Meat: sosej, bebola daging
Seafood: sotong, ketam, ikan
Dairy: marjerin, keju
Pasta, rice and grains: mi, mee, bihun, kuetiau, kacang lentil, bijirin
Baking: serbuk penaik, yis, coklat, koko, kismis, gula perang
Canned goods: pes tomato, zaitun, kacang kuda, kacang panggang, jagung, stok ayam, sardin
Oils and condiments: minyak zaitun, sos, sos tomato, sos cili, sambal, mayonis, madu, jem, mentega kacang
Spices: kayu manis, ketumbar, jintan, buah pala, bunga cengkih, lada hitam
Nuts and seeds: badam, kacang tanah, gajus
Frozen: aiskrim, ais
Snacks: kerepek, keropok, biskut, gula gula, coklat bar
Drinks: air, air mineral, jus, kopi, teh, bir, wain, minuman
Household: tisu, tisu tandas, tisu dapur, kerajang aluminium, beg sampah, sabun pinggan, sabun basuh, detergen, pelembut fabrik, peluntur, bateri, span, lilin, mentol
Personal care: syampu, sabun, sabun mandi, ubat gigi, berus gigi, deodoran, tuala wanita, plaster`,
  fil: `
Produce: mansanas, saging, dalandan, kalamansi, ubas, peras, pipino, karot, siling haba, sili, litsugas, pechay, brokoli, repolyo, kabute, upo, talong, abokado, kintsay, mangga, pinya, pakwan, papaya, kangkong, malunggay, ampalaya, okra, sitaw, kalabasa, labanos, toge, bawang
Meat: giniling, longganisa, hamon, tocino, tapa
Seafood: bangus, tilapia, pusit, alimango, tahong
Dairy: mantikilya, krema
Bakery: pandesal, ensaymada, monay
Pasta, rice and grains: pansit, pancit, munggo, bihon, sotanghon, misua
Baking: lebadura, tsokolate, kakaw, pasas, gawgaw
Canned goods: oliba, garbansos, sardinas, corned beef, mais
Oils and condiments: mustasa, mayonesa, pulot, patis, bagoong, palaman
Spices: kanela, laurel, asin
Nuts and seeds: mani, kasoy, almendras
Frozen: sorbetes, yelo
Snacks: chichirya, sitsirya, biskwit, kendi
Drinks: kape, tsaa, serbesa, alak, katas
Household: tissue, supot ng basura, panghugas ng pinggan, sabong panlaba, baterya, espongha, kandila, bombilya
Personal care: sabon, sipilyo, pampahid
Pets: pagkain ng pusa, pagkain ng aso`,
  ru: `
Produce: банан*, апельсин*, мандарин*, виноград*, клубник*, груш*, картошк*, картофел*, болгарский перец, сладкий перец, перец болгарский, салат*, шпинат*, брокколи, цветная капуста, шампиньон*, кабач*, баклажан*, авокадо, имбир*, редис*, сельдере*, тыкв*, слив*, персик*, арбуз*, дын*, ягод*, малин*, черник*, киви, ананас*
Meat: сосис*, ветчин*, бекон*, индейк*, котлет*, пельмен*, сардельк*
Seafood: сельд*, селёдк*, тунец, тунца, форел*, икр*
Dairy: йогурт*, моцарелл*, маргарин*, ряженк*, сырок, сырки
Bakery: булоч*, батон*, круассан*, лаваш*, сухари, бублик*
Pasta, rice and grains: спагетти, овсян*, чечевиц*, кукурузные хлопья, хлопья, мюсли, лапш*, пшен*, манк*, вермишел*
Baking: шоколад*, какао, изюм*, ванилин*, сгущ*, сахарная пудра
Canned goods: томатная паста, оливки, оливок, маслин*, нут, нута, фасол*, кукуруз*, горош*, консерв*, суп*, тушёнк*
Oils and condiments: оливковое масло, горчиц*, кетчуп*, варень*, джем*, растительное масло, подсолнечное масло
Spices: паприк*, чёрный перец, перец молотый, лавровый лист, приправ*, специ*
Nuts and seeds: миндал*, фундук*, арахис*, семечк*
Frozen: морожен*, заморожен*
Snacks: чипс*, печень*, конфет*, жвачк*, пряник*, вафл*, крекер*, попкорн*
Drinks: сок, соки, сока, апельсиновый сок, яблочный сок, пиво, пива, кола, колы, лимонад*, квас*, водк*, минералк*
Household: бумажные полотенца, салфетк*, фольг*, плёнк*, мешки для мусора, пакеты для мусора, мусорные пакеты, средство для посуды, средство для мытья, стиральный порошок, порошок, кондиционер для белья, батарейк*, губк*, свеч*, лампочк*, бумага для выпечки
Personal care: мыло, мыла, зубная паста, зубная щётка, дезодорант*, гель для душа, пластыр*, бритв*, прокладк*
Baby: подгузник*, влажные салфетки, памперс*
Pets: корм, корм для кошек, наполнитель`,
  he: `
Produce: תפוח*, בננ*, תפוזים, תפוז, לימונים, ענבים, תות*, אגס*, מלפפונ*, מלפפון, פלפל*, חסה, תרד, ברוקולי, כרובית, כרוב, פטריות, קישוא*, חציל*, אבוקדו, ג'ינג'ר, כוסברה, שמיר, אבטיח, מלון, אפרסק*, שזיפ*, צנונ*, סלרי, דלעת, בטטה, נענע
Meat: נקניק*, שניצל*, הודו, קבב, כבד
Seafood: טונה, דגים
Dairy: יוגורט*, מוצרלה, מרגרינה, קוטג, לבן
Bakery: לחמני*, פית*, חלה, באגט, עוגה
Pasta, rice and grains: פסטה, ספגטי, שיבולת שועל, עדשים, קורנפלקס, קוסקוס, בורגול, קינואה, פתיתים, אטריות
Baking: שמרים, שוקולד*, קקאו, צימוקים, קורנפלור, סוכר וניל
Canned goods: רסק עגבניות, זיתים, חומוס, מרק, שעועית, תירס, מלפפונים חמוצים
Oils and condiments: חרדל, קטשופ, מיונז, ריבה, טחינה, שמן זית, סילאן
Spices: פפריקה, כורכום, תבלין, תבלינים, אורגנו
Nuts and seeds: בוטנים, קשיו, גרעינים
Frozen: גלידה, ארטיק*
Snacks: צ'יפס, עוגיות, סוכריות, ביסלי, במבה, מסטיק, קרקרים, חטיף*
Drinks: מיץ, קפה, תה, בירה, יין, קולה, סודה
Household: נייר טואלט, נייר סופג, נייר כסף, נייר אפייה, שקיות אשפה, שקיות זבל, נוזל כלים, סבון כלים, אבקת כביסה, מרכך כביסה, אקונומיקה, סוללות, מפיות, נרות, ספוג, ספוגים, נורה
Personal care: שמפו, מרכך, סבון, משחת שיניים, מברשת שיניים, דאודורנט, פלסטרים, סכיני גילוח
Baby: חיתולים, מגבונים, מטרנה
Pets: אוכל לחתולים, אוכל לכלבים, חול לחתולים`,
  ar: `
Produce: تفاح*, موز, برتقال, يوسفي, عنب, فراولة, كمثرى, إجاص, خيار, فلفل رومي, فلفل أخضر, فلفل حلو, خس, سبانخ, بروكلي, قرنبيط, ملفوف, فطر, كوسة, كوسا, باذنجان, أفوكادو, زنجبيل, كزبرة, نعناع, بطيخ, شمام, مانجو, خوخ, مشمش, فجل, كرفس, بامية, بازلاء, جرجير, خضار, فواكه
Meat: نقانق, سجق, كبدة, كفتة, مرتديلا, ديك رومي
Seafood: سلمون, روبيان, تونة
Dairy: قشطة, موزاريلا, لبنة, لبن, كريمة, سمن, مارجرين
Bakery: كرواسون, توست, كعك
Pasta, rice and grains: معكرونة, مكرونة, سباغيتي, شوفان, كورن فليكس, برغل, كسكس, شعيرية
Baking: بيكنج بودر, شوكولاتة, كاكاو, زبيب, نشا, فانيليا
Canned goods: معجون طماطم, صلصة طماطم, زيتون, حمص, مرق, فول, فاصوليا, ذرة, مخلل, شوربة
Oils and condiments: زيت زيتون, خردل, كاتشب, مايونيز, مربى, طحينة, دبس, زبدة الفول السوداني
Spices: كركم, بهارات, بابريكا, هيل, زعتر, سماق
Nuts and seeds: جوز, فستق, كاجو, فول سوداني, بندق
Frozen: آيس كريم, بوظة, مثلجات, مجمد*
Snacks: شيبس, بسكويت, حلوى, علكة, حلويات, فشار
Drinks: عصير, قهوة, شاي, مشروب غازي, كولا, بيبسي, مياه
Household: ورق تواليت, ورق حمام, مناديل, مناديل مطبخ, ورق ألومنيوم, قصدير, أكياس قمامة, سائل جلي, صابون صحون, مسحوق غسيل, منعم ملابس, كلور, بطاريات, بطارية, إسفنج, شموع, لمبة
Personal care: شامبو, صابون, معجون أسنان, فرشاة أسنان, مزيل عرق, بلسم, شفرات
Baby: حفاضات, حفاظات, مناديل مبللة, حليب أطفال
Pets: طعام قطط, طعام كلاب, رمل قطط`,
  fa: `
Produce: موز, پرتقال, نارنگی, لیمو, انگور, توت فرنگی, گلابی, خیار, فلفل دلمه‌ای, فلفل دلمه, کاهو, اسفناج, بروکلی, گل کلم, کلم, قارچ, کدو, بادمجان, آووکادو, زنجبیل, سبزی, گشنیز, نعناع, هندوانه, خربزه, هلو, زردآلو, آلو, تربچه, کرفس, انار, کیوی, شوید
Meat: سوسیس, کالباس, ژامبون, بوقلمون, جگر
Dairy: خامه, موزارلا, مارگارین, کشک
Bakery: کروسان, لواش, کیک
Pasta, rice and grains: ماکارونی, اسپاگتی, جو دوسر, کورن فلکس, رشته, بلغور
Baking: بیکینگ پودر, مخمر, شکلات, کاکائو, کشمش, نشاسته, وانیل, قند
Canned goods: رب گوجه, رب, زیتون, نخود, لوبیا, کنسرو*, ذرت, خیارشور, سوپ
Oils and condiments: روغن زیتون, خردل, سس*, مربا, ارده, کره بادام زمینی
Spices: فلفل سیاه, فلفل, ادویه, زیره, سماق, هل
Nuts and seeds: پسته, فندق, بادام زمینی, تخمه
Frozen: بستنی, یخ
Snacks: چیپس, پفک, بیسکویت, آبنبات, آدامس, شیرینی, کلوچه
Drinks: دوغ, آب پرتقال, آب سیب, قهوه, چای, آبمیوه, نوشابه, آب معدنی
Household: دستمال توالت, دستمال کاغذی, دستمال, فویل*, کیسه زباله, مایع ظرفشویی, پودر لباسشویی, نرم کننده, سفید کننده, باتری, اسکاچ, شمع, لامپ
Personal care: شامپو, صابون, خمیر دندان, مسواک, دئودورانت, نوار بهداشتی, چسب زخم, تیغ
Baby: پوشک, دستمال مرطوب, شیر خشک
Pets: غذای گربه, غذای سگ, خاک گربه`,
  hi: `
Produce: सेब, केला, केले, संतरा, संतरे, अंगूर, स्ट्रॉबेरी, नाशपाती, खीरा, खीरे, शिमला मिर्च, सलाद पत्ता, पालक, ब्रोकली, फूलगोभी, गोभी, पत्ता गोभी, पत्तागोभी, मशरूम, लौकी, बैंगन, एवोकाडो, भिंडी, मूली, पुदीना, तरबूज, आम, पपीता, अनार, अमरूद, मटर, कद्दू, करेला, चुकंदर, सब्जी, फल, मिर्च
Meat: कीमा, सॉसेज, हैम, बेकन
Seafood: झींगा, झींगे, सैल्मन
Dairy: क्रीम, मोज़ेरेला, चीज़, छाछ, लस्सी
Bakery: ब्रेड, पाव, रोटी, बन, केक, रस्क
Pasta, rice and grains: पास्ता, नूडल्स, मैगी, ओट्स, कॉर्नफ्लेक्स, पोहा, सूजी, दलिया, साबूदाना
Baking: बेकिंग पाउडर, बेकिंग सोडा, खमीर, चॉकलेट, कोको, किशमिश, गुड़
Canned goods: टमाटर प्यूरी, जैतून, छोले, राजमा, काबुली चना, चना, चने, सूप
Oils and condiments: जैतून का तेल, सरसों का तेल, सिरका, केचप, सॉस, मेयोनेज़, जैम, अचार, चटनी, पीनट बटर
Spices: काली मिर्च, लाल मिर्च पाउडर, दालचीनी, इलायची, लौंग, अजवाइन, धनिया पाउडर, हींग, गरम मसाला
Nuts and seeds: अखरोट, पिस्ता, मूंगफली
Frozen: आइसक्रीम, बर्फ
Snacks: चिप्स, बिस्कुट, टॉफी, नमकीन, पापड़, कुरकुरे, मिठाई
Drinks: संतरे का जूस, जूस, कॉफी, चाय, चायपत्ती, बीयर, वाइन, कोला, शरबत
Household: टॉयलेट पेपर, किचन रोल, एल्युमिनियम फॉयल, फॉयल, कूड़े के बैग, बर्तन धोने का, डिटर्जेंट, बैटरी, स्पंज, मोमबत्ती, माचिस, बल्ब, झाड़ू, अगरबत्ती
Personal care: शैम्पू, शैंपू, साबुन, टूथपेस्ट, टूथब्रश, डिओडोरेंट, सैनिटरी पैड, कंडीशनर
Baby: डायपर, बेबी वाइप्स
Pets: बिल्ली का खाना, कुत्ते का खाना`,
  ja: `
Produce: りんご, リンゴ, バナナ, オレンジ, みかん, ぶどう, いちご, 梨, レタス, ほうれん草, ブロッコリー, カリフラワー, しいたけ, 椎茸, えのき, まいたけ, エリンギ, きのこ, ズッキーニ, アボカド, パセリ, もやし, ニラ, ごぼう, れんこん, かぼちゃ, さつまいも, 里芋, セロリ, アスパラ, 小松菜, 水菜, オクラ, 大葉, パプリカ, キウイ, 桃, すいか, メロン, 枝豆, 野菜, 果物
Meat: ソーセージ, ウインナー, 鶏, ささみ
Seafood: さば, まぐろ, いか, たこ, あさり, ツナ, 刺身, さんま
Dairy: モッツァレラ, マーガリン, 牛乳, たまご, 玉子
Bakery: パン, クロワッサン, バゲット, ケーキ
Pasta, rice and grains: パスタ, スパゲッティ, スパゲティ, オートミール, コーンフレーク, そば, そうめん, ラーメン, 焼きそば, グラノーラ, もち
Baking: ベーキングパウダー, イースト, チョコレート, チョコ, ココア, レーズン, パン粉, ホットケーキミックス
Canned goods: トマトペースト, トマト缶, オリーブ, ひよこ豆, ツナ缶, コーン缶, 缶詰, だし, コンソメ, スープ
Oils and condiments: オリーブオイル, からし, ケチャップ, はちみつ, ジャム, 醤油, ドレッシング, めんつゆ, ポン酢, ごま油
Spices: シナモン, 七味, わさび, カレー粉, コショウ, 唐辛子
Nuts and seeds: くるみ, アーモンド, ピーナッツ, ナッツ
Frozen: アイスクリーム, アイス, 氷
Snacks: ポテトチップス, ビスケット, 飴, クッキー, せんべい, お菓子, ガム, グミ
Drinks: ジュース, コーヒー, お茶, 緑茶, 紅茶, 麦茶, ビール, ワイン, コーラ, 日本酒, 焼酎, 炭酸水, 豆乳
Household: トイレットペーパー, キッチンペーパー, アルミホイル, ラップ, ゴミ袋, ティッシュ, 電池, 柔軟剤, 漂白剤, スポンジ, ろうそく, 電球
Personal care: シャンプー, リンス, 石鹸, 石けん, ボディソープ, 歯磨き粉, 歯ブラシ, デオドラント, 絆創膏, カミソリ
Baby: おむつ, オムツ, おしりふき, 粉ミルク
Pets: キャットフード, ドッグフード, 猫砂`,
  ch: `
Produce: 苹果, 香蕉, 橙子, 橙, 橘子, 柠檬, 葡萄, 草莓, 梨, 甜椒, 彩椒, 生菜, 菠菜, 西兰花, 花菜, 西葫芦, 牛油果, 白菜, 芹菜, 南瓜, 冬瓜, 豆芽, 韭菜, 莲藕, 玉米, 红薯, 山药, 西瓜, 桃子, 芒果, 菠萝, 猕猴桃, 樱桃, 蓝莓, 油菜, 豆角, 蔬菜, 水果, 青菜, 辣椒
Meat: 香肠, 火腿, 培根, 腊肉, 鸡胸, 鸡腿, 牛排, 肉末
Seafood: 三文鱼, 螃蟹, 鱿鱼, 蛤蜊, 带鱼
Dairy: 奶酪, 芝士, 酸奶, 马苏里拉, 人造黄油
Bakery: 馒头, 牛角包, 吐司, 蛋糕, 包子
Pasta, rice and grains: 意面, 意大利面, 燕麦, 小扁豆, 玉米片, 麦片, 粉丝, 米粉, 挂面, 方便面, 小米
Baking: 泡打粉, 巧克力, 可可粉, 葡萄干, 小苏打, 白糖, 红糖
Canned goods: 番茄膏, 橄榄, 鹰嘴豆, 罐头, 高汤, 榨菜
Oils and condiments: 芥末, 蜂蜜, 番茄酱, 蛋黄酱, 沙拉酱, 蚝油, 橄榄油, 花生酱, 酱油
Spices: 肉桂, 桂皮, 孜然, 五香粉, 味精, 鸡精
Nuts and seeds: 核桃, 杏仁, 腰果, 开心果, 瓜子
Frozen: 冰淇淋, 雪糕, 速冻*, 冰块
Snacks: 薯片, 饼干, 糖果, 口香糖, 零食
Drinks: 橙汁, 果汁, 咖啡, 茶叶, 茶, 可乐, 汽水, 豆浆
Household: 卫生纸, 厨房纸, 纸巾, 抽纸, 铝箔纸, 锡纸, 保鲜膜, 垃圾袋, 洗洁精, 洗衣液, 洗衣粉, 柔顺剂, 漂白水, 电池, 海绵, 蜡烛, 灯泡
Personal care: 洗发水, 护发素, 沐浴露, 肥皂, 香皂, 牙膏, 牙刷, 除臭剂, 卫生巾, 创可贴
Baby: 尿布, 尿不湿, 纸尿裤, 湿巾, 奶粉
Pets: 猫粮, 狗粮, 猫砂`,
  ko: `
Produce: 사과, 바나나, 오렌지, 귤, 레몬, 포도, 딸기, 배, 토마토, 방울토마토, 피망, 파프리카, 상추, 시금치, 브로콜리, 콜리플라워, 가지, 아보카도, 생강, 파, 쪽파, 무, 고구마, 콩나물, 숙주, 깻잎, 부추, 양배추, 옥수수, 수박, 참외, 복숭아, 감, 키위, 미나리, 청양고추, 채소, 과일
Meat: 소시지, 햄, 베이컨, 스팸, 불고기, 다진 고기
Seafood: 연어, 고등어, 참치, 오징어, 조개, 멸치, 게, 갈치
Dairy: 요구르트, 요거트, 생크림, 모짜렐라, 마가린
Bakery: 빵, 크루아상, 케이크, 베이글
Pasta, rice and grains: 파스타, 스파게티, 오트밀, 콘플레이크, 시리얼, 라면, 당면, 떡, 현미
Baking: 베이킹파우더, 이스트, 초콜릿, 코코아, 건포도, 부침가루, 튀김가루, 전분, 빵가루
Canned goods: 토마토 페이스트, 올리브, 병아리콩, 참치캔, 통조림, 육수
Oils and condiments: 올리브유, 참기름, 들기름, 겨자, 케첩, 마요네즈, 꿀, 잼, 쌈장, 소스, 액젓, 땅콩버터
Spices: 계피, 카레가루, 카레
Nuts and seeds: 호두, 아몬드, 땅콩, 잣
Frozen: 아이스크림, 얼음
Snacks: 감자칩, 비스킷, 사탕, 과자, 쿠키, 껌, 젤리
Drinks: 생수, 물, 주스, 커피, 녹차, 차, 맥주, 와인, 콜라, 사이다, 소주, 막걸리, 두유
Household: 화장지, 휴지, 키친타월, 물티슈, 알루미늄 호일, 호일, 랩, 쓰레기봉투, 주방세제, 세탁세제, 세제, 섬유유연제, 건전지, 수세미, 양초, 전구
Personal care: 샴푸, 린스, 비누, 바디워시, 치약, 칫솔, 데오드란트, 생리대, 반창고, 면도기
Baby: 기저귀, 분유
Pets: 고양이 사료, 강아지 사료, 사료, 고양이 모래`,
};
