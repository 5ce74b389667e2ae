import { screen } from '@testing-library/react-native';
import { NoConnectionError, NotFoundError } from '@zq-bc/ports';
import { press, start } from '../testing';

it('tells treatments that could not be loaded from none', async () => {
  const answers: Record<string, unknown> = {
    'TreatmentRepository.getTreatmentPaginated': new NoConnectionError(),
  };
  const { open } = start(answers);
  await open('adherence/treatment-list-adherence');
  expect(await screen.findByText('Não conseguimos carregar.')).toBeOnTheScreen();
  answers['TreatmentRepository.getTreatmentPaginated'] = new NotFoundError('Nada');
  await press('Tentar novamente');
  expect(await screen.findByText(/^Você ainda não tem medicamentos/)).toBeOnTheScreen();
});
