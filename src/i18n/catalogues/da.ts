/*
 * Holds the Danish texts of the app as one nested object with the structure of the English
 * catalogue, so that a text is found by its dotted path, such as Common.Controls.Home. Nothing is
 * computed here: names in double braces are filled in at lookup, and the count given there decides
 * between the endings _one and _other. The type rejects a path unknown to English but accepts a
 * gap, so completeness, the order of the keys and matching placeholders are left to the catalogue
 * tests.
 */
import type { TextCatalogue } from './catalogue';

/**
 * Keep the blanks at the edges of ' bliver også ' or 'Spar ', as the tests compare them with
 * English, and add no line breaks. Language subtitles stay in the language they name.
 * Controls.FollowName must contain UserProfile.Follow, so change 'Følg' in both; the same goes for
 * FollowingName, FriendsName and InviteName with their labels. Keep {{count}} in _one too: 1.5
 * takes that form and has to give '1.5 time siden'. Both endings are needed even where the wording
 * is the same, as with 'år'. A text identical to English fails unless the lists of permitted ones
 * have it.
 */
export const daTranslation: TextCatalogue = {
  Common: {
    RelativeTime: {
      JustNow: 'lige nu',
      Minute_one: '{{count}} minut siden',
      Minute_other: '{{count}} minutter siden',
      Hour_one: '{{count}} time siden',
      Hour_other: '{{count}} timer siden',
      Day_one: '{{count}} dag siden',
      Day_other: '{{count}} dage siden',
      Month_one: '{{count}} måned siden',
      Month_other: '{{count}} måneder siden',
      Year_one: '{{count}} år siden',
      Year_other: '{{count}} år siden',
    },
    Duration: {
      Minutes_one: '{{count}} min.',
      Minutes_other: '{{count}} min.',
      Hours_one: '{{count}} time',
      Hours_other: '{{count}} timer',
      HoursAndMinutes: '{{time}} timer',
      None: '- min.',
    },
    Quoted: "'{{name}}'",
    Owner: 'Ejer',
    Unknown: 'Ukendt',
    UnknownCreator: 'Ukendt skaber',
    Controls: {
      Home: 'Hjem',
      Social: 'Venner',
      More: 'Mere',
      Search: 'Søg',
      Translate: 'Oversæt',
      Play: 'Afspil',
      Pause: 'Pause',
      Previous: 'Forrige',
      Forward: 'Frem',
      Reload: 'Genindlæs',
      Reset: 'Nulstil',
      GridView: 'Gittervisning',
      Unread: 'Ulæst',
      Loading: 'Indlæser',
      FollowName: 'Følg {{name}}',
      FollowingName: 'Følger {{name}}',
      FriendsName: 'Venner med {{name}}',
      InviteName: 'Inviter {{name}}',
      MoreName: 'Mere om {{name}}',
      SaveName: 'Gem {{name}}',
      StepTimer: 'Timer til trin {{number}}',
      MinuteMore: 'Et minut mere',
      MinuteLess: 'Et minut mindre',
      VideoPosition: 'Sted i videoen',
      ShowPassword: 'Vis adgangskode',
      HidePassword: 'Skjul adgangskode',
    },
    System: {
      AllowNotifications: 'Må Tavo sende dig notifikationer?',
      Allow: 'Tillad',
      DontAllow: 'Tillad ikke',
      BrowserSettings: 'Hvad denne side må, styrer du i browserens egne indstillinger.',
      PhoneSettings:
        'På en telefon åbnes Tavos systemindstillinger her. I en browser bestemmer konsollen over notifikationer.',
    },
  },
  Home: {
    Recipes: {
      title: 'Opskrifter',
      CreateRecipe: {
        NextRecipe: 'Gem din næste opskrift!',
        FirstRecipe: 'Prøv vores smarte import!',
      },
      Empty: 'Gem din første opskrift',
    },
    Folders: {
      title: 'Mapper',
      CreateFolder: {
        NextFolder: 'Din næste mappe!',
        FirstFolder: 'Din første mappe!',
      },
    },
    FirstRecipeSaved: {
      Title1: '1.',
      Title2: 'Opskrift gemt!',
      Subtitle: 'Del den med en, der vil elske den.',
      ShareCta: 'Del denne opskrift',
      MaybeLater: 'Måske senere',
    },
    TasteProfileCelebration: {
      Title: 'Din smagsprofil er her!',
      Subtitle: 'Jo mere du gemmer, jo bedre lærer Tavo din smag at kende.',
      ShareCta: 'Del din smagsprofil',
      DismissCta: 'Jeg holder den for mig selv',
    },
    ClipboardRecipeUrl: {
      Title: 'Gem din opskrift',
      Subtitle: 'Der ligger en URL til en hjemmeside i din udklipsholder.',
      Paste: 'Indsæt',
    },
  },
  SearchPlaceholder: {
    title: 'Søg i gemte opskrifter...',
    cancel: 'Annuller',
  },
  Settings: {
    title: 'Indstillinger',
    ProfileCard: {
      title: 'Profil',
      Stats: {
        Recipes: 'Opskrifter',
        Plates: 'Tallerkener',
        Reviews: 'Anmeldelser',
        Folders: 'Mapper',
      },
      ViewProfile: 'Se profil',
      TasteProfile: {
        Unlock: 'Lås op for din smagsprofil',
        Count: '{{count}} af {{total}}',
        ShowMore: 'Vis mere',
        AccuracySubtitle: 'Bliver mere præcis, jo flere opskrifter du gemmer.',
      },
      Banner: {
        AddBannerPhoto: 'Tilføj et bannerfoto',
        ReplaceBannerPhoto: 'Erstat bannerfoto',
        RecropBannerPhoto: 'Rediger bannerfoto',
        SaveBanner: 'Gem banner',
        DeleteBanner: 'Slet banner',
        SaveError: 'Dit banner kunne ikke gemmes. Prøv igen.',
        CropError: 'Dit banner kunne ikke beskæres. Prøv igen.',
        RecropLoadFailedTitle: 'Billedet kunne ikke indlæses.',
        RecropLoadFailedMessage: 'Prøv igen, eller erstat dit bannerfoto.',
        PhotoAccessTitle: 'Adgang til fotos er nødvendig.',
        PhotoAccessMessage:
          'Giv adgang til dine fotos i Indstillinger for at vælge et bannerbillede.',
        PhotoSelectionFailedTitle: 'Billedet kunne ikke vælges.',
        PhotoSelectionFailedMessage: 'Vælg dit billede igen.',
        DeleteFailedTitle: 'Sletning mislykkedes.',
        DeleteFailedMessage: 'Dit banner kunne ikke fjernes. Prøv igen.',
        DimensionsLoadError: 'Billedet kunne ikke indlæses. Vælg et andet billede.',
        Saving: 'Gemmer...',
        Deleting: 'Sletter...',
      },
      ProfileTabs: {
        PlatesTab: {
          OwnPlates: 'Dine tallerkener',
          OtherPlates: 'Tallerkener',
          EmptyOwnTitle: 'Måltider, der er værd at huske',
          EmptyOwnSubtitle: 'Dine madminder, samlet ét sted',
          AddFirstPlate: 'Tilføj din første tallerken',
          AddPlate: 'Tilføj en tallerken',
          EmptyOtherTitle: 'Ingen tallerkener endnu',
          EmptyOtherSubtitle: 'Her kommer retterne, når de første bliver delt.',
          SeeAllPlates: 'Se alle tallerkener',
          ViewRecipe: 'Se opskrift',
          NewFeatureEducation: {
            Title: 'Nyhed: Dine tallerkener',
            Subtitle: 'Tilføj billeder af alt, du laver eller spiser. Du finder dem på din profil.',
            CtaButton: 'Prøv det nu',
          },
        },
        ReviewsTab: {
          Title: 'Anmeldelser',
        },
        RecipesTab: 'Opskrifter',
        RecipesTabContent: {
          FriendsOnlyTitle: 'Opskrifterne er kun for venner.',
          FriendsOnlySubtitle: 'Bliv venner for at se samlingen.',
          ViewProfileEmptyTitle: 'Ingen gemte opskrifter endnu',
          ViewProfileEmptySubtitle: 'Når der bliver gemt opskrifter, kan du se dem her.',
        },
      },
    },
    Account: {
      title: 'Konto',
      PersonalInfo: {
        title: 'Personlige oplysninger',
        YourName: 'Dit navn',
        YourUsername: 'Dit brugernavn',
        YourBio: 'Om mig',
        YourEmail: 'Din e-mail',
        BioLabel: 'Om mig',
        BioPlaceholder: 'Skriv lidt om dig selv…',
        BioSheetTitle: 'Rediger "Om mig"',
        BioDone: 'Færdig',
        BioClear: 'Ryd',
        BioCounter: '{{current}}/{{max}}',
        ResetPassword: 'Nulstil din adgangskode',
        Hello: 'Hej',
        Chef: 'kok',
        DialogueModal: {
          title: 'Tjek din indbakke',
          body: 'Vi har sendt dig en e-mail. Følg vejledningen for at nulstille din adgangskode.',
          primaryButtonText: 'Okay',
        },
        BioProfanityError: 'Din tekst indeholder upassende sprog. Ret den, før du gemmer.',
        PhotoUploadError: {
          title: 'Billedet kunne ikke uploades.',
          message: 'Vælg dit billede igen.',
        },
      },
      Notifications: {
        title: 'Notifikationer',
      },
      Privacy: {
        title: 'Privatliv',
        privateAccount: 'Privat konto',
        statusPublic: 'Offentlig',
        statusPrivate: 'Privat',
        description:
          'Når din konto er offentlig, kan alle på Tavo se din profil, dine tallerkener og dine anmeldelser. Når din konto er privat, kan kun følgere, som du selv følger, se dine tallerkener og anmeldelser. Visse oplysninger på din profil, f.eks. dit profilbillede og brugernavn, er synlige for alle på Tavo.',
        errorTitle: 'Privatliv kunne ikke opdateres.',
        loadError: 'Vi kunne ikke hente din privatlivsindstilling. Prøv igen.',
        saveError: 'Vi kunne ikke opdatere din privatlivsindstilling. Prøv igen.',
      },
      AdminImpersonation: {
        title: 'Log ind som bruger (admin)',
      },
      YourReviews: {
        title: 'Dine anmeldelser',
      },
      YourFriends: {
        title: 'Dine venner',
        NoUsersFound: 'Ingen brugere fundet',
        ShareInviteMessageIOS: 'Vær med på Tavo!',
        ShareInviteMessageWithUsername: 'Find mig (@{{username}}) på Tavo!',
      },
      YourPreferences: {
        title: 'Dine præferencer',
        Item1: {
          title: 'Kost',
          headerTitle: 'Din kost',
        },
        Item2: {
          title: 'Måleenheder',
          headerTitle: 'Foretrukne enheder',
        },
        Item4: {
          title: 'Foretrukken valuta',
          headerTitle: 'Foretrukken valuta',
        },
        Item3: {
          title: 'Ernæring',
        },
      },
    },
    Support: {
      title: 'Hjælp',
      ContactUs: {
        title: 'Kontakt os',
        ShareYourThoughts: 'Vi vil gerne høre, hvad du synes.',
        ChatWithSupport: 'Chat med support',
        ChatError: {
          title: 'Chatten kunne ikke åbnes.',
          message: 'Prøv igen, eller skriv til os på e-mail herunder.',
        },
      },
      AboutUs: {
        title: 'Om os',
        Text: 'Tak, fordi du bruger Tavo! Vi er et lille team, der gerne vil gøre hverdagen lettere. Din støtte betyder alt for os, og vi er så glade for, at du er med. God fornøjelse i køkkenet!',
        Version: 'Version {{version}}',
      },
      TavoEducation: {
        title: 'Kom i gang med Tavo',
      },
      WhatIsNew: {
        title: 'Hvad er nyt?',
      },
      LanguageSelect: {
        title: 'Sprog',
        languages: {
          'en-GB': {
            name: 'Engelsk, Storbritannien',
            subtitle: 'English, UK',
          },
          en: {
            name: 'Engelsk',
            subtitle: 'English, US',
          },
          he: {
            name: 'Hebraisk',
            subtitle: 'עברית',
          },
          es: {
            name: 'Spansk',
            subtitle: 'Español',
          },
          ko: {
            name: 'Koreansk',
            subtitle: '한국어',
          },
          ja: {
            name: 'Japansk',
            subtitle: '日本語',
          },
          fa: {
            name: 'Farsi',
            subtitle: 'فارسی',
          },
          ch: {
            name: 'Kinesisk',
            subtitle: '中文',
          },
          ru: {
            name: 'Russisk',
            subtitle: 'Русский',
          },
          ar: {
            name: 'Arabisk',
            subtitle: 'العربية',
          },
          de: {
            name: 'Tysk',
            subtitle: 'Deutsch',
          },
          nl: {
            name: 'Nederlandsk',
            subtitle: 'Nederlands',
          },
          pt: {
            name: 'Portugisisk',
            subtitle: 'Português',
          },
          tr: {
            name: 'Tyrkisk',
            subtitle: 'Türkçe',
          },
          fr: {
            name: 'Fransk',
            subtitle: 'Français',
          },
          it: {
            name: 'Italiensk',
            subtitle: 'Italiano',
          },
          hi: {
            name: 'Hindi',
            subtitle: 'हिन्दी',
          },
          fil: {
            name: 'Filippinsk',
            subtitle: 'Filipino',
          },
          da: {
            name: 'Dansk',
            subtitle: 'Dansk',
          },
          id: {
            name: 'Indonesisk',
            subtitle: 'Indonesia',
          },
          ms: {
            name: 'Malajisk',
            subtitle: 'Melayu',
          },
          no: {
            name: 'Norsk',
            subtitle: 'Norsk',
          },
          pl: {
            name: 'Polsk',
            subtitle: 'Polski',
          },
          ro: {
            name: 'Rumænsk',
            subtitle: 'Română',
          },
          sv: {
            name: 'Svensk',
            subtitle: 'Svenska',
          },
        },
      },
      Support: {
        title: 'Hjælp',
        DeleteAccount: {
          title: 'Slet din konto',
          Text: 'Før vi sletter dine data, skal du lige svare på et spørgsmål.',
          ContinueButton: 'Fortsæt',
          Options: {
            DeletePermanently: {
              title: 'Slet alt permanent',
            },
          },
        },
        DeleteAccountConfirmation: {
          title: 'Hvorfor sletter du din konto i dag?',
          subtitle: 'Svar lige på et hurtigt spørgsmål, før du går.',
          messagePlaceholder: 'Skriv din besked',
          characterCount: '{{count}}/500 tegn',
          submitButton: 'Send og slet konto',
          modalTitle: 'Slet konto',
          modalDeleteButton: 'Forstået, slet',
          modalCancelButton: 'Annuller',
          modalSubtitle: 'Din konto og alle dens data bliver slettet for altid.',
        },
      },
    },
    Legal: {
      title: 'Juridisk',
      TermsOfService: {
        title: 'Servicevilkår',
      },
      PrivacyPolicy: {
        title: 'Privatlivspolitik',
      },
      CreatorContract: {
        title: 'Skaberkontrakt',
      },
    },
    SavingsCard: {
      AccumulatedSubtitle: 'sparet',
      SeeAllSavingsCta: 'Se alle besparelser',
    },
    Logout: {
      title: 'Log ud',
      unsent: 'Ændringer, der endnu ikke er sendt, går tabt.',
      primaryButtonText: 'Ja, jeg vil logge ud',
      secondaryButtonText: 'Annuller',
    },
  },
  GroceryHeader: {
    title: 'Indkøbsliste',
    Edit: {
      title: 'Rediger',
    },
    Done: {
      title: 'Færdig',
    },
    InfoMenu: {
      MarkAllAsCompleted: {
        title: 'Marker alt som købt',
      },
      CopyToClipboard: {
        title: 'Kopier til udklipsholder',
      },
      Delete: {
        title: 'Slet liste',
      },
      Leave: {
        title: 'Forlad liste',
      },
    },
    ClearAll: {
      title: 'Ryd alt',
    },
  },
  AddRecipeToGroceryList: {
    SearchPlaceholder: {
      title: 'Søg i dine opskrifter...',
    },
    emptyState: {
      title: 'Ingen opskrifter fundet, som kan føjes til din indkøbsliste.',
    },
    AddButton: 'Tilføj',
    NotAdded: 'Ikke på listen endnu og stadig valgt:',
  },
  GroceryRecipeList: {
    AddRecipe: {
      addToList: 'Tilføj opskrift',
    },
    title: 'Opskrifter',
  },
  GroceryListScreen: {
    Loading: {
      title: 'Behandler nye ingredienser...',
    },
    DialogueModal: {
      titleAdmin: 'Slet indkøbsliste?',
      titleCollaborator: 'Forlad indkøbsliste?',
      bodyAdmin: 'Er du sikker på, at du vil slette "{{name}}"?',
      bodyCollaborator: 'Er du sikker på, at du vil forlade "{{name}}"?',
      titleItems: 'Slet alle varer?',
      titleRecipeItems: "Slet varerne til '{{name}}'?",
      bodyItems: 'De bliver slettet for alle på listen.',
      primaryButtonAdmin: 'Ja, slet',
      primaryButtonCollaborator: 'Ja, forlad',
      secondaryButton: 'Annuller',
    },
    GroceryAddItemCard: {
      title: 'Tilføj næste vare',
      subtitle: 'Tilføj næste ingrediens',
    },
    RenameList: {
      title: 'Omdøb liste',
      listName: 'Listens navn',
    },
    ShareCard: {
      title: 'Del listen med venner',
      subtitle: 'Tilføj en ven, så I begge kan opdatere listen.',
      shareCtaTitle: 'Del liste',
    },
    ShareModal: {
      title: 'Få hele hjemmet med.',
      subtitle: 'Din indkøbsliste opdateres med det samme, så alle ser det samme.',
      buttonText: 'Inviter en til at handle',
    },
    GroceryCompleteCard: {
      title: 'Købte varer',
      clear: 'Ryd',
    },
    GroceryListSort: {
      title: 'Sorter efter',
      options: {
        ByAisle: 'Efter afdeling',
        ByRecipe: 'Efter opskrift',
      },
    },
    SwitchList: {
      title: 'Skift liste',
      buttonText: 'Opret ny liste',
    },
    CreateNewList: {
      title: 'Opret ny liste',
      listName: 'Listens navn',
    },
    ShareList: {
      title2: 'Del og samarbejd',
      CopyLink: 'Kopier link',
      SendInvitationViaSms: 'Send en invitation via SMS',
      Rename: 'Omdøb',
      ManageAccess: 'Administrer adgang',
      InviteFriend: 'Inviter ven',
      shareMessage: 'Vær med på min liste "{{listName}}" på Tavo! {{link}}',
    },
    SelectList: {
      title: 'Vælg en liste at importere til',
    },
    InviteToList: {
      Invite: 'Inviter',
      EmptyFriends:
        'For at samarbejde om en indkøbsliste skal I være venner. Bliv venner ved at følge hinanden.',
      AllFriendsAdded: 'Alle dine venner samarbejder allerede om denne liste.',
      ErrorTitle: 'Invitationen mislykkedes.',
      ErrorBody: 'Prøv igen senere.',
    },
    youHaveBeenInvitedTo: {
      title: 'Du er inviteret til',
      buttonText: 'Accepter',
      invitedBy: 'Inviteret af {{inviterName}}',
      autoFriendNote: 'Når du accepterer, bliver I også venner.',
    },
    invitationError: {
      title: 'Fejl i invitation',
      notFound: 'Invitationen er ugyldig eller findes ikke længere.',
      expired: 'Invitationen er udløbet.',
      alreadyProcessed: 'Invitationen er allerede brugt.',
      selfInvite: 'Du kan ikke acceptere din egen invitation.',
      resourceMissing: 'Denne indkøbsliste findes ikke længere.',
      generic: 'Invitationen kunne ikke hentes.',
    },
    dismiss: 'Luk',
    manageListAccess: {
      title: 'Administrer adgang til listen',
      people_one: '{{count}} person',
      people_other: '{{count}} personer',
      removeCollaborator: {
        title: 'Fjern samarbejdspartner?',
        body: ' mister adgangen til denne liste.',
        primaryButtonText: 'Fjern',
        secondaryButtonText: 'Annuller',
      },
    },
    shareList: {
      emptyList: 'Listen er tom',
      linkCopied: 'Link kopieret!',
      smsError: 'SMS mislykkedes.',
      contentCopied: 'Listens indhold er kopieret til udklipsholderen.',
      allItemsCompleted: 'Alle varer er købt.',
      completeError: 'Varerne kunne ikke markeres som købt. Prøv igen.',
      copyError: 'Linket kunne ikke kopieres.',
      generateLinkError: 'Invitationslinket kunne ikke oprettes.',
    },
    processingInvitation: 'Behandler invitation',
    pleaseWait: 'Vent et øjeblik, mens vi tjekker din invitation...',
    invitationAccepted: 'Invitation accepteret!',
    alreadyCollaborator: 'Du er allerede samarbejdspartner!',
    openGroceryList: 'Åbn indkøbsliste',
    ingredientToast: {
      processing: 'behandles',
      added: 'tilføjet',
      processingIngredients: 'Behandler ingredienser',
      addedIngredients: 'Ingredienser tilføjet',
    },
    DiscardInputModal: {
      Title: 'Stop med at tilføje varer?',
      Body: 'Den tekst, du har skrevet, går tabt.',
      PrimaryButtonText: 'Ja, stop',
      SecondaryButtonText: 'Rediger videre',
    },
    Aisles: {
      Produce: 'Frugt og grønt',
      Meat: 'Kød',
      Seafood: 'Fisk og skaldyr',
      Dairy: 'Mejeri',
      Bakery: 'Brød',
      PastaRiceAndGrains: 'Pasta, ris og korn',
      Baking: 'Bagning',
      CannedGoods: 'Konserves',
      OilsAndCondiments: 'Olier og saucer',
      Spices: 'Krydderier',
      NutsAndSeeds: 'Nødder og frø',
      Chilled: 'Køl',
      Frozen: 'Frost',
      Snacks: 'Snacks',
      Drinks: 'Drikkevarer',
      Household: 'Husholdning',
      PersonalCare: 'Personlig pleje',
      Baby: 'Baby',
      Pets: 'Kæledyr',
      Other: 'Andet',
      Others: 'Øvrige',
    },
  },
  DeliverGroceries: {
    title: 'Få varer leveret',
    footer: 'Viser kun butikker, der leverer til dig lige nu.',
    notAvailable: 'Levering af dagligvarer findes endnu ikke i dit område.',
    loading: 'Henter butikker...',
    error: 'Butikkerne kunne ikke hentes. Prøv igen.',
  },
  MealPlanScreen: {
    SwitchPlan: {
      title: 'Skift plan',
      buttonText: 'Opret ny plan',
    },
    CreateNewPlan: {
      title: 'Opret ny plan',
      planName: 'Planens navn',
    },
    SelectPlan: {
      title: 'Vælg en plan at importere til',
    },
    InviteToList: {
      EmptyFriends:
        'For at samarbejde om en madplan skal I være venner. Bliv venner ved at følge hinanden.',
      AllFriendsAdded: 'Alle dine venner samarbejder allerede om denne plan.',
    },
  },
  Actions: {
    Title: 'Tilføj en opskrift med',
    PromoCard: {
      Title: 'Importer opskrifter fra sociale medier',
    },
    Image: {
      title: 'Billede',
    },
    Create: 'Opret',
    Save: 'Gem',
    Clear: 'Ryd',
    characters: 'tegn',
    Manual: {
      title: 'Manuelt',
    },
    Links: {
      title: 'Links (URL)',
      bottomSheet: {
        title: 'Importer en opskrift',
        subtitle: 'Indsæt URL til en opskrift',
        importButton: 'Importer',
        pasteButton: 'Indsæt link',
      },
      loadingState: {
        Collectingingredients: 'Samler ingredienser',
        Identifyingdirections: 'Finder fremgangsmåden',
        Importing: 'Importerer',
        Justasec: 'Lige et øjeblik...',
        Finalizing: 'Gør færdig',
      },
    },
    Browser: {
      title: 'Browser',
    },
    Scan: {
      title: 'Scan',
    },
    Text: {
      title: 'Tekst',
    },
    Folder: {
      title: 'Mappe',
      createFolder: {
        title: 'Opret mappe',
        name: 'Navn',
        create: 'Opret',
        clear: 'Ryd',
      },
    },
  },
  SaveYourProgress: {
    Title: 'Gem dine fremskridt',
    SettingUpAccount: 'Gør din konto klar...',
  },
  AppOnboarding: {
    ButtonSignUp: 'Kom i gang',
    Login: 'Log ind',
    Title: 'Alle dine opskrifter samlet ét sted.',
    TitleVariantB: 'Gem enhver opskrift. Uanset hvor du finder den. Med to tryk.',
    Pages: {
      LanguageSelect: {
        Title: 'Vælg dit sprog',
      },
      GoBackToAuth: {
        Title: 'Vil du starte forfra?',
        Body: 'Dine fremskridt bliver ikke gemt. Du skal logge ind eller oprette dig igen for at fortsætte.',
        ButtonGoBack: 'Ja, jeg vil starte forfra',
        ButtonContinue: 'Lad os fortsætte',
      },
      Testimonial: {
        Title: 'Lavet til at hjælpe',
        TitleHighlight: 'hjemmekokke overalt',
        Subtitle: 'med at få mere orden og spare tid og penge på maden.',
        TestimonialOne: {
          Title: 'Alle gemte opslag samlet ét sted',
          Review:
            'Hundredvis af gemte opslag, du aldrig finder igen? Del dem med Tavo, så er der faktisk orden i dem.',
          UserName: 'Til dig, der gemmer videoer',
        },
        TestimonialTwo: {
          Title: 'Slut med skærmbilleder af opskrifter',
          Review:
            'En telefon fuld af skærmbilleder er ikke en kogebog. Scan dem én gang, og lav mad med Tavo.',
          UserName: 'Til dig, der tager skærmbilleder',
        },
      },
      TimeCookPerWeek: {
        ButtonNext: 'Fortsæt',
      },
      WhereDoYouSaveRecipes: {
        Title: 'Hvor får du dine opskrifter fra i dag?',
        Subtitle: 'Vælg én',
        ButtonNext: 'Fortsæt',
        Options: {
          Instagram: 'Instagram',
          Tiktok: 'TikTok',
          Google: 'Google',
          Other: 'Et andet sted',
        },
      },
      ImportRecipesGuideIntro: {
        Title: 'Fantastisk!',
        Subtitle:
          'Tavo kan importere opskrifter fra de fleste sider, f.eks. Instagram og mange flere!',
        ButtonNext: 'Vis mig hvordan',
      },
      HowOldAreYou: {
        Title: 'Hvor gammel er du?',
        Subtitle: 'Det hjælper os med at forstå, hvem der bruger Tavo.',
        ButtonNext: 'Fortsæt',
        ErrorSave: 'Noget gik galt. Prøv igen.',
        Options: {
          TwentyFourOrLess: '24 og derunder',
          TwentyFiveToThirtyFour: '25-34',
          ThirtyFiveToFortyFour: '35-44',
          FortyFiveToFiftyFour: '45-54',
          FiftyFiveOrMore: '55+',
        },
      },
      WhatIsYourGoal: {
        Title: 'Hvad er dine mål?',
        Subtitle: 'Så kan vi bedre tilpasse Tavo til dig.',
        ButtonNext: 'Fortsæt',
        ButtonSelectAll: 'Vælg alle',
        Options: {
          TrackRecipes: 'Samle dine opskrifter ét sted',
          DiscoverRecipes: 'Finde nye opskrifter',
          CreateSharedGroceryLists: 'Lave fælles indkøbslister ',
          CreateSharedMealPlans: 'Lave fælles madplaner',
          SaveTimeAndMoney: 'Spare tid og penge',
        },
      },
      ThankYouForTrustingUs: {
        ButtonNext: 'Fortsæt',
      },
      ImportRecipesFromAnywhere: {
        Title: 'Importer opskrifter fra hvor som helst',
        Subtitle: 'Eksempel: {{option}}',
        ButtonTryNow: 'Prøv det nu',
      },
      HowToImportRecipes: {
        Title: 'Eksempel: {{option}}',
        ButtonNext: 'Næste!',
        TapHint: 'Tryk på knappen',
        Instagram: {
          Step1: 'Tryk på "Del"',
          Step2: 'Tryk på "Del med..."',
          Step3: 'Tryk på knappen "Tavo"',
          Step4: 'Gemt i din Tavo!',
          Step5: 'Opskrift importeret!',
        },
        Tiktok: {
          Step1: 'Find en opskrift, du vil gemme',
          Step2: 'Tryk på knappen "Mere"',
          Step3: 'Tryk på knappen "Tavo"',
          Step4: 'Gemt i din Tavo!',
          Step5: 'Opskrift importeret!',
        },
        Google: {
          Step1: 'Så nemt er det,',
          Step2: 'Gemt i din Tavo!',
        },
      },
      WhoDoYouShareRecipesWith: {
        Title: 'Hvem deler du opskrifter med?',
        ButtonNext: 'Fortsæt',
        Options: {
          PartnerOrSpouse: 'Partner / ægtefælle',
          Friends: 'Venner',
          MyKids: 'Mine børn',
          Siblings: 'Søskende',
          Other: 'Andre',
        },
      },
      RecipesAreMeantToBeShared: {
        Title: 'Opskrifter er til for at blive delt.',
        Subtitle:
          'Mad smager endnu bedre sammen med dem, du holder af. Begynd at dele med Tavo nu.',
        SubtitleVariantB:
          'Din opskriftssamling siger meget om dig. Del den med venner, der laver mad.',
        ButtonShowMeHow: 'Vis mig hvordan',
      },
      HowToShareFolders: {
        Title: 'Samarbejd om mapper med venner',
        ButtonNext: 'Næste',
      },
      HowToCreateGroceryLists: {
        Title: 'Lav indkøbslister sammen med din husstand',
        ButtonNext: 'Næste',
      },
      HowToSeeFriendsRecipes: {
        Title: 'Se dine venners opskrifter',
        ButtonNext: 'Hvor godt!',
      },
      YouAreInGoodCompany: {
        Title: 'Du er i godt selskab.',
        Subtitle: 'Tavo er lavet til at hjælpe dig med at spare tid og penge i køkkenet.',
        ButtonNext: 'Kom i gang',
      },
      TasteProfileTeaser: {
        Title: 'Jo mere du gemmer, jo bedre kender Tavo dig.',
        UserName: "Alex'",
        Tavo: 'Tavo',
        TasteUmami: 'Umami',
        TasteSweet: 'Sødme',
        TasteAromatics: 'Aroma',
        TasteSpice: 'Styrke',
        TasteAcidity: 'Syre',
        TasteRichness: 'Fylde',
        ButtonNext: 'Lyder godt',
      },
      MoneySavingwithTavo: {
        Title: 'Spar penge på hver opskrift',
        Subtitle: 'Tavo foreslår smarte ombytninger til dig.',
        ButtonNext: 'Lyder godt',
      },
      RateUs: {
        Title: 'Giv os en bedømmelse',
        Subtitle: 'Tavo er lavet til folk som dig.',
        UsersCount: 'Tavo-fællesskabet',
        RatingOneReview:
          'Scan den, indsæt den eller del den, så er opskriften der, når du vil lave mad.',
        RatingOneUserName: 'Til dig, der tager skærmbilleder',
        RatingTwoReview:
          'Opskrifter fra Instagram og TikTok plejede at forsvinde. I Tavo er de lette at finde igen.',
        RatingTwoUserName: 'Til dig, der gemmer videoer',
      },
      NotificationsPermission: {
        Title: 'Gå ikke glip af noget',
        Subtitle1:
          'Tillad notifikationer, så du kan følge med i, hvad dine venner laver i køkkenet.',
        CardTimestamp: '10 minutter siden',
        CardTitle: 'Lækker tallerken! 🍽️',
        CardSubtitle: 'Din tallerken ser fantastisk ud! Alex synes godt om den.',
        Subtitle2: 'Vælg "Tillad" i næste trin for at få notifikationer fra Tavo.',
        ButtonNext: 'Vælg tilladelser',
        TitleVariantB: 'Gå ikke glip af noget',
        Subtitle1VariantB:
          'Tillad notifikationer, så du kan følge med i, hvad dine venner laver i køkkenet.',
        Subtitle2VariantB: 'Vælg "Tillad" i næste trin for at få notifikationer fra Tavo.',
        ButtonNextVariantB: 'Vælg tilladelser',
      },
      CreateUsername: {
        Title: 'Vælg dit brugernavn',
        Subtitle: 'Med brugernavne kan du tilføje venner og lave fælles mapper og indkøbslister.',
        ButtonNext: 'Fortsæt',
        UsernameAlreadyTaken: 'Brugernavnet er ikke ledigt.',
        ErrorUnknown: 'Der opstod en fejl, prøv igen.',
        NameInputField: {
          Title: 'Dit brugernavn',
          Placeholder: 'Dit brugernavn',
        },
        FormRules: {
          Name: {
            Required: 'Skriv dit brugernavn.',
            MinLength: 'Brugernavnet skal være længere end 5 tegn.',
            MaxLength: 'Brugernavnet må højst være på 20 tegn.',
            InvalidUsernameFormat:
              'Brugernavnet skal have mindst ét bogstav og må kun indeholde bogstaver, tal, - og _.',
          },
          PrivacyPolicy: {
            Required: 'Læs privatlivspolitikken.',
          },
          TermsOfUse: {
            Required: 'Læs brugsvilkårene.',
          },
        },
        NameLengthCounter: 'tegn',
      },
      ReferralCode: {
        Title: 'Skriv henvisningskode (valgfrit)',
        Subtitle: 'Du kan springe dette trin over.',
        ButtonNext: 'Fortsæt',
        ButtonSkip: 'Spring over',
        InputField: {
          Placeholder: 'Henvisningskode',
          ButtonSubmit: 'Send',
        },
        Success: 'Henvisningskode brugt!',
        ReferredBy: 'Henvist af {{username}}',
        CodeApplied: 'Din henvisningskode er brugt.',
        Error: {
          InvalidFormat: 'Koden har et ugyldigt format.',
          CodeNotFound: 'Koden blev ikke fundet.',
          InvalidCode: 'Ugyldig henvisningskode',
          AlreadyUsed: 'Du har allerede brugt en kode.',
          SelfReferral: 'Du kan ikke bruge din egen kode.',
          Unknown: 'Der opstod en fejl.',
        },
      },
    },
  },
  WelcomeBack: {
    title: 'Velkommen tilbage!',
    subtitle: 'Log ind igen som',
    continueButton: 'Fortsæt',
    continueWithGoogle: 'Fortsæt med Google',
    emailOneTimeCode: '6-cifret kode på e-mail',
    differentAccount: 'Brug en anden konto',
  },
  WelcomeToTavo: {
    Title: 'Velkommen til Tavo',
    AddShortcut: 'Tilføj Tavo-genvej',
    ShareToTavo: 'Sådan deler du til Tavo',
    ImportRecipesFrom: 'Importer opskrifter fra:',
    Instagram: 'Instagram',
    TikTok: 'TikTok',
    Facebook: 'Facebook',
    Browser: 'Browser',
  },
  FTUWelcomeBanner: {
    Title: 'Gem din næste opskrift!',
    ActiveTitle: 'Bliv ved, det går godt!',
    Item_1_Title: 'Gem en opskrift',
    Item_1_ActiveTitle: 'Gem 5 opskrifter',
    Item_1_ActiveSubtitle: 'Lås op for din smagsprofil',
    Item_2_Title: 'Følg en ven',
    Item_2_Subtitle: 'Se, hvad vennerne laver',
  },
  YourKitchen: {
    Sort: {
      Recent: 'Seneste',
    },
    FolderList: {
      CreateFolder: {
        title: 'Opret en ny mappe',
      },
      CreateNextFolder: {
        title: 'Opret næste mappe',
      },
      subtitle: 'Hold orden',
    },
    RecipeList: {
      CreateRecipe: {
        title: 'Opret ny opskrift',
      },
    },
  },
  FolderPresenter: {
    AccessLost: 'Du har ikke længere adgang.',
    FriendAccess: {
      title: 'Denne mappe er privat.',
      subtitle: 'Bed din ven om at tilføje dig som samarbejdspartner i mappen for at se indholdet.',
    },
    CollaboratorsCount: {
      oneOther: '+ 1 anden',
      manyOthers: '+ {{count}} mere',
    },
    Recipes: {
      title_one: '{{count}} opskrift',
      title_other: '{{count}} opskrifter',
      NoRecipes: 'Denne mappe har ingen opskrifter.',
    },
    ActionButtons: {
      AddRecipes: 'Tilføj opskrifter',
      Share: 'Del',
    },
    ShareCard: {
      title: 'Del mappen med venner',
      subtitle: 'Tilføj en ven, så I begge kan opdatere mappen.',
      shareCtaTitle: 'Del mappe',
    },
    ShareModal: {
      title: 'Bestem aftensmaden sammen.',
      subtitle: 'Del mappen, så du og din partner eller bofælle straks har de samme opskrifter.',
      buttonText: 'Send mappelink på SMS',
    },
    FolderInfo: {
      Edit: 'Rediger',
      Add: 'Føj til denne mappe',
      Delete: 'Slet mappe',
      ManageCollaborators: 'Administrer samarbejdspartnere',
      Viewer: 'Læser',
      Admin: 'Admin',
      Editor: 'Redaktør',
      LeaveThisFolder: 'Forlad denne mappe',
      Remove: 'Fjern fra mappe',
    },
    DeleteFolder: {
      title: 'Slet denne mappe?',
      primaryButtonText: 'Ja, jeg vil slette',
      secondaryButtonText: 'Annuller',
    },
    InviteToList: {
      EmptyFriends:
        'For at samarbejde om en mappe skal I være venner. Bliv venner ved at følge hinanden.',
      AllFriendsAdded: 'Alle dine venner samarbejder allerede om denne mappe.',
    },
    AddRecipesToFolderItems: {
      title: 'Gem din første opskrift for at føje den til mappen.',
      noMoreRecipesToAdd: 'Alle dine opskrifter er tilføjet, gem din næste opskrift.',
      primaryText: 'Gem din første opskrift!',
      secondaryText: 'Gem din næste opskrift!',
      SearchPlaceholder: 'Søg efter opskrifter...',
      YourRecipes: 'Dine opskrifter',
      RecentSearches: 'Seneste søgninger',
    },
    AddRecipeToFolder: {
      title: 'Føj opskrift til mappe',
      SearchPlaceholder: 'Søg i dine opskrifter...',
      LookingForMatches: 'Leder efter match...',
      NoResultsFound: 'Ingen resultater',
      AddFailed: 'Kunne ikke tilføjes',
    },
    ShareLink: {
      message: 'Vær med i min mappe "{{folderName}}" på Tavo!',
    },
    ShareInvite: {
      title: 'Du er inviteret til en mappe.',
      alreadyCollaborator: 'Du er allerede samarbejdspartner!',
      invitedBy: 'Inviteret af {{inviterName}}',
      autoFriendNote: 'Når du accepterer, bliver I også venner.',
      acceptButton: 'Accepter og vær med',
      openFolder: 'Åbn mappe',
      errorTitle: 'Fejl i invitation',
      dismiss: 'Luk',
      processing: 'Behandler invitation...',
      pleaseWait: 'Vent et øjeblik, mens vi behandler din invitation.',
      success: 'Du har nu adgang til mappen!',
      error: 'Mappeinvitationen kunne ikke accepteres.',
      notFoundError: 'Invitationen er ugyldig eller findes ikke længere.',
      expiredError: 'Invitationen er udløbet.',
      alreadyProcessedError: 'Invitationen er allerede brugt.',
      selfInviteError: 'Du kan ikke acceptere din egen invitation.',
      resourceMissingError: 'Mappen findes ikke længere.',
      timeoutError:
        'Det tager for lang tid at behandle invitationen. Tjek din forbindelse, og prøv igen.',
    },
  },
  EditFolder: {
    leftText: 'Annuller',
    text: 'Rediger mappe',
    Save: 'Gem',
    FolderName: 'Mappens navn',
    FolderDescription: 'Tilføj en beskrivelse til din mappe',
    RemoveRecipe: 'Fjern {{name}}',
  },
  HomeSearch: {
    SearchFilters: {
      Folders: 'Mapper',
      Recipes: 'Opskrifter',
    },
    SearchResults: {
      Unavailable: 'Søgning er ikke tilgængelig.',
    },
    ClearSearch: 'Ryd søgning',
    EmptyView: {
      RecipesSearch: 'Vi fandt ingen opskrift, der passer til din søgning.',
      FoldersSearch: 'Vi fandt ingen mappe, der passer til din søgning.',
      Folders:
        'Du har ingen mapper endnu. Tryk på plusknappen på startsiden for at tilføje mapper.',
      Recipes:
        'Du har ingen opskrifter endnu. Tryk på plusknappen på startsiden for at tilføje opskrifter.',
    },
  },
  BrowserViewer: {
    notRecipe: 'Åbn en opskrift for at importere',
    recipe: 'Gem denne opskrift i Tavo',
    validating: 'Leder efter en opskrift...',
  },
  ImportNote: {
    title: 'Importer opskrift fra tekst',
    placeholder: 'Indsæt eller skriv den opskrift, du vil importere',
    import: 'Importer',
    paste: 'Indsæt',
    done: 'Færdig',
    dialogueModal: {
      title: 'Gå tilbage?',
      body: 'Forlad uden at importere',
      primaryButtonText: 'Ja, gå tilbage',
      secondaryButtonText: 'Annuller',
    },
    maxCharacters: 'Det højeste antal tegn er {{count}}.',
    validation: {
      emptyText: {
        title: 'Skriv en opskrift.',
        message: 'Du skal skrive noget tekst, før du importerer.',
        buttonText: 'Okay',
      },
      textTooLong: {
        title: 'Opskriften er for lang.',
        message:
          'Hold din opskrift under {{maxCharacters}} tegn. Nuværende længde: {{currentLength}}',
        buttonText: 'Okay',
      },
    },
  },
  RecipeProcessing: {
    processing: 'Behandler...',
    queued: 'Næste i køen...',
    deleteConfirmTitle: 'Slet opskrift?',
    deleteConfirmBody: 'Denne opskrift sidder fast i behandlingen. Sletningen kan ikke fortrydes.',
    deleteConfirmPrimary: 'Slet',
    deleteConfirmSecondary: 'Annuller',
    deleteErrorTitle: 'Sletning mislykkedes.',
    deleteErrorBody: 'Noget gik galt, da opskriften skulle slettes. Prøv igen.',
    deleteErrorPrimary: 'Okay',
    cancelConfirmTitle: 'Annuller import?',
    cancelConfirmBody: 'Det fjerner opskriften fra importkøen.',
    cancelConfirmPrimary: 'Annuller import',
    cancelConfirmSecondary: 'Behold',
  },
  AskKiroCardContainer: {
    title: 'Opskriftsassistent',
    ScaleAndConvert: {
      title: 'Skaler og omregn',
    },
    AddToGroceryList: {
      title: 'Føj til indkøbsliste',
    },
  },
  GlobalLoadingFull: {
    title: 'Logger ind',
  },
  GlobalErrorModalText: {
    GeneralError: {
      title: 'Der opstod en fejl.',
      primaryButtonText: 'Okay',
      body: 'Prøv igen senere.',
    },
    FolderNotFound: {
      title: 'Mappen blev ikke fundet.',
      body: 'Den mappe, du leder efter, findes ikke.',
    },
    FolderDeleted: {
      title: 'Mappen er slettet.',
      body: 'Denne mappe er blevet slettet af sin ejer.',
    },
    FolderLoadTimeout: {
      title: 'Mappen kunne ikke indlæses.',
      body: 'Det tager for lang tid at indlæse mappen. Tjek din forbindelse, og prøv igen.',
    },
    BrowserError: {
      title: 'Browserfejl',
      bodyWithDescription: 'Browseren stødte på en teknisk fejl: {{error}}',
      loadFailed: 'Siden kunne ikke indlæses',
      serverError: 'Serverfejl ({{status}})',
    },
    BrowserContentBlocked: {
      title: 'Indhold blokeret',
      body: 'Denne hjemmeside eller søgning er blokeret, da den kan have upassende indhold.',
      bodyInappropriateTerms:
        'Din søgning eller URL indeholder ord, der ikke er tilladt i sikker browsing.',
      bodyAppStoreViolation:
        'Denne hjemmeside er blokeret, da indholdet kan være i strid med App Stores retningslinjer.',
    },
    BrowserInvalidUrl: {
      title: 'Ugyldig URL',
      body: 'Skriv en gyldig webadresse.',
    },
    BrowserPageLoadError: {
      refused:
        'Dette websted kan kun åbnes i sin egen fane i browseren. Opskrifterne kan stadig importeres via deres links.',
      title: 'Browserfejl',
      body: 'Siden kunne ikke indlæses. Prøv igen.',
    },
  },
  ErrorMessages: {
    RecipeImport: {
      title: 'Fejl ved import af opskrift',
      failedToProcess: 'Opskriften kunne ikke behandles.',
      unusablePhotos:
        'Du kan importere op til {{most}} billeder ad gangen som JPG-, PNG-, HEIC- eller WebP-filer på højst {{megabytes}} MB.',
      networkError: 'Netværks- eller forbindelsesfejl. Tjek din internetforbindelse, og prøv igen.',
      MultipleImages: {
        title: 'Flere billeder fundet',
        message: 'Er billederne fra forskellige opskrifter eller flere sider af samme opskrift?',
        differentRecipes: 'Forskellige opskrifter',
        sameRecipe: 'Samme opskrift',
      },
    },
    Buttons: {
      tryAgain: 'Prøv igen',
      cancel: 'Annuller',
      ok: 'Okay',
    },
    General: {
      title: 'Vi beklager :(',
      body: 'Noget gik galt. Bare rolig, vores team er på sagen!',
    },
  },
  CreateRecipe: {
    title: 'Opret opskrift',
    header: {
      Next: 'Næste',
    },
    RecipeNameCard: {
      TitleExpanded: 'Opskriftens navn?',
      TitleCollapsed: 'Navn',
      About: 'Om',
    },
    SaveToFolder: {
      title: 'Gem i mappe',
      save: 'Gem',
      newFolder: 'Ny mappe',
    },
  },
  UseRecipeFieldInfo: {
    EditRecipeName: {
      NamePlaceholder: 'Skriv opskriftens navn',
      AboutPlaceholder: 'Skriv en beskrivelse',
      Rules: {
        Required: 'Navn er påkrævet.',
      },
    },
  },
  RecipeMediaCard: {
    title: 'Billeder',
  },
  RecipeNotesCard: {
    title: 'Noter',
    placeholder: '+ Tilføj note',
  },
  RecipeDirectionsCard: {
    title: 'Fremgangsmåde',
    addStep: '+ Tilføj dit næste trin her',
    step: 'Trin',
    sectionPlaceholder: 'Fremgangsmåde (afsnit)',
    directionPlaceholder: '+ Tilføj trin...',
    sectionDialogueModal: {
      title: 'Slet afsnit?',
      body: 'Alle trin i dette afsnit bliver også slettet.',
      primaryButtonText: 'Ja, slet afsnit',
      secondaryButtonText: 'Annuller',
    },
    directionDialogueModal: {
      title: 'Slet dette trin?',
      primaryButtonText: 'Ja, slet trin',
      body: 'Dette trin bliver slettet.',
    },
  },
  RecipeIngredientsCard: {
    title: 'Ingredienser',
    sectionPlaceholder: 'Ingredienser (afsnit)',
    ingredientPlaceholder: '+ Tilføj ingrediens...',
    ingredientCount_one: '{{count}} ingrediens',
    ingredientCount_other: '{{count}} ingredienser',
    rules: {
      Required: 'Der skal være mindst én ingrediens.',
    },
    dialogueModal: {
      title: 'Slet afsnit?',
      body: 'Alle ingredienser i dette afsnit bliver også slettet.',
      primaryButtonText: 'Ja, slet afsnit',
      secondaryButtonText: 'Annuller',
    },
  },
  Editor: {
    Edit: 'Rediger {{name}}',
    Delete: 'Slet {{name}}',
    Photo: 'Billede {{number}}',
    PhotoOf: 'Billede {{number}}, {{name}}',
    Play: 'Afspil video',
    Fewer: 'Færre',
    More: 'Flere',
    SaveFailed: 'Opskriften kunne ikke gemmes. Prøv igen.',
    PhotosFailed:
      'Et eller flere billeder kunne ikke uploades. Tjek din forbindelse, og prøv igen.',
  },
  RecipeDetailsCard: {
    title: 'Detaljer',
    Servings: 'Portioner',
    Prep: 'Forberedelse',
    Cook: 'Tilberedning',
  },
  EditNote: {
    footer: {
      DialogueModal: {
        title: 'Slet note?',
        primaryButtonText: 'Ja, slet',
        secondaryButtonText: 'Annuller',
      },
    },
  },
  RecipeDescriptionInputPresenter: {
    DialogueModal: {
      title: 'Gå tilbage?',
      body: 'Forlad uden at gemme beskrivelsen',
      primaryButtonText: 'Ja, gå tilbage',
      secondaryButtonText: 'Annuller',
    },
  },
  ScanScreen: {
    Header: 'Importer med billeder',
    title1: 'Start med et billede',
    subtitle1: 'Tag op til 3 billeder, så importerer Tavo opskriften.',
    title2: 'Det perfekte billede',
    subtitle2:
      'Brug billeder, der viser både ingredienser og fremgangsmåde, når du importerer opskriften.',
    takePhotos: 'Tag billeder (op til 3)',
    PermissionRequired: 'Tilladelse nødvendig',
    PleaseAllowAccess: 'Giv adgang til dine fotos for at vælge billeder.',
    OpenSettings: 'Åbn Indstillinger',
    Cancel: 'Annuller',
  },
  ScanImageUpload: {
    Header: 'Upload et billede',
    title1: 'Vælg billeder fra Galleri',
    subtitle1: 'Vælg op til 3 billeder, så importerer Tavo opskriften.',
    title2: 'Det perfekte billede',
    subtitle2:
      'Brug billeder, der viser både ingredienser og fremgangsmåde, når du importerer opskriften.',
    title3: 'Lyst og skarpt',
    subtitle3: 'Sørg for, at billedet har et godt, jævnt lys, så detaljerne er lette at se.',
    subtitle4: 'Vis ikke denne besked igen',
    selectFromGallery: 'Vælg fra Galleri (op til 3)',
  },
  ScanPending: {
    textroations: {
      ScanningRecipe: 'Scanner opskriften',
      FindingAttributes: 'Finder egenskaber',
      FormattingRecipe: 'Formaterer opskriften',
      GeneratingDirections: 'Skriver fremgangsmåden',
      FindingNotes: 'Finder noter',
      Gatheringnecessaryequipment: 'Samler det nødvendige udstyr',
      Finalizing: 'Gør færdig',
    },
  },
  RecipeInfo: {
    Share: 'Del',
    Recipe: 'Opskrift •',
    DeleteRecipe: 'Slet opskrift',
    RemoveRecipeFromFolder: 'Fjern opskrift fra denne mappe',
    DialogueModal: {
      title: 'Fjern opskrift fra',
      remove: 'fjerne',
      delete: 'slette',
      body1: ' bliver også ',
      body2: ' for alle, du har delt denne mappe med.',
      primaryButtonText: 'Ja, jeg vil',
      secondaryButtonText: 'Annuller',
      removed: 'fjernet',
      deleted: 'slettet',
      titleRemove: "Fjern opskrift fra '{{name}}'?",
      titleDelete: "Slet '{{name}}'?",
    },
  },
  RecipeActionsMenu: {
    Deleting: 'Sletter opskrift...',
    AddToFolder: 'Føj til mappe',
    Edit: 'Rediger',
    Share: 'Del',
    DeleteRecipe: 'Slet opskrift',
    DialogueModal: {
      title: "Slet '{{recipeName}}'?",
      body1: "'{{recipeName}}' bliver slettet permanent. Det kan ikke fortrydes.",
      primaryButtonText: 'Ja, jeg vil slette',
      secondaryButtonText: 'Annuller',
    },
  },
  FolderActionsMenu: {
    Title: 'Mappehandlinger',
    ViewersCannotInvite: 'Læsere kan ikke invitere.',
    Deleting: 'Sletter mappe...',
    Share: 'Del',
    Edit: 'Rediger',
    DeleteFolder: 'Slet mappe',
    DeleteFolderModal: {
      title: 'Slet denne mappe?',
      body: 'bliver slettet permanent. Det kan ikke fortrydes.',
      primaryButtonText: 'Ja, slet',
      secondaryButtonText: 'Annuller',
    },
  },
  CreatorActionsMenu: {
    Title: 'Skaberhandlinger',
    ViewProfile: 'Se profil',
    Share: 'Del',
  },
  FolderListItem: {
    Recipes_one: 'gemt',
    Recipes_other: 'gemt',
    NoRecipes: 'Ingen gemte opskrifter',
  },
  GeneralErrorModal: {
    title: 'Fejl',
    body: 'Prøv igen senere.',
    primaryButtonText: 'Okay',
  },
  AuthScreens: {
    OrSocial: 'eller',
    InputFields: {
      Email: 'E-mail',
      Password: 'Adgangskode',
    },
    SignUp: {
      Title: 'Opret en konto',
      SocialButtons: {
        Google: 'Fortsæt med Google',
        Apple: 'Fortsæt med Apple',
      },
      SignUpButton: 'Opret konto',
      PasswordRequirements:
        'Din adgangskode skal være på mindst 8 tegn. Vi anbefaler mindst 1 specialtegn.',
      FormRules: {
        Email: {
          Required: 'E-mail er påkrævet.',
          Error: 'Skriv en gyldig e-mailadresse.',
        },
        Password: {
          Required: 'Adgangskode er påkrævet.',
          Error: 'Adgangskoden skal være på mindst 8 tegn.',
        },
      },
      SignUpError: {
        Unknown: 'Noget gik galt, prøv igen senere.',
        AccountAlreadyExistsError: 'Denne e-mail er allerede knyttet til en konto.',
      },
    },
    Login: {
      Title: 'Log ind',
      ForgotPasswordButton: 'Glemt adgangskode?',
      LogInButton: 'Log ind',
      SocialButtons: {
        Google: 'Fortsæt med Google',
        Apple: 'Fortsæt med Apple',
      },
      FormRules: {
        Email: {
          Required: 'E-mail er påkrævet.',
          Error: 'Skriv en gyldig e-mailadresse.',
        },
        Password: {
          Required: 'Adgangskode er påkrævet.',
          Error: 'Adgangskode er påkrævet.',
        },
      },
      LoginError: {
        UserNotFound: 'Forkert e-mail eller adgangskode',
        Unknown: 'Noget gik galt, prøv igen senere.',
      },
    },
    ForgotPassword: {
      FormRules: {
        Email: {
          Required: 'E-mail er påkrævet.',
          Error: 'Skriv en gyldig e-mailadresse.',
        },
      },
      Description:
        'Skriv den e-mailadresse, du logger ind med, så sender vi dig en e-mail til at nulstille din adgangskode.',
      SendLinkButton: 'Send et link',
      Title: 'Glemt adgangskode',
      DialogueModal: {
        Title: 'Tjek din indbakke',
        Body: 'Hvis der findes en konto med denne adresse, har vi sendt en e-mail til at nulstille adgangskoden. Tjek din indbakke.',
        PrimaryButtonText: 'Okay',
      },
      Error: {
        Unknown: 'Noget gik galt, prøv igen senere.',
      },
    },
  },
  GlobalErrorModal: {
    ShareLinkError: {
      title: 'Fejl ved deling af link',
      body: 'Vi beklager ulejligheden, prøv igen senere.',
      primaryButtonText: 'Okay, forstået!',
    },
    RecipeProcessingError: {
      title: 'Fejl ved behandling af opskrift',
      body: 'Vi beklager ulejligheden. Bare rolig, vi har styr på det, og du får besked, når din opskrift er behandlet.',
      primaryButtonText: 'Okay, forstået!',
    },
    BrowserError: {
      title: 'Fejl ved behandling af opskrift i browseren',
      body: 'Vi beklager ulejligheden. Bare rolig, vi har styr på det, og du får besked, når din opskrift er behandlet.',
      primaryButtonText: 'Okay, forstået!',
    },
    RecipeScanningError: {
      title: 'Fejl ved scanning af opskrift',
      body: 'Vi beklager ulejligheden. Bare rolig, vi har styr på det, og du får besked, når din opskrift er scannet.',
      primaryButtonText: 'Okay, forstået!',
    },
    GenericError: {
      title: 'Noget gik galt.',
      body: 'Prøv igen.',
    },
  },
  RecipePreviewScreen: {
    MenuOptions: {
      SaveToKitchen: 'Gem denne opskrift',
      EditRecipe: 'Rediger opskrift',
      DeleteRecipe: 'Slet opskrift',
      AddToFolder: 'Føj til mappe',
      ExportAsPDF: 'Eksporter som PDF',
      ReportAnIssue: 'Rapporter et problem',
    },
    Timer: {
      Prep: 'Forb.',
      Cook: 'Tilberedning',
      AlreadyRunning: 'En timer kører allerede.',
      Replace: 'Erstat',
    },
    LeaveCooking: {
      title: 'Vil du forlade opskriften?',
      body: 'Timeren og dine flueben går tabt.',
    },
    ActionButtons: {
      Servings_one: '{{count}} portion',
      Servings_other: '{{count}} portioner',
      Share: 'Del',
    },
    Translation: {
      Translating: 'Oversætter opskrift...',
      ErrorTitle: 'Oversættelse mislykkedes.',
      ErrorMessage: 'Opskriften kunne ikke oversættes. Prøv igen.',
    },
    MultiTabButton: {
      Ingredients: 'Ingredienser',
      Directions: 'Fremgangsmåde',
    },
    NotesCard: {
      title: 'Noter',
    },
    NutritionFactsCard: {
      title: 'Ernæring • Én portion',
      calories: 'Kalorier',
      dailyValue: 'af dagsbehovet',
      protein: 'Protein',
      carbs: 'Kulhydrat',
      fat: 'Fedt',
      perServing: 'Pr. portion',
      dayCal: '{{calorieGoal}} Kalorier/dag',
      Macronutrients: {
        title: 'Makronæringsstoffer',
        Carbohydrates: 'Kulhydrater',
        Protein: 'Protein',
        Fiber: 'Fiber',
        'Saturated Fat': 'Mættet fedt',
        'Trans Fat': 'Transfedt',
        Fat: 'Fedt',
        Sugar: 'Sukker',
        Cholesterol: 'Kolesterol',
        Sodium: 'Natrium',
      },
      Vitamins_and_Minerals: {
        title: 'Vitaminer og mineraler',
        Minerals: {
          Calcium: 'Kalcium',
          Iron: 'Jern',
          Phosphorus: 'Fosfor',
          Potassium: 'Kalium',
          Zinc: 'Zink',
          Copper: 'Kobber',
          Manganese: 'Mangan',
          Selenium: 'Selen',
          Magnesium: 'Magnesium',
        },
        Vitamins: {
          'Vitamin A': 'A-vitamin',
          'Vitamin B': 'B-vitamin',
          'Vitamin B1': 'B1-vitamin',
          'Vitamin B2': 'B2-vitamin',
          'Vitamin B3': 'B3-vitamin',
          'Vitamin B5': 'B5-vitamin',
          'Vitamin B6': 'B6-vitamin',
          'Vitamin B12': 'B12-vitamin',
          'Vitamin C': 'C-vitamin',
          'Vitamin D': 'D-vitamin',
          'Vitamin E': 'E-vitamin',
          'Vitamin K': 'K-vitamin',
          Folate: 'Folat',
        },
      },
      Other_Nutrients: {
        title: 'Andre næringsstoffer',
      },
    },
    DialogueModal: {
      title: 'Slet opskrift?',
      primaryButtonText: 'Ja, slet opskrift',
      secondaryButtonText: 'Annuller',
    },
    PlatesEducation: {
      NewFeatureBadge: 'Ny funktion',
      Title: 'Vis, hvordan din blev',
      Subtitle: 'Føj dit eget billede til en opskrift, du har lavet.',
      CtaUpload: 'Upload din første tallerken',
    },
    ReduceRecipeCostEducation: {
      Title: 'Gør opskriften billigere',
      Subtitle: 'Få en billigere udgave af enhver opskrift.',
      CtaTryItNow: 'Prøv det nu',
    },
    LoadingNutrition: 'Henter ernæring...',
    ErrorModals: {
      RecipeNotFound: {
        Title: 'Opskriften blev ikke fundet.',
        Message: 'Vi kunne ikke finde denne opskrift.',
      },
    },
    ForkedRecipe: {
      Title: 'Redigeret af dig',
    },
  },
  RecipePreviewScreenAddRecipeToGroceryList: {
    HeaderTitle: 'Føj opskrift til indkøbsliste',
    Subtitle: 'Føj til indkøb',
    AddButton_one: 'Tilføj {{count}}',
    AddButton_other: 'Tilføj {{count}}',
    DialogueModal: {
      Title: 'Opskriften er allerede tilføjet.',
      Body: '{{recipeName}} er allerede på denne indkøbsliste. Vil du erstatte de nuværende ingredienser?',
      PrimaryButtonText: 'Erstat',
      SecondaryButtonText: 'Annuller',
    },
  },
  RecipePreview: {
    Ingredients: 'Ingredienser',
    Directions: 'Fremgangsmåde',
    Notes: 'Noter',
    NoIngredients: 'Ingen ingredienser i dette opslag',
    NoIngredientsSubtext: 'Skaberen har ikke skrevet ingredienserne.',
    NoDirections: 'Ingen fremgangsmåde i dette opslag',
    NoDirectionsSubtext: 'Skaberen har ikke skrevet fremgangsmåden.',
    DmcaUnavailable: 'Opskriften er ikke tilgængelig.',
    DmcaUnavailableSubtext: 'Skaberen har fjernet den.',
    ReportMissingInfo: 'Rapporter manglende info',
    ImportOutcome: {
      SeeWhyLink: 'Hvorfor skete det?',
      EducationCta: 'Se, hvordan du deler rigtigt',
      Platform: {
        Instagram: 'Instagram',
        TikTok: 'TikTok',
        YouTube: 'YouTube',
        Pinterest: 'Pinterest',
        Facebook: 'Facebook',
        Web: 'hjemmeside',
        Photo: 'billede',
        Text: 'tekst',
        Source: 'kilde',
      },
      AccessBlocked: {
        GeneralTitle: 'Vi har ikke adgang til dette opslag.',
        GeneralSubtext:
          'Opslaget kommer fra en privat konto. Tavo kan kun importere offentligt indhold.',
        IngredientsTitle: 'Ingredienser ikke tilgængelige — privat konto',
        IngredientsSubtext: 'Opslaget kommer fra en privat konto.',
        DirectionsTitle: 'Fremgangsmåde ikke tilgængelig — privat konto',
        DirectionsSubtext: 'Opslaget kommer fra en privat konto.',
      },
      ContentGone: {
        GeneralTitle: 'Dette opslag findes ikke længere.',
        GeneralSubtext: 'Skaberen kan have slettet det eller ændret kontoens indstillinger.',
        IngredientsTitle: 'Ingredienser ikke tilgængelige',
        IngredientsSubtext: 'Det oprindelige opslag er ikke længere tilgængeligt.',
        DirectionsTitle: 'Fremgangsmåde ikke tilgængelig',
        DirectionsSubtext: 'Det oprindelige opslag er ikke længere tilgængeligt.',
      },
      UnsupportedFormat: {
        GeneralTitle: 'Instagram Stories kan ikke importeres.',
        GeneralSubtext: 'Stories forsvinder. Del i stedet det faste opslag fra skaberens profil.',
      },
      NotARecipePhoto: {
        GeneralTitle: 'Det ligner ikke et billede af en opskrift.',
        GeneralSubtext:
          'Prøv et tydeligt foto eller skærmbillede, hvor både ingredienser og trin kan ses.',
        SectionTitle: 'Det ligner ikke et billede af en opskrift.',
        SectionSubtext: 'Prøv et tydeligere billede med alle ingredienser og hele fremgangsmåden.',
      },
      NotRecipeText: {
        GeneralTitle: 'Teksten ligner ikke en hel opskrift.',
        GeneralSubtext: 'Indsæt ingredienser med mængder og fremgangsmåden trin for trin.',
        SectionTitle: 'Teksten ligner ikke en hel opskrift.',
        SectionSubtext: 'Skriv ingrediensernes mængder og tydelige trin.',
      },
      LinkDidNotWork: {
        GeneralTitle: 'Vi kunne ikke åbne linket.',
        GeneralSubtext: 'Del opslaget til Tavo igen, eller kopier hele dets URL på ny.',
      },
      TransientRetry: {
        GeneralTitle: 'Problem med forbindelsen til opslaget',
        GeneralSubtext:
          'Det er som regel ikke din skyld. Træk ned for at opdatere, eller prøv igen om nogle minutter.',
      },
      SomethingWentWrong: {
        GeneralTitle: 'Vi kunne ikke gøre importen færdig.',
        GeneralSubtext: 'Prøv igen. Hvis det bliver ved, så rapporter det, og vi undersøger sagen.',
      },
      NoRecipeDetected: {
        Social: {
          GeneralTitle: 'Vi kunne ikke finde en hel opskrift i dette opslag.',
          GeneralSubtext: 'Vi læste billedteksten, tjekkede videoen og gemte det, vi kunne finde.',
          IngredientsTitle: 'Ingen ingredienser i opslaget',
          IngredientsSubtext:
            'Opskriften findes måske kun i videoen, i kommentarerne eller bag et link.',
          DirectionsTitle: 'Ingen fremgangsmåde i opslaget',
          DirectionsSubtext:
            'Fremgangsmåden findes måske kun i videoen, i kommentarerne eller bag et link.',
        },
        Blog: {
          GeneralTitle: 'Vi kunne ikke finde en opskrift på denne side.',
          GeneralSubtext: 'Siden blev hentet, men den ligner ikke en side med en opskrift.',
          IngredientsTitle: 'Ingen ingredienser på denne side',
          IngredientsSubtext:
            'Prøv opskriftens direkte URL i stedet for en startside, en kategori eller en side med søgeresultater.',
          DirectionsTitle: 'Ingen fremgangsmåde på denne side',
          DirectionsSubtext:
            'Prøv opskriftens direkte URL i stedet for en startside, en kategori eller en side med søgeresultater.',
        },
        Image: {
          GeneralTitle: 'Vi kunne ikke læse en opskrift ud fra billedet.',
          GeneralSubtext: 'Sørg for, at billedet er skarpt, og at hele opskriften kan ses.',
          IngredientsTitle: 'Ingen ingredienser på billedet',
          IngredientsSubtext: 'Prøv et tydeligere billede med hele ingredienslisten.',
          DirectionsTitle: 'Ingen fremgangsmåde på billedet',
          DirectionsSubtext: 'Prøv et tydeligere billede med alle trin.',
        },
        Note: {
          GeneralTitle: 'Vi kunne ikke genkende en hel opskrift i teksten.',
          GeneralSubtext:
            'Du får det bedste resultat med mængder og en fremgangsmåde trin for trin.',
          IngredientsTitle: 'Ingen ingredienser i teksten',
          IngredientsSubtext: 'Tilføj ingredienser med mængder (f.eks.: 1 kop mel).',
          DirectionsTitle: 'Ingen fremgangsmåde i teksten',
          DirectionsSubtext: 'Tilføj en tydelig fremgangsmåde trin for trin.',
        },
      },
      SeeWhy: {
        Title: 'Detaljer om importen',
        Headline: 'Det ved vi',
        ReasonsTitle: 'Hvorfor det måske ikke virkede',
        NextStepsTitle: 'Prøv dette nu',
        AccessBlocked: {
          Bullet1:
            'Private opslag og opslag kun for følgere kan ikke læses af andre apps, heller ikke når du følger skaberen.',
          Bullet2: 'Bed om et offentligt link til opslaget eller opskriftens URL.',
          Bullet3: 'Eller indsæt selv ingredienser og trin.',
        },
        ContentGone: {
          Bullet1: 'Skaberen kan have slettet opslaget eller ændret kontoens indstillinger.',
          Bullet2: 'Åbn opslagets link i browseren for at tjekke, om det stadig findes.',
        },
        UnsupportedFormat: {
          Bullet1: 'Linket fører til Instagram Stories, som forsvinder igen.',
          Bullet2: 'Del det faste opslag fra skaberens profil.',
        },
        NotARecipePhoto: {
          Bullet1: 'Vi kunne ikke finde en opskrift i billedets tekst.',
          Bullet2: 'Tag billedet igen, så ingredienser og trin står tydeligt og kan ses helt.',
        },
        NoRecipeDetected: {
          Social: {
            Bullet1: 'Vi kunne ikke finde nok af opskriften i dette opslag.',
            Bullet2:
              'Hele opskrifter står ofte i kommentarer, bag linket på profilen eller på hjemmesider.',
            Bullet3: 'Prøv at importere det link, eller indsæt opskriftens tekst.',
          },
          Blog: {
            Bullet1:
              'Linket ser ikke ud til at føre til en opskrift (men til en startside, en kategori e.l.).',
            Bullet2: 'Brug opskriftens direkte URL med ingredienser og fremgangsmåde.',
          },
          Image: {
            Bullet1:
              'Teksten på billedet var ikke tydelig nok til, at vi kunne læse opskriften sikkert.',
            Bullet2: 'Brug et billede i højere opløsning med alle ingredienser og trin.',
          },
          Note: {
            Bullet1: 'Vi kunne ikke finde både ingredienser og fremgangsmåde i teksten.',
            Bullet2: 'Indsæt en hel opskrift med mængder og trin i rækkefølge.',
          },
        },
        NotRecipeText: {
          Bullet1:
            'Indkøbslister, noter og billedtekster uden trin bliver ikke importeret som opskrifter.',
          Bullet2: 'Tilføj mængder og trin, og prøv igen.',
        },
        LinkDidNotWork: {
          Bullet1: 'Linket kan være ufuldstændigt eller udløbet.',
          Bullet2: 'Åbn opslaget, og del det til Tavo igen.',
        },
        TransientRetry: {
          Bullet1: 'Det er som regel ikke din skyld.',
          Bullet2: 'Træk ned for at opdatere, eller prøv igen om nogle minutter.',
        },
        TryNext: {
          Instagram: {
            Bullet1: "Del URL'en til et offentligt opslag (ikke privat indhold).",
            Bullet2: 'Sørg for, at opskriften står i billedteksten eller øverste kommentar.',
            Bullet3: 'Ligger opskriften bag linket på profilen, så importer den side direkte.',
          },
          TikTok: {
            Bullet1: 'Del en offentlig TikTok-video-URL.',
            Bullet2: 'Opskriften skal stå i billedteksten eller kommentarerne.',
            Bullet3: 'Linker skaberen til en side med opskriften, så importer det link direkte.',
          },
          YouTube: {
            Bullet1: 'Del den offentlige videos URL.',
            Bullet2: 'Brug videoer, hvor ingredienser og trin står i beskrivelsen.',
            Bullet3: 'Ligger opskriften bag et link i beskrivelsen, så importer den side.',
          },
          Pinterest: {
            Bullet1: 'Åbn din pin, og del dens direkte URL.',
            Bullet2: 'Brug pins med opskriftens tekst eller et link til opskriften.',
            Bullet3: 'Linker en pin til en opskriftsside, så importer den side direkte.',
          },
          Facebook: {
            Bullet1: 'Del et link til et offentligt opslag.',
            Bullet2: 'Brug opslag med opskriften i teksten eller kommentarerne.',
            Bullet3: 'Er der et link til en opskrift, så importer den side.',
          },
          Web: {
            Bullet1: 'Brug opskriftssidens præcise URL (ikke startside eller kategori).',
            Bullet2: 'Sørg for, at ingredienser og fremgangsmåde kan ses på siden.',
            Bullet3: 'Undgå så vidt muligt sider med betalingsmur eller blokering.',
          },
          Default: {
            Bullet1: 'Brug et direkte, offentligt link til opskriften.',
            Bullet2: 'Vælg helst kilder med tydelige ingredienser og en tydelig fremgangsmåde.',
          },
        },
      },
    },
    NutritionPanel: {
      title: 'Ernæring',
      calories: 'Kalorier',
      dailyValue: 'Daglig værdi',
      protein: 'Protein',
      carbs: 'Kulhydrat',
      fat: 'Fedt',
      perServing: 'Pr. portion',
      dayCal: '{{calorieGoal}} Kalorier/dag',
    },
  },
  Reviews: {
    Title: 'Anmeldelser',
    AnonymousUser: 'Anonym',
    YouBadge: 'Dig',
    ExampleBadge: 'Eksempel',
    ReviewRecipe: 'Anmeld opskrift',
    AddFirst: 'Vær først',
    StarsOf: '{{rating}} af 5 stjerner',
    LikeOf: 'Synes godt om anmeldelsen fra {{name}}',
    MoreOf: 'Mere om anmeldelsen fra {{name}}',
    PhotoOf: 'Billede i anmeldelsen fra {{name}}',
    EditYourReview: 'Rediger din anmeldelse',
    ShowMore: 'Vis flere anmeldelser',
    LoadMoreError: 'Der kunne ikke hentes flere anmeldelser. Tryk for at prøve igen.',
    RatingsLabel_one: '{{count}} bedømmelse',
    RatingsLabel_other: '{{count}} bedømmelser',
    ReviewsLabel_one: '{{count}} anmeldelse',
    ReviewsLabel_other: '{{count}} anmeldelser',
    DeleteError: 'Noget gik galt. Prøv igen.',
    Cancel: 'Annuller',
    Report: {
      Title: 'Rapporter denne anmeldelse?',
      Subtitle: 'Hjælp os med at forstå problemet.',
      Confirm: 'Rapporter',
      DetailPlaceholder: 'Flere detaljer (valgfrit)',
      SuccessTitle: 'Rapport sendt',
      SuccessBody: 'Tak for din besked. Vores team ser på det.',
      Reasons: {
        inappropriate: 'Upassende',
        spam: 'Spam',
        off_topic: 'Uden for emnet',
        harassment: 'Chikane',
        misinformation: 'Misinformation',
        other: 'Andet',
      },
    },
    Actions: {
      Edit: 'Rediger',
      Delete: 'Slet',
      Report: 'Rapporter',
      SendFriendRequest: 'Send venneanmodning',
    },
    RatingStep: {
      Title: 'Hvordan var opskriften?',
      Subtitle: 'Del din oplevelse med fællesskabet.',
    },
    PhotoStep: {
      RemovePhoto: 'Fjern billedet',
      Title: 'Tilføj et billede',
      Subtitle: 'Vis fællesskabet, hvordan din ret så ud. (Valgfrit, men vi vil gerne se den!)',
      AddPhoto: 'Tilføj et billede',
      TakePhoto: 'Tag et billede',
      Preview: 'Forhåndsvisning',
    },
    TextStep: {
      Title: 'Skriv en anmeldelse',
      Subtitle: 'Del nyttige detaljer med fællesskabet.',
      Placeholder: 'Hvad ville du ændre? Erstatninger, tips, justeringer...',
    },
    Confirmation: {
      Title: 'Tak, fordi du deler',
      Subtitle: 'Anmeldelser som din hjælper andre med at lave retten hver dag. Bliv endelig ved!',
    },
    WriteReview: {
      Back: 'Tilbage',
      Next: 'Næste',
      Done: 'Færdig',
      ExitTitleEdit: 'Kassér ændringer?',
      DiscardChanges: 'Kassér ændringer',
      KeepEditing: 'Rediger videre',
      ExitTitleNew: 'Kassér anmeldelse?',
      DiscardReview: 'Ja, kassér',
      KeepWriting: 'Skriv videre',
      ProfanityTitle: 'Anmeldelsen er ikke sendt.',
      ProfanityError: 'Din anmeldelse indeholder upassende sprog. Ret den, før du sender.',
      ErrorTitle: 'Anmeldelsen kunne ikke sendes.',
      ErrorBody: 'Noget gik galt. Prøv igen.',
      PhotoNotAdded: 'Din anmeldelse er gemt, men billedet kunne ikke tilføjes.',
      ReplacePlateTitle: 'Erstat den nuværende tallerken?',
      ReplacePlateBody:
        'Din nuværende tallerken til denne opskrift bliver erstattet af billedet fra din anmeldelse.',
      ReplacePlateConfirm: 'Ja, erstat',
      ReplacePlateCancel: 'Annuller',
    },
    YourReviews: {
      ViewRecipe: 'Se opskrift',
      EmptyFirstTitle: 'Anmeld din første opskrift!',
      EmptyTasteLine: 'Dine anmeldelser lærer Tavo din smag at kende.',
      EmptyCta: 'Anmeld',
      EmptyTitle: 'Ingen anmeldelser endnu',
      FriendsOnly: 'Anmeldelser er kun synlige for venner.',
      EmptySubtitle: 'Når du bedømmer og anmelder opskrifter, kan du finde dem igen her.',
      DeleteTitle: 'Slet anmeldelse?',
      DeleteError: 'Anmeldelsen kunne ikke slettes. Prøv igen.',
      ConfirmDelete: 'Slet',
      CancelDelete: 'Annuller',
    },
    ShareCTA: {
      Title: 'Opskrift anmeldt!',
      ShareButton: 'Del denne opskrift',
      MaybeLater: 'Måske senere',
      ShareMessage: 'Jeg har lige anmeldt {{recipeName}} på Tavo! "{{reviewText}}"',
      ReviewCount: '{{ordinalCount}}',
      ShareMessageRatingOnly:
        'Jeg har lige givet {{recipeName}} {{stars}} ud af 5 stjerner på Tavo!',
    },
    ShowMoreText: 'Vis mere',
  },
  ReportAnIssue: {
    Header: 'Rapporter et problem',
    title: 'Rapporter et problem med denne import',
    subtitle: 'Fortæl os, hvad der gik galt med din import, så vi kan rette det!',
    AddDetails: 'Tilføj detaljer',
    subtitle2: 'Skriv detaljer her',
    NoIngredientsPresetDetails: 'Ingredienser vises ikke',
    NoDirectionsPresetDetails: 'Fremgangsmåde vises ikke',
    IssueAbout: 'Hvad handler dit problem om?',
    subtitle3: 'Vælg årsag',
    Cancel: 'Annuller',
    IssueOptions: {
      Option1: 'Problem med ingredienser',
      Option2: 'Problem med fremgangsmåde',
      Option3: 'Begge dele',
      Option4: 'Andet',
    },
    CharacterLimit: 'tegn',
    Submit: 'Send',
    DialogueModal: {
      title: 'Tak for din rapport!',
      body: 'Din feedback hjælper os med at gøre Tavo bedre. Vi går i gang!',
      primaryButtonText: 'Okay',
    },
  },
  Social: {
    FriendsSection: {
      Title: 'Venner',
      AddFriendButton: 'Tilføj en ven',
    },
    FriendsPlates: {
      EmptyTitle: 'Se, hvad dine venner laver',
      NoPlatesTitle: 'Ingen tallerkener fra venner endnu',
      AddFriendsCta: 'Find venner',
      SectionTitle: 'Venners tallerkener',
    },
    TrendingPlates: {
      SectionTitle: 'Populære tallerkener',
    },
    CreatorsSection: {
      Title: 'Skabere',
    },
  },
  Creator: {
    Main: {
      title: 'Skabere',
      Explore: 'Udforsk',
      Following: {
        title: 'Følger',
        Following: 'Følger',
        Empty: 'De skabere, du følger, vises her.',
      },
      Search: {
        Empty: 'Søg efter en skaber ved at skrive brugernavnet.',
        Error: 'Noget gik galt, prøv igen senere.',
        title: 'Søg efter skabere',
      },
    },
    Profile: {
      follow: 'Følg',
      following: 'Følger',
      editProfile: 'Rediger profil',
    },
    Settings: {
      title: 'Indstillinger for skaberprofil',
      CreatorAccount: {
        title: 'Skaberkonto',
        ShareProfile: {
          title: 'Del profil',
          ShareProfile: 'Del profil',
          CopyLink: 'Kopier link',
        },
        ManageFolders: {
          title: 'Administrer mapper',
        },
        ManageRecipes: 'Administrer opskrifter',
        Earnings: {
          title: 'Din indtjening',
          AddPayoutMethod: {
            title: 'Tilføj en udbetalingsmetode',
            body: 'For at få penge skal du fortælle os, hvor vi skal sende dem hen.',
            Close: 'Luk',
            SetUpPayouts: 'Opsæt udbetalinger',
          },
          TotalEstimatedRewards: {
            title: 'Anslået indtjening i alt til i dag',
            ViewBalance: 'Se saldo',
          },
          OverView: {
            title: 'Overblik',
            Last30days: 'Seneste 30 dage',
            EstimatedRewards: 'Anslået indtjening',
            TotalSubscriptions: 'Abonnementer i alt',
          },
        },
        PaymentsAndPayouts: 'Betalinger og udbetalinger',
      },
    },
    Search: {
      NoRecipesSearch: 'Vi fandt ingen opskrift, der passer til din søgning.',
      NoFoldersSearch: 'Vi fandt ingen mappe, der passer til din søgning.',
      NoRecipesDatabase: 'Denne skaber har ingen opskrifter endnu.',
      NoFoldersDatabase: 'Denne skaber har ingen mapper endnu.',
    },
    Errors: {
      CreatorNotFound: {
        Message: 'Skaberen blev ikke fundet.',
        ButtonText: 'Gå tilbage',
      },
    },
  },
  ExportMarkdownBottomSheet: {
    SelectSectionsToInclude: 'Vælg de afsnit, der skal med',
    Preview: 'Forhåndsvisning',
    Copy: 'Kopier',
    Copied: 'Kopieret!',
    MarkdownOptions: {
      RecipeName: 'Opskriftens navn',
      Description: 'Beskrivelse',
      Times: 'Tider (forberedelse, tilberedning, total)',
      Servings: 'Portioner',
      Ingredients: 'Ingredienser',
      Directions: 'Fremgangsmåde',
      Notes: 'Noter',
      Nutrition: 'Næringsindhold',
    },
    Exporting: 'Eksporterer...',
    Export: 'Eksporter',
    ShareRecipeAsPDF: 'Del {{recipeName}} som PDF',
    ExportError: 'Fejl ved eksport af opskrift',
  },
  RecipeMarkdownFormatter: {
    RecipeName: 'Opskriftens navn',
    Description: 'Beskrivelse',
    Times: {
      Prep: 'Forberedelse',
      Cook: 'Tilberedning',
      Total: 'Total',
    },
    Servings: 'Portioner',
    Ingredients: 'Ingredienser',
    Directions: 'Fremgangsmåde',
    Notes: 'Noter',
    Nutrition: 'Næringsindhold',
    TotalCalories: 'Kalorier i alt',
    Fat: 'Fedt',
    Carbohydrates: 'Kulhydrater',
    Protein: 'Protein',
  },
  CreatorKitchen: {
    Header: {
      Title: {
        Recipes: 'Administrer opskrifter',
        Folders: 'Administrer mapper',
        Default: 'Administrer køkken',
      },
      Filter: {
        All: {
          Recipes: 'Alle opskrifter',
          Folders: 'Alle mapper',
        },
        Private: 'Privat • Kun dig',
        PublicFree: 'Offentlig • Gratis',
        Default: 'Filtre',
      },
    },
    CreateNew: {
      Recipe: 'Opret ny opskrift',
      Folder: 'Opret ny mappe',
      Default: 'Opret ny',
    },
    SearchFieldHint: {
      Recipes: 'Søg i dine opskrifter...',
      Folders: 'Søg i dine mapper...',
      Default: 'Søg...',
    },
    SyncRecipes: 'Synkroniser opskrifter',
  },
  SentryDefaultFallback: {
    title: 'Ups! Noget gik galt.',
    subtitle: 'Vi har problemer med at hente dette lige nu. Prøv igen om et øjeblik.',
    reportIssue: 'Rapporter problem',
    backToHome: 'Tilbage til startsiden',
  },
  UserProfile: {
    Friends: 'Venner',
    Recipes: 'Opskrifter',
    Folders: 'Mapper',
    EmptyState: {
      title: 'Ingen opskrifter eller mapper at se endnu.',
    },
    DialogueModal: {
      title: 'Stop med at følge?',
      primaryButtonText: 'Ja, stop med at følge',
      secondaryButtonText: 'Annuller',
    },
    Privacy: {
      Private: 'Denne konto er privat.',
      Follow: 'Bliv venner for at se mapper og opskrifter.',
    },
    FollowingLabel: 'Følger',
    Follow: 'Følg',
    FoldersScreen: {
      Title: '{{name}}s mapper',
      Empty: 'Ingen mapper endnu.',
    },
  },
  UserPlates: {
    Title: '{{name}}s tallerkener',
  },
  Favorites: {
    Title: 'Favoritter',
    Edit: 'Rediger',
    Done: 'Færdig',
  },
  ChooseFavoritePlate: {
    Title: 'Vælg en tallerken som favorit',
    EligibilityNote: 'Kun tallerkener, der er knyttet til en opskrift, kan være favoritter.',
    EmptyTitle: 'Ingen tallerkener at vise endnu',
    EmptySubtitle: 'Gå til en opskrift → tilføj et tallerkenbillede → kom tilbage hertil',
    MakePublicTitle: 'Gør tallerkenen offentlig?',
    MakePublicBody: 'Favoritter skal være offentlige, og denne tallerken er privat lige nu.',
    MakePublicConfirm: 'Ja, gør offentlig',
    MakePublicCancel: 'Annuller',
  },
  AddPlateModal: {
    AddPlate: 'Tilføj tallerken',
    Adding: 'Tilføjer...',
    SavePlate: 'Gem',
    Saving: 'Gemmer...',
    VisibilityPublic: 'Offentlig',
    VisibilityPrivate: 'Privat',
    LinkRecipe: 'Tilknyt en opskrift',
    RecipeLinked: 'Opskrift tilknyttet',
  },
  LinkRecipeToPlate: {
    Title: 'Knyt en opskrift til din tallerken',
  },
  PlateActionsMenu: {
    Edit: 'Rediger',
    ReplacePhoto: 'Erstat billede',
    Delete: 'Slet',
    ReplacePhotoModal: {
      Title: 'Erstat den nuværende tallerken?',
      Subtitle: 'Den valgte opskrift har allerede en tallerken (et billede).',
      PrimaryButtonText: 'Ja, erstat',
      SecondaryButtonText: 'Annuller',
    },
    DeleteModal: {
      Title: 'Slet tallerken?',
      PrimaryButtonText: 'Slet',
      SecondaryButtonText: 'Annuller',
    },
    DiscardModal: {
      Title: 'Kassér denne tallerken?',
      Subtitle: 'Det valgte billede bliver ikke gemt.',
      PrimaryButtonText: 'Kassér',
      SecondaryButtonText: 'Rediger videre',
    },
  },
  PlateImageModal: {
    ReplacingPhoto: 'Erstatter billede…',
    DeletingPlate: 'Sletter tallerken…',
    Like: 'Synes godt om',
  },
  MyTasteProfile: {
    Title: '{{name}}s Tavo',
    Heading: 'Smagsprofil',
    UnlockCard: {
      Title: 'Lås op for din smagsprofil',
      Subtitle_one:
        'Gem flere opskrifter, så begynder Tavo at anbefale det, du virkelig vil elske.',
      Subtitle_other:
        'Gem flere opskrifter, så begynder Tavo at anbefale det, du virkelig vil elske.',
      Count: '{{count}} af {{total}}',
      RecipesToGo_one: 'Kun {{count}} opskrift tilbage',
      RecipesToGo_other: 'Kun {{count}} opskrifter tilbage',
    },
    AnalyzingCard: {
      Title: 'Analyserer din smagsprofil',
      Subtitle: 'Du er klar – Tavo lærer stadig af det, du gemmer. Kig forbi igen snart.',
    },
    TasteDetails: {
      TasteUmami: 'Den fyldige dybde, der får tænderne til at løbe i vand',
      TasteSweet: 'Sødmen i din madlavning og bagning',
      TasteAromatics: 'De urter, krydderier og løg, der bygger smagen op',
      TasteSpice: 'Styrken og varmen i alt, du laver',
      TasteAcidity: 'Det citrusfriske og syrlige, der løfter en ret',
      TasteRichness: 'Det fede og cremede, der giver retter fylde',
    },
  },
  YourPreferences: {
    Diet: {
      title: 'Kost',
      type1: 'Klassisk',
      type2: 'Vegansk',
      type3: 'Vegetarisk',
      type4: 'Middelhavskost',
      type5: 'Keto',
      type6: 'Pescetarisk',
      type7: 'Andet',
    },
    UnitDisplay: {
      descriptionTitle: 'Dine foretrukne enheder',
      description: 'Vælg, hvordan Tavo viser mål i opskrifter.',
      type1: 'Original',
      type2: 'Metrisk',
      type3: 'US',
      subtitle1: 'som i opskriften',
      subtitle2: 'g, ml, kg',
      subtitle3: 'kopper, oz, lb',
    },
    Currency: {
      descriptionTitle: 'Valuta for dine opskrifters pris',
      description: 'Vælg, hvordan Tavo viser anslåede opskriftspriser og besparelser.',
      countries: {
        US: 'USA',
        CA: 'Canada',
        EU: 'Euro',
        GB: 'Storbritannien',
        SE: 'Sverige',
        NO: 'Norge',
        DK: 'Danmark',
        PL: 'Polen',
        RO: 'Rumænien',
        AU: 'Australien',
        MX: 'Mexico',
        BR: 'Brasilien',
        CO: 'Colombia',
        AR: 'Argentina',
        CL: 'Chile',
        PE: 'Peru',
        UY: 'Uruguay',
        BO: 'Bolivia',
        PY: 'Paraguay',
        VE: 'Venezuela',
        TR: 'Tyrkiet',
        IL: 'Israel',
        SA: 'Saudi-Arabien',
        AE: 'De Forenede Arabiske Emirater',
        IN: 'Indien',
        JP: 'Japan',
        KR: 'Sydkorea',
        MY: 'Malaysia',
        ZA: 'Sydafrika',
        ID: 'Indonesien',
        VN: 'Vietnam',
        PH: 'Filippinerne',
        EG: 'Egypten',
        BD: 'Bangladesh',
        PK: 'Pakistan',
        NG: 'Nigeria',
        IR: 'Iran',
        RU: 'Rusland',
        CN: 'Kina',
      },
    },
    Nutrition: {
      descriptionTitle: 'Dagligt kaloriemål',
      description: 'Sæt et dagligt kaloriemål, så Tavo kan tilpasse ernæringen til dig.',
      unit: 'kcal',
      description2: 'De fleste vælger 1800-2500 kcal afhængigt af deres mål.',
      saveChanges: 'Gem ændringer',
    },
  },
  InviteSuccessModal: {
    YouInvitedFolder: 'Du har inviteret {{invitedNames}} til din delte mappe.',
    YouInvitedGroceryList: 'Du har inviteret {{invitedNames}} til din indkøbsliste.',
    YouInvitedMealPlan: 'Du har inviteret {{invitedNames}} til din madplan.',
    Continue: 'Fortsæt',
    other: 'anden',
    others: 'andre',
  },
  PasswordlessAuth: {
    BottomSheet: {
      titleSignUp: 'Opret konto',
      titleLogin: 'Log ind',
      signInWithApple: 'Log ind med Apple',
      signInWithGoogle: 'Log ind med Google',
      continueWithEmail: 'Fortsæt med e-mail',
      termsPrefix: 'Når du fortsætter, accepterer du Tavos',
      termsOfConditions: 'vilkår og betingelser',
      and: 'og',
      privacyPolicy: 'privatlivspolitik',
    },
    EmailInput: {
      titleSignUp: 'Opret konto',
      titleSignIn: 'Log ind',
      emailLabel: 'E-mail',
      emailPlaceholder: 'E-mail',
      continueButton: 'Fortsæt',
      errorInvalidEmail: 'Skriv en gyldig e-mailadresse.',
      errorGeneric: 'Noget gik galt. Prøv igen.',
    },
    VerifyCode: {
      title: 'Bekræft din e-mail',
      subtitleNewAccount: 'Skriv den 6-cifrede kode, vi lige har sendt til {{email}}.',
      subtitleExistingAccount: 'Skriv den 6-cifrede kode, vi lige har sendt til {{email}}.',
      resend: 'Send igen',
      resending: 'Sender igen...',
      verifying: 'Bekræfter...',
      signInWithPassword: 'Log ind med adgangskode i stedet',
      errorNoToken: 'Koden er godkendt, men login mislykkedes. Prøv igen.',
      errorAuthFailed: 'Login mislykkedes. Prøv igen.',
      errorGeneric: 'Noget gik galt. Prøv igen.',
      errorResendFailed: 'Koden kunne ikke sendes igen. Prøv igen.',
    },
    FormRules: {
      Email: {
        Required: 'Skriv din e-mailadresse.',
        Error: 'Skriv en gyldig e-mailadresse.',
      },
    },
  },
  Announcements: {
    Results_one: '{{count}} resultat',
    Results_other: '{{count}} resultater',
    RecipeSaved: 'Opskrift gemt: {{name}}',
    ImportFailed: 'Importen mislykkedes',
    TimeIsUp: 'Trin {{number}}: Tiden er gået',
    Moved: 'Plads {{place}} af {{count}}',
    Deleted: 'Slettet: {{name}}',
    ListLeft: 'Liste forladt: {{name}}',
  },
  Sorting: {
    Move: 'Flyt {{name}}',
    Up: 'Flyt op',
    Down: 'Flyt ned',
  },
  ImagePicker: {
    AddPhoto: 'Tilføj billede',
    ChangePhoto: 'Skift billede',
  },
  FriendInvite: {
    error: 'Venneinvitationen kunne ikke accepteres.',
    notFoundError: 'Invitationen er ugyldig eller findes ikke længere.',
    expiredError: 'Invitationen er udløbet.',
    alreadyProcessedError: 'Invitationen er allerede brugt.',
    selfInviteError: 'Du kan ikke acceptere din egen invitation.',
  },
  RecipeIngredientScanLoadingScreen: {
    ProgressBar: {
      Processing: 'Behandler anmodning...',
      Scanning: 'Scanner ingredienser...',
      Finishing: 'Næsten færdig...',
    },
    BottomContainer: {
      Title: 'Vil du ikke vente?',
      Subtitle: 'Tavo gemmer i baggrunden.',
    },
  },
  TotalSavings: {
    DeletedSubtitle: 'De billigere opskrifter bag beløbet er blevet slettet.',
    Title: 'Sparet i alt',
    HeaderTitle: 'Besparelser fordelt',
    TotalSavingsLabel: 'Sparet i alt',
    EmptyTitle: 'Ingen besparelser endnu',
    EmptySubtitle: 'Gør en opskrift billigere for at begynde at spare.',
  },
  ReduceRecipeCost: {
    Title: 'Gør opskriften billigere',
    CardTitle: 'Opskriftens pris',
    EstimatedCostLabel: 'Anslået pris',
    ReducedCostLabel: 'Nedsat pris',
    TotalEstimatedCostLabel: 'Anslået pris i alt',
    IngredientsLabel: 'Ingredienser',
    CostPerServingLabel: 'Pris pr. portion',
    CostBreakdownHeader: 'Prisen fordelt',
    SavingsBreakdownHeader: 'Besparelser fordelt',
    FindWaysToSave: 'Find besparelser',
    NothingToSave: 'Vi fandt ingen billigere ingredienser til denne opskrift.',
    SaveOnRecipe: 'Spar på denne opskrift',
    TotalSavedLabel: 'Sparet i alt',
    PerServingLabel: 'Pr. portion',
    SaveBadgePrefix: 'Spar ',
    AlreadyBudgetFriendlyHeader: 'Allerede billig',
    SlideToSave: 'Træk for at gemme',
    SlideToSavePartial_one: 'Træk for at gemme ({{count}})',
    SlideToSavePartial_other: 'Træk for at gemme ({{count}})',
    Loading: {
      Analyzing: 'Analyserer dine ingredienser…',
      FindingSavings: 'Finder måder at spare på denne opskrift…',
      Reducing: 'Gør opskriften billigere for dig…',
      BottomTitle: 'Finder dine bedste besparelser',
      BottomSubtitle: 'Det tager normalt et par sekunder.',
    },
    LoadingAnimationLabel: 'Regner på det...',
  },
  WhatIsNewEducation: {
    HomeButton: 'Hvad er nyt?',
    Header: {
      Title: 'Mød Tavo-profiler.',
      Subtitle: 'Din måde at lave mad på har endelig fået et hjem.',
    },
    Features: {
      Feature_1_Your_Plates: {
        Title: 'Dine tallerkener',
        Subtitle: 'Hver ret, du laver eller spiser, gemt som minde.',
      },
      Feature_2_Taste_Profile: {
        Title: 'Smagsprofiler',
        Subtitle: 'Bygget på hver opskrift, du har gemt, og mere til.',
      },
      Feature_3_Favorites: {
        Title: 'Favoritter',
        Subtitle: 'Fastgør dine fire bedste tallerkener. Gør profilen til din.',
      },
      Feature_4_Social_Tab: {
        Title: 'Vennefane',
        Subtitle: 'Se, hvad dine venner har lavet.',
      },
    },
    Footer: {
      Title: 'Din profil er klar.',
      Button: 'Kom i gang',
    },
    Badge: {
      SummerRelease: 'Sommeropdatering',
    },
  },
  Friends: {
    FollowingTab: 'Følger',
    FollowersTab: 'Følgere',
    EmptyFollowingTitle: 'Du følger ikke nogen.',
    EmptyFollowersTitle: 'Ingen følgere endnu',
    EmptyFollowersSubtitle: 'Når nogen følger dig, vises de her.',
    FindFriendsCta: 'Find venner',
    RemoveFollowerTitle: 'Fjern {{username}} som følger?',
    RemoveFollowerPrimary: 'Fjern følger',
    RemoveFollowerSecondary: 'Annuller',
    UnfollowAction: 'Stop med at følge',
    RemoveFriendAction: 'Fjern ven',
    UnfollowTitle: 'Stop med at følge {{username}}?',
    RemoveFriendTitle: 'Fjern {{username}} som ven?',
    SearchPlaceholder: 'Søg efter brugernavn',
    SuggestedTab: 'Foreslåede',
    ContactsTab: 'Kontakter',
    SuggestedEmpty: 'Ingen foreslåede brugere lige nu.',
    ContactsV2Placeholder: 'Ingen af dine kontakter er fundet endnu. Inviter dem til Tavo.',
    InviteButton: 'Inviter venner, der ikke er på Tavo',
    InviteRowButton: 'Inviter',
  },
  AllPlates: {
    Empty: 'Ingen tallerkener endnu',
  },
};
