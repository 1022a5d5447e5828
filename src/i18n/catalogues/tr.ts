/*
 * Holds the Turkish wording of the app's interface as one nested constant, with no logic of its
 * own. The branches group texts by screen or feature, and a text is reached by its path of keys,
 * such as Common.Controls.Play for 'Oynat'. Keys stay in English and only the values are Turkish,
 * so a wording change touches a value, while renaming a key changes the path by which the text is
 * found. Names in double braces mark places for runtime values. The import is type-only, so it is
 * erased on compilation and adds no runtime dependency.
 */
import type { TextCatalogue } from './catalogue';

/**
 * The annotation checks this literal against TextCatalogue at compile time. Keep placeholder names
 * such as {{count}} exactly: with 5, '{{count}} dakika önce' reads '5 dakika önce'. The _one and
 * _other forms match because Turkish leaves a noun singular after a number, yet both keys remain
 * for plural selection. Turkish endings change with the sounds of the word before them, so many
 * texts put a name after a colon, as in 'Kaydet: {{name}}', or put the ending on a following noun.
 * Leading or trailing spaces in fragments like ' tarifi ' separate them from adjoining text;
 * trimming them would run words together.
 */
export const trTranslation: TextCatalogue = {
  Common: {
    RelativeTime: {
      JustNow: 'az önce',
      Minute_one: '{{count}} dakika önce',
      Minute_other: '{{count}} dakika önce',
      Hour_one: '{{count}} saat önce',
      Hour_other: '{{count}} saat önce',
      Day_one: '{{count}} gün önce',
      Day_other: '{{count}} gün önce',
      Month_one: '{{count}} ay önce',
      Month_other: '{{count}} ay önce',
      Year_one: '{{count}} yıl önce',
      Year_other: '{{count}} yıl önce',
    },
    Duration: {
      Minutes_one: '{{count}} dk',
      Minutes_other: '{{count}} dk',
      Hours_one: '{{count}} sa',
      Hours_other: '{{count}} sa',
      HoursAndMinutes: '{{time}} sa',
      None: '- dk',
    },
    Quoted: "'{{name}}'",
    Labelled: '{{label}}:',
    Owner: 'Sahip',
    Unknown: 'Bilinmiyor',
    UnknownCreator: 'Bilinmeyen yaratıcı',
    Controls: {
      Home: 'Ana sayfa',
      Social: 'Sosyal',
      More: 'Daha fazla',
      Search: 'Ara',
      Translate: 'Çevir',
      Play: 'Oynat',
      Pause: 'Duraklat',
      Previous: 'Önceki',
      Forward: 'İleri',
      Reload: 'Yenile',
      Reset: 'Sıfırla',
      GridView: 'Izgara görünümü',
      Unread: 'Okunmadı',
      Loading: 'Yükleniyor',
      FollowName: 'Takip etmek: {{name}}',
      FollowingName: 'Takip ediliyor: {{name}}',
      FriendsName: 'Arkadaşlar: {{name}}',
      InviteName: 'Davet etmek: {{name}}',
      MoreName: 'Daha fazla: {{name}}',
      SaveName: 'Kaydet: {{name}}',
      StepTimer: '{{number}}. adımın zamanlayıcısı',
      MinuteMore: 'Bir dakika ekle',
      MinuteLess: 'Bir dakika azalt',
      VideoPosition: 'Videodaki konum',
      ShowPassword: 'Şifreyi göster',
      HidePassword: 'Şifreyi gizle',
    },
    System: {
      AllowNotifications: 'Tavo size bildirim gönderebilsin mi?',
      Allow: 'İzin ver',
      DontAllow: 'İzin verme',
      BrowserSettings: 'Bu sayfanın izinleri tarayıcınızın kendi ayarlarındadır.',
      PhoneSettings:
        "Telefonda burada Tavo'nun sistem ayarları açılır. Tarayıcıda bildirimlere konsol karar verir.",
    },
  },
  Home: {
    Recipes: {
      title: 'Tarifler',
      CreateRecipe: {
        NextRecipe: 'Sonraki tarifinizi kaydedin!',
        FirstRecipe: 'Akıllı içe aktarmamızı deneyin!',
      },
      Empty: 'İlk tarifinizi kaydedin',
    },
    Folders: {
      title: 'Klasörler',
      CreateFolder: {
        NextFolder: 'Sonraki klasör!',
        FirstFolder: 'İlk klasörünüzü oluşturun!',
      },
    },
    FirstRecipeSaved: {
      Title1: 'İlk',
      Title2: 'tarif kaydedildi!',
      Subtitle: 'Buna bayılacak biriyle paylaşın.',
      ShareCta: 'Bu tarifi paylaş',
      MaybeLater: 'Belki daha sonra',
    },
    TasteProfileCelebration: {
      Title: 'İşte sizin zevk profiliniz!',
      Subtitle: 'Ne kadar çok kaydederseniz Tavo zevkinizi o kadar iyi öğrenir',
      ShareCta: 'Lezzet profilinizi paylaşın.',
      DismissCta: 'Bunu kendime saklayacağım',
    },
    ClipboardRecipeUrl: {
      Title: 'Tarifinizi kaydedin',
      Subtitle: "Panonuzda bir web sitesi URL'si bulundu.",
      Paste: 'Yapıştır',
    },
  },
  SearchPlaceholder: {
    title: 'Kaydedilmiş tarifleri ara...',
    cancel: 'İptal etmek',
  },
  Settings: {
    title: 'Ayarlar',
    ProfileCard: {
      title: 'Profil',
      Stats: {
        Recipes: 'Tarifler',
        Plates: 'Tabaklar',
        Reviews: 'Yorumlar',
        Folders: 'Klasörler',
      },
      ViewProfile: 'Profili görüntüle',
      TasteProfile: {
        Unlock: 'Zevk profilinizin kilidini açın',
        Count: '{{count}}/{{total}} tarif',
        ShowMore: 'Daha fazla göster',
        AccuracySubtitle: 'Siz tarif kaydettikçe daha isabetli olur',
      },
      Banner: {
        AddBannerPhoto: 'Kapak fotoğrafı ekle',
        ReplaceBannerPhoto: 'Kapak fotoğrafını değiştir',
        RecropBannerPhoto: 'Kapak fotoğrafını düzenle',
        SaveBanner: 'Kapağı kaydet',
        DeleteBanner: 'Kapağı sil',
        SaveError: 'Kapak fotoğrafınız kaydedilemedi. Lütfen tekrar deneyin.',
        CropError: 'Kapak fotoğrafınız kırpılamadı. Lütfen tekrar deneyin.',
        RecropLoadFailedTitle: 'Fotoğraf yüklenemedi.',
        RecropLoadFailedMessage: 'Lütfen tekrar deneyin veya kapak fotoğrafınızı değiştirin.',
        PhotoAccessTitle: 'Fotoğraf erişimi gerekli',
        PhotoAccessMessage:
          "Kapak fotoğrafı seçmek için lütfen Ayarlar'dan fotoğraf arşivine erişim izni verin.",
        PhotoSelectionFailedTitle: 'Fotoğraf seçimi başarısız oldu.',
        PhotoSelectionFailedMessage: 'Lütfen fotoğrafınızı tekrar seçmeyi deneyin.',
        DeleteFailedTitle: 'Silme işlemi başarısız oldu.',
        DeleteFailedMessage: 'Kapak fotoğrafınız kaldırılamadı. Lütfen tekrar deneyin.',
        DimensionsLoadError: 'Bu fotoğraf yüklenemedi. Lütfen başka bir fotoğraf seçin.',
        Saving: 'Kaydediliyor...',
        Deleting: 'Siliniyor...',
      },
      ProfileTabs: {
        PlatesTab: {
          OwnPlates: 'Tabaklarınız',
          OtherPlates: 'Tabaklar',
          EmptyOwnTitle: 'Hatırlamaya değer yemekler',
          EmptyOwnSubtitle: 'Tüm yemek anılarınız tek bir yerde',
          AddFirstPlate: 'İlk tabağınızı ekleyin',
          AddPlate: 'Tabak ekle',
          EmptyOtherTitle: 'Henüz tabak yok.',
          EmptyOtherSubtitle: 'Paylaşmaya başladığında yaptığı yemekler burada görünecek',
          SeeAllPlates: 'Tüm tabakları gör',
          ViewRecipe: 'Tarifi görüntüle',
          NewFeatureEducation: {
            Title: 'Karşınızda Tabaklarınız',
            Subtitle:
              'Pişirdiğiniz veya yediğiniz yemeklerin fotoğraflarını ekleyin. Hepsini profilinizde bulabilirsiniz.',
            CtaButton: 'Şimdi deneyin',
          },
        },
        ReviewsTab: {
          Title: 'Yorumlar',
        },
        RecipesTab: 'Tarifler',
        RecipesTabContent: {
          FriendsOnlyTitle: 'Tarifler yalnızca arkadaşlara açık',
          FriendsOnlySubtitle: 'Bu koleksiyonu görmek için arkadaş olun',
          ViewProfileEmptyTitle: 'Henüz kaydedilmiş tarif yok',
          ViewProfileEmptySubtitle: 'Bu kişi tarif kaydettiğinde burada göreceksiniz',
        },
      },
    },
    Account: {
      title: 'Hesap',
      PersonalInfo: {
        title: 'Kişisel Bilgiler',
        YourName: 'Adınız',
        YourUsername: 'Kullanıcı adınız',
        YourBio: 'Özgeçmiş',
        YourEmail: 'E-posta adresiniz',
        BioLabel: 'Özgeçmiş',
        BioPlaceholder: 'Kısa bir özgeçmiş yazın…',
        BioSheetTitle: 'Özgeçmişi düzenle',
        BioDone: 'Tamamlamak',
        BioClear: 'Temizlemek',
        BioCounter: '{{current}}/{{max}}',
        ResetPassword: 'Şifrenizi sıfırlayın',
        Hello: 'Merhaba',
        Chef: 'şef',
        DialogueModal: {
          title: 'Gelen kutunuzu kontrol edin',
          body: 'Size bir e-posta gönderdik. Şifrenizi sıfırlamak için talimatları izleyin.',
          primaryButtonText: 'TAMAM',
        },
        BioProfanityError:
          'Özgeçmişiniz uygunsuz ifadeler içeriyor. Lütfen kaydetmeden önce düzeltin.',
        PhotoUploadError: {
          title: 'Fotoğraf yükleme başarısız oldu.',
          message: 'Lütfen fotoğrafınızı tekrar seçmeyi deneyin.',
        },
      },
      Notifications: {
        title: 'Bildirimler',
      },
      Privacy: {
        title: 'Mahremiyet',
        privateAccount: 'Gizli hesap',
        statusPublic: 'Herkese açık',
        statusPrivate: 'Gizli',
        description:
          "Hesabınız herkese açık olduğunda profilinizi, tabaklarınızı ve yorumlarınızı Tavo'daki herkes görebilir. Hesabınız gizli olduğunda tabaklarınızı ve yorumlarınızı yalnızca sizin de takip ettiğiniz takipçileriniz görebilir. Profil fotoğrafınız ve kullanıcı adınız gibi bazı profil bilgileriniz Tavo'daki herkese görünür.",
        errorTitle: 'Gizlilik güncellemesi başarısız oldu.',
        loadError: 'Gizlilik ayarlarınızı yükleyemedik. Lütfen tekrar deneyin.',
        saveError: 'Gizlilik ayarlarınızı güncelleyemedik. Lütfen tekrar deneyin.',
      },
      AdminImpersonation: {
        title: 'Kullanıcı Adına Giriş',
      },
      YourReviews: {
        title: 'Yorumlarınız',
      },
      YourFriends: {
        title: 'Arkadaşlarınız',
        NoUsersFound: 'Kullanıcı bulunamadı',
        ShareInviteMessageIOS: "Tavo'da bana katılın!",
        ShareInviteMessageWithUsername: "Tavo'da bana (@{{username}}) katılın!",
      },
      YourPreferences: {
        title: 'Tercihleriniz',
        Item1: {
          title: 'Beslenme',
          headerTitle: 'Beslenme Biçiminiz',
        },
        Item2: {
          title: 'Birim Gösterimi',
          headerTitle: 'Birim Tercihleri',
        },
        Item4: {
          title: 'Tercih Edilen Para Birimi',
          headerTitle: 'Tercih Edilen Para Birimi',
        },
        Item3: {
          title: 'Besin Değerleri',
        },
      },
    },
    Support: {
      title: 'Destek',
      ContactUs: {
        title: 'Bize Ulaşın',
        ShareYourThoughts: 'Düşüncelerinizi duymak istiyoruz',
        ChatWithSupport: 'Destek ekibiyle sohbet et',
        ChatError: {
          title: 'Sohbet açılamadı',
          message: 'Lütfen tekrar deneyin veya aşağıdaki e-posta adresinden bize ulaşın.',
        },
      },
      AboutUs: {
        title: 'Hakkımızda',
        Text: "Tavo'yu kullandığınız için teşekkür ederiz! Kullanıcılara günlük yaşamlarında yardımcı olmaya çalışan küçük bir ekibiz. Desteğiniz bizim için çok değerli ve bu yolculukta yanımızda olduğunuz için minnettarız. Keyifli pişirmeler!",
        Version: 'Sürüm: {{version}}',
      },
      TavoEducation: {
        title: 'Tavo ile başlayın',
      },
      WhatIsNew: {
        title: 'Yenilikler',
      },
      LanguageSelect: {
        title: 'Dil',
        languages: {
          'en-GB': {
            name: 'İngilizce, Birleşik Krallık',
            subtitle: 'English, UK',
          },
          en: {
            name: 'İngilizce',
            subtitle: 'English, US',
          },
          he: {
            name: 'İbranice',
            subtitle: 'עברית',
          },
          es: {
            name: 'İspanyolca',
            subtitle: 'Español',
          },
          ko: {
            name: 'Korece',
            subtitle: '한국어',
          },
          ja: {
            name: 'Japonca',
            subtitle: '日本語',
          },
          fa: {
            name: 'Farsça',
            subtitle: 'فارسی',
          },
          ch: {
            name: 'Çince',
            subtitle: '中文',
          },
          ru: {
            name: 'Rusça',
            subtitle: 'Русский',
          },
          ar: {
            name: 'Arapça',
            subtitle: 'العربية',
          },
          de: {
            name: 'Almanca',
            subtitle: 'Deutsch',
          },
          nl: {
            name: 'Felemenkçe',
            subtitle: 'Nederlands',
          },
          pt: {
            name: 'Portekizce',
            subtitle: 'Português',
          },
          tr: {
            name: 'Türkçe',
            subtitle: 'Türkçe',
          },
          fr: {
            name: 'Fransızca',
            subtitle: 'Français',
          },
          it: {
            name: 'İtalyanca',
            subtitle: 'Italiano',
          },
          hi: {
            name: 'Hintçe',
            subtitle: 'हिन्दी',
          },
          fil: {
            name: 'Filipince',
            subtitle: 'Filipino',
          },
          da: {
            name: 'Danimarkaca',
            subtitle: 'Dansk',
          },
          id: {
            name: 'Endonezce',
            subtitle: 'Indonesia',
          },
          ms: {
            name: 'Malayca',
            subtitle: 'Melayu',
          },
          no: {
            name: 'Norveççe',
            subtitle: 'Norsk',
          },
          pl: {
            name: 'Lehçe',
            subtitle: 'Polski',
          },
          ro: {
            name: 'Romence',
            subtitle: 'Română',
          },
          sv: {
            name: 'İsveççe',
            subtitle: 'Svenska',
          },
        },
      },
      Support: {
        title: 'Destek',
        DeleteAccount: {
          title: 'Hesabınızı Silin',
          Text: 'Verilerinizi silmeden önce bir soruyu yanıtlamanızı rica ediyoruz.',
          ContinueButton: 'Devam etmek',
          Options: {
            DeletePermanently: {
              title: 'Her şeyi kalıcı olarak sil',
            },
          },
        },
        DeleteAccountConfirmation: {
          title: 'Bugün hesabınızı neden siliyorsunuz?',
          subtitle: 'Gitmeden önce lütfen kısa bir soruyu yanıtlayın',
          messagePlaceholder: 'Mesajınızı yazın',
          characterCount: '{{count}}/500 karakter',
          submitButton: 'Gönder ve Hesabı Sil',
          modalTitle: 'Hesabı sil',
          modalDeleteButton: 'Anladım, sil',
          modalCancelButton: 'İptal etmek',
          modalSubtitle: 'Hesabınız ve tüm verileri kalıcı olarak silinecek.',
        },
      },
    },
    Legal: {
      title: 'Yasal',
      TermsOfService: {
        title: 'Hizmet Şartları',
      },
      PrivacyPolicy: {
        title: 'Gizlilik Politikası',
      },
      CreatorContract: {
        title: 'Yaratıcı Sözleşmesi',
      },
    },
    SavingsCard: {
      AccumulatedSubtitle: 'tasarruf',
      SeeAllSavingsCta: 'Tüm tasarrufları gör',
    },
    Logout: {
      title: 'Çıkış yap',
      unsent: 'Henüz gönderilmemiş değişiklikler kaybolacak.',
      primaryButtonText: 'Evet, çıkış yapın',
      secondaryButtonText: 'İptal etmek',
    },
  },
  GroceryHeader: {
    title: 'Alışveriş Listesi',
    Edit: {
      title: 'Düzenlemek',
    },
    Done: {
      title: 'Tamamlamak',
    },
    InfoMenu: {
      MarkAllAsCompleted: {
        title: 'Tümünü tamamlandı olarak işaretle',
      },
      CopyToClipboard: {
        title: 'Panoya kopyala',
      },
      Delete: {
        title: 'Listeyi sil',
      },
      Leave: {
        title: 'Listeden ayrıl',
      },
    },
    ClearAll: {
      title: 'Tümünü temizle',
    },
  },
  AddRecipeToGroceryList: {
    SearchPlaceholder: {
      title: 'Tariflerinizi arayın...',
    },
    emptyState: {
      title: 'Alışveriş listenize eklenecek tarif bulunamadı.',
    },
    AddButton: 'Eklemek',
    NotAdded: 'Henüz listede değil ve hâlâ seçili:',
  },
  GroceryRecipeList: {
    AddRecipe: {
      addToList: 'Bu listeye tarif ekle',
    },
    title: 'Tarifler',
  },
  GroceryListScreen: {
    Loading: {
      title: 'Yeni malzemeler işleniyor...',
    },
    DialogueModal: {
      titleAdmin: 'Alışveriş listesini sil?',
      titleCollaborator: 'Alışveriş listesinden ayrılıyor musun?',
      bodyAdmin: '"{{name}}" listesini silmek üzeresiniz.',
      bodyCollaborator: '"{{name}}" listesinden ayrılmak üzeresiniz.',
      titleItems: 'Tüm öğeler silinsin mi?',
      titleRecipeItems: "'{{name}}' tarifinin öğeleri silinsin mi?",
      bodyItems: 'Bu listedeki herkes için silinecekler.',
      primaryButtonAdmin: 'Evet, silin',
      primaryButtonCollaborator: 'Evet, ayrılın',
      secondaryButton: 'İptal etmek',
    },
    GroceryAddItemCard: {
      title: 'Sonraki öğeyi ekle',
      subtitle: 'Sonraki malzemeyi ekleyin',
    },
    RenameList: {
      title: 'Listeyi yeniden adlandır',
      listName: 'Liste adı',
    },
    ShareCard: {
      title: 'Listeyi arkadaşlarla paylaş',
      subtitle: 'Listeyi birlikte güncellemek için birini ekleyin.',
      shareCtaTitle: 'Listeyi paylaş',
    },
    ShareModal: {
      title: 'Evdeki herkes aynı listede.',
      subtitle: 'Alışveriş listeniz anında güncellenir, böylece herkes neyin eksik olduğunu bilir.',
      buttonText: 'Alışverişe Davet Et',
    },
    GroceryCompleteCard: {
      title: 'Tamamlanan öğeler',
      clear: 'Temizlemek',
    },
    GroceryListSort: {
      title: 'Sırala',
      options: {
        ByAisle: 'Koridora Göre',
        ByRecipe: 'Tarife Göre',
      },
    },
    SwitchList: {
      title: 'Liste değiştir',
      buttonText: 'Yeni liste oluştur',
    },
    CreateNewList: {
      title: 'Yeni liste oluştur',
      listName: 'Liste adı',
    },
    ShareList: {
      title2: 'Paylaş ve birlikte çalış',
      CopyLink: 'Bağlantıyı kopyala',
      SendInvitationViaSms: 'SMS ile davetiye gönder',
      Rename: 'Yeniden adlandır',
      ManageAccess: 'Erişimi yönet',
      InviteFriend: 'Arkadaşını davet et',
      shareMessage: 'Tavo\'da "{{listName}}" listeme katılın! {{link}}',
    },
    SelectList: {
      title: 'Hangi listeye aktarılacağını seçin',
    },
    InviteToList: {
      Invite: 'Davet etmek',
      EmptyFriends:
        'Bir alışveriş listesinde birlikte çalışmak için diğer kullanıcıyla arkadaş olmanız gerekir. Birbirinizi takip ederek arkadaş ekleyin',
      AllFriendsAdded: 'Tüm arkadaşlarınız zaten bu listede birlikte çalışıyor.',
      ErrorTitle: 'Arkadaş davet edilemedi',
      ErrorBody: 'Lütfen daha sonra tekrar deneyin.',
    },
    youHaveBeenInvitedTo: {
      title: 'Şu listeye davet edildiniz:',
      buttonText: 'Kabul etmek',
      invitedBy: '{{inviterName}} tarafından davet edildi.',
      autoFriendNote: 'Kabul ettiğinizde arkadaş da olacaksınız',
    },
    invitationError: {
      title: 'Davetiye Hatası',
      notFound: 'Bu davetiye geçersiz veya artık kullanılamıyor.',
      expired: 'Bu davetiyenin süresi doldu.',
      alreadyProcessed: 'Bu davetiye zaten kullanıldı.',
      selfInvite: 'Kendi davetiyenizi kabul edemezsiniz.',
      resourceMissing: 'Bu alışveriş listesi artık yok.',
      generic: 'Davetiye bilgileri yüklenemedi.',
    },
    dismiss: 'Kapatmak',
    manageListAccess: {
      title: 'Liste erişimini yönet',
      people_one: '{{count}} kişi',
      people_other: '{{count}} kişi',
      removeCollaborator: {
        title: 'İşbirlikçi kaldırılsın mı?',
        body: ' bu listeye erişimini kaybedecek',
        primaryButtonText: 'Kaldırmak',
        secondaryButtonText: 'İptal etmek',
      },
    },
    shareList: {
      emptyList: 'Liste boş',
      linkCopied: 'Bağlantı kopyalandı!',
      smsError: 'SMS gönderilemedi',
      contentCopied: 'Liste içeriği panoya kopyalandı',
      allItemsCompleted: 'Tüm öğeler tamamlandı',
      completeError: 'Öğeler tamamlanamadı. Lütfen tekrar deneyin.',
      copyError: 'Bağlantı kopyalanamadı',
      generateLinkError: 'Davetiye bağlantısı oluşturulamadı',
    },
    processingInvitation: 'Davetiye İşleniyor',
    pleaseWait: 'Davetiyeniz doğrulanırken lütfen bekleyin...',
    invitationAccepted: 'Davetiye kabul edildi!',
    alreadyCollaborator: 'Zaten bir işbirlikçisiniz!',
    openGroceryList: 'Alışveriş Listesini Aç',
    ingredientToast: {
      processing: 'işleme',
      added: 'eklendi',
      processingIngredients: 'Malzemeler işleniyor',
      addedIngredients: 'Malzemeler eklendi',
    },
    DiscardInputModal: {
      Title: 'Öğe eklemeyi bırakıyor musunuz?',
      Body: 'Yazdığınız metin kaybolacak.',
      PrimaryButtonText: 'Evet, bırakın',
      SecondaryButtonText: 'Düzenlemeye devam et',
    },
    Aisles: {
      Produce: 'Meyve ve sebze',
      Meat: 'Et',
      Seafood: 'Deniz ürünleri',
      Dairy: 'Süt ürünleri',
      Bakery: 'Fırın',
      PastaRiceAndGrains: 'Makarna, pirinç ve tahıllar',
      Baking: 'Pastacılık',
      CannedGoods: 'Konserveler',
      OilsAndCondiments: 'Yağlar ve soslar',
      Spices: 'Baharatlar',
      NutsAndSeeds: 'Kuruyemiş ve tohumlar',
      Chilled: 'Soğuk ürünler',
      Frozen: 'Donmuş gıda',
      Snacks: 'Atıştırmalıklar',
      Drinks: 'İçecekler',
      Household: 'Ev',
      PersonalCare: 'Kişisel bakım',
      Baby: 'Bebek',
      Pets: 'Evcil hayvan',
      Other: 'Diğer',
      Others: 'Tarifsiz',
    },
  },
  DeliverGroceries: {
    title: 'Market siparişi ver',
    footer: 'Yalnızca şu anda size hizmet veren mağazalar gösteriliyor.',
    notAvailable: 'Market teslimatı bölgenizde henüz kullanılamıyor.',
    loading: 'Uygun mağazalar yükleniyor...',
    error: 'Mağazalar yüklenemedi. Lütfen tekrar deneyin.',
  },
  MealPlanScreen: {
    SwitchPlan: {
      title: 'Plan değiştir',
      buttonText: 'Yeni plan oluştur',
    },
    CreateNewPlan: {
      title: 'Yeni plan oluştur',
      planName: 'Plan adı',
    },
    SelectPlan: {
      title: 'Hangi plana aktarılacağını seçin',
    },
    InviteToList: {
      EmptyFriends:
        'Bir yemek planında birlikte çalışmak için diğer kullanıcıyla arkadaş olmanız gerekir. Birbirinizi takip ederek arkadaş ekleyin',
      AllFriendsAdded: 'Tüm arkadaşlarınız zaten bu planda birlikte çalışıyor.',
    },
  },
  Actions: {
    Title: 'Tarif ekleme yolu',
    PromoCard: {
      Title: 'Sosyal medyadan tarif içe aktarın',
    },
    Image: {
      title: 'Görsel',
    },
    Create: 'Oluşturmak',
    Save: 'Kaydetmek',
    Clear: 'Temizlemek',
    characters: 'karakter',
    Manual: {
      title: 'Elle',
    },
    Links: {
      title: 'Bağlantılar (URL)',
      bottomSheet: {
        title: 'Tarif içe aktar',
        subtitle: "Tarif URL'si yapıştırın",
        importButton: 'İçe aktarmak',
        pasteButton: 'Bağlantıyı yapıştır',
      },
      loadingState: {
        Collectingingredients: 'Malzemeler toplanıyor',
        Identifyingdirections: 'Adımlar belirleniyor',
        Importing: 'İçe aktarılıyor',
        Justasec: 'Bir saniye...',
        Finalizing: 'Tamamlanıyor',
      },
    },
    Browser: {
      title: 'Tarayıcı',
    },
    Scan: {
      title: 'Tarama',
    },
    Text: {
      title: 'Metin',
    },
    Folder: {
      title: 'Klasör',
      createFolder: {
        title: 'Klasör oluştur',
        name: 'Ad',
        create: 'Oluşturmak',
        clear: 'Temizlemek',
      },
    },
  },
  SaveYourProgress: {
    Title: 'İlerlemenizi kaydedin',
    SettingUpAccount: 'Hesabınız hazırlanıyor...',
  },
  AppOnboarding: {
    ButtonSignUp: 'Başlayın',
    Login: 'Giriş yap',
    Title: 'Tüm tarifleriniz tek bir yerde',
    TitleVariantB: 'Her tarifi saklayın. Nerede bulursanız bulun. İki dokunuşla.',
    Pages: {
      LanguageSelect: {
        Title: 'Dilinizi seçin',
      },
      GoBackToAuth: {
        Title: 'Baştan başlansın mı?',
        Body: 'İlerlemeniz kaydedilmeyecek. Devam etmek için yeniden giriş yapmanız veya kaydolmanız gerekecek.',
        ButtonGoBack: 'Evet, baştan başlamak istiyorum',
        ButtonContinue: 'Devam edelim',
      },
      Testimonial: {
        Title: 'Evde yemek yapan',
        TitleHighlight: 'herkesin yardımcısı',
        Subtitle: 'daha düzenli olun, mutfakta zamandan ve paradan tasarruf edin',
        TestimonialOne: {
          Title: 'Kaydedilen tüm gönderiler tek bir yerde',
          Review:
            "Bir daha bulamadığınız yüzlerce kayıtlı gönderi mi var? Tavo'ya gönderin, sonunda düzene girsinler.",
          UserName: 'Video kaydedenler için',
        },
        TestimonialTwo: {
          Title: 'Tarif ekran görüntülerine son',
          Review:
            'Ekran görüntüleriyle dolu bir telefon yemek kitabı değildir. Bir kez tarayın, Tavo ile pişirin',
          UserName: 'Ekran görüntüsü alanlar için',
        },
      },
      TimeCookPerWeek: {
        ButtonNext: 'Devam etmek',
      },
      WhereDoYouSaveRecipes: {
        Title: 'Şu anda tarifleri nereden alıyorsunuz?',
        Subtitle: 'Birini seçin',
        ButtonNext: 'Devam etmek',
        Options: {
          Instagram: 'Instagram',
          Tiktok: 'TikTok',
          Google: 'Google',
          Other: 'Diğer',
        },
      },
      ImportRecipesGuideIntro: {
        Title: 'Harika!',
        Subtitle: 'Tavo, {{option}} gibi çoğu siteden ve daha fazlasından tarif içe aktarabilir!',
        ButtonNext: 'Nasıl olduğunu göster',
      },
      HowOldAreYou: {
        Title: 'Kaç yaşındasınız?',
        Subtitle: "Bu, Tavo'yu kimlerin kullandığını anlamamıza yardımcı olur",
        ButtonNext: 'Devam etmek',
        ErrorSave: 'Bir şeyler ters gitti. Lütfen tekrar deneyin.',
        Options: {
          TwentyFourOrLess: '24 ve altı',
          TwentyFiveToThirtyFour: '25-34',
          ThirtyFiveToFortyFour: '35-44',
          FortyFiveToFiftyFour: '45-54',
          FiftyFiveOrMore: '55+',
        },
      },
      WhatIsYourGoal: {
        Title: 'Hedefleriniz neler?',
        Subtitle: "Bu, Tavo'yu size göre uyarlamamıza yardımcı olur.",
        ButtonNext: 'Devam etmek',
        ButtonSelectAll: 'Tümünü seç',
        Options: {
          TrackRecipes: 'Tariflerimi tek bir yerde toplamak',
          DiscoverRecipes: 'Yeni tarifler keşfetmek',
          CreateSharedGroceryLists: 'Ortak alışveriş listeleri oluşturmak ',
          CreateSharedMealPlans: 'Ortak yemek planları oluşturmak',
          SaveTimeAndMoney: 'Zamandan ve paradan tasarruf etmek',
        },
      },
      ThankYouForTrustingUs: {
        ButtonNext: 'Devam etmek',
      },
      ImportRecipesFromAnywhere: {
        Title: '{{option}} üzerinden tarif içe aktarın',
        Subtitle: '{{option}} Örneği',
        ButtonTryNow: 'Şimdi deneyin',
      },
      HowToImportRecipes: {
        Title: '{{option}} Örneği',
        ButtonNext: 'İleri!',
        TapHint: 'Düğmeye dokunun',
        Instagram: {
          Step1: '"Paylaş" düğmesine dokunun',
          Step2: '"Şurada paylaş..." seçeneğine dokunun',
          Step3: '"Tavo" düğmesine dokunun',
          Step4: "Tavo'nuza kaydedildi!",
          Step5: 'Tarif içe aktarıldı!',
        },
        Tiktok: {
          Step1: 'Kaydedilecek bir tarif bulun',
          Step2: '"Daha fazla" düğmesine dokunun',
          Step3: '"Tavo" düğmesine dokunun',
          Step4: "Tavo'nuza kaydedildi!",
          Step5: 'Tarif içe aktarıldı!',
        },
        Google: {
          Step1: 'İşte bu kadar,',
          Step2: "Tavo'nuza kaydedildi!",
        },
      },
      WhoDoYouShareRecipesWith: {
        Title: 'Tariflerinizi kimlerle paylaşıyorsunuz?',
        ButtonNext: 'Devam etmek',
        Options: {
          PartnerOrSpouse: 'Partnerim / eşim',
          Friends: 'Arkadaşlar',
          MyKids: 'Çocuklarım',
          Siblings: 'Kardeşlerim',
          Other: 'Diğer',
        },
      },
      RecipesAreMeantToBeShared: {
        Title: 'Tarifler paylaşmak içindir',
        Subtitle: 'Yemek sevdiklerinizle daha da lezzetli. Tavo ile hemen paylaşmaya başlayın',
        SubtitleVariantB:
          'Tarif kutunuz sizi çok iyi anlatır. Yemek yapan arkadaşlarınızla paylaşın.',
        ButtonShowMeHow: 'Nasıl olduğunu göster',
      },
      HowToShareFolders: {
        Title: 'Arkadaşlarınızla ortak klasörler hazırlayın',
        ButtonNext: 'İleri',
      },
      HowToCreateGroceryLists: {
        Title: 'Ev halkıyla alışveriş listeleri oluşturun',
        ButtonNext: 'İleri',
      },
      HowToSeeFriendsRecipes: {
        Title: 'Arkadaşlarınızın tariflerini görün',
        ButtonNext: 'Bu harika!',
      },
      YouAreInGoodCompany: {
        Title: 'Doğru yerdesiniz',
        Subtitle:
          'Tavo, mutfakta zamandan ve paradan tasarruf etmenize yardımcı olmak için tasarlandı',
        ButtonNext: 'Hadi başlayalım',
      },
      TasteProfileTeaser: {
        Title: 'Ne kadar çok kaydederseniz Tavo sizi o kadar iyi tanır.',
        UserName: "Alex'in",
        Tavo: "Tavo'su",
        TasteUmami: 'Umami',
        TasteSweet: 'Tatlılık',
        TasteAromatics: 'Aromalar',
        TasteSpice: 'Acılık',
        TasteAcidity: 'Ekşilik',
        TasteRichness: 'Yoğunluk',
        ButtonNext: 'Kulağa hoş geliyor',
      },
      MoneySavingwithTavo: {
        Title: 'Her tarifte tasarruf edin',
        Subtitle: 'Tavo size akıllı değişiklikler önerir.',
        ButtonNext: 'Kulağa hoş geliyor',
      },
      RateUs: {
        Title: 'Bize puan verin',
        Subtitle: 'Tavo sizin gibi insanlar için yapıldı',
        UsersCount: 'Tavo topluluğu',
        RatingOneReview:
          'Tarayın, yapıştırın veya paylaşın; yemek yapmak istediğinizde tarif hazır olsun.',
        RatingOneUserName: 'Ekran görüntüsü alanlar için',
        RatingTwoReview:
          "Instagram ve TikTok tarifleri eskiden kaybolurdu. Tavo'da onları yeniden bulmak kolay.",
        RatingTwoUserName: 'Video kaydedenler için',
      },
      NotificationsPermission: {
        Title: 'Hiçbir şeyi kaçırmayın',
        Subtitle1:
          'Arkadaşlarınızın neler pişirdiğini takip edebilmek için bildirimlere izin verin.',
        CardTimestamp: '10 dk önce',
        CardTitle: 'Nefis bir tabak! 🍽️',
        CardSubtitle: 'Tabağınız harika görünüyor! Alex az önce beğendi.',
        Subtitle2: 'Tavo\'dan bildirim almak için sonraki adımda "İzin ver" seçeneğini seçin.',
        ButtonNext: 'İzinleri seç',
        TitleVariantB: 'Hiçbir şeyi kaçırmayın',
        Subtitle1VariantB:
          'Arkadaşlarınızın neler pişirdiğini takip edebilmek için bildirimlere izin verin.',
        Subtitle2VariantB:
          'Tavo\'dan bildirim almak için sonraki adımda "İzin ver" seçeneğini seçin.',
        ButtonNextVariantB: 'İzinleri seç',
      },
      CreateUsername: {
        Title: 'Kullanıcı adınızı oluşturun',
        Subtitle:
          'Kullanıcı adları, ortak klasör ve alışveriş listeleri oluşturmak üzere arkadaşlarınızı eklemek için kullanılır.',
        ButtonNext: 'Devam etmek',
        UsernameAlreadyTaken: 'Bu kullanıcı adı kullanılamıyor.',
        ErrorUnknown: 'Bir hata oluştu, lütfen tekrar deneyin.',
        NameInputField: {
          Title: 'Kullanıcı adınız',
          Placeholder: 'Kullanıcı adınız',
        },
        FormRules: {
          Name: {
            Required: 'Lütfen kullanıcı adınızı girin',
            MinLength: 'Kullanıcı adı 5 karakterden uzun olmalıdır',
            MaxLength: 'Kullanıcı adı en fazla 20 karakter olabilir',
            InvalidUsernameFormat:
              'Kullanıcı adı en az bir harf içermeli ve yalnızca harf, rakam, - ve _ karakterlerinden oluşmalıdır',
          },
          PrivacyPolicy: {
            Required: "Lütfen Gizlilik Politikası'nı okuyun",
          },
          TermsOfUse: {
            Required: "Lütfen Kullanım Şartları'nı okuyun",
          },
        },
        NameLengthCounter: 'karakter',
      },
      ReferralCode: {
        Title: 'Davet kodunu girin (isteğe bağlı)',
        Subtitle: 'Bu adımı atlayabilirsiniz',
        ButtonNext: 'Devam etmek',
        ButtonSkip: 'Atlamak',
        InputField: {
          Placeholder: 'Davet Kodu',
          ButtonSubmit: 'Gönder',
        },
        Success: 'Davet kodu uygulandı!',
        ReferredBy: '{{username}} tarafından davet edildiniz',
        CodeApplied: 'Davet kodunuz uygulandı',
        Error: {
          InvalidFormat: 'Geçersiz kod biçimi',
          CodeNotFound: 'Kod bulunamadı',
          InvalidCode: 'Geçersiz davet kodu',
          AlreadyUsed: 'Zaten bir kod kullandınız',
          SelfReferral: 'Kendi kodunuzu kullanamazsınız',
          Unknown: 'Bir hata oluştu',
        },
      },
    },
  },
  WelcomeBack: {
    title: 'Tekrar hoş geldiniz!',
    subtitle: 'Şu hesapla yeniden giriş yapın:',
    continueButton: 'Devam etmek',
    continueWithGoogle: 'Google ile devam et',
    emailOneTimeCode: '6 haneli kodu e-postayla gönder',
    differentAccount: 'Başka bir hesap kullan',
  },
  WelcomeToTavo: {
    Title: "Tavo'ya hoş geldiniz",
    AddShortcut: 'Tavo Kısayolu Ekle',
    ShareToTavo: "Tavo'ya Nasıl Gönderilir?",
    ImportRecipesFrom: 'Şuradan tarif içe aktar:',
    Instagram: 'Instagram',
    TikTok: 'TikTok',
    Facebook: 'Facebook',
    Browser: 'Tarayıcı',
  },
  FTUWelcomeBanner: {
    Title: 'Sonraki tarifinizi kaydedin!',
    ActiveTitle: 'Böyle devam edin!',
    Item_1_Title: 'Bir tarif kaydedin',
    Item_1_ActiveTitle: '5 tarif kaydedin',
    Item_1_ActiveSubtitle: 'Zevk profilinizin kilidini açın',
    Item_2_Title: 'Bir arkadaşınızı takip edin',
    Item_2_Subtitle: 'Neler pişirdiğini görün',
  },
  YourKitchen: {
    Sort: {
      Recent: 'En yeniler',
    },
    FolderList: {
      CreateFolder: {
        title: 'Yeni bir klasör oluştur',
      },
      CreateNextFolder: {
        title: 'Sonraki klasörü oluştur',
      },
      subtitle: 'Düzenli kalın',
    },
    RecipeList: {
      CreateRecipe: {
        title: 'Yeni tarif oluştur',
      },
    },
  },
  FolderPresenter: {
    AccessLost: 'Artık erişiminiz yok',
    FriendAccess: {
      title: 'Bu klasör gizli',
      subtitle:
        'İçindekileri görmek için arkadaşınızdan sizi bu klasöre işbirlikçi olarak eklemesini isteyin.',
    },
    CollaboratorsCount: {
      oneOther: '+ 1 kişi daha',
      manyOthers: '+ {{count}} kişi daha',
    },
    Recipes: {
      title_one: '{{count}} tarif',
      title_other: '{{count}} tarif',
      NoRecipes: 'Bu klasörde tarif yok',
    },
    ActionButtons: {
      AddRecipes: 'Tarif ekle',
      Share: 'Paylaşmak',
    },
    ShareCard: {
      title: 'Klasörü arkadaşlarla paylaş',
      subtitle: 'Klasörü birlikte güncellemek için birini ekleyin.',
      shareCtaTitle: 'Klasörü paylaş',
    },
    ShareModal: {
      title: 'Akşam yemeğine birlikte karar verin.',
      subtitle:
        'Bu klasörü paylaşın, tarifler partnerinizde veya ev arkadaşınızda anında görünsün.',
      buttonText: 'Bağlantıyı SMS ile Gönder',
    },
    FolderInfo: {
      Edit: 'Düzenlemek',
      Add: 'Bu klasöre ekle',
      Delete: 'Klasörü sil',
      ManageCollaborators: 'İşbirlikçileri Yönet',
      Viewer: 'Görüntüleyici',
      Admin: 'Yönetici',
      Editor: 'Düzenleyici',
      LeaveThisFolder: 'Bu klasörden ayrıl',
      Remove: 'Klasörden kaldır',
    },
    DeleteFolder: {
      title: 'Bu klasör silinsin mi?',
      primaryButtonText: 'Evet, silmek istiyorum',
      secondaryButtonText: 'İptal etmek',
    },
    InviteToList: {
      EmptyFriends:
        'Bir klasörde birlikte çalışmak için diğer kullanıcıyla arkadaş olmanız gerekir. Birbirinizi takip ederek arkadaş ekleyin.',
      AllFriendsAdded: 'Tüm arkadaşlarınız zaten bu klasörde birlikte çalışıyor.',
    },
    AddRecipesToFolderItems: {
      title: 'Bu klasöre eklemek için ilk tarifinizi kaydedin',
      noMoreRecipesToAdd: 'Tüm tarifleriniz eklendi, sonraki tarifinizi kaydedin',
      primaryText: 'İlk tarifinizi kaydedin!',
      secondaryText: 'Sonraki tarifinizi kaydedin!',
      SearchPlaceholder: 'Tarif ara...',
      YourRecipes: 'Tarifleriniz',
      RecentSearches: 'Son aramalar',
    },
    AddRecipeToFolder: {
      title: 'Klasöre Tarif Ekle',
      SearchPlaceholder: 'Tariflerinizi arayın...',
      LookingForMatches: 'Eşleşmeler aranıyor...',
      NoResultsFound: 'Sonuç bulunamadı',
      AddFailed: 'Eklenemedi',
    },
    ShareLink: {
      message: 'Tavo\'da "{{folderName}}" klasörüme katılın!',
    },
    ShareInvite: {
      title: 'Bir klasöre davet edildiniz',
      alreadyCollaborator: 'Zaten bir işbirlikçisiniz!',
      invitedBy: '{{inviterName}} tarafından davet edildi.',
      autoFriendNote: 'Kabul ettiğinizde arkadaş da olacaksınız',
      acceptButton: 'Kabul Et ve Katıl',
      openFolder: 'Klasörü Aç',
      errorTitle: 'Davetiye Hatası',
      dismiss: 'Kapatmak',
      processing: 'Davetiye İşleniyor...',
      pleaseWait: 'Davetiyeniz işlenirken lütfen bekleyin',
      success: 'Artık bu klasöre erişiminiz var!',
      error: 'Klasör davetiyesi kabul edilemedi',
      notFoundError: 'Bu davetiye geçersiz veya artık kullanılamıyor.',
      expiredError: 'Bu davetiyenin süresi doldu.',
      alreadyProcessedError: 'Bu davetiye zaten kullanıldı.',
      selfInviteError: 'Kendi davetiyenizi kabul edemezsiniz.',
      resourceMissingError: 'Bu klasör artık yok.',
      timeoutError:
        'Davetiyenin işlenmesi çok uzun sürüyor. Lütfen bağlantınızı kontrol edip tekrar deneyin.',
    },
  },
  EditFolder: {
    leftText: 'İptal etmek',
    text: 'Klasörü Düzenle',
    Save: 'Kaydetmek',
    FolderName: 'Klasör adı',
    FolderDescription: 'Klasörünüze açıklama ekleyin',
    RemoveRecipe: 'Kaldır: {{name}}',
  },
  HomeSearch: {
    SearchFilters: {
      Folders: 'Klasörler',
      Recipes: 'Tarifler',
    },
    SearchResults: {
      Unavailable: 'Arama kullanılamıyor',
    },
    ClearSearch: 'Aramayı temizle',
    EmptyView: {
      RecipesSearch: 'Aramanızla eşleşen tarif bulunamadı.',
      FoldersSearch: 'Aramanızla eşleşen klasör bulunamadı.',
      Folders: 'Henüz klasörünüz yok. Klasör eklemek için ana sayfadaki artı düğmesine dokunun.',
      Recipes: 'Henüz tarifiniz yok. Tarif eklemek için ana sayfadaki artı düğmesine dokunun.',
    },
  },
  BrowserViewer: {
    notRecipe: 'İçe Aktarmak İçin Tarif Açın',
    recipe: "Bu tarifi Tavo'ya kaydet",
    validating: 'Tarif aranıyor...',
  },
  ImportNote: {
    title: 'Metinden Tarif İçe Aktar',
    placeholder: 'İçe aktarmak istediğiniz tarifi yapıştırın veya yazın',
    import: 'İçe aktarmak',
    paste: 'Yapıştır',
    done: 'Tamamlamak',
    dialogueModal: {
      title: 'Geri Dönülsün mü?',
      body: 'İçe aktarmadan çık',
      primaryButtonText: 'Evet, geri dönün',
      secondaryButtonText: 'İptal etmek',
    },
    maxCharacters: 'En fazla {{count}} karakter yazabilirsiniz',
    validation: {
      emptyText: {
        title: 'Lütfen bir tarif girin',
        message: 'İçe aktarmadan önce metin girmeniz gerekir.',
        buttonText: 'TAMAM',
      },
      textTooLong: {
        title: 'Tarif çok uzun',
        message:
          'Tarifiniz en fazla {{maxCharacters}} karakter olabilir. Şu anki uzunluk: {{currentLength}}',
        buttonText: 'TAMAM',
      },
    },
  },
  RecipeProcessing: {
    processing: 'İşleniyor...',
    queued: 'Sırada...',
    deleteConfirmTitle: 'Tarif silinsin mi?',
    deleteConfirmBody: 'Bu tarifin işlenmesi takıldı. Silme işlemi geri alınamaz.',
    deleteConfirmPrimary: 'Silmek',
    deleteConfirmSecondary: 'İptal etmek',
    deleteErrorTitle: 'Silinemedi',
    deleteErrorBody: 'Bu tarif silinirken bir şeyler ters gitti. Lütfen tekrar deneyin.',
    deleteErrorPrimary: 'TAMAM',
    cancelConfirmTitle: 'İçe aktarma iptal edilsin mi?',
    cancelConfirmBody: 'Tarif, içe aktarma kuyruğundan kaldırılacak.',
    cancelConfirmPrimary: 'İçe Aktarmayı İptal Et',
    cancelConfirmSecondary: 'Kalsın',
  },
  AskKiroCardContainer: {
    title: 'Tarif asistanı',
    ScaleAndConvert: {
      title: 'Porsiyon ve birim çevir',
    },
    AddToGroceryList: {
      title: 'Alışveriş listesine ekle',
    },
  },
  GlobalLoadingFull: {
    title: 'Giriş yapılıyor',
  },
  GlobalErrorModalText: {
    GeneralError: {
      title: 'Bir hata oluştu',
      primaryButtonText: 'TAMAM',
      body: 'Lütfen daha sonra tekrar deneyin.',
    },
    FolderNotFound: {
      title: 'Klasör bulunamadı',
      body: 'Aradığınız klasör mevcut değil.',
    },
    FolderDeleted: {
      title: 'Klasör silindi',
      body: 'Bu klasör sahibi tarafından silindi.',
    },
    FolderLoadTimeout: {
      title: 'Klasör yüklenemedi',
      body: 'Klasörün yüklenmesi çok uzun sürüyor. Lütfen bağlantınızı kontrol edip tekrar deneyin.',
    },
    BrowserError: {
      title: 'Tarayıcı Hatası',
      bodyWithDescription: 'Tarayıcıda teknik bir hata oluştu: {{error}}',
      loadFailed: 'Sayfa yüklenemedi',
      serverError: 'Sunucu hatası ({{status}})',
    },
    BrowserContentBlocked: {
      title: 'İçerik Engellendi',
      body: 'Bu web sitesi veya arama, uygunsuz içerik barındırabileceği için engellendi.',
      bodyInappropriateTerms:
        'Aramanız veya URL, güvenli gezinme modunda izin verilmeyen ifadeler içeriyor.',
      bodyAppStoreViolation:
        'Bu web sitesi, App Store kurallarını ihlal eden içerik barındırabileceği için engellendi.',
    },
    BrowserInvalidUrl: {
      title: 'Geçersiz URL',
      body: 'Lütfen geçerli bir web sitesi adresi girin.',
    },
    BrowserPageLoadError: {
      refused:
        'Bu web sitesi yalnızca kendi tarayıcı sekmesinde açılır. Tarifleri yine de bağlantılarıyla içe aktarılabilir.',
      title: 'Tarayıcı Hatası',
      body: 'Sayfa yüklenemedi. Lütfen tekrar deneyin.',
    },
  },
  ErrorMessages: {
    RecipeImport: {
      title: 'Tarif içe aktarılamadı',
      failedToProcess: 'Tarif işlenemedi',
      unusablePhotos:
        'Tek seferde en fazla {{most}} fotoğraf içe aktarılabilir. Dosyalar JPG, PNG, HEIC veya WebP biçiminde ve en fazla {{megabytes}} MB olmalıdır.',
      networkError:
        'Ağ veya bağlantı hatası. Lütfen internet bağlantınızı kontrol edip tekrar deneyin.',
      MultipleImages: {
        title: 'Birden Fazla Görsel Algılandı',
        message: 'Bu görseller farklı tariflere mi ait, yoksa aynı tarifin sayfaları mı?',
        differentRecipes: 'Farklı Tarifler',
        sameRecipe: 'Aynı Tarif',
      },
    },
    Buttons: {
      tryAgain: 'Tekrar Dene',
      cancel: 'İptal etmek',
      ok: 'TAMAM',
    },
    General: {
      title: 'Üzgünüz :(',
      body: 'Bir şeyler ters gitti. Merak etmeyin, ekibimiz ilgileniyor!',
    },
  },
  CreateRecipe: {
    title: 'Tarif Oluştur',
    header: {
      Next: 'İleri',
    },
    RecipeNameCard: {
      TitleExpanded: 'Tarifin Adı?',
      TitleCollapsed: 'Ad',
      About: 'Hakkında',
    },
    SaveToFolder: {
      title: 'Klasöre kaydet',
      save: 'Kaydetmek',
      newFolder: 'Yeni Klasör',
    },
  },
  UseRecipeFieldInfo: {
    EditRecipeName: {
      NamePlaceholder: 'Tarifinizin adını yazın',
      AboutPlaceholder: 'Açıklama yazın',
      Rules: {
        Required: 'Ad gerekli',
      },
    },
  },
  RecipeMediaCard: {
    title: 'Fotoğraflar',
  },
  RecipeNotesCard: {
    title: 'Notlar',
    placeholder: '+ Not ekle',
  },
  RecipeDirectionsCard: {
    title: 'Yapılışı',
    addStep: '+ Sonraki adımınızı buraya ekleyin',
    step: 'Adım',
    sectionPlaceholder: 'Yapılışı (Bölüm)',
    directionPlaceholder: '+ Adım ekle...',
    sectionDialogueModal: {
      title: 'Bölüm Silinsin mi?',
      body: 'Bu bölümdeki tüm adımlar da silinecek.',
      primaryButtonText: 'Evet, bölümü silin',
      secondaryButtonText: 'İptal etmek',
    },
    directionDialogueModal: {
      title: 'Bu adım silinsin mi?',
      primaryButtonText: 'Evet, adımı silin',
      body: 'Bu adım silinecek.',
    },
  },
  RecipeIngredientsCard: {
    title: 'İçindekiler',
    sectionPlaceholder: 'İçindekiler (Bölüm)',
    ingredientPlaceholder: '+ Malzeme ekle...',
    ingredientCount_one: '{{count}} malzeme',
    ingredientCount_other: '{{count}} malzeme',
    rules: {
      Required: 'En az bir malzeme gerekli',
    },
    dialogueModal: {
      title: 'Bölüm Silinsin mi?',
      body: 'Bu bölümdeki tüm malzemeler de silinecek.',
      primaryButtonText: 'Evet, bölümü silin',
      secondaryButtonText: 'İptal etmek',
    },
  },
  Editor: {
    Edit: 'Düzenle: {{name}}',
    Delete: 'Sil: {{name}}',
    Photo: 'Fotoğraf {{number}}',
    PhotoOf: 'Fotoğraf {{number}}, {{name}}',
    Play: 'Videoyu oynat',
    Fewer: 'Daha az',
    More: 'Daha fazla',
    SaveFailed: 'Tarif kaydedilemedi. Lütfen tekrar deneyin.',
    PhotosFailed:
      'Bir veya daha fazla fotoğraf yüklenemedi. Lütfen bağlantınızı kontrol edip tekrar deneyin.',
  },
  RecipeDetailsCard: {
    title: 'Ayrıntılar',
    Servings: 'Porsiyon',
    Prep: 'Hazırlık',
    Cook: 'Pişirme',
  },
  EditNote: {
    footer: {
      DialogueModal: {
        title: 'Not Silinsin mi?',
        primaryButtonText: 'Evet, silin',
        secondaryButtonText: 'İptal etmek',
      },
    },
  },
  RecipeDescriptionInputPresenter: {
    DialogueModal: {
      title: 'Geri Dönülsün mü?',
      body: 'Açıklamayı kaydetmeden çık',
      primaryButtonText: 'Evet, geri dönün',
      secondaryButtonText: 'İptal etmek',
    },
  },
  ScanScreen: {
    Header: 'Görsellerle içe aktar',
    title1: 'Bir fotoğrafla başlayın',
    subtitle1: 'En fazla 3 fotoğraf çekin, Tavo tarifi içe aktarsın',
    title2: 'Kusursuz kare',
    subtitle2: 'Tarifi içe aktarmak için malzemelerin ve yapılışın göründüğü fotoğraflar kullanın.',
    takePhotos: 'Fotoğraf çek (en fazla 3)',
    PermissionRequired: 'İzin Gerekli',
    PleaseAllowAccess: 'Görsel seçmek için lütfen fotoğraf arşivinize erişim izni verin.',
    OpenSettings: "Ayarlar'ı Aç",
    Cancel: 'İptal etmek',
  },
  ScanImageUpload: {
    Header: 'Görsel yükle',
    title1: 'Arşivinizden fotoğraf seçin',
    subtitle1: 'En fazla 3 fotoğraf seçin, Tavo tarifi içe aktarsın',
    title2: 'Kusursuz kare',
    subtitle2: 'Tarifi içe aktarmak için malzemelerin ve yapılışın göründüğü fotoğraflar kullanın.',
    title3: 'Aydınlık ve Net',
    subtitle3:
      'Ayrıntıların kolayca görülmesi için görselinizin iyi ve eşit aydınlatılmış olmasına dikkat edin.',
    subtitle4: 'Bu mesajı bir daha gösterme',
    selectFromGallery: 'Galeriden seç (en fazla 3)',
  },
  ScanPending: {
    textroations: {
      ScanningRecipe: 'Tarif Taranıyor',
      FindingAttributes: 'Özellikler Bulunuyor',
      FormattingRecipe: 'Tarif Düzenleniyor',
      GeneratingDirections: 'Adımlar Oluşturuluyor',
      FindingNotes: 'Notlar Bulunuyor',
      Gatheringnecessaryequipment: 'Gerekli araç gereçler toplanıyor',
      Finalizing: 'Tamamlanıyor',
    },
  },
  RecipeInfo: {
    Share: 'Paylaşmak',
    Recipe: 'Tarif •',
    DeleteRecipe: 'Tarifi Sil',
    RemoveRecipeFromFolder: 'Tarifi Bu Klasörden Kaldır',
    DialogueModal: {
      title: 'Tarif şu klasörden kaldırılsın mı:',
      remove: 'kaldırın',
      delete: 'silin',
      body1: ' tarifi ',
      body2: ' ve bu, klasörü paylaştığınız herkes için geçerli olacak.',
      primaryButtonText: 'Evet,',
      secondaryButtonText: 'İptal etmek',
      removed: 'kaldırılacak',
      deleted: 'silinecek',
      titleRemove: "Tarif '{{name}}' klasöründen kaldırılsın mı?",
      titleDelete: "'{{name}}' silinsin mi?",
    },
  },
  RecipeActionsMenu: {
    Deleting: 'Tarif siliniyor...',
    AddToFolder: 'Klasöre ekle',
    Edit: 'Düzenlemek',
    Share: 'Paylaşmak',
    DeleteRecipe: 'Tarifi Sil',
    DialogueModal: {
      title: "'{{recipeName}}' silinsin mi?",
      body1: "'{{recipeName}}' kalıcı olarak silinecek. Bu işlem geri alınamaz.",
      primaryButtonText: 'Evet, silmek istiyorum',
      secondaryButtonText: 'İptal etmek',
    },
  },
  FolderActionsMenu: {
    Title: 'Klasör İşlemleri',
    ViewersCannotInvite: 'Görüntüleyiciler davet edemez',
    Deleting: 'Klasör siliniyor...',
    Share: 'Paylaşmak',
    Edit: 'Düzenlemek',
    DeleteFolder: 'Klasörü Sil',
    DeleteFolderModal: {
      title: 'Bu klasör silinsin mi?',
      body: 'kalıcı olarak silinecek. Bu işlem geri alınamaz.',
      primaryButtonText: 'Evet, silin',
      secondaryButtonText: 'İptal etmek',
    },
  },
  CreatorActionsMenu: {
    Title: 'Yaratıcı İşlemleri',
    ViewProfile: 'Profili Görüntüle',
    Share: 'Paylaşmak',
  },
  FolderListItem: {
    Recipes_one: 'tarif kaydedildi',
    Recipes_other: 'tarif kaydedildi',
    NoRecipes: 'Kaydedilmiş tarif yok',
  },
  GeneralErrorModal: {
    title: 'Hata',
    body: 'Lütfen daha sonra tekrar deneyin',
    primaryButtonText: 'TAMAM',
  },
  AuthScreens: {
    OrSocial: 'veya',
    InputFields: {
      Email: 'E-posta',
      Password: 'Şifre',
    },
    SignUp: {
      Title: 'Hesap Oluştur',
      SocialButtons: {
        Google: 'Google ile devam et',
        Apple: 'Apple ile devam et',
      },
      SignUpButton: 'Kaydol',
      PasswordRequirements:
        'Şifreniz en az 8 karakter içermelidir. En az 1 özel karakter eklemenizi öneririz.',
      FormRules: {
        Email: {
          Required: 'E-posta gerekli',
          Error: 'Lütfen geçerli bir e-posta adresi girin.',
        },
        Password: {
          Required: 'Şifre gerekli',
          Error: 'Şifre en az 8 karakter olmalıdır.',
        },
      },
      SignUpError: {
        Unknown: 'Bir şeyler ters gitti, lütfen daha sonra tekrar deneyin',
        AccountAlreadyExistsError: 'Bu e-posta zaten bir hesaba bağlı.',
      },
    },
    Login: {
      Title: 'Giriş yap',
      ForgotPasswordButton: 'Şifrenizi mi unuttunuz?',
      LogInButton: 'Giriş yap',
      SocialButtons: {
        Google: 'Google ile devam et',
        Apple: 'Apple ile devam et',
      },
      FormRules: {
        Email: {
          Required: 'E-posta gerekli',
          Error: 'Lütfen geçerli bir e-posta adresi girin.',
        },
        Password: {
          Required: 'Şifre gerekli',
          Error: 'Şifre gerekli',
        },
      },
      LoginError: {
        UserNotFound: 'Geçersiz e-posta veya şifre',
        Unknown: 'Bir şeyler ters gitti, lütfen daha sonra tekrar deneyin',
      },
    },
    ForgotPassword: {
      FormRules: {
        Email: {
          Required: 'E-posta gerekli',
          Error: 'Lütfen geçerli bir e-posta adresi girin.',
        },
      },
      Description:
        'Giriş için kullandığınız e-posta adresini girin, şifrenizi sıfırlamanız için size bir e-posta gönderelim.',
      SendLinkButton: 'Bağlantı gönder',
      Title: 'Şifremi Unuttum',
      DialogueModal: {
        Title: 'Gelen kutunuzu kontrol edin',
        Body: 'Bu e-posta adresine ait bir hesap varsa şifresini sıfırlamak için bir e-posta gönderdik. Lütfen gelen kutunuzu kontrol edin.',
        PrimaryButtonText: 'TAMAM',
      },
      Error: {
        Unknown: 'Bir şeyler ters gitti, lütfen daha sonra tekrar deneyin',
      },
    },
  },
  GlobalErrorModal: {
    ShareLinkError: {
      title: 'Bağlantı Paylaşılamadı',
      body: 'Rahatsızlık için özür dileriz, lütfen daha sonra tekrar deneyin',
      primaryButtonText: 'Tamam, anladım!',
    },
    RecipeProcessingError: {
      title: 'Tarif İşlenemedi',
      body: 'Rahatsızlık için özür dileriz. Merak etmeyin, biz hallederiz; tarifiniz işlendiğinde size haber vereceğiz',
      primaryButtonText: 'Tamam, anladım!',
    },
    BrowserError: {
      title: 'Tarif Tarayıcı Üzerinden İşlenemedi',
      body: 'Rahatsızlık için özür dileriz. Merak etmeyin, biz hallederiz; tarifiniz işlendiğinde size haber vereceğiz',
      primaryButtonText: 'Tamam, anladım!',
    },
    RecipeScanningError: {
      title: 'Tarif Taranamadı',
      body: 'Rahatsızlık için özür dileriz. Merak etmeyin, biz hallederiz; tarifiniz tarandığında size haber vereceğiz',
      primaryButtonText: 'Tamam, anladım!',
    },
    GenericError: {
      title: 'Bir şeyler ters gitti',
      body: 'Lütfen tekrar deneyin.',
    },
  },
  RecipePreviewScreen: {
    MenuOptions: {
      SaveToKitchen: 'Bu Tarifi Kaydet',
      EditRecipe: 'Tarifi Düzenle',
      DeleteRecipe: 'Tarifi Sil',
      AddToFolder: 'Klasöre Ekle',
      ExportAsPDF: 'PDF Olarak Dışa Aktar',
      ReportAnIssue: 'Sorun Bildir',
    },
    Timer: {
      Prep: 'Hazırlık',
      Cook: 'Pişirme',
      AlreadyRunning: 'Zamanlayıcı zaten çalışıyor',
      Replace: 'Değiştirmek',
    },
    LeaveCooking: {
      title: 'Bu tariften çıkılsın mı?',
      body: 'Zamanlayıcı ve işaretleriniz kaybolacak.',
    },
    ActionButtons: {
      Servings_one: '{{count}} porsiyon',
      Servings_other: '{{count}} porsiyon',
      Share: 'Paylaşmak',
    },
    Translation: {
      Translating: 'Tarif çevriliyor...',
      ErrorTitle: 'Çeviri Başarısız Oldu',
      ErrorMessage: 'Tarif çevrilemedi. Lütfen tekrar deneyin.',
    },
    MultiTabButton: {
      Ingredients: 'İçindekiler',
      Directions: 'Yapılışı',
    },
    NotesCard: {
      title: 'Notlar',
    },
    NutritionFactsCard: {
      title: 'Besin Değerleri • Tek Porsiyon',
      calories: 'Kalori',
      dailyValue: 'Günlük Değer',
      protein: 'Protein',
      carbs: 'Karb.',
      fat: 'Yağ',
      perServing: 'Porsiyon Başına',
      dayCal: "Günde {{calorieGoal}} kcal'ye göre",
      Macronutrients: {
        title: 'Makro Besinler',
        Carbohydrates: 'Karbonhidrat',
        Protein: 'Protein',
        Fiber: 'Lif',
        'Saturated Fat': 'Doymuş Yağ',
        'Trans Fat': 'Trans Yağ',
        Fat: 'Yağ',
        Sugar: 'Şeker',
        Cholesterol: 'Kolesterol',
        Sodium: 'Sodyum',
      },
      Vitamins_and_Minerals: {
        title: 'Vitaminler ve Mineraller',
        Minerals: {
          Calcium: 'Kalsiyum',
          Iron: 'Demir',
          Phosphorus: 'Fosfor',
          Potassium: 'Potasyum',
          Zinc: 'Çinko',
          Copper: 'Bakır',
          Manganese: 'Manganez',
          Selenium: 'Selenyum',
          Magnesium: 'Magnezyum',
        },
        Vitamins: {
          'Vitamin A': 'A Vitamini',
          'Vitamin B': 'B Vitamini',
          'Vitamin B1': 'B1 Vitamini',
          'Vitamin B2': 'B2 Vitamini',
          'Vitamin B3': 'B3 Vitamini',
          'Vitamin B5': 'B5 Vitamini',
          'Vitamin B6': 'B6 Vitamini',
          'Vitamin B12': 'B12 Vitamini',
          'Vitamin C': 'C Vitamini',
          'Vitamin D': 'D Vitamini',
          'Vitamin E': 'E Vitamini',
          'Vitamin K': 'K Vitamini',
          Folate: 'Folat',
        },
      },
      Other_Nutrients: {
        title: 'Diğer Besin Öğeleri',
      },
    },
    DialogueModal: {
      title: 'Tarif Silinsin mi?',
      body: 'Onu kaydeden herkes de kaybedecek.',
      primaryButtonText: 'Evet, tarifi silin',
      secondaryButtonText: 'İptal etmek',
    },
    PlatesEducation: {
      NewFeatureBadge: 'Yeni özellik',
      Title: 'Sizinkinin nasıl olduğunu gösterin',
      Subtitle: 'Yaptığınız bir tarife kendi fotoğrafınızı ekleyin',
      CtaUpload: 'İlk tabağınızı yükleyin',
    },
    ReduceRecipeCostEducation: {
      Title: 'Tarifin maliyetini düşür',
      Subtitle: 'Her tarifin daha ucuz halini öğrenin.',
      CtaTryItNow: 'Şimdi deneyin',
    },
    LoadingNutrition: 'Besin değerleri yükleniyor...',
    ErrorModals: {
      RecipeNotFound: {
        Title: 'Tarif bulunamadı',
        Message: 'Bu tarifi bulamadık.',
      },
    },
    ForkedRecipe: {
      Title: 'Siz düzenlediniz',
    },
  },
  RecipePreviewScreenAddRecipeToGroceryList: {
    HeaderTitle: 'Tarifi alışveriş listesine ekle',
    Subtitle: 'Alışverişe Ekle',
    AddButton_one: '{{count}} öğe ekle',
    AddButton_other: '{{count}} öğe ekle',
    DialogueModal: {
      Title: 'Tarif Zaten Eklendi',
      Body: '{{recipeName}} zaten bu alışveriş listesinde. Mevcut malzemeleri değiştirmek istiyor musunuz?',
      PrimaryButtonText: 'Değiştirmek',
      SecondaryButtonText: 'İptal etmek',
    },
  },
  RecipePreview: {
    Ingredients: 'İçindekiler',
    Directions: 'Yapılışı',
    Notes: 'Notlar',
    NoIngredients: 'Bu gönderide malzeme bulunamadı',
    NoIngredientsSubtext: 'Yaratıcı, malzemeleri yazılı olarak eklememiş',
    NoDirections: 'Bu gönderide yapılış bulunamadı',
    NoDirectionsSubtext: 'Yaratıcı, yapılışı yazılı olarak eklememiş',
    NoIngredientsYet: 'Henüz malzeme yok',
    NoDirectionsYet: 'Yapılışı henüz yazılmadı',
    DmcaUnavailable: 'Tarif kullanılamıyor',
    DmcaUnavailableSubtext: 'Yaratıcı tarifi kaldırdı.',
    ReportMissingInfo: 'Eksik Bilgi Bildir',
    ImportOutcome: {
      SeeWhyLink: 'Bu neden oldu?',
      EducationCta: 'Doğru paylaşmanın yolunu görün',
      Platform: {
        Instagram: 'Instagram',
        TikTok: 'TikTok',
        YouTube: 'YouTube',
        Pinterest: 'Pinterest',
        Facebook: 'Facebook',
        Web: 'web sitesi',
        Photo: 'fotoğraf',
        Text: 'metin',
        Source: 'kaynak',
      },
      AccessBlocked: {
        GeneralTitle: 'Bu {{platform}} gönderisine erişemiyoruz',
        GeneralSubtext:
          'Bu gönderi gizli veya giriş yapılmasını gerektiriyor. Tavo yalnızca {{platform}} tarafından okunmasına izin verilen herkese açık içerikleri içe aktarabilir.',
        IngredientsTitle: 'Malzemelere ulaşılamıyor',
        IngredientsSubtext: 'Bu {{platform}} gönderisi gizli, kısıtlı veya giriş gerektiriyor.',
        DirectionsTitle: 'Yapılışa ulaşılamıyor',
        DirectionsSubtext: 'Bu {{platform}} gönderisi gizli, kısıtlı veya giriş gerektiriyor.',
      },
      ContentGone: {
        GeneralTitle: 'Bu {{platform}} gönderisi artık yok',
        GeneralSubtext: 'Yaratıcı gönderiyi silmiş, kaldırmış veya gizli yapmış olabilir.',
        IngredientsTitle: 'Malzemelere ulaşılamıyor',
        IngredientsSubtext: 'Asıl {{platform}} gönderisine artık erişilemiyor.',
        DirectionsTitle: 'Yapılışa ulaşılamıyor',
        DirectionsSubtext: 'Asıl {{platform}} gönderisine artık erişilemiyor.',
      },
      UnsupportedFormat: {
        GeneralTitle: 'Bu bağlantı biçimi desteklenmiyor',
        GeneralSubtext:
          "Kalıcı bir gönderi URL'si kullanın (geçici veya süresi dolmuş bağlantılar olmaz).",
      },
      NotARecipePhoto: {
        GeneralTitle: 'Bu, tarif görseline benzemiyor',
        GeneralSubtext:
          'Malzemelerin ve adımların göründüğü net bir fotoğraf veya ekran görüntüsü deneyin.',
        SectionTitle: 'Bu, tarif görseline benzemiyor',
        SectionSubtext: 'Malzemelerin ve yapılışın tamamını içeren daha net bir görsel deneyin.',
      },
      NotRecipeText: {
        GeneralTitle: 'Bu metin tam bir tarife benzemiyor',
        GeneralSubtext: 'Miktarlarıyla malzemeleri ve adım adım yapılışı yapıştırın.',
        SectionTitle: 'Bu metin tam bir tarife benzemiyor',
        SectionSubtext: 'Malzeme miktarlarını ve anlaşılır pişirme adımlarını ekleyin.',
      },
      LinkDidNotWork: {
        GeneralTitle: 'Bu {{platform}} bağlantısını açamadık',
        GeneralSubtext:
          "{{platform}} üzerinden Tavo'ya yeniden gönderin veya gönderinin tam URL'sini tekrar kopyalayın.",
      },
      TransientRetry: {
        GeneralTitle: '{{platform}} ile bağlantı sorunu',
        GeneralSubtext: 'Genellikle geçicidir. Birkaç dakika sonra tekrar deneyin.',
      },
      SomethingWentWrong: {
        GeneralTitle: 'Bu içe aktarmayı tamamlayamadık',
        GeneralSubtext: 'Lütfen tekrar deneyin. Sorun sürerse bildirin, inceleyelim.',
      },
      NoRecipeDetected: {
        Social: {
          GeneralTitle: 'Bu {{platform}} gönderisinde tam bir tarif bulamadık',
          GeneralSubtext:
            'Açıklamayı ve mevcut verileri kontrol ettik ama yeterince düzenli malzeme ve adım bulamadık.',
          IngredientsTitle: 'Bu {{platform}} gönderisinde malzeme bulunamadı',
          IngredientsSubtext:
            'Tarif yalnızca videoda, yorumlarda veya harici bir bağlantıda olabilir.',
          DirectionsTitle: 'Bu {{platform}} gönderisinde yapılış bulunamadı',
          DirectionsSubtext:
            'Yapılış yalnızca videoda, yorumlarda veya harici bir bağlantıda olabilir.',
        },
        Blog: {
          GeneralTitle: 'Bu sayfada tarif bulamadık',
          GeneralSubtext: 'Sayfa yüklendi ama bir tarif sayfasına benzemiyor.',
          IngredientsTitle: 'Bu sayfada malzeme bulunamadı',
          IngredientsSubtext:
            "Ana sayfa, kategori veya arama sonuçları yerine doğrudan tarifin URL'sini deneyin.",
          DirectionsTitle: 'Bu sayfada yapılış bulunamadı',
          DirectionsSubtext:
            "Ana sayfa, kategori veya arama sonuçları yerine doğrudan tarifin URL'sini deneyin.",
        },
        Image: {
          GeneralTitle: 'Bu görseldeki tarifi okuyamadık',
          GeneralSubtext:
            'Görselin net olduğundan ve tarif metninin tamamının göründüğünden emin olun.',
          IngredientsTitle: 'Bu görselde malzeme bulunamadı',
          IngredientsSubtext: 'Malzeme listesinin tamamını içeren daha net bir görsel deneyin.',
          DirectionsTitle: 'Bu görselde yapılış bulunamadı',
          DirectionsSubtext: 'Tüm adımları içeren daha net bir görsel deneyin.',
        },
        Note: {
          GeneralTitle: 'Bu metinde tam bir tarif bulamadık',
          GeneralSubtext: 'En iyi sonuç için malzeme miktarlarını ve adım adım yapılışı ekleyin.',
          IngredientsTitle: 'Bu metinde malzeme bulunamadı',
          IngredientsSubtext: 'Malzeme adlarını miktarlarıyla ekleyin (örneğin: 1 su bardağı un).',
          DirectionsTitle: 'Bu metinde yapılış bulunamadı',
          DirectionsSubtext: 'Anlaşılır, adım adım talimatlar ekleyin.',
        },
      },
      SeeWhy: {
        Title: 'İçe aktarma ayrıntıları',
        Headline: '{{platform}} tarafında ne oldu?',
        ReasonsTitle: 'Neden olmamış olabilir?',
        NextStepsTitle: 'Şimdi bunu deneyin',
        AccessBlocked: {
          Bullet1: 'Bu gönderi {{platform}} üzerinde gizli, kısıtlı veya giriş gerektiriyor.',
          Bullet2: "Herkese açık bir gönderi bağlantısı veya tarif URL'si isteyin.",
          Bullet3: 'Ya da malzemeleri ve adımları elle yapıştırın.',
        },
        ContentGone: {
          Bullet1: 'Bu {{platform}} gönderisi kaldırılmış, silinmiş veya gizli yapılmış olabilir.',
          Bullet2:
            'Hâlâ erişilebilir olduğunu görmek için asıl bağlantıyı {{platform}} üzerinde açın.',
        },
        UnsupportedFormat: {
          Bullet1: 'Bu bağlantı türü içe aktarılamaz.',
          Bullet2: "Kalıcı bir gönderi, reel, video veya tarif URL'si paylaşın.",
        },
        NotARecipePhoto: {
          Bullet1: 'Bu görselde düzenli bir tarif metni bulamadık.',
          Bullet2: 'Malzemeler ve adımlar net ve tam görünecek şekilde fotoğrafı yeniden çekin.',
        },
        NoRecipeDetected: {
          Social: {
            Bullet1: 'Bu gönderide yeterince tarif metni bulamadık.',
            Bullet2:
              'Tariflerin tamamı çoğu zaman yorumlarda, profildeki bağlantılarda veya web sitelerindedir.',
            Bullet3: 'O bağlantıyı içe aktarmayı deneyin veya tarif metnini yapıştırın.',
          },
          Blog: {
            Bullet1:
              'Bu bağlantı tarif olmayan bir sayfaya gidiyor gibi görünüyor (ana sayfa, kategori sayfası vb.).',
            Bullet2: "Malzemeleri ve talimatları içeren doğrudan tarif URL'sini kullanın.",
          },
          Image: {
            Bullet1:
              'Görseldeki metin, tarifi güvenilir biçimde çıkarmak için yeterince okunaklı değildi.',
            Bullet2:
              'Malzemelerin ve adımların tamamını içeren, daha yüksek çözünürlüklü bir görsel kullanın.',
          },
          Note: {
            Bullet1: 'Bu metinde malzemeleri ve yapılışı birlikte bulamadık.',
            Bullet2: 'Miktarları ve sıralı adımlarıyla tam bir tarif yapıştırın.',
          },
        },
        NotRecipeText: {
          Bullet1: 'Metin bulduk ama tam bir tarif gibi düzenlenmemişti.',
          Bullet2: 'Malzeme miktarlarını ve pişirme adımlarını ekleyip tekrar deneyin.',
        },
        LinkDidNotWork: {
          Bullet1: 'Bu {{platform}} bağlantısı eksik veya süresi dolmuş olabilir.',
          Bullet2: "Gönderiyi {{platform}} üzerinde açın ve Tavo'ya yeniden gönderin.",
        },
        TransientRetry: {
          Bullet1: '{{platform}} şu anda istek sayısını sınırlıyor olabilir.',
          Bullet2: 'Biraz bekleyin, sonra aynı bağlantıyı tekrar deneyin.',
        },
        TryNext: {
          Instagram: {
            Bullet1: "Herkese açık bir gönderi URL'si paylaşın (gizli içerik olmaz).",
            Bullet2: 'Tarifin açıklamada veya ilk yorumda olduğundan emin olun.',
            Bullet3: 'Tarif profildeki bağlantıdaysa doğrudan o sayfayı içe aktarın.',
          },
          TikTok: {
            Bullet1: "Herkese açık bir TikTok videosu URL'si paylaşın.",
            Bullet2: 'Tarif metni açıklamada veya yorumlarda olsun.',
            Bullet3:
              'Yaratıcı bir tarif sayfasına bağlantı verdiyse doğrudan o bağlantıyı içe aktarın.',
          },
          YouTube: {
            Bullet1: "Herkese açık video URL'sini paylaşın.",
            Bullet2: 'Malzemeleri ve adımları yazılı olan videoları veya açıklamaları kullanın.',
            Bullet3: 'Tarif açıklamadaki bağlantıdaysa o sayfayı içe aktarın.',
          },
          Pinterest: {
            Bullet1: "Pin'i açın ve doğrudan URL'sini paylaşın.",
            Bullet2: "Tarif metni veya tarif bağlantısı içeren Pin'leri kullanın.",
            Bullet3: 'Pin bir tarif sitesine gidiyorsa doğrudan o sayfayı içe aktarın.',
          },
          Facebook: {
            Bullet1: 'Herkese açık bir gönderi bağlantısı paylaşın.',
            Bullet2: 'Açıklamasında veya yorumlarında tarif metni olan gönderileri kullanın.',
            Bullet3: 'Harici bir tarif bağlantısı varsa o sayfayı içe aktarın.',
          },
          Web: {
            Bullet1: "Tarif sayfasının tam URL'sini kullanın (ana sayfa veya kategori olmaz).",
            Bullet2: 'Malzemelerin ve yapılışın sayfada göründüğünden emin olun.',
            Bullet3: 'Mümkünse ücretli veya engellenmiş sayfalardan kaçının.',
          },
          Default: {
            Bullet1: 'Doğrudan ve herkese açık bir tarif bağlantısı kullanın.',
            Bullet2: 'Malzemeleri ve yapılışı açıkça yazan kaynakları tercih edin.',
          },
        },
      },
    },
    NutritionPanel: {
      title: 'Besin Değerleri',
      calories: 'Kalori',
      dailyValue: 'Günlük Değer',
      protein: 'Protein',
      carbs: 'Karb.',
      fat: 'Yağ',
      perServing: 'Porsiyon Başına',
      dayCal: "Günde {{calorieGoal}} kcal'ye göre",
    },
  },
  Reviews: {
    Title: 'Yorumlar',
    AnonymousUser: 'Anonim',
    YouBadge: 'Siz',
    ExampleBadge: 'Örnek',
    ReviewRecipe: 'Tarifi yorumla',
    AddFirst: 'İlkini ekle',
    StarsOf: '5 yıldız üzerinden {{rating}}',
    LikeOf: 'Yorumu beğen: {{name}}',
    MoreOf: 'Yorum için daha fazla: {{name}}',
    PhotoOf: 'Yorumdaki fotoğraf: {{name}}',
    EditYourReview: 'Yorumunuzu düzenleyin',
    ShowMore: 'Daha fazla yorum göster',
    LoadMoreError: 'Daha fazla yorum yüklenemedi. Tekrar denemek için dokunun.',
    RatingsLabel_one: '{{count}} değerlendirme',
    RatingsLabel_other: '{{count}} değerlendirme',
    ReviewsLabel_one: '{{count}} yorum',
    ReviewsLabel_other: '{{count}} yorum',
    DeleteError: 'Bir şeyler ters gitti. Lütfen tekrar deneyin.',
    Cancel: 'İptal etmek',
    Report: {
      Title: 'Bu yorum bildirilsin mi?',
      Subtitle: 'Sorunu anlamamıza yardımcı olun',
      Confirm: 'Bildirmek',
      DetailPlaceholder: 'Ek ayrıntılar (isteğe bağlı)',
      SuccessTitle: 'Bildirim gönderildi',
      SuccessBody: 'Bildirdiğiniz için teşekkürler. Ekibimiz inceleyecek.',
      Reasons: {
        inappropriate: 'Uygunsuz',
        spam: 'Spam',
        off_topic: 'Konu dışı',
        harassment: 'Taciz',
        misinformation: 'Yanlış bilgi',
        other: 'Diğer',
      },
    },
    Actions: {
      Edit: 'Düzenlemek',
      Delete: 'Silmek',
      Report: 'Bildirmek',
      SendFriendRequest: 'Arkadaşlık isteği gönder',
    },
    RatingStep: {
      Title: 'Tarif nasıldı?',
      Subtitle: 'Deneyiminizi toplulukla paylaşın',
    },
    PhotoStep: {
      RemovePhoto: 'Fotoğrafı kaldır',
      Title: 'Fotoğraf ekle',
      Subtitle:
        'Yemeğinizin nasıl göründüğünü topluluğa gösterin. (İsteğe bağlı ama görmek isteriz!)',
      AddPhoto: 'Fotoğraf ekle',
      TakePhoto: 'Fotoğraf çek',
      Preview: 'Önizleme',
    },
    TextStep: {
      Title: 'Yorum yaz',
      Subtitle: 'Yararlı ayrıntıları toplulukla paylaşın',
      Placeholder: 'Neyi değiştirirdiniz? Alternatifler, ipuçları, küçük dokunuşlar...',
    },
    Confirmation: {
      Title: 'Paylaştığınız için teşekkürler',
      Subtitle:
        'Sizinki gibi yorumlar her gün başkalarının bu tarifi pişirmesine yardımcı oluyor. Devamını bekliyoruz!',
    },
    WriteReview: {
      Back: 'Geri',
      Next: 'İleri',
      Done: 'Tamamlamak',
      ExitTitleEdit: 'Değişikliklerden vazgeçilsin mi?',
      DiscardChanges: 'Değişikliklerden vazgeç',
      KeepEditing: 'Düzenlemeye devam et',
      ExitTitleNew: 'Yorumdan vazgeçilsin mi?',
      DiscardReview: 'Evet, vazgeçin',
      KeepWriting: 'Yazmaya devam et',
      ProfanityTitle: 'Yorum gönderilmedi',
      ProfanityError: 'Yorumunuz uygunsuz ifadeler içeriyor. Lütfen göndermeden önce düzeltin.',
      ErrorTitle: 'Yorum gönderilemedi',
      ErrorBody: 'Bir şeyler ters gitti. Lütfen tekrar deneyin.',
      PhotoNotAdded: 'Yorumunuz kaydedildi ama fotoğrafı eklenemedi.',
      ReplacePlateTitle: 'Mevcut tabak değiştirilsin mi?',
      ReplacePlateBody: 'Bu tarif için mevcut tabağınız, yorum fotoğrafınızla değiştirilecek.',
      ReplacePlateConfirm: 'Evet, değiştirin',
      ReplacePlateCancel: 'İptal etmek',
    },
    YourReviews: {
      ViewRecipe: 'Tarifi görüntüle',
      EmptyFirstTitle: 'İlk tarifinizi yorumlayın!',
      EmptyTasteLine: "Yorumlarınız Tavo'ya zevkinizi öğretir",
      EmptyCta: 'Yorumlamak',
      EmptyTitle: 'Henüz yorum yok',
      FriendsOnly: 'Yorumları yalnızca arkadaşlar görebilir.',
      EmptySubtitle:
        'Tarifleri puanlayıp yorumladığınızda, dönüp bakabilmeniz için burada görünecekler.',
      DeleteTitle: 'Yorum silinsin mi?',
      DeleteError: 'Yorum silinemedi. Lütfen tekrar deneyin.',
      ConfirmDelete: 'Silmek',
      CancelDelete: 'İptal etmek',
    },
    ShareCTA: {
      Title: 'Tarif Yorumlandı!',
      ShareButton: 'Bu tarifi paylaş',
      MaybeLater: 'Belki daha sonra',
      ShareMessage: '{{recipeName}} tarifini Tavo\'da yorumladım! "{{reviewText}}"',
      ReviewCount: '{{ordinalCount}}',
      ShareMessageRatingOnly: "{{recipeName}} tarifine Tavo'da {{stars}} yıldız verdim!",
    },
    ShowMoreText: 'Daha fazla göster',
  },
  ReportAnIssue: {
    Header: 'Sorun Bildir',
    title: 'Bu tarifin içe aktarılmasıyla ilgili sorun bildir',
    subtitle: 'Tarifinizi içe aktarırken neyin ters gittiğini bize bildirin, düzeltelim!',
    AddDetails: 'Ayrıntı Ekle',
    subtitle2: 'Ayrıntıları buraya yazın',
    NoIngredientsPresetDetails: 'Malzemeler görünmüyor',
    NoDirectionsPresetDetails: 'Yapılış görünmüyor',
    IssueAbout: 'Sorununuz neyle ilgili?',
    subtitle3: 'Neden seçin',
    Cancel: 'İptal etmek',
    IssueOptions: {
      Option1: 'Malzemelerle ilgili sorun',
      Option2: 'Yapılışla ilgili sorun',
      Option3: 'Her ikisi',
      Option4: 'Diğer',
    },
    CharacterLimit: 'karakter',
    Submit: 'Göndermek',
    DialogueModal: {
      title: 'Bildiriminiz için teşekkürler!',
      body: "Geri bildiriminiz Tavo'yu daha iyi yapmamıza yardımcı oluyor. Hemen ilgileniyoruz!",
      primaryButtonText: 'Tamam',
    },
  },
  Social: {
    FriendsSection: {
      Title: 'Arkadaşlar',
      AddFriendButton: 'Arkadaş ekle',
    },
    FriendsPlates: {
      EmptyTitle: 'Arkadaşlarınızın neler pişirdiğini görün',
      NoPlatesTitle: 'Henüz arkadaşlardan tabak yok',
      AddFriendsCta: 'Arkadaş bul',
      SectionTitle: 'Arkadaşların tabakları',
    },
    TrendingPlates: {
      SectionTitle: 'Öne çıkan tabaklar',
    },
    CreatorsSection: {
      Title: 'Yaratıcılar',
    },
  },
  Creator: {
    Main: {
      title: 'Yaratıcılar',
      Explore: 'Keşfet',
      Following: {
        title: 'Takip edilenler',
        Following: 'Takip edilenler',
        Empty: 'Takip ettiğiniz yaratıcılar burada görünecek',
      },
      Search: {
        Empty: 'Bir yaratıcıyı kullanıcı adını yazarak arayın',
        Error: 'Bir şeyler ters gitti, lütfen daha sonra tekrar deneyin',
        title: 'Yaratıcı ara',
      },
    },
    Profile: {
      follow: 'Takip etmek',
      following: 'Takip ediliyor',
      editProfile: 'Profili Düzenle',
    },
    Settings: {
      title: 'Yaratıcı Profili Ayarları',
      CreatorAccount: {
        title: 'Yaratıcı Hesabı',
        ShareProfile: {
          title: 'Profili Paylaş',
          ShareProfile: 'Profili Paylaş',
          CopyLink: 'Bağlantıyı Kopyala',
        },
        ManageFolders: {
          title: 'Klasörleri yönet',
        },
        ManageRecipes: 'Tarifleri yönet',
        Earnings: {
          title: 'Kazançlarınız',
          AddPayoutMethod: {
            title: 'Ödeme yöntemi ekle',
            body: 'Ödeme alabilmeniz için paranızı nereye göndereceğimizi bize bildirmeniz gerekir.',
            Close: 'Kapatmak',
            SetUpPayouts: 'Ödemeleri ayarla',
          },
          TotalEstimatedRewards: {
            title: 'Bugüne kadarki toplam tahmini ödül',
            ViewBalance: 'Bakiyeyi Görüntüle',
          },
          OverView: {
            title: 'Genel bakış',
            Last30days: 'Son 30 gün',
            EstimatedRewards: 'Tahmini ödüller',
            TotalSubscriptions: 'Toplam abonelik',
          },
        },
        PaymentsAndPayouts: 'Ödemeler',
      },
    },
    Search: {
      NoRecipesSearch: 'Aramanızla eşleşen tarif bulunamadı.',
      NoFoldersSearch: 'Aramanızla eşleşen klasör bulunamadı.',
      NoRecipesDatabase: 'Bu yaratıcının henüz tarifi yok',
      NoFoldersDatabase: 'Bu yaratıcının henüz klasörü yok',
    },
    Errors: {
      CreatorNotFound: {
        Message: 'Yaratıcı bulunamadı',
        ButtonText: 'Geri Dön',
      },
    },
  },
  ExportMarkdownBottomSheet: {
    SelectSectionsToInclude: 'Eklenecek bölümleri seçin',
    Preview: 'Önizleme',
    Copy: 'Kopyalamak',
    Copied: 'Kopyalandı!',
    MarkdownOptions: {
      RecipeName: 'Tarif Adı',
      Description: 'Açıklama',
      Times: 'Süreler (Hazırlık, Pişirme, Toplam)',
      Servings: 'Porsiyon',
      Ingredients: 'İçindekiler',
      Directions: 'Yapılışı',
      Notes: 'Notlar',
      Nutrition: 'Besin Bilgileri',
    },
    Exporting: 'Dışa aktarılıyor...',
    Export: 'Dışa aktarmak',
    ShareRecipeAsPDF: '{{recipeName}} tarifini PDF olarak paylaş',
    ExportError: 'Tarif dışa aktarılamadı',
  },
  RecipeMarkdownFormatter: {
    RecipeName: 'Tarif Adı',
    Description: 'Açıklama',
    Times: {
      Prep: 'Hazırlık',
      Cook: 'Pişirme',
      Total: 'Toplam',
    },
    Servings: 'Porsiyon',
    Ingredients: 'İçindekiler',
    Directions: 'Yapılışı',
    Notes: 'Notlar',
    Nutrition: 'Besin Bilgileri',
    TotalCalories: 'Toplam Kalori',
    Fat: 'Yağ',
    Carbohydrates: 'Karbonhidrat',
    Protein: 'Protein',
  },
  CreatorKitchen: {
    Header: {
      Title: {
        Recipes: 'Tarifleri Yönet',
        Folders: 'Klasörleri Yönet',
        Default: 'Mutfağı yönet',
      },
      Filter: {
        All: {
          Recipes: 'Tüm Tarifler',
          Folders: 'Tüm Klasörler',
        },
        Private: 'Gizli • Yalnızca siz',
        PublicFree: 'Herkese açık • Ücretsiz',
        Default: 'Filtreler',
      },
    },
    CreateNew: {
      Recipe: 'Yeni tarif oluştur',
      Folder: 'Yeni klasör oluştur',
      Default: 'Yeni oluştur',
    },
    SearchFieldHint: {
      Recipes: 'Tariflerinizi arayın...',
      Folders: 'Klasörlerinizi arayın...',
      Default: 'Ara...',
    },
    SyncRecipes: 'Tarifleri eşitle',
  },
  SentryDefaultFallback: {
    title: 'Hay aksi! Bir şeyler ters gitti',
    subtitle: 'Şu anda bunu yüklemekte sorun yaşıyoruz. Lütfen birazdan tekrar deneyin.',
    reportIssue: 'Sorun bildir',
    backToHome: 'Ana sayfaya dön',
  },
  UserProfile: {
    Friends: 'Arkadaşlar',
    Recipes: 'Tarifler',
    Folders: 'Klasörler',
    EmptyState: {
      title: 'Henüz görülecek tarif veya klasör yok.',
    },
    DialogueModal: {
      title: 'Takip bırakılsın mı?',
      primaryButtonText: 'Evet, takibi bırakın',
      secondaryButtonText: 'İptal etmek',
    },
    Privacy: {
      Private: 'Bu hesap gizli',
      Follow: 'Klasörlerini ve tariflerini görmek için arkadaş olun.',
    },
    FollowingLabel: 'Takip ediliyor',
    Follow: 'Takip etmek',
    FoldersScreen: {
      Title: '{{name}} • Klasörler',
      Empty: 'Henüz klasör yok.',
    },
  },
  UserPlates: {
    Title: '{{name}} • Tabaklar',
  },
  Favorites: {
    Title: 'Favoriler',
    Edit: 'Düzenlemek',
    Done: 'Tamamlamak',
  },
  ChooseFavoritePlate: {
    Title: 'Favori olarak bir tabak seçin',
    EligibilityNote: 'Yalnızca bir tarife bağlı tabaklar favorilere eklenebilir',
    EmptyTitle: 'Henüz gösterilecek tabak yok',
    EmptySubtitle: 'Bir tarife gidin → tabak fotoğrafı ekleyin → buraya dönün',
    MakePublicTitle: 'Tabak herkese açılsın mı?',
    MakePublicBody: 'Favoriler herkese açık olmalıdır, bu tabak şu anda gizli.',
    MakePublicConfirm: 'Evet, herkese açın',
    MakePublicCancel: 'İptal etmek',
  },
  AddPlateModal: {
    AddPlate: 'Tabak ekle',
    Adding: 'Ekleniyor...',
    SavePlate: 'Kaydetmek',
    Saving: 'Kaydediliyor...',
    VisibilityPublic: 'Herkese açık',
    VisibilityPrivate: 'Gizli',
    LinkRecipe: 'Tarif bağla',
    RecipeLinked: 'Tarif bağlandı',
  },
  LinkRecipeToPlate: {
    Title: 'Tabağınıza bir tarif bağlayın',
  },
  PlateActionsMenu: {
    Edit: 'Düzenlemek',
    ReplacePhoto: 'Fotoğrafı değiştir',
    Delete: 'Silmek',
    ReplacePhotoModal: {
      Title: 'Mevcut tabak değiştirilsin mi?',
      Subtitle: 'Seçilen tarifin zaten bir tabağı (fotoğrafı) var',
      PrimaryButtonText: 'Evet, değiştirin',
      SecondaryButtonText: 'İptal etmek',
    },
    DeleteModal: {
      Title: 'Tabak silinsin mi?',
      PrimaryButtonText: 'Silmek',
      SecondaryButtonText: 'İptal etmek',
    },
    DiscardModal: {
      Title: 'Bu tabaktan vazgeçilsin mi?',
      Subtitle: 'Seçtiğiniz fotoğraf kaydedilmeyecek.',
      PrimaryButtonText: 'Vazgeçmek',
      SecondaryButtonText: 'Düzenlemeye devam et',
    },
  },
  PlateImageModal: {
    ReplacingPhoto: 'Fotoğraf değiştiriliyor...',
    DeletingPlate: 'Tabak siliniyor...',
    Like: 'Beğenmek',
  },
  MyTasteProfile: {
    Title: '{{name}} • Tavo',
    Heading: 'Zevk profili',
    UnlockCard: {
      Title: 'Zevk profilinizin kilidini açın',
      Subtitle_one:
        '{{count}} tarif daha kaydedin, Tavo size gerçekten seveceğiniz şeyleri önermeye başlasın.',
      Subtitle_other:
        '{{count}} tarif daha kaydedin, Tavo size gerçekten seveceğiniz şeyleri önermeye başlasın.',
      Count: '{{count}}/{{total}} tarif',
      RecipesToGo_one: '{{count}} tarif kaldı',
      RecipesToGo_other: '{{count}} tarif kaldı',
    },
    AnalyzingCard: {
      Title: 'Zevk profiliniz analiz ediliyor',
      Subtitle:
        'Her şey hazır — Tavo kaydettiklerinizden öğrenmeye devam ediyor. Kısa süre sonra tekrar bakın.',
    },
    TasteDetails: {
      TasteUmami: 'Yemeğinizdeki iştah açıcı, doyurucu derinlik',
      TasteSweet: 'Yemeklerinizdeki ve hamur işlerinizdeki tatlılık',
      TasteAromatics: 'Lezzeti kuran otlar, baharatlar, soğan ve sarımsak',
      TasteSpice: 'Pişirdiğiniz her şeydeki acılık ve sıcaklık',
      TasteAcidity: 'Yemeği canlandıran narenciye ve ekşilik',
      TasteRichness: 'Yemeklere dolgunluk veren yağ ve kremamsılık',
    },
  },
  YourPreferences: {
    Diet: {
      title: 'Beslenme',
      type1: 'Klasik',
      type2: 'Vegan',
      type3: 'Vejetaryen',
      type4: 'Akdeniz',
      type5: 'Keto',
      type6: 'Pesketaryen',
      type7: 'Diğer',
    },
    UnitDisplay: {
      descriptionTitle: 'Birim tercihiniz',
      description: "Tavo'nun tariflerdeki ölçüleri nasıl göstereceğini seçin.",
      type1: 'Özgün',
      type2: 'Metrik',
      type3: 'ABD',
      subtitle1: 'tarifteki gibi',
      subtitle2: 'g, mL, kg',
      subtitle3: 'su bardağı, oz, lb',
    },
    Currency: {
      descriptionTitle: 'Tarif maliyeti para biriminiz',
      description:
        "Tavo'nun tarif maliyeti tahminlerini ve tasarrufları hangi para birimiyle göstereceğini seçin.",
      countries: {
        US: 'Amerika Birleşik Devletleri',
        CA: 'Kanada',
        EU: 'Euro',
        GB: 'Birleşik Krallık',
        SE: 'İsveç',
        NO: 'Norveç',
        DK: 'Danimarka',
        PL: 'Polonya',
        RO: 'Romanya',
        AU: 'Avustralya',
        MX: 'Meksika',
        BR: 'Brezilya',
        CO: 'Kolombiya',
        AR: 'Arjantin',
        CL: 'Şili',
        PE: 'Peru',
        UY: 'Uruguay',
        BO: 'Bolivya',
        PY: 'Paraguay',
        VE: 'Venezuela',
        TR: 'Türkiye',
        IL: 'İsrail',
        SA: 'Suudi Arabistan',
        AE: 'Birleşik Arap Emirlikleri',
        IN: 'Hindistan',
        JP: 'Japonya',
        KR: 'Güney Kore',
        MY: 'Malezya',
        ZA: 'Güney Afrika',
        ID: 'Endonezya',
        VN: 'Vietnam',
        PH: 'Filipinler',
        EG: 'Mısır',
        BD: 'Bangladeş',
        PK: 'Pakistan',
        NG: 'Nijerya',
        IR: 'İran',
        RU: 'Rusya',
        CN: 'Çin',
      },
    },
    Nutrition: {
      descriptionTitle: 'Günlük kalori hedefi',
      description:
        'Günlük bir kalori hedefi belirleyin, Tavo besin değerlerini size göre ayarlasın.',
      unit: 'kcal',
      description2: 'Çoğu kişi hedeflerine göre 1800–2500 kcal arasında bir değer belirler.',
      saveChanges: 'Değişiklikleri kaydet',
    },
  },
  InviteSuccessModal: {
    YouInvitedFolder: 'Ortak klasörünüze davet edildi: {{invitedNames}}',
    YouInvitedGroceryList: 'Alışveriş listenize davet edildi: {{invitedNames}}',
    YouInvitedMealPlan: 'Yemek planınıza davet edildi: {{invitedNames}}',
    Continue: 'Devam etmek',
    other: 'kişi',
    others: 'kişi',
  },
  PasswordlessAuth: {
    BottomSheet: {
      titleSignUp: 'Kaydol',
      titleLogin: 'Giriş yap',
      signInWithApple: 'Apple ile giriş yap',
      signInWithGoogle: 'Google ile giriş yap',
      continueWithEmail: 'E-posta ile devam et',
      termsPrefix: "Devam ederek Tavo'nun şu belgelerini kabul edersiniz:",
      termsOfConditions: 'Kullanım Şartları',
      and: 've',
      privacyPolicy: 'Gizlilik Politikası',
    },
    EmailInput: {
      titleSignUp: 'Kaydol',
      titleSignIn: 'Giriş Yap',
      emailLabel: 'E-posta',
      emailPlaceholder: 'E-posta',
      continueButton: 'Devam etmek',
      errorInvalidEmail: 'Lütfen geçerli bir e-posta adresi girin',
      errorGeneric: 'Bir şeyler ters gitti. Lütfen tekrar deneyin.',
    },
    VerifyCode: {
      title: 'E-postanızı onaylayın',
      subtitleNewAccount: 'Lütfen {{email}} adresine az önce gönderdiğimiz 6 haneli kodu girin',
      subtitleExistingAccount:
        'Lütfen {{email}} adresine az önce gönderdiğimiz 6 haneli kodu girin',
      resend: 'Yeniden göndermek',
      resending: 'Yeniden gönderiliyor...',
      verifying: 'Doğrulanıyor...',
      signInWithPassword: 'Bunun yerine şifreyle giriş yap',
      errorNoToken: 'Doğrulama tamamlandı ama giriş yapılamadı. Lütfen tekrar deneyin.',
      errorAuthFailed: 'Kimlik doğrulama başarısız oldu. Lütfen tekrar deneyin.',
      errorGeneric: 'Bir şeyler ters gitti. Lütfen tekrar deneyin.',
      errorResendFailed: 'Kod yeniden gönderilemedi. Lütfen tekrar deneyin.',
    },
    FormRules: {
      Email: {
        Required: 'Lütfen e-posta adresinizi girin',
        Error: 'Lütfen geçerli bir e-posta adresi girin',
      },
    },
  },
  Announcements: {
    Results_one: '{{count}} sonuç',
    Results_other: '{{count}} sonuç',
    RecipeSaved: 'Tarif kaydedildi: {{name}}',
    ImportFailed: 'İçe aktarma başarısız oldu',
    TimeIsUp: 'Adım {{number}}: süre doldu',
    Moved: 'Sıra {{place}} / {{count}}',
    Deleted: 'Silindi: {{name}}',
    ListLeft: 'Listeden çıkıldı: {{name}}',
  },
  Sorting: {
    Move: 'Taşı: {{name}}',
    Up: 'Yukarı taşı',
    Down: 'Aşağı taşı',
  },
  ImagePicker: {
    AddPhoto: 'Fotoğraf Ekle',
    ChangePhoto: 'Fotoğrafı Değiştir',
  },
  FriendInvite: {
    error: 'Arkadaşlık daveti kabul edilemedi',
    notFoundError: 'Bu davetiye geçersiz veya artık kullanılamıyor.',
    expiredError: 'Bu davetiyenin süresi doldu.',
    alreadyProcessedError: 'Bu davetiye zaten kullanıldı.',
    selfInviteError: 'Kendi davetiyenizi kabul edemezsiniz.',
  },
  RecipeIngredientScanLoadingScreen: {
    ProgressBar: {
      Processing: 'İstek işleniyor...',
      Scanning: 'Malzemeler taranıyor...',
      Finishing: 'Bitiriliyor...',
    },
    BottomContainer: {
      Title: 'Beklemek istemiyor musunuz?',
      Subtitle: 'Tavo arka planda kaydeder',
    },
  },
  TotalSavings: {
    DeletedSubtitle: 'Bu toplamın arkasındaki daha ucuz tarifler silindi',
    Title: 'Toplam tasarruf',
    HeaderTitle: 'Tasarruf dökümü',
    TotalSavingsLabel: 'Toplam tasarruf',
    EmptyTitle: 'Henüz tasarruf yok',
    EmptySubtitle: 'Tasarrufa başlamak için bir tarifin maliyetini düşürün',
  },
  ReduceRecipeCost: {
    Title: 'Tarifin maliyetini düşür',
    CardTitle: 'Tarif maliyeti',
    EstimatedCostLabel: 'Tahmini maliyet',
    ReducedCostLabel: 'Düşürülmüş maliyet',
    TotalEstimatedCostLabel: 'Toplam tahmini maliyet',
    IngredientsLabel: 'Malzeme',
    CostPerServingLabel: 'Porsiyon maliyeti',
    CostBreakdownHeader: 'Maliyet dökümü',
    SavingsBreakdownHeader: 'Tasarruf dökümü',
    FindWaysToSave: 'Tasarruf yolları bul',
    NothingToSave: 'Bu tarif için daha ucuz malzeme bulamadık.',
    SaveOnRecipe: 'Bu tarifte tasarruf et',
    TotalSavedLabel: 'Toplam tasarruf',
    PerServingLabel: 'Porsiyon başına',
    SaveBadgePrefix: 'Tasarruf ',
    AlreadyBudgetFriendlyHeader: 'Zaten bütçe dostu',
    SlideToSave: 'Kaydetmek için kaydırın',
    SlideToSavePartial_one: 'Kaydetmek için kaydırın ({{count}})',
    SlideToSavePartial_other: 'Kaydetmek için kaydırın ({{count}})',
    Loading: {
      Analyzing: 'Malzemeleriniz analiz ediliyor...',
      FindingSavings: 'Bu tarifte tasarruf yolları aranıyor...',
      Reducing: 'Tarif maliyeti sizin için düşürülüyor...',
      BottomTitle: 'En iyi tasarruflarınız bulunuyor',
      BottomSubtitle: 'Bu genellikle birkaç saniye sürer',
    },
    LoadingAnimationLabel: 'Hesaplanıyor...',
  },
  WhatIsNewEducation: {
    HomeButton: 'Yenilikler',
    Header: {
      Title: 'Karşınızda Tavo Profilleri',
      Subtitle: 'Mutfak kimliğinizin artık bir evi var.',
    },
    Features: {
      Feature_1_Your_Plates: {
        Title: 'Tabaklarınız',
        Subtitle: 'Yaptığınız veya yediğiniz her yemek, karelerde.',
      },
      Feature_2_Taste_Profile: {
        Title: 'Zevk Profilleri',
        Subtitle: 'Kaydettiğiniz her tariften ve daha fazlasından oluşur.',
      },
      Feature_3_Favorites: {
        Title: 'Favoriler',
        Subtitle: 'En iyi dört tabağınızı sabitleyin. Profiliniz tam size göre olsun.',
      },
      Feature_4_Social_Tab: {
        Title: 'Sosyal sekmesi',
        Subtitle: 'Arkadaşlarınızın neler pişirdiğini görün',
      },
    },
    Footer: {
      Title: 'Profiliniz hazır',
      Button: 'Hadi başlayalım',
    },
    Badge: {
      SummerRelease: 'Yaz Sürümü',
    },
  },
  Friends: {
    FollowingTab: 'Takip edilenler',
    FollowersTab: 'Takipçiler',
    EmptyFollowingTitle: 'Kimseyi takip etmiyorsunuz',
    EmptyFollowersTitle: 'Henüz takipçi yok',
    EmptyFollowersSubtitle: 'Sizi takip edenler burada görünecek.',
    FindFriendsCta: 'Arkadaş bul',
    RemoveFollowerTitle: '{{username}} takipçilerinizden çıkarılsın mı?',
    RemoveFollowerPrimary: 'Takipçiyi kaldır',
    RemoveFollowerSecondary: 'İptal etmek',
    UnfollowAction: 'Takibi bırakmak',
    RemoveFriendAction: 'Arkadaşlıktan çıkar',
    UnfollowTitle: '{{username}} takipten çıkarılsın mı?',
    RemoveFriendTitle: '{{username}} arkadaşlıktan çıkarılsın mı?',
    SearchPlaceholder: 'Kullanıcı adına göre ara',
    SuggestedTab: 'Önerilenler',
    ContactsTab: 'Kişiler',
    SuggestedEmpty: 'Şu anda önerilen kullanıcı yok.',
    ContactsV2Placeholder: "Kişilerinizden henüz kimse yok. Onları Tavo'ya davet edin.",
    InviteButton: "Tavo'da olmayan arkadaşlarını davet et",
    InviteRowButton: 'Davet etmek',
  },
  AllPlates: {
    Empty: 'Henüz tabak yok.',
  },
};
