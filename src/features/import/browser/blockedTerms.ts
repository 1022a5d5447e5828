const words = (text: string) => text.trim().split(/\s+/);

/**
 * Words that close a site to the in-app browser. They are looked for whole, and what kitchens use too
 * (breast, strip, vodka, bombs) is left out.
 */
export const BLOCKED_DOMAINS: readonly string[] = words(`
  porn porno pornography xxx sex sexy nude nudes nsfw erotic erotica hentai milf escort escorts
  fetish bdsm camgirl camgirls orgy striptease stripper onlyfans
  pornhub xvideos xnxx redtube youporn
  casino casinos gambling betting sportsbook roulette bet365 pokerstars
  warez crack torrent piracy hacking malware spyware phishing ransomware scam
  cocaine heroin meth marijuana cannabis ecstasy lsd booze tobacco vape
  guns firearms ammo ammunition weapons rifle grenade explosives terrorism terrorist murder
  nazi nazis neonazi racist racism jihad kkk
  fuck fucking fucker motherfucker shit bullshit bitch bastard asshole cunt dickhead pussy wanker
  slut whore twat dumbass jackass dipshit
  nigger nigga kike chink wetback faggot dyke
`);

/** What can't be searched for either. */
export const BLOCKED_SEARCH_TERMS: readonly string[] = [
  ...BLOCKED_DOMAINS,
  'download',
  'free movie',
  'stream movie',
  'watch free',
  'crack',
  'serial key',
  'activation code',
  'bypass',
  'circumvent',
  'keygen',
  'warez',
  'torrents',
  'password crack',
  'illegal',
  'stolen',
  'counterfeit',
  'fake id',
  'fake passport',
  'buy drugs',
  'buy weapons',
  'stolen credit',
  'card number',
  'security bypass',
];

const CRACKED = words(`
  eggs? crabs? lobsters? coconuts? nuts? walnuts? pepper peppercorns?
  chicken potato(?:es)? soup dip slaw corn beans burgers? tacos? bread bars? cookies? recipes?
`).join('|');

/**
 * A pattern for what cracks in kitchens, or is called so ("Christmas crack"), which is no search for stolen
 * programs.
 */
export const KITCHEN_USE = `\\bcrack(?=(?: \\w+){0,2} (?:${CRACKED})\\b)|\\b(?:christmas|holiday|saltine|(?:cheese)?cakes?) crack\\b`;
