import { Animate, InFrontContext } from '@zq-bc/design-system';
import { Text } from 'react-native';
import { renderComponent } from '~/testing/renderComponent';
import { ModalComponent } from '.';

test('a card that a link’s page may have covered halfway comes in anew', async () => {
  // Phones leave a motion where it was when its view went.
  const comeIn = jest.spyOn(Animate, 'timing');
  const card = (isInFront: boolean) => (
    <InFrontContext value={isInFront}>
      <ModalComponent isVisible>
        <Text>Seus dados, suas escolhas</Text>
      </ModalComponent>
    </InFrontContext>
  );
  const { rerender } = await renderComponent(card(true));
  await rerender(card(false));
  comeIn.mockClear();
  await rerender(card(true));
  expect(comeIn).toHaveBeenCalledWith(expect.anything(), expect.objectContaining({ toValue: 1 }));
});
