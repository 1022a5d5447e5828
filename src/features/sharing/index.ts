// Invitations that travel as links
export * from './links/inviteErrors';
export * from './links/inviteService';
export * from './links/inviteState';
export { shareFolderInvite } from './links/shareFolderInvite';
export { shareFriendInvite } from './links/shareFriendInvite';
