/*
 * Shows the title and text of the one notification handed over in the route's params.
 */
import { View } from 'react-native';
import { Text } from '../../kit/Text';
import { ValuePx } from '../../kit/theme';
import type { ScreenProps } from '../../routes/family';
import { Page } from '../../routes/Page';
import type { Notification } from './sampleNotifications';

export function NotificationDetails({ route }: ScreenProps<{ notification?: Notification } | undefined>) {
  // The defaults cover a visit without params or without a notification: the title then says it
  // wasn't found, and the text stays empty.
  const { title = 'Notificação não encontrada', text } = route.params?.notification ?? {};
  return (
    <Page title="Notificações" closes>
      <View style={{ gap: ValuePx(16), padding: ValuePx(16) }}>
        <Text type="h4">{title}</Text>
        <Text type="body2" colorName="grey5">
          {text}
        </Text>
      </View>
    </Page>
  );
}
