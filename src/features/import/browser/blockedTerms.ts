import { FOOD_KEYWORDS } from './recipeUrl';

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

const KITCHEN = [
  ...FOOD_KEYWORDS,
  ...words(`
    egg crab lobster oyster coconut nut walnut hazelnut pecan almond pistachio macadamia pepper peppercorn
    potato tomato corn bean sprout cauliflower broccoli asparagus spinach zucchini cabbage carrot onion pickle
    cheese cheddar ranch bacon ham sausage wing ziti spaghetti ravioli tortellini fettuccine dumpling fries tot
    dip sauce seasoning slaw pie crust muffin biscuit roll bar slider meatball cracker saltine graham pretzel matzo matzah
    chocolate oreo peppermint pumpkin pea meatloaf chex popcorn toast chow toffee
    fudge brittle candy macaron meringue pavlova oven freezer microwave
  `),
].join('|');

const OCCASION =
  "christmas|holiday|easter|halloween|thanksgiving|reindeer|birthday|4th of july|(?:valentine|patrick)'?s?(?: day)?";

/**
 * A pattern for what kitchens crack ("two large eggs"), what cracks there, and dishes that are called so
 * ("Christmas crack"), or like something else ("clams casino"). None of it is what the terms are about.
 */
export const KITCHEN_USE = [
  `\\bcrack(?=(?: (?!for )\\w+){0,2} (?:${KITCHEN})(?:e?s)?\\b)`,
  `\\b(?:${OCCASION}|(?:${KITCHEN})(?:e?s)?) crack\\b`,
  '\\b(?:clams?|oysters?) casino\\b',
  '\\bbetter than sex(?= (?:\\w+ )?(?:cake|brownies|pie)\\b)',
].join('|');
