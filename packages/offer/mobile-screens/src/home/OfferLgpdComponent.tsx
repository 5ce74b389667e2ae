import { Icon } from '@zq-bc/design-system';
import { BrandText, useRefInject, useSubmission } from '@zq-bc/ports';
import { ActivityIndicator, Pressable, StyleSheet, View } from 'react-native';
import { accessibilityLabels, testIds } from '../components/identifiers';

/** Asks for the consent that the suggestions need. */
export function OfferLgpdComponent() {
  const theme = useRefInject('Theme');
  const consents = useRefInject('OfferLgpdController');
  const home = useRefInject('OfferHomeController');
  const analytics = useRefInject('OfferAnalyticsController');
  const [isRunning, submit] = useSubmission();
  const accept = async () => {
    await consents.registerLgpd();
    await home.onLoad();
    analytics.onAcceptLgpd();
  };
  return (
    <View
      style={[styles.card, { borderColor: theme.get('colors.globalBackground300') }]}
      testID={testIds.home.offer.lgpd.card}
    >
      <Icon symbol="zqicon-lock" size="large" color={theme.get('colors.globalBrand500')} />
      <BrandText isStrong size={16} style={styles.text}>
        Acesse ofertas exclusivas e programas de benefícios
      </BrandText>
      <BrandText size={14} style={styles.text}>
        Para ter acesso, precisamos de seu aceite para uso dos seus dados
      </BrandText>
      <Pressable
        role="button"
        testID={testIds.home.offer.lgpd.button}
        accessibilityLabel={accessibilityLabels.home.offer.lgpd.button}
        aria-busy={isRunning}
        disabled={isRunning}
        style={[styles.button, { backgroundColor: theme.get('colors.globalCategoryBlue700') }]}
        onPress={() => void submit(accept)}
      >
        {isRunning ? (
          <ActivityIndicator color={theme.get('colors.globalContentWhite')} />
        ) : (
          <BrandText isStrong size={16} color="colors.globalContentWhite">
            Aceito
          </BrandText>
        )}
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    gap: 16,
    marginHorizontal: 16,
    marginBottom: 16,
    padding: 16,
    borderWidth: 1,
    borderRadius: 8,
    backgroundColor: '#FFFFFF',
  },
  text: { textAlign: 'center' },
  button: {
    alignSelf: 'stretch',
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 48,
    borderRadius: 8,
  },
});
