import type { ReactNode } from 'react';
import { type DimensionValue, View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { Image } from '~/app/components/image';
import { VSeparator } from '~/app/components/layout';
import { Shimmer } from '~/app/components/shimmer';
import { Touchable } from '~/app/components/touchable';
import { H4 } from '~/app/components/typography';
import { type AppTheme, styled } from '~/app/core/theme';
import type { PbmProgram } from '../PbmProvider';

interface TileLook {
  maxWidth?: number;
  marginVertical?: number;
  marginHorizontal?: number;
  /** The tile grows with its row. */
  flex?: number;
}

interface PbmItemProps extends TileLook {
  pbm: PbmProgram;
  onTap: (pbm: PbmProgram) => void;
}

const LOGO = { width: 70, height: 32 };

/** Other addresses than these lead to pictures that don't fit the tile. */
const hasLogo = (address?: string | null): address is string => Boolean(address?.includes('.png'));

/** A laboratory's programme. */
export const PbmItem = ({ pbm, onTap, marginHorizontal = 4, ...look }: PbmItemProps) => (
  <Tile {...look} marginHorizontal={marginHorizontal} accessibilityRole="button" onPress={() => onTap(pbm)}>
    <VSeparator small />
    <Logo>
      {hasLogo(pbm.logoUrl) ? (
        <Image source={pbm.logoUrl} style={LOGO} contentFit="contain" />
      ) : (
        <AssetImage value="image.pbm.pbmNoImg" height={LOGO.height} />
      )}
    </Logo>
    <H4 center numberOfLines={2}>
      {pbm.name}
    </H4>
    <VSeparator small />
  </Tile>
);

/** Stands in a programme's place while it loads. */
export const PbmItemShimmer = (): ReactNode => (
  <ShimmerTile marginHorizontal={4}>
    <VSeparator small />
    <Shimmer.Icon width={32} />
    <Shimmer.Separator />
    <Shimmer.Text maxWidth={80} />
    <VSeparator small />
  </ShimmerTile>
);

const frame = (theme: AppTheme, { flex, ...look }: TileLook) => ({
  width: 104 as DimensionValue,
  ...(flex ? { flex } : { minHeight: 108 }),
  maxHeight: 160,
  maxWidth: look.maxWidth,
  marginVertical: look.marginVertical ?? theme.spacing.xSmall,
  marginHorizontal: look.marginHorizontal,
  alignItems: 'center' as const,
  justifyContent: 'center' as const,
  paddingHorizontal: 8,
  borderRadius: theme.border.radius,
  backgroundColor: theme.color.white,
  boxShadow: theme.cssShadow.pbm.both.boxShadow,
});

const Tile = styled(Touchable)<TileLook>(frame);
const ShimmerTile = styled(View)<TileLook>(frame);
const Logo = styled(View)(({ spacing }) => ({ height: LOGO.height, marginBottom: spacing.small }));
