import { useAnnouncement } from '@zq-bc/design-system';
import { View } from 'react-native';
import { KitIcon } from './KitIcon';
import { Text } from './Text';
import { useThemeContext, ValuePx } from './theme';

/** What is wrong with a field, beneath it. */
export function FieldMessage({ id, message }: { id: string; message?: string }) {
  const { status } = useThemeContext().theme.colorsZolt;
  const announced = useAnnouncement(message);
  if (!message) return null;
  return (
    <View style={{ flexDirection: 'row', alignItems: 'center', gap: 4, marginTop: 5, marginLeft: 8 }}>
      <KitIcon source="times-circle" size={ValuePx(11)} color={status.errorDark} />
      <Text id={id} {...announced} type="cap2" bold colorName="errorDark" style={{ flexShrink: 1 }}>
        {message}
      </Text>
    </View>
  );
}
