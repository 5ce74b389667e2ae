import { screen, userEvent } from '@testing-library/react-native';
import { FlashMessageService } from '~/app/core/messages';
import { pickPhoto } from '~/platform/photoPicker';
import { renderComponent } from '~/testing/renderComponent';
import { ImagePicker } from '.';

jest.mock('~/platform/photoPicker');
const pick = jest.mocked(pickPhoto);
const photo = { uri: 'file:///receita.jpg', width: 10, height: 10 };

test('a photo is told, opens large and can be removed', async () => {
  pick.mockResolvedValue(photo);
  const onValueChange = jest.fn();
  await renderComponent(<ImagePicker caption="Foto da receita" onValueChange={onValueChange} />);
  const [box, link] = screen.getAllByRole('button', { name: 'Foto da receita' });
  if (!box || !link) throw new Error('The field is incomplete');
  await userEvent.press(link);
  expect(onValueChange).toHaveBeenLastCalledWith(photo);

  await userEvent.press(box);
  await userEvent.press(screen.getByRole('button', { name: 'Fechar' }));
  await userEvent.press(link);
  expect(onValueChange).toHaveBeenLastCalledWith(null);
});

test.each([
  ['given up', { didCancel: true }, 0],
  ['failed', { error: 'no memory' }, 1],
])('a choice that was %s leaves the field empty', async (_, answer, messages) => {
  pick.mockResolvedValue(answer);
  const show = jest.spyOn(FlashMessageService, 'show').mockReset().mockReturnValue(undefined);
  const onValueChange = jest.fn();
  await renderComponent(<ImagePicker caption="Foto da receita" onValueChange={onValueChange} />);
  const [box] = screen.getAllByRole('button', { name: 'Foto da receita' });
  if (!box) throw new Error('The field is missing');
  await userEvent.press(box);
  expect(onValueChange).not.toHaveBeenCalled();
  expect(show).toHaveBeenCalledTimes(messages);
  expect(box).toBeEnabled();
});
