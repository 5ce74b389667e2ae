import { View } from 'react-native';
import { knowsRoute, navigate } from '../core/navigation';
import { KitIcon } from '../kit/KitIcon';
import { Text } from '../kit/Text';
import { Touchable } from '../kit/Touchable';
import { useThemeContext, ValuePx } from '../kit/theme';
import { usePinContext } from './PinProvider';

/** Invites a member without a PIN to choose one, where the app has screens for that. */
export function PINBanner() {
  const { hasPin, hasPinStatus } = usePinContext();
  const { grey2, grey5 } = useThemeContext().theme.colorsZolt.greys;
  if (hasPinStatus !== 'success' || hasPin || !knowsRoute('PIN')) return null;
  return (
    <Touchable
      onPress={() => navigate('PIN', { screen: 'PINOnboarding' })}
      style={{
        flexDirection: 'row',
        alignItems: 'center',
        justifyContent: 'space-evenly',
        paddingVertical: ValuePx(16),
        backgroundColor: grey2,
      }}
    >
      <KitIcon source="user-friends" size={ValuePx(24)} color={grey5} />
      <View style={{ width: ValuePx(250) }}>
        <Text type="body2">
          Identificamos que você ainda não cadastrou uma senha Zolt para suas transações no PagZolt.
        </Text>
        <Text type="body2" bold style={{ textDecorationLine: 'underline' }}>
          Que tal fazer agora?
        </Text>
      </View>
      <KitIcon source="chevron-right" size={ValuePx(20)} color={grey5} />
    </Touchable>
  );
}
