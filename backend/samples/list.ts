export type Sample = {
  title: string;
  /** What the app does with it. */
  result: string;
  /** A page below `/samples/`, an address elsewhere, a text or a photo: one of them. */
  page?: string;
  url?: string;
  text?: string;
  photo?: string;
};

const pastedRecipe = `Grandma's cucumber salad

Serves 4

Ingredients
2 cucumbers, thinly sliced
1 tsp salt
3 tbsp sour cream
1 tbsp white wine vinegar
1/2 bunch dill, chopped

Directions
1. Salt the cucumbers, leave them for 20 minutes and squeeze them gently.
2. Stir in everything else and chill for 10 minutes.`;

/** Everything to try imports with, in groups. */
export const samples: Record<string, Sample[]> = {
  'These become recipes': [
    {
      title: 'A blog with a long story',
      page: 'lemon-orzo',
      result: 'Sections, steps and nutrition; no story, no advertising',
    },
    { title: 'A page in German', page: 'plum-cake', result: 'Can be translated in the app' },
    { title: 'An old page with microdata', page: 'bean-soup', result: 'As good as a new one' },
    { title: 'A page with faulty data', page: 'oven-pancake', result: 'Readable all the same' },
    { title: 'A blog without any data', page: 'leek-gratin', result: 'Read as a person would' },
    { title: 'A page without steps', page: 'green-sauce', result: 'Its tab says what is missing' },
    {
      title: 'A photo post with its recipe in the caption',
      page: 'instagram/garlic-prawns',
      result: 'No hashtags, no “tag a friend”',
    },
    {
      title: 'A video whose text lists everything',
      page: 'tiktok/feta-pasta',
      result: 'Sorted without any headings',
    },
    {
      title: 'A pin that leads to a recipe',
      page: 'pinterest/lemon-orzo',
      result: 'As good as the page itself',
    },
    { title: 'A pasted text', text: pastedRecipe, result: 'By its headings and lines' },
    {
      title: 'A photo of a printed page',
      photo: 'printed-recipe.jpg',
      result: 'Read from the picture',
    },
    { title: 'A page that takes its time', page: 'slow', result: 'Arrives after ten seconds' },
  ],
  'These fail, each in its own way': [
    { title: 'An article', page: 'no-recipe', result: 'No recipe on this page' },
    {
      title: 'A video without a recipe',
      page: 'youtube/kitchen-tour',
      result: 'No recipe in this post',
    },
    {
      title: 'A text that is no recipe',
      text: 'Dear Anna, thank you for the lovely evening. See you on Friday!',
      result: 'Not a recipe text',
    },
    { title: 'A photo of something else', photo: 'flowers.jpg', result: 'Not a recipe photo' },
    { title: 'A page for members', page: 'members-only', result: 'Behind a wall' },
    { title: 'A private account', page: 'instagram/private', result: 'Behind a wall' },
    {
      title: 'A post that asks to log in',
      page: 'instagram/log-in-first',
      result: 'Behind a wall',
    },
    { title: 'A page that is gone', page: 'gone', result: 'No longer available' },
    {
      title: 'A story',
      url: 'https://www.instagram.com/stories/lena.smallstove/1234567890/',
      result: 'Format not supported',
    },
    {
      title: 'A profile instead of a post',
      url: 'https://www.instagram.com/lena.smallstove/',
      result: 'The link does not work',
    },
    { title: 'A site that is overloaded', page: 'overloaded', result: 'Try again later' },
    { title: 'A page that breaks off', page: 'breaks-off', result: 'Try again later' },
    { title: 'A leaflet as PDF', page: 'leaflet.pdf', result: 'Something went wrong' },
  ],
  'These test patience': [
    {
      title: 'The back end answers slowly',
      page: 'slow-answer',
      result: 'Twelve seconds until it accepts',
    },
    {
      title: 'The back end fails',
      page: 'broken-back-end',
      result: 'An error right after sharing',
    },
    {
      title: 'An import without end',
      page: 'stays-in-processing',
      result: 'Processing until it is cancelled',
    },
  ],
};
