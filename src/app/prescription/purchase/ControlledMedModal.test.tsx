import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { GlobalAddressProvider } from '~/app/core/address';
import { CartProvider } from '~/app/core/cart';
import { Container } from '~/app/core/container';
import { DeliveryType } from '~/app/core/enums';
import { PlaceProvider } from '~/app/core/region';
import { Localized } from '~/app/core/texts';
import { findWithoutPrescription, UploadPrescriptionProvider } from '~/app/prescription';
import { pickPhoto } from '~/platform/photoPicker';
import { readBase64, resizePicture } from '~/platform/pictureFiles';
import { backend, startApp } from '~/testing';
import { renderComponent } from '~/testing/renderComponent';
import { ControlledMedModal } from './ControlledMedModal';

jest.mock('~/platform/photoPicker');
jest.mock('~/platform/pictureFiles');

const customer = { username: 'marina@exemplo.com', password: 'marina123' };
const SKU = 112000;
const press = (name: string | RegExp) => fireEvent.press(screen.getByRole('button', { name }));
const fill = (fields: Record<string, string>) =>
  act(async () => {
    for (const [label, text] of Object.entries(fields))
      await fireEvent.changeText(screen.getByLabelText(label), text);
  });

async function open() {
  await startApp({ customer });
  const addItem = (sku: number) => Container.get(CartProvider).addItems([{ sku, qty: 1 }]);
  const calls = { addToCart: jest.fn(addItem), dismissModal: jest.fn() };
  await renderComponent(<ControlledMedModal isVisible sku={SKU} {...calls} />);
  return calls;
}

test('who goes to a store has the medicine in the cart at once', async () => {
  const { addToCart, dismissModal } = await open();
  const record = jest.spyOn(Container.get(CartProvider), 'setInitialDeliveryType');
  await press(/^Retirar na loja/);
  expect(addToCart).toHaveBeenCalledWith(SKU);
  expect(record).toHaveBeenCalledWith('compreretire_compreretire');
  expect(dismissModal).toHaveBeenCalledTimes(1);
});

test('who fetches a second medicine, though the first was to be delivered, is told that all waits in the store', async () => {
  await startApp({ customer });
  Container.get(CartProvider).setInitialDeliveryType(DeliveryType.receba_em_casa);
  const modal = (isVisible: boolean) => (
    <ControlledMedModal sku={SKU} addToCart={async () => {}} dismissModal={() => {}} {...{ isVisible }} />
  );
  const { rerender } = await renderComponent(modal(true));
  await press(/^Retirar na loja/);
  await rerender(modal(false));
  expect(await screen.findByText('Sua compra agora é para retirar na loja')).toBeOnTheScreen();
  await press('Continuar');
  expect(screen.queryByText('Sua compra agora é para retirar na loja')).toBeNull();
});

test.each([
  ['counts in the whole app once the window has closed, where no place was known', '', '80010-000'],
  ['moves nobody who is served elsewhere', '20040-002', '20040-002'],
])('the postal code that was typed for a medicine %s', async (_case, before, after) => {
  await startApp();
  if (before) await Container.get(GlobalAddressProvider).setZipCode(before);
  const modal = <ControlledMedModal isVisible sku={SKU} addToCart={async () => {}} dismissModal={() => {}} />;
  await renderComponent(modal);
  const place = () => Container.get(PlaceProvider).state.zipCode;
  await press(/^Receber em casa/);
  await fill({ CEP: '80010000' });
  await press('Próximo');
  await screen.findByText('Dados da receita');
  // For another place the page beneath would load anew, and could take the form away.
  expect(place()).toBe(before);
  await press('Fechar');
  expect(place()).toBe(after);
});

test('a delivery needs the postal code, the patient and the photo, which is made small first', async () => {
  const { addToCart } = await open();
  const lead = jest.spyOn(AccessibilityInfo, 'sendAccessibilityEvent').mockClear();
  const isRead = (children: string) =>
    waitFor(() => expect(lead.mock.lastCall?.[0]).toMatchObject({ props: { children } }), { timeout: 2000 });
  await press(/^Receber em casa/);
  await press('Voltar');
  await isRead('Como você quer comprar?');
  await press(/^Receber em casa/);
  backend.misbehave({ operation: 'ListShipping', kind: 'lost' });
  await press('Próximo');
  await screen.findByText(/^Não conseguimos consultar a entrega/);
  await press('Próximo');
  await isRead('Dados da receita');
  await press('Próximo');
  expect(screen.getByText('Insira a quantidade')).toBeOnTheScreen();
  await fill({ 'Nome do paciente': 'José Sá', 'Data da receita': '01/12/2026', Quantidade: '2' });
  await press('Próximo');
  await isRead('Sobre o paciente');
  await fill({ 'RG do paciente': '12345678', 'Data de nascimento': '01/02/2000' });
  await fireEvent(screen.getByLabelText('Com qual gênero se identifica?'), 'valueChange', 'M', 0);
  await press('Próximo');
  expect(screen.getByText('RG deve ter 9 dígitos')).toBeOnTheScreen();
  await fill({ 'RG do paciente': '12.345.678-x' });
  await press('Próximo');
  await isRead('Como você vai enviar a receita?');

  const picture = { uri: 'file:///receita.jpg', width: 1000, height: 800, fileName: 'receita.jpg' };
  const refusal = Localized.strings.components.imagePicker.actionResponse.error;
  jest.mocked(pickPhoto).mockRejectedValueOnce(new Error('The gallery is locked'));
  await press(/^Enviar por anexo/);
  expect(screen.getByText(refusal)).toBeVisible();
  jest.mocked(pickPhoto).mockResolvedValueOnce({ didCancel: true });
  await press(/^Enviar por anexo/);
  expect(screen.queryByText(refusal)).toBeNull();
  expect(screen.getByText('Como você vai enviar a receita?')).toBeOnTheScreen();

  let read = (_content: string) => {};
  jest.mocked(pickPhoto).mockResolvedValueOnce({ ...picture, fileSize: 838_861 });
  jest.mocked(resizePicture).mockResolvedValueOnce('file:///small.jpg');
  jest.mocked(readBase64).mockReturnValueOnce(
    new Promise(resolve => {
      read = resolve;
    }),
  );
  await press(/^Enviar por anexo/);
  expect(screen.getByRole('button', { name: 'Enviar' })).toBeDisabled();
  expect(resizePicture).toHaveBeenCalledWith(picture.uri, 500, 400);
  await act(async () => read('AAAA'));
  backend.misbehave({ operation: 'SendPrescription', kind: 'cut' });
  backend.misbehave({ operation: 'AddCartProducts', kind: 'error' });
  await press('Enviar');
  expect(await screen.findByText(/^Recebemos seus dados, mas o medicamento não entrou/)).toBeVisible();
  await waitFor(() => expect(screen.getByRole('button', { name: 'Enviar' })).toBeEnabled());
  expect(addToCart).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('Receita enviada!')).toBeNull();
  const sent = () => backend.operations.filter(({ name }) => name === 'SendPrescription');
  const { length } = sent();
  await press('Enviar');
  expect(await screen.findByText('Receita enviada!')).toBeOnTheScreen();
  await isRead('Receita enviada!');
  // The pharmacy had the prescription; only the medicine was missing.
  expect(sent()).toHaveLength(length);
  expect(sent().at(-1)?.variables.prescription).toEqual({
    sku: SKU,
    patientName: 'José Sá',
    patientRg: '12345678X',
    patientBirth: '01/02/2000',
    patientGender: 'M',
    recipeDate: '01/12/2026',
    recipeQty: 2,
    recipeBase64Attach: 'data:image/jpeg;base64,AAAA',
  });

  // The cart and the checkout know of it, also after a restart.
  const medicine = { sku: SKU, codTarja: 3 };
  expect(findWithoutPrescription([medicine, { sku: 7, codTarja: 4 }])).toEqual([{ sku: 7, codTarja: 4 }]);
  await startApp({ keepStorage: true });
  await Container.get(UploadPrescriptionProvider).restored;
  expect(findWithoutPrescription([medicine])).toEqual([]);
});
