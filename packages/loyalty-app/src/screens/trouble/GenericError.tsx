import { useEffect, useEffectEvent } from 'react';
import { ScrollView, View } from 'react-native';
import { goBack } from '../../core/navigation';
import { Button } from '../../kit/Button';
import { useAnalytics } from '../../providers/AnalyticsProvider';
import type { ScreenProps } from '../../routes/family';
import { ResultBand } from '../../routes/ResultBand';

import { type StartParams, useWayToStart } from './useWayToStart';

interface GenericErrorParams extends StartParams {
  title?: string;
  message?: string;
  tryAgain?: () => void;
  tagScreenView?: string;
  /** Names the page and its events after `contentEventCategory`. */
  tag?: boolean;
  contentEventCategory?: string;
}

/** The page's path and the category of its events; neither for a page that isn't reported */
function namesOf({ tagScreenView, tag, contentEventCategory = '' }: GenericErrorParams) {
  if (tagScreenView) return { path: tagScreenView, category: contentEventCategory };
  if (!tag) return {};
  return {
    path: `${contentEventCategory}/ops-algo-deu-errado`,
    category: `${contentEventCategory}:ops-algo-deu-errado`,
  };
}

/** Something has failed, and can be tried again. */
export function GenericError({ route }: ScreenProps<GenericErrorParams | undefined>) {
  const params = route.params ?? {};
  const { trackScreenView, trackLogEvent, trackAdjustEvent } = useAnalytics();
  const { path, category } = namesOf(params);
  const goToStart = useWayToStart(params);

  const reportPage = useEffectEvent(() => {
    void trackAdjustEvent('hx5krz');
    void trackScreenView('page_view', path);
  });
  useEffect(() => reportPage(), []);

  const tryAgain = () => {
    void trackLogEvent(category, 'clique:botao', 'tentar-novamente');
    (params.tryAgain ?? goBack)();
  };
  const leave = () => {
    void trackLogEvent(category, 'clique:botao', 'voltar-para-inicio');
    goToStart();
  };

  return (
    <ScrollView contentContainerStyle={{ flexGrow: 1, justifyContent: 'space-between' }}>
      <ResultBand hasFailed title={params.title ?? ''} message={params.message} />
      <View style={{ gap: 16, padding: 16, paddingVertical: 32 }}>
        <Button text="Tentar novamente" onPress={tryAgain} />
        <Button text="Voltar para o Início" buttonBackgroundColor="primaryLight" onPress={leave} />
      </View>
    </ScrollView>
  );
}
