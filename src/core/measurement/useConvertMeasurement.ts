import { convertIngredient } from './convertIngredient';
import { getDisplayName } from './getDisplayName';

const operations = { convertIngredient, getDisplayName };

/** Amount and name of an ingredient, as every list of ingredients shows them. */
export const useConvertMeasurement = () => operations;
