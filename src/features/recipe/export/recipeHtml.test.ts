/*
 * Puts markup into several fields of a recipe and checks that the page shows it escaped.
 */
import { getRecipeExportHtml } from './recipeHtml';

test('what people wrote stays text on the page', async () => {
  // The recipe has no media, so an img tag on the page could only come from its text.
  const html = await getRecipeExportHtml(
    {
      uid: 'x',
      name: `<script>alert('1')</script>`,
      // Whoever owns a recipe can store anything in any of its fields.
      servings: '<script>' as never,
      times: { prep_time: '<script>' as never },
      ingredients: [{ sentence: 'salt & "pepper"' }],
      directions: [{ text: '<img src=x onerror=alert(1)>', section: '<img>' }],
    },
    { scale: 1, system: 'Original' },
  );
  expect(html).toContain('<li>salt &amp; &quot;pepper&quot;</li>');
  expect(html).not.toMatch(/<script|<img/);
});
