import { Button, Link, Switch } from '@zq-bc/design-system';
import {
  BrandText,
  changesOf,
  Frame,
  knownAfter,
  Loaded,
  useRefInject,
  useResults,
  useSubmission,
} from '@zq-bc/ports';
import type { ConsentRecord } from '@zq-bc-account/business-impl/contracts';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { consents } from './consents';

/** Lets customers choose what may be done with their data. */
export function EditPrivacyScreen() {
  const controller = useRefInject('LgpdEditPrivacyController');
  const analytics = useRefInject('AnalyticsAccountController');
  const removal = useRefInject('AccountRemoval');
  const screen = useRefInject('ScreenNavHook');
  const [record, setRecord] = useState<Partial<ConsentRecord>>();
  /** What may hold: the consents as they were loaded, and what was sent since without an answer. */
  const known = useRef<readonly Partial<ConsentRecord>[]>([]);
  const [isSaving, submit] = useSubmission();
  const [notice, setNotice] = useResults(controller, {
    onSuccess: answer => {
      if (!answer) controller.navigateToDataPrivacySuccessScreen();
      else if (!record) {
        setRecord(answer);
        known.current = [answer];
      }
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
    if (!record) load();
  }, []);

  if (!record) {
    return (
      <Frame>
        <Loaded load={{ error: notice?.message, loading: !notice, retry: load }}>{() => null}</Loaded>
      </Frame>
    );
  }
  const toggle = (name: keyof ConsentRecord) => {
    void analytics.getEvent('Lgpd', 'ClickCheck')();
    setRecord({ ...record, [name]: record[name] === 'S' ? 'N' : 'S' });
  };
  const save = () => {
    setNotice(undefined);
    void analytics.getEvent('Lgpd', 'HandleShareLgpd')();
    // Who saves has seen all of them, and what isn't ticked isn't given.
    const answers: Partial<ConsentRecord> = Object.fromEntries(
      consents.map(([name]) => [name, record[name] || 'N']),
    );
    void submit(async () => {
      const failure = await controller.acceptPrivacy(changesOf(answers, ...known.current));
      known.current = knownAfter(known.current, answers, failure);
    });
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
