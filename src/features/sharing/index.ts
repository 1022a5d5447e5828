// Answering an invitation
export { AcceptGroceryListInvitationSheet } from './accept/AcceptGroceryListInvitationSheet';
export { AcceptInviteSheet } from './accept/AcceptInviteSheet';
export { Invitation } from './accept/Invitation';
// Inviting friends in person
export { AddCollaborators } from './friendPicker/AddCollaborators';
export { type CachedFriend, FriendshipStatus } from './friendPicker/friendsCache';
export { SourceScreen } from './friendPicker/NobodyToInvite';
export { useFriendsCache } from './friendPicker/useFriendsCache';
// Invitations that travel as links
export * from './links/inviteErrors';
export * from './links/inviteService';
export * from './links/inviteState';
export { shareFolderInvite } from './links/shareFolderInvite';
export { shareFriendInvite } from './links/shareFriendInvite';
// Members and their roles
export { CollaboratorsList } from './members/CollaboratorsList';
export {
  type CollaboratorProfile,
  formatNameToSentenceCase,
  getCollaboratorDetails,
  ownerFirst,
} from './members/collaborators';
export { HeaderRoundIconWithUserProfilePhoto } from './members/HeaderRoundIconWithUserProfilePhoto';
export { useCollaboratorDetails } from './members/useCollaboratorDetails';
// Suggesting to share
export { InviteSuccessModal } from './prompts/InviteSuccessModal';
export { InviteSuccessModalType } from './prompts/invitedMessage';
export { ShareCard } from './prompts/ShareCard';
export { ShareModal } from './prompts/ShareModal';
export { useShareModalSession } from './prompts/useShareModalSession';
