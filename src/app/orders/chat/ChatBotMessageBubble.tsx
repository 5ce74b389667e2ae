import { openAddress } from '@zq-bc/ports';
import { Text } from 'react-native';
import { Container } from '~/app/core/container';
import { EnvironmentService } from '~/app/core/environment';
import { Navigation, openAppLink, TAB_BAR } from '~/app/core/navigation';
import { AuthProvider, UserProvider } from '~/app/core/session';
import { hues, styled } from '~/app/core/theme';
import { type ChatMessageLink, linkFinder, verifyMailto, verifyPhone } from './chatLinks';
import type { ChatMessage } from './chatTypes';

interface MessageBubbleProps {
  message: ChatMessage;
  isUser: boolean;
}

enum ChatLinkKeyword {
  MAKE = 'faça',
  PROCEED = 'vá em',
  CLICK_HERE = 'clique aqui',
  LOGIN = 'faça o seu login',
  PHONE = 'PHONE',
}

const greeting = /^(Olá|Certo|Obrigada|Oba|Ops|Desculpe|Pronto)!?\s?/;
const withBreaks = (text: string) => text.replace(/<br \/>/g, '\n');

/** What a line says; its links lead to pages of the app, to the phone or to an address. */
export function ChatBotMessageBubble({ message, isUser }: MessageBubbleProps) {
  const line: string = JSON.parse(message.text);
  const links = linkFinder(line);
  if (links) return <LinkedLine links={links} message={message} isUser={isUser} />;
  const text = withBreaks(line);
  const start = greeting.exec(text)?.[0] ?? '';
  return (
    <Words isUser={isUser}>
      {start && <Greeting isUser={isUser}>{start}</Greeting>}
      {text.slice(start.length)}
    </Words>
  );
}

interface LinkedLineProps extends MessageBubbleProps {
  links: readonly ChatMessageLink[];
}

function LinkedLine({ links, message, isUser }: LinkedLineProps) {
  const [first, second] = links;
  if (!first) return null;
  const { beforeInnerText, innerText: words, afterInnerText } = first;
  return (
    <Words isUser={isUser}>
      {withBreaks(beforeInnerText)}
      <LinkWords role="link" onPress={() => followFirstLink(links, message.textKeyWord)}>
        {words}
      </LinkWords>
      {second && <SecondLink {...second} />}
      {withBreaks(afterInnerText)}
    </Words>
  );
}

const SecondLink = ({ beforeInnerText, innerText, innerUrl }: ChatMessageLink) => (
  <>
    {withBreaks(beforeInnerText)}
    {innerText && (
      <LinkWords role="link" onPress={() => followAddress(innerUrl)}>
        {innerUrl.replace('mailto:', '')}
      </LinkWords>
    )}
  </>
);

/** The shop's own address among the links, or else one of another site. */
function getUrl(links: readonly ChatMessageLink[]): string | undefined {
  const environment = Container.get(EnvironmentService);
  const site = `${environment.getString('DEEPLINK_URL_NAME_SITE')}/`;
  const app = `${environment.getString('DEEPLINK_URL_NAME')}/`;
  const urls = links.map(({ innerUrl }) => innerUrl);
  return (
    urls.find(url => url.includes(site) || url.includes(app)) ?? urls.find(url => url.includes('https://www'))
  );
}

function followAddress(address: string): void {
  const isMail = verifyMailto(address);
  const app = Container.get(EnvironmentService).getString('DEEPLINK_URL_NAME');
  if (!isMail && address.includes(app)) void openAppLink(address);
  else openAddress(isMail ? `mailto:${address.replace('mailto:', '')}` : address);
}

function followFirstLink(links: readonly ChatMessageLink[], keyWord = ''): void {
  const url = getUrl(links);
  if (url) {
    followAddress(url);
    return;
  }
  const isLogged = Container.get(UserProvider).isLogged();
  switch (verifyPhone(keyWord) ? ChatLinkKeyword.PHONE : keyWord) {
    case ChatLinkKeyword.PROCEED:
    case ChatLinkKeyword.CLICK_HERE:
      if (isLogged) Navigation.showModal('OrderListPageThemed');
      else Container.get(AuthProvider).navigateToLogin();
      break;
    case ChatLinkKeyword.LOGIN:
      if (isLogged) Navigation.navigate(TAB_BAR, { screen: 'MoreMenuPage' });
      else Container.get(AuthProvider).navigateToLogin();
      break;
    case ChatLinkKeyword.MAKE:
      Container.get(AuthProvider).navigateToLogin();
      break;
    case ChatLinkKeyword.PHONE:
      followAddress(`tel:${keyWord}`);
      break;
    default:
      followAddress(links[0]?.innerUrl || keyWord);
  }
}

interface Side {
  isUser: boolean;
}
const Words = styled(Text)<Side>(({ color, fontFamily }, { isUser }) => ({
  color: isUser ? color.white : color.black,
  fontFamily: fontFamily.chatbot.regular,
  fontSize: 14,
  lineHeight: 20,
}));
const Greeting = styled(Text)<Side>(({ fontFamily }, { isUser }) =>
  isUser ? {} : { color: hues.ink, fontFamily: fontFamily.chatbot.bold },
);
const LinkWords = styled(Text)(({ color, fontFamily }) => ({
  color: color.chatBot.buttonText,
  fontFamily: fontFamily.chatbot.bold,
  textDecorationLine: 'underline',
}));
