import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Bubble } from './Bubble';
import { Button } from './Button';
import type { TooltipProps } from './Tooltip';
import { ValuePx } from './theme';

export interface CalloutProps extends TooltipProps {
  firstButtonText?: string;
  firstButtonOnPress?: () => void;
  firstButtonStyle?: StyleProp<ViewStyle>;
  secondButtonText?: string;
  secondButtonOnPress?: () => void;
  seconButtonStyle?: StyleProp<ViewStyle>;
}

/** A bubble with a text and up to two buttons. */
export function Callout({
  firstButtonText,
  firstButtonOnPress,
  firstButtonStyle,
  secondButtonText,
  secondButtonOnPress,
  seconButtonStyle,
  ...bubble
}: CalloutProps) {
  const buttons = [
    { text: firstButtonText, onPress: firstButtonOnPress, style: firstButtonStyle },
    { text: secondButtonText, onPress: secondButtonOnPress, style: seconButtonStyle },
  ].filter(({ text }) => text);
  return (
    <Bubble {...bubble}>
      {buttons.length > 0 && (
        <View style={{ flexDirection: 'row', gap: ValuePx(8), marginTop: ValuePx(12) }}>
          {buttons.map(({ text, onPress, style }) => (
            <View key={text} style={{ flex: 1 }}>
              <Button
                small
                text={text}
                buttonBackgroundColor={style ? undefined : 'primaryLight'}
                style={style}
                onPress={() => onPress?.()}
              />
            </View>
          ))}
        </View>
      )}
    </Bubble>
  );
}
