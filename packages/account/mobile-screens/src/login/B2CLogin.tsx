import { Frame, useInFront, useRefInject, useResults, Waiting } from '@zq-bc/ports';
import { useEffect, useState } from 'react';
import type { LoginContentProps } from '../../contracts';

/** The identity service's own page. It is loaded anew when a login didn't come about. */
export function B2CLogin({ username }: LoginContentProps) {
  const controller = useRefInject('LoginB2CComponentController');
  const page = useRefInject('LoginB2CStrategy');
  const WebPage = useRefInject('WebPage');
  const isInFront = useInFront();
  const [uri, setUri] = useState<string>();
  const [attempt, setAttempt] = useState(1);
  const [isLoading, setLoading] = useState(false);
  const [failure, setFailure] = useResults(controller, {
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
  const [refusal, setRefusal] = useResults(page);
  const notice = refusal ?? failure;

  useEffect(() => setUri(controller.generateLoginUrl(username).uri), [controller, username]);

  return (
    <Frame isWhole notice={notice}>
      {!uri || isLoading ? (
        <Waiting style={{ flex: 1 }} />
      ) : (
        <WebPage
          key={attempt}
          title="Entre na sua conta"
          uri={uri}
          onRequest={request => controller.onShouldStartLoadWithRequest(request, isInFront)}
          onMessage={data => page.handleOnMessage({ data })}
        />
      )}
    </Frame>
  );
}
