import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { findPackageService } from '@zq-bc/ports';
import { CartProvider } from '~/app/core/cart';
import { Container } from '~/app/core/container';
import { dataOf, query } from '~/app/core/graphql';
import { Navigation } from '~/app/core/navigation';
import { ControlledProvider, UploadPrescriptionProvider } from '~/app/prescription';
import { getPhotoFile } from '~/platform/photoFiles';
import { backend, renderApp } from '~/testing';
import { chooseShipping } from '../delivery/deliveryChoice';
import { seeCart } from '../gate/checkSeenCart';
import { findObjection } from '../gate/orderGate';
import { createOrder } from '../order/createOrder';
import { finishOrder } from '../order/finishOrder';
import { CheckoutPageProvider } from '../page/CheckoutPageProvider';
import { readPackagePrescriptions } from './checkoutPrescriptions';

jest.mock('~/platform/photoFiles', () => ({
  ...jest.requireActual('~/platform/photoFiles'),
  askForPhotos: async () => true,
  mayUsePhotos: async () => true,
  getPhotoFile: jest.fn(),
}));
const MB = 1024 * 1024;
const photo = { base64: 'AAAA', fileName: 'receita.dra.png', type: 'image/png', size: MB };

const customer = { username: 'marina@exemplo.com', password: 'marina123' };
const CONTROLLED = 112000;
const form = { data: { payment: 'pix' }, other: {}, error: {} };

async function fillCart() {
  const cart = Container.get(CartProvider);
  await cart.addItems([
    { sku: CONTROLLED, skuString: String(CONTROLLED), qty: 2 },
    { sku: 106000, skuString: '106000', qty: 1 },
  ]);
  await cart.queryCart();
  const products = cart.state.simpleProductList;
  const quotes = dataOf(await query('list-shipping', { products, zipCode: '01310-100' }));
  const quote = quotes.listShipping[0];
  if (!quote) throw new Error('Nothing is delivered there');
  chooseShipping(quote);
}

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

test('a controlled medicine is delivered with its prescription only, which the next order does not get', async () => {
  await renderApp({ customer });
  await act(fillCart);
  expect(findObjection({ form, seen: seeCart() })).toMatchObject({
    message: 'Envie a receita do medicamento controlado para continuar.',
  });

  const productsInCart = Container.get(CartProvider).state.cart?.products ?? [];
  const callbackAction = jest.fn();
  await act(async () => Navigation.push('ControlledUploadPage', { callbackAction, productsInCart }));
  await fireEvent.press(await screen.findByRole('radio', { name: 'Feminino' }));
  for (const [size, told] of [
    [6 * MB, /^O arquivo é grande demais/],
    [MB, photo.fileName],
  ] as const) {
    jest.mocked(getPhotoFile).mockResolvedValueOnce({ ...photo, size });
    expect(screen.getByRole('button', { name: 'Enviar receita' })).toBeDisabled();
    await press('Escolher arquivo');
    await press('Selecionar uma foto');
    await screen.findByText(told);
  }
  await press('Enviar receita');
  expect(callbackAction).toHaveBeenCalledTimes(1);
  expect(findObjection({ form, seen: seeCart() })).toBeUndefined();

  const outcome = await act(() => createOrder({ form, seen: seeCart() }));
  if (!('order' in outcome)) throw new Error('There is no order');
  const sent = backend.operations.find(({ name }) => name === 'CreateOrder')?.variables;
  expect(sent?.controlledInfos).toMatchObject({
    customer: { document: '52998224725', userId: 1001 },
    patient: { name: 'Marina Teles', gender: 'F', dateOfBirthday: '05/03/1990' },
    files: [{ name: photo.fileName, data: 'data:@file/png;base64,AAAA' }],
    products: [{ code: CONTROLLED, purchaseQuantity: 2 }],
  });

  await act(async () => finishOrder(outcome.order));
  expect(await screen.findByText('Pedido realizado!')).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'Copiar código' })).toBeOnTheScreen();
  expect(screen.getByText(/Deixe a receita original pronta/)).toBeOnTheScreen();
  expect(Container.get(ControlledProvider).state.uploadedPrescriptions).toEqual([]);
  await press('Fechar');
  expect(screen.queryByText('Pedido realizado!')).toBeNull();
});

test('a prescription that the pharmacy has got before is not asked for again', async () => {
  await renderApp({ customer });
  await act(fillCart);
  await act(async () => Navigation.push('CheckoutPage'));
  await waitFor(() => expect(Container.get(CheckoutPageProvider).state.isOpening).toBe(false));
  await act(fillCart);
  expect(await screen.findByRole('button', { name: 'Adicionar receita' })).toBeOnTheScreen();
  await act(() => Container.get(UploadPrescriptionProvider).saveUploadedPrescriptionSku(CONTROLLED, 0));
  expect(screen.queryByRole('button', { name: 'Adicionar receita' })).toBeNull();
});

test('a prescription is asked for the medicines that have none yet', async () => {
  await renderApp({ customer });
  await act(() => Container.get(UploadPrescriptionProvider).saveUploadedPrescriptionSku(CONTROLLED, 0));
  const productsInCart = [
    { sku: CONTROLLED, name: 'Amoxirelva', codTarja: 3 },
    { sku: 112100, name: 'Azitrovan', codTarja: 3 },
  ];
  await act(async () => Navigation.push('ControlledUploadPage', { callbackAction() {}, productsInCart }));
  expect(await screen.findByText('Azitrovan')).toBeOnTheScreen();
});

test('prescriptions stay attached while the package cannot read its own', async () => {
  backend.setRemoteConfig({ controlled_allow_bc: true });
  await renderApp({ customer });
  const kept = await findPackageService('PrescriptionsRepository');
  if (!kept) throw new Error('There is no package');
  jest.spyOn(kept, 'getPrescriptionsByUser').mockRejectedValueOnce(new Error('The phone is locked'));
  const controlled = Container.get(ControlledProvider);
  const patient = { name: 'Marina', birthdate: '10/05/1980', gender: 'F' };
  const file = { fileName: photo.fileName, base64: photo.base64 };
  controlled.addNewPrescription({ id: 1, ...patient, ...file, products: [CONTROLLED] });
  await readPackagePrescriptions();
  expect(controlled.state.uploadedPrescriptions).toHaveLength(1);
  await readPackagePrescriptions();
  expect(controlled.state.uploadedPrescriptions).toEqual([]);
});
