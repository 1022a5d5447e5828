/**
 * Holds the English interface text as one nested object of plain strings, grouped by screen or
 * feature, so a text is found by its key path and renaming a key breaks lookups that use the old
 * path. Names in double braces are filled in at lookup and must match what the caller passes.
 * Sibling keys ending in _one and _other follow the i18next plural convention: under Minute, count
 * 1 gives "1 minute ago" and 5 gives "5 minutes ago". Keys are case-sensitive: GroceryListScreen
 * has both ShareList and shareList, with different contents. Some values are sentence fragments
 * whose edge spaces matter, such as " will also be ".
 */
export const enTranslation = {
  Common: {
    RelativeTime: {
      JustNow: 'just now',
      Minute_one: '{{count}} minute ago',
      Minute_other: '{{count}} minutes ago',
      Hour_one: '{{count}} hour ago',
      Hour_other: '{{count}} hours ago',
      Day_one: '{{count}} day ago',
      Day_other: '{{count}} days ago',
      Month_one: '{{count}} month ago',
      Month_other: '{{count}} months ago',
      Year_one: '{{count}} year ago',
      Year_other: '{{count}} years ago',
    },
    Duration: {
      Minutes_one: '{{count}} min',
      Minutes_other: '{{count}} mins',
      Hours_one: '{{count}} hr',
      Hours_other: '{{count}} hrs',
      HoursAndMinutes: '{{time}} hrs',
      None: '- min',
    },
    Owner: 'Owner',
    Unknown: 'Unknown',
    UnknownCreator: 'Unknown Creator',
    Controls: {
      Home: 'Home',
      Social: 'Social',
      More: 'More',
      Search: 'Search',
      Translate: 'Translate',
      Play: 'Play',
      Pause: 'Pause',
      Previous: 'Previous',
      Forward: 'Forward',
      Reload: 'Reload',
      Reset: 'Reset',
      GridView: 'Grid view',
      Unread: 'Unread',
      MoveTimer: 'Drag to reposition timer',
      ShowPassword: 'Show password',
      HidePassword: 'Hide password',
    },
    System: {
      AllowNotifications: 'Allow Tavo to send you notifications?',
      Allow: 'Allow',
      DontAllow: 'Don’t allow',
      BrowserSettings: 'Your browser keeps what this page may do in its own settings.',
      PhoneSettings:
        'On a phone, the system settings of Tavo open here. In a browser, the console decides about notifications.',
    },
  },
  Home: {
    Recipes: {
      title: 'Recipes',
      CreateRecipe: {
        NextRecipe: 'Save your next recipe!',
        FirstRecipe: 'Try our smart import!',
      },
      Empty: 'Save your first recipe',
    },
    Folders: {
      title: 'Folders',
      CreateFolder: {
        NextFolder: 'Create your next folder!',
        FirstFolder: 'Create your first folder!',
      },
    },
    FirstRecipeSaved: {
      Title1: '1st',
      Title2: 'Recipe saved!',
      Subtitle: "Share it with someone who'd love this.",
      ShareCta: 'Share this recipe',
      MaybeLater: 'Maybe later',
    },
    TasteProfileCelebration: {
      Title: 'Your taste profile is here!',
      Subtitle: 'The more you save, the more Tavo learns your taste',
      ShareCta: 'Share your flavor profile',
      DismissCta: "I'll keep it to myself",
    },
    ClipboardRecipeUrl: {
      Title: 'Save your recipe',
      Subtitle: 'A website URL was detected in your clipboard.',
      Paste: 'Paste',
    },
  },
  SearchPlaceholder: {
    title: 'Search saved recipes...',
    cancel: 'Cancel',
  },
  Settings: {
    title: 'Settings',
    ProfileCard: {
      title: 'Profile',
      Stats: {
        Recipes: 'Recipes',
        Plates: 'Plates',
        Reviews: 'Reviews',
        Folders: 'Folders',
      },
      ViewProfile: 'View profile',
      TasteProfile: {
        Unlock: 'Unlock your taste profile',
        Count: '{{count}} of {{total}}',
        ShowMore: 'Show more',
        AccuracySubtitle: 'Gets more accurate as you save more recipes',
      },
      Banner: {
        AddBannerPhoto: 'Add a banner photo',
        ReplaceBannerPhoto: 'Replace banner photo',
        RecropBannerPhoto: 'Edit banner photo',
        SaveBanner: 'Save banner',
        DeleteBanner: 'Delete banner',
        SaveError: 'Could not save your banner. Please try again.',
        CropError: 'Could not prepare your banner crop. Please try again.',
        RecropLoadFailedTitle: 'Could not load photo',
        RecropLoadFailedMessage: 'Please try again or replace your banner photo.',
        PhotoAccessTitle: 'Photo access required',
        PhotoAccessMessage:
          'Please allow photo library access in Settings to choose a banner image.',
        PhotoSelectionFailedTitle: 'Photo selection failed',
        PhotoSelectionFailedMessage: 'Please try selecting your photo again.',
        DeleteFailedTitle: 'Delete failed',
        DeleteFailedMessage: 'Could not remove your banner. Please try again.',
        DimensionsLoadError: 'Could not load this photo. Please choose a different image.',
        Saving: 'Saving...',
        Deleting: 'Deleting...',
      },
      ProfileTabs: {
        PlatesTab: {
          OwnPlates: 'Your Plates',
          OtherPlates: 'Plates',
          EmptyOwnTitle: 'Meals worth remembering',
          EmptyOwnSubtitle: 'Your food memories, all in one place',
          AddFirstPlate: 'Add your first plate',
          AddPlate: 'Add a plate',
          EmptyOtherTitle: 'No plates yet',
          EmptyOtherSubtitle: 'Dishes they’ve made will show up here once they start posting',
          SeeAllPlates: 'See all plates',
          ViewRecipe: 'View recipe',
          NewFeatureEducation: {
            Title: 'Introducing Your Plates',
            Subtitle: 'Add photos of any meals you cook or eat. Find it on your profile.',
            CtaButton: 'Try it now',
          },
        },
        ReviewsTab: {
          Title: 'Reviews',
        },
        RecipesTab: 'Recipes',
        RecipesTabContent: {
          FriendsOnlyTitle: 'Recipes are friends-only',
          FriendsOnlySubtitle: 'Become friends to see their collection',
          ViewProfileEmptyTitle: 'No recipes saved yet',
          ViewProfileEmptySubtitle: "When they save recipes, you'll see them here",
        },
      },
    },
    Account: {
      title: 'Account',
      PersonalInfo: {
        title: 'Personal Info',
        YourName: 'Your name',
        YourUsername: 'Your username',
        YourBio: 'Bio',
        YourEmail: 'Your email',
        BioLabel: 'Bio',
        BioPlaceholder: 'Write a short bio…',
        BioSheetTitle: 'Edit bio',
        BioDone: 'Done',
        BioClear: 'Clear',
        BioCounter: '{{current}}/{{max}}',
        ResetPassword: 'Reset your password',
        Hello: 'Hello',
        DialogueModal: {
          title: 'Check your inbox',
          body: "We've sent you an email. Follow the instructions to reset your password.",
          primaryButtonText: 'OK',
        },
        BioProfanityError: 'Your bio contains inappropriate language. Please revise before saving.',
        PhotoUploadError: {
          title: 'Photo upload failed',
          message: 'Please try selecting your photo again.',
        },
      },
      Notifications: {
        title: 'Notifications',
      },
      Privacy: {
        title: 'Privacy',
        privateAccount: 'Private account',
        statusPublic: 'Public',
        statusPrivate: 'Private',
        description:
          'When your account is public, your profile and plates and reviews can be seen by anyone, on Tavo.\n\nWhen your account is private, only the followers you are following back can see your plates and reviews. Certain info on your profile, like your profile picture and username, are visible to everyone on Tavo.',
        errorTitle: 'Privacy update failed',
        loadError: "We couldn't load your privacy setting. Please try again.",
        saveError: "We couldn't update your privacy setting. Please try again.",
      },
      AdminImpersonation: {
        title: 'Admin Impersonation',
      },
      YourReviews: {
        title: 'Your Reviews',
      },
      YourFriends: {
        title: 'Your Friends',
        NoUsersFound: 'No users found',
        ShareInviteMessageIOS: 'Join me on Tavo!',
        ShareInviteMessageWithUsername: 'Join me (@{{username}}) on Tavo!',
      },
      YourPreferences: {
        title: 'Your Preferences',
        Item1: {
          title: 'Diet',
          headerTitle: 'Your Diet',
        },
        Item2: {
          title: 'Unit Display',
          headerTitle: 'Unit Preferences',
        },
        Item4: {
          title: 'Preferred Currency',
          headerTitle: 'Preferred Currency',
        },
        Item3: {
          title: 'Nutrition',
        },
      },
    },
    Support: {
      title: 'Support',
      ContactUs: {
        title: 'Contact Us',
        ShareYourThoughts: 'We want to hear your thoughts',
        ChatWithSupport: 'Chat with support',
        ChatError: {
          title: 'Could not open chat',
          message: 'Please try again or reach us by email below.',
        },
      },
      AboutUs: {
        title: 'About Us',
        Text: "Thank you for using Tavo! We're a small team trying to help users in their day to day lives. Your support means the world to us, and we're so grateful to have you on this journey. Happy cooking!",
        Version: 'Version: {{version}}',
      },
      TavoEducation: {
        title: 'Getting started with Tavo',
      },
      WhatIsNew: {
        title: "What's new",
      },
      LanguageSelect: {
        title: 'Language',
        languages: {
          'en-GB': {
            name: 'English, UK',
            subtitle: 'English, UK',
          },
          en: {
            name: 'English, US',
            subtitle: 'English, US',
          },
          he: {
            name: 'Hebrew',
            subtitle: 'עברית',
          },
          es: {
            name: 'Spanish',
            subtitle: 'Español',
          },
          ko: {
            name: 'Korean',
            subtitle: '한국어',
          },
          ja: {
            name: 'Japanese',
            subtitle: '日本語',
          },
          fa: {
            name: 'Farsi',
            subtitle: 'فارسی',
          },
          ch: {
            name: 'Chinese',
            subtitle: '中文',
          },
          ru: {
            name: 'Russian',
            subtitle: 'Русский',
          },
          ar: {
            name: 'Arabic',
            subtitle: 'العربية',
          },
          de: {
            name: 'German',
            subtitle: 'Deutsch',
          },
          nl: {
            name: 'Dutch',
            subtitle: 'Nederlands',
          },
          pt: {
            name: 'Portuguese',
            subtitle: 'Português',
          },
          tr: {
            name: 'Turkish',
            subtitle: 'Türkçe',
          },
          fr: {
            name: 'French',
            subtitle: 'Français',
          },
          it: {
            name: 'Italian',
            subtitle: 'Italiano',
          },
          hi: {
            name: 'Hindi',
            subtitle: 'हिन्दी',
          },
          fil: {
            name: 'Filipino',
            subtitle: 'Filipino',
          },
          da: {
            name: 'Danish',
            subtitle: 'Dansk',
          },
          id: {
            name: 'Indonesian',
            subtitle: 'Indonesia',
          },
          ms: {
            name: 'Malay',
            subtitle: 'Melayu',
          },
          no: {
            name: 'Norwegian',
            subtitle: 'Norsk',
          },
          pl: {
            name: 'Polish',
            subtitle: 'Polski',
          },
          ro: {
            name: 'Romanian',
            subtitle: 'Română',
          },
          sv: {
            name: 'Swedish',
            subtitle: 'Svenska',
          },
        },
      },
      Support: {
        title: 'Support',
        DeleteAccount: {
          title: 'Delete Your Account',
          Text: "Before we delete your data, we'll just need you to answer a question.",
          ContinueButton: 'Continue',
          Options: {
            DeletePermanently: {
              title: 'Delete everything permanently',
            },
          },
        },
        DeleteAccountConfirmation: {
          title: 'What made you delete your account today?',
          subtitle: 'Kindly answer a quick question before you go',
          messagePlaceholder: 'Write your message',
          characterCount: '{{count}}/500 characters',
          submitButton: 'Submit and Delete Account',
          modalTitle: 'Delete account',
          modalDeleteButton: 'I understand, delete',
          modalCancelButton: 'Cancel',
          modalSubtitle: 'Your account and all its data will be deleted for good.',
        },
      },
    },
    Legal: {
      title: 'Legal',
      TermsOfService: {
        title: 'Terms of Service',
      },
      PrivacyPolicy: {
        title: 'Privacy Policy',
      },
      CreatorContract: {
        title: 'Creator Contract',
      },
    },
    SavingsCard: {
      AccumulatedSubtitle: 'in savings',
      SeeAllSavingsCta: 'See all savings',
    },
    Logout: {
      title: 'Log out',
      primaryButtonText: 'Yes, I want to log out',
      secondaryButtonText: 'Cancel',
    },
  },
  GroceryHeader: {
    title: 'Grocery List',
    Edit: {
      title: 'Edit',
    },
    Done: {
      title: 'Done',
    },
    InfoMenu: {
      MarkAllAsCompleted: {
        title: 'Mark all as completed',
      },
      CopyToClipboard: {
        title: 'Copy to clipboard',
      },
      Delete: {
        title: 'Delete list',
      },
      Leave: {
        title: 'Leave list',
      },
    },
    ClearAll: {
      title: 'Clear all',
    },
  },
  AddRecipeToGroceryList: {
    SearchPlaceholder: {
      title: 'Search your recipes...',
    },
    emptyState: {
      title: 'No recipes found to add to your grocery list.',
    },
    AddButton: 'Add',
  },
  GroceryRecipeList: {
    AddRecipe: {
      addToList: 'Add a recipe to this list',
    },
    title: 'Recipes',
  },
  GroceryListScreen: {
    Loading: {
      title: 'Processing new ingredients...',
    },
    DialogueModal: {
      titleAdmin: 'Delete grocery list?',
      titleCollaborator: 'Leave grocery list?',
      bodyAdmin: 'Are you sure you want to delete',
      bodyCollaborator: 'Are you sure you want to leave',
      primaryButtonAdmin: 'Yes, delete',
      primaryButtonCollaborator: 'Yes, leave',
      secondaryButton: 'Cancel',
    },
    GroceryAddItemCard: {
      title: 'Add next item',
      subtitle: 'Add next ingredient',
    },
    RenameList: {
      title: 'Rename list',
      listName: 'List name',
    },
    ShareCard: {
      title: 'Share list with friends',
      subtitle: 'Add someone so you can both update the list.',
      shareCtaTitle: 'Share list',
    },
    ShareModal: {
      title: 'Get the house in sync.',
      subtitle: 'Real-time updates to your grocery list so everyone is on the same page.',
      buttonText: 'Invite a Shopper',
    },
    GroceryCompleteCard: {
      title: 'Completed items',
      clear: 'Clear',
    },
    GroceryListSort: {
      title: 'Sort by',
      options: {
        ByAisle: 'By Aisle',
        ByRecipe: 'By Recipe',
      },
    },
    SwitchList: {
      title: 'Switch lists',
      buttonText: 'Create new list',
    },
    CreateNewList: {
      title: 'Create new list',
      listName: 'List name',
    },
    ShareList: {
      title2: 'Share & collaborate',
      CopyLink: 'Copy link',
      SendInvitationViaSms: 'Send invitation via SMS',
      Rename: 'Rename',
      ManageAccess: 'Manage access',
      InviteFriend: 'Invite friend',
      shareMessage: 'Join my list "{{listName}}" on Tavo! {{link}}',
    },
    SelectList: {
      title: 'Select a list to import to',
    },
    InviteToList: {
      Invite: 'Invite',
      EmptyFriends:
        'In order to collaborate on a grocery list, you must be friends with the other user. Add friends by following each other',
      AllFriendsAdded: 'All your friends are already collaborating on this list.',
      ErrorTitle: 'Error inviting friend',
      ErrorBody: 'Please try again later.',
    },
    youHaveBeenInvitedTo: {
      title: "You've been invited to join",
      buttonText: 'Accept',
      invitedBy: 'Invited by {{inviterName}}',
      autoFriendNote: 'Accepting will also add you as friends',
    },
    invitationError: {
      title: 'Invitation Error',
      notFound: 'This invite is invalid or no longer available.',
      expired: 'This invite has expired.',
      alreadyProcessed: 'This invite has already been used.',
      selfInvite: "You can't accept your own invite.",
      resourceMissing: 'This grocery list no longer exists.',
      generic: 'Failed to load invite information.',
    },
    dismiss: 'Dismiss',
    manageListAccess: {
      title: 'Manage list access',
      people: 'People',
      removeCollaborator: {
        title: 'Remove collaborator?',
        body: ' will lose access to this list',
        primaryButtonText: 'Remove',
        secondaryButtonText: 'Cancel',
      },
    },
    shareList: {
      linkCopied: 'Link Copied!',
      smsError: 'SMS Failed',
      contentCopied: 'List content copied to clipboard',
      allItemsCompleted: 'All items completed successfully',
      completeError: 'Failed to complete items. Please try again.',
      copyError: 'The link could not be copied',
      generateLinkError: 'Failed to generate invitation link',
    },
    processingInvitation: 'Processing Invitation',
    pleaseWait: 'Please wait while we validate your invitation...',
    invitationAccepted: 'Invitation Accepted!',
    alreadyCollaborator: "You're already a collaborator!",
    openGroceryList: 'Open Grocery List',
    ingredientToast: {
      processing: 'processing',
      added: 'added',
      processingIngredients: 'Processing ingredients',
      addedIngredients: 'Ingredients added',
    },
    DiscardInputModal: {
      Title: 'Stop adding items?',
      Body: 'The text you typed will be lost.',
      PrimaryButtonText: 'Yes, stop',
      SecondaryButtonText: 'Keep editing',
    },
    Aisles: {
      Produce: 'Produce',
      Meat: 'Meat',
      Seafood: 'Seafood',
      Dairy: 'Dairy',
      Bakery: 'Bakery',
      Baking: 'Baking',
      CannedGoods: 'Canned goods',
      OilsAndCondiments: 'Oils and condiments',
      Spices: 'Spices',
      NutsAndSeeds: 'Nuts and seeds',
      Frozen: 'Frozen',
      Snacks: 'Snacks',
      Drinks: 'Drinks',
      Household: 'Household',
      PersonalCare: 'Personal care',
      Baby: 'Baby',
      Pets: 'Pets',
      Other: 'Other',
      Others: 'Others',
    },
  },
  DeliverGroceries: {
    title: 'Deliver groceries',
    footer: 'Only showing stores currently available to you.',
    notAvailable: 'Grocery delivery is not available in your region yet.',
    loading: 'Loading available stores...',
    error: 'Unable to load stores. Please try again.',
  },
  MealPlanScreen: {
    SwitchPlan: {
      title: 'Switch plans',
      buttonText: 'Create new plan',
    },
    CreateNewPlan: {
      title: 'Create new plan',
      planName: 'Plan name',
    },
    SelectPlan: {
      title: 'Select a plan to import to',
    },
    InviteToList: {
      EmptyFriends:
        'In order to collaborate on a meal plan, you must be friends with the other user. Add friends by following each other',
      AllFriendsAdded: 'All your friends are already collaborating on this plan.',
    },
  },
  Actions: {
    Title: 'Add a recipe using',
    PromoCard: {
      Title: 'Import recipes from social media',
    },
    Image: {
      title: 'Image',
    },
    Create: 'Create',
    Save: 'Save',
    Clear: 'Clear',
    characters: 'characters',
    Manual: {
      title: 'Manual',
    },
    Links: {
      title: 'Links (URL)',
      bottomSheet: {
        title: 'Import a recipe',
        subtitle: 'Paste a recipe url',
        importButton: 'Import',
        pasteButton: 'Paste link',
      },
      loadingState: {
        Collectingingredients: 'Collecting ingredients',
        Identifyingdirections: 'Identifying directions',
        Importing: 'Importing',
        Justasec: 'Just a sec...',
        Finalizing: 'Finalizing',
      },
    },
    Browser: {
      title: 'Browser',
    },
    Scan: {
      title: 'Scan',
    },
    Text: {
      title: 'Text',
    },
    Folder: {
      title: 'Folder',
      createFolder: {
        title: 'Create folder',
        name: 'Name',
        create: 'Create',
        clear: 'Clear',
      },
    },
  },
  SaveYourProgress: {
    Title: 'Save your progress',
    SettingUpAccount: 'Setting up your account...',
  },
  AppOnboarding: {
    ButtonSignUp: 'Get started',
    Login: 'Log in',
    Title: 'All your recipes\nin one place',
    TitleVariantB: 'Keep any recipe.\nWherever you find it.\nIn two taps.',
    Pages: {
      LanguageSelect: {
        Title: 'Select your language',
      },
      GoBackToAuth: {
        Title: 'Start over from scratch?',
        Body: "Your progress won't be saved. You'll need to sign in/up again to continue.",
        ButtonGoBack: 'No, I want to start over',
        ButtonContinue: "Let's keep going",
      },
      Testimonial: {
        Title: 'Made to help',
        TitleHighlight: 'home cooks everywhere',
        Subtitle: 'be more organized, save time & money cooking',
        TestimonialOne: {
          Title: 'Every saved post in one place',
          Review:
            "Hundreds of saved posts you can never find again? Share them to Tavo and they're actually organized.",
          UserName: 'For video savers',
        },
        TestimonialTwo: {
          Title: 'No more recipe screenshots',
          Review: 'A phone full of screenshots is no cookbook. Scan them once and cook from Tavo',
          UserName: 'For screenshot takers',
        },
      },
      TimeCookPerWeek: {
        ButtonNext: 'Continue',
      },
      WhereDoYouSaveRecipes: {
        Title: 'Where do you currently get recipes from?',
        Subtitle: 'Select one',
        ButtonNext: 'Continue',
        Options: {
          Instagram: 'Instagram',
          Tiktok: 'TikTok',
          Google: 'Google',
          Other: 'Other',
        },
      },
      ImportRecipesGuideIntro: {
        Title: 'Awesome!',
        Subtitle: 'Tavo supports recipe importing from most sites such as {{option}} and more!',
        ButtonNext: 'Show me how',
      },
      HowOldAreYou: {
        Title: 'How old are you?',
        Subtitle: 'We only use this information to personalize your experience',
        ButtonNext: 'Continue',
        ErrorSave: 'Something went wrong. Please try again.',
        Options: {
          TwentyFourOrLess: '24 and under',
          TwentyFiveToThirtyFour: '25-34',
          ThirtyFiveToFortyFour: '35-44',
          FortyFiveToFiftyFour: '45-54',
          FiftyFiveOrMore: '55+',
        },
      },
      WhatIsYourGoal: {
        Title: 'What are your goals?',
        Subtitle: 'This helps us better customize your Tavo.',
        ButtonNext: 'Continue',
        ButtonSelectAll: 'Select all',
        Options: {
          TrackRecipes: 'Track your recipes in one place',
          DiscoverRecipes: 'Discover new recipes',
          CreateSharedGroceryLists: 'Create shared grocery lists ',
          CreateSharedMealPlans: 'Create shared meal plans',
          SaveTimeAndMoney: 'Save time & money',
        },
      },
      ThankYouForTrustingUs: {
        ButtonNext: 'Continue',
      },
      ImportRecipesFromAnywhere: {
        Title: 'Import recipes from {{option}}',
        Subtitle: '{{option}} Example',
        ButtonTryNow: 'Try it now',
      },
      HowToImportRecipes: {
        Title: '{{option}} Example',
        ButtonNext: 'Next!',
        TapHint: 'Tap the button',
        Instagram: {
          Step1: 'Tap the “Share” button',
          Step2: 'Tap “Share-to...”',
          Step3: 'Tap the “Tavo” Button',
          Step4: 'Saved to your Tavo!',
          Step5: 'Recipe imported!',
        },
        Tiktok: {
          Step1: 'Find a recipe to save',
          Step2: 'Tap the “More” button',
          Step3: 'Tap the “Tavo” Button',
          Step4: 'Saved to your Tavo!',
          Step5: 'Recipe imported!',
        },
        Google: {
          Step1: 'Just like that,',
          Step2: 'Saved to your Tavo!',
        },
      },
      WhoDoYouShareRecipesWith: {
        Title: 'Who do you share recipes with?',
        ButtonNext: 'Continue',
        Options: {
          PartnerOrSpouse: 'Partner / spouse',
          Friends: 'Friends',
          MyKids: 'My kids',
          Siblings: 'Siblings',
          Other: 'Other',
        },
      },
      RecipesAreMeantToBeShared: {
        Title: 'Recipes are meant to be shared',
        Subtitle: 'Food tastes even better with your loved ones. Start sharing with Tavo now',
        SubtitleVariantB: 'Your recipe box says a lot about you. Share it with friends who cook.',
        ButtonShowMeHow: 'Show me how',
      },
      HowToShareFolders: {
        Title: 'Collaborate on folders with friends',
        ButtonNext: 'Next',
      },
      HowToCreateGroceryLists: {
        Title: 'Create grocery lists with your household',
        ButtonNext: 'Next',
      },
      HowToSeeFriendsRecipes: {
        Title: "See your friend's recipes",
        ButtonNext: "That's great!",
      },
      YouAreInGoodCompany: {
        Title: 'You’re in good company',
        Subtitle: 'Tavo is made to help you save time & money in the kitchen',
        ButtonNext: "Let's go",
      },
      TasteProfileTeaser: {
        Title: 'The more you save, the better Tavo knows you.',
        UserName: "Alex's",
        Tavo: 'Tavo',
        TasteUmami: 'Umami',
        TasteSweet: 'Sweet',
        TasteAromatics: 'Aromatics',
        TasteSpice: 'Spice',
        TasteAcidity: 'Acidity',
        TasteRichness: 'Richness',
        ButtonNext: 'Sounds good',
      },
      MoneySavingwithTavo: {
        Title: 'Save money on every recipe',
        Subtitle: 'Tavo suggests smart swaps for you.',
        ButtonNext: 'Sounds good',
      },
      RateUs: {
        Title: 'Give us a rating',
        Subtitle: 'Tavo was made for people like you',
        UsersCount: 'The Tavo community',
        RatingOneReview:
          'Scan it, paste it or share it, and the recipe is there when you want to cook.',
        RatingOneUserName: 'For screenshot takers',
        RatingTwoReview:
          'Recipes from Instagram & TikTok used to get lost. In Tavo they are easy to find again.',
        RatingTwoUserName: 'For video savers',
      },
      NotificationsPermission: {
        Title: 'Don’t miss a thing',
        Subtitle1:
          'Allow notifications so you can stay connected with your friend’s cooking journeys.',
        CardTimestamp: '10 mins ago',
        CardTitle: 'Delicious plate! 🍽️',
        CardSubtitle: 'Your plate looks amazing! Alex just liked it.',
        Subtitle2:
          'Make sure you select “Allow” on the next step to receive notifications from Tavo.',
        ButtonNext: 'Choose permissions',
        TitleVariantB: 'Don’t miss a thing',
        Subtitle1VariantB:
          'Allow notifications so you can stay connected with your friend’s cooking journeys.',
        Subtitle2VariantB:
          'Make sure you select “Allow” on the next step to receive notifications from Tavo.',
        ButtonNextVariantB: 'Choose permissions',
      },
      CreateUsername: {
        Title: 'Create your username',
        Subtitle:
          'Usernames are used to add your friends to create shared folders and grocery lists.',
        ButtonNext: 'Continue',
        UsernameAlreadyTaken: 'This username is not available.',
        ErrorUnknown: 'An error occurred, please try again.',
        NameInputField: {
          Title: 'Your username',
          Placeholder: 'Your username',
        },
        FormRules: {
          Name: {
            Required: 'Please enter your username',
            MinLength: 'Username must be longer than 5 characters',
            MaxLength: 'Username must be at most 20 characters',
            InvalidUsernameFormat:
              'Username must contain at least one letter, and can only contain letters, numbers, - and _',
          },
          PrivacyPolicy: {
            Required: 'Please read the Privacy Policy',
          },
          TermsOfUse: {
            Required: 'Please read the Terms of Use',
          },
        },
        NameLengthCounter: 'characters',
      },
      ReferralCode: {
        Title: 'Enter referral code (optional)',
        Subtitle: 'You can skip this step',
        ButtonNext: 'Continue',
        ButtonSkip: 'Skip',
        InputField: {
          Placeholder: 'Referral Code',
          ButtonSubmit: 'Submit',
        },
        Success: 'Referral Code Applied!',
        ReferredBy: 'Referred by {{username}}',
        CodeApplied: 'Your referral code has been applied',
        Error: {
          InvalidFormat: 'Invalid code format',
          CodeNotFound: 'Code not found',
          InvalidCode: 'Invalid referral code',
          AlreadyUsed: 'You already used a code',
          SelfReferral: 'Cannot use your own code',
          Unknown: 'An error occurred',
        },
      },
    },
  },
  WelcomeBack: {
    title: 'Welcome back!',
    subtitle: 'Sign back in as',
    continueButton: 'Continue',
    continueWithGoogle: 'Continue with Google',
    emailOneTimeCode: 'Email 6-digit code',
    differentAccount: 'Use a different account',
  },
  WelcomeToTavo: {
    Title: 'Welcome to Tavo',
    AddShortcut: 'Add Tavo Shortcut',
    ShareToTavo: 'How to “Share-to” Tavo',
    ImportRecipesFrom: 'Import recipes from:',
    Instagram: 'Instagram',
    TikTok: 'TikTok',
    Facebook: 'Facebook',
    Browser: 'Browser',
  },
  FTUWelcomeBanner: {
    Title: 'Save your next recipe!',
    ActiveTitle: 'Keep that momentum going!',
    Item_1_Title: 'Save a recipe',
    Item_1_ActiveTitle: 'Save 5 recipes',
    Item_1_ActiveSubtitle: 'Unlock your taste profile',
    Item_2_Title: 'Follow a friend',
    Item_2_Subtitle: "See what they're cooking",
  },
  YourKitchen: {
    Sort: {
      Recent: 'Recent',
    },
    FolderList: {
      CreateFolder: {
        title: 'Create a new folder',
      },
      CreateNextFolder: {
        title: 'Create next folder',
      },
      subtitle: 'Stay organized',
    },
    RecipeList: {
      CreateRecipe: {
        title: 'Create new recipe',
      },
    },
  },
  FolderPresenter: {
    AccessLost: 'You no longer have access',
    FriendAccess: {
      title: 'This folder is private',
      subtitle: 'Ask your friend to add you as a collaborator on this folder to see its contents.',
    },
    CollaboratorsCount: {
      oneOther: '+ 1 other',
      manyOthers: '+ {{count}} others',
    },
    Recipes: {
      title: 'Recipes',
      NoRecipes: 'This folder has no recipes',
    },
    ActionButtons: {
      AddRecipes: 'Add recipes',
      Share: 'Share',
    },
    ShareCard: {
      title: 'Share folder with friends',
      subtitle: 'Add someone so you can both update the folder.',
      shareCtaTitle: 'Share folder',
    },
    ShareModal: {
      title: 'Decide dinner together.',
      subtitle: 'Share this folder to sync recipes with your partner or roommate instantly.',
      buttonText: 'Text Folder Link',
    },
    FolderInfo: {
      Edit: 'Edit',
      Add: 'Add to this folder',
      Delete: 'Delete folder',
      ManageCollaborators: 'Manage Collaborators',
      Viewer: 'Viewer',
      Admin: 'Admin',
      Editor: 'Editor',
      LeaveThisFolder: 'Leave this folder',
      Remove: 'Remove from folder',
    },
    DeleteFolder: {
      title: 'Delete this folder?',
      primaryButtonText: 'Yes, I want to delete',
      secondaryButtonText: 'Cancel',
    },
    InviteToList: {
      EmptyFriends:
        'In order to collaborate on a folder, you must be friends with the other user. Add friends by following each other.',
      AllFriendsAdded: 'All your friends are already collaborating on this folder.',
    },
    AddRecipesToFolderItems: {
      title: 'Save your first recipe to add to this folder',
      noMoreRecipesToAdd: 'All your recipes added, save your next recipe',
      primaryText: 'Save your first recipe!',
      secondaryText: 'Save your next recipe!',
      SearchPlaceholder: 'Search for recipes...',
      YourRecipes: 'Your recipes',
      RecentSearches: 'Recent searches',
    },
    AddRecipeToFolder: {
      title: 'Add Recipe to Folder',
      SearchPlaceholder: 'Search your recipes...',
      LookingForMatches: 'Looking for matches...',
      NoResultsFound: 'No results found',
      AddFailed: 'Could not add',
    },
    ShareLink: {
      message: 'Join my folder "{{folderName}}" on Tavo!',
    },
    ShareInvite: {
      title: "You've been invited to a folder",
      alreadyCollaborator: "You're already a collaborator!",
      invitedBy: 'Invited by {{inviterName}}',
      autoFriendNote: 'Accepting will also add you as friends',
      acceptButton: 'Accept & Join Folder',
      openFolder: 'Open Folder',
      errorTitle: 'Invite Error',
      dismiss: 'Dismiss',
      processing: 'Processing Invite...',
      pleaseWait: 'Please wait while we process your invite',
      success: 'You now have access to this folder!',
      error: 'Failed to accept folder invite',
      notFoundError: 'This invite is invalid or no longer available.',
      expiredError: 'This invite has expired.',
      alreadyProcessedError: 'This invite has already been used.',
      selfInviteError: "You can't accept your own invite.",
      resourceMissingError: 'This folder no longer exists.',
      timeoutError:
        'The invite is taking too long to process. Please check your connection and try again.',
    },
  },
  EditFolder: {
    leftText: 'Cancel',
    text: 'Edit Folder',
    Save: 'Save',
    FolderName: 'Folder name',
    FolderDescription: 'Add a description to your folder',
    RemoveRecipe: 'Remove {{name}}',
  },
  HomeSearch: {
    SearchFilters: {
      Folders: 'Folders',
      Recipes: 'Recipes',
    },
    SearchResults: {
      Unavailable: 'Search unavailable',
    },
    ClearSearch: 'Clear search',
    EmptyView: {
      RecipesSearch: 'Could not find any recipe matching your search.',
      FoldersSearch: 'Could not find any folder matching your search.',
      Folders: 'You have no folders yet. Tap the plus button on the home page to add folders.',
      Recipes: 'You have no recipes yet. Tap the plus button on the home page to add recipes.',
    },
  },
  BrowserViewer: {
    notRecipe: 'Open a Recipe to Import',
    recipe: 'Save this recipe on Tavo',
    validating: 'Checking for recipe...',
  },
  ImportNote: {
    title: 'Import Recipe Using Text',
    placeholder: 'Paste or enter the recipe you would like to import',
    import: 'Import',
    paste: 'Paste',
    done: 'Done',
    dialogueModal: {
      title: 'Go Back?',
      body: 'Leave without importing',
      primaryButtonText: 'Yes, go back',
      secondaryButtonText: 'Cancel',
    },
    maxCharacters: 'The maximum number of characters allowed is {{count}}',
    validation: {
      emptyText: {
        title: 'Please enter a recipe',
        message: 'You need to enter some text before importing.',
        buttonText: 'OK',
      },
      textTooLong: {
        title: 'Recipe is too long',
        message:
          'Please keep your recipe under {{maxCharacters}} characters. Current length: {{currentLength}}',
        buttonText: 'OK',
      },
    },
  },
  RecipeProcessing: {
    processing: 'Processing...',
    queued: 'Up next...',
    deleteConfirmTitle: 'Delete recipe?',
    deleteConfirmBody: 'This recipe is stuck processing. Deleting it cannot be undone.',
    deleteConfirmPrimary: 'Delete',
    deleteConfirmSecondary: 'Cancel',
    deleteErrorTitle: 'Failed to delete',
    deleteErrorBody: 'Something went wrong while deleting this recipe. Please try again.',
    deleteErrorPrimary: 'OK',
    cancelConfirmTitle: 'Cancel import?',
    cancelConfirmBody: 'This will remove the recipe from the import queue.',
    cancelConfirmPrimary: 'Cancel Import',
    cancelConfirmSecondary: 'Keep',
  },
  AskKiroCardContainer: {
    title: 'Recipe assistant',
    ScaleAndConvert: {
      title: 'Scale and convert',
    },
    AddToGroceryList: {
      title: 'Add to grocery list',
    },
  },
  GlobalLoadingFull: {
    title: 'Logging in',
  },
  GlobalErrorModalText: {
    GeneralError: {
      title: 'An error occurred',
      primaryButtonText: 'OK',
      body: 'Please try again later.',
    },
    FolderNotFound: {
      title: 'Folder not found',
      body: 'The folder you are looking for does not exist.',
    },
    FolderDeleted: {
      title: 'Folder deleted',
      body: 'This folder has been deleted by its owner.',
    },
    FolderLoadTimeout: {
      title: 'Unable to load folder',
      body: 'The folder is taking too long to load. Please check your connection and try again.',
    },
    BrowserError: {
      title: 'Browser Error',
      bodyWithDescription: 'The browser encountered a technical error: {{error}}',
      loadFailed: 'Failed to load the page',
      serverError: 'Server Error ({{status}})',
    },
    BrowserContentBlocked: {
      title: 'Content Blocked',
      body: 'This website or search has been blocked as it may contain inappropriate content.',
      bodyInappropriateTerms:
        'Your search or URL contains terms that are not allowed in safe browsing mode.',
      bodyAppStoreViolation:
        'This website has been blocked as it may contain content that violates App Store guidelines.',
    },
    BrowserInvalidUrl: {
      title: 'Invalid URL',
      body: 'Please enter a valid website address.',
    },
    BrowserPageLoadError: {
      title: 'Browser Error',
      body: 'The page failed to load. Please try again.',
    },
  },
  ErrorMessages: {
    RecipeImport: {
      title: 'Error importing recipe',
      failedToProcess: 'Failed to process recipe',
      networkError:
        'Network or connection error. Please check your internet connection and try again.',
      MultipleImages: {
        title: 'Multiple Images Detected',
        message: 'Are these images from different recipes, or multiple pages of the same recipe?',
        differentRecipes: 'Different Recipes',
        sameRecipe: 'Same Recipe',
      },
    },
    Buttons: {
      tryAgain: 'Try Again',
      cancel: 'Cancel',
      ok: 'OK',
    },
    General: {
      title: 'We are sorry :(',
      body: "Something went wrong. don't worry our team is on it!",
    },
  },
  CreateRecipe: {
    title: 'Create Recipe',
    header: {
      Next: 'Next',
    },
    RecipeNameCard: {
      TitleExpanded: 'Recipe Name?',
      TitleCollapsed: 'Name',
      About: 'About',
    },
    SaveToFolder: {
      title: 'Save to folder',
      save: 'Save',
      newFolder: 'New Folder',
    },
  },
  UseRecipeFieldInfo: {
    EditRecipeName: {
      NamePlaceholder: 'Write your recipe name',
      AboutPlaceholder: 'Write a description',
      Rules: {
        Required: 'Name is required',
      },
    },
  },
  RecipeMediaCard: {
    title: 'Photos',
  },
  RecipeNotesCard: {
    title: 'Notes',
    placeholder: '+ Add note',
  },
  RecipeDirectionsCard: {
    title: 'Directions',
    addStep: '+ Add your next step here',
    step: 'Step',
    sectionPlaceholder: 'Directions (Section)',
    directionPlaceholder: '+ Add direction...',
    sectionDialogueModal: {
      title: 'Delete Section?',
      body: 'All directions in this section will also be deleted.',
      primaryButtonText: 'Yes, delete section',
      secondaryButtonText: 'Cancel',
    },
    directionDialogueModal: {
      title: 'Delete this direction?',
      primaryButtonText: 'Yes, delete direction',
      body: 'This step will be deleted.',
    },
  },
  RecipeIngredientsCard: {
    title: 'Ingredients',
    sectionPlaceholder: 'Ingredients (Section)',
    ingredientPlaceholder: '+ Add ingredient...',
    ingredientCount_one: '{{count}} ingredient',
    ingredientCount_other: '{{count}} ingredients',
    rules: {
      Required: 'At least one ingredient is required',
    },
    dialogueModal: {
      title: 'Delete Section?',
      body: 'All ingredients in this section will also be deleted.',
      primaryButtonText: 'Yes, delete section',
      secondaryButtonText: 'Cancel',
    },
  },
  Editor: {
    Edit: 'Edit {{name}}',
    Delete: 'Delete {{name}}',
    Photo: 'Photo {{number}}',
    Play: 'Play video',
    Fewer: 'Fewer',
    More: 'More',
    SaveFailed: 'Failed to save recipe. Please try again.',
    PhotosFailed:
      'One or more photos failed to upload. Please check your connection and try again.',
  },
  RecipeDetailsCard: {
    title: 'Details',
    Servings: 'Servings',
    Prep: 'Prep',
    Cook: 'Cook',
  },
  EditNote: {
    footer: {
      DialogueModal: {
        title: 'Delete Note?',
        primaryButtonText: 'Yes, delete',
        secondaryButtonText: 'Cancel',
      },
    },
  },
  RecipeDescriptionInputPresenter: {
    DialogueModal: {
      title: 'Go Back?',
      body: 'Leave without saving description',
      primaryButtonText: 'Yes, go back',
      secondaryButtonText: 'Cancel',
    },
  },
  ScanScreen: {
    Header: 'Import with images',
    title1: 'Start with a photo',
    subtitle1: 'Take up to 3 pictures to ask Tavo to import the recipe',
    title2: 'Picture perfect',
    subtitle2: 'Try using photos that include the ingredients and directions to import the recipe.',
    takePhotos: 'Take photos (up to 3)',
    PermissionRequired: 'Permission Required',
    PleaseAllowAccess: 'Please allow access to your photo library to select images.',
    OpenSettings: 'Open Settings',
    Cancel: 'Cancel',
  },
  ScanImageUpload: {
    Header: 'Upload an image',
    title1: 'Select Photos in your library',
    subtitle1: 'Select up to 3 pictures to ask Tavo to import the recipe',
    title2: 'Picture perfect',
    subtitle2: 'Try using photos that include the ingredients and directions to import the recipe.',
    title3: 'Bright and Clear',
    subtitle3: 'Make sure your image is in good, even lighting so the details are easy to see.',
    subtitle4: "Don't show this message again",
    selectFromGallery: 'Select from Gallery (up to 3)',
  },
  ScanPending: {
    textroations: {
      ScanningRecipe: 'Scanning Recipe',
      FindingAttributes: 'Finding Attributes',
      FormattingRecipe: 'Formatting Recipe',
      GeneratingDirections: 'Generating Directions',
      FindingNotes: 'Finding Notes',
      Gatheringnecessaryequipment: 'Gathering necessary equipment',
      Finalizing: 'Finalizing',
    },
  },
  RecipeInfo: {
    Share: 'Share',
    Recipe: 'Recipe •',
    DeleteRecipe: 'Delete Recipe',
    RemoveRecipeFromFolder: 'Remove Recipe from this Folder',
    DialogueModal: {
      title: 'Remove recipe from',
      remove: 'remove',
      delete: 'delete',
      body1: ' will also be ',
      body2: " for everyone you've shared this folder with.",
      primaryButtonText: 'Yes, I want to',
      secondaryButtonText: 'Cancel',
      removed: 'removed',
      deleted: 'deleted',
      titleRemove: "Remove recipe from '{{name}}'?",
      titleDelete: "delete '{{name}}'?",
    },
  },
  RecipeActionsMenu: {
    Deleting: 'Deleting recipe...',
    AddToFolder: 'Add to folder',
    Edit: 'Edit',
    Share: 'Share',
    DeleteRecipe: 'Delete Recipe',
    DialogueModal: {
      title: "Delete '{{recipeName}}'?",
      body1: "'{{recipeName}}' will be permanently deleted. This action cannot be undone.",
      primaryButtonText: 'Yes, I want to delete',
      secondaryButtonText: 'Cancel',
    },
  },
  FolderActionsMenu: {
    Title: 'Folder Actions',
    ViewersCannotInvite: "Viewers can't invite",
    Deleting: 'Deleting folder...',
    Share: 'Share',
    Edit: 'Edit',
    DeleteFolder: 'Delete Folder',
    DeleteFolderModal: {
      title: 'Delete this folder?',
      body: 'will be permanently deleted. This action cannot be undone.',
      primaryButtonText: 'Yes, delete',
      secondaryButtonText: 'Cancel',
    },
  },
  CreatorActionsMenu: {
    Title: 'Creator Actions',
    ViewProfile: 'View Profile',
    Share: 'Share',
  },
  FolderListItem: {
    Recipes_one: 'recipe saved',
    Recipes_other: 'recipes saved',
    NoRecipes: 'No recipes saved',
  },
  GeneralErrorModal: {
    title: 'Error',
    body: 'Please try again later',
    primaryButtonText: 'OK',
  },
  AuthScreens: {
    OrSocial: 'or',
    InputFields: {
      Email: 'Email',
      Password: 'Password',
    },
    SignUp: {
      Title: 'Create an Account',
      SocialButtons: {
        Google: 'Continue with Google',
        Apple: 'Continue with Apple',
      },
      SignUpButton: 'Sign up',
      PasswordRequirements:
        'Your password must contain at least 8 characters. We recommend including at least 1 special character.',
      FormRules: {
        Email: {
          Required: 'Email is required',
          Error: 'Please enter a valid email address.',
        },
        Password: {
          Required: 'Password is required',
          Error: 'Password must be at least 8 characters.',
        },
      },
      SignUpError: {
        Unknown: 'Something went wrong, please try again later',
        AccountAlreadyExistsError: 'This email is already connected to an account.',
      },
    },
    Login: {
      Title: 'Log in',
      ForgotPasswordButton: 'Forgot password?',
      LogInButton: 'Log in',
      SocialButtons: {
        Google: 'Continue with Google',
        Apple: 'Continue with Apple',
      },
      FormRules: {
        Email: {
          Required: 'Email is required',
          Error: 'Please enter a valid email address.',
        },
        Password: {
          Required: 'Password is required',
          Error: 'Password is required',
        },
      },
      LoginError: {
        UserNotFound: 'Invalid email or password',
        Unknown: 'Something went wrong, please try again later',
      },
    },
    ForgotPassword: {
      FormRules: {
        Email: {
          Required: 'Email is required',
          Error: 'Please enter a valid email address.',
        },
      },
      Description:
        "Enter the email address you use for login and we'll send you an email to reset your password.",
      SendLinkButton: 'Send link',
      Title: 'Forgot Password',
      DialogueModal: {
        Title: 'Password Reset Email Sent',
        Body: "We've sent you an email to reset your password. Please check your inbox.",
        PrimaryButtonText: 'OK',
      },
      Error: {
        UserNotFound: "We can't find an account with this email address. Please try again.",
        Unknown: 'Something went wrong, please try again later',
      },
    },
  },
  GlobalErrorModal: {
    ShareLinkError: {
      title: 'Error Sharing Link',
      body: 'We are sorry for the inconvenience, please try again later',
      primaryButtonText: 'OK, got it!',
    },
    RecipeProcessingError: {
      title: 'Error Processing Recipe',
      body: "We are sorry for the inconvenience, don't worry we got you covered, once your recipe is processed you'll be notified",
      primaryButtonText: 'OK, got it!',
    },
    BrowserError: {
      title: 'Error Processing Recipe Through Browser',
      body: "We are sorry for the inconvenience, don't worry we got you covered, once your recipe is processed you'll be notified",
      primaryButtonText: 'OK, got it!',
    },
    RecipeScanningError: {
      title: 'Error Scanning Recipe',
      body: "We are sorry for the inconvenience, don't worry we got you covered, once your recipe is scanned you'll be notified",
      primaryButtonText: 'OK, got it!',
    },
    GenericError: {
      title: 'Something went wrong',
      body: 'Please try again.',
    },
  },
  RecipePreviewScreen: {
    MenuOptions: {
      SaveToKitchen: 'Save this Recipe',
      EditRecipe: 'Edit Recipe',
      DeleteRecipe: 'Delete Recipe',
      AddToFolder: 'Add to Folder',
      ExportAsPDF: 'Export as PDF',
      ReportAnIssue: 'Report an Issue',
    },
    Timer: {
      Prep: 'Prep',
      Cook: 'Cook',
      AlreadyRunning: 'Timer already running',
      Replace: 'Replace',
    },
    ActionButtons: {
      Servings_one: '{{count}} serving',
      Servings_other: '{{count}} servings',
      Share: 'Share',
    },
    Translation: {
      Translating: 'Translating recipe...',
      ErrorTitle: 'Translation Failed',
      ErrorMessage: 'Unable to translate recipe. Please try again.',
    },
    MultiTabButton: {
      Ingredients: 'Ingredients',
      Directions: 'Directions',
    },
    NotesCard: {
      title: 'Notes',
    },
    NutritionFactsCard: {
      title: 'Nutrition • Single Serving',
      calories: 'Calories',
      dailyValue: 'Daily Value',
      protein: 'Protein',
      carbs: 'Carbs',
      fat: 'Fat',
      perServing: 'Per Serving',
      dayCal: '{{calorieGoal}}Cal/day diet',
      Macronutrients: {
        title: 'Macronutrients',
        Carbohydrates: 'Carbohydrates',
        Protein: 'Protein',
        Fiber: 'Fiber',
        'Saturated Fat': 'Saturated Fat',
        'Trans Fat': 'Trans Fat',
        Fat: 'Fat',
        Sugar: 'Sugar',
        Cholesterol: 'Cholesterol',
        Sodium: 'Sodium',
      },
      Vitamins_and_Minerals: {
        title: 'Vitamins & Minerals',
        Minerals: {
          Calcium: 'Calcium',
          Iron: 'Iron',
          Phosphorus: 'Phosphorus',
          Potassium: 'Potassium',
          Zinc: 'Zinc',
          Copper: 'Copper',
          Manganese: 'Manganese',
          Selenium: 'Selenium',
          Magnesium: 'Magnesium',
        },
        Vitamins: {
          'Vitamin A': 'Vitamin A',
          'Vitamin B': 'Vitamin B',
          'Vitamin B1': 'Vitamin B1',
          'Vitamin B2': 'Vitamin B2',
          'Vitamin B3': 'Vitamin B3',
          'Vitamin B5': 'Vitamin B5',
          'Vitamin B6': 'Vitamin B6',
          'Vitamin B12': 'Vitamin B12',
          'Vitamin C': 'Vitamin C',
          'Vitamin D': 'Vitamin D',
          'Vitamin E': 'Vitamin E',
          'Vitamin K': 'Vitamin K',
          Folate: 'Folate',
        },
      },
      Other_Nutrients: {
        title: 'Other Nutrients',
      },
    },
    DialogueModal: {
      title: 'Delete Recipe?',
      primaryButtonText: 'Yes, delete recipe',
      secondaryButtonText: 'Cancel',
    },
    PlatesEducation: {
      NewFeatureBadge: 'New feature',
      Title: 'Show how yours turned out',
      Subtitle: "Add your own photo to a recipe you've made",
      CtaUpload: 'Upload your first plate',
    },
    ReduceRecipeCostEducation: {
      Title: 'Reduce recipe cost',
      Subtitle: 'Get a cheaper version of any recipe.',
      CtaTryItNow: 'Try it now',
    },
    LoadingNutrition: 'Loading nutrition...',
    ErrorModals: {
      RecipeNotFound: {
        Title: 'Recipe not found',
        Message: 'We could not find this recipe.',
      },
    },
    ForkedRecipe: {
      Title: 'Edited by you',
    },
  },
  RecipePreviewScreenAddRecipeToGroceryList: {
    HeaderTitle: 'Add recipe to grocery list',
    Subtitle: 'Add to Groceries',
    AddButton_one: 'Add {{count}} item',
    AddButton_other: 'Add {{count}} items',
    DialogueModal: {
      Title: 'Recipe Already Added',
      Body: '{{recipeName}} is already in this grocery list. Do you want to replace the existing ingredients?',
      PrimaryButtonText: 'Replace',
      SecondaryButtonText: 'Cancel',
    },
  },
  RecipePreview: {
    Ingredients: 'Ingredients',
    Directions: 'Directions',
    Notes: 'Notes',
    NoIngredients: 'No ingredients found in this post',
    NoIngredientsSubtext: "The creator didn't include written ingredients",
    NoDirections: 'No directions found in this post',
    NoDirectionsSubtext: "The creator didn't include written directions",
    DmcaUnavailable: 'Recipe unavailable',
    DmcaUnavailableSubtext: 'The creator has removed it.',
    ReportMissingInfo: 'Report Missing Info',
    ImportOutcome: {
      SeeWhyLink: 'Why this happened',
      EducationCta: 'See how to share this correctly',
      Platform: {
        Instagram: 'Instagram',
        TikTok: 'TikTok',
        YouTube: 'YouTube',
        Pinterest: 'Pinterest',
        Facebook: 'Facebook',
        Web: 'website',
        Photo: 'photo',
        Text: 'text',
        Source: 'source',
      },
      AccessBlocked: {
        GeneralTitle: "We can't access this {{platform}} post",
        GeneralSubtext:
          'This post is behind privacy or login walls. Tavo can only import public content {{platform}} allows us to read.',
        IngredientsTitle: 'Ingredients unavailable',
        IngredientsSubtext: 'This {{platform}} post is private, restricted, or auth-walled.',
        DirectionsTitle: 'Directions unavailable',
        DirectionsSubtext: 'This {{platform}} post is private, restricted, or auth-walled.',
      },
      ContentGone: {
        GeneralTitle: 'This {{platform}} post is no longer available',
        GeneralSubtext: 'It may have been deleted, removed, or changed to private by the creator.',
        IngredientsTitle: 'Ingredients unavailable',
        IngredientsSubtext: 'The original {{platform}} post is no longer accessible.',
        DirectionsTitle: 'Directions unavailable',
        DirectionsSubtext: 'The original {{platform}} post is no longer accessible.',
      },
      UnsupportedFormat: {
        GeneralTitle: "This link format isn't supported",
        GeneralSubtext: 'Use a permanent post URL (not temporary or expired share links).',
      },
      NotARecipePhoto: {
        GeneralTitle: "This doesn't look like a recipe image",
        GeneralSubtext: 'Try a clear photo or screenshot with both ingredients and steps visible.',
        SectionTitle: "This doesn't look like a recipe image",
        SectionSubtext: 'Try a clearer image that includes complete ingredient and direction text.',
      },
      NotRecipeText: {
        GeneralTitle: "This text doesn't look like a full recipe",
        GeneralSubtext: 'Paste ingredients with amounts plus step-by-step directions.',
        SectionTitle: "This text doesn't look like a full recipe",
        SectionSubtext: 'Include ingredient amounts and clear cooking steps.',
      },
      LinkDidNotWork: {
        GeneralTitle: "We couldn't open this {{platform}} link",
        GeneralSubtext: 'Re-share from {{platform}} to Tavo, or copy the full post URL again.',
      },
      TransientRetry: {
        GeneralTitle: 'Connection issue with {{platform}}',
        GeneralSubtext: 'Usually temporary. Try again in a few minutes.',
      },
      SomethingWentWrong: {
        GeneralTitle: "We couldn't finish this import",
        GeneralSubtext: "Please try again. If it keeps happening, report it and we'll investigate.",
      },
      NoRecipeDetected: {
        Social: {
          GeneralTitle: "We couldn't find a complete recipe in this {{platform}} post",
          GeneralSubtext:
            "We checked the caption and available metadata, but didn't find enough structured ingredients and steps.",
          IngredientsTitle: 'No ingredients found in this {{platform}} post',
          IngredientsSubtext:
            'The recipe might only appear in video frames, comments, or an external link.',
          DirectionsTitle: 'No directions found in this {{platform}} post',
          DirectionsSubtext:
            'The directions might only appear in video frames, comments, or an external link.',
        },
        Blog: {
          GeneralTitle: "We couldn't find a recipe on this page",
          GeneralSubtext: "The page loaded, but it doesn't look like a dedicated recipe page.",
          IngredientsTitle: 'No ingredients found on this page',
          IngredientsSubtext:
            'Try the direct recipe URL instead of a homepage, category, or search results page.',
          DirectionsTitle: 'No directions found on this page',
          DirectionsSubtext:
            'Try the direct recipe URL instead of a homepage, category, or search results page.',
        },
        Image: {
          GeneralTitle: "We couldn't read a recipe from this image",
          GeneralSubtext: 'Make sure the image is sharp and the full recipe text is visible.',
          IngredientsTitle: 'No ingredients found in this image',
          IngredientsSubtext: 'Try a clearer image that includes the full ingredient list.',
          DirectionsTitle: 'No directions found in this image',
          DirectionsSubtext: 'Try a clearer image that includes all instruction steps.',
        },
        Note: {
          GeneralTitle: "We couldn't detect a full recipe in this text",
          GeneralSubtext: 'Add ingredient amounts and step-by-step directions for best results.',
          IngredientsTitle: 'No ingredients found in this text',
          IngredientsSubtext: 'Add ingredient names with amounts (for example: 1 cup flour).',
          DirectionsTitle: 'No directions found in this text',
          DirectionsSubtext: 'Add clear step-by-step instructions.',
        },
      },
      SeeWhy: {
        Title: 'Import details',
        Headline: 'What happened on {{platform}}',
        ReasonsTitle: 'Why it might not have worked',
        NextStepsTitle: 'Try this next',
        AccessBlocked: {
          Bullet1: 'This post is private, restricted, or behind a login wall on {{platform}}.',
          Bullet2: 'Ask for a public post link or web recipe URL.',
          Bullet3: 'Or paste ingredients and steps manually.',
        },
        ContentGone: {
          Bullet1: 'This {{platform}} post may have been removed, deleted, or made private.',
          Bullet2: "Open the original link in {{platform}} to confirm it's still available.",
        },
        UnsupportedFormat: {
          Bullet1: 'This link type is not importable.',
          Bullet2: 'Share a permanent post, reel, video, or recipe URL.',
        },
        NotARecipePhoto: {
          Bullet1: "We couldn't detect structured recipe text in this image.",
          Bullet2: 'Retake the photo so ingredients and steps are clear and fully visible.',
        },
        NoRecipeDetected: {
          Social: {
            Bullet1: "We couldn't find enough recipe text in this post.",
            Bullet2: 'Full recipes are often in comments, bio links, or websites.',
            Bullet3: 'Try importing that link, or paste the recipe text.',
          },
          Blog: {
            Bullet1: 'This link appears to be a non-recipe page (homepage, category page, etc.).',
            Bullet2: 'Use the direct recipe URL with ingredients and instructions.',
          },
          Image: {
            Bullet1: "The image text wasn't readable enough for reliable recipe extraction.",
            Bullet2: 'Use a higher-resolution image with full ingredients and step text.',
          },
          Note: {
            Bullet1: "We couldn't find both ingredients and directions in this text.",
            Bullet2: 'Paste a complete recipe with amounts and ordered steps.',
          },
        },
        NotRecipeText: {
          Bullet1: "We detected text, but it wasn't structured like a full recipe.",
          Bullet2: 'Include ingredient amounts and cooking steps, then try again.',
        },
        LinkDidNotWork: {
          Bullet1: 'This {{platform}} link may be incomplete or expired.',
          Bullet2: 'Open the post in {{platform}} and share to Tavo again.',
        },
        TransientRetry: {
          Bullet1: '{{platform}} may be rate-limiting requests right now.',
          Bullet2: 'Wait a bit, then retry the same link.',
        },
        TryNext: {
          Instagram: {
            Bullet1: 'Share a public post URL (not private-only content).',
            Bullet2: 'Ensure the recipe is in the caption or top comment.',
            Bullet3: 'If recipe is in bio link, import that webpage directly.',
          },
          TikTok: {
            Bullet1: 'Share a public TikTok video URL.',
            Bullet2: 'Include recipe text in caption or comments.',
            Bullet3: 'If creator links a recipe page, import that link directly.',
          },
          YouTube: {
            Bullet1: 'Share the public video URL.',
            Bullet2: 'Use videos/descriptions with written ingredients and steps.',
            Bullet3: 'If recipe is in description link, import that webpage.',
          },
          Pinterest: {
            Bullet1: 'Open the Pin and share its direct URL.',
            Bullet2: 'Use Pins that include recipe text or a recipe destination link.',
            Bullet3: 'If Pin links to a recipe site, import that webpage directly.',
          },
          Facebook: {
            Bullet1: 'Share a public post link.',
            Bullet2: 'Use posts with recipe text in caption/comments.',
            Bullet3: "If there's an external recipe link, import that page.",
          },
          Web: {
            Bullet1: 'Use the exact recipe page URL (not homepage/category).',
            Bullet2: 'Make sure ingredients and directions are visible on-page.',
            Bullet3: 'Avoid paywalled or blocked pages when possible.',
          },
          Default: {
            Bullet1: 'Use a direct, public recipe source link.',
            Bullet2: 'Prefer sources with clear ingredients and directions text.',
          },
        },
      },
    },
    NutritionPanel: {
      title: 'Nutrition',
      calories: 'Calories',
      dailyValue: 'Daily Value',
      protein: 'Protein',
      carbs: 'Carbs',
      fat: 'Fat',
      perServing: 'Per Serving',
      dayCal: '{{calorieGoal}}Cal/day diet',
    },
  },
  Reviews: {
    Title: 'Reviews',
    AnonymousUser: 'Anonymous',
    YouBadge: 'You',
    ExampleBadge: 'Example',
    ReviewRecipe: 'Review recipe',
    AddFirst: 'Add 1st',
    EditYourReview: 'Edit your review',
    ShowMore: 'Show more reviews',
    LoadMoreError: "Couldn't load more reviews. Tap to try again.",
    RatingsLabel: 'ratings',
    ReviewsLabel: 'reviews',
    DeleteError: 'Something went wrong. Please try again.',
    Cancel: 'Cancel',
    Report: {
      Title: 'Report this review?',
      Subtitle: 'Help us understand the issue',
      Confirm: 'Report',
      DetailPlaceholder: 'Additional details (optional)',
      SuccessTitle: 'Report submitted',
      SuccessBody: 'Thanks for flagging this. Our team will review it.',
      Reasons: {
        inappropriate: 'Inappropriate',
        spam: 'Spam',
        off_topic: 'Off topic',
        harassment: 'Harassment',
        misinformation: 'Misinformation',
        other: 'Other',
      },
    },
    Actions: {
      Edit: 'Edit',
      Delete: 'Delete',
      Report: 'Report',
      SendFriendRequest: 'Send friend request',
    },
    RatingStep: {
      Title: 'How was the recipe?',
      Subtitle: 'Share your experience with the community',
    },
    PhotoStep: {
      Title: 'Add a photo',
      Subtitle: 'Show the community how your dish looked.\n(Optional, but we want to see!)',
      AddPhoto: 'Add a photo',
      TakePhoto: 'Take a photo',
      Preview: 'Preview',
    },
    TextStep: {
      Title: 'Write a review',
      Subtitle: 'Share helpful details with the community',
      Placeholder: 'What would you change? Substitutions, tips, tweaks...',
    },
    Confirmation: {
      Title: 'Thanks for sharing',
      Subtitle: 'Reviews like yours help others cook the recipe every day. Keep them coming!',
    },
    WriteReview: {
      Back: 'Back',
      Next: 'Next',
      Done: 'Done',
      ExitTitleEdit: 'Discard changes?',
      DiscardChanges: 'Discard changes',
      KeepEditing: 'Keep editing',
      ExitTitleNew: 'Discard review?',
      DiscardReview: 'Yes, discard',
      KeepWriting: 'Keep writing',
      ProfanityTitle: 'Review not submitted',
      ProfanityError:
        'Your review contains inappropriate language. Please revise before submitting.',
      ErrorTitle: "Couldn't submit review",
      ErrorBody: 'Something went wrong. Please try again.',
      PhotoNotAdded: "Your review is saved, but its photo couldn't be added.",
      ReplacePlateTitle: 'Replace existing plate?',
      ReplacePlateBody:
        'Your existing plate for this recipe will be replaced with your review photo.',
      ReplacePlateConfirm: 'Yes, replace',
      ReplacePlateCancel: 'Cancel',
    },
    YourReviews: {
      ViewRecipe: 'View recipe',
      EmptyFirstTitle: 'Review your first recipe!',
      EmptyTasteLine: 'Your reviews teach Tavo your taste',
      EmptyCta: 'Review',
      EmptyTitle: 'No reviews yet',
      FriendsOnly: 'Reviews are visible to friends only.',
      EmptySubtitle:
        "When you rate and review recipes, they'll show up here for you to look back on.",
      DeleteTitle: 'Delete review?',
      DeleteError: "Couldn't delete review. Please try again.",
      ConfirmDelete: 'Delete',
      CancelDelete: 'Cancel',
    },
    ShareCTA: {
      Title: 'Recipe Reviewed!',
      ShareButton: 'Share this recipe',
      MaybeLater: 'Maybe later',
      ShareMessage: 'I just reviewed {{recipeName}} on Tavo! "{{reviewText}}"',
      ReviewCount: '{{ordinalCount}}',
      ShareMessageRatingOnly: 'I just gave {{recipeName}} {{stars}} stars on Tavo!',
    },
    ShowMoreText: 'Show more',
  },
  ReportAnIssue: {
    Header: 'Report an Issue',
    title: 'Report an issue with this recipe import',
    subtitle: 'Let us know what went wrong with your recipe import so we can fix it!',
    AddDetails: 'Add Details',
    subtitle2: 'Enter details here',
    NoIngredientsPresetDetails: 'Ingredients not showing up',
    NoDirectionsPresetDetails: 'Directions not showing up',
    IssueAbout: "What's your issue about?",
    subtitle3: 'Select reason',
    Cancel: 'Cancel',
    IssueOptions: {
      Option1: 'Problem with ingredients',
      Option2: 'Problem with directions',
      Option3: 'Both',
      Option4: 'Other',
    },
    CharacterLimit: 'characters',
    Submit: 'Submit',
    DialogueModal: {
      title: 'Thank you for the report!',
      body: "Your feedback helps us make Tavo better. We're on it!",
      primaryButtonText: 'Okay',
    },
  },
  Social: {
    FriendsSection: {
      Title: 'Friends',
      AddFriendButton: 'Add a friend',
    },
    FriendsPlates: {
      EmptyTitle: 'See what your friends are cooking',
      NoPlatesTitle: 'No plates from friends yet',
      AddFriendsCta: 'Find friends',
      SectionTitle: "Friend's plates",
    },
    TrendingPlates: {
      SectionTitle: 'Trending plates',
    },
    CreatorsSection: {
      Title: 'Creators',
    },
  },
  Creator: {
    Main: {
      title: 'Creators',
      Explore: 'Explore',
      Following: {
        title: 'Following',
        Following: 'Following',
        Empty: 'The creators you follow will appear here',
      },
      Search: {
        Empty: 'Search a creator by typing their username',
        Error: 'Something went wrong, please try again later',
        title: 'Search creators',
      },
    },
    Profile: {
      follow: 'Follow',
      following: 'Following',
      editProfile: 'Edit Profile',
    },
    Settings: {
      title: 'Creator Profile Settings',
      CreatorAccount: {
        title: 'Creator Account',
        ShareProfile: {
          title: 'Share Profile',
          ShareProfile: 'Share Profile',
          CopyLink: 'Copy Link',
        },
        ManageFolders: {
          title: 'Manage folders',
        },
        ManageRecipes: 'Manage recipes',
        Earnings: {
          title: 'Your Earnings',
          AddPayoutMethod: {
            title: 'Add a payout method',
            body: 'In order to get paid, you’ll need to let us know where to send your money.',
            Close: 'Close',
            SetUpPayouts: 'Set up payouts',
          },
          TotalEstimatedRewards: {
            title: 'Total estimated rewards to date',
            ViewBalance: 'View Balance',
          },
          OverView: {
            title: 'Overview',
            Last30days: 'Last 30 days',
            EstimatedRewards: 'Estimated rewards',
            TotalSubscriptions: 'Total subscriptions',
          },
        },
        PaymentsAndPayouts: 'Payments & payouts',
      },
    },
    Search: {
      NoRecipesSearch: 'Could not find any recipe matching your search.',
      NoFoldersSearch: 'Could not find any folder matching your search.',
      NoRecipesDatabase: 'This creator has no recipes yet',
      NoFoldersDatabase: 'This creator has no folders yet',
    },
    Errors: {
      CreatorNotFound: {
        Message: 'Creator not found',
        ButtonText: 'Go Back',
      },
    },
  },
  ExportMarkdownBottomSheet: {
    SelectSectionsToInclude: 'Select sections to include',
    Preview: 'Preview',
    Copy: 'Copy',
    Copied: 'Copied!',
    MarkdownOptions: {
      RecipeName: 'Recipe Name',
      Description: 'Description',
      Times: 'Times (Prep, Cook, Total)',
      Servings: 'Servings',
      Ingredients: 'Ingredients',
      Directions: 'Directions',
      Notes: 'Notes',
      Nutrition: 'Nutrition Information',
    },
    Exporting: 'Exporting...',
    Export: 'Export',
    ShareRecipeAsPDF: 'Share {{recipeName}} as PDF',
    ExportError: 'Error exporting recipe',
  },
  RecipeMarkdownFormatter: {
    RecipeName: 'Recipe Name',
    Description: 'Description',
    Times: {
      Prep: 'Prep',
      Cook: 'Cook',
      Total: 'Total',
    },
    Servings: 'Servings',
    Ingredients: 'Ingredients',
    Directions: 'Directions',
    Notes: 'Notes',
    Nutrition: 'Nutrition Information',
    TotalCalories: 'Total Calories',
    Fat: 'Fat',
    Carbohydrates: 'Carbohydrates',
    Protein: 'Protein',
  },
  CreatorKitchen: {
    Header: {
      Title: {
        Recipes: 'Manage Recipes',
        Folders: 'Manage Folders',
        Default: 'Manage kitchen',
      },
      Filter: {
        All: {
          Recipes: 'All Recipes',
          Folders: 'All Folders',
        },
        Private: 'Private • Only you',
        PublicFree: 'Public • Free',
        Default: 'Filters',
      },
    },
    CreateNew: {
      Recipe: 'Create new recipe',
      Folder: 'Create new folder',
      Default: 'Create new',
    },
    SearchFieldHint: {
      Recipes: 'Search your recipes...',
      Folders: 'Search your folders...',
      Default: 'Search...',
    },
    SyncRecipes: 'Sync recipes',
  },
  SentryDefaultFallback: {
    title: 'Oops! Something went wrong',
    subtitle: "We're having trouble loading this right now. Please try again in a moment.",
    reportIssue: 'Report issue',
    backToHome: 'Back to home page',
  },
  UserProfile: {
    Friends: 'Friends',
    Recipes: 'Recipes',
    Folders: 'Folders',
    EmptyState: {
      title: 'No recipes or folders to see yet.',
    },
    DialogueModal: {
      title: 'Unfollow?',
      primaryButtonText: 'Yes, unfollow',
      secondaryButtonText: 'Cancel',
    },
    Privacy: {
      Private: 'This account is private',
      Follow: 'Become friends to see their folders and recipes.',
    },
    FollowingLabel: 'Following',
    Follow: 'Follow',
    FoldersScreen: {
      Title: "{{name}}'s Folders",
      Empty: 'No folders yet.',
    },
  },
  UserPlates: {
    Title: "{{name}}'s Plates",
  },
  Favorites: {
    Title: 'Favorites',
    Edit: 'Edit',
    Done: 'Done',
  },
  ChooseFavoritePlate: {
    Title: 'Choose a plate as a favorite',
    EligibilityNote: 'Only plates linked to a recipe can be favorited',
    EmptyTitle: 'No plates to show yet',
    EmptySubtitle: 'Go to a recipe → add a plate photo → come back here',
    MakePublicTitle: 'Make plate public?',
    MakePublicBody: 'Favorites must be public, this plate is currently private.',
    MakePublicConfirm: 'Yes, make public',
    MakePublicCancel: 'Cancel',
  },
  AddPlateModal: {
    AddPlate: 'Add plate',
    Adding: 'Adding...',
    SavePlate: 'Save',
    Saving: 'Saving...',
    VisibilityPublic: 'Public',
    VisibilityPrivate: 'Private',
    LinkRecipe: 'Link a recipe',
    RecipeLinked: 'Recipe linked',
  },
  LinkRecipeToPlate: {
    Title: 'Link a recipe to your plate',
  },
  PlateActionsMenu: {
    Edit: 'Edit',
    ReplacePhoto: 'Replace photo',
    Delete: 'Delete',
    ReplacePhotoModal: {
      Title: 'Replace existing plate?',
      Subtitle: 'Recipe selected already has a plate (photo)',
      PrimaryButtonText: 'Yes, replace',
      SecondaryButtonText: 'Cancel',
    },
    DeleteModal: {
      Title: 'Delete plate?',
      PrimaryButtonText: 'Delete',
      SecondaryButtonText: 'Cancel',
    },
    DiscardModal: {
      Title: 'Discard this plate?',
      Subtitle: "Your selected photo won't be saved.",
      PrimaryButtonText: 'Discard',
      SecondaryButtonText: 'Keep editing',
    },
  },
  PlateImageModal: {
    ReplacingPhoto: 'Replacing photo…',
    DeletingPlate: 'Deleting plate…',
    Like: 'Like',
  },
  MyTasteProfile: {
    Title: "{{name}}'s Tavo",
    UnlockCard: {
      Title: 'Unlock your taste profile',
      Subtitle_one:
        "Save {{count}} more recipe and Tavo will start recommending what you'll actually love.",
      Subtitle_other:
        "Save {{count}} more recipes and Tavo will start recommending what you'll actually love.",
      Count: '{{count}} of {{total}}',
      RecipesToGo_one: '{{count}} recipe to go',
      RecipesToGo_other: '{{count}} recipes to go',
    },
    AnalyzingCard: {
      Title: 'Analyzing your taste profile',
      Subtitle: "You're all set — Tavo is still learning from your saves. Check back soon.",
    },
    TasteDetails: {
      TasteUmami: 'The savory, mouthwatering depth in your food',
      TasteSweet: 'The sweetness across your cooking and baking',
      TasteAromatics: 'The herbs, spices, and alliums that build flavor',
      TasteSpice: 'The heat and warmth in everything you cook',
      TasteAcidity: 'The citrus and tang that brightens a dish',
      TasteRichness: 'The fat and creaminess that gives dishes body',
    },
  },
  YourPreferences: {
    Diet: {
      title: 'Diet',
      type1: 'Classic',
      type2: 'Vegan',
      type3: 'Vegetarian',
      type4: 'Mediterranean',
      type5: 'Keto',
      type6: 'Pescatarian',
      type7: 'Other',
    },
    UnitDisplay: {
      descriptionTitle: 'Your unit preference',
      description: 'Choose how Tavo displays measurements in recipes.',
      type1: 'Original',
      type2: 'Metric',
      type3: 'US',
      subtitle1: 'recipe as is',
      subtitle2: 'g, mL, kg',
      subtitle3: 'cups, oz, lb',
    },
    Currency: {
      descriptionTitle: 'Your recipe cost currency',
      description: 'Choose how Tavo displays Reduce Recipe Cost estimates and savings.',
    },
    Nutrition: {
      descriptionTitle: 'Daily calorie goal',
      description: 'Set a daily calorie target to help Tavo set your own, personalized nutrition.',
      unit: 'kcal',
      description2: 'Most people set between 1800–2500 kcal depending on their goals.',
      saveChanges: 'Save changes',
    },
  },
  InviteSuccessModal: {
    YouInvitedFolder: 'You invited {{invitedNames}} to your shared folder',
    YouInvitedGroceryList: 'You invited {{invitedNames}} to your grocery list',
    YouInvitedMealPlan: 'You invited {{invitedNames}} to your meal plan',
    Continue: 'Continue',
    other: 'other',
    others: 'others',
  },
  PasswordlessAuth: {
    BottomSheet: {
      titleSignUp: 'Sign up',
      titleLogin: 'Log in',
      signInWithApple: 'Sign in with Apple',
      signInWithGoogle: 'Sign in with Google',
      continueWithEmail: 'Continue with Email',
      termsPrefix: "By continuing you agree to Tavo's",
      termsOfConditions: 'Terms of Conditions',
      and: 'and',
      privacyPolicy: 'Privacy Policy',
    },
    EmailInput: {
      titleSignUp: 'Sign Up',
      titleSignIn: 'Sign In',
      emailLabel: 'Email',
      emailPlaceholder: 'Email',
      continueButton: 'Continue',
      errorInvalidEmail: 'Please enter a valid email address',
      errorGeneric: 'Something went wrong. Please try again.',
    },
    VerifyCode: {
      title: 'Confirm your email',
      subtitleNewAccount: "Please enter the 6-digit code we've just sent to {{email}}",
      subtitleExistingAccount: "Please enter the 6-digit code we've just sent to {{email}}",
      resend: 'Resend',
      resending: 'Resending...',
      verifying: 'Verifying...',
      signInWithPassword: 'Sign in with password instead',
      errorNoToken: 'Verification succeeded but login failed. Please try again.',
      errorAuthFailed: 'Authentication failed. Please try again.',
      errorGeneric: 'Something went wrong. Please try again.',
      errorResendFailed: 'Failed to resend code. Please try again.',
    },
    FormRules: {
      Email: {
        Required: 'Please enter your email address',
        Error: 'Please enter a valid email address',
      },
    },
  },
  Sorting: {
    Move: 'Move {{name}}',
    Up: 'Move up',
    Down: 'Move down',
  },
  ImagePicker: {
    AddPhoto: 'Add Photo',
    ChangePhoto: 'Change Photo',
  },
  FriendInvite: {
    error: 'Failed to accept friend invite',
    notFoundError: 'This invite is invalid or no longer available.',
    expiredError: 'This invite has expired.',
    alreadyProcessedError: 'This invite has already been used.',
    selfInviteError: "You can't accept your own invite.",
  },
  RecipeIngredientScanLoadingScreen: {
    ProgressBar: {
      Processing: 'Processing request...',
      Scanning: 'Scanning ingredients...',
      Finishing: 'Finishing up...',
    },
    BottomContainer: {
      Title: 'Don’t want to wait?',
      Subtitle: 'Tavo will save in the background',
    },
  },
  TotalSavings: {
    Title: 'Total savings',
    HeaderTitle: 'Savings breakdown',
    TotalSavingsLabel: 'Total savings',
    EmptyTitle: 'No savings yet',
    EmptySubtitle: "Reduce a recipe's cost to start saving",
  },
  ReduceRecipeCost: {
    Title: 'Reduce recipe cost',
    CardTitle: 'Recipe cost',
    EstimatedCostLabel: 'Estimated cost',
    ReducedCostLabel: 'Reduced cost',
    TotalEstimatedCostLabel: 'Total estimated cost',
    IngredientsLabel: 'Ingredients',
    CostPerServingLabel: 'Cost per serving',
    CostBreakdownHeader: 'Cost breakdown',
    SavingsBreakdownHeader: 'Savings breakdown',
    FindWaysToSave: 'Find ways to save',
    SaveOnRecipe: 'Save on this recipe',
    TotalSavedLabel: 'Total saved',
    PerServingLabel: 'Per serving',
    SaveBadgePrefix: 'Save ',
    AlreadyBudgetFriendlyHeader: 'Already budget-friendly',
    SlideToSave: 'Slide to save',
    SlideToSavePartial_one: 'Slide to save {{count}} swap',
    SlideToSavePartial_other: 'Slide to save {{count}} swaps',
    Loading: {
      Analyzing: 'Analyzing your ingredients…',
      FindingSavings: 'Finding ways to save on this recipe…',
      Reducing: 'Reducing recipe cost for you…',
      BottomTitle: 'Finding your best savings',
      BottomSubtitle: 'This usually takes a few seconds',
    },
    LoadingAnimationLabel: 'Crunching the numbers...',
  },
  WhatIsNewEducation: {
    HomeButton: "What's new",
    Header: {
      Title: 'Introducing\nTavo Profiles',
      Subtitle: 'Your cooking identity, finally has a home.',
    },
    Features: {
      Feature_1_Your_Plates: {
        Title: 'Your plates',
        Subtitle: 'Every dish you make or have, captured.',
      },
      Feature_2_Taste_Profile: {
        Title: 'Taste Profiles',
        Subtitle: "Built from every recipe you've saved, and more.",
      },
      Feature_3_Favorites: {
        Title: 'Favorites',
        Subtitle: 'Pin your four best plates. Make your profile yours.',
      },
      Feature_4_Social_Tab: {
        Title: 'Social tab',
        Subtitle: 'See what your friends have been cooking',
      },
    },
    Footer: {
      Title: 'Your profile is ready',
      Button: "Let's go",
    },
    Badge: {
      SummerRelease: 'Summer Release',
    },
  },
  Friends: {
    FollowingTab: 'Following',
    FollowersTab: 'Followers',
    EmptyFollowingTitle: 'You are not following anyone',
    EmptyFollowersTitle: 'No followers yet',
    EmptyFollowersSubtitle: 'When people follow you, they will appear here.',
    FindFriendsCta: 'Find friends',
    RemoveFollowerTitle: 'Remove {{username}} as a follower?',
    RemoveFollowerPrimary: 'Remove follower',
    RemoveFollowerSecondary: 'Cancel',
    UnfollowAction: 'Unfollow',
    RemoveFriendAction: 'Remove friend',
    UnfollowTitle: 'Unfollow {{username}}?',
    RemoveFriendTitle: 'Remove {{username}} as a friend?',
    SearchPlaceholder: 'Search by username',
    SuggestedTab: 'Suggested',
    ContactsTab: 'Contacts',
    SuggestedEmpty: 'No suggested users available right now.',
    ContactsV2Placeholder: 'No contact matches yet. Invite your contacts to Tavo.',
    InviteButton: "Invite friends that aren't on Tavo",
    InviteRowButton: 'Invite',
  },
  AllPlates: {
    Empty: 'No plates yet',
  },
};
