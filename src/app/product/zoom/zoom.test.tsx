import { fireEvent, screen } from '@testing-library/react-native';
import { renderComponent } from '~/testing/renderComponent';
import { ProductImageZoomModal } from './ProductImageZoomModal';

const finger = { touchActive: true, currentTimeStamp: 1, currentPageX: 0, currentPageY: 0 };
const touch = (fingers: number) => ({
  nativeEvent: { touches: Array.from({ length: fingers }, (_, place) => ({ pageX: 90 * place, pageY: 0 })) },
  touchHistory: {
    numberActiveTouches: fingers,
    indexOfSingleActiveTouch: 0,
    mostRecentTimeStamp: 1,
    touchBank: [finger],
  },
});

const list = () =>
  screen.container.queryAll(({ type, props }) => type === 'RCTScrollView' && props.pagingEnabled)[0];
const pictures = () =>
  screen.container.queryAll(({ props }) => props.onResponderGrant && props.style?.[0]?.overflow === 'hidden');

test('pages turn again as soon as another picture is chosen than the enlarged one', async () => {
  await renderComponent(
    <ProductImageZoomModal
      images={['https://quor.example/1', 'https://quor.example/2']}
      initialIndex={0}
      initialPos={{ y: 0 }}
      onDismiss={() => {}}
    />,
  );
  const [first] = pictures();
  const send = (event: string, fingers = 1) => fireEvent(first as never, event, touch(fingers));
  for (let tap = 0; tap < 2; tap += 1) {
    await send('responderGrant');
    await send('responderRelease');
  }
  expect(list()).toHaveProp('scrollEnabled', false);
  await fireEvent.press(screen.getByRole('button', { name: 'Ver foto 2 de 2' }));
  expect(list()).toHaveProp('scrollEnabled', true);

  // Two fingers stop the list at once, which would else take them.
  await send('responderStart', 2);
  expect(list()).toHaveProp('scrollEnabled', false);
  await send('responderTerminate');
  expect(list()).toHaveProp('scrollEnabled', true);
});
