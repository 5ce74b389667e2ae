import { act, fireEvent, screen } from '@testing-library/react-native';
import { VideoView } from '~/platform/video';
import { renderComponent } from '~/testing/renderComponent';
import { StoryCarouselItem } from './StoryCarouselItem';

jest.mock('~/platform/video', () => ({ VideoView: jest.fn(() => null) }));
jest.mock('~/app/components/native-ad', () => ({
  NativeAd: ({ children }: { children: (ad: object) => unknown }) =>
    children({ typeStory: 'video', animationVideo: { uri: 'https://films.test/1' }, buttonText: '' }),
}));
const film = jest.mocked(VideoView);

const story = { brandLogo: '', brandName: 'Marca', slot: '/story', pages: [], viewed: false };

test('a film that fails can be tried again, and its player goes with its turn', async () => {
  const item = (isPlaying: boolean) => (
    <StoryCarouselItem
      story={story as never}
      position={0}
      active={isPlaying}
      isCurrentFocus={isPlaying}
      onNextStory={jest.fn()}
      onRequestChangeStory={jest.fn()}
      onRequestClose={jest.fn()}
    />
  );
  const { rerender } = await renderComponent(item(true));
  await act(async () => film.mock.lastCall?.[0].onFail());
  film.mockClear();
  await fireEvent.press(screen.getByRole('button', { name: 'Tentar novamente' }));
  expect(film).toHaveBeenCalled();
  await act(async () => film.mock.lastCall?.[0].onLoad(20));
  expect(screen.queryByLabelText('Carregando')).toBeNull();

  film.mockClear();
  await rerender(item(false));
  expect(film).not.toHaveBeenCalled();
  expect(screen.getByLabelText(/^Carregando/, { includeHiddenElements: true })).toBeTruthy();
  expect(screen.queryByRole('button', { name: 'Fechar' })).toBeNull();
});
