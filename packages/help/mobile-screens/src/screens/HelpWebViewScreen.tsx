import { Button } from '@zq-bc/design-system';
import { Frame, Message, type ScreenProps, useRefInject } from '@zq-bc/ports';
import type { HelpItem } from '@zq-bc-help/business-impl/contracts';
import { HtmlView } from '../components/HtmlView';
import { helpDocument } from '../components/helpDocument';

/** One help text. A link may name a text that isn't there (any more). */
export function HelpWebViewScreen({ route }: ScreenProps<Partial<HelpItem>>) {
  const page = useRefInject('HelpController').getPage(route.params?.page ?? '');
  const theme = useRefInject('Theme');
  const help = useRefInject('HelpScreenNavigation');

  if (!page) {
    return (
      <Frame hasTabBar>
        <Message text="Não encontramos esse assunto.">
          <Button label="Ver todos os assuntos" onPress={() => help.navigate()} />
        </Message>
      </Frame>
    );
  }
  return (
    <Frame hasTabBar isWhole>
      <HtmlView html={helpDocument(theme, page)} title={page.title} />
    </Frame>
  );
}
