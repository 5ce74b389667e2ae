import { View } from 'react-native';
import { styled } from '~/app/core/theme';
import { AssetImage } from '../asset-image';
import { VSeparator } from '../layout';
import { DT, H4 } from '../typography';

interface TileProps {
  text: string;
  description: string;
}

/** A card with a picture, a heading and a description. */
export const Tile = ({ text, description }: TileProps) => (
  <TileStyled>
    <TileImageBackgroundStyled>
      <AssetImage value="icon.custom.logo" size="small" />
    </TileImageBackgroundStyled>
    <VSeparator />
    <H4>{text}</H4>
    <VSeparator />
    <DT>{description}</DT>
  </TileStyled>
);

export const TileStyled = styled(View)(({ border, color, cssShadow, spacing }) => ({
  padding: spacing.gutter,
  borderRadius: border.radiusMedium,
  backgroundColor: color.white,
  ...cssShadow.default.both,
}));

export const TileImageBackgroundStyled = styled(View)(({ border, color }) => ({
  height: 120,
  alignItems: 'center',
  justifyContent: 'center',
  borderRadius: border.radiusSmall,
  backgroundColor: color.grayXLight,
}));
