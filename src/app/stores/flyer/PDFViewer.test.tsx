import { fireEvent, screen } from '@testing-library/react-native';
import { AnalyticsService } from '~/app/core/analytics';
import { nativePdf } from '~/testing/nativeViews';
import { renderComponent } from '~/testing/renderComponent';
import { PDFViewer } from './PDFViewer';

const sendEvent = jest.spyOn(AnalyticsService.prototype, 'sendEvent').mockReturnValue();

const document = () => screen.getByTestId('pdf');
const press = (label: string) => fireEvent.press(screen.getByLabelText(label));
/** The view takes on each asked scale and reports it. */
async function zoom(label: string, times: number) {
  for (let count = 0; count < times; count += 1) {
    await press(label);
    await fireEvent(document(), 'scaleChanged', document().props.scale);
  }
}

it('turns pages from the first to the last', async () => {
  await renderComponent(<PDFViewer url="https://quor.example/folheto.pdf" />);
  expect(screen.getByLabelText('Próxima página')).toBeDisabled();
  await fireEvent(document(), 'loadComplete', 3);
  expect(screen.getByText('1 de 3')).toBeOnTheScreen();
  expect(screen.getByLabelText('Página anterior')).toBeDisabled();

  await press('Próxima página');
  expect(nativePdf.setPage).toHaveBeenCalledWith(2);
  expect(screen.getByText('1 de 3')).toBeOnTheScreen();
  await fireEvent(document(), 'pageChanged', 3);
  expect(screen.getByLabelText('Próxima página')).toBeDisabled();
  expect(sendEvent.mock.calls).toEqual([['encarte_proxima_pagina']]);
});

it('zooms in steps between one and three', async () => {
  await renderComponent(<PDFViewer url="https://quor.example/folheto.pdf" />);
  await zoom('Aumentar', 10);
  expect(document()).toHaveProp('scale', 3);
  expect(screen.getByLabelText('Aumentar')).toBeDisabled();
  await zoom('Diminuir', 10);
  expect(document()).toHaveProp('scale', 1);
  expect(screen.getByLabelText('Diminuir')).toBeDisabled();

  await fireEvent(document(), 'scaleChanged', 2.5);
  await press('Aumentar');
  expect(document()).toHaveProp('scale', 2.7);

  // Two fingers have taken that back, and the view only hears of a change.
  await fireEvent(document(), 'scaleChanged', 2.5);
  await press('Aumentar');
  expect(document().props.scale).toBeCloseTo(2.7);
  expect(document()).not.toHaveProp('scale', 2.7);
});

it('offers another try when the document cannot be opened', async () => {
  const onError = jest.fn();
  await renderComponent(<PDFViewer url="https://quor.example/folheto.pdf" onError={onError} />);
  await fireEvent(document(), 'error', new Error('404'));
  expect(onError).toHaveBeenCalled();
  await press('Tentar novamente');
  expect(document()).toBeOnTheScreen();
});
