import { getTheme, ThemeProvider } from '@zq-bc/design-system';
import type { ReactElement } from 'react';
import { useTheme } from '~/app/core/theme';

/** The brand's colours for the design system's components. */
export function BrandTheme({ children }: { children: ReactElement }) {
  const { theme } = useTheme();
  return <ThemeProvider theme={getTheme(theme)}>{children}</ThemeProvider>;
}
