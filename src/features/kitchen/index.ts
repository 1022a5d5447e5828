export { CreatorPillButton } from './creatorPill/CreatorPillButton';
export { CREATOR_PILL_BUTTON_HEIGHT } from './creatorPill/pill';
