/*
 * Supplies the German interface text as one nested constant of strings, grouped by screen or
 * feature, with no functions of its own. A text is reached by its key path, so
 * Common.RelativeTime.JustNow yields "gerade eben". Names in double braces, such as {{count}} or
 * {{name}}, are plain characters here and have to be filled in by whatever displays the string.
 * The import is type-only: it lets the compiler check the object's shape and leaves nothing behind
 * at run time.
 */
import type { TextCatalogue } from './catalogue';

export const deTranslation: TextCatalogue = {
  Common: {
    RelativeTime: {
      JustNow: 'gerade eben',
      Minute_one: 'vor {{count}} Minute',
      Minute_other: 'vor {{count}} Minuten',
      Hour_one: 'vor {{count}} Stunde',
      Hour_other: 'vor {{count}} Stunden',
      Day_one: 'vor {{count}} Tag',
      Day_other: 'vor {{count}} Tagen',
      Month_one: 'vor {{count}} Monat',
      Month_other: 'vor {{count}} Monaten',
      Year_one: 'vor {{count}} Jahr',
      Year_other: 'vor {{count}} Jahren',
    },
    Duration: {
      Minutes_one: '{{count}} Min.',
      Minutes_other: '{{count}} Min.',
      Hours_one: '{{count}} Std.',
      Hours_other: '{{count}} Std.',
      HoursAndMinutes: '{{time}} Std.',
      None: '- Min.',
    },
    Quoted: '„{{name}}“',
    Labelled: '{{label}}:',
    Owner: 'Inhaber',
    Unknown: 'Unbekannt',
    UnknownCreator: 'Creator unbekannt',
    Controls: {
      Home: 'Start',
      Social: 'Freunde',
      More: 'Mehr',
      Search: 'Suchen',
      Translate: 'Übersetzen',
      Play: 'Abspielen',
      Pause: 'Pausieren',
      Previous: 'Zurück',
      Forward: 'Vorwärts',
      Reload: 'Neu laden',
      Reset: 'Zurücksetzen',
      GridView: 'Rasteransicht',
      Unread: 'Ungelesen',
      Loading: 'Wird geladen',
      FollowName: '{{name}} folgen',
      FollowingName: 'Gefolgt: {{name}}',
      FriendsName: 'Freunde: {{name}}',
      InviteName: '{{name}} einladen',
      MoreName: 'Mehr zu {{name}}',
      SaveName: '{{name}} speichern',
      StepTimer: 'Timer für Schritt {{number}}',
      MinuteMore: 'Eine Minute mehr',
      MinuteLess: 'Eine Minute weniger',
      VideoPosition: 'Stelle im Video',
      ShowPassword: 'Passwort anzeigen',
      HidePassword: 'Passwort verbergen',
    },
    System: {
      AllowNotifications: 'Darf Tavo dir Mitteilungen senden?',
      Allow: 'Erlauben',
      DontAllow: 'Nicht erlauben',
      BrowserSettings: 'Was diese Seite darf, legst du in den Einstellungen deines Browsers fest.',
      PhoneSettings:
        'Auf dem Handy öffnen sich hier die Systemeinstellungen von Tavo. Im Browser entscheidet die Konsole über Mitteilungen.',
    },
  },
  Home: {
    Recipes: {
      title: 'Rezepte',
      CreateRecipe: {
        NextRecipe: 'Speichere dein nächstes Rezept!',
        FirstRecipe: 'Probier den smarten Import!',
      },
      Empty: 'Speichere dein erstes Rezept',
    },
    Folders: {
      title: 'Ordner',
      CreateFolder: {
        NextFolder: 'Nächster Ordner!',
        FirstFolder: 'Erster Ordner!',
      },
    },
    FirstRecipeSaved: {
      Title1: '1.',
      Title2: 'Rezept gespeichert!',
      Subtitle: 'Teile es mit jemandem, der es lieben würde.',
      ShareCta: 'Rezept teilen',
      MaybeLater: 'Vielleicht später',
    },
    TasteProfileCelebration: {
      Title: 'Dein Geschmacksprofil ist da!',
      Subtitle: 'Je mehr du speicherst, desto besser kennt Tavo deinen Geschmack',
      ShareCta: 'Geschmacksprofil teilen',
      DismissCta: 'Das behalte ich für mich',
    },
    ClipboardRecipeUrl: {
      Title: 'Speichere dein Rezept',
      Subtitle: 'In deiner Zwischenablage liegt die URL einer Website.',
      Paste: 'Einfügen',
    },
  },
  SearchPlaceholder: {
    title: 'Gespeicherte Rezepte suchen...',
    cancel: 'Abbrechen',
  },
  Settings: {
    title: 'Einstellungen',
    ProfileCard: {
      title: 'Profil',
      Stats: {
        Recipes: 'Rezepte',
        Plates: 'Teller',
        Reviews: 'Rezensionen',
        Folders: 'Ordner',
      },
      ViewProfile: 'Profil ansehen',
      TasteProfile: {
        Unlock: 'Schalte dein Geschmacksprofil frei',
        Count: '{{count}} von {{total}}',
        ShowMore: 'Mehr anzeigen',
        AccuracySubtitle: 'Wird genauer, je mehr Rezepte du speicherst',
      },
      Banner: {
        AddBannerPhoto: 'Bannerfoto hinzufügen',
        ReplaceBannerPhoto: 'Bannerfoto ersetzen',
        RecropBannerPhoto: 'Bannerfoto bearbeiten',
        SaveBanner: 'Banner speichern',
        DeleteBanner: 'Banner löschen',
        SaveError: 'Dein Banner konnte nicht gespeichert werden. Versuch es bitte noch einmal.',
        CropError: 'Dein Banner konnte nicht zugeschnitten werden. Versuch es bitte noch einmal.',
        RecropLoadFailedTitle: 'Foto konnte nicht geladen werden',
        RecropLoadFailedMessage: 'Versuch es noch einmal oder wähle ein anderes Bannerfoto.',
        PhotoAccessTitle: 'Zugriff auf Fotos nötig',
        PhotoAccessMessage:
          'Erlaube in den Einstellungen den Zugriff auf deine Fotos, um ein Bannerbild auszuwählen.',
        PhotoSelectionFailedTitle: 'Fotoauswahl fehlgeschlagen',
        PhotoSelectionFailedMessage: 'Wähle dein Foto bitte noch einmal aus.',
        DeleteFailedTitle: 'Löschen fehlgeschlagen',
        DeleteFailedMessage:
          'Dein Banner konnte nicht entfernt werden. Versuch es bitte noch einmal.',
        DimensionsLoadError:
          'Dieses Foto konnte nicht geladen werden. Wähle bitte ein anderes Bild.',
        Saving: 'Wird gespeichert...',
        Deleting: 'Wird gelöscht...',
      },
      ProfileTabs: {
        PlatesTab: {
          OwnPlates: 'Deine Teller',
          OtherPlates: 'Teller',
          EmptyOwnTitle: 'Mahlzeiten, an die man sich gern erinnert',
          EmptyOwnSubtitle: 'Deine Essensmomente, alle an einem Ort',
          AddFirstPlate: 'Ersten Teller hinzufügen',
          AddPlate: 'Teller hinzufügen',
          EmptyOtherTitle: 'Noch keine Teller',
          EmptyOtherSubtitle: 'Hier erscheinen die Gerichte, sobald die ersten gepostet sind',
          SeeAllPlates: 'Alle Teller ansehen',
          ViewRecipe: 'Rezept ansehen',
          NewFeatureEducation: {
            Title: 'Neu: Deine Teller',
            Subtitle:
              'Füge Fotos von allem hinzu, was du kochst oder isst. Du findest sie in deinem Profil.',
            CtaButton: 'Jetzt ausprobieren',
          },
        },
        ReviewsTab: {
          Title: 'Rezensionen',
        },
        RecipesTab: 'Rezepte',
        RecipesTabContent: {
          FriendsOnlyTitle: 'Diese Rezepte sind nur für Freunde',
          FriendsOnlySubtitle: 'Werdet Freunde, um die Sammlung zu sehen',
          ViewProfileEmptyTitle: 'Noch keine Rezepte gespeichert',
          ViewProfileEmptySubtitle: 'Gespeicherte Rezepte erscheinen hier',
        },
      },
    },
    Account: {
      title: 'Konto',
      PersonalInfo: {
        title: 'Persönliche Daten',
        YourName: 'Dein Name',
        YourUsername: 'Dein Benutzername',
        YourBio: 'Über mich',
        YourEmail: 'Deine E-Mail',
        BioLabel: 'Über mich',
        BioPlaceholder: 'Schreib etwas Kurzes über dich…',
        BioSheetTitle: '„Über mich“ bearbeiten',
        BioDone: 'Fertig',
        BioClear: 'Leeren',
        BioCounter: '{{current}}/{{max}}',
        ResetPassword: 'Passwort zurücksetzen',
        Hello: 'Hallo',
        Chef: 'Chefkoch',
        DialogueModal: {
          title: 'Schau in dein Postfach',
          body: 'Wir haben dir eine E-Mail geschickt. Folge den Anweisungen darin, um dein Passwort zurückzusetzen.',
          primaryButtonText: 'OK',
        },
        BioProfanityError:
          'Dein Text enthält unangemessene Sprache. Ändere ihn bitte vor dem Speichern.',
        PhotoUploadError: {
          title: 'Foto konnte nicht hochgeladen werden',
          message: 'Wähle dein Foto bitte noch einmal aus.',
        },
      },
      Notifications: {
        title: 'Mitteilungen',
      },
      Privacy: {
        title: 'Privatsphäre',
        privateAccount: 'Privates Konto',
        statusPublic: 'Öffentlich',
        statusPrivate: 'Privat',
        description:
          'Wenn dein Konto öffentlich ist, können alle auf Tavo dein Profil, deine Teller und deine Rezensionen sehen.\n\nWenn dein Konto privat ist, sehen deine Teller und Rezensionen nur Follower, denen du auch folgst. Manches in deinem Profil, etwa dein Profilbild und dein Benutzername, ist für alle auf Tavo sichtbar.',
        errorTitle: 'Privatsphäre nicht geändert',
        loadError:
          'Deine Privatsphäre-Einstellung konnte nicht geladen werden. Versuch es bitte noch einmal.',
        saveError:
          'Deine Privatsphäre-Einstellung konnte nicht geändert werden. Versuch es bitte noch einmal.',
      },
      AdminImpersonation: {
        title: 'Als Nutzer anmelden (Admin)',
      },
      YourReviews: {
        title: 'Deine Rezensionen',
      },
      YourFriends: {
        title: 'Deine Freunde',
        NoUsersFound: 'Niemanden gefunden',
        ShareInviteMessageIOS: 'Komm zu mir auf Tavo!',
        ShareInviteMessageWithUsername: 'Komm zu mir (@{{username}}) auf Tavo!',
      },
      YourPreferences: {
        title: 'Deine Vorlieben',
        Item1: {
          title: 'Ernährung',
          headerTitle: 'Deine Ernährung',
        },
        Item2: {
          title: 'Maßeinheiten',
          headerTitle: 'Bevorzugte Einheiten',
        },
        Item4: {
          title: 'Bevorzugte Währung',
          headerTitle: 'Bevorzugte Währung',
        },
        Item3: {
          title: 'Nährwerte',
        },
      },
    },
    Support: {
      title: 'Hilfe',
      ContactUs: {
        title: 'Kontakt',
        ShareYourThoughts: 'Sag uns, was du denkst',
        ChatWithSupport: 'Mit dem Support chatten',
        ChatError: {
          title: 'Chat konnte nicht geöffnet werden',
          message: 'Versuch es noch einmal oder schreib uns unten eine E-Mail.',
        },
      },
      AboutUs: {
        title: 'Über uns',
        Text: 'Danke, dass du Tavo nutzt! Wir sind ein kleines Team und möchten Menschen den Alltag leichter machen. Deine Unterstützung bedeutet uns unglaublich viel, und wir freuen uns sehr, dass du dabei bist. Viel Spaß beim Kochen!',
        Version: 'Version {{version}}',
      },
      TavoEducation: {
        title: 'Erste Schritte mit Tavo',
      },
      WhatIsNew: {
        title: 'Neuigkeiten',
      },
      LanguageSelect: {
        title: 'Sprache',
        languages: {
          'en-GB': {
            name: 'Englisch, Großbritannien',
            subtitle: 'English, UK',
          },
          en: {
            name: 'Englisch, USA',
            subtitle: 'English, US',
          },
          he: {
            name: 'Hebräisch',
            subtitle: 'עברית',
          },
          es: {
            name: 'Spanisch',
            subtitle: 'Español',
          },
          ko: {
            name: 'Koreanisch',
            subtitle: '한국어',
          },
          ja: {
            name: 'Japanisch',
            subtitle: '日本語',
          },
          fa: {
            name: 'Farsi',
            subtitle: 'فارسی',
          },
          ch: {
            name: 'Chinesisch',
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
            name: 'Deutsch',
            subtitle: 'Deutsch',
          },
          nl: {
            name: 'Niederländisch',
            subtitle: 'Nederlands',
          },
          pt: {
            name: 'Portugiesisch',
            subtitle: 'Português',
          },
          tr: {
            name: 'Türkisch',
            subtitle: 'Türkçe',
          },
          fr: {
            name: 'Französisch',
            subtitle: 'Français',
          },
          it: {
            name: 'Italienisch',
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
            name: 'Dänisch',
            subtitle: 'Dansk',
          },
          id: {
            name: 'Indonesisch',
            subtitle: 'Indonesia',
          },
          ms: {
            name: 'Malaiisch',
            subtitle: 'Melayu',
          },
          no: {
            name: 'Norwegisch',
            subtitle: 'Norsk',
          },
          pl: {
            name: 'Polnisch',
            subtitle: 'Polski',
          },
          ro: {
            name: 'Rumänisch',
            subtitle: 'Română',
          },
          sv: {
            name: 'Schwedisch',
            subtitle: 'Svenska',
          },
        },
      },
      Support: {
        title: 'Hilfe',
        DeleteAccount: {
          title: 'Konto löschen',
          Text: 'Bevor wir deine Daten löschen, beantworte uns bitte noch eine Frage.',
          ContinueButton: 'Weiter',
          Options: {
            DeletePermanently: {
              title: 'Alles endgültig löschen',
            },
          },
        },
        DeleteAccountConfirmation: {
          title: 'Warum löschst du heute dein Konto?',
          subtitle: 'Beantworte uns bitte noch kurz eine Frage, bevor du gehst',
          messagePlaceholder: 'Schreib deine Nachricht',
          characterCount: '{{count}}/500 Zeichen',
          submitButton: 'Absenden und Konto löschen',
          modalTitle: 'Konto löschen',
          modalDeleteButton: 'Verstanden, löschen',
          modalCancelButton: 'Abbrechen',
          modalSubtitle: 'Dein Konto und alle seine Daten werden endgültig gelöscht.',
        },
      },
    },
    Legal: {
      title: 'Rechtliches',
      TermsOfService: {
        title: 'Nutzungsbedingungen',
      },
      PrivacyPolicy: {
        title: 'Datenschutzerklärung',
      },
      CreatorContract: {
        title: 'Creator-Vertrag',
      },
    },
    SavingsCard: {
      AccumulatedSubtitle: 'gespart',
      SeeAllSavingsCta: 'Ersparnis ansehen',
    },
    Logout: {
      title: 'Abmelden',
      unsent: 'Änderungen, die noch nicht gesendet wurden, gehen verloren.',
      primaryButtonText: 'Ja, abmelden',
      secondaryButtonText: 'Abbrechen',
    },
  },
  GroceryHeader: {
    title: 'Einkaufsliste',
    Edit: {
      title: 'Bearbeiten',
    },
    Done: {
      title: 'Fertig',
    },
    InfoMenu: {
      MarkAllAsCompleted: {
        title: 'Alles als erledigt markieren',
      },
      CopyToClipboard: {
        title: 'In die Zwischenablage kopieren',
      },
      Delete: {
        title: 'Liste löschen',
      },
      Leave: {
        title: 'Liste verlassen',
      },
    },
    ClearAll: {
      title: 'Alles löschen',
    },
  },
  AddRecipeToGroceryList: {
    SearchPlaceholder: {
      title: 'Deine Rezepte durchsuchen...',
    },
    emptyState: {
      title: 'Keine Rezepte für deine Einkaufsliste gefunden.',
    },
    AddButton: 'Hinzufügen',
    NotAdded: 'Noch nicht auf der Liste und weiterhin ausgewählt:',
  },
  GroceryRecipeList: {
    AddRecipe: {
      addToList: 'Rezept hinzufügen',
    },
    title: 'Rezepte',
  },
  GroceryListScreen: {
    Loading: {
      title: 'Neue Zutaten werden verarbeitet...',
    },
    DialogueModal: {
      titleAdmin: 'Einkaufsliste löschen?',
      titleCollaborator: 'Einkaufsliste verlassen?',
      bodyAdmin: '„{{name}}“ wird gelöscht.',
      bodyCollaborator: 'Du verlässt „{{name}}“.',
      titleItems: 'Alle Artikel löschen?',
      titleRecipeItems: 'Artikel von „{{name}}“ löschen?',
      bodyItems: 'Sie werden für alle auf dieser Liste gelöscht.',
      primaryButtonAdmin: 'Ja, löschen',
      primaryButtonCollaborator: 'Ja, verlassen',
      secondaryButton: 'Abbrechen',
    },
    GroceryAddItemCard: {
      title: 'Nächsten Artikel hinzufügen',
      subtitle: 'Nächste Zutat hinzufügen',
    },
    RenameList: {
      title: 'Liste umbenennen',
      listName: 'Name der Liste',
    },
    ShareCard: {
      title: 'Liste mit Freunden teilen',
      subtitle: 'Füge jemanden hinzu, damit ihr die Liste gemeinsam pflegen könnt.',
      shareCtaTitle: 'Liste teilen',
    },
    ShareModal: {
      title: 'Alle im Haus auf einem Stand.',
      subtitle: 'Eure Einkaufsliste aktualisiert sich in Echtzeit, damit alle dasselbe sehen.',
      buttonText: 'Jemanden einladen',
    },
    GroceryCompleteCard: {
      title: 'Erledigte Artikel',
      clear: 'Leeren',
    },
    GroceryListSort: {
      title: 'Sortieren nach',
      options: {
        ByAisle: 'Nach Gang',
        ByRecipe: 'Nach Rezept',
      },
    },
    SwitchList: {
      title: 'Liste wechseln',
      buttonText: 'Neue Liste erstellen',
    },
    CreateNewList: {
      title: 'Neue Liste erstellen',
      listName: 'Name der Liste',
    },
    ShareList: {
      title2: 'Teilen und zusammenarbeiten',
      CopyLink: 'Link kopieren',
      SendInvitationViaSms: 'Einladung per SMS senden',
      Rename: 'Umbenennen',
      ManageAccess: 'Zugriff verwalten',
      InviteFriend: 'Freunde einladen',
      shareMessage: 'Mach mit bei meiner Liste „{{listName}}“ auf Tavo! {{link}}',
    },
    SelectList: {
      title: 'In welche Liste möchtest du importieren?',
    },
    InviteToList: {
      Invite: 'Einladen',
      EmptyFriends:
        'Um eine Einkaufsliste gemeinsam zu nutzen, müsst ihr Freunde sein. Dazu folgt ihr einander',
      AllFriendsAdded: 'Alle deine Freunde machen schon bei dieser Liste mit.',
      ErrorTitle: 'Einladung fehlgeschlagen',
      ErrorBody: 'Versuch es bitte später noch einmal.',
    },
    youHaveBeenInvitedTo: {
      title: 'Du bist eingeladen zu',
      buttonText: 'Annehmen',
      invitedBy: 'Eingeladen von {{inviterName}}',
      autoFriendNote: 'Wenn du annimmst, werdet ihr auch Freunde',
    },
    invitationError: {
      title: 'Fehler bei der Einladung',
      notFound: 'Diese Einladung ist ungültig oder nicht mehr verfügbar.',
      expired: 'Diese Einladung ist abgelaufen.',
      alreadyProcessed: 'Diese Einladung wurde schon verwendet.',
      selfInvite: 'Deine eigene Einladung kannst du nicht annehmen.',
      resourceMissing: 'Diese Einkaufsliste gibt es nicht mehr.',
      generic: 'Die Einladung konnte nicht geladen werden.',
    },
    dismiss: 'Schließen',
    manageListAccess: {
      title: 'Zugriff auf die Liste verwalten',
      people_one: '{{count}} dabei',
      people_other: '{{count}} dabei',
      removeCollaborator: {
        title: 'Mitglied entfernen?',
        body: ' verliert den Zugriff auf diese Liste',
        primaryButtonText: 'Entfernen',
        secondaryButtonText: 'Abbrechen',
      },
    },
    shareList: {
      emptyList: 'Die Liste ist leer',
      linkCopied: 'Link kopiert!',
      smsError: 'SMS fehlgeschlagen',
      contentCopied: 'Inhalt der Liste in die Zwischenablage kopiert',
      allItemsCompleted: 'Alle Artikel sind erledigt',
      completeError:
        'Die Artikel konnten nicht als erledigt markiert werden. Versuch es bitte noch einmal.',
      copyError: 'Der Link konnte nicht kopiert werden',
      generateLinkError: 'Der Einladungslink konnte nicht erstellt werden',
    },
    processingInvitation: 'Einladung wird verarbeitet',
    pleaseWait: 'Einen Moment, wir prüfen deine Einladung...',
    invitationAccepted: 'Einladung angenommen!',
    alreadyCollaborator: 'Du machst hier schon mit!',
    openGroceryList: 'Einkaufsliste öffnen',
    ingredientToast: {
      processing: 'wird verarbeitet',
      added: 'hinzugefügt',
      processingIngredients: 'Zutaten werden verarbeitet',
      addedIngredients: 'Zutaten hinzugefügt',
    },
    DiscardInputModal: {
      Title: 'Nichts mehr hinzufügen?',
      Body: 'Der eingegebene Text geht verloren.',
      PrimaryButtonText: 'Ja, aufhören',
      SecondaryButtonText: 'Weiter bearbeiten',
    },
    Aisles: {
      Produce: 'Obst und Gemüse',
      Meat: 'Fleisch',
      Seafood: 'Fisch und Meeresfrüchte',
      Dairy: 'Milchprodukte',
      Bakery: 'Brot und Gebäck',
      PastaRiceAndGrains: 'Nudeln, Reis und Getreide',
      Baking: 'Backzutaten',
      CannedGoods: 'Konserven',
      OilsAndCondiments: 'Öle und Saucen',
      Spices: 'Gewürze',
      NutsAndSeeds: 'Nüsse und Samen',
      Chilled: 'Kühlregal',
      Frozen: 'Tiefkühlkost',
      Snacks: 'Snacks',
      Drinks: 'Getränke',
      Household: 'Haushalt',
      PersonalCare: 'Körperpflege',
      Baby: 'Baby',
      Pets: 'Haustiere',
      Other: 'Sonstiges',
      Others: 'Weitere',
    },
  },
  DeliverGroceries: {
    title: 'Einkauf liefern lassen',
    footer: 'Es werden nur Geschäfte angezeigt, die zurzeit zu dir liefern.',
    notAvailable: 'In deiner Region werden noch keine Lebensmittel geliefert.',
    loading: 'Verfügbare Geschäfte werden geladen...',
    error: 'Die Geschäfte konnten nicht geladen werden. Versuch es bitte noch einmal.',
  },
  MealPlanScreen: {
    SwitchPlan: {
      title: 'Plan wechseln',
      buttonText: 'Neuen Plan erstellen',
    },
    CreateNewPlan: {
      title: 'Neuen Plan erstellen',
      planName: 'Name des Plans',
    },
    SelectPlan: {
      title: 'In welchen Plan möchtest du importieren?',
    },
    InviteToList: {
      EmptyFriends:
        'Um einen Essensplan gemeinsam zu nutzen, müsst ihr Freunde sein. Dazu folgt ihr einander',
      AllFriendsAdded: 'Alle deine Freunde machen schon bei diesem Plan mit.',
    },
  },
  Actions: {
    Title: 'Rezept hinzufügen\u00A0mit',
    PromoCard: {
      Title: 'Rezepte aus sozialen Medien importieren',
    },
    Image: {
      title: 'Bild',
    },
    Create: 'Erstellen',
    Save: 'Speichern',
    Clear: 'Leeren',
    characters: 'Zeichen',
    Manual: {
      title: 'Manuell',
    },
    Links: {
      title: 'Links (URL)',
      bottomSheet: {
        title: 'Rezept importieren',
        subtitle: 'URL eines Rezepts einfügen',
        importButton: 'Importieren',
        pasteButton: 'Link einfügen',
      },
      loadingState: {
        Collectingingredients: 'Zutaten werden gesammelt',
        Identifyingdirections: 'Zubereitung wird erkannt',
        Importing: 'Wird importiert',
        Justasec: 'Einen Moment...',
        Finalizing: 'Letzte Handgriffe',
      },
    },
    Browser: {
      title: 'Browser',
    },
    Scan: {
      title: 'Scannen',
    },
    Text: {
      title: 'Text',
    },
    Folder: {
      title: 'Ordner',
      createFolder: {
        title: 'Ordner erstellen',
        name: 'Name',
        create: 'Erstellen',
        clear: 'Leeren',
      },
    },
  },
  SaveYourProgress: {
    Title: 'Sichere deinen Fortschritt',
    SettingUpAccount: 'Dein Konto wird eingerichtet...',
  },
  AppOnboarding: {
    ButtonSignUp: 'Los geht’s',
    Login: 'Anmelden',
    Title: 'Alle deine Rezepte\nan einem Ort',
    TitleVariantB: 'Behalte jedes Rezept.\nWo du es auch findest.\nMit zweimal Tippen.',
    Pages: {
      LanguageSelect: {
        Title: 'Wähle deine Sprache',
      },
      GoBackToAuth: {
        Title: 'Ganz von vorn beginnen?',
        Body: 'Dein Fortschritt wird nicht gespeichert. Du musst dich neu anmelden oder registrieren, um weiterzumachen.',
        ButtonGoBack: 'Ja, von vorn beginnen',
        ButtonContinue: 'Weitermachen',
      },
      Testimonial: {
        Title: 'Gemacht für alle,',
        TitleHighlight: 'die zu Hause kochen',
        Subtitle: 'damit du Ordnung hast und beim Kochen Zeit und Geld sparst',
        TestimonialOne: {
          Title: 'Alle gespeicherten Posts an einem Ort',
          Review:
            'Hunderte gespeicherte Posts, die du nie wiederfindest? Teile sie mit Tavo, und sie sind wirklich geordnet.',
          UserName: 'Für alle, die Videos speichern',
        },
        TestimonialTwo: {
          Title: 'Schluss mit Rezept-Screenshots',
          Review:
            'Ein Handy voller Screenshots ist kein Kochbuch. Scanne sie einmal und koche dann mit Tavo',
          UserName: 'Für alle, die Screenshots machen',
        },
      },
      TimeCookPerWeek: {
        ButtonNext: 'Weiter',
      },
      WhereDoYouSaveRecipes: {
        Title: 'Woher hast du deine Rezepte bisher?',
        Subtitle: 'Wähle eine Antwort',
        ButtonNext: 'Weiter',
        Options: {
          Instagram: 'Instagram',
          Tiktok: 'TikTok',
          Google: 'Google',
          Other: 'Woandersher',
        },
      },
      ImportRecipesGuideIntro: {
        Title: 'Super!',
        Subtitle:
          'Tavo importiert Rezepte von den meisten Seiten, zum Beispiel {{option}}, und vielen mehr!',
        ButtonNext: 'Zeig mir, wie',
      },
      HowOldAreYou: {
        Title: 'Wie alt bist du?',
        Subtitle: 'So verstehen wir besser, wer Tavo nutzt',
        ButtonNext: 'Weiter',
        ErrorSave: 'Etwas ist schiefgelaufen. Versuch es bitte noch einmal.',
        Options: {
          TwentyFourOrLess: '24 und jünger',
          TwentyFiveToThirtyFour: '25-34',
          ThirtyFiveToFortyFour: '35-44',
          FortyFiveToFiftyFour: '45-54',
          FiftyFiveOrMore: '55+',
        },
      },
      WhatIsYourGoal: {
        Title: 'Was sind deine Ziele?',
        Subtitle: 'So können wir dein Tavo besser auf dich abstimmen.',
        ButtonNext: 'Weiter',
        ButtonSelectAll: 'Alle auswählen',
        Options: {
          TrackRecipes: 'Alle Rezepte an einem Ort haben',
          DiscoverRecipes: 'Neue Rezepte entdecken',
          CreateSharedGroceryLists: 'Einkaufslisten gemeinsam führen ',
          CreateSharedMealPlans: 'Essenspläne gemeinsam machen',
          SaveTimeAndMoney: 'Zeit und Geld sparen',
        },
      },
      ThankYouForTrustingUs: {
        ButtonNext: 'Weiter',
      },
      ImportRecipesFromAnywhere: {
        Title: 'Rezepte aus {{option}} importieren',
        Subtitle: 'Beispiel: {{option}}',
        ButtonTryNow: 'Jetzt ausprobieren',
      },
      HowToImportRecipes: {
        Title: 'Beispiel: {{option}}',
        ButtonNext: 'Weiter!',
        TapHint: 'Tippe hier',
        Instagram: {
          Step1: 'Tippe auf „Teilen“',
          Step2: 'Tippe auf „Teilen in ...“',
          Step3: 'Tippe auf „Tavo“',
          Step4: 'In deinem Tavo gespeichert!',
          Step5: 'Rezept importiert!',
        },
        Tiktok: {
          Step1: 'Such dir ein Rezept aus',
          Step2: 'Tippe auf „Mehr“',
          Step3: 'Tippe auf „Tavo“',
          Step4: 'In deinem Tavo gespeichert!',
          Step5: 'Rezept importiert!',
        },
        Google: {
          Step1: 'Und schon:',
          Step2: 'In deinem Tavo gespeichert!',
        },
      },
      WhoDoYouShareRecipesWith: {
        Title: 'Mit wem teilst du Rezepte?',
        ButtonNext: 'Weiter',
        Options: {
          PartnerOrSpouse: 'Partner oder Partnerin',
          Friends: 'Freunde',
          MyKids: 'Meine Kinder',
          Siblings: 'Geschwister',
          Other: 'Andere',
        },
      },
      RecipesAreMeantToBeShared: {
        Title: 'Rezepte sind zum Teilen da',
        Subtitle:
          'Mit lieben Menschen schmeckt Essen noch besser. Fang jetzt an, mit Tavo zu teilen',
        SubtitleVariantB:
          'Deine Rezeptsammlung sagt viel über dich. Teile sie mit Freunden, die kochen.',
        ButtonShowMeHow: 'Zeig mir, wie',
      },
      HowToShareFolders: {
        Title: 'Ordner gemeinsam mit Freunden führen',
        ButtonNext: 'Weiter',
      },
      HowToCreateGroceryLists: {
        Title: 'Einkaufslisten mit deinem Haushalt erstellen',
        ButtonNext: 'Weiter',
      },
      HowToSeeFriendsRecipes: {
        Title: 'Sieh die Rezepte deiner Freunde',
        ButtonNext: 'Das ist toll!',
      },
      YouAreInGoodCompany: {
        Title: 'Du bist in guter Gesellschaft',
        Subtitle: 'Tavo hilft dir, in der Küche Zeit und Geld zu sparen',
        ButtonNext: 'Los geht’s',
      },
      TasteProfileTeaser: {
        Title: 'Je mehr du speicherst, desto besser kennt dich Tavo.',
        UserName: 'Alex’',
        Tavo: 'Tavo',
        TasteUmami: 'Umami',
        TasteSweet: 'Süße',
        TasteAromatics: 'Aromen',
        TasteSpice: 'Schärfe',
        TasteAcidity: 'Säure',
        TasteRichness: 'Fülle',
        ButtonNext: 'Klingt gut',
      },
      MoneySavingwithTavo: {
        Title: 'Spar Geld bei jedem Rezept',
        Subtitle: 'Tavo schlägt dir günstigere Zutaten vor.',
        ButtonNext: 'Klingt gut',
      },
      RateUs: {
        Title: 'Gib uns eine Bewertung',
        Subtitle: 'Tavo ist für Menschen wie dich gemacht',
        UsersCount: 'Die Tavo-Community',
        RatingOneReview:
          'Scanne, kopiere oder teile es, und das Rezept ist da, wenn du kochen willst.',
        RatingOneUserName: 'Für alle, die Screenshots machen',
        RatingTwoReview:
          'Rezepte aus Instagram und TikTok gingen früher verloren. In Tavo findest du sie leicht wieder.',
        RatingTwoUserName: 'Für alle, die Videos speichern',
      },
      NotificationsPermission: {
        Title: 'Verpasse nichts',
        Subtitle1: 'Erlaube Mitteilungen, damit du mitbekommst, was deine Freunde kochen.',
        CardTimestamp: 'vor 10 Min.',
        CardTitle: 'Köstlicher Teller! 🍽️',
        CardSubtitle: 'Dein Teller sieht großartig aus! Alex gefällt er.',
        Subtitle2: 'Wähle im nächsten Schritt „Erlauben“, um Mitteilungen von Tavo zu erhalten.',
        ButtonNext: 'Mitteilungen einstellen',
        TitleVariantB: 'Verpasse nichts',
        Subtitle1VariantB: 'Erlaube Mitteilungen, damit du mitbekommst, was deine Freunde kochen.',
        Subtitle2VariantB:
          'Wähle im nächsten Schritt „Erlauben“, um Mitteilungen von Tavo zu erhalten.',
        ButtonNextVariantB: 'Mitteilungen einstellen',
      },
      CreateUsername: {
        Title: 'Wähle deinen Benutzernamen',
        Subtitle:
          'Mit Benutzernamen findet ihr euch als Freunde und teilt Ordner und Einkaufslisten.',
        ButtonNext: 'Weiter',
        UsernameAlreadyTaken: 'Dieser Benutzername ist nicht verfügbar.',
        ErrorUnknown: 'Ein Fehler ist aufgetreten. Versuch es bitte noch einmal.',
        NameInputField: {
          Title: 'Dein Benutzername',
          Placeholder: 'Dein Benutzername',
        },
        FormRules: {
          Name: {
            Required: 'Gib bitte deinen Benutzernamen ein',
            MinLength: 'Der Benutzername muss länger als 5 Zeichen sein',
            MaxLength: 'Der Benutzername darf höchstens 20 Zeichen haben',
            InvalidUsernameFormat:
              'Der Benutzername braucht mindestens einen Buchstaben und darf nur Buchstaben, Ziffern, - und _ enthalten',
          },
          PrivacyPolicy: {
            Required: 'Lies bitte die Datenschutzerklärung',
          },
          TermsOfUse: {
            Required: 'Lies bitte die Nutzungsbedingungen',
          },
        },
        NameLengthCounter: 'Zeichen',
      },
      ReferralCode: {
        Title: 'Empfehlungscode eingeben (optional)',
        Subtitle: 'Du kannst diesen Schritt überspringen',
        ButtonNext: 'Weiter',
        ButtonSkip: 'Überspringen',
        InputField: {
          Placeholder: 'Empfehlungscode',
          ButtonSubmit: 'Senden',
        },
        Success: 'Empfehlungscode eingelöst!',
        ReferredBy: 'Empfohlen von {{username}}',
        CodeApplied: 'Dein Empfehlungscode wurde eingelöst',
        Error: {
          InvalidFormat: 'Der Code hat ein ungültiges Format',
          CodeNotFound: 'Code nicht gefunden',
          InvalidCode: 'Ungültiger Empfehlungscode',
          AlreadyUsed: 'Du hast schon einen Code verwendet',
          SelfReferral: 'Dein eigener Code gilt hier nicht',
          Unknown: 'Ein Fehler ist aufgetreten',
        },
      },
    },
  },
  WelcomeBack: {
    title: 'Willkommen zurück!',
    subtitle: 'Wieder anmelden als',
    continueButton: 'Weiter',
    continueWithGoogle: 'Weiter mit Google',
    emailOneTimeCode: '6-stelliger Code per E-Mail',
    differentAccount: 'Anderes Konto verwenden',
  },
  WelcomeToTavo: {
    Title: 'Willkommen bei Tavo',
    AddShortcut: 'Tavo-Kurzbefehl hinzufügen',
    ShareToTavo: 'So teilst du mit Tavo',
    ImportRecipesFrom: 'Rezepte importieren aus:',
    Instagram: 'Instagram',
    TikTok: 'TikTok',
    Facebook: 'Facebook',
    Browser: 'Browser',
  },
  FTUWelcomeBanner: {
    Title: 'Speichere dein nächstes Rezept!',
    ActiveTitle: 'Weiter so!',
    Item_1_Title: 'Speichere ein Rezept',
    Item_1_ActiveTitle: 'Speichere 5 Rezepte',
    Item_1_ActiveSubtitle: 'Schalte dein Geschmacks\u00ADprofil frei',
    Item_2_Title: 'Folge Freunden',
    Item_2_Subtitle: 'Sieh, was sie kochen',
  },
  YourKitchen: {
    Sort: {
      Recent: 'Zuletzt',
    },
    FolderList: {
      CreateFolder: {
        title: 'Neuen Ordner erstellen',
      },
      CreateNextFolder: {
        title: 'Nächsten Ordner erstellen',
      },
      subtitle: 'Behalte den Überblick',
    },
    RecipeList: {
      CreateRecipe: {
        title: 'Neues Rezept erstellen',
      },
    },
  },
  FolderPresenter: {
    AccessLost: 'Du hast keinen Zugriff mehr',
    FriendAccess: {
      title: 'Dieser Ordner ist privat',
      subtitle: 'Bitte um Zugriff auf diesen Ordner, um seinen Inhalt zu sehen.',
    },
    CollaboratorsCount: {
      oneOther: '+ 1 weitere Person',
      manyOthers: '+ {{count}} weitere',
    },
    Recipes: {
      title_one: '{{count}} Rezept',
      title_other: '{{count}} Rezepte',
      NoRecipes: 'In diesem Ordner sind keine Rezepte',
    },
    ActionButtons: {
      AddRecipes: 'Rezepte hinzufügen',
      Share: 'Teilen',
    },
    ShareCard: {
      title: 'Ordner mit Freunden teilen',
      subtitle: 'Füge jemanden hinzu, damit ihr den Ordner gemeinsam pflegen könnt.',
      shareCtaTitle: 'Ordner teilen',
    },
    ShareModal: {
      title: 'Entscheidet zusammen, was es gibt.',
      subtitle: 'Teile diesen Ordner, und du und deine Lieben habt sofort dieselben Rezepte.',
      buttonText: 'Ordnerlink per SMS senden',
    },
    FolderInfo: {
      Edit: 'Bearbeiten',
      Add: 'Zu diesem Ordner hinzufügen',
      Delete: 'Ordner löschen',
      ManageCollaborators: 'Mitglieder verwalten',
      Viewer: 'Nur ansehen',
      Admin: 'Admin',
      Editor: 'Bearbeiten',
      LeaveThisFolder: 'Diesen Ordner verlassen',
      Remove: 'Aus dem Ordner entfernen',
    },
    DeleteFolder: {
      title: 'Diesen Ordner löschen?',
      primaryButtonText: 'Ja, ich möchte löschen',
      secondaryButtonText: 'Abbrechen',
    },
    InviteToList: {
      EmptyFriends:
        'Um einen Ordner gemeinsam zu nutzen, müsst ihr Freunde sein. Dazu folgt ihr einander.',
      AllFriendsAdded: 'Alle deine Freunde machen schon bei diesem Ordner mit.',
    },
    AddRecipesToFolderItems: {
      title: 'Speichere dein erstes Rezept, um es hier hinzuzufügen',
      noMoreRecipesToAdd: 'Alle deine Rezepte sind hinzugefügt, speichere dein nächstes',
      primaryText: 'Speichere dein erstes Rezept!',
      secondaryText: 'Speichere dein nächstes Rezept!',
      SearchPlaceholder: 'Rezepte suchen...',
      YourRecipes: 'Deine Rezepte',
      RecentSearches: 'Letzte Suchen',
    },
    AddRecipeToFolder: {
      title: 'Rezept zum Ordner hinzufügen',
      SearchPlaceholder: 'Deine Rezepte durchsuchen...',
      LookingForMatches: 'Passende Rezepte werden gesucht...',
      NoResultsFound: 'Keine Ergebnisse',
      AddFailed: 'Hinzufügen fehlgeschlagen',
    },
    ShareLink: {
      message: 'Mach mit bei meinem Ordner „{{folderName}}“ auf Tavo!',
    },
    ShareInvite: {
      title: 'Du bist zu einem Ordner eingeladen',
      alreadyCollaborator: 'Du machst hier schon mit!',
      invitedBy: 'Eingeladen von {{inviterName}}',
      autoFriendNote: 'Wenn du annimmst, werdet ihr auch Freunde',
      acceptButton: 'Annehmen und mitmachen',
      openFolder: 'Ordner öffnen',
      errorTitle: 'Fehler bei der Einladung',
      dismiss: 'Schließen',
      processing: 'Einladung wird verarbeitet...',
      pleaseWait: 'Einen Moment, wir verarbeiten deine Einladung',
      success: 'Du hast jetzt Zugriff auf diesen Ordner!',
      error: 'Die Einladung zum Ordner konnte nicht angenommen werden',
      notFoundError: 'Diese Einladung ist ungültig oder nicht mehr verfügbar.',
      expiredError: 'Diese Einladung ist abgelaufen.',
      alreadyProcessedError: 'Diese Einladung wurde schon verwendet.',
      selfInviteError: 'Deine eigene Einladung kannst du nicht annehmen.',
      resourceMissingError: 'Diesen Ordner gibt es nicht mehr.',
      timeoutError:
        'Die Einladung braucht zu lange. Prüfe deine Verbindung und versuch es noch einmal.',
    },
  },
  EditFolder: {
    leftText: 'Abbrechen',
    text: 'Ordner bearbeiten',
    Save: 'Speichern',
    FolderName: 'Name des Ordners',
    FolderDescription: 'Beschreibe deinen Ordner',
    RemoveRecipe: '{{name}} entfernen',
  },
  HomeSearch: {
    SearchFilters: {
      Folders: 'Ordner',
      Recipes: 'Rezepte',
    },
    SearchResults: {
      Unavailable: 'Suche nicht verfügbar',
    },
    ClearSearch: 'Suche leeren',
    EmptyView: {
      RecipesSearch: 'Zu deiner Suche wurde kein Rezept gefunden.',
      FoldersSearch: 'Zu deiner Suche wurde kein Ordner gefunden.',
      Folders:
        'Du hast noch keine Ordner. Tippe auf der Startseite auf das Plus, um welche hinzuzufügen.',
      Recipes:
        'Du hast noch keine Rezepte. Tippe auf der Startseite auf das Plus, um welche hinzuzufügen.',
    },
  },
  BrowserViewer: {
    notRecipe: 'Öffne ein Rezept zum Importieren',
    recipe: 'Dieses Rezept in Tavo speichern',
    validating: 'Wir suchen ein Rezept...',
  },
  ImportNote: {
    title: 'Rezept aus Text importieren',
    placeholder: 'Füge das Rezept ein, das du importieren möchtest, oder tippe es',
    import: 'Importieren',
    paste: 'Einfügen',
    done: 'Fertig',
    dialogueModal: {
      title: 'Zurück?',
      body: 'Ohne Import verlassen',
      primaryButtonText: 'Ja, zurück',
      secondaryButtonText: 'Abbrechen',
    },
    maxCharacters: 'Erlaubt sind höchstens {{count}} Zeichen',
    validation: {
      emptyText: {
        title: 'Gib bitte ein Rezept ein',
        message: 'Vor dem Importieren musst du einen Text eingeben.',
        buttonText: 'OK',
      },
      textTooLong: {
        title: 'Das Rezept ist zu lang',
        message:
          'Dein Rezept darf höchstens {{maxCharacters}} Zeichen haben. Jetzige Länge: {{currentLength}}',
        buttonText: 'OK',
      },
    },
  },
  RecipeProcessing: {
    processing: 'Wird verarbeitet...',
    queued: 'Gleich dran...',
    deleteConfirmTitle: 'Rezept löschen?',
    deleteConfirmBody:
      'Die Verarbeitung dieses Rezepts hängt fest. Das Löschen lässt sich nicht rückgängig machen.',
    deleteConfirmPrimary: 'Löschen',
    deleteConfirmSecondary: 'Abbrechen',
    deleteErrorTitle: 'Löschen fehlgeschlagen',
    deleteErrorBody:
      'Beim Löschen dieses Rezepts ist etwas schiefgelaufen. Versuch es bitte noch einmal.',
    deleteErrorPrimary: 'OK',
    cancelConfirmTitle: 'Import abbrechen?',
    cancelConfirmBody: 'Das Rezept wird aus der Warteschlange entfernt.',
    cancelConfirmPrimary: 'Import abbrechen',
    cancelConfirmSecondary: 'Behalten',
  },
  AskKiroCardContainer: {
    title: 'Rezept-Assistent',
    ScaleAndConvert: {
      title: 'Umrechnen',
    },
    AddToGroceryList: {
      title: 'Auf die Einkaufsliste',
    },
  },
  GlobalLoadingFull: {
    title: 'Du wirst angemeldet',
  },
  GlobalErrorModalText: {
    GeneralError: {
      title: 'Ein Fehler ist aufgetreten',
      primaryButtonText: 'OK',
      body: 'Versuch es bitte später noch einmal.',
    },
    FolderNotFound: {
      title: 'Ordner nicht gefunden',
      body: 'Den gesuchten Ordner gibt es nicht.',
    },
    FolderDeleted: {
      title: 'Ordner gelöscht',
      body: 'Dieser Ordner wurde von der Person gelöscht, der er gehört.',
    },
    FolderLoadTimeout: {
      title: 'Ordner konnte nicht geladen werden',
      body: 'Der Ordner lädt zu lange. Prüfe deine Verbindung und versuch es noch einmal.',
    },
    BrowserError: {
      title: 'Browserfehler',
      bodyWithDescription: 'Im Browser ist ein technischer Fehler aufgetreten: {{error}}',
      loadFailed: 'Die Seite konnte nicht geladen werden',
      serverError: 'Serverfehler ({{status}})',
    },
    BrowserContentBlocked: {
      title: 'Inhalt gesperrt',
      body: 'Diese Website oder Suche wurde gesperrt, weil sie unangemessene Inhalte enthalten könnte.',
      bodyInappropriateTerms:
        'Deine Suche oder URL enthält Begriffe, die beim sicheren Surfen nicht erlaubt sind.',
      bodyAppStoreViolation:
        'Diese Website wurde gesperrt, weil ihre Inhalte gegen die Richtlinien des App Store verstoßen könnten.',
    },
    BrowserInvalidUrl: {
      title: 'Ungültige URL',
      body: 'Gib bitte eine gültige Webadresse ein.',
    },
    BrowserPageLoadError: {
      refused:
        'Diese Website lässt sich nur in einem eigenen Browser-Tab öffnen. Ihre Rezepte lassen sich trotzdem über ihre Links importieren.',
      title: 'Browserfehler',
      body: 'Die Seite konnte nicht geladen werden. Versuch es bitte noch einmal.',
    },
  },
  ErrorMessages: {
    RecipeImport: {
      title: 'Fehler beim Importieren des Rezepts',
      failedToProcess: 'Das Rezept konnte nicht verarbeitet werden',
      unusablePhotos:
        'Bis zu {{most}} Fotos lassen sich auf einmal importieren, als JPG-, PNG-, HEIC- oder WebP-Dateien von höchstens {{megabytes}} MB.',
      networkError:
        'Netzwerk- oder Verbindungsfehler. Prüfe deine Internetverbindung und versuch es noch einmal.',
      MultipleImages: {
        title: 'Mehrere Bilder erkannt',
        message:
          'Sind das Bilder von verschiedenen Rezepten oder mehrere Seiten desselben Rezepts?',
        differentRecipes: 'Verschiedene Rezepte',
        sameRecipe: 'Dasselbe Rezept',
      },
    },
    Buttons: {
      tryAgain: 'Erneut versuchen',
      cancel: 'Abbrechen',
      ok: 'OK',
    },
    General: {
      title: 'Das tut uns leid :(',
      body: 'Etwas ist schiefgelaufen. Keine Sorge, unser Team kümmert sich darum!',
    },
  },
  CreateRecipe: {
    title: 'Rezept erstellen',
    header: {
      Next: 'Weiter',
    },
    RecipeNameCard: {
      TitleExpanded: 'Rezeptname?',
      TitleCollapsed: 'Name',
      About: 'Beschreibung',
    },
    SaveToFolder: {
      title: 'Im Ordner speichern',
      save: 'Speichern',
      newFolder: 'Neuer Ordner',
    },
  },
  UseRecipeFieldInfo: {
    EditRecipeName: {
      NamePlaceholder: 'Name des Rezepts',
      AboutPlaceholder: 'Beschreib es kurz',
      Rules: {
        Required: 'Ein Name ist nötig',
      },
    },
  },
  RecipeMediaCard: {
    title: 'Fotos',
  },
  RecipeNotesCard: {
    title: 'Notizen',
    placeholder: '+ Notiz hinzufügen',
  },
  RecipeDirectionsCard: {
    title: 'Zubereitung',
    addStep: '+ Füge hier den nächsten Schritt hinzu',
    step: 'Schritt',
    sectionPlaceholder: 'Zubereitung (Abschnitt)',
    directionPlaceholder: '+ Schritt hinzufügen...',
    sectionDialogueModal: {
      title: 'Abschnitt löschen?',
      body: 'Alle Schritte in diesem Abschnitt werden ebenfalls gelöscht.',
      primaryButtonText: 'Ja, Abschnitt löschen',
      secondaryButtonText: 'Abbrechen',
    },
    directionDialogueModal: {
      title: 'Diesen Schritt löschen?',
      primaryButtonText: 'Ja, Schritt löschen',
      body: 'Dieser Schritt wird gelöscht.',
    },
  },
  RecipeIngredientsCard: {
    title: 'Zutaten',
    sectionPlaceholder: 'Zutaten (Abschnitt)',
    ingredientPlaceholder: '+ Zutat hinzufügen...',
    ingredientCount_one: '{{count}} Zutat',
    ingredientCount_other: '{{count}} Zutaten',
    rules: {
      Required: 'Mindestens eine Zutat ist nötig',
    },
    dialogueModal: {
      title: 'Abschnitt löschen?',
      body: 'Alle Zutaten in diesem Abschnitt werden ebenfalls gelöscht.',
      primaryButtonText: 'Ja, Abschnitt löschen',
      secondaryButtonText: 'Abbrechen',
    },
  },
  Editor: {
    Edit: '{{name}} bearbeiten',
    Delete: '{{name}} löschen',
    Photo: 'Foto {{number}}',
    PhotoOf: 'Foto {{number}}, {{name}}',
    Play: 'Video abspielen',
    Fewer: 'Weniger',
    More: 'Mehr',
    SaveFailed: 'Das Rezept konnte nicht gespeichert werden. Versuch es bitte noch einmal.',
    PhotosFailed:
      'Mindestens ein Foto konnte nicht hochgeladen werden. Prüfe deine Verbindung und versuch es noch einmal.',
  },
  RecipeDetailsCard: {
    title: 'Details',
    Servings: 'Portionen',
    Prep: 'Vorbereiten',
    Cook: 'Kochen',
  },
  EditNote: {
    footer: {
      DialogueModal: {
        title: 'Notiz löschen?',
        primaryButtonText: 'Ja, löschen',
        secondaryButtonText: 'Abbrechen',
      },
    },
  },
  RecipeDescriptionInputPresenter: {
    DialogueModal: {
      title: 'Zurück?',
      body: 'Ohne Speichern der Beschreibung verlassen',
      primaryButtonText: 'Ja, zurück',
      secondaryButtonText: 'Abbrechen',
    },
  },
  ScanScreen: {
    Header: 'Mit Bildern importieren',
    title1: 'Beginne mit einem Foto',
    subtitle1: 'Mach bis zu 3 Fotos, und Tavo importiert das Rezept',
    title2: 'Das perfekte Foto',
    subtitle2: 'Nimm Fotos, auf denen Zutaten und Zubereitung zu sehen sind.',
    takePhotos: 'Fotos machen (bis zu 3)',
    PermissionRequired: 'Erlaubnis nötig',
    PleaseAllowAccess: 'Erlaube bitte den Zugriff auf deine Fotos, um Bilder auszuwählen.',
    OpenSettings: 'Einstellungen öffnen',
    Cancel: 'Abbrechen',
  },
  ScanImageUpload: {
    Header: 'Bild hochladen',
    title1: 'Wähle Fotos aus deiner Galerie',
    subtitle1: 'Wähle bis zu 3 Fotos, und Tavo importiert das Rezept',
    title2: 'Das perfekte Foto',
    subtitle2: 'Nimm Fotos, auf denen Zutaten und Zubereitung zu sehen sind.',
    title3: 'Hell und scharf',
    subtitle3: 'Achte auf gutes, gleichmäßiges Licht, damit alles gut zu erkennen ist.',
    subtitle4: 'Nicht mehr anzeigen',
    selectFromGallery: 'Aus der Galerie wählen (bis zu 3)',
  },
  ScanPending: {
    textroations: {
      ScanningRecipe: 'Rezept wird gescannt',
      FindingAttributes: 'Merkmale werden gesucht',
      FormattingRecipe: 'Rezept wird aufbereitet',
      GeneratingDirections: 'Zubereitung wird geschrieben',
      FindingNotes: 'Notizen werden gesucht',
      Gatheringnecessaryequipment: 'Küchengeräte werden zusammengestellt',
      Finalizing: 'Letzte Handgriffe',
    },
  },
  RecipeInfo: {
    Share: 'Teilen',
    Recipe: 'Rezept •',
    DeleteRecipe: 'Rezept löschen',
    RemoveRecipeFromFolder: 'Rezept aus diesem Ordner entfernen',
    DialogueModal: {
      title: 'Rezept entfernen aus',
      remove: 'entfernen',
      delete: 'löschen',
      body1: ' wird auch ',
      body2: ' für alle, mit denen du diesen Ordner teilst.',
      primaryButtonText: 'Ja,',
      secondaryButtonText: 'Abbrechen',
      removed: 'entfernt',
      deleted: 'gelöscht',
      titleRemove: 'Rezept aus „{{name}}“ entfernen?',
      titleDelete: '„{{name}}“ löschen?',
    },
  },
  RecipeActionsMenu: {
    Deleting: 'Rezept wird gelöscht...',
    AddToFolder: 'Zum Ordner hinzufügen',
    Edit: 'Bearbeiten',
    Share: 'Teilen',
    DeleteRecipe: 'Rezept löschen',
    DialogueModal: {
      title: '„{{recipeName}}“ löschen?',
      body1: '„{{recipeName}}“ wird endgültig gelöscht. Das lässt sich nicht rückgängig machen.',
      primaryButtonText: 'Ja, ich möchte löschen',
      secondaryButtonText: 'Abbrechen',
    },
  },
  FolderActionsMenu: {
    Title: 'Ordner-Aktionen',
    ViewersCannotInvite: 'Einladen nicht erlaubt',
    Deleting: 'Ordner wird gelöscht...',
    Share: 'Teilen',
    Edit: 'Bearbeiten',
    DeleteFolder: 'Ordner löschen',
    DeleteFolderModal: {
      title: 'Diesen Ordner löschen?',
      body: 'wird endgültig gelöscht. Das lässt sich nicht rückgängig machen.',
      primaryButtonText: 'Ja, löschen',
      secondaryButtonText: 'Abbrechen',
    },
  },
  CreatorActionsMenu: {
    Title: 'Creator-Aktionen',
    ViewProfile: 'Profil ansehen',
    Share: 'Teilen',
  },
  FolderListItem: {
    Recipes_one: 'gespeichert',
    Recipes_other: 'gespeichert',
    NoRecipes: 'Keine Rezepte gespeichert',
  },
  GeneralErrorModal: {
    title: 'Fehler',
    body: 'Versuch es bitte später noch einmal',
    primaryButtonText: 'OK',
  },
  AuthScreens: {
    OrSocial: 'oder',
    InputFields: {
      Email: 'E-Mail',
      Password: 'Passwort',
    },
    SignUp: {
      Title: 'Konto erstellen',
      SocialButtons: {
        Google: 'Weiter mit Google',
        Apple: 'Weiter mit Apple',
      },
      SignUpButton: 'Registrieren',
      PasswordRequirements:
        'Dein Passwort muss mindestens 8 Zeichen haben. Wir empfehlen mindestens 1 Sonderzeichen.',
      FormRules: {
        Email: {
          Required: 'Die E-Mail-Adresse fehlt',
          Error: 'Gib bitte eine gültige E-Mail-Adresse ein.',
        },
        Password: {
          Required: 'Das Passwort fehlt',
          Error: 'Das Passwort muss mindestens 8 Zeichen haben.',
        },
      },
      SignUpError: {
        Unknown: 'Etwas ist schiefgelaufen, versuch es bitte später noch einmal',
        AccountAlreadyExistsError: 'Mit dieser E-Mail-Adresse gibt es schon ein Konto.',
      },
    },
    Login: {
      Title: 'Anmelden',
      ForgotPasswordButton: 'Passwort vergessen?',
      LogInButton: 'Anmelden',
      SocialButtons: {
        Google: 'Weiter mit Google',
        Apple: 'Weiter mit Apple',
      },
      FormRules: {
        Email: {
          Required: 'Die E-Mail-Adresse fehlt',
          Error: 'Gib bitte eine gültige E-Mail-Adresse ein.',
        },
        Password: {
          Required: 'Das Passwort fehlt',
          Error: 'Das Passwort fehlt',
        },
      },
      LoginError: {
        UserNotFound: 'E-Mail-Adresse oder Passwort ist falsch',
        Unknown: 'Etwas ist schiefgelaufen, versuch es bitte später noch einmal',
      },
    },
    ForgotPassword: {
      FormRules: {
        Email: {
          Required: 'Die E-Mail-Adresse fehlt',
          Error: 'Gib bitte eine gültige E-Mail-Adresse ein.',
        },
      },
      Description:
        'Gib die E-Mail-Adresse ein, mit der du dich anmeldest, und wir schicken dir eine E-Mail zum Zurücksetzen deines Passworts.',
      SendLinkButton: 'Link senden',
      Title: 'Passwort vergessen',
      DialogueModal: {
        Title: 'Schau in dein Postfach',
        Body: 'Falls es zu dieser Adresse ein Konto gibt, haben wir eine E-Mail zum Zurücksetzen des Passworts geschickt. Schau bitte in dein Postfach.',
        PrimaryButtonText: 'OK',
      },
      Error: {
        Unknown: 'Etwas ist schiefgelaufen, versuch es bitte später noch einmal',
      },
    },
  },
  GlobalErrorModal: {
    ShareLinkError: {
      title: 'Link konnte nicht geteilt werden',
      body: 'Das tut uns leid. Versuch es bitte später noch einmal',
      primaryButtonText: 'OK, verstanden!',
    },
    RecipeProcessingError: {
      title: 'Fehler beim Verarbeiten des Rezepts',
      body: 'Das tut uns leid. Keine Sorge, wir kümmern uns darum und sagen dir Bescheid, sobald dein Rezept verarbeitet ist',
      primaryButtonText: 'OK, verstanden!',
    },
    BrowserError: {
      title: 'Fehler beim Verarbeiten im Browser',
      body: 'Das tut uns leid. Keine Sorge, wir kümmern uns darum und sagen dir Bescheid, sobald dein Rezept verarbeitet ist',
      primaryButtonText: 'OK, verstanden!',
    },
    RecipeScanningError: {
      title: 'Fehler beim Scannen des Rezepts',
      body: 'Das tut uns leid. Keine Sorge, wir kümmern uns darum und sagen dir Bescheid, sobald dein Rezept gescannt ist',
      primaryButtonText: 'OK, verstanden!',
    },
    GenericError: {
      title: 'Etwas ist schiefgelaufen',
      body: 'Versuch es bitte noch einmal.',
    },
  },
  RecipePreviewScreen: {
    MenuOptions: {
      SaveToKitchen: 'Dieses Rezept speichern',
      EditRecipe: 'Rezept bearbeiten',
      DeleteRecipe: 'Rezept löschen',
      AddToFolder: 'Zum Ordner hinzufügen',
      ExportAsPDF: 'Als PDF exportieren',
      ReportAnIssue: 'Problem melden',
    },
    Timer: {
      Prep: 'Vorbereiten',
      Cook: 'Kochen',
      AlreadyRunning: 'Es läuft schon ein Timer',
      Replace: 'Ersetzen',
    },
    LeaveCooking: {
      title: 'Rezept verlassen?',
      body: 'Der Timer und deine Häkchen gehen verloren.',
    },
    ActionButtons: {
      Servings_one: '{{count}} Portion',
      Servings_other: '{{count}} Portionen',
      Share: 'Teilen',
    },
    Translation: {
      Translating: 'Rezept wird übersetzt...',
      ErrorTitle: 'Übersetzung fehlgeschlagen',
      ErrorMessage: 'Das Rezept konnte nicht übersetzt werden. Versuch es bitte noch einmal.',
    },
    MultiTabButton: {
      Ingredients: 'Zutaten',
      Directions: 'Zubereitung',
    },
    NotesCard: {
      title: 'Notizen',
    },
    NutritionFactsCard: {
      title: 'Nährwerte • Eine Portion',
      calories: 'Kalorien',
      dailyValue: 'Tagesbedarf',
      protein: 'Eiweiß',
      carbs: 'Kohlenh.',
      fat: 'Fett',
      perServing: 'Pro Portion',
      dayCal: 'Bei {{calorieGoal}} kcal/Tag',
      Macronutrients: {
        title: 'Makronährstoffe',
        Carbohydrates: 'Kohlenhydrate',
        Protein: 'Eiweiß',
        Fiber: 'Ballaststoffe',
        'Saturated Fat': 'Gesättigtes Fett',
        'Trans Fat': 'Transfett',
        Fat: 'Fett',
        Sugar: 'Zucker',
        Cholesterol: 'Cholesterin',
        Sodium: 'Natrium',
      },
      Vitamins_and_Minerals: {
        title: 'Vitamine und Mineralstoffe',
        Minerals: {
          Calcium: 'Kalzium',
          Iron: 'Eisen',
          Phosphorus: 'Phosphor',
          Potassium: 'Kalium',
          Zinc: 'Zink',
          Copper: 'Kupfer',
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
          Folate: 'Folsäure',
        },
      },
      Other_Nutrients: {
        title: 'Weitere Nährstoffe',
      },
    },
    DialogueModal: {
      title: 'Rezept löschen?',
      body: 'Auch alle, die es gespeichert haben, verlieren es.',
      primaryButtonText: 'Ja, Rezept löschen',
      secondaryButtonText: 'Abbrechen',
    },
    PlatesEducation: {
      NewFeatureBadge: 'Neue Funktion',
      Title: 'Zeig, wie es dir gelungen ist',
      Subtitle: 'Füge einem Rezept, das du gekocht hast, dein eigenes Foto hinzu',
      CtaUpload: 'Ersten Teller hochladen',
    },
    ReduceRecipeCostEducation: {
      Title: 'Rezeptkosten senken',
      Subtitle: 'Hol dir eine günstigere Version jedes Rezepts.',
      CtaTryItNow: 'Jetzt ausprobieren',
    },
    LoadingNutrition: 'Nährwerte werden geladen...',
    ErrorModals: {
      RecipeNotFound: {
        Title: 'Rezept nicht gefunden',
        Message: 'Wir konnten dieses Rezept nicht finden.',
      },
    },
    ForkedRecipe: {
      Title: 'Von dir bearbeitet',
    },
  },
  RecipePreviewScreenAddRecipeToGroceryList: {
    HeaderTitle: 'Rezept auf die Einkaufsliste',
    Subtitle: 'Auf die Einkaufsliste',
    AddButton_one: '{{count}} hinzufügen',
    AddButton_other: '{{count}} hinzufügen',
    DialogueModal: {
      Title: 'Rezept schon hinzugefügt',
      Body: '{{recipeName}} steht schon auf dieser Einkaufsliste. Möchtest du die vorhandenen Zutaten ersetzen?',
      PrimaryButtonText: 'Ersetzen',
      SecondaryButtonText: 'Abbrechen',
    },
  },
  RecipePreview: {
    Ingredients: 'Zutaten',
    Directions: 'Zubereitung',
    Notes: 'Notizen',
    NoIngredients: 'Keine Zutaten in diesem Post gefunden',
    NoIngredientsSubtext: 'Die Zutaten stehen nicht im Post',
    NoDirections: 'Keine Zubereitung in diesem Post gefunden',
    NoDirectionsSubtext: 'Die Zubereitung steht nicht im Post',
    NoIngredientsYet: 'Noch keine Zutaten',
    NoDirectionsYet: 'Noch keine Zubereitung',
    DmcaUnavailable: 'Rezept nicht verfügbar',
    DmcaUnavailableSubtext: 'Es wurde von seinem Creator entfernt.',
    ReportMissingInfo: 'Fehlende Angaben melden',
    ImportOutcome: {
      SeeWhyLink: 'Warum das passiert ist',
      EducationCta: 'So teilst du richtig',
      Platform: {
        Instagram: 'Instagram',
        TikTok: 'TikTok',
        YouTube: 'YouTube',
        Pinterest: 'Pinterest',
        Facebook: 'Facebook',
        Web: 'Website',
        Photo: 'Foto',
        Text: 'Text',
        Source: 'Quelle',
      },
      AccessBlocked: {
        GeneralTitle: 'Auf diesen {{platform}}-Post haben wir keinen Zugriff',
        GeneralSubtext:
          'Dieser Post ist privat oder nur nach Anmeldung sichtbar. Tavo kann nur öffentliche Inhalte importieren, die {{platform}} uns lesen lässt.',
        IngredientsTitle: 'Zutaten nicht verfügbar',
        IngredientsSubtext:
          'Dieser {{platform}}-Post ist privat, eingeschränkt oder nur nach Anmeldung sichtbar.',
        DirectionsTitle: 'Zubereitung nicht verfügbar',
        DirectionsSubtext:
          'Dieser {{platform}}-Post ist privat, eingeschränkt oder nur nach Anmeldung sichtbar.',
      },
      ContentGone: {
        GeneralTitle: 'Dieser {{platform}}-Post ist nicht mehr verfügbar',
        GeneralSubtext: 'Vielleicht wurde er gelöscht, entfernt oder auf privat gestellt.',
        IngredientsTitle: 'Zutaten nicht verfügbar',
        IngredientsSubtext: 'Der ursprüngliche {{platform}}-Post ist nicht mehr zugänglich.',
        DirectionsTitle: 'Zubereitung nicht verfügbar',
        DirectionsSubtext: 'Der ursprüngliche {{platform}}-Post ist nicht mehr zugänglich.',
      },
      UnsupportedFormat: {
        GeneralTitle: 'Dieses Linkformat wird nicht unterstützt',
        GeneralSubtext:
          'Verwende die dauerhafte URL des Posts (keinen befristeten oder abgelaufenen Link).',
      },
      NotARecipePhoto: {
        GeneralTitle: 'Das sieht nicht nach einem Rezeptbild aus',
        GeneralSubtext:
          'Versuch es mit einem scharfen Foto oder Screenshot, auf dem Zutaten und Schritte zu sehen sind.',
        SectionTitle: 'Das sieht nicht nach einem Rezeptbild aus',
        SectionSubtext:
          'Versuch es mit einem schärferen Bild, das alle Zutaten und Schritte enthält.',
      },
      NotRecipeText: {
        GeneralTitle: 'Dieser Text sieht nicht nach einem ganzen Rezept aus',
        GeneralSubtext: 'Füge Zutaten mit Mengen und die Zubereitung Schritt für Schritt ein.',
        SectionTitle: 'Dieser Text sieht nicht nach einem ganzen Rezept aus',
        SectionSubtext: 'Gib Zutaten mit Mengen und klare Kochschritte an.',
      },
      LinkDidNotWork: {
        GeneralTitle: 'Wir konnten diesen {{platform}}-Link nicht öffnen',
        GeneralSubtext:
          'Teile den {{platform}}-Post noch einmal mit Tavo oder kopiere seine vollständige URL.',
      },
      TransientRetry: {
        GeneralTitle: 'Verbindungsproblem: {{platform}}',
        GeneralSubtext: 'Das geht meist vorbei. Versuch es in ein paar Minuten noch einmal.',
      },
      SomethingWentWrong: {
        GeneralTitle: 'Wir konnten diesen Import nicht abschließen',
        GeneralSubtext:
          'Versuch es bitte noch einmal. Passiert es wieder, melde es uns, und wir gehen der Sache nach.',
      },
      NoRecipeDetected: {
        Social: {
          GeneralTitle: 'In diesem {{platform}}-Post haben wir kein vollständiges Rezept gefunden',
          GeneralSubtext:
            'Wir haben den Begleittext und die verfügbaren Daten geprüft, aber nicht genug Zutaten und Schritte gefunden.',
          IngredientsTitle: 'Keine Zutaten in diesem {{platform}}-Post gefunden',
          IngredientsSubtext:
            'Vielleicht steht das Rezept nur im Video, in den Kommentaren oder hinter einem Link.',
          DirectionsTitle: 'Keine Zubereitung in diesem {{platform}}-Post gefunden',
          DirectionsSubtext:
            'Vielleicht steht die Zubereitung nur im Video, in den Kommentaren oder hinter einem Link.',
        },
        Blog: {
          GeneralTitle: 'Auf dieser Seite haben wir kein Rezept gefunden',
          GeneralSubtext: 'Die Seite wurde geladen, sieht aber nicht nach einer Rezeptseite aus.',
          IngredientsTitle: 'Keine Zutaten auf dieser Seite gefunden',
          IngredientsSubtext:
            'Versuch es mit der direkten URL des Rezepts statt mit einer Startseite, Kategorie oder Suchseite.',
          DirectionsTitle: 'Keine Zubereitung auf dieser Seite gefunden',
          DirectionsSubtext:
            'Versuch es mit der direkten URL des Rezepts statt mit einer Startseite, Kategorie oder Suchseite.',
        },
        Image: {
          GeneralTitle: 'Wir konnten aus diesem Bild kein Rezept lesen',
          GeneralSubtext: 'Achte darauf, dass das Bild scharf und das ganze Rezept zu sehen ist.',
          IngredientsTitle: 'Keine Zutaten in diesem Bild gefunden',
          IngredientsSubtext: 'Versuch es mit einem schärferen Bild, auf dem alle Zutaten stehen.',
          DirectionsTitle: 'Keine Zubereitung in diesem Bild gefunden',
          DirectionsSubtext: 'Versuch es mit einem schärferen Bild, auf dem alle Schritte stehen.',
        },
        Note: {
          GeneralTitle: 'In diesem Text haben wir kein ganzes Rezept erkannt',
          GeneralSubtext:
            'Am besten klappt es mit Mengenangaben und einer Zubereitung Schritt für Schritt.',
          IngredientsTitle: 'Keine Zutaten in diesem Text gefunden',
          IngredientsSubtext: 'Gib Zutaten mit Mengen an (zum Beispiel: 1 Tasse Mehl).',
          DirectionsTitle: 'Keine Zubereitung in diesem Text gefunden',
          DirectionsSubtext: 'Beschreibe die Zubereitung klar und Schritt für Schritt.',
        },
      },
      SeeWhy: {
        Title: 'Einzelheiten zum Import',
        Headline: 'Was beim {{platform}}-Import passiert ist',
        ReasonsTitle: 'Woran es liegen könnte',
        NextStepsTitle: 'Versuch als Nächstes das',
        AccessBlocked: {
          Bullet1:
            'Dieser {{platform}}-Post ist privat, eingeschränkt oder nur nach Anmeldung sichtbar.',
          Bullet2: 'Bitte um einen öffentlichen Link zum Post oder die URL des Rezepts im Web.',
          Bullet3: 'Oder füge Zutaten und Schritte selbst ein.',
        },
        ContentGone: {
          Bullet1:
            'Dieser {{platform}}-Post wurde vielleicht entfernt, gelöscht oder auf privat gestellt.',
          Bullet2:
            'Öffne den ursprünglichen {{platform}}-Link, um zu sehen, ob es den Post noch gibt.',
        },
        UnsupportedFormat: {
          Bullet1: 'Diese Art von Link lässt sich nicht importieren.',
          Bullet2: 'Teile die URL eines dauerhaften Posts, Reels, Videos oder Rezepts.',
        },
        NotARecipePhoto: {
          Bullet1: 'In diesem Bild haben wir keinen Rezepttext erkannt.',
          Bullet2:
            'Mach das Foto noch einmal, sodass Zutaten und Schritte scharf und ganz zu sehen sind.',
        },
        NoRecipeDetected: {
          Social: {
            Bullet1: 'In diesem Post haben wir nicht genug Rezepttext gefunden.',
            Bullet2:
              'Ganze Rezepte stehen oft in den Kommentaren, hinter dem Link im Profil oder auf Websites.',
            Bullet3: 'Importiere diesen Link oder füge den Text des Rezepts ein.',
          },
          Blog: {
            Bullet1:
              'Dieser Link scheint nicht zu einem Rezept zu führen (sondern zu einer Startseite, Kategorie usw.).',
            Bullet2: 'Verwende die direkte URL des Rezepts mit Zutaten und Anleitung.',
          },
          Image: {
            Bullet1: 'Der Text im Bild war nicht lesbar genug, um das Rezept sicher zu erkennen.',
            Bullet2:
              'Nimm ein Bild mit höherer Auflösung, auf dem alle Zutaten und Schritte stehen.',
          },
          Note: {
            Bullet1: 'In diesem Text haben wir nicht beides gefunden, Zutaten und Zubereitung.',
            Bullet2: 'Füge ein vollständiges Rezept mit Mengen und geordneten Schritten ein.',
          },
        },
        NotRecipeText: {
          Bullet1: 'Wir haben Text erkannt, aber er war nicht wie ein ganzes Rezept aufgebaut.',
          Bullet2: 'Ergänze Mengen und Kochschritte und versuch es dann noch einmal.',
        },
        LinkDidNotWork: {
          Bullet1: 'Dieser {{platform}}-Link ist vielleicht unvollständig oder abgelaufen.',
          Bullet2: 'Öffne den {{platform}}-Post und teile ihn noch einmal mit Tavo.',
        },
        TransientRetry: {
          Bullet1: 'Vielleicht werden die Anfragen gerade begrenzt ({{platform}}).',
          Bullet2: 'Warte ein wenig und versuch es dann mit demselben Link noch einmal.',
        },
        TryNext: {
          Instagram: {
            Bullet1: 'Teile die URL eines öffentlichen Posts (nicht von privaten Inhalten).',
            Bullet2:
              'Achte darauf, dass das Rezept im Begleittext oder im obersten Kommentar steht.',
            Bullet3:
              'Steht das Rezept hinter dem Link im Profil, importiere direkt diese Webseite.',
          },
          TikTok: {
            Bullet1: 'Teile die URL eines öffentlichen TikTok-Videos.',
            Bullet2: 'Das Rezept sollte im Begleittext oder in den Kommentaren stehen.',
            Bullet3: 'Führt ein Link zu einer Rezeptseite, importiere direkt diesen Link.',
          },
          YouTube: {
            Bullet1: 'Teile die URL des öffentlichen Videos.',
            Bullet2: 'Nimm Videos, deren Beschreibung Zutaten und Schritte enthält.',
            Bullet3:
              'Steht das Rezept hinter einem Link in der Beschreibung, importiere diese Webseite.',
          },
          Pinterest: {
            Bullet1: 'Öffne den Pin und teile seine direkte URL.',
            Bullet2: 'Nimm Pins, die das Rezept enthalten oder zu einem Rezept führen.',
            Bullet3: 'Führt der Pin zu einer Rezeptseite, importiere direkt diese Webseite.',
          },
          Facebook: {
            Bullet1: 'Teile den Link eines öffentlichen Posts.',
            Bullet2: 'Nimm Posts, bei denen das Rezept im Text oder in den Kommentaren steht.',
            Bullet3: 'Gibt es einen Link zu einem Rezept, importiere diese Seite.',
          },
          Web: {
            Bullet1: 'Verwende die genaue URL der Rezeptseite (nicht Startseite oder Kategorie).',
            Bullet2: 'Achte darauf, dass Zutaten und Zubereitung auf der Seite zu sehen sind.',
            Bullet3: 'Meide möglichst Seiten mit Bezahlschranke oder Sperre.',
          },
          Default: {
            Bullet1: 'Verwende einen direkten, öffentlichen Link zum Rezept.',
            Bullet2: 'Nimm am besten Quellen, in denen Zutaten und Zubereitung klar dastehen.',
          },
        },
      },
    },
    NutritionPanel: {
      title: 'Nährwerte',
      calories: 'Kalorien',
      dailyValue: 'Tagesbedarf',
      protein: 'Eiweiß',
      carbs: 'Kohlenh.',
      fat: 'Fett',
      perServing: 'Pro Portion',
      dayCal: 'Bei {{calorieGoal}} kcal/Tag',
    },
  },
  Reviews: {
    Title: 'Rezensionen',
    AnonymousUser: 'Anonym',
    YouBadge: 'Du',
    ExampleBadge: 'Beispiel',
    ReviewRecipe: 'Rezept rezensieren',
    AddFirst: 'Bewerten',
    StarsOf: '{{rating}} von 5 Sternen',
    LikeOf: 'Mir gefällt die Rezension von {{name}}',
    MoreOf: 'Mehr zur Rezension von {{name}}',
    PhotoOf: 'Foto aus der Rezension von {{name}}',
    EditYourReview: 'Deine Rezension bearbeiten',
    ShowMore: 'Mehr Rezensionen anzeigen',
    LoadMoreError:
      'Weitere Rezensionen konnten nicht geladen werden. Tippe, um es noch einmal zu versuchen.',
    RatingsLabel_one: '{{count}} Bewertung',
    RatingsLabel_other: '{{count}} Bewertungen',
    ReviewsLabel_one: '{{count}} Rezension',
    ReviewsLabel_other: '{{count}} Rezensionen',
    DeleteError: 'Etwas ist schiefgelaufen. Versuch es bitte noch einmal.',
    Cancel: 'Abbrechen',
    Report: {
      Title: 'Diese Rezension melden?',
      Subtitle: 'Hilf uns, das Problem zu verstehen',
      Confirm: 'Melden',
      DetailPlaceholder: 'Weitere Einzelheiten (optional)',
      SuccessTitle: 'Meldung gesendet',
      SuccessBody: 'Danke für den Hinweis. Unser Team sieht sich das an.',
      Reasons: {
        inappropriate: 'Unangemessen',
        spam: 'Spam',
        off_topic: 'Am Thema vorbei',
        harassment: 'Belästigung',
        misinformation: 'Falschinformation',
        other: 'Sonstiges',
      },
    },
    Actions: {
      Edit: 'Bearbeiten',
      Delete: 'Löschen',
      Report: 'Melden',
      SendFriendRequest: 'Freundschaftsanfrage senden',
    },
    RatingStep: {
      Title: 'Wie war das Rezept?',
      Subtitle: 'Teile deine Erfahrung mit der Community',
    },
    PhotoStep: {
      RemovePhoto: 'Foto entfernen',
      Title: 'Foto hinzufügen',
      Subtitle:
        'Zeig der Community, wie dein Gericht aussah.\n(Optional, aber wir möchten es sehen!)',
      AddPhoto: 'Foto hinzufügen',
      TakePhoto: 'Foto machen',
      Preview: 'Vorschau',
    },
    TextStep: {
      Title: 'Rezension schreiben',
      Subtitle: 'Teile hilfreiche Einzelheiten mit der Community',
      Placeholder: 'Was würdest du ändern? Ersatzzutaten, Tipps, Kniffe...',
    },
    Confirmation: {
      Title: 'Danke fürs Teilen',
      Subtitle: 'Rezensionen wie deine helfen anderen jeden Tag beim Kochen. Mach weiter so!',
    },
    WriteReview: {
      Back: 'Zurück',
      Next: 'Weiter',
      Done: 'Fertig',
      ExitTitleEdit: 'Änderungen verwerfen?',
      DiscardChanges: 'Änderungen verwerfen',
      KeepEditing: 'Weiter bearbeiten',
      ExitTitleNew: 'Rezension verwerfen?',
      DiscardReview: 'Ja, verwerfen',
      KeepWriting: 'Weiterschreiben',
      ProfanityTitle: 'Rezension nicht gesendet',
      ProfanityError:
        'Deine Rezension enthält unangemessene Sprache. Ändere sie bitte vor dem Absenden.',
      ErrorTitle: 'Rezension konnte nicht gesendet werden',
      ErrorBody: 'Etwas ist schiefgelaufen. Versuch es bitte noch einmal.',
      PhotoNotAdded:
        'Deine Rezension ist gespeichert, aber das Foto konnte nicht hinzugefügt werden.',
      ReplacePlateTitle: 'Vorhandenen Teller ersetzen?',
      ReplacePlateBody:
        'Dein bisheriger Teller zu diesem Rezept wird durch das Foto deiner Rezension ersetzt.',
      ReplacePlateConfirm: 'Ja, ersetzen',
      ReplacePlateCancel: 'Abbrechen',
    },
    YourReviews: {
      ViewRecipe: 'Rezept ansehen',
      EmptyFirstTitle: 'Rezensiere dein erstes Rezept!',
      EmptyTasteLine: 'Aus deinen Rezensionen lernt Tavo deinen Geschmack',
      EmptyCta: 'Rezensieren',
      EmptyTitle: 'Noch keine Rezensionen',
      FriendsOnly: 'Rezensionen sind nur für Freunde sichtbar.',
      EmptySubtitle: 'Wenn du Rezepte bewertest und rezensierst, findest du alles hier wieder.',
      DeleteTitle: 'Rezension löschen?',
      DeleteError: 'Die Rezension konnte nicht gelöscht werden. Versuch es bitte noch einmal.',
      ConfirmDelete: 'Löschen',
      CancelDelete: 'Abbrechen',
    },
    ShareCTA: {
      Title: 'Rezept rezensiert!',
      ShareButton: 'Rezept teilen',
      MaybeLater: 'Vielleicht später',
      ShareMessage: 'Ich habe gerade {{recipeName}} auf Tavo rezensiert! „{{reviewText}}“',
      ReviewCount: '{{ordinalCount}}',
      ShareMessageRatingOnly:
        'Ich habe {{recipeName}} auf Tavo gerade mit {{stars}} von 5 Sternen bewertet!',
    },
    ShowMoreText: 'Mehr anzeigen',
  },
  ReportAnIssue: {
    Header: 'Problem melden',
    title: 'Melde ein Problem mit diesem Rezeptimport',
    subtitle:
      'Sag uns, was bei deinem Rezeptimport schiefgelaufen ist, damit wir es beheben können!',
    AddDetails: 'Einzelheiten hinzufügen',
    subtitle2: 'Beschreibe hier die Einzelheiten',
    NoIngredientsPresetDetails: 'Die Zutaten werden nicht angezeigt',
    NoDirectionsPresetDetails: 'Die Zubereitung wird nicht angezeigt',
    IssueAbout: 'Worum geht es?',
    subtitle3: 'Grund wählen',
    Cancel: 'Abbrechen',
    IssueOptions: {
      Option1: 'Problem mit den Zutaten',
      Option2: 'Problem mit der Zubereitung',
      Option3: 'Beides',
      Option4: 'Sonstiges',
    },
    CharacterLimit: 'Zeichen',
    Submit: 'Senden',
    DialogueModal: {
      title: 'Danke für deine Meldung!',
      body: 'Mit deinem Feedback wird Tavo besser. Wir kümmern uns darum!',
      primaryButtonText: 'Okay',
    },
  },
  Social: {
    FriendsSection: {
      Title: 'Freunde',
      AddFriendButton: 'Freunde hinzufügen',
    },
    FriendsPlates: {
      EmptyTitle: 'Sieh, was deine Freunde kochen',
      NoPlatesTitle: 'Noch keine Teller von Freunden',
      AddFriendsCta: 'Freunde finden',
      SectionTitle: 'Teller deiner Freunde',
    },
    TrendingPlates: {
      SectionTitle: 'Beliebte Teller',
    },
    CreatorsSection: {
      Title: 'Creators',
    },
  },
  Creator: {
    Main: {
      title: 'Creators',
      Explore: 'Entdecken',
      Following: {
        title: 'Folge ich',
        Following: 'Folge ich',
        Empty: 'Hier erscheinen die Creators, denen du folgst',
      },
      Search: {
        Empty: 'Suche Creators nach ihrem Benutzernamen',
        Error: 'Etwas ist schiefgelaufen, versuch es bitte später noch einmal',
        title: 'Creators suchen',
      },
    },
    Profile: {
      follow: 'Folgen',
      following: 'Gefolgt',
      editProfile: 'Profil bearbeiten',
    },
    Settings: {
      title: 'Einstellungen des Creator-Profils',
      CreatorAccount: {
        title: 'Creator-Konto',
        ShareProfile: {
          title: 'Profil teilen',
          ShareProfile: 'Profil teilen',
          CopyLink: 'Link kopieren',
        },
        ManageFolders: {
          title: 'Ordner verwalten',
        },
        ManageRecipes: 'Rezepte verwalten',
        Earnings: {
          title: 'Deine Einnahmen',
          AddPayoutMethod: {
            title: 'Auszahlungsart hinzufügen',
            body: 'Damit wir dich bezahlen können, sag uns bitte, wohin dein Geld gehen soll.',
            Close: 'Schließen',
            SetUpPayouts: 'Auszahlung einrichten',
          },
          TotalEstimatedRewards: {
            title: 'Geschätzte Einnahmen bis heute',
            ViewBalance: 'Guthaben ansehen',
          },
          OverView: {
            title: 'Überblick',
            Last30days: 'Letzte 30 Tage',
            EstimatedRewards: 'Geschätzte Einnahmen',
            TotalSubscriptions: 'Abonnements insgesamt',
          },
        },
        PaymentsAndPayouts: 'Zahlungen und Auszahlungen',
      },
    },
    Search: {
      NoRecipesSearch: 'Zu deiner Suche wurde kein Rezept gefunden.',
      NoFoldersSearch: 'Zu deiner Suche wurde kein Ordner gefunden.',
      NoRecipesDatabase: 'Hier gibt es noch keine Rezepte',
      NoFoldersDatabase: 'Hier gibt es noch keine Ordner',
    },
    Errors: {
      CreatorNotFound: {
        Message: 'Creator nicht gefunden',
        ButtonText: 'Zurück',
      },
    },
  },
  ExportMarkdownBottomSheet: {
    SelectSectionsToInclude: 'Wähle die Abschnitte aus',
    Preview: 'Vorschau',
    Copy: 'Kopieren',
    Copied: 'Kopiert!',
    MarkdownOptions: {
      RecipeName: 'Name des Rezepts',
      Description: 'Beschreibung',
      Times: 'Zeiten (Vorbereiten, Kochen, Gesamt)',
      Servings: 'Portionen',
      Ingredients: 'Zutaten',
      Directions: 'Zubereitung',
      Notes: 'Notizen',
      Nutrition: 'Nährwertangaben',
    },
    Exporting: 'Wird exportiert...',
    Export: 'Exportieren',
    ShareRecipeAsPDF: '{{recipeName}} als PDF teilen',
    ExportError: 'Fehler beim Exportieren des Rezepts',
  },
  RecipeMarkdownFormatter: {
    RecipeName: 'Name des Rezepts',
    Description: 'Beschreibung',
    Times: {
      Prep: 'Vorbereitung',
      Cook: 'Kochen',
      Total: 'Gesamt',
    },
    Servings: 'Portionen',
    Ingredients: 'Zutaten',
    Directions: 'Zubereitung',
    Notes: 'Notizen',
    Nutrition: 'Nährwertangaben',
    TotalCalories: 'Kalorien gesamt',
    Fat: 'Fett',
    Carbohydrates: 'Kohlenhydrate',
    Protein: 'Eiweiß',
  },
  CreatorKitchen: {
    Header: {
      Title: {
        Recipes: 'Rezepte verwalten',
        Folders: 'Ordner verwalten',
        Default: 'Küche verwalten',
      },
      Filter: {
        All: {
          Recipes: 'Alle Rezepte',
          Folders: 'Alle Ordner',
        },
        Private: 'Privat • Nur du',
        PublicFree: 'Öffentlich • Kostenlos',
        Default: 'Filter',
      },
    },
    CreateNew: {
      Recipe: 'Neues Rezept erstellen',
      Folder: 'Neuen Ordner erstellen',
      Default: 'Neu erstellen',
    },
    SearchFieldHint: {
      Recipes: 'Deine Rezepte durchsuchen...',
      Folders: 'Deine Ordner durchsuchen...',
      Default: 'Suchen...',
    },
    SyncRecipes: 'Rezepte synchronisieren',
  },
  SentryDefaultFallback: {
    title: 'Hoppla! Etwas ist schiefgelaufen',
    subtitle: 'Das lässt sich gerade nicht laden. Versuch es bitte gleich noch einmal.',
    reportIssue: 'Problem melden',
    backToHome: 'Zurück zur Startseite',
  },
  UserProfile: {
    Friends: 'Freunde',
    Recipes: 'Rezepte',
    Folders: 'Ordner',
    EmptyState: {
      title: 'Noch keine Rezepte oder Ordner zu sehen.',
    },
    DialogueModal: {
      title: 'Nicht mehr folgen?',
      primaryButtonText: 'Ja, nicht mehr folgen',
      secondaryButtonText: 'Abbrechen',
    },
    Privacy: {
      Private: 'Dieses Konto ist privat',
      Follow: 'Werdet Freunde, um Ordner und Rezepte zu sehen.',
    },
    FollowingLabel: 'Gefolgt',
    Follow: 'Folgen',
    FoldersScreen: {
      Title: 'Ordner von {{name}}',
      Empty: 'Noch keine Ordner.',
    },
  },
  UserPlates: {
    Title: 'Teller von {{name}}',
  },
  Favorites: {
    Title: 'Favoriten',
    Edit: 'Bearbeiten',
    Done: 'Fertig',
  },
  ChooseFavoritePlate: {
    Title: 'Wähle einen Teller als Favoriten',
    EligibilityNote: 'Nur Teller, die mit einem Rezept verknüpft sind, können Favoriten werden',
    EmptyTitle: 'Noch keine Teller vorhanden',
    EmptySubtitle: 'Öffne ein Rezept → füge ein Tellerfoto hinzu → komm hierher zurück',
    MakePublicTitle: 'Teller veröffentlichen?',
    MakePublicBody: 'Favoriten müssen öffentlich sein, dieser Teller ist noch privat.',
    MakePublicConfirm: 'Ja, veröffentlichen',
    MakePublicCancel: 'Abbrechen',
  },
  AddPlateModal: {
    AddPlate: 'Teller hinzufügen',
    Adding: 'Wird hinzugefügt...',
    SavePlate: 'Speichern',
    Saving: 'Wird gespeichert...',
    VisibilityPublic: 'Öffentlich',
    VisibilityPrivate: 'Privat',
    LinkRecipe: 'Rezept verknüpfen',
    RecipeLinked: 'Rezept verknüpft',
  },
  LinkRecipeToPlate: {
    Title: 'Verknüpfe deinen Teller mit einem Rezept',
  },
  PlateActionsMenu: {
    Edit: 'Bearbeiten',
    ReplacePhoto: 'Foto ersetzen',
    Delete: 'Löschen',
    ReplacePhotoModal: {
      Title: 'Vorhandenen Teller ersetzen?',
      Subtitle: 'Das gewählte Rezept hat schon einen Teller (ein Foto)',
      PrimaryButtonText: 'Ja, ersetzen',
      SecondaryButtonText: 'Abbrechen',
    },
    DeleteModal: {
      Title: 'Teller löschen?',
      PrimaryButtonText: 'Löschen',
      SecondaryButtonText: 'Abbrechen',
    },
    DiscardModal: {
      Title: 'Diesen Teller verwerfen?',
      Subtitle: 'Das ausgewählte Foto wird nicht gespeichert.',
      PrimaryButtonText: 'Verwerfen',
      SecondaryButtonText: 'Weiter bearbeiten',
    },
  },
  PlateImageModal: {
    ReplacingPhoto: 'Foto wird ersetzt…',
    DeletingPlate: 'Teller wird gelöscht…',
    Like: 'Gefällt mir',
  },
  MyTasteProfile: {
    Title: 'Tavo von {{name}}',
    Heading: 'Geschmacksprofil',
    UnlockCard: {
      Title: 'Schalte dein Geschmacksprofil frei',
      Subtitle_one:
        'Speichere noch {{count}} Rezept, dann empfiehlt dir Tavo, was du wirklich lieben wirst.',
      Subtitle_other:
        'Speichere noch {{count}} Rezepte, dann empfiehlt dir Tavo, was du wirklich lieben wirst.',
      Count: '{{count}} von {{total}}',
      RecipesToGo_one: 'Noch {{count}} Rezept',
      RecipesToGo_other: 'Noch {{count}} Rezepte',
    },
    AnalyzingCard: {
      Title: 'Dein Geschmacksprofil entsteht',
      Subtitle: 'Alles bereit — Tavo lernt noch aus deinen Rezepten. Schau bald wieder vorbei.',
    },
    TasteDetails: {
      TasteUmami: 'Die herzhafte Tiefe, die das Wasser im Mund zusammenlaufen lässt',
      TasteSweet: 'Die Süße in allem, was du kochst und backst',
      TasteAromatics: 'Kräuter, Gewürze und Zwiebelgewächse, die Geschmack aufbauen',
      TasteSpice: 'Die Schärfe und Wärme in allem, was du kochst',
      TasteAcidity: 'Zitrus und Säure, die ein Gericht frisch machen',
      TasteRichness: 'Fett und Sahniges, das Gerichten Fülle gibt',
    },
  },
  YourPreferences: {
    Diet: {
      title: 'Ernährung',
      type1: 'Klassisch',
      type2: 'Vegan',
      type3: 'Vegetarisch',
      type4: 'Mediterran',
      type5: 'Keto',
      type6: 'Pescetarisch',
      type7: 'Andere',
    },
    UnitDisplay: {
      descriptionTitle: 'Deine bevorzugten Einheiten',
      description: 'Wähle, wie Tavo Mengen in Rezepten anzeigt.',
      type1: 'Original',
      type2: 'Metrisch',
      type3: 'US-Maße',
      subtitle1: 'wie im Rezept',
      subtitle2: 'g, ml, kg',
      subtitle3: 'Tassen, oz, lb',
    },
    Currency: {
      descriptionTitle: 'Währung für deine Rezeptkosten',
      description:
        'Wähle, in welcher Währung Tavo geschätzte Rezeptkosten und Ersparnisse anzeigt.',
      countries: {
        US: 'Vereinigte Staaten',
        CA: 'Kanada',
        EU: 'Euro',
        GB: 'Vereinigtes Königreich',
        SE: 'Schweden',
        NO: 'Norwegen',
        DK: 'Dänemark',
        PL: 'Polen',
        RO: 'Rumänien',
        AU: 'Australien',
        MX: 'Mexiko',
        BR: 'Brasilien',
        CO: 'Kolumbien',
        AR: 'Argentinien',
        CL: 'Chile',
        PE: 'Peru',
        UY: 'Uruguay',
        BO: 'Bolivien',
        PY: 'Paraguay',
        VE: 'Venezuela',
        TR: 'Türkei',
        IL: 'Israel',
        SA: 'Saudi-Arabien',
        AE: 'Vereinigte Arabische Emirate',
        IN: 'Indien',
        JP: 'Japan',
        KR: 'Südkorea',
        MY: 'Malaysia',
        ZA: 'Südafrika',
        ID: 'Indonesien',
        VN: 'Vietnam',
        PH: 'Philippinen',
        EG: 'Ägypten',
        BD: 'Bangladesch',
        PK: 'Pakistan',
        NG: 'Nigeria',
        IR: 'Iran',
        RU: 'Russland',
        CN: 'China',
      },
    },
    Nutrition: {
      descriptionTitle: 'Tägliches Kalorienziel',
      description:
        'Setz dir ein tägliches Kalorienziel, damit Tavo die Nährwerte auf dich abstimmt.',
      unit: 'kcal',
      description2: 'Die meisten setzen sich je nach Ziel 1800–2500 kcal.',
      saveChanges: 'Änderungen speichern',
    },
  },
  InviteSuccessModal: {
    YouInvitedFolder: 'Du hast {{invitedNames}} zu deinem geteilten Ordner eingeladen',
    YouInvitedGroceryList: 'Du hast {{invitedNames}} zu deiner Einkaufsliste eingeladen',
    YouInvitedMealPlan: 'Du hast {{invitedNames}} zu deinem Essensplan eingeladen',
    Continue: 'Weiter',
    other: 'weitere Person',
    others: 'weitere',
  },
  PasswordlessAuth: {
    BottomSheet: {
      titleSignUp: 'Registrieren',
      titleLogin: 'Anmelden',
      signInWithApple: 'Mit Apple anmelden',
      signInWithGoogle: 'Mit Google anmelden',
      continueWithEmail: 'Weiter mit E-Mail',
      termsPrefix: 'Wenn du fortfährst, akzeptierst du Tavos',
      termsOfConditions: 'Nutzungsbedingungen',
      and: 'und',
      privacyPolicy: 'Datenschutzerklärung',
    },
    EmailInput: {
      titleSignUp: 'Registrieren',
      titleSignIn: 'Anmelden',
      emailLabel: 'E-Mail',
      emailPlaceholder: 'E-Mail',
      continueButton: 'Weiter',
      errorInvalidEmail: 'Gib bitte eine gültige E-Mail-Adresse ein',
      errorGeneric: 'Etwas ist schiefgelaufen. Versuch es bitte noch einmal.',
    },
    VerifyCode: {
      title: 'Bestätige deine E-Mail-Adresse',
      subtitleNewAccount:
        'Gib bitte den 6-stelligen Code ein, den wir gerade an {{email}} geschickt haben',
      subtitleExistingAccount:
        'Gib bitte den 6-stelligen Code ein, den wir gerade an {{email}} geschickt haben',
      resend: 'Erneut senden',
      resending: 'Wird erneut gesendet...',
      verifying: 'Wird geprüft...',
      signInWithPassword: 'Lieber mit Passwort anmelden',
      errorNoToken:
        'Der Code stimmt, aber die Anmeldung ist fehlgeschlagen. Versuch es bitte noch einmal.',
      errorAuthFailed: 'Die Anmeldung ist fehlgeschlagen. Versuch es bitte noch einmal.',
      errorGeneric: 'Etwas ist schiefgelaufen. Versuch es bitte noch einmal.',
      errorResendFailed:
        'Der Code konnte nicht erneut gesendet werden. Versuch es bitte noch einmal.',
    },
    FormRules: {
      Email: {
        Required: 'Gib bitte deine E-Mail-Adresse ein',
        Error: 'Gib bitte eine gültige E-Mail-Adresse ein',
      },
    },
  },
  Announcements: {
    Results_one: '{{count}} Ergebnis',
    Results_other: '{{count}} Ergebnisse',
    RecipeSaved: 'Rezept gespeichert: {{name}}',
    ImportFailed: 'Der Import ist fehlgeschlagen',
    TimeIsUp: 'Schritt {{number}}: Die Zeit ist um',
    Moved: 'Platz {{place}} von {{count}}',
    Deleted: 'Gelöscht: {{name}}',
    ListLeft: 'Liste verlassen: {{name}}',
  },
  Sorting: {
    Move: '{{name}} verschieben',
    Up: 'Nach oben',
    Down: 'Nach unten',
  },
  ImagePicker: {
    AddPhoto: 'Foto hinzufügen',
    ChangePhoto: 'Foto ändern',
  },
  FriendInvite: {
    error: 'Die Freundschaftseinladung konnte nicht angenommen werden',
    notFoundError: 'Diese Einladung ist ungültig oder nicht mehr verfügbar.',
    expiredError: 'Diese Einladung ist abgelaufen.',
    alreadyProcessedError: 'Diese Einladung wurde schon verwendet.',
    selfInviteError: 'Deine eigene Einladung kannst du nicht annehmen.',
  },
  RecipeIngredientScanLoadingScreen: {
    ProgressBar: {
      Processing: 'Anfrage wird verarbeitet...',
      Scanning: 'Zutaten werden gescannt...',
      Finishing: 'Gleich fertig...',
    },
    BottomContainer: {
      Title: 'Möchtest du nicht warten?',
      Subtitle: 'Tavo speichert im Hintergrund weiter',
    },
  },
  TotalSavings: {
    DeletedSubtitle: 'Die günstigeren Rezepte hinter dieser Summe wurden gelöscht',
    Title: 'Insgesamt gespart',
    HeaderTitle: 'Ersparnis im Einzelnen',
    TotalSavingsLabel: 'Insgesamt gespart',
    EmptyTitle: 'Noch keine Ersparnis',
    EmptySubtitle: 'Senke die Kosten eines Rezepts, um zu sparen',
  },
  ReduceRecipeCost: {
    Title: 'Rezeptkosten senken',
    CardTitle: 'Rezeptkosten',
    EstimatedCostLabel: 'Geschätzte Kosten',
    ReducedCostLabel: 'Gesenkte Kosten',
    TotalEstimatedCostLabel: 'Geschätzte Kosten gesamt',
    IngredientsLabel: 'Zutaten',
    CostPerServingLabel: 'Kosten pro Portion',
    CostBreakdownHeader: 'Kosten im Einzelnen',
    SavingsBreakdownHeader: 'Ersparnis im Einzelnen',
    FindWaysToSave: 'Sparmöglichkeiten finden',
    NothingToSave: 'Für dieses Rezept haben wir keine günstigeren Zutaten gefunden.',
    SaveOnRecipe: 'Bei diesem Rezept sparen',
    TotalSavedLabel: 'Insgesamt gespart',
    PerServingLabel: 'Pro Portion',
    SaveBadgePrefix: 'Spare ',
    AlreadyBudgetFriendlyHeader: 'Schon günstig',
    SlideToSave: 'Zum Speichern wischen',
    SlideToSavePartial_one: 'Zum Speichern wischen ({{count}})',
    SlideToSavePartial_other: 'Zum Speichern wischen ({{count}})',
    Loading: {
      Analyzing: 'Deine Zutaten werden geprüft…',
      FindingSavings: 'Wir suchen Sparmöglichkeiten für dieses Rezept…',
      Reducing: 'Die Rezeptkosten werden gesenkt…',
      BottomTitle: 'Wir suchen die beste Ersparnis',
      BottomSubtitle: 'Das dauert meist ein paar Sekunden',
    },
    LoadingAnimationLabel: 'Wir rechnen...',
  },
  WhatIsNewEducation: {
    HomeButton: 'Neuigkeiten',
    Header: {
      Title: 'Neu:\nTavo-Profile',
      Subtitle: 'Deine Art zu kochen hat endlich ein Zuhause.',
    },
    Features: {
      Feature_1_Your_Plates: {
        Title: 'Deine Teller',
        Subtitle: 'Jedes Gericht, das du kochst oder isst, festgehalten.',
      },
      Feature_2_Taste_Profile: {
        Title: 'Geschmacksprofile',
        Subtitle: 'Aus jedem gespeicherten Rezept und noch mehr.',
      },
      Feature_3_Favorites: {
        Title: 'Favoriten',
        Subtitle: 'Hefte deine vier besten Teller an. So wird dein Profil deins.',
      },
      Feature_4_Social_Tab: {
        Title: 'Freunde-Tab',
        Subtitle: 'Sieh, was deine Freunde gekocht haben',
      },
    },
    Footer: {
      Title: 'Dein Profil ist fertig',
      Button: 'Los geht’s',
    },
    Badge: {
      SummerRelease: 'Sommer-Update',
    },
  },
  Friends: {
    FollowingTab: 'Folge ich',
    FollowersTab: 'Follower',
    EmptyFollowingTitle: 'Du folgst noch niemandem',
    EmptyFollowersTitle: 'Noch keine Follower',
    EmptyFollowersSubtitle: 'Wenn dir jemand folgt, erscheint das hier.',
    FindFriendsCta: 'Freunde finden',
    RemoveFollowerTitle: '{{username}} als Follower entfernen?',
    RemoveFollowerPrimary: 'Follower entfernen',
    RemoveFollowerSecondary: 'Abbrechen',
    UnfollowAction: 'Nicht mehr folgen',
    RemoveFriendAction: 'Freundschaft beenden',
    UnfollowTitle: '{{username}} nicht mehr folgen?',
    RemoveFriendTitle: 'Freundschaft mit {{username}} beenden?',
    SearchPlaceholder: 'Nach Benutzernamen suchen',
    SuggestedTab: 'Vorschläge',
    ContactsTab: 'Kontakte',
    SuggestedEmpty: 'Zurzeit gibt es keine Vorschläge.',
    ContactsV2Placeholder: 'Noch keine Kontakte auf Tavo gefunden. Lade sie ein.',
    InviteButton: 'Lade Freunde ein, die noch nicht auf Tavo sind',
    InviteRowButton: 'Einladen',
  },
  AllPlates: {
    Empty: 'Noch keine Teller',
  },
};
