import { act, fireEvent, screen } from '@testing-library/react-native';
import { Container } from '~/app/core/container';
import { renderComponent } from '~/testing/renderComponent';
import { StoryCarousel } from './StoryCarousel';
import { StoryProvider, type StoryRecord } from './StoryProvider';

jest.mock('~/app/core/page', () => ({ useVisitEffect: jest.fn() }));
jest.mock('~/app/components/native-ad', () => ({ NativeAd: () => null }));

const story = (brandName: string): StoryRecord => ({
  brandName,
  brandLogo: '',
  label: brandName,
  term: brandName,
  slot: brandName,
  pages: [],
  viewed: false,
});

test('the story that a screen reader scrolls to can be reached, though nothing was dragged', async () => {
  jest.useFakeTimers();
  const stories = [story('Solvanda'), story('Nenelim')];
  Container.get(StoryProvider).setState({
    stories,
    slotSelected: 'Solvanda',
    storyCarouselModalVisible: true,
  });
  await renderComponent(<StoryCarousel />);
  expect(screen.getAllByRole('link')).toHaveLength(1);
  const list = screen.container.queryAll(({ type }) => type === 'RCTScrollView')[0];
  if (!list) throw new Error('There is no list');
  await fireEvent.scroll(list, { nativeEvent: { contentOffset: { x: 750, y: 0 } } });
  await act(async () => jest.advanceTimersByTime(1000));
  expect(screen.getAllByRole('link')).toEqual([screen.getByRole('link', { name: 'Nenelim' })]);
});
