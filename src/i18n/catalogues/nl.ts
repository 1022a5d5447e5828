/*
 * Supplies the Dutch interface text as one nested constant object, with no logic of its own. Keys
 * group the strings by screen or feature, and each leaf is a plain string that a lookup by key
 * path can return. Names in double braces, such as {{count}} or {{name}}, are slots for values
 * known at display time, so the object holds templates as well as finished sentences. Sibling keys
 * ending in _one and _other hold the singular and plural forms of the same message. The import is
 * type-only, so it is erased on compilation and adds no runtime dependency.
 */
import type { TextCatalogue } from './catalogue';

/**
 * The annotation makes the compiler check this object against TextCatalogue, so keys stay as they
 * are and just the values are Dutch. Placeholder names are identifiers too: translating {{count}}
 * would leave its slot unfilled. With count 1, Minute_one reads "1 minuut geleden"; with 5,
 * Minute_other reads "5 minuten geleden". Both forms stay even where Dutch makes them equal, as in
 * Duration.Hours_one and Hours_other, since either key may be selected. Some values are sentence
 * fragments whose outer spaces are part of the text, such as ' wordt ook ' in RecipeInfo; trimming
 * them would run words together when joined.
 */
export const nlTranslation: TextCatalogue = {
  Common: {
    RelativeTime: {
      JustNow: 'zojuist',
      Minute_one: '{{count}} minuut geleden',
      Minute_other: '{{count}} minuten geleden',
      Hour_one: '{{count}} uur geleden',
      Hour_other: '{{count}} uren geleden',
      Day_one: '{{count}} dag geleden',
      Day_other: '{{count}} dagen geleden',
      Month_one: '{{count}} maand geleden',
      Month_other: '{{count}} maanden geleden',
      Year_one: '{{count}} jaar geleden',
      Year_other: '{{count}} jaren geleden',
    },
    Duration: {
      Minutes_one: '{{count}} min.',
      Minutes_other: '{{count}} min.',
      Hours_one: '{{count}} uur',
      Hours_other: '{{count}} uur',
      HoursAndMinutes: '{{time}} uur',
      None: '- min.',
    },
    Quoted: "'{{name}}'",
    Labelled: '{{label}}:',
    Owner: 'Eigenaar',
    Unknown: 'Onbekend',
    UnknownCreator: 'Onbekende maker',
    Controls: {
      Home: 'Start',
      Social: 'Vrienden',
      More: 'Meer',
      Search: 'Zoeken',
      Translate: 'Vertalen',
      Play: 'Afspelen',
      Pause: 'Pauzeren',
      Previous: 'Vorige',
      Forward: 'Vooruit',
      Reload: 'Opnieuw laden',
      Reset: 'Herstellen',
      GridView: 'Rasterweergave',
      Unread: 'Ongelezen',
      Loading: 'Laden',
      FollowName: '{{name}} volgen',
      FollowingName: 'Volgend: {{name}}',
      FriendsName: 'Vrienden met {{name}}',
      InviteName: '{{name}} uitnodigen',
      MoreName: 'Meer over {{name}}',
      SaveName: '{{name}} bewaren',
      StepTimer: 'Timer voor stap {{number}}',
      MinuteMore: 'Een minuut meer',
      MinuteLess: 'Een minuut minder',
      VideoPosition: 'Plaats in de video',
      ShowPassword: 'Wachtwoord tonen',
      HidePassword: 'Wachtwoord verbergen',
    },
    System: {
      AllowNotifications: 'Mag Tavo je meldingen sturen?',
      Allow: 'Toestaan',
      DontAllow: 'Niet toestaan',
      BrowserSettings: 'Wat deze pagina mag, regel je in de instellingen van je browser.',
      PhoneSettings:
        'Op een telefoon openen hier de systeeminstellingen van Tavo. In een browser beslist de console over meldingen.',
    },
  },
  Home: {
    Recipes: {
      title: 'Recepten',
      CreateRecipe: {
        NextRecipe: 'Bewaar je volgende recept!',
        FirstRecipe: 'Probeer onze slimme import!',
      },
      Empty: 'Bewaar je eerste recept',
    },
    Folders: {
      title: 'Mappen',
      CreateFolder: {
        NextFolder: 'Je volgende map!',
        FirstFolder: 'Je eerste map!',
      },
    },
    FirstRecipeSaved: {
      Title1: 'Eerste',
      Title2: 'Recept bewaard!',
      Subtitle: 'Deel het met iemand die hier blij van wordt.',
      ShareCta: 'Dit recept delen',
      MaybeLater: 'Misschien later',
    },
    TasteProfileCelebration: {
      Title: 'Je smaakprofiel is er!',
      Subtitle: 'Hoe meer je bewaart, hoe beter Tavo je smaak leert kennen.',
      ShareCta: 'Deel je smaakprofiel',
      DismissCta: 'Ik houd het voor mezelf',
    },
    ClipboardRecipeUrl: {
      Title: 'Bewaar je recept',
      Subtitle: 'Er staat een website-URL op je klembord.',
      Paste: 'Plakken',
    },
  },
  SearchPlaceholder: {
    title: 'Zoek in bewaarde recepten...',
    cancel: 'Annuleren',
  },
  Settings: {
    title: 'Instellingen',
    ProfileCard: {
      title: 'Profiel',
      Stats: {
        Recipes: 'Recepten',
        Plates: 'Borden',
        Reviews: 'Recensies',
        Folders: 'Mappen',
      },
      ViewProfile: 'Profiel bekijken',
      TasteProfile: {
        Unlock: 'Ontgrendel je smaakprofiel',
        Count: '{{count}} van {{total}}',
        ShowMore: 'Meer tonen',
        AccuracySubtitle: 'Wordt nauwkeuriger naarmate je meer recepten bewaart.',
      },
      Banner: {
        AddBannerPhoto: 'Bannerfoto toevoegen',
        ReplaceBannerPhoto: 'Bannerfoto vervangen',
        RecropBannerPhoto: 'Bannerfoto bewerken',
        SaveBanner: 'Banner opslaan',
        DeleteBanner: 'Banner verwijderen',
        SaveError: 'Je banner kon niet worden opgeslagen. Probeer het opnieuw.',
        CropError: 'Je banner kon niet worden bijgesneden. Probeer het opnieuw.',
        RecropLoadFailedTitle: 'De foto kon niet worden geladen.',
        RecropLoadFailedMessage: 'Probeer het opnieuw of vervang je bannerfoto.',
        PhotoAccessTitle: 'Toegang tot foto’s nodig',
        PhotoAccessMessage:
          'Geef bij Instellingen toegang tot je foto’s om een bannerafbeelding te kiezen.',
        PhotoSelectionFailedTitle: 'Foto kiezen mislukt',
        PhotoSelectionFailedMessage: 'Kies je foto opnieuw.',
        DeleteFailedTitle: 'Verwijderen mislukt',
        DeleteFailedMessage: 'Je banner kon niet worden verwijderd. Probeer het opnieuw.',
        DimensionsLoadError: 'Deze foto kon niet worden geladen. Kies een andere afbeelding.',
        Saving: 'Opslaan...',
        Deleting: 'Verwijderen...',
      },
      ProfileTabs: {
        PlatesTab: {
          OwnPlates: 'Jouw borden',
          OtherPlates: 'Borden',
          EmptyOwnTitle: 'Maaltijden om te onthouden',
          EmptyOwnSubtitle: 'Je eetherinneringen, allemaal op één plek',
          AddFirstPlate: 'Eerste bord toevoegen',
          AddPlate: 'Bord toevoegen',
          EmptyOtherTitle: 'Nog geen borden',
          EmptyOtherSubtitle: 'Gerechten verschijnen hier zodra ze worden geplaatst.',
          SeeAllPlates: 'Alle borden bekijken',
          ViewRecipe: 'Recept bekijken',
          NewFeatureEducation: {
            Title: 'Nieuw: jouw borden',
            Subtitle: 'Voeg foto’s toe van alles wat je kookt of eet. Je vindt ze op je profiel.',
            CtaButton: 'Nu proberen',
          },
        },
        ReviewsTab: {
          Title: 'Recensies',
        },
        RecipesTab: 'Recepten',
        RecipesTabContent: {
          FriendsOnlyTitle: 'Recepten zijn alleen voor vrienden.',
          FriendsOnlySubtitle: 'Word vrienden om de verzameling te zien.',
          ViewProfileEmptyTitle: 'Nog geen recepten bewaard',
          ViewProfileEmptySubtitle: 'Bewaarde recepten verschijnen hier.',
        },
      },
    },
    Account: {
      title: 'Jouw account',
      PersonalInfo: {
        title: 'Persoonlijke gegevens',
        YourName: 'Je naam',
        YourUsername: 'Je gebruikersnaam',
        YourBio: 'Bio',
        YourEmail: 'Je e-mailadres',
        BioLabel: 'Bio',
        BioPlaceholder: 'Schrijf een korte bio…',
        BioSheetTitle: 'Bio bewerken',
        BioDone: 'Klaar',
        BioClear: 'Wissen',
        BioCounter: '{{current}}/{{max}}',
        ResetPassword: 'Stel je wachtwoord opnieuw in',
        Hello: 'Hallo',
        Chef: 'chef',
        DialogueModal: {
          title: 'Kijk in je inbox',
          body: 'We hebben je een e-mail gestuurd. Volg de stappen om je wachtwoord opnieuw in te stellen.',
          primaryButtonText: 'OK',
        },
        BioProfanityError: 'Je bio bevat ongepaste taal. Pas de tekst aan voordat je opslaat.',
        PhotoUploadError: {
          title: 'Foto uploaden mislukt',
          message: 'Kies je foto opnieuw.',
        },
      },
      Notifications: {
        title: 'Meldingen',
      },
      Privacy: {
        title: 'Privacy',
        privateAccount: 'Privéaccount',
        statusPublic: 'Openbaar',
        statusPrivate: 'Privé',
        description:
          'Als je account openbaar is, kan iedereen op Tavo je profiel, borden en recensies zien. Als je account privé is, zien alleen volgers die jij ook volgt je borden en recensies. Sommige gegevens op je profiel, zoals je profielfoto en gebruikersnaam, zijn zichtbaar voor iedereen op Tavo.',
        errorTitle: 'Privacy aanpassen mislukt',
        loadError: 'We konden je privacy-instelling niet laden. Probeer het opnieuw.',
        saveError: 'We konden je privacy-instelling niet aanpassen. Probeer het opnieuw.',
      },
      AdminImpersonation: {
        title: 'Inloggen als gebruiker (beheer)',
      },
      YourReviews: {
        title: 'Jouw recensies',
      },
      YourFriends: {
        title: 'Jouw vrienden',
        NoUsersFound: 'Geen gebruikers gevonden',
        ShareInviteMessageIOS: 'Kom ook op Tavo!',
        ShareInviteMessageWithUsername: 'Zoek me (@{{username}}) op Tavo!',
      },
      YourPreferences: {
        title: 'Jouw voorkeuren',
        Item1: {
          title: 'Dieet',
          headerTitle: 'Jouw dieet',
        },
        Item2: {
          title: 'Eenheden',
          headerTitle: 'Voorkeur voor eenheden',
        },
        Item4: {
          title: 'Voorkeursvaluta',
          headerTitle: 'Voorkeursvaluta',
        },
        Item3: {
          title: 'Voeding',
        },
      },
    },
    Support: {
      title: 'Ondersteuning',
      ContactUs: {
        title: 'Contact',
        ShareYourThoughts: 'We horen graag wat je vindt.',
        ChatWithSupport: 'Chat met support',
        ChatError: {
          title: 'De chat kon niet worden geopend.',
          message: 'Probeer het opnieuw of stuur ons hieronder een e-mail.',
        },
      },
      AboutUs: {
        title: 'Over ons',
        Text: 'Fijn dat je Tavo gebruikt! We zijn een klein team dat mensen in hun dagelijks leven wil helpen. Je steun betekent enorm veel voor ons en we zijn dankbaar dat je erbij bent. Veel kookplezier!',
        Version: 'Versie: {{version}}',
      },
      TavoEducation: {
        title: 'Aan de slag met Tavo',
      },
      WhatIsNew: {
        title: 'Wat is er nieuw?',
      },
      LanguageSelect: {
        title: 'Taal',
        languages: {
          'en-GB': {
            name: 'Engels, VK',
            subtitle: 'English, UK',
          },
          en: {
            name: 'Engels',
            subtitle: 'English, US',
          },
          he: {
            name: 'Hebreeuws',
            subtitle: 'עברית',
          },
          es: {
            name: 'Spaans',
            subtitle: 'Español',
          },
          ko: {
            name: 'Koreaans',
            subtitle: '한국어',
          },
          ja: {
            name: 'Japans',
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
            name: 'Russisch',
            subtitle: 'Русский',
          },
          ar: {
            name: 'Arabisch',
            subtitle: 'العربية',
          },
          de: {
            name: 'Duits',
            subtitle: 'Deutsch',
          },
          nl: {
            name: 'Nederlands',
            subtitle: 'Nederlands',
          },
          pt: {
            name: 'Portugees',
            subtitle: 'Português',
          },
          tr: {
            name: 'Turks',
            subtitle: 'Türkçe',
          },
          fr: {
            name: 'Frans',
            subtitle: 'Français',
          },
          it: {
            name: 'Italiaans',
            subtitle: 'Italiano',
          },
          hi: {
            name: 'Hindi',
            subtitle: 'हिन्दी',
          },
          fil: {
            name: 'Filipijns',
            subtitle: 'Filipino',
          },
          da: {
            name: 'Deens',
            subtitle: 'Dansk',
          },
          id: {
            name: 'Indonesisch',
            subtitle: 'Indonesia',
          },
          ms: {
            name: 'Maleis',
            subtitle: 'Melayu',
          },
          no: {
            name: 'Noors',
            subtitle: 'Norsk',
          },
          pl: {
            name: 'Pools',
            subtitle: 'Polski',
          },
          ro: {
            name: 'Roemeens',
            subtitle: 'Română',
          },
          sv: {
            name: 'Zweeds',
            subtitle: 'Svenska',
          },
        },
      },
      Support: {
        title: 'Ondersteuning',
        DeleteAccount: {
          title: 'Verwijder je account',
          Text: 'Voordat we je gegevens verwijderen, stellen we je nog één vraag.',
          ContinueButton: 'Doorgaan',
          Options: {
            DeletePermanently: {
              title: 'Alles definitief verwijderen',
            },
          },
        },
        DeleteAccountConfirmation: {
          title: 'Waarom verwijder je vandaag je account?',
          subtitle: 'Beantwoord nog even een korte vraag voordat je gaat.',
          messagePlaceholder: 'Schrijf je bericht',
          characterCount: '{{count}}/500 tekens',
          submitButton: 'Versturen en account verwijderen',
          modalTitle: 'Account verwijderen',
          modalDeleteButton: 'Begrepen, verwijderen',
          modalCancelButton: 'Annuleren',
          modalSubtitle: 'Je account en alle gegevens worden voorgoed verwijderd.',
        },
      },
    },
    Legal: {
      title: 'Juridisch',
      TermsOfService: {
        title: 'Servicevoorwaarden',
      },
      PrivacyPolicy: {
        title: 'Privacybeleid',
      },
      CreatorContract: {
        title: 'Makerscontract',
      },
    },
    SavingsCard: {
      AccumulatedSubtitle: 'bespaard',
      SeeAllSavingsCta: 'Alles bekijken',
    },
    Logout: {
      title: 'Uitloggen',
      unsent: 'Wijzigingen die nog niet zijn verzonden, gaan verloren.',
      primaryButtonText: 'Ja, ik wil uitloggen',
      secondaryButtonText: 'Annuleren',
    },
  },
  GroceryHeader: {
    title: 'Boodschappenlijst',
    Edit: {
      title: 'Bewerken',
    },
    Done: {
      title: 'Klaar',
    },
    InfoMenu: {
      MarkAllAsCompleted: {
        title: 'Alles als afgerond markeren',
      },
      CopyToClipboard: {
        title: 'Kopiëren naar klembord',
      },
      Delete: {
        title: 'Lijst verwijderen',
      },
      Leave: {
        title: 'Lijst verlaten',
      },
    },
    ClearAll: {
      title: 'Alles wissen',
    },
  },
  AddRecipeToGroceryList: {
    SearchPlaceholder: {
      title: 'Zoek in je recepten...',
    },
    emptyState: {
      title: 'Geen recepten gevonden om aan je boodschappenlijst toe te voegen.',
    },
    AddButton: 'Toevoegen',
    NotAdded: 'Nog niet op de lijst en nog steeds geselecteerd:',
  },
  GroceryRecipeList: {
    AddRecipe: {
      addToList: 'Recept toevoegen',
    },
    title: 'Recepten',
  },
  GroceryListScreen: {
    Loading: {
      title: 'Nieuwe ingrediënten verwerken...',
    },
    DialogueModal: {
      titleAdmin: 'Boodschappenlijst verwijderen?',
      titleCollaborator: 'Boodschappenlijst verlaten?',
      bodyAdmin: "Je verwijdert '{{name}}'.",
      bodyCollaborator: "Je verlaat '{{name}}'.",
      titleItems: 'Alle items verwijderen?',
      titleRecipeItems: "Items van '{{name}}' verwijderen?",
      bodyItems: 'Ze verdwijnen voor iedereen op deze lijst.',
      primaryButtonAdmin: 'Ja, verwijderen',
      primaryButtonCollaborator: 'Ja, verlaten',
      secondaryButton: 'Annuleren',
    },
    GroceryAddItemCard: {
      title: 'Volgend item toevoegen',
      subtitle: 'Volgend ingrediënt toevoegen',
    },
    RenameList: {
      title: 'Lijst hernoemen',
      listName: 'Naam van de lijst',
    },
    ShareCard: {
      title: 'Lijst delen met vrienden',
      subtitle: 'Voeg iemand toe, dan kunnen jullie allebei de lijst bijwerken.',
      shareCtaTitle: 'Lijst delen',
    },
    ShareModal: {
      title: 'Iedereen thuis op één lijn.',
      subtitle: 'Je boodschappenlijst wordt direct bijgewerkt, zodat iedereen hetzelfde ziet.',
      buttonText: 'Nodig iemand uit',
    },
    GroceryCompleteCard: {
      title: 'Afgeronde items',
      clear: 'Wissen',
    },
    GroceryListSort: {
      title: 'Sorteren op',
      options: {
        ByAisle: 'Per schap',
        ByRecipe: 'Per recept',
      },
    },
    SwitchList: {
      title: 'Van lijst wisselen',
      buttonText: 'Nieuwe lijst maken',
    },
    CreateNewList: {
      title: 'Nieuwe lijst maken',
      listName: 'Naam van de lijst',
    },
    ShareList: {
      title2: 'Delen en samenwerken',
      CopyLink: 'Link kopiëren',
      SendInvitationViaSms: 'Uitnodiging sturen via SMS',
      Rename: 'Hernoemen',
      ManageAccess: 'Toegang beheren',
      InviteFriend: 'Vriend uitnodigen',
      shareMessage: 'Doe mee met mijn lijst "{{listName}}" op Tavo! {{link}}',
    },
    SelectList: {
      title: 'Kies een lijst om naar te importeren',
    },
    InviteToList: {
      Invite: 'Uitnodigen',
      EmptyFriends:
        'Om samen een boodschappenlijst te gebruiken, moeten jullie vrienden zijn. Word vrienden door elkaar te volgen.',
      AllFriendsAdded: 'Al je vrienden doen al mee met deze lijst.',
      ErrorTitle: 'Uitnodigen mislukt',
      ErrorBody: 'Probeer het later opnieuw.',
    },
    youHaveBeenInvitedTo: {
      title: 'Je bent uitgenodigd voor',
      buttonText: 'Accepteren',
      invitedBy: 'Uitgenodigd door {{inviterName}}',
      autoFriendNote: 'Als je accepteert, worden jullie ook vrienden.',
    },
    invitationError: {
      title: 'Fout bij uitnodiging',
      notFound: 'Deze uitnodiging is ongeldig of niet meer beschikbaar.',
      expired: 'Deze uitnodiging is verlopen.',
      alreadyProcessed: 'Deze uitnodiging is al gebruikt.',
      selfInvite: 'Je kunt je eigen uitnodiging niet accepteren.',
      resourceMissing: 'Deze boodschappenlijst bestaat niet meer.',
      generic: 'De uitnodiging kon niet worden geladen.',
    },
    dismiss: 'Sluiten',
    manageListAccess: {
      title: 'Toegang tot de lijst beheren',
      people_one: '{{count}} persoon',
      people_other: '{{count}} personen',
      removeCollaborator: {
        title: 'Medewerker verwijderen?',
        body: ' verliest de toegang tot deze lijst.',
        primaryButtonText: 'Verwijderen',
        secondaryButtonText: 'Annuleren',
      },
    },
    shareList: {
      emptyList: 'De lijst is leeg',
      linkCopied: 'Link gekopieerd!',
      smsError: 'SMS mislukt',
      contentCopied: 'Inhoud van de lijst gekopieerd naar klembord',
      allItemsCompleted: 'Alle items zijn afgerond.',
      completeError: 'De items konden niet worden afgerond. Probeer het opnieuw.',
      copyError: 'De link kon niet worden gekopieerd.',
      generateLinkError: 'De uitnodigingslink kon niet worden gemaakt.',
    },
    processingInvitation: 'Uitnodiging verwerken',
    pleaseWait: 'Een ogenblik, we controleren je uitnodiging...',
    invitationAccepted: 'Uitnodiging geaccepteerd!',
    alreadyCollaborator: 'Je bent al medewerker!',
    openGroceryList: 'Boodschappenlijst openen',
    ingredientToast: {
      processing: 'wordt verwerkt',
      added: 'toegevoegd',
      processingIngredients: 'Ingrediënten verwerken',
      addedIngredients: 'Ingrediënten toegevoegd',
    },
    DiscardInputModal: {
      Title: 'Stoppen met toevoegen?',
      Body: 'De tekst die je hebt getypt, gaat verloren.',
      PrimaryButtonText: 'Ja, stoppen',
      SecondaryButtonText: 'Verder bewerken',
    },
    Aisles: {
      Produce: 'Groente en fruit',
      Meat: 'Vlees',
      Seafood: 'Vis en schaaldieren',
      Dairy: 'Zuivel',
      Bakery: 'Brood en gebak',
      PastaRiceAndGrains: 'Pasta, rijst en granen',
      Baking: 'Bakproducten',
      CannedGoods: 'Conserven',
      OilsAndCondiments: 'Olie en sauzen',
      Spices: 'Kruiden',
      NutsAndSeeds: 'Noten en zaden',
      Chilled: 'Koeling',
      Frozen: 'Diepvries',
      Snacks: 'Snacks',
      Drinks: 'Dranken',
      Household: 'Huishouden',
      PersonalCare: 'Verzorging',
      Baby: 'Baby',
      Pets: 'Huisdieren',
      Other: 'Overig',
      Others: 'Andere',
    },
  },
  DeliverGroceries: {
    title: 'Boodschappen bezorgen',
    footer: 'Je ziet alleen winkels die nu bij jou bezorgen.',
    notAvailable: 'Boodschappen bezorgen kan in jouw regio nog niet.',
    loading: 'Beschikbare winkels laden...',
    error: 'De winkels konden niet worden geladen. Probeer het opnieuw.',
  },
  MealPlanScreen: {
    SwitchPlan: {
      title: 'Van plan wisselen',
      buttonText: 'Nieuw plan maken',
    },
    CreateNewPlan: {
      title: 'Nieuw plan maken',
      planName: 'Naam van het plan',
    },
    SelectPlan: {
      title: 'Kies een plan om naar te importeren',
    },
    InviteToList: {
      EmptyFriends:
        'Om samen een maaltijdplan te gebruiken, moeten jullie vrienden zijn. Word vrienden door elkaar te volgen.',
      AllFriendsAdded: 'Al je vrienden doen al mee met dit plan.',
    },
  },
  Actions: {
    Title: 'Recept toevoegen met',
    PromoCard: {
      Title: 'Importeer recepten van sociale media',
    },
    Image: {
      title: 'Afbeelding',
    },
    Create: 'Maken',
    Save: 'Opslaan',
    Clear: 'Wissen',
    characters: 'tekens',
    Manual: {
      title: 'Handmatig',
    },
    Links: {
      title: 'Links (URL)',
      bottomSheet: {
        title: 'Recept importeren',
        subtitle: 'Plak de URL van een recept',
        importButton: 'Importeren',
        pasteButton: 'Link plakken',
      },
      loadingState: {
        Collectingingredients: 'Ingrediënten verzamelen',
        Identifyingdirections: 'Bereiding herkennen',
        Importing: 'Importeren',
        Justasec: 'Heel even...',
        Finalizing: 'Afronden',
      },
    },
    Browser: {
      title: 'Browser',
    },
    Scan: {
      title: 'Scannen',
    },
    Text: {
      title: 'Tekst',
    },
    Folder: {
      title: 'Map',
      createFolder: {
        title: 'Map maken',
        name: 'Naam',
        create: 'Maken',
        clear: 'Wissen',
      },
    },
  },
  SaveYourProgress: {
    Title: 'Bewaar je voortgang',
    SettingUpAccount: 'Je account wordt klaargezet...',
  },
  AppOnboarding: {
    ButtonSignUp: 'Aan de slag',
    Login: 'Inloggen',
    Title: 'Al je recepten op één plek.',
    TitleVariantB: 'Bewaar elk recept. Waar je het ook vindt. In twee tikken.',
    Pages: {
      LanguageSelect: {
        Title: 'Kies je taal',
      },
      GoBackToAuth: {
        Title: 'Helemaal opnieuw beginnen?',
        Body: 'Je voortgang wordt niet bewaard. Je moet opnieuw inloggen of je registreren om verder te gaan.',
        ButtonGoBack: 'Ja, opnieuw beginnen',
        ButtonContinue: 'Doorgaan',
      },
      Testimonial: {
        Title: 'Gemaakt om',
        TitleHighlight: 'thuiskoks overal te helpen',
        Subtitle: 'overzicht te houden en tijd en geld te besparen bij het koken.',
        TestimonialOne: {
          Title: 'Elke bewaarde post op één plek',
          Review:
            'Honderden bewaarde posts die je nooit meer terugvindt? Deel ze met Tavo en ze staan echt op orde.',
          UserName: 'Voor wie video’s bewaart',
        },
        TestimonialTwo: {
          Title: 'Geen receptscreenshots meer',
          Review:
            'Een telefoon vol screenshots is geen kookboek. Scan ze één keer en kook vanuit Tavo.',
          UserName: 'Voor wie screenshots maakt',
        },
      },
      TimeCookPerWeek: {
        ButtonNext: 'Doorgaan',
      },
      WhereDoYouSaveRecipes: {
        Title: 'Waar haal je nu je recepten vandaan?',
        Subtitle: 'Kies er één',
        ButtonNext: 'Doorgaan',
        Options: {
          Instagram: 'Instagram',
          Tiktok: 'TikTok',
          Google: 'Google',
          Other: 'Ergens anders',
        },
      },
      ImportRecipesGuideIntro: {
        Title: 'Geweldig!',
        Subtitle:
          'Tavo kan recepten importeren van de meeste sites, zoals Instagram en nog veel meer!',
        ButtonNext: 'Laat zien hoe',
      },
      HowOldAreYou: {
        Title: 'Hoe oud ben je?',
        Subtitle: 'Zo begrijpen we beter wie Tavo gebruikt.',
        ButtonNext: 'Doorgaan',
        ErrorSave: 'Er ging iets mis. Probeer het opnieuw.',
        Options: {
          TwentyFourOrLess: '24 en jonger',
          TwentyFiveToThirtyFour: '25-34',
          ThirtyFiveToFortyFour: '35-44',
          FortyFiveToFiftyFour: '45-54',
          FiftyFiveOrMore: '55+',
        },
      },
      WhatIsYourGoal: {
        Title: 'Wat zijn je doelen?',
        Subtitle: 'Zo kunnen we jouw Tavo beter op je afstemmen.',
        ButtonNext: 'Doorgaan',
        ButtonSelectAll: 'Alles selecteren',
        Options: {
          TrackRecipes: 'Al je recepten op één plek',
          DiscoverRecipes: 'Nieuwe recepten ontdekken',
          CreateSharedGroceryLists: 'Samen boodschappenlijsten maken ',
          CreateSharedMealPlans: 'Samen maaltijdplannen maken',
          SaveTimeAndMoney: 'Tijd en geld besparen',
        },
      },
      ThankYouForTrustingUs: {
        ButtonNext: 'Doorgaan',
      },
      ImportRecipesFromAnywhere: {
        Title: 'Importeer recepten van overal ter wereld.',
        Subtitle: 'Voorbeeld: {{option}}',
        ButtonTryNow: 'Nu proberen',
      },
      HowToImportRecipes: {
        Title: 'Voorbeeld: {{option}}',
        ButtonNext: 'Volgende!',
        TapHint: 'Tik op de knop',
        Instagram: {
          Step1: 'Tik op “Deel”',
          Step2: 'Tik op “Deel met...”',
          Step3: 'Tik op de knop “Tavo”',
          Step4: 'Bewaard in je Tavo!',
          Step5: 'Recept geïmporteerd!',
        },
        Tiktok: {
          Step1: 'Zoek een recept om te bewaren',
          Step2: 'Tik op de knop “Meer”',
          Step3: 'Tik op de knop “Tavo”',
          Step4: 'Bewaard in je Tavo!',
          Step5: 'Recept geïmporteerd!',
        },
        Google: {
          Step1: 'En hup,',
          Step2: 'Bewaard in je Tavo!',
        },
      },
      WhoDoYouShareRecipesWith: {
        Title: 'Met wie deel je recepten?',
        ButtonNext: 'Doorgaan',
        Options: {
          PartnerOrSpouse: 'Partner',
          Friends: 'Vrienden',
          MyKids: 'Mijn kinderen',
          Siblings: 'Broers en zussen',
          Other: 'Anderen',
        },
      },
      RecipesAreMeantToBeShared: {
        Title: 'Recepten zijn er om te delen.',
        Subtitle:
          'Eten smaakt nog beter met de mensen van wie je houdt. Begin nu met delen via Tavo.',
        SubtitleVariantB:
          'Je receptenverzameling zegt veel over je. Deel die met vrienden die koken.',
        ButtonShowMeHow: 'Laat zien hoe',
      },
      HowToShareFolders: {
        Title: 'Werk samen met vrienden aan mappen',
        ButtonNext: 'Volgende',
      },
      HowToCreateGroceryLists: {
        Title: 'Maak boodschappenlijsten met je huisgenoten',
        ButtonNext: 'Volgende',
      },
      HowToSeeFriendsRecipes: {
        Title: 'Bekijk de recepten van je vrienden',
        ButtonNext: 'Geweldig!',
      },
      YouAreInGoodCompany: {
        Title: 'Je bent in goed gezelschap.',
        Subtitle: 'Tavo helpt je tijd en geld te besparen in de keuken.',
        ButtonNext: 'Aan de slag',
      },
      TasteProfileTeaser: {
        Title: 'Hoe meer je bewaart, hoe beter Tavo je kent.',
        UserName: "Alex's",
        Tavo: 'Tavo',
        TasteUmami: 'Umami',
        TasteSweet: 'Zoet',
        TasteAromatics: 'Aroma',
        TasteSpice: 'Pit',
        TasteAcidity: 'Zuur',
        TasteRichness: 'Romigheid',
        ButtonNext: 'Klinkt goed',
      },
      MoneySavingwithTavo: {
        Title: 'Bespaar op elk recept',
        Subtitle: 'Tavo stelt slimme vervangingen voor.',
        ButtonNext: 'Klinkt goed',
      },
      RateUs: {
        Title: 'Geef ons een beoordeling',
        Subtitle: 'Tavo is gemaakt voor mensen zoals jij.',
        UsersCount: 'De Tavo-community',
        RatingOneReview: 'Scan, plak of deel het, en het recept staat klaar als je wilt koken.',
        RatingOneUserName: 'Voor wie screenshots maakt',
        RatingTwoReview:
          'Recepten van Instagram en TikTok raakten vroeger kwijt. In Tavo vind je ze zo terug.',
        RatingTwoUserName: 'Voor wie video’s bewaart',
      },
      NotificationsPermission: {
        Title: 'Mis niets',
        Subtitle1: 'Sta meldingen toe, dan zie je wat je vrienden koken.',
        CardTimestamp: '10 minuten geleden',
        CardTitle: 'Heerlijk bord! 🍽️',
        CardSubtitle: 'Je bord ziet er geweldig uit! Alex vindt het leuk.',
        Subtitle2: 'Kies in de volgende stap “Toestaan” om meldingen van Tavo te krijgen.',
        ButtonNext: 'Toestemming kiezen',
        TitleVariantB: 'Mis niets',
        Subtitle1VariantB: 'Sta meldingen toe, dan zie je wat je vrienden koken.',
        Subtitle2VariantB: 'Kies in de volgende stap “Toestaan” om meldingen van Tavo te krijgen.',
        ButtonNextVariantB: 'Toestemming kiezen',
      },
      CreateUsername: {
        Title: 'Kies je gebruikersnaam',
        Subtitle:
          'Met gebruikersnamen voeg je vrienden toe om samen mappen en boodschappenlijsten te maken.',
        ButtonNext: 'Doorgaan',
        UsernameAlreadyTaken: 'Deze gebruikersnaam is niet beschikbaar.',
        ErrorUnknown: 'Er ging iets mis, probeer het opnieuw.',
        NameInputField: {
          Title: 'Je gebruikersnaam',
          Placeholder: 'Je gebruikersnaam',
        },
        FormRules: {
          Name: {
            Required: 'Vul je gebruikersnaam in.',
            MinLength: 'De gebruikersnaam moet langer zijn dan 5 tekens.',
            MaxLength: 'De gebruikersnaam mag hooguit 20 tekens lang zijn.',
            InvalidUsernameFormat:
              'De gebruikersnaam moet minstens één letter hebben en mag alleen letters, cijfers, - en _ bevatten.',
          },
          PrivacyPolicy: {
            Required: 'Lees het privacybeleid.',
          },
          TermsOfUse: {
            Required: 'Lees de gebruiksvoorwaarden.',
          },
        },
        NameLengthCounter: 'tekens',
      },
      ReferralCode: {
        Title: 'Vul een verwijzingscode in (optioneel)',
        Subtitle: 'Je kunt deze stap overslaan.',
        ButtonNext: 'Doorgaan',
        ButtonSkip: 'Overslaan',
        InputField: {
          Placeholder: 'Verwijzingscode',
          ButtonSubmit: 'Versturen',
        },
        Success: 'Verwijzingscode toegepast!',
        ReferredBy: 'Doorverwezen door {{username}}',
        CodeApplied: 'Je verwijzingscode is toegepast.',
        Error: {
          InvalidFormat: 'Ongeldige vorm van de code',
          CodeNotFound: 'Code niet gevonden',
          InvalidCode: 'Ongeldige verwijzingscode',
          AlreadyUsed: 'Je hebt al een code gebruikt.',
          SelfReferral: 'Je kunt je eigen code niet gebruiken.',
          Unknown: 'Er ging iets mis.',
        },
      },
    },
  },
  WelcomeBack: {
    title: 'Welkom terug!',
    subtitle: 'Opnieuw inloggen als',
    continueButton: 'Doorgaan',
    continueWithGoogle: 'Doorgaan met Google',
    emailOneTimeCode: '6-cijferige code per e-mail',
    differentAccount: 'Ander account gebruiken',
  },
  WelcomeToTavo: {
    Title: 'Welkom bij Tavo',
    AddShortcut: 'Tavo-snelkoppeling toevoegen',
    ShareToTavo: 'Zo deel je met Tavo',
    ImportRecipesFrom: 'Recepten importeren van:',
    Instagram: 'Instagram',
    TikTok: 'TikTok',
    Facebook: 'Facebook',
    Browser: 'Browser',
  },
  FTUWelcomeBanner: {
    Title: 'Bewaar je volgende recept!',
    ActiveTitle: 'Ga zo door!',
    Item_1_Title: 'Bewaar een recept',
    Item_1_ActiveTitle: 'Bewaar 5 recepten',
    Item_1_ActiveSubtitle: 'Ontgrendel je smaakprofiel',
    Item_2_Title: 'Volg een vriend',
    Item_2_Subtitle: 'Zie wat vrienden koken',
  },
  YourKitchen: {
    Sort: {
      Recent: 'Recent',
    },
    FolderList: {
      CreateFolder: {
        title: 'Nieuwe map maken',
      },
      CreateNextFolder: {
        title: 'Volgende map maken',
      },
      subtitle: 'Houd overzicht',
    },
    RecipeList: {
      CreateRecipe: {
        title: 'Nieuw recept maken',
      },
    },
  },
  FolderPresenter: {
    AccessLost: 'Je hebt geen toegang meer.',
    FriendAccess: {
      title: 'Deze map is privé.',
      subtitle:
        'Vraag je vriend om je als medewerker aan deze map toe te voegen, dan zie je de inhoud.',
    },
    CollaboratorsCount: {
      oneOther: '+ 1 ander',
      manyOthers: '+ {{count}} meer',
    },
    Recipes: {
      title_one: '{{count}} recept',
      title_other: '{{count}} recepten',
      NoRecipes: 'Deze map heeft geen recepten.',
    },
    ActionButtons: {
      AddRecipes: 'Recepten toevoegen',
      Share: 'Delen',
    },
    ShareCard: {
      title: 'Map delen met vrienden',
      subtitle: 'Voeg iemand toe, dan kunnen jullie allebei de map bijwerken.',
      shareCtaTitle: 'Map delen',
    },
    ShareModal: {
      title: 'Beslis samen wat je eet.',
      subtitle: 'Deel deze map om recepten meteen te delen met je partner of huisgenoot.',
      buttonText: 'Maplink sturen via SMS',
    },
    FolderInfo: {
      Edit: 'Bewerken',
      Add: 'Aan deze map toevoegen',
      Delete: 'Map verwijderen',
      ManageCollaborators: 'Medewerkers beheren',
      Viewer: 'Kijker',
      Admin: 'Beheerder',
      Editor: 'Editor',
      LeaveThisFolder: 'Deze map verlaten',
      Remove: 'Uit map verwijderen',
    },
    DeleteFolder: {
      title: 'Deze map verwijderen?',
      primaryButtonText: 'Ja, ik wil verwijderen',
      secondaryButtonText: 'Annuleren',
    },
    InviteToList: {
      EmptyFriends:
        'Om samen een map te gebruiken, moeten jullie vrienden zijn. Word vrienden door elkaar te volgen.',
      AllFriendsAdded: 'Al je vrienden doen al mee met deze map.',
    },
    AddRecipesToFolderItems: {
      title: 'Bewaar je eerste recept om het aan deze map toe te voegen.',
      noMoreRecipesToAdd: 'Al je recepten zijn toegevoegd, bewaar je volgende recept.',
      primaryText: 'Bewaar je eerste recept!',
      secondaryText: 'Bewaar je volgende recept!',
      SearchPlaceholder: 'Zoek recepten...',
      YourRecipes: 'Jouw recepten',
      RecentSearches: 'Recente zoekopdrachten',
    },
    AddRecipeToFolder: {
      title: 'Recept aan map toevoegen',
      SearchPlaceholder: 'Zoek in je recepten...',
      LookingForMatches: 'Zoeken naar overeenkomsten...',
      NoResultsFound: 'Geen resultaten gevonden',
      AddFailed: 'Toevoegen mislukt',
    },
    ShareLink: {
      message: 'Doe mee met mijn map "{{folderName}}" op Tavo!',
    },
    ShareInvite: {
      title: 'Je bent uitgenodigd voor een map.',
      alreadyCollaborator: 'Je bent al medewerker!',
      invitedBy: 'Uitgenodigd door {{inviterName}}',
      autoFriendNote: 'Als je accepteert, worden jullie ook vrienden.',
      acceptButton: 'Accepteren en meedoen',
      openFolder: 'Map openen',
      errorTitle: 'Fout bij uitnodiging',
      dismiss: 'Sluiten',
      processing: 'Uitnodiging verwerken...',
      pleaseWait: 'Een ogenblik, we verwerken je uitnodiging.',
      success: 'Je hebt nu toegang tot deze map!',
      error: 'De uitnodiging voor de map kon niet worden geaccepteerd.',
      notFoundError: 'Deze uitnodiging is ongeldig of niet meer beschikbaar.',
      expiredError: 'Deze uitnodiging is verlopen.',
      alreadyProcessedError: 'Deze uitnodiging is al gebruikt.',
      selfInviteError: 'Je kunt je eigen uitnodiging niet accepteren.',
      resourceMissingError: 'Deze map bestaat niet meer.',
      timeoutError:
        'Het verwerken van de uitnodiging duurt te lang. Controleer je verbinding en probeer het opnieuw.',
    },
  },
  EditFolder: {
    leftText: 'Annuleren',
    text: 'Map bewerken',
    Save: 'Opslaan',
    FolderName: 'Naam van de map',
    FolderDescription: 'Voeg een beschrijving van je map toe',
    RemoveRecipe: '{{name}} verwijderen',
  },
  HomeSearch: {
    SearchFilters: {
      Folders: 'Mappen',
      Recipes: 'Recepten',
    },
    SearchResults: {
      Unavailable: 'Zoeken niet beschikbaar',
    },
    ClearSearch: 'Zoekopdracht wissen',
    EmptyView: {
      RecipesSearch: 'Er is geen recept gevonden dat bij je zoekopdracht past.',
      FoldersSearch: 'Er is geen map gevonden die bij je zoekopdracht past.',
      Folders:
        'Je hebt nog geen mappen. Tik op de homepage op de plusknop om mappen toe te voegen.',
      Recipes:
        'Je hebt nog geen recepten. Tik op de homepage op de plusknop om recepten toe te voegen.',
    },
  },
  BrowserViewer: {
    notRecipe: 'Open een recept om te importeren',
    recipe: 'Bewaar dit recept in Tavo',
    validating: 'Zoeken naar een recept...',
  },
  ImportNote: {
    title: 'Recept importeren uit tekst',
    placeholder: 'Plak of typ het recept dat je wilt importeren',
    import: 'Importeren',
    paste: 'Plakken',
    done: 'Klaar',
    dialogueModal: {
      title: 'Teruggaan?',
      body: 'Verlaten zonder te importeren',
      primaryButtonText: 'Ja, ga terug',
      secondaryButtonText: 'Annuleren',
    },
    maxCharacters: 'Het maximale aantal tekens is {{count}}.',
    validation: {
      emptyText: {
        title: 'Vul een recept in.',
        message: 'Je moet eerst tekst invoeren voordat je importeert.',
        buttonText: 'OK',
      },
      textTooLong: {
        title: 'Het recept is te lang.',
        message: 'Houd je recept onder {{maxCharacters}} tekens. Huidige lengte: {{currentLength}}',
        buttonText: 'OK',
      },
    },
  },
  RecipeProcessing: {
    processing: 'Verwerken...',
    queued: 'Zo aan de beurt...',
    deleteConfirmTitle: 'Recept verwijderen?',
    deleteConfirmBody:
      'Dit recept blijft hangen bij het verwerken. Verwijderen kun je niet ongedaan maken.',
    deleteConfirmPrimary: 'Verwijderen',
    deleteConfirmSecondary: 'Annuleren',
    deleteErrorTitle: 'Verwijderen mislukt',
    deleteErrorBody: 'Er ging iets mis bij het verwijderen van dit recept. Probeer het opnieuw.',
    deleteErrorPrimary: 'OK',
    cancelConfirmTitle: 'Import annuleren?',
    cancelConfirmBody: 'Het recept gaat dan uit de wachtrij.',
    cancelConfirmPrimary: 'Import annuleren',
    cancelConfirmSecondary: 'Behouden',
  },
  AskKiroCardContainer: {
    title: 'Receptassistent',
    ScaleAndConvert: {
      title: 'Aanpassen en omrekenen',
    },
    AddToGroceryList: {
      title: 'Op de boodschappenlijst',
    },
  },
  GlobalLoadingFull: {
    title: 'Inloggen',
  },
  GlobalErrorModalText: {
    GeneralError: {
      title: 'Er ging iets mis.',
      primaryButtonText: 'OK',
      body: 'Probeer het later opnieuw.',
    },
    FolderNotFound: {
      title: 'Map niet gevonden',
      body: 'De map die je zoekt, bestaat niet.',
    },
    FolderDeleted: {
      title: 'Map verwijderd',
      body: 'Deze map is verwijderd door de eigenaar.',
    },
    FolderLoadTimeout: {
      title: 'De map kon niet worden geladen.',
      body: 'Het laden van de map duurt te lang. Controleer je verbinding en probeer het opnieuw.',
    },
    BrowserError: {
      title: 'Browserfout',
      bodyWithDescription: 'De browser kreeg een technische fout: {{error}}',
      loadFailed: 'De pagina kon niet worden geladen',
      serverError: 'Serverfout ({{status}})',
    },
    BrowserContentBlocked: {
      title: 'Inhoud geblokkeerd',
      body: 'Deze website of zoekopdracht is geblokkeerd omdat er ongepaste inhoud in kan staan.',
      bodyInappropriateTerms:
        'Je zoekopdracht of URL bevat woorden die niet zijn toegestaan bij veilig browsen.',
      bodyAppStoreViolation:
        'Deze website is geblokkeerd omdat de inhoud in strijd kan zijn met de richtlijnen van de App Store.',
    },
    BrowserInvalidUrl: {
      title: 'Ongeldige URL',
      body: 'Vul een geldig webadres in.',
    },
    BrowserPageLoadError: {
      refused:
        'Deze website opent alleen in een eigen tabblad van de browser. De recepten kunnen nog steeds via hun links worden geïmporteerd.',
      title: 'Browserfout',
      body: 'De pagina kon niet worden geladen. Probeer het opnieuw.',
    },
  },
  ErrorMessages: {
    RecipeImport: {
      title: 'Fout bij het importeren van het recept',
      failedToProcess: 'Het recept kon niet worden verwerkt.',
      unusablePhotos:
        'Je kunt maximaal {{most}} foto’s tegelijk importeren, als JPG-, PNG-, HEIC- of WebP-bestand van hoogstens {{megabytes}} MB.',
      networkError:
        'Netwerk- of verbindingsfout. Controleer je internetverbinding en probeer het opnieuw.',
      MultipleImages: {
        title: 'Meerdere afbeeldingen gevonden',
        message:
          'Zijn deze afbeeldingen van verschillende recepten of van meerdere pagina’s van hetzelfde recept?',
        differentRecipes: 'Verschillende recepten',
        sameRecipe: 'Hetzelfde recept',
      },
    },
    Buttons: {
      tryAgain: 'Opnieuw proberen',
      cancel: 'Annuleren',
      ok: 'OK',
    },
    General: {
      title: 'Het spijt ons :(',
      body: 'Er ging iets mis. Geen zorgen, ons team is ermee bezig!',
    },
  },
  CreateRecipe: {
    title: 'Recept maken',
    header: {
      Next: 'Volgende',
    },
    RecipeNameCard: {
      TitleExpanded: 'Naam van het recept?',
      TitleCollapsed: 'Naam',
      About: 'Over',
    },
    SaveToFolder: {
      title: 'Opslaan in map',
      save: 'Opslaan',
      newFolder: 'Nieuwe map',
    },
  },
  UseRecipeFieldInfo: {
    EditRecipeName: {
      NamePlaceholder: 'Schrijf de naam van je recept',
      AboutPlaceholder: 'Schrijf een beschrijving',
      Rules: {
        Required: 'Een naam is verplicht.',
      },
    },
  },
  RecipeMediaCard: {
    title: 'Foto’s',
  },
  RecipeNotesCard: {
    title: 'Notities',
    placeholder: '+ Notitie toevoegen',
  },
  RecipeDirectionsCard: {
    title: 'Bereiding',
    addStep: '+ Voeg hier je volgende stap toe',
    step: 'Stap',
    sectionPlaceholder: 'Bereiding (onderdeel)',
    directionPlaceholder: '+ Stap toevoegen...',
    sectionDialogueModal: {
      title: 'Onderdeel verwijderen?',
      body: 'Alle stappen in dit onderdeel worden ook verwijderd.',
      primaryButtonText: 'Ja, onderdeel verwijderen',
      secondaryButtonText: 'Annuleren',
    },
    directionDialogueModal: {
      title: 'Deze stap verwijderen?',
      primaryButtonText: 'Ja, stap verwijderen',
      body: 'Deze stap wordt verwijderd.',
    },
  },
  RecipeIngredientsCard: {
    title: 'Ingrediënten',
    sectionPlaceholder: 'Ingrediënten (onderdeel)',
    ingredientPlaceholder: '+ Ingrediënt toevoegen...',
    ingredientCount_one: '{{count}} ingrediënt',
    ingredientCount_other: '{{count}} ingrediënten',
    rules: {
      Required: 'Er is minstens één ingrediënt nodig.',
    },
    dialogueModal: {
      title: 'Onderdeel verwijderen?',
      body: 'Alle ingrediënten in dit onderdeel worden ook verwijderd.',
      primaryButtonText: 'Ja, onderdeel verwijderen',
      secondaryButtonText: 'Annuleren',
    },
  },
  Editor: {
    Edit: '{{name}} bewerken',
    Delete: '{{name}} verwijderen',
    Photo: 'Foto {{number}}',
    PhotoOf: 'Foto {{number}}, {{name}}',
    Play: 'Video afspelen',
    Fewer: 'Minder',
    More: 'Meer',
    SaveFailed: 'Het recept kon niet worden bewaard. Probeer het opnieuw.',
    PhotosFailed:
      'Eén of meer foto’s konden niet worden geüpload. Controleer je verbinding en probeer het opnieuw.',
  },
  RecipeDetailsCard: {
    title: 'Details',
    Servings: 'Porties',
    Prep: 'Voorbereiden',
    Cook: 'Koken',
  },
  EditNote: {
    footer: {
      DialogueModal: {
        title: 'Notitie verwijderen?',
        primaryButtonText: 'Ja, verwijderen',
        secondaryButtonText: 'Annuleren',
      },
    },
  },
  RecipeDescriptionInputPresenter: {
    DialogueModal: {
      title: 'Teruggaan?',
      body: 'Verlaten zonder de beschrijving op te slaan',
      primaryButtonText: 'Ja, ga terug',
      secondaryButtonText: 'Annuleren',
    },
  },
  ScanScreen: {
    Header: 'Importeren met afbeeldingen',
    title1: 'Begin met een foto',
    subtitle1: 'Maak maximaal 3 foto’s en Tavo importeert het recept.',
    title2: 'Een perfecte foto',
    subtitle2: 'Gebruik foto’s waarop de ingrediënten en de bereiding te zien zijn.',
    takePhotos: 'Foto’s maken (max. 3)',
    PermissionRequired: 'Toestemming nodig',
    PleaseAllowAccess: 'Geef toegang tot je fotobibliotheek om afbeeldingen te kiezen.',
    OpenSettings: 'Instellingen openen',
    Cancel: 'Annuleren',
  },
  ScanImageUpload: {
    Header: 'Afbeelding uploaden',
    title1: 'Kies foto’s uit je bibliotheek',
    subtitle1: 'Kies maximaal 3 foto’s en Tavo importeert het recept.',
    title2: 'Een perfecte foto',
    subtitle2: 'Gebruik foto’s waarop de ingrediënten en de bereiding te zien zijn.',
    title3: 'Licht en scherp',
    subtitle3: 'Zorg voor goed, gelijkmatig licht, zodat de details goed te zien zijn.',
    subtitle4: 'Dit bericht niet meer tonen',
    selectFromGallery: 'Kies uit galerij (max. 3)',
  },
  ScanPending: {
    textroations: {
      ScanningRecipe: 'Recept scannen',
      FindingAttributes: 'Kenmerken zoeken',
      FormattingRecipe: 'Recept opmaken',
      GeneratingDirections: 'Bereiding schrijven',
      FindingNotes: 'Notities zoeken',
      Gatheringnecessaryequipment: 'Benodigd keukengerei verzamelen',
      Finalizing: 'Afronden',
    },
  },
  RecipeInfo: {
    Share: 'Delen',
    Recipe: 'Recept •',
    DeleteRecipe: 'Recept verwijderen',
    RemoveRecipeFromFolder: 'Recept uit deze map verwijderen',
    DialogueModal: {
      title: 'Recept verwijderen uit',
      remove: 'verwijderen',
      delete: 'verwijderen',
      body1: ' wordt ook ',
      body2: ' voor iedereen met wie je deze map hebt gedeeld.',
      primaryButtonText: 'Ja, ik wil',
      secondaryButtonText: 'Annuleren',
      removed: 'verwijderd',
      deleted: 'verwijderd',
      titleRemove: "Recept verwijderen uit '{{name}}'?",
      titleDelete: "'{{name}}' verwijderen?",
    },
  },
  RecipeActionsMenu: {
    Deleting: 'Recept verwijderen...',
    AddToFolder: 'Aan map toevoegen',
    Edit: 'Bewerken',
    Share: 'Delen',
    DeleteRecipe: 'Recept verwijderen',
    DialogueModal: {
      title: "'{{recipeName}}' verwijderen?",
      body1: "'{{recipeName}}' wordt definitief verwijderd. Dit kun je niet ongedaan maken.",
      primaryButtonText: 'Ja, ik wil verwijderen',
      secondaryButtonText: 'Annuleren',
    },
  },
  FolderActionsMenu: {
    Title: 'Mapacties',
    ViewersCannotInvite: 'Kijkers kunnen niemand uitnodigen.',
    Deleting: 'Map verwijderen...',
    Share: 'Delen',
    Edit: 'Bewerken',
    DeleteFolder: 'Map verwijderen',
    DeleteFolderModal: {
      title: 'Deze map verwijderen?',
      body: 'wordt definitief verwijderd. Dit kun je niet ongedaan maken.',
      primaryButtonText: 'Ja, verwijderen',
      secondaryButtonText: 'Annuleren',
    },
  },
  CreatorActionsMenu: {
    Title: 'Makersacties',
    ViewProfile: 'Profiel bekijken',
    Share: 'Delen',
  },
  FolderListItem: {
    Recipes_one: 'bewaard',
    Recipes_other: 'bewaard',
    NoRecipes: 'Geen recepten bewaard',
  },
  GeneralErrorModal: {
    title: 'Fout',
    body: 'Probeer het later opnieuw.',
    primaryButtonText: 'OK',
  },
  AuthScreens: {
    OrSocial: 'of',
    InputFields: {
      Email: 'E-mail',
      Password: 'Wachtwoord',
    },
    SignUp: {
      Title: 'Account maken',
      SocialButtons: {
        Google: 'Doorgaan met Google',
        Apple: 'Doorgaan met Apple',
      },
      SignUpButton: 'Registreren',
      PasswordRequirements:
        'Je wachtwoord moet minstens 8 tekens hebben. We raden minstens 1 speciaal teken aan.',
      FormRules: {
        Email: {
          Required: 'E-mailadres is verplicht.',
          Error: 'Vul een geldig e-mailadres in.',
        },
        Password: {
          Required: 'Wachtwoord is verplicht.',
          Error: 'Het wachtwoord moet minstens 8 tekens hebben.',
        },
      },
      SignUpError: {
        Unknown: 'Er ging iets mis, probeer het later opnieuw.',
        AccountAlreadyExistsError: 'Dit e-mailadres hoort al bij een account.',
      },
    },
    Login: {
      Title: 'Inloggen',
      ForgotPasswordButton: 'Wachtwoord vergeten?',
      LogInButton: 'Inloggen',
      SocialButtons: {
        Google: 'Doorgaan met Google',
        Apple: 'Doorgaan met Apple',
      },
      FormRules: {
        Email: {
          Required: 'E-mailadres is verplicht.',
          Error: 'Vul een geldig e-mailadres in.',
        },
        Password: {
          Required: 'Wachtwoord is verplicht.',
          Error: 'Wachtwoord is verplicht.',
        },
      },
      LoginError: {
        UserNotFound: 'Ongeldig e-mailadres of wachtwoord',
        Unknown: 'Er ging iets mis, probeer het later opnieuw.',
      },
    },
    ForgotPassword: {
      FormRules: {
        Email: {
          Required: 'E-mailadres is verplicht.',
          Error: 'Vul een geldig e-mailadres in.',
        },
      },
      Description:
        'Vul het e-mailadres in waarmee je inlogt, dan sturen we je een e-mail om je wachtwoord opnieuw in te stellen.',
      SendLinkButton: 'Link versturen',
      Title: 'Wachtwoord vergeten',
      DialogueModal: {
        Title: 'Kijk in je inbox',
        Body: 'Als er een account met dit e-mailadres is, hebben we een e-mail gestuurd om het wachtwoord opnieuw in te stellen. Kijk in je inbox.',
        PrimaryButtonText: 'OK',
      },
      Error: {
        Unknown: 'Er ging iets mis, probeer het later opnieuw.',
      },
    },
  },
  GlobalErrorModal: {
    ShareLinkError: {
      title: 'Fout bij het delen van de link',
      body: 'Sorry voor het ongemak, probeer het later opnieuw.',
      primaryButtonText: 'OK, begrepen!',
    },
    RecipeProcessingError: {
      title: 'Fout bij het verwerken van het recept',
      body: 'Sorry voor het ongemak. Geen zorgen, we regelen het en je krijgt een melding zodra je recept is verwerkt.',
      primaryButtonText: 'OK, begrepen!',
    },
    BrowserError: {
      title: 'Fout bij het verwerken via de browser',
      body: 'Sorry voor het ongemak. Geen zorgen, we regelen het en je krijgt een melding zodra je recept is verwerkt.',
      primaryButtonText: 'OK, begrepen!',
    },
    RecipeScanningError: {
      title: 'Fout bij het scannen van het recept',
      body: 'Sorry voor het ongemak. Geen zorgen, we regelen het en je krijgt een melding zodra je recept is gescand.',
      primaryButtonText: 'OK, begrepen!',
    },
    GenericError: {
      title: 'Er ging iets mis.',
      body: 'Probeer het opnieuw.',
    },
  },
  RecipePreviewScreen: {
    MenuOptions: {
      SaveToKitchen: 'Dit recept bewaren',
      EditRecipe: 'Recept bewerken',
      DeleteRecipe: 'Recept verwijderen',
      AddToFolder: 'Aan map toevoegen',
      ExportAsPDF: 'Exporteren als PDF',
      ReportAnIssue: 'Probleem melden',
    },
    Timer: {
      Prep: 'Voorbereiden',
      Cook: 'Koken',
      AlreadyRunning: 'Er loopt al een timer.',
      Replace: 'Vervangen',
    },
    LeaveCooking: {
      title: 'Dit recept verlaten?',
      body: 'De timer en je vinkjes gaan verloren.',
    },
    ActionButtons: {
      Servings_one: '{{count}} portie',
      Servings_other: '{{count}} porties',
      Share: 'Delen',
    },
    Translation: {
      Translating: 'Recept vertalen...',
      ErrorTitle: 'Vertalen mislukt',
      ErrorMessage: 'Het recept kon niet worden vertaald. Probeer het opnieuw.',
    },
    MultiTabButton: {
      Ingredients: 'Ingrediënten',
      Directions: 'Bereiding',
    },
    NotesCard: {
      title: 'Notities',
    },
    NutritionFactsCard: {
      title: 'Voeding • Eén portie',
      calories: 'Calorieën',
      dailyValue: 'Dagwaarde',
      protein: 'Eiwit',
      carbs: 'Koolh.',
      fat: 'Vet',
      perServing: 'Per portie',
      dayCal: 'Dieet van {{calorieGoal}}Cal/dag',
      Macronutrients: {
        title: 'Macronutriënten',
        Carbohydrates: 'Koolhydraten',
        Protein: 'Eiwit',
        Fiber: 'Vezels',
        'Saturated Fat': 'Verzadigd vet',
        'Trans Fat': 'Transvet',
        Fat: 'Vet',
        Sugar: 'Suiker',
        Cholesterol: 'Cholesterol',
        Sodium: 'Natrium',
      },
      Vitamins_and_Minerals: {
        title: 'Vitaminen en mineralen',
        Minerals: {
          Calcium: 'Calcium',
          Iron: 'IJzer',
          Phosphorus: 'Fosfor',
          Potassium: 'Kalium',
          Zinc: 'Zink',
          Copper: 'Koper',
          Manganese: 'Mangaan',
          Selenium: 'Selenium',
          Magnesium: 'Magnesium',
        },
        Vitamins: {
          'Vitamin A': 'Vitamine A',
          'Vitamin B': 'Vitamine B',
          'Vitamin B1': 'Vitamine B1',
          'Vitamin B2': 'Vitamine B2',
          'Vitamin B3': 'Vitamine B3',
          'Vitamin B5': 'Vitamine B5',
          'Vitamin B6': 'Vitamine B6',
          'Vitamin B12': 'Vitamine B12',
          'Vitamin C': 'Vitamine C',
          'Vitamin D': 'Vitamine D',
          'Vitamin E': 'Vitamine E',
          'Vitamin K': 'Vitamine K',
          Folate: 'Foliumzuur',
        },
      },
      Other_Nutrients: {
        title: 'Andere voedingsstoffen',
      },
    },
    DialogueModal: {
      title: 'Recept verwijderen?',
      body: 'Iedereen die het heeft bewaard, raakt het ook kwijt.',
      primaryButtonText: 'Ja, recept verwijderen',
      secondaryButtonText: 'Annuleren',
    },
    PlatesEducation: {
      NewFeatureBadge: 'Nieuwe functie',
      Title: 'Laat zien hoe het jou lukte',
      Subtitle: 'Voeg je eigen foto toe aan een recept dat je hebt gemaakt.',
      CtaUpload: 'Upload je eerste bord',
    },
    ReduceRecipeCostEducation: {
      Title: 'Receptkosten verlagen',
      Subtitle: 'Krijg een goedkopere versie van elk recept.',
      CtaTryItNow: 'Nu proberen',
    },
    LoadingNutrition: 'Voeding laden...',
    ErrorModals: {
      RecipeNotFound: {
        Title: 'Recept niet gevonden',
        Message: 'We konden dit recept niet vinden.',
      },
    },
    ForkedRecipe: {
      Title: 'Bewerkt door jou',
    },
  },
  RecipePreviewScreenAddRecipeToGroceryList: {
    HeaderTitle: 'Recept toevoegen aan boodschappenlijst',
    Subtitle: 'Op de boodschappenlijst',
    AddButton_one: '{{count}} toevoegen',
    AddButton_other: '{{count}} toevoegen',
    DialogueModal: {
      Title: 'Recept al toegevoegd',
      Body: '{{recipeName}} staat al op deze boodschappenlijst. Wil je de bestaande ingrediënten vervangen?',
      PrimaryButtonText: 'Vervangen',
      SecondaryButtonText: 'Annuleren',
    },
  },
  RecipePreview: {
    Ingredients: 'Ingrediënten',
    Directions: 'Bereiding',
    Notes: 'Notities',
    NoIngredients: 'Geen ingrediënten gevonden in deze post',
    NoIngredientsSubtext: 'De maker heeft geen ingrediënten opgeschreven.',
    NoDirections: 'Geen bereiding gevonden in deze post',
    NoDirectionsSubtext: 'De maker heeft geen bereiding opgeschreven.',
    NoIngredientsYet: 'Nog geen ingrediënten',
    NoDirectionsYet: 'Nog geen bereiding',
    DmcaUnavailable: 'Recept niet beschikbaar',
    DmcaUnavailableSubtext: 'De maker heeft het verwijderd.',
    ReportMissingInfo: 'Ontbrekende info melden',
    ImportOutcome: {
      SeeWhyLink: 'Waarom dit gebeurde',
      EducationCta: 'Bekijk hoe je dit goed deelt',
      Platform: {
        Instagram: 'Instagram',
        TikTok: 'TikTok',
        YouTube: 'YouTube',
        Pinterest: 'Pinterest',
        Facebook: 'Facebook',
        Web: 'website',
        Photo: 'foto',
        Text: 'tekst',
        Source: 'bron',
      },
      AccessBlocked: {
        GeneralTitle: 'We hebben geen toegang tot deze post.',
        GeneralSubtext:
          'Deze post is privé of alleen te zien na inloggen. Tavo kan alleen openbare inhoud importeren die we mogen lezen.',
        IngredientsTitle: 'Ingrediënten niet beschikbaar',
        IngredientsSubtext: 'Deze post is privé, beperkt of alleen te zien na inloggen.',
        DirectionsTitle: 'Bereiding niet beschikbaar',
        DirectionsSubtext: 'Deze post is privé, beperkt of alleen te zien na inloggen.',
      },
      ContentGone: {
        GeneralTitle: 'Deze post is niet meer beschikbaar.',
        GeneralSubtext: 'De maker heeft de post misschien verwijderd of op privé gezet.',
        IngredientsTitle: 'Ingrediënten niet beschikbaar',
        IngredientsSubtext: 'De oorspronkelijke post is niet meer toegankelijk.',
        DirectionsTitle: 'Bereiding niet beschikbaar',
        DirectionsSubtext: 'De oorspronkelijke post is niet meer toegankelijk.',
      },
      UnsupportedFormat: {
        GeneralTitle: 'Dit soort link wordt niet ondersteund.',
        GeneralSubtext:
          'Gebruik de blijvende URL van de post (geen tijdelijke of verlopen deellink).',
      },
      NotARecipePhoto: {
        GeneralTitle: 'Dit lijkt geen afbeelding van een recept.',
        GeneralSubtext:
          'Probeer een scherpe foto of screenshot waarop zowel ingrediënten als stappen te zien zijn.',
        SectionTitle: 'Dit lijkt geen afbeelding van een recept.',
        SectionSubtext:
          'Probeer een scherpere afbeelding met alle ingrediënten en de hele bereiding.',
      },
      NotRecipeText: {
        GeneralTitle: 'Deze tekst lijkt geen volledig recept.',
        GeneralSubtext: 'Plak ingrediënten met hoeveelheden en de bereiding stap voor stap.',
        SectionTitle: 'Deze tekst lijkt geen volledig recept.',
        SectionSubtext: 'Vermeld hoeveelheden van de ingrediënten en duidelijke kookstappen.',
      },
      LinkDidNotWork: {
        GeneralTitle: 'We konden deze link niet openen.',
        GeneralSubtext: 'Deel de post opnieuw met Tavo of kopieer nog eens de volledige URL.',
      },
      TransientRetry: {
        GeneralTitle: 'Verbindingsprobleem met het platform',
        GeneralSubtext: 'Meestal tijdelijk. Probeer het over een paar minuten opnieuw.',
      },
      SomethingWentWrong: {
        GeneralTitle: 'We konden deze import niet afronden.',
        GeneralSubtext:
          'Probeer het opnieuw. Blijft het gebeuren, meld het dan en we zoeken het uit.',
      },
      NoRecipeDetected: {
        Social: {
          GeneralTitle: 'We konden in deze post geen volledig recept vinden.',
          GeneralSubtext:
            'We hebben het bijschrift en de beschikbare gegevens bekeken, maar vonden niet genoeg ingrediënten en stappen.',
          IngredientsTitle: 'Geen ingrediënten gevonden in deze post',
          IngredientsSubtext:
            'Het recept staat misschien alleen in de video, in reacties of achter een externe link.',
          DirectionsTitle: 'Geen bereiding gevonden in deze post',
          DirectionsSubtext:
            'De bereiding staat misschien alleen in de video, in reacties of achter een externe link.',
        },
        Blog: {
          GeneralTitle: 'We konden op deze pagina geen recept vinden.',
          GeneralSubtext: 'De pagina is geladen, maar lijkt geen echte receptpagina.',
          IngredientsTitle: 'Geen ingrediënten gevonden op deze pagina',
          IngredientsSubtext:
            'Probeer de directe URL van het recept in plaats van een homepage, categorie of zoekpagina.',
          DirectionsTitle: 'Geen bereiding gevonden op deze pagina',
          DirectionsSubtext:
            'Probeer de directe URL van het recept in plaats van een homepage, categorie of zoekpagina.',
        },
        Image: {
          GeneralTitle: 'We konden geen recept lezen uit deze afbeelding.',
          GeneralSubtext: 'Zorg dat de afbeelding scherp is en dat de hele recepttekst te zien is.',
          IngredientsTitle: 'Geen ingrediënten gevonden in deze afbeelding',
          IngredientsSubtext:
            'Probeer een scherpere afbeelding met de volledige ingrediëntenlijst.',
          DirectionsTitle: 'Geen bereiding gevonden in deze afbeelding',
          DirectionsSubtext: 'Probeer een scherpere afbeelding met alle stappen.',
        },
        Note: {
          GeneralTitle: 'We konden in deze tekst geen volledig recept herkennen.',
          GeneralSubtext:
            'Voeg voor het beste resultaat hoeveelheden en een bereiding stap voor stap toe.',
          IngredientsTitle: 'Geen ingrediënten gevonden in deze tekst',
          IngredientsSubtext:
            'Voeg namen van ingrediënten met hoeveelheden toe (bijvoorbeeld: 1 kop bloem).',
          DirectionsTitle: 'Geen bereiding gevonden in deze tekst',
          DirectionsSubtext: 'Beschrijf de bereiding duidelijk en stap voor stap.',
        },
      },
      SeeWhy: {
        Title: 'Details van de import',
        Headline: 'Wat we weten',
        ReasonsTitle: 'Waarom het misschien niet lukte',
        NextStepsTitle: 'Probeer dit eens',
        AccessBlocked: {
          Bullet1: 'Deze post is privé, beperkt of alleen te zien na inloggen.',
          Bullet2: 'Vraag om een openbare link naar de post of de URL van het recept.',
          Bullet3: 'Of plak de ingrediënten en stappen zelf.',
        },
        ContentGone: {
          Bullet1: 'Deze post is misschien verwijderd of op privé gezet.',
          Bullet2: 'Open de oorspronkelijke link om te zien of de post er nog is.',
        },
        UnsupportedFormat: {
          Bullet1: 'Dit soort link kan niet worden geïmporteerd.',
          Bullet2: 'Deel de URL van een blijvende post, reel, video of recept.',
        },
        NotARecipePhoto: {
          Bullet1: 'We konden in deze afbeelding geen recepttekst herkennen.',
          Bullet2:
            'Maak de foto opnieuw, zodat ingrediënten en stappen scherp en helemaal te zien zijn.',
        },
        NoRecipeDetected: {
          Social: {
            Bullet1: 'We konden in deze post niet genoeg recepttekst vinden.',
            Bullet2:
              'Volledige recepten staan vaak in reacties, achter de link in de bio of op websites.',
            Bullet3: 'Importeer die link of plak de tekst van het recept.',
          },
          Blog: {
            Bullet1:
              'Deze link lijkt niet naar een recept te gaan (maar naar een homepage, categorie enz.).',
            Bullet2: 'Gebruik de directe URL van het recept met ingrediënten en bereiding.',
          },
          Image: {
            Bullet1:
              'De tekst in de afbeelding was niet leesbaar genoeg om het recept goed over te nemen.',
            Bullet2:
              'Gebruik een afbeelding met hogere resolutie waarop alle ingrediënten en stappen staan.',
          },
          Note: {
            Bullet1: 'We konden in deze tekst niet zowel ingrediënten als bereiding vinden.',
            Bullet2: 'Plak een volledig recept met hoeveelheden en stappen op volgorde.',
          },
        },
        NotRecipeText: {
          Bullet1: 'We vonden tekst, maar die was niet opgebouwd als een volledig recept.',
          Bullet2: 'Voeg hoeveelheden en kookstappen toe en probeer het opnieuw.',
        },
        LinkDidNotWork: {
          Bullet1: 'Deze link is misschien onvolledig of verlopen.',
          Bullet2: 'Open de post en deel hem opnieuw met Tavo.',
        },
        TransientRetry: {
          Bullet1: 'Het platform beperkt misschien op dit moment het aantal verzoeken.',
          Bullet2: 'Wacht even en probeer dan dezelfde link opnieuw.',
        },
        TryNext: {
          Instagram: {
            Bullet1: 'Deel de URL van een openbare post (geen privé-inhoud).',
            Bullet2: 'Zorg dat het recept in het bijschrift of de bovenste reactie staat.',
            Bullet3: 'Staat het recept achter de link in de bio, importeer dan die webpagina.',
          },
          TikTok: {
            Bullet1: 'Deel de URL van een openbare TikTok-video.',
            Bullet2: 'Zet de tekst van het recept in het bijschrift of de reacties.',
            Bullet3: 'Linkt de maker naar een receptpagina, importeer dan die link.',
          },
          YouTube: {
            Bullet1: 'Deel de URL van de openbare video.',
            Bullet2: 'Gebruik video’s waarvan de beschrijving ingrediënten en stappen bevat.',
            Bullet3:
              'Staat het recept achter een link in de beschrijving, importeer dan die webpagina.',
          },
          Pinterest: {
            Bullet1: 'Open de pin en deel de directe URL.',
            Bullet2: 'Gebruik pins met de recepttekst of een link naar het recept.',
            Bullet3: 'Linkt de pin naar een receptsite, importeer dan die webpagina.',
          },
          Facebook: {
            Bullet1: 'Deel een link naar een openbare post.',
            Bullet2: 'Gebruik posts met de recepttekst in het bijschrift of de reacties.',
            Bullet3: 'Is er een externe link naar het recept, importeer dan die pagina.',
          },
          Web: {
            Bullet1: 'Gebruik de exacte URL van de receptpagina (geen homepage of categorie).',
            Bullet2: 'Zorg dat ingrediënten en bereiding op de pagina te zien zijn.',
            Bullet3: 'Vermijd zo mogelijk pagina’s met een betaalmuur of blokkade.',
          },
          Default: {
            Bullet1: 'Gebruik een directe, openbare link naar het recept.',
            Bullet2: 'Kies liefst bronnen met duidelijke ingrediënten en een duidelijke bereiding.',
          },
        },
      },
    },
    NutritionPanel: {
      title: 'Voeding',
      calories: 'Calorieën',
      dailyValue: 'Dagwaarde',
      protein: 'Eiwit',
      carbs: 'Koolh.',
      fat: 'Vet',
      perServing: 'Per portie',
      dayCal: 'Dieet van {{calorieGoal}}Cal/dag',
    },
  },
  Reviews: {
    Title: 'Recensies',
    AnonymousUser: 'Anoniem',
    YouBadge: 'Jij',
    ExampleBadge: 'Voorbeeld',
    ReviewRecipe: 'Recept recenseren',
    AddFirst: 'Schrijf de eerste',
    StarsOf: '{{rating}} van 5 sterren',
    LikeOf: 'De recensie van {{name}} leuk vinden',
    MoreOf: 'Meer over de recensie van {{name}}',
    PhotoOf: 'Foto bij de recensie van {{name}}',
    EditYourReview: 'Je recensie bewerken',
    ShowMore: 'Meer recensies tonen',
    LoadMoreError: 'Er konden niet meer recensies worden geladen. Tik om het opnieuw te proberen.',
    RatingsLabel_one: '{{count}} beoordeling',
    RatingsLabel_other: '{{count}} beoordelingen',
    ReviewsLabel_one: '{{count}} recensie',
    ReviewsLabel_other: '{{count}} recensies',
    DeleteError: 'Er ging iets mis. Probeer het opnieuw.',
    Cancel: 'Annuleren',
    Report: {
      Title: 'Deze recensie melden?',
      Subtitle: 'Help ons het probleem te begrijpen.',
      Confirm: 'Melden',
      DetailPlaceholder: 'Extra details (optioneel)',
      SuccessTitle: 'Melding verstuurd',
      SuccessBody: 'Bedankt voor het melden. Ons team bekijkt het.',
      Reasons: {
        inappropriate: 'Ongepast',
        spam: 'Spam',
        off_topic: 'Niet relevant',
        harassment: 'Intimidatie',
        misinformation: 'Onjuiste informatie',
        other: 'Anders',
      },
    },
    Actions: {
      Edit: 'Bewerken',
      Delete: 'Verwijderen',
      Report: 'Melden',
      SendFriendRequest: 'Vriendschapsverzoek sturen',
    },
    RatingStep: {
      Title: 'Hoe was het recept?',
      Subtitle: 'Deel je ervaring met de community.',
    },
    PhotoStep: {
      RemovePhoto: 'Foto verwijderen',
      Title: 'Foto toevoegen',
      Subtitle:
        'Laat de community zien hoe je gerecht eruitzag. (Optioneel, maar we zien het graag!)',
      AddPhoto: 'Foto toevoegen',
      TakePhoto: 'Foto maken',
      Preview: 'Voorbeeld',
    },
    TextStep: {
      Title: 'Schrijf een recensie',
      Subtitle: 'Deel nuttige details met de community.',
      Placeholder: 'Wat zou je veranderen? Vervangingen, tips, aanpassingen...',
    },
    Confirmation: {
      Title: 'Bedankt voor het delen',
      Subtitle:
        'Recensies zoals die van jou helpen anderen elke dag het recept te koken. Ga zo door!',
    },
    WriteReview: {
      Back: 'Terug',
      Next: 'Volgende',
      Done: 'Klaar',
      ExitTitleEdit: 'Wijzigingen weggooien?',
      DiscardChanges: 'Wijzigingen weggooien',
      KeepEditing: 'Verder bewerken',
      ExitTitleNew: 'Recensie weggooien?',
      DiscardReview: 'Ja, weggooien',
      KeepWriting: 'Verder schrijven',
      ProfanityTitle: 'Recensie niet verstuurd',
      ProfanityError: 'Je recensie bevat ongepaste taal. Pas de tekst aan voordat je verstuurt.',
      ErrorTitle: 'De recensie kon niet worden verstuurd.',
      ErrorBody: 'Er ging iets mis. Probeer het opnieuw.',
      PhotoNotAdded: 'Je recensie is opgeslagen, maar de foto kon niet worden toegevoegd.',
      ReplacePlateTitle: 'Bestaand bord vervangen?',
      ReplacePlateBody:
        'Je huidige bord bij dit recept wordt vervangen door de foto van je recensie.',
      ReplacePlateConfirm: 'Ja, vervangen',
      ReplacePlateCancel: 'Annuleren',
    },
    YourReviews: {
      ViewRecipe: 'Recept bekijken',
      EmptyFirstTitle: 'Recenseer je eerste recept!',
      EmptyTasteLine: 'Van je recensies leert Tavo je smaak kennen.',
      EmptyCta: 'Recenseren',
      EmptyTitle: 'Nog geen recensies',
      FriendsOnly: 'Recensies zijn alleen zichtbaar voor vrienden.',
      EmptySubtitle: 'Als je recepten beoordeelt en recenseert, kun je ze hier terugkijken.',
      DeleteTitle: 'Recensie verwijderen?',
      DeleteError: 'De recensie kon niet worden verwijderd. Probeer het opnieuw.',
      ConfirmDelete: 'Verwijderen',
      CancelDelete: 'Annuleren',
    },
    ShareCTA: {
      Title: 'Recept gerecenseerd!',
      ShareButton: 'Dit recept delen',
      MaybeLater: 'Misschien later',
      ShareMessage: 'Ik heb net {{recipeName}} gerecenseerd op Tavo! "{{reviewText}}"',
      ReviewCount: '{{ordinalCount}}',
      ShareMessageRatingOnly: 'Ik gaf {{recipeName}} net {{stars}} van de 5 sterren op Tavo!',
    },
    ShowMoreText: 'Meer tonen',
  },
  ReportAnIssue: {
    Header: 'Probleem melden',
    title: 'Meld een probleem met deze receptimport',
    subtitle: 'Laat ons weten wat er misging bij je receptimport, dan lossen we het op!',
    AddDetails: 'Details toevoegen',
    subtitle2: 'Vul hier de details in',
    NoIngredientsPresetDetails: 'Ingrediënten verschijnen niet',
    NoDirectionsPresetDetails: 'Bereiding verschijnt niet',
    IssueAbout: 'Waar gaat je probleem over?',
    subtitle3: 'Kies een reden',
    Cancel: 'Annuleren',
    IssueOptions: {
      Option1: 'Probleem met ingrediënten',
      Option2: 'Probleem met bereiding',
      Option3: 'Beide',
      Option4: 'Anders',
    },
    CharacterLimit: 'tekens',
    Submit: 'Versturen',
    DialogueModal: {
      title: 'Bedankt voor je melding!',
      body: 'Met jouw feedback wordt Tavo beter. We gaan ermee aan de slag!',
      primaryButtonText: 'Oké',
    },
  },
  Social: {
    FriendsSection: {
      Title: 'Vrienden',
      AddFriendButton: 'Vriend toevoegen',
    },
    FriendsPlates: {
      EmptyTitle: 'Zie wat je vrienden koken',
      NoPlatesTitle: 'Nog geen borden van vrienden',
      AddFriendsCta: 'Vrienden zoeken',
      SectionTitle: 'Borden van vrienden',
    },
    TrendingPlates: {
      SectionTitle: 'Populaire borden',
    },
    CreatorsSection: {
      Title: 'Makers',
    },
  },
  Creator: {
    Main: {
      title: 'Makers',
      Explore: 'Ontdekken',
      Following: {
        title: 'Volgend',
        Following: 'Volgend',
        Empty: 'De makers die je volgt, verschijnen hier.',
      },
      Search: {
        Empty: 'Zoek een maker op gebruikersnaam.',
        Error: 'Er ging iets mis, probeer het later opnieuw.',
        title: 'Makers zoeken',
      },
    },
    Profile: {
      follow: 'Volgen',
      following: 'Volgend',
      editProfile: 'Profiel bewerken',
    },
    Settings: {
      title: 'Instellingen van makersprofiel',
      CreatorAccount: {
        title: 'Makersaccount',
        ShareProfile: {
          title: 'Profiel delen',
          ShareProfile: 'Profiel delen',
          CopyLink: 'Link kopiëren',
        },
        ManageFolders: {
          title: 'Mappen beheren',
        },
        ManageRecipes: 'Recepten beheren',
        Earnings: {
          title: 'Jouw inkomsten',
          AddPayoutMethod: {
            title: 'Uitbetaalmethode toevoegen',
            body: 'Om betaald te worden, moet je ons laten weten waar je geld heen moet.',
            Close: 'Sluiten',
            SetUpPayouts: 'Uitbetaling instellen',
          },
          TotalEstimatedRewards: {
            title: 'Totaal geschatte beloning tot nu toe',
            ViewBalance: 'Saldo bekijken',
          },
          OverView: {
            title: 'Overzicht',
            Last30days: 'Laatste 30 dagen',
            EstimatedRewards: 'Geschatte beloning',
            TotalSubscriptions: 'Totaal aantal abonnementen',
          },
        },
        PaymentsAndPayouts: 'Betalingen en uitbetalingen',
      },
    },
    Search: {
      NoRecipesSearch: 'Er is geen recept gevonden dat bij je zoekopdracht past.',
      NoFoldersSearch: 'Er is geen map gevonden die bij je zoekopdracht past.',
      NoRecipesDatabase: 'Deze maker heeft nog geen recepten.',
      NoFoldersDatabase: 'Deze maker heeft nog geen mappen.',
    },
    Errors: {
      CreatorNotFound: {
        Message: 'Maker niet gevonden',
        ButtonText: 'Ga terug',
      },
    },
  },
  ExportMarkdownBottomSheet: {
    SelectSectionsToInclude: 'Kies de onderdelen die mee moeten',
    Preview: 'Voorbeeld',
    Copy: 'Kopiëren',
    Copied: 'Gekopieerd!',
    MarkdownOptions: {
      RecipeName: 'Naam van het recept',
      Description: 'Beschrijving',
      Times: 'Tijden (Voorbereiden, Koken, Totaal)',
      Servings: 'Porties',
      Ingredients: 'Ingrediënten',
      Directions: 'Bereiding',
      Notes: 'Notities',
      Nutrition: 'Voedingswaarden',
    },
    Exporting: 'Exporteren...',
    Export: 'Exporteren',
    ShareRecipeAsPDF: '{{recipeName}} delen als PDF',
    ExportError: 'Fout bij het exporteren van het recept',
  },
  RecipeMarkdownFormatter: {
    RecipeName: 'Naam van het recept',
    Description: 'Beschrijving',
    Times: {
      Prep: 'Voorbereiden',
      Cook: 'Koken',
      Total: 'Totaal',
    },
    Servings: 'Porties',
    Ingredients: 'Ingrediënten',
    Directions: 'Bereiding',
    Notes: 'Notities',
    Nutrition: 'Voedingswaarden',
    TotalCalories: 'Totaal calorieën',
    Fat: 'Vet',
    Carbohydrates: 'Koolhydraten',
    Protein: 'Eiwit',
  },
  CreatorKitchen: {
    Header: {
      Title: {
        Recipes: 'Recepten beheren',
        Folders: 'Mappen beheren',
        Default: 'Keuken beheren',
      },
      Filter: {
        All: {
          Recipes: 'Alle recepten',
          Folders: 'Alle mappen',
        },
        Private: 'Privé • Alleen jij',
        PublicFree: 'Openbaar • Gratis',
        Default: 'Filters',
      },
    },
    CreateNew: {
      Recipe: 'Nieuw recept maken',
      Folder: 'Nieuwe map maken',
      Default: 'Nieuw maken',
    },
    SearchFieldHint: {
      Recipes: 'Zoek in je recepten...',
      Folders: 'Zoek in je mappen...',
      Default: 'Zoeken...',
    },
    SyncRecipes: 'Recepten synchroniseren',
  },
  SentryDefaultFallback: {
    title: 'Oeps! Er ging iets mis.',
    subtitle: 'We kunnen dit nu niet laden. Probeer het zo meteen opnieuw.',
    reportIssue: 'Probleem melden',
    backToHome: 'Terug naar de homepage',
  },
  UserProfile: {
    Friends: 'Vrienden',
    Recipes: 'Recepten',
    Folders: 'Mappen',
    EmptyState: {
      title: 'Nog geen recepten of mappen te zien.',
    },
    DialogueModal: {
      title: 'Ontvolgen?',
      primaryButtonText: 'Ja, ontvolgen',
      secondaryButtonText: 'Annuleren',
    },
    Privacy: {
      Private: 'Dit account is privé.',
      Follow: 'Word vrienden om de mappen en recepten te zien.',
    },
    FollowingLabel: 'Volgend',
    Follow: 'Volgen',
    FoldersScreen: {
      Title: 'Mappen van {{name}}',
      Empty: 'Nog geen mappen.',
    },
  },
  UserPlates: {
    Title: 'Borden van {{name}}',
  },
  Favorites: {
    Title: 'Favorieten',
    Edit: 'Bewerken',
    Done: 'Klaar',
  },
  ChooseFavoritePlate: {
    Title: 'Kies een bord als favoriet',
    EligibilityNote: 'Alleen borden die aan een recept zijn gekoppeld, kunnen favoriet worden.',
    EmptyTitle: 'Nog geen borden om te tonen',
    EmptySubtitle: 'Ga naar een recept → voeg een bordfoto toe → kom hier terug',
    MakePublicTitle: 'Bord openbaar maken?',
    MakePublicBody: 'Favorieten moeten openbaar zijn, dit bord is nu privé.',
    MakePublicConfirm: 'Ja, openbaar maken',
    MakePublicCancel: 'Annuleren',
  },
  AddPlateModal: {
    AddPlate: 'Bord toevoegen',
    Adding: 'Toevoegen...',
    SavePlate: 'Opslaan',
    Saving: 'Opslaan...',
    VisibilityPublic: 'Openbaar',
    VisibilityPrivate: 'Privé',
    LinkRecipe: 'Recept koppelen',
    RecipeLinked: 'Recept gekoppeld',
  },
  LinkRecipeToPlate: {
    Title: 'Koppel een recept aan je bord',
  },
  PlateActionsMenu: {
    Edit: 'Bewerken',
    ReplacePhoto: 'Foto vervangen',
    Delete: 'Verwijderen',
    ReplacePhotoModal: {
      Title: 'Bestaand bord vervangen?',
      Subtitle: 'Het gekozen recept heeft al een bord (foto).',
      PrimaryButtonText: 'Ja, vervangen',
      SecondaryButtonText: 'Annuleren',
    },
    DeleteModal: {
      Title: 'Bord verwijderen?',
      PrimaryButtonText: 'Verwijderen',
      SecondaryButtonText: 'Annuleren',
    },
    DiscardModal: {
      Title: 'Dit bord weggooien?',
      Subtitle: 'De gekozen foto wordt niet opgeslagen.',
      PrimaryButtonText: 'Weggooien',
      SecondaryButtonText: 'Verder bewerken',
    },
  },
  PlateImageModal: {
    ReplacingPhoto: 'Foto vervangen…',
    DeletingPlate: 'Bord verwijderen…',
    Like: 'Vind ik leuk',
  },
  MyTasteProfile: {
    Title: "{{name}}'s Tavo",
    Heading: 'Smaakprofiel',
    UnlockCard: {
      Title: 'Ontgrendel je smaakprofiel',
      Subtitle_one:
        'Bewaar nog {{count}} recept en Tavo raadt je aan waar je echt van gaat houden.',
      Subtitle_other:
        'Bewaar nog {{count}} recepten en Tavo raadt je aan waar je echt van gaat houden.',
      Count: '{{count}} van {{total}}',
      RecipesToGo_one: 'Nog {{count}} recept',
      RecipesToGo_other: 'Nog {{count}} recepten',
    },
    AnalyzingCard: {
      Title: 'Je smaakprofiel wordt gemaakt.',
      Subtitle: 'Je bent helemaal klaar — Tavo leert nog van wat je bewaart. Kom snel weer kijken.',
    },
    TasteDetails: {
      TasteUmami: 'De hartige diepte die je doet watertanden',
      TasteSweet: 'De zoetheid in alles wat je kookt en bakt',
      TasteAromatics: 'De kruiden, specerijen en uien die smaak opbouwen',
      TasteSpice: 'De hitte en warmte in alles wat je kookt',
      TasteAcidity: 'De citrus en frisheid die een gerecht opfleuren',
      TasteRichness: 'Het vet en de romigheid die gerechten body geven',
    },
  },
  YourPreferences: {
    Diet: {
      title: 'Dieet',
      type1: 'Klassiek',
      type2: 'Vegan',
      type3: 'Vegetarisch',
      type4: 'Mediterraan',
      type5: 'Keto',
      type6: 'Pescotarisch',
      type7: 'Anders',
    },
    UnitDisplay: {
      descriptionTitle: 'Jouw voorkeur voor eenheden',
      description: 'Kies hoe Tavo hoeveelheden in recepten toont.',
      type1: 'Origineel',
      type2: 'Metrisch',
      type3: 'VS',
      subtitle1: 'zoals in het recept',
      subtitle2: 'g, ml, kg',
      subtitle3: 'koppen, oz, lb',
    },
    Currency: {
      descriptionTitle: 'Valuta voor je receptkosten',
      description: 'Kies hoe Tavo geschatte receptkosten en besparingen toont.',
      countries: {
        US: 'Verenigde Staten',
        CA: 'Canada',
        EU: 'Euro',
        GB: 'Verenigd Koninkrijk',
        SE: 'Zweden',
        NO: 'Noorwegen',
        DK: 'Denemarken',
        PL: 'Polen',
        RO: 'Roemenië',
        AU: 'Australië',
        MX: 'Mexico',
        BR: 'Brazilië',
        CO: 'Colombia',
        AR: 'Argentinië',
        CL: 'Chili',
        PE: 'Peru',
        UY: 'Uruguay',
        BO: 'Bolivia',
        PY: 'Paraguay',
        VE: 'Venezuela',
        TR: 'Turkije',
        IL: 'Israël',
        SA: 'Saoedi-Arabië',
        AE: 'Verenigde Arabische Emiraten',
        IN: 'India',
        JP: 'Japan',
        KR: 'Zuid-Korea',
        MY: 'Maleisië',
        ZA: 'Zuid-Afrika',
        ID: 'Indonesië',
        VN: 'Vietnam',
        PH: 'Filipijnen',
        EG: 'Egypte',
        BD: 'Bangladesh',
        PK: 'Pakistan',
        NG: 'Nigeria',
        IR: 'Iran',
        RU: 'Rusland',
        CN: 'China',
      },
    },
    Nutrition: {
      descriptionTitle: 'Dagelijks caloriedoel',
      description: 'Stel een dagelijks caloriedoel in, dan stemt Tavo de voeding op jou af.',
      unit: 'kcal',
      description2:
        'De meeste mensen kiezen tussen de 1800 en 2500 kcal, afhankelijk van hun doel.',
      saveChanges: 'Wijzigingen opslaan',
    },
  },
  InviteSuccessModal: {
    YouInvitedFolder: 'Je hebt {{invitedNames}} uitgenodigd voor je gedeelde map.',
    YouInvitedGroceryList: 'Je hebt {{invitedNames}} uitgenodigd voor je boodschappenlijst.',
    YouInvitedMealPlan: 'Je hebt {{invitedNames}} uitgenodigd voor je maaltijdplan.',
    Continue: 'Doorgaan',
    other: 'ander',
    others: 'anderen',
  },
  PasswordlessAuth: {
    BottomSheet: {
      titleSignUp: 'Registreren',
      titleLogin: 'Inloggen',
      signInWithApple: 'Inloggen met Apple',
      signInWithGoogle: 'Inloggen met Google',
      continueWithEmail: 'Doorgaan met e-mail',
      termsPrefix: 'Door verder te gaan met Tavo ga je akkoord met de',
      termsOfConditions: 'algemene voorwaarden',
      and: 'en het',
      privacyPolicy: 'privacybeleid',
    },
    EmailInput: {
      titleSignUp: 'Registreren',
      titleSignIn: 'Inloggen',
      emailLabel: 'E-mail',
      emailPlaceholder: 'E-mail',
      continueButton: 'Doorgaan',
      errorInvalidEmail: 'Vul een geldig e-mailadres in.',
      errorGeneric: 'Er ging iets mis. Probeer het opnieuw.',
    },
    VerifyCode: {
      title: 'Bevestig je e-mailadres',
      subtitleNewAccount: 'Vul de 6-cijferige code in die we net naar {{email}} hebben gestuurd.',
      subtitleExistingAccount:
        'Vul de 6-cijferige code in die we net naar {{email}} hebben gestuurd.',
      resend: 'Opnieuw versturen',
      resending: 'Opnieuw versturen...',
      verifying: 'Controleren...',
      signInWithPassword: 'Liever inloggen met wachtwoord',
      errorNoToken: 'De code klopt, maar het inloggen is mislukt. Probeer het opnieuw.',
      errorAuthFailed: 'Het inloggen is mislukt. Probeer het opnieuw.',
      errorGeneric: 'Er ging iets mis. Probeer het opnieuw.',
      errorResendFailed: 'De code kon niet opnieuw worden verstuurd. Probeer het opnieuw.',
    },
    FormRules: {
      Email: {
        Required: 'Vul je e-mailadres in.',
        Error: 'Vul een geldig e-mailadres in.',
      },
    },
  },
  Announcements: {
    Results_one: '{{count}} resultaat',
    Results_other: '{{count}} resultaten',
    RecipeSaved: 'Recept opgeslagen: {{name}}',
    ImportFailed: 'Het importeren is mislukt',
    TimeIsUp: 'Stap {{number}}: de tijd is om',
    Moved: 'Plaats {{place}} van {{count}}',
    Deleted: 'Verwijderd: {{name}}',
    ListLeft: 'Lijst verlaten: {{name}}',
  },
  Sorting: {
    Move: '{{name}} verplaatsen',
    Up: 'Omhoog',
    Down: 'Omlaag',
  },
  ImagePicker: {
    AddPhoto: 'Foto toevoegen',
    ChangePhoto: 'Foto wijzigen',
  },
  FriendInvite: {
    error: 'De vriendschapsuitnodiging kon niet worden geaccepteerd.',
    notFoundError: 'Deze uitnodiging is ongeldig of niet meer beschikbaar.',
    expiredError: 'Deze uitnodiging is verlopen.',
    alreadyProcessedError: 'Deze uitnodiging is al gebruikt.',
    selfInviteError: 'Je kunt je eigen uitnodiging niet accepteren.',
  },
  RecipeIngredientScanLoadingScreen: {
    ProgressBar: {
      Processing: 'Verzoek verwerken...',
      Scanning: 'Ingrediënten scannen...',
      Finishing: 'Bijna klaar...',
    },
    BottomContainer: {
      Title: 'Wil je niet wachten?',
      Subtitle: 'Tavo slaat op de achtergrond op.',
    },
  },
  TotalSavings: {
    DeletedSubtitle: 'De goedkopere recepten achter dit totaal zijn verwijderd.',
    Title: 'Totaal bespaard',
    HeaderTitle: 'Besparing per onderdeel',
    TotalSavingsLabel: 'Totaal bespaard',
    EmptyTitle: 'Nog niets bespaard',
    EmptySubtitle: 'Verlaag de kosten van een recept om te gaan besparen.',
  },
  ReduceRecipeCost: {
    Title: 'Receptkosten verlagen',
    CardTitle: 'Receptkosten',
    EstimatedCostLabel: 'Geschatte kosten',
    ReducedCostLabel: 'Verlaagde kosten',
    TotalEstimatedCostLabel: 'Totaal geschatte kosten',
    IngredientsLabel: 'Ingrediënten',
    CostPerServingLabel: 'Kosten per portie',
    CostBreakdownHeader: 'Kosten per onderdeel',
    SavingsBreakdownHeader: 'Besparing per onderdeel',
    FindWaysToSave: 'Zoek besparingen',
    NothingToSave: 'We hebben geen goedkopere ingrediënten voor dit recept gevonden.',
    SaveOnRecipe: 'Bespaar op dit recept',
    TotalSavedLabel: 'Totaal bespaard',
    PerServingLabel: 'Per portie',
    SaveBadgePrefix: 'Bespaar ',
    AlreadyBudgetFriendlyHeader: 'Al voordelig',
    SlideToSave: 'Schuif en bewaar',
    SlideToSavePartial_one: 'Schuif en bewaar ({{count}})',
    SlideToSavePartial_other: 'Schuif en bewaar ({{count}})',
    Loading: {
      Analyzing: 'Je ingrediënten bekijken…',
      FindingSavings: 'Manieren zoeken om op dit recept te besparen…',
      Reducing: 'De receptkosten voor je verlagen…',
      BottomTitle: 'Je beste besparing zoeken',
      BottomSubtitle: 'Dit duurt meestal een paar seconden.',
    },
    LoadingAnimationLabel: 'Even rekenen...',
  },
  WhatIsNewEducation: {
    HomeButton: 'Wat is er nieuw?',
    Header: {
      Title: 'Maak kennis met Tavo-profielen.',
      Subtitle: 'Jouw manier van koken heeft eindelijk een thuis.',
    },
    Features: {
      Feature_1_Your_Plates: {
        Title: 'Jouw borden',
        Subtitle: 'Elk gerecht dat je maakt of eet, vastgelegd.',
      },
      Feature_2_Taste_Profile: {
        Title: 'Smaakprofielen',
        Subtitle: 'Opgebouwd uit elk recept dat je hebt bewaard, en meer.',
      },
      Feature_3_Favorites: {
        Title: 'Favorieten',
        Subtitle: 'Zet je vier beste borden vast. Maak je profiel van jou.',
      },
      Feature_4_Social_Tab: {
        Title: 'Vriendentab',
        Subtitle: 'Zie wat je vrienden hebben gekookt.',
      },
    },
    Footer: {
      Title: 'Je profiel is klaar.',
      Button: 'Aan de slag',
    },
    Badge: {
      SummerRelease: 'Zomerupdate',
    },
  },
  Friends: {
    FollowingTab: 'Volgend',
    FollowersTab: 'Volgers',
    EmptyFollowingTitle: 'Je volgt nog niemand.',
    EmptyFollowersTitle: 'Nog geen volgers',
    EmptyFollowersSubtitle: 'Als mensen je volgen, verschijnen ze hier.',
    FindFriendsCta: 'Vrienden zoeken',
    RemoveFollowerTitle: '{{username}} verwijderen als volger?',
    RemoveFollowerPrimary: 'Volger verwijderen',
    RemoveFollowerSecondary: 'Annuleren',
    UnfollowAction: 'Ontvolgen',
    RemoveFriendAction: 'Vriend verwijderen',
    UnfollowTitle: '{{username}} ontvolgen?',
    RemoveFriendTitle: '{{username}} verwijderen als vriend?',
    SearchPlaceholder: 'Zoek op gebruikersnaam',
    SuggestedTab: 'Suggesties',
    ContactsTab: 'Contacten',
    SuggestedEmpty: 'Er zijn nu geen suggesties.',
    ContactsV2Placeholder: 'Nog geen contacten gevonden. Nodig je contacten uit voor Tavo.',
    InviteButton: 'Nodig vrienden uit die niet op Tavo zijn',
    InviteRowButton: 'Uitnodigen',
  },
  AllPlates: {
    Empty: 'Nog geen borden',
  },
};
