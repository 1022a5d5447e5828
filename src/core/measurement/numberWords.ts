/** The small numbers as ingredients and times have them in words, in the app's languages. */
export const NUMBER_WORDS: Record<string, string> = {
  '1/2': `half, media, medio, meia, meio, mezzo, mezza, pół, yarım, نصف, חצי
halbe, halber, halbes, demi, demie, halve, halv, halvt, jumătate, половина, половину, setengah, आधा, आधी`,
  '1 1/2': `eineinhalb, anderthalb, anderhalve, anderhalf, halvannen, halvanden, półtora, półtorej
полтора, полторы`,
  1: 'a, an, one, un, une, una, uno, um, uma, ein, eine, een, en, ett, et, o, jeden, jedna, bir, один, одна',
  2: 'two, deux, dos, due, duas, dois, zwei, twee, två, dwa, dwie, iki, два, две',
  3: 'three, trois, tres, drei, drie, trzy, üç, три',
  4: 'four',
  5: 'five',
  6: 'six',
  7: 'seven',
  8: 'eight',
  9: 'nine',
  10: 'ten',
  12: 'twelve',
};
