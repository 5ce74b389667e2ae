import { View, type ViewProps } from 'react-native';
import { Text } from './Text';
import { useThemeContext, ValuePx } from './theme';

export interface TagProps extends ViewProps {
  text?: string;
  /** The stamp of a sale; else the tag names a seller. */
  promotional?: boolean;
  small?: boolean;
}

export function Tag({ text, promotional = false, small = false, style, ...pill }: TagProps) {
  const { colorsZolt, typography } = useThemeContext().theme;
  const { size, lineHeight } = typography[promotional ? 'cap2' : small ? 'cap1' : 'body1'];
  const letters = { fontSize: size, lineHeight };
  const row = { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' } as const;

  if (promotional) {
    const look = {
      minWidth: 72,
      minHeight: 23,
      alignSelf: 'flex-start',
      paddingVertical: 4,
      paddingHorizontal: 8,
      borderTopRightRadius: ValuePx(8),
      borderBottomLeftRadius: ValuePx(8),
      backgroundColor: colorsZolt.status.success,
    } as const;
    return (
      <View {...pill} style={[row, look, style]}>
        <Text bold align="center" numberOfLines={1} style={letters}>
          {text}
        </Text>
      </View>
    );
  }
  const look = {
    width: '100%',
    minHeight: small ? 24 : 32,
    borderRadius: 35,
    backgroundColor: colorsZolt.greys.grey2,
  } as const;
  return (
    <View {...pill} style={[row, look, style]}>
      <Text style={letters}>por </Text>
      <Text bold align="center" numberOfLines={1} style={[letters, { maxWidth: small ? '75%' : '80%' }]}>
        {text}
      </Text>
    </View>
  );
}
