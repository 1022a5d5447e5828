/*
 * Supplies the Korean interface text as one constant tree of strings, grouped by screen or
 * feature, with no logic of its own. A reader reaches a text by walking the nested keys, for
 * example Common, RelativeTime, JustNow, so the keys act as identifiers and only the values are
 * Korean. Values with double-brace markers such as {{count}} are templates, and the code that
 * displays them has to supply the named values. The catalogue type is a type-only import that is
 * erased on compilation, so it ties the shape of this tree to TextCatalogue at build time and adds
 * no runtime dependency.
 */
import type { TextCatalogue } from './catalogue';

/**
 * The annotation has the compiler check keys against TextCatalogue, but not the markers inside
 * strings, so keep marker names unchanged when rewording. Their order may change: '{{total}}개 중
 * {{count}}개' with total 20 and count 5 gives '20개 중 5개'. The _one and _other pairs hold identical
 * text because Korean nouns don't change with number; edit both together. Some values are sentence
 * fragments whose outer spaces matter, such as SaveBadgePrefix, so don't trim them. Limits written
 * as plain digits, like 500 in '{{count}}/500자', stay fixed whatever value is passed in.
 */
export const koTranslation: TextCatalogue = {
  Common: {
    RelativeTime: {
      JustNow: '방금 전',
      Minute_one: '{{count}}분 전',
      Minute_other: '{{count}}분 전',
      Hour_one: '{{count}}시간 전',
      Hour_other: '{{count}}시간 전',
      Day_one: '{{count}}일 전',
      Day_other: '{{count}}일 전',
      Month_one: '{{count}}개월 전',
      Month_other: '{{count}}개월 전',
      Year_one: '{{count}}년 전',
      Year_other: '{{count}}년 전',
    },
  },
  Home: {
    Recipes: {
      title: '레시피',
      CreateRecipe: {
        NextRecipe: '다음 레시피를 저장해 보세요!',
        FirstRecipe: '스마트 가져오기를 사용해 보세요!',
      },
      Empty: '첫 레시피를 저장하세요',
    },
    Folders: {
      title: '폴더',
      CreateFolder: {
        NextFolder: '다음 폴더를 만들어 보세요!',
        FirstFolder: '첫 폴더를 만들어 보세요!',
      },
    },
    FirstRecipeSaved: {
      Title1: '첫 번째',
      Title2: '레시피 저장했어요!',
      Subtitle: '좋아할 만한 사람과 공유해 보세요.',
      ShareCta: '이 레시피 공유하기',
      MaybeLater: '나중에',
    },
    TasteProfileCelebration: {
      Title: '당신의 취향 프로필이 여기에 있습니다!',
      Subtitle: '더 많이 저장할수록 타보가 취향을 더 잘 알게 됩니다',
      ShareCta: '취향 프로필 공유하기',
      DismissCta: '나만 볼게요',
    },
    ClipboardRecipeUrl: {
      Title: '레시피 저장하기',
      Subtitle: '클립보드에서 웹사이트 URL을 찾았습니다.',
      Paste: '붙여넣기',
    },
  },
  SearchPlaceholder: {
    title: '저장된 레시피를 검색하세요...',
    cancel: '취소',
  },
  Settings: {
    title: '설정',
    ProfileCard: {
      title: '프로필',
      Stats: {
        Recipes: '레시피',
        Plates: '접시',
        Reviews: '리뷰',
        Folders: '폴더',
      },
      ViewProfile: '프로필 보기',
      TasteProfile: {
        Unlock: '취향 프로필을 열어 보세요',
        Count: '{{total}}개 중 {{count}}개',
        ShowMore: '더 보기',
        AccuracySubtitle: '레시피를 더 많이 저장할수록 정확해집니다',
      },
      Banner: {
        AddBannerPhoto: '배너 사진 추가',
        ReplaceBannerPhoto: '배너 사진 교체',
        RecropBannerPhoto: '배너 사진 편집',
        SaveBanner: '배너 저장',
        DeleteBanner: '배너 삭제',
        SaveError: '배너를 저장할 수 없습니다. 다시 시도해 주세요.',
        CropError: '배너 자르기를 준비할 수 없습니다. 다시 시도해 주세요.',
        RecropLoadFailedTitle: '사진을 불러올 수 없습니다',
        RecropLoadFailedMessage: '다시 시도하거나 배너 사진을 교체해 주세요.',
        PhotoAccessTitle: '사진 접근 권한 필요',
        PhotoAccessMessage: '배너 이미지를 선택하려면 설정에서 사진 보관함 접근을 허용해 주세요.',
        PhotoSelectionFailedTitle: '사진 선택 실패',
        PhotoSelectionFailedMessage: '사진을 다시 선택해 주세요.',
        DeleteFailedTitle: '삭제 실패',
        DeleteFailedMessage: '배너를 삭제할 수 없습니다. 다시 시도해 주세요.',
        DimensionsLoadError: '이 사진을 불러올 수 없습니다. 다른 이미지를 선택해 주세요.',
        Saving: '저장 중...',
        Deleting: '삭제 중...',
      },
      ProfileTabs: {
        PlatesTab: {
          OwnPlates: '나의 접시',
          OtherPlates: '접시',
          EmptyOwnTitle: '기억하고 싶은 식사',
          EmptyOwnSubtitle: '음식의 추억을 한곳에 모아 보세요',
          AddFirstPlate: '첫 접시 추가하기',
          AddPlate: '접시 추가하기',
          EmptyOtherTitle: '아직 접시가 없어요',
          EmptyOtherSubtitle: '게시물을 올리기 시작하면 만든 요리가 여기에 표시됩니다',
          SeeAllPlates: '모든 접시 보기',
          ViewRecipe: '레시피 보기',
          NewFeatureEducation: {
            Title: "'나의 접시'를 소개합니다",
            Subtitle: '요리하거나 먹은 음식의 사진을 추가하세요. 프로필에서 볼 수 있습니다.',
            CtaButton: '지금 사용해 보세요',
          },
        },
        ReviewsTab: {
          Title: '리뷰',
        },
        RecipesTab: '레시피',
        RecipesTabContent: {
          FriendsOnlyTitle: '레시피는 친구에게만 공개됩니다',
          FriendsOnlySubtitle: '친구가 되면 컬렉션을 볼 수 있습니다',
          ViewProfileEmptyTitle: '아직 저장된 레시피가 없어요',
          ViewProfileEmptySubtitle: '레시피를 저장하면 여기에 표시됩니다',
        },
      },
    },
    Account: {
      title: '계정',
      PersonalInfo: {
        title: '개인 정보',
        YourName: '당신의 이름',
        YourUsername: '사용자 이름',
        YourBio: '자기소개',
        YourEmail: '당신의 이메일',
        BioLabel: '자기소개',
        BioPlaceholder: '간단한 자기소개를 작성해 주세요…',
        BioSheetTitle: '자기소개 편집',
        BioDone: '완료',
        BioClear: '지우기',
        BioCounter: '{{current}}/{{max}}',
        ResetPassword: '비밀번호 재설정',
        Hello: '안녕하세요',
        DialogueModal: {
          title: '받은 편지함을 확인하세요',
          body: '이메일을 보내 드렸습니다. 안내에 따라 비밀번호를 재설정해 주세요.',
          primaryButtonText: '확인',
        },
        BioProfanityError: '자기소개에 부적절한 표현이 있습니다. 수정한 후 저장해 주세요.',
        PhotoUploadError: {
          title: '사진 업로드 실패',
          message: '사진을 다시 선택해 주세요.',
        },
      },
      Notifications: {
        title: '알림',
      },
      Privacy: {
        title: '개인정보 보호',
        privateAccount: '비공개 계정',
        statusPublic: '공개',
        statusPrivate: '비공개',
        description:
          '계정이 공개 상태이면 Tavo의 누구나 당신의 프로필, 접시, 리뷰를 볼 수 있습니다. 계정이 비공개 상태이면 서로 팔로우하는 팔로워만 접시와 리뷰를 볼 수 있습니다. 프로필 사진과 사용자 이름 같은 일부 프로필 정보는 Tavo의 모든 사람에게 표시됩니다.',
        errorTitle: '개인정보 보호 설정 변경 실패',
        loadError: '개인정보 보호 설정을 불러올 수 없습니다. 다시 시도해 주세요.',
        saveError: '개인정보 보호 설정을 변경할 수 없습니다. 다시 시도해 주세요.',
      },
      AdminImpersonation: {
        title: '관리자 대리 로그인',
      },
      YourReviews: {
        title: '나의 리뷰',
      },
      YourFriends: {
        title: '나의 친구',
        NoUsersFound: '사용자를 찾을 수 없습니다',
        ShareInviteMessageIOS: 'Tavo에서 저와 함께해요!',
        ShareInviteMessageWithUsername: 'Tavo에서 저(@{{username}})와 함께해요!',
      },
      YourPreferences: {
        title: '나의 환경설정',
        Item1: {
          title: '식단',
          headerTitle: '나의 식단',
        },
        Item2: {
          title: '단위 표시',
          headerTitle: '단위 설정',
        },
        Item4: {
          title: '선호 통화',
          headerTitle: '선호 통화',
        },
        Item3: {
          title: '영양',
        },
      },
    },
    Support: {
      title: '지원',
      ContactUs: {
        title: '문의하기',
        ShareYourThoughts: '여러분의 의견을 듣고 싶습니다.',
        ChatWithSupport: '고객지원과 채팅하기',
        ChatError: {
          title: '채팅을 열 수 없습니다',
          message: '다시 시도하거나 아래 이메일로 연락해 주세요.',
        },
      },
      AboutUs: {
        title: '저희 소개',
        Text: 'Tavo를 이용해 주셔서 감사합니다! 저희는 여러분의 일상에 도움이 되고자 노력하는 작은 팀입니다. 여러분의 응원은 저희에게 큰 힘이 되며, 이 여정을 함께해 주셔서 진심으로 감사드립니다. 즐겁게 요리하세요!',
      },
      TavoEducation: {
        title: 'Tavo 시작하기',
      },
      WhatIsNew: {
        title: '새로운 소식',
      },
      LanguageSelect: {
        title: '언어',
        languages: {
          'en-GB': {
            name: '영국 영어',
            subtitle: 'English, UK',
          },
          en: {
            name: '영어',
            subtitle: 'English, US',
          },
          he: {
            name: '히브리어',
            subtitle: 'עברית',
          },
          es: {
            name: '스페인어',
            subtitle: 'Español',
          },
          ko: {
            name: '한국어',
            subtitle: '한국어',
          },
          ja: {
            name: '일본어',
            subtitle: '日本語',
          },
          fa: {
            name: '페르시아어',
            subtitle: 'فارسی',
          },
          ch: {
            name: '중국어',
            subtitle: '中文',
          },
          ru: {
            name: '러시아어',
            subtitle: 'Русский',
          },
          ar: {
            name: '아랍어',
            subtitle: 'العربية',
          },
          de: {
            name: '독일어',
            subtitle: 'Deutsch',
          },
          nl: {
            name: '네덜란드어',
            subtitle: 'Nederlands',
          },
          pt: {
            name: '포르투갈어',
            subtitle: 'Português',
          },
          tr: {
            name: '튀르키예어',
            subtitle: 'Türkçe',
          },
          fr: {
            name: '프랑스어',
            subtitle: 'Français',
          },
          it: {
            name: '이탈리아어',
            subtitle: 'Italiano',
          },
          hi: {
            name: '힌디어',
            subtitle: 'हिन्दी',
          },
          fil: {
            name: '필리핀어',
            subtitle: 'Filipino',
          },
          da: {
            name: '덴마크어',
            subtitle: 'Dansk',
          },
          id: {
            name: '인도네시아어',
            subtitle: 'Indonesia',
          },
          ms: {
            name: '말레이어',
            subtitle: 'Melayu',
          },
          no: {
            name: '노르웨이어',
            subtitle: 'Norsk',
          },
          pl: {
            name: '폴란드어',
            subtitle: 'Polski',
          },
          ro: {
            name: '루마니아어',
            subtitle: 'Română',
          },
          sv: {
            name: '스웨덴어',
            subtitle: 'Svenska',
          },
        },
      },
      Support: {
        title: '지원',
        DeleteAccount: {
          title: '계정 삭제',
          Text: '데이터를 삭제하기 전에 한 가지 질문에 답해 주세요.',
          ContinueButton: '계속',
          Options: {
            DeletePermanently: {
              title: '모든 데이터 영구 삭제',
            },
          },
        },
        DeleteAccountConfirmation: {
          title: '오늘 계정을 삭제하시는 이유가 무엇인가요?',
          subtitle: '떠나시기 전에 간단한 질문에 답해 주세요',
          messagePlaceholder: '메시지를 작성해 주세요',
          characterCount: '{{count}}/500자',
          submitButton: '제출하고 계정 삭제',
          modalTitle: '계정 삭제',
          modalDeleteButton: '이해했습니다, 삭제해 주세요',
          modalCancelButton: '취소',
          modalSubtitle: '계정과 모든 데이터가 영구적으로 삭제됩니다.',
        },
      },
    },
    Legal: {
      title: '법적 고지',
      TermsOfService: {
        title: '서비스 이용약관',
      },
      PrivacyPolicy: {
        title: '개인정보 처리방침',
      },
      CreatorContract: {
        title: '크리에이터 계약',
      },
    },
    SavingsCard: {
      AccumulatedSubtitle: '절약했어요',
      SeeAllSavingsCta: '절약 내역 모두 보기',
    },
    Logout: {
      title: '로그아웃',
      primaryButtonText: '네, 로그아웃하고 싶습니다.',
      secondaryButtonText: '취소',
    },
  },
  GroceryHeader: {
    title: '장보기 목록',
    Edit: {
      title: '편집하다',
    },
    Done: {
      title: '완료',
    },
    InfoMenu: {
      MarkAllAsCompleted: {
        title: '모두 완료로 표시',
      },
      CopyToClipboard: {
        title: '클립보드에 복사',
      },
      Delete: {
        title: '목록 삭제',
      },
      Leave: {
        title: '목록 나가기',
      },
    },
    ClearAll: {
      title: '모두 지우기',
    },
  },
  AddRecipeToGroceryList: {
    SearchPlaceholder: {
      title: '내 레시피 검색...',
    },
    emptyState: {
      title: '장바구니 목록에 추가할 레시피를 찾을 수 없습니다.',
    },
    AddButton: '추가',
  },
  GroceryRecipeList: {
    AddRecipe: {
      addToList: '이 목록에 레시피 추가',
    },
    title: '레시피',
  },
  GroceryListScreen: {
    Loading: {
      title: '새 재료 처리 중...',
    },
    DialogueModal: {
      titleAdmin: '장보기 목록을 삭제하시겠습니까?',
      titleCollaborator: '장보기 목록에서 나가시겠습니까?',
      bodyAdmin: '다음 목록을 정말로 삭제하시겠습니까',
      bodyCollaborator: '다음 목록에서 정말로 나가시겠습니까',
      primaryButtonAdmin: '네, 삭제해 주세요.',
      primaryButtonCollaborator: '네, 나갈게요.',
      secondaryButton: '취소',
    },
    GroceryAddItemCard: {
      title: '다음 품목 추가',
      subtitle: '다음 재료를 추가하세요',
    },
    RenameList: {
      title: '목록 이름 변경',
      listName: '목록 이름',
    },
    ShareCard: {
      title: '친구와 목록 공유',
      subtitle: '함께 목록을 업데이트할 사람을 추가하세요.',
      shareCtaTitle: '목록 공유',
    },
    ShareModal: {
      title: '온 가족의 장보기를 하나로.',
      subtitle: '장보기 목록이 실시간으로 업데이트되어 모두가 같은 내용을 볼 수 있습니다.',
      buttonText: '함께 장 볼 사람 초대',
    },
    GroceryCompleteCard: {
      title: '완료된 품목',
      clear: '지우기',
    },
    GroceryListSort: {
      title: '정렬 기준',
      options: {
        ByAisle: '진열 코너별',
        ByRecipe: '레시피별',
      },
    },
    SwitchList: {
      title: '목록 전환',
      buttonText: '새 목록 만들기',
    },
    CreateNewList: {
      title: '새 목록 만들기',
      listName: '목록 이름',
    },
    ShareList: {
      title2: '공유 및 공동 작업',
      CopyLink: '링크 복사',
      SendInvitationViaSms: 'SMS로 초대장 보내기',
      Rename: '이름 변경',
      ManageAccess: '접근 권한 관리',
      InviteFriend: '친구 초대',
      shareMessage: 'Tavo에서 제 장보기 목록 "{{listName}}"에 참여해 주세요! {{link}}',
    },
    SelectList: {
      title: '가져올 목록을 선택하세요',
    },
    InviteToList: {
      Invite: '초대하기',
      EmptyFriends:
        '장보기 목록을 함께 관리하려면 상대방과 친구여야 합니다. 서로 팔로우하여 친구를 추가하세요',
      AllFriendsAdded: '모든 친구가 이미 이 목록을 함께 관리하고 있습니다.',
      ErrorTitle: '친구 초대 오류',
      ErrorBody: '나중에 다시 시도해 주세요.',
    },
    youHaveBeenInvitedTo: {
      title: '참여 초대를 받으셨습니다',
      buttonText: '수락',
      invitedBy: '{{inviterName}}의 초대를 받았습니다',
      autoFriendNote: '수락하면 서로 친구로도 추가됩니다',
    },
    invitationError: {
      title: '초대 오류',
      notFound: '유효하지 않거나 더 이상 사용할 수 없는 초대입니다.',
      expired: '만료된 초대입니다.',
      alreadyProcessed: '이미 사용된 초대입니다.',
      selfInvite: '본인이 보낸 초대는 수락할 수 없습니다.',
      resourceMissing: '이 장보기 목록은 더 이상 존재하지 않습니다.',
      generic: '초대 정보를 불러오지 못했습니다.',
    },
    dismiss: '닫기',
    manageListAccess: {
      title: '목록 접근 권한 관리',
      people: '명',
      removeCollaborator: {
        title: '공동 작업자를 삭제하시겠습니까?',
        body: ' 이 목록에 대한 접근 권한을 잃게 됩니다.',
        primaryButtonText: '삭제',
        secondaryButtonText: '취소',
      },
    },
    shareList: {
      linkCopied: '링크가 복사되었습니다!',
      smsError: 'SMS 전송 실패',
      contentCopied: '목록 내용이 클립보드에 복사되었습니다',
      allItemsCompleted: '모든 품목을 완료했습니다',
      completeError: '품목을 완료하지 못했습니다. 다시 시도해 주세요.',
      copyError: '링크를 복사할 수 없습니다',
      generateLinkError: '초대 링크를 만들지 못했습니다',
    },
    processingInvitation: '초대 처리 중',
    pleaseWait: '초대를 확인하는 동안 잠시 기다려 주세요...',
    invitationAccepted: '초대를 수락했습니다!',
    alreadyCollaborator: '이미 공동 작업자입니다!',
    openGroceryList: '장바구니 목록 열기',
    ingredientToast: {
      processing: '처리 중',
      added: '추가됨',
      processingIngredients: '재료 처리 중',
      addedIngredients: '재료 추가됨',
    },
    DiscardInputModal: {
      Title: '품목 추가를 그만하시겠습니까?',
      Body: '입력하신 텍스트는 손실됩니다.',
      PrimaryButtonText: '네, 그만할게요.',
      SecondaryButtonText: '계속 편집',
    },
  },
  DeliverGroceries: {
    title: '식료품 배달',
    footer: '현재 이용할 수 있는 매장만 표시됩니다.',
    notAvailable: '아직 이 지역에서는 식료품 배달을 이용할 수 없습니다.',
    loading: '이용 가능한 매장 불러오는 중...',
    error: '매장을 불러올 수 없습니다. 다시 시도해 주세요.',
  },
  MealPlanScreen: {
    SwitchPlan: {
      title: '계획 전환',
      buttonText: '새 계획 만들기',
    },
    CreateNewPlan: {
      title: '새 계획 만들기',
      planName: '계획 이름',
    },
    SelectPlan: {
      title: '가져올 계획을 선택하세요',
    },
    InviteToList: {
      EmptyFriends:
        '식단 계획을 함께 관리하려면 상대방과 친구여야 합니다. 서로 팔로우하여 친구를 추가하세요',
      AllFriendsAdded: '모든 친구가 이미 이 계획을 함께 관리하고 있습니다.',
    },
  },
  Actions: {
    Title: '레시피 추가 방법',
    PromoCard: {
      Title: '소셜 미디어에서 레시피 가져오기',
    },
    Image: {
      title: '이미지',
    },
    Create: '만들기',
    Save: '저장',
    Clear: '지우기',
    characters: '자',
    Manual: {
      title: '직접 입력',
    },
    Links: {
      title: '링크 (URL)',
      bottomSheet: {
        title: '레시피 가져오기',
        subtitle: '레시피 URL을 붙여넣으세요',
        importButton: '가져오기',
        pasteButton: '링크 붙여넣기',
      },
      loadingState: {
        Collectingingredients: '재료 모으는 중',
        Identifyingdirections: '조리법 확인 중',
        Importing: '가져오는 중',
        Justasec: '잠시만요...',
        Finalizing: '마무리 중',
      },
    },
    Browser: {
      title: '브라우저',
    },
    Scan: {
      title: '스캔',
    },
    Text: {
      title: '텍스트',
    },
    Folder: {
      title: '폴더',
      createFolder: {
        title: '폴더 만들기',
        name: '이름',
        create: '만들기',
        clear: '지우기',
      },
    },
  },
  SaveYourProgress: {
    Title: '진행 상황을 저장하세요',
    SettingUpAccount: '계정 설정 중...',
  },
  AppOnboarding: {
    ButtonSignUp: '시작하기',
    Login: '로그인',
    Title: '모든 레시피를 한곳에',
    TitleVariantB: '어디서 찾은 레시피든 두 번만 탭하면 저장 끝.',
    Pages: {
      LanguageSelect: {
        Title: '언어를 선택하세요',
      },
      GoBackToAuth: {
        Title: '처음부터 다시 시작하시겠습니까?',
        Body: '진행 상황이 저장되지 않습니다. 계속하려면 다시 로그인하거나 가입해야 합니다.',
        ButtonGoBack: '아니요, 처음부터 다시 할게요',
        ButtonContinue: '계속할게요',
      },
      Testimonial: {
        Title: '집에서 요리하는',
        TitleHighlight: '모든 분을 위해',
        Subtitle: '더 깔끔하게 정리하고, 시간과 돈을 아끼는 요리',
        TestimonialOne: {
          Title: '저장한 게시물을 모두 한곳에',
          Review:
            '저장한 게시물이 수백 개인데 찾을 수가 없으신가요? Tavo로 공유하면 제대로 정리됩니다.',
          UserName: '영상을 저장하는 분께',
        },
        TestimonialTwo: {
          Title: '레시피 스크린샷은 이제 그만',
          Review:
            '스크린샷으로 가득한 휴대폰은 요리책이 아닙니다. 한 번만 스캔하고 Tavo로 요리하세요',
          UserName: '스크린샷을 찍는 분께',
        },
      },
      TimeCookPerWeek: {
        ButtonNext: '계속',
      },
      WhereDoYouSaveRecipes: {
        Title: '지금은 레시피를 어디에서 찾으시나요?',
        Subtitle: '하나를 선택하세요',
        ButtonNext: '계속',
        Options: {
          Instagram: 'Instagram',
          Tiktok: 'TikTok',
          Google: 'Google',
          Other: '기타',
        },
      },
      ImportRecipesGuideIntro: {
        Title: '좋아요!',
        Subtitle: 'Tavo는 {{option}} 등 대부분의 사이트에서 레시피 가져오기를 지원합니다!',
        ButtonNext: '방법 보기',
      },
      HowOldAreYou: {
        Title: '나이가 어떻게 되시나요?',
        Subtitle: '이 정보는 맞춤 경험을 제공하는 데에만 사용됩니다',
        ButtonNext: '계속',
        ErrorSave: '문제가 발생했습니다. 다시 시도해 주세요.',
        Options: {
          TwentyFourOrLess: '24세 이하',
          TwentyFiveToThirtyFour: '25-34',
          ThirtyFiveToFortyFour: '35-44',
          FortyFiveToFiftyFour: '45-54',
          FiftyFiveOrMore: '55+',
        },
      },
      WhatIsYourGoal: {
        Title: '목표가 무엇인가요?',
        Subtitle: '당신에게 꼭 맞는 Tavo를 만드는 데 도움이 됩니다.',
        ButtonNext: '계속',
        ButtonSelectAll: '모두 선택',
        Options: {
          TrackRecipes: '레시피를 한곳에서 관리하기',
          DiscoverRecipes: '새로운 레시피 찾기',
          CreateSharedGroceryLists: '함께 쓰는 장보기 목록 만들기 ',
          CreateSharedMealPlans: '함께 쓰는 식단 계획 만들기',
          SaveTimeAndMoney: '시간과 돈 절약하기',
        },
      },
      ThankYouForTrustingUs: {
        ButtonNext: '계속',
      },
      ImportRecipesFromAnywhere: {
        Title: '{{option}}에서 레시피 가져오기',
        Subtitle: '{{option}} 예시',
        ButtonTryNow: '지금 사용해 보세요',
      },
      HowToImportRecipes: {
        Title: '{{option}} 예시',
        ButtonNext: '다음!',
        TapHint: '버튼을 탭하세요',
        Instagram: {
          Step1: "'공유' 버튼을 탭하세요",
          Step2: "'공유 대상...'을 탭하세요",
          Step3: "'Tavo' 버튼을 탭하세요",
          Step4: '나의 Tavo에 저장했어요!',
          Step5: '레시피를 가져왔어요!',
        },
        Tiktok: {
          Step1: '저장할 레시피를 찾으세요',
          Step2: "'더 보기' 버튼을 탭하세요",
          Step3: "'Tavo' 버튼을 탭하세요",
          Step4: '나의 Tavo에 저장했어요!',
          Step5: '레시피를 가져왔어요!',
        },
        Google: {
          Step1: '이렇게 간단하게,',
          Step2: '나의 Tavo에 저장했어요!',
        },
      },
      WhoDoYouShareRecipesWith: {
        Title: '누구와 레시피를 공유하시나요?',
        ButtonNext: '계속',
        Options: {
          PartnerOrSpouse: '연인 / 배우자',
          Friends: '친구',
          MyKids: '자녀',
          Siblings: '형제자매',
          Other: '기타',
        },
      },
      RecipesAreMeantToBeShared: {
        Title: '레시피는 나눌수록 좋습니다',
        Subtitle: '사랑하는 사람과 함께하면 음식이 더 맛있습니다. 지금 Tavo로 공유를 시작하세요',
        SubtitleVariantB:
          '레시피 상자에는 당신의 개성이 담겨 있습니다. 요리하는 친구들과 공유해 보세요.',
        ButtonShowMeHow: '방법 보기',
      },
      HowToShareFolders: {
        Title: '친구와 폴더를 함께 관리하세요',
        ButtonNext: '다음',
      },
      HowToCreateGroceryLists: {
        Title: '가족과 함께 장보기 목록을 만드세요',
        ButtonNext: '다음',
      },
      HowToSeeFriendsRecipes: {
        Title: '친구의 레시피를 확인하세요',
        ButtonNext: '좋네요!',
      },
      YouAreInGoodCompany: {
        Title: '좋은 분들과 함께하고 계세요',
        Subtitle: 'Tavo는 주방에서 시간과 돈을 아낄 수 있도록 만들어졌습니다',
        ButtonNext: '시작해요',
      },
      TasteProfileTeaser: {
        Title: '더 많이 저장할수록 Tavo가 당신을 더 잘 알게 됩니다.',
        UserName: '알렉스님의',
        Tavo: 'Tavo',
        TasteUmami: '감칠맛',
        TasteSweet: '단맛',
        TasteAromatics: '향',
        TasteSpice: '매운맛',
        TasteAcidity: '신맛',
        TasteRichness: '진한 맛',
        ButtonNext: '좋아요',
      },
      MoneySavingwithTavo: {
        Title: '모든 레시피에서 돈을 아끼세요',
        Subtitle: 'Tavo가 알뜰한 대체 재료를 추천해 드립니다.',
        ButtonNext: '좋아요',
      },
      RateUs: {
        Title: '평점을 남겨 주세요',
        Subtitle: 'Tavo는 당신 같은 분을 위해 만들어졌습니다',
        UsersCount: 'Tavo 커뮤니티',
        RatingOneReview:
          '스캔하거나 붙여넣거나 공유하세요. 요리하고 싶을 때 레시피가 바로 거기 있습니다.',
        RatingOneUserName: '스크린샷을 찍는 분께',
        RatingTwoReview:
          'Instagram과 TikTok의 레시피는 늘 어딘가로 사라졌죠. Tavo에서는 다시 쉽게 찾을 수 있습니다.',
        RatingTwoUserName: '영상을 저장하는 분께',
      },
      NotificationsPermission: {
        Title: '하나도 놓치지 마세요',
        Subtitle1: '친구의 요리 소식을 계속 받아 보려면 알림을 허용해 주세요.',
        CardTimestamp: '10분 전',
        CardTitle: '맛있어 보이는 접시예요! 🍽️',
        CardSubtitle: '당신의 접시가 정말 멋져요! 방금 알렉스님이 좋아요를 눌렀습니다.',
        Subtitle2: "Tavo의 알림을 받으려면 다음 단계에서 꼭 '허용'을 선택해 주세요.",
        ButtonNext: '권한 선택하기',
        TitleVariantB: '하나도 놓치지 마세요',
        Subtitle1VariantB: '친구의 요리 소식을 계속 받아 보려면 알림을 허용해 주세요.',
        Subtitle2VariantB: "Tavo의 알림을 받으려면 다음 단계에서 꼭 '허용'을 선택해 주세요.",
        ButtonNextVariantB: '권한 선택하기',
      },
      CreateUsername: {
        Title: '사용자 이름 만들기',
        Subtitle: '사용자 이름은 친구를 추가하여 공유 폴더와 장보기 목록을 만드는 데 사용됩니다.',
        ButtonNext: '계속',
        UsernameAlreadyTaken: '사용할 수 없는 사용자 이름입니다.',
        ErrorUnknown: '오류가 발생했습니다. 다시 시도해 주세요.',
        NameInputField: {
          Title: '사용자 이름',
          Placeholder: '사용자 이름',
        },
        FormRules: {
          Name: {
            Required: '사용자 이름을 입력해 주세요',
            MinLength: '사용자 이름은 5자보다 길어야 합니다',
            MaxLength: '사용자 이름은 20자 이하여야 합니다',
            InvalidUsernameFormat:
              '사용자 이름에는 글자가 하나 이상 있어야 하며 글자, 숫자, -, _만 사용할 수 있습니다',
          },
          PrivacyPolicy: {
            Required: '개인정보 처리방침을 읽어 주세요',
          },
          TermsOfUse: {
            Required: '이용약관을 읽어 주세요',
          },
        },
        NameLengthCounter: '자',
      },
      ReferralCode: {
        Title: '추천 코드 입력 (선택 사항)',
        Subtitle: '이 단계는 건너뛸 수 있습니다',
        ButtonNext: '계속',
        ButtonSkip: '건너뛰기',
        InputField: {
          Placeholder: '추천 코드',
          ButtonSubmit: '제출',
        },
        Success: '추천 코드가 적용되었습니다!',
        ReferredBy: '{{username}}님의 추천',
        CodeApplied: '추천 코드가 적용되었습니다',
        Error: {
          InvalidFormat: '코드 형식이 올바르지 않습니다',
          CodeNotFound: '코드를 찾을 수 없습니다',
          InvalidCode: '유효하지 않은 추천 코드입니다',
          AlreadyUsed: '이미 코드를 사용하셨습니다',
          SelfReferral: '본인의 코드는 사용할 수 없습니다',
          Unknown: '오류가 발생했습니다',
        },
      },
    },
  },
  WelcomeBack: {
    title: '다시 오신 것을 환영합니다!',
    subtitle: '다음 계정으로 다시 로그인하세요',
    continueButton: '계속',
    continueWithGoogle: 'Google로 계속하기',
    emailOneTimeCode: '이메일로 6자리 코드 받기',
    differentAccount: '다른 계정 사용',
  },
  WelcomeToTavo: {
    Title: 'Tavo에 오신 것을 환영합니다',
    AddShortcut: 'Tavo 바로가기 추가',
    ShareToTavo: 'Tavo로 공유하는 방법',
    ImportRecipesFrom: '레시피를 가져올 곳:',
    Instagram: 'Instagram',
    TikTok: 'TikTok',
    Facebook: 'Facebook',
    Browser: '브라우저',
  },
  FTUWelcomeBanner: {
    Title: '다음 레시피를 저장해 보세요!',
    ActiveTitle: '이 기세를 이어 가세요!',
    Item_1_Title: '레시피 저장하기',
    Item_1_ActiveTitle: '레시피 5개 저장하기',
    Item_1_ActiveSubtitle: '취향 프로필을 열어 보세요',
    Item_2_Title: '친구 팔로우하기',
    Item_2_Subtitle: '무엇을 요리하는지 확인하세요',
  },
  YourKitchen: {
    Sort: {
      Recent: '최근',
    },
    FolderList: {
      CreateFolder: {
        title: '새 폴더 만들기',
      },
      CreateNextFolder: {
        title: '다음 폴더 만들기',
      },
      subtitle: '깔끔하게 정리하세요',
    },
    RecipeList: {
      CreateRecipe: {
        title: '새 레시피 만들기',
      },
    },
  },
  FolderPresenter: {
    AccessLost: '더 이상 접근 권한이 없습니다',
    FriendAccess: {
      title: '비공개 폴더입니다',
      subtitle: '내용을 보려면 친구에게 이 폴더의 공동 작업자로 추가해 달라고 요청하세요.',
    },
    CollaboratorsCount: {
      oneOther: '+ 다른 1명',
      manyOthers: '+ 다른 {{count}}명',
    },
    Recipes: {
      title: '레시피',
      NoRecipes: '이 폴더에는 레시피가 없습니다',
    },
    ActionButtons: {
      AddRecipes: '레시피 추가',
      Share: '공유',
    },
    ShareCard: {
      title: '친구와 폴더 공유',
      subtitle: '함께 폴더를 업데이트할 사람을 추가하세요.',
      shareCtaTitle: '폴더 공유',
    },
    ShareModal: {
      title: '저녁 메뉴를 함께 정하세요.',
      subtitle: '이 폴더를 공유하면 연인이나 룸메이트와 레시피를 바로 동기화할 수 있습니다.',
      buttonText: '폴더 링크를 문자로 보내기',
    },
    FolderInfo: {
      Edit: '편집',
      Add: '이 폴더에 추가',
      Delete: '폴더 삭제',
      ManageCollaborators: '공동 작업자 관리',
      Viewer: '뷰어',
      Admin: '관리자',
      Editor: '편집자',
      LeaveThisFolder: '이 폴더 나가기',
      Remove: '폴더에서 제거',
    },
    DeleteFolder: {
      title: '이 폴더를 삭제하시겠습니까?',
      primaryButtonText: '네, 삭제하고 싶습니다.',
      secondaryButtonText: '취소',
    },
    InviteToList: {
      EmptyFriends:
        '폴더를 함께 관리하려면 상대방과 친구여야 합니다. 서로 팔로우하여 친구를 추가하세요.',
      AllFriendsAdded: '모든 친구가 이미 이 폴더를 함께 관리하고 있습니다.',
    },
    AddRecipesToFolderItems: {
      title: '이 폴더에 추가할 첫 레시피를 저장하세요',
      noMoreRecipesToAdd: '모든 레시피를 추가했습니다. 다음 레시피를 저장하세요',
      primaryText: '첫 레시피를 저장해 보세요!',
      secondaryText: '다음 레시피를 저장해 보세요!',
      SearchPlaceholder: '레시피 검색...',
      YourRecipes: '나의 레시피',
      RecentSearches: '최근 검색',
    },
    AddRecipeToFolder: {
      title: '폴더에 레시피 추가',
      SearchPlaceholder: '내 레시피 검색...',
      LookingForMatches: '일치하는 항목 찾는 중...',
      NoResultsFound: '검색 결과가 없습니다',
      AddFailed: '추가할 수 없습니다',
    },
    ShareLink: {
      message: 'Tavo에서 제 폴더 "{{folderName}}"에 참여해 주세요!',
    },
    ShareInvite: {
      title: '폴더에 초대받으셨습니다',
      alreadyCollaborator: '이미 공동 작업자입니다!',
      invitedBy: '{{inviterName}}의 초대를 받았습니다',
      autoFriendNote: '수락하면 서로 친구로도 추가됩니다',
      acceptButton: '수락하고 폴더 참여',
      openFolder: '폴더 열기',
      errorTitle: '초대 오류',
      dismiss: '닫기',
      processing: '초대 처리 중...',
      pleaseWait: '초대를 처리하는 동안 잠시 기다려 주세요',
      success: '이제 이 폴더에 접근할 수 있습니다!',
      error: '폴더 초대를 수락하지 못했습니다',
      notFoundError: '유효하지 않거나 더 이상 사용할 수 없는 초대입니다.',
      expiredError: '만료된 초대입니다.',
      alreadyProcessedError: '이미 사용된 초대입니다.',
      selfInviteError: '본인이 보낸 초대는 수락할 수 없습니다.',
      resourceMissingError: '이 폴더는 더 이상 존재하지 않습니다.',
      timeoutError:
        '초대를 처리하는 데 시간이 너무 오래 걸립니다. 연결을 확인하고 다시 시도해 주세요.',
    },
  },
  EditFolder: {
    leftText: '취소',
    text: '폴더 편집',
    Save: '저장',
    FolderName: '폴더 이름',
    FolderDescription: '폴더에 설명을 추가하세요',
    RemoveRecipe: '{{name}} 제거',
  },
  HomeSearch: {
    SearchFilters: {
      Folders: '폴더',
      Recipes: '레시피',
    },
    SearchResults: {
      Unavailable: '검색을 사용할 수 없습니다',
    },
    ClearSearch: '검색어 지우기',
    EmptyView: {
      RecipesSearch: '검색과 일치하는 레시피를 찾을 수 없습니다.',
      FoldersSearch: '검색과 일치하는 폴더를 찾을 수 없습니다.',
      Folders: '아직 폴더가 없어요. 홈 화면의 더하기 버튼을 탭하여 폴더를 추가하세요.',
      Recipes: '아직 레시피가 없어요. 홈 화면의 더하기 버튼을 탭하여 레시피를 추가하세요.',
    },
  },
  BrowserViewer: {
    notRecipe: '가져올 레시피를 여세요',
    recipe: '이 레시피를 Tavo에 저장',
    validating: '레시피 확인 중...',
  },
  ImportNote: {
    title: '텍스트로 레시피 가져오기',
    placeholder: '가져오고 싶은 레시피를 붙여넣거나 입력해 주세요',
    import: '가져오기',
    paste: '붙여넣기',
    done: '완료',
    dialogueModal: {
      title: '돌아가시겠습니까?',
      body: '가져오지 않고 나갑니다',
      primaryButtonText: '네, 돌아갈게요.',
      secondaryButtonText: '취소',
    },
    maxCharacters: '최대 {{count}}자까지 입력할 수 있습니다',
    validation: {
      emptyText: {
        title: '레시피를 입력해 주세요',
        message: '가져오기 전에 텍스트를 입력해야 합니다.',
        buttonText: '확인',
      },
      textTooLong: {
        title: '레시피가 너무 깁니다',
        message: '레시피를 {{maxCharacters}}자 이내로 줄여 주세요. 현재 길이: {{currentLength}}',
        buttonText: '확인',
      },
    },
  },
  RecipeProcessing: {
    processing: '처리 중...',
    queued: '대기 중...',
    deleteConfirmTitle: '레시피를 삭제하시겠습니까?',
    deleteConfirmBody: '이 레시피의 처리가 멈춰 있습니다. 삭제하면 되돌릴 수 없습니다.',
    deleteConfirmPrimary: '삭제',
    deleteConfirmSecondary: '취소',
    deleteErrorTitle: '삭제하지 못했습니다',
    deleteErrorBody: '이 레시피를 삭제하는 중에 문제가 발생했습니다. 다시 시도해 주세요.',
    deleteErrorPrimary: '확인',
    cancelConfirmTitle: '가져오기를 취소하시겠습니까?',
    cancelConfirmBody: '레시피가 가져오기 대기열에서 제거됩니다.',
    cancelConfirmPrimary: '가져오기 취소',
    cancelConfirmSecondary: '유지',
  },
  AskKiroCardContainer: {
    title: '레시피 도우미',
    ScaleAndConvert: {
      title: '분량 조절 및 단위 변환',
    },
    AddToGroceryList: {
      title: '장보기 목록에 추가',
    },
  },
  GlobalLoadingFull: {
    title: '로그인 중',
  },
  GlobalErrorModalText: {
    GeneralError: {
      title: '오류가 발생했습니다',
      primaryButtonText: '확인',
      body: '나중에 다시 시도해 주세요.',
    },
    FolderNotFound: {
      title: '폴더를 찾을 수 없음',
      body: '찾으시는 폴더가 존재하지 않습니다.',
    },
    FolderDeleted: {
      title: '폴더 삭제됨',
      body: '소유자가 이 폴더를 삭제했습니다.',
    },
    FolderLoadTimeout: {
      title: '폴더를 불러올 수 없음',
      body: '폴더를 불러오는 데 시간이 너무 오래 걸립니다. 연결을 확인하고 다시 시도해 주세요.',
    },
    BrowserError: {
      title: '브라우저 오류',
      bodyWithDescription: '브라우저에 기술적인 오류가 발생했습니다: {{error}}',
    },
    BrowserContentBlocked: {
      title: '콘텐츠 차단됨',
      body: '부적절한 콘텐츠가 있을 수 있어 이 웹사이트 또는 검색이 차단되었습니다.',
      bodyInappropriateTerms:
        '검색어 또는 URL에 안전 브라우징 모드에서 허용되지 않는 단어가 있습니다.',
      bodyAppStoreViolation:
        '앱 스토어 지침을 위반하는 콘텐츠가 있을 수 있어 이 웹사이트가 차단되었습니다.',
    },
    BrowserInvalidUrl: {
      title: '잘못된 URL',
      body: '유효한 웹사이트 주소를 입력해 주세요.',
    },
    BrowserPageLoadError: {
      title: '브라우저 오류',
      body: '페이지를 불러오지 못했습니다. 다시 시도해 주세요.',
    },
  },
  ErrorMessages: {
    RecipeImport: {
      title: '레시피 가져오기 오류',
      failedToProcess: '레시피를 처리하지 못했습니다',
      networkError: '네트워크 또는 연결 오류입니다. 인터넷 연결을 확인하고 다시 시도해 주세요.',
      MultipleImages: {
        title: '여러 이미지가 있습니다',
        message: '서로 다른 레시피의 이미지인가요, 아니면 같은 레시피의 여러 페이지인가요?',
        differentRecipes: '서로 다른 레시피',
        sameRecipe: '같은 레시피',
      },
    },
    Buttons: {
      tryAgain: '다시 시도',
      cancel: '취소',
      ok: '확인',
    },
  },
  CreateRecipe: {
    title: '레시피 만들기',
    header: {
      Next: '다음',
    },
    RecipeNameCard: {
      TitleExpanded: '레시피 이름은?',
      TitleCollapsed: '이름',
      About: '소개',
    },
    SaveToFolder: {
      title: '폴더에 저장',
      save: '저장',
      newFolder: '새 폴더',
    },
  },
  UseRecipeFieldInfo: {
    EditRecipeName: {
      NamePlaceholder: '레시피 이름을 입력해 주세요',
      AboutPlaceholder: '설명을 작성해 주세요',
      Rules: {
        Required: '이름은 필수입니다',
      },
    },
  },
  RecipeMediaCard: {
    title: '사진',
  },
  RecipeNotesCard: {
    title: '메모',
    placeholder: '+ 메모 추가',
  },
  RecipeDirectionsCard: {
    title: '조리법',
    addStep: '+ 다음 단계를 추가하세요',
    step: '단계',
    sectionPlaceholder: '조리법 (섹션)',
    directionPlaceholder: '+ 조리 단계 추가...',
    sectionDialogueModal: {
      title: '섹션을 삭제하시겠습니까?',
      body: '이 섹션의 모든 조리 단계도 삭제됩니다.',
      primaryButtonText: '네, 섹션을 삭제해 주세요.',
      secondaryButtonText: '취소',
    },
    directionDialogueModal: {
      title: '이 조리 단계를 삭제하시겠습니까?',
      primaryButtonText: '네, 단계를 삭제해 주세요.',
      body: '이 단계가 삭제됩니다.',
    },
  },
  RecipeIngredientsCard: {
    title: '재료',
    sectionPlaceholder: '재료 (섹션)',
    ingredientPlaceholder: '+ 재료 추가...',
    ingredientCount: '재료 {{count}}개',
    rules: {
      Required: '재료가 하나 이상 필요합니다',
    },
    dialogueModal: {
      title: '섹션을 삭제하시겠습니까?',
      body: '이 섹션의 모든 재료도 삭제됩니다.',
      primaryButtonText: '네, 섹션을 삭제해 주세요.',
      secondaryButtonText: '취소',
    },
  },
  Editor: {
    Edit: '{{name}} 편집',
    Delete: '{{name}} 삭제',
    Photo: '사진 {{number}}',
    Play: '동영상 재생',
    Fewer: '줄이기',
    More: '늘리기',
  },
  RecipeDetailsCard: {
    title: '상세 정보',
    Servings: '인분 수',
    Prep: '준비',
    Cook: '조리',
  },
  EditNote: {
    footer: {
      DialogueModal: {
        title: '메모를 삭제하시겠습니까?',
        primaryButtonText: '네, 삭제해 주세요.',
        secondaryButtonText: '취소',
      },
    },
  },
  RecipeDescriptionInputPresenter: {
    DialogueModal: {
      title: '돌아가시겠습니까?',
      body: '설명을 저장하지 않고 나갑니다',
      primaryButtonText: '네, 돌아갈게요.',
      secondaryButtonText: '취소',
    },
  },
  ScanScreen: {
    Header: '이미지로 가져오기',
    title1: '사진으로 시작하세요',
    subtitle1: '사진을 최대 3장까지 찍으면 Tavo가 레시피를 가져옵니다',
    title2: '완벽한 사진',
    subtitle2: '재료와 조리법이 모두 나온 사진을 사용하면 레시피를 가져오기 좋습니다.',
    takePhotos: '사진 찍기 (최대 3장)',
    PermissionRequired: '권한 필요',
    PleaseAllowAccess: '이미지를 선택하려면 사진 보관함 접근을 허용해 주세요.',
    OpenSettings: '설정 열기',
    Cancel: '취소',
  },
  ScanImageUpload: {
    Header: '이미지 업로드',
    title1: '보관함에서 사진을 선택하세요',
    subtitle1: '사진을 최대 3장까지 선택하면 Tavo가 레시피를 가져옵니다',
    title2: '완벽한 사진',
    subtitle2: '재료와 조리법이 모두 나온 사진을 사용하면 레시피를 가져오기 좋습니다.',
    title3: '밝고 선명하게',
    subtitle3: '세부 내용이 잘 보이도록 밝고 고른 조명에서 찍은 이미지를 사용하세요.',
    subtitle4: '이 메시지를 다시 표시하지 않기',
    selectFromGallery: '갤러리에서 선택 (최대 3장)',
  },
  ScanPending: {
    textroations: {
      ScanningRecipe: '레시피 스캔 중',
      FindingAttributes: '레시피 정보 찾는 중',
      FormattingRecipe: '레시피 정리 중',
      GeneratingDirections: '조리법 작성 중',
      FindingNotes: '메모 찾는 중',
      Gatheringnecessaryequipment: '필요한 도구 모으는 중',
      Finalizing: '마무리 중',
    },
  },
  RecipeInfo: {
    Share: '공유',
    Recipe: '레시피 •',
    DeleteRecipe: '레시피 삭제',
    RemoveRecipeFromFolder: '이 폴더에서 레시피 제거',
    DialogueModal: {
      title: '레시피를 제거할 폴더:',
      remove: '제거',
      delete: '삭제',
      body1: ' 레시피도 ',
      body2: ' 이 폴더를 공유한 모든 사람에게 적용됩니다.',
      primaryButtonText: '네,',
      secondaryButtonText: '취소',
      removed: '제거되며,',
      deleted: '삭제되며,',
    },
  },
  RecipeActionsMenu: {
    Deleting: '레시피 삭제 중...',
    AddToFolder: '폴더에 추가',
    Edit: '편집',
    Share: '공유',
    DeleteRecipe: '레시피 삭제',
    DialogueModal: {
      title: "'{{recipeName}}' 레시피를 삭제하시겠습니까?",
      body1: "'{{recipeName}}' 레시피가 영구적으로 삭제됩니다. 이 작업은 되돌릴 수 없습니다.",
      primaryButtonText: '네, 삭제하고 싶습니다.',
      secondaryButtonText: '취소',
    },
  },
  FolderActionsMenu: {
    Title: '폴더 작업',
    ViewersCannotInvite: '뷰어는 초대할 수 없습니다',
    Deleting: '폴더 삭제 중...',
    Share: '공유',
    Edit: '편집',
    DeleteFolder: '폴더 삭제',
    DeleteFolderModal: {
      title: '이 폴더를 삭제하시겠습니까?',
      body: '폴더가 영구적으로 삭제됩니다. 이 작업은 되돌릴 수 없습니다.',
      primaryButtonText: '네, 삭제해 주세요.',
      secondaryButtonText: '취소',
    },
  },
  CreatorActionsMenu: {
    Title: '크리에이터 작업',
    ViewProfile: '프로필 보기',
    Share: '공유',
  },
  FolderListItem: {
    Recipes: '개의 레시피 저장됨',
    NoRecipes: '저장된 레시피 없음',
  },
  GeneralErrorModal: {
    title: '오류',
    body: '나중에 다시 시도해 주세요',
    primaryButtonText: '확인',
  },
  AuthScreens: {
    OrSocial: '또는',
    InputFields: {
      Email: '이메일',
      Password: '비밀번호',
    },
    SignUp: {
      Title: '계정 만들기',
      SocialButtons: {
        Google: 'Google로 계속하기',
        Apple: 'Apple로 계속하기',
      },
      SignUpButton: '가입하기',
      PasswordRequirements:
        '비밀번호는 8자 이상이어야 합니다. 특수 문자를 하나 이상 포함하는 것이 좋습니다.',
      FormRules: {
        Email: {
          Required: '이메일은 필수입니다',
          Error: '유효한 이메일 주소를 입력해 주세요.',
        },
        Password: {
          Required: '비밀번호는 필수입니다',
          Error: '비밀번호는 8자 이상이어야 합니다.',
        },
      },
      SignUpError: {
        Unknown: '문제가 발생했습니다. 나중에 다시 시도해 주세요',
        AccountAlreadyExistsError: '이 이메일은 이미 다른 계정에 연결되어 있습니다.',
      },
    },
    Login: {
      Title: '로그인',
      ForgotPasswordButton: '비밀번호를 잊으셨나요?',
      LogInButton: '로그인',
      SocialButtons: {
        Google: 'Google로 계속하기',
        Apple: 'Apple로 계속하기',
      },
      FormRules: {
        Email: {
          Required: '이메일은 필수입니다',
          Error: '유효한 이메일 주소를 입력해 주세요.',
        },
        Password: {
          Required: '비밀번호는 필수입니다',
          Error: '비밀번호는 필수입니다',
        },
      },
      LoginError: {
        UserNotFound: '이메일 또는 비밀번호가 올바르지 않습니다',
        Unknown: '문제가 발생했습니다. 나중에 다시 시도해 주세요',
      },
    },
    ForgotPassword: {
      FormRules: {
        Email: {
          Required: '이메일은 필수입니다',
          Error: '유효한 이메일 주소를 입력해 주세요.',
        },
      },
      Description:
        '로그인할 때 사용하는 이메일 주소를 입력하시면 비밀번호를 재설정할 수 있는 이메일을 보내 드립니다.',
      SendLinkButton: '링크 보내기',
      Title: '비밀번호 찾기',
      DialogueModal: {
        Title: '비밀번호 재설정 이메일 전송됨',
        Body: '비밀번호를 재설정할 수 있는 이메일을 보내 드렸습니다. 받은 편지함을 확인해 주세요.',
        PrimaryButtonText: '확인',
      },
      Error: {
        UserNotFound: '이 이메일 주소로 된 계정을 찾을 수 없습니다. 다시 시도해 주세요.',
        Unknown: '문제가 발생했습니다. 나중에 다시 시도해 주세요',
      },
    },
  },
  GlobalErrorModal: {
    ShareLinkError: {
      title: '링크 공유 오류',
      body: '불편을 드려 죄송합니다. 나중에 다시 시도해 주세요',
      primaryButtonText: '네, 알겠습니다!',
    },
    RecipeProcessingError: {
      title: '레시피 처리 오류',
      body: '불편을 드려 죄송합니다. 걱정하지 마세요. 레시피 처리가 끝나면 알려 드리겠습니다',
      primaryButtonText: '네, 알겠습니다!',
    },
    BrowserError: {
      title: '브라우저 레시피 처리 오류',
      body: '불편을 드려 죄송합니다. 걱정하지 마세요. 레시피 처리가 끝나면 알려 드리겠습니다',
      primaryButtonText: '네, 알겠습니다!',
    },
    RecipeScanningError: {
      title: '레시피 스캔 오류',
      body: '불편을 드려 죄송합니다. 걱정하지 마세요. 레시피 스캔이 끝나면 알려 드리겠습니다',
      primaryButtonText: '네, 알겠습니다!',
    },
    GenericError: {
      title: '문제가 발생했습니다',
      body: '다시 시도해 주세요.',
    },
  },
  RecipePreviewScreen: {
    MenuOptions: {
      SaveToKitchen: '이 레시피 저장',
      EditRecipe: '레시피 편집',
      DeleteRecipe: '레시피 삭제',
      AddToFolder: '폴더에 추가',
      ExportAsPDF: 'PDF로 내보내기',
      ReportAnIssue: '문제 신고',
    },
    Timer: {
      Prep: '준비',
      Cook: '조리',
      AlreadyRunning: '타이머가 이미 작동 중입니다',
      Replace: '교체',
    },
    ActionButtons: {
      Servings_one: '{{count}}인분',
      Servings_other: '{{count}}인분',
      Share: '공유',
    },
    Translation: {
      Translating: '레시피 번역 중...',
      ErrorTitle: '번역 실패',
      ErrorMessage: '레시피를 번역할 수 없습니다. 다시 시도해 주세요.',
    },
    MultiTabButton: {
      Ingredients: '재료',
      Directions: '조리법',
    },
    NotesCard: {
      title: '메모',
    },
    NutritionFactsCard: {
      title: '영양 • 1인분',
      calories: '칼로리',
      dailyValue: '일일 기준치',
      protein: '단백질',
      carbs: '탄수화물',
      fat: '지방',
      perServing: '1인분당',
      dayCal: '하루 {{calorieGoal}}kcal 식단',
      Macronutrients: {
        title: '다량 영양소',
        Carbohydrates: '탄수화물',
        Protein: '단백질',
        Fiber: '식이섬유',
        'Saturated Fat': '포화지방',
        'Trans Fat': '트랜스지방',
        Fat: '지방',
        Sugar: '당류',
        Cholesterol: '콜레스테롤',
        Sodium: '나트륨',
      },
      Vitamins_and_Minerals: {
        title: '비타민과 미네랄',
        Minerals: {
          Calcium: '칼슘',
          Iron: '철분',
          Phosphorus: '인',
          Potassium: '칼륨',
          Zinc: '아연',
          Copper: '구리',
          Manganese: '망간',
          Selenium: '셀레늄',
          Magnesium: '마그네슘',
        },
        Vitamins: {
          'Vitamin A': '비타민 A',
          'Vitamin B': '비타민 B',
          'Vitamin B1': '비타민 B1',
          'Vitamin B2': '비타민 B2',
          'Vitamin B3': '비타민 B3',
          'Vitamin B5': '비타민 B5',
          'Vitamin B6': '비타민 B6',
          'Vitamin B12': '비타민 B12',
          'Vitamin C': '비타민 C',
          'Vitamin D': '비타민 D',
          'Vitamin E': '비타민 E',
          'Vitamin K': '비타민 K',
          Folate: '엽산',
        },
      },
      Other_Nutrients: {
        title: '기타 영양소',
      },
    },
    DialogueModal: {
      title: '레시피를 삭제하시겠습니까?',
      primaryButtonText: '네, 레시피를 삭제해 주세요.',
      secondaryButtonText: '취소',
    },
    PlatesEducation: {
      NewFeatureBadge: '새 기능',
      Title: '완성된 요리를 보여 주세요',
      Subtitle: '만들어 본 레시피에 직접 찍은 사진을 추가하세요',
      CtaUpload: '첫 접시 올리기',
    },
    ReduceRecipeCostEducation: {
      Title: '레시피 비용 줄이기',
      Subtitle: '어떤 레시피든 더 저렴하게 만들어 보세요.',
      CtaTryItNow: '지금 사용해 보세요',
    },
    LoadingNutrition: '영양 정보 불러오는 중...',
    ErrorModals: {
      RecipeNotFound: {
        Title: '레시피를 찾을 수 없음',
        Message: '이 레시피를 찾을 수 없습니다.',
      },
    },
    ForkedRecipe: {
      Title: '직접 편집함',
    },
  },
  RecipePreviewScreenAddRecipeToGroceryList: {
    HeaderTitle: '장보기 목록에 레시피 추가',
    Subtitle: '장보기에 추가',
    AddButton: '{{count}}개 추가',
    DialogueModal: {
      Title: '이미 추가된 레시피',
      Body: '{{recipeName}} 레시피가 이미 이 장보기 목록에 있습니다. 기존 재료를 교체하시겠습니까?',
      PrimaryButtonText: '교체',
      SecondaryButtonText: '취소',
    },
  },
  RecipePreview: {
    Ingredients: '재료',
    Directions: '조리법',
    Notes: '메모',
    NoIngredients: '이 게시물에서 재료를 찾을 수 없음',
    NoIngredientsSubtext: '작성자가 재료를 글로 적지 않았습니다',
    NoDirections: '이 게시물에서 조리법을 찾을 수 없음',
    NoDirectionsSubtext: '작성자가 조리법을 글로 적지 않았습니다',
    DmcaUnavailable: '이용할 수 없는 레시피',
    DmcaUnavailableSubtext: '작성자가 삭제했습니다.',
    ReportMissingInfo: '누락된 정보 신고',
    ImportOutcome: {
      SeeWhyLink: '이유 알아보기',
      EducationCta: '올바른 공유 방법 보기',
      Platform: {
        Instagram: 'Instagram',
        TikTok: 'TikTok',
        YouTube: 'YouTube',
        Pinterest: 'Pinterest',
        Facebook: 'Facebook',
        Web: '웹사이트',
        Photo: '사진',
        Text: '텍스트',
        Source: '출처',
      },
      AccessBlocked: {
        GeneralTitle: '이 {{platform}} 게시물에 접근할 수 없습니다',
        GeneralSubtext:
          '이 게시물은 비공개이거나 로그인이 필요합니다. Tavo는 {{platform}}에서 읽기를 허용하는 공개 콘텐츠만 가져올 수 있습니다.',
        IngredientsTitle: '재료를 이용할 수 없음',
        IngredientsSubtext:
          '이 {{platform}} 게시물은 비공개이거나 제한되어 있거나 로그인이 필요합니다.',
        DirectionsTitle: '조리법을 이용할 수 없음',
        DirectionsSubtext:
          '이 {{platform}} 게시물은 비공개이거나 제한되어 있거나 로그인이 필요합니다.',
      },
      ContentGone: {
        GeneralTitle: '이 {{platform}} 게시물은 더 이상 이용할 수 없습니다',
        GeneralSubtext: '작성자가 삭제했거나 비공개로 변경했을 수 있습니다.',
        IngredientsTitle: '재료를 이용할 수 없음',
        IngredientsSubtext: '원본 {{platform}} 게시물에 더 이상 접근할 수 없습니다.',
        DirectionsTitle: '조리법을 이용할 수 없음',
        DirectionsSubtext: '원본 {{platform}} 게시물에 더 이상 접근할 수 없습니다.',
      },
      UnsupportedFormat: {
        GeneralTitle: '지원되지 않는 링크 형식입니다',
        GeneralSubtext:
          '게시물의 고정 URL을 사용하세요 (임시 또는 만료된 공유 링크는 사용할 수 없습니다).',
      },
      NotARecipePhoto: {
        GeneralTitle: '레시피 이미지가 아닌 것 같습니다',
        GeneralSubtext: '재료와 단계가 모두 보이는 선명한 사진이나 스크린샷을 사용해 보세요.',
        SectionTitle: '레시피 이미지가 아닌 것 같습니다',
        SectionSubtext: '재료와 조리법 글이 모두 나온 더 선명한 이미지를 사용해 보세요.',
      },
      NotRecipeText: {
        GeneralTitle: '완전한 레시피 텍스트가 아닌 것 같습니다',
        GeneralSubtext: '분량이 적힌 재료와 단계별 조리법을 붙여넣으세요.',
        SectionTitle: '완전한 레시피 텍스트가 아닌 것 같습니다',
        SectionSubtext: '재료의 분량과 명확한 조리 단계를 포함해 주세요.',
      },
      LinkDidNotWork: {
        GeneralTitle: '이 {{platform}} 링크를 열 수 없습니다',
        GeneralSubtext:
          '{{platform}}에서 Tavo로 다시 공유하거나 게시물의 전체 URL을 다시 복사하세요.',
      },
      TransientRetry: {
        GeneralTitle: '{{platform}} 연결 문제',
        GeneralSubtext: '보통 일시적인 문제입니다. 몇 분 후에 다시 시도해 주세요.',
      },
      SomethingWentWrong: {
        GeneralTitle: '가져오기를 완료할 수 없습니다',
        GeneralSubtext: '다시 시도해 주세요. 문제가 계속되면 신고해 주세요. 저희가 확인하겠습니다.',
      },
      NoRecipeDetected: {
        Social: {
          GeneralTitle: '이 {{platform}} 게시물에서 완전한 레시피를 찾을 수 없습니다',
          GeneralSubtext:
            '게시물 설명과 이용 가능한 정보를 확인했지만 재료와 단계를 충분히 찾지 못했습니다.',
          IngredientsTitle: '이 {{platform}} 게시물에서 재료를 찾을 수 없음',
          IngredientsSubtext: '레시피가 영상 속, 댓글 또는 외부 링크에만 있을 수 있습니다.',
          DirectionsTitle: '이 {{platform}} 게시물에서 조리법을 찾을 수 없음',
          DirectionsSubtext: '조리법이 영상 속, 댓글 또는 외부 링크에만 있을 수 있습니다.',
        },
        Blog: {
          GeneralTitle: '이 페이지에서 레시피를 찾을 수 없습니다',
          GeneralSubtext: '페이지는 열렸지만 레시피 전용 페이지가 아닌 것 같습니다.',
          IngredientsTitle: '이 페이지에서 재료를 찾을 수 없음',
          IngredientsSubtext:
            '홈페이지, 카테고리, 검색 결과 페이지 대신 레시피의 URL을 직접 사용해 보세요.',
          DirectionsTitle: '이 페이지에서 조리법을 찾을 수 없음',
          DirectionsSubtext:
            '홈페이지, 카테고리, 검색 결과 페이지 대신 레시피의 URL을 직접 사용해 보세요.',
        },
        Image: {
          GeneralTitle: '이 이미지에서 레시피를 읽을 수 없습니다',
          GeneralSubtext: '이미지가 선명하고 레시피 글이 모두 보이는지 확인해 주세요.',
          IngredientsTitle: '이 이미지에서 재료를 찾을 수 없음',
          IngredientsSubtext: '재료 목록이 모두 나온 더 선명한 이미지를 사용해 보세요.',
          DirectionsTitle: '이 이미지에서 조리법을 찾을 수 없음',
          DirectionsSubtext: '조리 단계가 모두 나온 더 선명한 이미지를 사용해 보세요.',
        },
        Note: {
          GeneralTitle: '이 텍스트에서 완전한 레시피를 찾을 수 없습니다',
          GeneralSubtext: '재료의 분량과 단계별 조리법을 추가하면 결과가 더 좋아집니다.',
          IngredientsTitle: '이 텍스트에서 재료를 찾을 수 없음',
          IngredientsSubtext: '재료 이름과 분량을 추가하세요 (예: 밀가루 1컵).',
          DirectionsTitle: '이 텍스트에서 조리법을 찾을 수 없음',
          DirectionsSubtext: '명확한 단계별 설명을 추가하세요.',
        },
      },
      SeeWhy: {
        Title: '가져오기 상세 정보',
        Headline: '{{platform}}에서 생긴 일',
        ReasonsTitle: '실패했을 수 있는 이유',
        NextStepsTitle: '이렇게 해 보세요',
        AccessBlocked: {
          Bullet1: '이 게시물은 {{platform}}에서 비공개이거나 제한되어 있거나 로그인이 필요합니다.',
          Bullet2: '공개 게시물 링크나 레시피 웹페이지 URL을 요청하세요.',
          Bullet3: '또는 재료와 단계를 직접 붙여넣으세요.',
        },
        ContentGone: {
          Bullet1: '이 {{platform}} 게시물은 삭제되었거나 비공개로 전환되었을 수 있습니다.',
          Bullet2: '{{platform}}에서 원본 링크를 열어 아직 볼 수 있는지 확인하세요.',
        },
        UnsupportedFormat: {
          Bullet1: '이 유형의 링크는 가져올 수 없습니다.',
          Bullet2: '고정된 게시물, 릴스, 동영상 또는 레시피 URL을 공유하세요.',
        },
        NotARecipePhoto: {
          Bullet1: '이 이미지에서 레시피 글을 찾을 수 없습니다.',
          Bullet2: '재료와 단계가 선명하게 모두 보이도록 사진을 다시 찍으세요.',
        },
        NoRecipeDetected: {
          Social: {
            Bullet1: '이 게시물에서 레시피 글을 충분히 찾을 수 없습니다.',
            Bullet2: '전체 레시피는 댓글, 프로필 링크 또는 웹사이트에 있는 경우가 많습니다.',
            Bullet3: '그 링크를 가져오거나 레시피 글을 붙여넣어 보세요.',
          },
          Blog: {
            Bullet1: '이 링크는 레시피가 아닌 페이지(홈페이지, 카테고리 페이지 등)인 것 같습니다.',
            Bullet2: '재료와 조리법이 있는 레시피의 URL을 직접 사용하세요.',
          },
          Image: {
            Bullet1: '이미지의 글이 잘 읽히지 않아 레시피를 정확히 추출할 수 없습니다.',
            Bullet2: '재료와 단계가 모두 나온 더 높은 해상도의 이미지를 사용하세요.',
          },
          Note: {
            Bullet1: '이 텍스트에서 재료와 조리법을 모두 찾을 수 없습니다.',
            Bullet2: '분량과 순서가 있는 완전한 레시피를 붙여넣으세요.',
          },
        },
        NotRecipeText: {
          Bullet1: '텍스트를 찾았지만 완전한 레시피의 형식이 아닙니다.',
          Bullet2: '재료의 분량과 조리 단계를 포함하여 다시 시도해 주세요.',
        },
        LinkDidNotWork: {
          Bullet1: '이 {{platform}} 링크는 불완전하거나 만료되었을 수 있습니다.',
          Bullet2: '{{platform}}에서 게시물을 열고 Tavo로 다시 공유하세요.',
        },
        TransientRetry: {
          Bullet1: '현재 {{platform}}에서 요청을 제한하고 있을 수 있습니다.',
          Bullet2: '잠시 기다린 후 같은 링크를 다시 시도하세요.',
        },
        TryNext: {
          Instagram: {
            Bullet1: '공개 게시물의 URL을 공유하세요 (비공개 콘텐츠는 사용할 수 없습니다).',
            Bullet2: '레시피가 게시물 설명이나 맨 위 댓글에 있는지 확인하세요.',
            Bullet3: '레시피가 프로필 링크에 있으면 그 웹페이지를 직접 가져오세요.',
          },
          TikTok: {
            Bullet1: '공개된 TikTok 동영상의 URL을 공유하세요.',
            Bullet2: '설명이나 댓글에 레시피 글이 있는 동영상을 사용하세요.',
            Bullet3: '작성자가 레시피 페이지를 링크했다면 그 링크를 직접 가져오세요.',
          },
          YouTube: {
            Bullet1: '공개 동영상의 URL을 공유하세요.',
            Bullet2: '재료와 단계가 글로 적힌 동영상이나 설명을 사용하세요.',
            Bullet3: '레시피가 설명란 링크에 있으면 그 웹페이지를 가져오세요.',
          },
          Pinterest: {
            Bullet1: '핀을 열고 해당 URL을 직접 공유하세요.',
            Bullet2: '레시피 글이나 레시피로 연결되는 링크가 있는 핀을 사용하세요.',
            Bullet3: '핀이 레시피 사이트로 연결되면 그 웹페이지를 직접 가져오세요.',
          },
          Facebook: {
            Bullet1: '공개 게시물의 링크를 공유하세요.',
            Bullet2: '설명이나 댓글에 레시피 글이 있는 게시물을 사용하세요.',
            Bullet3: '외부 레시피 링크가 있으면 그 페이지를 가져오세요.',
          },
          Web: {
            Bullet1: '정확한 레시피 페이지의 URL을 사용하세요 (홈페이지나 카테고리는 안 됩니다).',
            Bullet2: '재료와 조리법이 페이지에 보이는지 확인하세요.',
            Bullet3: '유료이거나 차단된 페이지는 가능하면 피하세요.',
          },
          Default: {
            Bullet1: '공개된 레시피 출처의 직접 링크를 사용하세요.',
            Bullet2: '재료와 조리법이 명확하게 적힌 출처가 좋습니다.',
          },
        },
      },
    },
    NutritionPanel: {
      title: '영양',
      calories: '칼로리',
      dailyValue: '일일 기준치',
      protein: '단백질',
      carbs: '탄수화물',
      fat: '지방',
      perServing: '1인분당',
      dayCal: '하루 {{calorieGoal}}kcal 식단',
    },
  },
  Reviews: {
    Title: '리뷰',
    AnonymousUser: '익명',
    YouBadge: '나',
    ExampleBadge: '예시',
    ReviewRecipe: '리뷰 쓰기',
    AddFirst: '첫 리뷰',
    EditYourReview: '리뷰 편집',
    ShowMore: '리뷰 더 보기',
    LoadMoreError: '리뷰를 더 불러올 수 없습니다. 탭하여 다시 시도해 주세요.',
    RatingsLabel: '개의 평점',
    ReviewsLabel: '개의 리뷰',
    DeleteError: '문제가 발생했습니다. 다시 시도해 주세요.',
    Cancel: '취소',
    Report: {
      Title: '이 리뷰를 신고하시겠습니까?',
      Subtitle: '어떤 문제인지 알려 주세요',
      Confirm: '신고',
      DetailPlaceholder: '추가 내용 (선택 사항)',
      SuccessTitle: '신고가 접수되었습니다',
      SuccessBody: '알려 주셔서 감사합니다. 저희 팀에서 검토하겠습니다.',
      Reasons: {
        inappropriate: '부적절한 내용',
        spam: '스팸',
        off_topic: '관련 없는 내용',
        harassment: '괴롭힘',
        misinformation: '잘못된 정보',
        other: '기타',
      },
    },
    Actions: {
      Edit: '편집',
      Delete: '삭제',
      Report: '신고',
      SendFriendRequest: '친구 요청 보내기',
    },
    RatingStep: {
      Title: '레시피는 어떠셨나요?',
      Subtitle: '커뮤니티와 경험을 나눠 주세요',
    },
    PhotoStep: {
      Title: '사진 추가',
      Subtitle: '완성된 요리를 커뮤니티에 보여 주세요. (선택 사항이지만 꼭 보고 싶어요!)',
      AddPhoto: '사진 추가',
      TakePhoto: '사진 찍기',
      Preview: '미리보기',
    },
    TextStep: {
      Title: '리뷰 작성하기',
      Subtitle: '도움이 되는 내용을 커뮤니티와 나눠 주세요',
      Placeholder: '무엇을 바꾸고 싶으신가요? 대체 재료, 팁, 변형...',
    },
    Confirmation: {
      Title: '나눠 주셔서 감사합니다',
      Subtitle: '이런 리뷰가 매일 다른 분들의 요리에 도움이 됩니다. 앞으로도 많이 남겨 주세요!',
    },
    WriteReview: {
      Back: '뒤로',
      Next: '다음',
      Done: '완료',
      ExitTitleEdit: '변경 사항을 버리시겠습니까?',
      DiscardChanges: '변경 사항 버리기',
      KeepEditing: '계속 편집',
      ExitTitleNew: '작성 중인 리뷰를 버리시겠습니까?',
      DiscardReview: '네, 버릴게요.',
      KeepWriting: '계속 작성',
      ProfanityTitle: '리뷰가 제출되지 않았습니다',
      ProfanityError: '리뷰에 부적절한 표현이 있습니다. 수정한 후 제출해 주세요.',
      ErrorTitle: '리뷰를 제출할 수 없습니다',
      ErrorBody: '문제가 발생했습니다. 다시 시도해 주세요.',
      PhotoNotAdded: '리뷰는 저장되었지만 사진을 추가할 수 없습니다.',
      ReplacePlateTitle: '기존 접시를 교체하시겠습니까?',
      ReplacePlateBody: '이 레시피의 기존 접시가 리뷰 사진으로 교체됩니다.',
      ReplacePlateConfirm: '네, 교체해 주세요.',
      ReplacePlateCancel: '취소',
    },
    YourReviews: {
      ViewRecipe: '레시피 보기',
      EmptyFirstTitle: '첫 레시피를 리뷰해 보세요!',
      EmptyTasteLine: '리뷰를 남기면 Tavo가 취향을 배웁니다',
      EmptyCta: '리뷰 쓰기',
      EmptyTitle: '아직 리뷰가 없어요',
      FriendsOnly: '리뷰는 친구에게만 공개됩니다.',
      EmptySubtitle: '레시피에 평점과 리뷰를 남기면 여기에 표시되어 언제든 다시 볼 수 있습니다.',
      DeleteTitle: '리뷰를 삭제하시겠습니까?',
      DeleteError: '리뷰를 삭제할 수 없습니다. 다시 시도해 주세요.',
      ConfirmDelete: '삭제',
      CancelDelete: '취소',
    },
    ShareCTA: {
      Title: '레시피 리뷰를 남겼어요!',
      ShareButton: '이 레시피 공유하기',
      MaybeLater: '나중에',
      ShareMessage: '방금 Tavo에서 {{recipeName}} 레시피를 리뷰했어요! "{{reviewText}}"',
      ReviewCount: '{{ordinalCount}}',
      ShareMessageRatingOnly: '방금 Tavo에서 {{recipeName}} 레시피에 별 {{stars}}개를 줬어요!',
    },
    ShowMoreText: '더 보기',
  },
  ReportAnIssue: {
    Header: '문제 신고',
    title: '레시피 가져오기 문제 신고',
    subtitle: '레시피를 가져올 때 무엇이 잘못되었는지 알려 주시면 고치겠습니다!',
    AddDetails: '상세 내용 추가',
    subtitle2: '여기에 상세 내용을 입력하세요',
    NoIngredientsPresetDetails: '재료가 표시되지 않음',
    NoDirectionsPresetDetails: '조리법이 표시되지 않음',
    IssueAbout: '어떤 문제인가요?',
    subtitle3: '이유를 선택하세요',
    Cancel: '취소',
    IssueOptions: {
      Option1: '재료 문제',
      Option2: '조리법 문제',
      Option3: '둘 다',
      Option4: '기타',
    },
    CharacterLimit: '자',
    Submit: '제출',
    DialogueModal: {
      title: '신고해 주셔서 감사합니다!',
      body: '보내 주신 의견은 Tavo를 개선하는 데 도움이 됩니다. 바로 확인하겠습니다!',
      primaryButtonText: '알겠습니다',
    },
  },
  Social: {
    FriendsSection: {
      Title: '친구',
      AddFriendButton: '친구 추가하기',
    },
    FriendsPlates: {
      EmptyTitle: '친구들이 무엇을 요리하는지 확인하세요',
      NoPlatesTitle: '아직 친구들의 접시가 없어요',
      AddFriendsCta: '친구 찾기',
      SectionTitle: '친구들의 접시',
    },
    TrendingPlates: {
      SectionTitle: '인기 접시',
    },
    CreatorsSection: {
      Title: '크리에이터',
    },
  },
  Creator: {
    Main: {
      title: '크리에이터',
      Explore: '둘러보기',
      Following: {
        title: '팔로잉',
        Following: '팔로잉',
        Empty: '팔로우하는 크리에이터가 여기에 표시됩니다',
      },
      Search: {
        Empty: '사용자 이름을 입력하여 크리에이터를 검색하세요',
        Error: '문제가 발생했습니다. 나중에 다시 시도해 주세요',
        title: '크리에이터 검색',
      },
    },
    Profile: {
      follow: '팔로우',
      following: '팔로잉',
      editProfile: '프로필 편집',
    },
    Settings: {
      title: '크리에이터 프로필 설정',
      CreatorAccount: {
        title: '크리에이터 계정',
        ShareProfile: {
          title: '프로필 공유',
          ShareProfile: '프로필 공유',
          CopyLink: '링크 복사',
        },
        ManageFolders: {
          title: '폴더 관리',
        },
        ManageRecipes: '레시피 관리',
        Earnings: {
          title: '나의 수입',
          AddPayoutMethod: {
            title: '지급 방법 추가',
            body: '대금을 받으시려면 어디로 보내 드릴지 알려 주세요.',
            Close: '닫기',
            SetUpPayouts: '지급 설정',
          },
          TotalEstimatedRewards: {
            title: '현재까지의 예상 보상 합계',
            ViewBalance: '잔액 보기',
          },
          OverView: {
            title: '개요',
            Last30days: '최근 30일',
            EstimatedRewards: '예상 보상',
            TotalSubscriptions: '총 구독 수',
          },
        },
        PaymentsAndPayouts: '결제 및 지급',
      },
    },
    Search: {
      NoRecipesSearch: '검색과 일치하는 레시피를 찾을 수 없습니다.',
      NoFoldersSearch: '검색과 일치하는 폴더를 찾을 수 없습니다.',
      NoRecipesDatabase: '이 크리에이터는 아직 레시피가 없어요',
      NoFoldersDatabase: '이 크리에이터는 아직 폴더가 없어요',
    },
    Errors: {
      CreatorNotFound: {
        Message: '크리에이터를 찾을 수 없음',
        ButtonText: '돌아가기',
      },
    },
  },
  ExportMarkdownBottomSheet: {
    SelectSectionsToInclude: '포함할 섹션을 선택하세요',
    Preview: '미리보기',
    Copy: '복사',
    Copied: '복사됨!',
    MarkdownOptions: {
      RecipeName: '레시피 이름',
      Description: '설명',
      Times: '시간 (준비, 조리, 합계)',
      Servings: '인분 수',
      Ingredients: '재료',
      Directions: '조리법',
      Notes: '메모',
      Nutrition: '영양 정보',
    },
    Exporting: '내보내는 중...',
    Export: '내보내기',
    ShareRecipeAsPDF: '{{recipeName}} 레시피를 PDF로 공유',
    ExportError: '레시피 내보내기 오류',
  },
  RecipeMarkdownFormatter: {
    RecipeName: '레시피 이름',
    Description: '설명',
    Times: {
      Prep: '준비',
      Cook: '조리',
      Total: '합계',
    },
    Servings: '인분 수',
    Ingredients: '재료',
    Directions: '조리법',
    Notes: '메모',
    Nutrition: '영양 정보',
    TotalCalories: '총 칼로리',
    Fat: '지방',
    Carbohydrates: '탄수화물',
    Protein: '단백질',
  },
  CreatorKitchen: {
    Header: {
      Title: {
        Recipes: '레시피 관리',
        Folders: '폴더 관리',
        Default: '주방 관리',
      },
      Filter: {
        All: {
          Recipes: '모든 레시피',
          Folders: '모든 폴더',
        },
        Private: '비공개 • 나만 보기',
        PublicFree: '공개 • 무료',
        Default: '필터',
      },
    },
    CreateNew: {
      Recipe: '새 레시피 만들기',
      Folder: '새 폴더 만들기',
      Default: '새로 만들기',
    },
    SearchFieldHint: {
      Recipes: '내 레시피 검색...',
      Folders: '내 폴더 검색...',
      Default: '검색...',
    },
    SyncRecipes: '레시피 동기화',
  },
  SentryDefaultFallback: {
    title: '이런! 문제가 발생했습니다',
    subtitle: '지금은 불러오기가 어렵습니다. 잠시 후 다시 시도해 주세요.',
    reportIssue: '문제 신고',
    backToHome: '홈으로 돌아가기',
  },
  UserProfile: {
    Friends: '친구',
    Recipes: '레시피',
    Folders: '폴더',
    EmptyState: {
      title: '아직 볼 수 있는 레시피나 폴더가 없어요.',
    },
    DialogueModal: {
      title: '언팔로우하시겠습니까?',
      primaryButtonText: '네, 언팔로우할게요.',
      secondaryButtonText: '취소',
    },
    Privacy: {
      Private: '비공개 계정입니다',
      Follow: '친구가 되면 폴더와 레시피를 볼 수 있습니다.',
    },
    FollowingLabel: '팔로잉',
    Follow: '팔로우',
    FoldersScreen: {
      Title: '{{name}}님의 폴더',
      Empty: '아직 폴더가 없어요.',
    },
  },
  UserPlates: {
    Title: '{{name}}님의 접시',
  },
  Favorites: {
    Title: '즐겨찾기',
    Edit: '편집',
    Done: '완료',
  },
  ChooseFavoritePlate: {
    Title: '즐겨찾기할 접시를 선택하세요',
    EligibilityNote: '레시피에 연결된 접시만 즐겨찾기할 수 있습니다',
    EmptyTitle: '아직 표시할 접시가 없어요',
    EmptySubtitle: '레시피로 이동 → 접시 사진 추가 → 여기로 돌아오기',
    MakePublicTitle: '접시를 공개하시겠습니까?',
    MakePublicBody: '즐겨찾기는 공개 상태여야 합니다. 이 접시는 현재 비공개입니다.',
    MakePublicConfirm: '네, 공개할게요.',
    MakePublicCancel: '취소',
  },
  AddPlateModal: {
    AddPlate: '접시 추가',
    Adding: '추가 중...',
    SavePlate: '저장',
    Saving: '저장 중...',
    VisibilityPublic: '공개',
    VisibilityPrivate: '비공개',
    LinkRecipe: '레시피 연결',
    RecipeLinked: '레시피 연결됨',
  },
  LinkRecipeToPlate: {
    Title: '접시에 레시피 연결',
  },
  PlateActionsMenu: {
    Edit: '편집',
    ReplacePhoto: '사진 교체',
    Delete: '삭제',
    ReplacePhotoModal: {
      Title: '기존 접시를 교체하시겠습니까?',
      Subtitle: '선택한 레시피에 이미 접시(사진)가 있습니다',
      PrimaryButtonText: '네, 교체해 주세요.',
      SecondaryButtonText: '취소',
    },
    DeleteModal: {
      Title: '접시를 삭제하시겠습니까?',
      PrimaryButtonText: '삭제',
      SecondaryButtonText: '취소',
    },
    DiscardModal: {
      Title: '이 접시를 버리시겠습니까?',
      Subtitle: '선택한 사진이 저장되지 않습니다.',
      PrimaryButtonText: '버리기',
      SecondaryButtonText: '계속 편집',
    },
  },
  PlateImageModal: {
    ReplacingPhoto: '사진 교체 중…',
    DeletingPlate: '접시 삭제 중…',
    Like: '좋아요',
  },
  MyTasteProfile: {
    Title: '{{name}}님의 Tavo',
    UnlockCard: {
      Title: '취향 프로필을 열어 보세요',
      Subtitle:
        '레시피를 {{count}}개 더 저장하면 Tavo가 정말 좋아하실 만한 레시피를 추천해 드립니다.',
      Count: '{{total}}개 중 {{count}}개',
      RecipesToGo: '{{count}}개 남음',
    },
    AnalyzingCard: {
      Title: '취향 프로필 분석 중',
      Subtitle:
        '준비가 끝났습니다. Tavo가 저장하신 레시피를 통해 계속 배우고 있습니다. 잠시 후 다시 확인해 주세요.',
    },
    TasteDetails: {
      TasteUmami: '음식에 깊이를 더하는 짭짤하고 감칠맛 나는 풍미',
      TasteSweet: '요리와 베이킹에 담긴 달콤함',
      TasteAromatics: '풍미를 만드는 허브, 향신료, 파와 마늘',
      TasteSpice: '모든 요리에 담긴 매콤함과 따뜻함',
      TasteAcidity: '요리를 산뜻하게 하는 감귤류의 새콤함',
      TasteRichness: '요리에 묵직함을 더하는 지방과 크리미함',
    },
  },
  YourPreferences: {
    Diet: {
      title: '식단',
      type1: '일반식',
      type2: '비건',
      type3: '채식',
      type4: '지중해식',
      type5: '키토',
      type6: '페스카테리언',
      type7: '기타',
    },
    UnitDisplay: {
      descriptionTitle: '단위 설정',
      description: 'Tavo가 레시피의 계량을 표시하는 방식을 선택하세요.',
      type1: '원본',
      type2: '미터법',
      type3: '미국식',
      subtitle1: '레시피 그대로',
      subtitle2: 'g, mL, kg',
      subtitle3: '컵, oz, lb',
    },
    Currency: {
      descriptionTitle: '레시피 비용 통화',
      description: 'Tavo가 레시피 비용 추정치와 절약 금액을 표시하는 방식을 선택하세요.',
    },
    Nutrition: {
      descriptionTitle: '하루 칼로리 목표',
      description: '하루 칼로리 목표를 설정하면 Tavo가 맞춤 영양 기준을 정하는 데 도움이 됩니다.',
      unit: 'kcal',
      description2: '목표에 따라 다르지만 대부분 1800–2500 kcal로 설정합니다.',
      saveChanges: '변경 사항 저장',
    },
  },
  InviteSuccessModal: {
    YouInvitedFolder: '{{invitedNames}}님을 공유 폴더에 초대했습니다',
    YouInvitedGroceryList: '{{invitedNames}}님을 장보기 목록에 초대했습니다',
    YouInvitedMealPlan: '{{invitedNames}}님을 식단 계획에 초대했습니다',
    Continue: '계속',
    other: '명의 친구',
    others: '명의 친구',
  },
  PasswordlessAuth: {
    BottomSheet: {
      titleSignUp: '가입하기',
      titleLogin: '로그인',
      signInWithApple: 'Apple로 로그인',
      signInWithGoogle: 'Google로 로그인',
      continueWithEmail: '이메일로 계속하기',
      termsPrefix: '계속하면 Tavo의 다음 약관에 동의하는 것으로 간주됩니다',
      termsOfConditions: '이용약관',
      and: '및',
      privacyPolicy: '개인정보 처리방침',
    },
    EmailInput: {
      titleSignUp: '가입',
      titleSignIn: '로그인',
      emailLabel: '이메일',
      emailPlaceholder: '이메일',
      continueButton: '계속',
      errorInvalidEmail: '유효한 이메일 주소를 입력해 주세요',
      errorGeneric: '문제가 발생했습니다. 다시 시도해 주세요.',
    },
    VerifyCode: {
      title: '이메일 확인',
      subtitleNewAccount: '방금 {{email}} 주소로 보내 드린 6자리 코드를 입력해 주세요',
      subtitleExistingAccount: '방금 {{email}} 주소로 보내 드린 6자리 코드를 입력해 주세요',
      resend: '다시 보내기',
      resending: '다시 보내는 중...',
      verifying: '확인 중...',
      signInWithPassword: '비밀번호로 로그인하기',
      errorNoToken: '인증은 되었지만 로그인하지 못했습니다. 다시 시도해 주세요.',
      errorAuthFailed: '인증에 실패했습니다. 다시 시도해 주세요.',
      errorGeneric: '문제가 발생했습니다. 다시 시도해 주세요.',
      errorResendFailed: '코드를 다시 보내지 못했습니다. 다시 시도해 주세요.',
    },
    FormRules: {
      Email: {
        Required: '이메일 주소를 입력해 주세요',
        Error: '유효한 이메일 주소를 입력해 주세요',
      },
    },
  },
  Sorting: {
    Move: '{{name}} 이동',
    Up: '위로 이동',
    Down: '아래로 이동',
  },
  ImagePicker: {
    AddPhoto: '사진 추가',
    ChangePhoto: '사진 변경',
  },
  FriendInvite: {
    error: '친구 초대를 수락하지 못했습니다',
    notFoundError: '유효하지 않거나 더 이상 사용할 수 없는 초대입니다.',
    expiredError: '만료된 초대입니다.',
    alreadyProcessedError: '이미 사용된 초대입니다.',
    selfInviteError: '본인이 보낸 초대는 수락할 수 없습니다.',
  },
  RecipeIngredientScanLoadingScreen: {
    ProgressBar: {
      Processing: '요청 처리 중...',
      Scanning: '재료 스캔 중...',
      Finishing: '마무리 중...',
    },
    BottomContainer: {
      Title: '기다리고 싶지 않으신가요?',
      Subtitle: 'Tavo가 백그라운드에서 저장합니다',
    },
  },
  TotalSavings: {
    Title: '총 절약 금액',
    HeaderTitle: '절약 내역',
    TotalSavingsLabel: '총 절약 금액',
    EmptyTitle: '아직 절약한 금액이 없어요',
    EmptySubtitle: '레시피 비용을 줄여 절약을 시작하세요',
  },
  ReduceRecipeCost: {
    Title: '레시피 비용 줄이기',
    CardTitle: '레시피 비용',
    EstimatedCostLabel: '예상 비용',
    ReducedCostLabel: '줄인 비용',
    TotalEstimatedCostLabel: '총 예상 비용',
    IngredientsLabel: '재료',
    CostPerServingLabel: '1인분당 비용',
    CostBreakdownHeader: '비용 내역',
    SavingsBreakdownHeader: '절약 내역',
    FindWaysToSave: '절약 방법 찾기',
    SaveOnRecipe: '이 레시피에서 절약하기',
    TotalSavedLabel: '총 절약',
    PerServingLabel: '1인분당',
    SaveBadgePrefix: '절약 ',
    AlreadyBudgetFriendlyHeader: '이미 알뜰한 레시피입니다',
    SlideToSave: '밀어서 절약하기',
    SlideToSavePartial: '밀어서 {{count}}개 교체하기',
    Loading: {
      Analyzing: '재료 분석 중…',
      FindingSavings: '이 레시피의 절약 방법 찾는 중…',
      Reducing: '레시피 비용 줄이는 중…',
      BottomTitle: '가장 큰 절약 방법을 찾고 있습니다',
      BottomSubtitle: '보통 몇 초 정도 걸립니다',
    },
    LoadingAnimationLabel: '계산 중...',
  },
  WhatIsNewEducation: {
    HomeButton: '새로운 소식',
    Header: {
      Title: 'Tavo 프로필을 소개합니다',
      Subtitle: '당신의 요리 개성을 담을 공간이 드디어 생겼습니다.',
    },
    Features: {
      Feature_1_Your_Plates: {
        Title: '나의 접시',
        Subtitle: '만들거나 먹은 모든 요리를 기록하세요.',
      },
      Feature_2_Taste_Profile: {
        Title: '취향 프로필',
        Subtitle: '저장한 모든 레시피 등을 바탕으로 만들어집니다.',
      },
      Feature_3_Favorites: {
        Title: '즐겨찾기',
        Subtitle: '최고의 접시 네 개를 고정하여 나만의 프로필을 만드세요.',
      },
      Feature_4_Social_Tab: {
        Title: '소셜 탭',
        Subtitle: '친구들이 무엇을 요리했는지 확인하세요',
      },
    },
    Footer: {
      Title: '프로필이 준비되었습니다',
      Button: '시작해요',
    },
    Badge: {
      SummerRelease: '여름 업데이트',
    },
  },
  Friends: {
    FollowingTab: '팔로잉',
    FollowersTab: '팔로워',
    EmptyFollowingTitle: '팔로우하는 사람이 없어요',
    EmptyFollowersTitle: '아직 팔로워가 없어요',
    EmptyFollowersSubtitle: '누군가 팔로우하면 여기에 표시됩니다.',
    FindFriendsCta: '친구 찾기',
    RemoveFollowerTitle: '{{username}}님을 팔로워에서 삭제하시겠습니까?',
    RemoveFollowerPrimary: '팔로워 삭제',
    RemoveFollowerSecondary: '취소',
    UnfollowAction: '언팔로우',
    RemoveFriendAction: '친구 삭제',
    UnfollowTitle: '{{username}}님을 언팔로우하시겠습니까?',
    RemoveFriendTitle: '{{username}}님을 친구에서 삭제하시겠습니까?',
    SearchPlaceholder: '사용자 이름으로 검색',
    SuggestedTab: '추천',
    ContactsTab: '연락처',
    SuggestedEmpty: '지금은 추천할 사용자가 없어요.',
    ContactsV2Placeholder: '아직 일치하는 연락처가 없어요. 연락처의 친구를 Tavo에 초대해 보세요.',
    InviteButton: 'Tavo에 없는 친구 초대하기',
    InviteRowButton: '초대하기',
  },
  AllPlates: {
    Empty: '아직 접시가 없어요',
  },
};
