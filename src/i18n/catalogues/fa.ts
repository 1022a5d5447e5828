/*
 * Supplies the Persian interface text as one nested object of constant strings, grouped by screen
 * or feature. There is no logic here: a string is identified by its path of keys, such as
 * Common.Duration.Minutes_one, so renaming or moving a key changes how it must be looked up. Names
 * in double braces are slots for values given at display time and must keep their exact spelling,
 * though they may move within a sentence to suit Persian word order. Keys ending in _one and
 * _other are the singular and plural forms of one message, and both are kept even where the
 * Persian wording is identical.
 */
import type { TextCatalogue } from './catalogue';

/**
 * Some values are sentence fragments whose edge spaces matter: removeCollaborator.body starts with
 * a space, SaveBadgePrefix ends with one, and body1 in RecipeInfo.DialogueModal has both, so
 * trimming them would run words together. \n marks a deliberate line break. Fixed numbers use
 * Persian digits, but a slot shows what it is given: with count passed as plain 12, '{{count}}/۵۰۰
 * نویسه' reads 12/۵۰۰ نویسه. Limits such as ۵۰۰ are plain text here and do not follow a limit
 * changed elsewhere. In LanguageSelect, name is in Persian, while subtitle stays in the language's
 * own script.
 */
export const faTranslation: TextCatalogue = {
  Common: {
    RelativeTime: {
      JustNow: 'همین حالا',
      Minute_one: '{{count}} دقیقه پیش',
      Minute_other: '{{count}} دقیقه پیش',
      Hour_one: '{{count}} ساعت پیش',
      Hour_other: '{{count}} ساعت پیش',
      Day_one: '{{count}} روز پیش',
      Day_other: '{{count}} روز پیش',
      Month_one: '{{count}} ماه پیش',
      Month_other: '{{count}} ماه پیش',
      Year_one: '{{count}} سال پیش',
      Year_other: '{{count}} سال پیش',
    },
    Duration: {
      Minutes_one: '{{count}} دقیقه',
      Minutes_other: '{{count}} دقیقه',
      Hours_one: '{{count}} ساعت',
      Hours_other: '{{count}} ساعت',
      HoursAndMinutes: '{{time}} ساعت',
      None: '- دقیقه',
    },
    Owner: 'مالک',
    Unknown: 'نامشخص',
    UnknownCreator: 'سازندهٔ نامشخص',
    Controls: {
      Home: 'خانه',
      Social: 'اجتماعی',
      More: 'بیشتر',
      Search: 'جستجو',
      Translate: 'ترجمه',
      Play: 'پخش',
      Pause: 'مکث',
      Previous: 'قبلی',
      Forward: 'جلو',
      Reload: 'بارگیری دوباره',
      Reset: 'بازنشانی',
      GridView: 'نمای شبکه‌ای',
      Unread: 'خوانده‌نشده',
      MoveTimer: 'برای جابه‌جایی زمان‌سنج بکشید',
      ShowPassword: 'نمایش گذرواژه',
      HidePassword: 'پنهان کردن گذرواژه',
    },
    System: {
      AllowNotifications: 'به تاوو اجازه می‌دهید برایتان اعلان بفرستد؟',
      Allow: 'اجازه دادن',
      DontAllow: 'اجازه ندادن',
      BrowserSettings: 'مجوزهای این صفحه در تنظیمات مرورگر شما تعیین می‌شود.',
      PhoneSettings:
        'در تلفن، تنظیمات سیستمی تاوو اینجا باز می‌شود. در مرورگر، کنسول دربارهٔ اعلان‌ها تصمیم می‌گیرد.',
    },
  },
  Home: {
    Recipes: {
      title: 'دستورهای پخت',
      CreateRecipe: {
        NextRecipe: 'دستور بعدی را ذخیره کنید!',
        FirstRecipe: 'ورود هوشمند را امتحان کنید!',
      },
      Empty: 'اولین دستور پخت خود را ذخیره کنید',
    },
    Folders: {
      title: 'پوشه‌ها',
      CreateFolder: {
        NextFolder: 'پوشه بعدی را بسازید!',
        FirstFolder: 'اولین پوشه را بسازید!',
      },
    },
    FirstRecipeSaved: {
      Title1: 'اولین',
      Title2: 'دستور پخت ذخیره شد!',
      Subtitle: 'آن را برای کسی بفرستید که عاشقش می‌شود.',
      ShareCta: 'اشتراک‌گذاری این دستور',
      MaybeLater: 'شاید بعداً',
    },
    TasteProfileCelebration: {
      Title: 'پروفایل ذائقه شما آماده است!',
      Subtitle: 'هرچه بیشتر ذخیره کنید، تاوو ذائقه شما را بهتر می‌شناسد',
      ShareCta: 'اشتراک‌گذاری پروفایل ذائقه',
      DismissCta: 'پیش خودم می‌ماند',
    },
    ClipboardRecipeUrl: {
      Title: 'دستور خود را ذخیره کنید',
      Subtitle: 'یک نشانی وب در بریده‌دان شما پیدا شد.',
      Paste: 'چسباندن',
    },
  },
  SearchPlaceholder: {
    title: 'جستجو در دستورهای ذخیره‌شده...',
    cancel: 'لغو',
  },
  Settings: {
    title: 'تنظیمات',
    ProfileCard: {
      title: 'پروفایل',
      Stats: {
        Recipes: 'دستورها',
        Plates: 'بشقاب‌ها',
        Reviews: 'نظرها',
        Folders: 'پوشه‌ها',
      },
      ViewProfile: 'دیدن پروفایل',
      TasteProfile: {
        Unlock: 'پروفایل ذائقه خود را باز کنید',
        Count: '{{count}} از {{total}}',
        ShowMore: 'نمایش بیشتر',
        AccuracySubtitle: 'با ذخیره دستورهای بیشتر دقیق‌تر می‌شود',
      },
      Banner: {
        AddBannerPhoto: 'افزودن عکس سربرگ',
        ReplaceBannerPhoto: 'جایگزینی عکس سربرگ',
        RecropBannerPhoto: 'ویرایش عکس سربرگ',
        SaveBanner: 'ذخیره سربرگ',
        DeleteBanner: 'حذف سربرگ',
        SaveError: 'سربرگ ذخیره نشد. لطفاً دوباره امتحان کنید.',
        CropError: 'برش سربرگ آماده نشد. لطفاً دوباره امتحان کنید.',
        RecropLoadFailedTitle: 'عکس بارگیری نشد',
        RecropLoadFailedMessage: 'لطفاً دوباره امتحان کنید یا عکس سربرگ را جایگزین کنید.',
        PhotoAccessTitle: 'دسترسی به عکس‌ها لازم است',
        PhotoAccessMessage:
          'لطفاً برای انتخاب عکس سربرگ، در تنظیمات اجازه دسترسی به عکس‌ها را بدهید.',
        PhotoSelectionFailedTitle: 'انتخاب عکس انجام نشد',
        PhotoSelectionFailedMessage: 'لطفاً عکس را دوباره انتخاب کنید.',
        DeleteFailedTitle: 'حذف انجام نشد',
        DeleteFailedMessage: 'سربرگ حذف نشد. لطفاً دوباره امتحان کنید.',
        DimensionsLoadError: 'این عکس بارگیری نشد. لطفاً عکس دیگری انتخاب کنید.',
        Saving: 'در حال ذخیره...',
        Deleting: 'در حال حذف...',
      },
      ProfileTabs: {
        PlatesTab: {
          OwnPlates: 'بشقاب‌های شما',
          OtherPlates: 'بشقاب‌ها',
          EmptyOwnTitle: 'غذاهایی که به یاد می‌مانند',
          EmptyOwnSubtitle: 'خاطرات غذایی شما، همه یک‌جا',
          AddFirstPlate: 'اولین بشقاب را اضافه کنید',
          AddPlate: 'افزودن بشقاب',
          EmptyOtherTitle: 'هنوز بشقابی نیست',
          EmptyOtherSubtitle: 'غذاهایی که پخته‌اند، پس از اولین انتشار اینجا دیده می‌شوند',
          SeeAllPlates: 'دیدن همه بشقاب‌ها',
          ViewRecipe: 'دیدن دستور پخت',
          NewFeatureEducation: {
            Title: 'معرفی بشقاب‌های شما',
            Subtitle:
              'از هر غذایی که می‌پزید یا می‌خورید عکس اضافه کنید. آن را در پروفایل خود می‌بینید.',
            CtaButton: 'امتحان کنید',
          },
        },
        ReviewsTab: {
          Title: 'نظرها',
        },
        RecipesTab: 'دستورها',
        RecipesTabContent: {
          FriendsOnlyTitle: 'دستورها فقط برای دوستان است',
          FriendsOnlySubtitle: 'برای دیدن مجموعه‌شان با هم دوست شوید',
          ViewProfileEmptyTitle: 'هنوز دستوری ذخیره نشده است',
          ViewProfileEmptySubtitle: 'وقتی دستوری ذخیره کنند، آن را اینجا می‌بینید',
        },
      },
    },
    Account: {
      title: 'حساب کاربری',
      PersonalInfo: {
        title: 'اطلاعات شخصی',
        YourName: 'نام شما',
        YourUsername: 'نام کاربری شما',
        YourBio: 'درباره من',
        YourEmail: 'ایمیل شما',
        BioLabel: 'درباره من',
        BioPlaceholder: 'چند کلمه درباره خود بنویسید…',
        BioSheetTitle: 'ویرایش درباره من',
        BioDone: 'تمام',
        BioClear: 'پاک کردن',
        BioCounter: '{{current}}/{{max}}',
        ResetPassword: 'بازنشانی گذرواژه',
        Hello: 'سلام',
        DialogueModal: {
          title: 'صندوق ورودی خود را ببینید',
          body: 'برای شما ایمیلی فرستادیم. برای بازنشانی گذرواژه، راهنمای آن را دنبال کنید.',
          primaryButtonText: 'باشه',
        },
        BioProfanityError:
          'متن درباره شما واژه‌های نامناسب دارد. لطفاً پیش از ذخیره آن را اصلاح کنید.',
        PhotoUploadError: {
          title: 'عکس بارگذاری نشد',
          message: 'لطفاً عکس را دوباره انتخاب کنید.',
        },
      },
      Notifications: {
        title: 'اعلان‌ها',
      },
      Privacy: {
        title: 'حریم خصوصی',
        privateAccount: 'حساب خصوصی',
        statusPublic: 'عمومی',
        statusPrivate: 'خصوصی',
        description:
          'وقتی حساب شما عمومی است، همه در تاوو می‌توانند پروفایل، بشقاب‌ها و نظرهای شما را ببینند.\n\nوقتی حساب شما خصوصی است، فقط دنبال‌کننده‌هایی که شما هم آن‌ها را دنبال می‌کنید بشقاب‌ها و نظرهای شما را می‌بینند. بعضی از اطلاعات پروفایل، مانند عکس و نام کاربری، برای همه در تاوو دیده می‌شود.',
        errorTitle: 'حریم خصوصی به‌روزرسانی نشد',
        loadError: 'تنظیم حریم خصوصی بارگیری نشد. لطفاً دوباره امتحان کنید.',
        saveError: 'تنظیم حریم خصوصی به‌روزرسانی نشد. لطفاً دوباره امتحان کنید.',
      },
      AdminImpersonation: {
        title: 'ورود مدیر به‌جای کاربر',
      },
      YourReviews: {
        title: 'نظرهای شما',
      },
      YourFriends: {
        title: 'دوستان شما',
        NoUsersFound: 'کاربری پیدا نشد',
        ShareInviteMessageIOS: 'در تاوو به من بپیوندید!',
        ShareInviteMessageWithUsername: 'در تاوو به من (@{{username}}) بپیوندید!',
      },
      YourPreferences: {
        title: 'ترجیحات شما',
        Item1: {
          title: 'رژیم غذایی',
          headerTitle: 'رژیم غذایی شما',
        },
        Item2: {
          title: 'نمایش واحدها',
          headerTitle: 'ترجیحات واحدها',
        },
        Item4: {
          title: 'واحد پول دلخواه',
          headerTitle: 'واحد پول دلخواه',
        },
        Item3: {
          title: 'تغذیه',
        },
      },
    },
    Support: {
      title: 'پشتیبانی',
      ContactUs: {
        title: 'تماس با ما',
        ShareYourThoughts: 'دوست داریم نظر شما را بشنویم',
        ChatWithSupport: 'گفتگو با پشتیبانی',
        ChatError: {
          title: 'گفتگو باز نشد',
          message: 'لطفاً دوباره امتحان کنید یا به نشانی ایمیل زیر پیام بدهید.',
        },
      },
      AboutUs: {
        title: 'درباره ما',
        Text: 'از اینکه از تاوو استفاده می‌کنید سپاسگزاریم! ما گروه کوچکی هستیم که می‌خواهیم زندگی روزمره را آسان‌تر کنیم. پشتیبانی شما برای ما یک دنیا ارزش دارد و خوشحالیم که در این راه همراه ما هستید. آشپزی خوش بگذرد!',
        Version: 'نسخه: {{version}}',
      },
      TavoEducation: {
        title: 'شروع کار با تاوو',
      },
      WhatIsNew: {
        title: 'تازه‌ها',
      },
      LanguageSelect: {
        title: 'زبان',
        languages: {
          'en-GB': {
            name: 'انگلیسی، بریتانیا',
            subtitle: 'English, UK',
          },
          en: {
            name: 'انگلیسی، آمریکا',
            subtitle: 'English, US',
          },
          he: {
            name: 'عبری',
            subtitle: 'עברית',
          },
          es: {
            name: 'اسپانیایی',
            subtitle: 'Español',
          },
          ko: {
            name: 'کره‌ای',
            subtitle: '한국어',
          },
          ja: {
            name: 'ژاپنی',
            subtitle: '日本語',
          },
          fa: {
            name: 'فارسی',
            subtitle: 'فارسی',
          },
          ch: {
            name: 'چینی',
            subtitle: '中文',
          },
          ru: {
            name: 'روسی',
            subtitle: 'Русский',
          },
          ar: {
            name: 'عربی',
            subtitle: 'العربية',
          },
          de: {
            name: 'آلمانی',
            subtitle: 'Deutsch',
          },
          nl: {
            name: 'هلندی',
            subtitle: 'Nederlands',
          },
          pt: {
            name: 'پرتغالی',
            subtitle: 'Português',
          },
          tr: {
            name: 'ترکی',
            subtitle: 'Türkçe',
          },
          fr: {
            name: 'فرانسوی',
            subtitle: 'Français',
          },
          it: {
            name: 'ایتالیایی',
            subtitle: 'Italiano',
          },
          hi: {
            name: 'هندی',
            subtitle: 'हिन्दी',
          },
          fil: {
            name: 'فیلیپینی',
            subtitle: 'Filipino',
          },
          da: {
            name: 'دانمارکی',
            subtitle: 'Dansk',
          },
          id: {
            name: 'اندونزیایی',
            subtitle: 'Indonesia',
          },
          ms: {
            name: 'مالایی',
            subtitle: 'Melayu',
          },
          no: {
            name: 'نروژی',
            subtitle: 'Norsk',
          },
          pl: {
            name: 'لهستانی',
            subtitle: 'Polski',
          },
          ro: {
            name: 'رومانیایی',
            subtitle: 'Română',
          },
          sv: {
            name: 'سوئدی',
            subtitle: 'Svenska',
          },
        },
      },
      Support: {
        title: 'پشتیبانی',
        DeleteAccount: {
          title: 'حذف حساب شما',
          Text: 'پیش از حذف داده‌های شما، فقط باید به یک پرسش پاسخ دهید.',
          ContinueButton: 'ادامه',
          Options: {
            DeletePermanently: {
              title: 'حذف همه‌چیز برای همیشه',
            },
          },
        },
        DeleteAccountConfirmation: {
          title: 'چه چیزی باعث شد امروز حساب خود را حذف کنید؟',
          subtitle: 'لطفاً پیش از رفتن به یک پرسش کوتاه پاسخ دهید',
          messagePlaceholder: 'پیام خود را بنویسید',
          characterCount: '{{count}}/۵۰۰ نویسه',
          submitButton: 'ارسال و حذف حساب',
          modalTitle: 'حذف حساب',
          modalDeleteButton: 'متوجهم، حذف شود',
          modalCancelButton: 'لغو',
          modalSubtitle: 'حساب شما و همه داده‌های آن برای همیشه حذف می‌شود.',
        },
      },
    },
    Legal: {
      title: 'موارد حقوقی',
      TermsOfService: {
        title: 'شرایط خدمات',
      },
      PrivacyPolicy: {
        title: 'سیاست حریم خصوصی',
      },
      CreatorContract: {
        title: 'قرارداد سازندگان',
      },
    },
    SavingsCard: {
      AccumulatedSubtitle: 'صرفه‌جویی شده',
      SeeAllSavingsCta: 'دیدن همه صرفه‌جویی‌ها',
    },
    Logout: {
      title: 'خروج از حساب',
      primaryButtonText: 'بله، خارج می‌شوم',
      secondaryButtonText: 'لغو',
    },
  },
  GroceryHeader: {
    title: 'فهرست خرید',
    Edit: {
      title: 'ویرایش',
    },
    Done: {
      title: 'تمام',
    },
    InfoMenu: {
      MarkAllAsCompleted: {
        title: 'علامت زدن همه',
      },
      CopyToClipboard: {
        title: 'کپی در بریده‌دان',
      },
      Delete: {
        title: 'حذف فهرست',
      },
      Leave: {
        title: 'ترک فهرست',
      },
    },
    ClearAll: {
      title: 'پاک کردن همه',
    },
  },
  AddRecipeToGroceryList: {
    SearchPlaceholder: {
      title: 'جستجو در دستورهای شما...',
    },
    emptyState: {
      title: 'دستوری برای افزودن به فهرست خرید پیدا نشد.',
    },
    AddButton: 'افزودن',
  },
  GroceryRecipeList: {
    AddRecipe: {
      addToList: 'افزودن دستور به این فهرست',
    },
    title: 'دستورهای پخت',
  },
  GroceryListScreen: {
    Loading: {
      title: 'در حال پردازش مواد جدید...',
    },
    DialogueModal: {
      titleAdmin: 'فهرست خرید حذف شود؟',
      titleCollaborator: 'فهرست خرید را ترک می‌کنید؟',
      bodyAdmin: 'آیا مطمئنید که می‌خواهید این فهرست را حذف کنید:',
      bodyCollaborator: 'آیا مطمئنید که می‌خواهید این فهرست را ترک کنید:',
      primaryButtonAdmin: 'بله، حذف شود',
      primaryButtonCollaborator: 'بله، ترک می‌کنم',
      secondaryButton: 'لغو',
    },
    GroceryAddItemCard: {
      title: 'مورد بعدی را اضافه کنید',
      subtitle: 'ماده بعدی را اضافه کنید',
    },
    RenameList: {
      title: 'تغییر نام فهرست',
      listName: 'نام فهرست',
    },
    ShareCard: {
      title: 'فهرست را با دوستان به اشتراک بگذارید',
      subtitle: 'کسی را اضافه کنید تا هر دو بتوانید فهرست را به‌روز کنید.',
      shareCtaTitle: 'اشتراک‌گذاری فهرست',
    },
    ShareModal: {
      title: 'همه اهل خانه هماهنگ.',
      subtitle: 'فهرست خرید شما لحظه‌ای به‌روز می‌شود تا همه باخبر باشند.',
      buttonText: 'دعوت از همراه خرید',
    },
    GroceryCompleteCard: {
      title: 'موارد انجام‌شده',
      clear: 'پاک کردن',
    },
    GroceryListSort: {
      title: 'مرتب‌سازی بر اساس',
      options: {
        ByAisle: 'بخش فروشگاه',
        ByRecipe: 'دستور پخت',
      },
    },
    SwitchList: {
      title: 'تغییر فهرست',
      buttonText: 'ساخت فهرست جدید',
    },
    CreateNewList: {
      title: 'ساخت فهرست جدید',
      listName: 'نام فهرست',
    },
    ShareList: {
      title2: 'اشتراک‌گذاری و همکاری',
      CopyLink: 'کپی پیوند',
      SendInvitationViaSms: 'ارسال دعوت با پیامک',
      Rename: 'تغییر نام',
      ManageAccess: 'مدیریت دسترسی',
      InviteFriend: 'دعوت از دوست',
      shareMessage: 'در تاوو به فهرست «{{listName}}» من بپیوندید! {{link}}',
    },
    SelectList: {
      title: 'فهرست مقصد را انتخاب کنید',
    },
    InviteToList: {
      Invite: 'دعوت',
      EmptyFriends:
        'برای همکاری در فهرست خرید باید با کاربر دیگر دوست باشید. وقتی یکدیگر را دنبال کنید، دوست می‌شوید',
      AllFriendsAdded: 'همه دوستان شما در این فهرست همکاری می‌کنند.',
      ErrorTitle: 'دعوت از دوست انجام نشد',
      ErrorBody: 'لطفاً بعداً دوباره امتحان کنید.',
    },
    youHaveBeenInvitedTo: {
      title: 'شما دعوت شده‌اید به',
      buttonText: 'پذیرفتن',
      invitedBy: 'دعوت از طرف {{inviterName}}',
      autoFriendNote: 'با پذیرفتن دعوت، با هم دوست هم می‌شوید',
    },
    invitationError: {
      title: 'خطای دعوت',
      notFound: 'این دعوت نامعتبر است یا دیگر در دسترس نیست.',
      expired: 'مهلت این دعوت گذشته است.',
      alreadyProcessed: 'این دعوت قبلاً استفاده شده است.',
      selfInvite: 'نمی‌توانید دعوت خودتان را بپذیرید.',
      resourceMissing: 'این فهرست خرید دیگر وجود ندارد.',
      generic: 'اطلاعات دعوت بارگیری نشد.',
    },
    dismiss: 'بستن',
    manageListAccess: {
      title: 'مدیریت دسترسی به فهرست',
      people: 'افراد',
      removeCollaborator: {
        title: 'همکار برداشته شود؟',
        body: ' دیگر به این فهرست دسترسی نخواهد داشت',
        primaryButtonText: 'برداشتن',
        secondaryButtonText: 'لغو',
      },
    },
    shareList: {
      linkCopied: 'پیوند کپی شد!',
      smsError: 'پیامک ارسال نشد',
      contentCopied: 'محتوای فهرست در بریده‌دان کپی شد',
      allItemsCompleted: 'همه موارد انجام شد',
      completeError: 'علامت زدن موارد انجام نشد. لطفاً دوباره امتحان کنید.',
      copyError: 'پیوند کپی نشد',
      generateLinkError: 'پیوند دعوت ساخته نشد',
    },
    processingInvitation: 'در حال پردازش دعوت',
    pleaseWait: 'لطفاً تا بررسی دعوت شما منتظر بمانید...',
    invitationAccepted: 'دعوت پذیرفته شد!',
    alreadyCollaborator: 'شما از قبل همکار هستید!',
    openGroceryList: 'باز کردن فهرست خرید',
    ingredientToast: {
      processing: 'در حال پردازش',
      added: 'اضافه شد',
      processingIngredients: 'در حال پردازش مواد',
      addedIngredients: 'مواد اضافه شد',
    },
    DiscardInputModal: {
      Title: 'افزودن موارد متوقف شود؟',
      Body: 'متنی که نوشته‌اید از بین می‌رود.',
      PrimaryButtonText: 'بله، متوقف شود',
      SecondaryButtonText: 'ادامه ویرایش',
    },
    Aisles: {
      Produce: 'میوه و سبزی',
      Meat: 'گوشت',
      Seafood: 'غذاهای دریایی',
      Dairy: 'لبنیات',
      Bakery: 'نان و شیرینی',
      Baking: 'مواد شیرینی‌پزی',
      CannedGoods: 'کنسروها',
      OilsAndCondiments: 'روغن و سس',
      Spices: 'ادویه‌ها',
      NutsAndSeeds: 'مغزها و دانه‌ها',
      Frozen: 'منجمد',
      Snacks: 'تنقلات',
      Drinks: 'نوشیدنی‌ها',
      Household: 'لوازم خانه',
      PersonalCare: 'مراقبت شخصی',
      Baby: 'کودک',
      Pets: 'حیوانات خانگی',
      Other: 'سایر',
      Others: 'بدون دستور',
    },
  },
  DeliverGroceries: {
    title: 'ارسال خرید به خانه',
    footer: 'فقط فروشگاه‌هایی که اکنون برای شما در دسترس‌اند نمایش داده می‌شوند.',
    notAvailable: 'ارسال خرید هنوز در منطقه شما ارائه نمی‌شود.',
    loading: 'در حال بارگیری فروشگاه‌های موجود...',
    error: 'فروشگاه‌ها بارگیری نشدند. لطفاً دوباره امتحان کنید.',
  },
  MealPlanScreen: {
    SwitchPlan: {
      title: 'تغییر برنامه',
      buttonText: 'ساخت برنامه جدید',
    },
    CreateNewPlan: {
      title: 'ساخت برنامه جدید',
      planName: 'نام برنامه',
    },
    SelectPlan: {
      title: 'برنامه مقصد را انتخاب کنید',
    },
    InviteToList: {
      EmptyFriends:
        'برای همکاری در برنامه غذایی باید با کاربر دیگر دوست باشید. وقتی یکدیگر را دنبال کنید، دوست می‌شوید',
      AllFriendsAdded: 'همه دوستان شما در این برنامه همکاری می‌کنند.',
    },
  },
  Actions: {
    Title: 'افزودن دستور پخت با',
    PromoCard: {
      Title: 'دستورها را از شبکه‌های اجتماعی وارد کنید',
    },
    Image: {
      title: 'تصویر',
    },
    Create: 'ساختن',
    Save: 'ذخیره',
    Clear: 'پاک کردن',
    characters: 'نویسه',
    Manual: {
      title: 'دستی',
    },
    Links: {
      title: 'پیوند (URL)',
      bottomSheet: {
        title: 'وارد کردن دستور',
        subtitle: 'نشانی دستور را بچسبانید',
        importButton: 'وارد کردن',
        pasteButton: 'چسباندن پیوند',
      },
      loadingState: {
        Collectingingredients: 'در حال گردآوری مواد لازم',
        Identifyingdirections: 'در حال شناسایی مراحل',
        Importing: 'در حال وارد کردن',
        Justasec: 'یک لحظه...',
        Finalizing: 'کارهای پایانی',
      },
    },
    Browser: {
      title: 'مرورگر',
    },
    Scan: {
      title: 'اسکن',
    },
    Text: {
      title: 'متن',
    },
    Folder: {
      title: 'پوشه',
      createFolder: {
        title: 'ساخت پوشه',
        name: 'نام',
        create: 'ساختن',
        clear: 'پاک کردن',
      },
    },
  },
  SaveYourProgress: {
    Title: 'پیشرفت خود را ذخیره کنید',
    SettingUpAccount: 'در حال آماده‌سازی حساب شما...',
  },
  AppOnboarding: {
    ButtonSignUp: 'شروع کنید',
    Login: 'ورود',
    Title: 'همه دستورهای شما\nدر یک جا',
    TitleVariantB: 'هر دستوری را نگه دارید.\nهر جا که پیدایش کردید.\nبا دو ضربه.',
    Pages: {
      LanguageSelect: {
        Title: 'زبان خود را انتخاب کنید',
      },
      GoBackToAuth: {
        Title: 'از اول شروع می‌کنید؟',
        Body: 'پیشرفت شما ذخیره نمی‌شود. برای ادامه باید دوباره وارد شوید یا ثبت‌نام کنید.',
        ButtonGoBack: 'بله، از اول شروع می‌کنم',
        ButtonContinue: 'ادامه می‌دهیم',
      },
      Testimonial: {
        Title: 'ساخته شده برای کمک به',
        TitleHighlight: 'آشپزهای خانگی همه‌جا',
        Subtitle: 'تا مرتب‌تر باشند و در وقت و هزینه آشپزی صرفه‌جویی کنند',
        TestimonialOne: {
          Title: 'همه پست‌های ذخیره‌شده در یک جا',
          Review:
            'صدها پست ذخیره‌شده که هیچ‌وقت پیدا نمی‌شوند؟ آن‌ها را با تاوو به اشتراک بگذارید تا واقعاً مرتب شوند.',
          UserName: 'برای ذخیره‌کنندگان ویدیو',
        },
        TestimonialTwo: {
          Title: 'خداحافظ اسکرین‌شات دستورها',
          Review: 'گوشی پر از اسکرین‌شات که کتاب آشپزی نمی‌شود. یک بار اسکن کنید و با تاوو بپزید',
          UserName: 'برای اسکرین‌شات‌بگیرها',
        },
      },
      TimeCookPerWeek: {
        ButtonNext: 'ادامه',
      },
      WhereDoYouSaveRecipes: {
        Title: 'اکنون دستورهای پخت را از کجا پیدا می‌کنید؟',
        Subtitle: 'یکی را انتخاب کنید',
        ButtonNext: 'ادامه',
        Options: {
          Instagram: 'اینستاگرام',
          Tiktok: 'تیک‌تاک',
          Google: 'گوگل',
          Other: 'سایر',
        },
      },
      ImportRecipesGuideIntro: {
        Title: 'عالی!',
        Subtitle:
          'تاوو وارد کردن دستور از بیشتر سایت‌ها مانند {{option}} و بسیاری دیگر را پشتیبانی می‌کند!',
        ButtonNext: 'نشانم بدهید',
      },
      HowOldAreYou: {
        Title: 'چند سال دارید؟',
        Subtitle: 'این اطلاعات را فقط برای شخصی‌سازی تجربه شما به کار می‌بریم',
        ButtonNext: 'ادامه',
        ErrorSave: 'مشکلی پیش آمد. لطفاً دوباره امتحان کنید.',
        Options: {
          TwentyFourOrLess: '۲۴ سال و کمتر',
          TwentyFiveToThirtyFour: '۲۵-۳۴',
          ThirtyFiveToFortyFour: '۳۵-۴۴',
          FortyFiveToFiftyFour: '۴۵-۵۴',
          FiftyFiveOrMore: '۵۵+',
        },
      },
      WhatIsYourGoal: {
        Title: 'هدف‌های شما چیست؟',
        Subtitle: 'این به ما کمک می‌کند تاوو را با شما هماهنگ کنیم.',
        ButtonNext: 'ادامه',
        ButtonSelectAll: 'انتخاب همه',
        Options: {
          TrackRecipes: 'نگهداری دستورها در یک جا',
          DiscoverRecipes: 'پیدا کردن دستورهای جدید',
          CreateSharedGroceryLists: 'ساخت فهرست‌های خرید مشترک ',
          CreateSharedMealPlans: 'ساخت برنامه‌های غذایی مشترک',
          SaveTimeAndMoney: 'صرفه‌جویی در وقت و هزینه',
        },
      },
      ThankYouForTrustingUs: {
        ButtonNext: 'ادامه',
      },
      ImportRecipesFromAnywhere: {
        Title: 'وارد کردن دستور از {{option}}',
        Subtitle: 'نمونه {{option}}',
        ButtonTryNow: 'امتحان کنید',
      },
      HowToImportRecipes: {
        Title: 'نمونه {{option}}',
        ButtonNext: 'بعدی!',
        TapHint: 'روی دکمه بزنید',
        Instagram: {
          Step1: 'روی دکمه «اشتراک‌گذاری» بزنید',
          Step2: 'روی «اشتراک‌گذاری با...» بزنید',
          Step3: 'روی دکمه «Tavo» بزنید',
          Step4: 'در تاووی شما ذخیره شد!',
          Step5: 'دستور وارد شد!',
        },
        Tiktok: {
          Step1: 'دستوری برای ذخیره پیدا کنید',
          Step2: 'روی دکمه «بیشتر» بزنید',
          Step3: 'روی دکمه «Tavo» بزنید',
          Step4: 'در تاووی شما ذخیره شد!',
          Step5: 'دستور وارد شد!',
        },
        Google: {
          Step1: 'به همین سادگی،',
          Step2: 'در تاووی شما ذخیره شد!',
        },
      },
      WhoDoYouShareRecipesWith: {
        Title: 'دستورهای پخت را با چه کسانی به اشتراک می‌گذارید؟',
        ButtonNext: 'ادامه',
        Options: {
          PartnerOrSpouse: 'شریک زندگی / همسر',
          Friends: 'دوستان',
          MyKids: 'فرزندانم',
          Siblings: 'خواهر و برادرها',
          Other: 'دیگران',
        },
      },
      RecipesAreMeantToBeShared: {
        Title: 'دستور پخت برای به اشتراک گذاشتن است',
        Subtitle: 'غذا کنار عزیزان خوشمزه‌تر است. همین حالا اشتراک‌گذاری با تاوو را شروع کنید',
        SubtitleVariantB:
          'جعبه دستورهای شما حرف‌های زیادی درباره شما دارد. آن را با دوستان آشپزتان به اشتراک بگذارید.',
        ButtonShowMeHow: 'نشانم بدهید',
      },
      HowToShareFolders: {
        Title: 'با دوستان در پوشه‌ها همکاری کنید',
        ButtonNext: 'بعدی',
      },
      HowToCreateGroceryLists: {
        Title: 'با اهل خانه فهرست خرید بسازید',
        ButtonNext: 'بعدی',
      },
      HowToSeeFriendsRecipes: {
        Title: 'دستورهای دوستانتان را ببینید',
        ButtonNext: 'چه عالی!',
      },
      YouAreInGoodCompany: {
        Title: 'در جمع خوبی هستید',
        Subtitle: 'تاوو ساخته شده تا در آشپزخانه در وقت و هزینه صرفه‌جویی کنید',
        ButtonNext: 'شروع کنیم',
      },
      TasteProfileTeaser: {
        Title: 'هرچه بیشتر ذخیره کنید، تاوو شما را بهتر می‌شناسد.',
        UserName: 'ذائقه الکس',
        Tavo: 'در تاوو',
        TasteUmami: 'اومامی',
        TasteSweet: 'شیرین',
        TasteAromatics: 'معطر',
        TasteSpice: 'تند',
        TasteAcidity: 'ترش',
        TasteRichness: 'پرمایه',
        ButtonNext: 'موافقم',
      },
      MoneySavingwithTavo: {
        Title: 'در هر دستور پول کمتری خرج کنید',
        Subtitle: 'تاوو جایگزین‌های هوشمند به شما پیشنهاد می‌دهد.',
        ButtonNext: 'موافقم',
      },
      RateUs: {
        Title: 'به ما امتیاز دهید',
        Subtitle: 'تاوو برای کسانی مثل شما ساخته شده است',
        UsersCount: 'جامعه تاوو',
        RatingOneReview:
          'اسکن کنید، بچسبانید یا به اشتراک بگذارید؛ دستور هر وقت بخواهید بپزید آماده است.',
        RatingOneUserName: 'برای اسکرین‌شات‌بگیرها',
        RatingTwoReview: 'دستورهای اینستاگرام و تیک‌تاک گم می‌شدند. در تاوو راحت دوباره پیدا می‌شوند.',
        RatingTwoUserName: 'برای ذخیره‌کنندگان ویدیو',
      },
      NotificationsPermission: {
        Title: 'چیزی را از دست ندهید',
        Subtitle1: 'اعلان‌ها را مجاز کنید تا از ماجراهای آشپزی دوستانتان باخبر بمانید.',
        CardTimestamp: '۱۰ دقیقه پیش',
        CardTitle: 'چه بشقاب خوشمزه‌ای! 🍽️',
        CardSubtitle: 'بشقاب شما فوق‌العاده است! الکس همین حالا آن را پسندید.',
        Subtitle2: 'برای دریافت اعلان‌های تاوو، در مرحله بعد حتماً «مجاز» را انتخاب کنید.',
        ButtonNext: 'انتخاب مجوزها',
        TitleVariantB: 'چیزی را از دست ندهید',
        Subtitle1VariantB: 'اعلان‌ها را مجاز کنید تا از ماجراهای آشپزی دوستانتان باخبر بمانید.',
        Subtitle2VariantB: 'برای دریافت اعلان‌های تاوو، در مرحله بعد حتماً «مجاز» را انتخاب کنید.',
        ButtonNextVariantB: 'انتخاب مجوزها',
      },
      CreateUsername: {
        Title: 'نام کاربری خود را بسازید',
        Subtitle:
          'با نام کاربری، دوستانتان را اضافه می‌کنید تا پوشه‌ها و فهرست‌های خرید مشترک بسازید.',
        ButtonNext: 'ادامه',
        UsernameAlreadyTaken: 'این نام کاربری در دسترس نیست.',
        ErrorUnknown: 'خطایی رخ داد، لطفاً دوباره امتحان کنید.',
        NameInputField: {
          Title: 'نام کاربری شما',
          Placeholder: 'نام کاربری شما',
        },
        FormRules: {
          Name: {
            Required: 'لطفاً نام کاربری خود را وارد کنید',
            MinLength: 'نام کاربری باید بیشتر از ۵ نویسه باشد',
            MaxLength: 'نام کاربری باید حداکثر ۲۰ نویسه باشد',
            InvalidUsernameFormat:
              'نام کاربری باید دست‌کم یک حرف داشته باشد و فقط می‌تواند شامل حرف، عدد، - و _ باشد',
          },
          PrivacyPolicy: {
            Required: 'لطفاً سیاست حریم خصوصی را بخوانید',
          },
          TermsOfUse: {
            Required: 'لطفاً شرایط استفاده را بخوانید',
          },
        },
        NameLengthCounter: 'نویسه',
      },
      ReferralCode: {
        Title: 'کد معرف را وارد کنید (اختیاری)',
        Subtitle: 'می‌توانید از این مرحله بگذرید',
        ButtonNext: 'ادامه',
        ButtonSkip: 'رد شدن',
        InputField: {
          Placeholder: 'کد معرف',
          ButtonSubmit: 'ارسال',
        },
        Success: 'کد معرف ثبت شد!',
        ReferredBy: 'معرفی‌شده توسط {{username}}',
        CodeApplied: 'کد معرف شما ثبت شده است',
        Error: {
          InvalidFormat: 'قالب کد نامعتبر است',
          CodeNotFound: 'کد پیدا نشد',
          InvalidCode: 'کد معرف نامعتبر است',
          AlreadyUsed: 'قبلاً از یک کد استفاده کرده‌اید',
          SelfReferral: 'نمی‌توانید از کد خودتان استفاده کنید',
          Unknown: 'خطایی رخ داد',
        },
      },
    },
  },
  WelcomeBack: {
    title: 'خوش برگشتید!',
    subtitle: 'ورود دوباره با نام',
    continueButton: 'ادامه',
    continueWithGoogle: 'ادامه با گوگل',
    emailOneTimeCode: 'ارسال کد ۶ رقمی با ایمیل',
    differentAccount: 'استفاده از حساب دیگر',
  },
  WelcomeToTavo: {
    Title: 'به تاوو خوش آمدید',
    AddShortcut: 'افزودن میان‌بر تاوو',
    ShareToTavo: 'روش «اشتراک‌گذاری با» تاوو',
    ImportRecipesFrom: 'وارد کردن دستور از:',
    Instagram: 'اینستاگرام',
    TikTok: 'تیک‌تاک',
    Facebook: 'فیس‌بوک',
    Browser: 'مرورگر',
  },
  FTUWelcomeBanner: {
    Title: 'دستور بعدی را ذخیره کنید!',
    ActiveTitle: 'همین‌طور ادامه دهید!',
    Item_1_Title: 'یک دستور ذخیره کنید',
    Item_1_ActiveTitle: '۵ دستور ذخیره کنید',
    Item_1_ActiveSubtitle: 'پروفایل ذائقه خود را باز کنید',
    Item_2_Title: 'یک دوست را دنبال کنید',
    Item_2_Subtitle: 'ببینید چه می‌پزد',
  },
  YourKitchen: {
    Sort: {
      Recent: 'تازه‌ترین',
    },
    FolderList: {
      CreateFolder: {
        title: 'ساخت پوشه جدید',
      },
      CreateNextFolder: {
        title: 'ساخت پوشه بعدی',
      },
      subtitle: 'مرتب بمانید',
    },
    RecipeList: {
      CreateRecipe: {
        title: 'ساخت دستور جدید',
      },
    },
  },
  FolderPresenter: {
    AccessLost: 'دیگر دسترسی ندارید',
    FriendAccess: {
      title: 'این پوشه خصوصی است',
      subtitle:
        'از دوستتان بخواهید شما را به‌عنوان همکار به این پوشه اضافه کند تا محتوای آن را ببینید.',
    },
    CollaboratorsCount: {
      oneOther: '+ ۱ نفر دیگر',
      manyOthers: '+ {{count}} نفر دیگر',
    },
    Recipes: {
      title: 'دستورهای پخت',
      NoRecipes: 'این پوشه دستوری ندارد',
    },
    ActionButtons: {
      AddRecipes: 'افزودن دستور',
      Share: 'اشتراک‌گذاری',
    },
    ShareCard: {
      title: 'پوشه را با دوستان به اشتراک بگذارید',
      subtitle: 'کسی را اضافه کنید تا هر دو بتوانید پوشه را به‌روز کنید.',
      shareCtaTitle: 'اشتراک‌گذاری پوشه',
    },
    ShareModal: {
      title: 'شام را با هم انتخاب کنید.',
      subtitle: 'این پوشه را به اشتراک بگذارید تا دستورها فوراً با همسر یا هم‌خانه‌تان هماهنگ شوند.',
      buttonText: 'ارسال پیوند پوشه',
    },
    FolderInfo: {
      Edit: 'ویرایش',
      Add: 'افزودن به این پوشه',
      Delete: 'حذف پوشه',
      ManageCollaborators: 'مدیریت همکاران',
      Viewer: 'بیننده',
      Admin: 'مدیر',
      Editor: 'ویرایشگر',
      LeaveThisFolder: 'ترک این پوشه',
      Remove: 'برداشتن از پوشه',
    },
    DeleteFolder: {
      title: 'این پوشه حذف شود؟',
      primaryButtonText: 'بله، حذف شود',
      secondaryButtonText: 'لغو',
    },
    InviteToList: {
      EmptyFriends:
        'برای همکاری در پوشه باید با کاربر دیگر دوست باشید. وقتی یکدیگر را دنبال کنید، دوست می‌شوید.',
      AllFriendsAdded: 'همه دوستان شما در این پوشه همکاری می‌کنند.',
    },
    AddRecipesToFolderItems: {
      title: 'اولین دستور خود را ذخیره کنید تا به این پوشه اضافه شود',
      noMoreRecipesToAdd: 'همه دستورهای شما اضافه شد، دستور بعدی را ذخیره کنید',
      primaryText: 'اولین دستور را ذخیره کنید!',
      secondaryText: 'دستور بعدی را ذخیره کنید!',
      SearchPlaceholder: 'جستجوی دستور...',
      YourRecipes: 'دستورهای شما',
      RecentSearches: 'جستجوهای اخیر',
    },
    AddRecipeToFolder: {
      title: 'افزودن دستور به پوشه',
      SearchPlaceholder: 'جستجو در دستورهای شما...',
      LookingForMatches: 'در حال جستجو...',
      NoResultsFound: 'نتیجه‌ای پیدا نشد',
      AddFailed: 'اضافه نشد',
    },
    ShareLink: {
      message: 'در تاوو به پوشه «{{folderName}}» من بپیوندید!',
    },
    ShareInvite: {
      title: 'شما به یک پوشه دعوت شده‌اید',
      alreadyCollaborator: 'شما از قبل همکار هستید!',
      invitedBy: 'دعوت از طرف {{inviterName}}',
      autoFriendNote: 'با پذیرفتن دعوت، با هم دوست هم می‌شوید',
      acceptButton: 'پذیرفتن و پیوستن به پوشه',
      openFolder: 'باز کردن پوشه',
      errorTitle: 'خطای دعوت',
      dismiss: 'بستن',
      processing: 'در حال پردازش دعوت...',
      pleaseWait: 'لطفاً تا پردازش دعوت منتظر بمانید',
      success: 'اکنون به این پوشه دسترسی دارید!',
      error: 'دعوت به پوشه پذیرفته نشد',
      notFoundError: 'این دعوت نامعتبر است یا دیگر در دسترس نیست.',
      expiredError: 'مهلت این دعوت گذشته است.',
      alreadyProcessedError: 'این دعوت قبلاً استفاده شده است.',
      selfInviteError: 'نمی‌توانید دعوت خودتان را بپذیرید.',
      resourceMissingError: 'این پوشه دیگر وجود ندارد.',
      timeoutError:
        'پردازش دعوت بیش از حد طول کشیده است. لطفاً اتصال خود را بررسی کنید و دوباره امتحان کنید.',
    },
  },
  EditFolder: {
    leftText: 'لغو',
    text: 'ویرایش پوشه',
    Save: 'ذخیره',
    FolderName: 'نام پوشه',
    FolderDescription: 'توضیحی برای پوشه خود بنویسید',
    RemoveRecipe: 'برداشتن {{name}}',
  },
  HomeSearch: {
    SearchFilters: {
      Folders: 'پوشه‌ها',
      Recipes: 'دستورها',
    },
    SearchResults: {
      Unavailable: 'جستجو در دسترس نیست',
    },
    ClearSearch: 'پاک کردن جستجو',
    EmptyView: {
      RecipesSearch: 'دستوری مطابق جستجوی شما پیدا نشد.',
      FoldersSearch: 'پوشه‌ای مطابق جستجوی شما پیدا نشد.',
      Folders: 'هنوز پوشه‌ای ندارید. برای افزودن پوشه، در صفحه اصلی روی دکمه به‌علاوه بزنید.',
      Recipes: 'هنوز دستوری ندارید. برای افزودن دستور، در صفحه اصلی روی دکمه به‌علاوه بزنید.',
    },
  },
  BrowserViewer: {
    notRecipe: 'برای وارد کردن، یک دستور باز کنید',
    recipe: 'ذخیره این دستور در تاوو',
    validating: 'در حال جستجوی دستور...',
  },
  ImportNote: {
    title: 'وارد کردن دستور از متن',
    placeholder: 'دستوری را که می‌خواهید وارد کنید بچسبانید یا بنویسید',
    import: 'وارد کردن',
    paste: 'چسباندن',
    done: 'تمام',
    dialogueModal: {
      title: 'برمی‌گردید؟',
      body: 'خروج بدون وارد کردن',
      primaryButtonText: 'بله، برمی‌گردم',
      secondaryButtonText: 'لغو',
    },
    maxCharacters: 'حداکثر تعداد نویسه مجاز {{count}} است',
    validation: {
      emptyText: {
        title: 'لطفاً یک دستور وارد کنید',
        message: 'پیش از وارد کردن باید متنی بنویسید.',
        buttonText: 'باشه',
      },
      textTooLong: {
        title: 'دستور بیش از حد بلند است',
        message:
          'لطفاً دستور را کوتاه‌تر از {{maxCharacters}} نویسه نگه دارید. طول کنونی: {{currentLength}}',
        buttonText: 'باشه',
      },
    },
  },
  RecipeProcessing: {
    processing: 'در حال پردازش...',
    queued: 'بعدی در نوبت...',
    deleteConfirmTitle: 'دستور حذف شود؟',
    deleteConfirmBody: 'پردازش این دستور گیر کرده است. حذف آن قابل بازگشت نیست.',
    deleteConfirmPrimary: 'حذف',
    deleteConfirmSecondary: 'لغو',
    deleteErrorTitle: 'حذف انجام نشد',
    deleteErrorBody: 'هنگام حذف این دستور مشکلی پیش آمد. لطفاً دوباره امتحان کنید.',
    deleteErrorPrimary: 'باشه',
    cancelConfirmTitle: 'وارد کردن لغو شود؟',
    cancelConfirmBody: 'با این کار دستور از صف وارد کردن برداشته می‌شود.',
    cancelConfirmPrimary: 'لغو وارد کردن',
    cancelConfirmSecondary: 'نگه داشتن',
  },
  AskKiroCardContainer: {
    title: 'دستیار دستور پخت',
    ScaleAndConvert: {
      title: 'تغییر مقدار و تبدیل واحد',
    },
    AddToGroceryList: {
      title: 'افزودن به فهرست خرید',
    },
  },
  GlobalLoadingFull: {
    title: 'در حال ورود',
  },
  GlobalErrorModalText: {
    GeneralError: {
      title: 'خطایی رخ داد',
      primaryButtonText: 'باشه',
      body: 'لطفاً بعداً دوباره امتحان کنید.',
    },
    FolderNotFound: {
      title: 'پوشه پیدا نشد',
      body: 'پوشه‌ای که دنبال آن هستید وجود ندارد.',
    },
    FolderDeleted: {
      title: 'پوشه حذف شده است',
      body: 'صاحب این پوشه آن را حذف کرده است.',
    },
    FolderLoadTimeout: {
      title: 'پوشه بارگیری نشد',
      body: 'بارگیری پوشه بیش از حد طول کشیده است. لطفاً اتصال خود را بررسی کنید و دوباره امتحان کنید.',
    },
    BrowserError: {
      title: 'خطای مرورگر',
      bodyWithDescription: 'مرورگر با یک خطای فنی روبه‌رو شد: {{error}}',
      loadFailed: 'صفحه بارگیری نشد',
      serverError: 'خطای سرور ({{status}})',
    },
    BrowserContentBlocked: {
      title: 'محتوای مسدودشده',
      body: 'این وب‌سایت یا جستجو مسدود شده است، چون ممکن است محتوای نامناسب داشته باشد.',
      bodyInappropriateTerms: 'جستجو یا نشانی شما واژه‌هایی دارد که در مرور امن مجاز نیستند.',
      bodyAppStoreViolation:
        'این وب‌سایت مسدود شده است، چون ممکن است محتوایی برخلاف مقررات اپ استور داشته باشد.',
    },
    BrowserInvalidUrl: {
      title: 'نشانی نامعتبر',
      body: 'لطفاً یک نشانی وب معتبر وارد کنید.',
    },
    BrowserPageLoadError: {
      title: 'خطای مرورگر',
      body: 'صفحه بارگیری نشد. لطفاً دوباره امتحان کنید.',
    },
  },
  ErrorMessages: {
    RecipeImport: {
      title: 'خطا در وارد کردن دستور',
      failedToProcess: 'دستور پردازش نشد',
      networkError:
        'خطای شبکه یا اتصال. لطفاً اتصال اینترنت خود را بررسی کنید و دوباره امتحان کنید.',
      MultipleImages: {
        title: 'چند تصویر پیدا شد',
        message: 'این تصویرها از دستورهای متفاوت‌اند یا چند صفحه از یک دستور؟',
        differentRecipes: 'دستورهای متفاوت',
        sameRecipe: 'یک دستور',
      },
    },
    Buttons: {
      tryAgain: 'تلاش دوباره',
      cancel: 'لغو',
      ok: 'باشه',
    },
    General: {
      title: 'متأسفیم :(',
      body: 'مشکلی پیش آمد. نگران نباشید، تیم ما در حال رسیدگی است!',
    },
  },
  CreateRecipe: {
    title: 'ساخت دستور پخت',
    header: {
      Next: 'بعدی',
    },
    RecipeNameCard: {
      TitleExpanded: 'نام دستور؟',
      TitleCollapsed: 'نام',
      About: 'درباره',
    },
    SaveToFolder: {
      title: 'ذخیره در پوشه',
      save: 'ذخیره',
      newFolder: 'پوشه جدید',
    },
  },
  UseRecipeFieldInfo: {
    EditRecipeName: {
      NamePlaceholder: 'نام دستور خود را بنویسید',
      AboutPlaceholder: 'توضیحی بنویسید',
      Rules: {
        Required: 'نام لازم است',
      },
    },
  },
  RecipeMediaCard: {
    title: 'عکس‌ها',
  },
  RecipeNotesCard: {
    title: 'یادداشت‌ها',
    placeholder: '+ افزودن یادداشت',
  },
  RecipeDirectionsCard: {
    title: 'مراحل پخت',
    addStep: '+ مرحله بعدی را اینجا اضافه کنید',
    step: 'مرحله',
    sectionPlaceholder: 'مراحل پخت (بخش)',
    directionPlaceholder: '+ افزودن مرحله...',
    sectionDialogueModal: {
      title: 'بخش حذف شود؟',
      body: 'همه مراحل این بخش هم حذف می‌شوند.',
      primaryButtonText: 'بله، بخش حذف شود',
      secondaryButtonText: 'لغو',
    },
    directionDialogueModal: {
      title: 'این مرحله حذف شود؟',
      primaryButtonText: 'بله، مرحله حذف شود',
      body: 'این مرحله حذف خواهد شد.',
    },
  },
  RecipeIngredientsCard: {
    title: 'مواد لازم',
    sectionPlaceholder: 'مواد لازم (بخش)',
    ingredientPlaceholder: '+ افزودن ماده...',
    ingredientCount_one: '{{count}} ماده',
    ingredientCount_other: '{{count}} ماده',
    rules: {
      Required: 'دست‌کم یک ماده لازم است',
    },
    dialogueModal: {
      title: 'بخش حذف شود؟',
      body: 'همه مواد این بخش هم حذف می‌شوند.',
      primaryButtonText: 'بله، بخش حذف شود',
      secondaryButtonText: 'لغو',
    },
  },
  Editor: {
    Edit: 'ویرایش {{name}}',
    Delete: 'حذف {{name}}',
    Photo: 'عکس {{number}}',
    Play: 'پخش ویدیو',
    Fewer: 'کمتر',
    More: 'بیشتر',
    SaveFailed: 'دستور ذخیره نشد. لطفاً دوباره امتحان کنید.',
    PhotosFailed: 'یک یا چند عکس بارگذاری نشد. لطفاً اتصال خود را بررسی کنید و دوباره امتحان کنید.',
  },
  RecipeDetailsCard: {
    title: 'جزئیات',
    Servings: 'تعداد نفرات',
    Prep: 'آماده‌سازی',
    Cook: 'پخت',
  },
  EditNote: {
    footer: {
      DialogueModal: {
        title: 'یادداشت حذف شود؟',
        primaryButtonText: 'بله، حذف شود',
        secondaryButtonText: 'لغو',
      },
    },
  },
  RecipeDescriptionInputPresenter: {
    DialogueModal: {
      title: 'برمی‌گردید؟',
      body: 'خروج بدون ذخیره توضیح',
      primaryButtonText: 'بله، برمی‌گردم',
      secondaryButtonText: 'لغو',
    },
  },
  ScanScreen: {
    Header: 'وارد کردن با تصویر',
    title1: 'با یک عکس شروع کنید',
    subtitle1: 'تا ۳ عکس بگیرید تا تاوو دستور را وارد کند',
    title2: 'عکس بی‌نقص',
    subtitle2: 'برای وارد کردن دستور، عکس‌هایی به کار ببرید که مواد لازم و مراحل پخت در آن‌ها باشد.',
    takePhotos: 'گرفتن عکس (تا ۳)',
    PermissionRequired: 'اجازه لازم است',
    PleaseAllowAccess: 'لطفاً برای انتخاب تصویر، اجازه دسترسی به عکس‌ها را بدهید.',
    OpenSettings: 'باز کردن تنظیمات',
    Cancel: 'لغو',
  },
  ScanImageUpload: {
    Header: 'بارگذاری تصویر',
    title1: 'عکس‌ها را از گالری انتخاب کنید',
    subtitle1: 'تا ۳ عکس انتخاب کنید تا تاوو دستور را وارد کند',
    title2: 'عکس بی‌نقص',
    subtitle2: 'برای وارد کردن دستور، عکس‌هایی به کار ببرید که مواد لازم و مراحل پخت در آن‌ها باشد.',
    title3: 'روشن و واضح',
    subtitle3: 'مطمئن شوید عکس نور خوب و یکنواخت دارد تا جزئیات به‌راحتی دیده شوند.',
    subtitle4: 'این پیام دیگر نمایش داده نشود',
    selectFromGallery: 'انتخاب از گالری (تا ۳)',
  },
  ScanPending: {
    textroations: {
      ScanningRecipe: 'در حال اسکن دستور',
      FindingAttributes: 'در حال یافتن ویژگی‌ها',
      FormattingRecipe: 'در حال قالب‌بندی دستور',
      GeneratingDirections: 'در حال آماده‌سازی مراحل پخت',
      FindingNotes: 'در حال یافتن یادداشت‌ها',
      Gatheringnecessaryequipment: 'در حال گردآوری وسایل لازم',
      Finalizing: 'کارهای پایانی',
    },
  },
  RecipeInfo: {
    Share: 'اشتراک‌گذاری',
    Recipe: 'دستور پخت •',
    DeleteRecipe: 'حذف دستور پخت',
    RemoveRecipeFromFolder: 'برداشتن دستور از این پوشه',
    DialogueModal: {
      title: 'برداشتن دستور از',
      remove: 'برداشتن',
      delete: 'حذف',
      body1: ' برای همه کسانی که این پوشه را با آن‌ها به اشتراک گذاشته‌اید هم ',
      body2: ' خواهد شد.',
      primaryButtonText: 'بله،',
      secondaryButtonText: 'لغو',
      removed: 'برداشته',
      deleted: 'حذف',
      titleRemove: 'دستور از «{{name}}» برداشته شود؟',
      titleDelete: '«{{name}}» حذف شود؟',
    },
  },
  RecipeActionsMenu: {
    Deleting: 'در حال حذف دستور...',
    AddToFolder: 'افزودن به پوشه',
    Edit: 'ویرایش',
    Share: 'اشتراک‌گذاری',
    DeleteRecipe: 'حذف دستور پخت',
    DialogueModal: {
      title: '«{{recipeName}}» حذف شود؟',
      body1: '«{{recipeName}}» برای همیشه حذف می‌شود. این کار قابل بازگشت نیست.',
      primaryButtonText: 'بله، حذف شود',
      secondaryButtonText: 'لغو',
    },
  },
  FolderActionsMenu: {
    Title: 'گزینه‌های پوشه',
    ViewersCannotInvite: 'بیننده‌ها نمی‌توانند دعوت کنند',
    Deleting: 'در حال حذف پوشه...',
    Share: 'اشتراک‌گذاری',
    Edit: 'ویرایش',
    DeleteFolder: 'حذف پوشه',
    DeleteFolderModal: {
      title: 'این پوشه حذف شود؟',
      body: 'برای همیشه حذف می‌شود. این کار قابل بازگشت نیست.',
      primaryButtonText: 'بله، حذف شود',
      secondaryButtonText: 'لغو',
    },
  },
  CreatorActionsMenu: {
    Title: 'گزینه‌های سازنده',
    ViewProfile: 'دیدن پروفایل',
    Share: 'اشتراک‌گذاری',
  },
  FolderListItem: {
    Recipes_one: 'دستور ذخیره‌شده',
    Recipes_other: 'دستور ذخیره‌شده',
    NoRecipes: 'دستوری ذخیره نشده',
  },
  GeneralErrorModal: {
    title: 'خطا',
    body: 'لطفاً بعداً دوباره امتحان کنید',
    primaryButtonText: 'باشه',
  },
  AuthScreens: {
    OrSocial: 'یا',
    InputFields: {
      Email: 'ایمیل',
      Password: 'گذرواژه',
    },
    SignUp: {
      Title: 'ساخت حساب',
      SocialButtons: {
        Google: 'ادامه با گوگل',
        Apple: 'ادامه با اپل',
      },
      SignUpButton: 'ثبت‌نام',
      PasswordRequirements:
        'گذرواژه باید دست‌کم ۸ نویسه داشته باشد. پیشنهاد می‌کنیم دست‌کم ۱ نویسه ویژه هم در آن باشد.',
      FormRules: {
        Email: {
          Required: 'ایمیل لازم است',
          Error: 'لطفاً یک نشانی ایمیل معتبر وارد کنید.',
        },
        Password: {
          Required: 'گذرواژه لازم است',
          Error: 'گذرواژه باید دست‌کم ۸ نویسه باشد.',
        },
      },
      SignUpError: {
        Unknown: 'مشکلی پیش آمد، لطفاً بعداً دوباره امتحان کنید',
        AccountAlreadyExistsError: 'این ایمیل از قبل به یک حساب متصل است.',
      },
    },
    Login: {
      Title: 'ورود',
      ForgotPasswordButton: 'گذرواژه را فراموش کرده‌اید؟',
      LogInButton: 'ورود',
      SocialButtons: {
        Google: 'ادامه با گوگل',
        Apple: 'ادامه با اپل',
      },
      FormRules: {
        Email: {
          Required: 'ایمیل لازم است',
          Error: 'لطفاً یک نشانی ایمیل معتبر وارد کنید.',
        },
        Password: {
          Required: 'گذرواژه لازم است',
          Error: 'گذرواژه لازم است',
        },
      },
      LoginError: {
        UserNotFound: 'ایمیل یا گذرواژه نادرست است',
        Unknown: 'مشکلی پیش آمد، لطفاً بعداً دوباره امتحان کنید',
      },
    },
    ForgotPassword: {
      FormRules: {
        Email: {
          Required: 'ایمیل لازم است',
          Error: 'لطفاً یک نشانی ایمیل معتبر وارد کنید.',
        },
      },
      Description:
        'نشانی ایمیلی را که با آن وارد می‌شوید بنویسید تا ایمیل بازنشانی گذرواژه را برایتان بفرستیم.',
      SendLinkButton: 'ارسال پیوند',
      Title: 'فراموشی گذرواژه',
      DialogueModal: {
        Title: 'ایمیل بازنشانی گذرواژه ارسال شد',
        Body: 'برای بازنشانی گذرواژه ایمیلی به شما فرستادیم. لطفاً صندوق ورودی خود را ببینید.',
        PrimaryButtonText: 'باشه',
      },
      Error: {
        UserNotFound: 'حسابی با این نشانی ایمیل پیدا نکردیم. لطفاً دوباره امتحان کنید.',
        Unknown: 'مشکلی پیش آمد، لطفاً بعداً دوباره امتحان کنید',
      },
    },
  },
  GlobalErrorModal: {
    ShareLinkError: {
      title: 'خطا در اشتراک‌گذاری پیوند',
      body: 'از بابت این مشکل متأسفیم، لطفاً بعداً دوباره امتحان کنید',
      primaryButtonText: 'باشه، متوجه شدم!',
    },
    RecipeProcessingError: {
      title: 'خطا در پردازش دستور',
      body: 'از بابت این مشکل متأسفیم. نگران نباشید، پیگیر آن هستیم و وقتی دستور شما پردازش شد خبرتان می‌کنیم',
      primaryButtonText: 'باشه، متوجه شدم!',
    },
    BrowserError: {
      title: 'خطا در پردازش دستور از راه مرورگر',
      body: 'از بابت این مشکل متأسفیم. نگران نباشید، پیگیر آن هستیم و وقتی دستور شما پردازش شد خبرتان می‌کنیم',
      primaryButtonText: 'باشه، متوجه شدم!',
    },
    RecipeScanningError: {
      title: 'خطا در اسکن دستور',
      body: 'از بابت این مشکل متأسفیم. نگران نباشید، پیگیر آن هستیم و وقتی دستور شما اسکن شد خبرتان می‌کنیم',
      primaryButtonText: 'باشه، متوجه شدم!',
    },
    GenericError: {
      title: 'مشکلی پیش آمد',
      body: 'لطفاً دوباره امتحان کنید.',
    },
  },
  RecipePreviewScreen: {
    MenuOptions: {
      SaveToKitchen: 'ذخیره این دستور',
      EditRecipe: 'ویرایش دستور پخت',
      DeleteRecipe: 'حذف دستور پخت',
      AddToFolder: 'افزودن به پوشه',
      ExportAsPDF: 'خروجی PDF',
      ReportAnIssue: 'گزارش مشکل',
    },
    Timer: {
      Prep: 'آماده‌سازی',
      Cook: 'پخت',
      AlreadyRunning: 'زمان‌سنج در حال کار است',
      Replace: 'جایگزینی',
    },
    ActionButtons: {
      Servings_one: '{{count}} نفر',
      Servings_other: '{{count}} نفر',
      Share: 'اشتراک‌گذاری',
    },
    Translation: {
      Translating: 'در حال ترجمه دستور...',
      ErrorTitle: 'ترجمه انجام نشد',
      ErrorMessage: 'دستور ترجمه نشد. لطفاً دوباره امتحان کنید.',
    },
    MultiTabButton: {
      Ingredients: 'مواد لازم',
      Directions: 'مراحل پخت',
    },
    NotesCard: {
      title: 'یادداشت‌ها',
    },
    NutritionFactsCard: {
      title: 'تغذیه • یک وعده',
      calories: 'کالری',
      dailyValue: 'ارزش روزانه',
      protein: 'پروتئین',
      carbs: 'کربوهیدرات',
      fat: 'چربی',
      perServing: 'در هر وعده',
      dayCal: 'رژیم {{calorieGoal}} کالری در روز',
      Macronutrients: {
        title: 'درشت‌مغذی‌ها',
        Carbohydrates: 'کربوهیدرات',
        Protein: 'پروتئین',
        Fiber: 'فیبر',
        'Saturated Fat': 'چربی اشباع',
        'Trans Fat': 'چربی ترانس',
        Fat: 'چربی',
        Sugar: 'قند',
        Cholesterol: 'کلسترول',
        Sodium: 'سدیم',
      },
      Vitamins_and_Minerals: {
        title: 'ویتامین‌ها و مواد معدنی',
        Minerals: {
          Calcium: 'کلسیم',
          Iron: 'آهن',
          Phosphorus: 'فسفر',
          Potassium: 'پتاسیم',
          Zinc: 'روی',
          Copper: 'مس',
          Manganese: 'منگنز',
          Selenium: 'سلنیوم',
          Magnesium: 'منیزیم',
        },
        Vitamins: {
          'Vitamin A': 'ویتامین آ',
          'Vitamin B': 'ویتامین ب',
          'Vitamin B1': 'ویتامین ب۱',
          'Vitamin B2': 'ویتامین ب۲',
          'Vitamin B3': 'ویتامین ب۳',
          'Vitamin B5': 'ویتامین ب۵',
          'Vitamin B6': 'ویتامین ب۶',
          'Vitamin B12': 'ویتامین ب۱۲',
          'Vitamin C': 'ویتامین ث',
          'Vitamin D': 'ویتامین د',
          'Vitamin E': 'ویتامین ای',
          'Vitamin K': 'ویتامین کا',
          Folate: 'فولات',
        },
      },
      Other_Nutrients: {
        title: 'سایر مواد مغذی',
      },
    },
    DialogueModal: {
      title: 'دستور حذف شود؟',
      primaryButtonText: 'بله، دستور حذف شود',
      secondaryButtonText: 'لغو',
    },
    PlatesEducation: {
      NewFeatureBadge: 'قابلیت جدید',
      Title: 'نشان دهید غذای شما چطور شد',
      Subtitle: 'به دستوری که پخته‌اید عکس خودتان را اضافه کنید',
      CtaUpload: 'اولین بشقاب را بارگذاری کنید',
    },
    ReduceRecipeCostEducation: {
      Title: 'کاهش هزینه دستور',
      Subtitle: 'نسخه ارزان‌تر هر دستوری را داشته باشید.',
      CtaTryItNow: 'امتحان کنید',
    },
    LoadingNutrition: 'در حال بارگیری تغذیه...',
    ErrorModals: {
      RecipeNotFound: {
        Title: 'دستور پخت پیدا نشد',
        Message: 'این دستور را پیدا نکردیم.',
      },
    },
    ForkedRecipe: {
      Title: 'ویرایش‌شده توسط شما',
    },
  },
  RecipePreviewScreenAddRecipeToGroceryList: {
    HeaderTitle: 'افزودن دستور به فهرست خرید',
    Subtitle: 'افزودن به خریدها',
    AddButton_one: 'افزودن {{count}} مورد',
    AddButton_other: 'افزودن {{count}} مورد',
    DialogueModal: {
      Title: 'دستور از قبل اضافه شده',
      Body: '{{recipeName}} از قبل در این فهرست خرید است. می‌خواهید مواد موجود را جایگزین کنید؟',
      PrimaryButtonText: 'جایگزینی',
      SecondaryButtonText: 'لغو',
    },
  },
  RecipePreview: {
    Ingredients: 'مواد لازم',
    Directions: 'مراحل پخت',
    Notes: 'یادداشت‌ها',
    NoIngredients: 'در این پست مواد لازم پیدا نشد',
    NoIngredientsSubtext: 'سازنده مواد لازم را ننوشته است',
    NoDirections: 'در این پست مراحل پخت پیدا نشد',
    NoDirectionsSubtext: 'سازنده مراحل پخت را ننوشته است',
    DmcaUnavailable: 'دستور در دسترس نیست',
    DmcaUnavailableSubtext: 'سازنده آن را برداشته است.',
    ReportMissingInfo: 'گزارش اطلاعات ناقص',
    ImportOutcome: {
      SeeWhyLink: 'چرا این اتفاق افتاد',
      EducationCta: 'روش درست اشتراک‌گذاری را ببینید',
      Platform: {
        Instagram: 'اینستاگرام',
        TikTok: 'تیک‌تاک',
        YouTube: 'یوتیوب',
        Pinterest: 'پینترست',
        Facebook: 'فیس‌بوک',
        Web: 'وب‌سایت',
        Photo: 'عکس',
        Text: 'متن',
        Source: 'منبع',
      },
      AccessBlocked: {
        GeneralTitle: 'به این پست {{platform}} دسترسی نداریم',
        GeneralSubtext:
          'این پست خصوصی است یا ورود به حساب می‌خواهد. تاوو فقط محتوای عمومی را که {{platform}} اجازه خواندنش را می‌دهد وارد می‌کند.',
        IngredientsTitle: 'مواد لازم در دسترس نیست',
        IngredientsSubtext: 'این پست {{platform}} خصوصی یا محدود است یا ورود به حساب می‌خواهد.',
        DirectionsTitle: 'مراحل پخت در دسترس نیست',
        DirectionsSubtext: 'این پست {{platform}} خصوصی یا محدود است یا ورود به حساب می‌خواهد.',
      },
      ContentGone: {
        GeneralTitle: 'این پست {{platform}} دیگر در دسترس نیست',
        GeneralSubtext: 'شاید سازنده آن را حذف یا خصوصی کرده باشد.',
        IngredientsTitle: 'مواد لازم در دسترس نیست',
        IngredientsSubtext: 'پست اصلی {{platform}} دیگر در دسترس نیست.',
        DirectionsTitle: 'مراحل پخت در دسترس نیست',
        DirectionsSubtext: 'پست اصلی {{platform}} دیگر در دسترس نیست.',
      },
      UnsupportedFormat: {
        GeneralTitle: 'این نوع پیوند پشتیبانی نمی‌شود',
        GeneralSubtext: 'از نشانی دائمی پست استفاده کنید (نه پیوندهای موقت یا منقضی).',
      },
      NotARecipePhoto: {
        GeneralTitle: 'این تصویر به دستور پخت نمی‌ماند',
        GeneralSubtext:
          'عکس یا اسکرین‌شات واضحی را امتحان کنید که مواد لازم و مراحل در آن دیده شود.',
        SectionTitle: 'این تصویر به دستور پخت نمی‌ماند',
        SectionSubtext:
          'تصویر واضح‌تری را امتحان کنید که متن کامل مواد لازم و مراحل پخت را داشته باشد.',
      },
      NotRecipeText: {
        GeneralTitle: 'این متن به یک دستور کامل نمی‌ماند',
        GeneralSubtext: 'مواد لازم را با مقدارشان و مراحل پخت را گام‌به‌گام بچسبانید.',
        SectionTitle: 'این متن به یک دستور کامل نمی‌ماند',
        SectionSubtext: 'مقدار مواد و مراحل روشن پخت را بنویسید.',
      },
      LinkDidNotWork: {
        GeneralTitle: 'این پیوند {{platform}} باز نشد',
        GeneralSubtext:
          'دوباره از {{platform}} با تاوو به اشتراک بگذارید یا نشانی کامل پست را از نو کپی کنید.',
      },
      TransientRetry: {
        GeneralTitle: 'مشکل اتصال به {{platform}}',
        GeneralSubtext: 'معمولاً موقتی است. چند دقیقه دیگر دوباره امتحان کنید.',
      },
      SomethingWentWrong: {
        GeneralTitle: 'وارد کردن این دستور به پایان نرسید',
        GeneralSubtext: 'لطفاً دوباره امتحان کنید. اگر باز هم پیش آمد، گزارش دهید تا بررسی کنیم.',
      },
      NoRecipeDetected: {
        Social: {
          GeneralTitle: 'در این پست {{platform}} دستور کاملی پیدا نکردیم',
          GeneralSubtext:
            'شرح پست و داده‌های موجود را بررسی کردیم، اما مواد لازم و مراحل کافی پیدا نشد.',
          IngredientsTitle: 'در این پست {{platform}} مواد لازم پیدا نشد',
          IngredientsSubtext: 'شاید دستور فقط در ویدیو، نظرها یا یک پیوند بیرونی باشد.',
          DirectionsTitle: 'در این پست {{platform}} مراحل پخت پیدا نشد',
          DirectionsSubtext: 'شاید مراحل پخت فقط در ویدیو، نظرها یا یک پیوند بیرونی باشد.',
        },
        Blog: {
          GeneralTitle: 'در این صفحه دستوری پیدا نکردیم',
          GeneralSubtext: 'صفحه باز شد، اما به صفحه یک دستور پخت نمی‌ماند.',
          IngredientsTitle: 'در این صفحه مواد لازم پیدا نشد',
          IngredientsSubtext:
            'به‌جای صفحه اصلی، دسته‌بندی یا نتایج جستجو، نشانی مستقیم دستور را امتحان کنید.',
          DirectionsTitle: 'در این صفحه مراحل پخت پیدا نشد',
          DirectionsSubtext:
            'به‌جای صفحه اصلی، دسته‌بندی یا نتایج جستجو، نشانی مستقیم دستور را امتحان کنید.',
        },
        Image: {
          GeneralTitle: 'نتوانستیم دستوری از این تصویر بخوانیم',
          GeneralSubtext: 'مطمئن شوید تصویر واضح است و متن کامل دستور دیده می‌شود.',
          IngredientsTitle: 'در این تصویر مواد لازم پیدا نشد',
          IngredientsSubtext: 'تصویر واضح‌تری را امتحان کنید که فهرست کامل مواد لازم را داشته باشد.',
          DirectionsTitle: 'در این تصویر مراحل پخت پیدا نشد',
          DirectionsSubtext: 'تصویر واضح‌تری را امتحان کنید که همه مراحل پخت را داشته باشد.',
        },
        Note: {
          GeneralTitle: 'در این متن دستور کاملی پیدا نکردیم',
          GeneralSubtext: 'برای بهترین نتیجه، مقدار مواد و مراحل گام‌به‌گام را اضافه کنید.',
          IngredientsTitle: 'در این متن مواد لازم پیدا نشد',
          IngredientsSubtext: 'نام مواد را با مقدارشان اضافه کنید (مثلاً: ۱ پیمانه آرد).',
          DirectionsTitle: 'در این متن مراحل پخت پیدا نشد',
          DirectionsSubtext: 'مراحل را روشن و گام‌به‌گام بنویسید.',
        },
      },
      SeeWhy: {
        Title: 'جزئیات وارد کردن',
        Headline: 'در {{platform}} چه اتفاقی افتاد',
        ReasonsTitle: 'چرا شاید انجام نشده باشد',
        NextStepsTitle: 'این‌ها را امتحان کنید',
        AccessBlocked: {
          Bullet1: 'این پست در {{platform}} خصوصی یا محدود است یا ورود به حساب می‌خواهد.',
          Bullet2: 'پیوند یک پست عمومی یا نشانی وب دستور را بخواهید.',
          Bullet3: 'یا مواد لازم و مراحل را خودتان بچسبانید.',
        },
        ContentGone: {
          Bullet1: 'شاید این پست {{platform}} برداشته، حذف یا خصوصی شده باشد.',
          Bullet2: 'پیوند اصلی را در {{platform}} باز کنید تا مطمئن شوید هنوز در دسترس است.',
        },
        UnsupportedFormat: {
          Bullet1: 'این نوع پیوند را نمی‌توان وارد کرد.',
          Bullet2: 'نشانی دائمی یک پست، ریل، ویدیو یا دستور را به اشتراک بگذارید.',
        },
        NotARecipePhoto: {
          Bullet1: 'در این تصویر متن مرتبی از دستور پیدا نکردیم.',
          Bullet2: 'دوباره عکس بگیرید تا مواد لازم و مراحل واضح و کامل دیده شوند.',
        },
        NoRecipeDetected: {
          Social: {
            Bullet1: 'در این پست متن کافی از دستور پیدا نکردیم.',
            Bullet2: 'دستور کامل اغلب در نظرها، پیوند پروفایل یا وب‌سایت‌هاست.',
            Bullet3: 'همان پیوند را وارد کنید یا متن دستور را بچسبانید.',
          },
          Blog: {
            Bullet1: 'این پیوند گویا صفحه دستور نیست (صفحه اصلی، دسته‌بندی و مانند آن).',
            Bullet2: 'از نشانی مستقیم دستور با مواد لازم و مراحل پخت استفاده کنید.',
          },
          Image: {
            Bullet1: 'متن تصویر برای استخراج دستور به اندازه کافی خوانا نبود.',
            Bullet2:
              'تصویری با وضوح بالاتر به کار ببرید که متن کامل مواد لازم و مراحل را داشته باشد.',
          },
          Note: {
            Bullet1: 'در این متن مواد لازم و مراحل پخت را با هم پیدا نکردیم.',
            Bullet2: 'یک دستور کامل با مقدار مواد و مراحل به‌ترتیب بچسبانید.',
          },
        },
        NotRecipeText: {
          Bullet1: 'متنی پیدا کردیم، اما ساختار یک دستور کامل را نداشت.',
          Bullet2: 'مقدار مواد و مراحل پخت را بنویسید و دوباره امتحان کنید.',
        },
        LinkDidNotWork: {
          Bullet1: 'شاید این پیوند {{platform}} ناقص یا منقضی باشد.',
          Bullet2: 'پست را در {{platform}} باز کنید و دوباره با تاوو به اشتراک بگذارید.',
        },
        TransientRetry: {
          Bullet1: 'شاید {{platform}} اکنون تعداد درخواست‌ها را محدود کرده باشد.',
          Bullet2: 'کمی صبر کنید و همان پیوند را دوباره امتحان کنید.',
        },
        TryNext: {
          Instagram: {
            Bullet1: 'نشانی یک پست عمومی را به اشتراک بگذارید (نه محتوای خصوصی).',
            Bullet2: 'مطمئن شوید دستور در شرح پست یا اولین نظر است.',
            Bullet3: 'اگر دستور در پیوند پروفایل است، همان صفحه وب را مستقیم وارد کنید.',
          },
          TikTok: {
            Bullet1: 'نشانی یک ویدیوی عمومی تیک‌تاک را به اشتراک بگذارید.',
            Bullet2: 'متن دستور باید در شرح یا نظرها باشد.',
            Bullet3: 'اگر سازنده پیوند صفحه دستور را گذاشته، همان را مستقیم وارد کنید.',
          },
          YouTube: {
            Bullet1: 'نشانی ویدیوی عمومی را به اشتراک بگذارید.',
            Bullet2: 'ویدیوهایی را به کار ببرید که مواد لازم و مراحل در توضیحشان نوشته شده است.',
            Bullet3: 'اگر دستور در پیوند توضیحات است، همان صفحه وب را وارد کنید.',
          },
          Pinterest: {
            Bullet1: 'پین را باز کنید و نشانی مستقیم آن را به اشتراک بگذارید.',
            Bullet2: 'پین‌هایی را به کار ببرید که متن دستور یا پیوند آن را دارند.',
            Bullet3: 'اگر پین به سایت دستور پخت پیوند دارد، همان صفحه وب را مستقیم وارد کنید.',
          },
          Facebook: {
            Bullet1: 'پیوند یک پست عمومی را به اشتراک بگذارید.',
            Bullet2: 'پست‌هایی را به کار ببرید که متن دستور در شرح یا نظرهایشان است.',
            Bullet3: 'اگر پیوند بیرونی دستور وجود دارد، همان صفحه را وارد کنید.',
          },
          Web: {
            Bullet1: 'نشانی دقیق صفحه دستور را به کار ببرید (نه صفحه اصلی یا دسته‌بندی).',
            Bullet2: 'مطمئن شوید مواد لازم و مراحل پخت در صفحه دیده می‌شوند.',
            Bullet3: 'تا می‌شود از صفحه‌های پولی یا مسدود پرهیز کنید.',
          },
          Default: {
            Bullet1: 'پیوند مستقیم و عمومی منبع دستور را به کار ببرید.',
            Bullet2: 'منبع‌هایی بهترند که متن روشنی از مواد لازم و مراحل پخت دارند.',
          },
        },
      },
    },
    NutritionPanel: {
      title: 'تغذیه',
      calories: 'کالری',
      dailyValue: 'ارزش روزانه',
      protein: 'پروتئین',
      carbs: 'کربوهیدرات',
      fat: 'چربی',
      perServing: 'در هر وعده',
      dayCal: 'رژیم {{calorieGoal}} کالری در روز',
    },
  },
  Reviews: {
    Title: 'نظرها',
    AnonymousUser: 'ناشناس',
    YouBadge: 'شما',
    ExampleBadge: 'نمونه',
    ReviewRecipe: 'نظر درباره دستور',
    AddFirst: 'اولین نظر',
    EditYourReview: 'ویرایش نظر شما',
    ShowMore: 'نمایش نظرهای بیشتر',
    LoadMoreError: 'نظرهای بیشتر بارگیری نشد. برای تلاش دوباره بزنید.',
    RatingsLabel: 'امتیاز',
    ReviewsLabel: 'نظر',
    DeleteError: 'مشکلی پیش آمد. لطفاً دوباره امتحان کنید.',
    Cancel: 'لغو',
    Report: {
      Title: 'این نظر را گزارش می‌دهید؟',
      Subtitle: 'به ما کمک کنید مشکل را بفهمیم',
      Confirm: 'گزارش',
      DetailPlaceholder: 'جزئیات بیشتر (اختیاری)',
      SuccessTitle: 'گزارش ارسال شد',
      SuccessBody: 'سپاس از اطلاع شما. گروه ما آن را بررسی می‌کند.',
      Reasons: {
        inappropriate: 'نامناسب',
        spam: 'هرزنامه',
        off_topic: 'بی‌ربط',
        harassment: 'آزار و اذیت',
        misinformation: 'اطلاعات نادرست',
        other: 'سایر',
      },
    },
    Actions: {
      Edit: 'ویرایش',
      Delete: 'حذف',
      Report: 'گزارش',
      SendFriendRequest: 'ارسال درخواست دوستی',
    },
    RatingStep: {
      Title: 'دستور چطور بود؟',
      Subtitle: 'تجربه خود را با جامعه در میان بگذارید',
    },
    PhotoStep: {
      Title: 'افزودن عکس',
      Subtitle: 'به جامعه نشان دهید غذای شما چه شکلی شد.\n(اختیاری است، اما دوست داریم ببینیم!)',
      AddPhoto: 'افزودن عکس',
      TakePhoto: 'گرفتن عکس',
      Preview: 'پیش‌نمایش',
    },
    TextStep: {
      Title: 'نوشتن نظر',
      Subtitle: 'نکته‌های مفید را با جامعه در میان بگذارید',
      Placeholder: 'چه چیزی را تغییر می‌دهید؟ جایگزین‌ها، نکته‌ها، ترفندها...',
    },
    Confirmation: {
      Title: 'سپاس از همراهی شما',
      Subtitle: 'نظرهایی مثل نظر شما هر روز به پختن این دستور کمک می‌کند. باز هم بنویسید!',
    },
    WriteReview: {
      Back: 'بازگشت',
      Next: 'بعدی',
      Done: 'تمام',
      ExitTitleEdit: 'تغییرات دور ریخته شود؟',
      DiscardChanges: 'دور ریختن تغییرات',
      KeepEditing: 'ادامه ویرایش',
      ExitTitleNew: 'نظر دور ریخته شود؟',
      DiscardReview: 'بله، دور ریخته شود',
      KeepWriting: 'ادامه نوشتن',
      ProfanityTitle: 'نظر ارسال نشد',
      ProfanityError: 'نظر شما واژه‌های نامناسب دارد. لطفاً پیش از ارسال آن را اصلاح کنید.',
      ErrorTitle: 'نظر ارسال نشد',
      ErrorBody: 'مشکلی پیش آمد. لطفاً دوباره امتحان کنید.',
      PhotoNotAdded: 'نظر شما ذخیره شد، اما عکس آن اضافه نشد.',
      ReplacePlateTitle: 'بشقاب موجود جایگزین شود؟',
      ReplacePlateBody: 'عکس نظر شما جای بشقاب کنونی‌تان برای این دستور را می‌گیرد.',
      ReplacePlateConfirm: 'بله، جایگزین شود',
      ReplacePlateCancel: 'لغو',
    },
    YourReviews: {
      ViewRecipe: 'دیدن دستور پخت',
      EmptyFirstTitle: 'برای اولین دستور نظر بنویسید!',
      EmptyTasteLine: 'نظرهای شما ذائقه‌تان را به تاوو یاد می‌دهد',
      EmptyCta: 'نوشتن نظر',
      EmptyTitle: 'هنوز نظری نیست',
      FriendsOnly: 'نظرها فقط برای دوستان دیده می‌شود.',
      EmptySubtitle: 'وقتی به دستورها امتیاز و نظر بدهید، اینجا می‌آیند تا دوباره به آن‌ها سر بزنید.',
      DeleteTitle: 'نظر حذف شود؟',
      DeleteError: 'نظر حذف نشد. لطفاً دوباره امتحان کنید.',
      ConfirmDelete: 'حذف',
      CancelDelete: 'لغو',
    },
    ShareCTA: {
      Title: 'نظر شما ثبت شد!',
      ShareButton: 'اشتراک‌گذاری این دستور',
      MaybeLater: 'شاید بعداً',
      ShareMessage: 'همین حالا در تاوو درباره {{recipeName}} نظر دادم! «{{reviewText}}»',
      ReviewCount: '{{ordinalCount}}',
      ShareMessageRatingOnly: 'همین حالا در تاوو به {{recipeName}} {{stars}} ستاره دادم!',
    },
    ShowMoreText: 'نمایش بیشتر',
  },
  ReportAnIssue: {
    Header: 'گزارش مشکل',
    title: 'گزارش مشکل در وارد کردن این دستور',
    subtitle: 'بگویید هنگام وارد کردن دستور چه مشکلی پیش آمد تا درستش کنیم!',
    AddDetails: 'افزودن جزئیات',
    subtitle2: 'جزئیات را اینجا بنویسید',
    NoIngredientsPresetDetails: 'مواد لازم نمایش داده نمی‌شود',
    NoDirectionsPresetDetails: 'مراحل پخت نمایش داده نمی‌شود',
    IssueAbout: 'مشکل شما درباره چیست؟',
    subtitle3: 'دلیل را انتخاب کنید',
    Cancel: 'لغو',
    IssueOptions: {
      Option1: 'مشکل در مواد لازم',
      Option2: 'مشکل در مراحل پخت',
      Option3: 'هر دو',
      Option4: 'سایر',
    },
    CharacterLimit: 'نویسه',
    Submit: 'ارسال',
    DialogueModal: {
      title: 'سپاس از گزارش شما!',
      body: 'بازخورد شما به بهتر شدن تاوو کمک می‌کند. پیگیر آن هستیم!',
      primaryButtonText: 'باشه',
    },
  },
  Social: {
    FriendsSection: {
      Title: 'دوستان',
      AddFriendButton: 'افزودن دوست',
    },
    FriendsPlates: {
      EmptyTitle: 'ببینید دوستانتان چه می‌پزند',
      NoPlatesTitle: 'هنوز بشقابی از دوستان نیست',
      AddFriendsCta: 'یافتن دوستان',
      SectionTitle: 'بشقاب‌های دوستان',
    },
    TrendingPlates: {
      SectionTitle: 'بشقاب‌های پرطرفدار',
    },
    CreatorsSection: {
      Title: 'سازندگان',
    },
  },
  Creator: {
    Main: {
      title: 'سازندگان',
      Explore: 'کاوش',
      Following: {
        title: 'دنبال‌شده‌ها',
        Following: 'دنبال‌شده‌ها',
        Empty: 'سازندگانی که دنبال می‌کنید اینجا می‌آیند',
      },
      Search: {
        Empty: 'برای یافتن سازنده، نام کاربری او را بنویسید',
        Error: 'مشکلی پیش آمد، لطفاً بعداً دوباره امتحان کنید',
        title: 'جستجوی سازندگان',
      },
    },
    Profile: {
      follow: 'دنبال کردن',
      following: 'دنبال می‌کنید',
      editProfile: 'ویرایش پروفایل',
    },
    Settings: {
      title: 'تنظیمات پروفایل سازنده',
      CreatorAccount: {
        title: 'حساب سازنده',
        ShareProfile: {
          title: 'اشتراک‌گذاری پروفایل',
          ShareProfile: 'اشتراک‌گذاری پروفایل',
          CopyLink: 'کپی پیوند',
        },
        ManageFolders: {
          title: 'مدیریت پوشه‌ها',
        },
        ManageRecipes: 'مدیریت دستورها',
        Earnings: {
          title: 'درآمد شما',
          AddPayoutMethod: {
            title: 'افزودن روش دریافت پول',
            body: 'برای دریافت پول باید به ما بگویید آن را کجا بفرستیم.',
            Close: 'بستن',
            SetUpPayouts: 'تنظیم دریافت‌ها',
          },
          TotalEstimatedRewards: {
            title: 'مجموع پاداش تخمینی تا امروز',
            ViewBalance: 'دیدن موجودی',
          },
          OverView: {
            title: 'نمای کلی',
            Last30days: '۳۰ روز گذشته',
            EstimatedRewards: 'پاداش تخمینی',
            TotalSubscriptions: 'مجموع اشتراک‌ها',
          },
        },
        PaymentsAndPayouts: 'پرداخت‌ها و دریافت‌ها',
      },
    },
    Search: {
      NoRecipesSearch: 'دستوری مطابق جستجوی شما پیدا نشد.',
      NoFoldersSearch: 'پوشه‌ای مطابق جستجوی شما پیدا نشد.',
      NoRecipesDatabase: 'این سازنده هنوز دستوری ندارد',
      NoFoldersDatabase: 'این سازنده هنوز پوشه‌ای ندارد',
    },
    Errors: {
      CreatorNotFound: {
        Message: 'سازنده پیدا نشد',
        ButtonText: 'بازگشت',
      },
    },
  },
  ExportMarkdownBottomSheet: {
    SelectSectionsToInclude: 'بخش‌های دلخواه را انتخاب کنید',
    Preview: 'پیش‌نمایش',
    Copy: 'کپی',
    Copied: 'کپی شد!',
    MarkdownOptions: {
      RecipeName: 'نام دستور پخت',
      Description: 'توضیح',
      Times: 'زمان‌ها (آماده‌سازی، پخت، مجموع)',
      Servings: 'تعداد نفرات',
      Ingredients: 'مواد لازم',
      Directions: 'مراحل پخت',
      Notes: 'یادداشت‌ها',
      Nutrition: 'اطلاعات تغذیه',
    },
    Exporting: 'در حال ساخت خروجی...',
    Export: 'خروجی',
    ShareRecipeAsPDF: 'اشتراک‌گذاری {{recipeName}} به‌صورت PDF',
    ExportError: 'خطا در خروجی گرفتن از دستور',
  },
  RecipeMarkdownFormatter: {
    RecipeName: 'نام دستور پخت',
    Description: 'توضیح',
    Times: {
      Prep: 'آماده‌سازی',
      Cook: 'پخت',
      Total: 'مجموع',
    },
    Servings: 'تعداد نفرات',
    Ingredients: 'مواد لازم',
    Directions: 'مراحل پخت',
    Notes: 'یادداشت‌ها',
    Nutrition: 'اطلاعات تغذیه',
    TotalCalories: 'مجموع کالری',
    Fat: 'چربی',
    Carbohydrates: 'کربوهیدرات',
    Protein: 'پروتئین',
  },
  CreatorKitchen: {
    Header: {
      Title: {
        Recipes: 'مدیریت دستورها',
        Folders: 'مدیریت پوشه‌ها',
        Default: 'مدیریت آشپزخانه',
      },
      Filter: {
        All: {
          Recipes: 'همه دستورها',
          Folders: 'همه پوشه‌ها',
        },
        Private: 'خصوصی • فقط شما',
        PublicFree: 'عمومی • رایگان',
        Default: 'فیلترها',
      },
    },
    CreateNew: {
      Recipe: 'ساخت دستور جدید',
      Folder: 'ساخت پوشه جدید',
      Default: 'ساخت مورد جدید',
    },
    SearchFieldHint: {
      Recipes: 'جستجو در دستورهای شما...',
      Folders: 'جستجو در پوشه‌های شما...',
      Default: 'جستجو...',
    },
    SyncRecipes: 'همگام‌سازی دستورها',
  },
  SentryDefaultFallback: {
    title: 'ای وای! مشکلی پیش آمد',
    subtitle: 'اکنون در بارگیری این بخش مشکلی داریم. لطفاً کمی بعد دوباره امتحان کنید.',
    reportIssue: 'گزارش مشکل',
    backToHome: 'بازگشت به صفحه اصلی',
  },
  UserProfile: {
    Friends: 'دوستان',
    Recipes: 'دستورها',
    Folders: 'پوشه‌ها',
    EmptyState: {
      title: 'هنوز دستور یا پوشه‌ای برای دیدن نیست.',
    },
    DialogueModal: {
      title: 'دنبال کردن لغو شود؟',
      primaryButtonText: 'بله، لغو شود',
      secondaryButtonText: 'لغو',
    },
    Privacy: {
      Private: 'این حساب خصوصی است',
      Follow: 'برای دیدن پوشه‌ها و دستورهایش با هم دوست شوید.',
    },
    FollowingLabel: 'دنبال می‌کنید',
    Follow: 'دنبال کردن',
    FoldersScreen: {
      Title: 'پوشه‌های {{name}}',
      Empty: 'هنوز پوشه‌ای نیست.',
    },
  },
  UserPlates: {
    Title: 'بشقاب‌های {{name}}',
  },
  Favorites: {
    Title: 'برگزیده‌ها',
    Edit: 'ویرایش',
    Done: 'تمام',
  },
  ChooseFavoritePlate: {
    Title: 'یک بشقاب برگزیده انتخاب کنید',
    EligibilityNote: 'فقط بشقاب‌هایی که به دستوری پیوند دارند می‌توانند برگزیده شوند',
    EmptyTitle: 'هنوز بشقابی برای نمایش نیست',
    EmptySubtitle: 'به یک دستور بروید → عکس بشقاب اضافه کنید → به اینجا برگردید',
    MakePublicTitle: 'بشقاب عمومی شود؟',
    MakePublicBody: 'برگزیده‌ها باید عمومی باشند؛ این بشقاب اکنون خصوصی است.',
    MakePublicConfirm: 'بله، عمومی شود',
    MakePublicCancel: 'لغو',
  },
  AddPlateModal: {
    AddPlate: 'افزودن بشقاب',
    Adding: 'در حال افزودن...',
    SavePlate: 'ذخیره',
    Saving: 'در حال ذخیره...',
    VisibilityPublic: 'عمومی',
    VisibilityPrivate: 'خصوصی',
    LinkRecipe: 'پیوند دادن دستور',
    RecipeLinked: 'دستور پیوند داده شد',
  },
  LinkRecipeToPlate: {
    Title: 'دستوری را به بشقاب خود پیوند دهید',
  },
  PlateActionsMenu: {
    Edit: 'ویرایش',
    ReplacePhoto: 'جایگزینی عکس',
    Delete: 'حذف',
    ReplacePhotoModal: {
      Title: 'بشقاب موجود جایگزین شود؟',
      Subtitle: 'دستور انتخاب‌شده از قبل بشقاب (عکس) دارد',
      PrimaryButtonText: 'بله، جایگزین شود',
      SecondaryButtonText: 'لغو',
    },
    DeleteModal: {
      Title: 'بشقاب حذف شود؟',
      PrimaryButtonText: 'حذف',
      SecondaryButtonText: 'لغو',
    },
    DiscardModal: {
      Title: 'این بشقاب دور ریخته شود؟',
      Subtitle: 'عکسی که انتخاب کرده‌اید ذخیره نمی‌شود.',
      PrimaryButtonText: 'دور ریختن',
      SecondaryButtonText: 'ادامه ویرایش',
    },
  },
  PlateImageModal: {
    ReplacingPhoto: 'در حال جایگزینی عکس…',
    DeletingPlate: 'در حال حذف بشقاب…',
    Like: 'پسندیدن',
  },
  MyTasteProfile: {
    Title: 'تاووی {{name}}',
    UnlockCard: {
      Title: 'پروفایل ذائقه خود را باز کنید',
      Subtitle_one:
        '{{count}} دستور دیگر ذخیره کنید تا تاوو چیزهایی پیشنهاد دهد که واقعاً دوست دارید.',
      Subtitle_other:
        '{{count}} دستور دیگر ذخیره کنید تا تاوو چیزهایی پیشنهاد دهد که واقعاً دوست دارید.',
      Count: '{{count}} از {{total}}',
      RecipesToGo_one: '{{count}} دستور مانده',
      RecipesToGo_other: '{{count}} دستور مانده',
    },
    AnalyzingCard: {
      Title: 'در حال تحلیل پروفایل ذائقه شما',
      Subtitle:
        'همه‌چیز آماده است — تاوو هنوز از دستورهای ذخیره‌شده شما یاد می‌گیرد. به‌زودی دوباره سر بزنید.',
    },
    TasteDetails: {
      TasteUmami: 'عمق خوش‌طعم و اشتهاآور غذای شما',
      TasteSweet: 'شیرینی در آشپزی و شیرینی‌پزی شما',
      TasteAromatics: 'سبزی‌ها، ادویه‌ها، پیاز و سیری که طعم را می‌سازند',
      TasteSpice: 'تندی و گرمای هر چه می‌پزید',
      TasteAcidity: 'مرکبات و ترشی که غذا را سرزنده می‌کند',
      TasteRichness: 'چربی و لطافت خامه‌ای که به غذا جان می‌دهد',
    },
  },
  YourPreferences: {
    Diet: {
      title: 'رژیم غذایی',
      type1: 'معمولی',
      type2: 'وگان',
      type3: 'گیاه‌خواری',
      type4: 'مدیترانه‌ای',
      type5: 'کتو',
      type6: 'گیاه‌خواری با ماهی',
      type7: 'سایر',
    },
    UnitDisplay: {
      descriptionTitle: 'واحد دلخواه شما',
      description: 'انتخاب کنید تاوو مقدارها را در دستورها چگونه نشان دهد.',
      type1: 'اصلی',
      type2: 'متریک',
      type3: 'آمریکایی',
      subtitle1: 'همان دستور',
      subtitle2: 'گرم، میلی‌لیتر، کیلوگرم',
      subtitle3: 'پیمانه، اونس، پوند',
    },
    Currency: {
      descriptionTitle: 'واحد پول هزینه دستور',
      description: 'انتخاب کنید تاوو برآورد هزینه دستور و صرفه‌جویی را با چه پولی نشان دهد.',
    },
    Nutrition: {
      descriptionTitle: 'هدف کالری روزانه',
      description: 'هدف کالری روزانه‌ای تعیین کنید تا تاوو تغذیه شما را شخصی کند.',
      unit: 'کیلوکالری',
      description2: 'بیشتر افراد بسته به هدفشان بین ۱۸۰۰ تا ۲۵۰۰ کیلوکالری تعیین می‌کنند.',
      saveChanges: 'ذخیره تغییرات',
    },
  },
  InviteSuccessModal: {
    YouInvitedFolder: '{{invitedNames}} را به پوشه مشترک خود دعوت کردید',
    YouInvitedGroceryList: '{{invitedNames}} را به فهرست خرید خود دعوت کردید',
    YouInvitedMealPlan: '{{invitedNames}} را به برنامه غذایی خود دعوت کردید',
    Continue: 'ادامه',
    other: 'نفر دیگر',
    others: 'نفر دیگر',
  },
  PasswordlessAuth: {
    BottomSheet: {
      titleSignUp: 'ثبت‌نام',
      titleLogin: 'ورود',
      signInWithApple: 'ورود با اپل',
      signInWithGoogle: 'ورود با گوگل',
      continueWithEmail: 'ادامه با ایمیل',
      termsPrefix: 'با ادامه، این موارد تاوو را می‌پذیرید:',
      termsOfConditions: 'شرایط استفاده',
      and: 'و',
      privacyPolicy: 'سیاست حریم خصوصی',
    },
    EmailInput: {
      titleSignUp: 'ثبت‌نام',
      titleSignIn: 'ورود',
      emailLabel: 'ایمیل',
      emailPlaceholder: 'ایمیل',
      continueButton: 'ادامه',
      errorInvalidEmail: 'لطفاً یک نشانی ایمیل معتبر وارد کنید',
      errorGeneric: 'مشکلی پیش آمد. لطفاً دوباره امتحان کنید.',
    },
    VerifyCode: {
      title: 'ایمیل خود را تأیید کنید',
      subtitleNewAccount: 'لطفاً کد ۶ رقمی را که همین حالا به {{email}} فرستادیم وارد کنید',
      subtitleExistingAccount: 'لطفاً کد ۶ رقمی را که همین حالا به {{email}} فرستادیم وارد کنید',
      resend: 'ارسال دوباره',
      resending: 'در حال ارسال دوباره...',
      verifying: 'در حال تأیید...',
      signInWithPassword: 'ورود با گذرواژه',
      errorNoToken: 'تأیید انجام شد اما ورود ناموفق بود. لطفاً دوباره امتحان کنید.',
      errorAuthFailed: 'احراز هویت انجام نشد. لطفاً دوباره امتحان کنید.',
      errorGeneric: 'مشکلی پیش آمد. لطفاً دوباره امتحان کنید.',
      errorResendFailed: 'کد دوباره ارسال نشد. لطفاً دوباره امتحان کنید.',
    },
    FormRules: {
      Email: {
        Required: 'لطفاً نشانی ایمیل خود را وارد کنید',
        Error: 'لطفاً یک نشانی ایمیل معتبر وارد کنید',
      },
    },
  },
  Sorting: {
    Move: 'جابه‌جایی {{name}}',
    Up: 'بردن به بالا',
    Down: 'بردن به پایین',
  },
  ImagePicker: {
    AddPhoto: 'افزودن عکس',
    ChangePhoto: 'تغییر عکس',
  },
  FriendInvite: {
    error: 'دعوت دوستی پذیرفته نشد',
    notFoundError: 'این دعوت نامعتبر است یا دیگر در دسترس نیست.',
    expiredError: 'مهلت این دعوت گذشته است.',
    alreadyProcessedError: 'این دعوت قبلاً استفاده شده است.',
    selfInviteError: 'نمی‌توانید دعوت خودتان را بپذیرید.',
  },
  RecipeIngredientScanLoadingScreen: {
    ProgressBar: {
      Processing: 'در حال پردازش درخواست...',
      Scanning: 'در حال اسکن مواد لازم...',
      Finishing: 'در حال پایان کار...',
    },
    BottomContainer: {
      Title: 'نمی‌خواهید منتظر بمانید؟',
      Subtitle: 'تاوو در پس‌زمینه ذخیره می‌کند',
    },
  },
  TotalSavings: {
    Title: 'مجموع صرفه‌جویی',
    HeaderTitle: 'جزئیات صرفه‌جویی',
    TotalSavingsLabel: 'مجموع صرفه‌جویی',
    EmptyTitle: 'هنوز صرفه‌جویی نکرده‌اید',
    EmptySubtitle: 'برای شروع صرفه‌جویی، هزینه یک دستور را کم کنید',
  },
  ReduceRecipeCost: {
    Title: 'کاهش هزینه دستور',
    CardTitle: 'هزینه دستور',
    EstimatedCostLabel: 'هزینه تخمینی',
    ReducedCostLabel: 'هزینه کاهش‌یافته',
    TotalEstimatedCostLabel: 'مجموع هزینه تخمینی',
    IngredientsLabel: 'مواد لازم',
    CostPerServingLabel: 'هزینه هر وعده',
    CostBreakdownHeader: 'جزئیات هزینه',
    SavingsBreakdownHeader: 'جزئیات صرفه‌جویی',
    FindWaysToSave: 'یافتن راه‌های صرفه‌جویی',
    SaveOnRecipe: 'صرفه‌جویی در این دستور',
    TotalSavedLabel: 'مجموع صرفه‌جویی شما',
    PerServingLabel: 'در هر وعده',
    SaveBadgePrefix: 'صرفه‌جویی ',
    AlreadyBudgetFriendlyHeader: 'همین حالا به‌صرفه است',
    SlideToSave: 'برای صرفه‌جویی بکشید',
    SlideToSavePartial_one: 'برای اعمال {{count}} جایگزین بکشید',
    SlideToSavePartial_other: 'برای اعمال {{count}} جایگزین بکشید',
    Loading: {
      Analyzing: 'در حال تحلیل مواد لازم شما…',
      FindingSavings: 'در حال یافتن راه‌های صرفه‌جویی در این دستور…',
      Reducing: 'در حال کاهش هزینه دستور برای شما…',
      BottomTitle: 'در حال یافتن بهترین صرفه‌جویی',
      BottomSubtitle: 'این کار معمولاً چند ثانیه طول می‌کشد',
    },
    LoadingAnimationLabel: 'در حال حساب و کتاب...',
  },
  WhatIsNewEducation: {
    HomeButton: 'تازه‌ها',
    Header: {
      Title: 'معرفی\nپروفایل‌های تاوو',
      Subtitle: 'هویت آشپزی شما بالاخره خانه‌ای پیدا کرد.',
    },
    Features: {
      Feature_1_Your_Plates: {
        Title: 'بشقاب‌های شما',
        Subtitle: 'هر غذایی که می‌پزید یا می‌خورید، ثبت می‌شود.',
      },
      Feature_2_Taste_Profile: {
        Title: 'پروفایل‌های ذائقه',
        Subtitle: 'ساخته‌شده از هر دستوری که ذخیره کرده‌اید، و بیشتر.',
      },
      Feature_3_Favorites: {
        Title: 'برگزیده‌ها',
        Subtitle: 'چهار بشقاب برترتان را سنجاق کنید. پروفایل را مال خود کنید.',
      },
      Feature_4_Social_Tab: {
        Title: 'بخش اجتماعی',
        Subtitle: 'ببینید دوستانتان چه پخته‌اند',
      },
    },
    Footer: {
      Title: 'پروفایل شما آماده است',
      Button: 'شروع کنیم',
    },
    Badge: {
      SummerRelease: 'نسخه تابستان',
    },
  },
  Friends: {
    FollowingTab: 'دنبال‌شده‌ها',
    FollowersTab: 'دنبال‌کننده‌ها',
    EmptyFollowingTitle: 'کسی را دنبال نمی‌کنید',
    EmptyFollowersTitle: 'هنوز دنبال‌کننده‌ای نیست',
    EmptyFollowersSubtitle: 'وقتی کسی شما را دنبال کند، اینجا می‌آید.',
    FindFriendsCta: 'یافتن دوستان',
    RemoveFollowerTitle: '{{username}} از دنبال‌کننده‌ها برداشته شود؟',
    RemoveFollowerPrimary: 'برداشتن دنبال‌کننده',
    RemoveFollowerSecondary: 'لغو',
    UnfollowAction: 'لغو دنبال کردن',
    RemoveFriendAction: 'برداشتن دوست',
    UnfollowTitle: 'دنبال کردن {{username}} لغو شود؟',
    RemoveFriendTitle: '{{username}} از دوستان برداشته شود؟',
    SearchPlaceholder: 'جستجو با نام کاربری',
    SuggestedTab: 'پیشنهادی',
    ContactsTab: 'مخاطبان',
    SuggestedEmpty: 'اکنون کاربر پیشنهادی در دسترس نیست.',
    ContactsV2Placeholder: 'هنوز هیچ‌یک از مخاطبان شما اینجا نیست. آن‌ها را به تاوو دعوت کنید.',
    InviteButton: 'دوستانی را که در تاوو نیستند دعوت کنید',
    InviteRowButton: 'دعوت',
  },
  AllPlates: {
    Empty: 'هنوز بشقابی نیست',
  },
};
