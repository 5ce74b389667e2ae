import { useEffect, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { goBack } from '../../core/navigation';
import { isStandAlone } from '../../core/settings';
import { Button } from '../../kit/Button';
import { ErrorApi } from '../../kit/ErrorApi';
import { Header } from '../../kit/Header';
import { useAnalytics } from '../../providers/AnalyticsProvider';
import { useParams } from '../../providers/ParamsProvider';
import type { ScreenProps } from '../../routes/family';
import { useBackButton } from '../../routes/useBackButton';

interface ErrorStatusParams {
  headerVisible?: boolean;
  headerTitle?: string | null;
  title?: string | null;
  subtitle?: string | null;
  buttonText?: string | null;
  /** The way on, in place of the way out */
  redirect?: (() => void) | null;
  /** What the header's arrow does instead */
  goBack?: (() => void) | null;
  /** Something that spends points may have been done. */
  isInDoubt?: boolean;
}

const usualTitle = 'Erro inesperado 😵';
const usualText = 'Estamos com instabilidade em nossos sistemas da Zolt, tente carregar novamente.';
export const inDoubt =
  'Não recebemos a confirmação do seu último pedido: confira seu saldo antes de tentar de novo.';

/** Nothing goes on from here. */
export function ErrorStatus({ route }: ScreenProps<ErrorStatusParams | undefined>) {
  // What fails meanwhile doesn't change what the member reads.
  const [params] = useState(route.params ?? {});
  const { onGoBack } = useParams();
  const { trackScreenView } = useAnalytics();
  useEffect(() => void trackScreenView('page_view', usualTitle), [trackScreenView]);

  const text = params.subtitle || usualText;
  const leave = params.redirect ?? (isStandAlone() ? goBack : onGoBack);
  useBackButton(leave);

  return (
    <View style={{ flex: 1 }}>
      {params.headerVisible ? (
        <Header
          titleCenter={params.headerTitle ?? undefined}
          iconLeft={{ iconSource: 'chevron-left', onPress: params.goBack ?? leave }}
        />
      ) : (
        <Header />
      )}
      <ScrollView contentContainerStyle={{ padding: 16, paddingBottom: 32 }}>
        <ErrorApi
          title={params.title || usualTitle}
          // Known only once the page for the session's end is open.
          subtitle={route.params?.isInDoubt ? `${text} ${inDoubt}` : text}
        />
        <Button text={params.buttonText || 'Entendi'} onPress={leave} />
      </ScrollView>
    </View>
  );
}
