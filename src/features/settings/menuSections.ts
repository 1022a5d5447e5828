import { SCREENS } from '#/app/routes';
import { helpPages } from '#/core/helpPages';
import type { ProfileVisibility } from '#/features/accounts';
import type { MenuItem, MenuSection } from '#/ui/menus/SettingsMenuSection';

const { SETTINGS, APP } = SCREENS;

export const MENU_SECTIONS: readonly MenuSection[] = [
  {
    sectionTitle: 'Settings.Account.title',
    items: [
      {
        title: 'Settings.Account.PersonalInfo.title',
        iconName: 'PersonalInfo',
        navigationPath: SETTINGS.PERSONAL_INFO,
      },
      {
        title: 'Settings.Account.Notifications.title',
        iconName: 'Notification',
        navigationPath: SETTINGS.NOTIFICATIONS,
      },
      {
        title: 'Settings.Account.YourFriends.title',
        iconName: 'FriendCircle',
        navigationPath: SETTINGS.YOUR_FRIENDS_LIST,
      },
      {
        title: 'Settings.Account.YourReviews.title',
        iconName: 'Star',
        navigationPath: SETTINGS.YOUR_REVIEWS,
      },
      {
        title: 'Settings.Account.YourPreferences.title',
        iconName: 'GearShape',
        navigationPath: SETTINGS.PREFERENCE_SCREEN,
      },
      {
        title: 'Settings.Account.Privacy.title',
        iconName: 'LockCircle',
        navigationPath: SETTINGS.PRIVACY,
      },
      {
        title: 'Settings.Account.AdminImpersonation.title',
        iconName: 'GearShape',
        navigationPath: SETTINGS.ADMIN_IMPERSONATION,
      },
    ],
  },
  {
    sectionTitle: 'Settings.Support.title',
    items: [
      {
        title: 'Settings.Support.ContactUs.title',
        iconName: 'Feedback',
        bottomSheetKey: 'CONTACT_US',
      },
      {
        title: 'Settings.Support.AboutUs.title',
        iconName: 'MiniLogo',
        bottomSheetKey: 'ABOUT_US',
      },
      {
        title: 'Settings.Support.TavoEducation.title',
        iconName: 'FlagCircle',
        bottomSheetKey: 'TAVO_EDUCATION_SHEET',
      },
      {
        title: 'Settings.Support.WhatIsNew.title',
        iconName: 'MagicWand',
        navigationPath: APP.WHAT_IS_NEW_EDUCATION,
      },
      {
        title: 'Settings.Support.Support.title',
        iconName: 'questionMark',
        navigationPath: SETTINGS.TAVO_WEB_VIEW,
        // The address is read when the row is pressed.
        navigationParams: {
          get url() {
            return helpPages.helpCentre;
          },
          headerTitle: 'Settings.Support.Support.title',
        },
      },
    ],
  },
  {
    sectionTitle: 'Settings.Legal.title',
    items: [
      {
        title: 'Settings.Legal.TermsOfService.title',
        iconName: 'Legal',
        navigationPath: SETTINGS.TERMS_OF_SERVICE,
      },
      {
        title: 'Settings.Legal.PrivacyPolicy.title',
        iconName: 'Legal',
        navigationPath: SETTINGS.PRIVACY_POLICY,
      },
    ],
  },
];

type Person = {
  isSuperAdmin: boolean;
  reviewCount: number | undefined;
  visibility: ProfileVisibility | undefined;
};

const STATUS = {
  public: 'Settings.Account.Privacy.statusPublic',
  private: 'Settings.Account.Privacy.statusPrivate',
} as const;

/** Acting as another user is for super administrators alone. */
export function menuFor({ isSuperAdmin, reviewCount, visibility }: Person): MenuSection[] {
  const about: Record<string, Partial<MenuItem>> = {
    [SETTINGS.YOUR_REVIEWS]: { reviewCount },
    [SETTINGS.PRIVACY]: { trailingText: visibility && STATUS[visibility] },
  };
  return MENU_SECTIONS.map((section) => ({
    ...section,
    items: section.items
      .filter((item) => isSuperAdmin || item.navigationPath !== SETTINGS.ADMIN_IMPERSONATION)
      .map((item) => ({ ...item, ...about[item.navigationPath ?? ''] })),
  }));
}
