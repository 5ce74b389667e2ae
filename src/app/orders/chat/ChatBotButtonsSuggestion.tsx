import { View } from 'react-native';
import { ChatBotButton } from './ChatBotButton';
import type { AnswerChat } from './ChatBotPage';
import type { ChatSuggestion } from './chatTypes';
import { SlideIn } from './SlideIn';

interface SuggestionsProps {
  suggestions: readonly ChatSuggestion[];
  onPress: AnswerChat;
}

/** Answers that the service proposes. */
export const ChatBotButtonsSuggestion = ({ suggestions, onPress }: SuggestionsProps) => (
  <View>
    {suggestions.map(({ name, orderId, value }) => (
      <SlideIn key={name ?? orderId ?? value}>
        <ChatBotButton
          suggestion
          label={name ?? value}
          onPress={() => onPress(name ?? orderId ?? value, value)}
        />
      </SlideIn>
    ))}
  </View>
);
