/*
 * Draws an icon over a text in a card that is one single press target. It keeps no state and
 * leaves the destination to onPress. The caller's style comes last in the style array, so it can
 * replace the card's own size, colour or margins.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { type IconSource, KitIcon } from './KitIcon';
import { PRESS_HINT } from './pressHint';
import { Text } from './Text';
import { Touchable } from './Touchable';
import { useThemeContext, ValuePx } from './theme';

export interface MoreProductsCardProps {
  icon: IconSource;
  textButton?: string;
  /**
   * Spoken but not shown. It follows the button's text and a full stop: "Ver mais" and "Página 3
   * de 3" are read as "Ver mais. Página 3 de 3".
   */
  accessibilityPagination?: string;
  style?: StyleProp<ViewStyle>;
  onPress?: () => void;
}

/** Ends a row of rewards and leads to more of them. */
export function MoreProductsCard({
  icon,
  textButton = '',
  accessibilityPagination = '',
  style,
  onPress,
}: MoreProductsCardProps) {
  const { brands, backgrounds } = useThemeContext().theme.colorsZolt;
  return (
    <Touchable
      accessibilityLabel={`${textButton}. ${accessibilityPagination}`}
      accessibilityHint={PRESS_HINT}
      onPress={() => onPress?.()}
      style={[
        {
          width: ValuePx(156),
          minHeight: ValuePx(248),
          alignItems: 'center',
          justifyContent: 'center',
          borderRadius: ValuePx(8),
          backgroundColor: backgrounds.lightDefault,
        },
        style,
      ]}
    >
      <KitIcon source={icon} size={56} color={brands.primary} />
      <Text type="body2" bold align="center" colorName="secondary" style={{ marginTop: ValuePx(6) }}>
        {textButton}
      </Text>
    </Touchable>
  );
}
