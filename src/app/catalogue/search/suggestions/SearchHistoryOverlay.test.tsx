import { fireEvent, screen } from '@testing-library/react-native';
import { Localized } from '~/app/core/texts';
import { renderComponent } from '~/testing/renderComponent';
import { SearchHistoryOverlay } from './SearchHistoryOverlay';

jest.mock('~/platform/cameraAccess', () => ({ requestCameraAccess: () => new Promise(() => {}) }));

test('the scanner stays open when the search box loses the focus to it', async () => {
  const overlay = (visible: boolean) => (
    <SearchHistoryOverlay
      visible={visible}
      searchTerm=""
      screenName="/home"
      onTapTerm={() => {}}
      onClose={() => {}}
    />
  );
  const { rerender } = await renderComponent(overlay(true));
  await fireEvent.press(await screen.findByText(Localized.strings.searchResult.searchByBarCode));
  await rerender(overlay(false));
  expect(screen.getByLabelText('Leitor de código de barras')).toBeOnTheScreen();
});
