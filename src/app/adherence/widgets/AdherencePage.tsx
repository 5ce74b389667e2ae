import { getTheme, ThemeProvider } from '@zq-bc/design-system';
import type { ReactElement, ReactNode } from 'react';
import { SafeRoom } from '~/app/components/foot-room';
import { styled, useTheme } from '~/app/core/theme';

/** The brand's colours for the design system's components, on pages and in sheets. */
export function BrandTheme({ children }: { children: ReactElement }) {
  const { theme } = useTheme();
  return <ThemeProvider theme={getTheme(theme)}>{children}</ThemeProvider>;
}

/** The white ground of the programme's pages. */
export const AdherencePage = ({ children }: { children: ReactNode }) => (
  <BrandTheme>
    <Ground>{children}</Ground>
  </BrandTheme>
);

const Ground = styled(SafeRoom)(({ color }) => ({ flex: 1, backgroundColor: color.white }));
