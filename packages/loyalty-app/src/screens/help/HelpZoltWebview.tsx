import { useAnnouncement } from '@zq-bc/design-system';
import { goBack } from '../../core/navigation';
import { useApiConfig } from '../../providers/ApiConfigProvider';
import { Message } from '../../routes/Message';
import { WebPage } from './WebPage';

const TITLE = 'Central de Ajuda Zolt';

/** The help centre's own first page, over the whole screen */
export function HelpZoltWebview() {
  const { rightNowUrl } = useApiConfig().config;
  useAnnouncement(rightNowUrl && TITLE);
  if (!rightNowUrl) {
    return <Message title="A Central de Ajuda não está disponível" actions={[['Voltar', goBack]]} />;
  }
  return <WebPage uri={rightNowUrl.replace('?page=', '')} title={TITLE} />;
}
