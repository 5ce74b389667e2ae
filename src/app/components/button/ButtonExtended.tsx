import { BRAND_TOKENS } from '@zq-bc/design-system';
import { memo } from 'react';
import { Text, View, type ViewProps } from 'react-native';
import { styled } from '~/app/core/theme';
import { AssetImage } from '../asset-image';
import { Touchable } from '../touchable';
import { styledText } from '../typography';

interface ButtonExtendedProps extends ViewProps {
  image: string;
  text: string;
  onTap?: () => void;
  description?: string;
  /** A larger picture, and the description under the text instead of at the row's end. */
  large?: boolean;
}

type Size = Pick<ButtonExtendedProps, 'large'>;

const Card = styled(Touchable)(({ border, buttonHeight, spacing, cssShadow }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
  alignSelf: 'stretch',
  minHeight: buttonHeight.default,
  paddingVertical: spacing.small,
  paddingHorizontal: spacing.large,
  borderRadius: border.radiusLarge,
  backgroundColor: BRAND_TOKENS.colorBackgroundWhite,
  boxShadow: cssShadow.default.both.boxShadow,
}));

const Group = styled(View)({ flexDirection: 'row', alignItems: 'center', flexShrink: 1 });

const Icon = styled(AssetImage)<Size>(({ iconSize, spacing }, { large }) => ({
  width: large ? 67 : iconSize.xxMedium,
  height: large ? 62 : iconSize.xxMedium,
  marginRight: spacing.small,
}));

const Label = styledText('medium', 'medium');

const Description = styled(Text)<Size>(({ color, fontFamily, fontSize, spacing }, { large }) => ({
  marginTop: large ? spacing.xSmall : 0,
  textAlign: large ? 'left' : 'center',
  color: color.grayXDark,
  fontFamily: fontFamily.primary.regular,
  fontSize: large ? fontSize.small : fontSize.medium,
}));

/** A wide card with an icon, a text and a chevron. */
export const ButtonExtended = memo(function ButtonExtended(props: ButtonExtendedProps) {
  const { image, text, accessibilityLabel, onTap, description = '', large = false, ...outer } = props;
  const note = description !== '' && <Description large={large}>{description}</Description>;
  return (
    <View {...outer}>
      <Card accessibilityLabel={accessibilityLabel} onPress={onTap}>
        <Group>
          <Icon value={image} large={large} />
          <View style={{ flexShrink: 1 }}>
            <Label>{text}</Label>
            {large && note}
          </View>
        </Group>
        <Group>
          {!large && note}
          <AssetImage value="icon.atomic.chevronRight" size="small" />
        </Group>
      </Card>
    </View>
  );
});
