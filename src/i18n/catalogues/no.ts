/*
 * Holds the Norwegian wording of the app's interface as one constant object of nested string
 * groups, with no logic of its own. Groups follow screens, cards and dialogs, so a text is found
 * by its path of keys, such as Common, RelativeTime, JustNow. Names in double braces, such as
 * {{count}} or {{name}}, mark where a runtime value belongs, and keys ending in _one and _other
 * hold the singular and plural wording of the same message. The TextCatalogue type is imported for
 * type checking only and ties the object's shape to that shared definition.
 */
import type { TextCatalogue } from './catalogue';

/**
 * Translate only the values: keys and the names inside double braces are identifiers, so a
 * translated {{count}} would no longer match the value supplied for it. With count 1, Minute_one
 * reads "1 minutt siden"; with 5, Minute_other reads "5 minutter siden". Keep both forms even
 * where they match, as in Year_one and Year_other, because "år" is the same in singular and
 * plural. Spaces at the edges of fragments such as ' blir også ' and 'Spar ' belong to the text;
 * trimming them would run words together when the fragment is joined to its neighbour.
 */
export const noTranslation: TextCatalogue = {
  Common: {
    RelativeTime: {
      JustNow: 'akkurat nå',
      Minute_one: '{{count}} minutt siden',
      Minute_other: '{{count}} minutter siden',
      Hour_one: '{{count}} time siden',
      Hour_other: '{{count}} timer siden',
      Day_one: '{{count}} dag siden',
      Day_other: '{{count}} dager siden',
      Month_one: '{{count}} måned siden',
      Month_other: '{{count}} måneder siden',
      Year_one: '{{count}} år siden',
      Year_other: '{{count}} år siden',
    },
    Duration: {
      Minutes_one: '{{count}} min',
      Minutes_other: '{{count}} min',
      Hours_one: '{{count}} t',
      Hours_other: '{{count}} t',
      HoursAndMinutes: '{{time}} t',
      None: '- min',
    },
    Quoted: '«{{name}}»',
    Labelled: '{{label}}:',
    Owner: 'Eier',
    Unknown: 'Ukjent',
    UnknownCreator: 'Ukjent skaper',
    Controls: {
      Home: 'Hjem',
      Social: 'Venner',
      More: 'Mer',
      Search: 'Søk',
      Translate: 'Oversett',
      Play: 'Spill av',
      Pause: 'Pause',
      Previous: 'Forrige',
      Forward: 'Frem',
      Reload: 'Last inn på nytt',
      Reset: 'Tilbakestill',
      GridView: 'Rutenett',
      Unread: 'Ulest',
      Loading: 'Laster inn',
      FollowName: 'Følge {{name}}',
      FollowingName: 'Følger {{name}}',
      FriendsName: 'Venner med {{name}}',
      InviteName: 'Invitere {{name}}',
      MoreName: 'Mer om {{name}}',
      SaveName: 'Lagre {{name}}',
      StepTimer: 'Tidsur for steg {{number}}',
      MinuteMore: 'Ett minutt mer',
      MinuteLess: 'Ett minutt mindre',
      VideoPosition: 'Sted i videoen',
      ShowPassword: 'Vis passord',
      HidePassword: 'Skjul passord',
    },
    System: {
      AllowNotifications: 'Vil du la Tavo sende deg varsler?',
      Allow: 'Tillat',
      DontAllow: 'Ikke tillat',
      BrowserSettings: 'Hva denne siden har lov til, styrer du i nettleserens egne innstillinger.',
      PhoneSettings:
        'På en telefon åpnes systeminnstillingene for Tavo her. I en nettleser bestemmer konsollen over varsler.',
    },
  },
  Home: {
    Recipes: {
      title: 'Oppskrifter',
      CreateRecipe: {
        NextRecipe: 'Lagre din neste oppskrift!',
        FirstRecipe: 'Prøv vår smarte import!',
      },
      Empty: 'Lagre din første oppskrift',
    },
    Folders: {
      title: 'Mapper',
      CreateFolder: {
        NextFolder: 'Din neste mappe!',
        FirstFolder: 'Din første mappe!',
      },
    },
    FirstRecipeSaved: {
      Title1: '1.',
      Title2: 'Oppskriften er lagret!',
      Subtitle: 'Del den med noen som vil elske den.',
      ShareCta: 'Del denne oppskriften',
      MaybeLater: 'Kanskje senere',
    },
    TasteProfileCelebration: {
      Title: 'Din smaksprofil er her!',
      Subtitle: 'Jo mer du lagrer, desto bedre lærer Tavo smaken din å kjenne',
      ShareCta: 'Del smaksprofilen din',
      DismissCta: 'Jeg beholder den for meg selv',
    },
    ClipboardRecipeUrl: {
      Title: 'Lagre oppskriften din',
      Subtitle: 'Det ligger en nettadresse på utklippstavlen din.',
      Paste: 'Lim inn',
    },
  },
  SearchPlaceholder: {
    title: 'Søk etter lagrede oppskrifter...',
    cancel: 'Kansellere',
  },
  Settings: {
    title: 'Innstillinger',
    ProfileCard: {
      title: 'Profil',
      Stats: {
        Recipes: 'Oppskrifter',
        Plates: 'Tallerkener',
        Reviews: 'Anmeldelser',
        Folders: 'Mapper',
      },
      ViewProfile: 'Vis profil',
      TasteProfile: {
        Unlock: 'Lås opp smaksprofilen din',
        Count: '{{count}} av {{total}}',
        ShowMore: 'Vis mer',
        AccuracySubtitle: 'Blir mer nøyaktig jo flere oppskrifter du lagrer',
      },
      Banner: {
        AddBannerPhoto: 'Legg til et bannerbilde',
        ReplaceBannerPhoto: 'Bytt bannerbilde',
        RecropBannerPhoto: 'Rediger bannerbilde',
        SaveBanner: 'Lagre banner',
        DeleteBanner: 'Slett banner',
        SaveError: 'Kunne ikke lagre banneret ditt. Prøv på nytt.',
        CropError: 'Kunne ikke beskjære banneret ditt. Prøv på nytt.',
        RecropLoadFailedTitle: 'Kunne ikke laste inn bildet',
        RecropLoadFailedMessage: 'Prøv på nytt eller bytt bannerbilde.',
        PhotoAccessTitle: 'Tilgang til bilder kreves',
        PhotoAccessMessage:
          'Gi tilgang til bildene dine i Innstillinger for å velge et bannerbilde.',
        PhotoSelectionFailedTitle: 'Bildevalget mislyktes',
        PhotoSelectionFailedMessage: 'Prøv å velge bildet på nytt.',
        DeleteFailedTitle: 'Slettingen mislyktes',
        DeleteFailedMessage: 'Kunne ikke fjerne banneret ditt. Prøv på nytt.',
        DimensionsLoadError: 'Kunne ikke laste inn dette bildet. Vennligst velg et annet bilde.',
        Saving: 'Lagrer...',
        Deleting: 'Sletter...',
      },
      ProfileTabs: {
        PlatesTab: {
          OwnPlates: 'Dine tallerkener',
          OtherPlates: 'Tallerkener',
          EmptyOwnTitle: 'Måltider verdt å huske',
          EmptyOwnSubtitle: 'Matminnene dine, samlet på ett sted',
          AddFirstPlate: 'Legg til din første tallerken',
          AddPlate: 'Legg til en tallerken',
          EmptyOtherTitle: 'Ingen tallerkener ennå',
          EmptyOtherSubtitle: 'Rettene dukker opp her når de første er lagt ut',
          SeeAllPlates: 'Se alle tallerkener',
          ViewRecipe: 'Vis oppskrift',
          NewFeatureEducation: {
            Title: 'Nyhet: Dine tallerkener',
            Subtitle:
              'Legg til bilder av alt du lager eller spiser. Du finner dem på profilen din.',
            CtaButton: 'Prøv nå',
          },
        },
        ReviewsTab: {
          Title: 'Anmeldelser',
        },
        RecipesTab: 'Oppskrifter',
        RecipesTabContent: {
          FriendsOnlyTitle: 'Oppskriftene er bare for venner',
          FriendsOnlySubtitle: 'Bli venner for å se samlingen',
          ViewProfileEmptyTitle: 'Ingen lagrede oppskrifter ennå',
          ViewProfileEmptySubtitle: 'Når oppskrifter blir lagret, ser du dem her',
        },
      },
    },
    Account: {
      title: 'Konto',
      PersonalInfo: {
        title: 'Personlig informasjon',
        YourName: 'Navnet ditt',
        YourUsername: 'Brukernavnet ditt',
        YourBio: 'Biografi',
        YourEmail: 'E-postadressen din',
        BioLabel: 'Biografi',
        BioPlaceholder: 'Skriv en kort biografi…',
        BioSheetTitle: 'Rediger biografi',
        BioDone: 'Ferdig',
        BioClear: 'Tømme',
        BioCounter: '{{current}}/{{max}}',
        ResetPassword: 'Tilbakestill passordet ditt',
        Hello: 'Hei',
        Chef: 'kokk',
        DialogueModal: {
          title: 'Sjekk innboksen din',
          body: 'Vi har sendt deg en e-post. Følg instruksjonene for å tilbakestille passordet.',
          primaryButtonText: 'OK',
        },
        BioProfanityError:
          'Biografien din inneholder upassende språk. Vennligst endre den før du lagrer.',
        PhotoUploadError: {
          title: 'Fotoopplasting mislyktes',
          message: 'Prøv å velge bildet på nytt.',
        },
      },
      Notifications: {
        title: 'Varsler',
      },
      Privacy: {
        title: 'Privatliv',
        privateAccount: 'Privat konto',
        statusPublic: 'Offentlig',
        statusPrivate: 'Privat',
        description:
          'Når kontoen din er offentlig, kan alle på Tavo se profilen, tallerkenene og anmeldelsene dine. Når kontoen din er privat, kan bare følgere som du selv følger, se tallerkenene og anmeldelsene dine. Noe av informasjonen på profilen din, som profilbilde og brukernavn, er synlig for alle på Tavo.',
        errorTitle: 'Personverninnstillingen ble ikke endret',
        loadError: 'Vi kunne ikke laste inn personverninnstillingen din. Prøv på nytt.',
        saveError: 'Vi kunne ikke oppdatere personverninnstillingen din. Prøv på nytt.',
      },
      AdminImpersonation: {
        title: 'Logg inn som bruker (administrator)',
      },
      YourReviews: {
        title: 'Dine anmeldelser',
      },
      YourFriends: {
        title: 'Dine venner',
        NoUsersFound: 'Fant ingen brukere',
        ShareInviteMessageIOS: 'Bli med meg på Tavo!',
        ShareInviteMessageWithUsername: 'Bli med meg (@{{username}}) på Tavo!',
      },
      YourPreferences: {
        title: 'Dine preferanser',
        Item1: {
          title: 'Kosthold',
          headerTitle: 'Ditt kosthold',
        },
        Item2: {
          title: 'Måleenheter',
          headerTitle: 'Foretrukne enheter',
        },
        Item4: {
          title: 'Foretrukket valuta',
          headerTitle: 'Foretrukket valuta',
        },
        Item3: {
          title: 'Ernæring',
        },
      },
    },
    Support: {
      title: 'Hjelp',
      ContactUs: {
        title: 'Kontakt oss',
        ShareYourThoughts: 'Vi vil gjerne høre hva du synes',
        ChatWithSupport: 'Chat med support',
        ChatError: {
          title: 'Kunne ikke åpne chatten',
          message: 'Prøv på nytt, eller send oss en e-post nedenfor.',
        },
      },
      AboutUs: {
        title: 'Om oss',
        Text: 'Takk for at du bruker Tavo! Vi er et lite team som vil gjøre hverdagen enklere. Støtten din betyr alt for oss, og vi er så takknemlige for at du er med på reisen. Lykke til på kjøkkenet!',
        Version: 'Versjon: {{version}}',
      },
      TavoEducation: {
        title: 'Kom i gang med Tavo',
      },
      WhatIsNew: {
        title: 'Nyheter',
      },
      LanguageSelect: {
        title: 'Språk',
        languages: {
          'en-GB': {
            name: 'Engelsk, Storbritannia',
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
            name: 'japansk',
            subtitle: '日本語',
          },
          fa: {
            name: 'Farsi',
            subtitle: 'فارسی',
          },
          ch: {
            name: 'kinesisk',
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
            name: 'Malayisk',
            subtitle: 'Melayu',
          },
          no: {
            name: 'norsk',
            subtitle: 'Norsk',
          },
          pl: {
            name: 'Polsk',
            subtitle: 'Polski',
          },
          ro: {
            name: 'Rumensk',
            subtitle: 'Română',
          },
          sv: {
            name: 'Svensk',
            subtitle: 'Svenska',
          },
        },
      },
      Support: {
        title: 'Hjelp',
        DeleteAccount: {
          title: 'Slett kontoen din',
          Text: 'Før vi sletter dataene dine, trenger vi bare svar på ett spørsmål.',
          ContinueButton: 'Fortsette',
          Options: {
            DeletePermanently: {
              title: 'Slett alt permanent',
            },
          },
        },
        DeleteAccountConfirmation: {
          title: 'Hva fikk deg til å slette kontoen i dag?',
          subtitle: 'Vennligst svar på et raskt spørsmål før du går',
          messagePlaceholder: 'Skriv meldingen din',
          characterCount: '{{count}}/500 tegn',
          submitButton: 'Send og slett konto',
          modalTitle: 'Slett konto',
          modalDeleteButton: 'Jeg forstår, slett',
          modalCancelButton: 'Kansellere',
          modalSubtitle: 'Kontoen din og alle dataene blir slettet for godt.',
        },
      },
    },
    Legal: {
      title: 'Juridisk',
      TermsOfService: {
        title: 'Tjenestevilkår',
      },
      PrivacyPolicy: {
        title: 'Personvernerklæring',
      },
      CreatorContract: {
        title: 'Skaperkontrakt',
      },
    },
    SavingsCard: {
      AccumulatedSubtitle: 'spart',
      SeeAllSavingsCta: 'Se all sparing',
    },
    Logout: {
      title: 'Logg ut',
      unsent: 'Endringer som ennå ikke er sendt, går tapt.',
      primaryButtonText: 'Ja, jeg vil logge ut',
      secondaryButtonText: 'Kansellere',
    },
  },
  GroceryHeader: {
    title: 'Handleliste',
    Edit: {
      title: 'Redigere',
    },
    Done: {
      title: 'Ferdig',
    },
    InfoMenu: {
      MarkAllAsCompleted: {
        title: 'Merk alle som fullført',
      },
      CopyToClipboard: {
        title: 'Kopier til utklippstavlen',
      },
      Delete: {
        title: 'Slett liste',
      },
      Leave: {
        title: 'Forlat liste',
      },
    },
    ClearAll: {
      title: 'Tøm alt',
    },
  },
  AddRecipeToGroceryList: {
    SearchPlaceholder: {
      title: 'Søk i oppskriftene dine...',
    },
    emptyState: {
      title: 'Fant ingen oppskrifter å legge til i handlelisten din.',
    },
    AddButton: 'Legge til',
    NotAdded: 'Ikke på listen ennå, og fortsatt valgt:',
  },
  GroceryRecipeList: {
    AddRecipe: {
      addToList: 'Legg til oppskrift',
    },
    title: 'Oppskrifter',
  },
  GroceryListScreen: {
    Loading: {
      title: 'Behandler nye ingredienser...',
    },
    DialogueModal: {
      titleAdmin: 'Slette handlelisten?',
      titleCollaborator: 'Forlate handlelisten?',
      bodyAdmin: 'Er du sikker på at du vil slette «{{name}}»?',
      bodyCollaborator: 'Er du sikker på at du vil forlate «{{name}}»?',
      titleItems: 'Slette alle elementene?',
      titleRecipeItems: 'Slette elementene fra «{{name}}»?',
      bodyItems: 'De blir slettet for alle på denne listen.',
      primaryButtonAdmin: 'Ja, slett',
      primaryButtonCollaborator: 'Ja, forlat',
      secondaryButton: 'Kansellere',
    },
    GroceryAddItemCard: {
      title: 'Legg til neste element',
      subtitle: 'Legg til neste ingrediens',
    },
    RenameList: {
      title: 'Gi listen nytt navn',
      listName: 'Navn på listen',
    },
    ShareCard: {
      title: 'Del listen med venner',
      subtitle: 'Legg til noen, så kan dere begge oppdatere listen.',
      shareCtaTitle: 'Del liste',
    },
    ShareModal: {
      title: 'Få hele huset i takt.',
      subtitle: 'Handlelisten oppdateres i sanntid, så alle ser det samme.',
      buttonText: 'Inviter en medhandler',
    },
    GroceryCompleteCard: {
      title: 'Fullførte elementer',
      clear: 'Tømme',
    },
    GroceryListSort: {
      title: 'Sorter etter',
      options: {
        ByAisle: 'Etter avdeling',
        ByRecipe: 'Etter oppskrift',
      },
    },
    SwitchList: {
      title: 'Bytt liste',
      buttonText: 'Opprett ny liste',
    },
    CreateNewList: {
      title: 'Opprett ny liste',
      listName: 'Navn på listen',
    },
    ShareList: {
      title2: 'Del og samarbeid',
      CopyLink: 'Kopier lenke',
      SendInvitationViaSms: 'Send invitasjon via SMS',
      Rename: 'Gi nytt navn',
      ManageAccess: 'Administrer tilgang',
      InviteFriend: 'Inviter venn',
      shareMessage: 'Bli med på listen min «{{listName}}» på Tavo! {{link}}',
    },
    SelectList: {
      title: 'Velg en liste å importere til',
    },
    InviteToList: {
      Invite: 'Invitere',
      EmptyFriends:
        'For å samarbeide om en handleliste må dere være venner. Bli venner ved å følge hverandre',
      AllFriendsAdded: 'Alle vennene dine samarbeider allerede om denne listen.',
      ErrorTitle: 'Invitasjonen mislyktes',
      ErrorBody: 'Prøv på nytt senere.',
    },
    youHaveBeenInvitedTo: {
      title: 'Du er invitert til',
      buttonText: 'Akseptere',
      invitedBy: 'Invitert av {{inviterName}}',
      autoFriendNote: 'Når du aksepterer, blir dere også venner',
    },
    invitationError: {
      title: 'Feil med invitasjonen',
      notFound: 'Denne invitasjonen er ugyldig eller ikke lenger tilgjengelig.',
      expired: 'Denne invitasjonen har utløpt.',
      alreadyProcessed: 'Denne invitasjonen er allerede brukt.',
      selfInvite: 'Du kan ikke akseptere din egen invitasjon.',
      resourceMissing: 'Denne handlelisten finnes ikke lenger.',
      generic: 'Kunne ikke laste inn invitasjonen.',
    },
    dismiss: 'Avvis',
    manageListAccess: {
      title: 'Administrer tilgang til listen',
      people_one: '{{count}} person',
      people_other: '{{count}} personer',
      removeCollaborator: {
        title: 'Fjerne samarbeidspartner?',
        body: ' vil miste tilgangen til denne listen',
        primaryButtonText: 'Fjerne',
        secondaryButtonText: 'Kansellere',
      },
    },
    shareList: {
      emptyList: 'Listen er tom',
      linkCopied: 'Lenken er kopiert!',
      smsError: 'SMS mislyktes',
      contentCopied: 'Innholdet i listen er kopiert til utklippstavlen',
      allItemsCompleted: 'Alle elementer er fullført',
      completeError: 'Kunne ikke fullføre elementene. Prøv på nytt.',
      copyError: 'Kunne ikke kopiere lenken',
      generateLinkError: 'Kunne ikke lage invitasjonslenken',
    },
    processingInvitation: 'Behandler invitasjonen',
    pleaseWait: 'Vent mens vi sjekker invitasjonen din...',
    invitationAccepted: 'Invitasjonen er akseptert!',
    alreadyCollaborator: 'Du er allerede en samarbeidspartner!',
    openGroceryList: 'Åpne handlelisten',
    ingredientToast: {
      processing: 'behandles',
      added: 'er lagt til',
      processingIngredients: 'Behandler ingredienser',
      addedIngredients: 'Ingredienser lagt til',
    },
    DiscardInputModal: {
      Title: 'Slutte å legge til elementer?',
      Body: 'Teksten du har skrevet, går tapt.',
      PrimaryButtonText: 'Ja, stopp',
      SecondaryButtonText: 'Fortsett å redigere',
    },
    Aisles: {
      Produce: 'Frukt og grønt',
      Meat: 'Kjøtt',
      Seafood: 'Sjømat',
      Dairy: 'Meieri',
      Bakery: 'Bakervarer',
      PastaRiceAndGrains: 'Pasta, ris og korn',
      Baking: 'Baking',
      CannedGoods: 'Hermetikk',
      OilsAndCondiments: 'Oljer og sauser',
      Spices: 'Krydder',
      NutsAndSeeds: 'Nøtter og frø',
      Chilled: 'Kjølevarer',
      Frozen: 'Frysevarer',
      Snacks: 'Snacks',
      Drinks: 'Drikke',
      Household: 'Husholdning',
      PersonalCare: 'Personlig pleie',
      Baby: 'Baby',
      Pets: 'Kjæledyr',
      Other: 'Annet',
      Others: 'Øvrige',
    },
  },
  DeliverGroceries: {
    title: 'Få varer levert',
    footer: 'Viser bare butikker som leverer til deg nå.',
    notAvailable: 'Levering av dagligvarer er ikke tilgjengelig i ditt område ennå.',
    loading: 'Laster inn butikker...',
    error: 'Kunne ikke laste inn butikkene. Prøv på nytt.',
  },
  MealPlanScreen: {
    SwitchPlan: {
      title: 'Bytt plan',
      buttonText: 'Opprett ny plan',
    },
    CreateNewPlan: {
      title: 'Opprett ny plan',
      planName: 'Navn på planen',
    },
    SelectPlan: {
      title: 'Velg en plan å importere til',
    },
    InviteToList: {
      EmptyFriends:
        'For å samarbeide om en måltidsplan må dere være venner. Bli venner ved å følge hverandre',
      AllFriendsAdded: 'Alle vennene dine samarbeider allerede om denne planen.',
    },
  },
  Actions: {
    Title: 'Legg til en oppskrift med',
    PromoCard: {
      Title: 'Importer oppskrifter fra sosiale medier',
    },
    Image: {
      title: 'Bilde',
    },
    Create: 'Opprette',
    Save: 'Lagre',
    Clear: 'Tømme',
    characters: 'tegn',
    Manual: {
      title: 'Manuelt',
    },
    Links: {
      title: 'Lenker (URL)',
      bottomSheet: {
        title: 'Importer en oppskrift',
        subtitle: 'Lim inn en oppskrifts-URL',
        importButton: 'Importere',
        pasteButton: 'Lim inn lenke',
      },
      loadingState: {
        Collectingingredients: 'Samler ingredienser',
        Identifyingdirections: 'Finner fremgangsmåten',
        Importing: 'Importerer',
        Justasec: 'Et øyeblikk...',
        Finalizing: 'Gjør ferdig',
      },
    },
    Browser: {
      title: 'Nettleser',
    },
    Scan: {
      title: 'Skanne',
    },
    Text: {
      title: 'Tekst',
    },
    Folder: {
      title: 'Mappe',
      createFolder: {
        title: 'Opprett mappe',
        name: 'Navn',
        create: 'Opprette',
        clear: 'Tømme',
      },
    },
  },
  SaveYourProgress: {
    Title: 'Lagre fremgangen din',
    SettingUpAccount: 'Gjør klar kontoen din...',
  },
  AppOnboarding: {
    ButtonSignUp: 'Kom i gang',
    Login: 'Logg inn',
    Title: 'Alle oppskriftene dine på ett sted',
    TitleVariantB: 'Behold enhver oppskrift. Uansett hvor du finner den. Med to trykk.',
    Pages: {
      LanguageSelect: {
        Title: 'Velg språket ditt',
      },
      GoBackToAuth: {
        Title: 'Begynne helt på nytt?',
        Body: 'Fremgangen din blir ikke lagret. Du må logge inn eller registrere deg på nytt for å fortsette.',
        ButtonGoBack: 'Ja, jeg vil begynne på nytt',
        ButtonContinue: 'La oss fortsette',
      },
      Testimonial: {
        Title: 'Laget for å hjelpe',
        TitleHighlight: 'hjemmekokker overalt',
        Subtitle: 'med å få bedre orden og spare tid og penger på matlagingen',
        TestimonialOne: {
          Title: 'Alle lagrede innlegg på ett sted',
          Review:
            'Hundrevis av lagrede innlegg du aldri finner igjen? Del dem til Tavo, så blir det faktisk orden.',
          UserName: 'For deg som lagrer videoer',
        },
        TestimonialTwo: {
          Title: 'Slutt på skjermbilder av oppskrifter',
          Review:
            'En telefon full av skjermbilder er ingen kokebok. Skann dem én gang, og lag mat med Tavo',
          UserName: 'For deg som tar skjermbilder',
        },
      },
      TimeCookPerWeek: {
        ButtonNext: 'Fortsette',
      },
      WhereDoYouSaveRecipes: {
        Title: 'Hvor får du oppskrifter fra i dag?',
        Subtitle: 'Velg ett alternativ',
        ButtonNext: 'Fortsette',
        Options: {
          Instagram: 'Instagram',
          Tiktok: 'TikTok',
          Google: 'Google',
          Other: 'Et annet sted',
        },
      },
      ImportRecipesGuideIntro: {
        Title: 'Supert!',
        Subtitle:
          'Tavo kan importere oppskrifter fra de fleste nettsteder, som {{option}} og mange flere!',
        ButtonNext: 'Vis meg hvordan',
      },
      HowOldAreYou: {
        Title: 'Hvor gammel er du?',
        Subtitle: 'Dette hjelper oss å forstå hvem som bruker Tavo',
        ButtonNext: 'Fortsette',
        ErrorSave: 'Noe gikk galt. Prøv på nytt.',
        Options: {
          TwentyFourOrLess: '24 og yngre',
          TwentyFiveToThirtyFour: '25-34',
          ThirtyFiveToFortyFour: '35-44',
          FortyFiveToFiftyFour: '45-54',
          FiftyFiveOrMore: '55+',
        },
      },
      WhatIsYourGoal: {
        Title: 'Hva er målene dine?',
        Subtitle: 'Dette hjelper oss med å tilpasse din Tavo.',
        ButtonNext: 'Fortsette',
        ButtonSelectAll: 'Velg alle',
        Options: {
          TrackRecipes: 'Samle oppskriftene på ett sted',
          DiscoverRecipes: 'Oppdage nye oppskrifter',
          CreateSharedGroceryLists: 'Lage delte handlelister ',
          CreateSharedMealPlans: 'Lage delte måltidsplaner',
          SaveTimeAndMoney: 'Spare tid og penger',
        },
      },
      ThankYouForTrustingUs: {
        ButtonNext: 'Fortsette',
      },
      ImportRecipesFromAnywhere: {
        Title: 'Importer oppskrifter fra {{option}}',
        Subtitle: 'Eksempel: {{option}}',
        ButtonTryNow: 'Prøv nå',
      },
      HowToImportRecipes: {
        Title: 'Eksempel: {{option}}',
        ButtonNext: 'Neste!',
        TapHint: 'Trykk på knappen',
        Instagram: {
          Step1: 'Trykk på «Del»',
          Step2: 'Trykk på «Del til...»',
          Step3: 'Trykk på «Tavo»',
          Step4: 'Lagret i din Tavo!',
          Step5: 'Oppskriften er importert!',
        },
        Tiktok: {
          Step1: 'Finn en oppskrift å lagre',
          Step2: 'Trykk på «Mer»',
          Step3: 'Trykk på «Tavo»',
          Step4: 'Lagret i din Tavo!',
          Step5: 'Oppskriften er importert!',
        },
        Google: {
          Step1: 'Så enkelt er det,',
          Step2: 'Lagret i din Tavo!',
        },
      },
      WhoDoYouShareRecipesWith: {
        Title: 'Hvem deler du oppskrifter med?',
        ButtonNext: 'Fortsette',
        Options: {
          PartnerOrSpouse: 'Partner / ektefelle',
          Friends: 'Venner',
          MyKids: 'Barna mine',
          Siblings: 'Søsken',
          Other: 'Andre',
        },
      },
      RecipesAreMeantToBeShared: {
        Title: 'Oppskrifter er til for å deles',
        Subtitle: 'Mat smaker enda bedre sammen med dem du er glad i. Begynn å dele med Tavo nå',
        SubtitleVariantB:
          'Oppskriftssamlingen din sier mye om deg. Del den med venner som lager mat.',
        ButtonShowMeHow: 'Vis meg hvordan',
      },
      HowToShareFolders: {
        Title: 'Samarbeid om mapper med venner',
        ButtonNext: 'Neste',
      },
      HowToCreateGroceryLists: {
        Title: 'Lag handlelister sammen med husstanden',
        ButtonNext: 'Neste',
      },
      HowToSeeFriendsRecipes: {
        Title: 'Se oppskriftene til vennene dine',
        ButtonNext: 'Så bra!',
      },
      YouAreInGoodCompany: {
        Title: 'Du er i godt selskap',
        Subtitle: 'Tavo er laget for å hjelpe deg å spare tid og penger på kjøkkenet',
        ButtonNext: 'Kom i gang',
      },
      TasteProfileTeaser: {
        Title: 'Jo mer du lagrer, desto bedre kjenner Tavo deg.',
        UserName: 'Alex’',
        Tavo: 'Tavo',
        TasteUmami: 'Umami',
        TasteSweet: 'Søtt',
        TasteAromatics: 'Aroma',
        TasteSpice: 'Krydder',
        TasteAcidity: 'Syre',
        TasteRichness: 'Fylde',
        ButtonNext: 'Høres bra ut',
      },
      MoneySavingwithTavo: {
        Title: 'Spar penger på hver oppskrift',
        Subtitle: 'Tavo foreslår smarte bytter for deg.',
        ButtonNext: 'Høres bra ut',
      },
      RateUs: {
        Title: 'Gi oss en vurdering',
        Subtitle: 'Tavo er laget for folk som deg',
        UsersCount: 'Tavo-fellesskapet',
        RatingOneReview: 'Skann, lim inn eller del den, så er oppskriften der når du vil lage mat.',
        RatingOneUserName: 'For deg som tar skjermbilder',
        RatingTwoReview:
          'Oppskrifter fra Instagram og TikTok pleide å forsvinne. I Tavo er de lette å finne igjen.',
        RatingTwoUserName: 'For deg som lagrer videoer',
      },
      NotificationsPermission: {
        Title: 'Ikke gå glipp av noe',
        Subtitle1: 'Tillat varsler, så kan du følge med på hva vennene dine lager.',
        CardTimestamp: '10 min siden',
        CardTitle: 'Lekker tallerken! 🍽️',
        CardSubtitle: 'Tallerkenen din ser fantastisk ut! Alex likte den nettopp.',
        Subtitle2: 'Velg «Tillat» i neste steg for å få varsler fra Tavo.',
        ButtonNext: 'Velg tillatelser',
        TitleVariantB: 'Ikke gå glipp av noe',
        Subtitle1VariantB: 'Tillat varsler, så kan du følge med på hva vennene dine lager.',
        Subtitle2VariantB: 'Velg «Tillat» i neste steg for å få varsler fra Tavo.',
        ButtonNextVariantB: 'Velg tillatelser',
      },
      CreateUsername: {
        Title: 'Lag brukernavnet ditt',
        Subtitle: 'Med brukernavn kan du legge til venner og lage delte mapper og handlelister.',
        ButtonNext: 'Fortsette',
        UsernameAlreadyTaken: 'Dette brukernavnet er ikke tilgjengelig.',
        ErrorUnknown: 'Det oppstod en feil, prøv på nytt.',
        NameInputField: {
          Title: 'Brukernavnet ditt',
          Placeholder: 'Brukernavnet ditt',
        },
        FormRules: {
          Name: {
            Required: 'Skriv inn brukernavnet ditt',
            MinLength: 'Brukernavnet må være lengre enn 5 tegn',
            MaxLength: 'Brukernavnet kan ha høyst 20 tegn',
            InvalidUsernameFormat:
              'Brukernavnet må ha minst én bokstav og kan bare inneholde bokstaver, tall, - og _',
          },
          PrivacyPolicy: {
            Required: 'Les personvernerklæringen',
          },
          TermsOfUse: {
            Required: 'Les bruksvilkårene',
          },
        },
        NameLengthCounter: 'tegn',
      },
      ReferralCode: {
        Title: 'Skriv inn vervekode (valgfritt)',
        Subtitle: 'Du kan hoppe over dette steget',
        ButtonNext: 'Fortsette',
        ButtonSkip: 'Hoppe over',
        InputField: {
          Placeholder: 'Vervekode',
          ButtonSubmit: 'Send',
        },
        Success: 'Vervekoden er brukt!',
        ReferredBy: 'Vervet av {{username}}',
        CodeApplied: 'Vervekoden din er brukt',
        Error: {
          InvalidFormat: 'Koden har ugyldig format',
          CodeNotFound: 'Fant ikke koden',
          InvalidCode: 'Ugyldig vervekode',
          AlreadyUsed: 'Du har allerede brukt en kode',
          SelfReferral: 'Du kan ikke bruke din egen kode',
          Unknown: 'Det oppstod en feil',
        },
      },
    },
  },
  WelcomeBack: {
    title: 'Velkommen tilbake!',
    subtitle: 'Logg inn igjen som',
    continueButton: 'Fortsette',
    continueWithGoogle: 'Fortsett med Google',
    emailOneTimeCode: '6-sifret kode på e-post',
    differentAccount: 'Bruk en annen konto',
  },
  WelcomeToTavo: {
    Title: 'Velkommen til Tavo',
    AddShortcut: 'Legg til Tavo-snarvei',
    ShareToTavo: 'Slik deler du til Tavo',
    ImportRecipesFrom: 'Importer oppskrifter fra:',
    Instagram: 'Instagram',
    TikTok: 'TikTok',
    Facebook: 'Facebook',
    Browser: 'Nettleser',
  },
  FTUWelcomeBanner: {
    Title: 'Lagre din neste oppskrift!',
    ActiveTitle: 'Fortsett slik!',
    Item_1_Title: 'Lagre en oppskrift',
    Item_1_ActiveTitle: 'Lagre 5 oppskrifter',
    Item_1_ActiveSubtitle: 'Lås opp smaksprofilen din',
    Item_2_Title: 'Følg en venn',
    Item_2_Subtitle: 'Se hva vennen lager',
  },
  YourKitchen: {
    Sort: {
      Recent: 'Nylig',
    },
    FolderList: {
      CreateFolder: {
        title: 'Opprett en ny mappe',
      },
      CreateNextFolder: {
        title: 'Opprett neste mappe',
      },
      subtitle: 'Hold orden',
    },
    RecipeList: {
      CreateRecipe: {
        title: 'Opprett ny oppskrift',
      },
    },
  },
  FolderPresenter: {
    AccessLost: 'Du har ikke tilgang lenger',
    FriendAccess: {
      title: 'Denne mappen er privat',
      subtitle: 'Be vennen din legge deg til som samarbeidspartner i mappen for å se innholdet.',
    },
    CollaboratorsCount: {
      oneOther: '+ 1 til',
      manyOthers: '+ {{count}} til',
    },
    Recipes: {
      title_one: '{{count}} oppskrift',
      title_other: '{{count}} oppskrifter',
      NoRecipes: 'Denne mappen har ingen oppskrifter',
    },
    ActionButtons: {
      AddRecipes: 'Legg til oppskrifter',
      Share: 'Dele',
    },
    ShareCard: {
      title: 'Del mappen med venner',
      subtitle: 'Legg til noen, så kan dere begge oppdatere mappen.',
      shareCtaTitle: 'Del mappe',
    },
    ShareModal: {
      title: 'Bestem middagen sammen.',
      subtitle:
        'Del mappen, så har du og partneren eller samboeren din de samme oppskriftene med en gang.',
      buttonText: 'Send mappelenke på SMS',
    },
    FolderInfo: {
      Edit: 'Redigere',
      Add: 'Legg til i denne mappen',
      Delete: 'Slett mappe',
      ManageCollaborators: 'Administrer samarbeidspartnere',
      Viewer: 'Leser',
      Admin: 'Administrator',
      Editor: 'Redaktør',
      LeaveThisFolder: 'Forlat denne mappen',
      Remove: 'Fjern fra mappe',
    },
    DeleteFolder: {
      title: 'Slette denne mappen?',
      primaryButtonText: 'Ja, jeg vil slette',
      secondaryButtonText: 'Kansellere',
    },
    InviteToList: {
      EmptyFriends:
        'For å samarbeide om en mappe må dere være venner. Bli venner ved å følge hverandre.',
      AllFriendsAdded: 'Alle vennene dine samarbeider allerede om denne mappen.',
    },
    AddRecipesToFolderItems: {
      title: 'Lagre din første oppskrift for å legge den i denne mappen',
      noMoreRecipesToAdd: 'Alle oppskriftene dine er lagt til, lagre din neste oppskrift',
      primaryText: 'Lagre din første oppskrift!',
      secondaryText: 'Lagre din neste oppskrift!',
      SearchPlaceholder: 'Søk etter oppskrifter...',
      YourRecipes: 'Dine oppskrifter',
      RecentSearches: 'Siste søk',
    },
    AddRecipeToFolder: {
      title: 'Legg oppskrift i mappe',
      SearchPlaceholder: 'Søk i oppskriftene dine...',
      LookingForMatches: 'Ser etter treff...',
      NoResultsFound: 'Ingen resultater',
      AddFailed: 'Kunne ikke legge til',
    },
    ShareLink: {
      message: 'Bli med i mappen min «{{folderName}}» på Tavo!',
    },
    ShareInvite: {
      title: 'Du er invitert til en mappe',
      alreadyCollaborator: 'Du er allerede en samarbeidspartner!',
      invitedBy: 'Invitert av {{inviterName}}',
      autoFriendNote: 'Når du aksepterer, blir dere også venner',
      acceptButton: 'Aksepter og bli med',
      openFolder: 'Åpne mappe',
      errorTitle: 'Feil med invitasjonen',
      dismiss: 'Avvis',
      processing: 'Behandler invitasjonen...',
      pleaseWait: 'Vent mens vi behandler invitasjonen din',
      success: 'Du har nå tilgang til denne mappen!',
      error: 'Kunne ikke akseptere invitasjonen til mappen',
      notFoundError: 'Denne invitasjonen er ugyldig eller ikke lenger tilgjengelig.',
      expiredError: 'Denne invitasjonen har utløpt.',
      alreadyProcessedError: 'Denne invitasjonen er allerede brukt.',
      selfInviteError: 'Du kan ikke akseptere din egen invitasjon.',
      resourceMissingError: 'Denne mappen finnes ikke lenger.',
      timeoutError:
        'Invitasjonen tar for lang tid å behandle. Sjekk tilkoblingen din og prøv på nytt.',
    },
  },
  EditFolder: {
    leftText: 'Kansellere',
    text: 'Rediger mappe',
    Save: 'Lagre',
    FolderName: 'Navn på mappen',
    FolderDescription: 'Legg til en beskrivelse av mappen din',
    RemoveRecipe: 'Fjern {{name}}',
  },
  HomeSearch: {
    SearchFilters: {
      Folders: 'Mapper',
      Recipes: 'Oppskrifter',
    },
    SearchResults: {
      Unavailable: 'Søk er ikke tilgjengelig',
    },
    ClearSearch: 'Tøm søket',
    EmptyView: {
      RecipesSearch: 'Kunne ikke finne noen oppskrift som passer til søket.',
      FoldersSearch: 'Kunne ikke finne noen mappe som passer til søket.',
      Folders:
        'Du har ingen mapper ennå. Trykk på plussknappen på startsiden for å legge til mapper.',
      Recipes:
        'Du har ingen oppskrifter ennå. Trykk på plussknappen på startsiden for å legge til oppskrifter.',
    },
  },
  BrowserViewer: {
    notRecipe: 'Åpne en oppskrift å importere',
    recipe: 'Lagre denne oppskriften i Tavo',
    validating: 'Ser etter en oppskrift...',
  },
  ImportNote: {
    title: 'Importer oppskrift fra tekst',
    placeholder: 'Lim inn eller skriv oppskriften du vil importere',
    import: 'Importere',
    paste: 'Lim inn',
    done: 'Ferdig',
    dialogueModal: {
      title: 'Gå tilbake?',
      body: 'Forlat uten å importere',
      primaryButtonText: 'Ja, gå tilbake',
      secondaryButtonText: 'Kansellere',
    },
    maxCharacters: 'Høyeste antall tegn er {{count}}',
    validation: {
      emptyText: {
        title: 'Skriv inn en oppskrift',
        message: 'Du må skrive inn litt tekst før du importerer.',
        buttonText: 'OK',
      },
      textTooLong: {
        title: 'Oppskriften er for lang',
        message:
          'Hold oppskriften under {{maxCharacters}} tegn. Nåværende lengde: {{currentLength}}',
        buttonText: 'OK',
      },
    },
  },
  RecipeProcessing: {
    processing: 'Behandler...',
    queued: 'Neste i køen...',
    deleteConfirmTitle: 'Slette oppskriften?',
    deleteConfirmBody: 'Behandlingen av denne oppskriften står fast. Slettingen kan ikke angres.',
    deleteConfirmPrimary: 'Slette',
    deleteConfirmSecondary: 'Kansellere',
    deleteErrorTitle: 'Slettingen mislyktes',
    deleteErrorBody: 'Noe gikk galt da oppskriften skulle slettes. Prøv på nytt.',
    deleteErrorPrimary: 'OK',
    cancelConfirmTitle: 'Avbryte importen?',
    cancelConfirmBody: 'Dette fjerner oppskriften fra importkøen.',
    cancelConfirmPrimary: 'Avbryt importen',
    cancelConfirmSecondary: 'Beholde',
  },
  AskKiroCardContainer: {
    title: 'Oppskriftsassistent',
    ScaleAndConvert: {
      title: 'Skaler og regn om',
    },
    AddToGroceryList: {
      title: 'Legg til i handleliste',
    },
  },
  GlobalLoadingFull: {
    title: 'Logger inn',
  },
  GlobalErrorModalText: {
    GeneralError: {
      title: 'Det oppstod en feil',
      primaryButtonText: 'OK',
      body: 'Prøv på nytt senere.',
    },
    FolderNotFound: {
      title: 'Fant ikke mappen',
      body: 'Mappen du leter etter, finnes ikke.',
    },
    FolderDeleted: {
      title: 'Mappen er slettet',
      body: 'Denne mappen er slettet av eieren.',
    },
    FolderLoadTimeout: {
      title: 'Kunne ikke laste inn mappen',
      body: 'Mappen tar for lang tid å laste inn. Sjekk tilkoblingen din og prøv på nytt.',
    },
    BrowserError: {
      title: 'Nettleserfeil',
      bodyWithDescription: 'Det oppstod en teknisk feil i nettleseren: {{error}}',
      loadFailed: 'Kunne ikke laste inn siden',
      serverError: 'Serverfeil ({{status}})',
    },
    BrowserContentBlocked: {
      title: 'Innholdet er blokkert',
      body: 'Dette nettstedet eller søket er blokkert fordi det kan ha upassende innhold.',
      bodyInappropriateTerms:
        'Søket eller URL-en inneholder ord som ikke er tillatt i trygg nettlesing.',
      bodyAppStoreViolation:
        'Dette nettstedet er blokkert fordi innholdet kan bryte retningslinjene for App Store.',
    },
    BrowserInvalidUrl: {
      title: 'Ugyldig URL',
      body: 'Skriv inn en gyldig nettadresse.',
    },
    BrowserPageLoadError: {
      refused:
        'Dette nettstedet kan bare åpnes i en egen fane i nettleseren. Oppskriftene kan fortsatt importeres via lenkene sine.',
      title: 'Nettleserfeil',
      body: 'Kunne ikke laste inn siden. Prøv på nytt.',
    },
  },
  ErrorMessages: {
    RecipeImport: {
      title: 'Feil ved import av oppskrift',
      failedToProcess: 'Kunne ikke behandle oppskriften',
      unusablePhotos:
        'Du kan importere opptil {{most}} bilder om gangen, som JPG-, PNG-, HEIC- eller WebP-filer på høyst {{megabytes}} MB.',
      networkError:
        'Nettverks- eller tilkoblingsfeil. Sjekk internettilkoblingen din og prøv på nytt.',
      MultipleImages: {
        title: 'Flere bilder funnet',
        message: 'Er bildene fra ulike oppskrifter, eller er de flere sider av samme oppskrift?',
        differentRecipes: 'Ulike oppskrifter',
        sameRecipe: 'Samme oppskrift',
      },
    },
    Buttons: {
      tryAgain: 'Prøv på nytt',
      cancel: 'Kansellere',
      ok: 'OK',
    },
    General: {
      title: 'Vi beklager :(',
      body: 'Noe gikk galt. Ta det med ro, teamet vårt er på saken!',
    },
  },
  CreateRecipe: {
    title: 'Opprett oppskrift',
    header: {
      Next: 'Neste',
    },
    RecipeNameCard: {
      TitleExpanded: 'Hva heter oppskriften?',
      TitleCollapsed: 'Navn',
      About: 'Om',
    },
    SaveToFolder: {
      title: 'Lagre i mappe',
      save: 'Lagre',
      newFolder: 'Ny mappe',
    },
  },
  UseRecipeFieldInfo: {
    EditRecipeName: {
      NamePlaceholder: 'Skriv navnet på oppskriften',
      AboutPlaceholder: 'Skriv en beskrivelse',
      Rules: {
        Required: 'Navn er påkrevd',
      },
    },
  },
  RecipeMediaCard: {
    title: 'Bilder',
  },
  RecipeNotesCard: {
    title: 'Notater',
    placeholder: '+ Legg til notat',
  },
  RecipeDirectionsCard: {
    title: 'Fremgangsmåte',
    addStep: '+ Legg til neste steg her',
    step: 'Steg',
    sectionPlaceholder: 'Fremgangsmåte (del)',
    directionPlaceholder: '+ Legg til steg...',
    sectionDialogueModal: {
      title: 'Slette delen?',
      body: 'Alle stegene i denne delen blir også slettet.',
      primaryButtonText: 'Ja, slett del',
      secondaryButtonText: 'Kansellere',
    },
    directionDialogueModal: {
      title: 'Slette dette steget?',
      primaryButtonText: 'Ja, slett steg',
      body: 'Dette steget blir slettet.',
    },
  },
  RecipeIngredientsCard: {
    title: 'Ingredienser',
    sectionPlaceholder: 'Ingredienser (del)',
    ingredientPlaceholder: '+ Legg til ingrediens...',
    ingredientCount_one: '{{count}} ingrediens',
    ingredientCount_other: '{{count}} ingredienser',
    rules: {
      Required: 'Minst én ingrediens er påkrevd',
    },
    dialogueModal: {
      title: 'Slette delen?',
      body: 'Alle ingrediensene i denne delen blir også slettet.',
      primaryButtonText: 'Ja, slett del',
      secondaryButtonText: 'Kansellere',
    },
  },
  Editor: {
    Edit: 'Rediger {{name}}',
    Delete: 'Slett {{name}}',
    Photo: 'Bilde {{number}}',
    PhotoOf: 'Bilde {{number}}, {{name}}',
    Play: 'Spill av video',
    Fewer: 'Færre',
    More: 'Flere',
    SaveFailed: 'Kunne ikke lagre oppskriften. Prøv på nytt.',
    PhotosFailed:
      'Ett eller flere bilder kunne ikke lastes opp. Sjekk tilkoblingen og prøv på nytt.',
  },
  RecipeDetailsCard: {
    title: 'Detaljer',
    Servings: 'Porsjoner',
    Prep: 'Forberedelse',
    Cook: 'Tilberedning',
  },
  EditNote: {
    footer: {
      DialogueModal: {
        title: 'Slette notatet?',
        primaryButtonText: 'Ja, slett',
        secondaryButtonText: 'Kansellere',
      },
    },
  },
  RecipeDescriptionInputPresenter: {
    DialogueModal: {
      title: 'Gå tilbake?',
      body: 'Forlat uten å lagre beskrivelsen',
      primaryButtonText: 'Ja, gå tilbake',
      secondaryButtonText: 'Kansellere',
    },
  },
  ScanScreen: {
    Header: 'Importer med bilder',
    title1: 'Begynn med et bilde',
    subtitle1: 'Ta opptil 3 bilder, så importerer Tavo oppskriften',
    title2: 'Det perfekte bildet',
    subtitle2: 'Bruk bilder som viser både ingrediensene og fremgangsmåten når du importerer.',
    takePhotos: 'Ta bilder (opptil 3)',
    PermissionRequired: 'Tillatelse kreves',
    PleaseAllowAccess: 'Gi tilgang til bildebiblioteket ditt for å velge bilder.',
    OpenSettings: 'Åpne Innstillinger',
    Cancel: 'Kansellere',
  },
  ScanImageUpload: {
    Header: 'Last opp et bilde',
    title1: 'Velg bilder fra biblioteket ditt',
    subtitle1: 'Velg opptil 3 bilder, så importerer Tavo oppskriften',
    title2: 'Det perfekte bildet',
    subtitle2: 'Bruk bilder som viser både ingrediensene og fremgangsmåten når du importerer.',
    title3: 'Lyst og tydelig',
    subtitle3: 'Sørg for at bildet har godt, jevnt lys, så detaljene er lette å se.',
    subtitle4: 'Ikke vis denne meldingen igjen',
    selectFromGallery: 'Velg fra galleriet (opptil 3)',
  },
  ScanPending: {
    textroations: {
      ScanningRecipe: 'Skanner oppskriften',
      FindingAttributes: 'Finner egenskaper',
      FormattingRecipe: 'Formaterer oppskriften',
      GeneratingDirections: 'Skriver fremgangsmåten',
      FindingNotes: 'Finner notater',
      Gatheringnecessaryequipment: 'Samler nødvendig utstyr',
      Finalizing: 'Gjør ferdig',
    },
  },
  RecipeInfo: {
    Share: 'Dele',
    Recipe: 'Oppskrift •',
    DeleteRecipe: 'Slett oppskrift',
    RemoveRecipeFromFolder: 'Fjern oppskriften fra denne mappen',
    DialogueModal: {
      title: 'Fjerne oppskriften fra',
      remove: 'fjerne',
      delete: 'slette',
      body1: ' blir også ',
      body2: ' for alle du har delt denne mappen med.',
      primaryButtonText: 'Ja, jeg vil',
      secondaryButtonText: 'Kansellere',
      removed: 'fjernet',
      deleted: 'slettet',
      titleRemove: 'Fjerne oppskriften fra «{{name}}»?',
      titleDelete: 'Slette «{{name}}»?',
    },
  },
  RecipeActionsMenu: {
    Deleting: 'Sletter oppskriften...',
    AddToFolder: 'Legg i mappe',
    Edit: 'Redigere',
    Share: 'Dele',
    DeleteRecipe: 'Slett oppskrift',
    DialogueModal: {
      title: 'Slette «{{recipeName}}»?',
      body1: '«{{recipeName}}» blir slettet permanent. Dette kan ikke angres.',
      primaryButtonText: 'Ja, jeg vil slette',
      secondaryButtonText: 'Kansellere',
    },
  },
  FolderActionsMenu: {
    Title: 'Mappehandlinger',
    ViewersCannotInvite: 'Lesere kan ikke invitere',
    Deleting: 'Sletter mappen...',
    Share: 'Dele',
    Edit: 'Redigere',
    DeleteFolder: 'Slett mappe',
    DeleteFolderModal: {
      title: 'Slette denne mappen?',
      body: 'blir slettet permanent. Dette kan ikke angres.',
      primaryButtonText: 'Ja, slett',
      secondaryButtonText: 'Kansellere',
    },
  },
  CreatorActionsMenu: {
    Title: 'Skaperhandlinger',
    ViewProfile: 'Vis profil',
    Share: 'Dele',
  },
  FolderListItem: {
    Recipes_one: 'lagret',
    Recipes_other: 'lagret',
    NoRecipes: 'Ingen lagrede oppskrifter',
  },
  GeneralErrorModal: {
    title: 'Feil',
    body: 'Prøv på nytt senere',
    primaryButtonText: 'OK',
  },
  AuthScreens: {
    OrSocial: 'eller',
    InputFields: {
      Email: 'E-post',
      Password: 'Passord',
    },
    SignUp: {
      Title: 'Opprett en konto',
      SocialButtons: {
        Google: 'Fortsett med Google',
        Apple: 'Fortsett med Apple',
      },
      SignUpButton: 'Registrer deg',
      PasswordRequirements: 'Passordet må ha minst 8 tegn. Vi anbefaler minst 1 spesialtegn.',
      FormRules: {
        Email: {
          Required: 'E-post er påkrevd',
          Error: 'Skriv inn en gyldig e-postadresse.',
        },
        Password: {
          Required: 'Passord er påkrevd',
          Error: 'Passordet må ha minst 8 tegn.',
        },
      },
      SignUpError: {
        Unknown: 'Noe gikk galt, prøv på nytt senere',
        AccountAlreadyExistsError: 'Denne e-postadressen er allerede knyttet til en konto.',
      },
    },
    Login: {
      Title: 'Logg inn',
      ForgotPasswordButton: 'Glemt passordet?',
      LogInButton: 'Logg inn',
      SocialButtons: {
        Google: 'Fortsett med Google',
        Apple: 'Fortsett med Apple',
      },
      FormRules: {
        Email: {
          Required: 'E-post er påkrevd',
          Error: 'Skriv inn en gyldig e-postadresse.',
        },
        Password: {
          Required: 'Passord er påkrevd',
          Error: 'Passord er påkrevd',
        },
      },
      LoginError: {
        UserNotFound: 'Feil e-post eller passord',
        Unknown: 'Noe gikk galt, prøv på nytt senere',
      },
    },
    ForgotPassword: {
      FormRules: {
        Email: {
          Required: 'E-post er påkrevd',
          Error: 'Skriv inn en gyldig e-postadresse.',
        },
      },
      Description:
        'Skriv inn e-postadressen du logger inn med, så sender vi deg en e-post for å tilbakestille passordet.',
      SendLinkButton: 'Send lenken',
      Title: 'Glemt passord',
      DialogueModal: {
        Title: 'Sjekk innboksen din',
        Body: 'Hvis det finnes en konto med denne adressen, har vi sendt en e-post for å tilbakestille passordet. Sjekk innboksen din.',
        PrimaryButtonText: 'OK',
      },
      Error: {
        Unknown: 'Noe gikk galt, prøv på nytt senere',
      },
    },
  },
  GlobalErrorModal: {
    ShareLinkError: {
      title: 'Feil ved deling av lenke',
      body: 'Vi beklager bryet, prøv på nytt senere',
      primaryButtonText: 'OK, forstått!',
    },
    RecipeProcessingError: {
      title: 'Feil ved behandling av oppskrift',
      body: 'Vi beklager bryet. Slapp av, vi ordner det, og du får beskjed når oppskriften er behandlet',
      primaryButtonText: 'OK, forstått!',
    },
    BrowserError: {
      title: 'Feil ved behandling i nettleseren',
      body: 'Vi beklager bryet. Slapp av, vi ordner det, og du får beskjed når oppskriften er behandlet',
      primaryButtonText: 'OK, forstått!',
    },
    RecipeScanningError: {
      title: 'Feil ved skanning av oppskrift',
      body: 'Vi beklager bryet. Slapp av, vi ordner det, og du får beskjed når oppskriften er skannet',
      primaryButtonText: 'OK, forstått!',
    },
    GenericError: {
      title: 'Noe gikk galt',
      body: 'Prøv på nytt.',
    },
  },
  RecipePreviewScreen: {
    MenuOptions: {
      SaveToKitchen: 'Lagre denne oppskriften',
      EditRecipe: 'Rediger oppskrift',
      DeleteRecipe: 'Slett oppskrift',
      AddToFolder: 'Legg i mappe',
      ExportAsPDF: 'Eksporter som PDF',
      ReportAnIssue: 'Rapporter et problem',
    },
    Timer: {
      Prep: 'Forb.',
      Cook: 'Tilberedning',
      AlreadyRunning: 'Et tidsur går allerede',
      Replace: 'Erstatte',
    },
    LeaveCooking: {
      title: 'Vil du forlate oppskriften?',
      body: 'Tidsuret og avkryssingene går tapt.',
    },
    ActionButtons: {
      Servings_one: '{{count}} porsjon',
      Servings_other: '{{count}} porsjoner',
      Share: 'Dele',
    },
    Translation: {
      Translating: 'Oversetter oppskriften...',
      ErrorTitle: 'Oversettelsen mislyktes',
      ErrorMessage: 'Kunne ikke oversette oppskriften. Prøv på nytt.',
    },
    MultiTabButton: {
      Ingredients: 'Ingredienser',
      Directions: 'Fremgangsmåte',
    },
    NotesCard: {
      title: 'Notater',
    },
    NutritionFactsCard: {
      title: 'Ernæring • Én porsjon',
      calories: 'Kalorier',
      dailyValue: 'av dagsbehovet',
      protein: 'Protein',
      carbs: 'Karbo.',
      fat: 'Fett',
      perServing: 'Per porsjon',
      dayCal: 'Kosthold på {{calorieGoal}} kcal/dag',
      Macronutrients: {
        title: 'Makronæringsstoffer',
        Carbohydrates: 'Karbohydrater',
        Protein: 'Protein',
        Fiber: 'Fiber',
        'Saturated Fat': 'Mettet fett',
        'Trans Fat': 'Transfett',
        Fat: 'Fett',
        Sugar: 'Sukker',
        Cholesterol: 'Kolesterol',
        Sodium: 'Natrium',
      },
      Vitamins_and_Minerals: {
        title: 'Vitaminer og mineraler',
        Minerals: {
          Calcium: 'Kalsium',
          Iron: 'Jern',
          Phosphorus: 'Fosfor',
          Potassium: 'Kalium',
          Zinc: 'Sink',
          Copper: 'Kobber',
          Manganese: 'Mangan',
          Selenium: 'Selen',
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
          Folate: 'Folat',
        },
      },
      Other_Nutrients: {
        title: 'Andre næringsstoffer',
      },
    },
    DialogueModal: {
      title: 'Slette oppskriften?',
      body: 'Alle som har lagret den, mister den også.',
      primaryButtonText: 'Ja, slett oppskriften',
      secondaryButtonText: 'Kansellere',
    },
    PlatesEducation: {
      NewFeatureBadge: 'Ny funksjon',
      Title: 'Vis hvordan din ble',
      Subtitle: 'Legg til ditt eget bilde på en oppskrift du har laget',
      CtaUpload: 'Last opp din første tallerken',
    },
    ReduceRecipeCostEducation: {
      Title: 'Senk kostnaden',
      Subtitle: 'Få en billigere versjon av enhver oppskrift.',
      CtaTryItNow: 'Prøv nå',
    },
    LoadingNutrition: 'Laster inn ernæring...',
    ErrorModals: {
      RecipeNotFound: {
        Title: 'Fant ikke oppskriften',
        Message: 'Vi kunne ikke finne denne oppskriften.',
      },
    },
    ForkedRecipe: {
      Title: 'Redigert av deg',
    },
  },
  RecipePreviewScreenAddRecipeToGroceryList: {
    HeaderTitle: 'Legg oppskrift til i handleliste',
    Subtitle: 'Legg til i handleliste',
    AddButton_one: 'Legg til {{count}}',
    AddButton_other: 'Legg til {{count}}',
    DialogueModal: {
      Title: 'Oppskriften er allerede lagt til',
      Body: '{{recipeName}} er allerede i denne handlelisten. Vil du erstatte ingrediensene som er der?',
      PrimaryButtonText: 'Erstatte',
      SecondaryButtonText: 'Kansellere',
    },
  },
  RecipePreview: {
    Ingredients: 'Ingredienser',
    Directions: 'Fremgangsmåte',
    Notes: 'Notater',
    NoIngredients: 'Fant ingen ingredienser i dette innlegget',
    NoIngredientsSubtext: 'Skaperen har ikke skrevet opp ingrediensene',
    NoDirections: 'Fant ingen fremgangsmåte i dette innlegget',
    NoDirectionsSubtext: 'Skaperen har ikke skrevet opp fremgangsmåten',
    NoIngredientsYet: 'Ingen ingredienser ennå',
    NoDirectionsYet: 'Ingen fremgangsmåte ennå',
    DmcaUnavailable: 'Oppskriften er ikke tilgjengelig',
    DmcaUnavailableSubtext: 'Skaperen har fjernet den.',
    ReportMissingInfo: 'Rapporter manglende informasjon',
    ImportOutcome: {
      SeeWhyLink: 'Hvorfor dette skjedde',
      EducationCta: 'Se hvordan du deler riktig',
      Platform: {
        Instagram: 'Instagram',
        TikTok: 'TikTok',
        YouTube: 'YouTube',
        Pinterest: 'Pinterest',
        Facebook: 'Facebook',
        Web: 'nettstedet',
        Photo: 'bildet',
        Text: 'teksten',
        Source: 'kilden',
      },
      AccessBlocked: {
        GeneralTitle: 'Vi har ikke tilgang til dette innlegget på {{platform}}',
        GeneralSubtext:
          'Dette innlegget er privat eller krever innlogging. Tavo kan bare importere offentlig innhold som {{platform}} lar oss lese.',
        IngredientsTitle: 'Ingredienser ikke tilgjengelige',
        IngredientsSubtext:
          'Dette innlegget på {{platform}} er privat, begrenset eller krever innlogging.',
        DirectionsTitle: 'Fremgangsmåte ikke tilgjengelig',
        DirectionsSubtext:
          'Dette innlegget på {{platform}} er privat, begrenset eller krever innlogging.',
      },
      ContentGone: {
        GeneralTitle: 'Dette innlegget på {{platform}} er ikke lenger tilgjengelig',
        GeneralSubtext: 'Skaperen kan ha slettet det, fjernet det eller gjort det privat.',
        IngredientsTitle: 'Ingredienser ikke tilgjengelige',
        IngredientsSubtext:
          'Det opprinnelige innlegget på {{platform}} er ikke lenger tilgjengelig.',
        DirectionsTitle: 'Fremgangsmåte ikke tilgjengelig',
        DirectionsSubtext:
          'Det opprinnelige innlegget på {{platform}} er ikke lenger tilgjengelig.',
      },
      UnsupportedFormat: {
        GeneralTitle: 'Dette lenkeformatet støttes ikke',
        GeneralSubtext:
          'Bruk den permanente URL-en til innlegget (ikke en midlertidig eller utløpt delingslenke).',
      },
      NotARecipePhoto: {
        GeneralTitle: 'Dette ser ikke ut som et bilde av en oppskrift',
        GeneralSubtext:
          'Prøv et tydelig bilde eller skjermbilde der både ingredienser og steg er synlige.',
        SectionTitle: 'Dette ser ikke ut som et bilde av en oppskrift',
        SectionSubtext: 'Prøv et tydeligere bilde med alle ingrediensene og hele fremgangsmåten.',
      },
      NotRecipeText: {
        GeneralTitle: 'Denne teksten ser ikke ut som en hel oppskrift',
        GeneralSubtext: 'Lim inn ingredienser med mengder og fremgangsmåten steg for steg.',
        SectionTitle: 'Denne teksten ser ikke ut som en hel oppskrift',
        SectionSubtext: 'Ta med mengdene av ingrediensene og tydelige steg.',
      },
      LinkDidNotWork: {
        GeneralTitle: 'Vi kunne ikke åpne denne lenken fra {{platform}}',
        GeneralSubtext:
          'Del fra {{platform}} til Tavo på nytt, eller kopier hele URL-en til innlegget igjen.',
      },
      TransientRetry: {
        GeneralTitle: 'Tilkoblingsproblem med {{platform}}',
        GeneralSubtext: 'Det går som regel over. Prøv på nytt om noen minutter.',
      },
      SomethingWentWrong: {
        GeneralTitle: 'Vi kunne ikke fullføre denne importen',
        GeneralSubtext:
          'Prøv på nytt. Hvis det fortsetter, kan du rapportere det, så undersøker vi saken.',
      },
      NoRecipeDetected: {
        Social: {
          GeneralTitle: 'Vi kunne ikke finne en hel oppskrift i dette innlegget på {{platform}}',
          GeneralSubtext:
            'Vi sjekket bildeteksten og tilgjengelige data, men fant ikke nok ingredienser og steg.',
          IngredientsTitle: 'Fant ingen ingredienser i dette innlegget på {{platform}}',
          IngredientsSubtext:
            'Oppskriften er kanskje bare i videoen, i kommentarene eller bak en ekstern lenke.',
          DirectionsTitle: 'Fant ingen fremgangsmåte i dette innlegget på {{platform}}',
          DirectionsSubtext:
            'Fremgangsmåten er kanskje bare i videoen, i kommentarene eller bak en ekstern lenke.',
        },
        Blog: {
          GeneralTitle: 'Vi kunne ikke finne noen oppskrift på denne siden',
          GeneralSubtext: 'Siden ble lastet inn, men den ser ikke ut som en oppskriftsside.',
          IngredientsTitle: 'Fant ingen ingredienser på denne siden',
          IngredientsSubtext:
            'Prøv den direkte URL-en til oppskriften i stedet for en startside, kategori eller side med søkeresultater.',
          DirectionsTitle: 'Fant ingen fremgangsmåte på denne siden',
          DirectionsSubtext:
            'Prøv den direkte URL-en til oppskriften i stedet for en startside, kategori eller side med søkeresultater.',
        },
        Image: {
          GeneralTitle: 'Vi kunne ikke lese en oppskrift fra dette bildet',
          GeneralSubtext: 'Sørg for at bildet er skarpt, og at hele oppskriften er synlig.',
          IngredientsTitle: 'Fant ingen ingredienser i dette bildet',
          IngredientsSubtext: 'Prøv et tydeligere bilde med hele ingredienslisten.',
          DirectionsTitle: 'Fant ingen fremgangsmåte i dette bildet',
          DirectionsSubtext: 'Prøv et tydeligere bilde med alle stegene.',
        },
        Note: {
          GeneralTitle: 'Vi kunne ikke finne en hel oppskrift i denne teksten',
          GeneralSubtext: 'Legg til mengder og fremgangsmåten steg for steg for best resultat.',
          IngredientsTitle: 'Fant ingen ingredienser i denne teksten',
          IngredientsSubtext: 'Legg til ingredienser med mengder (for eksempel: 2 dl mel).',
          DirectionsTitle: 'Fant ingen fremgangsmåte i denne teksten',
          DirectionsSubtext: 'Legg til tydelige instruksjoner steg for steg.',
        },
      },
      SeeWhy: {
        Title: 'Om importen',
        Headline: 'Dette skjedde på {{platform}}',
        ReasonsTitle: 'Hvorfor det kanskje ikke virket',
        NextStepsTitle: 'Prøv dette nå',
        AccessBlocked: {
          Bullet1: 'Dette innlegget er privat, begrenset eller krever innlogging på {{platform}}.',
          Bullet2: 'Be om en offentlig lenke til innlegget eller URL-en til oppskriften.',
          Bullet3: 'Eller lim inn ingredienser og steg selv.',
        },
        ContentGone: {
          Bullet1:
            'Dette innlegget på {{platform}} kan ha blitt fjernet, slettet eller gjort privat.',
          Bullet2: 'Åpne den opprinnelige lenken i {{platform}} for å se om den fortsatt finnes.',
        },
        UnsupportedFormat: {
          Bullet1: 'Denne typen lenke kan ikke importeres.',
          Bullet2: 'Del URL-en til et permanent innlegg, en reel, en video eller en oppskrift.',
        },
        NotARecipePhoto: {
          Bullet1: 'Vi kunne ikke finne oppskriftstekst i dette bildet.',
          Bullet2: 'Ta bildet på nytt, slik at ingredienser og steg er tydelige og helt synlige.',
        },
        NoRecipeDetected: {
          Social: {
            Bullet1: 'Vi kunne ikke finne nok oppskriftstekst i dette innlegget.',
            Bullet2:
              'Hele oppskrifter ligger ofte i kommentarer, bak lenken i biografien eller på nettsteder.',
            Bullet3: 'Prøv å importere den lenken, eller lim inn teksten fra oppskriften.',
          },
          Blog: {
            Bullet1:
              'Denne lenken ser ikke ut til å gå til en oppskrift (men til en startside, kategoriside eller lignende).',
            Bullet2: 'Bruk den direkte URL-en til oppskriften med ingredienser og instruksjoner.',
          },
          Image: {
            Bullet1:
              'Teksten i bildet var ikke tydelig nok til at vi kunne lese oppskriften sikkert.',
            Bullet2: 'Bruk et bilde med høyere oppløsning og alle ingredienser og steg.',
          },
          Note: {
            Bullet1: 'Vi kunne ikke finne både ingredienser og fremgangsmåte i denne teksten.',
            Bullet2: 'Lim inn en hel oppskrift med mengder og steg i riktig rekkefølge.',
          },
        },
        NotRecipeText: {
          Bullet1: 'Vi fant tekst, men den var ikke bygd opp som en hel oppskrift.',
          Bullet2: 'Ta med mengder og steg, og prøv på nytt.',
        },
        LinkDidNotWork: {
          Bullet1: 'Denne lenken fra {{platform}} kan være ufullstendig eller utløpt.',
          Bullet2: 'Åpne innlegget i {{platform}} og del det til Tavo på nytt.',
        },
        TransientRetry: {
          Bullet1: '{{platform}} begrenser kanskje antall forespørsler akkurat nå.',
          Bullet2: 'Vent litt, og prøv samme lenke på nytt.',
        },
        TryNext: {
          Instagram: {
            Bullet1: 'Del URL-en til et offentlig innlegg (ikke privat innhold).',
            Bullet2: 'Sørg for at oppskriften er i bildeteksten eller den øverste kommentaren.',
            Bullet3: 'Ligger oppskriften bak lenken i biografien, importerer du den siden direkte.',
          },
          TikTok: {
            Bullet1: 'Del URL-en til en offentlig TikTok-video.',
            Bullet2: 'Oppskriften må være i bildeteksten eller kommentarene.',
            Bullet3: 'Lenker skaperen til en oppskriftsside, importerer du den lenken direkte.',
          },
          YouTube: {
            Bullet1: 'Del URL-en til den offentlige videoen.',
            Bullet2: 'Bruk videoer der beskrivelsen har ingredienser og steg.',
            Bullet3: 'Ligger oppskriften bak en lenke i beskrivelsen, importerer du den siden.',
          },
          Pinterest: {
            Bullet1: 'Åpne pinnen og del den direkte URL-en.',
            Bullet2: 'Bruk pins med oppskriftstekst eller en lenke til oppskriften.',
            Bullet3: 'Lenker pinnen til en oppskriftsside, importerer du den siden direkte.',
          },
          Facebook: {
            Bullet1: 'Del en lenke til et offentlig innlegg.',
            Bullet2: 'Bruk innlegg med oppskriften i bildeteksten eller kommentarene.',
            Bullet3: 'Finnes det en ekstern lenke til oppskriften, importerer du den siden.',
          },
          Web: {
            Bullet1:
              'Bruk den nøyaktige URL-en til oppskriftssiden (ikke startside eller kategori).',
            Bullet2: 'Sørg for at ingredienser og fremgangsmåte er synlige på siden.',
            Bullet3: 'Unngå om mulig sider med betalingsmur eller sperre.',
          },
          Default: {
            Bullet1: 'Bruk en direkte, offentlig lenke til oppskriften.',
            Bullet2: 'Velg helst kilder med tydelige ingredienser og tydelig fremgangsmåte.',
          },
        },
      },
    },
    NutritionPanel: {
      title: 'Ernæring',
      calories: 'Kalorier',
      dailyValue: 'Dagsbehov',
      protein: 'Protein',
      carbs: 'Karbo.',
      fat: 'Fett',
      perServing: 'Per porsjon',
      dayCal: 'Kosthold på {{calorieGoal}} kcal/dag',
    },
  },
  Reviews: {
    Title: 'Anmeldelser',
    AnonymousUser: 'Anonym',
    YouBadge: 'Deg',
    ExampleBadge: 'Eksempel',
    ReviewRecipe: 'Anmeld oppskriften',
    AddFirst: 'Vær først',
    StarsOf: '{{rating}} av 5 stjerner',
    LikeOf: 'Lik anmeldelsen fra {{name}}',
    MoreOf: 'Mer om anmeldelsen fra {{name}}',
    PhotoOf: 'Bilde i anmeldelsen fra {{name}}',
    EditYourReview: 'Rediger anmeldelsen din',
    ShowMore: 'Vis flere anmeldelser',
    LoadMoreError: 'Kunne ikke laste inn flere anmeldelser. Trykk for å prøve på nytt.',
    RatingsLabel_one: '{{count}} vurdering',
    RatingsLabel_other: '{{count}} vurderinger',
    ReviewsLabel_one: '{{count}} anmeldelse',
    ReviewsLabel_other: '{{count}} anmeldelser',
    DeleteError: 'Noe gikk galt. Prøv på nytt.',
    Cancel: 'Kansellere',
    Report: {
      Title: 'Rapportere denne anmeldelsen?',
      Subtitle: 'Hjelp oss å forstå problemet',
      Confirm: 'Rapportere',
      DetailPlaceholder: 'Flere detaljer (valgfritt)',
      SuccessTitle: 'Rapporten er sendt',
      SuccessBody: 'Takk for at du sa fra. Teamet vårt ser på det.',
      Reasons: {
        inappropriate: 'Upassende',
        spam: 'Søppelpost',
        off_topic: 'Utenfor temaet',
        harassment: 'Trakassering',
        misinformation: 'Feilinformasjon',
        other: 'Annet',
      },
    },
    Actions: {
      Edit: 'Redigere',
      Delete: 'Slette',
      Report: 'Rapportere',
      SendFriendRequest: 'Send venneforespørsel',
    },
    RatingStep: {
      Title: 'Hvordan var oppskriften?',
      Subtitle: 'Del opplevelsen din med fellesskapet',
    },
    PhotoStep: {
      RemovePhoto: 'Fjern bildet',
      Title: 'Legg til et bilde',
      Subtitle: 'Vis fellesskapet hvordan retten din så ut. (Valgfritt, men vi vil gjerne se!)',
      AddPhoto: 'Legg til et bilde',
      TakePhoto: 'Ta et bilde',
      Preview: 'Forhåndsvisning',
    },
    TextStep: {
      Title: 'Skriv en anmeldelse',
      Subtitle: 'Del nyttige detaljer med fellesskapet',
      Placeholder: 'Hva ville du endret? Bytter, tips, justeringer...',
    },
    Confirmation: {
      Title: 'Takk for at du deler',
      Subtitle: 'Anmeldelser som din hjelper andre med å lage retten hver dag. Fortsett slik!',
    },
    WriteReview: {
      Back: 'Tilbake',
      Next: 'Neste',
      Done: 'Ferdig',
      ExitTitleEdit: 'Forkaste endringene?',
      DiscardChanges: 'Forkast endringer',
      KeepEditing: 'Fortsett å redigere',
      ExitTitleNew: 'Forkaste anmeldelsen?',
      DiscardReview: 'Ja, forkast',
      KeepWriting: 'Fortsett å skrive',
      ProfanityTitle: 'Anmeldelsen ble ikke sendt',
      ProfanityError: 'Anmeldelsen din inneholder upassende språk. Endre den før du sender.',
      ErrorTitle: 'Kunne ikke sende anmeldelsen',
      ErrorBody: 'Noe gikk galt. Prøv på nytt.',
      PhotoNotAdded: 'Anmeldelsen din er lagret, men bildet kunne ikke legges til.',
      ReplacePlateTitle: 'Erstatte tallerkenen som er der?',
      ReplacePlateBody:
        'Tallerkenen du har til denne oppskriften, blir erstattet med bildet fra anmeldelsen.',
      ReplacePlateConfirm: 'Ja, erstatt',
      ReplacePlateCancel: 'Kansellere',
    },
    YourReviews: {
      ViewRecipe: 'Vis oppskrift',
      EmptyFirstTitle: 'Anmeld din første oppskrift!',
      EmptyTasteLine: 'Anmeldelsene dine lærer Tavo smaken din',
      EmptyCta: 'Anmelde',
      EmptyTitle: 'Ingen anmeldelser ennå',
      FriendsOnly: 'Anmeldelser er bare synlige for venner.',
      EmptySubtitle: 'Når du vurderer og anmelder oppskrifter, finner du dem igjen her.',
      DeleteTitle: 'Slette anmeldelsen?',
      DeleteError: 'Kunne ikke slette anmeldelsen. Prøv på nytt.',
      ConfirmDelete: 'Slette',
      CancelDelete: 'Kansellere',
    },
    ShareCTA: {
      Title: 'Oppskriften er anmeldt!',
      ShareButton: 'Del denne oppskriften',
      MaybeLater: 'Kanskje senere',
      ShareMessage: 'Jeg har nettopp anmeldt {{recipeName}} på Tavo! «{{reviewText}}»',
      ReviewCount: '{{ordinalCount}}',
      ShareMessageRatingOnly:
        'Jeg har nettopp gitt {{recipeName}} {{stars}} av 5 stjerner på Tavo!',
    },
    ShowMoreText: 'Vis mer',
  },
  ReportAnIssue: {
    Header: 'Rapporter et problem',
    title: 'Rapporter et problem med denne importen',
    subtitle: 'Fortell oss hva som gikk galt med importen, så kan vi rette det!',
    AddDetails: 'Legg til detaljer',
    subtitle2: 'Skriv detaljer her',
    NoIngredientsPresetDetails: 'Ingrediensene vises ikke',
    NoDirectionsPresetDetails: 'Fremgangsmåten vises ikke',
    IssueAbout: 'Hva gjelder problemet?',
    subtitle3: 'Velg årsak',
    Cancel: 'Kansellere',
    IssueOptions: {
      Option1: 'Problem med ingredienser',
      Option2: 'Problem med fremgangsmåte',
      Option3: 'Begge deler',
      Option4: 'Annet',
    },
    CharacterLimit: 'tegn',
    Submit: 'Sende',
    DialogueModal: {
      title: 'Takk for rapporten!',
      body: 'Tilbakemeldingen din hjelper oss å gjøre Tavo bedre. Vi er på saken!',
      primaryButtonText: 'OK',
    },
  },
  Social: {
    FriendsSection: {
      Title: 'Venner',
      AddFriendButton: 'Legg til en venn',
    },
    FriendsPlates: {
      EmptyTitle: 'Se hva vennene dine lager',
      NoPlatesTitle: 'Ingen tallerkener fra venner ennå',
      AddFriendsCta: 'Finn venner',
      SectionTitle: 'Venners tallerkener',
    },
    TrendingPlates: {
      SectionTitle: 'Populære tallerkener',
    },
    CreatorsSection: {
      Title: 'Skapere',
    },
  },
  Creator: {
    Main: {
      title: 'Skapere',
      Explore: 'Utforske',
      Following: {
        title: 'Følger du',
        Following: 'Følger du',
        Empty: 'Skaperne du følger, vises her',
      },
      Search: {
        Empty: 'Søk etter en skaper ved å skrive brukernavnet',
        Error: 'Noe gikk galt, prøv på nytt senere',
        title: 'Søk etter skapere',
      },
    },
    Profile: {
      follow: 'Følge',
      following: 'Følger',
      editProfile: 'Rediger profil',
    },
    Settings: {
      title: 'Innstillinger for skaperprofil',
      CreatorAccount: {
        title: 'Skaperkonto',
        ShareProfile: {
          title: 'Del profil',
          ShareProfile: 'Del profil',
          CopyLink: 'Kopier lenke',
        },
        ManageFolders: {
          title: 'Administrer mapper',
        },
        ManageRecipes: 'Administrer oppskrifter',
        Earnings: {
          title: 'Dine inntekter',
          AddPayoutMethod: {
            title: 'Legg til en utbetalingsmåte',
            body: 'For å få betalt må du fortelle oss hvor vi skal sende pengene dine.',
            Close: 'Lukke',
            SetUpPayouts: 'Sett opp utbetalinger',
          },
          TotalEstimatedRewards: {
            title: 'Anslått belønning til nå',
            ViewBalance: 'Vis saldo',
          },
          OverView: {
            title: 'Oversikt',
            Last30days: 'Siste 30 dager',
            EstimatedRewards: 'Anslått belønning',
            TotalSubscriptions: 'Abonnementer totalt',
          },
        },
        PaymentsAndPayouts: 'Betalinger og utbetalinger',
      },
    },
    Search: {
      NoRecipesSearch: 'Kunne ikke finne noen oppskrift som passer til søket.',
      NoFoldersSearch: 'Kunne ikke finne noen mappe som passer til søket.',
      NoRecipesDatabase: 'Denne skaperen har ingen oppskrifter ennå',
      NoFoldersDatabase: 'Denne skaperen har ingen mapper ennå',
    },
    Errors: {
      CreatorNotFound: {
        Message: 'Fant ikke skaperen',
        ButtonText: 'Gå tilbake',
      },
    },
  },
  ExportMarkdownBottomSheet: {
    SelectSectionsToInclude: 'Velg deler som skal være med',
    Preview: 'Forhåndsvisning',
    Copy: 'Kopiere',
    Copied: 'Kopiert!',
    MarkdownOptions: {
      RecipeName: 'Navn på oppskriften',
      Description: 'Beskrivelse',
      Times: 'Tider (forberedelse, tilberedning, totalt)',
      Servings: 'Porsjoner',
      Ingredients: 'Ingredienser',
      Directions: 'Fremgangsmåte',
      Notes: 'Notater',
      Nutrition: 'Næringsinnhold',
    },
    Exporting: 'Eksporterer...',
    Export: 'Eksportere',
    ShareRecipeAsPDF: 'Del {{recipeName}} som PDF',
    ExportError: 'Feil ved eksport av oppskrift',
  },
  RecipeMarkdownFormatter: {
    RecipeName: 'Navn på oppskriften',
    Description: 'Beskrivelse',
    Times: {
      Prep: 'Forberedelse',
      Cook: 'Tilberedning',
      Total: 'Totalt',
    },
    Servings: 'Porsjoner',
    Ingredients: 'Ingredienser',
    Directions: 'Fremgangsmåte',
    Notes: 'Notater',
    Nutrition: 'Næringsinnhold',
    TotalCalories: 'Kalorier totalt',
    Fat: 'Fett',
    Carbohydrates: 'Karbohydrater',
    Protein: 'Protein',
  },
  CreatorKitchen: {
    Header: {
      Title: {
        Recipes: 'Administrer oppskrifter',
        Folders: 'Administrer mapper',
        Default: 'Administrer kjøkken',
      },
      Filter: {
        All: {
          Recipes: 'Alle oppskrifter',
          Folders: 'Alle mapper',
        },
        Private: 'Privat • Bare deg',
        PublicFree: 'Offentlig • Gratis',
        Default: 'Filtre',
      },
    },
    CreateNew: {
      Recipe: 'Opprett ny oppskrift',
      Folder: 'Opprett ny mappe',
      Default: 'Opprett ny',
    },
    SearchFieldHint: {
      Recipes: 'Søk i oppskriftene dine...',
      Folders: 'Søk i mappene dine...',
      Default: 'Søk...',
    },
    SyncRecipes: 'Synkroniser oppskrifter',
  },
  SentryDefaultFallback: {
    title: 'Oi! Noe gikk galt',
    subtitle: 'Vi har problemer med å laste inn dette akkurat nå. Prøv på nytt om et øyeblikk.',
    reportIssue: 'Rapporter problem',
    backToHome: 'Tilbake til startsiden',
  },
  UserProfile: {
    Friends: 'Venner',
    Recipes: 'Oppskrifter',
    Folders: 'Mapper',
    EmptyState: {
      title: 'Ingen oppskrifter eller mapper å se ennå.',
    },
    DialogueModal: {
      title: 'Slutte å følge?',
      primaryButtonText: 'Ja, slutt å følge',
      secondaryButtonText: 'Kansellere',
    },
    Privacy: {
      Private: 'Denne kontoen er privat',
      Follow: 'Bli venner for å se mapper og oppskrifter.',
    },
    FollowingLabel: 'Følger',
    Follow: 'Følge',
    FoldersScreen: {
      Title: 'Mapper fra {{name}}',
      Empty: 'Ingen mapper ennå.',
    },
  },
  UserPlates: {
    Title: 'Tallerkener fra {{name}}',
  },
  Favorites: {
    Title: 'Favoritter',
    Edit: 'Redigere',
    Done: 'Ferdig',
  },
  ChooseFavoritePlate: {
    Title: 'Velg en tallerken som favoritt',
    EligibilityNote: 'Bare tallerkener som er koblet til en oppskrift, kan bli favoritter',
    EmptyTitle: 'Ingen tallerkener å vise ennå',
    EmptySubtitle: 'Gå til en oppskrift → legg til et tallerkenbilde → kom tilbake hit',
    MakePublicTitle: 'Gjøre tallerkenen offentlig?',
    MakePublicBody: 'Favoritter må være offentlige, og denne tallerkenen er privat nå.',
    MakePublicConfirm: 'Ja, gjør offentlig',
    MakePublicCancel: 'Kansellere',
  },
  AddPlateModal: {
    AddPlate: 'Legg til tallerken',
    Adding: 'Legger til...',
    SavePlate: 'Lagre',
    Saving: 'Lagrer...',
    VisibilityPublic: 'Offentlig',
    VisibilityPrivate: 'Privat',
    LinkRecipe: 'Koble til en oppskrift',
    RecipeLinked: 'Oppskrift koblet til',
  },
  LinkRecipeToPlate: {
    Title: 'Koble en oppskrift til tallerkenen din',
  },
  PlateActionsMenu: {
    Edit: 'Redigere',
    ReplacePhoto: 'Bytt bilde',
    Delete: 'Slette',
    ReplacePhotoModal: {
      Title: 'Erstatte tallerkenen som er der?',
      Subtitle: 'Oppskriften du valgte, har allerede en tallerken (et bilde)',
      PrimaryButtonText: 'Ja, erstatt',
      SecondaryButtonText: 'Kansellere',
    },
    DeleteModal: {
      Title: 'Slette tallerkenen?',
      PrimaryButtonText: 'Slette',
      SecondaryButtonText: 'Kansellere',
    },
    DiscardModal: {
      Title: 'Forkaste denne tallerkenen?',
      Subtitle: 'Bildet du valgte, blir ikke lagret.',
      PrimaryButtonText: 'Forkaste',
      SecondaryButtonText: 'Fortsett å redigere',
    },
  },
  PlateImageModal: {
    ReplacingPhoto: 'Bytter bilde…',
    DeletingPlate: 'Sletter tallerkenen…',
    Like: 'Liker',
  },
  MyTasteProfile: {
    Title: 'Tavo for {{name}}',
    Heading: 'Smaksprofil',
    UnlockCard: {
      Title: 'Lås opp smaksprofilen din',
      Subtitle_one:
        'Lagre {{count}} oppskrift til, så begynner Tavo å anbefale det du virkelig kommer til å elske.',
      Subtitle_other:
        'Lagre {{count}} oppskrifter til, så begynner Tavo å anbefale det du virkelig kommer til å elske.',
      Count: '{{count}} av {{total}}',
      RecipesToGo_one: 'Bare {{count}} oppskrift igjen',
      RecipesToGo_other: 'Bare {{count}} oppskrifter igjen',
    },
    AnalyzingCard: {
      Title: 'Analyserer smaksprofilen din',
      Subtitle: 'Alt er klart — Tavo lærer fortsatt av det du lagrer. Kom snart tilbake.',
    },
    TasteDetails: {
      TasteUmami: 'Den fyldige dybden som får tennene til å løpe i vann',
      TasteSweet: 'Sødmen i alt du lager og baker',
      TasteAromatics: 'Urtene, krydderne og løkene som bygger smak',
      TasteSpice: 'Styrken og varmen i alt du lager',
      TasteAcidity: 'Sitrusen og syren som friskner opp en rett',
      TasteRichness: 'Fettet og det kremete som gir retter fylde',
    },
  },
  YourPreferences: {
    Diet: {
      title: 'Kosthold',
      type1: 'Klassisk',
      type2: 'Vegansk',
      type3: 'Vegetarisk',
      type4: 'Middelhavskost',
      type5: 'Keto',
      type6: 'Pescetarisk',
      type7: 'Annet',
    },
    UnitDisplay: {
      descriptionTitle: 'Dine foretrukne enheter',
      description: 'Velg hvordan Tavo viser mål i oppskrifter.',
      type1: 'Original',
      type2: 'Metrisk',
      type3: 'USA',
      subtitle1: 'som i oppskriften',
      subtitle2: 'g, ml, kg',
      subtitle3: 'kopper, oz, lb',
    },
    Currency: {
      descriptionTitle: 'Valuta for oppskriftskostnadene dine',
      description: 'Velg hvordan Tavo viser anslåtte oppskriftskostnader og sparing.',
      countries: {
        US: 'USA',
        CA: 'Canada',
        EU: 'Euro',
        GB: 'Storbritannia',
        SE: 'Sverige',
        NO: 'Norge',
        DK: 'Danmark',
        PL: 'Polen',
        RO: 'Romania',
        AU: 'Australia',
        MX: 'Mexico',
        BR: 'Brasil',
        CO: 'Colombia',
        AR: 'Argentina',
        CL: 'Chile',
        PE: 'Peru',
        UY: 'Uruguay',
        BO: 'Bolivia',
        PY: 'Paraguay',
        VE: 'Venezuela',
        TR: 'Tyrkia',
        IL: 'Israel',
        SA: 'Saudi-Arabia',
        AE: 'De forente arabiske emirater',
        IN: 'India',
        JP: 'Japan',
        KR: 'Sør-Korea',
        MY: 'Malaysia',
        ZA: 'Sør-Afrika',
        ID: 'Indonesia',
        VN: 'Vietnam',
        PH: 'Filippinene',
        EG: 'Egypt',
        BD: 'Bangladesh',
        PK: 'Pakistan',
        NG: 'Nigeria',
        IR: 'Iran',
        RU: 'Russland',
        CN: 'Kina',
      },
    },
    Nutrition: {
      descriptionTitle: 'Daglig kalorimål',
      description: 'Sett et daglig kalorimål, så kan Tavo tilpasse ernæringen til deg.',
      unit: 'kcal',
      description2: 'De fleste velger 1800–2500 kcal, avhengig av målene sine.',
      saveChanges: 'Lagre endringer',
    },
  },
  InviteSuccessModal: {
    YouInvitedFolder: 'Du inviterte {{invitedNames}} til den delte mappen din',
    YouInvitedGroceryList: 'Du inviterte {{invitedNames}} til handlelisten din',
    YouInvitedMealPlan: 'Du inviterte {{invitedNames}} til måltidsplanen din',
    Continue: 'Fortsette',
    other: 'til',
    others: 'til',
  },
  PasswordlessAuth: {
    BottomSheet: {
      titleSignUp: 'Registrer deg',
      titleLogin: 'Logg inn',
      signInWithApple: 'Logg inn med Apple',
      signInWithGoogle: 'Logg inn med Google',
      continueWithEmail: 'Fortsett med e-post',
      termsPrefix: 'Ved å fortsette med Tavo godtar du',
      termsOfConditions: 'vilkårene',
      and: 'og',
      privacyPolicy: 'personvernerklæringen',
    },
    EmailInput: {
      titleSignUp: 'Registrer deg',
      titleSignIn: 'Logg inn',
      emailLabel: 'E-post',
      emailPlaceholder: 'E-post',
      continueButton: 'Fortsette',
      errorInvalidEmail: 'Skriv inn en gyldig e-postadresse',
      errorGeneric: 'Noe gikk galt. Prøv på nytt.',
    },
    VerifyCode: {
      title: 'Bekreft e-postadressen din',
      subtitleNewAccount: 'Skriv inn den 6-sifrede koden vi nettopp sendte til {{email}}',
      subtitleExistingAccount: 'Skriv inn den 6-sifrede koden vi nettopp sendte til {{email}}',
      resend: 'Send på nytt',
      resending: 'Sender på nytt...',
      verifying: 'Bekrefter...',
      signInWithPassword: 'Logg inn med passord i stedet',
      errorNoToken: 'Koden stemmer, men innloggingen mislyktes. Prøv på nytt.',
      errorAuthFailed: 'Innloggingen mislyktes. Prøv på nytt.',
      errorGeneric: 'Noe gikk galt. Prøv på nytt.',
      errorResendFailed: 'Kunne ikke sende koden på nytt. Prøv igjen.',
    },
    FormRules: {
      Email: {
        Required: 'Skriv inn e-postadressen din',
        Error: 'Skriv inn en gyldig e-postadresse',
      },
    },
  },
  Announcements: {
    Results_one: '{{count}} resultat',
    Results_other: '{{count}} resultater',
    RecipeSaved: 'Oppskrift lagret: {{name}}',
    ImportFailed: 'Importen mislyktes',
    TimeIsUp: 'Steg {{number}}: Tiden er ute',
    Moved: 'Plass {{place}} av {{count}}',
    Deleted: 'Slettet: {{name}}',
    ListLeft: 'Liste forlatt: {{name}}',
  },
  Sorting: {
    Move: 'Flytt {{name}}',
    Up: 'Flytt opp',
    Down: 'Flytt ned',
  },
  ImagePicker: {
    AddPhoto: 'Legg til bilde',
    ChangePhoto: 'Bytt bilde',
  },
  FriendInvite: {
    error: 'Kunne ikke akseptere venneinvitasjonen',
    notFoundError: 'Denne invitasjonen er ugyldig eller ikke lenger tilgjengelig.',
    expiredError: 'Denne invitasjonen har utløpt.',
    alreadyProcessedError: 'Denne invitasjonen er allerede brukt.',
    selfInviteError: 'Du kan ikke akseptere din egen invitasjon.',
  },
  RecipeIngredientScanLoadingScreen: {
    ProgressBar: {
      Processing: 'Behandler forespørselen...',
      Scanning: 'Skanner ingredienser...',
      Finishing: 'Snart ferdig...',
    },
    BottomContainer: {
      Title: 'Vil du ikke vente?',
      Subtitle: 'Tavo lagrer i bakgrunnen',
    },
  },
  TotalSavings: {
    DeletedSubtitle: 'De billigere oppskriftene bak denne summen er slettet',
    Title: 'Spart totalt',
    HeaderTitle: 'Sparing i detalj',
    TotalSavingsLabel: 'Spart totalt',
    EmptyTitle: 'Ingenting spart ennå',
    EmptySubtitle: 'Senk kostnaden for en oppskrift for å begynne å spare',
  },
  ReduceRecipeCost: {
    Title: 'Senk kostnaden',
    CardTitle: 'Kostnad',
    EstimatedCostLabel: 'Anslått kostnad',
    ReducedCostLabel: 'Senket kostnad',
    TotalEstimatedCostLabel: 'Anslått kostnad totalt',
    IngredientsLabel: 'Ingredienser',
    CostPerServingLabel: 'Kostnad per porsjon',
    CostBreakdownHeader: 'Kostnader i detalj',
    SavingsBreakdownHeader: 'Sparing i detalj',
    FindWaysToSave: 'Finn måter å spare på',
    NothingToSave: 'Vi fant ingen billigere ingredienser til denne oppskriften.',
    SaveOnRecipe: 'Spar på denne oppskriften',
    TotalSavedLabel: 'Spart totalt',
    PerServingLabel: 'Per porsjon',
    SaveBadgePrefix: 'Spar ',
    AlreadyBudgetFriendlyHeader: 'Allerede rimelig',
    SlideToSave: 'Dra for å lagre',
    SlideToSavePartial_one: 'Dra for å lagre ({{count}})',
    SlideToSavePartial_other: 'Dra for å lagre ({{count}})',
    Loading: {
      Analyzing: 'Analyserer ingrediensene dine…',
      FindingSavings: 'Finner måter å spare på denne oppskriften…',
      Reducing: 'Senker kostnaden for deg…',
      BottomTitle: 'Finner de beste besparelsene dine',
      BottomSubtitle: 'Dette tar vanligvis noen sekunder',
    },
    LoadingAnimationLabel: 'Regner...',
  },
  WhatIsNewEducation: {
    HomeButton: 'Nyheter',
    Header: {
      Title: 'Nyhet: Tavo-profiler',
      Subtitle: 'Matlagingen din har endelig fått et hjem.',
    },
    Features: {
      Feature_1_Your_Plates: {
        Title: 'Dine tallerkener',
        Subtitle: 'Hver rett du lager eller spiser, tatt vare på.',
      },
      Feature_2_Taste_Profile: {
        Title: 'Smaksprofiler',
        Subtitle: 'Bygd på hver oppskrift du har lagret, og mer.',
      },
      Feature_3_Favorites: {
        Title: 'Favoritter',
        Subtitle: 'Fest de fire beste tallerkenene dine. Gjør profilen til din.',
      },
      Feature_4_Social_Tab: {
        Title: 'Vennefanen',
        Subtitle: 'Se hva vennene dine har laget',
      },
    },
    Footer: {
      Title: 'Profilen din er klar',
      Button: 'Kom i gang',
    },
    Badge: {
      SummerRelease: 'Sommeroppdatering',
    },
  },
  Friends: {
    FollowingTab: 'Følger du',
    FollowersTab: 'Følgere',
    EmptyFollowingTitle: 'Du følger ingen',
    EmptyFollowersTitle: 'Ingen følgere ennå',
    EmptyFollowersSubtitle: 'Når noen følger deg, vises de her.',
    FindFriendsCta: 'Finn venner',
    RemoveFollowerTitle: 'Fjerne {{username}} som følger?',
    RemoveFollowerPrimary: 'Fjern følger',
    RemoveFollowerSecondary: 'Kansellere',
    UnfollowAction: 'Slutt å følge',
    RemoveFriendAction: 'Fjern venn',
    UnfollowTitle: 'Slutte å følge {{username}}?',
    RemoveFriendTitle: 'Fjerne {{username}} som venn?',
    SearchPlaceholder: 'Søk etter brukernavn',
    SuggestedTab: 'Forslag',
    ContactsTab: 'Kontakter',
    SuggestedEmpty: 'Det finnes ingen forslag akkurat nå.',
    ContactsV2Placeholder: 'Fant ingen av kontaktene dine ennå. Inviter dem til Tavo.',
    InviteButton: 'Inviter venner som ikke er på Tavo',
    InviteRowButton: 'Invitere',
  },
  AllPlates: {
    Empty: 'Ingen tallerkener ennå',
  },
};
