/*
 * Supplies the Indonesian wording of the app's interface as one nested constant, grouped by screen
 * or feature, with nothing computed when the module loads. The import is type-only, so it is
 * erased at build time and serves just to check the object's shape against TextCatalogue. Text is
 * reached by its key path, for example Common.Controls.Home gives 'Beranda', so keys act as
 * identifiers while the strings on the right are what a reader sees. Double-brace names inside
 * strings are slots for runtime values, and key endings such as _one and _other separate plural
 * forms.
 */
import type { TextCatalogue } from './catalogue';

/**
 * Translate values only: renaming a key breaks its match with TextCatalogue and any lookup by
 * path. Keep slot names like {{count}} exactly, though they may move within a sentence; '{{count}}
 * dari {{total}}' filled with 3 and 10 reads '3 dari 10'. Each _one/_other pair holds identical
 * text because Indonesian nouns do not change with number, so edit both together or 1 and 2 will
 * read differently. Leading or trailing spaces, as in SaveBadgePrefix 'Hemat ', belong to the
 * value; trimming them would run words together where fragments are joined. Language subtitles
 * such as 'Deutsch' stay in their own language so speakers can recognise them.
 */
export const idTranslation: TextCatalogue = {
  Common: {
    RelativeTime: {
      JustNow: 'baru saja',
      Minute_one: '{{count}} menit yang lalu',
      Minute_other: '{{count}} menit yang lalu',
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
      Minutes_one: '{{count}} mnt',
      Minutes_other: '{{count}} mnt',
      Hours_one: '{{count}} jam',
      Hours_other: '{{count}} jam',
      HoursAndMinutes: '{{time}} jam',
      None: '- mnt',
    },
    Quoted: "'{{name}}'",
    Labelled: '{{label}}:',
    Owner: 'Pemilik',
    Unknown: 'Tidak diketahui',
    UnknownCreator: 'Kreator tidak diketahui',
    Controls: {
      Home: 'Beranda',
      Social: 'Sosial',
      More: 'Lainnya',
      Search: 'Cari',
      Translate: 'Terjemahkan',
      Play: 'Putar',
      Pause: 'Jeda',
      Previous: 'Sebelumnya',
      Forward: 'Maju',
      Reload: 'Muat ulang',
      Reset: 'Setel ulang',
      GridView: 'Tampilan kisi',
      Unread: 'Belum dibaca',
      Loading: 'Memuat',
      FollowName: 'Ikuti {{name}}',
      FollowingName: 'Mengikuti {{name}}',
      FriendsName: 'Teman: {{name}}',
      InviteName: 'Mengundang {{name}}',
      MoreName: 'Lainnya untuk {{name}}',
      SaveName: 'Simpan {{name}}',
      StepTimer: 'Timer untuk langkah {{number}}',
      MinuteMore: 'Tambah satu menit',
      MinuteLess: 'Kurangi satu menit',
      VideoPosition: 'Posisi video',
      ShowPassword: 'Tampilkan kata sandi',
      HidePassword: 'Sembunyikan kata sandi',
    },
    System: {
      AllowNotifications: 'Izinkan Tavo mengirimi Anda pemberitahuan?',
      Allow: 'Izinkan',
      DontAllow: 'Jangan izinkan',
      BrowserSettings: 'Izin untuk halaman ini diatur di pengaturan peramban Anda.',
      PhoneSettings:
        'Di ponsel, pengaturan sistem Tavo terbuka di sini. Di peramban, konsol yang menentukan pemberitahuan.',
    },
  },
  Home: {
    Recipes: {
      title: 'Resep',
      CreateRecipe: {
        NextRecipe: 'Simpan resep Anda berikutnya!',
        FirstRecipe: 'Coba impor pintar kami!',
      },
      Empty: 'Simpan resep pertama Anda',
    },
    Folders: {
      title: 'Folder',
      CreateFolder: {
        NextFolder: 'Folder berikutnya!',
        FirstFolder: 'Buat folder pertamamu!',
      },
    },
    FirstRecipeSaved: {
      Title1: 'Pertama!',
      Title2: 'Resep tersimpan!',
      Subtitle: 'Bagikan kepada seseorang yang pasti menyukainya.',
      ShareCta: 'Bagikan resep ini',
      MaybeLater: 'Mungkin nanti',
    },
    TasteProfileCelebration: {
      Title: 'Profil selera Anda ada di sini!',
      Subtitle: 'Makin banyak yang Anda simpan, makin Tavo mengenal selera Anda',
      ShareCta: 'Bagikan profil rasa Anda',
      DismissCta: 'Saya simpan sendiri saja',
    },
    ClipboardRecipeUrl: {
      Title: 'Simpan resep Anda',
      Subtitle: 'Ada URL situs web di papan klip Anda.',
      Paste: 'Menempelkan',
    },
  },
  SearchPlaceholder: {
    title: 'Cari resep yang tersimpan...',
    cancel: 'Membatalkan',
  },
  Settings: {
    title: 'Pengaturan',
    ProfileCard: {
      title: 'Profil',
      Stats: {
        Recipes: 'Resep',
        Plates: 'Piring',
        Reviews: 'Ulasan',
        Folders: 'Folder',
      },
      ViewProfile: 'Lihat profil',
      TasteProfile: {
        Unlock: 'Buka kunci profil selera Anda',
        Count: '{{count}} dari {{total}}',
        ShowMore: 'Selengkapnya',
        AccuracySubtitle: 'Makin akurat seiring Anda menyimpan lebih banyak resep',
      },
      Banner: {
        AddBannerPhoto: 'Tambahkan foto banner',
        ReplaceBannerPhoto: 'Ganti foto banner',
        RecropBannerPhoto: 'Edit foto banner',
        SaveBanner: 'Simpan banner',
        DeleteBanner: 'Hapus banner',
        SaveError: 'Banner Anda tidak dapat disimpan. Silakan coba lagi.',
        CropError: 'Potongan banner Anda tidak dapat disiapkan. Silakan coba lagi.',
        RecropLoadFailedTitle: 'Foto tidak dapat dimuat.',
        RecropLoadFailedMessage: 'Silakan coba lagi atau ganti foto banner Anda.',
        PhotoAccessTitle: 'Akses foto diperlukan',
        PhotoAccessMessage:
          'Izinkan akses ke pustaka foto di Pengaturan untuk memilih gambar banner.',
        PhotoSelectionFailedTitle: 'Pemilihan foto gagal.',
        PhotoSelectionFailedMessage: 'Silakan coba pilih foto Anda lagi.',
        DeleteFailedTitle: 'Penghapusan gagal.',
        DeleteFailedMessage: 'Banner Anda tidak dapat dihapus. Silakan coba lagi.',
        DimensionsLoadError: 'Foto ini tidak dapat dimuat. Silakan pilih gambar lain.',
        Saving: 'Menyimpan...',
        Deleting: 'Menghapus...',
      },
      ProfileTabs: {
        PlatesTab: {
          OwnPlates: 'Piring Anda',
          OtherPlates: 'Piring',
          EmptyOwnTitle: 'Hidangan yang layak dikenang',
          EmptyOwnSubtitle: 'Semua kenangan makanan Anda di satu tempat',
          AddFirstPlate: 'Tambahkan piring pertama Anda',
          AddPlate: 'Tambahkan piring',
          EmptyOtherTitle: 'Belum ada piring',
          EmptyOtherSubtitle:
            'Hidangan buatannya akan muncul di sini setelah ia mulai membagikannya',
          SeeAllPlates: 'Lihat semua piring',
          ViewRecipe: 'Lihat resep',
          NewFeatureEducation: {
            Title: 'Memperkenalkan Piring Anda',
            Subtitle:
              'Tambahkan foto hidangan yang Anda masak atau makan. Semuanya ada di profil Anda.',
            CtaButton: 'Coba sekarang',
          },
        },
        ReviewsTab: {
          Title: 'Ulasan',
        },
        RecipesTab: 'Resep',
        RecipesTabContent: {
          FriendsOnlyTitle: 'Resep hanya untuk teman',
          FriendsOnlySubtitle: 'Bertemanlah untuk melihat koleksinya',
          ViewProfileEmptyTitle: 'Belum ada resep yang tersimpan.',
          ViewProfileEmptySubtitle: 'Resep yang ia simpan akan terlihat di sini',
        },
      },
    },
    Account: {
      title: 'Akun',
      PersonalInfo: {
        title: 'Informasi Pribadi',
        YourName: 'Nama Anda',
        YourUsername: 'Nama pengguna Anda',
        YourBio: 'Bio',
        YourEmail: 'Email Anda',
        BioLabel: 'Bio',
        BioPlaceholder: 'Tulis biografi singkat…',
        BioSheetTitle: 'Edit bio',
        BioDone: 'Selesai',
        BioClear: 'Mengosongkan',
        BioCounter: '{{current}}/{{max}}',
        ResetPassword: 'Atur ulang kata sandi Anda',
        Hello: 'Halo',
        Chef: 'Koki',
        DialogueModal: {
          title: 'Periksa kotak masuk Anda',
          body: 'Kami telah mengirimkan email kepada Anda. Ikuti petunjuknya untuk mengatur ulang kata sandi Anda.',
          primaryButtonText: 'OKE',
        },
        BioProfanityError:
          'Bio Anda berisi kata-kata yang tidak pantas. Silakan perbaiki sebelum menyimpan.',
        PhotoUploadError: {
          title: 'Pengunggahan foto gagal.',
          message: 'Silakan coba pilih foto Anda lagi.',
        },
      },
      Notifications: {
        title: 'Pemberitahuan',
      },
      Privacy: {
        title: 'Privasi',
        privateAccount: 'Akun privat',
        statusPublic: 'Publik',
        statusPrivate: 'Privat',
        description:
          'Jika akun Anda publik, profil, piring, dan ulasan Anda dapat dilihat siapa saja di Tavo. Jika akun Anda privat, hanya pengikut yang juga Anda ikuti yang dapat melihat piring dan ulasan Anda. Beberapa informasi profil Anda, seperti foto profil dan nama pengguna, terlihat oleh semua orang di Tavo.',
        errorTitle: 'Pembaruan privasi gagal.',
        loadError: 'Pengaturan privasi Anda tidak dapat dimuat. Silakan coba lagi.',
        saveError: 'Pengaturan privasi Anda tidak dapat diperbarui. Silakan coba lagi.',
      },
      AdminImpersonation: {
        title: 'Masuk sebagai Pengguna',
      },
      YourReviews: {
        title: 'Ulasan Anda',
      },
      YourFriends: {
        title: 'Teman-temanmu',
        NoUsersFound: 'Pengguna tidak ditemukan',
        ShareInviteMessageIOS: 'Bergabunglah denganku di Tavo!',
        ShareInviteMessageWithUsername: 'Bergabunglah denganku (@{{username}}) di Tavo!',
      },
      YourPreferences: {
        title: 'Preferensi Anda',
        Item1: {
          title: 'Diet',
          headerTitle: 'Diet Anda',
        },
        Item2: {
          title: 'Tampilan Satuan',
          headerTitle: 'Preferensi Satuan',
        },
        Item4: {
          title: 'Mata Uang Pilihan',
          headerTitle: 'Mata Uang Pilihan',
        },
        Item3: {
          title: 'Nutrisi',
        },
      },
    },
    Support: {
      title: 'Dukungan',
      ContactUs: {
        title: 'Hubungi Kami',
        ShareYourThoughts: 'Kami ingin mendengar pendapat Anda',
        ChatWithSupport: 'Chat dengan dukungan',
        ChatError: {
          title: 'Chat tidak dapat dibuka',
          message: 'Silakan coba lagi atau hubungi kami lewat email di bawah ini.',
        },
      },
      AboutUs: {
        title: 'Tentang Kami',
        Text: 'Terima kasih telah menggunakan Tavo! Kami adalah tim kecil yang berusaha membantu pengguna dalam kehidupan sehari-hari. Dukungan Anda sangat berarti bagi kami, dan kami sangat bersyukur Anda ikut dalam perjalanan ini. Selamat memasak!',
        Version: 'Versi: {{version}}',
      },
      TavoEducation: {
        title: 'Memulai dengan Tavo',
      },
      WhatIsNew: {
        title: 'Apa yang baru?',
      },
      LanguageSelect: {
        title: 'Bahasa',
        languages: {
          'en-GB': {
            name: 'Bahasa Inggris, Britania Raya',
            subtitle: 'English, UK',
          },
          en: {
            name: 'Bahasa Inggris',
            subtitle: 'English, US',
          },
          he: {
            name: 'Ibrani',
            subtitle: 'עברית',
          },
          es: {
            name: 'Spanyol',
            subtitle: 'Español',
          },
          ko: {
            name: 'Korea',
            subtitle: '한국어',
          },
          ja: {
            name: 'Jepang',
            subtitle: '日本語',
          },
          fa: {
            name: 'Bahasa Farsi',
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
            name: 'Arab',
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
            name: 'Italia',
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
            name: 'Denmark',
            subtitle: 'Dansk',
          },
          id: {
            name: 'Indonesia',
            subtitle: 'Indonesia',
          },
          ms: {
            name: 'Melayu',
            subtitle: 'Melayu',
          },
          no: {
            name: 'Norwegia',
            subtitle: 'Norsk',
          },
          pl: {
            name: 'Polandia',
            subtitle: 'Polski',
          },
          ro: {
            name: 'Rumania',
            subtitle: 'Română',
          },
          sv: {
            name: 'Swedia',
            subtitle: 'Svenska',
          },
        },
      },
      Support: {
        title: 'Dukungan',
        DeleteAccount: {
          title: 'Hapus Akun Anda',
          Text: 'Sebelum kami menghapus data Anda, mohon jawab satu pertanyaan.',
          ContinueButton: 'Melanjutkan',
          Options: {
            DeletePermanently: {
              title: 'Hapus semuanya secara permanen',
            },
          },
        },
        DeleteAccountConfirmation: {
          title: 'Apa yang membuat Anda menghapus akun hari ini?',
          subtitle: 'Mohon jawab satu pertanyaan singkat sebelum Anda pergi',
          messagePlaceholder: 'Tulis pesan Anda',
          characterCount: '{{count}}/500 karakter',
          submitButton: 'Kirim dan Hapus Akun',
          modalTitle: 'Hapus akun',
          modalDeleteButton: 'Saya mengerti, hapus.',
          modalCancelButton: 'Membatalkan',
          modalSubtitle: 'Akun Anda dan semua datanya akan dihapus untuk selamanya.',
        },
      },
    },
    Legal: {
      title: 'Legal',
      TermsOfService: {
        title: 'Ketentuan Layanan',
      },
      PrivacyPolicy: {
        title: 'Kebijakan Privasi',
      },
      CreatorContract: {
        title: 'Kontrak Kreator',
      },
    },
    SavingsCard: {
      AccumulatedSubtitle: 'dihemat',
      SeeAllSavingsCta: 'Lihat semua penghematan',
    },
    Logout: {
      title: 'Keluar',
      unsent: 'Perubahan yang belum terkirim akan hilang.',
      primaryButtonText: 'Ya, saya ingin keluar.',
      secondaryButtonText: 'Membatalkan',
    },
  },
  GroceryHeader: {
    title: 'Daftar Belanjaan',
    Edit: {
      title: 'Edit',
    },
    Done: {
      title: 'Selesai',
    },
    InfoMenu: {
      MarkAllAsCompleted: {
        title: 'Tandai semua sebagai selesai',
      },
      CopyToClipboard: {
        title: 'Salin ke papan klip',
      },
      Delete: {
        title: 'Hapus daftar',
      },
      Leave: {
        title: 'Tinggalkan daftar',
      },
    },
    ClearAll: {
      title: 'Kosongkan semua',
    },
  },
  AddRecipeToGroceryList: {
    SearchPlaceholder: {
      title: 'Cari resep Anda...',
    },
    emptyState: {
      title: 'Tidak ada resep untuk ditambahkan ke daftar belanjaan Anda.',
    },
    AddButton: 'Menambahkan',
    NotAdded: 'Belum ada di daftar dan masih dipilih:',
  },
  GroceryRecipeList: {
    AddRecipe: {
      addToList: 'Tambahkan resep',
    },
    title: 'Resep',
  },
  GroceryListScreen: {
    Loading: {
      title: 'Memproses bahan baru...',
    },
    DialogueModal: {
      titleAdmin: 'Hapus daftar belanjaan?',
      titleCollaborator: 'Tinggalkan daftar belanjaan?',
      bodyAdmin: 'Apakah Anda yakin ingin menghapus "{{name}}"?',
      bodyCollaborator: 'Apakah Anda yakin ingin meninggalkan "{{name}}"?',
      titleItems: 'Hapus semua item?',
      titleRecipeItems: "Hapus item dari '{{name}}'?",
      bodyItems: 'Item akan dihapus untuk semua orang di daftar ini.',
      primaryButtonAdmin: 'Ya, hapus',
      primaryButtonCollaborator: 'Ya, tinggalkan',
      secondaryButton: 'Membatalkan',
    },
    GroceryAddItemCard: {
      title: 'Tambahkan item berikutnya',
      subtitle: 'Tambahkan bahan berikutnya',
    },
    RenameList: {
      title: 'Ganti nama daftar',
      listName: 'Nama daftar',
    },
    ShareCard: {
      title: 'Bagikan daftar kepada teman',
      subtitle: 'Tambahkan seseorang agar Anda berdua bisa memperbarui daftar bersama.',
      shareCtaTitle: 'Bagikan daftar',
    },
    ShareModal: {
      title: 'Buat seisi rumah kompak.',
      subtitle:
        'Daftar belanjaan diperbarui seketika, jadi semua orang tahu apa yang perlu dibeli.',
      buttonText: 'Undang untuk Belanja',
    },
    GroceryCompleteCard: {
      title: 'Item yang selesai',
      clear: 'Mengosongkan',
    },
    GroceryListSort: {
      title: 'Urutkan menurut',
      options: {
        ByAisle: 'Menurut Lorong',
        ByRecipe: 'Menurut Resep',
      },
    },
    SwitchList: {
      title: 'Ganti daftar',
      buttonText: 'Buat daftar baru',
    },
    CreateNewList: {
      title: 'Buat daftar baru',
      listName: 'Nama daftar',
    },
    ShareList: {
      title2: 'Bagikan & berkolaborasi',
      CopyLink: 'Salin tautan',
      SendInvitationViaSms: 'Kirim undangan lewat SMS',
      Rename: 'Ganti nama',
      ManageAccess: 'Kelola akses',
      InviteFriend: 'Undang teman',
      shareMessage: 'Bergabunglah dengan daftar "{{listName}}" di Tavo! {{link}}',
    },
    SelectList: {
      title: 'Pilih daftar tujuan impor',
    },
    InviteToList: {
      Invite: 'Mengundang',
      EmptyFriends:
        'Untuk berkolaborasi dalam daftar belanjaan, Anda harus berteman dengan pengguna tersebut. Tambahkan teman dengan saling mengikuti',
      AllFriendsAdded: 'Semua teman Anda sudah berkolaborasi dalam daftar ini.',
      ErrorTitle: 'Teman gagal diundang',
      ErrorBody: 'Silakan coba lagi nanti.',
    },
    youHaveBeenInvitedTo: {
      title: 'Anda diundang ke daftar',
      buttonText: 'Menerima',
      invitedBy: 'Diundang oleh {{inviterName}}',
      autoFriendNote: 'Dengan menerima, Anda berdua juga akan menjadi teman',
    },
    invitationError: {
      title: 'Kesalahan Undangan',
      notFound: 'Undangan ini tidak valid atau tidak tersedia lagi.',
      expired: 'Undangan ini sudah kedaluwarsa.',
      alreadyProcessed: 'Undangan ini sudah digunakan.',
      selfInvite: 'Anda tidak dapat menerima undangan Anda sendiri.',
      resourceMissing: 'Daftar belanjaan ini sudah tidak ada.',
      generic: 'Informasi undangan gagal dimuat.',
    },
    dismiss: 'Menutup',
    manageListAccess: {
      title: 'Kelola akses daftar',
      people_one: '{{count}} orang',
      people_other: '{{count}} orang',
      removeCollaborator: {
        title: 'Hapus kolaborator?',
        body: ' akan kehilangan akses ke daftar ini',
        primaryButtonText: 'Menghapus',
        secondaryButtonText: 'Membatalkan',
      },
    },
    shareList: {
      emptyList: 'Daftarnya kosong',
      linkCopied: 'Tautan berhasil disalin!',
      smsError: 'SMS gagal',
      contentCopied: 'Isi daftar disalin ke papan klip',
      allItemsCompleted: 'Semua item berhasil diselesaikan',
      completeError: 'Item gagal diselesaikan. Silakan coba lagi.',
      copyError: 'Tautan tidak dapat disalin',
      generateLinkError: 'Tautan undangan gagal dibuat',
    },
    processingInvitation: 'Memproses Undangan',
    pleaseWait: 'Mohon tunggu, kami sedang memeriksa undangan Anda...',
    invitationAccepted: 'Undangan Diterima!',
    alreadyCollaborator: 'Anda sudah menjadi kolaborator!',
    openGroceryList: 'Buka Daftar Belanjaan',
    ingredientToast: {
      processing: 'pengolahan',
      added: 'ditambahkan',
      processingIngredients: 'Memproses bahan',
      addedIngredients: 'Bahan ditambahkan',
    },
    DiscardInputModal: {
      Title: 'Berhenti menambahkan item?',
      Body: 'Teks yang Anda ketik akan hilang.',
      PrimaryButtonText: 'Ya, berhenti',
      SecondaryButtonText: 'Lanjut mengedit',
    },
    Aisles: {
      Produce: 'Sayur dan buah',
      Meat: 'Daging',
      Seafood: 'Makanan laut',
      Dairy: 'Produk susu',
      Bakery: 'Roti dan kue',
      PastaRiceAndGrains: 'Pasta, beras, dan biji-bijian',
      Baking: 'Bahan kue',
      CannedGoods: 'Makanan kaleng',
      OilsAndCondiments: 'Minyak dan saus',
      Spices: 'Bumbu',
      NutsAndSeeds: 'Kacang dan biji-bijian',
      Chilled: 'Produk dingin',
      Frozen: 'Makanan beku',
      Snacks: 'Camilan',
      Drinks: 'Minuman',
      Household: 'Rumah tangga',
      PersonalCare: 'Perawatan diri',
      Baby: 'Bayi',
      Pets: 'Hewan peliharaan',
      Other: 'Lainnya',
      Others: 'Tanpa resep',
    },
  },
  DeliverGroceries: {
    title: 'Antar belanjaan',
    footer: 'Hanya menampilkan toko yang saat ini tersedia untuk Anda.',
    notAvailable: 'Pengantaran belanjaan belum tersedia di wilayah Anda.',
    loading: 'Memuat toko yang tersedia...',
    error: 'Toko tidak dapat dimuat. Silakan coba lagi.',
  },
  MealPlanScreen: {
    SwitchPlan: {
      title: 'Ganti rencana',
      buttonText: 'Buat rencana baru',
    },
    CreateNewPlan: {
      title: 'Buat rencana baru',
      planName: 'Nama rencana',
    },
    SelectPlan: {
      title: 'Pilih rencana tujuan impor',
    },
    InviteToList: {
      EmptyFriends:
        'Untuk berkolaborasi dalam rencana makan, Anda harus berteman dengan pengguna tersebut. Tambahkan teman dengan saling mengikuti',
      AllFriendsAdded: 'Semua teman Anda sudah berkolaborasi dalam rencana ini.',
    },
  },
  Actions: {
    Title: 'Tambahkan resep dengan',
    PromoCard: {
      Title: 'Impor resep dari media sosial',
    },
    Image: {
      title: 'Gambar',
    },
    Create: 'Membuat',
    Save: 'Menyimpan',
    Clear: 'Mengosongkan',
    characters: 'karakter',
    Manual: {
      title: 'Manual',
    },
    Links: {
      title: 'Tautan (URL)',
      bottomSheet: {
        title: 'Impor resep',
        subtitle: 'Tempelkan URL resep',
        importButton: 'Mengimpor',
        pasteButton: 'Tempelkan tautan',
      },
      loadingState: {
        Collectingingredients: 'Mengumpulkan bahan',
        Identifyingdirections: 'Mengenali langkah',
        Importing: 'Sedang mengimpor',
        Justasec: 'Sebentar...',
        Finalizing: 'Menyelesaikan',
      },
    },
    Browser: {
      title: 'Peramban',
    },
    Scan: {
      title: 'Pindai',
    },
    Text: {
      title: 'Teks',
    },
    Folder: {
      title: 'Folder',
      createFolder: {
        title: 'Buat folder',
        name: 'Nama',
        create: 'Membuat',
        clear: 'Mengosongkan',
      },
    },
  },
  SaveYourProgress: {
    Title: 'Simpan kemajuan Anda',
    SettingUpAccount: 'Menyiapkan akun Anda...',
  },
  AppOnboarding: {
    ButtonSignUp: 'Mulai',
    Login: 'Masuk',
    Title: 'Semua resep Anda di satu tempat',
    TitleVariantB: 'Simpan resep apa pun. Di mana pun Anda menemukannya. Cukup dua ketukan.',
    Pages: {
      LanguageSelect: {
        Title: 'Pilih bahasa Anda',
      },
      GoBackToAuth: {
        Title: 'Mulai dari awal lagi?',
        Body: 'Kemajuan Anda tidak akan disimpan. Anda perlu masuk atau mendaftar lagi untuk melanjutkan.',
        ButtonGoBack: 'Ya, mulai dari awal',
        ButtonContinue: 'Ayo lanjutkan',
      },
      Testimonial: {
        Title: 'Dibuat untuk membantu',
        TitleHighlight: 'juru masak rumahan di mana saja',
        Subtitle: 'lebih teratur serta menghemat waktu & uang saat memasak',
        TestimonialOne: {
          Title: 'Semua postingan tersimpan di satu tempat',
          Review:
            'Ratusan postingan tersimpan yang tidak bisa ditemukan lagi? Bagikan ke Tavo dan semuanya benar-benar tertata.',
          UserName: 'Untuk penyimpan video',
        },
        TestimonialTwo: {
          Title: 'Tidak perlu lagi tangkapan layar resep',
          Review:
            'Ponsel penuh tangkapan layar bukanlah buku masak. Pindai sekali saja dan masaklah dengan Tavo',
          UserName: 'Untuk pengambil tangkapan layar',
        },
      },
      TimeCookPerWeek: {
        ButtonNext: 'Melanjutkan',
      },
      WhereDoYouSaveRecipes: {
        Title: 'Dari mana Anda biasanya mendapatkan resep?',
        Subtitle: 'Pilih satu',
        ButtonNext: 'Melanjutkan',
        Options: {
          Instagram: 'Instagram',
          Tiktok: 'TikTok',
          Google: 'Google',
          Other: 'Lainnya',
        },
      },
      ImportRecipesGuideIntro: {
        Title: 'Luar biasa!',
        Subtitle:
          'Tavo mendukung impor resep dari sebagian besar situs seperti {{option}} dan lainnya!',
        ButtonNext: 'Tunjukkan caranya',
      },
      HowOldAreYou: {
        Title: 'Berapa usia Anda?',
        Subtitle: 'Ini membantu kami memahami siapa saja yang memakai Tavo',
        ButtonNext: 'Melanjutkan',
        ErrorSave: 'Terjadi kesalahan. Silakan coba lagi.',
        Options: {
          TwentyFourOrLess: '24 ke bawah',
          TwentyFiveToThirtyFour: '25-34',
          ThirtyFiveToFortyFour: '35-44',
          FortyFiveToFiftyFour: '45-54',
          FiftyFiveOrMore: '55+',
        },
      },
      WhatIsYourGoal: {
        Title: 'Apa tujuan Anda?',
        Subtitle: 'Ini membantu kami menyesuaikan Tavo untuk Anda.',
        ButtonNext: 'Melanjutkan',
        ButtonSelectAll: 'Pilih semua',
        Options: {
          TrackRecipes: 'Kumpulkan resep di satu tempat',
          DiscoverRecipes: 'Temukan resep baru',
          CreateSharedGroceryLists: 'Buat daftar belanjaan bersama ',
          CreateSharedMealPlans: 'Buat rencana makan bersama',
          SaveTimeAndMoney: 'Hemat waktu & uang',
        },
      },
      ThankYouForTrustingUs: {
        ButtonNext: 'Melanjutkan',
      },
      ImportRecipesFromAnywhere: {
        Title: 'Impor resep dari {{option}}',
        Subtitle: 'Contoh {{option}}',
        ButtonTryNow: 'Coba sekarang',
      },
      HowToImportRecipes: {
        Title: 'Contoh {{option}}',
        ButtonNext: 'Berikutnya!',
        TapHint: 'Ketuk tombolnya',
        Instagram: {
          Step1: 'Ketuk tombol "Bagikan"',
          Step2: 'Ketuk "Bagikan ke..."',
          Step3: 'Ketuk tombol "Tavo"',
          Step4: 'Tersimpan di Tavo Anda!',
          Step5: 'Resep diimpor!',
        },
        Tiktok: {
          Step1: 'Temukan resep untuk disimpan',
          Step2: 'Ketuk tombol "Lainnya"',
          Step3: 'Ketuk tombol "Tavo"',
          Step4: 'Tersimpan di Tavo Anda!',
          Step5: 'Resep diimpor!',
        },
        Google: {
          Step1: 'Semudah itu,',
          Step2: 'Tersimpan di Tavo Anda!',
        },
      },
      WhoDoYouShareRecipesWith: {
        Title: 'Dengan siapa Anda berbagi resep?',
        ButtonNext: 'Melanjutkan',
        Options: {
          PartnerOrSpouse: 'Pasangan / suami / istri',
          Friends: 'Teman',
          MyKids: 'Anak-anak saya',
          Siblings: 'Saudara kandung',
          Other: 'Lainnya',
        },
      },
      RecipesAreMeantToBeShared: {
        Title: 'Resep ada untuk dibagikan',
        Subtitle:
          'Makanan terasa lebih nikmat bersama orang tersayang. Mulailah berbagi dengan Tavo sekarang',
        SubtitleVariantB:
          'Kotak resep Anda bercerita banyak tentang Anda. Bagikan kepada teman yang suka memasak.',
        ButtonShowMeHow: 'Tunjukkan caranya',
      },
      HowToShareFolders: {
        Title: 'Berkolaborasi di folder dengan teman',
        ButtonNext: 'Berikutnya',
      },
      HowToCreateGroceryLists: {
        Title: 'Buat daftar belanjaan dengan seisi rumah',
        ButtonNext: 'Berikutnya',
      },
      HowToSeeFriendsRecipes: {
        Title: 'Lihat resep teman Anda',
        ButtonNext: 'Bagus sekali!',
      },
      YouAreInGoodCompany: {
        Title: 'Anda tidak sendirian',
        Subtitle: 'Tavo dibuat untuk membantu Anda menghemat waktu & uang di dapur',
        ButtonNext: 'Ayo mulai',
      },
      TasteProfileTeaser: {
        Title: 'Makin banyak yang Anda simpan, makin Tavo mengenal Anda.',
        UserName: 'Profil Alex',
        Tavo: 'di Tavo',
        TasteUmami: 'Umami',
        TasteSweet: 'Manis',
        TasteAromatics: 'Aroma',
        TasteSpice: 'Pedas',
        TasteAcidity: 'Asam',
        TasteRichness: 'Kaya rasa',
        ButtonNext: 'Kedengarannya bagus',
      },
      MoneySavingwithTavo: {
        Title: 'Hemat uang di setiap resep',
        Subtitle: 'Tavo menyarankan pengganti yang cerdas untuk Anda.',
        ButtonNext: 'Kedengarannya bagus',
      },
      RateUs: {
        Title: 'Beri kami nilai',
        Subtitle: 'Tavo dibuat untuk orang seperti Anda',
        UsersCount: 'Komunitas Tavo',
        RatingOneReview: 'Pindai, tempel, atau bagikan, dan resepnya siap saat Anda ingin memasak.',
        RatingOneUserName: 'Untuk pengambil tangkapan layar',
        RatingTwoReview:
          'Resep dari Instagram & TikTok dulu sering hilang. Di Tavo, semuanya mudah ditemukan lagi.',
        RatingTwoUserName: 'Untuk penyimpan video',
      },
      NotificationsPermission: {
        Title: 'Jangan lewatkan apa pun',
        Subtitle1:
          'Izinkan pemberitahuan agar Anda bisa terus mengikuti perjalanan memasak teman Anda.',
        CardTimestamp: '10 mnt yang lalu',
        CardTitle: 'Hidangan yang lezat! 🍽️',
        CardSubtitle: 'Piring Anda terlihat luar biasa! Alex baru saja menyukainya.',
        Subtitle2:
          'Pastikan Anda memilih "Izinkan" di langkah berikutnya untuk menerima pemberitahuan dari Tavo.',
        ButtonNext: 'Pilih izin',
        TitleVariantB: 'Jangan lewatkan apa pun',
        Subtitle1VariantB:
          'Izinkan pemberitahuan agar Anda bisa terus mengikuti perjalanan memasak teman Anda.',
        Subtitle2VariantB:
          'Pastikan Anda memilih "Izinkan" di langkah berikutnya untuk menerima pemberitahuan dari Tavo.',
        ButtonNextVariantB: 'Pilih izin',
      },
      CreateUsername: {
        Title: 'Buat nama pengguna Anda',
        Subtitle:
          'Nama pengguna dipakai untuk menambahkan teman agar Anda bisa membuat folder dan daftar belanjaan bersama.',
        ButtonNext: 'Melanjutkan',
        UsernameAlreadyTaken: 'Nama pengguna ini tidak tersedia.',
        ErrorUnknown: 'Terjadi kesalahan, silakan coba lagi.',
        NameInputField: {
          Title: 'Nama pengguna Anda',
          Placeholder: 'Nama pengguna Anda',
        },
        FormRules: {
          Name: {
            Required: 'Silakan masukkan nama pengguna Anda',
            MinLength: 'Nama pengguna harus lebih dari 5 karakter',
            MaxLength: 'Nama pengguna maksimal 20 karakter',
            InvalidUsernameFormat:
              'Nama pengguna harus berisi setidaknya satu huruf, dan hanya boleh berisi huruf, angka, - dan _',
          },
          PrivacyPolicy: {
            Required: 'Silakan baca Kebijakan Privasi',
          },
          TermsOfUse: {
            Required: 'Silakan baca Ketentuan Penggunaan',
          },
        },
        NameLengthCounter: 'karakter',
      },
      ReferralCode: {
        Title: 'Masukkan kode referal (opsional)',
        Subtitle: 'Anda dapat melewati langkah ini',
        ButtonNext: 'Melanjutkan',
        ButtonSkip: 'Melewati',
        InputField: {
          Placeholder: 'Kode Referal',
          ButtonSubmit: 'Kirim',
        },
        Success: 'Kode Referal Diterapkan!',
        ReferredBy: 'Direferensikan oleh {{username}}',
        CodeApplied: 'Kode referal Anda telah diterapkan',
        Error: {
          InvalidFormat: 'Format kode tidak valid',
          CodeNotFound: 'Kode tidak ditemukan',
          InvalidCode: 'Kode referal tidak valid',
          AlreadyUsed: 'Anda sudah menggunakan kode',
          SelfReferral: 'Tidak dapat menggunakan kode Anda sendiri',
          Unknown: 'Terjadi kesalahan',
        },
      },
    },
  },
  WelcomeBack: {
    title: 'Selamat datang kembali!',
    subtitle: 'Masuk kembali sebagai',
    continueButton: 'Melanjutkan',
    continueWithGoogle: 'Lanjutkan dengan Google',
    emailOneTimeCode: 'Kirim kode 6 digit lewat email',
    differentAccount: 'Gunakan akun lain',
  },
  WelcomeToTavo: {
    Title: 'Selamat Datang di Tavo',
    AddShortcut: 'Tambahkan Pintasan Tavo',
    ShareToTavo: 'Cara Membagikan ke Tavo',
    ImportRecipesFrom: 'Impor resep dari:',
    Instagram: 'Instagram',
    TikTok: 'TikTok',
    Facebook: 'Facebook',
    Browser: 'Peramban',
  },
  FTUWelcomeBanner: {
    Title: 'Simpan resep Anda berikutnya!',
    ActiveTitle: 'Pertahankan semangatnya!',
    Item_1_Title: 'Simpan satu resep',
    Item_1_ActiveTitle: 'Simpan 5 resep',
    Item_1_ActiveSubtitle: 'Buka kunci profil selera Anda',
    Item_2_Title: 'Ikuti seorang teman',
    Item_2_Subtitle: 'Lihat apa yang ia masak',
  },
  YourKitchen: {
    Sort: {
      Recent: 'Terbaru',
    },
    FolderList: {
      CreateFolder: {
        title: 'Buat folder baru',
      },
      CreateNextFolder: {
        title: 'Buat folder berikutnya',
      },
      subtitle: 'Tetap rapi',
    },
    RecipeList: {
      CreateRecipe: {
        title: 'Buat resep baru',
      },
    },
  },
  FolderPresenter: {
    AccessLost: 'Anda tidak lagi memiliki akses',
    FriendAccess: {
      title: 'Folder ini privat',
      subtitle:
        'Minta teman Anda menambahkan Anda sebagai kolaborator di folder ini untuk melihat isinya.',
    },
    CollaboratorsCount: {
      oneOther: '+ 1 lainnya',
      manyOthers: '+ {{count}} lainnya',
    },
    Recipes: {
      title_one: '{{count}} resep',
      title_other: '{{count}} resep',
      NoRecipes: 'Folder ini belum berisi resep',
    },
    ActionButtons: {
      AddRecipes: 'Tambahkan resep',
      Share: 'Membagikan',
    },
    ShareCard: {
      title: 'Bagikan folder kepada teman',
      subtitle: 'Tambahkan seseorang agar Anda berdua bisa memperbarui folder bersama.',
      shareCtaTitle: 'Bagikan folder',
    },
    ShareModal: {
      title: 'Tentukan makan malam bersama.',
      subtitle:
        'Bagikan folder ini agar resep langsung tersambung dengan pasangan atau teman serumah Anda.',
      buttonText: 'Kirim Tautan lewat SMS',
    },
    FolderInfo: {
      Edit: 'Edit',
      Add: 'Tambahkan ke folder ini',
      Delete: 'Hapus folder',
      ManageCollaborators: 'Kelola Kolaborator',
      Viewer: 'Pelihat',
      Admin: 'Admin',
      Editor: 'Editor',
      LeaveThisFolder: 'Tinggalkan folder ini',
      Remove: 'Hapus dari folder',
    },
    DeleteFolder: {
      title: 'Hapus folder ini?',
      primaryButtonText: 'Ya, saya ingin menghapus',
      secondaryButtonText: 'Membatalkan',
    },
    InviteToList: {
      EmptyFriends:
        'Untuk berkolaborasi di sebuah folder, Anda harus berteman dengan pengguna tersebut. Tambahkan teman dengan saling mengikuti.',
      AllFriendsAdded: 'Semua teman Anda sudah berkolaborasi di folder ini.',
    },
    AddRecipesToFolderItems: {
      title: 'Simpan resep pertama Anda untuk ditambahkan ke folder ini',
      noMoreRecipesToAdd: 'Semua resep Anda sudah ditambahkan, simpan resep berikutnya',
      primaryText: 'Simpan resep pertama Anda!',
      secondaryText: 'Simpan resep Anda berikutnya!',
      SearchPlaceholder: 'Cari resep...',
      YourRecipes: 'Resep Anda',
      RecentSearches: 'Pencarian terakhir',
    },
    AddRecipeToFolder: {
      title: 'Tambahkan Resep ke Folder',
      SearchPlaceholder: 'Cari resep Anda...',
      LookingForMatches: 'Mencari yang cocok...',
      NoResultsFound: 'Tidak ada hasil',
      AddFailed: 'Tidak dapat ditambahkan',
    },
    ShareLink: {
      message: 'Bergabunglah dengan folder "{{folderName}}" di Tavo!',
    },
    ShareInvite: {
      title: 'Anda diundang ke sebuah folder',
      alreadyCollaborator: 'Anda sudah menjadi kolaborator!',
      invitedBy: 'Diundang oleh {{inviterName}}',
      autoFriendNote: 'Dengan menerima, Anda berdua juga akan menjadi teman',
      acceptButton: 'Terima & Gabung ke Folder',
      openFolder: 'Buka Folder',
      errorTitle: 'Kesalahan Undangan',
      dismiss: 'Menutup',
      processing: 'Memproses Undangan...',
      pleaseWait: 'Mohon tunggu, kami sedang memproses undangan Anda',
      success: 'Anda sekarang memiliki akses ke folder ini!',
      error: 'Undangan folder gagal diterima',
      notFoundError: 'Undangan ini tidak valid atau tidak tersedia lagi.',
      expiredError: 'Undangan ini sudah kedaluwarsa.',
      alreadyProcessedError: 'Undangan ini sudah digunakan.',
      selfInviteError: 'Anda tidak dapat menerima undangan Anda sendiri.',
      resourceMissingError: 'Folder ini sudah tidak ada.',
      timeoutError: 'Undangan terlalu lama diproses. Silakan periksa koneksi Anda dan coba lagi.',
    },
  },
  EditFolder: {
    leftText: 'Membatalkan',
    text: 'Edit Folder',
    Save: 'Menyimpan',
    FolderName: 'Nama folder',
    FolderDescription: 'Tambahkan deskripsi folder Anda',
    RemoveRecipe: 'Hapus {{name}}',
  },
  HomeSearch: {
    SearchFilters: {
      Folders: 'Folder',
      Recipes: 'Resep',
    },
    SearchResults: {
      Unavailable: 'Pencarian tidak tersedia',
    },
    ClearSearch: 'Hapus pencarian',
    EmptyView: {
      RecipesSearch: 'Tidak ada resep yang cocok dengan pencarian Anda.',
      FoldersSearch: 'Tidak ada folder yang cocok dengan pencarian Anda.',
      Folders: 'Anda belum punya folder. Ketuk tombol plus di beranda untuk menambahkan folder.',
      Recipes: 'Anda belum punya resep. Ketuk tombol plus di beranda untuk menambahkan resep.',
    },
  },
  BrowserViewer: {
    notRecipe: 'Buka Resep untuk Diimpor',
    recipe: 'Simpan resep ini di Tavo',
    validating: 'Memeriksa resep...',
  },
  ImportNote: {
    title: 'Impor Resep dari Teks',
    placeholder: 'Tempelkan atau ketik resep yang ingin Anda impor',
    import: 'Mengimpor',
    paste: 'Menempelkan',
    done: 'Selesai',
    dialogueModal: {
      title: 'Kembali?',
      body: 'Keluar tanpa mengimpor',
      primaryButtonText: 'Ya, kembali',
      secondaryButtonText: 'Membatalkan',
    },
    maxCharacters: 'Jumlah karakter maksimal adalah {{count}}',
    validation: {
      emptyText: {
        title: 'Silakan masukkan resep',
        message: 'Anda perlu memasukkan teks sebelum mengimpor.',
        buttonText: 'OKE',
      },
      textTooLong: {
        title: 'Resep terlalu panjang',
        message:
          'Resep Anda harus kurang dari {{maxCharacters}} karakter. Panjang saat ini: {{currentLength}}',
        buttonText: 'OKE',
      },
    },
  },
  RecipeProcessing: {
    processing: 'Memproses...',
    queued: 'Selanjutnya...',
    deleteConfirmTitle: 'Hapus resep?',
    deleteConfirmBody: 'Pemrosesan resep ini macet. Penghapusan tidak dapat dibatalkan.',
    deleteConfirmPrimary: 'Menghapus',
    deleteConfirmSecondary: 'Membatalkan',
    deleteErrorTitle: 'Gagal menghapus',
    deleteErrorBody: 'Terjadi kesalahan saat menghapus resep ini. Silakan coba lagi.',
    deleteErrorPrimary: 'OKE',
    cancelConfirmTitle: 'Batalkan impor?',
    cancelConfirmBody: 'Resep ini akan dihapus dari antrean impor.',
    cancelConfirmPrimary: 'Batalkan Impor',
    cancelConfirmSecondary: 'Simpan saja',
  },
  AskKiroCardContainer: {
    title: 'Asisten resep',
    ScaleAndConvert: {
      title: 'Ubah porsi dan satuan',
    },
    AddToGroceryList: {
      title: 'Tambahkan ke daftar belanjaan',
    },
  },
  GlobalLoadingFull: {
    title: 'Sedang masuk',
  },
  GlobalErrorModalText: {
    GeneralError: {
      title: 'Terjadi kesalahan',
      primaryButtonText: 'OKE',
      body: 'Silakan coba lagi nanti.',
    },
    FolderNotFound: {
      title: 'Folder tidak ditemukan',
      body: 'Folder yang Anda cari tidak ada.',
    },
    FolderDeleted: {
      title: 'Folder dihapus',
      body: 'Folder ini telah dihapus oleh pemiliknya.',
    },
    FolderLoadTimeout: {
      title: 'Folder tidak dapat dimuat',
      body: 'Folder terlalu lama dimuat. Silakan periksa koneksi Anda dan coba lagi.',
    },
    BrowserError: {
      title: 'Kesalahan Peramban',
      bodyWithDescription: 'Peramban mengalami kesalahan teknis: {{error}}',
      loadFailed: 'Halaman gagal dimuat',
      serverError: 'Kesalahan server ({{status}})',
    },
    BrowserContentBlocked: {
      title: 'Konten Diblokir',
      body: 'Situs web atau pencarian ini diblokir karena mungkin berisi konten yang tidak pantas.',
      bodyInappropriateTerms:
        'Pencarian atau URL Anda berisi kata yang tidak diizinkan dalam mode penjelajahan aman.',
      bodyAppStoreViolation:
        'Situs web ini diblokir karena mungkin berisi konten yang melanggar pedoman App Store.',
    },
    BrowserInvalidUrl: {
      title: 'URL Tidak Valid',
      body: 'Silakan masukkan alamat situs web yang valid.',
    },
    BrowserPageLoadError: {
      refused:
        'Situs web ini hanya dapat dibuka di tab browser tersendiri. Resepnya tetap dapat diimpor lewat tautannya.',
      title: 'Kesalahan Peramban',
      body: 'Halaman gagal dimuat. Silakan coba lagi.',
    },
  },
  ErrorMessages: {
    RecipeImport: {
      title: 'Resep gagal diimpor',
      failedToProcess: 'Resep gagal diproses',
      unusablePhotos:
        'Maksimal {{most}} foto dapat diimpor sekaligus, berupa file JPG, PNG, HEIC, atau WebP berukuran paling besar {{megabytes}} MB.',
      networkError:
        'Kesalahan jaringan atau koneksi. Silakan periksa koneksi internet Anda dan coba lagi.',
      MultipleImages: {
        title: 'Beberapa Gambar Terdeteksi',
        message:
          'Apakah gambar-gambar ini dari resep yang berbeda, atau beberapa halaman dari resep yang sama?',
        differentRecipes: 'Resep Berbeda',
        sameRecipe: 'Resep yang Sama',
      },
    },
    Buttons: {
      tryAgain: 'Coba Lagi',
      cancel: 'Membatalkan',
      ok: 'OKE',
    },
    General: {
      title: 'Kami mohon maaf :(',
      body: 'Terjadi kesalahan. Jangan khawatir, tim kami sedang menanganinya!',
    },
  },
  CreateRecipe: {
    title: 'Buat Resep',
    header: {
      Next: 'Berikutnya',
    },
    RecipeNameCard: {
      TitleExpanded: 'Nama Resep?',
      TitleCollapsed: 'Nama',
      About: 'Tentang',
    },
    SaveToFolder: {
      title: 'Simpan ke folder',
      save: 'Menyimpan',
      newFolder: 'Folder Baru',
    },
  },
  UseRecipeFieldInfo: {
    EditRecipeName: {
      NamePlaceholder: 'Tulis nama resep Anda',
      AboutPlaceholder: 'Tulis deskripsi',
      Rules: {
        Required: 'Nama wajib diisi',
      },
    },
  },
  RecipeMediaCard: {
    title: 'Foto',
  },
  RecipeNotesCard: {
    title: 'Catatan',
    placeholder: '+ Tambahkan catatan',
  },
  RecipeDirectionsCard: {
    title: 'Cara membuat',
    addStep: '+ Tambahkan langkah berikutnya di sini',
    step: 'Langkah',
    sectionPlaceholder: 'Cara membuat (Bagian)',
    directionPlaceholder: '+ Tambahkan langkah...',
    sectionDialogueModal: {
      title: 'Hapus Bagian?',
      body: 'Semua langkah di bagian ini juga akan dihapus.',
      primaryButtonText: 'Ya, hapus bagian',
      secondaryButtonText: 'Membatalkan',
    },
    directionDialogueModal: {
      title: 'Hapus langkah ini?',
      primaryButtonText: 'Ya, hapus langkah',
      body: 'Langkah ini akan dihapus.',
    },
  },
  RecipeIngredientsCard: {
    title: 'Bahan-bahan',
    sectionPlaceholder: 'Bahan-bahan (Bagian)',
    ingredientPlaceholder: '+ Tambahkan bahan...',
    ingredientCount_one: '{{count}} bahan',
    ingredientCount_other: '{{count}} bahan',
    rules: {
      Required: 'Setidaknya satu bahan wajib diisi',
    },
    dialogueModal: {
      title: 'Hapus Bagian?',
      body: 'Semua bahan di bagian ini juga akan dihapus.',
      primaryButtonText: 'Ya, hapus bagian',
      secondaryButtonText: 'Membatalkan',
    },
  },
  Editor: {
    Edit: 'Edit {{name}}',
    Delete: 'Hapus {{name}}',
    Photo: 'Foto {{number}}',
    PhotoOf: 'Foto {{number}}, {{name}}',
    Play: 'Putar video',
    Fewer: 'Lebih sedikit',
    More: 'Lebih banyak',
    SaveFailed: 'Resep gagal disimpan. Silakan coba lagi.',
    PhotosFailed:
      'Satu atau beberapa foto gagal diunggah. Silakan periksa koneksi Anda dan coba lagi.',
  },
  RecipeDetailsCard: {
    title: 'Detail',
    Servings: 'Porsi',
    Prep: 'Persiapan',
    Cook: 'Memasak',
  },
  EditNote: {
    footer: {
      DialogueModal: {
        title: 'Hapus Catatan?',
        primaryButtonText: 'Ya, hapus',
        secondaryButtonText: 'Membatalkan',
      },
    },
  },
  RecipeDescriptionInputPresenter: {
    DialogueModal: {
      title: 'Kembali?',
      body: 'Keluar tanpa menyimpan deskripsi',
      primaryButtonText: 'Ya, kembali',
      secondaryButtonText: 'Membatalkan',
    },
  },
  ScanScreen: {
    Header: 'Impor dengan gambar',
    title1: 'Mulai dengan foto',
    subtitle1: 'Ambil hingga 3 foto dan minta Tavo mengimpor resepnya',
    title2: 'Foto sempurna',
    subtitle2: 'Gunakan foto yang memuat bahan dan cara membuat untuk mengimpor resep.',
    takePhotos: 'Ambil foto (hingga 3)',
    PermissionRequired: 'Izin Diperlukan',
    PleaseAllowAccess: 'Izinkan akses ke pustaka foto Anda untuk memilih gambar.',
    OpenSettings: 'Buka Pengaturan',
    Cancel: 'Membatalkan',
  },
  ScanImageUpload: {
    Header: 'Unggah gambar',
    title1: 'Pilih Foto di pustaka Anda',
    subtitle1: 'Pilih hingga 3 foto dan minta Tavo mengimpor resepnya',
    title2: 'Foto sempurna',
    subtitle2: 'Gunakan foto yang memuat bahan dan cara membuat untuk mengimpor resep.',
    title3: 'Terang dan Jelas',
    subtitle3:
      'Pastikan gambar Anda diambil dengan cahaya yang baik dan merata agar detailnya mudah dilihat.',
    subtitle4: 'Jangan tampilkan pesan ini lagi',
    selectFromGallery: 'Pilih dari Galeri (hingga 3)',
  },
  ScanPending: {
    textroations: {
      ScanningRecipe: 'Memindai Resep',
      FindingAttributes: 'Mencari Keterangan',
      FormattingRecipe: 'Merapikan Resep',
      GeneratingDirections: 'Menyusun Langkah',
      FindingNotes: 'Mencari Catatan',
      Gatheringnecessaryequipment: 'Mengumpulkan peralatan yang diperlukan',
      Finalizing: 'Menyelesaikan',
    },
  },
  RecipeInfo: {
    Share: 'Membagikan',
    Recipe: 'Resep •',
    DeleteRecipe: 'Hapus Resep',
    RemoveRecipeFromFolder: 'Hapus Resep dari Folder ini',
    DialogueModal: {
      title: 'Keluarkan resep dari',
      remove: 'mengeluarkan',
      delete: 'menghapus',
      body1: ' juga akan ',
      body2: ' bagi semua orang yang Anda beri akses ke folder ini.',
      primaryButtonText: 'Ya, saya ingin',
      secondaryButtonText: 'Membatalkan',
      removed: 'dikeluarkan',
      deleted: 'dihapus',
      titleRemove: "Keluarkan resep dari '{{name}}'?",
      titleDelete: "Hapus '{{name}}'?",
    },
  },
  RecipeActionsMenu: {
    Deleting: 'Menghapus resep...',
    AddToFolder: 'Tambahkan ke folder',
    Edit: 'Edit',
    Share: 'Membagikan',
    DeleteRecipe: 'Hapus Resep',
    DialogueModal: {
      title: "Hapus '{{recipeName}}'?",
      body1: "'{{recipeName}}' akan dihapus secara permanen. Tindakan ini tidak dapat dibatalkan.",
      primaryButtonText: 'Ya, saya ingin menghapus',
      secondaryButtonText: 'Membatalkan',
    },
  },
  FolderActionsMenu: {
    Title: 'Tindakan Folder',
    ViewersCannotInvite: 'Pelihat tidak dapat mengundang',
    Deleting: 'Menghapus folder...',
    Share: 'Membagikan',
    Edit: 'Edit',
    DeleteFolder: 'Hapus Folder',
    DeleteFolderModal: {
      title: 'Hapus folder ini?',
      body: 'akan dihapus secara permanen. Tindakan ini tidak dapat dibatalkan.',
      primaryButtonText: 'Ya, hapus',
      secondaryButtonText: 'Membatalkan',
    },
  },
  CreatorActionsMenu: {
    Title: 'Tindakan Kreator',
    ViewProfile: 'Lihat Profil',
    Share: 'Membagikan',
  },
  FolderListItem: {
    Recipes_one: 'resep tersimpan',
    Recipes_other: 'resep tersimpan',
    NoRecipes: 'Tidak ada resep tersimpan',
  },
  GeneralErrorModal: {
    title: 'Kesalahan',
    body: 'Silakan coba lagi nanti',
    primaryButtonText: 'OKE',
  },
  AuthScreens: {
    OrSocial: 'atau',
    InputFields: {
      Email: 'Email',
      Password: 'Kata sandi',
    },
    SignUp: {
      Title: 'Buat Akun',
      SocialButtons: {
        Google: 'Lanjutkan dengan Google',
        Apple: 'Lanjutkan dengan Apple',
      },
      SignUpButton: 'Daftar',
      PasswordRequirements:
        'Kata sandi Anda harus berisi minimal 8 karakter. Sebaiknya sertakan minimal 1 karakter khusus.',
      FormRules: {
        Email: {
          Required: 'Email wajib diisi',
          Error: 'Silakan masukkan alamat email yang valid.',
        },
        Password: {
          Required: 'Kata sandi wajib diisi',
          Error: 'Kata sandi harus minimal 8 karakter.',
        },
      },
      SignUpError: {
        Unknown: 'Terjadi kesalahan, silakan coba lagi nanti',
        AccountAlreadyExistsError: 'Email ini sudah terhubung ke sebuah akun.',
      },
    },
    Login: {
      Title: 'Masuk',
      ForgotPasswordButton: 'Lupa kata sandi?',
      LogInButton: 'Masuk',
      SocialButtons: {
        Google: 'Lanjutkan dengan Google',
        Apple: 'Lanjutkan dengan Apple',
      },
      FormRules: {
        Email: {
          Required: 'Email wajib diisi',
          Error: 'Silakan masukkan alamat email yang valid.',
        },
        Password: {
          Required: 'Kata sandi wajib diisi',
          Error: 'Kata sandi wajib diisi',
        },
      },
      LoginError: {
        UserNotFound: 'Email atau kata sandi tidak valid',
        Unknown: 'Terjadi kesalahan, silakan coba lagi nanti',
      },
    },
    ForgotPassword: {
      FormRules: {
        Email: {
          Required: 'Email wajib diisi',
          Error: 'Silakan masukkan alamat email yang valid.',
        },
      },
      Description:
        'Masukkan alamat email yang Anda gunakan untuk masuk, dan kami akan mengirimkan email untuk mengatur ulang kata sandi Anda.',
      SendLinkButton: 'Kirim tautan',
      Title: 'Lupa Kata Sandi',
      DialogueModal: {
        Title: 'Periksa kotak masuk Anda',
        Body: 'Jika ada akun dengan alamat email ini, kami telah mengirimkan email untuk mengatur ulang kata sandinya. Silakan periksa kotak masuk Anda.',
        PrimaryButtonText: 'OKE',
      },
      Error: {
        Unknown: 'Terjadi kesalahan, silakan coba lagi nanti',
      },
    },
  },
  GlobalErrorModal: {
    ShareLinkError: {
      title: 'Tautan Gagal Dibagikan',
      body: 'Kami mohon maaf atas ketidaknyamanannya, silakan coba lagi nanti',
      primaryButtonText: 'Oke, mengerti!',
    },
    RecipeProcessingError: {
      title: 'Resep Gagal Diproses',
      body: 'Kami mohon maaf atas ketidaknyamanannya. Jangan khawatir, kami akan menanganinya dan memberi tahu Anda setelah resep selesai diproses',
      primaryButtonText: 'Oke, mengerti!',
    },
    BrowserError: {
      title: 'Resep Gagal Diproses lewat Peramban',
      body: 'Kami mohon maaf atas ketidaknyamanannya. Jangan khawatir, kami akan menanganinya dan memberi tahu Anda setelah resep selesai diproses',
      primaryButtonText: 'Oke, mengerti!',
    },
    RecipeScanningError: {
      title: 'Resep Gagal Dipindai',
      body: 'Kami mohon maaf atas ketidaknyamanannya. Jangan khawatir, kami akan menanganinya dan memberi tahu Anda setelah resep selesai dipindai',
      primaryButtonText: 'Oke, mengerti!',
    },
    GenericError: {
      title: 'Terjadi kesalahan',
      body: 'Silakan coba lagi.',
    },
  },
  RecipePreviewScreen: {
    MenuOptions: {
      SaveToKitchen: 'Simpan Resep ini',
      EditRecipe: 'Edit Resep',
      DeleteRecipe: 'Hapus Resep',
      AddToFolder: 'Tambahkan ke Folder',
      ExportAsPDF: 'Ekspor sebagai PDF',
      ReportAnIssue: 'Laporkan Masalah',
    },
    Timer: {
      Prep: 'Persiapan',
      Cook: 'Memasak',
      AlreadyRunning: 'Timer sudah berjalan',
      Replace: 'Mengganti',
    },
    LeaveCooking: {
      title: 'Tinggalkan resep ini?',
      body: 'Timer dan tanda centangnya akan hilang.',
    },
    ActionButtons: {
      Servings_one: '{{count}} porsi',
      Servings_other: '{{count}} porsi',
      Share: 'Membagikan',
    },
    Translation: {
      Translating: 'Menerjemahkan resep...',
      ErrorTitle: 'Penerjemahan Gagal',
      ErrorMessage: 'Resep tidak dapat diterjemahkan. Silakan coba lagi.',
    },
    MultiTabButton: {
      Ingredients: 'Bahan-bahan',
      Directions: 'Cara membuat',
    },
    NotesCard: {
      title: 'Catatan',
    },
    NutritionFactsCard: {
      title: 'Nutrisi • Satu Porsi',
      calories: 'Kalori',
      dailyValue: 'Nilai Harian',
      protein: 'Protein',
      carbs: 'Karbo',
      fat: 'Lemak',
      perServing: 'Per Porsi',
      dayCal: 'Diet {{calorieGoal}} kkal/hari',
      Macronutrients: {
        title: 'Makronutrien',
        Carbohydrates: 'Karbohidrat',
        Protein: 'Protein',
        Fiber: 'Serat',
        'Saturated Fat': 'Lemak Jenuh',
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
          Iron: 'Zat Besi',
          Phosphorus: 'Fosfor',
          Potassium: 'Kalium',
          Zinc: 'Seng',
          Copper: 'Tembaga',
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
        title: 'Nutrisi Lainnya',
      },
    },
    DialogueModal: {
      title: 'Hapus Resep?',
      body: 'Semua orang yang telah menyimpannya juga akan kehilangan resep ini.',
      primaryButtonText: 'Ya, hapus resep',
      secondaryButtonText: 'Membatalkan',
    },
    PlatesEducation: {
      NewFeatureBadge: 'Fitur baru',
      Title: 'Tunjukkan hasil masakan Anda',
      Subtitle: 'Tambahkan foto Anda sendiri ke resep yang sudah Anda buat',
      CtaUpload: 'Unggah piring pertama Anda',
    },
    ReduceRecipeCostEducation: {
      Title: 'Kurangi biaya resep',
      Subtitle: 'Dapatkan versi lebih murah dari resep apa pun.',
      CtaTryItNow: 'Coba sekarang',
    },
    LoadingNutrition: 'Memuat nutrisi...',
    ErrorModals: {
      RecipeNotFound: {
        Title: 'Resep tidak ditemukan',
        Message: 'Kami tidak dapat menemukan resep ini.',
      },
    },
    ForkedRecipe: {
      Title: 'Diedit oleh Anda',
    },
  },
  RecipePreviewScreenAddRecipeToGroceryList: {
    HeaderTitle: 'Tambahkan resep ke daftar belanjaan',
    Subtitle: 'Tambahkan ke Belanjaan',
    AddButton_one: 'Tambahkan {{count}} item',
    AddButton_other: 'Tambahkan {{count}} item',
    DialogueModal: {
      Title: 'Resep Sudah Ditambahkan',
      Body: '{{recipeName}} sudah ada di daftar belanjaan ini. Apakah Anda ingin mengganti bahan yang ada?',
      PrimaryButtonText: 'Mengganti',
      SecondaryButtonText: 'Membatalkan',
    },
  },
  RecipePreview: {
    Ingredients: 'Bahan-bahan',
    Directions: 'Cara membuat',
    Notes: 'Catatan',
    NoIngredients: 'Tidak ada bahan di postingan ini',
    NoIngredientsSubtext: 'Kreator tidak menuliskan bahan-bahannya',
    NoDirections: 'Tidak ada cara membuat di postingan ini',
    NoDirectionsSubtext: 'Kreator tidak menuliskan cara membuatnya',
    NoIngredientsYet: 'Belum ada bahan',
    NoDirectionsYet: 'Belum ada cara membuat',
    DmcaUnavailable: 'Resep tidak tersedia',
    DmcaUnavailableSubtext: 'Kreator telah menghapusnya.',
    ReportMissingInfo: 'Laporkan Info yang Kurang',
    ImportOutcome: {
      SeeWhyLink: 'Mengapa ini terjadi',
      EducationCta: 'Lihat cara membagikannya dengan benar',
      Platform: {
        Instagram: 'Instagram',
        TikTok: 'TikTok',
        YouTube: 'YouTube',
        Pinterest: 'Pinterest',
        Facebook: 'Facebook',
        Web: 'situs web',
        Photo: 'foto',
        Text: 'teks',
        Source: 'sumber',
      },
      AccessBlocked: {
        GeneralTitle: 'Kami tidak dapat mengakses postingan {{platform}} ini',
        GeneralSubtext:
          'Postingan ini privat atau memerlukan login. Tavo hanya dapat mengimpor konten publik yang boleh kami baca dari {{platform}}.',
        IngredientsTitle: 'Bahan tidak tersedia',
        IngredientsSubtext: 'Postingan {{platform}} ini privat, dibatasi, atau memerlukan login.',
        DirectionsTitle: 'Cara membuat tidak tersedia',
        DirectionsSubtext: 'Postingan {{platform}} ini privat, dibatasi, atau memerlukan login.',
      },
      ContentGone: {
        GeneralTitle: 'Postingan {{platform}} ini tidak tersedia lagi',
        GeneralSubtext:
          'Mungkin kreator telah menghapus, menarik, atau mengubahnya menjadi privat.',
        IngredientsTitle: 'Bahan tidak tersedia',
        IngredientsSubtext: 'Postingan {{platform}} aslinya tidak dapat diakses lagi.',
        DirectionsTitle: 'Cara membuat tidak tersedia',
        DirectionsSubtext: 'Postingan {{platform}} aslinya tidak dapat diakses lagi.',
      },
      UnsupportedFormat: {
        GeneralTitle: 'Format tautan ini tidak didukung',
        GeneralSubtext: 'Gunakan URL postingan permanen (bukan tautan sementara atau kedaluwarsa).',
      },
      NotARecipePhoto: {
        GeneralTitle: 'Ini tidak terlihat seperti gambar resep',
        GeneralSubtext:
          'Coba foto atau tangkapan layar yang jelas dengan bahan dan langkah yang terlihat.',
        SectionTitle: 'Ini tidak terlihat seperti gambar resep',
        SectionSubtext:
          'Coba gambar yang lebih jelas dengan teks bahan dan cara membuat yang lengkap.',
      },
      NotRecipeText: {
        GeneralTitle: 'Teks ini tidak terlihat seperti resep lengkap',
        GeneralSubtext: 'Tempelkan bahan beserta takarannya dan cara membuat langkah demi langkah.',
        SectionTitle: 'Teks ini tidak terlihat seperti resep lengkap',
        SectionSubtext: 'Sertakan takaran bahan dan langkah memasak yang jelas.',
      },
      LinkDidNotWork: {
        GeneralTitle: 'Kami tidak dapat membuka tautan {{platform}} ini',
        GeneralSubtext:
          'Bagikan ulang dari {{platform}} ke Tavo, atau salin lagi URL lengkap postingannya.',
      },
      TransientRetry: {
        GeneralTitle: 'Masalah koneksi dengan {{platform}}',
        GeneralSubtext: 'Biasanya hanya sementara. Coba lagi dalam beberapa menit.',
      },
      SomethingWentWrong: {
        GeneralTitle: 'Kami tidak dapat menyelesaikan impor ini',
        GeneralSubtext:
          'Silakan coba lagi. Jika terus terjadi, laporkan dan kami akan menyelidikinya.',
      },
      NoRecipeDetected: {
        Social: {
          GeneralTitle: 'Kami tidak menemukan resep lengkap di postingan {{platform}} ini',
          GeneralSubtext:
            'Kami memeriksa keterangan dan metadata yang ada, tetapi bahan dan langkah yang tersusun belum cukup.',
          IngredientsTitle: 'Tidak ada bahan di postingan {{platform}} ini',
          IngredientsSubtext:
            'Resepnya mungkin hanya ada di dalam video, komentar, atau tautan luar.',
          DirectionsTitle: 'Tidak ada cara membuat di postingan {{platform}} ini',
          DirectionsSubtext:
            'Cara membuatnya mungkin hanya ada di dalam video, komentar, atau tautan luar.',
        },
        Blog: {
          GeneralTitle: 'Kami tidak menemukan resep di halaman ini',
          GeneralSubtext: 'Halaman berhasil dimuat, tetapi tidak terlihat seperti halaman resep.',
          IngredientsTitle: 'Tidak ada bahan di halaman ini',
          IngredientsSubtext:
            'Coba URL langsung ke resepnya, bukan beranda, kategori, atau halaman hasil pencarian.',
          DirectionsTitle: 'Tidak ada cara membuat di halaman ini',
          DirectionsSubtext:
            'Coba URL langsung ke resepnya, bukan beranda, kategori, atau halaman hasil pencarian.',
        },
        Image: {
          GeneralTitle: 'Kami tidak dapat membaca resep dari gambar ini',
          GeneralSubtext: 'Pastikan gambarnya tajam dan seluruh teks resep terlihat.',
          IngredientsTitle: 'Tidak ada bahan di gambar ini',
          IngredientsSubtext: 'Coba gambar yang lebih jelas dengan daftar bahan yang lengkap.',
          DirectionsTitle: 'Tidak ada cara membuat di gambar ini',
          DirectionsSubtext: 'Coba gambar yang lebih jelas dengan semua langkahnya.',
        },
        Note: {
          GeneralTitle: 'Kami tidak menemukan resep lengkap dalam teks ini',
          GeneralSubtext:
            'Tambahkan takaran bahan dan cara membuat langkah demi langkah untuk hasil terbaik.',
          IngredientsTitle: 'Tidak ada bahan dalam teks ini',
          IngredientsSubtext:
            'Tambahkan nama bahan beserta takarannya (misalnya: 1 cangkir tepung).',
          DirectionsTitle: 'Tidak ada cara membuat dalam teks ini',
          DirectionsSubtext: 'Tambahkan petunjuk langkah demi langkah yang jelas.',
        },
      },
      SeeWhy: {
        Title: 'Detail impor',
        Headline: 'Yang terjadi di {{platform}}',
        ReasonsTitle: 'Mengapa mungkin tidak berhasil',
        NextStepsTitle: 'Coba langkah ini',
        AccessBlocked: {
          Bullet1: 'Postingan ini privat, dibatasi, atau memerlukan login di {{platform}}.',
          Bullet2: 'Minta tautan postingan publik atau URL resep di web.',
          Bullet3: 'Atau tempelkan bahan dan langkahnya secara manual.',
        },
        ContentGone: {
          Bullet1:
            'Postingan {{platform}} ini mungkin telah dihapus, ditarik, atau dijadikan privat.',
          Bullet2: 'Buka tautan aslinya di {{platform}} untuk memastikan masih tersedia.',
        },
        UnsupportedFormat: {
          Bullet1: 'Jenis tautan ini tidak dapat diimpor.',
          Bullet2: 'Bagikan URL postingan, reel, video, atau resep yang permanen.',
        },
        NotARecipePhoto: {
          Bullet1: 'Kami tidak menemukan teks resep yang tersusun di gambar ini.',
          Bullet2: 'Ambil ulang fotonya agar bahan dan langkah terlihat jelas dan utuh.',
        },
        NoRecipeDetected: {
          Social: {
            Bullet1: 'Teks resep di postingan ini tidak cukup.',
            Bullet2: 'Resep lengkap sering ada di komentar, tautan bio, atau situs web.',
            Bullet3: 'Coba impor tautan itu, atau tempelkan teks resepnya.',
          },
          Blog: {
            Bullet1: 'Tautan ini tampaknya bukan halaman resep (beranda, halaman kategori, dll.).',
            Bullet2: 'Gunakan URL langsung ke resep dengan bahan dan petunjuknya.',
          },
          Image: {
            Bullet1: 'Teks di gambar kurang terbaca untuk mengambil resepnya dengan andal.',
            Bullet2:
              'Gunakan gambar beresolusi lebih tinggi dengan teks bahan dan langkah yang lengkap.',
          },
          Note: {
            Bullet1: 'Kami tidak menemukan bahan sekaligus cara membuat dalam teks ini.',
            Bullet2: 'Tempelkan resep lengkap dengan takaran dan langkah yang berurutan.',
          },
        },
        NotRecipeText: {
          Bullet1: 'Kami menemukan teks, tetapi susunannya tidak seperti resep lengkap.',
          Bullet2: 'Sertakan takaran bahan dan langkah memasak, lalu coba lagi.',
        },
        LinkDidNotWork: {
          Bullet1: 'Tautan {{platform}} ini mungkin tidak lengkap atau sudah kedaluwarsa.',
          Bullet2: 'Buka postingannya di {{platform}} dan bagikan lagi ke Tavo.',
        },
        TransientRetry: {
          Bullet1: '{{platform}} mungkin sedang membatasi jumlah permintaan.',
          Bullet2: 'Tunggu sebentar, lalu coba lagi tautan yang sama.',
        },
        TryNext: {
          Instagram: {
            Bullet1: 'Bagikan URL postingan publik (bukan konten privat).',
            Bullet2: 'Pastikan resepnya ada di keterangan atau komentar teratas.',
            Bullet3: 'Jika resepnya ada di tautan bio, impor langsung halaman web itu.',
          },
          TikTok: {
            Bullet1: 'Bagikan URL video TikTok yang publik.',
            Bullet2: 'Sertakan teks resep di keterangan atau komentar.',
            Bullet3: 'Jika kreator menautkan halaman resep, impor langsung tautan itu.',
          },
          YouTube: {
            Bullet1: 'Bagikan URL video yang publik.',
            Bullet2: 'Gunakan video atau deskripsi dengan bahan dan langkah tertulis.',
            Bullet3: 'Jika resepnya ada di tautan deskripsi, impor halaman web itu.',
          },
          Pinterest: {
            Bullet1: 'Buka Pin dan bagikan URL langsungnya.',
            Bullet2: 'Gunakan Pin yang memuat teks resep atau tautan ke resep.',
            Bullet3: 'Jika Pin mengarah ke situs resep, impor langsung halaman web itu.',
          },
          Facebook: {
            Bullet1: 'Bagikan tautan postingan publik.',
            Bullet2: 'Gunakan postingan dengan teks resep di keterangan atau komentar.',
            Bullet3: 'Jika ada tautan resep luar, impor halaman itu.',
          },
          Web: {
            Bullet1: 'Gunakan URL halaman resep yang tepat (bukan beranda atau kategori).',
            Bullet2: 'Pastikan bahan dan cara membuat terlihat di halaman.',
            Bullet3: 'Sebisa mungkin hindari halaman berbayar atau yang diblokir.',
          },
          Default: {
            Bullet1: 'Gunakan tautan langsung ke sumber resep yang publik.',
            Bullet2: 'Utamakan sumber dengan teks bahan dan cara membuat yang jelas.',
          },
        },
      },
    },
    NutritionPanel: {
      title: 'Nutrisi',
      calories: 'Kalori',
      dailyValue: 'Nilai Harian',
      protein: 'Protein',
      carbs: 'Karbo',
      fat: 'Lemak',
      perServing: 'Per Porsi',
      dayCal: 'Diet {{calorieGoal}} kkal/hari',
    },
  },
  Reviews: {
    Title: 'Ulasan',
    AnonymousUser: 'Anonim',
    YouBadge: 'Anda',
    ExampleBadge: 'Contoh',
    ReviewRecipe: 'Ulas resep',
    AddFirst: 'Beri ulasan',
    StarsOf: '{{rating}} dari 5 bintang',
    LikeOf: 'Suka ulasan {{name}}',
    MoreOf: 'Lainnya untuk ulasan {{name}}',
    PhotoOf: 'Foto dari ulasan {{name}}',
    EditYourReview: 'Edit ulasan Anda',
    ShowMore: 'Tampilkan ulasan lainnya',
    LoadMoreError: 'Ulasan lain tidak dapat dimuat. Ketuk untuk mencoba lagi.',
    RatingsLabel_one: '{{count}} penilaian',
    RatingsLabel_other: '{{count}} penilaian',
    ReviewsLabel_one: '{{count}} ulasan',
    ReviewsLabel_other: '{{count}} ulasan',
    DeleteError: 'Terjadi kesalahan. Silakan coba lagi.',
    Cancel: 'Membatalkan',
    Report: {
      Title: 'Laporkan ulasan ini?',
      Subtitle: 'Bantu kami memahami masalahnya',
      Confirm: 'Melaporkan',
      DetailPlaceholder: 'Detail tambahan (opsional)',
      SuccessTitle: 'Laporan terkirim',
      SuccessBody: 'Terima kasih telah melaporkannya. Tim kami akan meninjaunya.',
      Reasons: {
        inappropriate: 'Tidak pantas',
        spam: 'Spam',
        off_topic: 'Di luar topik',
        harassment: 'Pelecehan',
        misinformation: 'Informasi palsu',
        other: 'Lainnya',
      },
    },
    Actions: {
      Edit: 'Edit',
      Delete: 'Menghapus',
      Report: 'Melaporkan',
      SendFriendRequest: 'Kirim permintaan pertemanan',
    },
    RatingStep: {
      Title: 'Bagaimana resepnya?',
      Subtitle: 'Bagikan pengalaman Anda kepada komunitas',
    },
    PhotoStep: {
      RemovePhoto: 'Hapus foto',
      Title: 'Tambahkan foto',
      Subtitle:
        'Tunjukkan kepada komunitas seperti apa hidangan Anda. (Opsional, tetapi kami ingin melihatnya!)',
      AddPhoto: 'Tambahkan foto',
      TakePhoto: 'Ambil foto',
      Preview: 'Pratinjau',
    },
    TextStep: {
      Title: 'Tulis ulasan',
      Subtitle: 'Bagikan detail yang berguna kepada komunitas',
      Placeholder: 'Apa yang akan Anda ubah? Bahan pengganti, tips, penyesuaian...',
    },
    Confirmation: {
      Title: 'Terima kasih telah berbagi',
      Subtitle:
        'Ulasan seperti milik Anda membantu orang lain memasak resep ini setiap hari. Teruslah mengulas!',
    },
    WriteReview: {
      Back: 'Kembali',
      Next: 'Berikutnya',
      Done: 'Selesai',
      ExitTitleEdit: 'Buang perubahan?',
      DiscardChanges: 'Buang perubahan',
      KeepEditing: 'Lanjut mengedit',
      ExitTitleNew: 'Buang ulasan?',
      DiscardReview: 'Ya, buang',
      KeepWriting: 'Lanjut menulis',
      ProfanityTitle: 'Ulasan tidak terkirim',
      ProfanityError:
        'Ulasan Anda berisi kata-kata yang tidak pantas. Silakan perbaiki sebelum mengirim.',
      ErrorTitle: 'Ulasan tidak dapat dikirim',
      ErrorBody: 'Terjadi kesalahan. Silakan coba lagi.',
      PhotoNotAdded: 'Ulasan Anda tersimpan, tetapi fotonya tidak dapat ditambahkan.',
      ReplacePlateTitle: 'Ganti piring yang ada?',
      ReplacePlateBody: 'Piring Anda untuk resep ini akan diganti dengan foto ulasan Anda.',
      ReplacePlateConfirm: 'Ya, ganti',
      ReplacePlateCancel: 'Membatalkan',
    },
    YourReviews: {
      ViewRecipe: 'Lihat resep',
      EmptyFirstTitle: 'Ulas resep pertama Anda!',
      EmptyTasteLine: 'Ulasan Anda mengajarkan selera Anda kepada Tavo',
      EmptyCta: 'Mengulas',
      EmptyTitle: 'Belum ada ulasan',
      FriendsOnly: 'Ulasan hanya terlihat oleh teman.',
      EmptySubtitle:
        'Saat Anda menilai dan mengulas resep, ulasannya akan muncul di sini untuk dilihat kembali.',
      DeleteTitle: 'Hapus ulasan?',
      DeleteError: 'Ulasan tidak dapat dihapus. Silakan coba lagi.',
      ConfirmDelete: 'Menghapus',
      CancelDelete: 'Membatalkan',
    },
    ShareCTA: {
      Title: 'Resep Diulas!',
      ShareButton: 'Bagikan resep ini',
      MaybeLater: 'Mungkin nanti',
      ShareMessage: 'Saya baru saja mengulas {{recipeName}} di Tavo! "{{reviewText}}"',
      ReviewCount: '{{ordinalCount}}',
      ShareMessageRatingOnly: 'Saya baru saja memberi {{recipeName}} {{stars}} bintang di Tavo!',
    },
    ShowMoreText: 'Selengkapnya',
  },
  ReportAnIssue: {
    Header: 'Laporkan Masalah',
    title: 'Laporkan masalah pada impor resep ini',
    subtitle:
      'Beri tahu kami apa yang salah saat mengimpor resep Anda agar kami dapat memperbaikinya!',
    AddDetails: 'Tambahkan Detail',
    subtitle2: 'Masukkan detail di sini',
    NoIngredientsPresetDetails: 'Bahan tidak muncul',
    NoDirectionsPresetDetails: 'Cara membuat tidak muncul',
    IssueAbout: 'Apa masalah Anda?',
    subtitle3: 'Pilih alasan',
    Cancel: 'Membatalkan',
    IssueOptions: {
      Option1: 'Masalah pada bahan',
      Option2: 'Masalah pada cara membuat',
      Option3: 'Keduanya',
      Option4: 'Lainnya',
    },
    CharacterLimit: 'karakter',
    Submit: 'Mengirim',
    DialogueModal: {
      title: 'Terima kasih atas laporannya!',
      body: 'Masukan Anda membantu kami membuat Tavo lebih baik. Kami segera menanganinya!',
      primaryButtonText: 'Oke',
    },
  },
  Social: {
    FriendsSection: {
      Title: 'Teman',
      AddFriendButton: 'Tambahkan teman',
    },
    FriendsPlates: {
      EmptyTitle: 'Lihat apa yang dimasak teman Anda',
      NoPlatesTitle: 'Belum ada piring dari teman',
      AddFriendsCta: 'Cari teman',
      SectionTitle: 'Piring teman',
    },
    TrendingPlates: {
      SectionTitle: 'Piring yang sedang tren',
    },
    CreatorsSection: {
      Title: 'Kreator',
    },
  },
  Creator: {
    Main: {
      title: 'Kreator',
      Explore: 'Jelajahi',
      Following: {
        title: 'Mengikuti',
        Following: 'Mengikuti',
        Empty: 'Kreator yang Anda ikuti akan muncul di sini',
      },
      Search: {
        Empty: 'Cari kreator dengan mengetikkan nama penggunanya',
        Error: 'Terjadi kesalahan, silakan coba lagi nanti',
        title: 'Cari kreator',
      },
    },
    Profile: {
      follow: 'Ikuti',
      following: 'Mengikuti',
      editProfile: 'Edit Profil',
    },
    Settings: {
      title: 'Pengaturan Profil Kreator',
      CreatorAccount: {
        title: 'Akun Kreator',
        ShareProfile: {
          title: 'Bagikan Profil',
          ShareProfile: 'Bagikan Profil',
          CopyLink: 'Salin Tautan',
        },
        ManageFolders: {
          title: 'Kelola folder',
        },
        ManageRecipes: 'Kelola resep',
        Earnings: {
          title: 'Pendapatan Anda',
          AddPayoutMethod: {
            title: 'Tambahkan metode pencairan',
            body: 'Agar dibayar, Anda perlu memberi tahu kami ke mana uang Anda harus dikirim.',
            Close: 'Menutup',
            SetUpPayouts: 'Atur pencairan',
          },
          TotalEstimatedRewards: {
            title: 'Total perkiraan imbalan hingga saat ini',
            ViewBalance: 'Lihat Saldo',
          },
          OverView: {
            title: 'Ringkasan',
            Last30days: '30 hari terakhir',
            EstimatedRewards: 'Perkiraan imbalan',
            TotalSubscriptions: 'Total langganan',
          },
        },
        PaymentsAndPayouts: 'Pembayaran & pencairan',
      },
    },
    Search: {
      NoRecipesSearch: 'Tidak ada resep yang cocok dengan pencarian Anda.',
      NoFoldersSearch: 'Tidak ada folder yang cocok dengan pencarian Anda.',
      NoRecipesDatabase: 'Kreator ini belum punya resep',
      NoFoldersDatabase: 'Kreator ini belum punya folder',
    },
    Errors: {
      CreatorNotFound: {
        Message: 'Kreator tidak ditemukan',
        ButtonText: 'Kembali',
      },
    },
  },
  ExportMarkdownBottomSheet: {
    SelectSectionsToInclude: 'Pilih bagian yang akan disertakan',
    Preview: 'Pratinjau',
    Copy: 'Menyalin',
    Copied: 'Tersalin!',
    MarkdownOptions: {
      RecipeName: 'Nama Resep',
      Description: 'Deskripsi',
      Times: 'Waktu (Persiapan, Memasak, Total)',
      Servings: 'Porsi',
      Ingredients: 'Bahan-bahan',
      Directions: 'Cara membuat',
      Notes: 'Catatan',
      Nutrition: 'Informasi Nutrisi',
    },
    Exporting: 'Sedang mengekspor...',
    Export: 'Mengekspor',
    ShareRecipeAsPDF: 'Bagikan {{recipeName}} sebagai PDF',
    ExportError: 'Resep gagal diekspor',
  },
  RecipeMarkdownFormatter: {
    RecipeName: 'Nama Resep',
    Description: 'Deskripsi',
    Times: {
      Prep: 'Persiapan',
      Cook: 'Memasak',
      Total: 'Total',
    },
    Servings: 'Porsi',
    Ingredients: 'Bahan-bahan',
    Directions: 'Cara membuat',
    Notes: 'Catatan',
    Nutrition: 'Informasi Nutrisi',
    TotalCalories: 'Total Kalori',
    Fat: 'Lemak',
    Carbohydrates: 'Karbohidrat',
    Protein: 'Protein',
  },
  CreatorKitchen: {
    Header: {
      Title: {
        Recipes: 'Kelola Resep',
        Folders: 'Kelola Folder',
        Default: 'Kelola dapur',
      },
      Filter: {
        All: {
          Recipes: 'Semua Resep',
          Folders: 'Semua Folder',
        },
        Private: 'Privat • Hanya Anda',
        PublicFree: 'Publik • Gratis',
        Default: 'Filter',
      },
    },
    CreateNew: {
      Recipe: 'Buat resep baru',
      Folder: 'Buat folder baru',
      Default: 'Buat baru',
    },
    SearchFieldHint: {
      Recipes: 'Cari resep Anda...',
      Folders: 'Cari folder Anda...',
      Default: 'Cari...',
    },
    SyncRecipes: 'Sinkronkan resep',
  },
  SentryDefaultFallback: {
    title: 'Ups! Terjadi kesalahan',
    subtitle: 'Kami sedang kesulitan memuat ini. Silakan coba lagi sebentar lagi.',
    reportIssue: 'Laporkan masalah',
    backToHome: 'Kembali ke beranda',
  },
  UserProfile: {
    Friends: 'Teman',
    Recipes: 'Resep',
    Folders: 'Folder',
    EmptyState: {
      title: 'Belum ada resep atau folder untuk dilihat.',
    },
    DialogueModal: {
      title: 'Berhenti mengikuti?',
      primaryButtonText: 'Ya, berhenti mengikuti',
      secondaryButtonText: 'Membatalkan',
    },
    Privacy: {
      Private: 'Akun ini privat',
      Follow: 'Bertemanlah untuk melihat folder dan resepnya.',
    },
    FollowingLabel: 'Mengikuti',
    Follow: 'Ikuti',
    FoldersScreen: {
      Title: 'Folder {{name}}',
      Empty: 'Belum ada folder.',
    },
  },
  UserPlates: {
    Title: 'Piring {{name}}',
  },
  Favorites: {
    Title: 'Favorit',
    Edit: 'Edit',
    Done: 'Selesai',
  },
  ChooseFavoritePlate: {
    Title: 'Pilih piring sebagai favorit',
    EligibilityNote: 'Hanya piring yang terhubung ke resep yang bisa dijadikan favorit',
    EmptyTitle: 'Belum ada piring untuk ditampilkan',
    EmptySubtitle: 'Buka resep → tambahkan foto piring → kembali ke sini',
    MakePublicTitle: 'Jadikan piring publik?',
    MakePublicBody: 'Favorit harus publik, sedangkan piring ini masih privat.',
    MakePublicConfirm: 'Ya, jadikan publik',
    MakePublicCancel: 'Membatalkan',
  },
  AddPlateModal: {
    AddPlate: 'Tambahkan piring',
    Adding: 'Menambahkan...',
    SavePlate: 'Menyimpan',
    Saving: 'Menyimpan...',
    VisibilityPublic: 'Publik',
    VisibilityPrivate: 'Privat',
    LinkRecipe: 'Hubungkan resep',
    RecipeLinked: 'Resep terhubung',
  },
  LinkRecipeToPlate: {
    Title: 'Hubungkan resep ke piring Anda',
  },
  PlateActionsMenu: {
    Edit: 'Edit',
    ReplacePhoto: 'Ganti foto',
    Delete: 'Menghapus',
    ReplacePhotoModal: {
      Title: 'Ganti piring yang ada?',
      Subtitle: 'Resep yang dipilih sudah memiliki piring (foto)',
      PrimaryButtonText: 'Ya, ganti',
      SecondaryButtonText: 'Membatalkan',
    },
    DeleteModal: {
      Title: 'Hapus piring?',
      PrimaryButtonText: 'Menghapus',
      SecondaryButtonText: 'Membatalkan',
    },
    DiscardModal: {
      Title: 'Jangan simpan piring ini?',
      Subtitle: 'Foto pilihan Anda tidak akan disimpan.',
      PrimaryButtonText: 'Membuang',
      SecondaryButtonText: 'Lanjut mengedit',
    },
  },
  PlateImageModal: {
    ReplacingPhoto: 'Mengganti foto…',
    DeletingPlate: 'Menghapus piring…',
    Like: 'Suka',
  },
  MyTasteProfile: {
    Title: 'Tavo {{name}}',
    Heading: 'Profil selera',
    UnlockCard: {
      Title: 'Buka kunci profil selera Anda',
      Subtitle_one:
        'Simpan {{count}} resep lagi dan Tavo akan mulai merekomendasikan yang benar-benar Anda sukai.',
      Subtitle_other:
        'Simpan {{count}} resep lagi dan Tavo akan mulai merekomendasikan yang benar-benar Anda sukai.',
      Count: '{{count}} dari {{total}}',
      RecipesToGo_one: '{{count}} resep lagi',
      RecipesToGo_other: '{{count}} resep lagi',
    },
    AnalyzingCard: {
      Title: 'Menganalisis profil selera Anda',
      Subtitle:
        'Semuanya siap — Tavo masih belajar dari resep yang Anda simpan. Kembali lagi nanti.',
    },
    TasteDetails: {
      TasteUmami: 'Kedalaman rasa gurih yang menggugah selera dalam makanan Anda',
      TasteSweet: 'Rasa manis dalam masakan dan kue buatan Anda',
      TasteAromatics: 'Rempah daun, bumbu, dan bawang yang membangun rasa',
      TasteSpice: 'Rasa pedas dan hangat dalam semua masakan Anda',
      TasteAcidity: 'Jeruk dan rasa asam yang menyegarkan hidangan',
      TasteRichness: 'Lemak dan kelembutan yang membuat hidangan terasa pekat',
    },
  },
  YourPreferences: {
    Diet: {
      title: 'Diet',
      type1: 'Klasik',
      type2: 'Vegan',
      type3: 'Vegetarian',
      type4: 'Mediterania',
      type5: 'Keto',
      type6: 'Pescatarian',
      type7: 'Lainnya',
    },
    UnitDisplay: {
      descriptionTitle: 'Preferensi satuan Anda',
      description: 'Pilih cara Tavo menampilkan takaran dalam resep.',
      type1: 'Asli',
      type2: 'Metrik',
      type3: 'AS',
      subtitle1: 'seperti di resep',
      subtitle2: 'g, mL, kg',
      subtitle3: 'cangkir, oz, lb',
    },
    Currency: {
      descriptionTitle: 'Mata uang biaya resep Anda',
      description: 'Pilih cara Tavo menampilkan perkiraan biaya dan penghematan resep.',
      countries: {
        US: 'Amerika Serikat',
        CA: 'Kanada',
        EU: 'Euro',
        GB: 'Inggris Raya',
        SE: 'Swedia',
        NO: 'Norwegia',
        DK: 'Denmark',
        PL: 'Polandia',
        RO: 'Rumania',
        AU: 'Australia',
        MX: 'Meksiko',
        BR: 'Brasil',
        CO: 'Kolombia',
        AR: 'Argentina',
        CL: 'Cile',
        PE: 'Peru',
        UY: 'Uruguay',
        BO: 'Bolivia',
        PY: 'Paraguay',
        VE: 'Venezuela',
        TR: 'Turki',
        IL: 'Israel',
        SA: 'Arab Saudi',
        AE: 'Uni Emirat Arab',
        IN: 'India',
        JP: 'Jepang',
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
        CN: 'Tiongkok',
      },
    },
    Nutrition: {
      descriptionTitle: 'Target kalori harian',
      description: 'Tetapkan target kalori harian agar Tavo dapat menyesuaikan nutrisi untuk Anda.',
      unit: 'kkal',
      description2: 'Kebanyakan orang menetapkan 1800–2500 kkal, tergantung tujuannya.',
      saveChanges: 'Simpan perubahan',
    },
  },
  InviteSuccessModal: {
    YouInvitedFolder: 'Anda mengundang {{invitedNames}} ke folder bersama Anda',
    YouInvitedGroceryList: 'Anda mengundang {{invitedNames}} ke daftar belanjaan Anda',
    YouInvitedMealPlan: 'Anda mengundang {{invitedNames}} ke rencana makan Anda',
    Continue: 'Melanjutkan',
    other: 'lainnya',
    others: 'lainnya',
  },
  PasswordlessAuth: {
    BottomSheet: {
      titleSignUp: 'Daftar',
      titleLogin: 'Masuk',
      signInWithApple: 'Masuk dengan Apple',
      signInWithGoogle: 'Masuk dengan Google',
      continueWithEmail: 'Lanjutkan dengan Email',
      termsPrefix: 'Dengan melanjutkan, Anda menyetujui dokumen Tavo:',
      termsOfConditions: 'Ketentuan Penggunaan',
      and: 'dan',
      privacyPolicy: 'Kebijakan Privasi',
    },
    EmailInput: {
      titleSignUp: 'Daftar',
      titleSignIn: 'Masuk',
      emailLabel: 'Email',
      emailPlaceholder: 'Email',
      continueButton: 'Melanjutkan',
      errorInvalidEmail: 'Silakan masukkan alamat email yang valid',
      errorGeneric: 'Terjadi kesalahan. Silakan coba lagi.',
    },
    VerifyCode: {
      title: 'Konfirmasi email Anda',
      subtitleNewAccount: 'Silakan masukkan kode 6 digit yang baru saja kami kirim ke {{email}}',
      subtitleExistingAccount:
        'Silakan masukkan kode 6 digit yang baru saja kami kirim ke {{email}}',
      resend: 'Kirim ulang',
      resending: 'Mengirim ulang...',
      verifying: 'Memverifikasi...',
      signInWithPassword: 'Masuk dengan kata sandi saja',
      errorNoToken: 'Verifikasi berhasil, tetapi gagal masuk. Silakan coba lagi.',
      errorAuthFailed: 'Autentikasi gagal. Silakan coba lagi.',
      errorGeneric: 'Terjadi kesalahan. Silakan coba lagi.',
      errorResendFailed: 'Kode gagal dikirim ulang. Silakan coba lagi.',
    },
    FormRules: {
      Email: {
        Required: 'Silakan masukkan alamat email Anda',
        Error: 'Silakan masukkan alamat email yang valid',
      },
    },
  },
  Announcements: {
    Results_one: '{{count}} hasil',
    Results_other: '{{count}} hasil',
    RecipeSaved: 'Resep disimpan: {{name}}',
    ImportFailed: 'Impor gagal',
    TimeIsUp: 'Langkah {{number}}: waktu habis',
    Moved: 'Posisi {{place}} dari {{count}}',
    Deleted: 'Dihapus: {{name}}',
    ListLeft: 'Daftar ditinggalkan: {{name}}',
  },
  Sorting: {
    Move: 'Pindahkan {{name}}',
    Up: 'Pindahkan ke atas',
    Down: 'Pindahkan ke bawah',
  },
  ImagePicker: {
    AddPhoto: 'Tambahkan Foto',
    ChangePhoto: 'Ubah Foto',
  },
  FriendInvite: {
    error: 'Undangan pertemanan gagal diterima',
    notFoundError: 'Undangan ini tidak valid atau tidak tersedia lagi.',
    expiredError: 'Undangan ini sudah kedaluwarsa.',
    alreadyProcessedError: 'Undangan ini sudah digunakan.',
    selfInviteError: 'Anda tidak dapat menerima undangan Anda sendiri.',
  },
  RecipeIngredientScanLoadingScreen: {
    ProgressBar: {
      Processing: 'Memproses permintaan...',
      Scanning: 'Memindai bahan...',
      Finishing: 'Hampir selesai...',
    },
    BottomContainer: {
      Title: 'Tidak mau menunggu?',
      Subtitle: 'Tavo akan menyimpannya di latar belakang',
    },
  },
  TotalSavings: {
    DeletedSubtitle: 'Resep lebih murah di balik total ini sudah dihapus',
    Title: 'Total penghematan',
    HeaderTitle: 'Rincian penghematan',
    TotalSavingsLabel: 'Total penghematan',
    EmptyTitle: 'Belum ada penghematan',
    EmptySubtitle: 'Kurangi biaya sebuah resep untuk mulai berhemat',
  },
  ReduceRecipeCost: {
    Title: 'Kurangi biaya resep',
    CardTitle: 'Biaya resep',
    EstimatedCostLabel: 'Perkiraan biaya',
    ReducedCostLabel: 'Biaya setelah dikurangi',
    TotalEstimatedCostLabel: 'Total perkiraan biaya',
    IngredientsLabel: 'Bahan-bahan',
    CostPerServingLabel: 'Biaya per porsi',
    CostBreakdownHeader: 'Rincian biaya',
    SavingsBreakdownHeader: 'Rincian penghematan',
    FindWaysToSave: 'Cari cara berhemat',
    NothingToSave: 'Kami tidak menemukan bahan yang lebih murah untuk resep ini.',
    SaveOnRecipe: 'Hemat di resep ini',
    TotalSavedLabel: 'Total dihemat',
    PerServingLabel: 'Per porsi',
    SaveBadgePrefix: 'Hemat ',
    AlreadyBudgetFriendlyHeader: 'Sudah ramah anggaran',
    SlideToSave: 'Geser untuk menyimpan',
    SlideToSavePartial_one: 'Geser untuk menyimpan ({{count}})',
    SlideToSavePartial_other: 'Geser untuk menyimpan ({{count}})',
    Loading: {
      Analyzing: 'Menganalisis bahan Anda…',
      FindingSavings: 'Mencari cara berhemat di resep ini…',
      Reducing: 'Mengurangi biaya resep untuk Anda…',
      BottomTitle: 'Mencari penghematan terbaik Anda',
      BottomSubtitle: 'Biasanya hanya beberapa detik',
    },
    LoadingAnimationLabel: 'Menghitung...',
  },
  WhatIsNewEducation: {
    HomeButton: 'Apa yang baru?',
    Header: {
      Title: 'Memperkenalkan Profil Tavo',
      Subtitle: 'Identitas memasak Anda kini punya rumah.',
    },
    Features: {
      Feature_1_Your_Plates: {
        Title: 'Piring Anda',
        Subtitle: 'Setiap hidangan yang Anda buat atau santap, terabadikan.',
      },
      Feature_2_Taste_Profile: {
        Title: 'Profil Selera',
        Subtitle: 'Disusun dari setiap resep yang Anda simpan, dan lainnya.',
      },
      Feature_3_Favorites: {
        Title: 'Favorit',
        Subtitle: 'Sematkan empat piring terbaik Anda. Jadikan profil ini milik Anda.',
      },
      Feature_4_Social_Tab: {
        Title: 'Tab sosial',
        Subtitle: 'Lihat apa yang dimasak teman Anda akhir-akhir ini',
      },
    },
    Footer: {
      Title: 'Profil Anda sudah siap',
      Button: 'Ayo mulai',
    },
    Badge: {
      SummerRelease: 'Rilis Musim Panas',
    },
  },
  Friends: {
    FollowingTab: 'Mengikuti',
    FollowersTab: 'Pengikut',
    EmptyFollowingTitle: 'Anda belum mengikuti siapa pun',
    EmptyFollowersTitle: 'Belum ada pengikut',
    EmptyFollowersSubtitle: 'Orang yang mengikuti Anda akan muncul di sini.',
    FindFriendsCta: 'Cari teman',
    RemoveFollowerTitle: 'Hapus {{username}} dari pengikut?',
    RemoveFollowerPrimary: 'Hapus pengikut',
    RemoveFollowerSecondary: 'Membatalkan',
    UnfollowAction: 'Berhenti mengikuti',
    RemoveFriendAction: 'Hapus teman',
    UnfollowTitle: 'Berhenti mengikuti {{username}}?',
    RemoveFriendTitle: 'Hapus {{username}} dari teman?',
    SearchPlaceholder: 'Cari nama pengguna',
    SuggestedTab: 'Disarankan',
    ContactsTab: 'Kontak',
    SuggestedEmpty: 'Saat ini tidak ada pengguna yang disarankan.',
    ContactsV2Placeholder: 'Belum ada kontak yang cocok. Undang kontak Anda ke Tavo.',
    InviteButton: 'Undang teman yang belum ada di Tavo',
    InviteRowButton: 'Mengundang',
  },
  AllPlates: {
    Empty: 'Belum ada piring',
  },
};
