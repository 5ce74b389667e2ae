/*
 * Lists the sample notifications, one row each, with the date as subtitle. A press hands the whole
 * notification to NotificationDetails in the route's params, so that screen shows what it is given
 * and looks nothing up by id.
 */
import { navigate } from '../../core/navigation';
import { ListWithIcon } from '../../kit/ListWithIcon';
import { ValuePx } from '../../kit/theme';
import { Page } from '../../routes/Page';
import { notifications } from './sampleNotifications';

export const Notifications = () => (
  <Page title="Notificações">
    {notifications.map(notification => (
      <ListWithIcon
        key={notification.id}
        title={notification.title}
        subtitle={notification.date}
        label={notification.label}
        labelStyle={{ maxWidth: ValuePx(304), marginTop: ValuePx(4) }}
        numberOfLines={1}
        withSeparator
        isIconRight
        iconSourceRight={{ icon: 'chevron-right', size: 20 }}
        onPress={() => navigate('NotificationDetails', { notification })}
      />
    ))}
  </Page>
);
