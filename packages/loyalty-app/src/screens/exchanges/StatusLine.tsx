import { View } from 'react-native';
import type { StatusLook } from '../../core/productStatus';
import { KitIcon } from '../../kit/KitIcon';
import { Text } from '../../kit/Text';

/** How far an exchange has come, in the programme's own words */
export const StatusLine = ({ look, text }: { look: StatusLook; text?: string | null }) => (
  <View style={{ flexDirection: 'row', alignItems: 'center', gap: 8 }}>
    <KitIcon source={look.icon} size={24} color={look.iconColor} />
    <Text type="body2" style={{ flexShrink: 1, color: look.textColor }}>
      {text}
    </Text>
  </View>
);
