import { ListItem } from '@zq-bc/design-system';
import { useLoaded, useRefInject } from '@zq-bc/ports';
import type { ContactItem } from '@zq-bc-help/business-impl/contracts';
import { Linking, StyleSheet } from 'react-native';
import { HelpFrame } from '../components/HelpFrame';
import { HelpText } from '../components/HelpText';

const icons: Record<ContactItem['icon'], string> = { PhoneIcon: 'zqicon-call', MailIcon: 'zqicon-mail' };

/** How to reach customer service, and when. */
export function ContactScreen() {
  const controller = useRefInject('ContactHelpController');
  const ids = useRefInject('AccessibilityTestIDController');
  const { data: hours } = useLoaded(() => controller.getContactInfo());

  return (
    <HelpFrame>
      <HelpText style={styles.hours}>{hours}</HelpText>
      {[...controller.getContactItems()].map(([key, item]) => (
        <ListItem
          key={key}
          {...ids.setProps({ testID: `contact-${item.type}`, accessibilityLabel: item.label })}
          label={item.label}
          iconName={icons[item.icon]}
          withActionIcon
          onPress={() => void Linking.openURL(controller.action(item))}
        />
      ))}
    </HelpFrame>
  );
}

const styles = StyleSheet.create({ hours: { marginBottom: 16, minHeight: 24 } });
