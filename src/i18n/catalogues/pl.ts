/*
 * Supplies the Polish wording of the app's interface as one nested constant, grouped by screen or
 * feature, with no logic of its own. Code elsewhere picks a string by its key path, so the keys
 * stay in English and only the values are Polish. Double-brace markers such as {{name}} are slots
 * to be filled before display, and keys ending in _one, _few, _many and _other hold the
 * grammatical forms of one counted phrase. The catalogue type is imported for type checking only,
 * so the import is erased and adds no runtime dependency.
 */
import type { TextCatalogue } from './catalogue';

/**
 * The annotation checks this literal against TextCatalogue at compile time, but not marker
 * spelling: a renamed {{count}} still compiles and stays unfilled. Under the standard Polish
 * plural rules, 1 takes _one, 3 and 22 take _few, 5 and 12 take _many, and fractions such as 1.5
 * take _other; so RelativeTime gives "1 godzinę temu", "22 godziny temu", "12 godzin temu". Some
 * values are sentence fragments whose edge spaces matter: removeCollaborator.body starts with a
 * space and SaveBadgePrefix ends with one, so trimming them would run words together. Quoted keys
 * such as 'Vitamin B12' contain spaces and must match their lookups exactly.
 */
export const plTranslation: TextCatalogue = {
  Common: {
    RelativeTime: {
      JustNow: 'przed chwilą',
      Minute_one: '{{count}} minutę temu',
      Minute_other: '{{count}} minuty temu',
      Minute_few: '{{count}} minuty temu',
      Minute_many: '{{count}} minut temu',
      Hour_one: '{{count}} godzinę temu',
      Hour_other: '{{count}} godziny temu',
      Hour_few: '{{count}} godziny temu',
      Hour_many: '{{count}} godzin temu',
      Day_one: '{{count}} dzień temu',
      Day_other: '{{count}} dnia temu',
      Day_few: '{{count}} dni temu',
      Day_many: '{{count}} dni temu',
      Month_one: '{{count}} miesiąc temu',
      Month_other: '{{count}} miesiąca temu',
      Month_few: '{{count}} miesiące temu',
      Month_many: '{{count}} miesięcy temu',
      Year_one: '{{count}} rok temu',
      Year_other: '{{count}} roku temu',
      Year_few: '{{count}} lata temu',
      Year_many: '{{count}} lat temu',
    },
    Duration: {
      Minutes_one: '{{count}} min',
      Minutes_other: '{{count}} min',
      Hours_one: '{{count}} godz.',
      Hours_other: '{{count}} godz.',
      HoursAndMinutes: '{{time}} godz.',
      None: '- min',
    },
    Quoted: '„{{name}}”',
    Labelled: '{{label}}:',
    Owner: 'Właściciel',
    Unknown: 'Nieznany',
    UnknownCreator: 'Nieznany twórca',
    Controls: {
      Home: 'Start',
      Social: 'Społeczność',
      More: 'Więcej',
      Search: 'Szukaj',
      Translate: 'Przetłumacz',
      Play: 'Odtwórz',
      Pause: 'Wstrzymaj',
      Previous: 'Poprzednie',
      Forward: 'Dalej',
      Reload: 'Odśwież',
      Reset: 'Zresetuj',
      GridView: 'Widok siatki',
      Unread: 'Nieprzeczytane',
      Loading: 'Ładowanie',
      FollowName: 'Obserwować: {{name}}',
      FollowingName: 'Obserwujesz: {{name}}',
      FriendsName: 'Znajomi: {{name}}',
      InviteName: 'Zaprosić: {{name}}',
      MoreName: 'Więcej: {{name}}',
      SaveName: 'Zapisz: {{name}}',
      StepTimer: 'Minutnik: krok {{number}}',
      MinuteMore: 'O minutę dłużej',
      MinuteLess: 'O minutę krócej',
      VideoPosition: 'Miejsce w filmie',
      ShowPassword: 'Pokaż hasło',
      HidePassword: 'Ukryj hasło',
    },
    System: {
      AllowNotifications: 'Zezwolić Tavo na wysyłanie powiadomień?',
      Allow: 'Zezwól',
      DontAllow: 'Nie zezwalaj',
      BrowserSettings: 'To, co wolno tej stronie, ustawisz w ustawieniach przeglądarki.',
      PhoneSettings:
        'W telefonie otwierają się tu ustawienia systemowe Tavo. W przeglądarce o powiadomieniach decyduje konsola.',
    },
  },
  Home: {
    Recipes: {
      title: 'Przepisy',
      CreateRecipe: {
        NextRecipe: 'Zapisz swój następny przepis!',
        FirstRecipe: 'Wypróbuj nasz inteligentny import!',
      },
      Empty: 'Zapisz swój pierwszy przepis',
    },
    Folders: {
      title: 'Foldery',
      CreateFolder: {
        NextFolder: 'Utwórz swój następny folder!',
        FirstFolder: 'Utwórz swój pierwszy folder!',
      },
    },
    FirstRecipeSaved: {
      Title1: 'Pierwszy',
      Title2: 'przepis zapisany!',
      Subtitle: 'Podziel się nim z kimś, komu się spodoba.',
      ShareCta: 'Podziel się tym przepisem',
      MaybeLater: 'Może później',
    },
    TasteProfileCelebration: {
      Title: 'Tutaj znajdziesz swój profil gustów!',
      Subtitle: 'Im więcej zapisujesz, tym lepiej Tavo poznaje Twój smak',
      ShareCta: 'Udostępnij swój profil smakowy',
      DismissCta: 'Zachowam to dla siebie',
    },
    ClipboardRecipeUrl: {
      Title: 'Zapisz swój przepis',
      Subtitle: 'W Twoim schowku jest adres URL strony internetowej.',
      Paste: 'Wkleić',
    },
  },
  SearchPlaceholder: {
    title: 'Wyszukaj zapisane przepisy...',
    cancel: 'Anulować',
  },
  Settings: {
    title: 'Ustawienia',
    ProfileCard: {
      title: 'Profil',
      Stats: {
        Recipes: 'Przepisy',
        Plates: 'Talerze',
        Reviews: 'Recenzje',
        Folders: 'Foldery',
      },
      ViewProfile: 'Zobacz profil',
      TasteProfile: {
        Unlock: 'Odblokuj swój profil smakowy',
        Count: '{{count}} z {{total}}',
        ShowMore: 'Pokaż więcej',
        AccuracySubtitle: 'Staje się dokładniejszy z każdym zapisanym przepisem',
      },
      Banner: {
        AddBannerPhoto: 'Dodaj zdjęcie baneru',
        ReplaceBannerPhoto: 'Zmień zdjęcie baneru',
        RecropBannerPhoto: 'Edytuj zdjęcie baneru',
        SaveBanner: 'Zapisz baner',
        DeleteBanner: 'Usuń baner',
        SaveError: 'Nie udało się zapisać baneru. Spróbuj ponownie.',
        CropError: 'Nie udało się przygotować kadru baneru. Spróbuj ponownie.',
        RecropLoadFailedTitle: 'Nie udało się wczytać zdjęcia',
        RecropLoadFailedMessage: 'Spróbuj ponownie lub zmień zdjęcie baneru.',
        PhotoAccessTitle: 'Wymagany dostęp do zdjęć',
        PhotoAccessMessage:
          'Zezwól w Ustawieniach na dostęp do biblioteki zdjęć, aby wybrać zdjęcie baneru.',
        PhotoSelectionFailedTitle: 'Wybranie zdjęcia nie powiodło się',
        PhotoSelectionFailedMessage: 'Spróbuj ponownie wybrać zdjęcie.',
        DeleteFailedTitle: 'Usunięcie nie powiodło się',
        DeleteFailedMessage: 'Nie udało się usunąć baneru. Spróbuj ponownie.',
        DimensionsLoadError: 'Nie udało się wczytać tego zdjęcia. Wybierz inne.',
        Saving: 'Zapisywanie...',
        Deleting: 'Usuwanie...',
      },
      ProfileTabs: {
        PlatesTab: {
          OwnPlates: 'Twoje talerze',
          OtherPlates: 'Talerze',
          EmptyOwnTitle: 'Posiłki warte zapamiętania',
          EmptyOwnSubtitle: 'Twoje kulinarne wspomnienia w jednym miejscu',
          AddFirstPlate: 'Dodaj swój pierwszy talerz',
          AddPlate: 'Dodaj talerz',
          EmptyOtherTitle: 'Nie ma jeszcze talerzy',
          EmptyOtherSubtitle: 'Dania tej osoby pojawią się tutaj, gdy zacznie je publikować',
          SeeAllPlates: 'Zobacz wszystkie talerze',
          ViewRecipe: 'Zobacz przepis',
          NewFeatureEducation: {
            Title: 'Przedstawiamy Twoje talerze',
            Subtitle:
              'Dodawaj zdjęcia posiłków, które gotujesz lub jesz. Znajdziesz je w swoim profilu.',
            CtaButton: 'Wypróbuj teraz',
          },
        },
        ReviewsTab: {
          Title: 'Recenzje',
        },
        RecipesTab: 'Przepisy',
        RecipesTabContent: {
          FriendsOnlyTitle: 'Przepisy są tylko dla znajomych',
          FriendsOnlySubtitle: 'Zostańcie przyjaciółmi, aby zobaczyć tę kolekcję',
          ViewProfileEmptyTitle: 'Nie ma jeszcze zapisanych przepisów',
          ViewProfileEmptySubtitle: 'Gdy ta osoba zapisze przepisy, zobaczysz je tutaj',
        },
      },
    },
    Account: {
      title: 'Konto',
      PersonalInfo: {
        title: 'Informacje osobiste',
        YourName: 'Twoje imię',
        YourUsername: 'Twoja nazwa użytkownika',
        YourBio: 'Bio',
        YourEmail: 'Twój e-mail',
        BioLabel: 'Bio',
        BioPlaceholder: 'Napisz krótką biografię…',
        BioSheetTitle: 'Edytuj bio',
        BioDone: 'Gotowe',
        BioClear: 'Wyczyścić',
        BioCounter: '{{current}}/{{max}}',
        ResetPassword: 'Zresetuj swoje hasło',
        Hello: 'Cześć',
        Chef: 'szefie kuchni',
        DialogueModal: {
          title: 'Sprawdź swoją skrzynkę',
          body: 'Wysłaliśmy Ci wiadomość e-mail. Postępuj zgodnie z instrukcjami, aby zresetować hasło.',
          primaryButtonText: 'OK',
        },
        BioProfanityError: 'Twoje bio zawiera niestosowne słowa. Popraw je przed zapisaniem.',
        PhotoUploadError: {
          title: 'Przesłanie zdjęcia nie powiodło się',
          message: 'Spróbuj ponownie wybrać zdjęcie.',
        },
      },
      Notifications: {
        title: 'Powiadomienia',
      },
      Privacy: {
        title: 'Prywatność',
        privateAccount: 'Konto prywatne',
        statusPublic: 'Publiczne',
        statusPrivate: 'Prywatne',
        description:
          'Gdy Twoje konto jest publiczne, Twój profil, talerze i recenzje może zobaczyć każdy na Tavo. Gdy Twoje konto jest prywatne, Twoje talerze i recenzje widzą tylko ci obserwujący, których Ty też obserwujesz. Niektóre informacje z Twojego profilu, takie jak zdjęcie profilowe i nazwa użytkownika, są widoczne dla wszystkich na Tavo.',
        errorTitle: 'Zmiana prywatności nie powiodła się',
        loadError: 'Nie udało się wczytać Twojego ustawienia prywatności. Spróbuj ponownie.',
        saveError: 'Nie udało się zmienić Twojego ustawienia prywatności. Spróbuj ponownie.',
      },
      AdminImpersonation: {
        title: 'Logowanie jako użytkownik',
      },
      YourReviews: {
        title: 'Twoje recenzje',
      },
      YourFriends: {
        title: 'Twoi przyjaciele',
        NoUsersFound: 'Nie znaleziono użytkowników',
        ShareInviteMessageIOS: 'Dołącz do mnie na Tavo!',
        ShareInviteMessageWithUsername: 'Dołącz do mnie (@{{username}}) na Tavo!',
      },
      YourPreferences: {
        title: 'Twoje preferencje',
        Item1: {
          title: 'Dieta',
          headerTitle: 'Twoja dieta',
        },
        Item2: {
          title: 'Wyświetlanie jednostek',
          headerTitle: 'Preferencje jednostek',
        },
        Item4: {
          title: 'Preferowana waluta',
          headerTitle: 'Preferowana waluta',
        },
        Item3: {
          title: 'Wartości odżywcze',
        },
      },
    },
    Support: {
      title: 'Pomoc',
      ContactUs: {
        title: 'Skontaktuj się z nami',
        ShareYourThoughts: 'Chcemy poznać Twoje zdanie',
        ChatWithSupport: 'Czat z pomocą',
        ChatError: {
          title: 'Nie udało się otworzyć czatu',
          message: 'Spróbuj ponownie lub napisz do nas na adres e-mail poniżej.',
        },
      },
      AboutUs: {
        title: 'O nas',
        Text: 'Dziękujemy za korzystanie z Tava! Jesteśmy małym zespołem, który stara się pomagać użytkownikom w codziennym życiu. Twoje wsparcie znaczy dla nas bardzo wiele i cieszymy się, że jesteś z nami w tej podróży. Udanego gotowania!',
        Version: 'Wersja: {{version}}',
      },
      TavoEducation: {
        title: 'Pierwsze kroki z Tavo',
      },
      WhatIsNew: {
        title: 'Co nowego',
      },
      LanguageSelect: {
        title: 'Język',
        languages: {
          'en-GB': {
            name: 'Angielski, Wielka Brytania',
            subtitle: 'English, UK',
          },
          en: {
            name: 'angielski',
            subtitle: 'English, US',
          },
          he: {
            name: 'hebrajski',
            subtitle: 'עברית',
          },
          es: {
            name: 'hiszpański',
            subtitle: 'Español',
          },
          ko: {
            name: 'koreański',
            subtitle: '한국어',
          },
          ja: {
            name: 'japoński',
            subtitle: '日本語',
          },
          fa: {
            name: 'Perski',
            subtitle: 'فارسی',
          },
          ch: {
            name: 'chiński',
            subtitle: '中文',
          },
          ru: {
            name: 'rosyjski',
            subtitle: 'Русский',
          },
          ar: {
            name: 'arabski',
            subtitle: 'العربية',
          },
          de: {
            name: 'niemiecki',
            subtitle: 'Deutsch',
          },
          nl: {
            name: 'Holenderski',
            subtitle: 'Nederlands',
          },
          pt: {
            name: 'portugalski',
            subtitle: 'Português',
          },
          tr: {
            name: 'turecki',
            subtitle: 'Türkçe',
          },
          fr: {
            name: 'francuski',
            subtitle: 'Français',
          },
          it: {
            name: 'włoski',
            subtitle: 'Italiano',
          },
          hi: {
            name: 'hindi',
            subtitle: 'हिन्दी',
          },
          fil: {
            name: 'Filipiński',
            subtitle: 'Filipino',
          },
          da: {
            name: 'duński',
            subtitle: 'Dansk',
          },
          id: {
            name: 'indonezyjski',
            subtitle: 'Indonesia',
          },
          ms: {
            name: 'malajski',
            subtitle: 'Melayu',
          },
          no: {
            name: 'norweski',
            subtitle: 'Norsk',
          },
          pl: {
            name: 'Polski',
            subtitle: 'Polski',
          },
          ro: {
            name: 'rumuński',
            subtitle: 'Română',
          },
          sv: {
            name: 'szwedzki',
            subtitle: 'Svenska',
          },
        },
      },
      Support: {
        title: 'Pomoc',
        DeleteAccount: {
          title: 'Usuń swoje konto',
          Text: 'Zanim usuniemy Twoje dane, prosimy o odpowiedź na jedno pytanie.',
          ContinueButton: 'Kontynuować',
          Options: {
            DeletePermanently: {
              title: 'Usuń wszystko na zawsze',
            },
          },
        },
        DeleteAccountConfirmation: {
          title: 'Dlaczego usuwasz dziś swoje konto?',
          subtitle: 'Proszę odpowiedzieć na krótkie pytanie przed odejściem',
          messagePlaceholder: 'Napisz wiadomość',
          characterCount: '{{count}}/500 znaków',
          submitButton: 'Wyślij i usuń konto',
          modalTitle: 'Usuń konto',
          modalDeleteButton: 'Rozumiem, usuń',
          modalCancelButton: 'Anulować',
          modalSubtitle: 'Twoje konto i wszystkie jego dane zostaną trwale usunięte.',
        },
      },
    },
    Legal: {
      title: 'Informacje prawne',
      TermsOfService: {
        title: 'Warunki korzystania z usługi',
      },
      PrivacyPolicy: {
        title: 'Polityka prywatności',
      },
      CreatorContract: {
        title: 'Umowa z twórcą',
      },
    },
    SavingsCard: {
      AccumulatedSubtitle: 'oszczędności',
      SeeAllSavingsCta: 'Zobacz oszczędności',
    },
    Logout: {
      title: 'Wyloguj',
      unsent: 'Zmiany, które nie zostały jeszcze wysłane, zostaną utracone.',
      primaryButtonText: 'Tak, wyloguj',
      secondaryButtonText: 'Anulować',
    },
  },
  GroceryHeader: {
    title: 'Lista zakupów',
    Edit: {
      title: 'Edytować',
    },
    Done: {
      title: 'Gotowe',
    },
    InfoMenu: {
      MarkAllAsCompleted: {
        title: 'Oznacz wszystko jako ukończone',
      },
      CopyToClipboard: {
        title: 'Skopiuj do schowka',
      },
      Delete: {
        title: 'Usuń listę',
      },
      Leave: {
        title: 'Opuść listę',
      },
    },
    ClearAll: {
      title: 'Wyczyść wszystko',
    },
  },
  AddRecipeToGroceryList: {
    SearchPlaceholder: {
      title: 'Wyszukaj swoje przepisy...',
    },
    emptyState: {
      title: 'Nie znaleziono przepisów do dodania do listy zakupów.',
    },
    AddButton: 'Dodać',
    NotAdded: 'Jeszcze nie na liście i nadal zaznaczone:',
  },
  GroceryRecipeList: {
    AddRecipe: {
      addToList: 'Dodaj przepis do tej listy',
    },
    title: 'Przepisy',
  },
  GroceryListScreen: {
    Loading: {
      title: 'Przetwarzanie nowych składników...',
    },
    DialogueModal: {
      titleAdmin: 'Usunąć listę zakupów?',
      titleCollaborator: 'Opuścić listę zakupów?',
      bodyAdmin: 'Czy na pewno chcesz usunąć „{{name}}”?',
      bodyCollaborator: 'Czy na pewno chcesz opuścić „{{name}}”?',
      titleItems: 'Usunąć wszystkie pozycje?',
      titleRecipeItems: 'Usunąć pozycje z przepisu „{{name}}”?',
      bodyItems: 'Zostaną usunięte u wszystkich osób na tej liście.',
      primaryButtonAdmin: 'Tak, usuń',
      primaryButtonCollaborator: 'Tak, opuść',
      secondaryButton: 'Anulować',
    },
    GroceryAddItemCard: {
      title: 'Dodaj następny element',
      subtitle: 'Dodaj następny składnik',
    },
    RenameList: {
      title: 'Zmień nazwę listy',
      listName: 'Nazwa listy',
    },
    ShareCard: {
      title: 'Udostępnij listę znajomym',
      subtitle: 'Dodaj kogoś, abyście mogli razem aktualizować listę.',
      shareCtaTitle: 'Udostępnij listę',
    },
    ShareModal: {
      title: 'Niech cały dom będzie na bieżąco.',
      subtitle: 'Zmiany na liście zakupów widać od razu, więc każdy wie, co kupić.',
      buttonText: 'Zaproś do zakupów',
    },
    GroceryCompleteCard: {
      title: 'Ukończone elementy',
      clear: 'Wyczyścić',
    },
    GroceryListSort: {
      title: 'Sortuj według',
      options: {
        ByAisle: 'Według działu',
        ByRecipe: 'Według przepisu',
      },
    },
    SwitchList: {
      title: 'Zmień listę',
      buttonText: 'Utwórz nową listę',
    },
    CreateNewList: {
      title: 'Utwórz nową listę',
      listName: 'Nazwa listy',
    },
    ShareList: {
      title2: 'Udostępniaj i współpracuj',
      CopyLink: 'Skopiuj link',
      SendInvitationViaSms: 'Wyślij zaproszenie SMS-em',
      Rename: 'Zmień nazwę',
      ManageAccess: 'Zarządzaj dostępem',
      InviteFriend: 'Zaproś znajomego',
      shareMessage: 'Dołącz do mojej listy „{{listName}}” na Tavo! {{link}}',
    },
    SelectList: {
      title: 'Wybierz listę, do której chcesz importować',
    },
    InviteToList: {
      Invite: 'Zaprosić',
      EmptyFriends:
        'Aby współpracować nad listą zakupów, musicie być znajomymi. Dodawaj znajomych, obserwując się nawzajem',
      AllFriendsAdded: 'Wszyscy Twoi znajomi już współpracują nad tą listą.',
      ErrorTitle: 'Zaproszenie znajomego nie powiodło się',
      ErrorBody: 'Spróbuj ponownie później.',
    },
    youHaveBeenInvitedTo: {
      title: 'Zaproszono Cię do listy',
      buttonText: 'Przyjąć',
      invitedBy: 'Zaproszony przez {{inviterName}}',
      autoFriendNote: 'Przyjęcie doda Was też do znajomych',
    },
    invitationError: {
      title: 'Błąd zaproszenia',
      notFound: 'To zaproszenie jest nieprawidłowe lub już niedostępne.',
      expired: 'To zaproszenie wygasło.',
      alreadyProcessed: 'To zaproszenie zostało już wykorzystane.',
      selfInvite: 'Nie możesz przyjąć własnego zaproszenia.',
      resourceMissing: 'Ta lista zakupów już nie istnieje.',
      generic: 'Nie udało się wczytać informacji o zaproszeniu.',
    },
    dismiss: 'Zamknąć',
    manageListAccess: {
      title: 'Zarządzaj dostępem do listy',
      people_one: '{{count}} osoba',
      people_few: '{{count}} osoby',
      people_many: '{{count}} osób',
      people_other: '{{count}} osoby',
      removeCollaborator: {
        title: 'Usunąć współpracownika?',
        body: ' straci dostęp do tej listy',
        primaryButtonText: 'Usunąć',
        secondaryButtonText: 'Anulować',
      },
    },
    shareList: {
      emptyList: 'Lista jest pusta',
      linkCopied: 'Link skopiowany!',
      smsError: 'Wysłanie SMS-a nie powiodło się',
      contentCopied: 'Zawartość listy skopiowana do schowka',
      allItemsCompleted: 'Wszystkie pozycje zostały ukończone',
      completeError: 'Nie udało się ukończyć pozycji. Spróbuj ponownie.',
      copyError: 'Nie udało się skopiować linku',
      generateLinkError: 'Nie udało się utworzyć linku z zaproszeniem',
    },
    processingInvitation: 'Przetwarzanie zaproszenia',
    pleaseWait: 'Proszę czekać, sprawdzamy Twoje zaproszenie...',
    invitationAccepted: 'Zaproszenie przyjęte!',
    alreadyCollaborator: 'Jesteś już współpracownikiem!',
    openGroceryList: 'Otwórz listę zakupów',
    ingredientToast: {
      processing: 'przetwarzanie',
      added: 'dodano',
      processingIngredients: 'Przetwarzanie składników',
      addedIngredients: 'Składniki dodane',
    },
    DiscardInputModal: {
      Title: 'Przestać dodawać elementy?',
      Body: 'Wpisany tekst zostanie utracony.',
      PrimaryButtonText: 'Tak, przestań',
      SecondaryButtonText: 'Kontynuuj edycję',
    },
    Aisles: {
      Produce: 'Owoce i warzywa',
      Meat: 'Mięso',
      Seafood: 'Ryby i owoce morza',
      Dairy: 'Nabiał',
      Bakery: 'Pieczywo',
      PastaRiceAndGrains: 'Makarony, ryż i kasze',
      Baking: 'Do pieczenia',
      CannedGoods: 'Konserwy',
      OilsAndCondiments: 'Oleje i sosy',
      Spices: 'Przyprawy',
      NutsAndSeeds: 'Orzechy i nasiona',
      Chilled: 'Produkty chłodzone',
      Frozen: 'Mrożonki',
      Snacks: 'Przekąski',
      Drinks: 'Napoje',
      Household: 'Dom',
      PersonalCare: 'Higiena',
      Baby: 'Dla dzieci',
      Pets: 'Zwierzęta',
      Other: 'Inne',
      Others: 'Bez przepisu',
    },
  },
  DeliverGroceries: {
    title: 'Zamów dostawę zakupów',
    footer: 'Pokazujemy tylko sklepy, które są teraz dla Ciebie dostępne.',
    notAvailable: 'Dostawa zakupów nie jest jeszcze dostępna w Twoim regionie.',
    loading: 'Wczytywanie dostępnych sklepów...',
    error: 'Nie udało się wczytać sklepów. Spróbuj ponownie.',
  },
  MealPlanScreen: {
    SwitchPlan: {
      title: 'Zmień plan',
      buttonText: 'Utwórz nowy plan',
    },
    CreateNewPlan: {
      title: 'Utwórz nowy plan',
      planName: 'Nazwa planu',
    },
    SelectPlan: {
      title: 'Wybierz plan, do którego chcesz importować',
    },
    InviteToList: {
      EmptyFriends:
        'Aby współpracować nad planem posiłków, musicie być znajomymi. Dodawaj znajomych, obserwując się nawzajem',
      AllFriendsAdded: 'Wszyscy Twoi znajomi już współpracują nad tym planem.',
    },
  },
  Actions: {
    Title: 'Dodaj przepis za pomocą',
    PromoCard: {
      Title: 'Importuj przepisy z mediów społecznościowych',
    },
    Image: {
      title: 'Zdjęcie',
    },
    Create: 'Utworzyć',
    Save: 'Zapisać',
    Clear: 'Wyczyścić',
    characters: 'znaków',
    Manual: {
      title: 'Ręcznie',
    },
    Links: {
      title: 'Linki (URL)',
      bottomSheet: {
        title: 'Importuj przepis',
        subtitle: 'Wklej adres URL przepisu',
        importButton: 'Importować',
        pasteButton: 'Wklej link',
      },
      loadingState: {
        Collectingingredients: 'Zbieranie składników',
        Identifyingdirections: 'Rozpoznawanie kroków',
        Importing: 'Importowanie',
        Justasec: 'Jeszcze chwilka...',
        Finalizing: 'Już kończymy',
      },
    },
    Browser: {
      title: 'Przeglądarka',
    },
    Scan: {
      title: 'Skan',
    },
    Text: {
      title: 'Tekst',
    },
    Folder: {
      title: 'Folder',
      createFolder: {
        title: 'Utwórz folder',
        name: 'Nazwa',
        create: 'Utworzyć',
        clear: 'Wyczyścić',
      },
    },
  },
  SaveYourProgress: {
    Title: 'Zapisz swoje postępy',
    SettingUpAccount: 'Konfigurowanie Twojego konta...',
  },
  AppOnboarding: {
    ButtonSignUp: 'Zaczynamy',
    Login: 'Zaloguj się',
    Title: 'Wszystkie Twoje przepisy w jednym miejscu',
    TitleVariantB: 'Zachowaj każdy przepis. Gdziekolwiek go znajdziesz. Dwoma dotknięciami.',
    Pages: {
      LanguageSelect: {
        Title: 'Wybierz swój język',
      },
      GoBackToAuth: {
        Title: 'Zacząć od nowa?',
        Body: 'Twoje postępy nie zostaną zapisane. Aby kontynuować, trzeba będzie ponownie się zalogować lub zarejestrować.',
        ButtonGoBack: 'Tak, chcę zacząć od nowa',
        ButtonContinue: 'Kontynuujmy',
      },
      Testimonial: {
        Title: 'Stworzone, by pomagać',
        TitleHighlight: 'domowym kucharzom na całym świecie',
        Subtitle: 'lepiej się organizować i oszczędzać czas oraz pieniądze w kuchni',
        TestimonialOne: {
          Title: 'Wszystkie zapisane posty w jednym miejscu',
          Review:
            'Setki zapisanych postów, których nie możesz już znaleźć? Udostępnij je do Tavo, a wreszcie będą uporządkowane.',
          UserName: 'Dla tych, którzy zapisują filmy',
        },
        TestimonialTwo: {
          Title: 'Koniec ze zrzutami ekranu',
          Review:
            'Telefon pełen zrzutów ekranu to nie książka kucharska. Zeskanuj je raz i gotuj z Tavo',
          UserName: 'Dla tych, którzy robią zrzuty',
        },
      },
      TimeCookPerWeek: {
        ButtonNext: 'Kontynuować',
      },
      WhereDoYouSaveRecipes: {
        Title: 'Skąd teraz bierzesz przepisy?',
        Subtitle: 'Wybierz jedno',
        ButtonNext: 'Kontynuować',
        Options: {
          Instagram: 'Instagram',
          Tiktok: 'TikTok',
          Google: 'Google',
          Other: 'Inne',
        },
      },
      ImportRecipesGuideIntro: {
        Title: 'Świetnie!',
        Subtitle: 'Tavo importuje przepisy z większości stron, takich jak {{option}}, i nie tylko!',
        ButtonNext: 'Pokaż mi, jak',
      },
      HowOldAreYou: {
        Title: 'Ile masz lat?',
        Subtitle: 'Pomaga nam to zrozumieć, kto korzysta z Tavo',
        ButtonNext: 'Kontynuować',
        ErrorSave: 'Coś poszło nie tak. Spróbuj ponownie.',
        Options: {
          TwentyFourOrLess: '24 lata lub mniej',
          TwentyFiveToThirtyFour: '25-34',
          ThirtyFiveToFortyFour: '35-44',
          FortyFiveToFiftyFour: '45-54',
          FiftyFiveOrMore: '55+',
        },
      },
      WhatIsYourGoal: {
        Title: 'Jakie są Twoje cele?',
        Subtitle: 'Pomoże nam to lepiej dopasować Tavo do Ciebie.',
        ButtonNext: 'Kontynuować',
        ButtonSelectAll: 'Zaznacz wszystko',
        Options: {
          TrackRecipes: 'Mieć wszystkie przepisy w jednym miejscu',
          DiscoverRecipes: 'Odkrywać nowe przepisy',
          CreateSharedGroceryLists: 'Tworzyć wspólne listy zakupów ',
          CreateSharedMealPlans: 'Tworzyć wspólne plany posiłków',
          SaveTimeAndMoney: 'Oszczędzać czas i pieniądze',
        },
      },
      ThankYouForTrustingUs: {
        ButtonNext: 'Kontynuować',
      },
      ImportRecipesFromAnywhere: {
        Title: 'Importuj przepisy z serwisu {{option}}',
        Subtitle: 'Przykład: {{option}}',
        ButtonTryNow: 'Wypróbuj teraz',
      },
      HowToImportRecipes: {
        Title: 'Przykład: {{option}}',
        ButtonNext: 'Dalej!',
        TapHint: 'Dotknij przycisku',
        Instagram: {
          Step1: 'Dotknij przycisku „Udostępnij”',
          Step2: 'Dotknij „Udostępnij w...”',
          Step3: 'Dotknij przycisku „Tavo”',
          Step4: 'Zapisano w Twoim Tavo!',
          Step5: 'Przepis zaimportowany!',
        },
        Tiktok: {
          Step1: 'Znajdź przepis do zapisania',
          Step2: 'Dotknij przycisku „Więcej”',
          Step3: 'Dotknij przycisku „Tavo”',
          Step4: 'Zapisano w Twoim Tavo!',
          Step5: 'Przepis zaimportowany!',
        },
        Google: {
          Step1: 'I już,',
          Step2: 'Zapisano w Twoim Tavo!',
        },
      },
      WhoDoYouShareRecipesWith: {
        Title: 'Z kim dzielisz się przepisami?',
        ButtonNext: 'Kontynuować',
        Options: {
          PartnerOrSpouse: 'Partner / małżonek',
          Friends: 'Znajomi',
          MyKids: 'Moje dzieci',
          Siblings: 'Rodzeństwo',
          Other: 'Ktoś inny',
        },
      },
      RecipesAreMeantToBeShared: {
        Title: 'Przepisami warto się dzielić',
        Subtitle:
          'Jedzenie smakuje jeszcze lepiej w gronie bliskich. Zacznij już teraz dzielić się przepisami w Tavo',
        SubtitleVariantB:
          'Twój zbiór przepisów wiele o Tobie mówi. Podziel się nim ze znajomymi, którzy gotują.',
        ButtonShowMeHow: 'Pokaż mi, jak',
      },
      HowToShareFolders: {
        Title: 'Twórzcie foldery razem ze znajomymi',
        ButtonNext: 'Dalej',
      },
      HowToCreateGroceryLists: {
        Title: 'Twórz listy zakupów z domownikami',
        ButtonNext: 'Dalej',
      },
      HowToSeeFriendsRecipes: {
        Title: 'Zobacz przepisy swoich znajomych',
        ButtonNext: 'Świetnie!',
      },
      YouAreInGoodCompany: {
        Title: 'Jesteś w dobrym towarzystwie',
        Subtitle: 'Tavo powstał, aby pomagać Ci oszczędzać czas i pieniądze w kuchni',
        ButtonNext: 'Zaczynajmy',
      },
      TasteProfileTeaser: {
        Title: 'Im więcej zapisujesz, tym lepiej Tavo Cię zna.',
        UserName: 'Profil Alexa',
        Tavo: 'w Tavo',
        TasteUmami: 'Umami',
        TasteSweet: 'Słodycz',
        TasteAromatics: 'Aromaty',
        TasteSpice: 'Ostrość',
        TasteAcidity: 'Kwasowość',
        TasteRichness: 'Pełnia',
        ButtonNext: 'Brzmi dobrze',
      },
      MoneySavingwithTavo: {
        Title: 'Oszczędzaj na każdym przepisie',
        Subtitle: 'Tavo podpowiada Ci sprytne zamiany.',
        ButtonNext: 'Brzmi dobrze',
      },
      RateUs: {
        Title: 'Wystaw nam ocenę',
        Subtitle: 'Tavo powstał dla takich osób jak Ty',
        UsersCount: 'Społeczność Tavo',
        RatingOneReview:
          'Zeskanuj, wklej lub udostępnij, a przepis będzie pod ręką, gdy zechcesz gotować.',
        RatingOneUserName: 'Dla tych, którzy robią zrzuty',
        RatingTwoReview:
          'Przepisy z Instagrama i TikToka kiedyś się gubiły. W Tavo łatwo je znowu znaleźć.',
        RatingTwoUserName: 'Dla tych, którzy zapisują filmy',
      },
      NotificationsPermission: {
        Title: 'Niczego nie przegap',
        Subtitle1: 'Zezwól na powiadomienia, aby być na bieżąco z tym, co gotują Twoi znajomi.',
        CardTimestamp: '10 min temu',
        CardTitle: 'Pyszny talerz! 🍽️',
        CardSubtitle: 'Twój talerz wygląda wspaniale! Alex właśnie go polubił.',
        Subtitle2: 'W następnym kroku wybierz „Zezwól”, aby otrzymywać powiadomienia od Tavo.',
        ButtonNext: 'Wybierz uprawnienia',
        TitleVariantB: 'Niczego nie przegap',
        Subtitle1VariantB:
          'Zezwól na powiadomienia, aby być na bieżąco z tym, co gotują Twoi znajomi.',
        Subtitle2VariantB:
          'W następnym kroku wybierz „Zezwól”, aby otrzymywać powiadomienia od Tavo.',
        ButtonNextVariantB: 'Wybierz uprawnienia',
      },
      CreateUsername: {
        Title: 'Utwórz swoją nazwę użytkownika',
        Subtitle:
          'Dzięki nazwom użytkownika możesz dodawać znajomych i tworzyć z nimi wspólne foldery i listy zakupów.',
        ButtonNext: 'Kontynuować',
        UsernameAlreadyTaken: 'Ta nazwa użytkownika jest niedostępna.',
        ErrorUnknown: 'Wystąpił błąd, spróbuj ponownie.',
        NameInputField: {
          Title: 'Twoja nazwa użytkownika',
          Placeholder: 'Twoja nazwa użytkownika',
        },
        FormRules: {
          Name: {
            Required: 'Podaj swoją nazwę użytkownika',
            MinLength: 'Nazwa użytkownika musi mieć więcej niż 5 znaków',
            MaxLength: 'Nazwa użytkownika może mieć najwyżej 20 znaków',
            InvalidUsernameFormat:
              'Nazwa użytkownika musi zawierać co najmniej jedną literę i może składać się tylko z liter, cyfr, - i _',
          },
          PrivacyPolicy: {
            Required: 'Przeczytaj Politykę prywatności',
          },
          TermsOfUse: {
            Required: 'Przeczytaj Warunki użytkowania',
          },
        },
        NameLengthCounter: 'znaków',
      },
      ReferralCode: {
        Title: 'Wpisz kod polecający (opcjonalnie)',
        Subtitle: 'Możesz pominąć ten krok',
        ButtonNext: 'Kontynuować',
        ButtonSkip: 'Pominąć',
        InputField: {
          Placeholder: 'Kod polecający',
          ButtonSubmit: 'Wysłać',
        },
        Success: 'Kod polecający zastosowany!',
        ReferredBy: 'Polecony przez {{username}}',
        CodeApplied: 'Twój kod polecający został zastosowany',
        Error: {
          InvalidFormat: 'Nieprawidłowy format kodu',
          CodeNotFound: 'Nie znaleziono kodu',
          InvalidCode: 'Nieprawidłowy kod polecający',
          AlreadyUsed: 'Masz już wykorzystany kod',
          SelfReferral: 'Nie możesz użyć własnego kodu',
          Unknown: 'Wystąpił błąd',
        },
      },
    },
  },
  WelcomeBack: {
    title: 'Witaj ponownie!',
    subtitle: 'Zaloguj się ponownie jako',
    continueButton: 'Kontynuować',
    continueWithGoogle: 'Kontynuuj z Google',
    emailOneTimeCode: 'Wyślij 6-cyfrowy kod e-mailem',
    differentAccount: 'Użyj innego konta',
  },
  WelcomeToTavo: {
    Title: 'Witaj w Tavo',
    AddShortcut: 'Dodaj skrót do Tavo',
    ShareToTavo: 'Jak udostępniać do Tavo',
    ImportRecipesFrom: 'Importuj przepisy z:',
    Instagram: 'Instagram',
    TikTok: 'TikTok',
    Facebook: 'Facebook',
    Browser: 'Przeglądarka',
  },
  FTUWelcomeBanner: {
    Title: 'Zapisz swój następny przepis!',
    ActiveTitle: 'Tak trzymaj!',
    Item_1_Title: 'Zapisz przepis',
    Item_1_ActiveTitle: 'Zapisz 5 przepisów',
    Item_1_ActiveSubtitle: 'Odblokuj swój profil smakowy',
    Item_2_Title: 'Zacznij obserwować znajomego',
    Item_2_Subtitle: 'Zobacz, co gotuje',
  },
  YourKitchen: {
    Sort: {
      Recent: 'Ostatnie',
    },
    FolderList: {
      CreateFolder: {
        title: 'Utwórz nowy folder',
      },
      CreateNextFolder: {
        title: 'Utwórz następny folder',
      },
      subtitle: 'Zachowaj porządek',
    },
    RecipeList: {
      CreateRecipe: {
        title: 'Utwórz nowy przepis',
      },
    },
  },
  FolderPresenter: {
    AccessLost: 'Nie masz już dostępu',
    FriendAccess: {
      title: 'Ten folder jest prywatny',
      subtitle:
        'Poproś znajomego, aby dodał Cię jako współpracownika tego folderu, a zobaczysz jego zawartość.',
    },
    CollaboratorsCount: {
      oneOther: '+ 1 inna osoba',
      manyOthers: '+ {{count}} innych',
    },
    Recipes: {
      title_one: '{{count}} przepis',
      title_few: '{{count}} przepisy',
      title_many: '{{count}} przepisów',
      title_other: '{{count}} przepisu',
      NoRecipes: 'Ten folder nie ma przepisów',
    },
    ActionButtons: {
      AddRecipes: 'Dodaj przepisy',
      Share: 'Udostępnić',
    },
    ShareCard: {
      title: 'Udostępnij folder znajomym',
      subtitle: 'Dodaj kogoś, abyście mogli razem aktualizować folder.',
      shareCtaTitle: 'Udostępnij folder',
    },
    ShareModal: {
      title: 'Razem wybierzcie obiad.',
      subtitle:
        'Udostępnij ten folder, aby od razu mieć wspólne przepisy z partnerem lub współlokatorem.',
      buttonText: 'Wyślij link SMS-em',
    },
    FolderInfo: {
      Edit: 'Edytować',
      Add: 'Dodaj do tego folderu',
      Delete: 'Usuń folder',
      ManageCollaborators: 'Zarządzaj współpracownikami',
      Viewer: 'Czytelnik',
      Admin: 'Admin',
      Editor: 'Edytor',
      LeaveThisFolder: 'Opuść ten folder',
      Remove: 'Usuń z folderu',
    },
    DeleteFolder: {
      title: 'Usunąć ten folder?',
      primaryButtonText: 'Tak, chcę usunąć',
      secondaryButtonText: 'Anulować',
    },
    InviteToList: {
      EmptyFriends:
        'Aby współpracować nad folderem, musicie być znajomymi. Dodawaj znajomych, obserwując się nawzajem.',
      AllFriendsAdded: 'Wszyscy Twoi znajomi już współpracują nad tym folderem.',
    },
    AddRecipesToFolderItems: {
      title: 'Zapisz swój pierwszy przepis, aby dodać go do tego folderu',
      noMoreRecipesToAdd: 'Wszystkie Twoje przepisy są dodane, zapisz następny',
      primaryText: 'Zapisz swój pierwszy przepis!',
      secondaryText: 'Zapisz swój następny przepis!',
      SearchPlaceholder: 'Wyszukaj przepisy...',
      YourRecipes: 'Twoje przepisy',
      RecentSearches: 'Ostatnie wyszukiwania',
    },
    AddRecipeToFolder: {
      title: 'Dodaj przepis do folderu',
      SearchPlaceholder: 'Wyszukaj swoje przepisy...',
      LookingForMatches: 'Szukanie pasujących...',
      NoResultsFound: 'Brak wyników',
      AddFailed: 'Nie udało się dodać',
    },
    ShareLink: {
      message: 'Dołącz do mojego folderu „{{folderName}}” na Tavo!',
    },
    ShareInvite: {
      title: 'Zaproszono Cię do folderu',
      alreadyCollaborator: 'Jesteś już współpracownikiem!',
      invitedBy: 'Zaproszony przez {{inviterName}}',
      autoFriendNote: 'Przyjęcie doda Was też do znajomych',
      acceptButton: 'Przyjmij i dołącz',
      openFolder: 'Otwórz folder',
      errorTitle: 'Błąd zaproszenia',
      dismiss: 'Zamknąć',
      processing: 'Przetwarzanie zaproszenia...',
      pleaseWait: 'Proszę czekać, przetwarzamy Twoje zaproszenie',
      success: 'Masz teraz dostęp do tego folderu!',
      error: 'Nie udało się przyjąć zaproszenia do folderu',
      notFoundError: 'To zaproszenie jest nieprawidłowe lub już niedostępne.',
      expiredError: 'To zaproszenie wygasło.',
      alreadyProcessedError: 'To zaproszenie zostało już wykorzystane.',
      selfInviteError: 'Nie możesz przyjąć własnego zaproszenia.',
      resourceMissingError: 'Ten folder już nie istnieje.',
      timeoutError:
        'Przetwarzanie zaproszenia trwa zbyt długo. Sprawdź połączenie i spróbuj ponownie.',
    },
  },
  EditFolder: {
    leftText: 'Anulować',
    text: 'Edytuj folder',
    Save: 'Zapisać',
    FolderName: 'Nazwa folderu',
    FolderDescription: 'Dodaj opis folderu',
    RemoveRecipe: 'Usuń: {{name}}',
  },
  HomeSearch: {
    SearchFilters: {
      Folders: 'Foldery',
      Recipes: 'Przepisy',
    },
    SearchResults: {
      Unavailable: 'Wyszukiwanie niedostępne',
    },
    ClearSearch: 'Wyczyść wyszukiwanie',
    EmptyView: {
      RecipesSearch: 'Nie znaleziono przepisu pasującego do wyszukiwania.',
      FoldersSearch: 'Nie znaleziono folderu pasującego do wyszukiwania.',
      Folders:
        'Nie masz jeszcze folderów. Dotknij przycisku plus na stronie głównej, aby je dodać.',
      Recipes:
        'Nie masz jeszcze przepisów. Dotknij przycisku plus na stronie głównej, aby je dodać.',
    },
  },
  BrowserViewer: {
    notRecipe: 'Otwórz przepis, aby go importować',
    recipe: 'Zapisz ten przepis w Tavo',
    validating: 'Szukanie przepisu...',
  },
  ImportNote: {
    title: 'Importuj przepis z tekstu',
    placeholder: 'Wklej lub wpisz przepis, który chcesz importować',
    import: 'Importować',
    paste: 'Wkleić',
    done: 'Gotowe',
    dialogueModal: {
      title: 'Wrócić?',
      body: 'Wyjdź bez importowania',
      primaryButtonText: 'Tak, wróć',
      secondaryButtonText: 'Anulować',
    },
    maxCharacters: 'Maksymalna liczba znaków to {{count}}',
    validation: {
      emptyText: {
        title: 'Wpisz przepis',
        message: 'Przed importowaniem trzeba wpisać tekst.',
        buttonText: 'OK',
      },
      textTooLong: {
        title: 'Przepis jest zbyt długi',
        message:
          'Przepis może mieć najwyżej {{maxCharacters}} znaków. Obecna długość: {{currentLength}}',
        buttonText: 'OK',
      },
    },
  },
  RecipeProcessing: {
    processing: 'Przetwarzanie...',
    queued: 'Następne w kolejce...',
    deleteConfirmTitle: 'Usunąć przepis?',
    deleteConfirmBody: 'Przetwarzanie tego przepisu utknęło. Usunięcia nie można cofnąć.',
    deleteConfirmPrimary: 'Usunąć',
    deleteConfirmSecondary: 'Anulować',
    deleteErrorTitle: 'Nie udało się usunąć',
    deleteErrorBody: 'Coś poszło nie tak podczas usuwania tego przepisu. Spróbuj ponownie.',
    deleteErrorPrimary: 'OK',
    cancelConfirmTitle: 'Anulować import?',
    cancelConfirmBody: 'Przepis zostanie usunięty z kolejki importu.',
    cancelConfirmPrimary: 'Anuluj import',
    cancelConfirmSecondary: 'Zachować',
  },
  AskKiroCardContainer: {
    title: 'Asystent kulinarny',
    ScaleAndConvert: {
      title: 'Przelicz porcje i jednostki',
    },
    AddToGroceryList: {
      title: 'Dodaj do listy zakupów',
    },
  },
  GlobalLoadingFull: {
    title: 'Logowanie',
  },
  GlobalErrorModalText: {
    GeneralError: {
      title: 'Wystąpił błąd',
      primaryButtonText: 'OK',
      body: 'Spróbuj ponownie później.',
    },
    FolderNotFound: {
      title: 'Nie znaleziono folderu',
      body: 'Folder, którego szukasz, nie istnieje.',
    },
    FolderDeleted: {
      title: 'Folder usunięty',
      body: 'Ten folder został usunięty przez właściciela.',
    },
    FolderLoadTimeout: {
      title: 'Nie udało się wczytać folderu',
      body: 'Wczytywanie folderu trwa zbyt długo. Sprawdź połączenie i spróbuj ponownie.',
    },
    BrowserError: {
      title: 'Błąd przeglądarki',
      bodyWithDescription: 'W przeglądarce wystąpił błąd techniczny: {{error}}',
      loadFailed: 'Nie udało się wczytać strony',
      serverError: 'Błąd serwera ({{status}})',
    },
    BrowserContentBlocked: {
      title: 'Treść zablokowana',
      body: 'Ta strona lub wyszukiwanie zostały zablokowane, ponieważ mogą zawierać niestosowne treści.',
      bodyInappropriateTerms:
        'Twoje wyszukiwanie lub adres URL zawiera słowa niedozwolone w trybie bezpiecznego przeglądania.',
      bodyAppStoreViolation:
        'Ta strona została zablokowana, ponieważ może zawierać treści niezgodne z wytycznymi App Store.',
    },
    BrowserInvalidUrl: {
      title: 'Nieprawidłowy adres URL',
      body: 'Podaj prawidłowy adres strony internetowej.',
    },
    BrowserPageLoadError: {
      refused:
        'Tę stronę można otworzyć tylko w osobnej karcie przeglądarki. Jej przepisy nadal można zaimportować z linków.',
      title: 'Błąd przeglądarki',
      body: 'Nie udało się wczytać strony. Spróbuj ponownie.',
    },
  },
  ErrorMessages: {
    RecipeImport: {
      title: 'Importowanie przepisu nie powiodło się',
      failedToProcess: 'Nie udało się przetworzyć przepisu',
      unusablePhotos:
        'Naraz można zaimportować maksymalnie {{most}} zdjęcia, w plikach JPG, PNG, HEIC lub WebP o rozmiarze do {{megabytes}} MB.',
      networkError:
        'Błąd sieci lub połączenia. Sprawdź połączenie z internetem i spróbuj ponownie.',
      MultipleImages: {
        title: 'Wykryto kilka zdjęć',
        message:
          'Czy te zdjęcia pochodzą z różnych przepisów, czy są to strony tego samego przepisu?',
        differentRecipes: 'Różne przepisy',
        sameRecipe: 'Ten sam przepis',
      },
    },
    Buttons: {
      tryAgain: 'Spróbuj ponownie',
      cancel: 'Anulować',
      ok: 'OK',
    },
    General: {
      title: 'Przepraszamy :(',
      body: 'Coś poszło nie tak. Bez obaw, nasz zespół już się tym zajmuje!',
    },
  },
  CreateRecipe: {
    title: 'Utwórz przepis',
    header: {
      Next: 'Dalej',
    },
    RecipeNameCard: {
      TitleExpanded: 'Nazwa przepisu?',
      TitleCollapsed: 'Nazwa',
      About: 'O przepisie',
    },
    SaveToFolder: {
      title: 'Zapisz w folderze',
      save: 'Zapisać',
      newFolder: 'Nowy folder',
    },
  },
  UseRecipeFieldInfo: {
    EditRecipeName: {
      NamePlaceholder: 'Wpisz nazwę przepisu',
      AboutPlaceholder: 'Napisz opis',
      Rules: {
        Required: 'Nazwa jest wymagana',
      },
    },
  },
  RecipeMediaCard: {
    title: 'Zdjęcia',
  },
  RecipeNotesCard: {
    title: 'Notatki',
    placeholder: '+ Dodaj notatkę',
  },
  RecipeDirectionsCard: {
    title: 'Przygotowanie',
    addStep: '+ Dodaj tutaj następny krok',
    step: 'Krok',
    sectionPlaceholder: 'Przygotowanie (sekcja)',
    directionPlaceholder: '+ Dodaj krok...',
    sectionDialogueModal: {
      title: 'Usunąć sekcję?',
      body: 'Wszystkie kroki w tej sekcji też zostaną usunięte.',
      primaryButtonText: 'Tak, usuń sekcję',
      secondaryButtonText: 'Anulować',
    },
    directionDialogueModal: {
      title: 'Usunąć ten krok?',
      primaryButtonText: 'Tak, usuń krok',
      body: 'Ten krok zostanie usunięty.',
    },
  },
  RecipeIngredientsCard: {
    title: 'Składniki',
    sectionPlaceholder: 'Składniki (sekcja)',
    ingredientPlaceholder: '+ Dodaj składnik...',
    ingredientCount_one: '{{count}} składnik',
    ingredientCount_other: '{{count}} składnika',
    ingredientCount_few: '{{count}} składniki',
    ingredientCount_many: '{{count}} składników',
    rules: {
      Required: 'Wymagany jest co najmniej jeden składnik',
    },
    dialogueModal: {
      title: 'Usunąć sekcję?',
      body: 'Wszystkie składniki w tej sekcji też zostaną usunięte.',
      primaryButtonText: 'Tak, usuń sekcję',
      secondaryButtonText: 'Anulować',
    },
  },
  Editor: {
    Edit: 'Edytuj: {{name}}',
    Delete: 'Usuń: {{name}}',
    Photo: 'Zdjęcie {{number}}',
    PhotoOf: 'Zdjęcie {{number}}, {{name}}',
    Play: 'Odtwórz film',
    Fewer: 'Mniej',
    More: 'Więcej',
    SaveFailed: 'Nie udało się zapisać przepisu. Spróbuj ponownie.',
    PhotosFailed:
      'Nie udało się przesłać jednego lub kilku zdjęć. Sprawdź połączenie i spróbuj ponownie.',
  },
  RecipeDetailsCard: {
    title: 'Szczegóły',
    Servings: 'Porcje',
    Prep: 'Przygot.',
    Cook: 'Gotowanie',
  },
  EditNote: {
    footer: {
      DialogueModal: {
        title: 'Usunąć notatkę?',
        primaryButtonText: 'Tak, usuń',
        secondaryButtonText: 'Anulować',
      },
    },
  },
  RecipeDescriptionInputPresenter: {
    DialogueModal: {
      title: 'Wrócić?',
      body: 'Wyjdź bez zapisywania opisu',
      primaryButtonText: 'Tak, wróć',
      secondaryButtonText: 'Anulować',
    },
  },
  ScanScreen: {
    Header: 'Importuj ze zdjęć',
    title1: 'Zacznij od zdjęcia',
    subtitle1: 'Zrób do 3 zdjęć, a Tavo zaimportuje z nich przepis',
    title2: 'Idealne zdjęcie',
    subtitle2: 'Użyj zdjęć, na których widać składniki i sposób przygotowania.',
    takePhotos: 'Zrób zdjęcia (do 3)',
    PermissionRequired: 'Wymagane uprawnienie',
    PleaseAllowAccess: 'Zezwól na dostęp do biblioteki zdjęć, aby wybrać zdjęcia.',
    OpenSettings: 'Otwórz Ustawienia',
    Cancel: 'Anulować',
  },
  ScanImageUpload: {
    Header: 'Prześlij zdjęcie',
    title1: 'Wybierz zdjęcia z biblioteki',
    subtitle1: 'Wybierz do 3 zdjęć, a Tavo zaimportuje z nich przepis',
    title2: 'Idealne zdjęcie',
    subtitle2: 'Użyj zdjęć, na których widać składniki i sposób przygotowania.',
    title3: 'Jasne i wyraźne',
    subtitle3: 'Zadbaj o dobre, równomierne światło, aby szczegóły były dobrze widoczne.',
    subtitle4: 'Nie pokazuj więcej tej wiadomości',
    selectFromGallery: 'Wybierz z galerii (do 3)',
  },
  ScanPending: {
    textroations: {
      ScanningRecipe: 'Skanowanie przepisu',
      FindingAttributes: 'Szukanie informacji',
      FormattingRecipe: 'Formatowanie przepisu',
      GeneratingDirections: 'Tworzenie kroków',
      FindingNotes: 'Szukanie notatek',
      Gatheringnecessaryequipment: 'Zbieranie potrzebnego sprzętu',
      Finalizing: 'Już kończymy',
    },
  },
  RecipeInfo: {
    Share: 'Udostępnić',
    Recipe: 'Przepis •',
    DeleteRecipe: 'Usuń przepis',
    RemoveRecipeFromFolder: 'Usuń przepis z tego folderu',
    DialogueModal: {
      title: 'Usunąć przepis z folderu',
      remove: 'usunąć',
      delete: 'usunąć',
      body1: ' – ten przepis zostanie też ',
      body2: ' u wszystkich, którym udostępniasz ten folder.',
      primaryButtonText: 'Tak, chcę',
      secondaryButtonText: 'Anulować',
      removed: 'usunięty',
      deleted: 'usunięty',
      titleRemove: 'Usunąć przepis z folderu „{{name}}”?',
      titleDelete: 'Usunąć „{{name}}”?',
    },
  },
  RecipeActionsMenu: {
    Deleting: 'Usuwanie przepisu...',
    AddToFolder: 'Dodaj do folderu',
    Edit: 'Edytować',
    Share: 'Udostępnić',
    DeleteRecipe: 'Usuń przepis',
    DialogueModal: {
      title: 'Usunąć „{{recipeName}}”?',
      body1: 'Przepis „{{recipeName}}” zostanie trwale usunięty. Tej czynności nie można cofnąć.',
      primaryButtonText: 'Tak, chcę usunąć',
      secondaryButtonText: 'Anulować',
    },
  },
  FolderActionsMenu: {
    Title: 'Czynności folderu',
    ViewersCannotInvite: 'Czytelnicy nie mogą zapraszać',
    Deleting: 'Usuwanie folderu...',
    Share: 'Udostępnić',
    Edit: 'Edytować',
    DeleteFolder: 'Usuń folder',
    DeleteFolderModal: {
      title: 'Usunąć ten folder?',
      body: '– ten folder zostanie trwale usunięty. Tej czynności nie można cofnąć.',
      primaryButtonText: 'Tak, usuń',
      secondaryButtonText: 'Anulować',
    },
  },
  CreatorActionsMenu: {
    Title: 'Czynności twórcy',
    ViewProfile: 'Zobacz profil',
    Share: 'Udostępnić',
  },
  FolderListItem: {
    Recipes_one: 'w folderze',
    Recipes_other: 'w folderze',
    NoRecipes: 'Brak zapisanych przepisów',
  },
  GeneralErrorModal: {
    title: 'Błąd',
    body: 'Spróbuj ponownie później',
    primaryButtonText: 'OK',
  },
  AuthScreens: {
    OrSocial: 'lub',
    InputFields: {
      Email: 'E-mail',
      Password: 'Hasło',
    },
    SignUp: {
      Title: 'Utwórz konto',
      SocialButtons: {
        Google: 'Kontynuuj z Google',
        Apple: 'Kontynuuj z Apple',
      },
      SignUpButton: 'Zarejestruj się',
      PasswordRequirements:
        'Twoje hasło musi mieć co najmniej 8 znaków. Zalecamy użycie co najmniej 1 znaku specjalnego.',
      FormRules: {
        Email: {
          Required: 'Adres e-mail jest wymagany',
          Error: 'Proszę podać prawidłowy adres e-mail.',
        },
        Password: {
          Required: 'Hasło jest wymagane',
          Error: 'Hasło musi mieć co najmniej 8 znaków.',
        },
      },
      SignUpError: {
        Unknown: 'Coś poszło nie tak, spróbuj ponownie później',
        AccountAlreadyExistsError: 'Ten adres e-mail jest już połączony z kontem.',
      },
    },
    Login: {
      Title: 'Zaloguj się',
      ForgotPasswordButton: 'Nie pamiętasz hasła?',
      LogInButton: 'Zaloguj się',
      SocialButtons: {
        Google: 'Kontynuuj z Google',
        Apple: 'Kontynuuj z Apple',
      },
      FormRules: {
        Email: {
          Required: 'Adres e-mail jest wymagany',
          Error: 'Proszę podać prawidłowy adres e-mail.',
        },
        Password: {
          Required: 'Hasło jest wymagane',
          Error: 'Hasło jest wymagane',
        },
      },
      LoginError: {
        UserNotFound: 'Nieprawidłowy e-mail lub hasło',
        Unknown: 'Coś poszło nie tak, spróbuj ponownie później',
      },
    },
    ForgotPassword: {
      FormRules: {
        Email: {
          Required: 'Adres e-mail jest wymagany',
          Error: 'Proszę podać prawidłowy adres e-mail.',
        },
      },
      Description:
        'Podaj adres e-mail, którego używasz do logowania, a wyślemy Ci wiadomość do zresetowania hasła.',
      SendLinkButton: 'Wyślij link',
      Title: 'Nie pamiętam hasła',
      DialogueModal: {
        Title: 'Sprawdź swoją skrzynkę',
        Body: 'Jeśli istnieje konto z tym adresem, wysłaliśmy wiadomość e-mail do zresetowania hasła. Sprawdź swoją skrzynkę.',
        PrimaryButtonText: 'OK',
      },
      Error: {
        Unknown: 'Coś poszło nie tak, spróbuj ponownie później',
      },
    },
  },
  GlobalErrorModal: {
    ShareLinkError: {
      title: 'Udostępnienie linku nie powiodło się',
      body: 'Przepraszamy za niedogodności, spróbuj ponownie później',
      primaryButtonText: 'OK, rozumiem!',
    },
    RecipeProcessingError: {
      title: 'Przetworzenie przepisu nie powiodło się',
      body: 'Przepraszamy za niedogodności. Nie martw się, zajmiemy się tym i powiadomimy Cię, gdy przepis będzie przetworzony',
      primaryButtonText: 'OK, rozumiem!',
    },
    BrowserError: {
      title: 'Przetworzenie przepisu z przeglądarki nie powiodło się',
      body: 'Przepraszamy za niedogodności. Nie martw się, zajmiemy się tym i powiadomimy Cię, gdy przepis będzie przetworzony',
      primaryButtonText: 'OK, rozumiem!',
    },
    RecipeScanningError: {
      title: 'Zeskanowanie przepisu nie powiodło się',
      body: 'Przepraszamy za niedogodności. Nie martw się, zajmiemy się tym i powiadomimy Cię, gdy przepis będzie zeskanowany',
      primaryButtonText: 'OK, rozumiem!',
    },
    GenericError: {
      title: 'Coś poszło nie tak',
      body: 'Spróbuj ponownie.',
    },
  },
  RecipePreviewScreen: {
    MenuOptions: {
      SaveToKitchen: 'Zapisz ten przepis',
      EditRecipe: 'Edytuj przepis',
      DeleteRecipe: 'Usuń przepis',
      AddToFolder: 'Dodaj do folderu',
      ExportAsPDF: 'Eksportuj jako PDF',
      ReportAnIssue: 'Zgłoś problem',
    },
    Timer: {
      Prep: 'Przygot.',
      Cook: 'Gotowanie',
      AlreadyRunning: 'Minutnik już działa',
      Replace: 'Zastąpić',
    },
    LeaveCooking: {
      title: 'Opuścić ten przepis?',
      body: 'Minutnik i zaznaczenia przepadną.',
    },
    ActionButtons: {
      Servings_one: '{{count}} porcja',
      Servings_other: '{{count}} porcji',
      Servings_few: '{{count}} porcje',
      Servings_many: '{{count}} porcji',
      Share: 'Udostępnić',
    },
    Translation: {
      Translating: 'Tłumaczenie przepisu...',
      ErrorTitle: 'Tłumaczenie nie powiodło się',
      ErrorMessage: 'Nie udało się przetłumaczyć przepisu. Spróbuj ponownie.',
    },
    MultiTabButton: {
      Ingredients: 'Składniki',
      Directions: 'Przygotowanie',
    },
    NotesCard: {
      title: 'Notatki',
    },
    NutritionFactsCard: {
      title: 'Wartości odżywcze • Jedna porcja',
      calories: 'Kalorie',
      dailyValue: 'wartości dziennej',
      protein: 'Białko',
      carbs: 'Węglowodany',
      fat: 'Tłuszcz',
      perServing: 'Na porcję',
      dayCal: 'Dieta {{calorieGoal}} kcal/dzień',
      Macronutrients: {
        title: 'Makroskładniki',
        Carbohydrates: 'Węglowodany',
        Protein: 'Białko',
        Fiber: 'Błonnik',
        'Saturated Fat': 'Tłuszcze nasycone',
        'Trans Fat': 'Tłuszcze trans',
        Fat: 'Tłuszcz',
        Sugar: 'Cukier',
        Cholesterol: 'Cholesterol',
        Sodium: 'Sód',
      },
      Vitamins_and_Minerals: {
        title: 'Witaminy i minerały',
        Minerals: {
          Calcium: 'Wapń',
          Iron: 'Żelazo',
          Phosphorus: 'Fosfor',
          Potassium: 'Potas',
          Zinc: 'Cynk',
          Copper: 'Miedź',
          Manganese: 'Mangan',
          Selenium: 'Selen',
          Magnesium: 'Magnez',
        },
        Vitamins: {
          'Vitamin A': 'Witamina A',
          'Vitamin B': 'Witamina B',
          'Vitamin B1': 'Witamina B1',
          'Vitamin B2': 'Witamina B2',
          'Vitamin B3': 'Witamina B3',
          'Vitamin B5': 'Witamina B5',
          'Vitamin B6': 'Witamina B6',
          'Vitamin B12': 'Witamina B12',
          'Vitamin C': 'Witamina C',
          'Vitamin D': 'Witamina D',
          'Vitamin E': 'Witamina E',
          'Vitamin K': 'Witamina K',
          Folate: 'Foliany',
        },
      },
      Other_Nutrients: {
        title: 'Inne składniki odżywcze',
      },
    },
    DialogueModal: {
      title: 'Usunąć przepis?',
      body: 'Stracą go też wszyscy, którzy go zapisali.',
      primaryButtonText: 'Tak, usuń przepis',
      secondaryButtonText: 'Anulować',
    },
    PlatesEducation: {
      NewFeatureBadge: 'Nowa funkcja',
      Title: 'Pokaż, jak Ci wyszło',
      Subtitle: 'Dodaj własne zdjęcie do przepisu, z którego gotujesz',
      CtaUpload: 'Prześlij swój pierwszy talerz',
    },
    ReduceRecipeCostEducation: {
      Title: 'Obniż koszt przepisu',
      Subtitle: 'Poznaj tańszą wersję każdego przepisu.',
      CtaTryItNow: 'Wypróbuj teraz',
    },
    LoadingNutrition: 'Wczytywanie wartości odżywczych...',
    ErrorModals: {
      RecipeNotFound: {
        Title: 'Nie znaleziono przepisu',
        Message: 'Nie udało się znaleźć tego przepisu.',
      },
    },
    ForkedRecipe: {
      Title: 'Edytowany przez Ciebie',
    },
  },
  RecipePreviewScreenAddRecipeToGroceryList: {
    HeaderTitle: 'Dodaj przepis do listy zakupów',
    Subtitle: 'Dodaj do zakupów',
    AddButton_one: 'Dodaj elementy ({{count}})',
    AddButton_other: 'Dodaj elementy ({{count}})',
    DialogueModal: {
      Title: 'Przepis już dodany',
      Body: '{{recipeName}} jest już na tej liście zakupów. Czy chcesz zastąpić obecne składniki?',
      PrimaryButtonText: 'Zastąpić',
      SecondaryButtonText: 'Anulować',
    },
  },
  RecipePreview: {
    Ingredients: 'Składniki',
    Directions: 'Przygotowanie',
    Notes: 'Notatki',
    NoIngredients: 'W tym poście nie ma składników',
    NoIngredientsSubtext: 'Twórca nie podał składników na piśmie',
    NoDirections: 'W tym poście nie ma sposobu przygotowania',
    NoDirectionsSubtext: 'Twórca nie podał sposobu przygotowania na piśmie',
    NoIngredientsYet: 'Nie ma jeszcze składników',
    NoDirectionsYet: 'Nie ma jeszcze sposobu przygotowania',
    DmcaUnavailable: 'Przepis niedostępny',
    DmcaUnavailableSubtext: 'Twórca go usunął.',
    ReportMissingInfo: 'Zgłoś brakujące informacje',
    ImportOutcome: {
      SeeWhyLink: 'Dlaczego tak się stało',
      EducationCta: 'Zobacz, jak poprawnie udostępniać',
      Platform: {
        Instagram: 'Instagram',
        TikTok: 'TikTok',
        YouTube: 'YouTube',
        Pinterest: 'Pinterest',
        Facebook: 'Facebook',
        Web: 'strona internetowa',
        Photo: 'zdjęcie',
        Text: 'tekst',
        Source: 'źródło',
      },
      AccessBlocked: {
        GeneralTitle: 'Nie mamy dostępu do tego posta ({{platform}})',
        GeneralSubtext:
          'Ten post wymaga zalogowania lub jest prywatny. Tavo może importować tylko treści publiczne, które udostępnia {{platform}}.',
        IngredientsTitle: 'Składniki niedostępne',
        IngredientsSubtext:
          'Ten post ({{platform}}) jest prywatny, ograniczony lub wymaga zalogowania.',
        DirectionsTitle: 'Sposób przygotowania niedostępny',
        DirectionsSubtext:
          'Ten post ({{platform}}) jest prywatny, ograniczony lub wymaga zalogowania.',
      },
      ContentGone: {
        GeneralTitle: 'Ten post ({{platform}}) nie jest już dostępny',
        GeneralSubtext: 'Twórca mógł go usunąć, wycofać lub ustawić jako prywatny.',
        IngredientsTitle: 'Składniki niedostępne',
        IngredientsSubtext: 'Oryginalny post ({{platform}}) nie jest już dostępny.',
        DirectionsTitle: 'Sposób przygotowania niedostępny',
        DirectionsSubtext: 'Oryginalny post ({{platform}}) nie jest już dostępny.',
      },
      UnsupportedFormat: {
        GeneralTitle: 'Ten format linku nie jest obsługiwany',
        GeneralSubtext: 'Użyj stałego adresu URL posta (nie tymczasowego ani wygasłego linku).',
      },
      NotARecipePhoto: {
        GeneralTitle: 'To nie wygląda na zdjęcie przepisu',
        GeneralSubtext:
          'Spróbuj z wyraźnym zdjęciem lub zrzutem ekranu, na którym widać składniki i kroki.',
        SectionTitle: 'To nie wygląda na zdjęcie przepisu',
        SectionSubtext:
          'Spróbuj z wyraźniejszym zdjęciem, które zawiera pełny tekst składników i przygotowania.',
      },
      NotRecipeText: {
        GeneralTitle: 'Ten tekst nie wygląda na pełny przepis',
        GeneralSubtext: 'Wklej składniki z ilościami oraz przygotowanie krok po kroku.',
        SectionTitle: 'Ten tekst nie wygląda na pełny przepis',
        SectionSubtext: 'Podaj ilości składników i jasne kroki gotowania.',
      },
      LinkDidNotWork: {
        GeneralTitle: 'Nie udało się otworzyć tego linku ({{platform}})',
        GeneralSubtext:
          'Udostępnij do Tavo jeszcze raz ({{platform}}) albo ponownie skopiuj pełny adres URL posta.',
      },
      TransientRetry: {
        GeneralTitle: 'Problem z połączeniem ({{platform}})',
        GeneralSubtext: 'Zwykle to chwilowe. Spróbuj ponownie za kilka minut.',
      },
      SomethingWentWrong: {
        GeneralTitle: 'Nie udało się dokończyć tego importu',
        GeneralSubtext:
          'Spróbuj ponownie. Jeśli problem się powtarza, zgłoś go, a my to sprawdzimy.',
      },
      NoRecipeDetected: {
        Social: {
          GeneralTitle: 'Nie znaleźliśmy pełnego przepisu w tym poście ({{platform}})',
          GeneralSubtext:
            'Sprawdziliśmy opis i dostępne metadane, ale jest w nich za mało uporządkowanych składników i kroków.',
          IngredientsTitle: 'Nie znaleziono składników w tym poście ({{platform}})',
          IngredientsSubtext:
            'Przepis może być tylko w filmie, w komentarzach lub pod zewnętrznym linkiem.',
          DirectionsTitle: 'Nie znaleziono przygotowania w tym poście ({{platform}})',
          DirectionsSubtext:
            'Sposób przygotowania może być tylko w filmie, w komentarzach lub pod zewnętrznym linkiem.',
        },
        Blog: {
          GeneralTitle: 'Nie znaleźliśmy przepisu na tej stronie',
          GeneralSubtext: 'Strona się wczytała, ale nie wygląda na stronę z przepisem.',
          IngredientsTitle: 'Nie znaleziono składników na tej stronie',
          IngredientsSubtext:
            'Spróbuj z bezpośrednim adresem URL przepisu zamiast strony głównej, kategorii lub wyników wyszukiwania.',
          DirectionsTitle: 'Nie znaleziono przygotowania na tej stronie',
          DirectionsSubtext:
            'Spróbuj z bezpośrednim adresem URL przepisu zamiast strony głównej, kategorii lub wyników wyszukiwania.',
        },
        Image: {
          GeneralTitle: 'Nie udało się odczytać przepisu z tego zdjęcia',
          GeneralSubtext: 'Upewnij się, że zdjęcie jest ostre i widać na nim cały tekst przepisu.',
          IngredientsTitle: 'Nie znaleziono składników na tym zdjęciu',
          IngredientsSubtext:
            'Spróbuj z wyraźniejszym zdjęciem, które zawiera pełną listę składników.',
          DirectionsTitle: 'Nie znaleziono przygotowania na tym zdjęciu',
          DirectionsSubtext: 'Spróbuj z wyraźniejszym zdjęciem, które zawiera wszystkie kroki.',
        },
        Note: {
          GeneralTitle: 'Nie udało się wykryć pełnego przepisu w tym tekście',
          GeneralSubtext: 'Najlepiej podaj ilości składników i przygotowanie krok po kroku.',
          IngredientsTitle: 'Nie znaleziono składników w tym tekście',
          IngredientsSubtext: 'Dodaj nazwy składników z ilościami (na przykład: 1 szklanka mąki).',
          DirectionsTitle: 'Nie znaleziono przygotowania w tym tekście',
          DirectionsSubtext: 'Dodaj jasne instrukcje krok po kroku.',
        },
      },
      SeeWhy: {
        Title: 'Szczegóły importu',
        Headline: 'Co się stało ({{platform}})',
        ReasonsTitle: 'Dlaczego mogło się nie udać',
        NextStepsTitle: 'Spróbuj tego',
        AccessBlocked: {
          Bullet1: 'Ten post jest prywatny, ograniczony lub wymaga zalogowania ({{platform}}).',
          Bullet2: 'Poproś o link do publicznego posta lub adres URL przepisu.',
          Bullet3: 'Albo wklej składniki i kroki ręcznie.',
        },
        ContentGone: {
          Bullet1:
            'Ten post ({{platform}}) mógł zostać usunięty, wycofany lub ustawiony jako prywatny.',
          Bullet2: 'Otwórz oryginalny link ({{platform}}), aby sprawdzić, czy jest nadal dostępny.',
        },
        UnsupportedFormat: {
          Bullet1: 'Tego rodzaju linku nie można importować.',
          Bullet2: 'Udostępnij stały adres URL posta, rolki, filmu lub przepisu.',
        },
        NotARecipePhoto: {
          Bullet1: 'Nie udało się wykryć uporządkowanego tekstu przepisu na tym zdjęciu.',
          Bullet2:
            'Zrób zdjęcie jeszcze raz, tak aby składniki i kroki były wyraźne i w całości widoczne.',
        },
        NoRecipeDetected: {
          Social: {
            Bullet1: 'W tym poście jest za mało tekstu przepisu.',
            Bullet2:
              'Pełne przepisy często są w komentarzach, linkach w bio lub na stronach internetowych.',
            Bullet3: 'Spróbuj zaimportować ten link albo wklej tekst przepisu.',
          },
          Blog: {
            Bullet1:
              'Ten link prowadzi chyba do strony bez przepisu (strona główna, kategoria itp.).',
            Bullet2: 'Użyj bezpośredniego adresu URL przepisu ze składnikami i instrukcjami.',
          },
          Image: {
            Bullet1: 'Tekst na zdjęciu był zbyt nieczytelny, aby pewnie odczytać przepis.',
            Bullet2: 'Użyj zdjęcia w wyższej rozdzielczości, z pełnym tekstem składników i kroków.',
          },
          Note: {
            Bullet1: 'W tym tekście brakuje składników lub przygotowania.',
            Bullet2: 'Wklej pełny przepis z ilościami i krokami po kolei.',
          },
        },
        NotRecipeText: {
          Bullet1: 'Wykryliśmy tekst, ale nie miał on układu pełnego przepisu.',
          Bullet2: 'Podaj ilości składników i kroki gotowania, a potem spróbuj ponownie.',
        },
        LinkDidNotWork: {
          Bullet1: 'Ten link ({{platform}}) może być niepełny lub nieaktualny.',
          Bullet2: 'Otwórz post ({{platform}}) i jeszcze raz udostępnij go do Tavo.',
        },
        TransientRetry: {
          Bullet1: '{{platform}}: możliwe, że liczba zapytań jest teraz ograniczona.',
          Bullet2: 'Odczekaj chwilę i spróbuj ponownie z tym samym linkiem.',
        },
        TryNext: {
          Instagram: {
            Bullet1: 'Udostępnij adres URL publicznego posta (nie treści prywatnej).',
            Bullet2: 'Upewnij się, że przepis jest w opisie lub pierwszym komentarzu.',
            Bullet3: 'Jeśli przepis jest pod linkiem w bio, zaimportuj bezpośrednio tę stronę.',
          },
          TikTok: {
            Bullet1: 'Udostępnij adres URL publicznego filmu z TikToka.',
            Bullet2: 'Tekst przepisu powinien być w opisie lub komentarzach.',
            Bullet3:
              'Jeśli twórca podaje link do strony z przepisem, zaimportuj bezpośrednio ten link.',
          },
          YouTube: {
            Bullet1: 'Udostępnij adres URL publicznego filmu.',
            Bullet2: 'Wybieraj filmy lub opisy z zapisanymi składnikami i krokami.',
            Bullet3: 'Jeśli przepis jest pod linkiem w opisie, zaimportuj tę stronę.',
          },
          Pinterest: {
            Bullet1: 'Otwórz Pin i udostępnij jego bezpośredni adres URL.',
            Bullet2: 'Wybieraj Piny z tekstem przepisu lub linkiem do przepisu.',
            Bullet3: 'Jeśli Pin prowadzi do strony z przepisem, zaimportuj bezpośrednio tę stronę.',
          },
          Facebook: {
            Bullet1: 'Udostępnij link do publicznego posta.',
            Bullet2: 'Wybieraj posty z tekstem przepisu w opisie lub komentarzach.',
            Bullet3: 'Jeśli jest zewnętrzny link do przepisu, zaimportuj tę stronę.',
          },
          Web: {
            Bullet1:
              'Użyj dokładnego adresu URL strony z przepisem (nie strony głównej ani kategorii).',
            Bullet2: 'Upewnij się, że składniki i przygotowanie są widoczne na stronie.',
            Bullet3: 'W miarę możliwości unikaj stron płatnych lub zablokowanych.',
          },
          Default: {
            Bullet1: 'Użyj bezpośredniego, publicznego linku do przepisu.',
            Bullet2: 'Wybieraj źródła z czytelnym tekstem składników i przygotowania.',
          },
        },
      },
    },
    NutritionPanel: {
      title: 'Wartości odżywcze',
      calories: 'Kalorie',
      dailyValue: 'Wartość dzienna',
      protein: 'Białko',
      carbs: 'Węglowodany',
      fat: 'Tłuszcz',
      perServing: 'Na porcję',
      dayCal: 'Dieta {{calorieGoal}} kcal/dzień',
    },
  },
  Reviews: {
    Title: 'Recenzje',
    AnonymousUser: 'Anonim',
    YouBadge: 'Ty',
    ExampleBadge: 'Przykład',
    ReviewRecipe: 'Oceń przepis',
    AddFirst: 'Oceń',
    StarsOf: '{{rating}} na 5 gwiazdek',
    LikeOf: 'Lubię tę recenzję: {{name}}',
    MoreOf: 'Więcej o recenzji: {{name}}',
    PhotoOf: 'Zdjęcie z recenzji: {{name}}',
    EditYourReview: 'Edytuj swoją recenzję',
    ShowMore: 'Pokaż więcej recenzji',
    LoadMoreError: 'Nie udało się wczytać więcej recenzji. Dotknij, aby spróbować ponownie.',
    RatingsLabel_one: '{{count}} ocena',
    RatingsLabel_few: '{{count}} oceny',
    RatingsLabel_many: '{{count}} ocen',
    RatingsLabel_other: '{{count}} oceny',
    ReviewsLabel_one: '{{count}} recenzja',
    ReviewsLabel_few: '{{count}} recenzje',
    ReviewsLabel_many: '{{count}} recenzji',
    ReviewsLabel_other: '{{count}} recenzji',
    DeleteError: 'Coś poszło nie tak. Spróbuj ponownie.',
    Cancel: 'Anulować',
    Report: {
      Title: 'Zgłosić tę recenzję?',
      Subtitle: 'Pomóż nam zrozumieć problem',
      Confirm: 'Zgłosić',
      DetailPlaceholder: 'Dodatkowe informacje (opcjonalnie)',
      SuccessTitle: 'Zgłoszenie wysłane',
      SuccessBody: 'Dziękujemy za zgłoszenie. Nasz zespół to sprawdzi.',
      Reasons: {
        inappropriate: 'Niestosowne',
        spam: 'Spam',
        off_topic: 'Nie na temat',
        harassment: 'Nękanie',
        misinformation: 'Fałszywe informacje',
        other: 'Inne',
      },
    },
    Actions: {
      Edit: 'Edytować',
      Delete: 'Usunąć',
      Report: 'Zgłosić',
      SendFriendRequest: 'Wyślij zaproszenie do znajomych',
    },
    RatingStep: {
      Title: 'Jak wyszedł przepis?',
      Subtitle: 'Podziel się wrażeniami ze społecznością',
    },
    PhotoStep: {
      RemovePhoto: 'Usuń zdjęcie',
      Title: 'Dodaj zdjęcie',
      Subtitle:
        'Pokaż społeczności, jak wyglądało Twoje danie. (Opcjonalnie, ale chcemy je zobaczyć!)',
      AddPhoto: 'Dodaj zdjęcie',
      TakePhoto: 'Zrób zdjęcie',
      Preview: 'Podgląd',
    },
    TextStep: {
      Title: 'Napisz recenzję',
      Subtitle: 'Podziel się przydatnymi szczegółami ze społecznością',
      Placeholder: 'Co byś zmienił? Zamienniki, wskazówki, poprawki...',
    },
    Confirmation: {
      Title: 'Dziękujemy za opinię',
      Subtitle:
        'Takie recenzje codziennie pomagają innym gotować z tego przepisu. Czekamy na kolejne!',
    },
    WriteReview: {
      Back: 'Wróć',
      Next: 'Dalej',
      Done: 'Gotowe',
      ExitTitleEdit: 'Odrzucić zmiany?',
      DiscardChanges: 'Odrzuć zmiany',
      KeepEditing: 'Kontynuuj edycję',
      ExitTitleNew: 'Odrzucić recenzję?',
      DiscardReview: 'Tak, odrzuć',
      KeepWriting: 'Pisz dalej',
      ProfanityTitle: 'Recenzja nie została wysłana',
      ProfanityError: 'Twoja recenzja zawiera niestosowne słowa. Popraw ją przed wysłaniem.',
      ErrorTitle: 'Nie udało się wysłać recenzji',
      ErrorBody: 'Coś poszło nie tak. Spróbuj ponownie.',
      PhotoNotAdded: 'Twoja recenzja jest zapisana, ale nie udało się dodać jej zdjęcia.',
      ReplacePlateTitle: 'Zastąpić obecny talerz?',
      ReplacePlateBody:
        'Twój obecny talerz do tego przepisu zostanie zastąpiony zdjęciem z recenzji.',
      ReplacePlateConfirm: 'Tak, zastąp',
      ReplacePlateCancel: 'Anulować',
    },
    YourReviews: {
      ViewRecipe: 'Zobacz przepis',
      EmptyFirstTitle: 'Oceń swój pierwszy przepis!',
      EmptyTasteLine: 'Twoje recenzje uczą Tavo Twojego smaku',
      EmptyCta: 'Ocenić',
      EmptyTitle: 'Nie ma jeszcze recenzji',
      FriendsOnly: 'Recenzje widzą tylko znajomi.',
      EmptySubtitle:
        'Gdy ocenisz i zrecenzujesz przepisy, znajdziesz tu swoje opinie, aby do nich wracać.',
      DeleteTitle: 'Usunąć recenzję?',
      DeleteError: 'Nie udało się usunąć recenzji. Spróbuj ponownie.',
      ConfirmDelete: 'Usunąć',
      CancelDelete: 'Anulować',
    },
    ShareCTA: {
      Title: 'Przepis oceniony!',
      ShareButton: 'Podziel się tym przepisem',
      MaybeLater: 'Może później',
      ShareMessage: '{{recipeName}} – moja recenzja na Tavo: „{{reviewText}}”',
      ReviewCount: '{{ordinalCount}}',
      ShareMessageRatingOnly: '{{recipeName}} – moja ocena na Tavo: {{stars}}/5!',
    },
    ShowMoreText: 'Pokaż więcej',
  },
  ReportAnIssue: {
    Header: 'Zgłoś problem',
    title: 'Zgłoś problem z importem tego przepisu',
    subtitle: 'Napisz, co poszło nie tak podczas importu przepisu, abyśmy mogli to naprawić!',
    AddDetails: 'Dodaj szczegóły',
    subtitle2: 'Wpisz tutaj szczegóły',
    NoIngredientsPresetDetails: 'Nie widać składników',
    NoDirectionsPresetDetails: 'Nie widać przygotowania',
    IssueAbout: 'Czego dotyczy problem?',
    subtitle3: 'Wybierz powód',
    Cancel: 'Anulować',
    IssueOptions: {
      Option1: 'Problem ze składnikami',
      Option2: 'Problem z przygotowaniem',
      Option3: 'Jedno i drugie',
      Option4: 'Inne',
    },
    CharacterLimit: 'znaków',
    Submit: 'Wysłać',
    DialogueModal: {
      title: 'Dziękujemy za zgłoszenie!',
      body: 'Twoja opinia pomaga nam ulepszać Tavo. Już się tym zajmujemy!',
      primaryButtonText: 'Dobrze',
    },
  },
  Social: {
    FriendsSection: {
      Title: 'Znajomi',
      AddFriendButton: 'Dodaj znajomego',
    },
    FriendsPlates: {
      EmptyTitle: 'Zobacz, co gotują Twoi znajomi',
      NoPlatesTitle: 'Nie ma jeszcze talerzy znajomych',
      AddFriendsCta: 'Znajdź znajomych',
      SectionTitle: 'Talerze znajomych',
    },
    TrendingPlates: {
      SectionTitle: 'Popularne talerze',
    },
    CreatorsSection: {
      Title: 'Twórcy',
    },
  },
  Creator: {
    Main: {
      title: 'Twórcy',
      Explore: 'Odkrywaj',
      Following: {
        title: 'Obserwowani',
        Following: 'Obserwowani',
        Empty: 'Tutaj pojawią się twórcy, których obserwujesz',
      },
      Search: {
        Empty: 'Wyszukaj twórcę, wpisując jego nazwę użytkownika',
        Error: 'Coś poszło nie tak, spróbuj ponownie później',
        title: 'Wyszukaj twórców',
      },
    },
    Profile: {
      follow: 'Obserwować',
      following: 'Obserwujesz',
      editProfile: 'Edytuj profil',
    },
    Settings: {
      title: 'Ustawienia profilu twórcy',
      CreatorAccount: {
        title: 'Konto twórcy',
        ShareProfile: {
          title: 'Udostępnij profil',
          ShareProfile: 'Udostępnij profil',
          CopyLink: 'Skopiuj link',
        },
        ManageFolders: {
          title: 'Zarządzaj folderami',
        },
        ManageRecipes: 'Zarządzaj przepisami',
        Earnings: {
          title: 'Twoje zyski',
          AddPayoutMethod: {
            title: 'Dodaj metodę wypłaty',
            body: 'Abyśmy mogli Ci zapłacić, podaj, dokąd mamy wysyłać pieniądze.',
            Close: 'Zamknąć',
            SetUpPayouts: 'Skonfiguruj wypłaty',
          },
          TotalEstimatedRewards: {
            title: 'Łączne szacowane nagrody do dziś',
            ViewBalance: 'Zobacz saldo',
          },
          OverView: {
            title: 'Przegląd',
            Last30days: 'Ostatnie 30 dni',
            EstimatedRewards: 'Szacowane nagrody',
            TotalSubscriptions: 'Łączna liczba subskrypcji',
          },
        },
        PaymentsAndPayouts: 'Płatności i wypłaty',
      },
    },
    Search: {
      NoRecipesSearch: 'Nie znaleziono przepisu pasującego do wyszukiwania.',
      NoFoldersSearch: 'Nie znaleziono folderu pasującego do wyszukiwania.',
      NoRecipesDatabase: 'Ten twórca nie ma jeszcze przepisów',
      NoFoldersDatabase: 'Ten twórca nie ma jeszcze folderów',
    },
    Errors: {
      CreatorNotFound: {
        Message: 'Nie znaleziono twórcy',
        ButtonText: 'Wróć',
      },
    },
  },
  ExportMarkdownBottomSheet: {
    SelectSectionsToInclude: 'Wybierz sekcje do uwzględnienia',
    Preview: 'Podgląd',
    Copy: 'Kopiować',
    Copied: 'Skopiowano!',
    MarkdownOptions: {
      RecipeName: 'Nazwa przepisu',
      Description: 'Opis',
      Times: 'Czasy (przygotowanie, gotowanie, łącznie)',
      Servings: 'Porcje',
      Ingredients: 'Składniki',
      Directions: 'Przygotowanie',
      Notes: 'Notatki',
      Nutrition: 'Wartości odżywcze',
    },
    Exporting: 'Eksportowanie...',
    Export: 'Eksportować',
    ShareRecipeAsPDF: 'Udostępnij {{recipeName}} jako PDF',
    ExportError: 'Eksport przepisu nie powiódł się',
  },
  RecipeMarkdownFormatter: {
    RecipeName: 'Nazwa przepisu',
    Description: 'Opis',
    Times: {
      Prep: 'Przygot.',
      Cook: 'Gotowanie',
      Total: 'Łącznie',
    },
    Servings: 'Porcje',
    Ingredients: 'Składniki',
    Directions: 'Przygotowanie',
    Notes: 'Notatki',
    Nutrition: 'Wartości odżywcze',
    TotalCalories: 'Łącznie kalorii',
    Fat: 'Tłuszcz',
    Carbohydrates: 'Węglowodany',
    Protein: 'Białko',
  },
  CreatorKitchen: {
    Header: {
      Title: {
        Recipes: 'Zarządzaj przepisami',
        Folders: 'Zarządzaj folderami',
        Default: 'Zarządzaj kuchnią',
      },
      Filter: {
        All: {
          Recipes: 'Wszystkie przepisy',
          Folders: 'Wszystkie foldery',
        },
        Private: 'Prywatne • Tylko Ty',
        PublicFree: 'Publiczne • Bezpłatne',
        Default: 'Filtry',
      },
    },
    CreateNew: {
      Recipe: 'Utwórz nowy przepis',
      Folder: 'Utwórz nowy folder',
      Default: 'Utwórz nowe',
    },
    SearchFieldHint: {
      Recipes: 'Wyszukaj swoje przepisy...',
      Folders: 'Wyszukaj swoje foldery...',
      Default: 'Wyszukaj...',
    },
    SyncRecipes: 'Synchronizuj przepisy',
  },
  SentryDefaultFallback: {
    title: 'Ojej! Coś poszło nie tak',
    subtitle: 'Mamy teraz problem z wczytaniem tej strony. Spróbuj ponownie za chwilę.',
    reportIssue: 'Zgłoś problem',
    backToHome: 'Wróć na stronę główną',
  },
  UserProfile: {
    Friends: 'Znajomi',
    Recipes: 'Przepisy',
    Folders: 'Foldery',
    EmptyState: {
      title: 'Nie ma tu jeszcze przepisów ani folderów.',
    },
    DialogueModal: {
      title: 'Przestać obserwować?',
      primaryButtonText: 'Tak, przestań',
      secondaryButtonText: 'Anulować',
    },
    Privacy: {
      Private: 'To konto jest prywatne',
      Follow: 'Zostańcie znajomymi, aby zobaczyć te foldery i przepisy.',
    },
    FollowingLabel: 'Obserwujesz',
    Follow: 'Obserwować',
    FoldersScreen: {
      Title: 'Foldery użytkownika {{name}}',
      Empty: 'Nie ma jeszcze folderów.',
    },
  },
  UserPlates: {
    Title: 'Talerze użytkownika {{name}}',
  },
  Favorites: {
    Title: 'Ulubione',
    Edit: 'Edytować',
    Done: 'Gotowe',
  },
  ChooseFavoritePlate: {
    Title: 'Wybierz ulubiony talerz',
    EligibilityNote: 'Do ulubionych można dodać tylko talerze połączone z przepisem',
    EmptyTitle: 'Nie ma jeszcze talerzy do pokazania',
    EmptySubtitle: 'Otwórz przepis → dodaj zdjęcie talerza → wróć tutaj',
    MakePublicTitle: 'Ustawić talerz jako publiczny?',
    MakePublicBody: 'Ulubione muszą być publiczne, a ten talerz jest teraz prywatny.',
    MakePublicConfirm: 'Tak, ustaw jako publiczny',
    MakePublicCancel: 'Anulować',
  },
  AddPlateModal: {
    AddPlate: 'Dodaj talerz',
    Adding: 'Dodawanie...',
    SavePlate: 'Zapisać',
    Saving: 'Zapisywanie...',
    VisibilityPublic: 'Publiczny',
    VisibilityPrivate: 'Prywatny',
    LinkRecipe: 'Połącz z przepisem',
    RecipeLinked: 'Przepis połączony',
  },
  LinkRecipeToPlate: {
    Title: 'Połącz przepis ze swoim talerzem',
  },
  PlateActionsMenu: {
    Edit: 'Edytować',
    ReplacePhoto: 'Zmień zdjęcie',
    Delete: 'Usunąć',
    ReplacePhotoModal: {
      Title: 'Zastąpić obecny talerz?',
      Subtitle: 'Wybrany przepis ma już talerz (zdjęcie)',
      PrimaryButtonText: 'Tak, zastąp',
      SecondaryButtonText: 'Anulować',
    },
    DeleteModal: {
      Title: 'Usunąć talerz?',
      PrimaryButtonText: 'Usunąć',
      SecondaryButtonText: 'Anulować',
    },
    DiscardModal: {
      Title: 'Odrzucić ten talerz?',
      Subtitle: 'Wybrane zdjęcie nie zostanie zapisane.',
      PrimaryButtonText: 'Odrzucić',
      SecondaryButtonText: 'Kontynuuj edycję',
    },
  },
  PlateImageModal: {
    ReplacingPhoto: 'Zmienianie zdjęcia…',
    DeletingPlate: 'Usuwanie talerza…',
    Like: 'Lubię to',
  },
  MyTasteProfile: {
    Title: 'Tavo użytkownika {{name}}',
    Heading: 'Profil smakowy',
    UnlockCard: {
      Title: 'Odblokuj swój profil smakowy',
      Subtitle_one:
        'Zapisz jeszcze {{count}} przepis, a Tavo zacznie polecać to, co naprawdę pokochasz.',
      Subtitle_other:
        'Zapisz jeszcze {{count}} przepisu, a Tavo zacznie polecać to, co naprawdę pokochasz.',
      Subtitle_few:
        'Zapisz jeszcze {{count}} przepisy, a Tavo zacznie polecać to, co naprawdę pokochasz.',
      Subtitle_many:
        'Zapisz jeszcze {{count}} przepisów, a Tavo zacznie polecać to, co naprawdę pokochasz.',
      Count: '{{count}} z {{total}}',
      RecipesToGo_one: 'Jeszcze {{count}} przepis',
      RecipesToGo_other: 'Jeszcze {{count}} przepisu',
      RecipesToGo_few: 'Jeszcze {{count}} przepisy',
      RecipesToGo_many: 'Jeszcze {{count}} przepisów',
    },
    AnalyzingCard: {
      Title: 'Analizujemy Twój profil smakowy',
      Subtitle:
        'Wszystko gotowe — Tavo wciąż uczy się z zapisanych przez Ciebie przepisów. Zajrzyj tu wkrótce.',
    },
    TasteDetails: {
      TasteUmami: 'Wytrawna, apetyczna głębia Twoich dań',
      TasteSweet: 'Słodycz w Twoim gotowaniu i pieczeniu',
      TasteAromatics: 'Zioła, przyprawy, czosnek i cebula, które budują smak',
      TasteSpice: 'Ostrość i ciepło we wszystkim, co gotujesz',
      TasteAcidity: 'Cytrusy i kwaskowatość, które ożywiają danie',
      TasteRichness: 'Tłuszcz i kremowość, które nadają daniom pełni',
    },
  },
  YourPreferences: {
    Diet: {
      title: 'Dieta',
      type1: 'Klasyczna',
      type2: 'Wegańska',
      type3: 'Wegetariańska',
      type4: 'Śródziemnomorska',
      type5: 'Keto',
      type6: 'Peskatariańska',
      type7: 'Inna',
    },
    UnitDisplay: {
      descriptionTitle: 'Twoje preferowane jednostki',
      description: 'Wybierz, jak Tavo ma pokazywać miary w przepisach.',
      type1: 'Oryginalne',
      type2: 'Metryczne',
      type3: 'Amerykańskie',
      subtitle1: 'jak w przepisie',
      subtitle2: 'g, mL, kg',
      subtitle3: 'szklanki, oz, lb',
    },
    Currency: {
      descriptionTitle: 'Waluta kosztów przepisów',
      description:
        'Wybierz walutę, w której Tavo pokazuje szacowane koszty przepisów i oszczędności.',
      countries: {
        US: 'Stany Zjednoczone',
        CA: 'Kanada',
        EU: 'Euro',
        GB: 'Wielka Brytania',
        SE: 'Szwecja',
        NO: 'Norwegia',
        DK: 'Dania',
        PL: 'Polska',
        RO: 'Rumunia',
        AU: 'Australia',
        MX: 'Meksyk',
        BR: 'Brazylia',
        CO: 'Kolumbia',
        AR: 'Argentyna',
        CL: 'Chile',
        PE: 'Peru',
        UY: 'Urugwaj',
        BO: 'Boliwia',
        PY: 'Paragwaj',
        VE: 'Wenezuela',
        TR: 'Turcja',
        IL: 'Izrael',
        SA: 'Arabia Saudyjska',
        AE: 'Zjednoczone Emiraty Arabskie',
        IN: 'Indie',
        JP: 'Japonia',
        KR: 'Korea Południowa',
        MY: 'Malezja',
        ZA: 'Republika Południowej Afryki',
        ID: 'Indonezja',
        VN: 'Wietnam',
        PH: 'Filipiny',
        EG: 'Egipt',
        BD: 'Bangladesz',
        PK: 'Pakistan',
        NG: 'Nigeria',
        IR: 'Iran',
        RU: 'Rosja',
        CN: 'Chiny',
      },
    },
    Nutrition: {
      descriptionTitle: 'Dzienny cel kalorii',
      description: 'Ustaw dzienny cel kalorii, a Tavo dopasuje do Ciebie wartości odżywcze.',
      unit: 'kcal',
      description2: 'Większość osób ustawia od 1800 do 2500 kcal, zależnie od celów.',
      saveChanges: 'Zapisz zmiany',
    },
  },
  InviteSuccessModal: {
    YouInvitedFolder: 'Wysłano zaproszenie do wspólnego folderu: {{invitedNames}}',
    YouInvitedGroceryList: 'Wysłano zaproszenie do listy zakupów: {{invitedNames}}',
    YouInvitedMealPlan: 'Wysłano zaproszenie do planu posiłków: {{invitedNames}}',
    Continue: 'Kontynuować',
    other: 'inna osoba',
    others: 'innych',
  },
  PasswordlessAuth: {
    BottomSheet: {
      titleSignUp: 'Zarejestruj się',
      titleLogin: 'Zaloguj się',
      signInWithApple: 'Zaloguj się z Apple',
      signInWithGoogle: 'Zaloguj się z Google',
      continueWithEmail: 'Kontynuuj przez e-mail',
      termsPrefix: 'Kontynuując, akceptujesz dokumenty Tavo:',
      termsOfConditions: 'Warunki korzystania',
      and: 'i',
      privacyPolicy: 'Polityka prywatności',
    },
    EmailInput: {
      titleSignUp: 'Zarejestruj się',
      titleSignIn: 'Zaloguj się',
      emailLabel: 'E-mail',
      emailPlaceholder: 'E-mail',
      continueButton: 'Kontynuować',
      errorInvalidEmail: 'Proszę podać prawidłowy adres e-mail',
      errorGeneric: 'Coś poszło nie tak. Spróbuj ponownie.',
    },
    VerifyCode: {
      title: 'Potwierdź swój e-mail',
      subtitleNewAccount: 'Wpisz 6-cyfrowy kod, który właśnie wysłaliśmy na adres {{email}}',
      subtitleExistingAccount: 'Wpisz 6-cyfrowy kod, który właśnie wysłaliśmy na adres {{email}}',
      resend: 'Wyślij ponownie',
      resending: 'Ponowne wysyłanie...',
      verifying: 'Sprawdzanie...',
      signInWithPassword: 'Zaloguj się hasłem',
      errorNoToken: 'Weryfikacja się udała, ale logowanie nie powiodło się. Spróbuj ponownie.',
      errorAuthFailed: 'Uwierzytelnianie nie powiodło się. Spróbuj ponownie.',
      errorGeneric: 'Coś poszło nie tak. Spróbuj ponownie.',
      errorResendFailed: 'Nie udało się ponownie wysłać kodu. Spróbuj ponownie.',
    },
    FormRules: {
      Email: {
        Required: 'Proszę podać adres e-mail',
        Error: 'Proszę podać prawidłowy adres e-mail',
      },
    },
  },
  Announcements: {
    Results_one: '{{count}} wynik',
    Results_other: '{{count}} wyniku',
    Results_few: '{{count}} wyniki',
    Results_many: '{{count}} wyników',
    RecipeSaved: 'Zapisano przepis: {{name}}',
    ImportFailed: 'Import się nie powiódł',
    TimeIsUp: 'Krok {{number}}: czas minął',
    Moved: 'Miejsce {{place}} z {{count}}',
    Deleted: 'Usunięto: {{name}}',
    ListLeft: 'Opuszczono listę: {{name}}',
  },
  Sorting: {
    Move: 'Przenieś: {{name}}',
    Up: 'Przenieś w górę',
    Down: 'Przenieś w dół',
  },
  ImagePicker: {
    AddPhoto: 'Dodaj zdjęcie',
    ChangePhoto: 'Zmień zdjęcie',
  },
  FriendInvite: {
    error: 'Nie udało się przyjąć zaproszenia do znajomych',
    notFoundError: 'To zaproszenie jest nieprawidłowe lub już niedostępne.',
    expiredError: 'To zaproszenie wygasło.',
    alreadyProcessedError: 'To zaproszenie zostało już wykorzystane.',
    selfInviteError: 'Nie możesz przyjąć własnego zaproszenia.',
  },
  RecipeIngredientScanLoadingScreen: {
    ProgressBar: {
      Processing: 'Przetwarzanie prośby...',
      Scanning: 'Skanowanie składników...',
      Finishing: 'Już kończymy...',
    },
    BottomContainer: {
      Title: 'Nie chcesz czekać?',
      Subtitle: 'Tavo zapisze przepis w tle',
    },
  },
  TotalSavings: {
    DeletedSubtitle: 'Tańsze przepisy, z których pochodzi ta suma, zostały usunięte',
    Title: 'Łączne oszczędności',
    HeaderTitle: 'Podział oszczędności',
    TotalSavingsLabel: 'Łączne oszczędności',
    EmptyTitle: 'Nie ma jeszcze oszczędności',
    EmptySubtitle: 'Obniż koszt przepisu, aby zacząć oszczędzać',
  },
  ReduceRecipeCost: {
    Title: 'Obniż koszt przepisu',
    CardTitle: 'Koszt przepisu',
    EstimatedCostLabel: 'Szacowany koszt',
    ReducedCostLabel: 'Obniżony koszt',
    TotalEstimatedCostLabel: 'Łączny szacowany koszt',
    IngredientsLabel: 'Składniki',
    CostPerServingLabel: 'Koszt na porcję',
    CostBreakdownHeader: 'Podział kosztów',
    SavingsBreakdownHeader: 'Podział oszczędności',
    FindWaysToSave: 'Znajdź oszczędności',
    NothingToSave: 'Nie znaleźliśmy tańszych składników do tego przepisu.',
    SaveOnRecipe: 'Oszczędź na tym przepisie',
    TotalSavedLabel: 'Łącznie zaoszczędzono',
    PerServingLabel: 'Na porcję',
    SaveBadgePrefix: 'Oszczędność ',
    AlreadyBudgetFriendlyHeader: 'Już jest niedrogi',
    SlideToSave: 'Przesuń, aby zapisać',
    SlideToSavePartial_one: 'Przesuń, aby zapisać ({{count}})',
    SlideToSavePartial_other: 'Przesuń, aby zapisać ({{count}})',
    Loading: {
      Analyzing: 'Analizujemy Twoje składniki…',
      FindingSavings: 'Szukamy oszczędności w tym przepisie…',
      Reducing: 'Obniżamy dla Ciebie koszt przepisu…',
      BottomTitle: 'Szukamy najlepszych oszczędności',
      BottomSubtitle: 'Zwykle trwa to kilka sekund',
    },
    LoadingAnimationLabel: 'Liczymy...',
  },
  WhatIsNewEducation: {
    HomeButton: 'Co nowego',
    Header: {
      Title: 'Przedstawiamy profile Tavo',
      Subtitle: 'Twoja kulinarna tożsamość ma wreszcie swój dom.',
    },
    Features: {
      Feature_1_Your_Plates: {
        Title: 'Twoje talerze',
        Subtitle: 'Każde danie, które robisz lub jesz, na zdjęciu.',
      },
      Feature_2_Taste_Profile: {
        Title: 'Profile smakowe',
        Subtitle: 'Tworzone z każdego zapisanego przepisu i nie tylko.',
      },
      Feature_3_Favorites: {
        Title: 'Ulubione',
        Subtitle: 'Przypnij cztery najlepsze talerze. Niech profil będzie naprawdę Twój.',
      },
      Feature_4_Social_Tab: {
        Title: 'Karta społeczności',
        Subtitle: 'Zobacz, co ostatnio gotują Twoi znajomi',
      },
    },
    Footer: {
      Title: 'Twój profil jest gotowy',
      Button: 'Zaczynajmy',
    },
    Badge: {
      SummerRelease: 'Letnie wydanie',
    },
  },
  Friends: {
    FollowingTab: 'Obserwowani',
    FollowersTab: 'Obserwujący',
    EmptyFollowingTitle: 'Nikogo nie obserwujesz',
    EmptyFollowersTitle: 'Nie ma jeszcze obserwujących',
    EmptyFollowersSubtitle: 'Gdy ktoś zacznie Cię obserwować, pojawi się tutaj.',
    FindFriendsCta: 'Znajdź znajomych',
    RemoveFollowerTitle: 'Usunąć użytkownika {{username}} z obserwujących?',
    RemoveFollowerPrimary: 'Usuń obserwującego',
    RemoveFollowerSecondary: 'Anulować',
    UnfollowAction: 'Przestań obserwować',
    RemoveFriendAction: 'Usuń znajomego',
    UnfollowTitle: 'Przestać obserwować użytkownika {{username}}?',
    RemoveFriendTitle: 'Usunąć użytkownika {{username}} ze znajomych?',
    SearchPlaceholder: 'Szukaj użytkownika',
    SuggestedTab: 'Sugerowani',
    ContactsTab: 'Kontakty',
    SuggestedEmpty: 'Nie ma teraz sugerowanych użytkowników.',
    ContactsV2Placeholder: 'Nie ma jeszcze nikogo z Twoich kontaktów. Zaproś ich do Tavo.',
    InviteButton: 'Zaproś znajomych, których nie ma na Tavo',
    InviteRowButton: 'Zaprosić',
  },
  AllPlates: {
    Empty: 'Nie ma jeszcze talerzy',
  },
};
