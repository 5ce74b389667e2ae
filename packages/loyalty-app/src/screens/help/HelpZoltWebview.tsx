import { goBack } from '../../core/navigation';
import { useApiConfig } from '../../providers/ApiConfigProvider';
import { Message } from '../../routes/Message';
import { WebPage } from './WebPage';

/** The help centre's own first page, over the whole screen */
export function HelpZoltWebview() {
  const { rightNowUrl } = useApiConfig().config;
  if (!rightNowUrl) {
    return <Message title="A Central de Ajuda não está disponível" actions={[['Voltar', goBack]]} />;
  }
  return <WebPage uri={rightNowUrl.replace('?page=', '')} title="Central de Ajuda Zolt" />;
}
