import { fold, wordsPattern } from '../../recipes/words';
import { tellsKitchenWork } from './kitchenWork';

/** How posts ask to be kept, liked and followed. Whole requests only: one also follows a package's instructions. */
const REQUESTS = wordsPattern(`
follow for more, follow for part, follow along for, tag a friend, tag someone, link in bio, turn on notifications, hit subscribe
folge mir, folgt mir, folg mir, folge uns, folgt uns, speicher dir, speichere dir, speichert euch, speicher das rezept, speichere das rezept, link in der bio, abonnier, abonniere, abonniert
sígueme, síguenos, síganme, sigueme, guarda esta receta, guarda la receta, guárdate esta receta, guarda el post, guarda este post, suscríbete, link en bio, link en la bio, link en mi bio, enlace en la bio, enlace en mi bio
me segue, me siga, me sigam, segue-me, siga-me, sigam-me, siga a gente, siga nosso, salva essa receita, salve essa receita, salva a receita, salve a receita, salva esta receita, salve esta receita, salva esse post, salve esse post, inscreva-se, se inscreve, comenta e compartilha, comente e compartilhe, link na bio
abonne-toi, abonnez-vous, suis-moi, suivez-moi, enregistre cette recette, enregistre la recette, enregistrez cette recette, enregistrez la recette, enregistre ce post, enregistrez ce post, lien en bio, lien dans la bio, lien dans ma bio, dis-moi en commentaire, dis-le moi en commentaire, dites-moi en commentaire
seguimi, seguitemi, seguici, salva la ricetta, salva questa ricetta, salva il post, salva il video, salvate la ricetta, iscriviti, link in bio
volg mij, volg me, volg ons, sla dit recept op, sla het recept op, bewaar dit recept
følg mig, følg med for, følg meg, gem opskriften, lagre oppskriften, del gjerne oppskriften, följ mig, följ för fler, spara receptet
obserwuj mnie, obserwuj po więcej, obserwuj profil, zapisz przepis, zapisz na później, link w bio, urmărește-mă, urmăriți-mă, dă follow, dați follow, salvează rețeta, link în bio
tarif için takip, tarifler için takip, fazlası için takip, devamı için takip, beni takip, bizi takip, takipte kal, takipte kalın, tarifi kaydet, tarifi kaydetmeyi, kaydetmeyi unutma, kaydetmeyi unutmayın, abone ol, abone olun, abone olmayı
подписывайтесь, подпишись, подпишитесь, подписывайся, сохраняй рецепт, сохраняйте рецепт, сохрани рецепт, сохраните рецепт, ставьте лайк, ставь лайк, ссылка в шапке
עקבו אחריי, עקבו אחרי לעוד, תעקבו אחריי, שמרו את המתכון, שמרו את הפוסט, תשמרו את המתכון, קישור בביו
تابعوني, تابعونا, تابعني, احفظوا الوصفة, احفظ الوصفة, اشتركوا, اشترك في, فالو کنید, فالو کن, دنبالم کنید, ما را دنبال کنید, من را دنبال کنید, سابسکرایب
लाइक करें, मुझे फॉलो, के लिए फॉलो, हमें फॉलो, पेज को फॉलो, चैनल को फॉलो, सब्सक्राइब, लाइक और शेयर, रेसिपी सेव, वीडियो सेव
follow untuk, follow aku, follow saya, ikuti saya, ikuti aku, ikuti kami, jangan lupa follow, jangan lupa save, jangan lupa subscribe, jangan lupa like, save resep, simpan resep ini, simpan resepi ini, simpan resipi ini, i-save mo, i-follow mo, i-follow ako, follow ako, follow niyo, follow nyo
フォロー, チャンネル登録, プロフィールから, 高評価, 保存して作ってみて, いいねお願い
팔로우, 구독, 좋아요 부탁, 좋아요와, 좋아요 눌러, 저장하고 꼭 만들어, 저장하고 만들어, 저장해두고 꼭 만들어, 저장해두고 만들어
关注我, 点赞, 点个在看, 双击屏幕, 收藏, 订阅, 追蹤我, 按讚, 訂閱`);

/** What pages and posts put between the lines of a recipe. */
const CRUFT = [
  /^(?:advertisement|sponsored|ad$|scroll to continue|continue reading|read more|see more|\.\.\.more)\b.{0,20}$/i,
  /^(?:jump to (?:recipe|video|nutrition)|skip to (?:main |primary )?(?:content|recipe|navigation)|cook mode|prevent your screen|leave a (?:review|comment)|view comments)\b.{0,40}$/i,
  // Only the bare request: "Save this liquid for the sauce" is a step.
  /^(?:(?:like|save|share|pin|print|rate)(?:,? ?(?:&|and|\+|,) ?(?=\w))?)+(?: (?:this|the|it))?(?: (?:recipe|post|video|reel|one))?(?: (?:for later|on \w+|via \w+))?[.!]*$/i,
  // How German posts must say that they name a brand
  /^\W*(?:(?:un)?bezahlte )?(?:werbung|anzeige)\b.{0,40}$/i,
  /^(?:(?:scale\s*)?(?:[\d½/.]+x\s*)+|scale|units\W*us\W*m?|us customary|metric|us(?: customary)?\W*metric|metric\W*us(?: customary)?)$/i,
  /^\P{L}*(?:(?:chapters|time ?stamps|video)\P{L}*|(?:instagram|tiktok|facebook|youtube|pinterest)\P{L}*(?:@\S+)?|music(?: ?[:–-]| by) .*)$/iu,
  // "Home", "Startseite » Rezepte", and what else leads elsewhere from the top of a page
  /^(?:home|startseite|accueil|inicio|início|homepage|strona główna|главная|ana ?sayfa|forside|startsida|hjem|beranda|acasă|ホーム|首页|首頁|الرئيسية|דף הבית|خانه)(?: ?[›»>/|].*)?$/i,
  /^(?:recipes|rezepte|recettes|recetas|receitas|ricette|recepten|opskrifter|oppskrifter|przepisy|rețete|tarifler|рецепты)$/i,
  /\b(?:subscribe|newsletter|sign up|follow (?:me|us|@)|tag (?:me|us|@)|link in (?:my )?bio|affiliate|promo code|discount code|use code|shop (?:the|my|our)|buy (?:it )?(?:here|now)|free e-?book|my (?:new )?cookbook|download (?:the|our) app)\b/i,
  /\b(?:did you make this|save this (?:post|recipe|video|for later)|double.?tap|comment ["“']?\w+["”']? (?:below|for|and)|let me know in the comments|dm me)\b/i,
  // But "Let me know how it turns out, here it is: 2 eggs, …" has the recipe.
  /\b(?:let me know (?:if you|what you|how)|don['’]?t forget to (?:like|share|follow|subscribe|tag)(?! the ))\b(?<!\d.*)(?!.*[\d:])/i,
  /^(?:check out this recipe\b.{0,60}|(?:(?:sent|shared) from my|envoyé de(?:puis)? mon|enviado (?:desde mi|do meu)|inviato dal?(?: mio)?|verzonden vanaf mijn|skickat från min|sendt fra min|wysłane z|trimis de pe|отправлено с) .{2,30}|von meinem .{2,30} gesendet)$/i,
  /^(?:保存|フォロー|いいね)して(?:ね|ください)?[^\p{L}]*$/u,
  // What a large site shows between its lists
  /^(?:oops!|something went wrong\.|our team is working on it\.|i made it|dotdash meredith .*)$/i,
  // "Buy", beside each ingredient of a Korean page
  /^구매$/,
  /^(?:https?:\/\/|www\.)\S+$/i,
  /^(?:[#@][\p{L}\p{N}_.]+[\s,]*)+$/u,
  // Arabic draws its lines with a letter.
  /^[\p{P}\p{S}\s\u0640]*$/u,
];

/** Whether a line is not part of a recipe. A step that ends with a request is. */
export function isCruft(line: string): boolean {
  const found =
    CRUFT.map((pattern) => pattern.exec(line)).find(Boolean) ??
    (line.length < 150 ? REQUESTS.exec(fold(line.slice(0, 40))) : null);
  return found !== null && !tellsKitchenWork(line.slice(0, found.index), false);
}

/** The text without the sentences that are not part of a recipe. */
export const withoutCruft = (text: string) =>
  text
    .replace(/(?<=[^\s\d][.!?])\s+/g, ' ')
    .split(/(?<=[^\s\d][.!?] )|(?<=[。！？])(?=[\p{L}\p{N}])/u)
    .filter((sentence) => !isCruft(sentence.trim()))
    .join('')
    .trim();
