/*
 * Supplies the Filipino wording of the app's interface as one nested constant object, with no
 * logic or mutable state of its own. Text is grouped by screen or feature, and a string is reached
 * by walking the keys, for example Common, then RelativeTime, then JustNow. Names in double braces
 * mark the spots where a caller's values go, so the strings that carry them are templates rather
 * than finished text. The import is type-only and is erased when compiled, so loading this
 * catalogue pulls in nothing from the catalogue module at run time.
 */
import type { TextCatalogue } from './catalogue';

/**
 * The annotation has the compiler check this literal against TextCatalogue, but it cannot check
 * wording: a translated or misspelled placeholder such as {{count}} still compiles and no longer
 * matches the value passed in. Keep both keys of each _one/_other pair even where the text is
 * identical, as in Minute_one and Minute_other; others differ, so under FolderPresenter 1 gives "1
 * recipe" and 3 gives "3 na recipe". Some values are sentence fragments whose edge spaces matter:
 * removeCollaborator.body begins with a space so that a name can precede it, and SaveBadgePrefix
 * ends with one. Line breaks written as \n are part of the text.
 */
export const filTranslation: TextCatalogue = {
  Common: {
    RelativeTime: {
      JustNow: 'ngayon lang',
      Minute_one: '{{count}} minuto ang nakalipas',
      Minute_other: '{{count}} minuto ang nakalipas',
      Hour_one: '{{count}} oras ang nakalipas',
      Hour_other: '{{count}} oras ang nakalipas',
      Day_one: '{{count}} araw ang nakalipas',
      Day_other: '{{count}} araw ang nakalipas',
      Month_one: '{{count}} buwan ang nakalipas',
      Month_other: '{{count}} buwan ang nakalipas',
      Year_one: '{{count}} taon ang nakalipas',
      Year_other: '{{count}} taon ang nakalipas',
    },
    Duration: {
      Minutes_one: '{{count}} min',
      Minutes_other: '{{count}} min',
      Hours_one: '{{count}} oras',
      Hours_other: '{{count}} oras',
      HoursAndMinutes: '{{time}} oras',
      None: '- min',
    },
    Quoted: '"{{name}}"',
    Labelled: '{{label}}:',
    Owner: 'May-ari',
    Unknown: 'Hindi kilala',
    UnknownCreator: 'Hindi kilalang creator',
    Controls: {
      Home: 'Home',
      Social: 'Mga kaibigan',
      More: 'Higit pa',
      Search: 'Maghanap',
      Translate: 'Isalin',
      Play: 'I-play',
      Pause: 'I-pause',
      Previous: 'Nauna',
      Forward: 'Pasulong',
      Reload: 'I-reload',
      Reset: 'I-reset',
      GridView: 'Grid na view',
      Unread: 'Hindi pa nababasa',
      Loading: 'Naglo-load',
      FollowName: 'I-follow si {{name}}',
      FollowingName: 'Fina-follow si {{name}}',
      FriendsName: 'Mga kaibigan: {{name}}',
      InviteName: 'Imbitahan si {{name}}',
      MoreName: 'Higit pa tungkol sa {{name}}',
      SaveName: 'I-save ang {{name}}',
      StepTimer: 'Timer para sa hakbang {{number}}',
      MinuteMore: 'Dagdagan ng isang minuto',
      MinuteLess: 'Bawasan ng isang minuto',
      VideoPosition: 'Posisyon sa video',
      ShowPassword: 'Ipakita ang password',
      HidePassword: 'Itago ang password',
    },
    System: {
      AllowNotifications: 'Payagan ang Tavo na magpadala sa iyo ng mga notification?',
      Allow: 'Payagan',
      DontAllow: 'Huwag payagan',
      BrowserSettings:
        'Nasa sariling setting ng browser mo kung ano ang puwedeng gawin ng page na ito.',
      PhoneSettings:
        'Sa telepono, dito bumubukas ang mga system setting ng Tavo. Sa browser, ang console ang nagpapasya sa mga notification.',
    },
  },
  Home: {
    Recipes: {
      title: 'Mga recipe',
      CreateRecipe: {
        NextRecipe: 'I-save ang susunod mong recipe!',
        FirstRecipe: 'Subukan ang smart import namin!',
      },
      Empty: 'I-save ang una mong recipe',
    },
    Folders: {
      title: 'Mga folder',
      CreateFolder: {
        NextFolder: 'Susunod na folder!',
        FirstFolder: 'Unang folder!',
      },
    },
    FirstRecipeSaved: {
      Title1: 'Ika-1',
      Title2: 'Na-save ang recipe!',
      Subtitle: 'I-share ito sa taong siguradong magugustuhan ito.',
      ShareCta: 'I-share ang recipe na ito',
      MaybeLater: 'Baka mamaya',
    },
    TasteProfileCelebration: {
      Title: 'Narito na ang taste profile mo!',
      Subtitle: 'Habang dumarami ang sine-save mo, mas nakikilala ng Tavo ang panlasa mo',
      ShareCta: 'I-share ang flavor profile mo',
      DismissCta: 'Akin na lang muna ito',
    },
    ClipboardRecipeUrl: {
      Title: 'I-save ang recipe mo',
      Subtitle: 'May nakitang URL ng website sa clipboard mo.',
      Paste: 'I-paste',
    },
  },
  SearchPlaceholder: {
    title: 'Maghanap ng recipe...',
    cancel: 'Kanselahin',
  },
  Settings: {
    title: 'Mga setting',
    ProfileCard: {
      title: 'Profile',
      Stats: {
        Recipes: 'Mga recipe',
        Plates: 'Mga plato',
        Reviews: 'Mga review',
        Folders: 'Mga folder',
      },
      ViewProfile: 'Tingnan ang profile',
      TasteProfile: {
        Unlock: 'I-unlock ang taste profile mo',
        Count: '{{count}} sa {{total}}',
        ShowMore: 'Magpakita pa',
        AccuracySubtitle: 'Mas nagiging tumpak habang dumarami ang sine-save mong recipe',
      },
      Banner: {
        AddBannerPhoto: 'Magdagdag ng banner photo',
        ReplaceBannerPhoto: 'Palitan ang banner photo',
        RecropBannerPhoto: 'I-edit ang banner photo',
        SaveBanner: 'I-save ang banner',
        DeleteBanner: 'Burahin ang banner',
        SaveError: 'Hindi na-save ang banner mo. Subukan ulit.',
        CropError: 'Hindi naihanda ang pag-crop ng banner mo. Subukan ulit.',
        RecropLoadFailedTitle: 'Hindi ma-load ang photo',
        RecropLoadFailedMessage: 'Subukan ulit o palitan ang banner photo mo.',
        PhotoAccessTitle: 'Kailangan ng access sa mga photo',
        PhotoAccessMessage:
          'Payagan ang access sa photo library sa Mga Setting para makapili ng larawan para sa banner.',
        PhotoSelectionFailedTitle: 'Hindi napili ang photo',
        PhotoSelectionFailedMessage: 'Subukan ulit na piliin ang photo mo.',
        DeleteFailedTitle: 'Hindi nabura',
        DeleteFailedMessage: 'Hindi naalis ang banner mo. Subukan ulit.',
        DimensionsLoadError: 'Hindi ma-load ang photo na ito. Pumili ng ibang larawan.',
        Saving: 'Sine-save...',
        Deleting: 'Binubura...',
      },
      ProfileTabs: {
        PlatesTab: {
          OwnPlates: 'Ang Mga Plato Mo',
          OtherPlates: 'Mga plato',
          EmptyOwnTitle: 'Mga pagkaing sulit alalahanin',
          EmptyOwnSubtitle: 'Lahat ng alaala mo sa pagkain, nasa iisang lugar',
          AddFirstPlate: 'Idagdag ang una mong plato',
          AddPlate: 'Magdagdag ng plato',
          EmptyOtherTitle: 'Wala pang plato',
          EmptyOtherSubtitle: 'Lalabas dito ang mga niluto niya kapag nagsimula na siyang mag-post',
          SeeAllPlates: 'Tingnan ang lahat ng plato',
          ViewRecipe: 'Tingnan ang recipe',
          NewFeatureEducation: {
            Title: 'Ipinakikilala ang Mga Plato Mo',
            Subtitle:
              'Magdagdag ng mga photo ng anumang niluto o kinain mo. Makikita mo ang mga ito sa profile mo.',
            CtaButton: 'Subukan ngayon',
          },
        },
        ReviewsTab: {
          Title: 'Mga review',
        },
        RecipesTab: 'Mga recipe',
        RecipesTabContent: {
          FriendsOnlyTitle: 'Para sa mga kaibigan lang ang mga recipe',
          FriendsOnlySubtitle: 'Maging magkaibigan kayo para makita ang koleksyon niya',
          ViewProfileEmptyTitle: 'Wala pang na-save na recipe',
          ViewProfileEmptySubtitle:
            'Kapag nag-save siya ng mga recipe, makikita mo ang mga ito rito',
        },
      },
    },
    Account: {
      title: 'Account',
      PersonalInfo: {
        title: 'Personal na Impormasyon',
        YourName: 'Pangalan mo',
        YourUsername: 'Username mo',
        YourBio: 'Bio',
        YourEmail: 'Email mo',
        BioLabel: 'Bio',
        BioPlaceholder: 'Sumulat ng maikling bio…',
        BioSheetTitle: 'I-edit ang bio',
        BioDone: 'Tapos na',
        BioClear: 'I-clear',
        BioCounter: '{{current}}/{{max}}',
        ResetPassword: 'I-reset ang password mo',
        Hello: 'Kumusta',
        Chef: 'Chef',
        DialogueModal: {
          title: 'Tingnan ang inbox mo',
          body: 'Nagpadala kami sa iyo ng email. Sundin ang mga tagubilin para ma-reset ang password mo.',
          primaryButtonText: 'OK',
        },
        BioProfanityError: 'May hindi angkop na salita sa bio mo. Baguhin muna ito bago i-save.',
        PhotoUploadError: {
          title: 'Hindi na-upload ang photo',
          message: 'Subukan ulit na piliin ang photo mo.',
        },
      },
      Notifications: {
        title: 'Mga notification',
      },
      Privacy: {
        title: 'Privacy',
        privateAccount: 'Pribadong account',
        statusPublic: 'Pampubliko',
        statusPrivate: 'Pribado',
        description:
          'Kapag pampubliko ang account mo, makikita ng kahit sino sa Tavo ang profile, mga plato at mga review mo.\n\nKapag pribado ang account mo, ang mga follower na fina-follow mo rin lang ang makakakita ng mga plato at review mo. May ilang impormasyon sa profile mo, gaya ng profile picture at username, na nakikita ng lahat sa Tavo.',
        errorTitle: 'Hindi na-update ang privacy',
        loadError: 'Hindi namin ma-load ang privacy setting mo. Subukan ulit.',
        saveError: 'Hindi namin ma-update ang privacy setting mo. Subukan ulit.',
      },
      AdminImpersonation: {
        title: 'Mag-log in Bilang User',
      },
      YourReviews: {
        title: 'Ang Mga Review Mo',
      },
      YourFriends: {
        title: 'Ang Mga Kaibigan Mo',
        NoUsersFound: 'Walang nakitang user',
        ShareInviteMessageIOS: 'Samahan mo ako sa Tavo!',
        ShareInviteMessageWithUsername: 'Samahan mo ako (@{{username}}) sa Tavo!',
      },
      YourPreferences: {
        title: 'Ang Mga Preference Mo',
        Item1: {
          title: 'Diet',
          headerTitle: 'Ang Diet Mo',
        },
        Item2: {
          title: 'Pagpapakita ng Unit',
          headerTitle: 'Mga Preference sa Unit',
        },
        Item4: {
          title: 'Gustong Currency',
          headerTitle: 'Gustong Currency',
        },
        Item3: {
          title: 'Nutrisyon',
        },
      },
    },
    Support: {
      title: 'Suporta',
      ContactUs: {
        title: 'Makipag-ugnayan sa Amin',
        ShareYourThoughts: 'Gusto naming marinig ang naiisip mo',
        ChatWithSupport: 'Makipag-chat sa suporta',
        ChatError: {
          title: 'Hindi mabuksan ang chat',
          message: 'Subukan ulit o mag-email sa amin sa address sa ibaba.',
        },
      },
      AboutUs: {
        title: 'Tungkol sa Amin',
        Text: 'Salamat sa paggamit ng Tavo! Maliit na team kami na gustong makatulong sa araw-araw na buhay ng mga user. Napakahalaga sa amin ng suporta mo, at laking pasasalamat namin na kasama ka sa biyaheng ito. Masayang pagluluto!',
        Version: 'Bersyon: {{version}}',
      },
      TavoEducation: {
        title: 'Pagsisimula sa Tavo',
      },
      WhatIsNew: {
        title: 'Ano ang bago',
      },
      LanguageSelect: {
        title: 'Wika',
        languages: {
          'en-GB': {
            name: 'Ingles, UK',
            subtitle: 'English, UK',
          },
          en: {
            name: 'Ingles, US',
            subtitle: 'English, US',
          },
          he: {
            name: 'Hebreo',
            subtitle: 'עברית',
          },
          es: {
            name: 'Espanyol',
            subtitle: 'Español',
          },
          ko: {
            name: 'Koreano',
            subtitle: '한국어',
          },
          ja: {
            name: 'Hapones',
            subtitle: '日本語',
          },
          fa: {
            name: 'Farsi',
            subtitle: 'فارسی',
          },
          ch: {
            name: 'Tsino',
            subtitle: '中文',
          },
          ru: {
            name: 'Ruso',
            subtitle: 'Русский',
          },
          ar: {
            name: 'Arabe',
            subtitle: 'العربية',
          },
          de: {
            name: 'Aleman',
            subtitle: 'Deutsch',
          },
          nl: {
            name: 'Olandes',
            subtitle: 'Nederlands',
          },
          pt: {
            name: 'Portuges',
            subtitle: 'Português',
          },
          tr: {
            name: 'Turko',
            subtitle: 'Türkçe',
          },
          fr: {
            name: 'Pranses',
            subtitle: 'Français',
          },
          it: {
            name: 'Italyano',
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
            name: 'Danes',
            subtitle: 'Dansk',
          },
          id: {
            name: 'Indones',
            subtitle: 'Indonesia',
          },
          ms: {
            name: 'Malay',
            subtitle: 'Melayu',
          },
          no: {
            name: 'Noruwego',
            subtitle: 'Norsk',
          },
          pl: {
            name: 'Polako',
            subtitle: 'Polski',
          },
          ro: {
            name: 'Rumano',
            subtitle: 'Română',
          },
          sv: {
            name: 'Suweko',
            subtitle: 'Svenska',
          },
        },
      },
      Support: {
        title: 'Suporta',
        DeleteAccount: {
          title: 'Burahin ang Account Mo',
          Text: 'Bago namin burahin ang data mo, kailangan mo lang sagutin ang isang tanong.',
          ContinueButton: 'Magpatuloy',
          Options: {
            DeletePermanently: {
              title: 'Burahin ang lahat nang permanente',
            },
          },
        },
        DeleteAccountConfirmation: {
          title: 'Bakit mo binubura ang account mo ngayon?',
          subtitle: 'Sagutin muna ang isang maikling tanong bago ka umalis',
          messagePlaceholder: 'Isulat ang mensahe mo',
          characterCount: '{{count}}/500 character',
          submitButton: 'Ipadala at Burahin ang Account',
          modalTitle: 'Burahin ang account',
          modalDeleteButton: 'Naiintindihan ko, burahin',
          modalCancelButton: 'Kanselahin',
          modalSubtitle: 'Permanenteng mabubura ang account mo at lahat ng data nito.',
        },
      },
    },
    Legal: {
      title: 'Legal',
      TermsOfService: {
        title: 'Mga Tuntunin ng Serbisyo',
      },
      PrivacyPolicy: {
        title: 'Patakaran sa Privacy',
      },
      CreatorContract: {
        title: 'Kontrata ng Creator',
      },
    },
    SavingsCard: {
      AccumulatedSubtitle: 'na natipid',
      SeeAllSavingsCta: 'Tingnan ang lahat ng natipid',
    },
    Logout: {
      title: 'Mag-log out',
      unsent: 'Mawawala ang mga pagbabagong hindi pa naipapadala.',
      primaryButtonText: 'Oo, mag-log out',
      secondaryButtonText: 'Kanselahin',
    },
  },
  GroceryHeader: {
    title: 'Listahan ng Grocery',
    Edit: {
      title: 'I-edit',
    },
    Done: {
      title: 'Tapos na',
    },
    InfoMenu: {
      MarkAllAsCompleted: {
        title: 'Markahan ang lahat bilang tapos na',
      },
      CopyToClipboard: {
        title: 'Kopyahin sa clipboard',
      },
      Delete: {
        title: 'Burahin ang listahan',
      },
      Leave: {
        title: 'Umalis sa listahan',
      },
    },
    ClearAll: {
      title: 'I-clear lahat',
    },
  },
  AddRecipeToGroceryList: {
    SearchPlaceholder: {
      title: 'Maghanap sa mga recipe mo...',
    },
    emptyState: {
      title: 'Walang nakitang recipe na maidadagdag sa listahan ng grocery mo.',
    },
    AddButton: 'Idagdag',
    NotAdded: 'Wala pa sa listahan at nakapili pa rin:',
  },
  GroceryRecipeList: {
    AddRecipe: {
      addToList: 'Magdagdag ng recipe',
    },
    title: 'Mga recipe',
  },
  GroceryListScreen: {
    Loading: {
      title: 'Pinoproseso ang mga bagong sangkap...',
    },
    DialogueModal: {
      titleAdmin: 'Burahin ang listahan ng grocery?',
      titleCollaborator: 'Umalis sa listahan ng grocery?',
      bodyAdmin: 'Sigurado ka bang gusto mong burahin ang "{{name}}"?',
      bodyCollaborator: 'Sigurado ka bang gusto mong iwan ang "{{name}}"?',
      titleItems: 'Burahin ang lahat ng item?',
      titleRecipeItems: 'Burahin ang mga item ng "{{name}}"?',
      bodyItems: 'Mabubura ang mga ito para sa lahat ng nasa listahang ito.',
      primaryButtonAdmin: 'Oo, burahin',
      primaryButtonCollaborator: 'Oo, umalis',
      secondaryButton: 'Kanselahin',
    },
    GroceryAddItemCard: {
      title: 'Idagdag ang susunod na item',
      subtitle: 'Idagdag ang susunod na sangkap',
    },
    RenameList: {
      title: 'Palitan ang pangalan ng listahan',
      listName: 'Pangalan ng listahan',
    },
    ShareCard: {
      title: 'I-share ang listahan sa mga kaibigan',
      subtitle: 'Magdagdag ng kasama para pareho ninyong ma-update ang listahan.',
      shareCtaTitle: 'I-share ang listahan',
    },
    ShareModal: {
      title: 'Magkakasabay ang buong bahay.',
      subtitle:
        'Agad na naa-update ang listahan ng grocery para alam ng lahat kung ano ang bibilhin.',
      buttonText: 'Mag-imbita ng Mamimili',
    },
    GroceryCompleteCard: {
      title: 'Mga tapos na item',
      clear: 'I-clear',
    },
    GroceryListSort: {
      title: 'Ayusin ayon sa',
      options: {
        ByAisle: 'Ayon sa Aisle',
        ByRecipe: 'Ayon sa Recipe',
      },
    },
    SwitchList: {
      title: 'Magpalit ng listahan',
      buttonText: 'Gumawa ng bagong listahan',
    },
    CreateNewList: {
      title: 'Gumawa ng bagong listahan',
      listName: 'Pangalan ng listahan',
    },
    ShareList: {
      title2: 'Mag-share at magtulungan',
      CopyLink: 'Kopyahin ang link',
      SendInvitationViaSms: 'Magpadala ng imbitasyon sa SMS',
      Rename: 'Palitan ang pangalan',
      ManageAccess: 'Pamahalaan ang access',
      InviteFriend: 'Mag-imbita ng kaibigan',
      shareMessage: 'Sumali sa listahan kong "{{listName}}" sa Tavo! {{link}}',
    },
    SelectList: {
      title: 'Pumili ng listahang paglalagyan ng import',
    },
    InviteToList: {
      Invite: 'Imbitahan',
      EmptyFriends:
        "Para magtulungan sa isang listahan ng grocery, kailangang magkaibigan kayo ng isa pang user. Magdagdag ng mga kaibigan sa pamamagitan ng pag-follow sa isa't isa",
      AllFriendsAdded: 'Kasama na sa listahang ito ang lahat ng kaibigan mo.',
      ErrorTitle: 'Hindi naimbitahan ang kaibigan',
      ErrorBody: 'Subukan ulit mamaya.',
    },
    youHaveBeenInvitedTo: {
      title: 'Inimbitahan kang sumali sa',
      buttonText: 'Tanggapin',
      invitedBy: 'Inimbitahan ni {{inviterName}}',
      autoFriendNote: 'Kapag tinanggap mo, magiging magkaibigan din kayo',
    },
    invitationError: {
      title: 'Error sa Imbitasyon',
      notFound: 'Hindi valid o hindi na available ang imbitasyong ito.',
      expired: 'Nag-expire na ang imbitasyong ito.',
      alreadyProcessed: 'Nagamit na ang imbitasyong ito.',
      selfInvite: 'Hindi mo puwedeng tanggapin ang sarili mong imbitasyon.',
      resourceMissing: 'Wala na ang listahan ng grocery na ito.',
      generic: 'Hindi na-load ang impormasyon ng imbitasyon.',
    },
    dismiss: 'Isara',
    manageListAccess: {
      title: 'Pamahalaan ang access sa listahan',
      people_one: '{{count}} tao',
      people_other: '{{count}} tao',
      removeCollaborator: {
        title: 'Alisin ang collaborator?',
        body: ' ay mawawalan ng access sa listahang ito',
        primaryButtonText: 'Alisin',
        secondaryButtonText: 'Kanselahin',
      },
    },
    shareList: {
      emptyList: 'Walang laman ang listahan',
      linkCopied: 'Nakopya ang Link!',
      smsError: 'Hindi Naipadala ang SMS',
      contentCopied: 'Nakopya sa clipboard ang laman ng listahan',
      allItemsCompleted: 'Natapos ang lahat ng item',
      completeError: 'Hindi natapos ang mga item. Subukan ulit.',
      copyError: 'Hindi makopya ang link',
      generateLinkError: 'Hindi nagawa ang link ng imbitasyon',
    },
    processingInvitation: 'Pinoproseso ang Imbitasyon',
    pleaseWait: 'Sandali lang habang tinitingnan namin ang imbitasyon mo...',
    invitationAccepted: 'Tinanggap ang Imbitasyon!',
    alreadyCollaborator: 'Collaborator ka na!',
    openGroceryList: 'Buksan ang Listahan ng Grocery',
    ingredientToast: {
      processing: 'pinoproseso',
      added: 'idinagdag',
      processingIngredients: 'Pinoproseso ang mga sangkap',
      addedIngredients: 'Naidagdag ang mga sangkap',
    },
    DiscardInputModal: {
      Title: 'Itigil ang pagdaragdag ng mga item?',
      Body: 'Mawawala ang text na na-type mo.',
      PrimaryButtonText: 'Oo, itigil',
      SecondaryButtonText: 'Ituloy ang pag-edit',
    },
    Aisles: {
      Produce: 'Gulay at prutas',
      Meat: 'Karne',
      Seafood: 'Isda at lamang-dagat',
      Dairy: 'Gatas at keso',
      Bakery: 'Tinapay',
      PastaRiceAndGrains: 'Pasta, bigas at butil',
      Baking: 'Pang-bake',
      CannedGoods: 'De-lata',
      OilsAndCondiments: 'Mantika at sarsa',
      Spices: 'Pampalasa',
      NutsAndSeeds: 'Nuts at seeds',
      Chilled: 'Pinalamig na pagkain',
      Frozen: 'Frozen na pagkain',
      Snacks: 'Meryenda',
      Drinks: 'Inumin',
      Household: 'Gamit sa bahay',
      PersonalCare: 'Pangangalaga sa sarili',
      Baby: 'Para sa sanggol',
      Pets: 'Para sa alagang hayop',
      Other: 'Iba pa',
      Others: 'Walang recipe',
    },
  },
  DeliverGroceries: {
    title: 'Magpa-deliver ng grocery',
    footer: 'Mga tindahang available sa iyo ngayon lang ang ipinapakita.',
    notAvailable: 'Hindi pa available ang grocery delivery sa lugar mo.',
    loading: 'Nilo-load ang mga available na tindahan...',
    error: 'Hindi ma-load ang mga tindahan. Subukan ulit.',
  },
  MealPlanScreen: {
    SwitchPlan: {
      title: 'Magpalit ng plano',
      buttonText: 'Gumawa ng bagong plano',
    },
    CreateNewPlan: {
      title: 'Gumawa ng bagong plano',
      planName: 'Pangalan ng plano',
    },
    SelectPlan: {
      title: 'Pumili ng planong paglalagyan ng import',
    },
    InviteToList: {
      EmptyFriends:
        "Para magtulungan sa isang meal plan, kailangang magkaibigan kayo ng isa pang user. Magdagdag ng mga kaibigan sa pamamagitan ng pag-follow sa isa't isa",
      AllFriendsAdded: 'Kasama na sa planong ito ang lahat ng kaibigan mo.',
    },
  },
  Actions: {
    Title: 'Magdagdag ng recipe gamit ang',
    PromoCard: {
      Title: 'Mag-import ng mga recipe mula sa social media',
    },
    Image: {
      title: 'Larawan',
    },
    Create: 'Gumawa',
    Save: 'I-save',
    Clear: 'I-clear',
    characters: 'character',
    Manual: {
      title: 'Mano-mano',
    },
    Links: {
      title: 'Mga link (URL)',
      bottomSheet: {
        title: 'Mag-import ng recipe',
        subtitle: 'Mag-paste ng URL ng recipe',
        importButton: 'I-import',
        pasteButton: 'I-paste ang link',
      },
      loadingState: {
        Collectingingredients: 'Kinokolekta ang mga sangkap',
        Identifyingdirections: 'Tinutukoy ang mga hakbang',
        Importing: 'Ini-import',
        Justasec: 'Sandali lang...',
        Finalizing: 'Tinatapos na',
      },
    },
    Browser: {
      title: 'Browser',
    },
    Scan: {
      title: 'Mag-scan',
    },
    Text: {
      title: 'Text',
    },
    Folder: {
      title: 'Folder',
      createFolder: {
        title: 'Gumawa ng folder',
        name: 'Pangalan',
        create: 'Gumawa',
        clear: 'I-clear',
      },
    },
  },
  SaveYourProgress: {
    Title: 'I-save ang progreso mo',
    SettingUpAccount: 'Inihahanda ang account mo...',
  },
  AppOnboarding: {
    ButtonSignUp: 'Magsimula',
    Login: 'Mag-log in',
    Title: 'Mga recipe mo\nsa iisang lugar',
    TitleVariantB: 'I-save ang anumang recipe.\nSaan mo man makita.\nSa dalawang tap.',
    Pages: {
      LanguageSelect: {
        Title: 'Piliin ang wika mo',
      },
      GoBackToAuth: {
        Title: 'Magsimula ulit sa umpisa?',
        Body: 'Hindi mase-save ang progreso mo. Kakailanganin mong mag-log in o mag-sign up ulit para magpatuloy.',
        ButtonGoBack: 'Oo, magsimula ulit',
        ButtonContinue: 'Ituloy natin',
      },
      Testimonial: {
        Title: 'Ginawa para tulungan',
        TitleHighlight: 'ang mga nagluluto sa bahay saanman',
        Subtitle: 'na maging mas organisado at makatipid ng oras at pera sa pagluluto',
        TestimonialOne: {
          Title: 'Lahat ng na-save na post, nasa iisang lugar',
          Review:
            'Daan-daang na-save na post na hindi mo na mahanap? I-share ang mga ito sa Tavo at talagang magiging maayos.',
          UserName: 'Para sa mahilig mag-save ng video',
        },
        TestimonialTwo: {
          Title: 'Wala nang screenshot ng mga recipe',
          Review:
            'Hindi cookbook ang phone na puno ng screenshot. I-scan ang mga ito nang isang beses at magluto gamit ang Tavo',
          UserName: 'Para sa mahilig mag-screenshot',
        },
      },
      TimeCookPerWeek: {
        ButtonNext: 'Magpatuloy',
      },
      WhereDoYouSaveRecipes: {
        Title: 'Saan ka kumukuha ng mga recipe ngayon?',
        Subtitle: 'Pumili ng isa',
        ButtonNext: 'Magpatuloy',
        Options: {
          Instagram: 'Instagram',
          Tiktok: 'TikTok',
          Google: 'Google',
          Other: 'Iba pa',
        },
      },
      ImportRecipesGuideIntro: {
        Title: 'Ang galing!',
        Subtitle:
          'Kaya ng Tavo na mag-import ng recipe mula sa karamihan ng site gaya ng {{option}} at iba pa!',
        ButtonNext: 'Ipakita kung paano',
      },
      HowOldAreYou: {
        Title: 'Ilang taon ka na?',
        Subtitle: 'Tinutulungan kami nitong malaman kung sino ang gumagamit ng Tavo',
        ButtonNext: 'Magpatuloy',
        ErrorSave: 'Nagkaproblema. Subukan ulit.',
        Options: {
          TwentyFourOrLess: '24 pababa',
          TwentyFiveToThirtyFour: '25-34',
          ThirtyFiveToFortyFour: '35-44',
          FortyFiveToFiftyFour: '45-54',
          FiftyFiveOrMore: '55+',
        },
      },
      WhatIsYourGoal: {
        Title: 'Ano ang mga layunin mo?',
        Subtitle: 'Nakakatulong ito para mas maiakma namin ang Tavo mo.',
        ButtonNext: 'Magpatuloy',
        ButtonSelectAll: 'Piliin lahat',
        Options: {
          TrackRecipes: 'Ipunin ang mga recipe mo sa iisang lugar',
          DiscoverRecipes: 'Tumuklas ng mga bagong recipe',
          CreateSharedGroceryLists: 'Gumawa ng mga shared na listahan ng grocery ',
          CreateSharedMealPlans: 'Gumawa ng mga shared na meal plan',
          SaveTimeAndMoney: 'Makatipid ng oras at pera',
        },
      },
      ThankYouForTrustingUs: {
        ButtonNext: 'Magpatuloy',
      },
      ImportRecipesFromAnywhere: {
        Title: 'Mag-import ng mga recipe mula sa {{option}}',
        Subtitle: 'Halimbawa sa {{option}}',
        ButtonTryNow: 'Subukan ngayon',
      },
      HowToImportRecipes: {
        Title: 'Halimbawa sa {{option}}',
        ButtonNext: 'Susunod!',
        TapHint: 'I-tap ang button',
        Instagram: {
          Step1: 'I-tap ang button na "Share"',
          Step2: 'I-tap ang "Share-to..."',
          Step3: 'I-tap ang button na "Tavo"',
          Step4: 'Na-save sa Tavo mo!',
          Step5: 'Na-import ang recipe!',
        },
        Tiktok: {
          Step1: 'Maghanap ng recipe na ise-save',
          Step2: 'I-tap ang button na "More"',
          Step3: 'I-tap ang button na "Tavo"',
          Step4: 'Na-save sa Tavo mo!',
          Step5: 'Na-import ang recipe!',
        },
        Google: {
          Step1: 'Ganoon lang,',
          Step2: 'Na-save sa Tavo mo!',
        },
      },
      WhoDoYouShareRecipesWith: {
        Title: 'Kanino ka nagse-share ng mga recipe?',
        ButtonNext: 'Magpatuloy',
        Options: {
          PartnerOrSpouse: 'Partner / asawa',
          Friends: 'Mga kaibigan',
          MyKids: 'Mga anak ko',
          Siblings: 'Mga kapatid',
          Other: 'Iba pa',
        },
      },
      RecipesAreMeantToBeShared: {
        Title: 'Ang mga recipe ay para i-share',
        Subtitle:
          'Mas masarap ang pagkain kasama ang mga mahal mo sa buhay. Magsimulang mag-share gamit ang Tavo ngayon',
        SubtitleVariantB:
          'Maraming sinasabi tungkol sa iyo ang koleksyon mo ng recipe. I-share ito sa mga kaibigang nagluluto.',
        ButtonShowMeHow: 'Ipakita kung paano',
      },
      HowToShareFolders: {
        Title: 'Magtulungan sa mga folder kasama ang mga kaibigan',
        ButtonNext: 'Susunod',
      },
      HowToCreateGroceryLists: {
        Title: 'Gumawa ng mga listahan ng grocery kasama ang mga kasama mo sa bahay',
        ButtonNext: 'Susunod',
      },
      HowToSeeFriendsRecipes: {
        Title: 'Tingnan ang mga recipe ng kaibigan mo',
        ButtonNext: 'Ang ganda!',
      },
      YouAreInGoodCompany: {
        Title: 'Hindi ka nag-iisa',
        Subtitle: 'Ginawa ang Tavo para tulungan kang makatipid ng oras at pera sa kusina',
        ButtonNext: 'Tara na',
      },
      TasteProfileTeaser: {
        Title: 'Habang dumarami ang sine-save mo, mas nakikilala ka ng Tavo.',
        UserName: 'Profile ni Alex',
        Tavo: 'sa Tavo',
        TasteUmami: 'Umami',
        TasteSweet: 'Tamis',
        TasteAromatics: 'Bango',
        TasteSpice: 'Anghang',
        TasteAcidity: 'Asim',
        TasteRichness: 'Creamy',
        ButtonNext: 'Ayos iyan',
      },
      MoneySavingwithTavo: {
        Title: 'Makatipid sa bawat recipe',
        Subtitle: 'Nagmumungkahi ang Tavo ng matatalinong pamalit para sa iyo.',
        ButtonNext: 'Ayos iyan',
      },
      RateUs: {
        Title: 'Bigyan mo kami ng rating',
        Subtitle: 'Ginawa ang Tavo para sa mga taong gaya mo',
        UsersCount: 'Ang komunidad ng Tavo',
        RatingOneReview:
          'I-scan, i-paste o i-share, at nandiyan na ang recipe kapag gusto mong magluto.',
        RatingOneUserName: 'Para sa mahilig mag-screenshot',
        RatingTwoReview:
          'Dati, nawawala ang mga recipe mula sa Instagram at TikTok. Sa Tavo, madali na ulit silang mahanap.',
        RatingTwoUserName: 'Para sa mahilig mag-save ng video',
      },
      NotificationsPermission: {
        Title: 'Huwag magpahuli',
        Subtitle1:
          'Payagan ang mga notification para masubaybayan mo ang pagluluto ng mga kaibigan mo.',
        CardTimestamp: '10 min ang nakalipas',
        CardTitle: 'Ang sarap ng luto! 🍽️',
        CardSubtitle: 'Ang ganda ng plato mo! Ni-like ito ni Alex ngayon lang.',
        Subtitle2:
          'Siguraduhing piliin ang "Payagan" sa susunod na hakbang para makatanggap ng mga notification mula sa Tavo.',
        ButtonNext: 'Pumili ng mga pahintulot',
        TitleVariantB: 'Huwag magpahuli',
        Subtitle1VariantB:
          'Payagan ang mga notification para masubaybayan mo ang pagluluto ng mga kaibigan mo.',
        Subtitle2VariantB:
          'Siguraduhing piliin ang "Payagan" sa susunod na hakbang para makatanggap ng mga notification mula sa Tavo.',
        ButtonNextVariantB: 'Pumili ng mga pahintulot',
      },
      CreateUsername: {
        Title: 'Gumawa ng username mo',
        Subtitle:
          'Ginagamit ang mga username para maidagdag ang mga kaibigan mo sa paggawa ng mga shared na folder at listahan ng grocery.',
        ButtonNext: 'Magpatuloy',
        UsernameAlreadyTaken: 'Hindi available ang username na ito.',
        ErrorUnknown: 'Nagkaroon ng error, subukan ulit.',
        NameInputField: {
          Title: 'Username mo',
          Placeholder: 'Username mo',
        },
        FormRules: {
          Name: {
            Required: 'Ilagay ang username mo',
            MinLength: 'Dapat mahigit 5 character ang username',
            MaxLength: 'Dapat hanggang 20 character lang ang username',
            InvalidUsernameFormat:
              'Dapat may kahit isang letra ang username, at mga letra, numero, - at _ lang ang puwede',
          },
          PrivacyPolicy: {
            Required: 'Basahin ang Patakaran sa Privacy',
          },
          TermsOfUse: {
            Required: 'Basahin ang Mga Tuntunin ng Paggamit',
          },
        },
        NameLengthCounter: 'character',
      },
      ReferralCode: {
        Title: 'Ilagay ang referral code (opsyonal)',
        Subtitle: 'Puwede mong laktawan ang hakbang na ito',
        ButtonNext: 'Magpatuloy',
        ButtonSkip: 'Laktawan',
        InputField: {
          Placeholder: 'Code ng Referral',
          ButtonSubmit: 'Ipadala',
        },
        Success: 'Nagamit ang Referral Code!',
        ReferredBy: 'Ni-refer ni {{username}}',
        CodeApplied: 'Nagamit na ang referral code mo',
        Error: {
          InvalidFormat: 'Mali ang format ng code',
          CodeNotFound: 'Hindi nakita ang code',
          InvalidCode: 'Hindi valid ang referral code',
          AlreadyUsed: 'Gumamit ka na ng code',
          SelfReferral: 'Hindi puwedeng gamitin ang sarili mong code',
          Unknown: 'Nagkaroon ng error',
        },
      },
    },
  },
  WelcomeBack: {
    title: 'Welcome ulit!',
    subtitle: 'Mag-sign in ulit bilang si',
    continueButton: 'Magpatuloy',
    continueWithGoogle: 'Magpatuloy gamit ang Google',
    emailOneTimeCode: 'I-email ang 6-digit na code',
    differentAccount: 'Gumamit ng ibang account',
  },
  WelcomeToTavo: {
    Title: 'Welcome sa Tavo',
    AddShortcut: 'Magdagdag ng Shortcut ng Tavo',
    ShareToTavo: 'Paano Mag-share sa Tavo',
    ImportRecipesFrom: 'Mag-import ng mga recipe mula sa:',
    Instagram: 'Instagram',
    TikTok: 'TikTok',
    Facebook: 'Facebook',
    Browser: 'Browser',
  },
  FTUWelcomeBanner: {
    Title: 'I-save ang susunod mong recipe!',
    ActiveTitle: 'Ituloy mo lang iyan!',
    Item_1_Title: 'Mag-save ng recipe',
    Item_1_ActiveTitle: 'Mag-save ng 5 recipe',
    Item_1_ActiveSubtitle: 'I-unlock ang taste profile mo',
    Item_2_Title: 'Mag-follow ng kaibigan',
    Item_2_Subtitle: 'Tingnan ang niluluto niya',
  },
  YourKitchen: {
    Sort: {
      Recent: 'Kamakailan',
    },
    FolderList: {
      CreateFolder: {
        title: 'Gumawa ng bagong folder',
      },
      CreateNextFolder: {
        title: 'Gumawa ng susunod na folder',
      },
      subtitle: 'Manatiling organisado',
    },
    RecipeList: {
      CreateRecipe: {
        title: 'Gumawa ng bagong recipe',
      },
    },
  },
  FolderPresenter: {
    AccessLost: 'Wala ka nang access',
    FriendAccess: {
      title: 'Pribado ang folder na ito',
      subtitle:
        'Hilingin sa kaibigan mo na idagdag ka bilang collaborator sa folder na ito para makita ang laman nito.',
    },
    CollaboratorsCount: {
      oneOther: '+ 1 pa',
      manyOthers: '+ {{count}} pa',
    },
    Recipes: {
      title_one: '{{count}} recipe',
      title_other: '{{count}} na recipe',
      NoRecipes: 'Walang recipe sa folder na ito',
    },
    ActionButtons: {
      AddRecipes: 'Magdagdag ng mga recipe',
      Share: 'I-share',
    },
    ShareCard: {
      title: 'I-share ang folder sa mga kaibigan',
      subtitle: 'Magdagdag ng kasama para pareho ninyong ma-update ang folder.',
      shareCtaTitle: 'I-share ang folder',
    },
    ShareModal: {
      title: 'Sabay na magdesisyon sa hapunan.',
      subtitle:
        'I-share ang folder na ito para agad na magkapareho ang mga recipe ninyo ng partner o kasama mo sa bahay.',
      buttonText: 'I-text ang Link ng Folder',
    },
    FolderInfo: {
      Edit: 'I-edit',
      Add: 'Magdagdag sa folder na ito',
      Delete: 'Burahin ang folder',
      ManageCollaborators: 'Pamahalaan ang Mga Collaborator',
      Viewer: 'Viewer',
      Admin: 'Admin',
      Editor: 'Editor',
      LeaveThisFolder: 'Umalis sa folder na ito',
      Remove: 'Alisin sa folder',
    },
    DeleteFolder: {
      title: 'Burahin ang folder na ito?',
      primaryButtonText: 'Oo, gusto kong burahin',
      secondaryButtonText: 'Kanselahin',
    },
    InviteToList: {
      EmptyFriends:
        "Para magtulungan sa isang folder, kailangang magkaibigan kayo ng isa pang user. Magdagdag ng mga kaibigan sa pamamagitan ng pag-follow sa isa't isa.",
      AllFriendsAdded: 'Kasama na sa folder na ito ang lahat ng kaibigan mo.',
    },
    AddRecipesToFolderItems: {
      title: 'I-save ang una mong recipe para maidagdag sa folder na ito',
      noMoreRecipesToAdd: 'Naidagdag na ang lahat ng recipe mo, i-save ang susunod',
      primaryText: 'I-save ang una mong recipe!',
      secondaryText: 'I-save ang susunod mong recipe!',
      SearchPlaceholder: 'Maghanap ng mga recipe...',
      YourRecipes: 'Mga recipe mo',
      RecentSearches: 'Mga kamakailang paghahanap',
    },
    AddRecipeToFolder: {
      title: 'Magdagdag ng Recipe sa Folder',
      SearchPlaceholder: 'Maghanap sa mga recipe mo...',
      LookingForMatches: 'Naghahanap ng mga tugma...',
      NoResultsFound: 'Walang nakitang resulta',
      AddFailed: 'Hindi naidagdag',
    },
    ShareLink: {
      message: 'Sumali sa folder kong "{{folderName}}" sa Tavo!',
    },
    ShareInvite: {
      title: 'Inimbitahan ka sa isang folder',
      alreadyCollaborator: 'Collaborator ka na!',
      invitedBy: 'Inimbitahan ni {{inviterName}}',
      autoFriendNote: 'Kapag tinanggap mo, magiging magkaibigan din kayo',
      acceptButton: 'Tanggapin at Sumali',
      openFolder: 'Buksan ang Folder',
      errorTitle: 'Error sa Imbitasyon',
      dismiss: 'Isara',
      processing: 'Pinoproseso ang Imbitasyon...',
      pleaseWait: 'Sandali lang habang pinoproseso namin ang imbitasyon mo',
      success: 'May access ka na sa folder na ito!',
      error: 'Hindi natanggap ang imbitasyon sa folder',
      notFoundError: 'Hindi valid o hindi na available ang imbitasyong ito.',
      expiredError: 'Nag-expire na ang imbitasyong ito.',
      alreadyProcessedError: 'Nagamit na ang imbitasyong ito.',
      selfInviteError: 'Hindi mo puwedeng tanggapin ang sarili mong imbitasyon.',
      resourceMissingError: 'Wala na ang folder na ito.',
      timeoutError:
        'Masyadong matagal ang pagproseso ng imbitasyon. Tingnan ang koneksyon mo at subukan ulit.',
    },
  },
  EditFolder: {
    leftText: 'Kanselahin',
    text: 'I-edit ang Folder',
    Save: 'I-save',
    FolderName: 'Pangalan ng folder',
    FolderDescription: 'Magdagdag ng paglalarawan sa folder mo',
    RemoveRecipe: 'Alisin ang {{name}}',
  },
  HomeSearch: {
    SearchFilters: {
      Folders: 'Mga folder',
      Recipes: 'Mga recipe',
    },
    SearchResults: {
      Unavailable: 'Hindi available ang paghahanap',
    },
    ClearSearch: 'I-clear ang paghahanap',
    EmptyView: {
      RecipesSearch: 'Walang nakitang recipe na tugma sa hinahanap mo.',
      FoldersSearch: 'Walang nakitang folder na tugma sa hinahanap mo.',
      Folders:
        'Wala ka pang folder. I-tap ang plus button sa home page para magdagdag ng mga folder.',
      Recipes:
        'Wala ka pang recipe. I-tap ang plus button sa home page para magdagdag ng mga recipe.',
    },
  },
  BrowserViewer: {
    notRecipe: 'Magbukas ng Recipe na Ii-import',
    recipe: 'I-save ang recipe na ito sa Tavo',
    validating: 'Tinitingnan kung may recipe...',
  },
  ImportNote: {
    title: 'Mag-import ng Recipe Gamit ang Text',
    placeholder: 'I-paste o i-type ang recipe na gusto mong i-import',
    import: 'I-import',
    paste: 'I-paste',
    done: 'Tapos na',
    dialogueModal: {
      title: 'Bumalik?',
      body: 'Umalis nang hindi nag-i-import',
      primaryButtonText: 'Oo, bumalik',
      secondaryButtonText: 'Kanselahin',
    },
    maxCharacters: 'Hanggang {{count}} character lang ang puwede',
    validation: {
      emptyText: {
        title: 'Maglagay ng recipe',
        message: 'Kailangan mong maglagay ng text bago mag-import.',
        buttonText: 'OK',
      },
      textTooLong: {
        title: 'Masyadong mahaba ang recipe',
        message:
          'Panatilihing hanggang {{maxCharacters}} character lang ang recipe mo. Haba ngayon: {{currentLength}}',
        buttonText: 'OK',
      },
    },
  },
  RecipeProcessing: {
    processing: 'Pinoproseso...',
    queued: 'Susunod na...',
    deleteConfirmTitle: 'Burahin ang recipe?',
    deleteConfirmBody: 'Natigil ang pagproseso ng recipe na ito. Hindi na maibabalik kapag binura.',
    deleteConfirmPrimary: 'Burahin',
    deleteConfirmSecondary: 'Kanselahin',
    deleteErrorTitle: 'Hindi nabura ang recipe',
    deleteErrorBody: 'Nagkaproblema habang binubura ang recipe na ito. Subukan ulit.',
    deleteErrorPrimary: 'OK',
    cancelConfirmTitle: 'Kanselahin ang pag-import?',
    cancelConfirmBody: 'Aalisin nito ang recipe sa pila ng pag-import.',
    cancelConfirmPrimary: 'Kanselahin ang Pag-import',
    cancelConfirmSecondary: 'Panatilihin',
  },
  AskKiroCardContainer: {
    title: 'Katulong sa recipe',
    ScaleAndConvert: {
      title: 'I-convert ang dami at unit',
    },
    AddToGroceryList: {
      title: 'Idagdag sa listahan ng grocery',
    },
  },
  GlobalLoadingFull: {
    title: 'Nagla-log in',
  },
  GlobalErrorModalText: {
    GeneralError: {
      title: 'Nagkaroon ng error',
      primaryButtonText: 'OK',
      body: 'Subukan ulit mamaya.',
    },
    FolderNotFound: {
      title: 'Hindi nakita ang folder',
      body: 'Wala ang folder na hinahanap mo.',
    },
    FolderDeleted: {
      title: 'Nabura ang folder',
      body: 'Binura ng may-ari ang folder na ito.',
    },
    FolderLoadTimeout: {
      title: 'Hindi ma-load ang folder',
      body: 'Masyadong matagal mag-load ang folder. Tingnan ang koneksyon mo at subukan ulit.',
    },
    BrowserError: {
      title: 'Error sa Browser',
      bodyWithDescription: 'Nagkaroon ng teknikal na error ang browser: {{error}}',
      loadFailed: 'Hindi na-load ang page',
      serverError: 'Error sa server ({{status}})',
    },
    BrowserContentBlocked: {
      title: 'Na-block ang Content',
      body: 'Na-block ang website o paghahanap na ito dahil maaaring may hindi angkop na content.',
      bodyInappropriateTerms:
        'May mga salita sa paghahanap o URL mo na hindi pinapayagan sa safe browsing mode.',
      bodyAppStoreViolation:
        'Na-block ang website na ito dahil maaaring may content na lumalabag sa mga patakaran ng App Store.',
    },
    BrowserInvalidUrl: {
      title: 'Hindi Valid ang URL',
      body: 'Maglagay ng valid na address ng website.',
    },
    BrowserPageLoadError: {
      refused:
        'Bumubukas lang ang website na ito sa sarili nitong tab ng browser. Mai-import pa rin ang mga recipe nito gamit ang mga link nila.',
      title: 'Error sa Browser',
      body: 'Hindi na-load ang page. Subukan ulit.',
    },
  },
  ErrorMessages: {
    RecipeImport: {
      title: 'Error sa pag-import ng recipe',
      failedToProcess: 'Hindi naproseso ang recipe',
      unusablePhotos:
        'Hanggang {{most}} larawan ang puwedeng i-import nang sabay, bilang JPG, PNG, HEIC o WebP file na hindi lalampas sa {{megabytes}} MB.',
      networkError:
        'Error sa network o koneksyon. Tingnan ang koneksyon mo sa internet at subukan ulit.',
      MultipleImages: {
        title: 'May Nakitang Maraming Larawan',
        message:
          'Galing ba ang mga larawang ito sa magkakaibang recipe, o mga pahina ng iisang recipe?',
        differentRecipes: 'Magkakaibang Recipe',
        sameRecipe: 'Iisang Recipe',
      },
    },
    Buttons: {
      tryAgain: 'Subukan Ulit',
      cancel: 'Kanselahin',
      ok: 'OK',
    },
    General: {
      title: 'Pasensya na :(',
      body: 'Nagkaproblema. Huwag mag-alala, inaayos na ito ng team namin!',
    },
  },
  CreateRecipe: {
    title: 'Gumawa ng Recipe',
    header: {
      Next: 'Susunod',
    },
    RecipeNameCard: {
      TitleExpanded: 'Pangalan ng Recipe?',
      TitleCollapsed: 'Pangalan',
      About: 'Tungkol dito',
    },
    SaveToFolder: {
      title: 'I-save sa folder',
      save: 'I-save',
      newFolder: 'Bagong Folder',
    },
  },
  UseRecipeFieldInfo: {
    EditRecipeName: {
      NamePlaceholder: 'Isulat ang pangalan ng recipe mo',
      AboutPlaceholder: 'Sumulat ng paglalarawan',
      Rules: {
        Required: 'Kailangan ang pangalan',
      },
    },
  },
  RecipeMediaCard: {
    title: 'Mga photo',
  },
  RecipeNotesCard: {
    title: 'Mga tala',
    placeholder: '+ Magdagdag ng tala',
  },
  RecipeDirectionsCard: {
    title: 'Paraan',
    addStep: '+ Idagdag dito ang susunod na hakbang',
    step: 'Hakbang',
    sectionPlaceholder: 'Paraan (Seksyon)',
    directionPlaceholder: '+ Magdagdag ng hakbang...',
    sectionDialogueModal: {
      title: 'Burahin ang Seksyon?',
      body: 'Mabubura rin ang lahat ng hakbang sa seksyong ito.',
      primaryButtonText: 'Oo, burahin ang seksyon',
      secondaryButtonText: 'Kanselahin',
    },
    directionDialogueModal: {
      title: 'Burahin ang hakbang na ito?',
      primaryButtonText: 'Oo, burahin ang hakbang',
      body: 'Mabubura ang hakbang na ito.',
    },
  },
  RecipeIngredientsCard: {
    title: 'Mga sangkap',
    sectionPlaceholder: 'Mga sangkap (Seksyon)',
    ingredientPlaceholder: '+ Magdagdag ng sangkap...',
    ingredientCount_one: '{{count}} sangkap',
    ingredientCount_other: '{{count}} sangkap',
    rules: {
      Required: 'Kailangan ng kahit isang sangkap',
    },
    dialogueModal: {
      title: 'Burahin ang Seksyon?',
      body: 'Mabubura rin ang lahat ng sangkap sa seksyong ito.',
      primaryButtonText: 'Oo, burahin ang seksyon',
      secondaryButtonText: 'Kanselahin',
    },
  },
  Editor: {
    Edit: 'I-edit ang {{name}}',
    Delete: 'Burahin ang {{name}}',
    Photo: 'Photo {{number}}',
    PhotoOf: 'Photo {{number}}, {{name}}',
    Play: 'I-play ang video',
    Fewer: 'Mas kaunti',
    More: 'Higit pa',
    SaveFailed: 'Hindi na-save ang recipe. Subukan ulit.',
    PhotosFailed:
      'May isa o higit pang photo na hindi na-upload. Tingnan ang koneksyon mo at subukan ulit.',
  },
  RecipeDetailsCard: {
    title: 'Mga detalye',
    Servings: 'Mga serving',
    Prep: 'Paghahanda',
    Cook: 'Pagluluto',
  },
  EditNote: {
    footer: {
      DialogueModal: {
        title: 'Burahin ang Tala?',
        primaryButtonText: 'Oo, burahin',
        secondaryButtonText: 'Kanselahin',
      },
    },
  },
  RecipeDescriptionInputPresenter: {
    DialogueModal: {
      title: 'Bumalik?',
      body: 'Umalis nang hindi sine-save ang paglalarawan',
      primaryButtonText: 'Oo, bumalik',
      secondaryButtonText: 'Kanselahin',
    },
  },
  ScanScreen: {
    Header: 'Mag-import gamit ang mga larawan',
    title1: 'Magsimula sa isang photo',
    subtitle1: 'Kumuha ng hanggang 3 larawan para ipa-import sa Tavo ang recipe',
    title2: 'Perpektong kuha',
    subtitle2:
      'Gumamit ng mga photo na may mga sangkap at paraan ng pagluluto para ma-import ang recipe.',
    takePhotos: 'Kumuha ng mga photo (hanggang 3)',
    PermissionRequired: 'Kailangan ng Pahintulot',
    PleaseAllowAccess: 'Payagan ang access sa photo library mo para makapili ng mga larawan.',
    OpenSettings: 'Buksan ang Mga Setting',
    Cancel: 'Kanselahin',
  },
  ScanImageUpload: {
    Header: 'Mag-upload ng larawan',
    title1: 'Pumili ng mga Photo sa library mo',
    subtitle1: 'Pumili ng hanggang 3 larawan para ipa-import sa Tavo ang recipe',
    title2: 'Perpektong kuha',
    subtitle2:
      'Gumamit ng mga photo na may mga sangkap at paraan ng pagluluto para ma-import ang recipe.',
    title3: 'Maliwanag at Malinaw',
    subtitle3:
      'Siguraduhing maganda at pantay ang ilaw sa larawan mo para madaling makita ang mga detalye.',
    subtitle4: 'Huwag nang ipakita ulit ang mensaheng ito',
    selectFromGallery: 'Pumili sa Gallery (hanggang 3)',
  },
  ScanPending: {
    textroations: {
      ScanningRecipe: 'Ini-scan ang Recipe',
      FindingAttributes: 'Hinahanap ang Mga Detalye',
      FormattingRecipe: 'Inaayos ang Recipe',
      GeneratingDirections: 'Ginagawa ang Mga Hakbang',
      FindingNotes: 'Hinahanap ang Mga Tala',
      Gatheringnecessaryequipment: 'Iniipon ang mga kailangang gamit',
      Finalizing: 'Tinatapos na',
    },
  },
  RecipeInfo: {
    Share: 'I-share',
    Recipe: 'Recipe •',
    DeleteRecipe: 'Burahin ang Recipe',
    RemoveRecipeFromFolder: 'Alisin ang Recipe sa Folder na ito',
    DialogueModal: {
      title: 'Alisin ang recipe sa',
      remove: 'alisin',
      delete: 'burahin',
      body1: ' ay ',
      body2: ' para sa lahat ng pinag-share-an mo ng folder na ito.',
      primaryButtonText: 'Oo, gusto kong',
      secondaryButtonText: 'Kanselahin',
      removed: 'aalisin din',
      deleted: 'buburahin din',
      titleRemove: 'Alisin ang recipe sa "{{name}}"?',
      titleDelete: 'Burahin ang "{{name}}"?',
    },
  },
  RecipeActionsMenu: {
    Deleting: 'Binubura ang recipe...',
    AddToFolder: 'Idagdag sa folder',
    Edit: 'I-edit',
    Share: 'I-share',
    DeleteRecipe: 'Burahin ang Recipe',
    DialogueModal: {
      title: 'Burahin ang "{{recipeName}}"?',
      body1: 'Permanenteng mabubura ang "{{recipeName}}". Hindi na ito maibabalik.',
      primaryButtonText: 'Oo, gusto kong burahin',
      secondaryButtonText: 'Kanselahin',
    },
  },
  FolderActionsMenu: {
    Title: 'Mga Aksyon sa Folder',
    ViewersCannotInvite: 'Hindi puwedeng mag-imbita ang mga viewer',
    Deleting: 'Binubura ang folder...',
    Share: 'I-share',
    Edit: 'I-edit',
    DeleteFolder: 'Burahin ang Folder',
    DeleteFolderModal: {
      title: 'Burahin ang folder na ito?',
      body: 'ay permanenteng mabubura. Hindi na ito maibabalik.',
      primaryButtonText: 'Oo, burahin',
      secondaryButtonText: 'Kanselahin',
    },
  },
  CreatorActionsMenu: {
    Title: 'Mga Aksyon sa Creator',
    ViewProfile: 'Tingnan ang Profile',
    Share: 'I-share',
  },
  FolderListItem: {
    Recipes_one: 'recipe ang naka-save',
    Recipes_other: 'recipe ang naka-save',
    NoRecipes: 'Walang naka-save na recipe',
  },
  GeneralErrorModal: {
    title: 'Error',
    body: 'Subukan ulit mamaya',
    primaryButtonText: 'OK',
  },
  AuthScreens: {
    OrSocial: 'o',
    InputFields: {
      Email: 'Email',
      Password: 'Password',
    },
    SignUp: {
      Title: 'Gumawa ng Account',
      SocialButtons: {
        Google: 'Magpatuloy gamit ang Google',
        Apple: 'Magpatuloy gamit ang Apple',
      },
      SignUpButton: 'Mag-sign up',
      PasswordRequirements:
        'Dapat may hindi bababa sa 8 character ang password mo. Inirerekomenda naming maglagay ng kahit 1 special character.',
      FormRules: {
        Email: {
          Required: 'Kailangan ang email',
          Error: 'Maglagay ng valid na email address.',
        },
        Password: {
          Required: 'Kailangan ang password',
          Error: 'Dapat hindi bababa sa 8 character ang password.',
        },
      },
      SignUpError: {
        Unknown: 'Nagkaproblema, subukan ulit mamaya',
        AccountAlreadyExistsError: 'Nakakonekta na sa isang account ang email na ito.',
      },
    },
    Login: {
      Title: 'Mag-log in',
      ForgotPasswordButton: 'Nakalimutan ang password?',
      LogInButton: 'Mag-log in',
      SocialButtons: {
        Google: 'Magpatuloy gamit ang Google',
        Apple: 'Magpatuloy gamit ang Apple',
      },
      FormRules: {
        Email: {
          Required: 'Kailangan ang email',
          Error: 'Maglagay ng valid na email address.',
        },
        Password: {
          Required: 'Kailangan ang password',
          Error: 'Kailangan ang password',
        },
      },
      LoginError: {
        UserNotFound: 'Mali ang email o password',
        Unknown: 'Nagkaproblema, subukan ulit mamaya',
      },
    },
    ForgotPassword: {
      FormRules: {
        Email: {
          Required: 'Kailangan ang email',
          Error: 'Maglagay ng valid na email address.',
        },
      },
      Description:
        'Ilagay ang email address na ginagamit mo sa pag-log in at padadalhan ka namin ng email para ma-reset ang password mo.',
      SendLinkButton: 'Ipadala ang link',
      Title: 'Nakalimutan ang Password',
      DialogueModal: {
        Title: 'Tingnan ang inbox mo',
        Body: 'Kung may account na may ganitong email address, nagpadala na kami ng email para ma-reset ang password nito. Tingnan ang inbox mo.',
        PrimaryButtonText: 'OK',
      },
      Error: {
        Unknown: 'Nagkaproblema, subukan ulit mamaya',
      },
    },
  },
  GlobalErrorModal: {
    ShareLinkError: {
      title: 'Error sa Pag-share ng Link',
      body: 'Pasensya na sa abala, subukan ulit mamaya',
      primaryButtonText: 'OK, nakuha ko!',
    },
    RecipeProcessingError: {
      title: 'Error sa Pagproseso ng Recipe',
      body: 'Pasensya na sa abala. Huwag mag-alala, kami na ang bahala, at aabisuhan ka kapag naproseso na ang recipe mo',
      primaryButtonText: 'OK, nakuha ko!',
    },
    BrowserError: {
      title: 'Error sa Pagproseso ng Recipe sa Browser',
      body: 'Pasensya na sa abala. Huwag mag-alala, kami na ang bahala, at aabisuhan ka kapag naproseso na ang recipe mo',
      primaryButtonText: 'OK, nakuha ko!',
    },
    RecipeScanningError: {
      title: 'Error sa Pag-scan ng Recipe',
      body: 'Pasensya na sa abala. Huwag mag-alala, kami na ang bahala, at aabisuhan ka kapag na-scan na ang recipe mo',
      primaryButtonText: 'OK, nakuha ko!',
    },
    GenericError: {
      title: 'Nagkaproblema',
      body: 'Subukan ulit.',
    },
  },
  RecipePreviewScreen: {
    MenuOptions: {
      SaveToKitchen: 'I-save ang Recipe na ito',
      EditRecipe: 'I-edit ang Recipe',
      DeleteRecipe: 'Burahin ang Recipe',
      AddToFolder: 'Idagdag sa Folder',
      ExportAsPDF: 'I-export bilang PDF',
      ReportAnIssue: 'Mag-report ng Problema',
    },
    Timer: {
      Prep: 'Paghahanda',
      Cook: 'Pagluluto',
      AlreadyRunning: 'May tumatakbo nang timer',
      Replace: 'Palitan',
    },
    LeaveCooking: {
      title: 'Aalis sa recipe na ito?',
      body: 'Mawawala ang timer at ang mga nilagyan mo ng tsek.',
    },
    ActionButtons: {
      Servings_one: '{{count}} serving',
      Servings_other: '{{count}} serving',
      Share: 'I-share',
    },
    Translation: {
      Translating: 'Isinasalin ang recipe...',
      ErrorTitle: 'Hindi Naisalin',
      ErrorMessage: 'Hindi maisalin ang recipe. Subukan ulit.',
    },
    MultiTabButton: {
      Ingredients: 'Mga sangkap',
      Directions: 'Paraan',
    },
    NotesCard: {
      title: 'Mga tala',
    },
    NutritionFactsCard: {
      title: 'Nutrisyon • Isang Serving',
      calories: 'Calorie',
      dailyValue: 'Arawang Halaga',
      protein: 'Protina',
      carbs: 'Carb',
      fat: 'Taba',
      perServing: 'Bawat Serving',
      dayCal: '{{calorieGoal}} kcal/araw na diet',
      Macronutrients: {
        title: 'Mga Macronutrient',
        Carbohydrates: 'Mga Carbohydrate',
        Protein: 'Protina',
        Fiber: 'Fiber',
        'Saturated Fat': 'Saturated Fat',
        'Trans Fat': 'Trans Fat',
        Fat: 'Taba',
        Sugar: 'Asukal',
        Cholesterol: 'Cholesterol',
        Sodium: 'Sodium',
      },
      Vitamins_and_Minerals: {
        title: 'Mga Bitamina at Mineral',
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
          'Vitamin A': 'Bitamina A',
          'Vitamin B': 'Bitamina B',
          'Vitamin B1': 'Bitamina B1',
          'Vitamin B2': 'Bitamina B2',
          'Vitamin B3': 'Bitamina B3',
          'Vitamin B5': 'Bitamina B5',
          'Vitamin B6': 'Bitamina B6',
          'Vitamin B12': 'Bitamina B12',
          'Vitamin C': 'Bitamina C',
          'Vitamin D': 'Bitamina D',
          'Vitamin E': 'Bitamina E',
          'Vitamin K': 'Bitamina K',
          Folate: 'Folate',
        },
      },
      Other_Nutrients: {
        title: 'Iba Pang Nutrient',
      },
    },
    DialogueModal: {
      title: 'Burahin ang Recipe?',
      body: 'Mawawala rin ito sa lahat ng nag-save nito.',
      primaryButtonText: 'Oo, burahin ang recipe',
      secondaryButtonText: 'Kanselahin',
    },
    PlatesEducation: {
      NewFeatureBadge: 'Bagong feature',
      Title: 'Ipakita ang kinalabasan ng luto mo',
      Subtitle: 'Magdagdag ng sarili mong photo sa recipe na nagawa mo na',
      CtaUpload: 'I-upload ang una mong plato',
    },
    ReduceRecipeCostEducation: {
      Title: 'Babaan ang gastos sa recipe',
      Subtitle: 'Kumuha ng mas murang bersyon ng anumang recipe.',
      CtaTryItNow: 'Subukan ngayon',
    },
    LoadingNutrition: 'Nilo-load ang nutrisyon...',
    ErrorModals: {
      RecipeNotFound: {
        Title: 'Hindi nakita ang recipe',
        Message: 'Hindi namin makita ang recipe na ito.',
      },
    },
    ForkedRecipe: {
      Title: 'In-edit mo',
    },
  },
  RecipePreviewScreenAddRecipeToGroceryList: {
    HeaderTitle: 'Idagdag ang recipe sa listahan ng grocery',
    Subtitle: 'Idagdag sa Grocery',
    AddButton_one: 'Magdagdag ng {{count}} item',
    AddButton_other: 'Magdagdag ng {{count}} item',
    DialogueModal: {
      Title: 'Naidagdag Na ang Recipe',
      Body: 'Nasa listahan ng grocery na ito na ang {{recipeName}}. Gusto mo bang palitan ang mga kasalukuyang sangkap?',
      PrimaryButtonText: 'Palitan',
      SecondaryButtonText: 'Kanselahin',
    },
  },
  RecipePreview: {
    Ingredients: 'Mga sangkap',
    Directions: 'Paraan',
    Notes: 'Mga tala',
    NoIngredients: 'Walang nakitang sangkap sa post na ito',
    NoIngredientsSubtext: 'Hindi isinulat ng creator ang mga sangkap',
    NoDirections: 'Walang nakitang paraan ng pagluluto sa post na ito',
    NoDirectionsSubtext: 'Hindi isinulat ng creator ang paraan ng pagluluto',
    NoIngredientsYet: 'Wala pang sangkap',
    NoDirectionsYet: 'Wala pang paraan ng pagluluto',
    DmcaUnavailable: 'Hindi available ang recipe',
    DmcaUnavailableSubtext: 'Inalis ito ng creator.',
    ReportMissingInfo: 'I-report ang Kulang na Impormasyon',
    ImportOutcome: {
      SeeWhyLink: 'Bakit ito nangyari',
      EducationCta: 'Tingnan kung paano ito i-share nang tama',
      Platform: {
        Instagram: 'Instagram',
        TikTok: 'TikTok',
        YouTube: 'YouTube',
        Pinterest: 'Pinterest',
        Facebook: 'Facebook',
        Web: 'website',
        Photo: 'photo',
        Text: 'text',
        Source: 'pinagmulan',
      },
      AccessBlocked: {
        GeneralTitle: 'Hindi namin ma-access ang post na ito sa {{platform}}',
        GeneralSubtext:
          'Pribado ang post na ito o kailangang mag-log in. Ang kaya lang i-import ng Tavo ay ang pampublikong content na pinapayagan ng {{platform}} na mabasa namin.',
        IngredientsTitle: 'Hindi available ang mga sangkap',
        IngredientsSubtext:
          'Pribado, limitado o kailangan ng login ang post na ito sa {{platform}}.',
        DirectionsTitle: 'Hindi available ang paraan ng pagluluto',
        DirectionsSubtext:
          'Pribado, limitado o kailangan ng login ang post na ito sa {{platform}}.',
      },
      ContentGone: {
        GeneralTitle: 'Hindi na available ang post na ito sa {{platform}}',
        GeneralSubtext: 'Maaaring binura, inalis o ginawa itong pribado ng creator.',
        IngredientsTitle: 'Hindi available ang mga sangkap',
        IngredientsSubtext: 'Hindi na ma-access ang orihinal na post sa {{platform}}.',
        DirectionsTitle: 'Hindi available ang paraan ng pagluluto',
        DirectionsSubtext: 'Hindi na ma-access ang orihinal na post sa {{platform}}.',
      },
      UnsupportedFormat: {
        GeneralTitle: 'Hindi suportado ang format ng link na ito',
        GeneralSubtext:
          'Gumamit ng permanenteng URL ng post (hindi pansamantala o expired na share link).',
      },
      NotARecipePhoto: {
        GeneralTitle: 'Mukhang hindi ito larawan ng recipe',
        GeneralSubtext:
          'Subukan ang malinaw na photo o screenshot na kita ang mga sangkap at hakbang.',
        SectionTitle: 'Mukhang hindi ito larawan ng recipe',
        SectionSubtext:
          'Subukan ang mas malinaw na larawang may kumpletong mga sangkap at paraan ng pagluluto.',
      },
      NotRecipeText: {
        GeneralTitle: 'Mukhang hindi ito buong recipe',
        GeneralSubtext:
          'I-paste ang mga sangkap na may dami at ang paraan ng pagluluto nang hakbang-hakbang.',
        SectionTitle: 'Mukhang hindi ito buong recipe',
        SectionSubtext: 'Isama ang dami ng mga sangkap at malinaw na mga hakbang sa pagluluto.',
      },
      LinkDidNotWork: {
        GeneralTitle: 'Hindi namin mabuksan ang link na ito sa {{platform}}',
        GeneralSubtext:
          'I-share ulit mula sa {{platform}} papunta sa Tavo, o kopyahin ulit ang buong URL ng post.',
      },
      TransientRetry: {
        GeneralTitle: 'Problema sa koneksyon sa {{platform}}',
        GeneralSubtext: 'Karaniwang pansamantala lang. Subukan ulit pagkalipas ng ilang minuto.',
      },
      SomethingWentWrong: {
        GeneralTitle: 'Hindi namin natapos ang pag-import na ito',
        GeneralSubtext:
          'Subukan ulit. Kung paulit-ulit itong nangyayari, i-report ito at sisiyasatin namin.',
      },
      NoRecipeDetected: {
        Social: {
          GeneralTitle: 'Wala kaming nakitang kumpletong recipe sa post na ito sa {{platform}}',
          GeneralSubtext:
            'Tiningnan namin ang caption at ang available na metadata, pero kulang ang maayos na mga sangkap at hakbang.',
          IngredientsTitle: 'Walang nakitang sangkap sa post na ito sa {{platform}}',
          IngredientsSubtext:
            'Maaaring nasa video, mga comment o external na link lang ang recipe.',
          DirectionsTitle: 'Walang nakitang paraan ng pagluluto sa post na ito sa {{platform}}',
          DirectionsSubtext:
            'Maaaring nasa video, mga comment o external na link lang ang paraan ng pagluluto.',
        },
        Blog: {
          GeneralTitle: 'Wala kaming nakitang recipe sa page na ito',
          GeneralSubtext: 'Na-load ang page, pero mukhang hindi ito page ng recipe.',
          IngredientsTitle: 'Walang nakitang sangkap sa page na ito',
          IngredientsSubtext:
            'Subukan ang direktang URL ng recipe sa halip na homepage, category o page ng mga resulta.',
          DirectionsTitle: 'Walang nakitang paraan ng pagluluto sa page na ito',
          DirectionsSubtext:
            'Subukan ang direktang URL ng recipe sa halip na homepage, category o page ng mga resulta.',
        },
        Image: {
          GeneralTitle: 'Hindi namin mabasa ang recipe sa larawang ito',
          GeneralSubtext: 'Siguraduhing malinaw ang larawan at kita ang buong text ng recipe.',
          IngredientsTitle: 'Walang nakitang sangkap sa larawang ito',
          IngredientsSubtext: 'Subukan ang mas malinaw na larawang may buong listahan ng sangkap.',
          DirectionsTitle: 'Walang nakitang paraan ng pagluluto sa larawang ito',
          DirectionsSubtext: 'Subukan ang mas malinaw na larawang may lahat ng hakbang.',
        },
        Note: {
          GeneralTitle: 'Wala kaming nakitang buong recipe sa text na ito',
          GeneralSubtext:
            'Para sa pinakamagandang resulta, ilagay ang dami ng mga sangkap at ang mga hakbang.',
          IngredientsTitle: 'Walang nakitang sangkap sa text na ito',
          IngredientsSubtext:
            'Ilagay ang mga sangkap at ang dami ng mga ito (halimbawa: 1 tasa ng harina).',
          DirectionsTitle: 'Walang nakitang paraan ng pagluluto sa text na ito',
          DirectionsSubtext: 'Maglagay ng malinaw at sunod-sunod na mga hakbang.',
        },
      },
      SeeWhy: {
        Title: 'Mga detalye ng pag-import',
        Headline: 'Ang nangyari sa {{platform}}',
        ReasonsTitle: 'Bakit maaaring hindi ito gumana',
        NextStepsTitle: 'Subukan naman ito',
        AccessBlocked: {
          Bullet1: 'Pribado, limitado o kailangan ng login ang post na ito sa {{platform}}.',
          Bullet2: 'Humingi ng link sa pampublikong post o URL ng recipe sa web.',
          Bullet3: 'O i-paste nang mano-mano ang mga sangkap at hakbang.',
        },
        ContentGone: {
          Bullet1: 'Maaaring inalis, binura o ginawang pribado ang post na ito sa {{platform}}.',
          Bullet2: 'Buksan ang orihinal na link sa {{platform}} para makita kung available pa ito.',
        },
        UnsupportedFormat: {
          Bullet1: 'Hindi nai-import ang ganitong uri ng link.',
          Bullet2: 'Mag-share ng permanenteng URL ng post, reel, video o recipe.',
        },
        NotARecipePhoto: {
          Bullet1: 'Wala kaming nakitang maayos na text ng recipe sa larawang ito.',
          Bullet2: 'Kunan ulit ang photo para malinaw at buong makita ang mga sangkap at hakbang.',
        },
        NoRecipeDetected: {
          Social: {
            Bullet1: 'Kulang ang text ng recipe na nakita namin sa post na ito.',
            Bullet2: 'Madalas nasa mga comment, link sa bio o website ang buong recipe.',
            Bullet3: 'Subukang i-import ang link na iyon, o i-paste ang text ng recipe.',
          },
          Blog: {
            Bullet1:
              'Mukhang hindi page ng recipe ang link na ito (homepage, page ng category, atbp.).',
            Bullet2: 'Gamitin ang direktang URL ng recipe na may mga sangkap at tagubilin.',
          },
          Image: {
            Bullet1: 'Hindi sapat ang linaw ng text sa larawan para makuha nang tama ang recipe.',
            Bullet2:
              'Gumamit ng larawang mas mataas ang resolution na may buong text ng mga sangkap at hakbang.',
          },
          Note: {
            Bullet1: 'Kulang ng mga sangkap o ng paraan ng pagluluto ang text na ito.',
            Bullet2: 'Mag-paste ng kumpletong recipe na may dami at sunod-sunod na hakbang.',
          },
        },
        NotRecipeText: {
          Bullet1: 'May nakita kaming text, pero hindi ito nakaayos na parang buong recipe.',
          Bullet2: 'Isama ang dami ng mga sangkap at mga hakbang sa pagluluto, saka subukan ulit.',
        },
        LinkDidNotWork: {
          Bullet1: 'Maaaring kulang o expired na ang link na ito sa {{platform}}.',
          Bullet2: 'Buksan ang post sa {{platform}} at i-share ulit sa Tavo.',
        },
        TransientRetry: {
          Bullet1: 'Maaaring nililimitahan ng {{platform}} ang dami ng request ngayon.',
          Bullet2: 'Maghintay nang kaunti, saka subukan ulit ang parehong link.',
        },
        TryNext: {
          Instagram: {
            Bullet1: 'Mag-share ng URL ng pampublikong post (hindi pribadong content).',
            Bullet2: 'Siguraduhing nasa caption o pinakaunang comment ang recipe.',
            Bullet3: 'Kung nasa link sa bio ang recipe, direktang i-import ang webpage na iyon.',
          },
          TikTok: {
            Bullet1: 'Mag-share ng URL ng pampublikong TikTok video.',
            Bullet2: 'Isama ang text ng recipe sa caption o mga comment.',
            Bullet3:
              'Kung may link ang creator sa page ng recipe, direktang i-import ang link na iyon.',
          },
          YouTube: {
            Bullet1: 'I-share ang URL ng pampublikong video.',
            Bullet2: 'Gumamit ng mga video o description na may nakasulat na sangkap at hakbang.',
            Bullet3: 'Kung nasa link sa description ang recipe, i-import ang webpage na iyon.',
          },
          Pinterest: {
            Bullet1: 'Buksan ang Pin at i-share ang direktang URL nito.',
            Bullet2: 'Gumamit ng mga Pin na may text ng recipe o link papunta sa recipe.',
            Bullet3:
              'Kung papunta sa site ng recipe ang Pin, direktang i-import ang webpage na iyon.',
          },
          Facebook: {
            Bullet1: 'Mag-share ng link sa pampublikong post.',
            Bullet2: 'Gumamit ng mga post na may text ng recipe sa caption o mga comment.',
            Bullet3: 'Kung may external na link sa recipe, i-import ang page na iyon.',
          },
          Web: {
            Bullet1: 'Gamitin ang eksaktong URL ng page ng recipe (hindi homepage o category).',
            Bullet2: 'Siguraduhing kita sa page ang mga sangkap at paraan ng pagluluto.',
            Bullet3: "Iwasan ang mga may bayad o naka-block na page hangga't maaari.",
          },
          Default: {
            Bullet1: 'Gumamit ng direkta at pampublikong link sa recipe.',
            Bullet2:
              'Mas mainam ang mga source na may malinaw na text ng mga sangkap at paraan ng pagluluto.',
          },
        },
      },
    },
    NutritionPanel: {
      title: 'Nutrisyon',
      calories: 'Calorie',
      dailyValue: 'Arawang Halaga',
      protein: 'Protina',
      carbs: 'Carb',
      fat: 'Taba',
      perServing: 'Bawat Serving',
      dayCal: '{{calorieGoal}} kcal/araw na diet',
    },
  },
  Reviews: {
    Title: 'Mga review',
    AnonymousUser: 'Anonymous',
    YouBadge: 'Ikaw',
    ExampleBadge: 'Halimbawa',
    ReviewRecipe: 'I-review ang recipe',
    AddFirst: 'Mag-review',
    StarsOf: '{{rating}} sa 5 bituin',
    LikeOf: 'I-like ang review ni {{name}}',
    MoreOf: 'Higit pa tungkol sa review ni {{name}}',
    PhotoOf: 'Larawan sa review ni {{name}}',
    EditYourReview: 'I-edit ang review mo',
    ShowMore: 'Magpakita pa ng mga review',
    LoadMoreError: 'Hindi ma-load ang iba pang review. I-tap para subukan ulit.',
    RatingsLabel_one: '{{count}} rating',
    RatingsLabel_other: '{{count}} na rating',
    ReviewsLabel_one: '{{count}} review',
    ReviewsLabel_other: '{{count}} na review',
    DeleteError: 'Nagkaproblema. Subukan ulit.',
    Cancel: 'Kanselahin',
    Report: {
      Title: 'I-report ang review na ito?',
      Subtitle: 'Tulungan kaming maintindihan ang problema',
      Confirm: 'I-report',
      DetailPlaceholder: 'Dagdag na detalye (opsyonal)',
      SuccessTitle: 'Naipadala ang report',
      SuccessBody: 'Salamat sa pag-report nito. Titingnan ito ng team namin.',
      Reasons: {
        inappropriate: 'Hindi angkop',
        spam: 'Spam',
        off_topic: 'Wala sa paksa',
        harassment: 'Panliligalig',
        misinformation: 'Maling impormasyon',
        other: 'Iba pa',
      },
    },
    Actions: {
      Edit: 'I-edit',
      Delete: 'Burahin',
      Report: 'I-report',
      SendFriendRequest: 'Magpadala ng friend request',
    },
    RatingStep: {
      Title: 'Kumusta ang recipe?',
      Subtitle: 'I-share ang karanasan mo sa komunidad',
    },
    PhotoStep: {
      RemovePhoto: 'Alisin ang photo',
      Title: 'Magdagdag ng photo',
      Subtitle:
        'Ipakita sa komunidad ang hitsura ng niluto mo.\n(Opsyonal, pero gusto naming makita!)',
      AddPhoto: 'Magdagdag ng photo',
      TakePhoto: 'Kumuha ng photo',
      Preview: 'I-preview',
    },
    TextStep: {
      Title: 'Magsulat ng review',
      Subtitle: 'Mag-share ng mga detalyeng makakatulong sa komunidad',
      Placeholder: 'Ano ang babaguhin mo? Mga pamalit, tip, kaunting pagbabago...',
    },
    Confirmation: {
      Title: 'Salamat sa pag-share',
      Subtitle:
        'Araw-araw, nakakatulong ang mga review na gaya ng sa iyo para maluto ng iba ang recipe. Dagdagan mo pa!',
    },
    WriteReview: {
      Back: 'Bumalik',
      Next: 'Susunod',
      Done: 'Tapos na',
      ExitTitleEdit: 'Itapon ang mga pagbabago?',
      DiscardChanges: 'Itapon ang mga pagbabago',
      KeepEditing: 'Ituloy ang pag-edit',
      ExitTitleNew: 'Itapon ang review?',
      DiscardReview: 'Oo, itapon',
      KeepWriting: 'Ituloy ang pagsusulat',
      ProfanityTitle: 'Hindi naipadala ang review',
      ProfanityError: 'May hindi angkop na salita sa review mo. Baguhin muna ito bago ipadala.',
      ErrorTitle: 'Hindi maipadala ang review',
      ErrorBody: 'Nagkaproblema. Subukan ulit.',
      PhotoNotAdded: 'Na-save ang review mo, pero hindi naidagdag ang photo nito.',
      ReplacePlateTitle: 'Palitan ang kasalukuyang plato?',
      ReplacePlateBody:
        'Papalitan ng photo ng review mo ang kasalukuyan mong plato para sa recipe na ito.',
      ReplacePlateConfirm: 'Oo, palitan',
      ReplacePlateCancel: 'Kanselahin',
    },
    YourReviews: {
      ViewRecipe: 'Tingnan ang recipe',
      EmptyFirstTitle: 'I-review ang una mong recipe!',
      EmptyTasteLine: 'Itinuturo ng mga review mo sa Tavo ang panlasa mo',
      EmptyCta: 'Mag-review',
      EmptyTitle: 'Wala pang review',
      FriendsOnly: 'Mga kaibigan lang ang nakakakita ng mga review.',
      EmptySubtitle:
        'Kapag nag-rate at nag-review ka ng mga recipe, lalabas ang mga ito rito para mabalikan mo.',
      DeleteTitle: 'Burahin ang review?',
      DeleteError: 'Hindi mabura ang review. Subukan ulit.',
      ConfirmDelete: 'Burahin',
      CancelDelete: 'Kanselahin',
    },
    ShareCTA: {
      Title: 'Na-review ang Recipe!',
      ShareButton: 'I-share ang recipe na ito',
      MaybeLater: 'Baka mamaya',
      ShareMessage: 'Kaka-review ko lang ng {{recipeName}} sa Tavo! "{{reviewText}}"',
      ReviewCount: '{{ordinalCount}}',
      ShareMessageRatingOnly: '{{stars}} star ang bigay ko sa {{recipeName}} sa Tavo!',
    },
    ShowMoreText: 'Magpakita pa',
  },
  ReportAnIssue: {
    Header: 'Mag-report ng Problema',
    title: 'Mag-report ng problema sa pag-import ng recipe na ito',
    subtitle:
      'Sabihin sa amin kung ano ang naging problema sa pag-import ng recipe mo para maayos namin!',
    AddDetails: 'Magdagdag ng Mga Detalye',
    subtitle2: 'Ilagay dito ang mga detalye',
    NoIngredientsPresetDetails: 'Hindi lumalabas ang mga sangkap',
    NoDirectionsPresetDetails: 'Hindi lumalabas ang paraan ng pagluluto',
    IssueAbout: 'Tungkol saan ang problema mo?',
    subtitle3: 'Pumili ng dahilan',
    Cancel: 'Kanselahin',
    IssueOptions: {
      Option1: 'Problema sa mga sangkap',
      Option2: 'Problema sa paraan ng pagluluto',
      Option3: 'Pareho',
      Option4: 'Iba pa',
    },
    CharacterLimit: 'character',
    Submit: 'Ipadala',
    DialogueModal: {
      title: 'Salamat sa report!',
      body: 'Nakakatulong ang feedback mo para mapaganda ang Tavo. Inaayos na namin!',
      primaryButtonText: 'Sige',
    },
  },
  Social: {
    FriendsSection: {
      Title: 'Mga kaibigan',
      AddFriendButton: 'Magdagdag ng kaibigan',
    },
    FriendsPlates: {
      EmptyTitle: 'Tingnan ang niluluto ng mga kaibigan mo',
      NoPlatesTitle: 'Wala pang plato mula sa mga kaibigan',
      AddFriendsCta: 'Maghanap ng mga kaibigan',
      SectionTitle: 'Mga plato ng kaibigan',
    },
    TrendingPlates: {
      SectionTitle: 'Mga trending na plato',
    },
    CreatorsSection: {
      Title: 'Mga creator',
    },
  },
  Creator: {
    Main: {
      title: 'Mga creator',
      Explore: 'Mag-explore',
      Following: {
        title: 'Fina-follow',
        Following: 'Fina-follow',
        Empty: 'Lalabas dito ang mga creator na fina-follow mo',
      },
      Search: {
        Empty: 'Maghanap ng creator gamit ang username niya',
        Error: 'Nagkaproblema, subukan ulit mamaya',
        title: 'Maghanap ng mga creator',
      },
    },
    Profile: {
      follow: 'I-follow',
      following: 'Fina-follow',
      editProfile: 'I-edit ang Profile',
    },
    Settings: {
      title: 'Mga Setting ng Creator Profile',
      CreatorAccount: {
        title: 'Account ng Creator',
        ShareProfile: {
          title: 'I-share ang Profile',
          ShareProfile: 'I-share ang Profile',
          CopyLink: 'Kopyahin ang Link',
        },
        ManageFolders: {
          title: 'Pamahalaan ang mga folder',
        },
        ManageRecipes: 'Pamahalaan ang mga recipe',
        Earnings: {
          title: 'Ang Mga Kita Mo',
          AddPayoutMethod: {
            title: 'Magdagdag ng paraan ng payout',
            body: 'Para mabayaran ka, kailangan mong sabihin sa amin kung saan ipapadala ang pera mo.',
            Close: 'Isara',
            SetUpPayouts: 'I-set up ang mga payout',
          },
          TotalEstimatedRewards: {
            title: 'Kabuuang tinatayang reward hanggang ngayon',
            ViewBalance: 'Tingnan ang Balanse',
          },
          OverView: {
            title: 'Pangkalahatang-tanaw',
            Last30days: 'Nakaraang 30 araw',
            EstimatedRewards: 'Tinatayang reward',
            TotalSubscriptions: 'Kabuuang subscription',
          },
        },
        PaymentsAndPayouts: 'Mga bayad at payout',
      },
    },
    Search: {
      NoRecipesSearch: 'Walang nakitang recipe na tugma sa hinahanap mo.',
      NoFoldersSearch: 'Walang nakitang folder na tugma sa hinahanap mo.',
      NoRecipesDatabase: 'Wala pang recipe ang creator na ito',
      NoFoldersDatabase: 'Wala pang folder ang creator na ito',
    },
    Errors: {
      CreatorNotFound: {
        Message: 'Hindi nakita ang creator',
        ButtonText: 'Bumalik',
      },
    },
  },
  ExportMarkdownBottomSheet: {
    SelectSectionsToInclude: 'Piliin ang mga seksyong isasama',
    Preview: 'I-preview',
    Copy: 'Kopyahin',
    Copied: 'Nakopya!',
    MarkdownOptions: {
      RecipeName: 'Pangalan ng Recipe',
      Description: 'Paglalarawan',
      Times: 'Mga oras (Paghahanda, Pagluluto, Kabuuan)',
      Servings: 'Mga serving',
      Ingredients: 'Mga sangkap',
      Directions: 'Paraan',
      Notes: 'Mga tala',
      Nutrition: 'Impormasyon sa Nutrisyon',
    },
    Exporting: 'Ine-export...',
    Export: 'I-export',
    ShareRecipeAsPDF: 'I-share ang {{recipeName}} bilang PDF',
    ExportError: 'Error sa pag-export ng recipe',
  },
  RecipeMarkdownFormatter: {
    RecipeName: 'Pangalan ng Recipe',
    Description: 'Paglalarawan',
    Times: {
      Prep: 'Paghahanda',
      Cook: 'Pagluluto',
      Total: 'Kabuuan',
    },
    Servings: 'Mga serving',
    Ingredients: 'Mga sangkap',
    Directions: 'Paraan',
    Notes: 'Mga tala',
    Nutrition: 'Impormasyon sa Nutrisyon',
    TotalCalories: 'Kabuuang Calorie',
    Fat: 'Taba',
    Carbohydrates: 'Mga Carbohydrate',
    Protein: 'Protina',
  },
  CreatorKitchen: {
    Header: {
      Title: {
        Recipes: 'Pamahalaan ang Mga Recipe',
        Folders: 'Pamahalaan ang Mga Folder',
        Default: 'Pamahalaan ang kusina',
      },
      Filter: {
        All: {
          Recipes: 'Lahat ng Recipe',
          Folders: 'Lahat ng Folder',
        },
        Private: 'Pribado • Ikaw lang',
        PublicFree: 'Pampubliko • Libre',
        Default: 'Mga filter',
      },
    },
    CreateNew: {
      Recipe: 'Gumawa ng bagong recipe',
      Folder: 'Gumawa ng bagong folder',
      Default: 'Gumawa ng bago',
    },
    SearchFieldHint: {
      Recipes: 'Maghanap sa mga recipe mo...',
      Folders: 'Maghanap sa mga folder mo...',
      Default: 'Maghanap...',
    },
    SyncRecipes: 'I-sync ang mga recipe',
  },
  SentryDefaultFallback: {
    title: 'Naku! Nagkaproblema',
    subtitle: 'Nahihirapan kaming i-load ito ngayon. Subukan ulit mamaya-maya.',
    reportIssue: 'I-report ang problema',
    backToHome: 'Bumalik sa home page',
  },
  UserProfile: {
    Friends: 'Mga kaibigan',
    Recipes: 'Mga recipe',
    Folders: 'Mga folder',
    EmptyState: {
      title: 'Wala pang makikitang recipe o folder.',
    },
    DialogueModal: {
      title: 'I-unfollow?',
      primaryButtonText: 'Oo, i-unfollow',
      secondaryButtonText: 'Kanselahin',
    },
    Privacy: {
      Private: 'Pribado ang account na ito',
      Follow: 'Maging magkaibigan kayo para makita ang mga folder at recipe niya.',
    },
    FollowingLabel: 'Fina-follow',
    Follow: 'I-follow',
    FoldersScreen: {
      Title: 'Mga Folder ni {{name}}',
      Empty: 'Wala pang folder.',
    },
  },
  UserPlates: {
    Title: 'Mga Plato ni {{name}}',
  },
  Favorites: {
    Title: 'Mga paborito',
    Edit: 'I-edit',
    Done: 'Tapos na',
  },
  ChooseFavoritePlate: {
    Title: 'Pumili ng paboritong plato',
    EligibilityNote: 'Mga platong naka-link sa recipe lang ang puwedeng gawing paborito',
    EmptyTitle: 'Wala pang platong maipapakita',
    EmptySubtitle: 'Pumunta sa isang recipe → magdagdag ng photo ng plato → bumalik dito',
    MakePublicTitle: 'Gawing pampubliko ang plato?',
    MakePublicBody: 'Dapat pampubliko ang mga paborito, pero pribado ang platong ito ngayon.',
    MakePublicConfirm: 'Oo, gawing pampubliko',
    MakePublicCancel: 'Kanselahin',
  },
  AddPlateModal: {
    AddPlate: 'Magdagdag ng plato',
    Adding: 'Idinaragdag...',
    SavePlate: 'I-save',
    Saving: 'Sine-save...',
    VisibilityPublic: 'Pampubliko',
    VisibilityPrivate: 'Pribado',
    LinkRecipe: 'Mag-link ng recipe',
    RecipeLinked: 'Na-link ang recipe',
  },
  LinkRecipeToPlate: {
    Title: 'Mag-link ng recipe sa plato mo',
  },
  PlateActionsMenu: {
    Edit: 'I-edit',
    ReplacePhoto: 'Palitan ang photo',
    Delete: 'Burahin',
    ReplacePhotoModal: {
      Title: 'Palitan ang kasalukuyang plato?',
      Subtitle: 'May plato (photo) na ang napiling recipe',
      PrimaryButtonText: 'Oo, palitan',
      SecondaryButtonText: 'Kanselahin',
    },
    DeleteModal: {
      Title: 'Burahin ang plato?',
      PrimaryButtonText: 'Burahin',
      SecondaryButtonText: 'Kanselahin',
    },
    DiscardModal: {
      Title: 'Huwag i-save ang platong ito?',
      Subtitle: 'Hindi mase-save ang napili mong photo.',
      PrimaryButtonText: 'Itapon',
      SecondaryButtonText: 'Ituloy ang pag-edit',
    },
  },
  PlateImageModal: {
    ReplacingPhoto: 'Pinapalitan ang photo…',
    DeletingPlate: 'Binubura ang plato…',
    Like: 'I-like',
  },
  MyTasteProfile: {
    Title: 'Tavo ni {{name}}',
    Heading: 'Ang taste profile mo',
    UnlockCard: {
      Title: 'I-unlock ang taste profile mo',
      Subtitle_one:
        'Mag-save pa ng {{count}} recipe at magsisimula ang Tavo na magrekomenda ng mga talagang magugustuhan mo.',
      Subtitle_other:
        'Mag-save pa ng {{count}} recipe at magsisimula ang Tavo na magrekomenda ng mga talagang magugustuhan mo.',
      Count: '{{count}} sa {{total}}',
      RecipesToGo_one: '{{count}} recipe na lang',
      RecipesToGo_other: '{{count}} recipe na lang',
    },
    AnalyzingCard: {
      Title: 'Sinusuri ang taste profile mo',
      Subtitle:
        'Ayos na ang lahat — natututo pa ang Tavo mula sa mga sine-save mo. Bumalik ka mamaya.',
    },
    TasteDetails: {
      TasteUmami: 'Ang malinamnam at nakakatakam na lalim ng pagkain mo',
      TasteSweet: 'Ang tamis sa mga niluluto at bine-bake mo',
      TasteAromatics: 'Ang mga herb, pampalasa, sibuyas at bawang na bumubuo ng lasa',
      TasteSpice: 'Ang anghang at init sa lahat ng niluluto mo',
      TasteAcidity: 'Ang citrus at asim na nagpapasigla sa pagkain',
      TasteRichness: 'Ang taba at pagka-creamy na nagpapayaman sa pagkain',
    },
  },
  YourPreferences: {
    Diet: {
      title: 'Diet',
      type1: 'Klasiko',
      type2: 'Vegan',
      type3: 'Vegetarian',
      type4: 'Mediterranean',
      type5: 'Keto',
      type6: 'Pescatarian',
      type7: 'Iba pa',
    },
    UnitDisplay: {
      descriptionTitle: 'Gusto mong unit',
      description: 'Piliin kung paano ipinapakita ng Tavo ang mga sukat sa mga recipe.',
      type1: 'Orihinal',
      type2: 'Metric',
      type3: 'US',
      subtitle1: 'gaya ng nasa recipe',
      subtitle2: 'g, mL, kg',
      subtitle3: 'tasa, oz, lb',
    },
    Currency: {
      descriptionTitle: 'Currency para sa gastos sa recipe',
      description:
        'Piliin kung paano ipinapakita ng Tavo ang mga tantiya ng gastos sa recipe at ang natitipid.',
      countries: {
        US: 'Estados Unidos',
        CA: 'Canada',
        EU: 'Euro',
        GB: 'United Kingdom',
        SE: 'Sweden',
        NO: 'Norway',
        DK: 'Denmark',
        PL: 'Poland',
        RO: 'Romania',
        AU: 'Australia',
        MX: 'Mexico',
        BR: 'Brazil',
        CO: 'Colombia',
        AR: 'Argentina',
        CL: 'Chile',
        PE: 'Peru',
        UY: 'Uruguay',
        BO: 'Bolivia',
        PY: 'Paraguay',
        VE: 'Venezuela',
        TR: 'Türkiye',
        IL: 'Israel',
        SA: 'Saudi Arabia',
        AE: 'United Arab Emirates',
        IN: 'India',
        JP: 'Japan',
        KR: 'Timog Korea',
        MY: 'Malaysia',
        ZA: 'South Africa',
        ID: 'Indonesia',
        VN: 'Vietnam',
        PH: 'Pilipinas',
        EG: 'Egypt',
        BD: 'Bangladesh',
        PK: 'Pakistan',
        NG: 'Nigeria',
        IR: 'Iran',
        RU: 'Russia',
        CN: 'China',
      },
    },
    Nutrition: {
      descriptionTitle: 'Calorie goal sa araw-araw',
      description:
        'Magtakda ng target na calorie sa araw-araw para maiakma ng Tavo ang nutrisyon sa iyo.',
      unit: 'kcal',
      description2: 'Karamihan ay nagtatakda ng 1800–2500 kcal depende sa layunin nila.',
      saveChanges: 'I-save ang mga pagbabago',
    },
  },
  InviteSuccessModal: {
    YouInvitedFolder: 'Inimbitahan mo si {{invitedNames}} sa shared folder mo',
    YouInvitedGroceryList: 'Inimbitahan mo si {{invitedNames}} sa listahan ng grocery mo',
    YouInvitedMealPlan: 'Inimbitahan mo si {{invitedNames}} sa meal plan mo',
    Continue: 'Magpatuloy',
    other: 'iba pa',
    others: 'iba pa',
  },
  PasswordlessAuth: {
    BottomSheet: {
      titleSignUp: 'Mag-sign up',
      titleLogin: 'Mag-log in',
      signInWithApple: 'Mag-sign in gamit ang Apple',
      signInWithGoogle: 'Mag-sign in gamit ang Google',
      continueWithEmail: 'Magpatuloy gamit ang Email',
      termsPrefix: 'Sa pagpapatuloy, sumasang-ayon ka sa mga patakaran ng Tavo:',
      termsOfConditions: 'Mga Tuntunin ng Paggamit',
      and: 'at',
      privacyPolicy: 'Patakaran sa Privacy',
    },
    EmailInput: {
      titleSignUp: 'Mag-sign Up',
      titleSignIn: 'Mag-sign In',
      emailLabel: 'Email',
      emailPlaceholder: 'Email',
      continueButton: 'Magpatuloy',
      errorInvalidEmail: 'Maglagay ng valid na email address',
      errorGeneric: 'Nagkaproblema. Subukan ulit.',
    },
    VerifyCode: {
      title: 'Kumpirmahin ang email mo',
      subtitleNewAccount: 'Ilagay ang 6-digit na code na kakapadala lang namin sa {{email}}',
      subtitleExistingAccount: 'Ilagay ang 6-digit na code na kakapadala lang namin sa {{email}}',
      resend: 'Ipadala ulit',
      resending: 'Ipinapadala ulit...',
      verifying: 'Bine-verify...',
      signInWithPassword: 'Mag-sign in gamit ang password',
      errorNoToken: 'Na-verify pero hindi naka-log in. Subukan ulit.',
      errorAuthFailed: 'Hindi napatunayan ang pagkakakilanlan mo. Subukan ulit.',
      errorGeneric: 'Nagkaproblema. Subukan ulit.',
      errorResendFailed: 'Hindi naipadala ulit ang code. Subukan ulit.',
    },
    FormRules: {
      Email: {
        Required: 'Ilagay ang email address mo',
        Error: 'Maglagay ng valid na email address',
      },
    },
  },
  Announcements: {
    Results_one: '{{count}} resulta',
    Results_other: '{{count}} na resulta',
    RecipeSaved: 'Na-save ang recipe: {{name}}',
    ImportFailed: 'Hindi nagtagumpay ang pag-import',
    TimeIsUp: 'Hakbang {{number}}: tapos na ang oras',
    Moved: 'Ika-{{place}} sa {{count}}',
    Deleted: 'Nabura: {{name}}',
    ListLeft: 'Umalis sa listahan: {{name}}',
  },
  Sorting: {
    Move: 'Ilipat ang {{name}}',
    Up: 'Ilipat pataas',
    Down: 'Ilipat pababa',
  },
  ImagePicker: {
    AddPhoto: 'Magdagdag ng Photo',
    ChangePhoto: 'Palitan ang Photo',
  },
  FriendInvite: {
    error: 'Hindi natanggap ang friend invite',
    notFoundError: 'Hindi valid o hindi na available ang imbitasyong ito.',
    expiredError: 'Nag-expire na ang imbitasyong ito.',
    alreadyProcessedError: 'Nagamit na ang imbitasyong ito.',
    selfInviteError: 'Hindi mo puwedeng tanggapin ang sarili mong imbitasyon.',
  },
  RecipeIngredientScanLoadingScreen: {
    ProgressBar: {
      Processing: 'Pinoproseso ang request...',
      Scanning: 'Ini-scan ang mga sangkap...',
      Finishing: 'Patapos na...',
    },
    BottomContainer: {
      Title: 'Ayaw maghintay?',
      Subtitle: 'Magse-save ang Tavo sa background',
    },
  },
  TotalSavings: {
    DeletedSubtitle: 'Na-delete na ang mas murang mga recipe sa likod ng kabuuang ito',
    Title: 'Kabuuang natipid',
    HeaderTitle: 'Detalye ng natipid',
    TotalSavingsLabel: 'Kabuuang natipid',
    EmptyTitle: 'Wala pang natitipid',
    EmptySubtitle: 'Babaan ang gastos ng isang recipe para magsimulang makatipid',
  },
  ReduceRecipeCost: {
    Title: 'Babaan ang gastos sa recipe',
    CardTitle: 'Gastos sa recipe',
    EstimatedCostLabel: 'Tinatayang gastos',
    ReducedCostLabel: 'Nabawasang gastos',
    TotalEstimatedCostLabel: 'Kabuuang tinatayang gastos',
    IngredientsLabel: 'Mga sangkap',
    CostPerServingLabel: 'Gastos bawat serving',
    CostBreakdownHeader: 'Detalye ng gastos',
    SavingsBreakdownHeader: 'Detalye ng natipid',
    FindWaysToSave: 'Humanap ng paraan para makatipid',
    NothingToSave: 'Wala kaming nahanap na mas murang sangkap para sa recipe na ito.',
    SaveOnRecipe: 'Makatipid sa recipe na ito',
    TotalSavedLabel: 'Kabuuang natipid mo',
    PerServingLabel: 'Bawat serving',
    SaveBadgePrefix: 'Tipid ',
    AlreadyBudgetFriendlyHeader: 'Swak na sa budget',
    SlideToSave: 'I-slide para i-save',
    SlideToSavePartial_one: 'I-slide para i-save ({{count}})',
    SlideToSavePartial_other: 'I-slide para i-save ({{count}})',
    Loading: {
      Analyzing: 'Sinusuri ang mga sangkap mo…',
      FindingSavings: 'Humahanap ng paraan para makatipid sa recipe na ito…',
      Reducing: 'Binababaan ang gastos ng recipe para sa iyo…',
      BottomTitle: 'Hinahanap ang pinakamalaking matitipid mo',
      BottomSubtitle: 'Karaniwang ilang segundo lang ito',
    },
    LoadingAnimationLabel: 'Kinakalkula...',
  },
  WhatIsNewEducation: {
    HomeButton: 'Ano ang bago',
    Header: {
      Title: 'Ipinakikilala ang\nMga Tavo Profile',
      Subtitle: 'May tahanan na sa wakas ang pagkakakilanlan mo sa pagluluto.',
    },
    Features: {
      Feature_1_Your_Plates: {
        Title: 'Mga plato mo',
        Subtitle: 'Bawat pagkaing niluto o kinain mo, nakunan.',
      },
      Feature_2_Taste_Profile: {
        Title: 'Mga Taste Profile',
        Subtitle: 'Binuo mula sa bawat recipe na na-save mo, at higit pa.',
      },
      Feature_3_Favorites: {
        Title: 'Mga paborito',
        Subtitle:
          'I-pin ang apat na pinakamaganda mong plato. Gawing sa iyo talaga ang profile mo.',
      },
      Feature_4_Social_Tab: {
        Title: 'Tab na Mga kaibigan',
        Subtitle: 'Tingnan ang mga niluluto ng mga kaibigan mo kamakailan',
      },
    },
    Footer: {
      Title: 'Handa na ang profile mo',
      Button: 'Tara na',
    },
    Badge: {
      SummerRelease: 'Release Ngayong Tag-init',
    },
  },
  Friends: {
    FollowingTab: 'Fina-follow',
    FollowersTab: 'Mga follower',
    EmptyFollowingTitle: 'Wala kang fina-follow',
    EmptyFollowersTitle: 'Wala pang follower',
    EmptyFollowersSubtitle: 'Kapag may nag-follow sa iyo, lalabas sila rito.',
    FindFriendsCta: 'Maghanap ng mga kaibigan',
    RemoveFollowerTitle: 'Alisin si {{username}} bilang follower?',
    RemoveFollowerPrimary: 'Alisin ang follower',
    RemoveFollowerSecondary: 'Kanselahin',
    UnfollowAction: 'I-unfollow',
    RemoveFriendAction: 'Alisin ang kaibigan',
    UnfollowTitle: 'I-unfollow si {{username}}?',
    RemoveFriendTitle: 'Alisin si {{username}} bilang kaibigan?',
    SearchPlaceholder: 'Hanapin ang username',
    SuggestedTab: 'Iminumungkahi',
    ContactsTab: 'Mga contact',
    SuggestedEmpty: 'Walang iminumungkahing user ngayon.',
    ContactsV2Placeholder: 'Wala pang tugmang contact. Imbitahan ang mga contact mo sa Tavo.',
    InviteButton: 'Imbitahan ang mga kaibigang wala pa sa Tavo',
    InviteRowButton: 'Imbitahan',
  },
  AllPlates: {
    Empty: 'Wala pang plato',
  },
};
