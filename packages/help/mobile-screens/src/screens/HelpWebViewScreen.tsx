/*
 * Shows a single help text as HTML in the app's theme. The route carries just the key of the page;
 * the text itself is looked up through the controller.
 */
import { HtmlView } from '@zq-bc/design-system';
import { Frame, Message, type ScreenProps, useRefInject } from '@zq-bc/ports';
import { helpDocument } from '../components/helpDocument';

/** One help text.  */
export function HelpWebViewScreen({ route }: ScreenProps<'help/help-webview'>) {
  const page = useRefInject('HelpController').getPage(route.params.page);
  const theme = useRefInject('Theme');

  // An unknown key ends in a message instead of an empty page. The hooks stay above this return,
  // since React needs them in the same order at each render.
  if (!page) {
    return (
      <Frame hasTabBar>
        <Message symbol="zqicon-question-circle" text="Não encontramos esse assunto." />
      </Frame>
    );
  }
  return (
    <Frame hasTabBar isWhole>
      <HtmlView html={helpDocument(theme, page)} title={page.title} />
    </Frame>
  );
}
