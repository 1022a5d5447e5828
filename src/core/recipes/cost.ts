/**
 * Fields that end in `_base_usd` hold US dollars at US prices, as the back end prices everything.
 * Those that end in `_local` hold the record's `currency`, for the country it is shown for.
 */
export type RecipeCostEstimate = {
  /** Only on the stored document. */
  uid?: string;
  /** "completed", or anything else while it isn't. */
  status?: string;
  /** Fingerprint of the recipe's content; a reduction with another one is out of date. */
  content_hash?: string;
  computed_by?: RecipeCostAuthor;
  /** Share of the ingredient lines that have a price. */
  parseable_ratio?: number;
  parseable_count?: number;
  total_count?: number;
  servings?: number;
  breakdown?: RecipeCostBreakdownLine[];
  total_amount_base_usd?: number;
  total_amount_local?: number;
  currency?: string;
  country_alpha2?: string;
  parity_multiplier?: number;
  cost_per_serving_local?: number;
};

export type RecipeCostAuthor = 'auto' | 'user' | 'admin';

export type RecipeCostBreakdownLine = {
  ingredient_key?: string;
  display_name?: string;
  /** "2 cups flour" or "flour — 2 cups". */
  quantity_label?: string;
  parseable?: boolean;
  /** "unpriced", "unknown" or "estimated"; any other price is exact. */
  price_status?: string;
  amount_base_usd?: number;
  amount_local?: number;
};

/** What the back end found to make a recipe cheaper. */
export type RecipeCostReduction = {
  uid?: string;
  /** "completed", "error", or anything else while it isn't finished. */
  status?: string;
  content_hash?: string;
  computed_by?: RecipeCostAuthor;
  session_id?: string;
  swaps?: RecipeCostSwap[];
  estimated_cost_base_usd?: number;
  reduced_cost_base_usd?: number;
  savings_delta_base_usd?: number;
  estimated_cost_local?: number;
  reduced_cost_local?: number;
  savings_delta_local?: number;
  currency?: string;
  country_alpha2?: string;
  parity_multiplier?: number;
};

export type RecipeCostSwap = {
  original_ingredient?: string;
  has_swap?: boolean;
  swap_suggestion?: string;
  /** "omit" leaves the ingredient out. */
  swap_type?: string;
  estimated_savings_usd?: number;
  estimated_savings_local?: number;
  savings_source?: string;
  swap_rationale?: string;
};

export type BudgetRecipeSaveResult = {
  recipeId: string;
  overwroteExisting: boolean;
  previousBudgetRecipeId?: string;
};

/** One of a person's savings; a recipe may have several. */
export type RecipeCostSavingsRecord = {
  uid: string;
  recipe_id?: string;
  /** The cheaper version that saves it; older records don't say. */
  budget_recipe_id?: string;
  savings_delta?: number;
  currency?: string;
};

/** What a person has saved with one cheaper version. */
export type SavingsBreakdownItem = {
  recipe_id: string;
  budget_recipe_id: string;
  recipe_name: string;
  recipe_image_url: string | null;
  savings_delta_local: number;
  currency: string;
};
