import { useEffect, useState } from 'react';
import { Container } from '~/app/core/container';
import { EnvironmentService, FirestoreService } from '~/app/core/environment';
import { text as readText } from '~/platform/readers';

/** After so long the customer hears that there is no answer. It may still come. */
const PATIENCE = 10_000;

interface LiveText {
  /** Null where the document lacks it; not set until the document has come. */
  text?: string | null;
  isLate?: boolean;
}

/** Follows a text of the programme, which has a document of its own for each environment. */
export function useLiveText(collection: string, field: string): LiveText & { retry: () => void } {
  const [live, setLive] = useState<LiveText>({});
  const [attempt, setAttempt] = useState(0);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another attempt asks anew
  useEffect(() => {
    const environment = Container.get(EnvironmentService).getString('ENVIRONMENT');
    const timer = setTimeout(() => setLive(({ text }) => ({ text, isLate: true })), PATIENCE);
    const stop = Container.get(FirestoreService).listen(collection, environment, document => {
      clearTimeout(timer);
      setLive({ text: document.get(field, readText) ?? null });
    });
    return () => {
      clearTimeout(timer);
      stop();
    };
  }, [collection, field, attempt]);
  const retry = () => {
    setLive({});
    setAttempt(attempt + 1);
  };
  return { ...live, retry };
}
