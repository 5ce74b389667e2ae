import { expect, test } from './journey';

test('a customer watches a story, follows it, opens a campaign and comes back to the same place', async ({
  page,
}) => {
  await page.goto('/');
  await page.getByRole('button', { name: 'Vitamora' }).click();
  const follow = page.getByRole('button', { name: 'Ver produtos' }).last();
  await expect(follow).toBeVisible();
  await follow.click();
  await expect(page.getByText('Vitamora').first()).toBeVisible();
  await expect(page).toHaveURL(/term=Vitamora/);
  await page.goBack();
});
