import { BRAND_TOKENS } from '@zq-bc/design-system';
import { memo } from 'react';
import { View, type ViewProps } from 'react-native';
import { styled } from '~/app/core/theme';
import { AssetImage } from '../asset-image';
import { Touchable } from '../touchable';
import { styledText } from '../typography';

interface ButtonCenterIconProps extends ViewProps {
  /** Path of the picture over the card's upper edge. */
  image: string;
  text: string;
  onTap?: () => void;
  marginLeft?: boolean;
  marginRight?: boolean;
}

type Margins = Pick<ButtonCenterIconProps, 'marginLeft' | 'marginRight'>;

const Outer = styled(View)<Margins>(({ spacing }, { marginLeft, marginRight }) => ({
  flex: 1,
  alignItems: 'center',
  marginLeft: marginLeft ? spacing.xSmall : 0,
  marginRight: marginRight ? spacing.xSmall : 0,
}));

const Icon = styled(AssetImage)(({ iconSize, spacing }) => ({
  width: iconSize.xxMedium,
  height: iconSize.xxMedium,
  marginBottom: -spacing.xMedium,
  zIndex: 100,
}));

const Card = styled(Touchable)(({ border, buttonHeight, spacing, cssShadow }) => ({
  width: '100%',
  minWidth: 83,
  minHeight: buttonHeight.default,
  alignItems: 'center',
  justifyContent: 'center',
  paddingHorizontal: spacing.xSmall,
  paddingTop: spacing.medium,
  paddingBottom: spacing.xSmall,
  borderRadius: border.radiusLarge,
  backgroundColor: BRAND_TOKENS.colorBackgroundWhite,
  boxShadow: cssShadow.default.both.boxShadow,
}));

const Label = styledText('xSmall', 'medium', ({ color }) => ({ textAlign: 'center', color: color.black }));

/** A small card with its icon over the upper edge; several share a row's width. */
export const ButtonCenterIcon = memo(function ButtonCenterIcon({
  image,
  text,
  accessibilityLabel,
  onTap,
  ...outer
}: ButtonCenterIconProps) {
  return (
    <Outer {...outer}>
      <Icon value={image} />
      <Card accessibilityLabel={accessibilityLabel} onPress={onTap}>
        <Label>{text}</Label>
      </Card>
    </Outer>
  );
});
