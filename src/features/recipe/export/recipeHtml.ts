/*
 * Builds a complete HTML page from a recipe, with its styles and picture inside, so that it can be
 * printed without loading anything else. The picture is fetched first, then one template puts
 * together the header, the ingredients and the directions from small helpers. Ingredients and
 * servings follow the scale and system passed in. The helpers escape the values they are given, so
 * callers hand them raw text.
 */
import type { Recipe } from '#/core/recipes/records';
import { createLogger } from '#/platform/logger';
import { getMediaItemImageUrl, toPublicAddress } from '#/ui/media/mediaAddress';
import { colors } from '#/ui/theme';

import { convertImageUrlToBase64 } from './convertImageUrlToBase64';
import {
  directionParts,
  ingredientParts,
  type ShownAs,
  type Step,
  shownServings,
} from './recipeLines';
import { getMainNutrients } from './recipeText';

const logger = createLogger({ module: 'getRecipeExportHtml' });

/** The recipe as a page to print. What people wrote stays text there, whatever it holds. */
export async function getRecipeExportHtml(recipe: Recipe, shownAs: ShownAs): Promise<string> {
  // Escaped once here for the title, the alt text and the heading; a second pass would show the
  // entities themselves.
  const name = asText(recipe.name ?? '');
  const picture = await readPicture(recipe);
  const { prep_time, cook_time } = recipe.times ?? {};
  // A missing time and a time of 0 both become "-". The result is still raw, and info escapes it.
  const minutes = (time: number | undefined) => (time ? `${time} min` : '-');
  const nutrients = getMainNutrients(recipe).map(
    ({ name, amount }) =>
      `<strong>${name === 'Carbohydrates' ? 'Carbs' : name}:</strong> ${asText(amount)}`,
  );

  return `<!doctype html>
<html>
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${name || 'Recipe'}</title>
<style>${css}</style>
</head>
<body>
<div class="page-wrapper">
  <div class="header-container">
    ${picture && `<img class="recipe-image" src="${asText(picture)}" alt="${name || 'Recipe'}">`}
    <div class="recipe-title-container">
      <div class="recipe-title">${name}</div>
      ${recipe.description ? `<div class="recipe-description">${asText(recipe.description)}</div>` : ''}
      <div class="info-row">
        ${info('Serves:', String(shownServings(recipe, shownAs) ?? '-'))}
        ${info('Prep:', minutes(prep_time))}
        ${info('Cook:', minutes(cook_time))}
      </div>
      ${nutrients.length ? `<div class="nutrition-box">${nutrients.join('<br>')}</div>` : ''}
    </div>
  </div>
  <div class="content-container">
    <div class="ingredients-column">
      <div class="ingredients-header">Ingredients</div>
      ${ingredients(recipe, shownAs)}
    </div>
    <div class="directions-column">${directions(recipe)}</div>
  </div>
</div>
</body>
</html>`;
}

/**
 * Quotes are included because the name and the picture's address also stand inside attributes.
 */
const ENTITIES: Record<string, string> = {
  '&': '&amp;',
  '<': '&lt;',
  '>': '&gt;',
  '"': '&quot;',
  "'": '&#39;',
};
/**
 * One pass over the text, so the ampersand of a fresh entity isn't replaced again, as it could be
 * with one replace after another.
 */
const asText = (text: string) => text.replace(/[&<>"']/g, (sign) => ENTITIES[sign] ?? sign);

/**
 * Only the value is escaped; the label goes in as it is and has to be fixed text.
 */
const info = (label: string, value: string) =>
  `<span class="info-label">${label}</span><span class="info-value">${asText(value)}</span>`;

/**
 * An empty title comes back as it is, so lines without a section get no heading.
 */
const sectionTitle = (title: string) =>
  title && `<div class="section-title">${asText(title)}</div>`;

const items = (lines: string[]) =>
  `<ul class="ingredients-list">${lines.map((line) => `<li>${asText(line)}</li>`).join('')}</ul>`;

/**
 * With no parts the joined string is empty, and the list says so in a single item. Parts without
 * lines are already left out by ingredientParts.
 */
const ingredients = (recipe: Recipe, shownAs: ShownAs) =>
  ingredientParts(recipe, shownAs)
    .map(({ title, lines }) => sectionTitle(title) + items(lines))
    .join('') || items(['No ingredients listed']);

const directions = (recipe: Recipe) =>
  directionParts(recipe)
    .map(({ title, lines }) => sectionTitle(title) + lines.map(step).join(''))
    .join('') || '<div class="step-text">No directions listed</div>';

/**
 * The number needs no escaping, as directionParts counts it from the step's index.
 */
const step = ({ number, text }: Step) =>
  `<div class="direction-step"><div class="step-number">${number}</div><div class="step-text">${asText(text)}</div></div>`;

/** A page without its picture is better than none. */
async function readPicture(recipe: Recipe): Promise<string> {
  // Only the first media item is considered.
  const address = getMediaItemImageUrl(recipe.media?.[0]);
  if (!address) return '';
  try {
    // The await matters: without it a failed download would reject past this catch, and the whole
    // page would fail with it.
    return await convertImageUrlToBase64(toPublicAddress(address));
  } catch (error) {
    logger.warn('The recipe is printed without its picture', { error });
    return '';
  }
}

/**
 * Put together once when the module loads, with the theme's colours of that moment. The floated
 * columns take 38% + 4% + 58% = 100% of the width, so widening one without narrowing another drops
 * the directions below the ingredients. In print, a step is kept whole on one page where it fits,
 * and a section title stays with what follows.
 */
const css = `
@page { size: A4 portrait; margin: 20mm 18mm }
body { margin: 0; font-family: Inter, system-ui, -apple-system, 'Segoe UI', Roboto, sans-serif;
  line-height: 1.6; color: ${colors.shade_2}; background: ${colors.shade_1} }
.page-wrapper { padding: 28px 24px }
.header-container { display: flex; align-items: flex-start; gap: 28px; margin-bottom: 32px }
.recipe-image { width: 174px; height: 174px; box-sizing: border-box; flex-shrink: 0; object-fit: cover;
  border-radius: 10px; border: 2px solid ${colors.neutral_2} }
li, .step-text, .section-title, .recipe-title, .recipe-description {
  /* Arabic and Hebrew begin on the right, an amount in front included. */
  unicode-bidi: plaintext; text-align: left }
.recipe-title { font-size: 2rem; font-weight: 700; line-height: 1.2 }
.recipe-description { margin-top: 8px; font-size: 1.1rem; color: ${colors.neutral_8} }
.info-row { margin: 14px 0 18px; white-space: nowrap }
.info-label { margin-right: 4px; font-weight: 500; color: ${colors.neutral_7} }
.info-value { margin-right: 32px; font-weight: 700 }
.nutrition-box { display: inline-block; padding: 10px 16px; border-radius: 8px; font-size: 0.98rem;
  color: ${colors.neutral_8}; background: ${colors.neutral_1}; border: 1px solid ${colors.neutral_2} }
.content-container { overflow: hidden }
.ingredients-column { float: left; width: 38% }
.directions-column { float: left; width: 58%; margin-left: 4% }
.ingredients-header { font-size: 1.2rem; font-weight: 700 }
.section-title { margin-top: 12px; font-weight: 700; break-after: avoid }
.ingredients-list { margin: 8px 0; padding-left: 20px }
.direction-step { display: flex; margin-bottom: 14px }
.step-number { min-width: 24px; margin-right: 12px; text-align: right; font-size: 1.1rem; font-weight: 700 }
@media print {
  body { background: white }
  .content-container { overflow: visible }
  .direction-step, .nutrition-box { break-inside: avoid }
}`;
