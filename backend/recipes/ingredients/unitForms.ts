/**
 * Units that change with their number, for one and for more; for one, a few and many where a language
 * tells these apart, and for a part where that is another form again. What isn't here stays as it was written: "2 EL", "3 msk", "5 Bund".
 */
export const UNIT_FORMS: string[][] = `
Tasse Tassen, Prise Prisen, Messerspitze Messerspitzen, Zehe Zehen, Dose Dosen, Packung Packungen, Scheibe Scheiben, Stange Stangen, Zweig Zweige, Stiel Stiele, Glas Gläser, Blatt Blätter
tasse tasses, pincée pincées, gousse gousses, piece pieces, pièce pièces, boîte boîtes, botte bottes, tranche tranches, brin brins, branche branches, poignée poignées, verre verres, paquet paquets, barquette barquettes
cuillère_à_soupe cuillères_à_soupe, cuillerée_à_soupe cuillerées_à_soupe, cuillère_à_café cuillères_à_café, cuillerée_à_café cuillerées_à_café, cuillère_à_thé cuillères_à_thé
taza tazas, cucharada cucharadas, cucharadita cucharaditas, cucharada_sopera cucharadas_soperas, cda cdas, cdta cdtas, cdita cditas, pizca pizcas, pellizco pellizcos, diente dientes, lata latas, manojo manojos, rebanada rebanadas, ramita ramitas, vaso vasos, puñado puñados, paquete paquetes, unidad unidades, onza onzas, libra libras
cucchiaio cucchiai, cucchiaino cucchiaini, tazza tazze, pizzico pizzichi, spicchio spicchi, bustina bustine, mazzetto mazzetti, ciuffo ciuffi, rametto rametti, fetta fette, bicchiere bicchieri, scatola scatole, confezione confezioni, barattolo barattoli, vasetto vasetti
xícara xícaras, xícara_de_chá xícaras_de_chá, chávena chávenas, colher colheres, colher_de_sopa colheres_de_sopa, colher_sopa colheres_sopa, colher_de_chá colheres_de_chá, colher_chá colheres_chá, pitada pitadas, dente dentes, maço maços, fatia fatias, pacote pacotes, caixa caixas, caixinha caixinhas, copo copos, unidade unidades
eetlepel eetlepels, theelepel theelepels, kop koppen, kopje kopjes, snufje snufjes, teen tenen, teentje teentjes, blik blikken, blikje blikjes, bosje bosjes, takje takjes, zakje zakjes, plakje plakjes
kopp koppar, skiva skivor, matsked matskedar, tesked teskedar, nypa nypor, klyfta klyftor, burk burkar, spiseskje spiseskjeer, teskje teskjeer, pakke pakker, dåse dåser
łyżka łyżki łyżek, łyżeczka łyżeczki łyżeczek, szklanka szklanki szklanek, szczypta szczypty szczypt, ząbek ząbki ząbków ząbka, puszka puszki puszek, pęczek pęczki pęczków pęczka, opakowanie opakowania opakowań, kubek kubki kubków, sztuka sztuki sztuk
lingură linguri, linguriță lingurițe, cană căni, cățel căței, legătură legături, bucată bucăți, pachet pachete
стакан стакана стаканов, столовая_ложка столовые_ложки столовых_ложек столовой_ложки, чайная_ложка чайные_ложки чайных_ложек чайной_ложки, ст._ложка ст._ложки ст._ложек, ч._ложка ч._ложки ч._ложек, щепотка щепотки щепоток, зубчик зубчика зубчиков, пучок пучка пучков, банка банки банок, штука штуки штук, грамм грамма граммов, литр литра литров, стебель стебля стеблей, пачка пачки пачек, упаковка упаковки упаковок
כף כפות, כפית כפיות, כוס כוסות, גביע גביעים, קופסה קופסאות, שקית שקיות
बड़ा_चम्मच बड़े_चम्मच, छोटा_चम्मच छोटे_चम्मच
`
  .trim()
  .split(/,\s|\n/)
  .map((forms) => forms.split(' ').map((form) => form.replaceAll('_', ' ')));
