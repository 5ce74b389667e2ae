import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import { goBack } from '../../core/navigation';
import { Header } from '../../kit/Header';
import { useThemeContext } from '../../kit/theme';
import { useChatBot } from '../../kit/useChatBot';
import { useAnalytics } from '../../providers/AnalyticsProvider';
import type { ScreenProps } from '../../routes/family';
import { Message } from '../../routes/Message';
import { requestMediaAccess } from './requestMediaAccess';
import { WebPage } from './WebPage';

interface Params {
  uri?: string;
  titlePage?: string;
  analyticsPreviousPage?: string;
  requestPermissions?: boolean;
  isRenderChatButton?: boolean;
  /** Opens the address as it is. */
  disabledCache?: boolean;
}

const exchangePages = ['/zolt/minhastrocas/', '/zolt/minhastrocas/detalhes'];

/** Adds the time, so that no earlier copy of the page shows. The help centre's addresses end where it belongs. */
export function freshAddress(uri: string, now = Date.now()): string {
  const hasQuery = uri.includes('?') && !uri.endsWith('&timestamp=');
  return `${uri}${hasQuery ? '&' : '?'}${now}`;
}

/** Pages of the help centre, of tax receipts and others on the web */
export function WebViewPage({ route: { params = {} } }: ScreenProps<Params | undefined>) {
  const { titlePage = '', uri, disabledCache, isRenderChatButton } = params;
  const { white } = useThemeContext().theme.colorsZolt.greys;
  const { trackLogEvent, trackScreenView, analyticsZQEvent } = useAnalytics();
  const { isChatBotRender } = useChatBot();
  // A page behind others keeps no camera and no microphone.
  const isInFront = useIsFocused();
  const [address] = useState(() => uri && (disabledCache ? uri : freshAddress(uri)));

  const begin = useEffectEvent(() => {
    if (params.requestPermissions) requestMediaAccess();
    if (!('analyticsPreviousPage' in params)) return;
    const { analyticsPreviousPage: previous } = params;
    void trackScreenView('page_view', previous ? `${previous}/${titlePage}` : titlePage);
    if (previous && exchangePages.includes(previous)) {
      void analyticsZQEvent('screenView', { screenName: '/zolt/ajuda' });
    }
  });
  useEffect(() => begin(), []);

  const leave = () => {
    void trackLogEvent(titlePage, 'clique:botao', 'voltar');
    goBack();
  };

  return (
    <View style={{ flex: 1, backgroundColor: white }}>
      <Header titleCenter={titlePage} iconLeft={{ iconSource: 'chevron-left', onPress: leave }} />
      {address ? (
        isInFront && (
          <WebPage
            uri={address}
            title={titlePage}
            reloads={!(isChatBotRender && isRenderChatButton)}
            requestPermissions={params.requestPermissions}
          />
        )
      ) : (
        <Message title="Esta página não está disponível" actions={[['Voltar', goBack]]} />
      )}
    </View>
  );
}
