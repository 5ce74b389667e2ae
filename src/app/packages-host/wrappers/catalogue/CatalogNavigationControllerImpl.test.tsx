import { act, fireEvent, screen } from '@testing-library/react-native';
import { Navigation } from '~/app/core/navigation';
import { renderApp } from '~/testing';
import { CatalogNavigationControllerImpl } from './CatalogNavigationControllerImpl';

test("an offer's products stand under one title, from where the cart opens", async () => {
  await renderApp();
  const catalogue = new CatalogNavigationControllerImpl();
  await act(async () =>
    catalogue.navigateByOfferOnlyForLegacy('9001', '1', 'Super ofertas', 'Colinho', '20%'),
  );
  expect(await screen.findAllByText('Produtos da oferta')).toHaveLength(1);
  await fireEvent.press(screen.getByLabelText('Abrir cesta'));
  expect(Navigation.ref?.getCurrentRoute()?.name).toBe('CartPage');
});
