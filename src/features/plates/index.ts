export { ProfileCardTasteRow } from './taste/ProfileCardTasteRow';
export { TasteBubble } from './taste/TasteBubble';
export { getTasteBubbleConfing, type TasteBubbleConfig } from './taste/tasteBubbles';
export {
  getTasteScore,
  TASTE_DIMENSION_KEYS,
  type TasteDimensionKey,
  type TasteProfile,
} from './taste/tasteProfile';
export { useLiveTasteProfile } from './taste/useLiveTasteProfile';
