import { getRecipeExportHtml } from './recipeHtml';

test('what people wrote stays text on the page', async () => {
  const html = await getRecipeExportHtml({
    uid: 'x',
    name: `<script>alert('1')</script>`,
    ingredients: [{ sentence: 'salt & "pepper"' }],
    directions: [{ text: '<img src=x onerror=alert(1)>' }],
  });
  expect(html).toContain('<li>salt &amp; &quot;pepper&quot;</li>');
  expect(html).not.toMatch(/<script|<img/);
});
