import type { ReactNode } from 'react';
import { BrandTheme } from '~/app/components/brand-theme';
import { SafeRoom } from '~/app/components/foot-room';
import { useStripColor } from '~/app/core/StatusStrip';
import { styled, useTheme } from '~/app/core/theme';

/** The white ground of the programme's pages. */
export function AdherencePage({ children }: { children: ReactNode }) {
  useStripColor(useTheme().color.white);
  return (
    <BrandTheme>
      <Ground>{children}</Ground>
    </BrandTheme>
  );
}

const Ground = styled(SafeRoom)(({ color }) => ({ flex: 1, backgroundColor: color.white }));
