import { fireEvent, screen } from '@testing-library/react-native';
import { press, start } from '../testing';

it('tells who has left the programme so on the page where that leads', async () => {
  const { open, container, sent } = start();
  const goToHome = jest.fn();
  container.single('HomeController', () => ({ goToHome }) as never);
  await open('adherence/optout');
  await press('descadastrar botão');
  await fireEvent.press(await screen.findByTestId('tbn_descadastra'));
  expect(sent).toContainEqual(['OptOutRepository.optOut', expect.objectContaining({ cpf: '52998224725' })]);
  expect(goToHome).toHaveBeenCalledWith('Você se descadastrou do + Sorvexa com sucesso.');
});
