/*
 * Holds the Malay interface texts as one nested constant, grouped by screen or feature, with no
 * logic of its own. The loader table imports this module on demand under the code `ms` and returns
 * the constant by its export name, so renaming either the file or the export must be matched
 * there. A text is reached by its key path, and the `TextCatalogue` annotation has the compiler
 * check the object against the shared catalogue type. Values may hold named slots in double
 * braces, which stay unfilled here and need a value at display time.
 */
import type { TextCatalogue } from './catalogue';

/**
 * Translate only the values: keys, including oddly spelled ones such as `textroations`, and slot
 * names such as `{{count}}` must stay as they are. With count 5, `Minute_other` reads "5 minit
 * yang lalu"; the `_one` and `_other` forms are alike because Malay nouns do not change with
 * number, yet both keys are kept. Some values are sentence pieces whose outer spaces matter, such
 * as ' juga akan ' and 'Jimat '; trimming them would run words together. In the language list,
 * `name` is the Malay name and `subtitle` the language's own.
 */
export const msTranslation: TextCatalogue = {
  Common: {
    RelativeTime: {
      JustNow: 'baru sahaja',
      Minute_one: '{{count}} minit yang lalu',
      Minute_other: '{{count}} minit yang lalu',
      Hour_one: '{{count}} jam yang lalu',
      Hour_other: '{{count}} jam yang lalu',
      Day_one: '{{count}} hari yang lalu',
      Day_other: '{{count}} hari yang lalu',
      Month_one: '{{count}} bulan yang lalu',
      Month_other: '{{count}} bulan yang lalu',
      Year_one: '{{count}} tahun yang lalu',
      Year_other: '{{count}} tahun yang lalu',
    },
    Duration: {
      Minutes_one: '{{count}} min',
      Minutes_other: '{{count}} min',
      Hours_one: '{{count}} jam',
      Hours_other: '{{count}} jam',
      HoursAndMinutes: '{{time}} jam',
      None: '- min',
    },
    Quoted: "'{{name}}'",
    Labelled: '{{label}}:',
    Owner: 'Pemilik',
    Unknown: 'Tidak diketahui',
    UnknownCreator: 'Pencipta tidak diketahui',
    Controls: {
      Home: 'Laman utama',
      Social: 'Sosial',
      More: 'Lagi',
      Search: 'Cari',
      Translate: 'Terjemah',
      Play: 'Main',
      Pause: 'Jeda',
      Previous: 'Sebelumnya',
      Forward: 'Ke hadapan',
      Reload: 'Muat semula',
      Reset: 'Tetapkan semula',
      GridView: 'Paparan grid',
      Unread: 'Belum dibaca',
      Loading: 'Memuatkan',
      FollowName: 'Ikuti {{name}}',
      FollowingName: 'Mengikuti {{name}}',
      FriendsName: 'Rakan: {{name}}',
      InviteName: 'Jemput {{name}}',
      MoreName: 'Pilihan lain untuk {{name}}',
      SaveName: 'Simpan {{name}}',
      StepTimer: 'Pemasa untuk langkah {{number}}',
      MinuteMore: 'Tambah satu minit',
      MinuteLess: 'Kurangkan satu minit',
      VideoPosition: 'Kedudukan dalam video',
      ShowPassword: 'Tunjukkan kata laluan',
      HidePassword: 'Sembunyikan kata laluan',
    },
    System: {
      AllowNotifications: 'Benarkan Tavo menghantar pemberitahuan kepada anda?',
      Allow: 'Benarkan',
      DontAllow: 'Jangan benarkan',
      BrowserSettings: 'Kebenaran halaman ini ditetapkan dalam tetapan pelayar anda.',
      PhoneSettings:
        'Pada telefon, tetapan sistem Tavo dibuka di sini. Dalam pelayar, konsol yang menentukan pemberitahuan.',
    },
  },
  Home: {
    Recipes: {
      title: 'Resipi',
      CreateRecipe: {
        NextRecipe: 'Simpan resipi anda yang seterusnya!',
        FirstRecipe: 'Cuba import pintar kami!',
      },
      Empty: 'Simpan resipi pertama anda',
    },
    Folders: {
      title: 'Folder',
      CreateFolder: {
        NextFolder: 'Folder seterusnya!',
        FirstFolder: 'Cipta folder pertama anda!',
      },
    },
    FirstRecipeSaved: {
      Title1: 'Pertama',
      Title2: 'Resipi disimpan!',
      Subtitle: 'Kongsikannya dengan seseorang yang pasti menyukainya.',
      ShareCta: 'Kongsikan resipi ini',
      MaybeLater: 'Mungkin nanti',
    },
    TasteProfileCelebration: {
      Title: 'Profil citarasa anda ada di sini!',
      Subtitle: 'Lebih banyak anda simpan, lebih baik Tavo mengenali citarasa anda',
      ShareCta: 'Kongsikan profil rasa anda',
      DismissCta: 'Saya simpan untuk diri sendiri',
    },
    ClipboardRecipeUrl: {
      Title: 'Simpan resipi anda',
      Subtitle: 'URL laman web dikesan dalam papan keratan anda.',
      Paste: 'Tampal',
    },
  },
  SearchPlaceholder: {
    title: 'Cari resipi yang disimpan...',
    cancel: 'Batal',
  },
  Settings: {
    title: 'Tetapan',
    ProfileCard: {
      title: 'Profil',
      Stats: {
        Recipes: 'Resipi',
        Plates: 'Pinggan',
        Reviews: 'Ulasan',
        Folders: 'Folder',
      },
      ViewProfile: 'Lihat profil',
      TasteProfile: {
        Unlock: 'Buka profil citarasa anda',
        Count: '{{count}} daripada {{total}}',
        ShowMore: 'Tunjukkan lagi',
        AccuracySubtitle: 'Semakin tepat apabila anda menyimpan lebih banyak resipi',
      },
      Banner: {
        AddBannerPhoto: 'Tambah foto sepanduk',
        ReplaceBannerPhoto: 'Gantikan foto sepanduk',
        RecropBannerPhoto: 'Edit foto sepanduk',
        SaveBanner: 'Simpan sepanduk',
        DeleteBanner: 'Padam sepanduk',
        SaveError: 'Tidak dapat menyimpan sepanduk anda. Sila cuba lagi.',
        CropError: 'Tidak dapat menyediakan pangkasan sepanduk anda. Sila cuba lagi.',
        RecropLoadFailedTitle: 'Tidak dapat memuatkan foto',
        RecropLoadFailedMessage: 'Sila cuba lagi atau gantikan foto sepanduk anda.',
        PhotoAccessTitle: 'Akses foto diperlukan',
        PhotoAccessMessage:
          'Sila benarkan akses pustaka foto dalam Tetapan untuk memilih imej sepanduk.',
        PhotoSelectionFailedTitle: 'Pemilihan foto gagal',
        PhotoSelectionFailedMessage: 'Sila cuba pilih foto anda sekali lagi.',
        DeleteFailedTitle: 'Pemadaman gagal',
        DeleteFailedMessage: 'Tidak dapat mengalih keluar sepanduk anda. Sila cuba lagi.',
        DimensionsLoadError: 'Tidak dapat memuatkan foto ini. Sila pilih imej lain.',
        Saving: 'Menyimpan...',
        Deleting: 'Memadam...',
      },
      ProfileTabs: {
        PlatesTab: {
          OwnPlates: 'Pinggan Anda',
          OtherPlates: 'Pinggan',
          EmptyOwnTitle: 'Hidangan yang patut dikenang',
          EmptyOwnSubtitle: 'Semua kenangan makanan anda di satu tempat',
          AddFirstPlate: 'Tambah pinggan pertama anda',
          AddPlate: 'Tambah pinggan',
          EmptyOtherTitle: 'Belum ada pinggan',
          EmptyOtherSubtitle:
            'Hidangan yang dibuatnya akan muncul di sini setelah dia mula berkongsi',
          SeeAllPlates: 'Lihat semua pinggan',
          ViewRecipe: 'Lihat resipi',
          NewFeatureEducation: {
            Title: 'Memperkenalkan Pinggan Anda',
            Subtitle:
              'Tambah foto hidangan yang anda masak atau makan. Cari semuanya pada profil anda.',
            CtaButton: 'Cuba sekarang',
          },
        },
        ReviewsTab: {
          Title: 'Ulasan',
        },
        RecipesTab: 'Resipi',
        RecipesTabContent: {
          FriendsOnlyTitle: 'Resipi untuk rakan sahaja',
          FriendsOnlySubtitle: 'Jadilah rakan untuk melihat koleksinya',
          ViewProfileEmptyTitle: 'Belum ada resipi disimpan',
          ViewProfileEmptySubtitle: 'Apabila dia menyimpan resipi, anda akan melihatnya di sini',
        },
      },
    },
    Account: {
      title: 'Akaun',
      PersonalInfo: {
        title: 'Maklumat Peribadi',
        YourName: 'Nama anda',
        YourUsername: 'Nama pengguna anda',
        YourBio: 'Bio',
        YourEmail: 'E-mel anda',
        BioLabel: 'Bio',
        BioPlaceholder: 'Tulis biodata ringkas…',
        BioSheetTitle: 'Edit biodata',
        BioDone: 'Selesai',
        BioClear: 'Kosongkan',
        BioCounter: '{{current}}/{{max}}',
        ResetPassword: 'Tetapkan semula kata laluan anda',
        Hello: 'Helo',
        Chef: 'Cef',
        DialogueModal: {
          title: 'Semak peti masuk anda',
          body: 'Kami telah menghantar e-mel kepada anda. Ikut arahan untuk menetapkan semula kata laluan anda.',
          primaryButtonText: 'OK',
        },
        BioProfanityError:
          'Biodata anda mengandungi bahasa yang tidak sesuai. Sila betulkan sebelum menyimpan.',
        PhotoUploadError: {
          title: 'Muat naik foto gagal',
          message: 'Sila cuba pilih foto anda sekali lagi.',
        },
      },
      Notifications: {
        title: 'Pemberitahuan',
      },
      Privacy: {
        title: 'Privasi',
        privateAccount: 'Akaun peribadi',
        statusPublic: 'Umum',
        statusPrivate: 'Peribadi',
        description:
          'Apabila akaun anda umum, profil, pinggan dan ulasan anda boleh dilihat oleh sesiapa sahaja di Tavo. Apabila akaun anda peribadi, hanya pengikut yang turut anda ikuti boleh melihat pinggan dan ulasan anda. Sesetengah maklumat pada profil anda, seperti gambar profil dan nama pengguna, boleh dilihat oleh semua orang di Tavo.',
        errorTitle: 'Kemas kini privasi gagal',
        loadError: 'Kami tidak dapat memuatkan tetapan privasi anda. Sila cuba lagi.',
        saveError: 'Kami tidak dapat mengemas kini tetapan privasi anda. Sila cuba lagi.',
      },
      AdminImpersonation: {
        title: 'Log Masuk sebagai Pengguna',
      },
      YourReviews: {
        title: 'Ulasan Anda',
      },
      YourFriends: {
        title: 'Rakan Anda',
        NoUsersFound: 'Tiada pengguna ditemui',
        ShareInviteMessageIOS: 'Sertai saya di Tavo!',
        ShareInviteMessageWithUsername: 'Sertai saya (@{{username}}) di Tavo!',
      },
      YourPreferences: {
        title: 'Pilihan Anda',
        Item1: {
          title: 'Diet',
          headerTitle: 'Diet Anda',
        },
        Item2: {
          title: 'Paparan Unit',
          headerTitle: 'Pilihan Unit',
        },
        Item4: {
          title: 'Mata Wang Pilihan',
          headerTitle: 'Mata Wang Pilihan',
        },
        Item3: {
          title: 'Pemakanan',
        },
      },
    },
    Support: {
      title: 'Sokongan',
      ContactUs: {
        title: 'Hubungi Kami',
        ShareYourThoughts: 'Kami ingin mendengar pendapat anda',
        ChatWithSupport: 'Berbual dengan sokongan',
        ChatError: {
          title: 'Tidak dapat membuka perbualan',
          message: 'Sila cuba lagi atau hubungi kami melalui e-mel di bawah.',
        },
      },
      AboutUs: {
        title: 'Tentang Kami',
        Text: 'Terima kasih kerana menggunakan Tavo! Kami pasukan kecil yang cuba membantu pengguna dalam kehidupan seharian. Sokongan anda amat bermakna bagi kami, dan kami sangat bersyukur anda bersama kami dalam perjalanan ini. Selamat memasak!',
        Version: 'Versi: {{version}}',
      },
      TavoEducation: {
        title: 'Bermula dengan Tavo',
      },
      WhatIsNew: {
        title: 'Apa yang baharu',
      },
      LanguageSelect: {
        title: 'Bahasa',
        languages: {
          'en-GB': {
            name: 'Inggeris, UK',
            subtitle: 'English, UK',
          },
          en: {
            name: 'Bahasa Inggeris',
            subtitle: 'English, US',
          },
          he: {
            name: 'Ibrani',
            subtitle: 'עברית',
          },
          es: {
            name: 'Bahasa Sepanyol',
            subtitle: 'Español',
          },
          ko: {
            name: 'Bahasa Korea',
            subtitle: '한국어',
          },
          ja: {
            name: 'Bahasa Jepun',
            subtitle: '日本語',
          },
          fa: {
            name: 'Parsi',
            subtitle: 'فارسی',
          },
          ch: {
            name: 'Cina',
            subtitle: '中文',
          },
          ru: {
            name: 'Rusia',
            subtitle: 'Русский',
          },
          ar: {
            name: 'Bahasa Arab',
            subtitle: 'العربية',
          },
          de: {
            name: 'Jerman',
            subtitle: 'Deutsch',
          },
          nl: {
            name: 'Belanda',
            subtitle: 'Nederlands',
          },
          pt: {
            name: 'Portugis',
            subtitle: 'Português',
          },
          tr: {
            name: 'Turki',
            subtitle: 'Türkçe',
          },
          fr: {
            name: 'Perancis',
            subtitle: 'Français',
          },
          it: {
            name: 'Itali',
            subtitle: 'Italiano',
          },
          hi: {
            name: 'Hindi',
            subtitle: 'हिन्दी',
          },
          fil: {
            name: 'Bahasa Filipina',
            subtitle: 'Filipino',
          },
          da: {
            name: 'Bahasa Denmark',
            subtitle: 'Dansk',
          },
          id: {
            name: 'Bahasa Indonesia',
            subtitle: 'Indonesia',
          },
          ms: {
            name: 'Bahasa Melayu',
            subtitle: 'Melayu',
          },
          no: {
            name: 'Bahasa Norway',
            subtitle: 'Norsk',
          },
          pl: {
            name: 'Poland',
            subtitle: 'Polski',
          },
          ro: {
            name: 'Bahasa Romania',
            subtitle: 'Română',
          },
          sv: {
            name: 'Sweden',
            subtitle: 'Svenska',
          },
        },
      },
      Support: {
        title: 'Sokongan',
        DeleteAccount: {
          title: 'Padam Akaun Anda',
          Text: 'Sebelum kami memadam data anda, kami cuma perlukan anda menjawab satu soalan.',
          ContinueButton: 'Teruskan',
          Options: {
            DeletePermanently: {
              title: 'Padam semuanya secara kekal',
            },
          },
        },
        DeleteAccountConfirmation: {
          title: 'Apakah yang membuat anda memadam akaun hari ini?',
          subtitle: 'Sila jawab satu soalan ringkas sebelum anda pergi',
          messagePlaceholder: 'Tulis mesej anda',
          characterCount: '{{count}}/500 aksara',
          submitButton: 'Hantar dan Padam Akaun',
          modalTitle: 'Padam akaun',
          modalDeleteButton: 'Saya faham, padam',
          modalCancelButton: 'Batal',
          modalSubtitle: 'Akaun anda dan semua datanya akan dipadam buat selama-lamanya.',
        },
      },
    },
    Legal: {
      title: 'Perundangan',
      TermsOfService: {
        title: 'Terma Perkhidmatan',
      },
      PrivacyPolicy: {
        title: 'Dasar Privasi',
      },
      CreatorContract: {
        title: 'Kontrak Pencipta',
      },
    },
    SavingsCard: {
      AccumulatedSubtitle: 'dijimatkan',
      SeeAllSavingsCta: 'Lihat semua penjimatan',
    },
    Logout: {
      title: 'Log keluar',
      unsent: 'Perubahan yang belum dihantar akan hilang.',
      primaryButtonText: 'Ya, saya mahu log keluar',
      secondaryButtonText: 'Batal',
    },
  },
  GroceryHeader: {
    title: 'Senarai Barangan Runcit',
    Edit: {
      title: 'Sunting',
    },
    Done: {
      title: 'Selesai',
    },
    InfoMenu: {
      MarkAllAsCompleted: {
        title: 'Tandakan semua sebagai selesai',
      },
      CopyToClipboard: {
        title: 'Salin ke papan keratan',
      },
      Delete: {
        title: 'Padam senarai',
      },
      Leave: {
        title: 'Tinggalkan senarai',
      },
    },
    ClearAll: {
      title: 'Kosongkan semua',
    },
  },
  AddRecipeToGroceryList: {
    SearchPlaceholder: {
      title: 'Cari resipi anda...',
    },
    emptyState: {
      title: 'Tiada resipi ditemui untuk ditambah ke senarai barangan runcit anda.',
    },
    AddButton: 'Tambah',
    NotAdded: 'Belum ada dalam senarai dan masih dipilih:',
  },
  GroceryRecipeList: {
    AddRecipe: {
      addToList: 'Tambah resipi ke senarai ini',
    },
    title: 'Resipi',
  },
  GroceryListScreen: {
    Loading: {
      title: 'Memproses bahan baharu...',
    },
    DialogueModal: {
      titleAdmin: 'Padam senarai barangan runcit?',
      titleCollaborator: 'Tinggalkan senarai barangan runcit?',
      bodyAdmin: 'Adakah anda pasti mahu memadam "{{name}}"?',
      bodyCollaborator: 'Adakah anda pasti mahu meninggalkan "{{name}}"?',
      titleItems: 'Padam semua item?',
      titleRecipeItems: "Padam item daripada '{{name}}'?",
      bodyItems: 'Item akan dipadam untuk semua orang dalam senarai ini.',
      primaryButtonAdmin: 'Ya, padam',
      primaryButtonCollaborator: 'Ya, tinggalkan',
      secondaryButton: 'Batal',
    },
    GroceryAddItemCard: {
      title: 'Tambah item seterusnya',
      subtitle: 'Tambah bahan seterusnya',
    },
    RenameList: {
      title: 'Namakan semula senarai',
      listName: 'Nama senarai',
    },
    ShareCard: {
      title: 'Kongsi senarai dengan rakan',
      subtitle: 'Tambah seseorang supaya anda berdua boleh mengemas kini senarai.',
      shareCtaTitle: 'Kongsi senarai',
    },
    ShareModal: {
      title: 'Pastikan seisi rumah seiring.',
      subtitle:
        'Senarai barangan runcit anda dikemas kini serta-merta supaya semua orang tahu apa yang perlu dibeli.',
      buttonText: 'Jemput Rakan Membeli-belah',
    },
    GroceryCompleteCard: {
      title: 'Item selesai',
      clear: 'Kosongkan',
    },
    GroceryListSort: {
      title: 'Isih mengikut',
      options: {
        ByAisle: 'Mengikut Lorong',
        ByRecipe: 'Mengikut Resipi',
      },
    },
    SwitchList: {
      title: 'Tukar senarai',
      buttonText: 'Cipta senarai baharu',
    },
    CreateNewList: {
      title: 'Cipta senarai baharu',
      listName: 'Nama senarai',
    },
    ShareList: {
      title2: 'Kongsi & bekerjasama',
      CopyLink: 'Salin pautan',
      SendInvitationViaSms: 'Hantar jemputan melalui SMS',
      Rename: 'Namakan semula',
      ManageAccess: 'Urus akses',
      InviteFriend: 'Jemput rakan',
      shareMessage: 'Sertai senarai saya "{{listName}}" di Tavo! {{link}}',
    },
    SelectList: {
      title: 'Pilih senarai destinasi import',
    },
    InviteToList: {
      Invite: 'Jemput',
      EmptyFriends:
        'Untuk bekerjasama dalam senarai barangan runcit, anda mesti berkawan dengan pengguna tersebut. Tambah rakan dengan saling mengikuti',
      AllFriendsAdded: 'Semua rakan anda sudah bekerjasama dalam senarai ini.',
      ErrorTitle: 'Ralat menjemput rakan',
      ErrorBody: 'Sila cuba lagi nanti.',
    },
    youHaveBeenInvitedTo: {
      title: 'Anda dijemput menyertai',
      buttonText: 'Terima',
      invitedBy: 'Dijemput oleh {{inviterName}}',
      autoFriendNote: 'Menerima jemputan juga akan menjadikan anda berdua rakan',
    },
    invitationError: {
      title: 'Ralat Jemputan',
      notFound: 'Jemputan ini tidak sah atau tidak lagi tersedia.',
      expired: 'Jemputan ini telah tamat tempoh.',
      alreadyProcessed: 'Jemputan ini telah pun digunakan.',
      selfInvite: 'Awak tidak boleh menerima jemputan awak sendiri.',
      resourceMissing: 'Senarai barangan runcit ini tidak lagi wujud.',
      generic: 'Gagal memuatkan maklumat jemputan.',
    },
    dismiss: 'Ketepikan',
    manageListAccess: {
      title: 'Urus akses senarai',
      people_one: '{{count}} orang',
      people_other: '{{count}} orang',
      removeCollaborator: {
        title: 'Alih keluar kolaborator?',
        body: ' akan kehilangan akses kepada senarai ini',
        primaryButtonText: 'Alih keluar',
        secondaryButtonText: 'Batal',
      },
    },
    shareList: {
      emptyList: 'Senarai ini kosong',
      linkCopied: 'Pautan Disalin!',
      smsError: 'SMS Gagal',
      contentCopied: 'Kandungan senarai disalin ke papan keratan',
      allItemsCompleted: 'Semua item berjaya diselesaikan',
      completeError: 'Gagal menyelesaikan item. Sila cuba lagi.',
      copyError: 'Pautan tidak dapat disalin',
      generateLinkError: 'Gagal menjana pautan jemputan',
    },
    processingInvitation: 'Memproses Jemputan',
    pleaseWait: 'Sila tunggu sementara kami mengesahkan jemputan anda...',
    invitationAccepted: 'Jemputan Diterima!',
    alreadyCollaborator: 'Anda sudah menjadi kolaborator!',
    openGroceryList: 'Buka Senarai Barangan Runcit',
    ingredientToast: {
      processing: 'pemprosesan',
      added: 'ditambah',
      processingIngredients: 'Memproses bahan',
      addedIngredients: 'Bahan ditambah',
    },
    DiscardInputModal: {
      Title: 'Berhenti menambah item?',
      Body: 'Teks yang anda taip akan hilang.',
      PrimaryButtonText: 'Ya, berhenti',
      SecondaryButtonText: 'Terus menyunting',
    },
    Aisles: {
      Produce: 'Sayur dan buah',
      Meat: 'Daging',
      Seafood: 'Makanan laut',
      Dairy: 'Tenusu',
      Bakery: 'Roti',
      PastaRiceAndGrains: 'Pasta, beras dan bijirin',
      Baking: 'Bahan bakeri',
      CannedGoods: 'Makanan dalam tin',
      OilsAndCondiments: 'Minyak dan sos',
      Spices: 'Rempah',
      NutsAndSeeds: 'Kacang dan biji',
      Chilled: 'Makanan sejuk',
      Frozen: 'Sejuk beku',
      Snacks: 'Snek',
      Drinks: 'Minuman',
      Household: 'Isi rumah',
      PersonalCare: 'Penjagaan diri',
      Baby: 'Bayi',
      Pets: 'Haiwan peliharaan',
      Other: 'Lain-lain',
      Others: 'Tanpa resipi',
    },
  },
  DeliverGroceries: {
    title: 'Penghantaran barangan runcit',
    footer: 'Hanya menunjukkan kedai yang kini tersedia untuk anda.',
    notAvailable: 'Penghantaran barangan runcit belum tersedia di kawasan anda.',
    loading: 'Memuatkan kedai yang tersedia...',
    error: 'Tidak dapat memuatkan kedai. Sila cuba lagi.',
  },
  MealPlanScreen: {
    SwitchPlan: {
      title: 'Tukar pelan',
      buttonText: 'Cipta pelan baharu',
    },
    CreateNewPlan: {
      title: 'Cipta pelan baharu',
      planName: 'Nama pelan',
    },
    SelectPlan: {
      title: 'Pilih pelan destinasi import',
    },
    InviteToList: {
      EmptyFriends:
        'Untuk bekerjasama dalam pelan makanan, anda mesti berkawan dengan pengguna tersebut. Tambah rakan dengan saling mengikuti',
      AllFriendsAdded: 'Semua rakan anda sudah bekerjasama dalam pelan ini.',
    },
  },
  Actions: {
    Title: 'Tambah resipi menggunakan',
    PromoCard: {
      Title: 'Import resipi daripada media sosial',
    },
    Image: {
      title: 'Imej',
    },
    Create: 'Cipta',
    Save: 'Simpan',
    Clear: 'Kosongkan',
    characters: 'aksara',
    Manual: {
      title: 'Manual',
    },
    Links: {
      title: 'Pautan (URL)',
      bottomSheet: {
        title: 'Import resipi',
        subtitle: 'Tampal URL resipi',
        importButton: 'Import',
        pasteButton: 'Tampal pautan',
      },
      loadingState: {
        Collectingingredients: 'Mengumpul bahan',
        Identifyingdirections: 'Mengenal pasti langkah',
        Importing: 'Mengimport',
        Justasec: 'Sekejap ya...',
        Finalizing: 'Menyelesaikan',
      },
    },
    Browser: {
      title: 'Pelayar',
    },
    Scan: {
      title: 'Imbas',
    },
    Text: {
      title: 'Teks',
    },
    Folder: {
      title: 'Folder',
      createFolder: {
        title: 'Cipta folder',
        name: 'Nama',
        create: 'Cipta',
        clear: 'Kosongkan',
      },
    },
  },
  SaveYourProgress: {
    Title: 'Simpan kemajuan anda',
    SettingUpAccount: 'Menyediakan akaun anda...',
  },
  AppOnboarding: {
    ButtonSignUp: 'Mulakan',
    Login: 'Log masuk',
    Title: 'Semua resipi anda di satu tempat',
    TitleVariantB: 'Simpan apa-apa resipi. Di mana jua anda menemuinya. Dengan dua ketikan.',
    Pages: {
      LanguageSelect: {
        Title: 'Pilih bahasa anda',
      },
      GoBackToAuth: {
        Title: 'Mula semula dari awal?',
        Body: 'Kemajuan anda tidak akan disimpan. Anda perlu log masuk atau mendaftar semula untuk meneruskan.',
        ButtonGoBack: 'Ya, saya mahu mula semula',
        ButtonContinue: 'Mari teruskan',
      },
      Testimonial: {
        Title: 'Dicipta untuk membantu',
        TitleHighlight: 'tukang masak di rumah di mana-mana',
        Subtitle: 'lebih teratur serta menjimatkan masa & wang ketika memasak',
        TestimonialOne: {
          Title: 'Setiap hantaran tersimpan di satu tempat',
          Review:
            'Ratusan hantaran tersimpan yang tidak dapat anda cari lagi? Kongsikannya ke Tavo dan semuanya benar-benar tersusun.',
          UserName: 'Untuk penyimpan video',
        },
        TestimonialTwo: {
          Title: 'Tiada lagi tangkapan skrin resipi',
          Review:
            'Telefon yang penuh dengan tangkapan skrin bukan buku masakan. Imbas sekali dan masaklah dengan Tavo',
          UserName: 'Untuk penangkap skrin',
        },
      },
      TimeCookPerWeek: {
        ButtonNext: 'Teruskan',
      },
      WhereDoYouSaveRecipes: {
        Title: 'Dari manakah anda mendapatkan resipi sekarang?',
        Subtitle: 'Pilih satu',
        ButtonNext: 'Teruskan',
        Options: {
          Instagram: 'Instagram',
          Tiktok: 'TikTok',
          Google: 'Google',
          Other: 'Lain-lain',
        },
      },
      ImportRecipesGuideIntro: {
        Title: 'Hebat!',
        Subtitle:
          'Tavo menyokong import resipi daripada kebanyakan laman seperti {{option}} dan banyak lagi!',
        ButtonNext: 'Tunjukkan caranya',
      },
      HowOldAreYou: {
        Title: 'Berapakah umur anda?',
        Subtitle: 'Ini membantu kami memahami siapa yang menggunakan Tavo',
        ButtonNext: 'Teruskan',
        ErrorSave: 'Sesuatu tidak kena. Sila cuba lagi.',
        Options: {
          TwentyFourOrLess: '24 dan ke bawah',
          TwentyFiveToThirtyFour: '25-34',
          ThirtyFiveToFortyFour: '35-44',
          FortyFiveToFiftyFour: '45-54',
          FiftyFiveOrMore: '55+',
        },
      },
      WhatIsYourGoal: {
        Title: 'Apakah matlamat anda?',
        Subtitle: 'Ini membantu kami menyesuaikan Tavo anda dengan lebih baik.',
        ButtonNext: 'Teruskan',
        ButtonSelectAll: 'Pilih semua',
        Options: {
          TrackRecipes: 'Jejaki resipi anda di satu tempat',
          DiscoverRecipes: 'Temui resipi baharu',
          CreateSharedGroceryLists: 'Cipta senarai barangan runcit bersama ',
          CreateSharedMealPlans: 'Cipta pelan makanan bersama',
          SaveTimeAndMoney: 'Jimat masa & wang',
        },
      },
      ThankYouForTrustingUs: {
        ButtonNext: 'Teruskan',
      },
      ImportRecipesFromAnywhere: {
        Title: 'Import resipi daripada {{option}}',
        Subtitle: 'Contoh {{option}}',
        ButtonTryNow: 'Cuba sekarang',
      },
      HowToImportRecipes: {
        Title: 'Contoh {{option}}',
        ButtonNext: 'Seterusnya!',
        TapHint: 'Ketik butang itu',
        Instagram: {
          Step1: 'Ketik butang "Kongsi"',
          Step2: 'Ketik "Kongsi ke..."',
          Step3: 'Ketik butang "Tavo"',
          Step4: 'Disimpan ke Tavo anda!',
          Step5: 'Resipi diimport!',
        },
        Tiktok: {
          Step1: 'Cari resipi untuk disimpan',
          Step2: 'Ketik butang "Lagi"',
          Step3: 'Ketik butang "Tavo"',
          Step4: 'Disimpan ke Tavo anda!',
          Step5: 'Resipi diimport!',
        },
        Google: {
          Step1: 'Semudah itu,',
          Step2: 'Disimpan ke Tavo anda!',
        },
      },
      WhoDoYouShareRecipesWith: {
        Title: 'Dengan siapakah anda berkongsi resipi?',
        ButtonNext: 'Teruskan',
        Options: {
          PartnerOrSpouse: 'Pasangan / suami / isteri',
          Friends: 'Rakan',
          MyKids: 'Anak-anak saya',
          Siblings: 'Adik-beradik',
          Other: 'Lain-lain',
        },
      },
      RecipesAreMeantToBeShared: {
        Title: 'Resipi memang untuk dikongsi',
        Subtitle:
          'Makanan lebih sedap bersama orang tersayang. Mula berkongsi dengan Tavo sekarang',
        SubtitleVariantB:
          'Kotak resipi anda menceritakan banyak tentang anda. Kongsikannya dengan rakan yang memasak.',
        ButtonShowMeHow: 'Tunjukkan caranya',
      },
      HowToShareFolders: {
        Title: 'Bekerjasama dalam folder dengan rakan',
        ButtonNext: 'Seterusnya',
      },
      HowToCreateGroceryLists: {
        Title: 'Cipta senarai barangan runcit dengan seisi rumah',
        ButtonNext: 'Seterusnya',
      },
      HowToSeeFriendsRecipes: {
        Title: 'Lihat resipi rakan anda',
        ButtonNext: 'Bagusnya!',
      },
      YouAreInGoodCompany: {
        Title: 'Anda tidak keseorangan',
        Subtitle: 'Tavo dicipta untuk membantu anda menjimatkan masa & wang di dapur',
        ButtonNext: 'Jom mula',
      },
      TasteProfileTeaser: {
        Title: 'Lebih banyak anda simpan, lebih baik Tavo mengenali anda.',
        UserName: 'Profil Alex',
        Tavo: 'di Tavo',
        TasteUmami: 'Umami',
        TasteSweet: 'Manis',
        TasteAromatics: 'Aroma',
        TasteSpice: 'Pedas',
        TasteAcidity: 'Masam',
        TasteRichness: 'Kaya rasa',
        ButtonNext: 'Baiklah',
      },
      MoneySavingwithTavo: {
        Title: 'Jimat wang pada setiap resipi',
        Subtitle: 'Tavo mencadangkan pertukaran bijak untuk anda.',
        ButtonNext: 'Baiklah',
      },
      RateUs: {
        Title: 'Beri kami penilaian',
        Subtitle: 'Tavo dicipta untuk orang seperti anda',
        UsersCount: 'Komuniti Tavo',
        RatingOneReview:
          'Imbas, tampal atau kongsi, dan resipi itu sedia apabila anda mahu memasak.',
        RatingOneUserName: 'Untuk penangkap skrin',
        RatingTwoReview:
          'Resipi daripada Instagram & TikTok dahulu sering hilang. Di Tavo, semuanya mudah dicari semula.',
        RatingTwoUserName: 'Untuk penyimpan video',
      },
      NotificationsPermission: {
        Title: 'Jangan terlepas apa-apa',
        Subtitle1:
          'Benarkan pemberitahuan supaya anda dapat terus mengikuti perjalanan memasak rakan anda.',
        CardTimestamp: '10 min yang lalu',
        CardTitle: 'Pinggan yang lazat! 🍽️',
        CardSubtitle: 'Pinggan anda nampak hebat! Alex baru sahaja menyukainya.',
        Subtitle2:
          'Pastikan anda memilih "Benarkan" pada langkah seterusnya untuk menerima pemberitahuan daripada Tavo.',
        ButtonNext: 'Pilih kebenaran',
        TitleVariantB: 'Jangan terlepas apa-apa',
        Subtitle1VariantB:
          'Benarkan pemberitahuan supaya anda dapat terus mengikuti perjalanan memasak rakan anda.',
        Subtitle2VariantB:
          'Pastikan anda memilih "Benarkan" pada langkah seterusnya untuk menerima pemberitahuan daripada Tavo.',
        ButtonNextVariantB: 'Pilih kebenaran',
      },
      CreateUsername: {
        Title: 'Cipta nama pengguna anda',
        Subtitle:
          'Nama pengguna digunakan untuk menambah rakan anda bagi mencipta folder dan senarai barangan runcit bersama.',
        ButtonNext: 'Teruskan',
        UsernameAlreadyTaken: 'Nama pengguna ini tidak tersedia.',
        ErrorUnknown: 'Ralat berlaku, sila cuba lagi.',
        NameInputField: {
          Title: 'Nama pengguna anda',
          Placeholder: 'Nama pengguna anda',
        },
        FormRules: {
          Name: {
            Required: 'Sila masukkan nama pengguna anda',
            MinLength: 'Nama pengguna mesti melebihi 5 aksara',
            MaxLength: 'Nama pengguna mesti tidak melebihi 20 aksara',
            InvalidUsernameFormat:
              'Nama pengguna mesti mengandungi sekurang-kurangnya satu huruf, dan hanya boleh mengandungi huruf, nombor, - dan _',
          },
          PrivacyPolicy: {
            Required: 'Sila baca Dasar Privasi',
          },
          TermsOfUse: {
            Required: 'Sila baca Terma Penggunaan',
          },
        },
        NameLengthCounter: 'aksara',
      },
      ReferralCode: {
        Title: 'Masukkan kod rujukan (pilihan)',
        Subtitle: 'Anda boleh melangkau langkah ini',
        ButtonNext: 'Teruskan',
        ButtonSkip: 'Langkau',
        InputField: {
          Placeholder: 'Kod Rujukan',
          ButtonSubmit: 'Hantar',
        },
        Success: 'Kod Rujukan Digunakan!',
        ReferredBy: 'Dirujuk oleh {{username}}',
        CodeApplied: 'Kod rujukan anda telah digunakan',
        Error: {
          InvalidFormat: 'Format kod tidak sah',
          CodeNotFound: 'Kod tidak ditemui',
          InvalidCode: 'Kod rujukan tidak sah',
          AlreadyUsed: 'Anda telah pun menggunakan satu kod',
          SelfReferral: 'Tidak boleh menggunakan kod anda sendiri',
          Unknown: 'Ralat berlaku',
        },
      },
    },
  },
  WelcomeBack: {
    title: 'Selamat kembali!',
    subtitle: 'Log masuk semula sebagai',
    continueButton: 'Teruskan',
    continueWithGoogle: 'Teruskan dengan Google',
    emailOneTimeCode: 'Hantar kod 6 digit melalui e-mel',
    differentAccount: 'Gunakan akaun lain',
  },
  WelcomeToTavo: {
    Title: 'Selamat datang ke Tavo',
    AddShortcut: 'Tambah Pintasan Tavo',
    ShareToTavo: 'Cara Berkongsi ke Tavo',
    ImportRecipesFrom: 'Import resipi daripada:',
    Instagram: 'Instagram',
    TikTok: 'TikTok',
    Facebook: 'Facebook',
    Browser: 'Pelayar',
  },
  FTUWelcomeBanner: {
    Title: 'Simpan resipi anda yang seterusnya!',
    ActiveTitle: 'Teruskan momentum itu!',
    Item_1_Title: 'Simpan satu resipi',
    Item_1_ActiveTitle: 'Simpan 5 resipi',
    Item_1_ActiveSubtitle: 'Buka profil citarasa anda',
    Item_2_Title: 'Ikuti seorang rakan',
    Item_2_Subtitle: 'Lihat apa yang dimasaknya',
  },
  YourKitchen: {
    Sort: {
      Recent: 'Terkini',
    },
    FolderList: {
      CreateFolder: {
        title: 'Cipta folder baharu',
      },
      CreateNextFolder: {
        title: 'Cipta folder seterusnya',
      },
      subtitle: 'Kekal teratur',
    },
    RecipeList: {
      CreateRecipe: {
        title: 'Cipta resipi baharu',
      },
    },
  },
  FolderPresenter: {
    AccessLost: 'Anda tidak lagi mempunyai akses',
    FriendAccess: {
      title: 'Folder ini peribadi',
      subtitle:
        'Minta rakan anda menambah anda sebagai kolaborator pada folder ini untuk melihat kandungannya.',
    },
    CollaboratorsCount: {
      oneOther: '+ 1 lagi',
      manyOthers: '+ {{count}} lagi',
    },
    Recipes: {
      title_one: '{{count}} resipi',
      title_other: '{{count}} resipi',
      NoRecipes: 'Folder ini tiada resipi',
    },
    ActionButtons: {
      AddRecipes: 'Tambah resipi',
      Share: 'Kongsi',
    },
    ShareCard: {
      title: 'Kongsi folder dengan rakan',
      subtitle: 'Tambah seseorang supaya anda berdua boleh mengemas kini folder.',
      shareCtaTitle: 'Kongsi folder',
    },
    ShareModal: {
      title: 'Tentukan makan malam bersama-sama.',
      subtitle:
        'Kongsi folder ini supaya resipi serta-merta sampai kepada pasangan atau rakan serumah anda.',
      buttonText: 'Hantar Pautan melalui SMS',
    },
    FolderInfo: {
      Edit: 'Sunting',
      Add: 'Tambah ke folder ini',
      Delete: 'Padam folder',
      ManageCollaborators: 'Urus Kolaborator',
      Viewer: 'Pelihat',
      Admin: 'Pentadbir',
      Editor: 'Penyunting',
      LeaveThisFolder: 'Tinggalkan folder ini',
      Remove: 'Alih keluar daripada folder',
    },
    DeleteFolder: {
      title: 'Padam folder ini?',
      primaryButtonText: 'Ya, saya mahu memadam',
      secondaryButtonText: 'Batal',
    },
    InviteToList: {
      EmptyFriends:
        'Untuk bekerjasama dalam folder, anda mesti berkawan dengan pengguna tersebut. Tambah rakan dengan saling mengikuti.',
      AllFriendsAdded: 'Semua rakan anda sudah bekerjasama dalam folder ini.',
    },
    AddRecipesToFolderItems: {
      title: 'Simpan resipi pertama anda untuk ditambah ke folder ini',
      noMoreRecipesToAdd: 'Semua resipi anda telah ditambah, simpan resipi seterusnya',
      primaryText: 'Simpan resipi pertama anda!',
      secondaryText: 'Simpan resipi anda yang seterusnya!',
      SearchPlaceholder: 'Cari resipi...',
      YourRecipes: 'Resipi anda',
      RecentSearches: 'Carian terkini',
    },
    AddRecipeToFolder: {
      title: 'Tambah Resipi ke Folder',
      SearchPlaceholder: 'Cari resipi anda...',
      LookingForMatches: 'Mencari padanan...',
      NoResultsFound: 'Tiada hasil ditemui',
      AddFailed: 'Tidak dapat ditambah',
    },
    ShareLink: {
      message: 'Sertai folder saya "{{folderName}}" di Tavo!',
    },
    ShareInvite: {
      title: 'Anda dijemput ke sebuah folder',
      alreadyCollaborator: 'Anda sudah menjadi kolaborator!',
      invitedBy: 'Dijemput oleh {{inviterName}}',
      autoFriendNote: 'Menerima jemputan juga akan menjadikan anda berdua rakan',
      acceptButton: 'Terima & Sertai Folder',
      openFolder: 'Buka Folder',
      errorTitle: 'Ralat Jemputan',
      dismiss: 'Ketepikan',
      processing: 'Memproses Jemputan...',
      pleaseWait: 'Sila tunggu sementara kami memproses jemputan anda',
      success: 'Anda kini mempunyai akses kepada folder ini!',
      error: 'Gagal menerima jemputan folder',
      notFoundError: 'Jemputan ini tidak sah atau tidak lagi tersedia.',
      expiredError: 'Jemputan ini telah tamat tempoh.',
      alreadyProcessedError: 'Jemputan ini telah pun digunakan.',
      selfInviteError: 'Awak tidak boleh menerima jemputan awak sendiri.',
      resourceMissingError: 'Folder ini tidak lagi wujud.',
      timeoutError:
        'Jemputan mengambil masa terlalu lama untuk diproses. Sila semak sambungan anda dan cuba lagi.',
    },
  },
  EditFolder: {
    leftText: 'Batal',
    text: 'Edit Folder',
    Save: 'Simpan',
    FolderName: 'Nama folder',
    FolderDescription: 'Tambah penerangan pada folder anda',
    RemoveRecipe: 'Alih keluar {{name}}',
  },
  HomeSearch: {
    SearchFilters: {
      Folders: 'Folder',
      Recipes: 'Resipi',
    },
    SearchResults: {
      Unavailable: 'Carian tidak tersedia',
    },
    ClearSearch: 'Kosongkan carian',
    EmptyView: {
      RecipesSearch: 'Tiada resipi yang sepadan dengan carian anda.',
      FoldersSearch: 'Tiada folder yang sepadan dengan carian anda.',
      Folders:
        'Anda belum mempunyai folder. Ketik butang tambah di laman utama untuk menambah folder.',
      Recipes:
        'Anda belum mempunyai resipi. Ketik butang tambah di laman utama untuk menambah resipi.',
    },
  },
  BrowserViewer: {
    notRecipe: 'Buka Resipi untuk Diimport',
    recipe: 'Simpan resipi ini di Tavo',
    validating: 'Menyemak resipi...',
  },
  ImportNote: {
    title: 'Import Resipi Menggunakan Teks',
    placeholder: 'Tampal atau taip resipi yang ingin anda import',
    import: 'Import',
    paste: 'Tampal',
    done: 'Selesai',
    dialogueModal: {
      title: 'Kembali?',
      body: 'Keluar tanpa mengimport',
      primaryButtonText: 'Ya, kembali',
      secondaryButtonText: 'Batal',
    },
    maxCharacters: 'Bilangan aksara maksimum yang dibenarkan ialah {{count}}',
    validation: {
      emptyText: {
        title: 'Sila masukkan resipi',
        message: 'Anda perlu memasukkan teks sebelum mengimport.',
        buttonText: 'OK',
      },
      textTooLong: {
        title: 'Resipi terlalu panjang',
        message:
          'Sila pastikan resipi anda tidak melebihi {{maxCharacters}} aksara. Panjang semasa: {{currentLength}}',
        buttonText: 'OK',
      },
    },
  },
  RecipeProcessing: {
    processing: 'Memproses...',
    queued: 'Seterusnya...',
    deleteConfirmTitle: 'Padam resipi?',
    deleteConfirmBody: 'Pemprosesan resipi ini tersekat. Pemadaman tidak boleh dibuat asal.',
    deleteConfirmPrimary: 'Padam',
    deleteConfirmSecondary: 'Batal',
    deleteErrorTitle: 'Gagal memadam',
    deleteErrorBody: 'Sesuatu tidak kena semasa memadam resipi ini. Sila cuba lagi.',
    deleteErrorPrimary: 'OK',
    cancelConfirmTitle: 'Batalkan import?',
    cancelConfirmBody: 'Resipi ini akan dialih keluar daripada barisan import.',
    cancelConfirmPrimary: 'Batalkan Import',
    cancelConfirmSecondary: 'Kekalkan',
  },
  AskKiroCardContainer: {
    title: 'Pembantu resipi',
    ScaleAndConvert: {
      title: 'Tukar hidangan dan unit',
    },
    AddToGroceryList: {
      title: 'Tambah ke senarai barangan runcit',
    },
  },
  GlobalLoadingFull: {
    title: 'Sedang log masuk',
  },
  GlobalErrorModalText: {
    GeneralError: {
      title: 'Ralat berlaku',
      primaryButtonText: 'OK',
      body: 'Sila cuba lagi nanti.',
    },
    FolderNotFound: {
      title: 'Folder tidak ditemui',
      body: 'Folder yang anda cari tidak wujud.',
    },
    FolderDeleted: {
      title: 'Folder dipadam',
      body: 'Folder ini telah dipadam oleh pemiliknya.',
    },
    FolderLoadTimeout: {
      title: 'Tidak dapat memuatkan folder',
      body: 'Folder mengambil masa terlalu lama untuk dimuatkan. Sila semak sambungan anda dan cuba lagi.',
    },
    BrowserError: {
      title: 'Ralat Pelayar',
      bodyWithDescription: 'Pelayar mengalami ralat teknikal: {{error}}',
      loadFailed: 'Halaman gagal dimuatkan',
      serverError: 'Ralat pelayan ({{status}})',
    },
    BrowserContentBlocked: {
      title: 'Kandungan Disekat',
      body: 'Laman web atau carian ini telah disekat kerana mungkin mengandungi kandungan yang tidak sesuai.',
      bodyInappropriateTerms:
        'Carian atau URL anda mengandungi perkataan yang tidak dibenarkan dalam mod pelayaran selamat.',
      bodyAppStoreViolation:
        'Laman web ini telah disekat kerana mungkin mengandungi kandungan yang melanggar garis panduan App Store.',
    },
    BrowserInvalidUrl: {
      title: 'URL Tidak Sah',
      body: 'Sila masukkan alamat laman web yang sah.',
    },
    BrowserPageLoadError: {
      refused:
        'Laman web ini hanya boleh dibuka dalam tab pelayar yang tersendiri. Resipinya masih boleh diimport melalui pautannya.',
      title: 'Ralat Pelayar',
      body: 'Halaman gagal dimuatkan. Sila cuba lagi.',
    },
  },
  ErrorMessages: {
    RecipeImport: {
      title: 'Ralat mengimport resipi',
      failedToProcess: 'Gagal memproses resipi',
      unusablePhotos:
        'Sehingga {{most}} foto boleh diimport serentak, dalam fail JPG, PNG, HEIC atau WebP yang tidak melebihi {{megabytes}} MB.',
      networkError:
        'Ralat rangkaian atau sambungan. Sila semak sambungan internet anda dan cuba lagi.',
      MultipleImages: {
        title: 'Berbilang Imej Dikesan',
        message:
          'Adakah imej ini daripada resipi berlainan, atau beberapa halaman resipi yang sama?',
        differentRecipes: 'Resipi Berlainan',
        sameRecipe: 'Resipi Sama',
      },
    },
    Buttons: {
      tryAgain: 'Cuba Lagi',
      cancel: 'Batal',
      ok: 'OK',
    },
    General: {
      title: 'Kami mohon maaf :(',
      body: 'Ada sesuatu yang tidak kena. Jangan risau, pasukan kami sedang menanganinya!',
    },
  },
  CreateRecipe: {
    title: 'Cipta Resipi',
    header: {
      Next: 'Seterusnya',
    },
    RecipeNameCard: {
      TitleExpanded: 'Nama Resipi?',
      TitleCollapsed: 'Nama',
      About: 'Perihal',
    },
    SaveToFolder: {
      title: 'Simpan ke folder',
      save: 'Simpan',
      newFolder: 'Folder Baharu',
    },
  },
  UseRecipeFieldInfo: {
    EditRecipeName: {
      NamePlaceholder: 'Tulis nama resipi anda',
      AboutPlaceholder: 'Tulis penerangan',
      Rules: {
        Required: 'Nama diperlukan',
      },
    },
  },
  RecipeMediaCard: {
    title: 'Foto',
  },
  RecipeNotesCard: {
    title: 'Nota',
    placeholder: '+ Tambah nota',
  },
  RecipeDirectionsCard: {
    title: 'Cara membuat',
    addStep: '+ Tambah langkah seterusnya di sini',
    step: 'Langkah',
    sectionPlaceholder: 'Cara membuat (Bahagian)',
    directionPlaceholder: '+ Tambah langkah...',
    sectionDialogueModal: {
      title: 'Padam Bahagian?',
      body: 'Semua langkah dalam bahagian ini juga akan dipadam.',
      primaryButtonText: 'Ya, padam bahagian',
      secondaryButtonText: 'Batal',
    },
    directionDialogueModal: {
      title: 'Padam langkah ini?',
      primaryButtonText: 'Ya, padam langkah',
      body: 'Langkah ini akan dipadam.',
    },
  },
  RecipeIngredientsCard: {
    title: 'Bahan-bahan',
    sectionPlaceholder: 'Bahan-bahan (Bahagian)',
    ingredientPlaceholder: '+ Tambah bahan...',
    ingredientCount_one: '{{count}} bahan',
    ingredientCount_other: '{{count}} bahan',
    rules: {
      Required: 'Sekurang-kurangnya satu bahan diperlukan',
    },
    dialogueModal: {
      title: 'Padam Bahagian?',
      body: 'Semua bahan dalam bahagian ini juga akan dipadam.',
      primaryButtonText: 'Ya, padam bahagian',
      secondaryButtonText: 'Batal',
    },
  },
  Editor: {
    Edit: 'Sunting {{name}}',
    Delete: 'Padam {{name}}',
    Photo: 'Foto {{number}}',
    PhotoOf: 'Foto {{number}}, {{name}}',
    Play: 'Mainkan video',
    Fewer: 'Kurang',
    More: 'Lagi',
    SaveFailed: 'Resipi gagal disimpan. Sila cuba lagi.',
    PhotosFailed:
      'Satu atau lebih foto gagal dimuat naik. Sila semak sambungan anda dan cuba lagi.',
  },
  RecipeDetailsCard: {
    title: 'Butiran',
    Servings: 'Hidangan',
    Prep: 'Penyediaan',
    Cook: 'Memasak',
  },
  EditNote: {
    footer: {
      DialogueModal: {
        title: 'Padam Nota?',
        primaryButtonText: 'Ya, padam',
        secondaryButtonText: 'Batal',
      },
    },
  },
  RecipeDescriptionInputPresenter: {
    DialogueModal: {
      title: 'Kembali?',
      body: 'Keluar tanpa menyimpan penerangan',
      primaryButtonText: 'Ya, kembali',
      secondaryButtonText: 'Batal',
    },
  },
  ScanScreen: {
    Header: 'Import dengan imej',
    title1: 'Mulakan dengan foto',
    subtitle1: 'Ambil sehingga 3 gambar untuk meminta Tavo mengimport resipi',
    title2: 'Gambar sempurna',
    subtitle2: 'Cuba gunakan foto yang menunjukkan bahan dan cara membuat untuk mengimport resipi.',
    takePhotos: 'Ambil foto (sehingga 3)',
    PermissionRequired: 'Kebenaran Diperlukan',
    PleaseAllowAccess: 'Sila benarkan akses kepada pustaka foto anda untuk memilih imej.',
    OpenSettings: 'Buka Tetapan',
    Cancel: 'Batal',
  },
  ScanImageUpload: {
    Header: 'Muat naik imej',
    title1: 'Pilih Foto dalam pustaka anda',
    subtitle1: 'Pilih sehingga 3 gambar untuk meminta Tavo mengimport resipi',
    title2: 'Gambar sempurna',
    subtitle2: 'Cuba gunakan foto yang menunjukkan bahan dan cara membuat untuk mengimport resipi.',
    title3: 'Terang dan Jelas',
    subtitle3:
      'Pastikan imej anda diambil dengan cahaya yang baik dan sekata supaya butirannya mudah dilihat.',
    subtitle4: 'Jangan tunjukkan mesej ini lagi',
    selectFromGallery: 'Pilih daripada Galeri (sehingga 3)',
  },
  ScanPending: {
    textroations: {
      ScanningRecipe: 'Mengimbas Resipi',
      FindingAttributes: 'Mencari Ciri-ciri',
      FormattingRecipe: 'Memformat Resipi',
      GeneratingDirections: 'Menjana Langkah',
      FindingNotes: 'Mencari Nota',
      Gatheringnecessaryequipment: 'Mengumpul peralatan yang diperlukan',
      Finalizing: 'Menyelesaikan',
    },
  },
  RecipeInfo: {
    Share: 'Kongsi',
    Recipe: 'Resipi •',
    DeleteRecipe: 'Padam Resipi',
    RemoveRecipeFromFolder: 'Alih Keluar Resipi daripada Folder ini',
    DialogueModal: {
      title: 'Alih keluar resipi daripada',
      remove: 'mengalih keluar',
      delete: 'memadam',
      body1: ' juga akan ',
      body2: ' bagi semua orang yang berkongsi folder ini dengan anda.',
      primaryButtonText: 'Ya, saya mahu',
      secondaryButtonText: 'Batal',
      removed: 'dialih keluar',
      deleted: 'dipadam',
      titleRemove: "Alih keluar resipi daripada '{{name}}'?",
      titleDelete: "Padam '{{name}}'?",
    },
  },
  RecipeActionsMenu: {
    Deleting: 'Memadam resipi...',
    AddToFolder: 'Tambah ke folder',
    Edit: 'Sunting',
    Share: 'Kongsi',
    DeleteRecipe: 'Padam Resipi',
    DialogueModal: {
      title: "Padam '{{recipeName}}'?",
      body1: "'{{recipeName}}' akan dipadam secara kekal. Tindakan ini tidak boleh dibuat asal.",
      primaryButtonText: 'Ya, saya mahu memadam',
      secondaryButtonText: 'Batal',
    },
  },
  FolderActionsMenu: {
    Title: 'Tindakan Folder',
    ViewersCannotInvite: 'Pelihat tidak boleh menjemput',
    Deleting: 'Memadam folder...',
    Share: 'Kongsi',
    Edit: 'Sunting',
    DeleteFolder: 'Padam Folder',
    DeleteFolderModal: {
      title: 'Padam folder ini?',
      body: 'akan dipadam secara kekal. Tindakan ini tidak boleh dibuat asal.',
      primaryButtonText: 'Ya, padam',
      secondaryButtonText: 'Batal',
    },
  },
  CreatorActionsMenu: {
    Title: 'Tindakan Pencipta',
    ViewProfile: 'Lihat Profil',
    Share: 'Kongsi',
  },
  FolderListItem: {
    Recipes_one: 'resipi disimpan',
    Recipes_other: 'resipi disimpan',
    NoRecipes: 'Tiada resipi disimpan',
  },
  GeneralErrorModal: {
    title: 'Ralat',
    body: 'Sila cuba lagi nanti',
    primaryButtonText: 'OK',
  },
  AuthScreens: {
    OrSocial: 'atau',
    InputFields: {
      Email: 'E-mel',
      Password: 'Kata laluan',
    },
    SignUp: {
      Title: 'Cipta Akaun',
      SocialButtons: {
        Google: 'Teruskan dengan Google',
        Apple: 'Teruskan dengan Apple',
      },
      SignUpButton: 'Daftar',
      PasswordRequirements:
        'Kata laluan anda mesti mengandungi sekurang-kurangnya 8 aksara. Kami mengesyorkan agar memasukkan sekurang-kurangnya 1 aksara khas.',
      FormRules: {
        Email: {
          Required: 'E-mel diperlukan',
          Error: 'Sila masukkan alamat e-mel yang sah.',
        },
        Password: {
          Required: 'Kata laluan diperlukan',
          Error: 'Kata laluan mesti sekurang-kurangnya 8 aksara.',
        },
      },
      SignUpError: {
        Unknown: 'Sesuatu tidak kena, sila cuba lagi nanti',
        AccountAlreadyExistsError: 'E-mel ini sudah disambungkan kepada satu akaun.',
      },
    },
    Login: {
      Title: 'Log masuk',
      ForgotPasswordButton: 'Lupa kata laluan?',
      LogInButton: 'Log masuk',
      SocialButtons: {
        Google: 'Teruskan dengan Google',
        Apple: 'Teruskan dengan Apple',
      },
      FormRules: {
        Email: {
          Required: 'E-mel diperlukan',
          Error: 'Sila masukkan alamat e-mel yang sah.',
        },
        Password: {
          Required: 'Kata laluan diperlukan',
          Error: 'Kata laluan diperlukan',
        },
      },
      LoginError: {
        UserNotFound: 'E-mel atau kata laluan tidak sah',
        Unknown: 'Sesuatu tidak kena, sila cuba lagi nanti',
      },
    },
    ForgotPassword: {
      FormRules: {
        Email: {
          Required: 'E-mel diperlukan',
          Error: 'Sila masukkan alamat e-mel yang sah.',
        },
      },
      Description:
        'Masukkan alamat e-mel yang anda gunakan untuk log masuk dan kami akan menghantar e-mel untuk menetapkan semula kata laluan anda.',
      SendLinkButton: 'Hantar pautan',
      Title: 'Lupa Kata Laluan',
      DialogueModal: {
        Title: 'Semak peti masuk anda',
        Body: 'Jika ada akaun dengan alamat e-mel ini, kami telah menghantar e-mel untuk menetapkan semula kata laluannya. Sila semak peti masuk anda.',
        PrimaryButtonText: 'OK',
      },
      Error: {
        Unknown: 'Sesuatu tidak kena, sila cuba lagi nanti',
      },
    },
  },
  GlobalErrorModal: {
    ShareLinkError: {
      title: 'Ralat Berkongsi Pautan',
      body: 'Kami memohon maaf atas kesulitan ini, sila cuba lagi nanti',
      primaryButtonText: 'OK, faham!',
    },
    RecipeProcessingError: {
      title: 'Ralat Memproses Resipi',
      body: 'Kami memohon maaf atas kesulitan ini, jangan risau, kami akan uruskan dan anda akan dimaklumkan sebaik sahaja resipi anda selesai diproses',
      primaryButtonText: 'OK, faham!',
    },
    BrowserError: {
      title: 'Ralat Memproses Resipi melalui Pelayar',
      body: 'Kami memohon maaf atas kesulitan ini, jangan risau, kami akan uruskan dan anda akan dimaklumkan sebaik sahaja resipi anda selesai diproses',
      primaryButtonText: 'OK, faham!',
    },
    RecipeScanningError: {
      title: 'Ralat Mengimbas Resipi',
      body: 'Kami memohon maaf atas kesulitan ini, jangan risau, kami akan uruskan dan anda akan dimaklumkan sebaik sahaja resipi anda selesai diimbas',
      primaryButtonText: 'OK, faham!',
    },
    GenericError: {
      title: 'Sesuatu tidak kena',
      body: 'Sila cuba lagi.',
    },
  },
  RecipePreviewScreen: {
    MenuOptions: {
      SaveToKitchen: 'Simpan Resipi ini',
      EditRecipe: 'Edit Resipi',
      DeleteRecipe: 'Padam Resipi',
      AddToFolder: 'Tambah ke Folder',
      ExportAsPDF: 'Eksport sebagai PDF',
      ReportAnIssue: 'Laporkan Masalah',
    },
    Timer: {
      Prep: 'Penyediaan',
      Cook: 'Memasak',
      AlreadyRunning: 'Pemasa sudah berjalan',
      Replace: 'Gantikan',
    },
    LeaveCooking: {
      title: 'Tinggalkan resipi ini?',
      body: 'Pemasa dan tanda semaknya akan hilang.',
    },
    ActionButtons: {
      Servings_one: '{{count}} hidangan',
      Servings_other: '{{count}} hidangan',
      Share: 'Kongsi',
    },
    Translation: {
      Translating: 'Menterjemah resipi...',
      ErrorTitle: 'Terjemahan Gagal',
      ErrorMessage: 'Tidak dapat menterjemah resipi. Sila cuba lagi.',
    },
    MultiTabButton: {
      Ingredients: 'Bahan-bahan',
      Directions: 'Cara membuat',
    },
    NotesCard: {
      title: 'Nota',
    },
    NutritionFactsCard: {
      title: 'Pemakanan • Satu Hidangan',
      calories: 'Kalori',
      dailyValue: 'Nilai Harian',
      protein: 'Protein',
      carbs: 'Karbo',
      fat: 'Lemak',
      perServing: 'Setiap Hidangan',
      dayCal: 'Diet {{calorieGoal}} kcal/hari',
      Macronutrients: {
        title: 'Makronutrien',
        Carbohydrates: 'Karbohidrat',
        Protein: 'Protein',
        Fiber: 'Serat',
        'Saturated Fat': 'Lemak Tepu',
        'Trans Fat': 'Lemak Trans',
        Fat: 'Lemak',
        Sugar: 'Gula',
        Cholesterol: 'Kolesterol',
        Sodium: 'Natrium',
      },
      Vitamins_and_Minerals: {
        title: 'Vitamin & Mineral',
        Minerals: {
          Calcium: 'Kalsium',
          Iron: 'Zat besi',
          Phosphorus: 'Fosforus',
          Potassium: 'Kalium',
          Zinc: 'Zink',
          Copper: 'Kuprum',
          Manganese: 'Mangan',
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
          Folate: 'Folat',
        },
      },
      Other_Nutrients: {
        title: 'Nutrien Lain',
      },
    },
    DialogueModal: {
      title: 'Padam Resipi?',
      body: 'Semua orang yang telah menyimpannya juga akan kehilangan resipi ini.',
      primaryButtonText: 'Ya, padam resipi',
      secondaryButtonText: 'Batal',
    },
    PlatesEducation: {
      NewFeatureBadge: 'Ciri baharu',
      Title: 'Tunjukkan hasil masakan anda',
      Subtitle: 'Tambah foto anda sendiri pada resipi yang telah anda buat',
      CtaUpload: 'Muat naik pinggan pertama anda',
    },
    ReduceRecipeCostEducation: {
      Title: 'Kurangkan kos resipi',
      Subtitle: 'Dapatkan versi lebih murah bagi mana-mana resipi.',
      CtaTryItNow: 'Cuba sekarang',
    },
    LoadingNutrition: 'Memuatkan pemakanan...',
    ErrorModals: {
      RecipeNotFound: {
        Title: 'Resipi tidak ditemui',
        Message: 'Kami tidak dapat menemui resipi ini.',
      },
    },
    ForkedRecipe: {
      Title: 'Disunting oleh anda',
    },
  },
  RecipePreviewScreenAddRecipeToGroceryList: {
    HeaderTitle: 'Tambah resipi ke senarai barangan runcit',
    Subtitle: 'Tambah ke Barangan Runcit',
    AddButton_one: 'Tambah {{count}} item',
    AddButton_other: 'Tambah {{count}} item',
    DialogueModal: {
      Title: 'Resipi Sudah Ditambah',
      Body: '{{recipeName}} sudah ada dalam senarai barangan runcit ini. Adakah anda mahu menggantikan bahan yang sedia ada?',
      PrimaryButtonText: 'Gantikan',
      SecondaryButtonText: 'Batal',
    },
  },
  RecipePreview: {
    Ingredients: 'Bahan-bahan',
    Directions: 'Cara membuat',
    Notes: 'Nota',
    NoIngredients: 'Tiada bahan ditemui dalam hantaran ini',
    NoIngredientsSubtext: 'Pencipta tidak menyertakan bahan bertulis',
    NoDirections: 'Tiada cara membuat ditemui dalam hantaran ini',
    NoDirectionsSubtext: 'Pencipta tidak menyertakan cara membuat bertulis',
    NoIngredientsYet: 'Belum ada bahan',
    NoDirectionsYet: 'Belum ada cara membuat',
    DmcaUnavailable: 'Resipi tidak tersedia',
    DmcaUnavailableSubtext: 'Pencipta telah mengalihnya keluar.',
    ReportMissingInfo: 'Laporkan Maklumat yang Tiada',
    ImportOutcome: {
      SeeWhyLink: 'Mengapa ini berlaku',
      EducationCta: 'Lihat cara berkongsi dengan betul',
      Platform: {
        Instagram: 'Instagram',
        TikTok: 'TikTok',
        YouTube: 'YouTube',
        Pinterest: 'Pinterest',
        Facebook: 'Facebook',
        Web: 'laman web',
        Photo: 'foto',
        Text: 'teks',
        Source: 'sumber',
      },
      AccessBlocked: {
        GeneralTitle: 'Kami tidak dapat mengakses hantaran {{platform}} ini',
        GeneralSubtext:
          'Hantaran ini peribadi atau memerlukan log masuk. Tavo hanya boleh mengimport kandungan umum yang dibenarkan oleh {{platform}} untuk kami baca.',
        IngredientsTitle: 'Bahan tidak tersedia',
        IngredientsSubtext: 'Hantaran {{platform}} ini peribadi, terhad atau memerlukan log masuk.',
        DirectionsTitle: 'Cara membuat tidak tersedia',
        DirectionsSubtext: 'Hantaran {{platform}} ini peribadi, terhad atau memerlukan log masuk.',
      },
      ContentGone: {
        GeneralTitle: 'Hantaran {{platform}} ini tidak lagi tersedia',
        GeneralSubtext:
          'Hantaran ini mungkin telah dipadam, dialih keluar atau dijadikan peribadi oleh pencipta.',
        IngredientsTitle: 'Bahan tidak tersedia',
        IngredientsSubtext: 'Hantaran asal {{platform}} tidak lagi boleh diakses.',
        DirectionsTitle: 'Cara membuat tidak tersedia',
        DirectionsSubtext: 'Hantaran asal {{platform}} tidak lagi boleh diakses.',
      },
      UnsupportedFormat: {
        GeneralTitle: 'Format pautan ini tidak disokong',
        GeneralSubtext:
          'Gunakan URL hantaran kekal (bukan pautan kongsi sementara atau yang tamat tempoh).',
      },
      NotARecipePhoto: {
        GeneralTitle: 'Ini tidak kelihatan seperti imej resipi',
        GeneralSubtext:
          'Cuba foto atau tangkapan skrin yang jelas dengan bahan dan langkah yang kelihatan.',
        SectionTitle: 'Ini tidak kelihatan seperti imej resipi',
        SectionSubtext:
          'Cuba imej yang lebih jelas dengan teks bahan dan cara membuat yang lengkap.',
      },
      NotRecipeText: {
        GeneralTitle: 'Teks ini tidak kelihatan seperti resipi penuh',
        GeneralSubtext: 'Tampal bahan bersama sukatannya serta cara membuat langkah demi langkah.',
        SectionTitle: 'Teks ini tidak kelihatan seperti resipi penuh',
        SectionSubtext: 'Sertakan sukatan bahan dan langkah memasak yang jelas.',
      },
      LinkDidNotWork: {
        GeneralTitle: 'Kami tidak dapat membuka pautan {{platform}} ini',
        GeneralSubtext:
          'Kongsi semula daripada {{platform}} ke Tavo, atau salin semula URL penuh hantaran itu.',
      },
      TransientRetry: {
        GeneralTitle: 'Masalah sambungan dengan {{platform}}',
        GeneralSubtext: 'Biasanya sementara sahaja. Cuba lagi dalam beberapa minit.',
      },
      SomethingWentWrong: {
        GeneralTitle: 'Kami tidak dapat menyelesaikan import ini',
        GeneralSubtext:
          'Sila cuba lagi. Jika ia terus berlaku, laporkan dan kami akan menyiasatnya.',
      },
      NoRecipeDetected: {
        Social: {
          GeneralTitle: 'Kami tidak menemui resipi lengkap dalam hantaran {{platform}} ini',
          GeneralSubtext:
            'Kami menyemak kapsyen dan metadata yang ada, tetapi tidak menemui bahan dan langkah tersusun yang mencukupi.',
          IngredientsTitle: 'Tiada bahan ditemui dalam hantaran {{platform}} ini',
          IngredientsSubtext:
            'Resipi itu mungkin hanya muncul dalam video, komen atau pautan luar.',
          DirectionsTitle: 'Tiada cara membuat ditemui dalam hantaran {{platform}} ini',
          DirectionsSubtext:
            'Cara membuat mungkin hanya muncul dalam video, komen atau pautan luar.',
        },
        Blog: {
          GeneralTitle: 'Kami tidak menemui resipi pada halaman ini',
          GeneralSubtext: 'Halaman dimuatkan, tetapi tidak kelihatan seperti halaman resipi.',
          IngredientsTitle: 'Tiada bahan ditemui pada halaman ini',
          IngredientsSubtext:
            'Cuba URL terus resipi itu dan bukannya laman utama, kategori atau halaman hasil carian.',
          DirectionsTitle: 'Tiada cara membuat ditemui pada halaman ini',
          DirectionsSubtext:
            'Cuba URL terus resipi itu dan bukannya laman utama, kategori atau halaman hasil carian.',
        },
        Image: {
          GeneralTitle: 'Kami tidak dapat membaca resipi daripada imej ini',
          GeneralSubtext: 'Pastikan imej tajam dan seluruh teks resipi kelihatan.',
          IngredientsTitle: 'Tiada bahan ditemui dalam imej ini',
          IngredientsSubtext: 'Cuba imej yang lebih jelas dengan senarai bahan yang penuh.',
          DirectionsTitle: 'Tiada cara membuat ditemui dalam imej ini',
          DirectionsSubtext: 'Cuba imej yang lebih jelas dengan semua langkahnya.',
        },
        Note: {
          GeneralTitle: 'Kami tidak dapat mengesan resipi penuh dalam teks ini',
          GeneralSubtext:
            'Tambah sukatan bahan dan cara membuat langkah demi langkah untuk hasil terbaik.',
          IngredientsTitle: 'Tiada bahan ditemui dalam teks ini',
          IngredientsSubtext: 'Tambah nama bahan bersama sukatannya (contohnya: 1 cawan tepung).',
          DirectionsTitle: 'Tiada cara membuat ditemui dalam teks ini',
          DirectionsSubtext: 'Tambah arahan langkah demi langkah yang jelas.',
        },
      },
      SeeWhy: {
        Title: 'Butiran import',
        Headline: 'Apa yang berlaku di {{platform}}',
        ReasonsTitle: 'Mengapa ia mungkin tidak berjaya',
        NextStepsTitle: 'Cuba ini pula',
        AccessBlocked: {
          Bullet1: 'Hantaran ini peribadi, terhad atau memerlukan log masuk di {{platform}}.',
          Bullet2: 'Minta pautan hantaran umum atau URL resipi di web.',
          Bullet3: 'Atau tampal bahan dan langkah secara manual.',
        },
        ContentGone: {
          Bullet1:
            'Hantaran {{platform}} ini mungkin telah dialih keluar, dipadam atau dijadikan peribadi.',
          Bullet2: 'Buka pautan asal di {{platform}} untuk memastikan ia masih tersedia.',
        },
        UnsupportedFormat: {
          Bullet1: 'Jenis pautan ini tidak boleh diimport.',
          Bullet2: 'Kongsi URL hantaran, reel, video atau resipi yang kekal.',
        },
        NotARecipePhoto: {
          Bullet1: 'Kami tidak dapat mengesan teks resipi tersusun dalam imej ini.',
          Bullet2: 'Ambil semula foto supaya bahan dan langkah jelas dan kelihatan sepenuhnya.',
        },
        NoRecipeDetected: {
          Social: {
            Bullet1: 'Kami tidak menemui teks resipi yang mencukupi dalam hantaran ini.',
            Bullet2: 'Resipi penuh sering terdapat dalam komen, pautan bio atau laman web.',
            Bullet3: 'Cuba import pautan itu, atau tampal teks resipi.',
          },
          Blog: {
            Bullet1:
              'Pautan ini nampaknya bukan halaman resipi (laman utama, halaman kategori dll.).',
            Bullet2: 'Gunakan URL terus resipi yang mengandungi bahan dan arahan.',
          },
          Image: {
            Bullet1: 'Teks dalam imej tidak cukup jelas untuk mendapatkan resipi dengan tepat.',
            Bullet2:
              'Gunakan imej beresolusi lebih tinggi dengan teks bahan dan langkah yang penuh.',
          },
          Note: {
            Bullet1: 'Kami tidak menemui kedua-dua bahan dan cara membuat dalam teks ini.',
            Bullet2: 'Tampal resipi lengkap dengan sukatan dan langkah mengikut urutan.',
          },
        },
        NotRecipeText: {
          Bullet1: 'Kami mengesan teks, tetapi ia tidak disusun seperti resipi penuh.',
          Bullet2: 'Sertakan sukatan bahan dan langkah memasak, kemudian cuba lagi.',
        },
        LinkDidNotWork: {
          Bullet1: 'Pautan {{platform}} ini mungkin tidak lengkap atau telah tamat tempoh.',
          Bullet2: 'Buka hantaran di {{platform}} dan kongsi ke Tavo sekali lagi.',
        },
        TransientRetry: {
          Bullet1: '{{platform}} mungkin sedang mengehadkan bilangan permintaan.',
          Bullet2: 'Tunggu sebentar, kemudian cuba semula pautan yang sama.',
        },
        TryNext: {
          Instagram: {
            Bullet1: 'Kongsi URL hantaran umum (bukan kandungan peribadi).',
            Bullet2: 'Pastikan resipi ada dalam kapsyen atau komen teratas.',
            Bullet3: 'Jika resipi ada di pautan bio, import terus halaman web itu.',
          },
          TikTok: {
            Bullet1: 'Kongsi URL video TikTok yang umum.',
            Bullet2: 'Sertakan teks resipi dalam kapsyen atau komen.',
            Bullet3: 'Jika pencipta memautkan halaman resipi, import terus pautan itu.',
          },
          YouTube: {
            Bullet1: 'Kongsi URL video yang umum.',
            Bullet2: 'Gunakan video atau penerangan yang mengandungi bahan dan langkah bertulis.',
            Bullet3: 'Jika resipi ada di pautan penerangan, import halaman web itu.',
          },
          Pinterest: {
            Bullet1: 'Buka Pin dan kongsi URL terusnya.',
            Bullet2: 'Gunakan Pin yang mengandungi teks resipi atau pautan ke resipi.',
            Bullet3: 'Jika Pin memaut ke laman resipi, import terus halaman web itu.',
          },
          Facebook: {
            Bullet1: 'Kongsi pautan hantaran umum.',
            Bullet2: 'Gunakan hantaran dengan teks resipi dalam kapsyen atau komen.',
            Bullet3: 'Jika ada pautan resipi luar, import halaman itu.',
          },
          Web: {
            Bullet1: 'Gunakan URL tepat halaman resipi (bukan laman utama atau kategori).',
            Bullet2: 'Pastikan bahan dan cara membuat kelihatan pada halaman.',
            Bullet3: 'Elakkan halaman berbayar atau disekat jika boleh.',
          },
          Default: {
            Bullet1: 'Gunakan pautan terus ke sumber resipi yang umum.',
            Bullet2: 'Utamakan sumber dengan teks bahan dan cara membuat yang jelas.',
          },
        },
      },
    },
    NutritionPanel: {
      title: 'Pemakanan',
      calories: 'Kalori',
      dailyValue: 'Nilai Harian',
      protein: 'Protein',
      carbs: 'Karbo',
      fat: 'Lemak',
      perServing: 'Setiap Hidangan',
      dayCal: 'Diet {{calorieGoal}} kcal/hari',
    },
  },
  Reviews: {
    Title: 'Ulasan',
    AnonymousUser: 'Tanpa nama',
    YouBadge: 'Anda',
    ExampleBadge: 'Contoh',
    ReviewRecipe: 'Ulas resipi',
    AddFirst: 'Beri ulasan',
    StarsOf: '{{rating}} daripada 5 bintang',
    LikeOf: 'Suka ulasan {{name}}',
    MoreOf: 'Pilihan lain untuk ulasan {{name}}',
    PhotoOf: 'Foto dalam ulasan {{name}}',
    EditYourReview: 'Sunting ulasan anda',
    ShowMore: 'Tunjukkan lagi ulasan',
    LoadMoreError: 'Tidak dapat memuatkan lebih banyak ulasan. Ketik untuk cuba lagi.',
    RatingsLabel_one: '{{count}} penilaian',
    RatingsLabel_other: '{{count}} penilaian',
    ReviewsLabel_one: '{{count}} ulasan',
    ReviewsLabel_other: '{{count}} ulasan',
    DeleteError: 'Sesuatu tidak kena. Sila cuba lagi.',
    Cancel: 'Batal',
    Report: {
      Title: 'Laporkan ulasan ini?',
      Subtitle: 'Bantu kami memahami masalahnya',
      Confirm: 'Laporkan',
      DetailPlaceholder: 'Butiran tambahan (pilihan)',
      SuccessTitle: 'Laporan dihantar',
      SuccessBody: 'Terima kasih kerana melaporkannya. Pasukan kami akan menyemaknya.',
      Reasons: {
        inappropriate: 'Tidak sesuai',
        spam: 'Spam',
        off_topic: 'Terkeluar topik',
        harassment: 'Gangguan',
        misinformation: 'Maklumat palsu',
        other: 'Lain-lain',
      },
    },
    Actions: {
      Edit: 'Sunting',
      Delete: 'Padam',
      Report: 'Laporkan',
      SendFriendRequest: 'Hantar permintaan rakan',
    },
    RatingStep: {
      Title: 'Bagaimanakah resipi itu?',
      Subtitle: 'Kongsi pengalaman anda dengan komuniti',
    },
    PhotoStep: {
      RemovePhoto: 'Buang foto',
      Title: 'Tambah foto',
      Subtitle:
        'Tunjukkan kepada komuniti rupa hidangan anda. (Pilihan, tetapi kami mahu melihatnya!)',
      AddPhoto: 'Tambah foto',
      TakePhoto: 'Ambil foto',
      Preview: 'Pratonton',
    },
    TextStep: {
      Title: 'Tulis ulasan',
      Subtitle: 'Kongsi butiran yang berguna dengan komuniti',
      Placeholder: 'Apakah yang akan anda ubah? Bahan gantian, petua, pengubahsuaian...',
    },
    Confirmation: {
      Title: 'Terima kasih kerana berkongsi',
      Subtitle:
        'Ulasan seperti ini membantu orang lain memasak resipi ini setiap hari. Teruskan mengulas!',
    },
    WriteReview: {
      Back: 'Kembali',
      Next: 'Seterusnya',
      Done: 'Selesai',
      ExitTitleEdit: 'Buang perubahan?',
      DiscardChanges: 'Buang perubahan',
      KeepEditing: 'Terus menyunting',
      ExitTitleNew: 'Buang ulasan?',
      DiscardReview: 'Ya, buang',
      KeepWriting: 'Terus menulis',
      ProfanityTitle: 'Ulasan tidak dihantar',
      ProfanityError:
        'Ulasan anda mengandungi bahasa yang tidak sesuai. Sila betulkan sebelum menghantar.',
      ErrorTitle: 'Tidak dapat menghantar ulasan',
      ErrorBody: 'Sesuatu tidak kena. Sila cuba lagi.',
      PhotoNotAdded: 'Ulasan anda disimpan, tetapi fotonya tidak dapat ditambah.',
      ReplacePlateTitle: 'Gantikan pinggan sedia ada?',
      ReplacePlateBody:
        'Pinggan anda yang sedia ada untuk resipi ini akan digantikan dengan foto ulasan anda.',
      ReplacePlateConfirm: 'Ya, gantikan',
      ReplacePlateCancel: 'Batal',
    },
    YourReviews: {
      ViewRecipe: 'Lihat resipi',
      EmptyFirstTitle: 'Ulas resipi pertama anda!',
      EmptyTasteLine: 'Ulasan anda mengajar Tavo citarasa anda',
      EmptyCta: 'Ulas',
      EmptyTitle: 'Belum ada ulasan',
      FriendsOnly: 'Ulasan hanya boleh dilihat oleh rakan.',
      EmptySubtitle:
        'Apabila anda menilai dan mengulas resipi, semuanya akan muncul di sini untuk anda lihat kembali.',
      DeleteTitle: 'Padam ulasan?',
      DeleteError: 'Tidak dapat memadam ulasan. Sila cuba lagi.',
      ConfirmDelete: 'Padam',
      CancelDelete: 'Batal',
    },
    ShareCTA: {
      Title: 'Resipi Diulas!',
      ShareButton: 'Kongsikan resipi ini',
      MaybeLater: 'Mungkin nanti',
      ShareMessage: 'Saya baru sahaja mengulas {{recipeName}} di Tavo! "{{reviewText}}"',
      ReviewCount: '{{ordinalCount}}',
      ShareMessageRatingOnly: 'Saya baru sahaja memberi {{recipeName}} {{stars}} bintang di Tavo!',
    },
    ShowMoreText: 'Tunjukkan lagi',
  },
  ReportAnIssue: {
    Header: 'Laporkan Masalah',
    title: 'Laporkan masalah dengan import resipi ini',
    subtitle:
      'Beritahu kami apa yang tidak kena dengan import resipi anda supaya kami boleh membaikinya!',
    AddDetails: 'Tambah Butiran',
    subtitle2: 'Masukkan butiran di sini',
    NoIngredientsPresetDetails: 'Bahan tidak muncul',
    NoDirectionsPresetDetails: 'Cara membuat tidak muncul',
    IssueAbout: 'Apakah masalah anda?',
    subtitle3: 'Pilih sebab',
    Cancel: 'Batal',
    IssueOptions: {
      Option1: 'Masalah dengan bahan',
      Option2: 'Masalah dengan cara membuat',
      Option3: 'Kedua-duanya',
      Option4: 'Lain-lain',
    },
    CharacterLimit: 'aksara',
    Submit: 'Hantar',
    DialogueModal: {
      title: 'Terima kasih atas laporan itu!',
      body: 'Maklum balas anda membantu kami menjadikan Tavo lebih baik. Kami sedang menguruskannya!',
      primaryButtonText: 'Baik',
    },
  },
  Social: {
    FriendsSection: {
      Title: 'Rakan',
      AddFriendButton: 'Tambah rakan',
    },
    FriendsPlates: {
      EmptyTitle: 'Lihat apa yang dimasak oleh rakan anda',
      NoPlatesTitle: 'Belum ada pinggan daripada rakan',
      AddFriendsCta: 'Cari rakan',
      SectionTitle: 'Pinggan rakan',
    },
    TrendingPlates: {
      SectionTitle: 'Pinggan sohor kini',
    },
    CreatorsSection: {
      Title: 'Pencipta',
    },
  },
  Creator: {
    Main: {
      title: 'Pencipta',
      Explore: 'Terokai',
      Following: {
        title: 'Mengikuti',
        Following: 'Mengikuti',
        Empty: 'Pencipta yang anda ikuti akan muncul di sini',
      },
      Search: {
        Empty: 'Cari pencipta dengan menaip nama penggunanya',
        Error: 'Sesuatu tidak kena, sila cuba lagi nanti',
        title: 'Cari pencipta',
      },
    },
    Profile: {
      follow: 'Ikuti',
      following: 'Mengikuti',
      editProfile: 'Edit Profil',
    },
    Settings: {
      title: 'Tetapan Profil Pencipta',
      CreatorAccount: {
        title: 'Akaun Pencipta',
        ShareProfile: {
          title: 'Kongsi Profil',
          ShareProfile: 'Kongsi Profil',
          CopyLink: 'Salin Pautan',
        },
        ManageFolders: {
          title: 'Urus folder',
        },
        ManageRecipes: 'Urus resipi',
        Earnings: {
          title: 'Pendapatan Anda',
          AddPayoutMethod: {
            title: 'Tambah kaedah pembayaran',
            body: 'Untuk menerima bayaran, anda perlu memberitahu kami ke mana wang anda harus dihantar.',
            Close: 'Tutup',
            SetUpPayouts: 'Sediakan pembayaran',
          },
          TotalEstimatedRewards: {
            title: 'Jumlah anggaran ganjaran setakat ini',
            ViewBalance: 'Lihat Baki',
          },
          OverView: {
            title: 'Gambaran keseluruhan',
            Last30days: '30 hari lepas',
            EstimatedRewards: 'Anggaran ganjaran',
            TotalSubscriptions: 'Jumlah langganan',
          },
        },
        PaymentsAndPayouts: 'Pembayaran & pengeluaran',
      },
    },
    Search: {
      NoRecipesSearch: 'Tiada resipi yang sepadan dengan carian anda.',
      NoFoldersSearch: 'Tiada folder yang sepadan dengan carian anda.',
      NoRecipesDatabase: 'Pencipta ini belum mempunyai resipi',
      NoFoldersDatabase: 'Pencipta ini belum mempunyai folder',
    },
    Errors: {
      CreatorNotFound: {
        Message: 'Pencipta tidak ditemui',
        ButtonText: 'Kembali',
      },
    },
  },
  ExportMarkdownBottomSheet: {
    SelectSectionsToInclude: 'Pilih bahagian untuk disertakan',
    Preview: 'Pratonton',
    Copy: 'Salin',
    Copied: 'Disalin!',
    MarkdownOptions: {
      RecipeName: 'Nama Resipi',
      Description: 'Penerangan',
      Times: 'Masa (Penyediaan, Memasak, Jumlah)',
      Servings: 'Hidangan',
      Ingredients: 'Bahan-bahan',
      Directions: 'Cara membuat',
      Notes: 'Nota',
      Nutrition: 'Maklumat Pemakanan',
    },
    Exporting: 'Mengeksport...',
    Export: 'Eksport',
    ShareRecipeAsPDF: 'Kongsi {{recipeName}} sebagai PDF',
    ExportError: 'Ralat mengeksport resipi',
  },
  RecipeMarkdownFormatter: {
    RecipeName: 'Nama Resipi',
    Description: 'Penerangan',
    Times: {
      Prep: 'Penyediaan',
      Cook: 'Memasak',
      Total: 'Jumlah',
    },
    Servings: 'Hidangan',
    Ingredients: 'Bahan-bahan',
    Directions: 'Cara membuat',
    Notes: 'Nota',
    Nutrition: 'Maklumat Pemakanan',
    TotalCalories: 'Jumlah Kalori',
    Fat: 'Lemak',
    Carbohydrates: 'Karbohidrat',
    Protein: 'Protein',
  },
  CreatorKitchen: {
    Header: {
      Title: {
        Recipes: 'Urus Resipi',
        Folders: 'Urus Folder',
        Default: 'Urus dapur',
      },
      Filter: {
        All: {
          Recipes: 'Semua Resipi',
          Folders: 'Semua Folder',
        },
        Private: 'Peribadi • Anda sahaja',
        PublicFree: 'Umum • Percuma',
        Default: 'Penapis',
      },
    },
    CreateNew: {
      Recipe: 'Cipta resipi baharu',
      Folder: 'Cipta folder baharu',
      Default: 'Cipta baharu',
    },
    SearchFieldHint: {
      Recipes: 'Cari resipi anda...',
      Folders: 'Cari folder anda...',
      Default: 'Cari...',
    },
    SyncRecipes: 'Segerakkan resipi',
  },
  SentryDefaultFallback: {
    title: 'Alamak! Sesuatu tidak kena',
    subtitle: 'Kami menghadapi masalah memuatkan ini sekarang. Sila cuba lagi sebentar lagi.',
    reportIssue: 'Laporkan masalah',
    backToHome: 'Kembali ke laman utama',
  },
  UserProfile: {
    Friends: 'Rakan',
    Recipes: 'Resipi',
    Folders: 'Folder',
    EmptyState: {
      title: 'Belum ada resipi atau folder untuk dilihat.',
    },
    DialogueModal: {
      title: 'Berhenti mengikuti?',
      primaryButtonText: 'Ya, berhenti mengikuti',
      secondaryButtonText: 'Batal',
    },
    Privacy: {
      Private: 'Akaun ini peribadi',
      Follow: 'Jadilah rakan untuk melihat folder dan resipinya.',
    },
    FollowingLabel: 'Mengikuti',
    Follow: 'Ikuti',
    FoldersScreen: {
      Title: 'Folder {{name}}',
      Empty: 'Belum ada folder.',
    },
  },
  UserPlates: {
    Title: 'Pinggan {{name}}',
  },
  Favorites: {
    Title: 'Kegemaran',
    Edit: 'Sunting',
    Done: 'Selesai',
  },
  ChooseFavoritePlate: {
    Title: 'Pilih pinggan sebagai kegemaran',
    EligibilityNote: 'Hanya pinggan yang dipautkan kepada resipi boleh dijadikan kegemaran',
    EmptyTitle: 'Belum ada pinggan untuk ditunjukkan',
    EmptySubtitle: 'Pergi ke resipi → tambah foto pinggan → kembali ke sini',
    MakePublicTitle: 'Jadikan pinggan umum?',
    MakePublicBody: 'Kegemaran mesti umum, pinggan ini kini peribadi.',
    MakePublicConfirm: 'Ya, jadikan umum',
    MakePublicCancel: 'Batal',
  },
  AddPlateModal: {
    AddPlate: 'Tambah pinggan',
    Adding: 'Menambah...',
    SavePlate: 'Simpan',
    Saving: 'Menyimpan...',
    VisibilityPublic: 'Umum',
    VisibilityPrivate: 'Peribadi',
    LinkRecipe: 'Pautkan resipi',
    RecipeLinked: 'Resipi dipautkan',
  },
  LinkRecipeToPlate: {
    Title: 'Pautkan resipi kepada pinggan anda',
  },
  PlateActionsMenu: {
    Edit: 'Sunting',
    ReplacePhoto: 'Gantikan foto',
    Delete: 'Padam',
    ReplacePhotoModal: {
      Title: 'Gantikan pinggan sedia ada?',
      Subtitle: 'Resipi yang dipilih sudah mempunyai pinggan (foto)',
      PrimaryButtonText: 'Ya, gantikan',
      SecondaryButtonText: 'Batal',
    },
    DeleteModal: {
      Title: 'Padam pinggan?',
      PrimaryButtonText: 'Padam',
      SecondaryButtonText: 'Batal',
    },
    DiscardModal: {
      Title: 'Buang pinggan ini?',
      Subtitle: 'Foto pilihan anda tidak akan disimpan.',
      PrimaryButtonText: 'Buang',
      SecondaryButtonText: 'Terus menyunting',
    },
  },
  PlateImageModal: {
    ReplacingPhoto: 'Menggantikan foto…',
    DeletingPlate: 'Memadam pinggan…',
    Like: 'Suka',
  },
  MyTasteProfile: {
    Title: 'Tavo {{name}}',
    Heading: 'Profil citarasa',
    UnlockCard: {
      Title: 'Buka profil citarasa anda',
      Subtitle_one:
        'Simpan {{count}} resipi lagi dan Tavo akan mula mengesyorkan apa yang benar-benar anda suka.',
      Subtitle_other:
        'Simpan {{count}} resipi lagi dan Tavo akan mula mengesyorkan apa yang benar-benar anda suka.',
      Count: '{{count}} daripada {{total}}',
      RecipesToGo_one: '{{count}} resipi lagi',
      RecipesToGo_other: '{{count}} resipi lagi',
    },
    AnalyzingCard: {
      Title: 'Menganalisis profil citarasa anda',
      Subtitle:
        'Semuanya sedia — Tavo masih belajar daripada simpanan anda. Jenguk semula tidak lama lagi.',
    },
    TasteDetails: {
      TasteUmami: 'Kedalaman rasa gurih yang membuka selera dalam makanan anda',
      TasteSweet: 'Rasa manis dalam masakan dan bakaran anda',
      TasteAromatics: 'Herba, rempah dan bawang yang membina rasa',
      TasteSpice: 'Rasa pedas dan hangat dalam semua masakan anda',
      TasteAcidity: 'Sitrus dan rasa masam yang menyegarkan hidangan',
      TasteRichness: 'Lemak dan rasa berkrim yang memberi hidangan kepekatan',
    },
  },
  YourPreferences: {
    Diet: {
      title: 'Diet',
      type1: 'Klasik',
      type2: 'Vegan',
      type3: 'Vegetarian',
      type4: 'Mediterranean',
      type5: 'Keto',
      type6: 'Pescatarian',
      type7: 'Lain-lain',
    },
    UnitDisplay: {
      descriptionTitle: 'Pilihan unit anda',
      description: 'Pilih cara Tavo memaparkan sukatan dalam resipi.',
      type1: 'Asal',
      type2: 'Metrik',
      type3: 'AS',
      subtitle1: 'seperti dalam resipi',
      subtitle2: 'g, mL, kg',
      subtitle3: 'cawan, oz, lb',
    },
    Currency: {
      descriptionTitle: 'Mata wang kos resipi anda',
      description: 'Pilih cara Tavo memaparkan anggaran kos dan penjimatan resipi.',
      countries: {
        US: 'Amerika Syarikat',
        CA: 'Kanada',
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
        TR: 'Turkiye',
        IL: 'Israel',
        SA: 'Arab Saudi',
        AE: 'Emiriah Arab Bersatu',
        IN: 'India',
        JP: 'Jepun',
        KR: 'Korea Selatan',
        MY: 'Malaysia',
        ZA: 'Afrika Selatan',
        ID: 'Indonesia',
        VN: 'Vietnam',
        PH: 'Filipina',
        EG: 'Mesir',
        BD: 'Bangladesh',
        PK: 'Pakistan',
        NG: 'Nigeria',
        IR: 'Iran',
        RU: 'Rusia',
        CN: 'China',
      },
    },
    Nutrition: {
      descriptionTitle: 'Matlamat kalori harian',
      description:
        'Tetapkan sasaran kalori harian untuk membantu Tavo menyesuaikan pemakanan anda sendiri.',
      unit: 'kcal',
      description2:
        'Kebanyakan orang menetapkan antara 1800–2500 kcal bergantung pada matlamat mereka.',
      saveChanges: 'Simpan perubahan',
    },
  },
  InviteSuccessModal: {
    YouInvitedFolder: 'Anda menjemput {{invitedNames}} ke folder kongsi anda',
    YouInvitedGroceryList: 'Anda menjemput {{invitedNames}} ke senarai barangan runcit anda',
    YouInvitedMealPlan: 'Anda menjemput {{invitedNames}} ke pelan makanan anda',
    Continue: 'Teruskan',
    other: 'yang lain',
    others: 'yang lain',
  },
  PasswordlessAuth: {
    BottomSheet: {
      titleSignUp: 'Daftar',
      titleLogin: 'Log masuk',
      signInWithApple: 'Log masuk dengan Apple',
      signInWithGoogle: 'Log masuk dengan Google',
      continueWithEmail: 'Teruskan dengan E-mel',
      termsPrefix: 'Dengan meneruskan, anda bersetuju dengan dokumen Tavo:',
      termsOfConditions: 'Terma Penggunaan',
      and: 'dan',
      privacyPolicy: 'Dasar Privasi',
    },
    EmailInput: {
      titleSignUp: 'Daftar',
      titleSignIn: 'Log Masuk',
      emailLabel: 'E-mel',
      emailPlaceholder: 'E-mel',
      continueButton: 'Teruskan',
      errorInvalidEmail: 'Sila masukkan alamat e-mel yang sah',
      errorGeneric: 'Sesuatu tidak kena. Sila cuba lagi.',
    },
    VerifyCode: {
      title: 'Sahkan e-mel anda',
      subtitleNewAccount: 'Sila masukkan kod 6 digit yang baru kami hantar ke {{email}}',
      subtitleExistingAccount: 'Sila masukkan kod 6 digit yang baru kami hantar ke {{email}}',
      resend: 'Hantar semula',
      resending: 'Menghantar semula...',
      verifying: 'Mengesahkan...',
      signInWithPassword: 'Log masuk dengan kata laluan sahaja',
      errorNoToken: 'Pengesahan berjaya tetapi log masuk gagal. Sila cuba lagi.',
      errorAuthFailed: 'Pengesahan identiti gagal. Sila cuba lagi.',
      errorGeneric: 'Sesuatu tidak kena. Sila cuba lagi.',
      errorResendFailed: 'Gagal menghantar semula kod. Sila cuba lagi.',
    },
    FormRules: {
      Email: {
        Required: 'Sila masukkan alamat e-mel anda',
        Error: 'Sila masukkan alamat e-mel yang sah',
      },
    },
  },
  Announcements: {
    Results_one: '{{count}} hasil',
    Results_other: '{{count}} hasil',
    RecipeSaved: 'Resipi disimpan: {{name}}',
    ImportFailed: 'Import gagal',
    TimeIsUp: 'Langkah {{number}}: masa tamat',
    Moved: 'Kedudukan {{place}} daripada {{count}}',
    Deleted: 'Dipadam: {{name}}',
    ListLeft: 'Senarai ditinggalkan: {{name}}',
  },
  Sorting: {
    Move: 'Alihkan {{name}}',
    Up: 'Alih ke atas',
    Down: 'Alih ke bawah',
  },
  ImagePicker: {
    AddPhoto: 'Tambah Foto',
    ChangePhoto: 'Tukar Foto',
  },
  FriendInvite: {
    error: 'Gagal menerima jemputan rakan',
    notFoundError: 'Jemputan ini tidak sah atau tidak lagi tersedia.',
    expiredError: 'Jemputan ini telah tamat tempoh.',
    alreadyProcessedError: 'Jemputan ini telah pun digunakan.',
    selfInviteError: 'Awak tidak boleh menerima jemputan awak sendiri.',
  },
  RecipeIngredientScanLoadingScreen: {
    ProgressBar: {
      Processing: 'Memproses permintaan...',
      Scanning: 'Mengimbas bahan...',
      Finishing: 'Hampir selesai...',
    },
    BottomContainer: {
      Title: 'Tidak mahu menunggu?',
      Subtitle: 'Tavo akan menyimpannya di latar belakang',
    },
  },
  TotalSavings: {
    DeletedSubtitle: 'Resipi lebih murah di sebalik jumlah ini telah dipadamkan',
    Title: 'Jumlah penjimatan',
    HeaderTitle: 'Pecahan penjimatan',
    TotalSavingsLabel: 'Jumlah penjimatan',
    EmptyTitle: 'Belum ada penjimatan',
    EmptySubtitle: 'Kurangkan kos resipi untuk mula berjimat',
  },
  ReduceRecipeCost: {
    Title: 'Kurangkan kos resipi',
    CardTitle: 'Kos resipi',
    EstimatedCostLabel: 'Anggaran kos',
    ReducedCostLabel: 'Kos dikurangkan',
    TotalEstimatedCostLabel: 'Jumlah anggaran kos',
    IngredientsLabel: 'Bahan-bahan',
    CostPerServingLabel: 'Kos setiap hidangan',
    CostBreakdownHeader: 'Pecahan kos',
    SavingsBreakdownHeader: 'Pecahan penjimatan',
    FindWaysToSave: 'Cari cara berjimat',
    NothingToSave: 'Kami tidak menemui bahan yang lebih murah untuk resipi ini.',
    SaveOnRecipe: 'Jimat pada resipi ini',
    TotalSavedLabel: 'Jumlah dijimatkan',
    PerServingLabel: 'Setiap hidangan',
    SaveBadgePrefix: 'Jimat ',
    AlreadyBudgetFriendlyHeader: 'Sudah mesra bajet',
    SlideToSave: 'Leret untuk menyimpan',
    SlideToSavePartial_one: 'Leret untuk menyimpan {{count}} pertukaran',
    SlideToSavePartial_other: 'Leret untuk menyimpan {{count}} pertukaran',
    Loading: {
      Analyzing: 'Menganalisis bahan anda…',
      FindingSavings: 'Mencari cara berjimat pada resipi ini…',
      Reducing: 'Mengurangkan kos resipi untuk anda…',
      BottomTitle: 'Mencari penjimatan terbaik anda',
      BottomSubtitle: 'Biasanya mengambil masa beberapa saat',
    },
    LoadingAnimationLabel: 'Sedang mengira...',
  },
  WhatIsNewEducation: {
    HomeButton: 'Apa yang baharu',
    Header: {
      Title: 'Memperkenalkan Profil Tavo',
      Subtitle: 'Identiti memasak anda akhirnya ada rumahnya sendiri.',
    },
    Features: {
      Feature_1_Your_Plates: {
        Title: 'Pinggan anda',
        Subtitle: 'Setiap hidangan yang anda buat atau nikmati, dirakam.',
      },
      Feature_2_Taste_Profile: {
        Title: 'Profil Citarasa',
        Subtitle: 'Dibina daripada setiap resipi yang anda simpan, dan banyak lagi.',
      },
      Feature_3_Favorites: {
        Title: 'Kegemaran',
        Subtitle: 'Sematkan empat pinggan terbaik anda. Jadikan profil itu benar-benar milik anda.',
      },
      Feature_4_Social_Tab: {
        Title: 'Tab sosial',
        Subtitle: 'Lihat apa yang dimasak oleh rakan anda kebelakangan ini',
      },
    },
    Footer: {
      Title: 'Profil anda sudah sedia',
      Button: 'Jom mula',
    },
    Badge: {
      SummerRelease: 'Keluaran Musim Panas',
    },
  },
  Friends: {
    FollowingTab: 'Mengikuti',
    FollowersTab: 'Pengikut',
    EmptyFollowingTitle: 'Anda tidak mengikuti sesiapa',
    EmptyFollowersTitle: 'Belum ada pengikut',
    EmptyFollowersSubtitle: 'Apabila orang mengikuti anda, mereka akan muncul di sini.',
    FindFriendsCta: 'Cari rakan',
    RemoveFollowerTitle: 'Alih keluar {{username}} sebagai pengikut?',
    RemoveFollowerPrimary: 'Alih keluar pengikut',
    RemoveFollowerSecondary: 'Batal',
    UnfollowAction: 'Berhenti mengikuti',
    RemoveFriendAction: 'Alih keluar rakan',
    UnfollowTitle: 'Berhenti mengikuti {{username}}?',
    RemoveFriendTitle: 'Alih keluar {{username}} sebagai rakan?',
    SearchPlaceholder: 'Cari nama pengguna',
    SuggestedTab: 'Dicadangkan',
    ContactsTab: 'Kenalan',
    SuggestedEmpty: 'Tiada pengguna yang dicadangkan buat masa ini.',
    ContactsV2Placeholder: 'Belum ada padanan kenalan. Jemput kenalan anda ke Tavo.',
    InviteButton: 'Jemput rakan yang tiada di Tavo',
    InviteRowButton: 'Jemput',
  },
  AllPlates: {
    Empty: 'Belum ada pinggan',
  },
};
