import { Text, type TextProps } from 'react-native';
import { textScaling } from '../../kit/Text';
import { ZoltThemeDefault } from '../../kit/ZoltThemeDefault';

const { fontsZolt } = ZoltThemeDefault;

interface CardTextProps extends TextProps {
  bold?: boolean;
  size?: number;
}

/** The card stands in other apps too, outside of the programme's theme. */
export const CardText = ({ bold = false, size = 12, style, ...text }: CardTextProps) => (
  <Text
    {...textScaling}
    {...text}
    style={[{ fontFamily: bold ? fontsZolt.bold : fontsZolt.regular, fontSize: size }, style]}
  />
);
