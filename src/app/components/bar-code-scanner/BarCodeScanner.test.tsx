import { fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { FlashMessageService } from '~/app/core/messages';
import { requestCameraAccess } from '~/platform/cameraAccess';
import { renderComponent } from '~/testing/renderComponent';
import { BarCodeScanner } from '.';
import { readEan } from './readEan';

jest.mock('expo-camera', () => ({ CameraView: 'CameraView' }));
jest.mock('~/platform/cameraAccess');
const access = jest.mocked(requestCameraAccess);

async function open() {
  const events = { onClose: jest.fn(), onScan: jest.fn() };
  const view = await renderComponent(<BarCodeScanner isVisible {...events} />);
  const torch = await screen.findByLabelText('Lanterna');
  return { ...events, ...view, torch };
}
const camera = () => {
  const found = screen.container.queryAll(({ type }) => type === 'CameraView')[0];
  if (!found) throw new Error('The camera is off');
  return found;
};

test.each([
  ['0000123456789', 123456789],
  ['7891234567895', 7891234567895],
  ['0000000000000', undefined],
  ['', undefined],
  ['abc', undefined],
])('the code "%s"', (data, ean) => {
  expect(readEan(data)).toBe(ean);
});

test('one code is read and closes the scanner, however long the camera goes on reading', async () => {
  access.mockResolvedValue(true);
  const { onClose, onScan } = await open();
  await waitFor(camera);
  for (const data of ['0000000000000', '7891234567895', '7891234567895']) {
    await fireEvent(camera(), 'barcodeScanned', { data });
  }
  expect(onClose).toHaveBeenCalledTimes(1);
  expect(onScan.mock.calls).toEqual([[7891234567895]]);
});

test('the torch stays as it was left', async () => {
  access.mockResolvedValue(true);
  const { rerender, torch } = await open();
  await userEvent.press(torch);
  const nothing = () => undefined;
  await rerender(<BarCodeScanner isVisible={false} onClose={nothing} onScan={nothing} />);
  await rerender(<BarCodeScanner isVisible onClose={nothing} onScan={nothing} />);
  await waitFor(() => expect(camera()).toHaveProp('enableTorch', true));
});

test('a refused camera closes the scanner and offers the settings', async () => {
  access.mockResolvedValue(false);
  const show = jest.spyOn(FlashMessageService, 'show').mockReturnValue(undefined);
  const { onClose } = await open();
  expect(onClose).toHaveBeenCalledTimes(1);
  expect(show).toHaveBeenCalledWith(
    expect.objectContaining({
      message: 'Você ainda não deu permissão para acessar a câmera',
      link: 'Configurações',
    }),
  );
});
