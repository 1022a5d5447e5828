/*
 * Supplies the Swedish interface text as one nested constant of plain strings, with no logic of
 * its own. Text is grouped by screen or feature, so a string is reached by its key path, such as
 * Common.RelativeTime.JustNow. Names in double braces are slots for values known at display time,
 * and the strings hold them unfilled. Keys ending in _one and _other form pairs holding the
 * singular and plural wording of the same message. The import is type-only, so it is erased at
 * compile time and this module loads nothing from the catalogue module at run time.
 */
import type { TextCatalogue } from './catalogue';

/**
 * The annotation makes the compiler check this literal against TextCatalogue, but it cannot check
 * wording inside strings. Keys and slot names stay untranslated: with count 1 Minute_one reads "1
 * minut sedan", with count 5 Minute_other reads "5 minuter sedan", and a renamed slot would no
 * longer match its value. Plural pairs stay even where Swedish has one form, as in "recept". Some
 * entries are sentence fragments whose edge spaces matter, such as removeCollaborator.body, which
 * starts with a space, and SaveBadgePrefix, which ends with one. Limits written as digits, like
 * 500 in characterCount, are fixed text that follows no setting.
 */
export const svTranslation: TextCatalogue = {
  Common: {
    RelativeTime: {
      JustNow: 'just nu',
      Minute_one: '{{count}} minut sedan',
      Minute_other: '{{count}} minuter sedan',
      Hour_one: '{{count}} timme sedan',
      Hour_other: '{{count}} timmar sedan',
      Day_one: '{{count}} dag sedan',
      Day_other: '{{count}} dagar sedan',
      Month_one: '{{count}} månad sedan',
      Month_other: '{{count}} månader sedan',
      Year_one: '{{count}} år sedan',
      Year_other: '{{count}} år sedan',
    },
    Duration: {
      Minutes_one: '{{count}} min',
      Minutes_other: '{{count}} min',
      Hours_one: '{{count}} tim',
      Hours_other: '{{count}} tim',
      HoursAndMinutes: '{{time}} tim',
      None: '- min',
    },
    Quoted: '”{{name}}”',
    Owner: 'Ägare',
    Unknown: 'Okänd',
    UnknownCreator: 'Okänd skapare',
    Controls: {
      Home: 'Hem',
      Social: 'Vänner',
      More: 'Mer',
      Search: 'Sök',
      Translate: 'Översätt',
      Play: 'Spela',
      Pause: 'Pausa',
      Previous: 'Föregående',
      Forward: 'Framåt',
      Reload: 'Ladda om',
      Reset: 'Återställ',
      GridView: 'Rutnätsvy',
      Unread: 'Oläst',
      Loading: 'Laddar',
      FollowName: 'Följ {{name}}',
      StepTimer: 'Timer för steg {{number}}',
      MinuteMore: 'En minut mer',
      MinuteLess: 'En minut mindre',
      VideoPosition: 'Plats i videon',
      ShowPassword: 'Visa lösenord',
      HidePassword: 'Dölj lösenord',
    },
    System: {
      AllowNotifications: 'Får Tavo skicka aviseringar till dig?',
      Allow: 'Tillåt',
      DontAllow: 'Tillåt inte',
      BrowserSettings: 'Vad sidan får göra ställer du in i webbläsarens egna inställningar.',
      PhoneSettings:
        'På en telefon öppnas Tavos systeminställningar här. I en webbläsare bestämmer konsolen över aviseringar.',
    },
  },
  Home: {
    Recipes: {
      title: 'Recept',
      CreateRecipe: {
        NextRecipe: 'Spara ditt nästa recept!',
        FirstRecipe: 'Prova vår smarta import!',
      },
      Empty: 'Spara ditt första recept',
    },
    Folders: {
      title: 'Mappar',
      CreateFolder: {
        NextFolder: 'Din nästa mapp!',
        FirstFolder: 'Din första mapp!',
      },
    },
    FirstRecipeSaved: {
      Title1: '1:a',
      Title2: 'Receptet är sparat!',
      Subtitle: 'Dela det med någon som skulle älska det.',
      ShareCta: 'Dela receptet',
      MaybeLater: 'Kanske senare',
    },
    TasteProfileCelebration: {
      Title: 'Din smakprofil är här!',
      Subtitle: 'Ju mer du sparar, desto bättre lär Tavo känna din smak',
      ShareCta: 'Dela din smakprofil',
      DismissCta: 'Jag behåller den för mig själv',
    },
    ClipboardRecipeUrl: {
      Title: 'Spara ditt recept',
      Subtitle: 'Det finns en webbadress i ditt urklipp.',
      Paste: 'Klistra in',
    },
  },
  SearchPlaceholder: {
    title: 'Sök efter sparade recept...',
    cancel: 'Avbryt',
  },
  Settings: {
    title: 'Inställningar',
    ProfileCard: {
      title: 'Profil',
      Stats: {
        Recipes: 'Recept',
        Plates: 'Tallrikar',
        Reviews: 'Recensioner',
        Folders: 'Mappar',
      },
      ViewProfile: 'Visa profil',
      TasteProfile: {
        Unlock: 'Lås upp din smakprofil',
        Count: '{{count}} av {{total}}',
        ShowMore: 'Visa mer',
        AccuracySubtitle: 'Blir mer träffsäker ju fler recept du sparar',
      },
      Banner: {
        AddBannerPhoto: 'Lägg till ett bannerfoto',
        ReplaceBannerPhoto: 'Byt bannerfoto',
        RecropBannerPhoto: 'Redigera bannerfoto',
        SaveBanner: 'Spara banner',
        DeleteBanner: 'Ta bort banner',
        SaveError: 'Det gick inte att spara din banner. Försök igen.',
        CropError: 'Det gick inte att beskära din banner. Försök igen.',
        RecropLoadFailedTitle: 'Kunde inte ladda fotot',
        RecropLoadFailedMessage: 'Försök igen eller byt bannerfoto.',
        PhotoAccessTitle: 'Åtkomst till foton krävs',
        PhotoAccessMessage:
          'Vänligen tillåt åtkomst till dina foton i Inställningarna för att välja en bannerbild.',
        PhotoSelectionFailedTitle: 'Fotovalet misslyckades',
        PhotoSelectionFailedMessage: 'Försök välja ditt foto igen.',
        DeleteFailedTitle: 'Raderingen misslyckades',
        DeleteFailedMessage: 'Det gick inte att ta bort din banner. Försök igen.',
        DimensionsLoadError: 'Det gick inte att ladda fotot. Välj en annan bild.',
        Saving: 'Sparar...',
        Deleting: 'Tar bort...',
      },
      ProfileTabs: {
        PlatesTab: {
          OwnPlates: 'Dina tallrikar',
          OtherPlates: 'Tallrikar',
          EmptyOwnTitle: 'Måltider värda att minnas',
          EmptyOwnSubtitle: 'Dina matminnen, alla på ett ställe',
          AddFirstPlate: 'Lägg till din första tallrik',
          AddPlate: 'Lägg till en tallrik',
          EmptyOtherTitle: 'Inga tallrikar än',
          EmptyOtherSubtitle: 'Rätterna dyker upp här när de första har lagts upp',
          SeeAllPlates: 'Visa alla tallrikar',
          ViewRecipe: 'Visa recept',
          NewFeatureEducation: {
            Title: 'Nyhet: Dina tallrikar',
            Subtitle: 'Lägg till foton på allt du lagar eller äter. Du hittar dem i din profil.',
            CtaButton: 'Prova nu',
          },
        },
        ReviewsTab: {
          Title: 'Recensioner',
        },
        RecipesTab: 'Recept',
        RecipesTabContent: {
          FriendsOnlyTitle: 'Recepten är bara för vänner',
          FriendsOnlySubtitle: 'Bli vänner för att se samlingen',
          ViewProfileEmptyTitle: 'Inga sparade recept än',
          ViewProfileEmptySubtitle: 'När recept sparas ser du dem här',
        },
      },
    },
    Account: {
      title: 'Konto',
      PersonalInfo: {
        title: 'Personlig information',
        YourName: 'Ditt namn',
        YourUsername: 'Ditt användarnamn',
        YourBio: 'Biografi',
        YourEmail: 'Din e-postadress',
        BioLabel: 'Biografi',
        BioPlaceholder: 'Skriv en kort biografi…',
        BioSheetTitle: 'Redigera biografi',
        BioDone: 'Klar',
        BioClear: 'Rensa',
        BioCounter: '{{current}}/{{max}}',
        ResetPassword: 'Återställ ditt lösenord',
        Hello: 'Hej',
        Chef: 'kocken',
        DialogueModal: {
          title: 'Kolla din inkorg',
          body: 'Vi har skickat ett e-postmeddelande till dig. Följ instruktionerna för att återställa ditt lösenord.',
          primaryButtonText: 'OK',
        },
        BioProfanityError:
          'Din biografi innehåller olämpligt språk. Vänligen ändra den innan du sparar.',
        PhotoUploadError: {
          title: 'Fotouppladdning misslyckades',
          message: 'Försök välja ditt foto igen.',
        },
      },
      Notifications: {
        title: 'Aviseringar',
      },
      Privacy: {
        title: 'Privatliv',
        privateAccount: 'Privat konto',
        statusPublic: 'Offentligt',
        statusPrivate: 'Privat',
        description:
          'När ditt konto är offentligt kan alla på Tavo se din profil, dina tallrikar och dina recensioner. När ditt konto är privat kan bara följare som du själv följer se dina tallrikar och recensioner. Viss information i din profil, som profilbild och användarnamn, är synlig för alla på Tavo.',
        errorTitle: 'Sekretessinställningen kunde inte ändras',
        loadError: 'Vi kunde inte ladda din sekretessinställning. Försök igen.',
        saveError: 'Vi kunde inte uppdatera din sekretessinställning. Försök igen.',
      },
      AdminImpersonation: {
        title: 'Logga in som användare (admin)',
      },
      YourReviews: {
        title: 'Dina recensioner',
      },
      YourFriends: {
        title: 'Dina vänner',
        NoUsersFound: 'Inga användare hittades',
        ShareInviteMessageIOS: 'Häng med mig på Tavo!',
        ShareInviteMessageWithUsername: 'Häng med mig (@{{username}}) på Tavo!',
      },
      YourPreferences: {
        title: 'Dina preferenser',
        Item1: {
          title: 'Diet',
          headerTitle: 'Din kost',
        },
        Item2: {
          title: 'Måttenheter',
          headerTitle: 'Önskade enheter',
        },
        Item4: {
          title: 'Önskad valuta',
          headerTitle: 'Önskad valuta',
        },
        Item3: {
          title: 'Näring',
        },
      },
    },
    Support: {
      title: 'Support',
      ContactUs: {
        title: 'Kontakta oss',
        ShareYourThoughts: 'Vi vill gärna höra vad du tycker',
        ChatWithSupport: 'Chatta med support',
        ChatError: {
          title: 'Kunde inte öppna chatten',
          message: 'Försök igen eller skicka e-post till oss nedan.',
        },
      },
      AboutUs: {
        title: 'Om oss',
        Text: 'Tack för att du använder Tavo! Vi är ett litet team som vill göra vardagen lättare. Ert stöd betyder allt för oss, och vi är så tacksamma för att ni är med på resan. Lycka till i köket!',
        Version: 'Version {{version}}',
      },
      TavoEducation: {
        title: 'Kom igång med Tavo',
      },
      WhatIsNew: {
        title: 'Nyheter',
      },
      LanguageSelect: {
        title: 'Språk',
        languages: {
          'en-GB': {
            name: 'Engelska, Storbritannien',
            subtitle: 'English, UK',
          },
          en: {
            name: 'Engelska',
            subtitle: 'English, US',
          },
          he: {
            name: 'Hebreiska',
            subtitle: 'עברית',
          },
          es: {
            name: 'Spanska',
            subtitle: 'Español',
          },
          ko: {
            name: 'Koreanska',
            subtitle: '한국어',
          },
          ja: {
            name: 'japanska',
            subtitle: '日本語',
          },
          fa: {
            name: 'Farsi',
            subtitle: 'فارسی',
          },
          ch: {
            name: 'kinesiska',
            subtitle: '中文',
          },
          ru: {
            name: 'Ryska',
            subtitle: 'Русский',
          },
          ar: {
            name: 'Arabiska',
            subtitle: 'العربية',
          },
          de: {
            name: 'Tyska',
            subtitle: 'Deutsch',
          },
          nl: {
            name: 'holländska',
            subtitle: 'Nederlands',
          },
          pt: {
            name: 'Portugisiska',
            subtitle: 'Português',
          },
          tr: {
            name: 'turkiska',
            subtitle: 'Türkçe',
          },
          fr: {
            name: 'franska',
            subtitle: 'Français',
          },
          it: {
            name: 'Italienska',
            subtitle: 'Italiano',
          },
          hi: {
            name: 'Hindi',
            subtitle: 'हिन्दी',
          },
          fil: {
            name: 'Filippinska',
            subtitle: 'Filipino',
          },
          da: {
            name: 'Danska',
            subtitle: 'Dansk',
          },
          id: {
            name: 'Indonesiska',
            subtitle: 'Indonesia',
          },
          ms: {
            name: 'Malajiska',
            subtitle: 'Melayu',
          },
          no: {
            name: 'norska',
            subtitle: 'Norsk',
          },
          pl: {
            name: 'Polska',
            subtitle: 'Polski',
          },
          ro: {
            name: 'Rumänska',
            subtitle: 'Română',
          },
          sv: {
            name: 'Svenska',
            subtitle: 'Svenska',
          },
        },
      },
      Support: {
        title: 'Support',
        DeleteAccount: {
          title: 'Ta bort ditt konto',
          Text: 'Innan vi raderar dina data behöver du bara svara på en fråga.',
          ContinueButton: 'Fortsätta',
          Options: {
            DeletePermanently: {
              title: 'Radera allt permanent',
            },
          },
        },
        DeleteAccountConfirmation: {
          title: 'Vad fick dig att ta bort ditt konto i dag?',
          subtitle: 'Svara gärna på en snabb fråga innan du går',
          messagePlaceholder: 'Skriv ditt meddelande',
          characterCount: '{{count}}/500 tecken',
          submitButton: 'Skicka och ta bort konto',
          modalTitle: 'Ta bort konto',
          modalDeleteButton: 'Jag förstår, radera',
          modalCancelButton: 'Avbryt',
          modalSubtitle: 'Ditt konto och alla dess data raderas för gott.',
        },
      },
    },
    Legal: {
      title: 'Juridiskt',
      TermsOfService: {
        title: 'Användarvillkor',
      },
      PrivacyPolicy: {
        title: 'Integritetspolicy',
      },
      CreatorContract: {
        title: 'Skaparavtal',
      },
    },
    SavingsCard: {
      AccumulatedSubtitle: 'sparat',
      SeeAllSavingsCta: 'Visa besparingar',
    },
    Logout: {
      title: 'Logga ut',
      unsent: 'Ändringar som ännu inte har skickats går förlorade.',
      primaryButtonText: 'Ja, jag vill logga ut',
      secondaryButtonText: 'Avbryt',
    },
  },
  GroceryHeader: {
    title: 'Inköpslista',
    Edit: {
      title: 'Redigera',
    },
    Done: {
      title: 'Klar',
    },
    InfoMenu: {
      MarkAllAsCompleted: {
        title: 'Markera alla som klara',
      },
      CopyToClipboard: {
        title: 'Kopiera till urklipp',
      },
      Delete: {
        title: 'Ta bort lista',
      },
      Leave: {
        title: 'Lämna lista',
      },
    },
    ClearAll: {
      title: 'Rensa allt',
    },
  },
  AddRecipeToGroceryList: {
    SearchPlaceholder: {
      title: 'Sök bland dina recept...',
    },
    emptyState: {
      title: 'Inga recept hittades att lägga till i din inköpslista.',
    },
    AddButton: 'Tillägga',
    NotAdded: 'Inte på listan än, och fortfarande markerade:',
  },
  GroceryRecipeList: {
    AddRecipe: {
      addToList: 'Lägg till recept',
    },
    title: 'Recept',
  },
  GroceryListScreen: {
    Loading: {
      title: 'Bearbetar nya ingredienser...',
    },
    DialogueModal: {
      titleAdmin: 'Radera inköpslistan?',
      titleCollaborator: 'Lämna inköpslistan?',
      bodyAdmin: 'Är du säker på att du vill radera ”{{name}}”?',
      bodyCollaborator: 'Är du säker på att du vill lämna ”{{name}}”?',
      titleItems: 'Radera alla objekt?',
      titleRecipeItems: 'Radera objekten från ”{{name}}”?',
      bodyItems: 'De raderas för alla på listan.',
      primaryButtonAdmin: 'Ja, radera',
      primaryButtonCollaborator: 'Ja, lämna',
      secondaryButton: 'Avbryt',
    },
    GroceryAddItemCard: {
      title: 'Lägg till nästa objekt',
      subtitle: 'Lägg till nästa ingrediens',
    },
    RenameList: {
      title: 'Byt namn på lista',
      listName: 'Listans namn',
    },
    ShareCard: {
      title: 'Dela listan med vänner',
      subtitle: 'Lägg till någon så att ni båda kan uppdatera listan.',
      shareCtaTitle: 'Dela lista',
    },
    ShareModal: {
      title: 'Få hela hemmet i takt.',
      subtitle: 'Din inköpslista uppdateras i realtid så att alla ser samma sak.',
      buttonText: 'Bjud in en medhandlare',
    },
    GroceryCompleteCard: {
      title: 'Klara objekt',
      clear: 'Rensa',
    },
    GroceryListSort: {
      title: 'Sortera efter',
      options: {
        ByAisle: 'Efter avdelning',
        ByRecipe: 'Efter recept',
      },
    },
    SwitchList: {
      title: 'Byt lista',
      buttonText: 'Skapa ny lista',
    },
    CreateNewList: {
      title: 'Skapa ny lista',
      listName: 'Listans namn',
    },
    ShareList: {
      title2: 'Dela och samarbeta',
      CopyLink: 'Kopiera länk',
      SendInvitationViaSms: 'Skicka inbjudan via SMS',
      Rename: 'Byt namn',
      ManageAccess: 'Hantera åtkomst',
      InviteFriend: 'Bjud in vän',
      shareMessage: 'Gå med i min lista "{{listName}}" på Tavo! {{link}}',
    },
    SelectList: {
      title: 'Välj en lista att importera till',
    },
    InviteToList: {
      Invite: 'Bjuda',
      EmptyFriends:
        'För att samarbeta om en inköpslista måste ni vara vänner. Bli vänner genom att följa varandra',
      AllFriendsAdded: 'Alla dina vänner samarbetar redan om den här listan.',
      ErrorTitle: 'Inbjudan misslyckades',
      ErrorBody: 'Försök igen senare.',
    },
    youHaveBeenInvitedTo: {
      title: 'Du har blivit inbjuden till',
      buttonText: 'Acceptera',
      invitedBy: 'Inbjuden av {{inviterName}}',
      autoFriendNote: 'När du accepterar blir ni också vänner',
    },
    invitationError: {
      title: 'Fel med inbjudan',
      notFound: 'Inbjudan är ogiltig eller inte längre tillgänglig.',
      expired: 'Inbjudan har gått ut.',
      alreadyProcessed: 'Inbjudan har redan använts.',
      selfInvite: 'Du kan inte acceptera din egen inbjudan.',
      resourceMissing: 'Den här inköpslistan finns inte längre.',
      generic: 'Misslyckades med att ladda inbjudan.',
    },
    dismiss: 'Avvisa',
    manageListAccess: {
      title: 'Hantera åtkomst till listan',
      people_one: '{{count}} person',
      people_other: '{{count}} personer',
      removeCollaborator: {
        title: 'Ta bort samarbetspartner?',
        body: ' kommer att förlora åtkomst till den här listan',
        primaryButtonText: 'Ta bort',
        secondaryButtonText: 'Avbryt',
      },
    },
    shareList: {
      emptyList: 'Listan är tom',
      linkCopied: 'Länken är kopierad!',
      smsError: 'SMS misslyckades',
      contentCopied: 'Listans innehåll har kopierats till urklipp',
      allItemsCompleted: 'Alla objekt är klara',
      completeError: 'Misslyckades med att markera objekten som klara. Försök igen.',
      copyError: 'Det gick inte att kopiera länken',
      generateLinkError: 'Misslyckades med att skapa inbjudningslänken',
    },
    processingInvitation: 'Bearbetar inbjudan',
    pleaseWait: 'Vänta medan vi kontrollerar din inbjudan...',
    invitationAccepted: 'Inbjudan accepterad!',
    alreadyCollaborator: 'Du är redan en samarbetspartner!',
    openGroceryList: 'Öppna inköpslista',
    ingredientToast: {
      processing: 'bearbetas',
      added: 'har lagts till',
      processingIngredients: 'Bearbetar ingredienser',
      addedIngredients: 'Ingredienser tillagda',
    },
    DiscardInputModal: {
      Title: 'Sluta lägga till objekt?',
      Body: 'Texten du skrev går förlorad.',
      PrimaryButtonText: 'Ja, sluta',
      SecondaryButtonText: 'Fortsätt redigera',
    },
    Aisles: {
      Produce: 'Frukt och grönt',
      Meat: 'Kött',
      Seafood: 'Fisk och skaldjur',
      Dairy: 'Mejeri',
      Bakery: 'Bröd',
      PastaRiceAndGrains: 'Pasta, ris och gryn',
      Baking: 'Bakning',
      CannedGoods: 'Konserver',
      OilsAndCondiments: 'Oljor och såser',
      Spices: 'Kryddor',
      NutsAndSeeds: 'Nötter och frön',
      Chilled: 'Kylvaror',
      Frozen: 'Fryst',
      Snacks: 'Snacks',
      Drinks: 'Drycker',
      Household: 'Hushåll',
      PersonalCare: 'Hygien',
      Baby: 'Baby',
      Pets: 'Husdjur',
      Other: 'Annat',
      Others: 'Övriga',
    },
  },
  DeliverGroceries: {
    title: 'Få varor levererade',
    footer: 'Visar bara butiker som levererar till dig just nu.',
    notAvailable: 'Leverans av matvaror finns ännu inte i ditt område.',
    loading: 'Laddar butiker...',
    error: 'Det gick inte att ladda butikerna. Försök igen.',
  },
  MealPlanScreen: {
    SwitchPlan: {
      title: 'Byt plan',
      buttonText: 'Skapa ny plan',
    },
    CreateNewPlan: {
      title: 'Skapa ny plan',
      planName: 'Planens namn',
    },
    SelectPlan: {
      title: 'Välj en plan att importera till',
    },
    InviteToList: {
      EmptyFriends:
        'För att samarbeta om en måltidsplan måste ni vara vänner. Bli vänner genom att följa varandra',
      AllFriendsAdded: 'Alla dina vänner samarbetar redan om den här planen.',
    },
  },
  Actions: {
    Title: 'Lägg till ett recept med',
    PromoCard: {
      Title: 'Importera recept från sociala medier',
    },
    Image: {
      title: 'Bild',
    },
    Create: 'Skapa',
    Save: 'Spara',
    Clear: 'Rensa',
    characters: 'tecken',
    Manual: {
      title: 'Manuellt',
    },
    Links: {
      title: 'Länkar (URL)',
      bottomSheet: {
        title: 'Importera ett recept',
        subtitle: 'Klistra in en recept-URL',
        importButton: 'Importera',
        pasteButton: 'Klistra in länk',
      },
      loadingState: {
        Collectingingredients: 'Samlar ingredienser',
        Identifyingdirections: 'Hittar tillagningen',
        Importing: 'Importerar',
        Justasec: 'Ett ögonblick...',
        Finalizing: 'Gör klart',
      },
    },
    Browser: {
      title: 'Webbläsare',
    },
    Scan: {
      title: 'Skanna',
    },
    Text: {
      title: 'Text',
    },
    Folder: {
      title: 'Mapp',
      createFolder: {
        title: 'Skapa mapp',
        name: 'Namn',
        create: 'Skapa',
        clear: 'Rensa',
      },
    },
  },
  SaveYourProgress: {
    Title: 'Spara dina framsteg',
    SettingUpAccount: 'Förbereder ditt konto...',
  },
  AppOnboarding: {
    ButtonSignUp: 'Kom igång',
    Login: 'Logga in',
    Title: 'Alla dina recept på ett ställe',
    TitleVariantB: 'Behåll alla recept. Var du än hittar dem. Med två tryck.',
    Pages: {
      LanguageSelect: {
        Title: 'Välj ditt språk',
      },
      GoBackToAuth: {
        Title: 'Börja om från början?',
        Body: 'Dina framsteg sparas inte. Du måste logga in eller registrera dig igen för att fortsätta.',
        ButtonGoBack: 'Ja, jag vill börja om',
        ButtonContinue: 'Vi fortsätter',
      },
      Testimonial: {
        Title: 'Gjord för att hjälpa',
        TitleHighlight: 'hemmakockar överallt',
        Subtitle: 'att få bättre ordning och spara tid och pengar på maten',
        TestimonialOne: {
          Title: 'Alla sparade inlägg på ett ställe',
          Review:
            'Hundratals sparade inlägg som du aldrig hittar igen? Dela dem till Tavo så blir det ordning på riktigt.',
          UserName: 'För dig som sparar videor',
        },
        TestimonialTwo: {
          Title: 'Inga fler skärmbilder på recept',
          Review:
            'En telefon full av skärmbilder är ingen kokbok. Skanna dem en gång och laga mat med Tavo',
          UserName: 'För dig som tar skärmbilder',
        },
      },
      TimeCookPerWeek: {
        ButtonNext: 'Fortsätta',
      },
      WhereDoYouSaveRecipes: {
        Title: 'Var hittar du dina recept i dag?',
        Subtitle: 'Välj ett alternativ',
        ButtonNext: 'Fortsätta',
        Options: {
          Instagram: 'Instagram',
          Tiktok: 'TikTok',
          Google: 'Google',
          Other: 'Någon annanstans',
        },
      },
      ImportRecipesGuideIntro: {
        Title: 'Toppen!',
        Subtitle:
          'Tavo kan importera recept från de flesta webbplatser, till exempel {{option}}, och många fler!',
        ButtonNext: 'Visa mig hur',
      },
      HowOldAreYou: {
        Title: 'Hur gammal är du?',
        Subtitle: 'Vi använder bara detta för att anpassa upplevelsen till dig',
        ButtonNext: 'Fortsätta',
        ErrorSave: 'Något gick fel. Försök igen.',
        Options: {
          TwentyFourOrLess: '24 och yngre',
          TwentyFiveToThirtyFour: '25-34',
          ThirtyFiveToFortyFour: '35-44',
          FortyFiveToFiftyFour: '45-54',
          FiftyFiveOrMore: '55+',
        },
      },
      WhatIsYourGoal: {
        Title: 'Vilka är dina mål?',
        Subtitle: 'Det hjälper oss att anpassa din Tavo.',
        ButtonNext: 'Fortsätta',
        ButtonSelectAll: 'Välj alla',
        Options: {
          TrackRecipes: 'Samla dina recept på ett ställe',
          DiscoverRecipes: 'Upptäcka nya recept',
          CreateSharedGroceryLists: 'Skapa delade inköpslistor ',
          CreateSharedMealPlans: 'Skapa delade måltidsplaner',
          SaveTimeAndMoney: 'Spara tid och pengar',
        },
      },
      ThankYouForTrustingUs: {
        ButtonNext: 'Fortsätta',
      },
      ImportRecipesFromAnywhere: {
        Title: 'Importera recept från {{option}}',
        Subtitle: 'Exempel: {{option}}',
        ButtonTryNow: 'Prova nu',
      },
      HowToImportRecipes: {
        Title: 'Exempel: {{option}}',
        ButtonNext: 'Nästa!',
        TapHint: 'Tryck på knappen',
        Instagram: {
          Step1: 'Tryck på ”Dela”',
          Step2: 'Tryck på ”Dela till...”',
          Step3: 'Tryck på ”Tavo”',
          Step4: 'Sparat i din Tavo!',
          Step5: 'Receptet är importerat!',
        },
        Tiktok: {
          Step1: 'Hitta ett recept att spara',
          Step2: 'Tryck på ”Mer”',
          Step3: 'Tryck på ”Tavo”',
          Step4: 'Sparat i din Tavo!',
          Step5: 'Receptet är importerat!',
        },
        Google: {
          Step1: 'Så enkelt är det,',
          Step2: 'Sparat i din Tavo!',
        },
      },
      WhoDoYouShareRecipesWith: {
        Title: 'Vem delar du recept med?',
        ButtonNext: 'Fortsätta',
        Options: {
          PartnerOrSpouse: 'Partner',
          Friends: 'Vänner',
          MyKids: 'Mina barn',
          Siblings: 'Syskon',
          Other: 'Andra',
        },
      },
      RecipesAreMeantToBeShared: {
        Title: 'Recept är till för att delas',
        Subtitle: 'Mat smakar ännu bättre med dem du tycker om. Börja dela med Tavo nu',
        SubtitleVariantB:
          'Din receptsamling säger mycket om dig. Dela den med vänner som lagar mat.',
        ButtonShowMeHow: 'Visa mig hur',
      },
      HowToShareFolders: {
        Title: 'Samarbeta om mappar med vänner',
        ButtonNext: 'Nästa',
      },
      HowToCreateGroceryLists: {
        Title: 'Skapa inköpslistor tillsammans hemma',
        ButtonNext: 'Nästa',
      },
      HowToSeeFriendsRecipes: {
        Title: 'Se dina vänners recept',
        ButtonNext: 'Så bra!',
      },
      YouAreInGoodCompany: {
        Title: 'Du är i gott sällskap',
        Subtitle: 'Tavo är till för att hjälpa dig spara tid och pengar i köket',
        ButtonNext: 'Nu kör vi',
      },
      TasteProfileTeaser: {
        Title: 'Ju mer du sparar, desto bättre känner Tavo dig.',
        UserName: 'Alex',
        Tavo: 'Tavo',
        TasteUmami: 'Umami',
        TasteSweet: 'Sötma',
        TasteAromatics: 'Aromer',
        TasteSpice: 'Hetta',
        TasteAcidity: 'Syra',
        TasteRichness: 'Fyllighet',
        ButtonNext: 'Låter bra',
      },
      MoneySavingwithTavo: {
        Title: 'Spara pengar på varje recept',
        Subtitle: 'Tavo föreslår smarta byten för dig.',
        ButtonNext: 'Låter bra',
      },
      RateUs: {
        Title: 'Ge oss ett betyg',
        Subtitle: 'Tavo är gjord för sådana som du',
        UsersCount: 'Gemenskapen på Tavo',
        RatingOneReview:
          'Skanna, klistra in eller dela det, så finns receptet där när du vill laga mat.',
        RatingOneUserName: 'För dig som tar skärmbilder',
        RatingTwoReview:
          'Recept från Instagram och TikTok brukade försvinna. I Tavo är de lätta att hitta igen.',
        RatingTwoUserName: 'För dig som sparar videor',
      },
      NotificationsPermission: {
        Title: 'Missa ingenting',
        Subtitle1: 'Tillåt aviseringar så att du kan följa vad dina vänner lagar.',
        CardTimestamp: '10 min sedan',
        CardTitle: 'Läcker tallrik! 🍽️',
        CardSubtitle: 'Din tallrik ser fantastisk ut! Alex gillade den nyss.',
        Subtitle2: 'Välj ”Tillåt” i nästa steg för att få aviseringar från Tavo.',
        ButtonNext: 'Välj behörigheter',
        TitleVariantB: 'Missa ingenting',
        Subtitle1VariantB: 'Tillåt aviseringar så att du kan följa vad dina vänner lagar.',
        Subtitle2VariantB: 'Välj ”Tillåt” i nästa steg för att få aviseringar från Tavo.',
        ButtonNextVariantB: 'Välj behörigheter',
      },
      CreateUsername: {
        Title: 'Skapa ditt användarnamn',
        Subtitle:
          'Med användarnamn kan du lägga till vänner och skapa delade mappar och inköpslistor.',
        ButtonNext: 'Fortsätta',
        UsernameAlreadyTaken: 'Användarnamnet är inte tillgängligt.',
        ErrorUnknown: 'Ett fel uppstod, försök igen.',
        NameInputField: {
          Title: 'Ditt användarnamn',
          Placeholder: 'Ditt användarnamn',
        },
        FormRules: {
          Name: {
            Required: 'Ange ditt användarnamn',
            MinLength: 'Användarnamnet måste vara längre än 5 tecken',
            MaxLength: 'Användarnamnet får ha högst 20 tecken',
            InvalidUsernameFormat:
              'Användarnamnet måste ha minst en bokstav och får bara innehålla bokstäver, siffror, - och _',
          },
          PrivacyPolicy: {
            Required: 'Läs integritetspolicyn',
          },
          TermsOfUse: {
            Required: 'Läs användarvillkoren',
          },
        },
        NameLengthCounter: 'tecken',
      },
      ReferralCode: {
        Title: 'Ange värvningskod (valfritt)',
        Subtitle: 'Du kan hoppa över det här steget',
        ButtonNext: 'Fortsätta',
        ButtonSkip: 'Hoppa över',
        InputField: {
          Placeholder: 'Värvningskod',
          ButtonSubmit: 'Skicka',
        },
        Success: 'Värvningskoden har använts!',
        ReferredBy: 'Värvad av {{username}}',
        CodeApplied: 'Din värvningskod har använts',
        Error: {
          InvalidFormat: 'Koden har ogiltigt format',
          CodeNotFound: 'Koden hittades inte',
          InvalidCode: 'Ogiltig värvningskod',
          AlreadyUsed: 'Du har redan använt en kod',
          SelfReferral: 'Du kan inte använda din egen kod',
          Unknown: 'Ett fel uppstod',
        },
      },
    },
  },
  WelcomeBack: {
    title: 'Välkommen tillbaka!',
    subtitle: 'Logga in igen som',
    continueButton: 'Fortsätta',
    continueWithGoogle: 'Fortsätt med Google',
    emailOneTimeCode: '6-siffrig kod via e-post',
    differentAccount: 'Använd ett annat konto',
  },
  WelcomeToTavo: {
    Title: 'Välkommen till Tavo',
    AddShortcut: 'Lägg till Tavo-genväg',
    ShareToTavo: 'Så delar du till Tavo',
    ImportRecipesFrom: 'Importera recept från:',
    Instagram: 'Instagram',
    TikTok: 'TikTok',
    Facebook: 'Facebook',
    Browser: 'Webbläsare',
  },
  FTUWelcomeBanner: {
    Title: 'Spara ditt nästa recept!',
    ActiveTitle: 'Fortsätt så!',
    Item_1_Title: 'Spara ett recept',
    Item_1_ActiveTitle: 'Spara 5 recept',
    Item_1_ActiveSubtitle: 'Lås upp din smakprofil',
    Item_2_Title: 'Följ en vän',
    Item_2_Subtitle: 'Se vad vännen lagar',
  },
  YourKitchen: {
    Sort: {
      Recent: 'Senaste',
    },
    FolderList: {
      CreateFolder: {
        title: 'Skapa en ny mapp',
      },
      CreateNextFolder: {
        title: 'Skapa nästa mapp',
      },
      subtitle: 'Håll ordning',
    },
    RecipeList: {
      CreateRecipe: {
        title: 'Skapa nytt recept',
      },
    },
  },
  FolderPresenter: {
    AccessLost: 'Du har inte längre åtkomst',
    FriendAccess: {
      title: 'Den här mappen är privat',
      subtitle: 'Be din vän lägga till dig som samarbetspartner i mappen för att se innehållet.',
    },
    CollaboratorsCount: {
      oneOther: '+ 1 till',
      manyOthers: '+ {{count}} till',
    },
    Recipes: {
      title_one: '{{count}} recept',
      title_other: '{{count}} recept',
      NoRecipes: 'Den här mappen har inga recept',
    },
    ActionButtons: {
      AddRecipes: 'Lägg till recept',
      Share: 'Dela',
    },
    ShareCard: {
      title: 'Dela mappen med vänner',
      subtitle: 'Lägg till någon så att ni båda kan uppdatera mappen.',
      shareCtaTitle: 'Dela mapp',
    },
    ShareModal: {
      title: 'Bestäm middagen tillsammans.',
      subtitle: 'Dela mappen så har du och din partner eller rumskompis genast samma recept.',
      buttonText: 'Skicka mapplänk via SMS',
    },
    FolderInfo: {
      Edit: 'Redigera',
      Add: 'Lägg till i den här mappen',
      Delete: 'Ta bort mapp',
      ManageCollaborators: 'Hantera samarbetspartner',
      Viewer: 'Läsare',
      Admin: 'Admin',
      Editor: 'Redaktör',
      LeaveThisFolder: 'Lämna den här mappen',
      Remove: 'Ta bort från mapp',
    },
    DeleteFolder: {
      title: 'Radera den här mappen?',
      primaryButtonText: 'Ja, jag vill radera',
      secondaryButtonText: 'Avbryt',
    },
    InviteToList: {
      EmptyFriends:
        'För att samarbeta om en mapp måste ni vara vänner. Bli vänner genom att följa varandra.',
      AllFriendsAdded: 'Alla dina vänner samarbetar redan om den här mappen.',
    },
    AddRecipesToFolderItems: {
      title: 'Spara ditt första recept för att lägga till det i mappen',
      noMoreRecipesToAdd: 'Alla dina recept är tillagda, spara ditt nästa recept',
      primaryText: 'Spara ditt första recept!',
      secondaryText: 'Spara ditt nästa recept!',
      SearchPlaceholder: 'Sök efter recept...',
      YourRecipes: 'Dina recept',
      RecentSearches: 'Senaste sökningar',
    },
    AddRecipeToFolder: {
      title: 'Lägg till recept i mapp',
      SearchPlaceholder: 'Sök bland dina recept...',
      LookingForMatches: 'Letar efter träffar...',
      NoResultsFound: 'Inga resultat hittades',
      AddFailed: 'Kunde inte lägga till',
    },
    ShareLink: {
      message: 'Gå med i min mapp "{{folderName}}" på Tavo!',
    },
    ShareInvite: {
      title: 'Du har blivit inbjuden till en mapp',
      alreadyCollaborator: 'Du är redan en samarbetspartner!',
      invitedBy: 'Inbjuden av {{inviterName}}',
      autoFriendNote: 'När du accepterar blir ni också vänner',
      acceptButton: 'Acceptera och gå med',
      openFolder: 'Öppna mapp',
      errorTitle: 'Fel med inbjudan',
      dismiss: 'Avvisa',
      processing: 'Bearbetar inbjudan...',
      pleaseWait: 'Vänta medan vi bearbetar din inbjudan',
      success: 'Du har nu åtkomst till mappen!',
      error: 'Misslyckades med att acceptera inbjudan till mappen',
      notFoundError: 'Inbjudan är ogiltig eller inte längre tillgänglig.',
      expiredError: 'Inbjudan har gått ut.',
      alreadyProcessedError: 'Inbjudan har redan använts.',
      selfInviteError: 'Du kan inte acceptera din egen inbjudan.',
      resourceMissingError: 'Mappen finns inte längre.',
      timeoutError:
        'Inbjudan tar för lång tid att bearbeta. Kontrollera din anslutning och försök igen.',
    },
  },
  EditFolder: {
    leftText: 'Avbryt',
    text: 'Redigera mapp',
    Save: 'Spara',
    FolderName: 'Mappens namn',
    FolderDescription: 'Lägg till en beskrivning av din mapp',
    RemoveRecipe: 'Ta bort {{name}}',
  },
  HomeSearch: {
    SearchFilters: {
      Folders: 'Mappar',
      Recipes: 'Recept',
    },
    SearchResults: {
      Unavailable: 'Sökningen är inte tillgänglig',
    },
    ClearSearch: 'Rensa sökning',
    EmptyView: {
      RecipesSearch: 'Det gick inte att hitta något recept som matchar din sökning.',
      FoldersSearch: 'Det gick inte att hitta någon mapp som matchar din sökning.',
      Folders:
        'Du har inga mappar än. Tryck på plusknappen på startsidan för att lägga till mappar.',
      Recipes:
        'Du har inga recept än. Tryck på plusknappen på startsidan för att lägga till recept.',
    },
  },
  BrowserViewer: {
    notRecipe: 'Öppna ett recept att importera',
    recipe: 'Spara receptet i Tavo',
    validating: 'Letar efter recept...',
  },
  ImportNote: {
    title: 'Importera recept från text',
    placeholder: 'Klistra in eller skriv receptet som du vill importera',
    import: 'Importera',
    paste: 'Klistra in',
    done: 'Klar',
    dialogueModal: {
      title: 'Gå tillbaka?',
      body: 'Lämna utan att importera',
      primaryButtonText: 'Ja, gå tillbaka',
      secondaryButtonText: 'Avbryt',
    },
    maxCharacters: 'Högsta antal tecken är {{count}}',
    validation: {
      emptyText: {
        title: 'Skriv in ett recept',
        message: 'Du måste skriva in text innan du importerar.',
        buttonText: 'OK',
      },
      textTooLong: {
        title: 'Receptet är för långt',
        message: 'Håll receptet under {{maxCharacters}} tecken. Nuvarande längd: {{currentLength}}',
        buttonText: 'OK',
      },
    },
  },
  RecipeProcessing: {
    processing: 'Bearbetar...',
    queued: 'Snart på tur...',
    deleteConfirmTitle: 'Radera receptet?',
    deleteConfirmBody:
      'Receptet har fastnat i bearbetningen. Om du raderar det går det inte att ångra.',
    deleteConfirmPrimary: 'Radera',
    deleteConfirmSecondary: 'Avbryt',
    deleteErrorTitle: 'Raderingen misslyckades',
    deleteErrorBody: 'Något gick fel när receptet skulle raderas. Försök igen.',
    deleteErrorPrimary: 'OK',
    cancelConfirmTitle: 'Avbryta importen?',
    cancelConfirmBody: 'Receptet tas bort från importkön.',
    cancelConfirmPrimary: 'Avbryt importen',
    cancelConfirmSecondary: 'Behåll',
  },
  AskKiroCardContainer: {
    title: 'Receptassistent',
    ScaleAndConvert: {
      title: 'Skala och omvandla',
    },
    AddToGroceryList: {
      title: 'Lägg till i inköpslista',
    },
  },
  GlobalLoadingFull: {
    title: 'Loggar in',
  },
  GlobalErrorModalText: {
    GeneralError: {
      title: 'Ett fel uppstod',
      primaryButtonText: 'OK',
      body: 'Försök igen senare.',
    },
    FolderNotFound: {
      title: 'Mappen hittades inte',
      body: 'Mappen du letar efter finns inte.',
    },
    FolderDeleted: {
      title: 'Mappen är raderad',
      body: 'Mappen har raderats av sin ägare.',
    },
    FolderLoadTimeout: {
      title: 'Det gick inte att ladda mappen',
      body: 'Mappen tar för lång tid att ladda. Kontrollera din anslutning och försök igen.',
    },
    BrowserError: {
      title: 'Webbläsarfel',
      bodyWithDescription: 'Ett tekniskt fel uppstod i webbläsaren: {{error}}',
      loadFailed: 'Sidan kunde inte laddas',
      serverError: 'Serverfel ({{status}})',
    },
    BrowserContentBlocked: {
      title: 'Innehållet är blockerat',
      body: 'Webbplatsen eller sökningen har blockerats eftersom den kan ha olämpligt innehåll.',
      bodyInappropriateTerms:
        'Din sökning eller URL innehåller ord som inte är tillåtna i säkert surfläge.',
      bodyAppStoreViolation:
        'Webbplatsen har blockerats eftersom innehållet kan strida mot riktlinjerna för App Store.',
    },
    BrowserInvalidUrl: {
      title: 'Ogiltig URL',
      body: 'Ange en giltig webbadress.',
    },
    BrowserPageLoadError: {
      refused:
        'Den här webbplatsen går bara att öppna i en egen flik i webbläsaren. Recepten kan ändå importeras via sina länkar.',
      title: 'Webbläsarfel',
      body: 'Sidan kunde inte laddas. Försök igen.',
    },
  },
  ErrorMessages: {
    RecipeImport: {
      title: 'Fel vid import av recept',
      failedToProcess: 'Misslyckades med att bearbeta receptet',
      unusablePhotos:
        'Du kan importera upp till {{most}} bilder åt gången, som JPG-, PNG-, HEIC- eller WebP-filer på högst {{megabytes}} MB.',
      networkError:
        'Nätverks- eller anslutningsfel. Kontrollera din internetanslutning och försök igen.',
      MultipleImages: {
        title: 'Flera bilder hittades',
        message: 'Kommer bilderna från olika recept, eller är de flera sidor av samma recept?',
        differentRecipes: 'Olika recept',
        sameRecipe: 'Samma recept',
      },
    },
    Buttons: {
      tryAgain: 'Försök igen',
      cancel: 'Avbryt',
      ok: 'OK',
    },
    General: {
      title: 'Vi är ledsna :(',
      body: 'Något gick fel. Ingen fara, vårt team är på det!',
    },
  },
  CreateRecipe: {
    title: 'Skapa recept',
    header: {
      Next: 'Nästa',
    },
    RecipeNameCard: {
      TitleExpanded: 'Receptets namn?',
      TitleCollapsed: 'Namn',
      About: 'Om',
    },
    SaveToFolder: {
      title: 'Spara i mapp',
      save: 'Spara',
      newFolder: 'Ny mapp',
    },
  },
  UseRecipeFieldInfo: {
    EditRecipeName: {
      NamePlaceholder: 'Skriv receptets namn',
      AboutPlaceholder: 'Skriv en beskrivning',
      Rules: {
        Required: 'Namn krävs',
      },
    },
  },
  RecipeMediaCard: {
    title: 'Foton',
  },
  RecipeNotesCard: {
    title: 'Anteckningar',
    placeholder: '+ Lägg till anteckning',
  },
  RecipeDirectionsCard: {
    title: 'Gör så här',
    addStep: '+ Lägg till ditt nästa steg här',
    step: 'Steg',
    sectionPlaceholder: 'Gör så här (avsnitt)',
    directionPlaceholder: '+ Lägg till steg...',
    sectionDialogueModal: {
      title: 'Radera avsnittet?',
      body: 'Alla steg i avsnittet raderas också.',
      primaryButtonText: 'Ja, radera avsnitt',
      secondaryButtonText: 'Avbryt',
    },
    directionDialogueModal: {
      title: 'Radera steget?',
      primaryButtonText: 'Ja, radera steg',
      body: 'Steget raderas.',
    },
  },
  RecipeIngredientsCard: {
    title: 'Ingredienser',
    sectionPlaceholder: 'Ingredienser (avsnitt)',
    ingredientPlaceholder: '+ Lägg till ingrediens...',
    ingredientCount_one: '{{count}} ingrediens',
    ingredientCount_other: '{{count}} ingredienser',
    rules: {
      Required: 'Minst en ingrediens krävs',
    },
    dialogueModal: {
      title: 'Radera avsnittet?',
      body: 'Alla ingredienser i avsnittet raderas också.',
      primaryButtonText: 'Ja, radera avsnitt',
      secondaryButtonText: 'Avbryt',
    },
  },
  Editor: {
    Edit: 'Redigera {{name}}',
    Delete: 'Radera {{name}}',
    Photo: 'Foto {{number}}',
    Play: 'Spela upp video',
    Fewer: 'Färre',
    More: 'Fler',
    SaveFailed: 'Receptet kunde inte sparas. Försök igen.',
    PhotosFailed:
      'Ett eller flera foton kunde inte laddas upp. Kontrollera anslutningen och försök igen.',
  },
  RecipeDetailsCard: {
    title: 'Detaljer',
    Servings: 'Portioner',
    Prep: 'Förberedelse',
    Cook: 'Tillagning',
  },
  EditNote: {
    footer: {
      DialogueModal: {
        title: 'Radera anteckningen?',
        primaryButtonText: 'Ja, radera',
        secondaryButtonText: 'Avbryt',
      },
    },
  },
  RecipeDescriptionInputPresenter: {
    DialogueModal: {
      title: 'Gå tillbaka?',
      body: 'Lämna utan att spara beskrivningen',
      primaryButtonText: 'Ja, gå tillbaka',
      secondaryButtonText: 'Avbryt',
    },
  },
  ScanScreen: {
    Header: 'Importera med bilder',
    title1: 'Börja med ett foto',
    subtitle1: 'Ta upp till 3 bilder så importerar Tavo receptet',
    title2: 'Den perfekta bilden',
    subtitle2:
      'Använd foton som visar både ingredienser och tillagning när du importerar receptet.',
    takePhotos: 'Ta foton (upp till 3)',
    PermissionRequired: 'Behörighet krävs',
    PleaseAllowAccess: 'Tillåt åtkomst till dina foton för att välja bilder.',
    OpenSettings: 'Öppna Inställningar',
    Cancel: 'Avbryt',
  },
  ScanImageUpload: {
    Header: 'Ladda upp en bild',
    title1: 'Välj foton i ditt bibliotek',
    subtitle1: 'Välj upp till 3 bilder så importerar Tavo receptet',
    title2: 'Den perfekta bilden',
    subtitle2:
      'Använd foton som visar både ingredienser och tillagning när du importerar receptet.',
    title3: 'Ljust och tydligt',
    subtitle3: 'Se till att bilden har bra och jämnt ljus så att detaljerna syns väl.',
    subtitle4: 'Visa inte meddelandet igen',
    selectFromGallery: 'Välj från galleriet (upp till 3)',
  },
  ScanPending: {
    textroations: {
      ScanningRecipe: 'Skannar receptet',
      FindingAttributes: 'Hittar egenskaper',
      FormattingRecipe: 'Formaterar receptet',
      GeneratingDirections: 'Skriver tillagningen',
      FindingNotes: 'Hittar anteckningar',
      Gatheringnecessaryequipment: 'Samlar nödvändig utrustning',
      Finalizing: 'Gör klart',
    },
  },
  RecipeInfo: {
    Share: 'Dela',
    Recipe: 'Recept •',
    DeleteRecipe: 'Radera recept',
    RemoveRecipeFromFolder: 'Ta bort recept från den här mappen',
    DialogueModal: {
      title: 'Ta bort recept från',
      remove: 'ta bort',
      delete: 'radera',
      body1: ' blir också ',
      body2: ' för alla du har delat den här mappen med.',
      primaryButtonText: 'Ja, jag vill',
      secondaryButtonText: 'Avbryt',
      removed: 'borttaget',
      deleted: 'raderat',
      titleRemove: 'Ta bort recept från ”{{name}}”?',
      titleDelete: 'Radera ”{{name}}”?',
    },
  },
  RecipeActionsMenu: {
    Deleting: 'Raderar recept...',
    AddToFolder: 'Lägg till i mapp',
    Edit: 'Redigera',
    Share: 'Dela',
    DeleteRecipe: 'Radera recept',
    DialogueModal: {
      title: 'Radera ”{{recipeName}}”?',
      body1: '”{{recipeName}}” raderas permanent. Det går inte att ångra.',
      primaryButtonText: 'Ja, jag vill radera',
      secondaryButtonText: 'Avbryt',
    },
  },
  FolderActionsMenu: {
    Title: 'Mappåtgärder',
    ViewersCannotInvite: 'Läsare kan inte bjuda in',
    Deleting: 'Raderar mapp...',
    Share: 'Dela',
    Edit: 'Redigera',
    DeleteFolder: 'Radera mapp',
    DeleteFolderModal: {
      title: 'Radera den här mappen?',
      body: 'raderas permanent. Det går inte att ångra.',
      primaryButtonText: 'Ja, radera',
      secondaryButtonText: 'Avbryt',
    },
  },
  CreatorActionsMenu: {
    Title: 'Skaparåtgärder',
    ViewProfile: 'Visa profil',
    Share: 'Dela',
  },
  FolderListItem: {
    Recipes_one: 'recept',
    Recipes_other: 'recept',
    NoRecipes: 'Inga sparade recept',
  },
  GeneralErrorModal: {
    title: 'Fel',
    body: 'Försök igen senare',
    primaryButtonText: 'OK',
  },
  AuthScreens: {
    OrSocial: 'eller',
    InputFields: {
      Email: 'E-post',
      Password: 'Lösenord',
    },
    SignUp: {
      Title: 'Skapa ett konto',
      SocialButtons: {
        Google: 'Fortsätt med Google',
        Apple: 'Fortsätt med Apple',
      },
      SignUpButton: 'Registrera dig',
      PasswordRequirements:
        'Ditt lösenord måste ha minst 8 tecken. Vi rekommenderar minst 1 specialtecken.',
      FormRules: {
        Email: {
          Required: 'E-postadress krävs',
          Error: 'Ange en giltig e-postadress.',
        },
        Password: {
          Required: 'Lösenord krävs',
          Error: 'Lösenordet måste ha minst 8 tecken.',
        },
      },
      SignUpError: {
        Unknown: 'Något gick fel, försök igen senare',
        AccountAlreadyExistsError: 'E-postadressen är redan kopplad till ett konto.',
      },
    },
    Login: {
      Title: 'Logga in',
      ForgotPasswordButton: 'Glömt lösenordet?',
      LogInButton: 'Logga in',
      SocialButtons: {
        Google: 'Fortsätt med Google',
        Apple: 'Fortsätt med Apple',
      },
      FormRules: {
        Email: {
          Required: 'E-postadress krävs',
          Error: 'Ange en giltig e-postadress.',
        },
        Password: {
          Required: 'Lösenord krävs',
          Error: 'Lösenord krävs',
        },
      },
      LoginError: {
        UserNotFound: 'Fel e-postadress eller lösenord',
        Unknown: 'Något gick fel, försök igen senare',
      },
    },
    ForgotPassword: {
      FormRules: {
        Email: {
          Required: 'E-postadress krävs',
          Error: 'Ange en giltig e-postadress.',
        },
      },
      Description:
        'Ange e-postadressen du loggar in med, så skickar vi ett e-postmeddelande för att återställa ditt lösenord.',
      SendLinkButton: 'Skicka länk',
      Title: 'Glömt lösenordet',
      DialogueModal: {
        Title: 'Kolla din inkorg',
        Body: 'Om det finns ett konto med den här adressen har vi skickat ett e-postmeddelande för att återställa lösenordet. Kolla din inkorg.',
        PrimaryButtonText: 'OK',
      },
      Error: {
        Unknown: 'Något gick fel, försök igen senare',
      },
    },
  },
  GlobalErrorModal: {
    ShareLinkError: {
      title: 'Fel vid delning av länk',
      body: 'Vi beklagar besväret, försök igen senare',
      primaryButtonText: 'OK, uppfattat!',
    },
    RecipeProcessingError: {
      title: 'Fel vid bearbetning av recept',
      body: 'Vi beklagar besväret. Oroa dig inte, vi ordnar det och meddelar dig när receptet är bearbetat',
      primaryButtonText: 'OK, uppfattat!',
    },
    BrowserError: {
      title: 'Fel vid bearbetning i webbläsaren',
      body: 'Vi beklagar besväret. Oroa dig inte, vi ordnar det och meddelar dig när receptet är bearbetat',
      primaryButtonText: 'OK, uppfattat!',
    },
    RecipeScanningError: {
      title: 'Fel vid skanning av recept',
      body: 'Vi beklagar besväret. Oroa dig inte, vi ordnar det och meddelar dig när receptet är skannat',
      primaryButtonText: 'OK, uppfattat!',
    },
    GenericError: {
      title: 'Något gick fel',
      body: 'Försök igen.',
    },
  },
  RecipePreviewScreen: {
    MenuOptions: {
      SaveToKitchen: 'Spara receptet',
      EditRecipe: 'Redigera recept',
      DeleteRecipe: 'Radera recept',
      AddToFolder: 'Lägg till i mapp',
      ExportAsPDF: 'Exportera som PDF',
      ReportAnIssue: 'Rapportera ett problem',
    },
    Timer: {
      Prep: 'Förberedelse',
      Cook: 'Tillagning',
      AlreadyRunning: 'En timer är redan igång',
      Replace: 'Ersätt',
    },
    LeaveCooking: {
      title: 'Lämna receptet?',
      body: 'Timern och dina bockar försvinner.',
    },
    ActionButtons: {
      Servings_one: '{{count}} portion',
      Servings_other: '{{count}} portioner',
      Share: 'Dela',
    },
    Translation: {
      Translating: 'Översätter receptet...',
      ErrorTitle: 'Översättningen misslyckades',
      ErrorMessage: 'Det gick inte att översätta receptet. Försök igen.',
    },
    MultiTabButton: {
      Ingredients: 'Ingredienser',
      Directions: 'Gör så här',
    },
    NotesCard: {
      title: 'Anteckningar',
    },
    NutritionFactsCard: {
      title: 'Näring • En portion',
      calories: 'Kalorier',
      dailyValue: 'av dagsbehovet',
      protein: 'Protein',
      carbs: 'Kolhydr.',
      fat: 'Fett',
      perServing: 'Per portion',
      dayCal: 'Kost på {{calorieGoal}} kcal/dag',
      Macronutrients: {
        title: 'Makronäring',
        Carbohydrates: 'Kolhydrater',
        Protein: 'Protein',
        Fiber: 'Fiber',
        'Saturated Fat': 'Mättat fett',
        'Trans Fat': 'Transfett',
        Fat: 'Fett',
        Sugar: 'Socker',
        Cholesterol: 'Kolesterol',
        Sodium: 'Natrium',
      },
      Vitamins_and_Minerals: {
        title: 'Vitaminer och mineraler',
        Minerals: {
          Calcium: 'Kalcium',
          Iron: 'Järn',
          Phosphorus: 'Fosfor',
          Potassium: 'Kalium',
          Zinc: 'Zink',
          Copper: 'Koppar',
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
        title: 'Andra näringsämnen',
      },
    },
    DialogueModal: {
      title: 'Radera receptet?',
      primaryButtonText: 'Ja, radera recept',
      secondaryButtonText: 'Avbryt',
    },
    PlatesEducation: {
      NewFeatureBadge: 'Ny funktion',
      Title: 'Visa hur din rätt blev',
      Subtitle: 'Lägg till ditt eget foto på ett recept du har lagat',
      CtaUpload: 'Ladda upp din första tallrik',
    },
    ReduceRecipeCostEducation: {
      Title: 'Sänk receptets kostnad',
      Subtitle: 'Få en billigare version av vilket recept som helst.',
      CtaTryItNow: 'Prova nu',
    },
    LoadingNutrition: 'Laddar näring...',
    ErrorModals: {
      RecipeNotFound: {
        Title: 'Receptet hittades inte',
        Message: 'Vi kunde inte hitta receptet.',
      },
    },
    ForkedRecipe: {
      Title: 'Redigerat av dig',
    },
  },
  RecipePreviewScreenAddRecipeToGroceryList: {
    HeaderTitle: 'Lägg till recept i inköpslista',
    Subtitle: 'Lägg till i inköp',
    AddButton_one: 'Lägg till {{count}}',
    AddButton_other: 'Lägg till {{count}}',
    DialogueModal: {
      Title: 'Receptet är redan tillagt',
      Body: '{{recipeName}} finns redan i inköpslistan. Vill du ersätta de befintliga ingredienserna?',
      PrimaryButtonText: 'Ersätt',
      SecondaryButtonText: 'Avbryt',
    },
  },
  RecipePreview: {
    Ingredients: 'Ingredienser',
    Directions: 'Gör så här',
    Notes: 'Anteckningar',
    NoIngredients: 'Inga ingredienser hittades i inlägget',
    NoIngredientsSubtext: 'Skaparen har inte skrivit ut ingredienserna',
    NoDirections: 'Ingen tillagning hittades i inlägget',
    NoDirectionsSubtext: 'Skaparen har inte skrivit ut tillagningen',
    DmcaUnavailable: 'Receptet är inte tillgängligt',
    DmcaUnavailableSubtext: 'Skaparen har tagit bort det.',
    ReportMissingInfo: 'Rapportera saknad information',
    ImportOutcome: {
      SeeWhyLink: 'Varför det hände',
      EducationCta: 'Se hur du delar rätt',
      Platform: {
        Instagram: 'Instagram',
        TikTok: 'TikTok',
        YouTube: 'YouTube',
        Pinterest: 'Pinterest',
        Facebook: 'Facebook',
        Web: 'webbplatsen',
        Photo: 'fotot',
        Text: 'texten',
        Source: 'källan',
      },
      AccessBlocked: {
        GeneralTitle: 'Vi kommer inte åt det här inlägget på {{platform}}',
        GeneralSubtext:
          'Inlägget är privat eller kräver inloggning. Tavo kan bara importera offentligt innehåll som {{platform}} låter oss läsa.',
        IngredientsTitle: 'Ingredienser inte tillgängliga',
        IngredientsSubtext:
          'Inlägget på {{platform}} är privat, begränsat eller kräver inloggning.',
        DirectionsTitle: 'Tillagning inte tillgänglig',
        DirectionsSubtext: 'Inlägget på {{platform}} är privat, begränsat eller kräver inloggning.',
      },
      ContentGone: {
        GeneralTitle: 'Inlägget på {{platform}} finns inte längre',
        GeneralSubtext: 'Det kan ha raderats, tagits bort eller gjorts privat av skaparen.',
        IngredientsTitle: 'Ingredienser inte tillgängliga',
        IngredientsSubtext: 'Originalinlägget på {{platform}} går inte längre att komma åt.',
        DirectionsTitle: 'Tillagning inte tillgänglig',
        DirectionsSubtext: 'Originalinlägget på {{platform}} går inte längre att komma åt.',
      },
      UnsupportedFormat: {
        GeneralTitle: 'Länkformatet stöds inte',
        GeneralSubtext:
          'Använd inläggets permanenta URL (inte en tillfällig eller utgången delningslänk).',
      },
      NotARecipePhoto: {
        GeneralTitle: 'Det här ser inte ut som en receptbild',
        GeneralSubtext:
          'Prova ett tydligt foto eller en skärmbild där både ingredienser och steg syns.',
        SectionTitle: 'Det här ser inte ut som en receptbild',
        SectionSubtext: 'Prova en tydligare bild med alla ingredienser och hela tillagningen.',
      },
      NotRecipeText: {
        GeneralTitle: 'Texten ser inte ut som ett helt recept',
        GeneralSubtext: 'Klistra in ingredienser med mängder och tillagningen steg för steg.',
        SectionTitle: 'Texten ser inte ut som ett helt recept',
        SectionSubtext: 'Ta med ingrediensernas mängder och tydliga steg.',
      },
      LinkDidNotWork: {
        GeneralTitle: 'Vi kunde inte öppna länken från {{platform}}',
        GeneralSubtext:
          'Dela från {{platform}} till Tavo igen eller kopiera inläggets hela URL på nytt.',
      },
      TransientRetry: {
        GeneralTitle: 'Anslutningsproblem med {{platform}}',
        GeneralSubtext: 'Det går oftast över. Försök igen om några minuter.',
      },
      SomethingWentWrong: {
        GeneralTitle: 'Vi kunde inte slutföra importen',
        GeneralSubtext:
          'Försök igen. Om det fortsätter kan du rapportera det, så undersöker vi saken.',
      },
      NoRecipeDetected: {
        Social: {
          GeneralTitle: 'Vi kunde inte hitta något helt recept i inlägget på {{platform}}',
          GeneralSubtext:
            'Vi kollade bildtexten och tillgängliga data, men hittade inte tillräckligt med ingredienser och steg.',
          IngredientsTitle: 'Inga ingredienser hittades i inlägget på {{platform}}',
          IngredientsSubtext:
            'Receptet kanske bara finns i videon, i kommentarerna eller bakom en extern länk.',
          DirectionsTitle: 'Ingen tillagning hittades i inlägget på {{platform}}',
          DirectionsSubtext:
            'Tillagningen kanske bara finns i videon, i kommentarerna eller bakom en extern länk.',
        },
        Blog: {
          GeneralTitle: 'Vi kunde inte hitta något recept på sidan',
          GeneralSubtext: 'Sidan laddades, men den ser inte ut som en receptsida.',
          IngredientsTitle: 'Inga ingredienser hittades på sidan',
          IngredientsSubtext:
            'Prova receptets direkta URL i stället för en startsida, kategori eller sida med sökresultat.',
          DirectionsTitle: 'Ingen tillagning hittades på sidan',
          DirectionsSubtext:
            'Prova receptets direkta URL i stället för en startsida, kategori eller sida med sökresultat.',
        },
        Image: {
          GeneralTitle: 'Vi kunde inte läsa något recept från bilden',
          GeneralSubtext: 'Se till att bilden är skarp och att hela recepttexten syns.',
          IngredientsTitle: 'Inga ingredienser hittades i bilden',
          IngredientsSubtext: 'Prova en tydligare bild med hela ingredienslistan.',
          DirectionsTitle: 'Ingen tillagning hittades i bilden',
          DirectionsSubtext: 'Prova en tydligare bild med alla steg.',
        },
        Note: {
          GeneralTitle: 'Vi kunde inte hitta något helt recept i texten',
          GeneralSubtext: 'Lägg till mängder och tillagningen steg för steg för bästa resultat.',
          IngredientsTitle: 'Inga ingredienser hittades i texten',
          IngredientsSubtext: 'Lägg till ingredienser med mängder (till exempel: 2 dl mjöl).',
          DirectionsTitle: 'Ingen tillagning hittades i texten',
          DirectionsSubtext: 'Lägg till tydliga instruktioner steg för steg.',
        },
      },
      SeeWhy: {
        Title: 'Om importen',
        Headline: 'Det här hände på {{platform}}',
        ReasonsTitle: 'Varför det kanske inte fungerade',
        NextStepsTitle: 'Prova detta härnäst',
        AccessBlocked: {
          Bullet1: 'Inlägget är privat, begränsat eller kräver inloggning på {{platform}}.',
          Bullet2: 'Be om en offentlig länk till inlägget eller receptets URL.',
          Bullet3: 'Eller klistra in ingredienser och steg själv.',
        },
        ContentGone: {
          Bullet1: 'Inlägget på {{platform}} kan ha tagits bort, raderats eller gjorts privat.',
          Bullet2: 'Öppna originallänken i {{platform}} för att se om det finns kvar.',
        },
        UnsupportedFormat: {
          Bullet1: 'Den här typen av länk går inte att importera.',
          Bullet2: 'Dela URL:en till ett permanent inlägg, en reel, en video eller ett recept.',
        },
        NotARecipePhoto: {
          Bullet1: 'Vi kunde inte hitta någon recepttext i bilden.',
          Bullet2: 'Ta om fotot så att ingredienser och steg är tydliga och syns helt.',
        },
        NoRecipeDetected: {
          Social: {
            Bullet1: 'Vi kunde inte hitta tillräckligt med recepttext i inlägget.',
            Bullet2:
              'Hela recept finns ofta i kommentarer, bakom länken i biografin eller på webbplatser.',
            Bullet3: 'Prova att importera den länken eller klistra in recepttexten.',
          },
          Blog: {
            Bullet1:
              'Länken verkar inte gå till ett recept (utan till en startsida, kategorisida eller liknande).',
            Bullet2: 'Använd receptets direkta URL med ingredienser och instruktioner.',
          },
          Image: {
            Bullet1:
              'Texten i bilden var inte tillräckligt läsbar för att vi säkert skulle hitta receptet.',
            Bullet2: 'Använd en bild med högre upplösning och alla ingredienser och steg.',
          },
          Note: {
            Bullet1: 'Vi kunde inte hitta både ingredienser och tillagning i texten.',
            Bullet2: 'Klistra in ett helt recept med mängder och steg i rätt ordning.',
          },
        },
        NotRecipeText: {
          Bullet1: 'Vi hittade text, men den var inte uppbyggd som ett helt recept.',
          Bullet2: 'Ta med mängder och steg och försök sedan igen.',
        },
        LinkDidNotWork: {
          Bullet1: 'Länken från {{platform}} kan vara ofullständig eller ha gått ut.',
          Bullet2: 'Öppna inlägget i {{platform}} och dela till Tavo igen.',
        },
        TransientRetry: {
          Bullet1: '{{platform}} kanske begränsar antalet förfrågningar just nu.',
          Bullet2: 'Vänta lite och försök sedan med samma länk igen.',
        },
        TryNext: {
          Instagram: {
            Bullet1: 'Dela URL:en till ett offentligt inlägg (inte privat innehåll).',
            Bullet2: 'Se till att receptet finns i bildtexten eller den översta kommentaren.',
            Bullet3: 'Finns receptet bakom länken i biografin, importera den sidan direkt.',
          },
          TikTok: {
            Bullet1: 'Dela URL:en till en offentlig TikTok-video.',
            Bullet2: 'Recepttexten ska finnas i bildtexten eller kommentarerna.',
            Bullet3: 'Länkar skaparen till en receptsida, importera den länken direkt.',
          },
          YouTube: {
            Bullet1: 'Dela den offentliga videons URL.',
            Bullet2: 'Använd videor vars beskrivning har ingredienser och steg.',
            Bullet3: 'Finns receptet bakom en länk i beskrivningen, importera den sidan.',
          },
          Pinterest: {
            Bullet1: 'Öppna pinnen och dela dess direkta URL.',
            Bullet2: 'Använd pins med recepttext eller en länk till receptet.',
            Bullet3: 'Länkar pinnen till en receptsida, importera den sidan direkt.',
          },
          Facebook: {
            Bullet1: 'Dela en länk till ett offentligt inlägg.',
            Bullet2: 'Använd inlägg med recepttext i bildtexten eller kommentarerna.',
            Bullet3: 'Finns det en extern länk till receptet, importera den sidan.',
          },
          Web: {
            Bullet1: 'Använd receptsidans exakta URL (inte startsida eller kategori).',
            Bullet2: 'Se till att ingredienser och tillagning syns på sidan.',
            Bullet3: 'Undvik om möjligt sidor med betalvägg eller spärr.',
          },
          Default: {
            Bullet1: 'Använd en direkt, offentlig länk till receptet.',
            Bullet2: 'Välj helst källor med tydliga ingredienser och tydlig tillagning.',
          },
        },
      },
    },
    NutritionPanel: {
      title: 'Näring',
      calories: 'Kalorier',
      dailyValue: 'Dagligt värde',
      protein: 'Protein',
      carbs: 'Kolhydr.',
      fat: 'Fett',
      perServing: 'Per portion',
      dayCal: 'Kost på {{calorieGoal}} kcal/dag',
    },
  },
  Reviews: {
    Title: 'Recensioner',
    AnonymousUser: 'Anonym',
    YouBadge: 'Du',
    ExampleBadge: 'Exempel',
    ReviewRecipe: 'Recensera receptet',
    AddFirst: 'Bli först',
    EditYourReview: 'Redigera din recension',
    ShowMore: 'Visa fler recensioner',
    LoadMoreError: 'Det gick inte att ladda fler recensioner. Tryck för att försöka igen.',
    RatingsLabel_one: '{{count}} betyg',
    RatingsLabel_other: '{{count}} betyg',
    ReviewsLabel_one: '{{count}} recension',
    ReviewsLabel_other: '{{count}} recensioner',
    DeleteError: 'Något gick fel. Försök igen.',
    Cancel: 'Avbryt',
    Report: {
      Title: 'Rapportera recensionen?',
      Subtitle: 'Hjälp oss att förstå problemet',
      Confirm: 'Rapportera',
      DetailPlaceholder: 'Fler detaljer (valfritt)',
      SuccessTitle: 'Rapporten är skickad',
      SuccessBody: 'Tack för att du sa till. Vårt team tittar på det.',
      Reasons: {
        inappropriate: 'Olämpligt',
        spam: 'Skräppost',
        off_topic: 'Utanför ämnet',
        harassment: 'Trakasserier',
        misinformation: 'Felaktig information',
        other: 'Annat',
      },
    },
    Actions: {
      Edit: 'Redigera',
      Delete: 'Radera',
      Report: 'Rapportera',
      SendFriendRequest: 'Skicka vänförfrågan',
    },
    RatingStep: {
      Title: 'Hur var receptet?',
      Subtitle: 'Dela din upplevelse med gemenskapen',
    },
    PhotoStep: {
      RemovePhoto: 'Ta bort fotot',
      Title: 'Lägg till ett foto',
      Subtitle: 'Visa gemenskapen hur din rätt såg ut. (Valfritt, men vi vill gärna se!)',
      AddPhoto: 'Lägg till ett foto',
      TakePhoto: 'Ta ett foto',
      Preview: 'Förhandsvisning',
    },
    TextStep: {
      Title: 'Skriv en recension',
      Subtitle: 'Dela detaljer som hjälper andra',
      Placeholder: 'Vad skulle du ändra? Utbyten, tips, justeringar...',
    },
    Confirmation: {
      Title: 'Tack för att du delar',
      Subtitle: 'Recensioner som din hjälper andra att laga rätten varje dag. Fortsätt så!',
    },
    WriteReview: {
      Back: 'Tillbaka',
      Next: 'Nästa',
      Done: 'Klar',
      ExitTitleEdit: 'Kassera ändringarna?',
      DiscardChanges: 'Kassera ändringar',
      KeepEditing: 'Fortsätt redigera',
      ExitTitleNew: 'Kassera recensionen?',
      DiscardReview: 'Ja, kassera',
      KeepWriting: 'Fortsätt skriva',
      ProfanityTitle: 'Recensionen skickades inte',
      ProfanityError: 'Din recension innehåller olämpligt språk. Ändra den innan du skickar.',
      ErrorTitle: 'Kunde inte skicka recensionen',
      ErrorBody: 'Något gick fel. Försök igen.',
      PhotoNotAdded: 'Din recension är sparad, men fotot kunde inte läggas till.',
      ReplacePlateTitle: 'Ersätta befintlig tallrik?',
      ReplacePlateBody: 'Din nuvarande tallrik för receptet ersätts med fotot från din recension.',
      ReplacePlateConfirm: 'Ja, ersätt',
      ReplacePlateCancel: 'Avbryt',
    },
    YourReviews: {
      ViewRecipe: 'Visa recept',
      EmptyFirstTitle: 'Recensera ditt första recept!',
      EmptyTasteLine: 'Dina recensioner lär Tavo din smak',
      EmptyCta: 'Recensera',
      EmptyTitle: 'Inga recensioner än',
      FriendsOnly: 'Recensioner är bara synliga för vänner.',
      EmptySubtitle: 'När du betygsätter och recenserar recept hittar du dem här igen.',
      DeleteTitle: 'Radera recensionen?',
      DeleteError: 'Det gick inte att radera recensionen. Försök igen.',
      ConfirmDelete: 'Radera',
      CancelDelete: 'Avbryt',
    },
    ShareCTA: {
      Title: 'Receptet är recenserat!',
      ShareButton: 'Dela receptet',
      MaybeLater: 'Kanske senare',
      ShareMessage: 'Jag recenserade precis {{recipeName}} på Tavo! "{{reviewText}}"',
      ReviewCount: '{{ordinalCount}}',
      ShareMessageRatingOnly: 'Jag gav precis {{recipeName}} {{stars}} av 5 stjärnor på Tavo!',
    },
    ShowMoreText: 'Visa mer',
  },
  ReportAnIssue: {
    Header: 'Rapportera ett problem',
    title: 'Rapportera ett problem med importen',
    subtitle: 'Berätta vad som gick fel med din import så att vi kan rätta till det!',
    AddDetails: 'Lägg till detaljer',
    subtitle2: 'Skriv detaljer här',
    NoIngredientsPresetDetails: 'Ingredienserna visas inte',
    NoDirectionsPresetDetails: 'Tillagningen visas inte',
    IssueAbout: 'Vad gäller problemet?',
    subtitle3: 'Välj orsak',
    Cancel: 'Avbryt',
    IssueOptions: {
      Option1: 'Problem med ingredienser',
      Option2: 'Problem med tillagning',
      Option3: 'Båda',
      Option4: 'Annat',
    },
    CharacterLimit: 'tecken',
    Submit: 'Skicka',
    DialogueModal: {
      title: 'Tack för din rapport!',
      body: 'Din feedback hjälper oss att göra Tavo bättre. Vi är på gång!',
      primaryButtonText: 'Okej',
    },
  },
  Social: {
    FriendsSection: {
      Title: 'Vänner',
      AddFriendButton: 'Lägg till en vän',
    },
    FriendsPlates: {
      EmptyTitle: 'Se vad dina vänner lagar',
      NoPlatesTitle: 'Inga tallrikar från vänner än',
      AddFriendsCta: 'Hitta vänner',
      SectionTitle: 'Vänners tallrikar',
    },
    TrendingPlates: {
      SectionTitle: 'Populära tallrikar',
    },
    CreatorsSection: {
      Title: 'Skapare',
    },
  },
  Creator: {
    Main: {
      title: 'Skapare',
      Explore: 'Utforska',
      Following: {
        title: 'Följer',
        Following: 'Följer',
        Empty: 'Skaparna du följer visas här',
      },
      Search: {
        Empty: 'Sök efter en skapare genom att skriva användarnamnet',
        Error: 'Något gick fel, försök igen senare',
        title: 'Sök efter skapare',
      },
    },
    Profile: {
      follow: 'Följ',
      following: 'Följer',
      editProfile: 'Redigera profil',
    },
    Settings: {
      title: 'Inställningar för skaparprofil',
      CreatorAccount: {
        title: 'Skaparkonto',
        ShareProfile: {
          title: 'Dela profil',
          ShareProfile: 'Dela profil',
          CopyLink: 'Kopiera länk',
        },
        ManageFolders: {
          title: 'Hantera mappar',
        },
        ManageRecipes: 'Hantera recept',
        Earnings: {
          title: 'Din förtjänst',
          AddPayoutMethod: {
            title: 'Lägg till en utbetalningsmetod',
            body: 'För att få betalt behöver du berätta vart vi ska skicka dina pengar.',
            Close: 'Stäng',
            SetUpPayouts: 'Ordna utbetalningar',
          },
          TotalEstimatedRewards: {
            title: 'Uppskattad ersättning hittills',
            ViewBalance: 'Visa saldo',
          },
          OverView: {
            title: 'Översikt',
            Last30days: 'Senaste 30 dagarna',
            EstimatedRewards: 'Uppskattad ersättning',
            TotalSubscriptions: 'Prenumerationer totalt',
          },
        },
        PaymentsAndPayouts: 'Betalningar och utbetalningar',
      },
    },
    Search: {
      NoRecipesSearch: 'Det gick inte att hitta något recept som matchar din sökning.',
      NoFoldersSearch: 'Det gick inte att hitta någon mapp som matchar din sökning.',
      NoRecipesDatabase: 'Skaparen har inga recept än',
      NoFoldersDatabase: 'Skaparen har inga mappar än',
    },
    Errors: {
      CreatorNotFound: {
        Message: 'Skaparen hittades inte',
        ButtonText: 'Gå tillbaka',
      },
    },
  },
  ExportMarkdownBottomSheet: {
    SelectSectionsToInclude: 'Välj avsnitt att ta med',
    Preview: 'Förhandsvisning',
    Copy: 'Kopiera',
    Copied: 'Kopierat!',
    MarkdownOptions: {
      RecipeName: 'Receptets namn',
      Description: 'Beskrivning',
      Times: 'Tider (förberedelse, tillagning, totalt)',
      Servings: 'Portioner',
      Ingredients: 'Ingredienser',
      Directions: 'Gör så här',
      Notes: 'Anteckningar',
      Nutrition: 'Näringsinformation',
    },
    Exporting: 'Exporterar...',
    Export: 'Exportera',
    ShareRecipeAsPDF: 'Dela {{recipeName}} som PDF',
    ExportError: 'Fel vid export av recept',
  },
  RecipeMarkdownFormatter: {
    RecipeName: 'Receptets namn',
    Description: 'Beskrivning',
    Times: {
      Prep: 'Förberedelse',
      Cook: 'Tillagning',
      Total: 'Totalt',
    },
    Servings: 'Portioner',
    Ingredients: 'Ingredienser',
    Directions: 'Gör så här',
    Notes: 'Anteckningar',
    Nutrition: 'Näringsinformation',
    TotalCalories: 'Kalorier totalt',
    Fat: 'Fett',
    Carbohydrates: 'Kolhydrater',
    Protein: 'Protein',
  },
  CreatorKitchen: {
    Header: {
      Title: {
        Recipes: 'Hantera recept',
        Folders: 'Hantera mappar',
        Default: 'Hantera kök',
      },
      Filter: {
        All: {
          Recipes: 'Alla recept',
          Folders: 'Alla mappar',
        },
        Private: 'Privat • Bara du',
        PublicFree: 'Offentligt • Gratis',
        Default: 'Filter',
      },
    },
    CreateNew: {
      Recipe: 'Skapa nytt recept',
      Folder: 'Skapa ny mapp',
      Default: 'Skapa ny',
    },
    SearchFieldHint: {
      Recipes: 'Sök bland dina recept...',
      Folders: 'Sök bland dina mappar...',
      Default: 'Sök...',
    },
    SyncRecipes: 'Synka recept',
  },
  SentryDefaultFallback: {
    title: 'Hoppsan! Något gick fel',
    subtitle: 'Vi har problem med att ladda det här just nu. Försök igen om en stund.',
    reportIssue: 'Rapportera problem',
    backToHome: 'Tillbaka till startsidan',
  },
  UserProfile: {
    Friends: 'Vänner',
    Recipes: 'Recept',
    Folders: 'Mappar',
    EmptyState: {
      title: 'Inga recept eller mappar att se än.',
    },
    DialogueModal: {
      title: 'Sluta följa?',
      primaryButtonText: 'Ja, sluta följa',
      secondaryButtonText: 'Avbryt',
    },
    Privacy: {
      Private: 'Kontot är privat',
      Follow: 'Bli vänner för att se mappar och recept.',
    },
    FollowingLabel: 'Följer',
    Follow: 'Följ',
    FoldersScreen: {
      Title: 'Mappar från {{name}}',
      Empty: 'Inga mappar än.',
    },
  },
  UserPlates: {
    Title: 'Tallrikar från {{name}}',
  },
  Favorites: {
    Title: 'Favoriter',
    Edit: 'Redigera',
    Done: 'Klar',
  },
  ChooseFavoritePlate: {
    Title: 'Välj en tallrik som favorit',
    EligibilityNote: 'Bara tallrikar som är länkade till ett recept kan bli favoriter',
    EmptyTitle: 'Inga tallrikar att visa än',
    EmptySubtitle: 'Gå till ett recept → lägg till ett tallriksfoto → kom tillbaka hit',
    MakePublicTitle: 'Göra tallriken offentlig?',
    MakePublicBody: 'Favoriter måste vara offentliga, och den här tallriken är privat.',
    MakePublicConfirm: 'Ja, gör offentlig',
    MakePublicCancel: 'Avbryt',
  },
  AddPlateModal: {
    AddPlate: 'Lägg till tallrik',
    Adding: 'Lägger till...',
    SavePlate: 'Spara',
    Saving: 'Sparar...',
    VisibilityPublic: 'Offentligt',
    VisibilityPrivate: 'Privat',
    LinkRecipe: 'Länka ett recept',
    RecipeLinked: 'Receptet är länkat',
  },
  LinkRecipeToPlate: {
    Title: 'Länka ett recept till din tallrik',
  },
  PlateActionsMenu: {
    Edit: 'Redigera',
    ReplacePhoto: 'Byt foto',
    Delete: 'Radera',
    ReplacePhotoModal: {
      Title: 'Ersätta befintlig tallrik?',
      Subtitle: 'Det valda receptet har redan en tallrik (ett foto)',
      PrimaryButtonText: 'Ja, ersätt',
      SecondaryButtonText: 'Avbryt',
    },
    DeleteModal: {
      Title: 'Radera tallriken?',
      PrimaryButtonText: 'Radera',
      SecondaryButtonText: 'Avbryt',
    },
    DiscardModal: {
      Title: 'Kassera tallriken?',
      Subtitle: 'Det valda fotot sparas inte.',
      PrimaryButtonText: 'Kassera',
      SecondaryButtonText: 'Fortsätt redigera',
    },
  },
  PlateImageModal: {
    ReplacingPhoto: 'Byter foto…',
    DeletingPlate: 'Raderar tallriken…',
    Like: 'Gilla',
  },
  MyTasteProfile: {
    Title: 'Tavo för {{name}}',
    UnlockCard: {
      Title: 'Lås upp din smakprofil',
      Subtitle_one:
        'Spara {{count}} recept till så börjar Tavo rekommendera sådant du verkligen kommer att älska.',
      Subtitle_other:
        'Spara {{count}} recept till så börjar Tavo rekommendera sådant du verkligen kommer att älska.',
      Count: '{{count}} av {{total}}',
      RecipesToGo_one: '{{count}} recept kvar',
      RecipesToGo_other: '{{count}} recept kvar',
    },
    AnalyzingCard: {
      Title: 'Analyserar din smakprofil',
      Subtitle: 'Allt är klart — Tavo lär sig fortfarande av det du sparar. Titta in snart igen.',
    },
    TasteDetails: {
      TasteUmami: 'Det matiga djupet som får det att vattnas i munnen',
      TasteSweet: 'Sötman i allt du lagar och bakar',
      TasteAromatics: 'Örterna, kryddorna och lökarna som bygger smak',
      TasteSpice: 'Hettan och värmen i allt du lagar',
      TasteAcidity: 'Citrusen och syran som lyfter en rätt',
      TasteRichness: 'Fettet och det krämiga som ger rätter fyllighet',
    },
  },
  YourPreferences: {
    Diet: {
      title: 'Diet',
      type1: 'Klassisk',
      type2: 'Vegansk',
      type3: 'Vegetarisk',
      type4: 'Medelhavskost',
      type5: 'Keto',
      type6: 'Pescetariansk',
      type7: 'Annat',
    },
    UnitDisplay: {
      descriptionTitle: 'Dina önskade enheter',
      description: 'Välj hur Tavo visar mått i recept.',
      type1: 'Original',
      type2: 'Metriskt',
      type3: 'USA',
      subtitle1: 'som i receptet',
      subtitle2: 'g, ml, kg',
      subtitle3: 'koppar, oz, lb',
    },
    Currency: {
      descriptionTitle: 'Valuta för dina receptkostnader',
      description: 'Välj hur Tavo visar uppskattade receptkostnader och besparingar.',
      countries: {
        US: 'USA',
        CA: 'Kanada',
        EU: 'Euro',
        GB: 'Storbritannien',
        SE: 'Sverige',
        NO: 'Norge',
        DK: 'Danmark',
        PL: 'Polen',
        RO: 'Rumänien',
        AU: 'Australien',
        MX: 'Mexiko',
        BR: 'Brasilien',
        CO: 'Colombia',
        AR: 'Argentina',
        CL: 'Chile',
        PE: 'Peru',
        UY: 'Uruguay',
        BO: 'Bolivia',
        PY: 'Paraguay',
        VE: 'Venezuela',
        TR: 'Turkiet',
        IL: 'Israel',
        SA: 'Saudiarabien',
        AE: 'Förenade Arabemiraten',
        IN: 'Indien',
        JP: 'Japan',
        KR: 'Sydkorea',
        MY: 'Malaysia',
        ZA: 'Sydafrika',
        ID: 'Indonesien',
        VN: 'Vietnam',
        PH: 'Filippinerna',
        EG: 'Egypten',
        BD: 'Bangladesh',
        PK: 'Pakistan',
        NG: 'Nigeria',
        IR: 'Iran',
        RU: 'Ryssland',
        CN: 'Kina',
      },
    },
    Nutrition: {
      descriptionTitle: 'Dagligt kalorimål',
      description: 'Sätt ett dagligt kalorimål så att Tavo kan anpassa näringen till dig.',
      unit: 'kcal',
      description2: 'De flesta väljer 1800–2500 kcal beroende på sina mål.',
      saveChanges: 'Spara ändringar',
    },
  },
  InviteSuccessModal: {
    YouInvitedFolder: 'Du bjöd in {{invitedNames}} till din delade mapp',
    YouInvitedGroceryList: 'Du bjöd in {{invitedNames}} till din inköpslista',
    YouInvitedMealPlan: 'Du bjöd in {{invitedNames}} till din måltidsplan',
    Continue: 'Fortsätta',
    other: 'till',
    others: 'till',
  },
  PasswordlessAuth: {
    BottomSheet: {
      titleSignUp: 'Registrera dig',
      titleLogin: 'Logga in',
      signInWithApple: 'Logga in med Apple',
      signInWithGoogle: 'Logga in med Google',
      continueWithEmail: 'Fortsätt med e-post',
      termsPrefix: 'Genom att fortsätta med Tavo godkänner du',
      termsOfConditions: 'användarvillkoren',
      and: 'och',
      privacyPolicy: 'integritetspolicyn',
    },
    EmailInput: {
      titleSignUp: 'Registrera dig',
      titleSignIn: 'Logga in',
      emailLabel: 'E-post',
      emailPlaceholder: 'E-post',
      continueButton: 'Fortsätta',
      errorInvalidEmail: 'Ange en giltig e-postadress',
      errorGeneric: 'Något gick fel. Försök igen.',
    },
    VerifyCode: {
      title: 'Bekräfta din e-postadress',
      subtitleNewAccount: 'Ange den 6-siffriga koden som vi nyss skickade till {{email}}',
      subtitleExistingAccount: 'Ange den 6-siffriga koden som vi nyss skickade till {{email}}',
      resend: 'Skicka igen',
      resending: 'Skickar igen...',
      verifying: 'Verifierar...',
      signInWithPassword: 'Logga in med lösenord i stället',
      errorNoToken: 'Koden stämmer, men inloggningen misslyckades. Försök igen.',
      errorAuthFailed: 'Inloggningen misslyckades. Försök igen.',
      errorGeneric: 'Något gick fel. Försök igen.',
      errorResendFailed: 'Misslyckades med att skicka koden igen. Försök igen.',
    },
    FormRules: {
      Email: {
        Required: 'Ange din e-postadress',
        Error: 'Ange en giltig e-postadress',
      },
    },
  },
  Announcements: {
    Results_one: '{{count}} resultat',
    Results_other: '{{count}} resultat',
    RecipeSaved: 'Receptet har sparats: {{name}}',
    ImportFailed: 'Importen misslyckades',
    TimeIsUp: 'Steg {{number}}: tiden är ute',
    Moved: 'Plats {{place}} av {{count}}',
    Deleted: 'Raderat: {{name}}',
    ListLeft: 'Listan har lämnats: {{name}}',
  },
  Sorting: {
    Move: 'Flytta {{name}}',
    Up: 'Flytta upp',
    Down: 'Flytta ner',
  },
  ImagePicker: {
    AddPhoto: 'Lägg till foto',
    ChangePhoto: 'Byt foto',
  },
  FriendInvite: {
    error: 'Misslyckades med att acceptera vänförfrågan',
    notFoundError: 'Inbjudan är ogiltig eller inte längre tillgänglig.',
    expiredError: 'Inbjudan har gått ut.',
    alreadyProcessedError: 'Inbjudan har redan använts.',
    selfInviteError: 'Du kan inte acceptera din egen inbjudan.',
  },
  RecipeIngredientScanLoadingScreen: {
    ProgressBar: {
      Processing: 'Bearbetar förfrågan...',
      Scanning: 'Skannar ingredienser...',
      Finishing: 'Snart klart...',
    },
    BottomContainer: {
      Title: 'Vill du inte vänta?',
      Subtitle: 'Tavo sparar i bakgrunden',
    },
  },
  TotalSavings: {
    DeletedSubtitle: 'De billigare recepten bakom summan har tagits bort',
    Title: 'Sparat totalt',
    HeaderTitle: 'Besparingar i detalj',
    TotalSavingsLabel: 'Sparat totalt',
    EmptyTitle: 'Inga besparingar än',
    EmptySubtitle: 'Sänk kostnaden för ett recept för att börja spara',
  },
  ReduceRecipeCost: {
    Title: 'Sänk receptets kostnad',
    CardTitle: 'Receptkostnad',
    EstimatedCostLabel: 'Uppskattad kostnad',
    ReducedCostLabel: 'Sänkt kostnad',
    TotalEstimatedCostLabel: 'Uppskattad kostnad totalt',
    IngredientsLabel: 'Ingredienser',
    CostPerServingLabel: 'Kostnad per portion',
    CostBreakdownHeader: 'Kostnader i detalj',
    SavingsBreakdownHeader: 'Besparingar i detalj',
    FindWaysToSave: 'Hitta sätt att spara',
    NothingToSave: 'Vi hittade inga billigare ingredienser till receptet.',
    SaveOnRecipe: 'Spara på det här receptet',
    TotalSavedLabel: 'Sparat totalt',
    PerServingLabel: 'Per portion',
    SaveBadgePrefix: 'Spara ',
    AlreadyBudgetFriendlyHeader: 'Redan prisvärt',
    SlideToSave: 'Dra för att spara',
    SlideToSavePartial_one: 'Dra för att spara ({{count}})',
    SlideToSavePartial_other: 'Dra för att spara ({{count}})',
    Loading: {
      Analyzing: 'Analyserar dina ingredienser…',
      FindingSavings: 'Hittar sätt att spara på receptet…',
      Reducing: 'Sänker receptets kostnad åt dig…',
      BottomTitle: 'Hittar dina bästa besparingar',
      BottomSubtitle: 'Det tar oftast några sekunder',
    },
    LoadingAnimationLabel: 'Räknar...',
  },
  WhatIsNewEducation: {
    HomeButton: 'Nyheter',
    Header: {
      Title: 'Nyhet: Tavo-profiler',
      Subtitle: 'Din matlagning har äntligen fått ett hem.',
    },
    Features: {
      Feature_1_Your_Plates: {
        Title: 'Dina tallrikar',
        Subtitle: 'Varje rätt du lagar eller äter, på bild.',
      },
      Feature_2_Taste_Profile: {
        Title: 'Smakprofiler',
        Subtitle: 'Byggda av varje recept du har sparat, och mer.',
      },
      Feature_3_Favorites: {
        Title: 'Favoriter',
        Subtitle: 'Fäst dina fyra bästa tallrikar. Gör profilen till din.',
      },
      Feature_4_Social_Tab: {
        Title: 'Vänfliken',
        Subtitle: 'Se vad dina vänner har lagat',
      },
    },
    Footer: {
      Title: 'Din profil är klar',
      Button: 'Nu kör vi',
    },
    Badge: {
      SummerRelease: 'Sommarnyheter',
    },
  },
  Friends: {
    FollowingTab: 'Följer',
    FollowersTab: 'Följare',
    EmptyFollowingTitle: 'Du följer ingen',
    EmptyFollowersTitle: 'Inga följare än',
    EmptyFollowersSubtitle: 'När någon följer dig visas det här.',
    FindFriendsCta: 'Hitta vänner',
    RemoveFollowerTitle: 'Ta bort {{username}} som följare?',
    RemoveFollowerPrimary: 'Ta bort följare',
    RemoveFollowerSecondary: 'Avbryt',
    UnfollowAction: 'Sluta följa',
    RemoveFriendAction: 'Ta bort vän',
    UnfollowTitle: 'Sluta följa {{username}}?',
    RemoveFriendTitle: 'Ta bort {{username}} som vän?',
    SearchPlaceholder: 'Sök efter användarnamn',
    SuggestedTab: 'Förslag',
    ContactsTab: 'Kontakter',
    SuggestedEmpty: 'Det finns inga förslag just nu.',
    ContactsV2Placeholder: 'Inga kontakter hittades än. Bjud in dina kontakter till Tavo.',
    InviteButton: 'Bjud in vänner som inte finns på Tavo',
    InviteRowButton: 'Bjud in',
  },
  AllPlates: {
    Empty: 'Inga tallrikar än',
  },
};
