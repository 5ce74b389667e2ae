import type { ReactNode } from 'react';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { Text } from './Text';
import { styled, useThemeContext, ValuePx } from './theme';

export interface BubbleProps {
  /** "up" or "down". */
  arrowPosition?: string;
  text?: string;
  bold?: boolean;
  textStyle?: StyleProp<TextStyle>;
  /** Of the bubble and its arrow. */
  color?: string;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A text that points at what is above or below it. */
export function Bubble({ arrowPosition = 'up', text, bold, textStyle, color, style, children }: BubbleProps) {
  const { brands } = useThemeContext().theme.colorsZolt;
  const fill = color ?? brands.purpleLight;
  return (
    <View style={style}>
      {arrowPosition === 'up' && <Arrow style={{ borderBottomWidth: ValuePx(8), borderBottomColor: fill }} />}
      <Box style={{ backgroundColor: fill }}>
        <Text type="body2" bold={bold} style={textStyle}>
          {text}
        </Text>
        {children}
      </Box>
      {arrowPosition === 'down' && <Arrow style={{ borderTopWidth: ValuePx(8), borderTopColor: fill }} />}
    </View>
  );
}

const Box = styled(View)({ padding: ValuePx(12), borderRadius: ValuePx(8) });
const Arrow = styled(View)({
  alignSelf: 'center',
  width: 0,
  height: 0,
  borderLeftWidth: ValuePx(8),
  borderRightWidth: ValuePx(8),
  borderLeftColor: 'transparent',
  borderRightColor: 'transparent',
});
