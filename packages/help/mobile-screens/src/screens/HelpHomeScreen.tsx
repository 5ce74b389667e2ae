import { Link, ListItem } from '@zq-bc/design-system';
import { useLoaded, useRefInject } from '@zq-bc/ports';
import { StyleSheet, View } from 'react-native';
import { HelpFrame } from '../components/HelpFrame';
import { HelpText } from '../components/HelpText';
import { LoadFailure } from '../components/LoadFailure';

/** The list of what the help explains. */
export function HelpHomeScreen() {
  const controller = useRefInject('HelpController');
  const contact = useRefInject('ContactScreenNavigation');
  const ids = useRefInject('AccessibilityTestIDController');
  const { data: items, error, retry } = useLoaded(() => controller.getItems());

  if (error) {
    return (
      <HelpFrame>
        <LoadFailure message={error} onRetry={retry} />
      </HelpFrame>
    );
  }
  return (
    <HelpFrame>
      <HelpText role="heading" style={styles.heading}>
        Como podemos ajudar?
      </HelpText>
      {items?.map(item => (
        <ListItem
          key={item.page}
          {...ids.setProps({ testID: `help-${item.page}`, accessibilityLabel: item.title })}
          label={item.title}
          withActionIcon
          onPress={() => controller.navigateToHelpWebView(item)}
        />
      ))}
      {items && (
        <ListItem
          {...ids.setProps({ testID: 'help-privacy-policy', accessibilityLabel: 'Política de privacidade' })}
          label="Política de privacidade"
          withActionIcon
          onPress={() => controller.navigateToHelpPrivacyPolicy()}
        />
      )}
      <View style={styles.contact}>
        <HelpText isQuiet style={styles.question}>
          Não encontrou o que procurava?
        </HelpText>
        <Link text="Falar com a gente" onPress={() => contact.navigate()} />
      </View>
    </HelpFrame>
  );
}

const styles = StyleSheet.create({
  heading: { fontSize: 20, lineHeight: 28, fontWeight: '700', marginBottom: 8 },
  contact: { marginTop: 32, paddingHorizontal: 8 },
  question: { marginHorizontal: 8 },
});
