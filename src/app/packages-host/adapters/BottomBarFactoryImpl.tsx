import { ThemeProvider } from '@zq-bc/design-system';
import type { BottomBarFactory } from '@zq-bc/ports';
import { FakeBottomBar } from '~/app/navigation/FakeBottomBar';

export class BottomBarFactoryImpl implements BottomBarFactory {
  /** In the tokens of the real bar, which lies outside the package screens. */
  get() {
    return (
      <ThemeProvider theme="calmiquor">
        <FakeBottomBar />
      </ThemeProvider>
    );
  }
}
