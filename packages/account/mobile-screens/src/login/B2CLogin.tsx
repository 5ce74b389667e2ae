import { Snackbar } from '@zq-bc/design-system';
import { useRefInject, Waiting } from '@zq-bc/ports';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { LoginContentProps } from '../../contracts';
import { useClosing } from '../components/useClosing';
import { useController } from '../components/useController';

/** The identity service's own page. It is loaded anew when a login didn't come about. */
export function B2CLogin({ username }: LoginContentProps) {
  const controller = useRefInject('LoginB2CComponentController');
  const page = useRefInject('LoginB2CStrategy');
  const WebPage = useRefInject('WebPage');
  const closing = useClosing();
  const [uri, setUri] = useState<string>();
  const [attempt, setAttempt] = useState(1);
  const [isLoading, setLoading] = useState(false);
  const [failure, setFailure] = useController(controller, {
    onLoading: () => {
      setFailure(undefined);
      setRefusal(undefined);
      setLoading(true);
    },
    onError: () => {
      setLoading(false);
      setAttempt(attempt + 1);
    },
  });
  const [refusal, setRefusal] = useController(page);
  const notice = refusal ?? failure;

  useEffect(() => setUri(controller.generateLoginUrl(username).uri), [controller, username]);

  if (!uri || isLoading) {
    return <Waiting style={styles.centre} />;
  }
  return (
    <View style={styles.screen}>
      <WebPage
        key={attempt}
        title="Entre na sua conta"
        uri={uri}
        onRequest={request => controller.onShouldStartLoadWithRequest(request, closing)}
        onMessage={data => page.handleOnMessage({ data })}
      />
      {notice && (
        <View style={styles.notice}>
          <Snackbar type="negative" message={notice.message} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  centre: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  notice: { padding: 16 },
});
