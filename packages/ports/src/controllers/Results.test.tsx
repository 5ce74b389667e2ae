import { Results } from './Results';

class Cards extends Results<string> {
  async remove(answer: Promise<string>) {
    const asker = this.ask();
    try {
      asker.onSuccess(await answer);
    } catch (error) {
      asker.onError((error as Error).message);
    }
  }
}

const screen = () => ({ onSuccess: jest.fn(), onError: jest.fn() });

it('tells an outcome to the screen that asked, and to no other', async () => {
  const cards = new Cards();
  const [first, second] = [screen(), screen()];
  const leave = cards.subscribe(first);
  const removal = cards.remove(Promise.resolve('removed'));
  leave();
  cards.subscribe(second);
  await removal;
  expect(second.onSuccess).not.toHaveBeenCalled();
  await cards.remove(Promise.resolve('removed'));
  expect(second.onSuccess).toHaveBeenCalledWith('removed');
  expect(first.onSuccess).not.toHaveBeenCalled();
});

it('tells a failure that came while another screen lay over the one that asked', async () => {
  const cards = new Cards();
  const [first, second] = [screen(), screen()];
  const cover = cards.subscribe(first);
  const removal = cards.remove(Promise.reject(new Error('refused')));
  cover();
  const close = cards.subscribe(second);
  await removal;
  close();
  cards.subscribe(first);
  expect(second.onError).not.toHaveBeenCalled();
  expect(first.onError.mock.calls).toEqual([['refused']]);
});
