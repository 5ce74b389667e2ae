import { BRAND_TOKENS, KeyboardArea, useChangeAnnouncement, useTitleFocus } from '@zq-bc/design-system';
import { useEffect, useRef } from 'react';
import { ScrollView, type ScrollViewInstance, View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { SafeRoom } from '~/app/components/foot-room';
import { Touchable } from '~/app/components/touchable';
import { styledText } from '~/app/components/typography';
import { Container } from '~/app/core/container';
import { Navigation } from '~/app/core/navigation';
import type { PageProps } from '~/app/core/page';
import { useContainer } from '~/app/core/StateContainer';
import { useStripColor } from '~/app/core/StatusStrip';
import { UserProvider } from '~/app/core/session';
import { Localized } from '~/app/core/texts';
import { styled, useTheme } from '~/app/core/theme';
import { ChatBotDisplayConversation } from './ChatBotDisplayConversation';
import { ChatBotInputMessage } from './ChatBotInputMessage';
import { ChatBotProvider } from './ChatBotProvider';
import { type ChatFormResult, type ChatMessage, ChatMessageKind } from './chatTypes';
import { TypingDots } from './TypingDots';

const NEAR_END = 80;

/** Answers the service: what it is sent, and what the customer's bubble says. */
export type AnswerChat = (input: string, shownText?: string, form?: ChatFormResult) => void;

/** What the other side wrote last; forms and the like are read by whoever goes on. */
function findNews(messages: readonly ChatMessage[]): string | undefined {
  const lines = messages
    .filter(({ instanceId }) => instanceId !== ChatMessageKind.USER)
    .map(({ text }): unknown => JSON.parse(text));
  return lines.find(line => typeof line === 'string');
}

/** The talk with the chat bot and, through it, with customer service. */
export function ChatBotPage({ route }: PageProps) {
  const provider = Container.get(ChatBotProvider);
  useStripColor(useTheme().color.primary, true);
  const { chatBot, loading } = useContainer(ChatBotProvider, state => state);
  const announced = useChangeAnnouncement(findNews(chatBot));
  const list = useRef<ScrollViewInstance>(null);
  /** What is new stays in sight, unless the customer reads what came before. */
  const isAtEnd = useRef(true);
  /** A form in the conversation stays where it is filled in. */
  const isFillingIn = useRef(false);
  const showEnd = () => {
    if (isAtEnd.current && !isFillingIn.current) list.current?.scrollToEnd({ animated: false });
  };
  useEffect(() => provider.openScreen(), [provider]);

  const answer: AnswerChat = (input, shownText = input, form) => {
    const { user } = Container.get(UserProvider).state;
    void provider.sendUserMessageToServer(input, form);
    provider.addMessageToChatBotLocalArray(ChatMessageKind.USER, shownText, {
      _id: user ? String(user.id) : undefined,
      name: user?.name ?? undefined,
    });
    isAtEnd.current = true;
    isFillingIn.current = false;
  };

  return (
    <Screen accessibilityViewIsModal>
      <KeyboardArea>
        <ChatHeader pageKey={route.key} />
        <Conversation
          onFocus={() => {
            isFillingIn.current = true;
          }}
          onBlur={() => {
            isFillingIn.current = false;
          }}
        >
          <ScrollView
            ref={list}
            keyboardShouldPersistTaps="handled"
            {...announced}
            scrollEventThrottle={100}
            contentContainerStyle={{ flexGrow: 1, justifyContent: 'flex-end', paddingVertical: 8 }}
            onLayout={showEnd}
            onContentSizeChange={showEnd}
            onScroll={({ nativeEvent: { contentOffset, contentSize, layoutMeasurement } }) => {
              isAtEnd.current = contentSize.height - contentOffset.y - layoutMeasurement.height < NEAR_END;
            }}
          >
            {chatBot
              .map((message, index) => (
                <ChatBotDisplayConversation
                  key={message._id}
                  message={message}
                  previous={chatBot[index + 1]}
                  onPress={answer}
                />
              ))
              .reverse()}
            {loading && <TypingDots />}
          </ScrollView>
        </Conversation>
        <ChatBotInputMessage placeholder={Localized.strings.chat.typeSomething} onPress={answer} />
      </KeyboardArea>
    </Screen>
  );
}

function ChatHeader({ pageKey }: { pageKey: string }) {
  const { title, exitAndClose, updateChat } = Localized.strings.chat;
  const provider = Container.get(ChatBotProvider);
  const shownTitle = useContainer(ChatBotProvider, ({ agentAvailable, agentName }) =>
    agentAvailable && agentName ? agentName : title,
  );
  function leave() {
    void provider.resetConversation(false);
    Navigation.close(pageKey);
  }
  return (
    <Bar>
      <BarButton
        accessibilityLabel={Localized.strings.general.back}
        onPress={() => Navigation.close(pageKey)}
      >
        <AssetImage
          value="icon.atomic.chevronLeft"
          style={{ width: 30, height: 30, tintColor: BRAND_TOKENS.colorContentWhite }}
        />
      </BarButton>
      <Title ref={useTitleFocus()} role="heading" numberOfLines={1}>
        {shownTitle}
      </Title>
      <BarButton accessibilityLabel={updateChat} onPress={() => void provider.resetConversation(true)}>
        <AssetImage
          value="icon.custom.reload"
          style={{ width: 24, height: 24, tintColor: BRAND_TOKENS.colorContentWhite }}
        />
      </BarButton>
      <BarButton accessibilityLabel={exitAndClose} onPress={leave}>
        <AssetImage
          value="icon.custom.closeStory"
          style={{ width: 24, height: 24, tintColor: BRAND_TOKENS.colorContentWhite }}
        />
      </BarButton>
    </Bar>
  );
}

const Screen = styled(SafeRoom)(({ color }) => ({ flex: 1, backgroundColor: color.white }));
const Conversation = styled(View)(({ color }) => ({
  flex: 1,
  backgroundColor: color.global.neutral.background,
}));
const Bar = styled(View)(({ color }) => ({
  minHeight: 50,
  flexDirection: 'row',
  alignItems: 'center',
  backgroundColor: color.primary,
}));
const BarButton = styled(Touchable)({
  width: 44,
  height: 44,
  alignItems: 'center',
  justifyContent: 'center',
});
const Title = styledText('medium', 'bold', ({ color }) => ({ flex: 1, color: color.white }));
