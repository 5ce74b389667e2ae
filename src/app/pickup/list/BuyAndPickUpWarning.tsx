import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Body } from '~/app/components/typography';
import { styled } from '~/app/core/theme';

interface GutterProps {
  noHorizontalGutter?: boolean;
  noVerticalGutter?: boolean;
}

/** A notice on a light ground. */
export const BuyAndPickUpWarning = ({ children, ...gutters }: GutterProps & { children: ReactNode }) => (
  <BoxInfo {...gutters}>
    <Body>{children}</Body>
  </BoxInfo>
);

export const BoxInfo = styled(View)<GutterProps & { bgColor?: string }>(
  ({ border, color, spacing }, { bgColor, noHorizontalGutter, noVerticalGutter }) => ({
    marginHorizontal: noHorizontalGutter ? 0 : spacing.large,
    marginVertical: noVerticalGutter ? 0 : spacing.large,
    padding: spacing.large,
    borderRadius: border.radiusSmall,
    backgroundColor: bgColor ?? color.buyAndPickUp.bgLightest,
  }),
);
