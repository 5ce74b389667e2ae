import { expect, test } from './journey';
import { beginLoggedIn, press, tapTwice } from './purchase';

test("the package's screens subscribe a product, and change and cancel a subscription", async ({
  page,
  backend,
}) => {
  await backend.setRemoteConfig({ enable_micro_subscription: true });
  await beginLoggedIn(page);
  await page.goto('/product?sku=109013');
  await press(page, 'Assinar e economizar');
  await press(page, 'Escolher entrega');
  await page.getByRole('radio', { name: '2ª semana, 8 a 14 do mês' }).tap();
  await page.getByRole('radio', { name: '60 dias' }).tap();
  await press(page, 'Confirmar assinatura');
  await expect(page.getByText('Produto adicionado à assinatura')).toBeVisible();
  await page.goto('/cart');
  await expect(page.getByText('2ª semana do mês')).toBeVisible();

  await page.goto('/');
  await page.getByRole('tab', { name: 'Mais' }).tap();
  await page.getByText('Minhas assinaturas').tap();
  const subscription = page.getByRole('button', { name: 'Ver a assinatura Remédios da mãe' });
  await subscription.tap();
  await press(page, 'Editar produtos');
  await page
    .getByRole('button', { name: /^Mais uma unidade/ })
    .first()
    .tap();
  // The next product's button then lies under the finger.
  await tapTwice(page.getByRole('button', { name: /^Remover Rosuvelle/ }));
  await press(page, 'Salvar alterações');
  await expect(page.getByText('Assinatura alterada com sucesso')).toBeVisible();
  await expect(page.getByText('Quantidade: 3')).toBeVisible();
  await expect(page.getByText(/^Omeprazol/).last()).toBeVisible();

  await press(page, 'Preciso de ajuda');
  await press(page, 'Cancelar sua assinatura');
  await page.getByRole('checkbox', { name: 'Boa' }).tap();
  await press(page, 'Cancelar assinatura');
  await expect(page.getByText('Sua assinatura foi cancelada com sucesso')).toBeVisible();
  await expect(subscription).toHaveCount(0);
});
