// On the recipe
export { RecipeCostPreviewCard } from './card/RecipeCostPreviewCard';
export { useRecipeCostEstimate } from './card/useRecipeCostEstimate';
// What a country pays for it
export {
  listRecipeCostParityCountries,
  type RecipeCostParity,
  resolveRecipeCostParity,
} from './country/parity';
export { useRecipeCostCountry } from './country/useRecipeCostCountry';
// The way to a cheaper version
export { RecipeCostFlowProvider, useRecipeCostFlow } from './flow/RecipeCostFlowProvider';
export { computePreviewReducedCostLocal, hasNothingToSave } from './rules/completion';
// What was saved so far
export { resolveRecipeCostSavingsCardPresentation, SavingsCard } from './total/SavingsCard';
export { useRefreshMetricsOnFocus } from './total/useRefreshMetricsOnFocus';
