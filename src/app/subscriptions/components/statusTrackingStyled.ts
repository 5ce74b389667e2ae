import { BRAND_TOKENS as tokens } from '@zq-bc/design-system';
import { Text, View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { Touchable } from '~/app/components/touchable';
import { styled } from '~/app/core/theme';

/** The frame of the card that tells how an order stands. */
export const ContainerWrapper = styled(View)<{ enableBorder?: boolean }>((_, { enableBorder }) => ({
  marginHorizontal: 16,
  marginBottom: 24,
  borderRadius: tokens.borderRadiusRounded,
  borderWidth: enableBorder ? 1 : 0,
  borderColor: tokens.colorContent300,
  overflow: 'hidden',
}));

export const StatusHeader = styled(View)<{ bgcolor?: string }>((_, { bgcolor }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
  width: '100%',
  minHeight: 92,
  paddingLeft: tokens.spacingInlineSmall,
  paddingRight: 10,
  backgroundColor: bgcolor ?? tokens.colorNeutralWhite,
}));

export const LabelContainer = styled(View)({ maxWidth: 160, paddingVertical: 8 });

export const Label = styled(Text)<{ regularWeight?: boolean; fontSmall?: boolean }>(
  (_, { regularWeight, fontSmall }) => ({
    flexShrink: 1,
    fontFamily: tokens.fontFamilyGlobal,
    fontWeight: regularWeight ? tokens.fontWeightRegular : tokens.fontWeightBold,
    fontSize: fontSmall ? tokens.fontSizeMicro : tokens.fontSizeTiny,
    lineHeight: 22,
    color: tokens.colorContent900,
  }),
);

export const IconContainer = styled(View)({ alignSelf: 'flex-end' });

export const TrackingBarContainer = styled(View)({ padding: 16 });

/** A pill that leads on from the card. */
export const ButtonTracking = styled(Touchable)({
  minHeight: 44,
  alignItems: 'center',
  justifyContent: 'center',
  paddingHorizontal: 16,
  borderRadius: 22,
  backgroundColor: tokens.colorSubscription500,
});
export const Description = styled(Label)({ color: tokens.colorNeutralWhite });
export const StatusIcon = styled(AssetImage)({ height: 24 });
