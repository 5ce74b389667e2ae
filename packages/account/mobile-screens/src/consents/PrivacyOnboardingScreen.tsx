import { Button, Link } from '@zq-bc/design-system';
import { BrandText, Frame, useRefInject, useResults, useSubmission } from '@zq-bc/ports';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { consents } from './consents';

/** Asks a customer for all consents at once. */
export function PrivacyOnboardingScreen() {
  const controller = useRefInject('OnBoardingDataPrivacyController');
  const analytics = useRefInject('AnalyticsAccountController');
  const [isSaving, submit] = useSubmission();
  const [notice, setNotice] = useResults(controller, {
    onSuccess: () => controller.navigateToDataPrivacySuccessScreen(),
  });
  useEffect(() => {
    void analytics.getEvent('Lgpd', 'View')();
  }, [analytics]);

  const accept = () => {
    setNotice(undefined);
    void analytics.getEvent('Lgpd', 'ClickCheck')();
    void submit(() => controller.acceptPrivacy());
  };
  return (
    <Frame title="Ofertas e avisos com a sua cara" notice={notice}>
      <BrandText>Com a sua autorização, usamos seus dados para:</BrandText>
      <View>
        {consents.map(([name, label]) => (
          <Link key={name} text={label} onPress={() => controller.navigateToLegalTextScreen(name)} />
        ))}
      </View>
      <Button fullWidth label="Aceitar tudo" loading={isSaving} onPress={accept} />
      <Button
        fullWidth
        styleType="secondary"
        label="Escolher um por um"
        onPress={() => controller.navigateToLgpdEditPrivacyScreen()}
      />
      <View style={styles.later}>
        <Link text="Agora não" onPress={() => controller.goBack()} />
      </View>
    </Frame>
  );
}

const styles = StyleSheet.create({ later: { alignItems: 'center' } });
