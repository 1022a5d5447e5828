/*
 * Holds the Russian interface texts as one nested constant: plain data with no logic, typed
 * against the shared catalogue type so the compiler checks its shape. Branches group the texts by
 * screen or feature, and the leaves are strings. Double-brace markers such as {{count}} or
 * {{name}} are slots for runtime values, so their spelling has to stay exactly as it is when the
 * wording around them changes. Inserted names can't be declined for Russian grammar, so many
 * labels put them after a colon or inside «» quotes, as in 'Подписаться: {{name}}', where the
 * sentence reads correctly whatever the name is.
 */
import type { TextCatalogue } from './catalogue';

/**
 * Key endings _one, _few, _many and _other are the standard plural categories, and Russian
 * integers use the first three: 1 and 21 take _one ('21 минуту назад'), 3 and 22 take _few ('3
 * минуты назад'), 0, 5 and 11 take _many ('11 минут назад'). Fractions such as 1.5 take _other,
 * which is why its wording matches _few here. Sets with just _one and _other carry identical text
 * in both, because abbreviations like 'мин' don't inflect. Some values are sentence fragments
 * whose edge spaces matter: trimming ' потеряет доступ к этому списку' would glue it to whatever
 * text precedes it.
 */
export const ruTranslation: TextCatalogue = {
  Common: {
    RelativeTime: {
      JustNow: 'только что',
      Minute_one: '{{count}} минуту назад',
      Minute_other: '{{count}} минуты назад',
      Minute_few: '{{count}} минуты назад',
      Minute_many: '{{count}} минут назад',
      Hour_one: '{{count}} час назад',
      Hour_other: '{{count}} часа назад',
      Hour_few: '{{count}} часа назад',
      Hour_many: '{{count}} часов назад',
      Day_one: '{{count}} день назад',
      Day_other: '{{count}} дня назад',
      Day_few: '{{count}} дня назад',
      Day_many: '{{count}} дней назад',
      Month_one: '{{count}} месяц назад',
      Month_other: '{{count}} месяца назад',
      Month_few: '{{count}} месяца назад',
      Month_many: '{{count}} месяцев назад',
      Year_one: '{{count}} год назад',
      Year_other: '{{count}} года назад',
      Year_few: '{{count}} года назад',
      Year_many: '{{count}} лет назад',
    },
    Duration: {
      Minutes_one: '{{count}} мин',
      Minutes_other: '{{count}} мин',
      Hours_one: '{{count}} ч',
      Hours_other: '{{count}} ч',
      HoursAndMinutes: '{{time}} ч',
      None: '- мин',
    },
    Quoted: '«{{name}}»',
    Labelled: '{{label}}:',
    Owner: 'Владелец',
    Unknown: 'Неизвестно',
    UnknownCreator: 'Неизвестный создатель',
    Controls: {
      Home: 'Главная',
      Social: 'Общение',
      More: 'Еще',
      Search: 'Поиск',
      Translate: 'Перевести',
      Play: 'Воспроизвести',
      Pause: 'Пауза',
      Previous: 'Назад',
      Forward: 'Вперед',
      Reload: 'Обновить',
      Reset: 'Сбросить',
      GridView: 'Вид сеткой',
      Unread: 'Не прочитано',
      Loading: 'Загрузка',
      FollowName: 'Подписаться: {{name}}',
      FollowingName: 'Вы подписаны: {{name}}',
      FriendsName: 'Друзья: {{name}}',
      InviteName: 'Пригласить: {{name}}',
      MoreName: 'Еще: {{name}}',
      SaveName: 'Сохранить: {{name}}',
      StepTimer: 'Таймер для шага {{number}}',
      MinuteMore: 'На минуту больше',
      MinuteLess: 'На минуту меньше',
      VideoPosition: 'Место в видео',
      ShowPassword: 'Показать пароль',
      HidePassword: 'Скрыть пароль',
    },
    System: {
      AllowNotifications: 'Разрешить Tavo отправлять вам уведомления?',
      Allow: 'Разрешить',
      DontAllow: 'Не разрешать',
      BrowserSettings: 'Что разрешено этой странице, задается в настройках вашего браузера.',
      PhoneSettings:
        'На телефоне здесь открываются системные настройки Tavo. В браузере уведомлениями управляет консоль.',
    },
  },
  Home: {
    Recipes: {
      title: 'Рецепты',
      CreateRecipe: {
        NextRecipe: 'Сохраните свой следующий рецепт!',
        FirstRecipe: 'Попробуйте наш умный импорт!',
      },
      Empty: 'Сохраните свой первый рецепт',
    },
    Folders: {
      title: 'Папки',
      CreateFolder: {
        NextFolder: 'Следующая папка!',
        FirstFolder: 'Создайте свою первую папку!',
      },
    },
    FirstRecipeSaved: {
      Title1: 'Первый',
      Title2: 'рецепт сохранен!',
      Subtitle: 'Поделитесь им с тем, кому он понравится.',
      ShareCta: 'Поделитесь этим рецептом',
      MaybeLater: 'Может быть, позже',
    },
    TasteProfileCelebration: {
      Title: 'Здесь представлен ваш вкусовой профиль!',
      Subtitle: 'Чем больше вы сохраняете, тем лучше Tavo понимает ваш вкус',
      ShareCta: 'Поделиться вкусовым профилем',
      DismissCta: 'Оставлю это при себе',
    },
    ClipboardRecipeUrl: {
      Title: 'Сохраните свой рецепт',
      Subtitle: 'В буфере обмена найден URL веб-сайта.',
      Paste: 'Вставить',
    },
  },
  SearchPlaceholder: {
    title: 'Поиск сохраненных рецептов...',
    cancel: 'Отмена',
  },
  Settings: {
    title: 'Настройки',
    ProfileCard: {
      title: 'Профиль',
      Stats: {
        Recipes: 'Рецепты',
        Plates: 'Тарелки',
        Reviews: 'Отзывы',
        Folders: 'Папки',
      },
      ViewProfile: 'Посмотреть профиль',
      TasteProfile: {
        Unlock: 'Откройте свой вкусовой профиль',
        Count: '{{count}} из {{total}}',
        ShowMore: 'Показать больше',
        AccuracySubtitle: 'Становится точнее с каждым сохраненным рецептом',
      },
      Banner: {
        AddBannerPhoto: 'Добавить фото баннера',
        ReplaceBannerPhoto: 'Заменить фото баннера',
        RecropBannerPhoto: 'Изменить фото баннера',
        SaveBanner: 'Сохранить баннер',
        DeleteBanner: 'Удалить баннер',
        SaveError: 'Не удалось сохранить баннер. Пожалуйста, попробуйте еще раз.',
        CropError: 'Не удалось обрезать фото для баннера. Пожалуйста, попробуйте еще раз.',
        RecropLoadFailedTitle: 'Не удалось загрузить фотографию',
        RecropLoadFailedMessage: 'Попробуйте еще раз или замените фото баннера.',
        PhotoAccessTitle: 'Нужен доступ к фотографиям',
        PhotoAccessMessage:
          'Разрешите доступ к медиатеке в Настройках, чтобы выбрать фото для баннера.',
        PhotoSelectionFailedTitle: 'Не удалось выбрать фотографию',
        PhotoSelectionFailedMessage: 'Пожалуйста, попробуйте выбрать фотографию еще раз.',
        DeleteFailedTitle: 'Удаление не удалось.',
        DeleteFailedMessage: 'Не удалось удалить баннер. Пожалуйста, попробуйте еще раз.',
        DimensionsLoadError: 'Не удалось загрузить эту фотографию. Выберите другую.',
        Saving: 'Сохранение...',
        Deleting: 'Удаление...',
      },
      ProfileTabs: {
        PlatesTab: {
          OwnPlates: 'Ваши тарелки',
          OtherPlates: 'Тарелки',
          EmptyOwnTitle: 'Блюда, которые стоит запомнить',
          EmptyOwnSubtitle: 'Ваши воспоминания о еде — все в одном месте.',
          AddFirstPlate: 'Добавьте свою первую тарелку',
          AddPlate: 'Добавить тарелку',
          EmptyOtherTitle: 'Тарелок пока нет',
          EmptyOtherSubtitle: 'Блюда этого человека появятся здесь, когда он начнет их публиковать',
          SeeAllPlates: 'Посмотреть все тарелки',
          ViewRecipe: 'Открыть рецепт',
          NewFeatureEducation: {
            Title: 'Представляем ваши тарелки',
            Subtitle:
              'Добавляйте фото любых блюд, которые готовите или едите. Они появятся в вашем профиле.',
            CtaButton: 'Попробуйте прямо сейчас!',
          },
        },
        ReviewsTab: {
          Title: 'Отзывы',
        },
        RecipesTab: 'Рецепты',
        RecipesTabContent: {
          FriendsOnlyTitle: 'Рецепты видны только друзьям',
          FriendsOnlySubtitle: 'Подружитесь, чтобы увидеть эту коллекцию',
          ViewProfileEmptyTitle: 'Сохраненных рецептов пока нет',
          ViewProfileEmptySubtitle: 'Когда этот человек сохранит рецепты, вы увидите их здесь',
        },
      },
    },
    Account: {
      title: 'Аккаунт',
      PersonalInfo: {
        title: 'Персональная информация',
        YourName: 'Ваше имя',
        YourUsername: 'Ваше имя пользователя',
        YourBio: 'Био',
        YourEmail: 'Ваша электронная почта',
        BioLabel: 'Био',
        BioPlaceholder: 'Напишите краткую биографию…',
        BioSheetTitle: 'Изменить био',
        BioDone: 'Готово',
        BioClear: 'Очистить',
        BioCounter: '{{current}}/{{max}}',
        ResetPassword: 'Сбросить пароль',
        Hello: 'Здравствуйте',
        Chef: 'шеф',
        DialogueModal: {
          title: 'Проверьте свою почту',
          body: 'Мы отправили вам электронное письмо. Следуйте инструкциям, чтобы сбросить пароль.',
          primaryButtonText: 'ХОРОШО',
        },
        BioProfanityError:
          'В вашем био есть недопустимые слова. Исправьте текст перед сохранением.',
        PhotoUploadError: {
          title: 'Не удалось загрузить фотографию',
          message: 'Пожалуйста, попробуйте выбрать фотографию еще раз.',
        },
      },
      Notifications: {
        title: 'Уведомления',
      },
      Privacy: {
        title: 'Конфиденциальность',
        privateAccount: 'Закрытый аккаунт',
        statusPublic: 'Открытый',
        statusPrivate: 'Закрытый',
        description:
          'Когда ваш аккаунт открыт, ваш профиль, тарелки и отзывы могут видеть все пользователи Tavo. Когда ваш аккаунт закрыт, ваши тарелки и отзывы видят только те подписчики, на которых подписаны и вы. Некоторые данные вашего профиля, например фото профиля и имя пользователя, видны всем в Tavo.',
        errorTitle: 'Не удалось изменить конфиденциальность',
        loadError:
          'Не удалось загрузить настройку конфиденциальности. Пожалуйста, попробуйте еще раз.',
        saveError:
          'Не удалось изменить настройку конфиденциальности. Пожалуйста, попробуйте еще раз.',
      },
      AdminImpersonation: {
        title: 'Вход от имени пользователя',
      },
      YourReviews: {
        title: 'Ваши отзывы',
      },
      YourFriends: {
        title: 'Ваши друзья',
        NoUsersFound: 'Пользователи не найдены',
        ShareInviteMessageIOS: 'Присоединяйтесь ко мне на Таве!',
        ShareInviteMessageWithUsername: 'Присоединяйтесь ко мне (@{{username}}) на Таво!',
      },
      YourPreferences: {
        title: 'Ваши предпочтения',
        Item1: {
          title: 'Питание',
          headerTitle: 'Ваше питание',
        },
        Item2: {
          title: 'Отображение единиц',
          headerTitle: 'Единицы измерения',
        },
        Item4: {
          title: 'Предпочитаемая валюта',
          headerTitle: 'Предпочитаемая валюта',
        },
        Item3: {
          title: 'Пищевая ценность',
        },
      },
    },
    Support: {
      title: 'Поддержка',
      ContactUs: {
        title: 'Связаться с нами',
        ShareYourThoughts: 'Мы хотим узнать ваше мнение',
        ChatWithSupport: 'Чат с поддержкой',
        ChatError: {
          title: 'Не удалось открыть чат',
          message: 'Попробуйте еще раз или напишите нам на электронную почту ниже.',
        },
      },
      AboutUs: {
        title: 'О нас',
        Text: 'Спасибо, что пользуетесь Tavo! Мы небольшая команда, которая старается помогать людям в повседневной жизни. Ваша поддержка очень много для нас значит, и мы благодарны, что вы с нами на этом пути. Приятной готовки!',
        Version: 'Версия: {{version}}',
      },
      TavoEducation: {
        title: 'Начало работы с Tavo',
      },
      WhatIsNew: {
        title: 'Что нового',
      },
      LanguageSelect: {
        title: 'Язык',
        languages: {
          'en-GB': {
            name: 'Английский, Великобритания',
            subtitle: 'English, UK',
          },
          en: {
            name: 'Английский',
            subtitle: 'English, US',
          },
          he: {
            name: 'иврит',
            subtitle: 'עברית',
          },
          es: {
            name: 'испанский',
            subtitle: 'Español',
          },
          ko: {
            name: 'корейский',
            subtitle: '한국어',
          },
          ja: {
            name: 'японский',
            subtitle: '日本語',
          },
          fa: {
            name: 'персидский',
            subtitle: 'فارسی',
          },
          ch: {
            name: 'китайский',
            subtitle: '中文',
          },
          ru: {
            name: 'Русский',
            subtitle: 'Русский',
          },
          ar: {
            name: 'арабский',
            subtitle: 'العربية',
          },
          de: {
            name: 'немецкий',
            subtitle: 'Deutsch',
          },
          nl: {
            name: 'Голландский',
            subtitle: 'Nederlands',
          },
          pt: {
            name: 'португальский',
            subtitle: 'Português',
          },
          tr: {
            name: 'турецкий',
            subtitle: 'Türkçe',
          },
          fr: {
            name: 'Французский',
            subtitle: 'Français',
          },
          it: {
            name: 'итальянский',
            subtitle: 'Italiano',
          },
          hi: {
            name: 'хинди',
            subtitle: 'हिन्दी',
          },
          fil: {
            name: 'филиппинский',
            subtitle: 'Filipino',
          },
          da: {
            name: 'датский',
            subtitle: 'Dansk',
          },
          id: {
            name: 'индонезийский',
            subtitle: 'Indonesia',
          },
          ms: {
            name: 'малайский',
            subtitle: 'Melayu',
          },
          no: {
            name: 'норвежский',
            subtitle: 'Norsk',
          },
          pl: {
            name: 'польский',
            subtitle: 'Polski',
          },
          ro: {
            name: 'румынский',
            subtitle: 'Română',
          },
          sv: {
            name: 'шведский',
            subtitle: 'Svenska',
          },
        },
      },
      Support: {
        title: 'Поддержка',
        DeleteAccount: {
          title: 'Удалите свой аккаунт',
          Text: 'Прежде чем мы удалим ваши данные, ответьте, пожалуйста, на один вопрос.',
          ContinueButton: 'Продолжить',
          Options: {
            DeletePermanently: {
              title: 'Удалить всё навсегда',
            },
          },
        },
        DeleteAccountConfirmation: {
          title: 'Почему вы решили удалить аккаунт сегодня?',
          subtitle: 'Пожалуйста, ответьте на короткий вопрос, прежде чем уйти',
          messagePlaceholder: 'Напишите сообщение',
          characterCount: '{{count}}/500 символов',
          submitButton: 'Отправить и удалить аккаунт',
          modalTitle: 'Удалить аккаунт',
          modalDeleteButton: 'Я понимаю, удалить',
          modalCancelButton: 'Отмена',
          modalSubtitle: 'Ваш аккаунт и все его данные будут удалены навсегда.',
        },
      },
    },
    Legal: {
      title: 'Правовая информация',
      TermsOfService: {
        title: 'Условия использования',
      },
      PrivacyPolicy: {
        title: 'Политика конфиденциальности',
      },
      CreatorContract: {
        title: 'Договор с создателем',
      },
    },
    SavingsCard: {
      AccumulatedSubtitle: 'экономии',
      SeeAllSavingsCta: 'Посмотреть всю экономию',
    },
    Logout: {
      title: 'Выйти',
      unsent: 'Изменения, которые ещё не отправлены, будут потеряны.',
      primaryButtonText: 'Да, я хочу выйти',
      secondaryButtonText: 'Отмена',
    },
  },
  GroceryHeader: {
    title: 'Список покупок',
    Edit: {
      title: 'Изменить',
    },
    Done: {
      title: 'Готово',
    },
    InfoMenu: {
      MarkAllAsCompleted: {
        title: 'Отметить всё как купленное',
      },
      CopyToClipboard: {
        title: 'Скопировать в буфер обмена',
      },
      Delete: {
        title: 'Удалить список',
      },
      Leave: {
        title: 'Покинуть список',
      },
    },
    ClearAll: {
      title: 'Очистить всё',
    },
  },
  AddRecipeToGroceryList: {
    SearchPlaceholder: {
      title: 'Поиск по вашим рецептам...',
    },
    emptyState: {
      title: 'Нет рецептов, которые можно добавить в список покупок.',
    },
    AddButton: 'Добавить',
    NotAdded: 'Ещё не в списке и по-прежнему выбраны:',
  },
  GroceryRecipeList: {
    AddRecipe: {
      addToList: 'Добавить рецепт',
    },
    title: 'Рецепты',
  },
  GroceryListScreen: {
    Loading: {
      title: 'Обработка новых ингредиентов...',
    },
    DialogueModal: {
      titleAdmin: 'Удалить список покупок?',
      titleCollaborator: 'Покинуть список покупок?',
      bodyAdmin: 'Вы действительно хотите удалить «{{name}}»?',
      bodyCollaborator: 'Вы действительно хотите покинуть «{{name}}»?',
      titleItems: 'Удалить все товары?',
      titleRecipeItems: 'Удалить товары из рецепта «{{name}}»?',
      bodyItems: 'Они будут удалены у всех участников списка.',
      primaryButtonAdmin: 'Да, удалить',
      primaryButtonCollaborator: 'Да, покинуть',
      secondaryButton: 'Отмена',
    },
    GroceryAddItemCard: {
      title: 'Добавить следующий товар',
      subtitle: 'Добавить следующий ингредиент',
    },
    RenameList: {
      title: 'Переименовать список',
      listName: 'Название списка',
    },
    ShareCard: {
      title: 'Поделиться списком с друзьями',
      subtitle: 'Добавьте кого-нибудь, чтобы обновлять список вместе.',
      shareCtaTitle: 'Поделиться списком',
    },
    ShareModal: {
      title: 'Пусть весь дом будет в курсе.',
      subtitle: 'Список покупок обновляется сразу у всех, и каждый знает, что нужно купить.',
      buttonText: 'Пригласить за покупками',
    },
    GroceryCompleteCard: {
      title: 'Купленные товары',
      clear: 'Очистить',
    },
    GroceryListSort: {
      title: 'Сортировать',
      options: {
        ByAisle: 'По отделам',
        ByRecipe: 'По рецептам',
      },
    },
    SwitchList: {
      title: 'Сменить список',
      buttonText: 'Создать новый список',
    },
    CreateNewList: {
      title: 'Создать новый список',
      listName: 'Название списка',
    },
    ShareList: {
      title2: 'Совместный доступ',
      CopyLink: 'Скопировать ссылку',
      SendInvitationViaSms: 'Отправить приглашение по СМС',
      Rename: 'Переименовать',
      ManageAccess: 'Управлять доступом',
      InviteFriend: 'Пригласить друга',
      shareMessage: 'Присоединяйтесь к моему списку «{{listName}}» на Tavo! {{link}}',
    },
    SelectList: {
      title: 'Выберите, в какой список импортировать',
    },
    InviteToList: {
      Invite: 'Пригласить',
      EmptyFriends:
        'Чтобы вместе вести список покупок, нужно быть друзьями. Подпишитесь друг на друга, и вы станете друзьями',
      AllFriendsAdded: 'Все ваши друзья уже участвуют в этом списке.',
      ErrorTitle: 'Не удалось пригласить друга',
      ErrorBody: 'Пожалуйста, попробуйте позже.',
    },
    youHaveBeenInvitedTo: {
      title: 'Вас пригласили в список',
      buttonText: 'Принять',
      invitedBy: 'Вас приглашает {{inviterName}}',
      autoFriendNote: 'Приняв приглашение, вы также станете друзьями',
    },
    invitationError: {
      title: 'Ошибка приглашения',
      notFound: 'Это приглашение недействительно или больше недоступно.',
      expired: 'Срок действия этого приглашения истек.',
      alreadyProcessed: 'Это приглашение уже использовано.',
      selfInvite: 'Нельзя принять собственное приглашение.',
      resourceMissing: 'Этого списка покупок больше нет.',
      generic: 'Не удалось загрузить данные приглашения.',
    },
    dismiss: 'Закрыть',
    manageListAccess: {
      title: 'Управлять доступом к списку',
      people_one: '{{count}} человек',
      people_few: '{{count}} человека',
      people_many: '{{count}} человек',
      people_other: '{{count}} человека',
      removeCollaborator: {
        title: 'Удалить участника?',
        body: ' потеряет доступ к этому списку',
        primaryButtonText: 'Удалить',
        secondaryButtonText: 'Отмена',
      },
    },
    shareList: {
      emptyList: 'Список пуст',
      linkCopied: 'Ссылка скопирована!',
      smsError: 'Не удалось отправить СМС',
      contentCopied: 'Список скопирован в буфер обмена',
      allItemsCompleted: 'Все товары отмечены как купленные',
      completeError: 'Не удалось отметить товары. Пожалуйста, попробуйте еще раз.',
      copyError: 'Не удалось скопировать ссылку',
      generateLinkError: 'Не удалось создать ссылку-приглашение',
    },
    processingInvitation: 'Обработка приглашения',
    pleaseWait: 'Подождите, мы проверяем ваше приглашение...',
    invitationAccepted: 'Приглашение принято!',
    alreadyCollaborator: 'Вы уже участник!',
    openGroceryList: 'Открыть список покупок',
    ingredientToast: {
      processing: 'обрабатывается',
      added: 'добавлено',
      processingIngredients: 'Обработка ингредиентов',
      addedIngredients: 'Ингредиенты добавлены',
    },
    DiscardInputModal: {
      Title: 'Прекратить добавление товаров?',
      Body: 'Введенный текст будет потерян.',
      PrimaryButtonText: 'Да, прекратить',
      SecondaryButtonText: 'Продолжить ввод',
    },
    Aisles: {
      Produce: 'Овощи и фрукты',
      Meat: 'Мясо',
      Seafood: 'Рыба и морепродукты',
      Dairy: 'Молочные продукты',
      Bakery: 'Хлеб и выпечка',
      PastaRiceAndGrains: 'Макароны, рис и крупы',
      Baking: 'Для выпечки',
      CannedGoods: 'Консервы',
      OilsAndCondiments: 'Масла и соусы',
      Spices: 'Специи',
      NutsAndSeeds: 'Орехи и семена',
      Chilled: 'Охлаждённые продукты',
      Frozen: 'Заморозка',
      Snacks: 'Снеки',
      Drinks: 'Напитки',
      Household: 'Для дома',
      PersonalCare: 'Гигиена',
      Baby: 'Для малышей',
      Pets: 'Для животных',
      Other: 'Другое',
      Others: 'Без рецепта',
    },
  },
  DeliverGroceries: {
    title: 'Заказать доставку продуктов',
    footer: 'Показаны только магазины, доступные вам сейчас.',
    notAvailable: 'Доставка продуктов пока недоступна в вашем регионе.',
    loading: 'Загрузка доступных магазинов...',
    error: 'Не удалось загрузить магазины. Пожалуйста, попробуйте еще раз.',
  },
  MealPlanScreen: {
    SwitchPlan: {
      title: 'Сменить план',
      buttonText: 'Создать новый план',
    },
    CreateNewPlan: {
      title: 'Создать новый план',
      planName: 'Название плана',
    },
    SelectPlan: {
      title: 'Выберите, в какой план импортировать',
    },
    InviteToList: {
      EmptyFriends:
        'Чтобы вместе вести план питания, нужно быть друзьями. Подпишитесь друг на друга, и вы станете друзьями',
      AllFriendsAdded: 'Все ваши друзья уже участвуют в этом плане.',
    },
  },
  Actions: {
    Title: 'Добавить рецепт с помощью',
    PromoCard: {
      Title: 'Импортируйте рецепты из социальных сетей',
    },
    Image: {
      title: 'Фото',
    },
    Create: 'Создать',
    Save: 'Сохранить',
    Clear: 'Очистить',
    characters: 'символов',
    Manual: {
      title: 'Вручную',
    },
    Links: {
      title: 'Ссылки (URL)',
      bottomSheet: {
        title: 'Импортировать рецепт',
        subtitle: 'Вставьте URL рецепта',
        importButton: 'Импортировать',
        pasteButton: 'Вставить ссылку',
      },
      loadingState: {
        Collectingingredients: 'Собираем ингредиенты',
        Identifyingdirections: 'Определяем шаги',
        Importing: 'Импортируем',
        Justasec: 'Секундочку...',
        Finalizing: 'Завершаем',
      },
    },
    Browser: {
      title: 'Браузер',
    },
    Scan: {
      title: 'Скан',
    },
    Text: {
      title: 'Текст',
    },
    Folder: {
      title: 'Папка',
      createFolder: {
        title: 'Создать папку',
        name: 'Название',
        create: 'Создать',
        clear: 'Очистить',
      },
    },
  },
  SaveYourProgress: {
    Title: 'Сохраните свой прогресс',
    SettingUpAccount: 'Настраиваем ваш аккаунт...',
  },
  AppOnboarding: {
    ButtonSignUp: 'Начать',
    Login: 'Войти',
    Title: 'Все ваши рецепты в одном месте',
    TitleVariantB: 'Сохраняйте любой рецепт. Где бы вы его ни нашли. В два касания.',
    Pages: {
      LanguageSelect: {
        Title: 'Выберите свой язык',
      },
      GoBackToAuth: {
        Title: 'Начать всё сначала?',
        Body: 'Ваш прогресс не сохранится. Чтобы продолжить, нужно будет снова войти или зарегистрироваться.',
        ButtonGoBack: 'Да, я хочу начать сначала',
        ButtonContinue: 'Продолжим',
      },
      Testimonial: {
        Title: 'Создано, чтобы помогать',
        TitleHighlight: 'домашним поварам по всему миру',
        Subtitle: 'всё упорядочить, экономить время и деньги на готовке',
        TestimonialOne: {
          Title: 'Все сохраненные публикации в одном месте',
          Review:
            'Сотни сохраненных публикаций, которые уже не найти? Отправьте их в Tavo, и там наконец будет порядок.',
          UserName: 'Для тех, кто сохраняет видео',
        },
        TestimonialTwo: {
          Title: 'Больше никаких скриншотов рецептов',
          Review:
            'Телефон, полный скриншотов, — это не кулинарная книга. Отсканируйте их один раз и готовьте с Tavo',
          UserName: 'Для тех, кто делает скриншоты',
        },
      },
      TimeCookPerWeek: {
        ButtonNext: 'Продолжить',
      },
      WhereDoYouSaveRecipes: {
        Title: 'Где вы сейчас берете рецепты?',
        Subtitle: 'Выберите один вариант',
        ButtonNext: 'Продолжить',
        Options: {
          Instagram: 'Instagram',
          Tiktok: 'TikTok',
          Google: 'Google',
          Other: 'Другое',
        },
      },
      ImportRecipesGuideIntro: {
        Title: 'Отлично!',
        Subtitle:
          'Tavo импортирует рецепты с большинства сайтов, таких как {{option}}, и не только!',
        ButtonNext: 'Покажите, как',
      },
      HowOldAreYou: {
        Title: 'Сколько вам лет?',
        Subtitle: 'Это помогает нам понять, кто пользуется Tavo',
        ButtonNext: 'Продолжить',
        ErrorSave: 'Что-то пошло не так. Пожалуйста, попробуйте еще раз.',
        Options: {
          TwentyFourOrLess: '24 и младше',
          TwentyFiveToThirtyFour: '25-34',
          ThirtyFiveToFortyFour: '35-44',
          FortyFiveToFiftyFour: '45-54',
          FiftyFiveOrMore: '55+',
        },
      },
      WhatIsYourGoal: {
        Title: 'Какие у вас цели?',
        Subtitle: 'Это поможет нам лучше настроить Tavo для вас.',
        ButtonNext: 'Продолжить',
        ButtonSelectAll: 'Выбрать всё',
        Options: {
          TrackRecipes: 'Хранить рецепты в одном месте',
          DiscoverRecipes: 'Открывать новые рецепты',
          CreateSharedGroceryLists: 'Создавать общие списки покупок ',
          CreateSharedMealPlans: 'Создавать общие планы питания',
          SaveTimeAndMoney: 'Экономить время и деньги',
        },
      },
      ThankYouForTrustingUs: {
        ButtonNext: 'Продолжить',
      },
      ImportRecipesFromAnywhere: {
        Title: 'Импортируйте рецепты из {{option}}',
        Subtitle: 'Пример: {{option}}',
        ButtonTryNow: 'Попробуйте прямо сейчас!',
      },
      HowToImportRecipes: {
        Title: 'Пример: {{option}}',
        ButtonNext: 'Далее!',
        TapHint: 'Нажмите кнопку',
        Instagram: {
          Step1: 'Нажмите кнопку «Поделиться»',
          Step2: 'Нажмите «Поделиться в...»',
          Step3: 'Нажмите кнопку «Tavo»',
          Step4: 'Сохранено в вашем Tavo!',
          Step5: 'Рецепт импортирован!',
        },
        Tiktok: {
          Step1: 'Найдите рецепт, который хотите сохранить',
          Step2: 'Нажмите кнопку «Еще»',
          Step3: 'Нажмите кнопку «Tavo»',
          Step4: 'Сохранено в вашем Tavo!',
          Step5: 'Рецепт импортирован!',
        },
        Google: {
          Step1: 'Вот и всё,',
          Step2: 'Сохранено в вашем Tavo!',
        },
      },
      WhoDoYouShareRecipesWith: {
        Title: 'С кем вы делитесь рецептами?',
        ButtonNext: 'Продолжить',
        Options: {
          PartnerOrSpouse: 'Партнер / супруг(а)',
          Friends: 'Друзья',
          MyKids: 'Мои дети',
          Siblings: 'Братья и сестры',
          Other: 'Другие люди',
        },
      },
      RecipesAreMeantToBeShared: {
        Title: 'Рецептами нужно делиться',
        Subtitle: 'С близкими еда еще вкуснее. Начните делиться рецептами в Tavo прямо сейчас',
        SubtitleVariantB:
          'Ваша коллекция рецептов многое говорит о вас. Поделитесь ею с друзьями, которые готовят.',
        ButtonShowMeHow: 'Покажите, как',
      },
      HowToShareFolders: {
        Title: 'Ведите папки вместе с друзьями',
        ButtonNext: 'Далее',
      },
      HowToCreateGroceryLists: {
        Title: 'Создавайте списки покупок всей семьей',
        ButtonNext: 'Далее',
      },
      HowToSeeFriendsRecipes: {
        Title: 'Смотрите рецепты своих друзей',
        ButtonNext: 'Здорово!',
      },
      YouAreInGoodCompany: {
        Title: 'Вы в хорошей компании',
        Subtitle: 'Tavo создан, чтобы помогать вам экономить время и деньги на кухне',
        ButtonNext: 'Поехали',
      },
      TasteProfileTeaser: {
        Title: 'Чем больше вы сохраняете, тем лучше Tavo вас знает.',
        UserName: 'Профиль Алекса',
        Tavo: 'в Tavo',
        TasteUmami: 'Умами',
        TasteSweet: 'Сладость',
        TasteAromatics: 'Ароматы',
        TasteSpice: 'Острота',
        TasteAcidity: 'Кислинка',
        TasteRichness: 'Сытность',
        ButtonNext: 'Отлично',
      },
      MoneySavingwithTavo: {
        Title: 'Экономьте на каждом рецепте',
        Subtitle: 'Tavo подскажет вам разумные замены.',
        ButtonNext: 'Отлично',
      },
      RateUs: {
        Title: 'Поставьте нам оценку',
        Subtitle: 'Tavo создан для таких людей, как вы',
        UsersCount: 'Сообщество Tavo',
        RatingOneReview:
          'Отсканируйте, вставьте или отправьте рецепт — и он будет под рукой, когда вы захотите готовить.',
        RatingOneUserName: 'Для тех, кто делает скриншоты',
        RatingTwoReview:
          'Рецепты из Instagram и TikTok раньше терялись. В Tavo их снова легко найти.',
        RatingTwoUserName: 'Для тех, кто сохраняет видео',
      },
      NotificationsPermission: {
        Title: 'Ничего не пропустите',
        Subtitle1: 'Разрешите уведомления, чтобы следить за тем, что готовят ваши друзья.',
        CardTimestamp: '10 мин назад',
        CardTitle: 'Вкусная тарелка! 🍽️',
        CardSubtitle: 'Ваша тарелка выглядит потрясающе! Она только что понравилась Алексу.',
        Subtitle2: 'На следующем шаге выберите «Разрешить», чтобы получать уведомления от Tavo.',
        ButtonNext: 'Выбрать разрешения',
        TitleVariantB: 'Ничего не пропустите',
        Subtitle1VariantB: 'Разрешите уведомления, чтобы следить за тем, что готовят ваши друзья.',
        Subtitle2VariantB:
          'На следующем шаге выберите «Разрешить», чтобы получать уведомления от Tavo.',
        ButtonNextVariantB: 'Выбрать разрешения',
      },
      CreateUsername: {
        Title: 'Создайте свое имя пользователя',
        Subtitle:
          'По имени пользователя можно добавлять друзей, чтобы создавать общие папки и списки покупок.',
        ButtonNext: 'Продолжить',
        UsernameAlreadyTaken: 'Это имя пользователя недоступно.',
        ErrorUnknown: 'Произошла ошибка, пожалуйста, попробуйте еще раз.',
        NameInputField: {
          Title: 'Ваше имя пользователя',
          Placeholder: 'Ваше имя пользователя',
        },
        FormRules: {
          Name: {
            Required: 'Введите свое имя пользователя',
            MinLength: 'Имя пользователя должно быть длиннее 5 символов',
            MaxLength: 'Имя пользователя должно быть не длиннее 20 символов',
            InvalidUsernameFormat:
              'Имя пользователя должно содержать хотя бы одну букву и может состоять только из букв, цифр, - и _',
          },
          PrivacyPolicy: {
            Required: 'Прочитайте Политику конфиденциальности',
          },
          TermsOfUse: {
            Required: 'Прочитайте Условия использования',
          },
        },
        NameLengthCounter: 'символов',
      },
      ReferralCode: {
        Title: 'Введите реферальный код (необязательно)',
        Subtitle: 'Этот шаг можно пропустить',
        ButtonNext: 'Продолжить',
        ButtonSkip: 'Пропустить',
        InputField: {
          Placeholder: 'Код друга',
          ButtonSubmit: 'Отправить',
        },
        Success: 'Реферальный код применен!',
        ReferredBy: 'Приглашение от {{username}}',
        CodeApplied: 'Ваш реферальный код применен',
        Error: {
          InvalidFormat: 'Неверный формат кода',
          CodeNotFound: 'Код не найден',
          InvalidCode: 'Недействительный реферальный код',
          AlreadyUsed: 'Вы уже использовали код',
          SelfReferral: 'Нельзя использовать собственный код',
          Unknown: 'Произошла ошибка',
        },
      },
    },
  },
  WelcomeBack: {
    title: 'С возвращением!',
    subtitle: 'Войти снова как',
    continueButton: 'Продолжить',
    continueWithGoogle: 'Продолжить с Google',
    emailOneTimeCode: 'Получить 6-значный код по почте',
    differentAccount: 'Использовать другой аккаунт',
  },
  WelcomeToTavo: {
    Title: 'Добро пожаловать в Tavo',
    AddShortcut: 'Добавить ярлык Tavo',
    ShareToTavo: 'Как отправлять рецепты в Tavo',
    ImportRecipesFrom: 'Импортировать рецепты из:',
    Instagram: 'Instagram',
    TikTok: 'TikTok',
    Facebook: 'Facebook',
    Browser: 'Браузер',
  },
  FTUWelcomeBanner: {
    Title: 'Сохраните свой следующий рецепт!',
    ActiveTitle: 'Так держать!',
    Item_1_Title: 'Сохранить рецепт',
    Item_1_ActiveTitle: 'Сохранить 5 рецептов',
    Item_1_ActiveSubtitle: 'Откройте свой вкусовой профиль',
    Item_2_Title: 'Подписаться на друга',
    Item_2_Subtitle: 'Узнайте, что он готовит',
  },
  YourKitchen: {
    Sort: {
      Recent: 'Недавние',
    },
    FolderList: {
      CreateFolder: {
        title: 'Создать новую папку',
      },
      CreateNextFolder: {
        title: 'Создать следующую папку',
      },
      subtitle: 'Держите всё в порядке',
    },
    RecipeList: {
      CreateRecipe: {
        title: 'Создать новый рецепт',
      },
    },
  },
  FolderPresenter: {
    AccessLost: 'У вас больше нет доступа',
    FriendAccess: {
      title: 'Эта папка закрыта',
      subtitle: 'Попросите друга добавить вас в участники этой папки, чтобы увидеть её содержимое.',
    },
    CollaboratorsCount: {
      oneOther: '+ еще 1',
      manyOthers: '+ еще {{count}}',
    },
    Recipes: {
      title_one: '{{count}} рецепт',
      title_few: '{{count}} рецепта',
      title_many: '{{count}} рецептов',
      title_other: '{{count}} рецепта',
      NoRecipes: 'В этой папке нет рецептов',
    },
    ActionButtons: {
      AddRecipes: 'Добавить',
      Share: 'Поделиться',
    },
    ShareCard: {
      title: 'Поделиться папкой с друзьями',
      subtitle: 'Добавьте кого-нибудь, чтобы обновлять папку вместе.',
      shareCtaTitle: 'Поделиться папкой',
    },
    ShareModal: {
      title: 'Решайте вместе, что на ужин.',
      subtitle:
        'Поделитесь этой папкой, и рецепты сразу появятся у вашего партнера или соседа по квартире.',
      buttonText: 'Отправить ссылку по СМС',
    },
    FolderInfo: {
      Edit: 'Изменить',
      Add: 'Добавить в эту папку',
      Delete: 'Удалить папку',
      ManageCollaborators: 'Управлять участниками',
      Viewer: 'Читатель',
      Admin: 'Админ',
      Editor: 'Редактор',
      LeaveThisFolder: 'Покинуть эту папку',
      Remove: 'Убрать из папки',
    },
    DeleteFolder: {
      title: 'Удалить эту папку?',
      primaryButtonText: 'Да, я хочу удалить',
      secondaryButtonText: 'Отмена',
    },
    InviteToList: {
      EmptyFriends:
        'Чтобы вместе вести папку, нужно быть друзьями. Подпишитесь друг на друга, и вы станете друзьями.',
      AllFriendsAdded: 'Все ваши друзья уже участвуют в этой папке.',
    },
    AddRecipesToFolderItems: {
      title: 'Сохраните свой первый рецепт, чтобы добавить его в эту папку',
      noMoreRecipesToAdd: 'Все ваши рецепты добавлены, сохраните следующий',
      primaryText: 'Сохраните свой первый рецепт!',
      secondaryText: 'Сохраните свой следующий рецепт!',
      SearchPlaceholder: 'Поиск рецептов...',
      YourRecipes: 'Ваши рецепты',
      RecentSearches: 'Недавние запросы',
    },
    AddRecipeToFolder: {
      title: 'Добавить рецепт в папку',
      SearchPlaceholder: 'Поиск по вашим рецептам...',
      LookingForMatches: 'Ищем совпадения...',
      NoResultsFound: 'Ничего не найдено',
      AddFailed: 'Не удалось добавить',
    },
    ShareLink: {
      message: 'Присоединяйтесь к моей папке «{{folderName}}» на Tavo!',
    },
    ShareInvite: {
      title: 'Вас пригласили в папку',
      alreadyCollaborator: 'Вы уже участник!',
      invitedBy: 'Вас приглашает {{inviterName}}',
      autoFriendNote: 'Приняв приглашение, вы также станете друзьями',
      acceptButton: 'Принять и присоединиться',
      openFolder: 'Открыть папку',
      errorTitle: 'Ошибка приглашения',
      dismiss: 'Закрыть',
      processing: 'Обработка приглашения...',
      pleaseWait: 'Подождите, мы обрабатываем ваше приглашение',
      success: 'Теперь у вас есть доступ к этой папке!',
      error: 'Не удалось принять приглашение в папку',
      notFoundError: 'Это приглашение недействительно или больше недоступно.',
      expiredError: 'Срок действия этого приглашения истек.',
      alreadyProcessedError: 'Это приглашение уже использовано.',
      selfInviteError: 'Нельзя принять собственное приглашение.',
      resourceMissingError: 'Этой папки больше нет.',
      timeoutError:
        'Приглашение обрабатывается слишком долго. Проверьте соединение и попробуйте еще раз.',
    },
  },
  EditFolder: {
    leftText: 'Отмена',
    text: 'Изменить папку',
    Save: 'Сохранить',
    FolderName: 'Название папки',
    FolderDescription: 'Добавьте описание папки',
    RemoveRecipe: 'Убрать: {{name}}',
  },
  HomeSearch: {
    SearchFilters: {
      Folders: 'Папки',
      Recipes: 'Рецепты',
    },
    SearchResults: {
      Unavailable: 'Поиск недоступен',
    },
    ClearSearch: 'Очистить поиск',
    EmptyView: {
      RecipesSearch: 'Нет рецептов, соответствующих запросу.',
      FoldersSearch: 'Нет папок, соответствующих запросу.',
      Folders:
        'У вас пока нет папок. Нажмите кнопку с плюсом на главной странице, чтобы добавить их.',
      Recipes:
        'У вас пока нет рецептов. Нажмите кнопку с плюсом на главной странице, чтобы добавить их.',
    },
  },
  BrowserViewer: {
    notRecipe: 'Откройте рецепт для импорта',
    recipe: 'Сохранить этот рецепт в Tavo',
    validating: 'Ищем рецепт...',
  },
  ImportNote: {
    title: 'Импортировать рецепт из текста',
    placeholder: 'Вставьте или введите рецепт, который хотите импортировать',
    import: 'Импортировать',
    paste: 'Вставить',
    done: 'Готово',
    dialogueModal: {
      title: 'Вернуться?',
      body: 'Выйти без импорта',
      primaryButtonText: 'Да, вернуться',
      secondaryButtonText: 'Отмена',
    },
    maxCharacters: 'Максимальное количество символов: {{count}}',
    validation: {
      emptyText: {
        title: 'Введите рецепт',
        message: 'Перед импортом нужно ввести текст.',
        buttonText: 'ХОРОШО',
      },
      textTooLong: {
        title: 'Рецепт слишком длинный',
        message:
          'Максимальная длина рецепта в символах: {{maxCharacters}}. Сейчас: {{currentLength}}',
        buttonText: 'ХОРОШО',
      },
    },
  },
  RecipeProcessing: {
    processing: 'Обработка...',
    queued: 'Далее в очереди...',
    deleteConfirmTitle: 'Удалить рецепт?',
    deleteConfirmBody: 'Обработка этого рецепта зависла. Удаление нельзя отменить.',
    deleteConfirmPrimary: 'Удалить',
    deleteConfirmSecondary: 'Отмена',
    deleteErrorTitle: 'Не удалось удалить',
    deleteErrorBody:
      'При удалении этого рецепта что-то пошло не так. Пожалуйста, попробуйте еще раз.',
    deleteErrorPrimary: 'ХОРОШО',
    cancelConfirmTitle: 'Отменить импорт?',
    cancelConfirmBody: 'Рецепт будет убран из очереди импорта.',
    cancelConfirmPrimary: 'Отменить импорт',
    cancelConfirmSecondary: 'Оставить',
  },
  AskKiroCardContainer: {
    title: 'Помощник по рецептам',
    ScaleAndConvert: {
      title: 'Пересчитать порции и единицы',
    },
    AddToGroceryList: {
      title: 'Добавить в список покупок',
    },
  },
  GlobalLoadingFull: {
    title: 'Выполняется вход',
  },
  GlobalErrorModalText: {
    GeneralError: {
      title: 'Произошла ошибка',
      primaryButtonText: 'ХОРОШО',
      body: 'Пожалуйста, попробуйте позже.',
    },
    FolderNotFound: {
      title: 'Папка не найдена',
      body: 'Папки, которую вы ищете, не существует.',
    },
    FolderDeleted: {
      title: 'Папка удалена',
      body: 'Эту папку удалил её владелец.',
    },
    FolderLoadTimeout: {
      title: 'Не удалось загрузить папку',
      body: 'Папка загружается слишком долго. Проверьте соединение и попробуйте еще раз.',
    },
    BrowserError: {
      title: 'Ошибка браузера',
      bodyWithDescription: 'В браузере произошла техническая ошибка: {{error}}',
      loadFailed: 'Не удалось загрузить страницу',
      serverError: 'Ошибка сервера ({{status}})',
    },
    BrowserContentBlocked: {
      title: 'Контент заблокирован',
      body: 'Этот сайт или запрос заблокирован, так как может содержать недопустимый контент.',
      bodyInappropriateTerms:
        'Ваш запрос или URL содержит слова, которые запрещены в режиме безопасного просмотра.',
      bodyAppStoreViolation:
        'Этот сайт заблокирован, так как может содержать контент, нарушающий правила App Store.',
    },
    BrowserInvalidUrl: {
      title: 'Неверный URL',
      body: 'Введите правильный адрес веб-сайта.',
    },
    BrowserPageLoadError: {
      refused:
        'Этот сайт открывается только в отдельной вкладке браузера. Его рецепты всё равно можно импортировать по ссылкам.',
      title: 'Ошибка браузера',
      body: 'Не удалось загрузить страницу. Пожалуйста, попробуйте еще раз.',
    },
  },
  ErrorMessages: {
    RecipeImport: {
      title: 'Не удалось импортировать рецепт',
      failedToProcess: 'Не удалось обработать рецепт',
      unusablePhotos:
        'За один раз можно импортировать не более {{most}} фотографий в формате JPG, PNG, HEIC или WebP размером до {{megabytes}} МБ.',
      networkError:
        'Ошибка сети или соединения. Проверьте подключение к интернету и попробуйте еще раз.',
      MultipleImages: {
        title: 'Найдено несколько фотографий',
        message: 'Эти фотографии из разных рецептов или это страницы одного и того же рецепта?',
        differentRecipes: 'Разные рецепты',
        sameRecipe: 'Один рецепт',
      },
    },
    Buttons: {
      tryAgain: 'Попробовать еще раз',
      cancel: 'Отмена',
      ok: 'ХОРОШО',
    },
    General: {
      title: 'Нам очень жаль :(',
      body: 'Что-то пошло не так. Не волнуйтесь, наша команда уже разбирается!',
    },
  },
  CreateRecipe: {
    title: 'Создать рецепт',
    header: {
      Next: 'Далее',
    },
    RecipeNameCard: {
      TitleExpanded: 'Название рецепта?',
      TitleCollapsed: 'Название',
      About: 'О рецепте',
    },
    SaveToFolder: {
      title: 'Сохранить в папку',
      save: 'Сохранить',
      newFolder: 'Новая папка',
    },
  },
  UseRecipeFieldInfo: {
    EditRecipeName: {
      NamePlaceholder: 'Введите название рецепта',
      AboutPlaceholder: 'Напишите описание',
      Rules: {
        Required: 'Укажите название',
      },
    },
  },
  RecipeMediaCard: {
    title: 'Фотографии',
  },
  RecipeNotesCard: {
    title: 'Заметки',
    placeholder: '+ Добавить заметку',
  },
  RecipeDirectionsCard: {
    title: 'Приготовление',
    addStep: '+ Добавьте сюда следующий шаг',
    step: 'Шаг',
    sectionPlaceholder: 'Приготовление (раздел)',
    directionPlaceholder: '+ Добавить шаг...',
    sectionDialogueModal: {
      title: 'Удалить раздел?',
      body: 'Все шаги в этом разделе тоже будут удалены.',
      primaryButtonText: 'Да, удалить раздел',
      secondaryButtonText: 'Отмена',
    },
    directionDialogueModal: {
      title: 'Удалить этот шаг?',
      primaryButtonText: 'Да, удалить шаг',
      body: 'Этот шаг будет удален.',
    },
  },
  RecipeIngredientsCard: {
    title: 'Ингредиенты',
    sectionPlaceholder: 'Ингредиенты (раздел)',
    ingredientPlaceholder: '+ Добавить ингредиент...',
    ingredientCount_one: '{{count}} ингредиент',
    ingredientCount_other: '{{count}} ингредиента',
    ingredientCount_few: '{{count}} ингредиента',
    ingredientCount_many: '{{count}} ингредиентов',
    rules: {
      Required: 'Нужен хотя бы один ингредиент',
    },
    dialogueModal: {
      title: 'Удалить раздел?',
      body: 'Все ингредиенты в этом разделе тоже будут удалены.',
      primaryButtonText: 'Да, удалить раздел',
      secondaryButtonText: 'Отмена',
    },
  },
  Editor: {
    Edit: 'Изменить: {{name}}',
    Delete: 'Удалить: {{name}}',
    Photo: 'Фото {{number}}',
    PhotoOf: 'Фото {{number}}, {{name}}',
    Play: 'Воспроизвести видео',
    Fewer: 'Меньше',
    More: 'Больше',
    SaveFailed: 'Не удалось сохранить рецепт. Пожалуйста, попробуйте еще раз.',
    PhotosFailed:
      'Не удалось загрузить одну или несколько фотографий. Проверьте подключение и попробуйте еще раз.',
  },
  RecipeDetailsCard: {
    title: 'Детали',
    Servings: 'Порции',
    Prep: 'Подготовка',
    Cook: 'Готовка',
  },
  EditNote: {
    footer: {
      DialogueModal: {
        title: 'Удалить заметку?',
        primaryButtonText: 'Да, удалить',
        secondaryButtonText: 'Отмена',
      },
    },
  },
  RecipeDescriptionInputPresenter: {
    DialogueModal: {
      title: 'Вернуться?',
      body: 'Выйти без сохранения описания',
      primaryButtonText: 'Да, вернуться',
      secondaryButtonText: 'Отмена',
    },
  },
  ScanScreen: {
    Header: 'Импортировать с фото',
    title1: 'Начните с фотографии',
    subtitle1: 'Сделайте до 3 снимков, и Tavo импортирует с них рецепт',
    title2: 'Идеальный снимок',
    subtitle2: 'Используйте фотографии, на которых видны ингредиенты и шаги приготовления.',
    takePhotos: 'Сделать фото (до 3)',
    PermissionRequired: 'Нужно разрешение',
    PleaseAllowAccess: 'Разрешите доступ к медиатеке, чтобы выбрать фотографии.',
    OpenSettings: 'Открыть Настройки',
    Cancel: 'Отмена',
  },
  ScanImageUpload: {
    Header: 'Загрузить фото',
    title1: 'Выберите фотографии из медиатеки',
    subtitle1: 'Выберите до 3 снимков, и Tavo импортирует с них рецепт',
    title2: 'Идеальный снимок',
    subtitle2: 'Используйте фотографии, на которых видны ингредиенты и шаги приготовления.',
    title3: 'Ярко и четко',
    subtitle3: 'Снимайте при хорошем, ровном освещении, чтобы были видны все детали.',
    subtitle4: 'Больше не показывать это сообщение',
    selectFromGallery: 'Выбрать из галереи (до 3)',
  },
  ScanPending: {
    textroations: {
      ScanningRecipe: 'Сканируем рецепт',
      FindingAttributes: 'Ищем сведения',
      FormattingRecipe: 'Оформляем рецепт',
      GeneratingDirections: 'Составляем шаги',
      FindingNotes: 'Ищем заметки',
      Gatheringnecessaryequipment: 'Собираем нужную посуду и технику',
      Finalizing: 'Завершаем',
    },
  },
  RecipeInfo: {
    Share: 'Поделиться',
    Recipe: 'Рецепт •',
    DeleteRecipe: 'Удалить рецепт',
    RemoveRecipeFromFolder: 'Убрать рецепт из этой папки',
    DialogueModal: {
      title: 'Убрать рецепт из папки',
      remove: 'убрать',
      delete: 'удалить',
      body1: ' — этот рецепт также будет ',
      body2: ' у всех, с кем вы поделились этой папкой.',
      primaryButtonText: 'Да, я хочу',
      secondaryButtonText: 'Отмена',
      removed: 'убран',
      deleted: 'удален',
      titleRemove: 'Убрать рецепт из папки «{{name}}»?',
      titleDelete: 'Удалить «{{name}}»?',
    },
  },
  RecipeActionsMenu: {
    Deleting: 'Удаляем рецепт...',
    AddToFolder: 'Добавить в папку',
    Edit: 'Изменить',
    Share: 'Поделиться',
    DeleteRecipe: 'Удалить рецепт',
    DialogueModal: {
      title: 'Удалить «{{recipeName}}»?',
      body1: 'Рецепт «{{recipeName}}» будет удален навсегда. Это действие нельзя отменить.',
      primaryButtonText: 'Да, я хочу удалить',
      secondaryButtonText: 'Отмена',
    },
  },
  FolderActionsMenu: {
    Title: 'Действия с папкой',
    ViewersCannotInvite: 'Читатели не могут приглашать',
    Deleting: 'Удаляем папку...',
    Share: 'Поделиться',
    Edit: 'Изменить',
    DeleteFolder: 'Удалить папку',
    DeleteFolderModal: {
      title: 'Удалить эту папку?',
      body: '— эта папка будет удалена навсегда. Это действие нельзя отменить.',
      primaryButtonText: 'Да, удалить',
      secondaryButtonText: 'Отмена',
    },
  },
  CreatorActionsMenu: {
    Title: 'Действия с создателем',
    ViewProfile: 'Посмотреть профиль',
    Share: 'Поделиться',
  },
  FolderListItem: {
    Recipes_one: 'в папке',
    Recipes_other: 'в папке',
    NoRecipes: 'Нет сохраненных рецептов',
  },
  GeneralErrorModal: {
    title: 'Ошибка',
    body: 'Пожалуйста, попробуйте позже',
    primaryButtonText: 'ХОРОШО',
  },
  AuthScreens: {
    OrSocial: 'или',
    InputFields: {
      Email: 'Электронная почта',
      Password: 'Пароль',
    },
    SignUp: {
      Title: 'Создать аккаунт',
      SocialButtons: {
        Google: 'Продолжить с Google',
        Apple: 'Продолжить с Apple',
      },
      SignUpButton: 'Зарегистрироваться',
      PasswordRequirements:
        'Пароль должен содержать не менее 8 символов. Рекомендуем добавить хотя бы 1 специальный символ.',
      FormRules: {
        Email: {
          Required: 'Укажите электронную почту',
          Error: 'Введите правильный адрес электронной почты.',
        },
        Password: {
          Required: 'Укажите пароль',
          Error: 'Пароль должен содержать не менее 8 символов.',
        },
      },
      SignUpError: {
        Unknown: 'Что-то пошло не так, пожалуйста, попробуйте позже',
        AccountAlreadyExistsError: 'Эта электронная почта уже привязана к аккаунту.',
      },
    },
    Login: {
      Title: 'Войти',
      ForgotPasswordButton: 'Забыли пароль?',
      LogInButton: 'Войти',
      SocialButtons: {
        Google: 'Продолжить с Google',
        Apple: 'Продолжить с Apple',
      },
      FormRules: {
        Email: {
          Required: 'Укажите электронную почту',
          Error: 'Введите правильный адрес электронной почты.',
        },
        Password: {
          Required: 'Укажите пароль',
          Error: 'Укажите пароль',
        },
      },
      LoginError: {
        UserNotFound: 'Неверная почта или пароль',
        Unknown: 'Что-то пошло не так, пожалуйста, попробуйте позже',
      },
    },
    ForgotPassword: {
      FormRules: {
        Email: {
          Required: 'Укажите электронную почту',
          Error: 'Введите правильный адрес электронной почты.',
        },
      },
      Description:
        'Введите адрес электронной почты, с которым вы входите, и мы отправим письмо для сброса пароля.',
      SendLinkButton: 'Отправить ссылку',
      Title: 'Восстановление пароля',
      DialogueModal: {
        Title: 'Проверьте свою почту',
        Body: 'Если аккаунт с этим адресом существует, мы отправили письмо для сброса пароля. Проверьте свою почту.',
        PrimaryButtonText: 'ХОРОШО',
      },
      Error: {
        Unknown: 'Что-то пошло не так, пожалуйста, попробуйте позже',
      },
    },
  },
  GlobalErrorModal: {
    ShareLinkError: {
      title: 'Не удалось поделиться ссылкой',
      body: 'Приносим извинения за неудобства, пожалуйста, попробуйте позже',
      primaryButtonText: 'Хорошо, понятно!',
    },
    RecipeProcessingError: {
      title: 'Не удалось обработать рецепт',
      body: 'Приносим извинения за неудобства. Не волнуйтесь, мы всё сделаем и сообщим вам, когда рецепт будет обработан',
      primaryButtonText: 'Хорошо, понятно!',
    },
    BrowserError: {
      title: 'Не удалось обработать рецепт через браузер',
      body: 'Приносим извинения за неудобства. Не волнуйтесь, мы всё сделаем и сообщим вам, когда рецепт будет обработан',
      primaryButtonText: 'Хорошо, понятно!',
    },
    RecipeScanningError: {
      title: 'Не удалось отсканировать рецепт',
      body: 'Приносим извинения за неудобства. Не волнуйтесь, мы всё сделаем и сообщим вам, когда рецепт будет отсканирован',
      primaryButtonText: 'Хорошо, понятно!',
    },
    GenericError: {
      title: 'Что-то пошло не так',
      body: 'Пожалуйста, попробуйте еще раз.',
    },
  },
  RecipePreviewScreen: {
    MenuOptions: {
      SaveToKitchen: 'Сохранить этот рецепт',
      EditRecipe: 'Изменить рецепт',
      DeleteRecipe: 'Удалить рецепт',
      AddToFolder: 'Добавить в папку',
      ExportAsPDF: 'Экспортировать в PDF',
      ReportAnIssue: 'Сообщить о проблеме',
    },
    Timer: {
      Prep: 'Подготовка',
      Cook: 'Готовка',
      AlreadyRunning: 'Таймер уже запущен',
      Replace: 'Заменить',
    },
    LeaveCooking: {
      title: 'Выйти из рецепта?',
      body: 'Таймер и отметки пропадут.',
    },
    ActionButtons: {
      Servings_one: '{{count}} порция',
      Servings_other: '{{count}} порции',
      Servings_few: '{{count}} порции',
      Servings_many: '{{count}} порций',
      Share: 'Поделиться',
    },
    Translation: {
      Translating: 'Переводим рецепт...',
      ErrorTitle: 'Не удалось перевести',
      ErrorMessage: 'Не удалось перевести рецепт. Пожалуйста, попробуйте еще раз.',
    },
    MultiTabButton: {
      Ingredients: 'Ингредиенты',
      Directions: 'Приготовление',
    },
    NotesCard: {
      title: 'Заметки',
    },
    NutritionFactsCard: {
      title: 'Пищевая ценность • Одна порция',
      calories: 'Калории',
      dailyValue: 'суточной нормы',
      protein: 'Белки',
      carbs: 'Углеводы',
      fat: 'Жиры',
      perServing: 'На порцию',
      dayCal: 'Рацион {{calorieGoal}} kcal в день',
      Macronutrients: {
        title: 'Макронутриенты',
        Carbohydrates: 'Углеводы',
        Protein: 'Белки',
        Fiber: 'Клетчатка',
        'Saturated Fat': 'Насыщенные жиры',
        'Trans Fat': 'Трансжиры',
        Fat: 'Жиры',
        Sugar: 'Сахар',
        Cholesterol: 'Холестерин',
        Sodium: 'Натрий',
      },
      Vitamins_and_Minerals: {
        title: 'Витамины и минералы',
        Minerals: {
          Calcium: 'Кальций',
          Iron: 'Железо',
          Phosphorus: 'Фосфор',
          Potassium: 'Калий',
          Zinc: 'Цинк',
          Copper: 'Медь',
          Manganese: 'Марганец',
          Selenium: 'Селен',
          Magnesium: 'Магний',
        },
        Vitamins: {
          'Vitamin A': 'Витамин А',
          'Vitamin B': 'Витамин В',
          'Vitamin B1': 'Витамин В1',
          'Vitamin B2': 'Витамин В2',
          'Vitamin B3': 'Витамин В3',
          'Vitamin B5': 'Витамин В5',
          'Vitamin B6': 'Витамин В6',
          'Vitamin B12': 'Витамин В12',
          'Vitamin C': 'Витамин С',
          'Vitamin D': 'Витамин D',
          'Vitamin E': 'Витамин Е',
          'Vitamin K': 'Витамин К',
          Folate: 'Фолаты',
        },
      },
      Other_Nutrients: {
        title: 'Другие питательные вещества',
      },
    },
    DialogueModal: {
      title: 'Удалить рецепт?',
      body: 'Его потеряют и все, кто его сохранил.',
      primaryButtonText: 'Да, удалить рецепт',
      secondaryButtonText: 'Отмена',
    },
    PlatesEducation: {
      NewFeatureBadge: 'Новая функция',
      Title: 'Покажите, что получилось у вас',
      Subtitle: 'Добавьте свое фото к рецепту, который вы приготовили',
      CtaUpload: 'Загрузите свою первую тарелку',
    },
    ReduceRecipeCostEducation: {
      Title: 'Снизить стоимость рецепта',
      Subtitle: 'Узнайте более дешевый вариант любого рецепта.',
      CtaTryItNow: 'Попробуйте прямо сейчас!',
    },
    LoadingNutrition: 'Загружаем пищевую ценность...',
    ErrorModals: {
      RecipeNotFound: {
        Title: 'Рецепт не найден',
        Message: 'Мы не смогли найти этот рецепт.',
      },
    },
    ForkedRecipe: {
      Title: 'Изменено вами',
    },
  },
  RecipePreviewScreenAddRecipeToGroceryList: {
    HeaderTitle: 'Добавить рецепт в список покупок',
    Subtitle: 'Добавить в покупки',
    AddButton_one: 'Добавить товары ({{count}})',
    AddButton_other: 'Добавить товары ({{count}})',
    DialogueModal: {
      Title: 'Рецепт уже добавлен',
      Body: 'Рецепт «{{recipeName}}» уже есть в этом списке покупок. Заменить имеющиеся ингредиенты?',
      PrimaryButtonText: 'Заменить',
      SecondaryButtonText: 'Отмена',
    },
  },
  RecipePreview: {
    Ingredients: 'Ингредиенты',
    Directions: 'Приготовление',
    Notes: 'Заметки',
    NoIngredients: 'В этой публикации нет ингредиентов',
    NoIngredientsSubtext: 'Создатель не написал список ингредиентов',
    NoDirections: 'В этой публикации нет шагов приготовления',
    NoDirectionsSubtext: 'Создатель не написал шаги приготовления',
    NoIngredientsYet: 'Ингредиентов пока нет',
    NoDirectionsYet: 'Шагов приготовления пока нет',
    DmcaUnavailable: 'Рецепт недоступен',
    DmcaUnavailableSubtext: 'Создатель удалил его.',
    ReportMissingInfo: 'Сообщить о нехватке данных',
    ImportOutcome: {
      SeeWhyLink: 'Почему так произошло',
      EducationCta: 'Узнать, как делиться правильно',
      Platform: {
        Instagram: 'Instagram',
        TikTok: 'TikTok',
        YouTube: 'YouTube',
        Pinterest: 'Pinterest',
        Facebook: 'Facebook',
        Web: 'веб-сайт',
        Photo: 'фото',
        Text: 'текст',
        Source: 'источник',
      },
      AccessBlocked: {
        GeneralTitle: 'У нас нет доступа к этой публикации ({{platform}})',
        GeneralSubtext:
          'Эта публикация закрыта или требует входа. Tavo может импортировать только открытые материалы, которые позволяет читать {{platform}}.',
        IngredientsTitle: 'Ингредиенты недоступны',
        IngredientsSubtext: 'Эта публикация ({{platform}}) закрыта, ограничена или требует входа.',
        DirectionsTitle: 'Шаги приготовления недоступны',
        DirectionsSubtext: 'Эта публикация ({{platform}}) закрыта, ограничена или требует входа.',
      },
      ContentGone: {
        GeneralTitle: 'Эта публикация ({{platform}}) больше недоступна',
        GeneralSubtext: 'Возможно, создатель удалил её, убрал или сделал закрытой.',
        IngredientsTitle: 'Ингредиенты недоступны',
        IngredientsSubtext: 'Исходная публикация ({{platform}}) больше недоступна.',
        DirectionsTitle: 'Шаги приготовления недоступны',
        DirectionsSubtext: 'Исходная публикация ({{platform}}) больше недоступна.',
      },
      UnsupportedFormat: {
        GeneralTitle: 'Такой формат ссылки не поддерживается',
        GeneralSubtext:
          'Используйте постоянный URL публикации (не временную и не устаревшую ссылку).',
      },
      NotARecipePhoto: {
        GeneralTitle: 'Это не похоже на фото рецепта',
        GeneralSubtext: 'Попробуйте четкое фото или скриншот, где видны и ингредиенты, и шаги.',
        SectionTitle: 'Это не похоже на фото рецепта',
        SectionSubtext: 'Попробуйте более четкое фото с полным текстом ингредиентов и шагов.',
      },
      NotRecipeText: {
        GeneralTitle: 'Этот текст не похож на полный рецепт',
        GeneralSubtext: 'Вставьте ингредиенты с количеством и пошаговое приготовление.',
        SectionTitle: 'Этот текст не похож на полный рецепт',
        SectionSubtext: 'Укажите количество ингредиентов и понятные шаги приготовления.',
      },
      LinkDidNotWork: {
        GeneralTitle: 'Не удалось открыть эту ссылку ({{platform}})',
        GeneralSubtext:
          'Отправьте публикацию ({{platform}}) в Tavo еще раз или заново скопируйте её полный URL.',
      },
      TransientRetry: {
        GeneralTitle: 'Проблема с соединением ({{platform}})',
        GeneralSubtext: 'Обычно это временно. Попробуйте еще раз через несколько минут.',
      },
      SomethingWentWrong: {
        GeneralTitle: 'Не удалось завершить этот импорт',
        GeneralSubtext:
          'Пожалуйста, попробуйте еще раз. Если это повторится, сообщите нам, и мы разберемся.',
      },
      NoRecipeDetected: {
        Social: {
          GeneralTitle: 'Мы не нашли полного рецепта в этой публикации ({{platform}})',
          GeneralSubtext:
            'Мы проверили подпись и доступные метаданные, но там слишком мало упорядоченных ингредиентов и шагов.',
          IngredientsTitle: 'В этой публикации ({{platform}}) нет ингредиентов',
          IngredientsSubtext:
            'Возможно, рецепт есть только в видео, комментариях или по внешней ссылке.',
          DirectionsTitle: 'В этой публикации ({{platform}}) нет шагов приготовления',
          DirectionsSubtext:
            'Возможно, шаги есть только в видео, комментариях или по внешней ссылке.',
        },
        Blog: {
          GeneralTitle: 'Мы не нашли рецепта на этой странице',
          GeneralSubtext: 'Страница загрузилась, но она не похожа на страницу с рецептом.',
          IngredientsTitle: 'На этой странице нет ингредиентов',
          IngredientsSubtext:
            'Попробуйте прямой URL рецепта, а не главную страницу, категорию или результаты поиска.',
          DirectionsTitle: 'На этой странице нет шагов приготовления',
          DirectionsSubtext:
            'Попробуйте прямой URL рецепта, а не главную страницу, категорию или результаты поиска.',
        },
        Image: {
          GeneralTitle: 'Не удалось прочитать рецепт на этом фото',
          GeneralSubtext: 'Убедитесь, что фото четкое и текст рецепта виден полностью.',
          IngredientsTitle: 'На этом фото нет ингредиентов',
          IngredientsSubtext: 'Попробуйте более четкое фото с полным списком ингредиентов.',
          DirectionsTitle: 'На этом фото нет шагов приготовления',
          DirectionsSubtext: 'Попробуйте более четкое фото, на котором есть все шаги.',
        },
        Note: {
          GeneralTitle: 'Мы не нашли полного рецепта в этом тексте',
          GeneralSubtext: 'Лучше всего указать количество ингредиентов и пошаговое приготовление.',
          IngredientsTitle: 'В этом тексте нет ингредиентов',
          IngredientsSubtext:
            'Добавьте названия ингредиентов с количеством (например: 1 стакан муки).',
          DirectionsTitle: 'В этом тексте нет шагов приготовления',
          DirectionsSubtext: 'Добавьте понятные пошаговые инструкции.',
        },
      },
      SeeWhy: {
        Title: 'Подробности импорта',
        Headline: 'Что случилось ({{platform}})',
        ReasonsTitle: 'Почему могло не получиться',
        NextStepsTitle: 'Что попробовать',
        AccessBlocked: {
          Bullet1: 'Эта публикация ({{platform}}) закрыта, ограничена или требует входа.',
          Bullet2: 'Попросите ссылку на открытую публикацию или URL рецепта.',
          Bullet3: 'Или вставьте ингредиенты и шаги вручную.',
        },
        ContentGone: {
          Bullet1: 'Эта публикация ({{platform}}) могла быть удалена, убрана или сделана закрытой.',
          Bullet2: 'Откройте исходную ссылку ({{platform}}) и проверьте, доступна ли она.',
        },
        UnsupportedFormat: {
          Bullet1: 'Ссылки этого типа нельзя импортировать.',
          Bullet2: 'Отправьте постоянный URL публикации, ролика, видео или рецепта.',
        },
        NotARecipePhoto: {
          Bullet1: 'Мы не нашли упорядоченного текста рецепта на этом фото.',
          Bullet2: 'Сделайте фото заново, чтобы ингредиенты и шаги были четко и полностью видны.',
        },
        NoRecipeDetected: {
          Social: {
            Bullet1: 'В этой публикации слишком мало текста рецепта.',
            Bullet2: 'Полные рецепты часто бывают в комментариях, ссылках в профиле или на сайтах.',
            Bullet3: 'Попробуйте импортировать эту ссылку или вставьте текст рецепта.',
          },
          Blog: {
            Bullet1:
              'Похоже, эта ссылка ведет на страницу без рецепта (главная страница, категория и т. п.).',
            Bullet2: 'Используйте прямой URL рецепта с ингредиентами и инструкциями.',
          },
          Image: {
            Bullet1: 'Текст на фото недостаточно разборчив, чтобы надежно извлечь рецепт.',
            Bullet2:
              'Используйте фото с более высоким разрешением и полным текстом ингредиентов и шагов.',
          },
          Note: {
            Bullet1: 'В этом тексте не хватает ингредиентов или шагов.',
            Bullet2: 'Вставьте полный рецепт с количеством и шагами по порядку.',
          },
        },
        NotRecipeText: {
          Bullet1: 'Мы нашли текст, но он не был оформлен как полный рецепт.',
          Bullet2:
            'Укажите количество ингредиентов и шаги приготовления, затем попробуйте еще раз.',
        },
        LinkDidNotWork: {
          Bullet1: 'Эта ссылка ({{platform}}) может быть неполной или устаревшей.',
          Bullet2: 'Откройте публикацию ({{platform}}) и снова отправьте её в Tavo.',
        },
        TransientRetry: {
          Bullet1: 'Возможно, {{platform}} сейчас ограничивает количество запросов.',
          Bullet2: 'Немного подождите и попробуйте ту же ссылку еще раз.',
        },
        TryNext: {
          Instagram: {
            Bullet1: 'Отправьте URL открытой публикации (не закрытого контента).',
            Bullet2: 'Убедитесь, что рецепт есть в подписи или первом комментарии.',
            Bullet3: 'Если рецепт по ссылке в профиле, импортируйте сразу ту страницу.',
          },
          TikTok: {
            Bullet1: 'Отправьте URL открытого видео из TikTok.',
            Bullet2: 'Текст рецепта должен быть в подписи или комментариях.',
            Bullet3: 'Если создатель дает ссылку на страницу рецепта, импортируйте сразу её.',
          },
          YouTube: {
            Bullet1: 'Отправьте URL открытого видео.',
            Bullet2: 'Выбирайте видео или описания, где написаны ингредиенты и шаги.',
            Bullet3: 'Если рецепт по ссылке в описании, импортируйте ту страницу.',
          },
          Pinterest: {
            Bullet1: 'Откройте пин и отправьте его прямой URL.',
            Bullet2: 'Выбирайте пины с текстом рецепта или ссылкой на рецепт.',
            Bullet3: 'Если пин ведет на сайт с рецептом, импортируйте сразу ту страницу.',
          },
          Facebook: {
            Bullet1: 'Отправьте ссылку на открытую публикацию.',
            Bullet2: 'Выбирайте публикации с текстом рецепта в подписи или комментариях.',
            Bullet3: 'Если есть внешняя ссылка на рецепт, импортируйте ту страницу.',
          },
          Web: {
            Bullet1:
              'Используйте точный URL страницы рецепта (не главной страницы и не категории).',
            Bullet2: 'Убедитесь, что ингредиенты и шаги видны на странице.',
            Bullet3: 'По возможности избегайте платных и заблокированных страниц.',
          },
          Default: {
            Bullet1: 'Используйте прямую открытую ссылку на рецепт.',
            Bullet2: 'Выбирайте источники с понятным текстом ингредиентов и шагов.',
          },
        },
      },
    },
    NutritionPanel: {
      title: 'Пищевая ценность',
      calories: 'Калории',
      dailyValue: 'Суточная норма',
      protein: 'Белки',
      carbs: 'Углеводы',
      fat: 'Жиры',
      perServing: 'На порцию',
      dayCal: 'Рацион {{calorieGoal}} kcal в день',
    },
  },
  Reviews: {
    Title: 'Отзывы',
    AnonymousUser: 'Аноним',
    YouBadge: 'Вы',
    ExampleBadge: 'Пример',
    ReviewRecipe: 'Оценить рецепт',
    AddFirst: 'Оценить',
    StarsOf: '{{rating}} из 5 звезд',
    LikeOf: 'Нравится отзыв: {{name}}',
    MoreOf: 'Еще об отзыве: {{name}}',
    PhotoOf: 'Фото из отзыва: {{name}}',
    EditYourReview: 'Изменить свой отзыв',
    ShowMore: 'Показать больше отзывов',
    LoadMoreError: 'Не удалось загрузить другие отзывы. Нажмите, чтобы попробовать еще раз.',
    RatingsLabel_one: '{{count}} оценка',
    RatingsLabel_few: '{{count}} оценки',
    RatingsLabel_many: '{{count}} оценок',
    RatingsLabel_other: '{{count}} оценки',
    ReviewsLabel_one: '{{count}} отзыв',
    ReviewsLabel_few: '{{count}} отзыва',
    ReviewsLabel_many: '{{count}} отзывов',
    ReviewsLabel_other: '{{count}} отзыва',
    DeleteError: 'Что-то пошло не так. Пожалуйста, попробуйте еще раз.',
    Cancel: 'Отмена',
    Report: {
      Title: 'Пожаловаться на этот отзыв?',
      Subtitle: 'Помогите нам понять, в чем проблема',
      Confirm: 'Пожаловаться',
      DetailPlaceholder: 'Подробности (необязательно)',
      SuccessTitle: 'Жалоба отправлена',
      SuccessBody: 'Спасибо, что сообщили. Наша команда проверит этот отзыв.',
      Reasons: {
        inappropriate: 'Недопустимое содержание',
        spam: 'Спам',
        off_topic: 'Не по теме',
        harassment: 'Оскорбления',
        misinformation: 'Ложная информация',
        other: 'Другое',
      },
    },
    Actions: {
      Edit: 'Изменить',
      Delete: 'Удалить',
      Report: 'Пожаловаться',
      SendFriendRequest: 'Отправить запрос в друзья',
    },
    RatingStep: {
      Title: 'Как вам рецепт?',
      Subtitle: 'Поделитесь впечатлениями с сообществом',
    },
    PhotoStep: {
      RemovePhoto: 'Убрать фото',
      Title: 'Добавить фото',
      Subtitle:
        'Покажите сообществу, как выглядело ваше блюдо. (Необязательно, но нам очень интересно!)',
      AddPhoto: 'Добавить фото',
      TakePhoto: 'Сделать фото',
      Preview: 'Предпросмотр',
    },
    TextStep: {
      Title: 'Написать отзыв',
      Subtitle: 'Поделитесь с сообществом полезными подробностями',
      Placeholder: 'Что бы вы изменили? Замены, советы, поправки...',
    },
    Confirmation: {
      Title: 'Спасибо, что поделились',
      Subtitle: 'Такие отзывы каждый день помогают другим готовить по этому рецепту. Ждем новых!',
    },
    WriteReview: {
      Back: 'Назад',
      Next: 'Далее',
      Done: 'Готово',
      ExitTitleEdit: 'Отменить изменения?',
      DiscardChanges: 'Отменить изменения',
      KeepEditing: 'Продолжить редактирование',
      ExitTitleNew: 'Удалить черновик отзыва?',
      DiscardReview: 'Да, удалить',
      KeepWriting: 'Продолжить писать',
      ProfanityTitle: 'Отзыв не отправлен',
      ProfanityError: 'В вашем отзыве есть недопустимые слова. Исправьте текст перед отправкой.',
      ErrorTitle: 'Не удалось отправить отзыв',
      ErrorBody: 'Что-то пошло не так. Пожалуйста, попробуйте еще раз.',
      PhotoNotAdded: 'Ваш отзыв сохранен, но добавить к нему фото не удалось.',
      ReplacePlateTitle: 'Заменить имеющуюся тарелку?',
      ReplacePlateBody: 'Ваша тарелка для этого рецепта будет заменена фотографией из отзыва.',
      ReplacePlateConfirm: 'Да, заменить',
      ReplacePlateCancel: 'Отмена',
    },
    YourReviews: {
      ViewRecipe: 'Открыть рецепт',
      EmptyFirstTitle: 'Оцените свой первый рецепт!',
      EmptyTasteLine: 'Ваши отзывы знакомят Tavo с вашим вкусом',
      EmptyCta: 'Оценить',
      EmptyTitle: 'Отзывов пока нет.',
      FriendsOnly: 'Отзывы видны только друзьям.',
      EmptySubtitle:
        'Когда вы оцените рецепты и напишете отзывы, они появятся здесь, чтобы вы могли к ним вернуться.',
      DeleteTitle: 'Удалить отзыв?',
      DeleteError: 'Не удалось удалить отзыв. Пожалуйста, попробуйте еще раз.',
      ConfirmDelete: 'Удалить',
      CancelDelete: 'Отмена',
    },
    ShareCTA: {
      Title: 'Рецепт оценен!',
      ShareButton: 'Поделитесь этим рецептом',
      MaybeLater: 'Может быть, позже',
      ShareMessage: '{{recipeName}} — мой отзыв на Tavo: «{{reviewText}}»',
      ReviewCount: '{{ordinalCount}}',
      ShareMessageRatingOnly: '{{recipeName}} — моя оценка на Tavo: {{stars}}/5!',
    },
    ShowMoreText: 'Показать больше',
  },
  ReportAnIssue: {
    Header: 'Сообщить о проблеме',
    title: 'Сообщить о проблеме с импортом этого рецепта',
    subtitle: 'Расскажите, что пошло не так при импорте рецепта, чтобы мы могли это исправить!',
    AddDetails: 'Добавить подробности',
    subtitle2: 'Введите подробности здесь',
    NoIngredientsPresetDetails: 'Не видны ингредиенты',
    NoDirectionsPresetDetails: 'Не видны шаги приготовления',
    IssueAbout: 'В чем проблема?',
    subtitle3: 'Выберите причину',
    Cancel: 'Отмена',
    IssueOptions: {
      Option1: 'Проблема с ингредиентами',
      Option2: 'Проблема с шагами',
      Option3: 'И то и другое',
      Option4: 'Другое',
    },
    CharacterLimit: 'символов',
    Submit: 'Отправить',
    DialogueModal: {
      title: 'Спасибо за сообщение!',
      body: 'Ваш отзыв помогает нам делать Tavo лучше. Мы уже занимаемся этим!',
      primaryButtonText: 'Хорошо',
    },
  },
  Social: {
    FriendsSection: {
      Title: 'Друзья',
      AddFriendButton: 'Добавить друга',
    },
    FriendsPlates: {
      EmptyTitle: 'Узнайте, что готовят ваши друзья',
      NoPlatesTitle: 'Тарелок друзей пока нет',
      AddFriendsCta: 'Найти друзей',
      SectionTitle: 'Тарелки друзей',
    },
    TrendingPlates: {
      SectionTitle: 'Популярные тарелки',
    },
    CreatorsSection: {
      Title: 'Создатели',
    },
  },
  Creator: {
    Main: {
      title: 'Создатели',
      Explore: 'Обзор',
      Following: {
        title: 'Подписки',
        Following: 'Подписки',
        Empty: 'Здесь появятся создатели, на которых вы подписаны',
      },
      Search: {
        Empty: 'Найдите создателя по имени пользователя',
        Error: 'Что-то пошло не так, пожалуйста, попробуйте позже',
        title: 'Поиск создателей',
      },
    },
    Profile: {
      follow: 'Подписаться',
      following: 'Вы подписаны',
      editProfile: 'Изменить профиль',
    },
    Settings: {
      title: 'Настройки профиля создателя',
      CreatorAccount: {
        title: 'Аккаунт создателя',
        ShareProfile: {
          title: 'Поделиться профилем',
          ShareProfile: 'Поделиться профилем',
          CopyLink: 'Скопировать ссылку',
        },
        ManageFolders: {
          title: 'Управлять папками',
        },
        ManageRecipes: 'Управлять рецептами',
        Earnings: {
          title: 'Ваша прибыль',
          AddPayoutMethod: {
            title: 'Добавить способ выплаты',
            body: 'Чтобы получать оплату, укажите, куда отправлять ваши деньги.',
            Close: 'Закрыть',
            SetUpPayouts: 'Настроить выплаты',
          },
          TotalEstimatedRewards: {
            title: 'Всего предполагаемых вознаграждений на сегодня',
            ViewBalance: 'Посмотреть баланс',
          },
          OverView: {
            title: 'Обзор',
            Last30days: 'Последние 30 дней',
            EstimatedRewards: 'Предполагаемые вознаграждения',
            TotalSubscriptions: 'Всего подписок',
          },
        },
        PaymentsAndPayouts: 'Платежи и выплаты',
      },
    },
    Search: {
      NoRecipesSearch: 'Нет рецептов, соответствующих запросу.',
      NoFoldersSearch: 'Нет папок, соответствующих запросу.',
      NoRecipesDatabase: 'У этого создателя пока нет рецептов',
      NoFoldersDatabase: 'У этого создателя пока нет папок',
    },
    Errors: {
      CreatorNotFound: {
        Message: 'Создатель не найден',
        ButtonText: 'Назад',
      },
    },
  },
  ExportMarkdownBottomSheet: {
    SelectSectionsToInclude: 'Выберите разделы для включения',
    Preview: 'Предпросмотр',
    Copy: 'Копировать',
    Copied: 'Скопировано!',
    MarkdownOptions: {
      RecipeName: 'Название рецепта',
      Description: 'Описание',
      Times: 'Время (подготовка, готовка, всего)',
      Servings: 'Порции',
      Ingredients: 'Ингредиенты',
      Directions: 'Приготовление',
      Notes: 'Заметки',
      Nutrition: 'Пищевая ценность',
    },
    Exporting: 'Экспорт...',
    Export: 'Экспортировать',
    ShareRecipeAsPDF: 'Поделиться «{{recipeName}}» в PDF',
    ExportError: 'Не удалось экспортировать рецепт',
  },
  RecipeMarkdownFormatter: {
    RecipeName: 'Название рецепта',
    Description: 'Описание',
    Times: {
      Prep: 'Подготовка',
      Cook: 'Готовка',
      Total: 'Всего',
    },
    Servings: 'Порции',
    Ingredients: 'Ингредиенты',
    Directions: 'Приготовление',
    Notes: 'Заметки',
    Nutrition: 'Пищевая ценность',
    TotalCalories: 'Всего калорий',
    Fat: 'Жиры',
    Carbohydrates: 'Углеводы',
    Protein: 'Белки',
  },
  CreatorKitchen: {
    Header: {
      Title: {
        Recipes: 'Управлять рецептами',
        Folders: 'Управлять папками',
        Default: 'Управлять кухней',
      },
      Filter: {
        All: {
          Recipes: 'Все рецепты',
          Folders: 'Все папки',
        },
        Private: 'Закрыто • Только вы',
        PublicFree: 'Открыто • Бесплатно',
        Default: 'Фильтры',
      },
    },
    CreateNew: {
      Recipe: 'Создать новый рецепт',
      Folder: 'Создать новую папку',
      Default: 'Создать новое',
    },
    SearchFieldHint: {
      Recipes: 'Поиск по вашим рецептам...',
      Folders: 'Поиск по вашим папкам...',
      Default: 'Поиск...',
    },
    SyncRecipes: 'Синхронизировать рецепты',
  },
  SentryDefaultFallback: {
    title: 'Ой! Что-то пошло не так',
    subtitle: 'Сейчас не получается это загрузить. Пожалуйста, попробуйте еще раз через минуту.',
    reportIssue: 'Сообщить о проблеме',
    backToHome: 'На главную страницу',
  },
  UserProfile: {
    Friends: 'Друзья',
    Recipes: 'Рецепты',
    Folders: 'Папки',
    EmptyState: {
      title: 'Рецептов и папок здесь пока нет.',
    },
    DialogueModal: {
      title: 'Отменить подписку?',
      primaryButtonText: 'Да, отменить подписку',
      secondaryButtonText: 'Отмена',
    },
    Privacy: {
      Private: 'Этот аккаунт закрыт',
      Follow: 'Подружитесь, чтобы увидеть эти папки и рецепты.',
    },
    FollowingLabel: 'Вы подписаны',
    Follow: 'Подписаться',
    FoldersScreen: {
      Title: 'Папки пользователя {{name}}',
      Empty: 'Папок пока нет.',
    },
  },
  UserPlates: {
    Title: 'Тарелки пользователя {{name}}',
  },
  Favorites: {
    Title: 'Избранное',
    Edit: 'Изменить',
    Done: 'Готово',
  },
  ChooseFavoritePlate: {
    Title: 'Выберите любимую тарелку',
    EligibilityNote: 'В избранное можно добавить только тарелки, связанные с рецептом',
    EmptyTitle: 'Пока нет тарелок',
    EmptySubtitle: 'Откройте рецепт → добавьте фото тарелки → вернитесь сюда',
    MakePublicTitle: 'Сделать тарелку открытой?',
    MakePublicBody: 'Избранное видно всем, а эта тарелка сейчас закрыта.',
    MakePublicConfirm: 'Да, сделать открытой',
    MakePublicCancel: 'Отмена',
  },
  AddPlateModal: {
    AddPlate: 'Добавить тарелку',
    Adding: 'Добавление...',
    SavePlate: 'Сохранить',
    Saving: 'Сохранение...',
    VisibilityPublic: 'Открытая',
    VisibilityPrivate: 'Закрытая',
    LinkRecipe: 'Связать с рецептом',
    RecipeLinked: 'Рецепт связан',
  },
  LinkRecipeToPlate: {
    Title: 'Связать рецепт с вашей тарелкой',
  },
  PlateActionsMenu: {
    Edit: 'Изменить',
    ReplacePhoto: 'Заменить фото',
    Delete: 'Удалить',
    ReplacePhotoModal: {
      Title: 'Заменить имеющуюся тарелку?',
      Subtitle: 'У выбранного рецепта уже есть тарелка (фото)',
      PrimaryButtonText: 'Да, заменить',
      SecondaryButtonText: 'Отмена',
    },
    DeleteModal: {
      Title: 'Удалить тарелку?',
      PrimaryButtonText: 'Удалить',
      SecondaryButtonText: 'Отмена',
    },
    DiscardModal: {
      Title: 'Не сохранять эту тарелку?',
      Subtitle: 'Выбранное фото не сохранится.',
      PrimaryButtonText: 'Не сохранять',
      SecondaryButtonText: 'Продолжить редактирование',
    },
  },
  PlateImageModal: {
    ReplacingPhoto: 'Заменяем фото…',
    DeletingPlate: 'Удаляем тарелку…',
    Like: 'Нравится',
  },
  MyTasteProfile: {
    Title: 'Tavo пользователя {{name}}',
    Heading: 'Вкусовой профиль',
    UnlockCard: {
      Title: 'Откройте свой вкусовой профиль',
      Subtitle_one:
        'Сохраните еще {{count}} рецепт, и Tavo начнет советовать то, что вам действительно понравится.',
      Subtitle_other:
        'Сохраните еще {{count}} рецепта, и Tavo начнет советовать то, что вам действительно понравится.',
      Subtitle_few:
        'Сохраните еще {{count}} рецепта, и Tavo начнет советовать то, что вам действительно понравится.',
      Subtitle_many:
        'Сохраните еще {{count}} рецептов, и Tavo начнет советовать то, что вам действительно понравится.',
      Count: '{{count}} из {{total}}',
      RecipesToGo_one: 'Еще {{count}} рецепт',
      RecipesToGo_other: 'Еще {{count}} рецепта',
      RecipesToGo_few: 'Еще {{count}} рецепта',
      RecipesToGo_many: 'Еще {{count}} рецептов',
    },
    AnalyzingCard: {
      Title: 'Анализируем ваш вкусовой профиль',
      Subtitle:
        'Всё готово — Tavo продолжает изучать сохраненные вами рецепты. Загляните сюда чуть позже.',
    },
    TasteDetails: {
      TasteUmami: 'Насыщенная, аппетитная глубина вашей еды',
      TasteSweet: 'Сладость в ваших блюдах и выпечке',
      TasteAromatics: 'Травы, специи, лук и чеснок, которые создают вкус',
      TasteSpice: 'Острота и жар во всем, что вы готовите',
      TasteAcidity: 'Цитрусовые и кислые нотки, которые освежают блюдо',
      TasteRichness: 'Жирность и сливочность, которые придают блюдам сытность',
    },
  },
  YourPreferences: {
    Diet: {
      title: 'Питание',
      type1: 'Классическое',
      type2: 'Веганское',
      type3: 'Вегетарианское',
      type4: 'Средиземноморское',
      type5: 'Кето',
      type6: 'Пескетарианское',
      type7: 'Другое',
    },
    UnitDisplay: {
      descriptionTitle: 'Ваши единицы измерения',
      description: 'Выберите, как Tavo показывает меры в рецептах.',
      type1: 'Исходные',
      type2: 'Метрические',
      type3: 'США',
      subtitle1: 'как в рецепте',
      subtitle2: 'g, mL, kg',
      subtitle3: 'чашки, oz, lb',
    },
    Currency: {
      descriptionTitle: 'Валюта стоимости рецептов',
      description: 'Выберите валюту, в которой Tavo показывает стоимость рецептов и экономию.',
      countries: {
        US: 'Соединенные Штаты',
        CA: 'Канада',
        EU: 'Евро',
        GB: 'Великобритания',
        SE: 'Швеция',
        NO: 'Норвегия',
        DK: 'Дания',
        PL: 'Польша',
        RO: 'Румыния',
        AU: 'Австралия',
        MX: 'Мексика',
        BR: 'Бразилия',
        CO: 'Колумбия',
        AR: 'Аргентина',
        CL: 'Чили',
        PE: 'Перу',
        UY: 'Уругвай',
        BO: 'Боливия',
        PY: 'Парагвай',
        VE: 'Венесуэла',
        TR: 'Турция',
        IL: 'Израиль',
        SA: 'Саудовская Аравия',
        AE: 'ОАЭ',
        IN: 'Индия',
        JP: 'Япония',
        KR: 'Республика Корея',
        MY: 'Малайзия',
        ZA: 'Южно-Африканская Республика',
        ID: 'Индонезия',
        VN: 'Вьетнам',
        PH: 'Филиппины',
        EG: 'Египет',
        BD: 'Бангладеш',
        PK: 'Пакистан',
        NG: 'Нигерия',
        IR: 'Иран',
        RU: 'Россия',
        CN: 'Китай',
      },
    },
    Nutrition: {
      descriptionTitle: 'Дневная цель по калориям',
      description: 'Задайте дневную цель по калориям, и Tavo подстроит пищевую ценность под вас.',
      unit: 'kcal',
      description2: 'Большинство людей выбирают от 1800 до 2500 kcal в зависимости от целей.',
      saveChanges: 'Сохранить изменения',
    },
  },
  InviteSuccessModal: {
    YouInvitedFolder: 'Приглашение в общую папку отправлено: {{invitedNames}}',
    YouInvitedGroceryList: 'Приглашение в список покупок отправлено: {{invitedNames}}',
    YouInvitedMealPlan: 'Приглашение в план питания отправлено: {{invitedNames}}',
    Continue: 'Продолжить',
    other: 'чел.',
    others: 'чел.',
  },
  PasswordlessAuth: {
    BottomSheet: {
      titleSignUp: 'Зарегистрироваться',
      titleLogin: 'Войти',
      signInWithApple: 'Войти с Apple',
      signInWithGoogle: 'Войти с Google',
      continueWithEmail: 'Продолжить по почте',
      termsPrefix: 'Продолжая, вы принимаете документы Tavo:',
      termsOfConditions: 'Условия использования',
      and: 'и',
      privacyPolicy: 'Политика конфиденциальности',
    },
    EmailInput: {
      titleSignUp: 'Зарегистрироваться',
      titleSignIn: 'Войти',
      emailLabel: 'Электронная почта',
      emailPlaceholder: 'Электронная почта',
      continueButton: 'Продолжить',
      errorInvalidEmail: 'Введите правильный адрес электронной почты',
      errorGeneric: 'Что-то пошло не так. Пожалуйста, попробуйте еще раз.',
    },
    VerifyCode: {
      title: 'Подтвердите свою почту',
      subtitleNewAccount: 'Введите 6-значный код, который мы только что отправили на {{email}}',
      subtitleExistingAccount:
        'Введите 6-значный код, который мы только что отправили на {{email}}',
      resend: 'Отправить еще раз',
      resending: 'Отправляем...',
      verifying: 'Проверяем...',
      signInWithPassword: 'Войти с паролем',
      errorNoToken: 'Код подтвержден, но войти не удалось. Пожалуйста, попробуйте еще раз.',
      errorAuthFailed: 'Не удалось подтвердить вход. Пожалуйста, попробуйте еще раз.',
      errorGeneric: 'Что-то пошло не так. Пожалуйста, попробуйте еще раз.',
      errorResendFailed: 'Не удалось отправить код еще раз. Пожалуйста, попробуйте еще раз.',
    },
    FormRules: {
      Email: {
        Required: 'Введите свой адрес электронной почты',
        Error: 'Введите правильный адрес электронной почты',
      },
    },
  },
  Announcements: {
    Results_one: '{{count}} результат',
    Results_other: '{{count}} результата',
    Results_few: '{{count}} результата',
    Results_many: '{{count}} результатов',
    RecipeSaved: 'Рецепт сохранён: {{name}}',
    ImportFailed: 'Импорт не удался',
    TimeIsUp: 'Шаг {{number}}: время вышло',
    Moved: 'Место {{place}} из {{count}}',
    Deleted: 'Удалено: {{name}}',
    ListLeft: 'Вы вышли из списка: {{name}}',
  },
  Sorting: {
    Move: 'Переместить: {{name}}',
    Up: 'Переместить вверх',
    Down: 'Переместить вниз',
  },
  ImagePicker: {
    AddPhoto: 'Добавить фото',
    ChangePhoto: 'Изменить фото',
  },
  FriendInvite: {
    error: 'Не удалось принять приглашение в друзья',
    notFoundError: 'Это приглашение недействительно или больше недоступно.',
    expiredError: 'Срок действия этого приглашения истек.',
    alreadyProcessedError: 'Это приглашение уже использовано.',
    selfInviteError: 'Нельзя принять собственное приглашение.',
  },
  RecipeIngredientScanLoadingScreen: {
    ProgressBar: {
      Processing: 'Обрабатываем запрос...',
      Scanning: 'Сканируем ингредиенты...',
      Finishing: 'Заканчиваем...',
    },
    BottomContainer: {
      Title: 'Не хотите ждать?',
      Subtitle: 'Tavo сохранит рецепт в фоновом режиме',
    },
  },
  TotalSavings: {
    DeletedSubtitle: 'Более дешёвые рецепты, из которых сложилась эта сумма, удалены',
    Title: 'Общая экономия',
    HeaderTitle: 'Детали экономии',
    TotalSavingsLabel: 'Общая экономия',
    EmptyTitle: 'Экономии пока нет',
    EmptySubtitle: 'Снизьте стоимость рецепта, чтобы начать экономить',
  },
  ReduceRecipeCost: {
    Title: 'Снизить стоимость рецепта',
    CardTitle: 'Стоимость рецепта',
    EstimatedCostLabel: 'Примерная стоимость',
    ReducedCostLabel: 'Сниженная стоимость',
    TotalEstimatedCostLabel: 'Общая примерная стоимость',
    IngredientsLabel: 'Ингредиенты',
    CostPerServingLabel: 'Стоимость порции',
    CostBreakdownHeader: 'Детали стоимости',
    SavingsBreakdownHeader: 'Детали экономии',
    FindWaysToSave: 'Найти, на чем сэкономить',
    NothingToSave: 'Мы не нашли более дешёвых продуктов для этого рецепта.',
    SaveOnRecipe: 'Сэкономить на рецепте',
    TotalSavedLabel: 'Всего сэкономлено',
    PerServingLabel: 'На порцию',
    SaveBadgePrefix: 'Экономия ',
    AlreadyBudgetFriendlyHeader: 'Уже недорого',
    SlideToSave: 'Сдвиньте, чтобы сохранить',
    SlideToSavePartial_one: 'Сохранить (замены: {{count}})',
    SlideToSavePartial_other: 'Сохранить (замены: {{count}})',
    Loading: {
      Analyzing: 'Анализируем ваши ингредиенты…',
      FindingSavings: 'Ищем, как сэкономить на этом рецепте…',
      Reducing: 'Снижаем для вас стоимость рецепта…',
      BottomTitle: 'Ищем самую большую экономию',
      BottomSubtitle: 'Обычно это занимает несколько секунд',
    },
    LoadingAnimationLabel: 'Считаем...',
  },
  WhatIsNewEducation: {
    HomeButton: 'Что нового',
    Header: {
      Title: 'Представляем профили Tavo',
      Subtitle: 'У вашего кулинарного «я» наконец есть свой дом.',
    },
    Features: {
      Feature_1_Your_Plates: {
        Title: 'Ваши тарелки',
        Subtitle: 'Каждое блюдо, которое вы готовите или едите, на фото.',
      },
      Feature_2_Taste_Profile: {
        Title: 'Вкусовые профили',
        Subtitle: 'Складываются из каждого сохраненного рецепта и не только.',
      },
      Feature_3_Favorites: {
        Title: 'Избранное',
        Subtitle: 'Закрепите четыре лучшие тарелки. Сделайте профиль своим.',
      },
      Feature_4_Social_Tab: {
        Title: 'Вкладка общения',
        Subtitle: 'Узнайте, что готовят ваши друзья',
      },
    },
    Footer: {
      Title: 'Ваш профиль готов',
      Button: 'Поехали',
    },
    Badge: {
      SummerRelease: 'Летний выпуск',
    },
  },
  Friends: {
    FollowingTab: 'Подписки',
    FollowersTab: 'Подписчики',
    EmptyFollowingTitle: 'Вы ни на кого не подписаны',
    EmptyFollowersTitle: 'Подписчиков пока нет',
    EmptyFollowersSubtitle: 'Когда на вас подпишутся, эти люди появятся здесь.',
    FindFriendsCta: 'Найти друзей',
    RemoveFollowerTitle: 'Удалить {{username}} из подписчиков?',
    RemoveFollowerPrimary: 'Удалить подписчика',
    RemoveFollowerSecondary: 'Отмена',
    UnfollowAction: 'Отменить подписку',
    RemoveFriendAction: 'Удалить из друзей',
    UnfollowTitle: 'Отменить подписку на {{username}}?',
    RemoveFriendTitle: 'Удалить {{username}} из друзей?',
    SearchPlaceholder: 'Поиск по имени',
    SuggestedTab: 'Рекомендации',
    ContactsTab: 'Контакты',
    SuggestedEmpty: 'Сейчас нет рекомендованных пользователей.',
    ContactsV2Placeholder: 'Ваших контактов здесь пока нет. Пригласите их в Tavo.',
    InviteButton: 'Пригласить друзей, которых нет в Tavo',
    InviteRowButton: 'Пригласить',
  },
  AllPlates: {
    Empty: 'Тарелок пока нет',
  },
};
