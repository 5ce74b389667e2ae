import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Body } from '~/app/components/typography';
import { styled } from '~/app/core/theme';

/** A notice on a light ground. */
export const BuyAndPickUpWarning = ({ children }: { children: ReactNode }) => (
  <BoxInfo>
    <Body>{children}</Body>
  </BoxInfo>
);

const BoxInfo = styled(View)(({ border, color, spacing }) => ({
  marginVertical: spacing.medium,
  padding: spacing.large,
  borderRadius: border.radiusSmall,
  backgroundColor: color.buyAndPickUp.bgLightest,
}));
