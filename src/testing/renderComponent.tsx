import { render } from '@testing-library/react-native';
import { ThemeLayer, ThemeProvider } from '@zq-bc/design-system';
import type { ReactElement } from 'react';
import { Container } from '~/app/core/container';
import { APP_THEME, calmiquorTheme, calmitovTheme } from '~/app/core/theme';

const brands = { calmitov: calmitovTheme, calmiquor: calmiquorTheme };

/** Draws one component in a brand's theme. `rerender` takes the element alone too. */
export async function renderComponent(element: ReactElement, brand: keyof typeof brands = 'calmitov') {
  Container.set(APP_THEME, brands[brand]);
  const inTheme = (child: ReactElement) => (
    <ThemeProvider theme="calmiquor">
      <ThemeLayer theme={brands[brand]}>{child}</ThemeLayer>
    </ThemeProvider>
  );
  const { rerender, ...view } = await render(inTheme(element));
  return { ...view, rerender: (next: ReactElement) => rerender(inTheme(next)) };
}
