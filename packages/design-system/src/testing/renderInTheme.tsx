import { render } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import type { ThemeName } from '../theme/getTheme';
import { ThemeProvider } from '../theme/ThemeProvider';

/** Draws an element among the tokens of a theme. `rerender` takes the element alone too. */
export async function renderInTheme(element: ReactElement, theme: ThemeName = 'calmiquor') {
  const inTheme = (child: ReactElement) => <ThemeProvider theme={theme}>{child}</ThemeProvider>;
  const { rerender, ...view } = await render(inTheme(element));
  return { ...view, rerender: (next: ReactElement) => rerender(inTheme(next)) };
}
