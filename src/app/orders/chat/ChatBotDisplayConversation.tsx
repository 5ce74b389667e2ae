import { View } from 'react-native';
import { Container } from '~/app/core/container';
import { CardBubble } from './CardBubble';
import { ChatBotButtonsSuggestion } from './ChatBotButtonsSuggestion';
import { ChatBotCardStore } from './ChatBotCardStore';
import { ChatBotForm } from './ChatBotForm';
import { ChatBotMessageBubble } from './ChatBotMessageBubble';
import type { AnswerChat } from './ChatBotPage';
import { ChatBotProvider } from './ChatBotProvider';
import { type ChatMessage, ChatMessageKind } from './chatTypes';

interface ConversationRowProps {
  message: ChatMessage;
  /** The one before it in time. */
  previous?: ChatMessage;
  onPress: AnswerChat;
}

/** One entry of the conversation, as its kind is drawn. */
export function ChatBotDisplayConversation({ message, previous, onPress }: ConversationRowProps) {
  const { instanceId, _id, text, user, index, createdAt } = message;
  /** What has been answered can't be answered again. Until that is possible it stays, with what was typed. */
  const answerOnce: AnswerChat = (...answer) => {
    const provider = Container.get(ChatBotProvider);
    if (!provider.checkReach()) return;
    provider.removeMessage(_id);
    onPress(...answer);
  };
  const showTip = user._id !== previous?.user._id;
  switch (instanceId) {
    case ChatMessageKind.FORM:
      return (
        <CardBubble createdAt={createdAt}>
          <ChatBotForm form={JSON.parse(text)} onPress={answerOnce} />
        </CardBubble>
      );
    case ChatMessageKind.SUGGESTIONS:
      return <ChatBotButtonsSuggestion suggestions={JSON.parse(text)} onPress={answerOnce} />;
    case ChatMessageKind.CARDS:
      return <ChatBotCardStore stores={JSON.parse(text)} />;
    default: {
      const isUser = instanceId === ChatMessageKind.USER;
      return (
        <View>
          <CardBubble
            isUser={isUser}
            showTip={showTip}
            showLogo={!isUser && !previous && !index}
            createdAt={createdAt}
          >
            <ChatBotMessageBubble message={message} isUser={isUser} />
          </CardBubble>
        </View>
      );
    }
  }
}
