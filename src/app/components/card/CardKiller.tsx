import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { AssetImage } from '../asset-image';
import { BadgeTextStyled } from '../badge';

/** Sets an offer apart from all others. */
export const CardKiller = ({ children }: { children?: ReactNode }) => (
  <Frame>
    <Title role="heading">
      <AssetImage value="icon.custom.superKillerLeft" size="xxsmall" />
      <SuperOffer>{Localized.strings.components.superOffer}</SuperOffer>
      <AssetImage value="icon.custom.superKillerRight" size="xxsmall" />
    </Title>
    {children}
  </Frame>
);

const Frame = styled(View)(({ border, color }) => ({
  overflow: 'hidden',
  borderWidth: 2,
  borderColor: color.primary,
  borderRadius: border.radiusLarge,
  backgroundColor: color.white,
}));

const Title = styled(View)(({ color, spacing }) => ({
  flexDirection: 'row',
  flexWrap: 'wrap',
  alignItems: 'center',
  justifyContent: 'center',
  gap: spacing.small,
  padding: spacing.xSmall,
  backgroundColor: color.primary,
}));

const SuperOffer = styled(BadgeTextStyled)(({ fontSize }) => ({ fontSize: fontSize.xSmall }));
