import { ListItem } from '@zq-bc/design-system';
import { BrandText, Frame, openAddress, Rows, useLoaded, useRefInject } from '@zq-bc/ports';
import type { ContactItem } from '@zq-bc-help/business-impl/contracts';
import { StyleSheet } from 'react-native';

const icons: Record<ContactItem['icon'], string> = { PhoneIcon: 'zqicon-call', MailIcon: 'zqicon-mail' };

const START_CHAT = 'Iniciar conversa';

/** How to reach customer service, and when. */
export function ContactScreen() {
  const controller = useRefInject('ContactHelpController');
  const ids = useRefInject('AccessibilityTestIDController');
  const chat = useRefInject('ChatNavigation');
  const { data: hours } = useLoaded(() => controller.getContactInfo());
  const { data: hasChat } = useLoaded(() => chat.isOffered());

  return (
    <Frame hasTabBar>
      <BrandText style={styles.hours}>{hours}</BrandText>
      <Rows>
        {[...controller.getContactItems()].map(([key, item]) => (
          <ListItem
            key={key}
            {...ids.setProps({ testID: `contact-${item.type}`, accessibilityLabel: item.label })}
            label={item.label}
            iconName={icons[item.icon]}
            withActionIcon
            onPress={() => openAddress(controller.action(item))}
          />
        ))}
        {hasChat && (
          <ListItem
            {...ids.setProps({ testID: 'contact-chat', accessibilityLabel: START_CHAT })}
            label={START_CHAT}
            iconName="zqicon-chat"
            withActionIcon
            onPress={() => chat.navigate()}
          />
        )}
      </Rows>
    </Frame>
  );
}

const styles = StyleSheet.create({
  hours: { minHeight: 24 },
});
