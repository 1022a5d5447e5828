/*
 * Supplies the Japanese interface text as one nested constant of plain strings, grouped by screen
 * or feature, with no logic of its own. The type-only import is erased when compiled, so the shape
 * is checked at build time and the module loads nothing at run time. Keys stay in English as the
 * lookup path, and only the values are Japanese. Values with double-brace names are templates to
 * be filled in before display, while some others are fragments, such as the one for saved recipes
 * in a folder row, which starts at the counter word and carries no number itself.
 */
import type { TextCatalogue } from './catalogue';

/**
 * Placeholder names must keep their exact spelling, but they may move to suit Japanese word order:
 * with count 5 and place 2, Announcements.Moved reads 5件中2番目, total first. Keys ending in _one and
 * _other are plural forms; Japanese does not inflect for number, so both hold the same text, and a
 * wording change belongs in both. With count 1 or 3, Minute gives 1分前 or 3分前. Leading and trailing
 * spaces in fragments such as RecipeInfo.DialogueModal.body1 and SaveBadgePrefix are part of the
 * value, so trimming them changes the text. Keys containing spaces or hyphens, such as 'Saturated
 * Fat' and 'en-GB', need their quotes.
 */
export const jaTranslation: TextCatalogue = {
  Common: {
    RelativeTime: {
      JustNow: 'たった今',
      Minute_one: '{{count}}分前',
      Minute_other: '{{count}}分前',
      Hour_one: '{{count}}時間前',
      Hour_other: '{{count}}時間前',
      Day_one: '{{count}}日前',
      Day_other: '{{count}}日前',
      Month_one: '{{count}}か月前',
      Month_other: '{{count}}か月前',
      Year_one: '{{count}}年前',
      Year_other: '{{count}}年前',
    },
    Duration: {
      Minutes_one: '{{count}}分',
      Minutes_other: '{{count}}分',
      Hours_one: '{{count}}時間',
      Hours_other: '{{count}}時間',
      HoursAndMinutes: '{{time}} 時間',
      None: '- 分',
    },
    Quoted: '「{{name}}」',
    Owner: 'オーナー',
    Unknown: '不明',
    UnknownCreator: '不明なクリエイター',
    Controls: {
      Home: 'ホーム',
      Social: 'ソーシャル',
      More: 'その他',
      Search: '検索',
      Translate: '翻訳',
      Play: '再生',
      Pause: '一時停止',
      Previous: '前へ',
      Forward: '進む',
      Reload: '再読み込み',
      Reset: 'リセット',
      GridView: 'グリッド表示',
      Unread: '未読',
      Loading: '読み込み中',
      FollowName: '{{name}} をフォローする',
      StepTimer: '手順{{number}}のタイマー',
      MinuteMore: '1分増やす',
      MinuteLess: '1分減らす',
      VideoPosition: '動画の再生位置',
      ShowPassword: 'パスワードを表示',
      HidePassword: 'パスワードを隠す',
    },
    System: {
      AllowNotifications: 'Tavoからの通知を許可しますか?',
      Allow: '許可',
      DontAllow: '許可しない',
      BrowserSettings: 'このページに許可する内容は、お使いのブラウザの設定で変更できます。',
      PhoneSettings:
        'スマートフォンではここでTavoのシステム設定が開きます。ブラウザでは、通知の許可はコンソールで決まります。',
    },
  },
  Home: {
    Recipes: {
      title: 'レシピ',
      CreateRecipe: {
        NextRecipe: '次のレシピを保存しましょう！',
        FirstRecipe: 'スマートインポートを試してみましょう！',
      },
      Empty: '最初のレシピを保存しましょう',
    },
    Folders: {
      title: 'フォルダ',
      CreateFolder: {
        NextFolder: '次のフォルダーを作成',
        FirstFolder: '最初のフォルダーを作成しましょう。',
      },
    },
    FirstRecipeSaved: {
      Title1: '1品目',
      Title2: 'レシピを保存しました！',
      Subtitle: '喜んでくれそうな人にシェアしましょう。',
      ShareCta: 'このレシピをシェアする',
      MaybeLater: 'あとで',
    },
    TasteProfileCelebration: {
      Title: 'あなたの味覚プロファイルはこちらです！',
      Subtitle: '保存するほど、Tavoがあなたの好みを学びます',
      ShareCta: '味覚プロファイルをシェアする',
      DismissCta: '自分だけの秘密にする',
    },
    ClipboardRecipeUrl: {
      Title: 'レシピを保存する',
      Subtitle: 'クリップボードにウェブサイトのURLが見つかりました。',
      Paste: '貼り付け',
    },
  },
  SearchPlaceholder: {
    title: '保存したレシピを検索...',
    cancel: 'キャンセル',
  },
  Settings: {
    title: '設定',
    ProfileCard: {
      title: 'プロフィール',
      Stats: {
        Recipes: 'レシピ',
        Plates: 'プレート',
        Reviews: 'レビュー',
        Folders: 'フォルダー',
      },
      ViewProfile: 'プロフィールを見る',
      TasteProfile: {
        Unlock: '味覚プロファイルを解放しましょう',
        Count: '{{total}}件中{{count}}件',
        ShowMore: 'もっと見る',
        AccuracySubtitle: 'レシピを保存するほど正確になります',
      },
      Banner: {
        AddBannerPhoto: 'バナー写真を追加',
        ReplaceBannerPhoto: 'バナー写真を変更',
        RecropBannerPhoto: 'バナー写真を編集',
        SaveBanner: 'バナーを保存',
        DeleteBanner: 'バナーを削除',
        SaveError: 'バナーを保存できませんでした。もう一度お試しください。',
        CropError: 'バナーの切り抜きを準備できませんでした。もう一度お試しください。',
        RecropLoadFailedTitle: '写真を読み込めませんでした',
        RecropLoadFailedMessage: 'もう一度お試しいただくか、バナー写真を変更してください。',
        PhotoAccessTitle: '写真へのアクセスが必要です',
        PhotoAccessMessage:
          'バナー画像を選ぶには、設定で写真ライブラリへのアクセスを許可してください。',
        PhotoSelectionFailedTitle: '写真を選択できませんでした',
        PhotoSelectionFailedMessage: 'もう一度写真を選択してください。',
        DeleteFailedTitle: '削除できませんでした',
        DeleteFailedMessage: 'バナーを削除できませんでした。もう一度お試しください。',
        DimensionsLoadError: 'この写真を読み込めませんでした。別の画像を選択してください。',
        Saving: '保存中...',
        Deleting: '削除中...',
      },
      ProfileTabs: {
        PlatesTab: {
          OwnPlates: 'あなたのプレート',
          OtherPlates: 'プレート',
          EmptyOwnTitle: '覚えておきたい食事',
          EmptyOwnSubtitle: '食の思い出を、ひとつの場所に',
          AddFirstPlate: '最初のお皿を追加する',
          AddPlate: 'お皿を追加する',
          EmptyOtherTitle: 'プレートはまだありません',
          EmptyOtherSubtitle: '投稿が始まると、作った料理がここに表示されます',
          SeeAllPlates: 'すべてのプレートを見る',
          ViewRecipe: 'レシピを見る',
          NewFeatureEducation: {
            Title: '「あなたのプレート」が登場',
            Subtitle: '作った料理や食べた料理の写真を追加できます。プロフィールからご覧ください。',
            CtaButton: '今すぐ試してみよう',
          },
        },
        ReviewsTab: {
          Title: 'レビュー',
        },
        RecipesTab: 'レシピ',
        RecipesTabContent: {
          FriendsOnlyTitle: 'レシピは友達にのみ公開されています',
          FriendsOnlySubtitle: '友達になるとコレクションを見られます',
          ViewProfileEmptyTitle: '保存されたレシピはまだありません',
          ViewProfileEmptySubtitle: 'レシピが保存されると、ここに表示されます',
        },
      },
    },
    Account: {
      title: 'アカウント',
      PersonalInfo: {
        title: '個人情報',
        YourName: 'あなたの名前',
        YourUsername: 'ユーザー名',
        YourBio: '自己紹介',
        YourEmail: 'メールアドレス',
        BioLabel: '自己紹介',
        BioPlaceholder: '簡単な自己紹介文を書いてください…',
        BioSheetTitle: '自己紹介を編集',
        BioDone: '完了',
        BioClear: 'クリア',
        BioCounter: '{{current}}/{{max}}',
        ResetPassword: 'パスワードをリセット',
        Hello: 'こんにちは',
        Chef: 'シェフ',
        DialogueModal: {
          title: '受信トレイをご確認ください',
          body: 'メールをお送りしました。手順に沿ってパスワードをリセットしてください。',
          primaryButtonText: 'わかりました',
        },
        BioProfanityError: '自己紹介に不適切な表現が含まれています。修正してから保存してください。',
        PhotoUploadError: {
          title: '写真をアップロードできませんでした',
          message: 'もう一度写真を選択してください。',
        },
      },
      Notifications: {
        title: '通知',
      },
      Privacy: {
        title: 'プライバシー',
        privateAccount: '非公開アカウント',
        statusPublic: '公開',
        statusPrivate: '非公開',
        description:
          'アカウントを公開にすると、あなたのプロフィール、プレート、レビューをTavoの誰もが見られるようになります。アカウントを非公開にすると、あなたがフォローを返しているフォロワーだけがプレートとレビューを見られます。プロフィール写真やユーザー名など、一部のプロフィール情報はTavoの全員に表示されます。',
        errorTitle: 'プライバシー設定を更新できませんでした',
        loadError: 'プライバシー設定を読み込めませんでした。もう一度お試しください。',
        saveError: 'プライバシー設定を更新できませんでした。もう一度お試しください。',
      },
      AdminImpersonation: {
        title: '管理者による代理ログイン',
      },
      YourReviews: {
        title: 'あなたのレビュー',
      },
      YourFriends: {
        title: 'あなたの友達',
        NoUsersFound: 'ユーザーが見つかりません',
        ShareInviteMessageIOS: 'Tavoで一緒に楽しみましょう！',
        ShareInviteMessageWithUsername: 'タボで私（@{{username}}）とつながりましょう！',
      },
      YourPreferences: {
        title: 'あなたの好み',
        Item1: {
          title: '食事スタイル',
          headerTitle: 'あなたの食事スタイル',
        },
        Item2: {
          title: '単位の表示',
          headerTitle: '単位の設定',
        },
        Item4: {
          title: '使用する通貨',
          headerTitle: '使用する通貨',
        },
        Item3: {
          title: '栄養',
        },
      },
    },
    Support: {
      title: 'サポート',
      ContactUs: {
        title: 'お問い合わせ',
        ShareYourThoughts: 'ご意見をお聞かせください',
        ChatWithSupport: 'サポートとチャットする',
        ChatError: {
          title: 'チャットを開けませんでした',
          message: 'もう一度お試しいただくか、下記のメールアドレスまでご連絡ください。',
        },
      },
      AboutUs: {
        title: '私たちについて',
        Text: 'Tavoをご利用いただきありがとうございます！私たちは、皆さまの毎日の暮らしをお手伝いしたいと願う小さなチームです。皆さまの応援が何よりの励みであり、この旅をご一緒できることに心から感謝しています。どうぞ料理をお楽しみください！',
        Version: 'バージョン：{{version}}',
      },
      TavoEducation: {
        title: 'Tavoの使い方',
      },
      WhatIsNew: {
        title: '新着情報',
      },
      LanguageSelect: {
        title: '言語',
        languages: {
          'en-GB': {
            name: '英語、イギリス',
            subtitle: 'English, UK',
          },
          en: {
            name: '英語',
            subtitle: 'English, US',
          },
          he: {
            name: 'ヘブライ語',
            subtitle: 'עברית',
          },
          es: {
            name: 'スペイン語',
            subtitle: 'Español',
          },
          ko: {
            name: '韓国語',
            subtitle: '한국어',
          },
          ja: {
            name: '日本語',
            subtitle: '日本語',
          },
          fa: {
            name: 'ペルシア語',
            subtitle: 'فارسی',
          },
          ch: {
            name: '中国語',
            subtitle: '中文',
          },
          ru: {
            name: 'ロシア語',
            subtitle: 'Русский',
          },
          ar: {
            name: 'アラビア語',
            subtitle: 'العربية',
          },
          de: {
            name: 'ドイツ語',
            subtitle: 'Deutsch',
          },
          nl: {
            name: 'オランダ語',
            subtitle: 'Nederlands',
          },
          pt: {
            name: 'ポルトガル語',
            subtitle: 'Português',
          },
          tr: {
            name: 'トルコ語',
            subtitle: 'Türkçe',
          },
          fr: {
            name: 'フランス語',
            subtitle: 'Français',
          },
          it: {
            name: 'イタリア語',
            subtitle: 'Italiano',
          },
          hi: {
            name: 'ヒンディー語',
            subtitle: 'हिन्दी',
          },
          fil: {
            name: 'フィリピン語',
            subtitle: 'Filipino',
          },
          da: {
            name: 'デンマーク語',
            subtitle: 'Dansk',
          },
          id: {
            name: 'インドネシア語',
            subtitle: 'Indonesia',
          },
          ms: {
            name: 'マレー語',
            subtitle: 'Melayu',
          },
          no: {
            name: 'ノルウェー語',
            subtitle: 'Norsk',
          },
          pl: {
            name: 'ポーランド語',
            subtitle: 'Polski',
          },
          ro: {
            name: 'ルーマニア語',
            subtitle: 'Română',
          },
          sv: {
            name: 'スウェーデン語',
            subtitle: 'Svenska',
          },
        },
      },
      Support: {
        title: 'サポート',
        DeleteAccount: {
          title: 'アカウントを削除',
          Text: 'データを削除する前に、ひとつだけ質問にお答えください。',
          ContinueButton: '続ける',
          Options: {
            DeletePermanently: {
              title: 'すべてを完全に削除する',
            },
          },
        },
        DeleteAccountConfirmation: {
          title: 'アカウントを削除される理由は何ですか?',
          subtitle: '最後に簡単な質問にお答えください',
          messagePlaceholder: 'メッセージを入力',
          characterCount: '{{count}}/500文字',
          submitButton: '送信してアカウントを削除',
          modalTitle: 'アカウントを削除',
          modalDeleteButton: '理解したうえで削除します',
          modalCancelButton: 'キャンセル',
          modalSubtitle: 'アカウントとすべてのデータが完全に削除されます。',
        },
      },
    },
    Legal: {
      title: '法的情報',
      TermsOfService: {
        title: '利用規約',
      },
      PrivacyPolicy: {
        title: 'プライバシーポリシー',
      },
      CreatorContract: {
        title: 'クリエイター契約',
      },
    },
    SavingsCard: {
      AccumulatedSubtitle: '節約できました',
      SeeAllSavingsCta: '節約額をすべて見る',
    },
    Logout: {
      title: 'ログアウト',
      unsent: 'まだ送信されていない変更は失われます。',
      primaryButtonText: 'はい、ログアウトします',
      secondaryButtonText: 'キャンセル',
    },
  },
  GroceryHeader: {
    title: '食料品リスト',
    Edit: {
      title: '編集',
    },
    Done: {
      title: '完了',
    },
    InfoMenu: {
      MarkAllAsCompleted: {
        title: 'すべて完了にする',
      },
      CopyToClipboard: {
        title: 'クリップボードにコピー',
      },
      Delete: {
        title: 'リストを削除',
      },
      Leave: {
        title: 'リストから退出',
      },
    },
    ClearAll: {
      title: 'すべてクリア',
    },
  },
  AddRecipeToGroceryList: {
    SearchPlaceholder: {
      title: 'レシピを検索...',
    },
    emptyState: {
      title: '食料品リストに追加できるレシピが見つかりませんでした。',
    },
    AddButton: '追加',
    NotAdded: 'まだリストに追加されておらず、選択されたままのレシピ:',
  },
  GroceryRecipeList: {
    AddRecipe: {
      addToList: 'このリストにレシピを追加',
    },
    title: 'レシピ',
  },
  GroceryListScreen: {
    Loading: {
      title: '新しい材料を処理中...',
    },
    DialogueModal: {
      titleAdmin: '買い物リストを削除しますか?',
      titleCollaborator: '買い物リストから退出しますか?',
      bodyAdmin: '「{{name}}」を削除してもよろしいですか?',
      bodyCollaborator: '「{{name}}」から退出してもよろしいですか?',
      titleItems: 'すべての品目を削除しますか?',
      titleRecipeItems: '「{{name}}」の品目を削除しますか?',
      bodyItems: 'このリストの全員から削除されます。',
      primaryButtonAdmin: 'はい、削除します',
      primaryButtonCollaborator: 'はい、退出します',
      secondaryButton: 'キャンセル',
    },
    GroceryAddItemCard: {
      title: '次の品目を追加',
      subtitle: '次の材料を追加',
    },
    RenameList: {
      title: 'リスト名を変更',
      listName: 'リスト名',
    },
    ShareCard: {
      title: '友達とリストを共有',
      subtitle: 'メンバーを追加して、一緒にリストを更新しましょう。',
      shareCtaTitle: 'リストを共有',
    },
    ShareModal: {
      title: '家族の買い物をひとつに。',
      subtitle: '食料品リストがリアルタイムで更新され、全員が同じ内容を確認できます。',
      buttonText: '買い物仲間を招待',
    },
    GroceryCompleteCard: {
      title: '完了した品目',
      clear: 'クリア',
    },
    GroceryListSort: {
      title: '並べ替え',
      options: {
        ByAisle: '通路別',
        ByRecipe: 'レシピ別',
      },
    },
    SwitchList: {
      title: 'リストを切り替え',
      buttonText: '新しいリストを作成',
    },
    CreateNewList: {
      title: '新しいリストを作成',
      listName: 'リスト名',
    },
    ShareList: {
      title2: '共有して共同編集',
      CopyLink: 'リンクをコピー',
      SendInvitationViaSms: 'SMSで招待を送る',
      Rename: '名前を変更',
      ManageAccess: 'アクセスを管理',
      InviteFriend: '友達を招待',
      shareMessage: 'Tavoで私のリスト「{{listName}}」に参加してください！ {{link}}',
    },
    SelectList: {
      title: 'インポート先のリストを選択',
    },
    InviteToList: {
      Invite: '招待する',
      EmptyFriends:
        '食料品リストを共同編集するには、相手と友達になる必要があります。お互いにフォローして友達になりましょう',
      AllFriendsAdded: '友達は全員、すでにこのリストを共同編集しています。',
      ErrorTitle: '友達を招待できませんでした',
      ErrorBody: '後ほどもう一度お試しください。',
    },
    youHaveBeenInvitedTo: {
      title: '参加への招待が届いています',
      buttonText: '承認する',
      invitedBy: '{{inviterName}} から招待されました',
      autoFriendNote: '承認すると、友達としても追加されます',
    },
    invitationError: {
      title: '招待エラー',
      notFound: 'この招待は無効か、すでに利用できません。',
      expired: 'この招待は有効期限が切れています。',
      alreadyProcessed: 'この招待はすでに使用されています。',
      selfInvite: '自分からの招待は承認できません。',
      resourceMissing: 'この食料品リストはもう存在しません。',
      generic: '招待の情報を読み込めませんでした。',
    },
    dismiss: '閉じる',
    manageListAccess: {
      title: 'リストへのアクセスを管理',
      people_one: '{{count}}人',
      people_other: '{{count}}人',
      removeCollaborator: {
        title: '共同編集者を削除しますか?',
        body: ' このリストにアクセスできなくなります',
        primaryButtonText: '削除',
        secondaryButtonText: 'キャンセル',
      },
    },
    shareList: {
      emptyList: 'リストは空です',
      linkCopied: 'リンクをコピーしました！',
      smsError: 'SMSを送信できませんでした',
      contentCopied: 'リストの内容をクリップボードにコピーしました',
      allItemsCompleted: 'すべての品目を完了にしました',
      completeError: '品目を完了にできませんでした。もう一度お試しください。',
      copyError: 'リンクをコピーできませんでした',
      generateLinkError: '招待リンクを作成できませんでした',
    },
    processingInvitation: '招待を処理中',
    pleaseWait: '招待を確認しています。少々お待ちください...',
    invitationAccepted: '招待を承認しました！',
    alreadyCollaborator: 'すでに共同編集者です！',
    openGroceryList: '食料品リストを開く',
    ingredientToast: {
      processing: '処理',
      added: '追加した',
      processingIngredients: '材料を処理中',
      addedIngredients: '材料を追加しました',
    },
    DiscardInputModal: {
      Title: '品目の追加をやめますか?',
      Body: '入力したテキストは失われます。',
      PrimaryButtonText: 'はい、やめます',
      SecondaryButtonText: '編集を続ける',
    },
    Aisles: {
      Produce: '野菜・果物',
      Meat: '肉',
      Seafood: '魚介類',
      Dairy: '乳製品',
      Bakery: 'パン',
      PastaRiceAndGrains: 'パスタ・米・穀物',
      Baking: '製菓材料',
      CannedGoods: '缶詰・瓶詰',
      OilsAndCondiments: '油・調味料',
      Spices: 'スパイス',
      NutsAndSeeds: 'ナッツ・種子',
      Chilled: 'チルド食品',
      Frozen: '冷凍食品',
      Snacks: 'お菓子',
      Drinks: '飲み物',
      Household: '日用品',
      PersonalCare: 'パーソナルケア',
      Baby: 'ベビー用品',
      Pets: 'ペット用品',
      Other: 'その他',
      Others: 'レシピなし',
    },
  },
  DeliverGroceries: {
    title: '食料品の配達',
    footer: '現在ご利用いただける店舗のみを表示しています。',
    notAvailable: 'お住まいの地域では、食料品の配達をまだご利用いただけません。',
    loading: '利用できる店舗を読み込み中...',
    error: '店舗を読み込めませんでした。もう一度お試しください。',
  },
  MealPlanScreen: {
    SwitchPlan: {
      title: 'プランを切り替え',
      buttonText: '新しいプランを作成',
    },
    CreateNewPlan: {
      title: '新しいプランを作成',
      planName: 'プラン名',
    },
    SelectPlan: {
      title: 'インポート先のプランを選択',
    },
    InviteToList: {
      EmptyFriends:
        '食事プランを共同編集するには、相手と友達になる必要があります。お互いにフォローして友達になりましょう',
      AllFriendsAdded: '友達は全員、すでにこのプランを共同編集しています。',
    },
  },
  Actions: {
    Title: 'レシピの追加方法',
    PromoCard: {
      Title: 'ソーシャルメディアからレシピをインポート',
    },
    Image: {
      title: '画像',
    },
    Create: '作成',
    Save: '保存',
    Clear: 'クリア',
    characters: '文字',
    Manual: {
      title: '手入力',
    },
    Links: {
      title: 'リンク（URL）',
      bottomSheet: {
        title: 'レシピをインポート',
        subtitle: 'レシピのURLを貼り付け',
        importButton: 'インポート',
        pasteButton: 'リンクを貼り付け',
      },
      loadingState: {
        Collectingingredients: '材料を集めています',
        Identifyingdirections: '作り方を確認しています',
        Importing: 'インポートしています',
        Justasec: '少々お待ちください...',
        Finalizing: '仕上げています',
      },
    },
    Browser: {
      title: 'ブラウザ',
    },
    Scan: {
      title: 'スキャン',
    },
    Text: {
      title: 'テキスト',
    },
    Folder: {
      title: 'フォルダ',
      createFolder: {
        title: 'フォルダを作成',
        name: '名前',
        create: '作成',
        clear: 'クリア',
      },
    },
  },
  SaveYourProgress: {
    Title: '進み具合を保存しましょう',
    SettingUpAccount: 'アカウントを設定中...',
  },
  AppOnboarding: {
    ButtonSignUp: 'はじめる',
    Login: 'ログイン',
    Title: 'すべてのレシピを、ひとつの場所に',
    TitleVariantB: 'どこで見つけたレシピも、2回のタップで保存。',
    Pages: {
      LanguageSelect: {
        Title: '言語を選択',
      },
      GoBackToAuth: {
        Title: '最初からやり直しますか?',
        Body: 'ここまでの内容は保存されません。続けるには、もう一度ログインまたは登録が必要です。',
        ButtonGoBack: 'はい、最初からやり直します',
        ButtonContinue: 'このまま続ける',
      },
      Testimonial: {
        Title: 'すべての',
        TitleHighlight: '料理を楽しむ人へ',
        Subtitle: 'レシピを整理して、時間もお金も節約',
        TestimonialOne: {
          Title: '保存した投稿をひとつの場所に',
          Review:
            '保存した何百もの投稿、あとで見つからないことはありませんか? Tavoに共有すれば、きちんと整理されます。',
          UserName: '動画をよく保存する方へ',
        },
        TestimonialTwo: {
          Title: 'レシピのスクリーンショットはもう不要',
          Review:
            'スクリーンショットだらけのスマホは料理本になりません。一度スキャンすれば、Tavoを見ながら作れます',
          UserName: 'スクリーンショット派の方へ',
        },
      },
      TimeCookPerWeek: {
        ButtonNext: '続ける',
      },
      WhereDoYouSaveRecipes: {
        Title: '今はどこでレシピを見つけていますか?',
        Subtitle: 'ひとつ選択してください',
        ButtonNext: '続ける',
        Options: {
          Instagram: 'Instagram',
          Tiktok: 'TikTok',
          Google: 'Google',
          Other: 'その他',
        },
      },
      ImportRecipesGuideIntro: {
        Title: 'すばらしい！',
        Subtitle:
          'Tavoは{{option}}をはじめ、ほとんどのサイトからのレシピのインポートに対応しています！',
        ButtonNext: '使い方を見る',
      },
      HowOldAreYou: {
        Title: '年齢を教えてください',
        Subtitle: 'この情報は、あなたに合わせた体験のためにのみ使用します',
        ButtonNext: '続ける',
        ErrorSave: '問題が発生しました。もう一度お試しください。',
        Options: {
          TwentyFourOrLess: '24歳以下',
          TwentyFiveToThirtyFour: '25-34',
          ThirtyFiveToFortyFour: '35-44',
          FortyFiveToFiftyFour: '45-54',
          FiftyFiveOrMore: '55+',
        },
      },
      WhatIsYourGoal: {
        Title: 'あなたの目標は何ですか?',
        Subtitle: 'あなたに合ったTavoにするために役立てます。',
        ButtonNext: '続ける',
        ButtonSelectAll: 'すべて選択',
        Options: {
          TrackRecipes: 'レシピをひとつの場所で管理する',
          DiscoverRecipes: '新しいレシピを見つける',
          CreateSharedGroceryLists: '共有の食料品リストを作る ',
          CreateSharedMealPlans: '共有の食事プランを作る',
          SaveTimeAndMoney: '時間とお金を節約する',
        },
      },
      ThankYouForTrustingUs: {
        ButtonNext: '続ける',
      },
      ImportRecipesFromAnywhere: {
        Title: '{{option}}からレシピをインポート',
        Subtitle: '{{option}}の例',
        ButtonTryNow: '今すぐ試してみよう',
      },
      HowToImportRecipes: {
        Title: '{{option}}の例',
        ButtonNext: '次へ！',
        TapHint: 'ボタンをタップ',
        Instagram: {
          Step1: '「シェア」ボタンをタップ',
          Step2: '「共有先...」をタップ',
          Step3: '「Tavo」ボタンをタップ',
          Step4: 'Tavoに保存しました！',
          Step5: 'レシピをインポートしました！',
        },
        Tiktok: {
          Step1: '保存したいレシピを見つける',
          Step2: '「その他」ボタンをタップ',
          Step3: '「Tavo」ボタンをタップ',
          Step4: 'Tavoに保存しました！',
          Step5: 'レシピをインポートしました！',
        },
        Google: {
          Step1: 'たったこれだけで、',
          Step2: 'Tavoに保存しました！',
        },
      },
      WhoDoYouShareRecipesWith: {
        Title: '誰とレシピを共有しますか?',
        ButtonNext: '続ける',
        Options: {
          PartnerOrSpouse: 'パートナー・配偶者',
          Friends: '友達',
          MyKids: '子ども',
          Siblings: 'きょうだい',
          Other: 'その他',
        },
      },
      RecipesAreMeantToBeShared: {
        Title: 'レシピは分かち合うもの',
        Subtitle:
          '大切な人と一緒なら、料理はもっとおいしくなります。今すぐTavoで共有を始めましょう',
        SubtitleVariantB:
          'レシピのコレクションには、あなたらしさが表れます。料理好きの友達と共有しましょう。',
        ButtonShowMeHow: '使い方を見る',
      },
      HowToShareFolders: {
        Title: '友達とフォルダを共同編集',
        ButtonNext: '次へ',
      },
      HowToCreateGroceryLists: {
        Title: '家族と一緒に食料品リストを作成',
        ButtonNext: '次へ',
      },
      HowToSeeFriendsRecipes: {
        Title: '友達のレシピを見る',
        ButtonNext: 'いいですね！',
      },
      YouAreInGoodCompany: {
        Title: '心強い仲間がいます',
        Subtitle: 'Tavoは、キッチンでの時間とお金の節約をお手伝いします',
        ButtonNext: '始めましょう',
      },
      TasteProfileTeaser: {
        Title: '保存するほど、Tavoはあなたのことをもっとよく理解します。',
        UserName: 'アレックスの',
        Tavo: 'Tavo',
        TasteUmami: 'うま味',
        TasteSweet: '甘味',
        TasteAromatics: '香り',
        TasteSpice: '辛味',
        TasteAcidity: '酸味',
        TasteRichness: 'コク',
        ButtonNext: 'いいですね',
      },
      MoneySavingwithTavo: {
        Title: 'どのレシピでも節約',
        Subtitle: 'Tavoが賢い代替案を提案します。',
        ButtonNext: 'いいですね',
      },
      RateUs: {
        Title: '評価をお願いします',
        Subtitle: 'Tavoはあなたのような方のために作られました',
        UsersCount: 'Tavoコミュニティ',
        RatingOneReview:
          'スキャンでも、貼り付けでも、共有でも。作りたいときにレシピがそこにあります。',
        RatingOneUserName: 'スクリーンショット派の方へ',
        RatingTwoReview:
          '以前はInstagramやTikTokのレシピが行方不明に。Tavoなら、すぐに見つかります。',
        RatingTwoUserName: '動画をよく保存する方へ',
      },
      NotificationsPermission: {
        Title: '大切なお知らせを見逃さない',
        Subtitle1: '通知を許可して、友達の料理の様子をチェックしましょう。',
        CardTimestamp: '10分前',
        CardTitle: 'おいしそうなプレート！🍽️',
        CardSubtitle: 'あなたのプレート、すてきです！アレックスさんが「いいね」しました。',
        Subtitle2: 'Tavoからの通知を受け取るには、次の画面で必ず「許可」を選択してください。',
        ButtonNext: '許可を選択する',
        TitleVariantB: '大切なお知らせを見逃さない',
        Subtitle1VariantB: '通知を許可して、友達の料理の様子をチェックしましょう。',
        Subtitle2VariantB:
          'Tavoからの通知を受け取るには、次の画面で必ず「許可」を選択してください。',
        ButtonNextVariantB: '許可を選択する',
      },
      CreateUsername: {
        Title: 'ユーザー名を作成',
        Subtitle: 'ユーザー名は、友達を追加して共有フォルダや食料品リストを作るために使われます。',
        ButtonNext: '続ける',
        UsernameAlreadyTaken: 'このユーザー名は使用できません。',
        ErrorUnknown: 'エラーが発生しました。もう一度お試しください。',
        NameInputField: {
          Title: 'ユーザー名',
          Placeholder: 'ユーザー名',
        },
        FormRules: {
          Name: {
            Required: 'ユーザー名を入力してください',
            MinLength: 'ユーザー名は5文字より長くしてください',
            MaxLength: 'ユーザー名は20文字以内にしてください',
            InvalidUsernameFormat:
              'ユーザー名には文字を1つ以上含めてください。使えるのは文字、数字、-、_ のみです',
          },
          PrivacyPolicy: {
            Required: 'プライバシーポリシーをお読みください',
          },
          TermsOfUse: {
            Required: '利用規約をお読みください',
          },
        },
        NameLengthCounter: '文字',
      },
      ReferralCode: {
        Title: '紹介コードを入力（任意）',
        Subtitle: 'この手順はスキップできます',
        ButtonNext: '続ける',
        ButtonSkip: 'スキップ',
        InputField: {
          Placeholder: '紹介コード',
          ButtonSubmit: '送信',
        },
        Success: '紹介コードを適用しました！',
        ReferredBy: '{{username}}さんからの紹介',
        CodeApplied: '紹介コードが適用されました',
        Error: {
          InvalidFormat: 'コードの形式が正しくありません',
          CodeNotFound: 'コードが見つかりません',
          InvalidCode: '紹介コードが無効です',
          AlreadyUsed: 'すでにコードを使用しています',
          SelfReferral: '自分のコードは使用できません',
          Unknown: 'エラーが発生しました',
        },
      },
    },
  },
  WelcomeBack: {
    title: 'お帰りなさい！',
    subtitle: '次のアカウントで再度ログイン',
    continueButton: '続ける',
    continueWithGoogle: 'Googleで続ける',
    emailOneTimeCode: '6桁のコードをメールで受信',
    differentAccount: '別のアカウントを使用',
  },
  WelcomeToTavo: {
    Title: 'Tavoへようこそ',
    AddShortcut: 'Tavoのショートカットを追加',
    ShareToTavo: 'Tavoへの共有方法',
    ImportRecipesFrom: 'レシピのインポート元：',
    Instagram: 'Instagram',
    TikTok: 'TikTok',
    Facebook: 'Facebook',
    Browser: 'ブラウザ',
  },
  FTUWelcomeBanner: {
    Title: '次のレシピを保存しましょう！',
    ActiveTitle: 'その調子で続けましょう！',
    Item_1_Title: 'レシピを保存する',
    Item_1_ActiveTitle: 'レシピを5件保存する',
    Item_1_ActiveSubtitle: '味覚プロファイルを解放しましょう',
    Item_2_Title: '友達をフォローする',
    Item_2_Subtitle: '何を作っているか見てみましょう',
  },
  YourKitchen: {
    Sort: {
      Recent: '最近',
    },
    FolderList: {
      CreateFolder: {
        title: '新しいフォルダを作成',
      },
      CreateNextFolder: {
        title: '次のフォルダを作成',
      },
      subtitle: 'すっきり整理しましょう',
    },
    RecipeList: {
      CreateRecipe: {
        title: '新しいレシピを作成',
      },
    },
  },
  FolderPresenter: {
    AccessLost: 'アクセス権がなくなりました',
    FriendAccess: {
      title: 'このフォルダは非公開です',
      subtitle: '中身を見るには、共同編集者として追加してもらうよう友達に頼んでください。',
    },
    CollaboratorsCount: {
      oneOther: '+ 他1人',
      manyOthers: '+ 他{{count}}人',
    },
    Recipes: {
      title_one: '{{count}}件のレシピ',
      title_other: '{{count}}件のレシピ',
      NoRecipes: 'このフォルダにはレシピがありません',
    },
    ActionButtons: {
      AddRecipes: 'レシピを追加',
      Share: '共有',
    },
    ShareCard: {
      title: '友達とフォルダを共有',
      subtitle: 'メンバーを追加して、一緒にフォルダを更新しましょう。',
      shareCtaTitle: 'フォルダを共有',
    },
    ShareModal: {
      title: '今夜の献立を一緒に決めよう。',
      subtitle: 'このフォルダを共有すると、パートナーやルームメイトとすぐにレシピを同期できます。',
      buttonText: 'フォルダのリンクを送信',
    },
    FolderInfo: {
      Edit: '編集',
      Add: 'このフォルダに追加',
      Delete: 'フォルダを削除',
      ManageCollaborators: '共同編集者を管理',
      Viewer: '閲覧者',
      Admin: '管理者',
      Editor: '編集者',
      LeaveThisFolder: 'このフォルダから退出',
      Remove: 'フォルダから外す',
    },
    DeleteFolder: {
      title: 'このフォルダを削除しますか?',
      primaryButtonText: 'はい、削除します',
      secondaryButtonText: 'キャンセル',
    },
    InviteToList: {
      EmptyFriends:
        'フォルダを共同編集するには、相手と友達になる必要があります。お互いにフォローして友達になりましょう。',
      AllFriendsAdded: '友達は全員、すでにこのフォルダを共同編集しています。',
    },
    AddRecipesToFolderItems: {
      title: 'このフォルダに追加する最初のレシピを保存しましょう',
      noMoreRecipesToAdd: 'レシピはすべて追加済みです。次のレシピを保存しましょう',
      primaryText: '最初のレシピを保存しましょう！',
      secondaryText: '次のレシピを保存しましょう！',
      SearchPlaceholder: 'レシピを検索...',
      YourRecipes: 'あなたのレシピ',
      RecentSearches: '最近の検索',
    },
    AddRecipeToFolder: {
      title: 'フォルダにレシピを追加',
      SearchPlaceholder: 'レシピを検索...',
      LookingForMatches: '一致するものを検索中...',
      NoResultsFound: '結果が見つかりません',
      AddFailed: '追加できませんでした',
    },
    ShareLink: {
      message: 'Tavoで私のフォルダ「{{folderName}}」に参加してください！',
    },
    ShareInvite: {
      title: 'フォルダに招待されました',
      alreadyCollaborator: 'すでに共同編集者です！',
      invitedBy: '{{inviterName}} から招待されました',
      autoFriendNote: '承認すると、友達としても追加されます',
      acceptButton: '承認してフォルダに参加',
      openFolder: 'フォルダを開く',
      errorTitle: '招待エラー',
      dismiss: '閉じる',
      processing: '招待を処理中...',
      pleaseWait: '招待を処理しています。少々お待ちください',
      success: 'このフォルダにアクセスできるようになりました！',
      error: 'フォルダへの招待を承認できませんでした',
      notFoundError: 'この招待は無効か、すでに利用できません。',
      expiredError: 'この招待は有効期限が切れています。',
      alreadyProcessedError: 'この招待はすでに使用されています。',
      selfInviteError: '自分からの招待は承認できません。',
      resourceMissingError: 'このフォルダはもう存在しません。',
      timeoutError:
        '招待の処理に時間がかかりすぎています。接続を確認して、もう一度お試しください。',
    },
  },
  EditFolder: {
    leftText: 'キャンセル',
    text: 'フォルダを編集',
    Save: '保存',
    FolderName: 'フォルダ名',
    FolderDescription: 'フォルダの説明を追加',
    RemoveRecipe: '{{name}} を外す',
  },
  HomeSearch: {
    SearchFilters: {
      Folders: 'フォルダ',
      Recipes: 'レシピ',
    },
    SearchResults: {
      Unavailable: '検索を利用できません',
    },
    ClearSearch: '検索をクリア',
    EmptyView: {
      RecipesSearch: '検索に一致するレシピが見つかりませんでした。',
      FoldersSearch: '検索に一致するフォルダが見つかりませんでした。',
      Folders: 'フォルダはまだありません。ホーム画面のプラスボタンをタップして追加してください。',
      Recipes: 'レシピはまだありません。ホーム画面のプラスボタンをタップして追加してください。',
    },
  },
  BrowserViewer: {
    notRecipe: 'レシピを開いてください',
    recipe: 'このレシピをTavoに保存',
    validating: 'レシピを確認中...',
  },
  ImportNote: {
    title: 'テキストからレシピをインポート',
    placeholder: 'インポートしたいレシピを貼り付けるか入力してください',
    import: 'インポート',
    paste: '貼り付け',
    done: '完了',
    dialogueModal: {
      title: '戻りますか?',
      body: 'インポートせずに終了します',
      primaryButtonText: 'はい、戻ります',
      secondaryButtonText: 'キャンセル',
    },
    maxCharacters: '入力できる文字数は最大{{count}}文字です',
    validation: {
      emptyText: {
        title: 'レシピを入力してください',
        message: 'インポートする前にテキストを入力してください。',
        buttonText: 'わかりました',
      },
      textTooLong: {
        title: 'レシピが長すぎます',
        message: 'レシピは{{maxCharacters}}文字以内にしてください。現在の文字数：{{currentLength}}',
        buttonText: 'わかりました',
      },
    },
  },
  RecipeProcessing: {
    processing: '処理中...',
    queued: '順番待ち...',
    deleteConfirmTitle: 'レシピを削除しますか?',
    deleteConfirmBody: 'このレシピの処理が止まっています。削除すると元に戻せません。',
    deleteConfirmPrimary: '削除',
    deleteConfirmSecondary: 'キャンセル',
    deleteErrorTitle: '削除できませんでした',
    deleteErrorBody: 'このレシピの削除中に問題が発生しました。もう一度お試しください。',
    deleteErrorPrimary: 'わかりました',
    cancelConfirmTitle: 'インポートを中止しますか?',
    cancelConfirmBody: 'レシピがインポートの待ち列から削除されます。',
    cancelConfirmPrimary: 'インポートを中止',
    cancelConfirmSecondary: '残す',
  },
  AskKiroCardContainer: {
    title: 'レシピアシスタント',
    ScaleAndConvert: {
      title: '分量と単位の変換',
    },
    AddToGroceryList: {
      title: '食料品リストに追加',
    },
  },
  GlobalLoadingFull: {
    title: 'ログイン中',
  },
  GlobalErrorModalText: {
    GeneralError: {
      title: 'エラーが発生しました',
      primaryButtonText: 'わかりました',
      body: '後ほどもう一度お試しください。',
    },
    FolderNotFound: {
      title: 'フォルダが見つかりません',
      body: 'お探しのフォルダは存在しません。',
    },
    FolderDeleted: {
      title: 'フォルダは削除されました',
      body: 'このフォルダは所有者によって削除されました。',
    },
    FolderLoadTimeout: {
      title: 'フォルダを読み込めませんでした',
      body: 'フォルダの読み込みに時間がかかりすぎています。接続を確認して、もう一度お試しください。',
    },
    BrowserError: {
      title: 'ブラウザエラー',
      bodyWithDescription: 'ブラウザで技術的なエラーが発生しました：{{error}}',
      loadFailed: 'ページを読み込めませんでした',
      serverError: 'サーバーエラー（{{status}}）',
    },
    BrowserContentBlocked: {
      title: 'コンテンツをブロックしました',
      body: '不適切な内容が含まれている可能性があるため、このウェブサイトまたは検索をブロックしました。',
      bodyInappropriateTerms:
        '検索語句またはURLに、セーフブラウジングで許可されていない言葉が含まれています。',
      bodyAppStoreViolation:
        'アプリストアのガイドラインに違反する内容が含まれている可能性があるため、このウェブサイトをブロックしました。',
    },
    BrowserInvalidUrl: {
      title: 'URLが無効です',
      body: '有効なウェブサイトのアドレスを入力してください。',
    },
    BrowserPageLoadError: {
      refused:
        'このサイトはブラウザの別のタブでしか開けません。レシピはリンクからインポートできます。',
      title: 'ブラウザエラー',
      body: 'ページを読み込めませんでした。もう一度お試しください。',
    },
  },
  ErrorMessages: {
    RecipeImport: {
      title: 'レシピをインポートできませんでした',
      failedToProcess: 'レシピを処理できませんでした',
      unusablePhotos:
        '一度に取り込める写真は{{most}}枚までです。形式はJPG、PNG、HEIC、WebPのいずれか、サイズは1枚{{megabytes}}MB以下にしてください。',
      networkError:
        'ネットワークまたは接続のエラーです。インターネット接続を確認して、もう一度お試しください。',
      MultipleImages: {
        title: '複数の画像があります',
        message: '別々のレシピの画像ですか? それとも同じレシピの複数のページですか?',
        differentRecipes: '別々のレシピ',
        sameRecipe: '同じレシピ',
      },
    },
    Buttons: {
      tryAgain: 'もう一度試す',
      cancel: 'キャンセル',
      ok: 'わかりました',
    },
    General: {
      title: '申し訳ありません',
      body: '問題が発生しました。チームが対応中ですので、ご安心ください。',
    },
  },
  CreateRecipe: {
    title: 'レシピを作成',
    header: {
      Next: '次へ',
    },
    RecipeNameCard: {
      TitleExpanded: 'レシピの名前は?',
      TitleCollapsed: '名前',
      About: '概要',
    },
    SaveToFolder: {
      title: 'フォルダに保存',
      save: '保存',
      newFolder: '新しいフォルダ',
    },
  },
  UseRecipeFieldInfo: {
    EditRecipeName: {
      NamePlaceholder: 'レシピ名を入力',
      AboutPlaceholder: '説明を入力',
      Rules: {
        Required: '名前は必須です',
      },
    },
  },
  RecipeMediaCard: {
    title: '写真',
  },
  RecipeNotesCard: {
    title: 'メモ',
    placeholder: '+ メモを追加',
  },
  RecipeDirectionsCard: {
    title: '作り方',
    addStep: '+ 次の手順を追加',
    step: '手順',
    sectionPlaceholder: '作り方（セクション）',
    directionPlaceholder: '+ 手順を追加...',
    sectionDialogueModal: {
      title: 'セクションを削除しますか?',
      body: 'このセクションの手順もすべて削除されます。',
      primaryButtonText: 'はい、セクションを削除します',
      secondaryButtonText: 'キャンセル',
    },
    directionDialogueModal: {
      title: 'この手順を削除しますか?',
      primaryButtonText: 'はい、手順を削除します',
      body: 'この手順は削除されます。',
    },
  },
  RecipeIngredientsCard: {
    title: '材料',
    sectionPlaceholder: '材料（セクション）',
    ingredientPlaceholder: '+ 材料を追加...',
    ingredientCount_one: '材料{{count}}点',
    ingredientCount_other: '材料{{count}}点',
    rules: {
      Required: '材料は1つ以上必要です',
    },
    dialogueModal: {
      title: 'セクションを削除しますか?',
      body: 'このセクションの材料もすべて削除されます。',
      primaryButtonText: 'はい、セクションを削除します',
      secondaryButtonText: 'キャンセル',
    },
  },
  Editor: {
    Edit: '{{name}} を編集',
    Delete: '{{name}} を削除',
    Photo: '写真{{number}}',
    Play: '動画を再生',
    Fewer: '減らす',
    More: '増やす',
    SaveFailed: 'レシピを保存できませんでした。もう一度お試しください。',
    PhotosFailed:
      '一部の写真をアップロードできませんでした。接続を確認して、もう一度お試しください。',
  },
  RecipeDetailsCard: {
    title: '詳細',
    Servings: '人数',
    Prep: '下準備',
    Cook: '調理',
  },
  EditNote: {
    footer: {
      DialogueModal: {
        title: 'メモを削除しますか?',
        primaryButtonText: 'はい、削除します',
        secondaryButtonText: 'キャンセル',
      },
    },
  },
  RecipeDescriptionInputPresenter: {
    DialogueModal: {
      title: '戻りますか?',
      body: '説明を保存せずに終了します',
      primaryButtonText: 'はい、戻ります',
      secondaryButtonText: 'キャンセル',
    },
  },
  ScanScreen: {
    Header: '画像からインポート',
    title1: 'まずは写真から',
    subtitle1: '写真を3枚まで撮ると、Tavoがレシピをインポートします',
    title2: 'きれいな1枚を',
    subtitle2: '材料と作り方が写っている写真を使うと、レシピをインポートしやすくなります。',
    takePhotos: '写真を撮る（3枚まで）',
    PermissionRequired: '許可が必要です',
    PleaseAllowAccess: '画像を選択するには、写真ライブラリへのアクセスを許可してください。',
    OpenSettings: '設定を開く',
    Cancel: 'キャンセル',
  },
  ScanImageUpload: {
    Header: '画像をアップロード',
    title1: 'ライブラリの写真を選択',
    subtitle1: '写真を3枚まで選ぶと、Tavoがレシピをインポートします',
    title2: 'きれいな1枚を',
    subtitle2: '材料と作り方が写っている写真を使うと、レシピをインポートしやすくなります。',
    title3: '明るく、くっきりと',
    subtitle3: '細かい部分まで見えるように、明るくムラのない光で撮った画像を使ってください。',
    subtitle4: 'このメッセージを今後表示しない',
    selectFromGallery: 'ギャラリーから選択（3枚まで）',
  },
  ScanPending: {
    textroations: {
      ScanningRecipe: 'レシピをスキャンしています',
      FindingAttributes: 'レシピの情報を探しています',
      FormattingRecipe: 'レシピを整えています',
      GeneratingDirections: '作り方をまとめています',
      FindingNotes: 'メモを探しています',
      Gatheringnecessaryequipment: '必要な道具をまとめています',
      Finalizing: '仕上げています',
    },
  },
  RecipeInfo: {
    Share: '共有',
    Recipe: 'レシピ •',
    DeleteRecipe: 'レシピを削除',
    RemoveRecipeFromFolder: 'このフォルダからレシピを外す',
    DialogueModal: {
      title: 'レシピを外すフォルダ：',
      remove: '外す',
      delete: '削除',
      body1: ' は ',
      body2: ' このフォルダを共有している全員に反映されます。',
      primaryButtonText: 'はい、',
      secondaryButtonText: 'キャンセル',
      removed: 'フォルダから外され、',
      deleted: '削除され、',
      titleRemove: '「{{name}}」からレシピを外しますか?',
      titleDelete: '「{{name}}」を削除しますか?',
    },
  },
  RecipeActionsMenu: {
    Deleting: 'レシピを削除中...',
    AddToFolder: 'フォルダに追加',
    Edit: '編集',
    Share: '共有',
    DeleteRecipe: 'レシピを削除',
    DialogueModal: {
      title: '「{{recipeName}}」を削除しますか?',
      body1: '「{{recipeName}}」は完全に削除されます。この操作は取り消せません。',
      primaryButtonText: 'はい、削除します',
      secondaryButtonText: 'キャンセル',
    },
  },
  FolderActionsMenu: {
    Title: 'フォルダの操作',
    ViewersCannotInvite: '閲覧者は招待できません',
    Deleting: 'フォルダを削除中...',
    Share: '共有',
    Edit: '編集',
    DeleteFolder: 'フォルダを削除',
    DeleteFolderModal: {
      title: 'このフォルダを削除しますか?',
      body: 'は完全に削除されます。この操作は取り消せません。',
      primaryButtonText: 'はい、削除します',
      secondaryButtonText: 'キャンセル',
    },
  },
  CreatorActionsMenu: {
    Title: 'クリエイターの操作',
    ViewProfile: 'プロフィールを見る',
    Share: '共有',
  },
  FolderListItem: {
    Recipes_one: '件のレシピを保存済み',
    Recipes_other: '件のレシピを保存済み',
    NoRecipes: '保存したレシピはありません',
  },
  GeneralErrorModal: {
    title: 'エラー',
    body: '後ほどもう一度お試しください',
    primaryButtonText: 'わかりました',
  },
  AuthScreens: {
    OrSocial: 'または',
    InputFields: {
      Email: 'メールアドレス',
      Password: 'パスワード',
    },
    SignUp: {
      Title: 'アカウントを作成',
      SocialButtons: {
        Google: 'Googleで続ける',
        Apple: 'Appleで続ける',
      },
      SignUpButton: '登録',
      PasswordRequirements:
        'パスワードは8文字以上にしてください。記号を1つ以上含めることをおすすめします。',
      FormRules: {
        Email: {
          Required: 'メールアドレスは必須です',
          Error: '有効なメールアドレスを入力してください。',
        },
        Password: {
          Required: 'パスワードは必須です',
          Error: 'パスワードは8文字以上にしてください。',
        },
      },
      SignUpError: {
        Unknown: '問題が発生しました。後ほどもう一度お試しください',
        AccountAlreadyExistsError: 'このメールアドレスはすでにアカウントに登録されています。',
      },
    },
    Login: {
      Title: 'ログイン',
      ForgotPasswordButton: 'パスワードをお忘れですか?',
      LogInButton: 'ログイン',
      SocialButtons: {
        Google: 'Googleで続ける',
        Apple: 'Appleで続ける',
      },
      FormRules: {
        Email: {
          Required: 'メールアドレスは必須です',
          Error: '有効なメールアドレスを入力してください。',
        },
        Password: {
          Required: 'パスワードは必須です',
          Error: 'パスワードは必須です',
        },
      },
      LoginError: {
        UserNotFound: 'メールアドレスまたはパスワードが正しくありません',
        Unknown: '問題が発生しました。後ほどもう一度お試しください',
      },
    },
    ForgotPassword: {
      FormRules: {
        Email: {
          Required: 'メールアドレスは必須です',
          Error: '有効なメールアドレスを入力してください。',
        },
      },
      Description:
        'ログインに使用しているメールアドレスを入力してください。パスワードをリセットするためのメールをお送りします。',
      SendLinkButton: 'リンクを送信',
      Title: 'パスワードを忘れた場合',
      DialogueModal: {
        Title: '受信トレイをご確認ください',
        Body: 'このメールアドレスのアカウントがある場合は、パスワードをリセットするためのメールをお送りしました。受信トレイをご確認ください。',
        PrimaryButtonText: 'わかりました',
      },
      Error: {
        Unknown: '問題が発生しました。後ほどもう一度お試しください',
      },
    },
  },
  GlobalErrorModal: {
    ShareLinkError: {
      title: 'リンクを共有できませんでした',
      body: 'ご不便をおかけして申し訳ありません。後ほどもう一度お試しください',
      primaryButtonText: 'わかりました！',
    },
    RecipeProcessingError: {
      title: 'レシピを処理できませんでした',
      body: 'ご不便をおかけして申し訳ありません。ご安心ください。レシピの処理が終わり次第お知らせします',
      primaryButtonText: 'わかりました！',
    },
    BrowserError: {
      title: 'ブラウザからのレシピを処理できませんでした',
      body: 'ご不便をおかけして申し訳ありません。ご安心ください。レシピの処理が終わり次第お知らせします',
      primaryButtonText: 'わかりました！',
    },
    RecipeScanningError: {
      title: 'レシピをスキャンできませんでした',
      body: 'ご不便をおかけして申し訳ありません。ご安心ください。レシピのスキャンが終わり次第お知らせします',
      primaryButtonText: 'わかりました！',
    },
    GenericError: {
      title: '問題が発生しました',
      body: 'もう一度お試しください。',
    },
  },
  RecipePreviewScreen: {
    MenuOptions: {
      SaveToKitchen: 'このレシピを保存',
      EditRecipe: 'レシピを編集',
      DeleteRecipe: 'レシピを削除',
      AddToFolder: 'フォルダに追加',
      ExportAsPDF: 'PDFで書き出す',
      ReportAnIssue: '問題を報告',
    },
    Timer: {
      Prep: '下準備',
      Cook: '調理',
      AlreadyRunning: 'タイマーはすでに作動中です',
      Replace: '置き換える',
    },
    LeaveCooking: {
      title: 'このレシピを閉じますか？',
      body: 'タイマーとチェックは失われます。',
    },
    ActionButtons: {
      Servings_one: '{{count}}人分',
      Servings_other: '{{count}}人分',
      Share: '共有',
    },
    Translation: {
      Translating: 'レシピを翻訳中...',
      ErrorTitle: '翻訳できませんでした',
      ErrorMessage: 'レシピを翻訳できませんでした。もう一度お試しください。',
    },
    MultiTabButton: {
      Ingredients: '材料',
      Directions: '作り方',
    },
    NotesCard: {
      title: 'メモ',
    },
    NutritionFactsCard: {
      title: '栄養 • 1人分',
      calories: 'カロリー',
      dailyValue: '1日の目安',
      protein: 'たんぱく質',
      carbs: '炭水化物',
      fat: '脂質',
      perServing: '1人分あたり',
      dayCal: '1日{{calorieGoal}}kcalの食事',
      Macronutrients: {
        title: '主要栄養素',
        Carbohydrates: '炭水化物',
        Protein: 'たんぱく質',
        Fiber: '食物繊維',
        'Saturated Fat': '飽和脂肪酸',
        'Trans Fat': 'トランス脂肪酸',
        Fat: '脂質',
        Sugar: '糖類',
        Cholesterol: 'コレステロール',
        Sodium: 'ナトリウム',
      },
      Vitamins_and_Minerals: {
        title: 'ビタミンとミネラル',
        Minerals: {
          Calcium: 'カルシウム',
          Iron: '鉄',
          Phosphorus: 'リン',
          Potassium: 'カリウム',
          Zinc: '亜鉛',
          Copper: '銅',
          Manganese: 'マンガン',
          Selenium: 'セレン',
          Magnesium: 'マグネシウム',
        },
        Vitamins: {
          'Vitamin A': 'ビタミンA',
          'Vitamin B': 'ビタミンB',
          'Vitamin B1': 'ビタミンB1',
          'Vitamin B2': 'ビタミンB2',
          'Vitamin B3': 'ビタミンB3',
          'Vitamin B5': 'ビタミンB5',
          'Vitamin B6': 'ビタミンB6',
          'Vitamin B12': 'ビタミンB12',
          'Vitamin C': 'ビタミンC',
          'Vitamin D': 'ビタミンD',
          'Vitamin E': 'ビタミンE',
          'Vitamin K': 'ビタミンK',
          Folate: '葉酸',
        },
      },
      Other_Nutrients: {
        title: 'その他の栄養素',
      },
    },
    DialogueModal: {
      title: 'レシピを削除しますか?',
      primaryButtonText: 'はい、レシピを削除します',
      secondaryButtonText: 'キャンセル',
    },
    PlatesEducation: {
      NewFeatureBadge: '新機能',
      Title: 'できあがりを見せましょう',
      Subtitle: '作ったレシピに自分の写真を追加できます',
      CtaUpload: '最初のお皿をアップロードする',
    },
    ReduceRecipeCostEducation: {
      Title: 'レシピの費用を抑える',
      Subtitle: 'どのレシピも、もっとお手頃に。',
      CtaTryItNow: '今すぐ試してみよう',
    },
    LoadingNutrition: '栄養情報を読み込み中...',
    ErrorModals: {
      RecipeNotFound: {
        Title: 'レシピが見つかりません',
        Message: 'このレシピは見つかりませんでした。',
      },
    },
    ForkedRecipe: {
      Title: 'あなたが編集',
    },
  },
  RecipePreviewScreenAddRecipeToGroceryList: {
    HeaderTitle: '食料品リストにレシピを追加',
    Subtitle: '食料品に追加',
    AddButton_one: '{{count}}点を追加',
    AddButton_other: '{{count}}点を追加',
    DialogueModal: {
      Title: 'レシピは追加済みです',
      Body: '{{recipeName}} はすでにこの食料品リストにあります。今ある材料を置き換えますか?',
      PrimaryButtonText: '置き換える',
      SecondaryButtonText: 'キャンセル',
    },
  },
  RecipePreview: {
    Ingredients: '材料',
    Directions: '作り方',
    Notes: 'メモ',
    NoIngredients: 'この投稿に材料が見つかりません',
    NoIngredientsSubtext: '投稿者が材料を文章で載せていません',
    NoDirections: 'この投稿に作り方が見つかりません',
    NoDirectionsSubtext: '投稿者が作り方を文章で載せていません',
    DmcaUnavailable: 'レシピを利用できません',
    DmcaUnavailableSubtext: '投稿者が削除しました。',
    ReportMissingInfo: '不足している情報を報告',
    ImportOutcome: {
      SeeWhyLink: 'この理由について',
      EducationCta: '正しい共有方法を見る',
      Platform: {
        Instagram: 'Instagram',
        TikTok: 'TikTok',
        YouTube: 'YouTube',
        Pinterest: 'Pinterest',
        Facebook: 'Facebook',
        Web: 'ウェブサイト',
        Photo: '写真',
        Text: 'テキスト',
        Source: '元のサイト',
      },
      AccessBlocked: {
        GeneralTitle: 'この{{platform}}の投稿にアクセスできません',
        GeneralSubtext:
          'この投稿は非公開か、ログインが必要です。Tavoがインポートできるのは、{{platform}}で読み取りが許可されている公開コンテンツのみです。',
        IngredientsTitle: '材料を取得できません',
        IngredientsSubtext:
          'この{{platform}}の投稿は、非公開か制限付き、またはログインが必要です。',
        DirectionsTitle: '作り方を取得できません',
        DirectionsSubtext: 'この{{platform}}の投稿は、非公開か制限付き、またはログインが必要です。',
      },
      ContentGone: {
        GeneralTitle: 'この{{platform}}の投稿はもう利用できません',
        GeneralSubtext: '投稿者が削除したか、非公開に変更した可能性があります。',
        IngredientsTitle: '材料を取得できません',
        IngredientsSubtext: '元の{{platform}}の投稿にはもうアクセスできません。',
        DirectionsTitle: '作り方を取得できません',
        DirectionsSubtext: '元の{{platform}}の投稿にはもうアクセスできません。',
      },
      UnsupportedFormat: {
        GeneralTitle: 'このリンクの形式には対応していません',
        GeneralSubtext:
          '投稿の固定URLを使用してください（一時的な共有リンクや期限切れのリンクは使えません）。',
      },
      NotARecipePhoto: {
        GeneralTitle: 'レシピの画像ではないようです',
        GeneralSubtext:
          '材料と手順の両方が写った、鮮明な写真かスクリーンショットをお試しください。',
        SectionTitle: 'レシピの画像ではないようです',
        SectionSubtext: '材料と作り方の文章がすべて写った、もっと鮮明な画像をお試しください。',
      },
      NotRecipeText: {
        GeneralTitle: '完全なレシピのテキストではないようです',
        GeneralSubtext: '分量付きの材料と、順を追った作り方を貼り付けてください。',
        SectionTitle: '完全なレシピのテキストではないようです',
        SectionSubtext: '材料の分量と、わかりやすい調理手順を含めてください。',
      },
      LinkDidNotWork: {
        GeneralTitle: 'この{{platform}}のリンクを開けませんでした',
        GeneralSubtext:
          '{{platform}}からもう一度Tavoに共有するか、投稿の完全なURLをコピーし直してください。',
      },
      TransientRetry: {
        GeneralTitle: '{{platform}}との接続に問題があります',
        GeneralSubtext: '通常は一時的なものです。数分後にもう一度お試しください。',
      },
      SomethingWentWrong: {
        GeneralTitle: 'このインポートを完了できませんでした',
        GeneralSubtext:
          'もう一度お試しください。繰り返し起こる場合はご報告ください。調査いたします。',
      },
      NoRecipeDetected: {
        Social: {
          GeneralTitle: 'この{{platform}}の投稿に完全なレシピが見つかりませんでした',
          GeneralSubtext:
            'キャプションと取得できる情報を確認しましたが、材料と手順が十分に見つかりませんでした。',
          IngredientsTitle: 'この{{platform}}の投稿に材料が見つかりません',
          IngredientsSubtext:
            'レシピは動画の中、コメント、または外部リンクにだけあるのかもしれません。',
          DirectionsTitle: 'この{{platform}}の投稿に作り方が見つかりません',
          DirectionsSubtext:
            '作り方は動画の中、コメント、または外部リンクにだけあるのかもしれません。',
        },
        Blog: {
          GeneralTitle: 'このページにレシピが見つかりませんでした',
          GeneralSubtext: 'ページは読み込めましたが、レシピ専用のページではないようです。',
          IngredientsTitle: 'このページに材料が見つかりません',
          IngredientsSubtext:
            'トップページ、カテゴリ、検索結果のページではなく、レシピのURLを直接お試しください。',
          DirectionsTitle: 'このページに作り方が見つかりません',
          DirectionsSubtext:
            'トップページ、カテゴリ、検索結果のページではなく、レシピのURLを直接お試しください。',
        },
        Image: {
          GeneralTitle: 'この画像からレシピを読み取れませんでした',
          GeneralSubtext: '画像が鮮明で、レシピの文章がすべて見えることを確認してください。',
          IngredientsTitle: 'この画像に材料が見つかりません',
          IngredientsSubtext: '材料がすべて写った、もっと鮮明な画像をお試しください。',
          DirectionsTitle: 'この画像に作り方が見つかりません',
          DirectionsSubtext: '手順がすべて写った、もっと鮮明な画像をお試しください。',
        },
        Note: {
          GeneralTitle: 'このテキストに完全なレシピが見つかりませんでした',
          GeneralSubtext: '材料の分量と順を追った作り方を加えると、うまくいきやすくなります。',
          IngredientsTitle: 'このテキストに材料が見つかりません',
          IngredientsSubtext: '材料の名前と分量を加えてください（例：小麦粉1カップ）。',
          DirectionsTitle: 'このテキストに作り方が見つかりません',
          DirectionsSubtext: 'わかりやすく順を追った手順を加えてください。',
        },
      },
      SeeWhy: {
        Title: 'インポートの詳細',
        Headline: '{{platform}}で起きたこと',
        ReasonsTitle: 'うまくいかなかった理由',
        NextStepsTitle: '次にお試しください',
        AccessBlocked: {
          Bullet1: 'この投稿は{{platform}}で非公開か制限付き、またはログインが必要です。',
          Bullet2: '公開投稿のリンクか、レシピのウェブページのURLを教えてもらいましょう。',
          Bullet3: 'または、材料と手順を手動で貼り付けてください。',
        },
        ContentGone: {
          Bullet1: 'この{{platform}}の投稿は、削除されたか非公開になった可能性があります。',
          Bullet2: '{{platform}}で元のリンクを開いて、まだ見られるか確認してください。',
        },
        UnsupportedFormat: {
          Bullet1: 'この種類のリンクはインポートできません。',
          Bullet2: '固定の投稿、リール、動画、またはレシピのURLを共有してください。',
        },
        NotARecipePhoto: {
          Bullet1: 'この画像からレシピの文章を見つけられませんでした。',
          Bullet2: '材料と手順がはっきりすべて写るように、写真を撮り直してください。',
        },
        NoRecipeDetected: {
          Social: {
            Bullet1: 'この投稿には、レシピの文章が十分にありませんでした。',
            Bullet2: '完全なレシピは、コメント、プロフィールのリンク、ウェブサイトによくあります。',
            Bullet3: 'そのリンクをインポートするか、レシピの文章を貼り付けてください。',
          },
          Blog: {
            Bullet1: 'このリンクはレシピではないページ（トップページやカテゴリなど）のようです。',
            Bullet2: '材料と作り方が載っているレシピのURLを直接使用してください。',
          },
          Image: {
            Bullet1: '画像の文字が読みにくく、レシピを正しく取り出せませんでした。',
            Bullet2: '材料と手順がすべて写った、より解像度の高い画像を使用してください。',
          },
          Note: {
            Bullet1: 'このテキストには、材料と作り方の両方がそろっていませんでした。',
            Bullet2: '分量と順番どおりの手順がそろったレシピを貼り付けてください。',
          },
        },
        NotRecipeText: {
          Bullet1: 'テキストは見つかりましたが、完全なレシピの形ではありませんでした。',
          Bullet2: '材料の分量と調理手順を加えて、もう一度お試しください。',
        },
        LinkDidNotWork: {
          Bullet1: 'この{{platform}}のリンクは、不完全か期限切れの可能性があります。',
          Bullet2: '{{platform}}で投稿を開き、もう一度Tavoに共有してください。',
        },
        TransientRetry: {
          Bullet1: '現在、{{platform}}がアクセスを制限している可能性があります。',
          Bullet2: '少し待ってから、同じリンクをもう一度お試しください。',
        },
        TryNext: {
          Instagram: {
            Bullet1: '公開投稿のURLを共有してください（非公開のコンテンツは使えません）。',
            Bullet2: 'レシピがキャプションか一番上のコメントにあることを確認してください。',
            Bullet3:
              'レシピがプロフィールのリンク先にある場合は、そのページを直接インポートしてください。',
          },
          TikTok: {
            Bullet1: '公開されているTikTok動画のURLを共有してください。',
            Bullet2: 'キャプションかコメントにレシピの文章があるものを選んでください。',
            Bullet3:
              '投稿者がレシピのページにリンクしている場合は、そのリンクを直接インポートしてください。',
          },
          YouTube: {
            Bullet1: '公開動画のURLを共有してください。',
            Bullet2: '材料と手順が文章で載っている動画や説明欄を使用してください。',
            Bullet3: 'レシピが説明欄のリンク先にある場合は、そのページをインポートしてください。',
          },
          Pinterest: {
            Bullet1: 'ピンを開いて、そのURLを直接共有してください。',
            Bullet2: 'レシピの文章かレシピへのリンクがあるピンを使用してください。',
            Bullet3:
              'ピンがレシピサイトにリンクしている場合は、そのページを直接インポートしてください。',
          },
          Facebook: {
            Bullet1: '公開投稿のリンクを共有してください。',
            Bullet2: 'キャプションかコメントにレシピの文章がある投稿を使用してください。',
            Bullet3: '外部のレシピリンクがある場合は、そのページをインポートしてください。',
          },
          Web: {
            Bullet1:
              'レシピページそのもののURLを使用してください（トップページやカテゴリは使えません）。',
            Bullet2: '材料と作り方がページ上に表示されていることを確認してください。',
            Bullet3: '有料のページやブロックされたページは、できるだけ避けてください。',
          },
          Default: {
            Bullet1: '公開されているレシピへの直接のリンクを使用してください。',
            Bullet2: '材料と作り方がはっきり書かれたものがおすすめです。',
          },
        },
      },
    },
    NutritionPanel: {
      title: '栄養',
      calories: 'カロリー',
      dailyValue: '1日の目安',
      protein: 'たんぱく質',
      carbs: '炭水化物',
      fat: '脂質',
      perServing: '1人分あたり',
      dayCal: '1日{{calorieGoal}}kcalの食事',
    },
  },
  Reviews: {
    Title: 'レビュー',
    AnonymousUser: '匿名',
    YouBadge: 'あなた',
    ExampleBadge: '例',
    ReviewRecipe: 'レビューする',
    AddFirst: 'レビューする',
    EditYourReview: 'レビューを編集',
    ShowMore: 'レビューをもっと見る',
    LoadMoreError: 'レビューをさらに読み込めませんでした。タップしてもう一度お試しください。',
    RatingsLabel_one: '{{count}}件の評価',
    RatingsLabel_other: '{{count}}件の評価',
    ReviewsLabel_one: '{{count}}件のレビュー',
    ReviewsLabel_other: '{{count}}件のレビュー',
    DeleteError: '問題が発生しました。もう一度お試しください。',
    Cancel: 'キャンセル',
    Report: {
      Title: 'このレビューを報告しますか?',
      Subtitle: '問題の内容をお聞かせください',
      Confirm: '報告',
      DetailPlaceholder: '詳しい内容（任意）',
      SuccessTitle: '報告を送信しました',
      SuccessBody: 'お知らせいただきありがとうございます。チームが確認いたします。',
      Reasons: {
        inappropriate: '不適切な内容',
        spam: 'スパム',
        off_topic: '関係のない内容',
        harassment: '嫌がらせ',
        misinformation: '誤った情報',
        other: 'その他',
      },
    },
    Actions: {
      Edit: '編集',
      Delete: '削除',
      Report: '報告',
      SendFriendRequest: '友達リクエストを送信',
    },
    RatingStep: {
      Title: 'レシピはいかがでしたか?',
      Subtitle: 'あなたの体験をコミュニティに共有しましょう',
    },
    PhotoStep: {
      RemovePhoto: '写真を削除',
      Title: '写真を追加',
      Subtitle:
        '料理のできあがりをコミュニティに見せましょう。（任意ですが、ぜひ見せてください！）',
      AddPhoto: '写真を追加',
      TakePhoto: '写真を撮る',
      Preview: 'プレビュー',
    },
    TextStep: {
      Title: 'レビューを書く',
      Subtitle: '役に立つ情報をコミュニティに共有しましょう',
      Placeholder: '変えてみたい点は? 代わりの材料、コツ、アレンジなど...',
    },
    Confirmation: {
      Title: '共有いただきありがとうございます',
      Subtitle:
        'このようなレビューが、毎日誰かの料理に役立っています。これからもお待ちしています！',
    },
    WriteReview: {
      Back: '戻る',
      Next: '次へ',
      Done: '完了',
      ExitTitleEdit: '変更を破棄しますか?',
      DiscardChanges: '変更を破棄',
      KeepEditing: '編集を続ける',
      ExitTitleNew: 'レビューを破棄しますか?',
      DiscardReview: 'はい、破棄します',
      KeepWriting: '書き続ける',
      ProfanityTitle: 'レビューは送信されませんでした',
      ProfanityError: 'レビューに不適切な表現が含まれています。修正してから送信してください。',
      ErrorTitle: 'レビューを送信できませんでした',
      ErrorBody: '問題が発生しました。もう一度お試しください。',
      PhotoNotAdded: 'レビューは保存されましたが、写真を追加できませんでした。',
      ReplacePlateTitle: '今あるプレートを置き換えますか?',
      ReplacePlateBody: 'このレシピの今のプレートが、レビューの写真に置き換わります。',
      ReplacePlateConfirm: 'はい、置き換えます',
      ReplacePlateCancel: 'キャンセル',
    },
    YourReviews: {
      ViewRecipe: 'レシピを見る',
      EmptyFirstTitle: '最初のレシピをレビューしましょう！',
      EmptyTasteLine: 'あなたのレビューからTavoが好みを学びます',
      EmptyCta: 'レビューする',
      EmptyTitle: 'レビューはまだありません',
      FriendsOnly: 'レビューは友達にのみ公開されています。',
      EmptySubtitle: 'レシピを評価してレビューすると、ここに表示され、いつでも振り返れます。',
      DeleteTitle: 'レビューを削除しますか?',
      DeleteError: 'レビューを削除できませんでした。もう一度お試しください。',
      ConfirmDelete: '削除',
      CancelDelete: 'キャンセル',
    },
    ShareCTA: {
      Title: 'レシピをレビューしました！',
      ShareButton: 'このレシピをシェアする',
      MaybeLater: 'あとで',
      ShareMessage: 'Tavoで{{recipeName}}をレビューしました！「{{reviewText}}」',
      ReviewCount: '{{ordinalCount}}',
      ShareMessageRatingOnly: 'Tavoで{{recipeName}}に星{{stars}}つを付けました！',
    },
    ShowMoreText: 'もっと見る',
  },
  ReportAnIssue: {
    Header: '問題を報告',
    title: 'このレシピのインポートに関する問題を報告',
    subtitle: '修正できるように、レシピのインポートで起きた問題をお知らせください！',
    AddDetails: '詳細を追加',
    subtitle2: '詳細をここに入力',
    NoIngredientsPresetDetails: '材料が表示されない',
    NoDirectionsPresetDetails: '作り方が表示されない',
    IssueAbout: 'どのような問題ですか?',
    subtitle3: '理由を選択',
    Cancel: 'キャンセル',
    IssueOptions: {
      Option1: '材料の問題',
      Option2: '作り方の問題',
      Option3: '両方',
      Option4: 'その他',
    },
    CharacterLimit: '文字',
    Submit: '送信',
    DialogueModal: {
      title: 'ご報告ありがとうございます！',
      body: 'いただいたご意見はTavoの改善に役立てます。早速対応いたします！',
      primaryButtonText: 'わかりました',
    },
  },
  Social: {
    FriendsSection: {
      Title: '友達',
      AddFriendButton: '友達を追加',
    },
    FriendsPlates: {
      EmptyTitle: '友達が何を作っているか見てみましょう',
      NoPlatesTitle: '友達のプレートはまだありません',
      AddFriendsCta: '友達を探す',
      SectionTitle: '友達のプレート',
    },
    TrendingPlates: {
      SectionTitle: '話題のプレート',
    },
    CreatorsSection: {
      Title: 'クリエイター',
    },
  },
  Creator: {
    Main: {
      title: 'クリエイター',
      Explore: '見つける',
      Following: {
        title: 'フォロー中',
        Following: 'フォロー中',
        Empty: 'フォローしているクリエイターがここに表示されます',
      },
      Search: {
        Empty: 'ユーザー名を入力してクリエイターを検索',
        Error: '問題が発生しました。後ほどもう一度お試しください',
        title: 'クリエイターを検索',
      },
    },
    Profile: {
      follow: 'フォローする',
      following: 'フォロー中',
      editProfile: 'プロフィール編集',
    },
    Settings: {
      title: 'クリエイタープロフィールの設定',
      CreatorAccount: {
        title: 'クリエイターアカウント',
        ShareProfile: {
          title: 'プロフィールを共有',
          ShareProfile: 'プロフィールを共有',
          CopyLink: 'リンクをコピー',
        },
        ManageFolders: {
          title: 'フォルダを管理',
        },
        ManageRecipes: 'レシピを管理',
        Earnings: {
          title: 'あなたの収益',
          AddPayoutMethod: {
            title: '受け取り方法を追加',
            body: 'お支払いのために、送金先をお知らせください。',
            Close: '閉じる',
            SetUpPayouts: '受け取りを設定',
          },
          TotalEstimatedRewards: {
            title: 'これまでの推定報酬の合計',
            ViewBalance: '残高を見る',
          },
          OverView: {
            title: '概要',
            Last30days: '過去30日間',
            EstimatedRewards: '推定報酬',
            TotalSubscriptions: '登録件数の合計',
          },
        },
        PaymentsAndPayouts: '支払いと受け取り',
      },
    },
    Search: {
      NoRecipesSearch: '検索に一致するレシピが見つかりませんでした。',
      NoFoldersSearch: '検索に一致するフォルダが見つかりませんでした。',
      NoRecipesDatabase: 'このクリエイターのレシピはまだありません',
      NoFoldersDatabase: 'このクリエイターのフォルダはまだありません',
    },
    Errors: {
      CreatorNotFound: {
        Message: 'クリエイターが見つかりません',
        ButtonText: '戻る',
      },
    },
  },
  ExportMarkdownBottomSheet: {
    SelectSectionsToInclude: '含めるセクションを選択',
    Preview: 'プレビュー',
    Copy: 'コピー',
    Copied: 'コピーしました！',
    MarkdownOptions: {
      RecipeName: 'レシピ名',
      Description: '説明',
      Times: '時間（下準備、調理、合計）',
      Servings: '人数',
      Ingredients: '材料',
      Directions: '作り方',
      Notes: 'メモ',
      Nutrition: '栄養情報',
    },
    Exporting: '書き出し中...',
    Export: '書き出す',
    ShareRecipeAsPDF: '{{recipeName}}をPDFで共有',
    ExportError: 'レシピを書き出せませんでした',
  },
  RecipeMarkdownFormatter: {
    RecipeName: 'レシピ名',
    Description: '説明',
    Times: {
      Prep: '下準備',
      Cook: '調理',
      Total: '合計',
    },
    Servings: '人数',
    Ingredients: '材料',
    Directions: '作り方',
    Notes: 'メモ',
    Nutrition: '栄養情報',
    TotalCalories: '総カロリー',
    Fat: '脂質',
    Carbohydrates: '炭水化物',
    Protein: 'たんぱく質',
  },
  CreatorKitchen: {
    Header: {
      Title: {
        Recipes: 'レシピを管理',
        Folders: 'フォルダを管理',
        Default: 'キッチンを管理',
      },
      Filter: {
        All: {
          Recipes: 'すべてのレシピ',
          Folders: 'すべてのフォルダ',
        },
        Private: '非公開 • あなたのみ',
        PublicFree: '公開 • 無料',
        Default: 'フィルター',
      },
    },
    CreateNew: {
      Recipe: '新しいレシピを作成',
      Folder: '新しいフォルダを作成',
      Default: '新規作成',
    },
    SearchFieldHint: {
      Recipes: 'レシピを検索...',
      Folders: 'フォルダを検索...',
      Default: '検索...',
    },
    SyncRecipes: 'レシピを同期',
  },
  SentryDefaultFallback: {
    title: '問題が発生しました',
    subtitle: '現在うまく読み込めません。しばらくしてからもう一度お試しください。',
    reportIssue: '問題を報告',
    backToHome: 'ホームに戻る',
  },
  UserProfile: {
    Friends: '友達',
    Recipes: 'レシピ',
    Folders: 'フォルダ',
    EmptyState: {
      title: '表示できるレシピやフォルダはまだありません。',
    },
    DialogueModal: {
      title: 'フォローを解除しますか?',
      primaryButtonText: 'はい、解除します',
      secondaryButtonText: 'キャンセル',
    },
    Privacy: {
      Private: 'このアカウントは非公開です',
      Follow: '友達になるとフォルダとレシピを見られます。',
    },
    FollowingLabel: 'フォロー中',
    Follow: 'フォローする',
    FoldersScreen: {
      Title: '{{name}}さんのフォルダ',
      Empty: 'フォルダはまだありません。',
    },
  },
  UserPlates: {
    Title: '{{name}}さんのプレート',
  },
  Favorites: {
    Title: 'お気に入り',
    Edit: '編集',
    Done: '完了',
  },
  ChooseFavoritePlate: {
    Title: 'お気に入りのプレートを選ぶ',
    EligibilityNote: 'お気に入りにできるのは、レシピにリンクしたプレートのみです',
    EmptyTitle: '表示できるプレートはまだありません',
    EmptySubtitle: 'レシピを開く → お皿の写真を追加 → ここに戻る',
    MakePublicTitle: 'プレートを公開しますか?',
    MakePublicBody: 'お気に入りは公開する必要があります。このプレートは現在非公開です。',
    MakePublicConfirm: 'はい、公開します',
    MakePublicCancel: 'キャンセル',
  },
  AddPlateModal: {
    AddPlate: 'お皿を追加',
    Adding: '追加中...',
    SavePlate: '保存',
    Saving: '保存中...',
    VisibilityPublic: '公開',
    VisibilityPrivate: '非公開',
    LinkRecipe: 'レシピをリンク',
    RecipeLinked: 'レシピをリンク済み',
  },
  LinkRecipeToPlate: {
    Title: 'プレートにレシピをリンク',
  },
  PlateActionsMenu: {
    Edit: '編集',
    ReplacePhoto: '写真を置き換える',
    Delete: '削除',
    ReplacePhotoModal: {
      Title: '今あるプレートを置き換えますか?',
      Subtitle: '選択したレシピにはすでにプレート（写真）があります',
      PrimaryButtonText: 'はい、置き換えます',
      SecondaryButtonText: 'キャンセル',
    },
    DeleteModal: {
      Title: 'プレートを削除しますか?',
      PrimaryButtonText: '削除',
      SecondaryButtonText: 'キャンセル',
    },
    DiscardModal: {
      Title: 'このプレートを破棄しますか?',
      Subtitle: '選択した写真は保存されません。',
      PrimaryButtonText: '破棄',
      SecondaryButtonText: '編集を続ける',
    },
  },
  PlateImageModal: {
    ReplacingPhoto: '写真を置き換え中…',
    DeletingPlate: 'プレートを削除中…',
    Like: 'いいね',
  },
  MyTasteProfile: {
    Title: '{{name}}さんのTavo',
    UnlockCard: {
      Title: '味覚プロファイルを解放しましょう',
      Subtitle_one:
        'レシピをあと{{count}}件保存すると、Tavoがあなたの好みに合うものをおすすめし始めます。',
      Subtitle_other:
        'レシピをあと{{count}}件保存すると、Tavoがあなたの好みに合うものをおすすめし始めます。',
      Count: '{{total}}件中{{count}}件',
      RecipesToGo_one: 'あと{{count}}件',
      RecipesToGo_other: 'あと{{count}}件',
    },
    AnalyzingCard: {
      Title: '味覚プロファイルを分析中',
      Subtitle:
        '準備は完了です。Tavoは保存したレシピから学習を続けています。しばらくしてからまたご覧ください。',
    },
    TasteDetails: {
      TasteUmami: '料理に感じる、うま味の深い味わい',
      TasteSweet: '料理やお菓子に広がる甘さ',
      TasteAromatics: '風味を作るハーブ、スパイス、香味野菜',
      TasteSpice: '料理全体に感じる辛さと温かみ',
      TasteAcidity: '料理を引き立てる柑橘の酸味とさわやかさ',
      TasteRichness: '料理に厚みを出す油分とクリーミーさ',
    },
  },
  YourPreferences: {
    Diet: {
      title: '食事スタイル',
      type1: '一般的な食事',
      type2: 'ヴィーガン',
      type3: 'ベジタリアン',
      type4: '地中海食',
      type5: 'ケト',
      type6: 'ペスカタリアン',
      type7: 'その他',
    },
    UnitDisplay: {
      descriptionTitle: '単位の設定',
      description: 'レシピの分量をTavoでどう表示するか選択してください。',
      type1: '元のまま',
      type2: 'メートル法',
      type3: '米国式',
      subtitle1: 'レシピどおり',
      subtitle2: 'g, mL, kg',
      subtitle3: 'カップ, oz, lb',
    },
    Currency: {
      descriptionTitle: 'レシピの費用に使う通貨',
      description: '費用の見積もりと節約額をTavoでどう表示するか選択してください。',
      countries: {
        US: 'アメリカ合衆国',
        CA: 'カナダ',
        EU: 'ユーロ',
        GB: 'イギリス',
        SE: 'スウェーデン',
        NO: 'ノルウェー',
        DK: 'デンマーク',
        PL: 'ポーランド',
        RO: 'ルーマニア',
        AU: 'オーストラリア',
        MX: 'メキシコ',
        BR: 'ブラジル',
        CO: 'コロンビア',
        AR: 'アルゼンチン',
        CL: 'チリ',
        PE: 'ペルー',
        UY: 'ウルグアイ',
        BO: 'ボリビア',
        PY: 'パラグアイ',
        VE: 'ベネズエラ',
        TR: 'トルコ',
        IL: 'イスラエル',
        SA: 'サウジアラビア',
        AE: 'アラブ首長国連邦',
        IN: 'インド',
        JP: '日本',
        KR: '韓国',
        MY: 'マレーシア',
        ZA: '南アフリカ',
        ID: 'インドネシア',
        VN: 'ベトナム',
        PH: 'フィリピン',
        EG: 'エジプト',
        BD: 'バングラデシュ',
        PK: 'パキスタン',
        NG: 'ナイジェリア',
        IR: 'イラン',
        RU: 'ロシア',
        CN: '中国',
      },
    },
    Nutrition: {
      descriptionTitle: '1日の目標カロリー',
      description: '1日の目標カロリーを設定すると、Tavoがあなたに合った栄養の目安を示します。',
      unit: 'kcal',
      description2: '目標にもよりますが、多くの方は1800～2500 kcalに設定しています。',
      saveChanges: '変更を保存',
    },
  },
  InviteSuccessModal: {
    YouInvitedFolder: '{{invitedNames}} を共有フォルダに招待しました',
    YouInvitedGroceryList: '{{invitedNames}} を食料品リストに招待しました',
    YouInvitedMealPlan: '{{invitedNames}} を食事プランに招待しました',
    Continue: '続ける',
    other: '人',
    others: '人',
  },
  PasswordlessAuth: {
    BottomSheet: {
      titleSignUp: '登録',
      titleLogin: 'ログイン',
      signInWithApple: 'Appleでログイン',
      signInWithGoogle: 'Googleでログイン',
      continueWithEmail: 'メールアドレスで続ける',
      termsPrefix: '続けると、Tavoの次の内容に同意したことになります',
      termsOfConditions: '利用規約',
      and: 'と',
      privacyPolicy: 'プライバシーポリシー',
    },
    EmailInput: {
      titleSignUp: '登録',
      titleSignIn: 'ログイン',
      emailLabel: 'メールアドレス',
      emailPlaceholder: 'メールアドレス',
      continueButton: '続ける',
      errorInvalidEmail: '有効なメールアドレスを入力してください',
      errorGeneric: '問題が発生しました。もう一度お試しください。',
    },
    VerifyCode: {
      title: 'メールアドレスの確認',
      subtitleNewAccount: '{{email}} に送信した6桁のコードを入力してください',
      subtitleExistingAccount: '{{email}} に送信した6桁のコードを入力してください',
      resend: '再送信',
      resending: '再送信中...',
      verifying: '確認中...',
      signInWithPassword: '代わりにパスワードでログイン',
      errorNoToken: '確認は完了しましたが、ログインできませんでした。もう一度お試しください。',
      errorAuthFailed: '認証できませんでした。もう一度お試しください。',
      errorGeneric: '問題が発生しました。もう一度お試しください。',
      errorResendFailed: 'コードを再送信できませんでした。もう一度お試しください。',
    },
    FormRules: {
      Email: {
        Required: 'メールアドレスを入力してください',
        Error: '有効なメールアドレスを入力してください',
      },
    },
  },
  Announcements: {
    Results_one: '結果は{{count}}件',
    Results_other: '結果は{{count}}件',
    RecipeSaved: 'レシピを保存しました: {{name}}',
    ImportFailed: 'インポートに失敗しました',
    TimeIsUp: '手順 {{number}}: 時間になりました',
    Moved: '{{count}}件中{{place}}番目',
    Deleted: '削除しました: {{name}}',
    ListLeft: 'リストから退出しました: {{name}}',
  },
  Sorting: {
    Move: '{{name}} を移動',
    Up: '上へ移動',
    Down: '下へ移動',
  },
  ImagePicker: {
    AddPhoto: '写真を追加',
    ChangePhoto: '写真を変更',
  },
  FriendInvite: {
    error: '友達の招待を承認できませんでした',
    notFoundError: 'この招待は無効か、すでに利用できません。',
    expiredError: 'この招待は有効期限が切れています。',
    alreadyProcessedError: 'この招待はすでに使用されています。',
    selfInviteError: '自分からの招待は承認できません。',
  },
  RecipeIngredientScanLoadingScreen: {
    ProgressBar: {
      Processing: 'リクエストを処理中...',
      Scanning: '材料をスキャン中...',
      Finishing: '仕上げ中...',
    },
    BottomContainer: {
      Title: 'お急ぎですか?',
      Subtitle: 'Tavoがバックグラウンドで保存します',
    },
  },
  TotalSavings: {
    DeletedSubtitle: 'この合計のもとになった節約レシピは削除されています',
    Title: '節約額の合計',
    HeaderTitle: '節約の内訳',
    TotalSavingsLabel: '節約額の合計',
    EmptyTitle: '節約額はまだありません',
    EmptySubtitle: 'レシピの費用を抑えて節約を始めましょう',
  },
  ReduceRecipeCost: {
    Title: 'レシピの費用を抑える',
    CardTitle: 'レシピの費用',
    EstimatedCostLabel: '費用の目安',
    ReducedCostLabel: '抑えた費用',
    TotalEstimatedCostLabel: '費用の目安の合計',
    IngredientsLabel: '材料',
    CostPerServingLabel: '1人分の費用',
    CostBreakdownHeader: '費用の内訳',
    SavingsBreakdownHeader: '節約の内訳',
    FindWaysToSave: '節約方法を探す',
    NothingToSave: 'このレシピには、これより安い材料は見つかりませんでした。',
    SaveOnRecipe: 'このレシピで節約する',
    TotalSavedLabel: '節約額の合計',
    PerServingLabel: '1人分あたり',
    SaveBadgePrefix: '節約 ',
    AlreadyBudgetFriendlyHeader: 'すでにお手頃です',
    SlideToSave: 'スライドして保存',
    SlideToSavePartial_one: 'スライドして{{count}}点の置き換えを保存',
    SlideToSavePartial_other: 'スライドして{{count}}点の置き換えを保存',
    Loading: {
      Analyzing: '材料を分析しています…',
      FindingSavings: 'このレシピの節約方法を探しています…',
      Reducing: 'レシピの費用を抑えています…',
      BottomTitle: '最もお得な方法を探しています',
      BottomSubtitle: '通常は数秒で終わります',
    },
    LoadingAnimationLabel: '計算中...',
  },
  WhatIsNewEducation: {
    HomeButton: '新着情報',
    Header: {
      Title: 'Tavoプロフィール登場',
      Subtitle: 'あなたの料理の個性に、ついに居場所ができました。',
    },
    Features: {
      Feature_1_Your_Plates: {
        Title: 'あなたのプレート',
        Subtitle: '作った料理も食べた料理も、すべて記録。',
      },
      Feature_2_Taste_Profile: {
        Title: '味覚プロファイル',
        Subtitle: '保存したすべてのレシピなどから作られます。',
      },
      Feature_3_Favorites: {
        Title: 'お気に入り',
        Subtitle: 'とっておきのプレートを4つ選んで、自分らしいプロフィールに。',
      },
      Feature_4_Social_Tab: {
        Title: 'ソーシャルタブ',
        Subtitle: '友達が最近作った料理を見てみましょう',
      },
    },
    Footer: {
      Title: 'プロフィールの準備ができました',
      Button: '始めましょう',
    },
    Badge: {
      SummerRelease: '夏のアップデート',
    },
  },
  Friends: {
    FollowingTab: 'フォロー中',
    FollowersTab: 'フォロワー',
    EmptyFollowingTitle: 'まだ誰もフォローしていません',
    EmptyFollowersTitle: 'フォロワーはまだいません',
    EmptyFollowersSubtitle: 'フォローされると、ここに表示されます。',
    FindFriendsCta: '友達を探す',
    RemoveFollowerTitle: '{{username}}さんをフォロワーから削除しますか?',
    RemoveFollowerPrimary: 'フォロワーを削除',
    RemoveFollowerSecondary: 'キャンセル',
    UnfollowAction: 'フォロー解除',
    RemoveFriendAction: '友達から削除',
    UnfollowTitle: '{{username}}さんのフォローを解除しますか?',
    RemoveFriendTitle: '{{username}}さんを友達から削除しますか?',
    SearchPlaceholder: 'ユーザー名で検索',
    SuggestedTab: 'おすすめ',
    ContactsTab: '連絡先',
    SuggestedEmpty: '現在おすすめのユーザーはいません。',
    ContactsV2Placeholder: '一致する連絡先はまだありません。連絡先の方をTavoに招待しましょう。',
    InviteButton: 'Tavoを使っていない友達を招待',
    InviteRowButton: '招待する',
  },
  AllPlates: {
    Empty: 'プレートはまだありません',
  },
};
