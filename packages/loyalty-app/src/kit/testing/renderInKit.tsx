import { render } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { ThemeProvider } from '../theme';

/** Draws an element in the programme's theme. `rerender` takes the element alone too. */
export async function renderInKit(element: ReactElement) {
  const inTheme = (child: ReactElement) => <ThemeProvider>{child}</ThemeProvider>;
  const { rerender, ...view } = await render(inTheme(element));
  return { ...view, rerender: (next: ReactElement) => rerender(inTheme(next)) };
}
