import { Container } from '~/app/core/container';
import { startApp } from '~/testing';
import { StoryProvider } from './StoryProvider';

const make = (position: number, brandLogo = `logo-${position}`) => ({
  brandLogo,
  brandName: `Marca ${position}`,
  label: '',
  term: '',
  slot: `/4000/app/story/${position}`,
  pages: [],
});
const order = () => Container.get(StoryProvider).state.stories.map(({ brandName }) => brandName);

test('stories seen on this phone come last, until their brand has a new one', async () => {
  await startApp();
  const first = Container.get(StoryProvider);
  await first.checkEnableStoryBrand();
  for (const position of [3, 1, 2, 1]) first.addStory(make(position));
  expect(order()).toEqual(['Marca 1', 'Marca 2', 'Marca 3']);
  first.setViewedStory(0);
  first.setViewedStory(1);
  expect(order()).toEqual(['Marca 1', 'Marca 2', 'Marca 3']);

  await startApp({ keepStorage: true });
  const next = Container.get(StoryProvider);
  await next.checkEnableStoryBrand();
  for (const story of [make(1), make(2, 'novo'), make(3)]) next.addStory(story);
  expect(order()).toEqual(['Marca 2', 'Marca 3', 'Marca 1']);
});
