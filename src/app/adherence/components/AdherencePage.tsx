import type { ReactNode } from 'react';
import { BrandTheme } from '~/app/components/brand-theme';
import { SafeRoom } from '~/app/components/foot-room';
import { styled } from '~/app/core/theme';

/** The white ground of the programme's pages. */
export const AdherencePage = ({ children }: { children: ReactNode }) => (
  <BrandTheme>
    <Ground>{children}</Ground>
  </BrandTheme>
);

const Ground = styled(SafeRoom)(({ color }) => ({ flex: 1, backgroundColor: color.white }));
