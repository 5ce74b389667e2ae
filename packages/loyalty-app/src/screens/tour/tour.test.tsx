import { fireEvent, screen } from '@testing-library/react-native';
import { storage } from '../../core/storage';
import { arriveAt, caetano, openOwnApp, openProgramme } from '../../testing/programme';

const press = async (name: string) => fireEvent.press(await screen.findByRole('button', { name }));
const notes = async () => [await storage('@TOUR').getItem(), await storage('@TOUR_EMBEDDED').getItem()];

describe.each([
  ["the programme's own app", () => openOwnApp('MeetZolt'), ['true', undefined]],
  ['the app inside a shop', () => openProgramme(caetano, 'MeetZolt'), [undefined, 'true']],
])('in %s', (_, open, seen) => {
  test('the tour explains four things, one after the other, and leads to how points are earned', async () => {
    await open();
    await press('Conhecer novidades');
    for (const legend of [/^Acesse todas/, /^Seu saldo é a soma/, /^Encontre uma/, /^Todas as trocas/]) {
      expect(await screen.findByText(legend)).toBeOnTheScreen();
      expect(screen.getAllByRole('button', { name: 'Próximo' })).toHaveLength(1);
      await press('Próximo');
    }
    expect(await notes()).toEqual([undefined, undefined]);
    await press('Como ganhar pontos');
    await arriveAt('JoinZolt');
    expect(await notes()).toEqual(seen);
  });

  test('who skips it is at home, and is not asked again', async () => {
    await open();
    await press('Pular');
    await arriveAt('Home');
    expect(await notes()).toEqual(seen);
    expect(screen.queryByText('Conheça as novidades do app Zolt')).toBeNull();
  });
});
