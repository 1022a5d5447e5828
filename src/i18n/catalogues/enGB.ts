/*
 * Holds the British spellings and wordings as a sparse tree of overrides, with the same nesting of
 * keys as the English catalogue it imports. Most entries are literal strings, while the
 * testimonial review is derived from the English text when the module loads. Data goes one way,
 * from the English module into this object, so the English module has to be evaluated first and
 * must not come to depend on this one.
 */
import type { TextCatalogue } from './catalogue';
import { enTranslation } from './en';

/**
 * Read once at module load, so later changes to the English object would not reach the British
 * text. The replace call below takes a plain string, which makes it case-sensitive and limited to
 * the first match: 'get organized, stay organized' would become 'get organised, stay organized'.
 * If the English review no longer contains 'organized', replace returns it unchanged and raises no
 * error, so check this entry whenever that review is reworded. Renaming a key on this path breaks
 * the lookup here too.
 */
const testimonial = enTranslation.AppOnboarding.Pages.Testimonial.TestimonialOne.Review;

/** Only what differs from English. */
export const enGBTranslation: TextCatalogue = {
  Home: { TasteProfileCelebration: { ShareCta: 'Share your flavour profile' } },
  AppOnboarding: {
    Pages: {
      Testimonial: {
        Subtitle: 'be more organised, save time & money cooking',
        TestimonialOne: { Review: testimonial.replace('organized', 'organised') },
      },
      WhatIsYourGoal: { Subtitle: 'This helps us better customise your Tavo.' },
    },
  },
  YourKitchen: { FolderList: { subtitle: 'Stay organised' } },
  Favorites: { Title: 'Favourites' },
  ChooseFavoritePlate: {
    Title: 'Choose a plate as a favourite',
    EligibilityNote: 'Only plates linked to a recipe can be favourited',
    MakePublicBody: 'Favourites must be public, this plate is currently private.',
  },
  MyTasteProfile: {
    AnalyzingCard: { Title: 'Analysing your taste profile' },
    TasteDetails: {
      TasteUmami: 'The savoury, mouthwatering depth in your food',
      TasteAromatics: 'The herbs, spices, and alliums that build flavour',
    },
  },
  YourPreferences: {
    Nutrition: {
      description: 'Set a daily calorie target to help Tavo set your own, personalised nutrition.',
    },
  },
  ReduceRecipeCost: { Loading: { Analyzing: 'Analysing your ingredients…' } },
  WhatIsNewEducation: { Features: { Feature_3_Favorites: { Title: 'Favourites' } } },
};
