// What a country pays for a recipe
export {
  listRecipeCostParityCountries,
  type RecipeCostParity,
  resolveRecipeCostParity,
} from './country/parity';
export { useRecipeCostCountry } from './country/useRecipeCostCountry';
