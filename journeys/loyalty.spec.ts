/*
 * Enrols a customer in the points programme and follows them to their balance, once for each value
 * of the package flag. Both roads share the same steps, so the texts expected here have to fit
 * either set of screens.
 */
import { expect, test } from './journey';
import { acceptInvitation, logIn } from './programme';
import { press } from './purchase';

for (const isPackageOn of [true, false]) {
  const road = isPackageOn ? "the feature package's screens" : "the shop's own pages";
  test(`a customer joins from the home page and sees their points, on ${road}`, async ({ page, backend }) => {
    await backend.setRemoteConfig({ enable_micro_4x_zolt: isPackageOn });
    await acceptInvitation(page);
    await logIn(page, 'lia@exemplo.com', 'lia12345');

    await page.getByRole('checkbox', { name: /^Li e aceito/ }).tap();
    await press(page, 'Concluir cadastro');
    await expect(page.getByText('Recebemos seus dados')).toBeVisible();
    await press(page, 'Entendi');

    // The programme takes a while.
    await press(page, 'Ver andamento');
    // Takes the bare number as well as "250 pontos Zolt", so that one check serves both roads.
    await expect(page.getByText(/^250( pontos Zolt)?$/)).toBeVisible();
    await press(page, 'Voltar');
    await expect(page.getByText('Seu saldo Zolt')).toBeVisible();
    await expect(page.getByText('250', { exact: true })).toBeVisible();
  });
}
