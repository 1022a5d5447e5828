/*
 * Builds the sentence that confirms an invitation, from the invited names and the kind of thing
 * shared; without a kind it is empty.
 */
import type { SheetParams } from '#/core/store/bottomSheetSlice';
import type { TextKey, Translate } from '#/i18n';

export const InviteSuccessModalType = {
  FOLDER: 'folder',
  GROCERY_LIST: 'groceryList',
  MEAL_PLAN: 'mealPlan',
} as const;
export type InviteSuccessModalType =
  (typeof InviteSuccessModalType)[keyof typeof InviteSuccessModalType];

type Invited = Partial<SheetParams['INVITE_SUCCESS_MODAL']>;

/**
 * A full record, so a new kind without a text doesn't compile.
 */
const MESSAGES: Record<InviteSuccessModalType, TextKey> = {
  folder: 'InviteSuccessModal.YouInvitedFolder',
  groceryList: 'InviteSuccessModal.YouInvitedGroceryList',
  mealPlan: 'InviteSuccessModal.YouInvitedMealPlan',
};

export function invitedMessage(t: Translate, { invitedNames = [], type }: Invited) {
  if (!type) return '';
  // The first name is written out and the rest are counted: three names give "ben + 2 others", and
  // no names an empty string.
  const [first = '', ...rest] = invitedNames;
  const others = t(rest.length === 1 ? 'InviteSuccessModal.other' : 'InviteSuccessModal.others');
  const names = rest.length ? `${first} + ${rest.length} ${others}` : first;
  return t(MESSAGES[type], { invitedNames: names });
}
