import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { filledText, record } from '~/platform/readers';
import { backend } from '~/testing';
import { renderComponent } from '~/testing/renderComponent';
import { NativeAd, Triggerable } from '.';

const fields = record({ sku: filledText });

const ad = (term: string, callbacks = {}) => (
  <NativeAd
    fields={fields}
    slot="/4000/app/produto_patrocinado/1"
    templateId="12001"
    targeting={{ calmiquor_native: term }}
    {...callbacks}
  >
    {({ sku }) => (
      <>
        <Text>{`Produto ${sku}`}</Text>
        <Triggerable accessibilityLabel="Abrir" />
      </>
    )}
  </NativeAd>
);

test('an answer that comes after another term was asked for is dropped', async () => {
  backend.misbehave({ operation: '/ads', kind: 'late', delay: 60 });
  const onAdLoaded = jest.fn();
  const { rerender } = await renderComponent(ad('dipirona', { onAdLoaded }));
  await rerender(ad('shampoo', { onAdLoaded }));
  const shown = (await screen.findByText(/Produto/)).props.children;
  await new Promise(resolve => setTimeout(resolve, 100));
  expect(screen.getByText(/Produto/).props.children).toBe(shown);
  expect(onAdLoaded).toHaveBeenCalledTimes(1);
});

test('without an ad nothing is shown and the caller hears of it', async () => {
  const onAdFailedToLoad = jest.fn();
  await renderComponent(ad('xyzxyz', { onAdFailedToLoad }));
  await waitFor(() => expect(onAdFailedToLoad).toHaveBeenCalledTimes(1));
  expect(screen.toJSON()).toBeNull();
});

test('a press is told with the ad that was pressed', async () => {
  const onAdCustomClick = jest.fn();
  await renderComponent(ad('dipirona', { onAdCustomClick }));
  await fireEvent.press(await screen.findByLabelText('Abrir'));
  expect(onAdCustomClick).toHaveBeenCalledWith({ sku: expect.stringMatching(/^\d+$/) });
});
