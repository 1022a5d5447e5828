/*
 * Holds the French wording of the app's interface as one constant object of nested string groups,
 * with no functions and no state. Groups mostly follow screens or features, and a text is reached
 * by its path of keys, so Common, RelativeTime, JustNow leads to the wording for a moment ago. The
 * keys are identifiers and stay in English; only the values are French. Names in double braces
 * mark spots for runtime values, and key pairs ending in _one and _other carry the singular and
 * plural wording. The catalogue type is imported for compile-time checking only and leaves no
 * import at runtime.
 */
import type { TextCatalogue } from './catalogue';

/**
 * The annotation checks keys and nesting against the shared catalogue type, but not the wording or
 * the placeholder names inside strings. Keep names such as count or inviterName exactly as spelled
 * when rewording: with count 3, Day_other reads "il y a 3 jours". Month_one and Month_other match
 * because "mois" is invariable. Some values are sentence fragments whose edge spaces are part of
 * the text, such as " sera aussi " in RecipeInfo; "retirée" and "supprimée" there are feminine to
 * agree with "recette". The typographic apostrophe needs no escaping in single-quoted strings,
 * whereas a straight one would end the literal.
 */
export const frTranslation: TextCatalogue = {
  Common: {
    RelativeTime: {
      JustNow: 'à l’instant',
      Minute_one: 'il y a {{count}} minute',
      Minute_other: 'il y a {{count}} minutes',
      Hour_one: 'il y a {{count}} heure',
      Hour_other: 'il y a {{count}} heures',
      Day_one: 'il y a {{count}} jour',
      Day_other: 'il y a {{count}} jours',
      Month_one: 'il y a {{count}} mois',
      Month_other: 'il y a {{count}} mois',
      Year_one: 'il y a {{count}} an',
      Year_other: 'il y a {{count}} ans',
    },
  },
  Home: {
    Recipes: {
      title: 'Recettes',
      CreateRecipe: {
        NextRecipe: 'Enregistrez votre prochaine recette !',
        FirstRecipe: 'Essayez l’import intelligent !',
      },
      Empty: 'Enregistrez votre première recette',
    },
    Folders: {
      title: 'Dossiers',
      CreateFolder: {
        NextFolder: 'Créez votre prochain dossier !',
        FirstFolder: 'Créez votre premier dossier !',
      },
    },
    FirstRecipeSaved: {
      Title1: '1re',
      Title2: 'Recette enregistrée !',
      Subtitle: 'Partagez-la avec quelqu’un qui l’adorerait.',
      ShareCta: 'Partager cette recette',
      MaybeLater: 'Peut-être plus tard',
    },
    TasteProfileCelebration: {
      Title: 'Votre profil gustatif est arrivé !',
      Subtitle: 'Plus vous enregistrez de recettes, mieux Tavo connaît vos goûts',
      ShareCta: 'Partager votre profil gustatif',
      DismissCta: 'Je le garde pour moi',
    },
    ClipboardRecipeUrl: {
      Title: 'Enregistrez votre recette',
      Subtitle: 'L’adresse d’un site web a été détectée dans votre presse-papiers.',
      Paste: 'Coller',
    },
  },
  SearchPlaceholder: { title: 'Rechercher dans vos recettes...', cancel: 'Annuler' },
  Settings: {
    title: 'Réglages',
    ProfileCard: {
      title: 'Profil',
      Stats: { Recipes: 'Recettes', Plates: 'Plats', Reviews: 'Avis', Folders: 'Dossiers' },
      ViewProfile: 'Voir le profil',
      TasteProfile: {
        Unlock: 'Débloquez votre profil gustatif',
        Count: '{{count}} sur {{total}}',
        ShowMore: 'Voir plus',
        AccuracySubtitle: 'Plus vous enregistrez de recettes, plus il est précis',
      },
      Banner: {
        AddBannerPhoto: 'Ajouter une photo de bannière',
        ReplaceBannerPhoto: 'Remplacer la photo de bannière',
        RecropBannerPhoto: 'Modifier la photo de bannière',
        SaveBanner: 'Enregistrer la bannière',
        DeleteBanner: 'Supprimer la bannière',
        SaveError: 'Impossible d’enregistrer votre bannière. Veuillez réessayer.',
        CropError: 'Impossible de recadrer votre bannière. Veuillez réessayer.',
        RecropLoadFailedTitle: 'Impossible de charger la photo',
        RecropLoadFailedMessage: 'Veuillez réessayer ou remplacer votre photo de bannière.',
        PhotoAccessTitle: 'Accès aux photos requis',
        PhotoAccessMessage:
          'Autorisez l’accès à votre photothèque dans les réglages pour choisir une image de bannière.',
        PhotoSelectionFailedTitle: 'Échec de la sélection de la photo',
        PhotoSelectionFailedMessage: 'Veuillez sélectionner à nouveau votre photo.',
        DeleteFailedTitle: 'Échec de la suppression',
        DeleteFailedMessage: 'Impossible de supprimer votre bannière. Veuillez réessayer.',
        DimensionsLoadError: 'Impossible de charger cette photo. Veuillez choisir une autre image.',
        Saving: 'Enregistrement...',
        Deleting: 'Suppression...',
      },
      ProfileTabs: {
        PlatesTab: {
          OwnPlates: 'Vos plats',
          OtherPlates: 'Plats',
          EmptyOwnTitle: 'Des repas dont on se souvient',
          EmptyOwnSubtitle: 'Tous vos souvenirs gourmands au même endroit',
          AddFirstPlate: 'Ajouter votre premier plat',
          AddPlate: 'Ajouter un plat',
          EmptyOtherTitle: 'Aucun plat pour le moment',
          EmptyOtherSubtitle:
            'Les plats de cette personne s’afficheront ici dès qu’elle en publiera',
          SeeAllPlates: 'Voir tous les plats',
          ViewRecipe: 'Voir la recette',
          NewFeatureEducation: {
            Title: 'Voici vos plats',
            Subtitle:
              'Ajoutez les photos de tout ce que vous cuisinez ou mangez. Retrouvez-les sur votre profil.',
            CtaButton: 'Essayer maintenant',
          },
        },
        ReviewsTab: { Title: 'Avis' },
        RecipesTab: 'Recettes',
        RecipesTabContent: {
          FriendsOnlyTitle: 'Recettes réservées aux amis',
          FriendsOnlySubtitle: 'Devenez amis pour voir sa collection',
          ViewProfileEmptyTitle: 'Aucune recette enregistrée pour le moment',
          ViewProfileEmptySubtitle: 'Les recettes que cette personne enregistre s’afficheront ici',
        },
      },
    },
    Account: {
      title: 'Compte',
      PersonalInfo: {
        title: 'Informations personnelles',
        YourName: 'Votre nom',
        YourUsername: 'Votre nom d’utilisateur',
        YourBio: 'Bio',
        YourEmail: 'Votre e-mail',
        BioLabel: 'Bio',
        BioPlaceholder: 'Écrivez une courte bio…',
        BioSheetTitle: 'Modifier la bio',
        BioDone: 'Terminé',
        BioClear: 'Effacer',
        BioCounter: '{{current}}/{{max}}',
        ResetPassword: 'Réinitialiser votre mot de passe',
        Hello: 'Bonjour',
        DialogueModal: {
          title: 'Consultez votre boîte de réception',
          body: 'Nous vous avons envoyé un e-mail. Suivez les instructions pour réinitialiser votre mot de passe.',
          primaryButtonText: 'OK',
        },
        BioProfanityError:
          'Votre bio contient des termes inappropriés. Veuillez la corriger avant d’enregistrer.',
        PhotoUploadError: {
          title: 'Échec de l’envoi de la photo',
          message: 'Veuillez sélectionner à nouveau votre photo.',
        },
      },
      Notifications: { title: 'Notifications' },
      Privacy: {
        title: 'Confidentialité',
        privateAccount: 'Compte privé',
        statusPublic: 'Public',
        statusPrivate: 'Privé',
        description:
          'Lorsque votre compte est public, tout le monde peut voir votre profil, vos plats et vos avis sur Tavo.\n\nLorsque votre compte est privé, seuls les abonnés que vous suivez en retour peuvent voir vos plats et vos avis. Certaines informations de votre profil, comme votre photo et votre nom d’utilisateur, restent visibles par tous sur Tavo.',
        errorTitle: 'Échec de la mise à jour de la confidentialité',
        loadError: 'Impossible de charger votre réglage de confidentialité. Veuillez réessayer.',
        saveError:
          'Impossible de mettre à jour votre réglage de confidentialité. Veuillez réessayer.',
      },
      AdminImpersonation: { title: 'Se connecter à la place d’un utilisateur' },
      YourReviews: { title: 'Vos avis' },
      YourFriends: {
        title: 'Vos amis',
        NoUsersFound: 'Aucun utilisateur trouvé',
        ShareInviteMessageIOS: 'Rejoignez-moi sur Tavo !',
        ShareInviteMessageWithUsername: 'Rejoignez-moi (@{{username}}) sur Tavo !',
      },
      YourPreferences: {
        title: 'Vos préférences',
        Item1: { title: 'Régime', headerTitle: 'Votre régime' },
        Item2: { title: 'Affichage des unités', headerTitle: 'Préférences d’unités' },
        Item4: { title: 'Devise préférée', headerTitle: 'Devise préférée' },
        Item3: { title: 'Nutrition' },
      },
    },
    Support: {
      title: 'Assistance',
      ContactUs: {
        title: 'Nous contacter',
        ShareYourThoughts: 'Votre avis nous intéresse',
        ChatWithSupport: 'Discuter avec l’assistance',
        ChatError: {
          title: 'Impossible d’ouvrir la discussion',
          message: 'Veuillez réessayer ou nous écrire à l’adresse ci-dessous.',
        },
      },
      AboutUs: {
        title: 'À propos de nous',
        Text: 'Merci d’utiliser Tavo ! Nous sommes une petite équipe qui cherche à vous simplifier le quotidien. Votre soutien compte énormément pour nous, et nous sommes ravis de vous avoir à nos côtés. Bonne cuisine !',
      },
      TavoEducation: { title: 'Bien démarrer avec Tavo' },
      WhatIsNew: { title: 'Nouveautés' },
      LanguageSelect: {
        title: 'Langue',
        languages: {
          'en-GB': { name: 'Anglais (Royaume-Uni)', subtitle: 'English, UK' },
          en: { name: 'Anglais', subtitle: 'English, US' },
          he: { name: 'Hébreu', subtitle: 'עברית' },
          es: { name: 'Espagnol', subtitle: 'Español' },
          ko: { name: 'Coréen', subtitle: '한국어' },
          ja: { name: 'Japonais', subtitle: '日本語' },
          fa: { name: 'Persan', subtitle: 'فارسی' },
          ch: { name: 'Chinois', subtitle: '中文' },
          ru: { name: 'Russe', subtitle: 'Русский' },
          ar: { name: 'Arabe', subtitle: 'العربية' },
          de: { name: 'Allemand', subtitle: 'Deutsch' },
          nl: { name: 'Néerlandais', subtitle: 'Nederlands' },
          pt: { name: 'Portugais', subtitle: 'Português' },
          tr: { name: 'Turc', subtitle: 'Türkçe' },
          fr: { name: 'Français', subtitle: 'Français' },
          it: { name: 'Italien', subtitle: 'Italiano' },
          hi: { name: 'Hindi', subtitle: 'हिन्दी' },
          fil: { name: 'Filipino', subtitle: 'Filipino' },
          da: { name: 'Danois', subtitle: 'Dansk' },
          id: { name: 'Indonésien', subtitle: 'Indonesia' },
          ms: { name: 'Malais', subtitle: 'Melayu' },
          no: { name: 'Norvégien', subtitle: 'Norsk' },
          pl: { name: 'Polonais', subtitle: 'Polski' },
          ro: { name: 'Roumain', subtitle: 'Română' },
          sv: { name: 'Suédois', subtitle: 'Svenska' },
        },
      },
      Support: {
        title: 'Assistance',
        DeleteAccount: {
          title: 'Supprimer votre compte',
          Text: 'Avant de supprimer vos données, nous avons juste une question à vous poser.',
          ContinueButton: 'Continuer',
          Options: { DeletePermanently: { title: 'Tout supprimer définitivement' } },
        },
        DeleteAccountConfirmation: {
          title: 'Pourquoi supprimez-vous votre compte aujourd’hui ?',
          subtitle: 'Merci de répondre à une petite question avant de partir',
          messagePlaceholder: 'Écrivez votre message',
          characterCount: '{{count}}/500 caractères',
          submitButton: 'Envoyer et supprimer le compte',
          modalTitle: 'Supprimer le compte',
          modalDeleteButton: 'J’ai compris, supprimer',
          modalCancelButton: 'Annuler',
          modalSubtitle: 'Votre compte et toutes ses données seront définitivement supprimés.',
        },
      },
    },
    Legal: {
      title: 'Mentions légales',
      TermsOfService: { title: 'Conditions d’utilisation' },
      PrivacyPolicy: { title: 'Politique de confidentialité' },
      CreatorContract: { title: 'Contrat de créateur' },
    },
    SavingsCard: {
      AccumulatedSubtitle: 'd’économies',
      SeeAllSavingsCta: 'Voir toutes les économies',
    },
    Logout: {
      title: 'Se déconnecter',
      primaryButtonText: 'Oui, me déconnecter',
      secondaryButtonText: 'Annuler',
    },
  },
  GroceryHeader: {
    title: 'Liste de courses',
    Edit: { title: 'Modifier' },
    Done: { title: 'Terminé' },
    InfoMenu: {
      MarkAllAsCompleted: { title: 'Tout marquer comme terminé' },
      CopyToClipboard: { title: 'Copier dans le presse-papiers' },
      Delete: { title: 'Supprimer la liste' },
      Leave: { title: 'Quitter la liste' },
    },
    ClearAll: { title: 'Tout effacer' },
  },
  AddRecipeToGroceryList: {
    SearchPlaceholder: { title: 'Rechercher dans vos recettes...' },
    emptyState: { title: 'Aucune recette à ajouter à votre liste de courses.' },
    AddButton: 'Ajouter',
  },
  GroceryRecipeList: {
    AddRecipe: { addToList: 'Ajouter une recette à cette liste' },
    title: 'Recettes',
  },
  GroceryListScreen: {
    Loading: { title: 'Traitement des nouveaux ingrédients...' },
    DialogueModal: {
      titleAdmin: 'Supprimer la liste de courses ?',
      titleCollaborator: 'Quitter la liste de courses ?',
      bodyAdmin: 'Voulez-vous vraiment supprimer',
      bodyCollaborator: 'Voulez-vous vraiment quitter',
      primaryButtonAdmin: 'Oui, supprimer',
      primaryButtonCollaborator: 'Oui, quitter',
      secondaryButton: 'Annuler',
    },
    GroceryAddItemCard: {
      title: 'Ajouter l’article suivant',
      subtitle: 'Ajouter l’ingrédient suivant',
    },
    RenameList: { title: 'Renommer la liste', listName: 'Nom de la liste' },
    ShareCard: {
      title: 'Partager la liste avec des amis',
      subtitle: 'Ajoutez quelqu’un pour mettre la liste à jour à deux.',
      shareCtaTitle: 'Partager la liste',
    },
    ShareModal: {
      title: 'Toute la maison sur la même liste.',
      subtitle:
        'Votre liste de courses se met à jour en temps réel, pour que chacun sache où on en est.',
      buttonText: 'Inviter quelqu’un',
    },
    GroceryCompleteCard: { title: 'Articles terminés', clear: 'Effacer' },
    GroceryListSort: {
      title: 'Trier par',
      options: { ByAisle: 'Par rayon', ByRecipe: 'Par recette' },
    },
    SwitchList: { title: 'Changer de liste', buttonText: 'Créer une liste' },
    CreateNewList: { title: 'Créer une liste', listName: 'Nom de la liste' },
    ShareList: {
      title2: 'Partager et collaborer',
      CopyLink: 'Copier le lien',
      SendInvitationViaSms: 'Envoyer l’invitation par SMS',
      Rename: 'Renommer',
      ManageAccess: 'Gérer l’accès',
      InviteFriend: 'Inviter un ami',
      shareMessage: 'Rejoignez ma liste « {{listName}} » sur Tavo ! {{link}}',
    },
    SelectList: { title: 'Choisissez la liste de destination' },
    InviteToList: {
      Invite: 'Inviter',
      EmptyFriends:
        'Pour partager une liste de courses avec quelqu’un, vous devez être amis. Ajoutez des amis en vous suivant mutuellement',
      AllFriendsAdded: 'Tous vos amis collaborent déjà à cette liste.',
      ErrorTitle: 'Erreur lors de l’invitation',
      ErrorBody: 'Veuillez réessayer plus tard.',
    },
    youHaveBeenInvitedTo: {
      title: 'Vous avez reçu une invitation à rejoindre',
      buttonText: 'Accepter',
      invitedBy: 'Invitation de {{inviterName}}',
      autoFriendNote: 'En acceptant, vous deviendrez également amis',
    },
    invitationError: {
      title: 'Erreur d’invitation',
      notFound: 'Cette invitation n’est pas valide ou n’est plus disponible.',
      expired: 'Cette invitation a expiré.',
      alreadyProcessed: 'Cette invitation a déjà été utilisée.',
      selfInvite: 'Vous ne pouvez pas accepter votre propre invitation.',
      resourceMissing: 'Cette liste de courses n’existe plus.',
      generic: 'Impossible de charger l’invitation.',
    },
    dismiss: 'Fermer',
    manageListAccess: {
      title: 'Gérer l’accès à la liste',
      people: 'personnes',
      removeCollaborator: {
        title: 'Retirer ce collaborateur ?',
        body: ' n’aura plus accès à cette liste',
        primaryButtonText: 'Retirer',
        secondaryButtonText: 'Annuler',
      },
    },
    shareList: {
      linkCopied: 'Lien copié !',
      smsError: 'Échec de l’envoi du SMS',
      contentCopied: 'Contenu de la liste copié dans le presse-papiers',
      allItemsCompleted: 'Tous les articles sont terminés',
      completeError: 'Impossible de terminer les articles. Veuillez réessayer.',
      copyError: 'Le lien n’a pas pu être copié',
      generateLinkError: 'Impossible de créer le lien d’invitation',
    },
    processingInvitation: 'Traitement de l’invitation',
    pleaseWait: 'Veuillez patienter pendant que nous vérifions votre invitation...',
    invitationAccepted: 'Invitation acceptée !',
    alreadyCollaborator: 'Vous collaborez déjà à cette liste !',
    openGroceryList: 'Ouvrir la liste de courses',
    ingredientToast: {
      processing: 'en cours d’ajout',
      added: 'ajouté',
      processingIngredients: 'Traitement des ingrédients',
      addedIngredients: 'Ingrédients ajoutés',
    },
    DiscardInputModal: {
      Title: 'Arrêter d’ajouter des articles ?',
      Body: 'Le texte que vous avez saisi sera perdu.',
      PrimaryButtonText: 'Oui, arrêter',
      SecondaryButtonText: 'Continuer la saisie',
    },
  },
  DeliverGroceries: {
    title: 'Faire livrer les courses',
    footer: 'Seuls les magasins actuellement disponibles pour vous sont affichés.',
    notAvailable: 'La livraison de courses n’est pas encore disponible dans votre région.',
    loading: 'Chargement des magasins disponibles...',
    error: 'Impossible de charger les magasins. Veuillez réessayer.',
  },
  MealPlanScreen: {
    SwitchPlan: { title: 'Changer de planning', buttonText: 'Créer un planning' },
    CreateNewPlan: { title: 'Créer un planning', planName: 'Nom du planning' },
    SelectPlan: { title: 'Choisissez le planning de destination' },
    InviteToList: {
      EmptyFriends:
        'Pour partager un planning de repas avec quelqu’un, vous devez être amis. Ajoutez des amis en vous suivant mutuellement',
      AllFriendsAdded: 'Tous vos amis collaborent déjà à ce planning.',
    },
  },
  Actions: {
    Title: 'Ajouter une recette avec',
    PromoCard: { Title: 'Importez des recettes depuis les réseaux sociaux' },
    Image: { title: 'Image' },
    Create: 'Créer',
    Save: 'Enregistrer',
    Clear: 'Effacer',
    characters: 'caractères',
    Manual: { title: 'Manuel' },
    Links: {
      title: 'Liens (URL)',
      bottomSheet: {
        title: 'Importer une recette',
        subtitle: 'Collez l’URL d’une recette',
        importButton: 'Importer',
        pasteButton: 'Coller le lien',
      },
      loadingState: {
        Collectingingredients: 'Collecte des ingrédients',
        Identifyingdirections: 'Repérage des étapes',
        Importing: 'Importation',
        Justasec: 'Un instant...',
        Finalizing: 'Finalisation',
      },
    },
    Browser: { title: 'Navigateur' },
    Scan: { title: 'Scanner' },
    Text: { title: 'Texte' },
    Folder: {
      title: 'Dossier',
      createFolder: { title: 'Créer un dossier', name: 'Nom', create: 'Créer', clear: 'Effacer' },
    },
  },
  SaveYourProgress: {
    Title: 'Enregistrez votre progression',
    SettingUpAccount: 'Configuration de votre compte...',
  },
  AppOnboarding: {
    ButtonSignUp: 'Commencer',
    Login: 'Se connecter',
    Title: 'Toutes vos recettes\nau même endroit',
    TitleVariantB: 'Gardez toutes vos recettes.\nD’où qu’elles viennent.\nEn deux gestes.',
    Pages: {
      LanguageSelect: { Title: 'Choisissez votre langue' },
      GoBackToAuth: {
        Title: 'Tout recommencer ?',
        Body: 'Votre progression ne sera pas enregistrée. Vous devrez vous connecter ou vous inscrire à nouveau pour continuer.',
        ButtonGoBack: 'Non, je veux recommencer',
        ButtonContinue: 'Continuons',
      },
      Testimonial: {
        Title: 'Conçu pour aider',
        TitleHighlight: 'tous ceux qui cuisinent à la maison',
        Subtitle: 'à mieux s’organiser et à gagner du temps et de l’argent',
        TestimonialOne: {
          Title: 'Toutes vos publications enregistrées au même endroit',
          Review:
            'Des centaines de publications enregistrées, mais introuvables ? Partagez-les vers Tavo : elles sont enfin rangées.',
          UserName: 'Pour les fans de vidéos',
        },
        TestimonialTwo: {
          Title: 'Fini les captures d’écran de recettes',
          Review:
            'Un téléphone plein de captures d’écran n’est pas un livre de cuisine. Scannez-les une fois et cuisinez avec Tavo',
          UserName: 'Pour les adeptes de la capture d’écran',
        },
      },
      TimeCookPerWeek: { ButtonNext: 'Continuer' },
      WhereDoYouSaveRecipes: {
        Title: 'Où trouvez-vous vos recettes actuellement ?',
        Subtitle: 'Choisissez une réponse',
        ButtonNext: 'Continuer',
        Options: { Instagram: 'Instagram', Tiktok: 'TikTok', Google: 'Google', Other: 'Autre' },
      },
      ImportRecipesGuideIntro: {
        Title: 'Super !',
        Subtitle:
          'Tavo importe les recettes de la plupart des sites, comme {{option}} et bien d’autres !',
        ButtonNext: 'Montrez-moi comment',
      },
      HowOldAreYou: {
        Title: 'Quel âge avez-vous ?',
        Subtitle: 'Nous utilisons cette information uniquement pour personnaliser votre expérience',
        ButtonNext: 'Continuer',
        ErrorSave: 'Une erreur s’est produite. Veuillez réessayer.',
        Options: {
          TwentyFourOrLess: '24 ans et moins',
          TwentyFiveToThirtyFour: '25-34 ans',
          ThirtyFiveToFortyFour: '35-44 ans',
          FortyFiveToFiftyFour: '45-54 ans',
          FiftyFiveOrMore: '55 ans et plus',
        },
      },
      WhatIsYourGoal: {
        Title: 'Quels sont vos objectifs ?',
        Subtitle: 'Cela nous aide à mieux personnaliser votre Tavo.',
        ButtonNext: 'Continuer',
        ButtonSelectAll: 'Tout sélectionner',
        Options: {
          TrackRecipes: 'Réunir vos recettes au même endroit',
          DiscoverRecipes: 'Découvrir de nouvelles recettes',
          CreateSharedGroceryLists: 'Créer des listes de courses partagées ',
          CreateSharedMealPlans: 'Créer des plannings de repas partagés',
          SaveTimeAndMoney: 'Gagner du temps et de l’argent',
        },
      },
      ThankYouForTrustingUs: { ButtonNext: 'Continuer' },
      ImportRecipesFromAnywhere: {
        Title: 'Importez des recettes depuis {{option}}',
        Subtitle: 'Exemple avec {{option}}',
        ButtonTryNow: 'Essayer maintenant',
      },
      HowToImportRecipes: {
        Title: 'Exemple avec {{option}}',
        ButtonNext: 'Suivant !',
        TapHint: 'Touchez le bouton',
        Instagram: {
          Step1: 'Touchez le bouton « Partager »',
          Step2: 'Touchez « Partager sur... »',
          Step3: 'Touchez le bouton « Tavo »',
          Step4: 'Enregistrée dans votre Tavo !',
          Step5: 'Recette importée !',
        },
        Tiktok: {
          Step1: 'Trouvez une recette à enregistrer',
          Step2: 'Touchez le bouton « Plus »',
          Step3: 'Touchez le bouton « Tavo »',
          Step4: 'Enregistrée dans votre Tavo !',
          Step5: 'Recette importée !',
        },
        Google: { Step1: 'Et voilà,', Step2: 'Enregistrée dans votre Tavo !' },
      },
      WhoDoYouShareRecipesWith: {
        Title: 'Avec qui partagez-vous vos recettes ?',
        ButtonNext: 'Continuer',
        Options: {
          PartnerOrSpouse: 'Conjoint / partenaire',
          Friends: 'Amis',
          MyKids: 'Mes enfants',
          Siblings: 'Frères et sœurs',
          Other: 'Autre',
        },
      },
      RecipesAreMeantToBeShared: {
        Title: 'Les recettes sont faites pour être partagées',
        Subtitle: 'Tout est meilleur avec ceux qu’on aime. Commencez à partager avec Tavo',
        SubtitleVariantB:
          'Vos recettes en disent long sur vous. Partagez-les avec vos amis qui cuisinent.',
        ButtonShowMeHow: 'Montrez-moi comment',
      },
      HowToShareFolders: { Title: 'Partagez des dossiers avec vos amis', ButtonNext: 'Suivant' },
      HowToCreateGroceryLists: {
        Title: 'Créez des listes de courses pour toute la maison',
        ButtonNext: 'Suivant',
      },
      HowToSeeFriendsRecipes: {
        Title: 'Découvrez les recettes de vos amis',
        ButtonNext: 'Génial !',
      },
      YouAreInGoodCompany: {
        Title: 'Vous êtes en bonne compagnie',
        Subtitle: 'Tavo est fait pour vous aider à gagner du temps et de l’argent en cuisine',
        ButtonNext: 'C’est parti',
      },
      TasteProfileTeaser: {
        Title: 'Plus vous enregistrez de recettes, mieux Tavo vous connaît.',
        UserName: 'Alex sur',
        Tavo: 'Tavo',
        TasteUmami: 'Umami',
        TasteSweet: 'Sucré',
        TasteAromatics: 'Aromatique',
        TasteSpice: 'Piquant',
        TasteAcidity: 'Acide',
        TasteRichness: 'Riche',
        ButtonNext: 'Ça me va',
      },
      MoneySavingwithTavo: {
        Title: 'Économisez sur chaque recette',
        Subtitle: 'Tavo vous propose des substitutions malignes.',
        ButtonNext: 'Ça me va',
      },
      RateUs: {
        Title: 'Donnez-nous une note',
        Subtitle: 'Tavo a été conçu pour des gens comme vous',
        UsersCount: 'La communauté Tavo',
        RatingOneReview:
          'Scannez-la, collez-la ou partagez-la : la recette est là quand vous voulez la cuisiner.',
        RatingOneUserName: 'Pour les adeptes de la capture d’écran',
        RatingTwoReview:
          'Les recettes d’Instagram et de TikTok se perdaient. Dans Tavo, on les retrouve facilement.',
        RatingTwoUserName: 'Pour les fans de vidéos',
      },
      NotificationsPermission: {
        Title: 'Ne manquez rien',
        Subtitle1: 'Autorisez les notifications pour suivre les aventures culinaires de vos amis.',
        CardTimestamp: 'il y a 10 min',
        CardTitle: 'Un plat délicieux ! 🍽️',
        CardSubtitle: 'Votre plat a l’air incroyable ! Alex vient de l’aimer.',
        Subtitle2:
          'À l’étape suivante, choisissez bien « Autoriser » pour recevoir les notifications de Tavo.',
        ButtonNext: 'Choisir les autorisations',
        TitleVariantB: 'Ne manquez rien',
        Subtitle1VariantB:
          'Autorisez les notifications pour suivre les aventures culinaires de vos amis.',
        Subtitle2VariantB:
          'À l’étape suivante, choisissez bien « Autoriser » pour recevoir les notifications de Tavo.',
        ButtonNextVariantB: 'Choisir les autorisations',
      },
      CreateUsername: {
        Title: 'Créez votre nom d’utilisateur',
        Subtitle:
          'Le nom d’utilisateur permet d’ajouter vos amis pour créer des dossiers et des listes de courses partagés.',
        ButtonNext: 'Continuer',
        UsernameAlreadyTaken: 'Ce nom d’utilisateur n’est pas disponible.',
        ErrorUnknown: 'Une erreur s’est produite, veuillez réessayer.',
        NameInputField: {
          Title: 'Votre nom d’utilisateur',
          Placeholder: 'Votre nom d’utilisateur',
        },
        FormRules: {
          Name: {
            Required: 'Veuillez saisir votre nom d’utilisateur',
            MinLength: 'Le nom d’utilisateur doit comporter plus de 5 caractères',
            MaxLength: 'Le nom d’utilisateur doit comporter 20 caractères au maximum',
            InvalidUsernameFormat:
              'Le nom d’utilisateur doit contenir au moins une lettre, et uniquement des lettres, des chiffres, - et _',
          },
          PrivacyPolicy: { Required: 'Veuillez lire la politique de confidentialité' },
          TermsOfUse: { Required: 'Veuillez lire les conditions d’utilisation' },
        },
        NameLengthCounter: 'caractères',
      },
      ReferralCode: {
        Title: 'Saisissez un code de parrainage (facultatif)',
        Subtitle: 'Vous pouvez passer cette étape',
        ButtonNext: 'Continuer',
        ButtonSkip: 'Passer',
        InputField: { Placeholder: 'Code de parrainage', ButtonSubmit: 'Valider' },
        Success: 'Code de parrainage appliqué !',
        ReferredBy: 'Parrainage de {{username}}',
        CodeApplied: 'Votre code de parrainage a été appliqué',
        Error: {
          InvalidFormat: 'Format de code non valide',
          CodeNotFound: 'Code introuvable',
          InvalidCode: 'Code de parrainage non valide',
          AlreadyUsed: 'Vous avez déjà utilisé un code',
          SelfReferral: 'Vous ne pouvez pas utiliser votre propre code',
          Unknown: 'Une erreur s’est produite',
        },
      },
    },
  },
  WelcomeBack: {
    title: 'Bon retour !',
    subtitle: 'Se reconnecter en tant que',
    continueButton: 'Continuer',
    continueWithGoogle: 'Continuer avec Google',
    emailOneTimeCode: 'Recevoir un code à 6 chiffres',
    differentAccount: 'Utiliser un autre compte',
  },
  WelcomeToTavo: {
    Title: 'Bienvenue sur Tavo',
    AddShortcut: 'Ajouter le raccourci Tavo',
    ShareToTavo: 'Comment partager vers Tavo',
    ImportRecipesFrom: 'Importez des recettes depuis :',
    Instagram: 'Instagram',
    TikTok: 'TikTok',
    Facebook: 'Facebook',
    Browser: 'Navigateur',
  },
  FTUWelcomeBanner: {
    Title: 'Enregistrez votre prochaine recette !',
    ActiveTitle: 'Continuez sur votre lancée !',
    Item_1_Title: 'Enregistrer une recette',
    Item_1_ActiveTitle: 'Enregistrer 5 recettes',
    Item_1_ActiveSubtitle: 'Débloquez votre profil gustatif',
    Item_2_Title: 'Suivre un ami',
    Item_2_Subtitle: 'Découvrez ce que vos amis cuisinent',
  },
  YourKitchen: {
    Sort: { Recent: 'Récentes' },
    FolderList: {
      CreateFolder: { title: 'Créer un dossier' },
      CreateNextFolder: { title: 'Créer un autre dossier' },
      subtitle: 'Gardez tout bien rangé',
    },
    RecipeList: { CreateRecipe: { title: 'Créer une recette' } },
  },
  FolderPresenter: {
    AccessLost: 'Vous n’avez plus accès',
    FriendAccess: {
      title: 'Ce dossier est privé',
      subtitle:
        'Demandez à votre ami de vous ajouter comme collaborateur pour voir le contenu de ce dossier.',
    },
    CollaboratorsCount: { oneOther: '+ 1 autre', manyOthers: '+ {{count}} autres' },
    Recipes: { title: 'Recettes', NoRecipes: 'Ce dossier ne contient aucune recette' },
    ActionButtons: { AddRecipes: 'Ajouter des recettes', Share: 'Partager' },
    ShareCard: {
      title: 'Partager le dossier avec des amis',
      subtitle: 'Ajoutez quelqu’un pour mettre le dossier à jour à deux.',
      shareCtaTitle: 'Partager le dossier',
    },
    ShareModal: {
      title: 'Décidez du dîner ensemble.',
      subtitle:
        'Partagez ce dossier pour avoir aussitôt les mêmes recettes que votre moitié ou votre coloc.',
      buttonText: 'Envoyer le lien par SMS',
    },
    FolderInfo: {
      Edit: 'Modifier',
      Add: 'Ajouter à ce dossier',
      Delete: 'Supprimer le dossier',
      ManageCollaborators: 'Gérer les collaborateurs',
      Viewer: 'Lecteur',
      Admin: 'Admin',
      Editor: 'Éditeur',
      LeaveThisFolder: 'Quitter ce dossier',
      Remove: 'Retirer du dossier',
    },
    DeleteFolder: {
      title: 'Supprimer ce dossier ?',
      primaryButtonText: 'Oui, je veux supprimer',
      secondaryButtonText: 'Annuler',
    },
    InviteToList: {
      EmptyFriends:
        'Pour partager un dossier avec quelqu’un, vous devez être amis. Ajoutez des amis en vous suivant mutuellement.',
      AllFriendsAdded: 'Tous vos amis collaborent déjà à ce dossier.',
    },
    AddRecipesToFolderItems: {
      title: 'Enregistrez votre première recette pour l’ajouter à ce dossier',
      noMoreRecipesToAdd: 'Toutes vos recettes y sont, enregistrez la prochaine',
      primaryText: 'Enregistrez votre première recette !',
      secondaryText: 'Enregistrez votre prochaine recette !',
      SearchPlaceholder: 'Rechercher des recettes...',
      YourRecipes: 'Vos recettes',
      RecentSearches: 'Recherches récentes',
    },
    AddRecipeToFolder: {
      title: 'Ajouter une recette au dossier',
      SearchPlaceholder: 'Rechercher dans vos recettes...',
      LookingForMatches: 'Recherche en cours...',
      NoResultsFound: 'Aucun résultat',
      AddFailed: 'Ajout impossible',
    },
    ShareLink: { message: 'Rejoignez mon dossier « {{folderName}} » sur Tavo !' },
    ShareInvite: {
      title: 'Vous avez reçu une invitation à un dossier',
      alreadyCollaborator: 'Vous collaborez déjà à ce dossier !',
      invitedBy: 'Invitation de {{inviterName}}',
      autoFriendNote: 'En acceptant, vous deviendrez également amis',
      acceptButton: 'Accepter et rejoindre',
      openFolder: 'Ouvrir le dossier',
      errorTitle: 'Erreur d’invitation',
      dismiss: 'Fermer',
      processing: 'Traitement de l’invitation...',
      pleaseWait: 'Veuillez patienter pendant le traitement de votre invitation',
      success: 'Vous avez maintenant accès à ce dossier !',
      error: 'Impossible d’accepter l’invitation au dossier',
      notFoundError: 'Cette invitation n’est pas valide ou n’est plus disponible.',
      expiredError: 'Cette invitation a expiré.',
      alreadyProcessedError: 'Cette invitation a déjà été utilisée.',
      selfInviteError: 'Vous ne pouvez pas accepter votre propre invitation.',
      resourceMissingError: 'Ce dossier n’existe plus.',
      timeoutError:
        'Le traitement de l’invitation prend trop de temps. Vérifiez votre connexion et réessayez.',
    },
  },
  EditFolder: {
    leftText: 'Annuler',
    text: 'Modifier le dossier',
    Save: 'Enregistrer',
    FolderName: 'Nom du dossier',
    FolderDescription: 'Ajoutez une description à votre dossier',
    RemoveRecipe: 'Retirer {{name}}',
  },
  HomeSearch: {
    SearchFilters: { Folders: 'Dossiers', Recipes: 'Recettes' },
    SearchResults: { Unavailable: 'Recherche indisponible' },
    ClearSearch: 'Effacer la recherche',
    EmptyView: {
      RecipesSearch: 'Aucune recette ne correspond à votre recherche.',
      FoldersSearch: 'Aucun dossier ne correspond à votre recherche.',
      Folders:
        'Vous n’avez pas encore de dossier. Touchez le bouton plus de la page d’accueil pour en ajouter.',
      Recipes:
        'Vous n’avez pas encore de recette. Touchez le bouton plus de la page d’accueil pour en ajouter.',
    },
  },
  BrowserViewer: {
    notRecipe: 'Ouvrez une recette à importer',
    recipe: 'Enregistrer cette recette dans Tavo',
    validating: 'Recherche d’une recette...',
  },
  ImportNote: {
    title: 'Importer une recette depuis un texte',
    placeholder: 'Collez ou saisissez la recette que vous voulez importer',
    import: 'Importer',
    paste: 'Coller',
    done: 'Terminé',
    dialogueModal: {
      title: 'Revenir en arrière ?',
      body: 'Quitter sans importer',
      primaryButtonText: 'Oui, revenir',
      secondaryButtonText: 'Annuler',
    },
    maxCharacters: 'Le nombre maximal de caractères autorisé est de {{count}}',
    validation: {
      emptyText: {
        title: 'Veuillez saisir une recette',
        message: 'Vous devez saisir du texte avant d’importer.',
        buttonText: 'OK',
      },
      textTooLong: {
        title: 'La recette est trop longue',
        message:
          'Limitez votre recette à {{maxCharacters}} caractères. Longueur actuelle : {{currentLength}}',
        buttonText: 'OK',
      },
    },
  },
  RecipeProcessing: {
    processing: 'Traitement...',
    queued: 'En attente...',
    deleteConfirmTitle: 'Supprimer la recette ?',
    deleteConfirmBody:
      'Le traitement de cette recette est bloqué. La suppression est irréversible.',
    deleteConfirmPrimary: 'Supprimer',
    deleteConfirmSecondary: 'Annuler',
    deleteErrorTitle: 'Échec de la suppression',
    deleteErrorBody:
      'Une erreur s’est produite lors de la suppression de cette recette. Veuillez réessayer.',
    deleteErrorPrimary: 'OK',
    cancelConfirmTitle: 'Annuler l’import ?',
    cancelConfirmBody: 'La recette sera retirée de la file d’importation.',
    cancelConfirmPrimary: 'Annuler l’import',
    cancelConfirmSecondary: 'Conserver',
  },
  AskKiroCardContainer: {
    title: 'Assistant recettes',
    ScaleAndConvert: { title: 'Ajuster et convertir' },
    AddToGroceryList: { title: 'Ajouter à la liste de courses' },
  },
  GlobalLoadingFull: { title: 'Connexion' },
  GlobalErrorModalText: {
    GeneralError: {
      title: 'Une erreur s’est produite',
      primaryButtonText: 'OK',
      body: 'Veuillez réessayer plus tard.',
    },
    FolderNotFound: {
      title: 'Dossier introuvable',
      body: 'Le dossier que vous cherchez n’existe pas.',
    },
    FolderDeleted: {
      title: 'Dossier supprimé',
      body: 'Ce dossier a été supprimé par son propriétaire.',
    },
    FolderLoadTimeout: {
      title: 'Impossible de charger le dossier',
      body: 'Le dossier met trop de temps à charger. Vérifiez votre connexion et réessayez.',
    },
    BrowserError: {
      title: 'Erreur du navigateur',
      bodyWithDescription: 'Le navigateur a rencontré une erreur technique : {{error}}',
    },
    BrowserContentBlocked: {
      title: 'Contenu bloqué',
      body: 'Ce site ou cette recherche a été bloqué, car il peut contenir des contenus inappropriés.',
      bodyInappropriateTerms:
        'Votre recherche ou l’URL contient des termes interdits en navigation sécurisée.',
      bodyAppStoreViolation:
        'Ce site a été bloqué, car il peut contenir des contenus contraires aux règles de l’App Store.',
    },
    BrowserInvalidUrl: {
      title: 'URL non valide',
      body: 'Veuillez saisir une adresse de site valide.',
    },
    BrowserPageLoadError: {
      title: 'Erreur du navigateur',
      body: 'La page n’a pas pu être chargée. Veuillez réessayer.',
    },
  },
  ErrorMessages: {
    RecipeImport: {
      title: 'Erreur lors de l’import de la recette',
      failedToProcess: 'Échec du traitement de la recette',
      networkError:
        'Erreur de réseau ou de connexion. Vérifiez votre connexion Internet et réessayez.',
      MultipleImages: {
        title: 'Plusieurs images détectées',
        message:
          'Ces images viennent-elles de recettes différentes ou de plusieurs pages d’une même recette ?',
        differentRecipes: 'Recettes différentes',
        sameRecipe: 'Même recette',
      },
    },
    Buttons: { tryAgain: 'Réessayer', cancel: 'Annuler', ok: 'OK' },
  },
  CreateRecipe: {
    title: 'Créer une recette',
    header: { Next: 'Suivant' },
    RecipeNameCard: {
      TitleExpanded: 'Nom de la recette ?',
      TitleCollapsed: 'Nom',
      About: 'À propos',
    },
    SaveToFolder: {
      title: 'Enregistrer dans un dossier',
      save: 'Enregistrer',
      newFolder: 'Nouveau dossier',
    },
  },
  UseRecipeFieldInfo: {
    EditRecipeName: {
      NamePlaceholder: 'Écrivez le nom de votre recette',
      AboutPlaceholder: 'Écrivez une description',
      Rules: { Required: 'Le nom est obligatoire' },
    },
  },
  RecipeMediaCard: { title: 'Photos' },
  RecipeNotesCard: { title: 'Notes', placeholder: '+ Ajouter une note' },
  RecipeDirectionsCard: {
    title: 'Étapes',
    addStep: '+ Ajoutez ici l’étape suivante',
    step: 'Étape',
    sectionPlaceholder: 'Étapes (section)',
    directionPlaceholder: '+ Ajouter une étape...',
    sectionDialogueModal: {
      title: 'Supprimer la section ?',
      body: 'Toutes les étapes de cette section seront également supprimées.',
      primaryButtonText: 'Oui, supprimer la section',
      secondaryButtonText: 'Annuler',
    },
    directionDialogueModal: {
      title: 'Supprimer cette étape ?',
      primaryButtonText: 'Oui, supprimer l’étape',
      body: 'Cette étape sera supprimée.',
    },
  },
  RecipeIngredientsCard: {
    title: 'Ingrédients',
    sectionPlaceholder: 'Ingrédients (section)',
    ingredientPlaceholder: '+ Ajouter un ingrédient...',
    ingredientCount: 'Ingrédients : {{count}}',
    rules: { Required: 'Au moins un ingrédient est obligatoire' },
    dialogueModal: {
      title: 'Supprimer la section ?',
      body: 'Tous les ingrédients de cette section seront également supprimés.',
      primaryButtonText: 'Oui, supprimer la section',
      secondaryButtonText: 'Annuler',
    },
  },
  Editor: {
    Edit: 'Modifier {{name}}',
    Delete: 'Supprimer {{name}}',
    Photo: 'Photo {{number}}',
    Play: 'Lire la vidéo',
    Fewer: 'Moins',
    More: 'Plus',
  },
  RecipeDetailsCard: {
    title: 'Détails',
    Servings: 'Portions',
    Prep: 'Préparation',
    Cook: 'Cuisson',
  },
  EditNote: {
    footer: {
      DialogueModal: {
        title: 'Supprimer la note ?',
        primaryButtonText: 'Oui, supprimer',
        secondaryButtonText: 'Annuler',
      },
    },
  },
  RecipeDescriptionInputPresenter: {
    DialogueModal: {
      title: 'Revenir en arrière ?',
      body: 'Quitter sans enregistrer la description',
      primaryButtonText: 'Oui, revenir',
      secondaryButtonText: 'Annuler',
    },
  },
  ScanScreen: {
    Header: 'Importer avec des images',
    title1: 'Commencez par une photo',
    subtitle1: 'Prenez jusqu’à 3 photos pour que Tavo importe la recette',
    title2: 'La photo parfaite',
    subtitle2:
      'Utilisez des photos qui montrent les ingrédients et les étapes pour importer la recette.',
    takePhotos: 'Prendre des photos (3 max.)',
    PermissionRequired: 'Autorisation requise',
    PleaseAllowAccess: 'Autorisez l’accès à votre photothèque pour sélectionner des images.',
    OpenSettings: 'Ouvrir les réglages',
    Cancel: 'Annuler',
  },
  ScanImageUpload: {
    Header: 'Importer une image',
    title1: 'Choisissez des photos dans votre photothèque',
    subtitle1: 'Sélectionnez jusqu’à 3 photos pour que Tavo importe la recette',
    title2: 'La photo parfaite',
    subtitle2:
      'Utilisez des photos qui montrent les ingrédients et les étapes pour importer la recette.',
    title3: 'Claire et lumineuse',
    subtitle3:
      'Veillez à ce que l’image soit bien éclairée pour que les détails soient faciles à lire.',
    subtitle4: 'Ne plus afficher ce message',
    selectFromGallery: 'Choisir dans la galerie (3 max.)',
  },
  ScanPending: {
    textroations: {
      ScanningRecipe: 'Analyse de la recette',
      FindingAttributes: 'Recherche des caractéristiques',
      FormattingRecipe: 'Mise en forme de la recette',
      GeneratingDirections: 'Rédaction des étapes',
      FindingNotes: 'Recherche des notes',
      Gatheringnecessaryequipment: 'Inventaire des ustensiles nécessaires',
      Finalizing: 'Finalisation',
    },
  },
  RecipeInfo: {
    Share: 'Partager',
    Recipe: 'Recette •',
    DeleteRecipe: 'Supprimer la recette',
    RemoveRecipeFromFolder: 'Retirer la recette de ce dossier',
    DialogueModal: {
      title: 'Retirer la recette de',
      remove: 'retirer',
      delete: 'supprimer',
      body1: ' sera aussi ',
      body2: ' pour toutes les personnes avec qui vous partagez ce dossier.',
      primaryButtonText: 'Oui, je veux la',
      secondaryButtonText: 'Annuler',
      removed: 'retirée',
      deleted: 'supprimée',
    },
  },
  RecipeActionsMenu: {
    Deleting: 'Suppression de la recette...',
    AddToFolder: 'Ajouter à un dossier',
    Edit: 'Modifier',
    Share: 'Partager',
    DeleteRecipe: 'Supprimer la recette',
    DialogueModal: {
      title: 'Supprimer « {{recipeName}} » ?',
      body1: '« {{recipeName}} » sera définitivement supprimée. Cette action est irréversible.',
      primaryButtonText: 'Oui, je veux la supprimer',
      secondaryButtonText: 'Annuler',
    },
  },
  FolderActionsMenu: {
    Title: 'Actions du dossier',
    ViewersCannotInvite: 'Les lecteurs ne peuvent pas inviter',
    Deleting: 'Suppression du dossier...',
    Share: 'Partager',
    Edit: 'Modifier',
    DeleteFolder: 'Supprimer le dossier',
    DeleteFolderModal: {
      title: 'Supprimer ce dossier ?',
      body: 'sera définitivement supprimé. Cette action est irréversible.',
      primaryButtonText: 'Oui, supprimer',
      secondaryButtonText: 'Annuler',
    },
  },
  CreatorActionsMenu: {
    Title: 'Actions du créateur',
    ViewProfile: 'Voir le profil',
    Share: 'Partager',
  },
  FolderListItem: { Recipes: 'recettes enregistrées', NoRecipes: 'Aucune recette enregistrée' },
  GeneralErrorModal: {
    title: 'Erreur',
    body: 'Veuillez réessayer plus tard',
    primaryButtonText: 'OK',
  },
  AuthScreens: {
    OrSocial: 'ou',
    InputFields: { Email: 'E-mail', Password: 'Mot de passe' },
    SignUp: {
      Title: 'Créer un compte',
      SocialButtons: { Google: 'Continuer avec Google', Apple: 'Continuer avec Apple' },
      SignUpButton: 'S’inscrire',
      PasswordRequirements:
        'Votre mot de passe doit comporter au moins 8 caractères. Nous vous conseillons d’y inclure au moins 1 caractère spécial.',
      FormRules: {
        Email: {
          Required: 'L’e-mail est obligatoire',
          Error: 'Veuillez saisir une adresse e-mail valide.',
        },
        Password: {
          Required: 'Le mot de passe est obligatoire',
          Error: 'Le mot de passe doit comporter au moins 8 caractères.',
        },
      },
      SignUpError: {
        Unknown: 'Une erreur s’est produite, veuillez réessayer plus tard',
        AccountAlreadyExistsError: 'Cet e-mail est déjà associé à un compte.',
      },
    },
    Login: {
      Title: 'Se connecter',
      ForgotPasswordButton: 'Mot de passe oublié ?',
      LogInButton: 'Se connecter',
      SocialButtons: { Google: 'Continuer avec Google', Apple: 'Continuer avec Apple' },
      FormRules: {
        Email: {
          Required: 'L’e-mail est obligatoire',
          Error: 'Veuillez saisir une adresse e-mail valide.',
        },
        Password: {
          Required: 'Le mot de passe est obligatoire',
          Error: 'Le mot de passe est obligatoire',
        },
      },
      LoginError: {
        UserNotFound: 'E-mail ou mot de passe incorrect',
        Unknown: 'Une erreur s’est produite, veuillez réessayer plus tard',
      },
    },
    ForgotPassword: {
      FormRules: {
        Email: {
          Required: 'L’e-mail est obligatoire',
          Error: 'Veuillez saisir une adresse e-mail valide.',
        },
      },
      Description:
        'Saisissez l’adresse e-mail que vous utilisez pour vous connecter et nous vous enverrons un e-mail pour réinitialiser votre mot de passe.',
      SendLinkButton: 'Envoyer le lien',
      Title: 'Mot de passe oublié',
      DialogueModal: {
        Title: 'E-mail de réinitialisation envoyé',
        Body: 'Nous vous avons envoyé un e-mail pour réinitialiser votre mot de passe. Consultez votre boîte de réception.',
        PrimaryButtonText: 'OK',
      },
      Error: {
        UserNotFound:
          'Nous ne trouvons aucun compte associé à cette adresse e-mail. Veuillez réessayer.',
        Unknown: 'Une erreur s’est produite, veuillez réessayer plus tard',
      },
    },
  },
  GlobalErrorModal: {
    ShareLinkError: {
      title: 'Erreur lors du partage du lien',
      body: 'Nous sommes désolés pour ce désagrément, veuillez réessayer plus tard',
      primaryButtonText: 'OK, compris !',
    },
    RecipeProcessingError: {
      title: 'Erreur lors du traitement de la recette',
      body: 'Nous sommes désolés pour ce désagrément. Pas d’inquiétude, on s’en occupe : vous recevrez une notification dès que votre recette sera traitée',
      primaryButtonText: 'OK, compris !',
    },
    BrowserError: {
      title: 'Erreur lors du traitement de la recette par le navigateur',
      body: 'Nous sommes désolés pour ce désagrément. Pas d’inquiétude, on s’en occupe : vous recevrez une notification dès que votre recette sera traitée',
      primaryButtonText: 'OK, compris !',
    },
    RecipeScanningError: {
      title: 'Erreur lors du scan de la recette',
      body: 'Nous sommes désolés pour ce désagrément. Pas d’inquiétude, on s’en occupe : vous recevrez une notification dès que votre recette sera scannée',
      primaryButtonText: 'OK, compris !',
    },
    GenericError: { title: 'Une erreur s’est produite', body: 'Veuillez réessayer.' },
  },
  RecipePreviewScreen: {
    MenuOptions: {
      SaveToKitchen: 'Enregistrer cette recette',
      EditRecipe: 'Modifier la recette',
      DeleteRecipe: 'Supprimer la recette',
      AddToFolder: 'Ajouter à un dossier',
      ExportAsPDF: 'Exporter en PDF',
      ReportAnIssue: 'Signaler un problème',
    },
    Timer: {
      Prep: 'Prép.',
      Cook: 'Cuisson',
      AlreadyRunning: 'Un minuteur est déjà en cours',
      Replace: 'Remplacer',
    },
    ActionButtons: {
      Servings_one: '{{count}} portion',
      Servings_other: '{{count}} portions',
      Share: 'Partager',
    },
    Translation: {
      Translating: 'Traduction de la recette...',
      ErrorTitle: 'Échec de la traduction',
      ErrorMessage: 'Impossible de traduire la recette. Veuillez réessayer.',
    },
    MultiTabButton: { Ingredients: 'Ingrédients', Directions: 'Étapes' },
    NotesCard: { title: 'Notes' },
    NutritionFactsCard: {
      title: 'Nutrition • Une portion',
      calories: 'Calories',
      dailyValue: 'Valeur quotidienne',
      protein: 'Protéines',
      carbs: 'Glucides',
      fat: 'Lipides',
      perServing: 'Par portion',
      dayCal: 'Régime de {{calorieGoal}} kcal/jour',
      Macronutrients: {
        title: 'Macronutriments',
        Carbohydrates: 'Glucides',
        Protein: 'Protéines',
        Fiber: 'Fibres',
        'Saturated Fat': 'Acides gras saturés',
        'Trans Fat': 'Acides gras trans',
        Fat: 'Lipides',
        Sugar: 'Sucres',
        Cholesterol: 'Cholestérol',
        Sodium: 'Sodium',
      },
      Vitamins_and_Minerals: {
        title: 'Vitamines et minéraux',
        Minerals: {
          Calcium: 'Calcium',
          Iron: 'Fer',
          Phosphorus: 'Phosphore',
          Potassium: 'Potassium',
          Zinc: 'Zinc',
          Copper: 'Cuivre',
          Manganese: 'Manganèse',
          Selenium: 'Sélénium',
          Magnesium: 'Magnésium',
        },
        Vitamins: {
          'Vitamin A': 'Vitamine A',
          'Vitamin B': 'Vitamine B',
          'Vitamin B1': 'Vitamine B1',
          'Vitamin B2': 'Vitamine B2',
          'Vitamin B3': 'Vitamine B3',
          'Vitamin B5': 'Vitamine B5',
          'Vitamin B6': 'Vitamine B6',
          'Vitamin B12': 'Vitamine B12',
          'Vitamin C': 'Vitamine C',
          'Vitamin D': 'Vitamine D',
          'Vitamin E': 'Vitamine E',
          'Vitamin K': 'Vitamine K',
          Folate: 'Folates',
        },
      },
      Other_Nutrients: { title: 'Autres nutriments' },
    },
    DialogueModal: {
      title: 'Supprimer la recette ?',
      primaryButtonText: 'Oui, supprimer la recette',
      secondaryButtonText: 'Annuler',
    },
    PlatesEducation: {
      NewFeatureBadge: 'Nouveauté',
      Title: 'Montrez ce que ça a donné',
      Subtitle: 'Ajoutez votre photo à une recette que vous avez réalisée',
      CtaUpload: 'Ajouter votre premier plat',
    },
    ReduceRecipeCostEducation: {
      Title: 'Réduire le coût de la recette',
      Subtitle: 'Obtenez une version moins chère de n’importe quelle recette.',
      CtaTryItNow: 'Essayer maintenant',
    },
    LoadingNutrition: 'Chargement des valeurs nutritionnelles...',
    ErrorModals: {
      RecipeNotFound: {
        Title: 'Recette introuvable',
        Message: 'Nous n’avons pas trouvé cette recette.',
      },
    },
    ForkedRecipe: { Title: 'Modifiée par vous' },
  },
  RecipePreviewScreenAddRecipeToGroceryList: {
    HeaderTitle: 'Ajouter la recette à la liste de courses',
    Subtitle: 'Ajouter aux courses',
    AddButton: 'Ajouter ({{count}})',
    DialogueModal: {
      Title: 'Recette déjà ajoutée',
      Body: '{{recipeName}} figure déjà dans cette liste de courses. Voulez-vous remplacer les ingrédients existants ?',
      PrimaryButtonText: 'Remplacer',
      SecondaryButtonText: 'Annuler',
    },
  },
  RecipePreview: {
    Ingredients: 'Ingrédients',
    Directions: 'Étapes',
    Notes: 'Notes',
    NoIngredients: 'Aucun ingrédient trouvé dans cette publication',
    NoIngredientsSubtext: 'Le créateur n’a pas indiqué d’ingrédients par écrit',
    NoDirections: 'Aucune étape trouvée dans cette publication',
    NoDirectionsSubtext: 'Le créateur n’a pas indiqué d’étapes par écrit',
    DmcaUnavailable: 'Recette indisponible',
    DmcaUnavailableSubtext: 'Le créateur l’a supprimée.',
    ReportMissingInfo: 'Signaler un oubli',
    ImportOutcome: {
      SeeWhyLink: 'Pourquoi est-ce arrivé ?',
      EducationCta: 'Voir comment bien la partager',
      Platform: {
        Instagram: 'Instagram',
        TikTok: 'TikTok',
        YouTube: 'YouTube',
        Pinterest: 'Pinterest',
        Facebook: 'Facebook',
        Web: 'web',
        Photo: 'photo',
        Text: 'texte',
        Source: 'source',
      },
      AccessBlocked: {
        GeneralTitle: 'Nous n’avons pas accès à cette publication {{platform}}',
        GeneralSubtext:
          'Cette publication est protégée par des réglages de confidentialité ou une connexion. Tavo ne peut importer que les contenus publics que le service {{platform}} nous laisse lire.',
        IngredientsTitle: 'Ingrédients indisponibles',
        IngredientsSubtext:
          'Cette publication {{platform}} est privée, restreinte ou réservée aux personnes connectées.',
        DirectionsTitle: 'Étapes indisponibles',
        DirectionsSubtext:
          'Cette publication {{platform}} est privée, restreinte ou réservée aux personnes connectées.',
      },
      ContentGone: {
        GeneralTitle: 'Cette publication {{platform}} n’est plus disponible',
        GeneralSubtext:
          'Elle a peut-être été supprimée, retirée ou rendue privée par son créateur.',
        IngredientsTitle: 'Ingrédients indisponibles',
        IngredientsSubtext: 'La publication {{platform}} d’origine n’est plus accessible.',
        DirectionsTitle: 'Étapes indisponibles',
        DirectionsSubtext: 'La publication {{platform}} d’origine n’est plus accessible.',
      },
      UnsupportedFormat: {
        GeneralTitle: 'Ce format de lien n’est pas pris en charge',
        GeneralSubtext:
          'Utilisez l’URL permanente de la publication (pas un lien de partage temporaire ou expiré).',
      },
      NotARecipePhoto: {
        GeneralTitle: 'Cette image ne ressemble pas à une recette',
        GeneralSubtext:
          'Essayez une photo ou une capture d’écran nette où l’on voit les ingrédients et les étapes.',
        SectionTitle: 'Cette image ne ressemble pas à une recette',
        SectionSubtext:
          'Essayez une image plus nette avec le texte complet des ingrédients et des étapes.',
      },
      NotRecipeText: {
        GeneralTitle: 'Ce texte ne ressemble pas à une recette complète',
        GeneralSubtext:
          'Collez les ingrédients avec leurs quantités ainsi que les étapes une à une.',
        SectionTitle: 'Ce texte ne ressemble pas à une recette complète',
        SectionSubtext:
          'Indiquez les quantités d’ingrédients et des étapes de préparation claires.',
      },
      LinkDidNotWork: {
        GeneralTitle: 'Nous n’avons pas pu ouvrir ce lien {{platform}}',
        GeneralSubtext:
          'Partagez à nouveau la publication {{platform}} vers Tavo ou recopiez son URL complète.',
      },
      TransientRetry: {
        GeneralTitle: 'Problème de connexion {{platform}}',
        GeneralSubtext: 'C’est généralement temporaire. Réessayez dans quelques minutes.',
      },
      SomethingWentWrong: {
        GeneralTitle: 'Nous n’avons pas pu terminer cet import',
        GeneralSubtext:
          'Veuillez réessayer. Si le problème persiste, signalez-le et nous l’examinerons.',
      },
      NoRecipeDetected: {
        Social: {
          GeneralTitle:
            'Nous n’avons pas trouvé de recette complète dans cette publication {{platform}}',
          GeneralSubtext:
            'Nous avons examiné la légende et les informations disponibles, sans y trouver assez d’ingrédients et d’étapes structurés.',
          IngredientsTitle: 'Aucun ingrédient trouvé dans cette publication {{platform}}',
          IngredientsSubtext:
            'La recette se trouve peut-être uniquement dans la vidéo, les commentaires ou un lien externe.',
          DirectionsTitle: 'Aucune étape trouvée dans cette publication {{platform}}',
          DirectionsSubtext:
            'Les étapes se trouvent peut-être uniquement dans la vidéo, les commentaires ou un lien externe.',
        },
        Blog: {
          GeneralTitle: 'Nous n’avons pas trouvé de recette sur cette page',
          GeneralSubtext:
            'La page s’est chargée, mais elle ne ressemble pas à une page de recette.',
          IngredientsTitle: 'Aucun ingrédient trouvé sur cette page',
          IngredientsSubtext:
            'Essayez l’URL directe de la recette plutôt qu’une page d’accueil, de catégorie ou de résultats de recherche.',
          DirectionsTitle: 'Aucune étape trouvée sur cette page',
          DirectionsSubtext:
            'Essayez l’URL directe de la recette plutôt qu’une page d’accueil, de catégorie ou de résultats de recherche.',
        },
        Image: {
          GeneralTitle: 'Nous n’avons pas pu lire de recette sur cette image',
          GeneralSubtext:
            'Vérifiez que l’image est nette et que tout le texte de la recette est visible.',
          IngredientsTitle: 'Aucun ingrédient trouvé sur cette image',
          IngredientsSubtext:
            'Essayez une image plus nette avec la liste complète des ingrédients.',
          DirectionsTitle: 'Aucune étape trouvée sur cette image',
          DirectionsSubtext: 'Essayez une image plus nette avec toutes les étapes.',
        },
        Note: {
          GeneralTitle: 'Nous n’avons pas détecté de recette complète dans ce texte',
          GeneralSubtext:
            'Pour un meilleur résultat, ajoutez les quantités d’ingrédients et les étapes une à une.',
          IngredientsTitle: 'Aucun ingrédient trouvé dans ce texte',
          IngredientsSubtext:
            'Ajoutez le nom des ingrédients et leurs quantités (par exemple : 125 g de farine).',
          DirectionsTitle: 'Aucune étape trouvée dans ce texte',
          DirectionsSubtext: 'Ajoutez des instructions claires, étape par étape.',
        },
      },
      SeeWhy: {
        Title: 'Détails de l’import',
        Headline: 'Ce qui s’est passé avec cet import {{platform}}',
        ReasonsTitle: 'Pourquoi cela n’a peut-être pas fonctionné',
        NextStepsTitle: 'À essayer ensuite',
        AccessBlocked: {
          Bullet1:
            'Cette publication {{platform}} est privée, restreinte ou réservée aux personnes connectées.',
          Bullet2: 'Demandez le lien d’une publication publique ou l’URL d’une recette sur le web.',
          Bullet3: 'Ou collez les ingrédients et les étapes à la main.',
        },
        ContentGone: {
          Bullet1:
            'Cette publication {{platform}} a peut-être été retirée, supprimée ou rendue privée.',
          Bullet2:
            'Ouvrez le lien {{platform}} d’origine pour vérifier qu’il est toujours disponible.',
        },
        UnsupportedFormat: {
          Bullet1: 'Ce type de lien ne peut pas être importé.',
          Bullet2:
            'Partagez l’URL permanente d’une publication, d’un reel, d’une vidéo ou d’une recette.',
        },
        NotARecipePhoto: {
          Bullet1: 'Nous n’avons pas détecté de texte de recette structuré sur cette image.',
          Bullet2:
            'Reprenez la photo pour que les ingrédients et les étapes soient nets et entièrement visibles.',
        },
        NoRecipeDetected: {
          Social: {
            Bullet1: 'Nous n’avons pas trouvé assez de texte de recette dans cette publication.',
            Bullet2:
              'Les recettes complètes se trouvent souvent dans les commentaires, les liens en bio ou les sites web.',
            Bullet3: 'Essayez d’importer ce lien ou collez le texte de la recette.',
          },
          Blog: {
            Bullet1:
              'Ce lien semble mener à une page sans recette (page d’accueil, catégorie, etc.).',
            Bullet2: 'Utilisez l’URL directe de la recette, avec ingrédients et instructions.',
          },
          Image: {
            Bullet1:
              'Le texte de l’image n’était pas assez lisible pour en extraire une recette fiable.',
            Bullet2:
              'Utilisez une image en meilleure résolution avec tous les ingrédients et toutes les étapes.',
          },
          Note: {
            Bullet1:
              'Nous n’avons pas trouvé à la fois des ingrédients et des étapes dans ce texte.',
            Bullet2: 'Collez une recette complète avec les quantités et les étapes dans l’ordre.',
          },
        },
        NotRecipeText: {
          Bullet1:
            'Nous avons détecté du texte, mais il n’était pas structuré comme une recette complète.',
          Bullet2:
            'Indiquez les quantités d’ingrédients et les étapes de préparation, puis réessayez.',
        },
        LinkDidNotWork: {
          Bullet1: 'Ce lien {{platform}} est peut-être incomplet ou expiré.',
          Bullet2: 'Ouvrez la publication {{platform}} et partagez-la à nouveau vers Tavo.',
        },
        TransientRetry: {
          Bullet1: 'Le service {{platform}} limite peut-être les demandes en ce moment.',
          Bullet2: 'Patientez un peu, puis réessayez le même lien.',
        },
        TryNext: {
          Instagram: {
            Bullet1: 'Partagez l’URL d’une publication publique (pas d’un contenu privé).',
            Bullet2: 'Vérifiez que la recette figure dans la légende ou le premier commentaire.',
            Bullet3:
              'Si la recette se trouve derrière le lien en bio, importez directement cette page.',
          },
          TikTok: {
            Bullet1: 'Partagez l’URL d’une vidéo TikTok publique.',
            Bullet2: 'Le texte de la recette doit figurer dans la légende ou les commentaires.',
            Bullet3:
              'Si le créateur renvoie vers une page de recette, importez directement ce lien.',
          },
          YouTube: {
            Bullet1: 'Partagez l’URL publique de la vidéo.',
            Bullet2:
              'Choisissez des vidéos ou des descriptions avec les ingrédients et les étapes par écrit.',
            Bullet3:
              'Si la recette se trouve derrière le lien de la description, importez cette page.',
          },
          Pinterest: {
            Bullet1: 'Ouvrez l’épingle et partagez son URL directe.',
            Bullet2:
              'Choisissez des épingles avec le texte de la recette ou un lien vers celle-ci.',
            Bullet3:
              'Si l’épingle renvoie vers un site de recettes, importez directement cette page.',
          },
          Facebook: {
            Bullet1: 'Partagez le lien d’une publication publique.',
            Bullet2:
              'Choisissez des publications avec le texte de la recette en légende ou en commentaire.',
            Bullet3: 'S’il y a un lien externe vers la recette, importez cette page.',
          },
          Web: {
            Bullet1:
              'Utilisez l’URL exacte de la recette (pas une page d’accueil ou de catégorie).',
            Bullet2: 'Vérifiez que les ingrédients et les étapes sont visibles sur la page.',
            Bullet3: 'Évitez si possible les pages payantes ou bloquées.',
          },
          Default: {
            Bullet1: 'Utilisez un lien direct et public vers la recette.',
            Bullet2:
              'Préférez les sources où les ingrédients et les étapes sont clairement écrits.',
          },
        },
      },
    },
    NutritionPanel: {
      title: 'Nutrition',
      calories: 'Calories',
      dailyValue: 'Valeur quotidienne',
      protein: 'Protéines',
      carbs: 'Glucides',
      fat: 'Lipides',
      perServing: 'Par portion',
      dayCal: 'Régime de {{calorieGoal}} kcal/jour',
    },
  },
  Reviews: {
    Title: 'Avis',
    AnonymousUser: 'Anonyme',
    YouBadge: 'Vous',
    ExampleBadge: 'Exemple',
    ReviewRecipe: 'Donner un avis',
    AddFirst: '1er avis',
    EditYourReview: 'Modifier votre avis',
    ShowMore: 'Afficher plus d’avis',
    LoadMoreError: 'Impossible de charger plus d’avis. Touchez pour réessayer.',
    RatingsLabel: 'notes',
    ReviewsLabel: 'avis',
    DeleteError: 'Une erreur s’est produite. Veuillez réessayer.',
    Cancel: 'Annuler',
    Report: {
      Title: 'Signaler cet avis ?',
      Subtitle: 'Aidez-nous à comprendre le problème',
      Confirm: 'Signaler',
      DetailPlaceholder: 'Détails supplémentaires (facultatif)',
      SuccessTitle: 'Signalement envoyé',
      SuccessBody: 'Merci de nous l’avoir signalé. Notre équipe va examiner cet avis.',
      Reasons: {
        inappropriate: 'Inapproprié',
        spam: 'Spam',
        off_topic: 'Hors sujet',
        harassment: 'Harcèlement',
        misinformation: 'Fausses informations',
        other: 'Autre',
      },
    },
    Actions: {
      Edit: 'Modifier',
      Delete: 'Supprimer',
      Report: 'Signaler',
      SendFriendRequest: 'Envoyer une demande d’ami',
    },
    RatingStep: {
      Title: 'Comment était la recette ?',
      Subtitle: 'Partagez votre expérience avec la communauté',
    },
    PhotoStep: {
      Title: 'Ajoutez une photo',
      Subtitle:
        'Montrez à la communauté à quoi ressemblait votre plat.\n(Facultatif, mais on a envie de voir !)',
      AddPhoto: 'Ajouter une photo',
      TakePhoto: 'Prendre une photo',
      Preview: 'Aperçu',
    },
    TextStep: {
      Title: 'Rédigez un avis',
      Subtitle: 'Partagez des détails utiles avec la communauté',
      Placeholder: 'Que changeriez-vous ? Substitutions, astuces, ajustements...',
    },
    Confirmation: {
      Title: 'Merci pour votre partage',
      Subtitle:
        'Les avis comme le vôtre aident chaque jour d’autres personnes à cuisiner la recette. Continuez !',
    },
    WriteReview: {
      Back: 'Retour',
      Next: 'Suivant',
      Done: 'Terminé',
      ExitTitleEdit: 'Abandonner les modifications ?',
      DiscardChanges: 'Abandonner',
      KeepEditing: 'Continuer',
      ExitTitleNew: 'Abandonner l’avis ?',
      DiscardReview: 'Oui, abandonner',
      KeepWriting: 'Continuer à écrire',
      ProfanityTitle: 'Avis non envoyé',
      ProfanityError:
        'Votre avis contient des termes inappropriés. Veuillez le corriger avant de l’envoyer.',
      ErrorTitle: 'Impossible d’envoyer l’avis',
      ErrorBody: 'Une erreur s’est produite. Veuillez réessayer.',
      PhotoNotAdded: 'Votre avis est enregistré, mais sa photo n’a pas pu être ajoutée.',
      ReplacePlateTitle: 'Remplacer le plat existant ?',
      ReplacePlateBody:
        'Votre plat existant pour cette recette sera remplacé par la photo de votre avis.',
      ReplacePlateConfirm: 'Oui, remplacer',
      ReplacePlateCancel: 'Annuler',
    },
    YourReviews: {
      ViewRecipe: 'Voir la recette',
      EmptyFirstTitle: 'Donnez votre avis sur une première recette !',
      EmptyTasteLine: 'Vos avis apprennent vos goûts à Tavo',
      EmptyCta: 'Donner un avis',
      EmptyTitle: 'Aucun avis pour le moment',
      FriendsOnly: 'Les avis ne sont visibles que par les amis.',
      EmptySubtitle:
        'Les recettes que vous notez et commentez s’afficheront ici, pour que vous puissiez y revenir.',
      DeleteTitle: 'Supprimer l’avis ?',
      DeleteError: 'Impossible de supprimer l’avis. Veuillez réessayer.',
      ConfirmDelete: 'Supprimer',
      CancelDelete: 'Annuler',
    },
    ShareCTA: {
      Title: 'Avis publié !',
      ShareButton: 'Partager cette recette',
      MaybeLater: 'Peut-être plus tard',
      ShareMessage: 'Je viens de donner mon avis sur {{recipeName}} avec Tavo ! « {{reviewText}} »',
      ReviewCount: '{{ordinalCount}}',
      ShareMessageRatingOnly: 'Je viens de donner {{stars}}/5 à {{recipeName}} sur Tavo !',
    },
    ShowMoreText: 'Voir plus',
  },
  ReportAnIssue: {
    Header: 'Signaler un problème',
    title: 'Signaler un problème avec l’import de cette recette',
    subtitle:
      'Dites-nous ce qui n’a pas fonctionné lors de l’import de votre recette pour que nous puissions le corriger !',
    AddDetails: 'Ajouter des détails',
    subtitle2: 'Saisissez les détails ici',
    NoIngredientsPresetDetails: 'Les ingrédients ne s’affichent pas',
    NoDirectionsPresetDetails: 'Les étapes ne s’affichent pas',
    IssueAbout: 'Sur quoi porte votre problème ?',
    subtitle3: 'Choisissez un motif',
    Cancel: 'Annuler',
    IssueOptions: {
      Option1: 'Problème avec les ingrédients',
      Option2: 'Problème avec les étapes',
      Option3: 'Les deux',
      Option4: 'Autre',
    },
    CharacterLimit: 'caractères',
    Submit: 'Envoyer',
    DialogueModal: {
      title: 'Merci pour votre signalement !',
      body: 'Vos retours nous aident à améliorer Tavo. On s’en occupe !',
      primaryButtonText: 'OK',
    },
  },
  Social: {
    FriendsSection: { Title: 'Amis', AddFriendButton: 'Ajouter un ami' },
    FriendsPlates: {
      EmptyTitle: 'Découvrez ce que cuisinent vos amis',
      NoPlatesTitle: 'Aucun plat de vos amis pour le moment',
      AddFriendsCta: 'Trouver des amis',
      SectionTitle: 'Plats de vos amis',
    },
    TrendingPlates: { SectionTitle: 'Plats du moment' },
    CreatorsSection: { Title: 'Créateurs' },
  },
  Creator: {
    Main: {
      title: 'Créateurs',
      Explore: 'Explorer',
      Following: {
        title: 'Abonnements',
        Following: 'Abonnements',
        Empty: 'Les créateurs que vous suivez s’afficheront ici',
      },
      Search: {
        Empty: 'Cherchez un créateur en saisissant son nom d’utilisateur',
        Error: 'Une erreur s’est produite, veuillez réessayer plus tard',
        title: 'Rechercher des créateurs',
      },
    },
    Profile: { follow: 'Suivre', following: 'Suivi', editProfile: 'Modifier le profil' },
    Settings: {
      title: 'Réglages du profil de créateur',
      CreatorAccount: {
        title: 'Compte de créateur',
        ShareProfile: {
          title: 'Partager le profil',
          ShareProfile: 'Partager le profil',
          CopyLink: 'Copier le lien',
        },
        ManageFolders: { title: 'Gérer les dossiers' },
        ManageRecipes: 'Gérer les recettes',
        Earnings: {
          title: 'Vos revenus',
          AddPayoutMethod: {
            title: 'Ajouter un mode de versement',
            body: 'Pour recevoir vos paiements, vous devez nous indiquer où envoyer votre argent.',
            Close: 'Fermer',
            SetUpPayouts: 'Configurer les versements',
          },
          TotalEstimatedRewards: {
            title: 'Total estimé des gains à ce jour',
            ViewBalance: 'Voir le solde',
          },
          OverView: {
            title: 'Vue d’ensemble',
            Last30days: '30 derniers jours',
            EstimatedRewards: 'Gains estimés',
            TotalSubscriptions: 'Total des abonnements',
          },
        },
        PaymentsAndPayouts: 'Paiements et versements',
      },
    },
    Search: {
      NoRecipesSearch: 'Aucune recette ne correspond à votre recherche.',
      NoFoldersSearch: 'Aucun dossier ne correspond à votre recherche.',
      NoRecipesDatabase: 'Ce créateur n’a pas encore de recette',
      NoFoldersDatabase: 'Ce créateur n’a pas encore de dossier',
    },
    Errors: { CreatorNotFound: { Message: 'Créateur introuvable', ButtonText: 'Retour' } },
  },
  ExportMarkdownBottomSheet: {
    SelectSectionsToInclude: 'Choisissez les sections à inclure',
    Preview: 'Aperçu',
    Copy: 'Copier',
    Copied: 'Copié !',
    MarkdownOptions: {
      RecipeName: 'Nom de la recette',
      Description: 'Description',
      Times: 'Temps (préparation, cuisson, total)',
      Servings: 'Portions',
      Ingredients: 'Ingrédients',
      Directions: 'Étapes',
      Notes: 'Notes',
      Nutrition: 'Valeurs nutritionnelles',
    },
    Exporting: 'Exportation...',
    Export: 'Exporter',
    ShareRecipeAsPDF: 'Partager {{recipeName}} en PDF',
    ExportError: 'Erreur lors de l’export de la recette',
  },
  RecipeMarkdownFormatter: {
    RecipeName: 'Nom de la recette',
    Description: 'Description',
    Times: { Prep: 'Préparation', Cook: 'Cuisson', Total: 'Total' },
    Servings: 'Portions',
    Ingredients: 'Ingrédients',
    Directions: 'Étapes',
    Notes: 'Notes',
    Nutrition: 'Valeurs nutritionnelles',
    TotalCalories: 'Total des calories',
    Fat: 'Lipides',
    Carbohydrates: 'Glucides',
    Protein: 'Protéines',
  },
  CreatorKitchen: {
    Header: {
      Title: {
        Recipes: 'Gérer les recettes',
        Folders: 'Gérer les dossiers',
        Default: 'Gérer ma cuisine',
      },
      Filter: {
        All: { Recipes: 'Toutes les recettes', Folders: 'Tous les dossiers' },
        Private: 'Privé • Vous uniquement',
        PublicFree: 'Public • Gratuit',
        Default: 'Filtres',
      },
    },
    CreateNew: { Recipe: 'Créer une recette', Folder: 'Créer un dossier', Default: 'Créer' },
    SearchFieldHint: {
      Recipes: 'Rechercher dans vos recettes...',
      Folders: 'Rechercher dans vos dossiers...',
      Default: 'Rechercher...',
    },
    SyncRecipes: 'Synchroniser les recettes',
  },
  SentryDefaultFallback: {
    title: 'Oups ! Une erreur s’est produite',
    subtitle: 'Nous avons du mal à charger cette page. Veuillez réessayer dans un instant.',
    reportIssue: 'Signaler le problème',
    backToHome: 'Retour à l’accueil',
  },
  UserProfile: {
    Friends: 'Amis',
    Recipes: 'Recettes',
    Folders: 'Dossiers',
    EmptyState: { title: 'Aucune recette ni aucun dossier à voir pour le moment.' },
    DialogueModal: {
      title: 'Ne plus suivre ?',
      primaryButtonText: 'Oui, ne plus suivre',
      secondaryButtonText: 'Annuler',
    },
    Privacy: {
      Private: 'Ce compte est privé',
      Follow: 'Devenez amis pour voir ses dossiers et ses recettes.',
    },
    FollowingLabel: 'Suivi',
    Follow: 'Suivre',
    FoldersScreen: { Title: 'Dossiers de {{name}}', Empty: 'Aucun dossier pour le moment.' },
  },
  UserPlates: { Title: 'Plats de {{name}}' },
  Favorites: { Title: 'Favoris', Edit: 'Modifier', Done: 'Terminé' },
  ChooseFavoritePlate: {
    Title: 'Choisissez un plat favori',
    EligibilityNote: 'Seuls les plats associés à une recette peuvent devenir favoris',
    EmptyTitle: 'Aucun plat à afficher pour le moment',
    EmptySubtitle: 'Ouvrez une recette → ajoutez une photo de plat → revenez ici',
    MakePublicTitle: 'Rendre le plat public ?',
    MakePublicBody: 'Les favoris doivent être publics, ce plat est actuellement privé.',
    MakePublicConfirm: 'Oui, rendre public',
    MakePublicCancel: 'Annuler',
  },
  AddPlateModal: {
    AddPlate: 'Ajouter le plat',
    Adding: 'Ajout...',
    SavePlate: 'Enregistrer',
    Saving: 'Enregistrement...',
    VisibilityPublic: 'Public',
    VisibilityPrivate: 'Privé',
    LinkRecipe: 'Associer une recette',
    RecipeLinked: 'Recette associée',
  },
  LinkRecipeToPlate: { Title: 'Associez une recette à votre plat' },
  PlateActionsMenu: {
    Edit: 'Modifier',
    ReplacePhoto: 'Remplacer la photo',
    Delete: 'Supprimer',
    ReplacePhotoModal: {
      Title: 'Remplacer le plat existant ?',
      Subtitle: 'La recette choisie a déjà un plat (photo)',
      PrimaryButtonText: 'Oui, remplacer',
      SecondaryButtonText: 'Annuler',
    },
    DeleteModal: {
      Title: 'Supprimer le plat ?',
      PrimaryButtonText: 'Supprimer',
      SecondaryButtonText: 'Annuler',
    },
    DiscardModal: {
      Title: 'Abandonner ce plat ?',
      Subtitle: 'La photo choisie ne sera pas enregistrée.',
      PrimaryButtonText: 'Abandonner',
      SecondaryButtonText: 'Continuer',
    },
  },
  PlateImageModal: {
    ReplacingPhoto: 'Remplacement de la photo…',
    DeletingPlate: 'Suppression du plat…',
    Like: 'J’aime',
  },
  MyTasteProfile: {
    Title: 'Le Tavo de {{name}}',
    UnlockCard: {
      Title: 'Débloquez votre profil gustatif',
      Subtitle:
        'Encore {{count}} à enregistrer et Tavo commencera à vous recommander les recettes que vous aimerez vraiment.',
      Count: '{{count}} sur {{total}}',
      RecipesToGo: 'Plus que {{count}} à enregistrer',
    },
    AnalyzingCard: {
      Title: 'Analyse de votre profil gustatif',
      Subtitle:
        'Tout est prêt : Tavo apprend encore de vos recettes enregistrées. Revenez bientôt.',
    },
    TasteDetails: {
      TasteUmami: 'La profondeur savoureuse qui met l’eau à la bouche',
      TasteSweet: 'La douceur de votre cuisine et de vos pâtisseries',
      TasteAromatics: 'Les herbes, les épices, l’ail et l’oignon qui construisent la saveur',
      TasteSpice: 'Le piquant et la chaleur de tout ce que vous cuisinez',
      TasteAcidity: 'Les agrumes et le peps qui réveillent un plat',
      TasteRichness: 'Le gras et le crémeux qui donnent du corps aux plats',
    },
  },
  YourPreferences: {
    Diet: {
      title: 'Régime',
      type1: 'Classique',
      type2: 'Végane',
      type3: 'Végétarien',
      type4: 'Méditerranéen',
      type5: 'Keto',
      type6: 'Pescétarien',
      type7: 'Autre',
    },
    UnitDisplay: {
      descriptionTitle: 'Vos unités préférées',
      description: 'Choisissez comment Tavo affiche les mesures dans les recettes.',
      type1: 'Original',
      type2: 'Métrique',
      type3: 'Américain',
      subtitle1: 'recette telle quelle',
      subtitle2: 'g, mL, kg',
      subtitle3: 'tasses, oz, lb',
    },
    Currency: {
      descriptionTitle: 'La devise du coût de vos recettes',
      description: 'Choisissez comment Tavo affiche le coût estimé des recettes et vos économies.',
    },
    Nutrition: {
      descriptionTitle: 'Objectif calorique quotidien',
      description:
        'Fixez un objectif calorique quotidien pour que Tavo personnalise votre nutrition.',
      unit: 'kcal',
      description2:
        'La plupart des gens choisissent entre 1800 et 2500 kcal selon leurs objectifs.',
      saveChanges: 'Enregistrer les modifications',
    },
  },
  InviteSuccessModal: {
    YouInvitedFolder: 'Vous avez invité {{invitedNames}} à rejoindre votre dossier partagé',
    YouInvitedGroceryList: 'Vous avez invité {{invitedNames}} à rejoindre votre liste de courses',
    YouInvitedMealPlan: 'Vous avez invité {{invitedNames}} à rejoindre votre planning de repas',
    Continue: 'Continuer',
    other: 'autre',
    others: 'autres',
  },
  PasswordlessAuth: {
    BottomSheet: {
      titleSignUp: 'S’inscrire',
      titleLogin: 'Se connecter',
      signInWithApple: 'Se connecter avec Apple',
      signInWithGoogle: 'Se connecter avec Google',
      continueWithEmail: 'Continuer avec un e-mail',
      termsPrefix: 'En continuant avec Tavo, vous acceptez les',
      termsOfConditions: 'Conditions d’utilisation',
      and: 'et la',
      privacyPolicy: 'Politique de confidentialité',
    },
    EmailInput: {
      titleSignUp: 'S’inscrire',
      titleSignIn: 'Se connecter',
      emailLabel: 'E-mail',
      emailPlaceholder: 'E-mail',
      continueButton: 'Continuer',
      errorInvalidEmail: 'Veuillez saisir une adresse e-mail valide',
      errorGeneric: 'Une erreur s’est produite. Veuillez réessayer.',
    },
    VerifyCode: {
      title: 'Confirmez votre e-mail',
      subtitleNewAccount: 'Saisissez le code à 6 chiffres que nous venons d’envoyer à {{email}}',
      subtitleExistingAccount:
        'Saisissez le code à 6 chiffres que nous venons d’envoyer à {{email}}',
      resend: 'Renvoyer',
      resending: 'Renvoi...',
      verifying: 'Vérification...',
      signInWithPassword: 'Se connecter avec un mot de passe',
      errorNoToken: 'La vérification a réussi, mais la connexion a échoué. Veuillez réessayer.',
      errorAuthFailed: 'Échec de l’authentification. Veuillez réessayer.',
      errorGeneric: 'Une erreur s’est produite. Veuillez réessayer.',
      errorResendFailed: 'Impossible de renvoyer le code. Veuillez réessayer.',
    },
    FormRules: {
      Email: {
        Required: 'Veuillez saisir votre adresse e-mail',
        Error: 'Veuillez saisir une adresse e-mail valide',
      },
    },
  },
  Sorting: { Move: 'Déplacer {{name}}', Up: 'Déplacer vers le haut', Down: 'Déplacer vers le bas' },
  ImagePicker: { AddPhoto: 'Ajouter une photo', ChangePhoto: 'Changer la photo' },
  FriendInvite: {
    error: 'Impossible d’accepter l’invitation d’ami',
    notFoundError: 'Cette invitation n’est pas valide ou n’est plus disponible.',
    expiredError: 'Cette invitation a expiré.',
    alreadyProcessedError: 'Cette invitation a déjà été utilisée.',
    selfInviteError: 'Vous ne pouvez pas accepter votre propre invitation.',
  },
  RecipeIngredientScanLoadingScreen: {
    ProgressBar: {
      Processing: 'Traitement de la demande...',
      Scanning: 'Analyse des ingrédients...',
      Finishing: 'Presque terminé...',
    },
    BottomContainer: {
      Title: 'Vous ne voulez pas attendre ?',
      Subtitle: 'Tavo enregistrera en arrière-plan',
    },
  },
  TotalSavings: {
    Title: 'Total des économies',
    HeaderTitle: 'Détail des économies',
    TotalSavingsLabel: 'Total des économies',
    EmptyTitle: 'Aucune économie pour le moment',
    EmptySubtitle: 'Réduisez le coût d’une recette pour commencer à économiser',
  },
  ReduceRecipeCost: {
    Title: 'Réduire le coût de la recette',
    CardTitle: 'Coût de la recette',
    EstimatedCostLabel: 'Coût estimé',
    ReducedCostLabel: 'Coût réduit',
    TotalEstimatedCostLabel: 'Coût total estimé',
    IngredientsLabel: 'Ingrédients',
    CostPerServingLabel: 'Coût par portion',
    CostBreakdownHeader: 'Détail du coût',
    SavingsBreakdownHeader: 'Détail des économies',
    FindWaysToSave: 'Trouver des économies',
    SaveOnRecipe: 'Économiser sur cette recette',
    TotalSavedLabel: 'Total économisé',
    PerServingLabel: 'Par portion',
    SaveBadgePrefix: 'Économie ',
    AlreadyBudgetFriendlyHeader: 'Déjà économique',
    SlideToSave: 'Glissez pour enregistrer',
    SlideToSavePartial: 'Glissez pour enregistrer ({{count}})',
    Loading: {
      Analyzing: 'Analyse de vos ingrédients…',
      FindingSavings: 'Recherche d’économies sur cette recette…',
      Reducing: 'Réduction du coût de la recette…',
      BottomTitle: 'Recherche des meilleures économies',
      BottomSubtitle: 'Cela prend généralement quelques secondes',
    },
    LoadingAnimationLabel: 'On fait les comptes...',
  },
  WhatIsNewEducation: {
    HomeButton: 'Nouveautés',
    Header: {
      Title: 'Découvrez\nles profils Tavo',
      Subtitle: 'Votre identité culinaire a enfin son chez-soi.',
    },
    Features: {
      Feature_1_Your_Plates: {
        Title: 'Vos plats',
        Subtitle: 'Tous les plats que vous cuisinez ou dégustez, en photo.',
      },
      Feature_2_Taste_Profile: {
        Title: 'Profils gustatifs',
        Subtitle: 'Créés à partir de toutes vos recettes enregistrées, et plus encore.',
      },
      Feature_3_Favorites: {
        Title: 'Favoris',
        Subtitle: 'Épinglez vos quatre meilleurs plats. Un profil qui vous ressemble.',
      },
      Feature_4_Social_Tab: {
        Title: 'Onglet social',
        Subtitle: 'Découvrez ce que vos amis ont cuisiné',
      },
    },
    Footer: { Title: 'Votre profil est prêt', Button: 'C’est parti' },
    Badge: { SummerRelease: 'Version d’été' },
  },
  Friends: {
    FollowingTab: 'Abonnements',
    FollowersTab: 'Abonnés',
    EmptyFollowingTitle: 'Vous ne suivez personne',
    EmptyFollowersTitle: 'Aucun abonné pour le moment',
    EmptyFollowersSubtitle: 'Les personnes qui vous suivent s’afficheront ici.',
    FindFriendsCta: 'Trouver des amis',
    RemoveFollowerTitle: 'Retirer {{username}} de vos abonnés ?',
    RemoveFollowerPrimary: 'Retirer l’abonné',
    RemoveFollowerSecondary: 'Annuler',
    UnfollowAction: 'Ne plus suivre',
    RemoveFriendAction: 'Retirer de mes amis',
    UnfollowTitle: 'Ne plus suivre {{username}} ?',
    RemoveFriendTitle: 'Retirer {{username}} de vos amis ?',
    SearchPlaceholder: 'Rechercher par nom d’utilisateur',
    SuggestedTab: 'Suggestions',
    ContactsTab: 'Contacts',
    SuggestedEmpty: 'Aucune suggestion pour le moment.',
    ContactsV2Placeholder: 'Aucun contact trouvé pour le moment. Invitez vos contacts sur Tavo.',
    InviteButton: 'Inviter des amis qui ne sont pas sur Tavo',
    InviteRowButton: 'Inviter',
  },
  AllPlates: { Empty: 'Aucun plat pour le moment' },
};
