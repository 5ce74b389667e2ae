import { Button, Link, Switch } from '@zq-bc/design-system';
import { BrandText, Frame, Loaded, useRefInject, useResults, useSubmission } from '@zq-bc/ports';
import type { ConsentRecord } from '@zq-bc-account/business-impl/contracts';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { consents } from './consents';

/** Lets customers choose what may be done with their data. */
export function EditPrivacyScreen() {
  const controller = useRefInject('LgpdEditPrivacyController');
  const analytics = useRefInject('AnalyticsAccountController');
  const removal = useRefInject('AccountRemoval');
  const screen = useRefInject('ScreenNavHook');
  const [held, setHeld] = useState<Partial<ConsentRecord>>();
  const [changes, setChanges] = useState<Partial<ConsentRecord>>({});
  const [isSaving, submit] = useSubmission();
  const [notice, setNotice] = useResults(controller, {
    onSuccess: answer => {
      if (answer) setHeld(answer);
      else controller.navigateToDataPrivacySuccessScreen();
    },
  });

  const load = () => {
    setNotice(undefined);
    void controller.getUserLgpd();
  };
  useEffect(() => {
    void analytics.getEvent('Lgpd', 'View')();
  }, [analytics]);
  // What the customer has changed stays while they read about a consent.
  screen.useFocusEffect(() => {
    if (!held) load();
  }, []);

  if (!held) {
    return (
      <Frame>
        <Loaded load={{ error: notice?.message, loading: !notice, retry: load }}>{() => null}</Loaded>
      </Frame>
    );
  }
  const record = { ...held, ...changes };
  const toggle = (name: keyof ConsentRecord) => {
    void analytics.getEvent('Lgpd', 'ClickCheck')();
    setChanges({ ...changes, [name]: record[name] === 'S' ? 'N' : 'S' });
  };
  const save = () => {
    setNotice(undefined);
    void analytics.getEvent('Lgpd', 'HandleShareLgpd')();
    // Who saves has seen all of them, and what isn't ticked isn't given.
    const unanswered = consents.filter(([name]) => !held[name]).map(([name]) => [name, 'N']);
    void submit(() => controller.acceptPrivacy({ ...Object.fromEntries(unanswered), ...changes }));
  };
  return (
    <Frame title="O que podemos fazer com seus dados?" notice={notice}>
      {consents.map(([name, label]) => (
        <View key={name} style={styles.consent}>
          <View style={styles.text}>
            <BrandText>{label}</BrandText>
            <Link
              size="small"
              text="Saiba mais"
              accessibilityLabel={`Saiba mais: ${label}`}
              onPress={() => controller.navigateToLegalTextScreen(name)}
            />
          </View>
          <Switch accessibilityLabel={label} enabled={record[name] === 'S'} onChange={() => toggle(name)} />
        </View>
      ))}
      <Button fullWidth label="Salvar" loading={isSaving} onPress={save} />
      <Link text="Excluir minha conta" onPress={() => removal.navigate()} />
    </Frame>
  );
}

const styles = StyleSheet.create({
  consent: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  text: { flex: 1 },
});
