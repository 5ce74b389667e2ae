import { useApiConfig } from '../providers/ApiConfigProvider';
import { useSelector } from '../store/store';

/** Whether the chat is offered, and where it is. */
export function useChatBot() {
  const { configFeature } = useSelector(state => state.configFeatureReducer);
  const { key, url } = useApiConfig().config?.chatbot ?? {};
  return {
    isChatBotRender: Boolean(configFeature?.chatBot && key && url),
    chatbotUrl: url,
    chatbotKey: key,
  };
}
