import { View } from 'react-native';
import { navigate } from '../../core/navigation';
import { IconButton } from '../../kit/IconButton';
import { Illustrations } from '../../kit/Illustrations';
import { ScreenTitle } from '../../kit/ScreenTitle';
import { useStatusBarColor } from '../../kit/StatusBarProvider';
import { styled, useThemeContext, ValuePx } from '../../kit/theme';
import { useChatBot } from '../../kit/useChatBot';
import { Message } from '../../routes/Message';
import { WebPage } from './WebPage';

const TITLE = 'Atendimento Zolt';

/** The programme's chat, a page of its own site */
export function ChatBotPage() {
  const { chatbotUrl, chatbotKey } = useChatBot();
  const { secondary } = useThemeContext().theme.colorsZolt.brands;
  useStatusBarColor(secondary, 'light-content');
  return (
    <Column>
      <Bar>
        <Illustrations.Chat width={ValuePx(24)} height={ValuePx(24)} />
        <ScreenTitle bold align="center" colorName="white" numberOfLines={1} style={{ flex: 1 }}>
          {TITLE}
        </ScreenTitle>
        <View style={{ width: ValuePx(24) }}>
          <IconButton small iconSource="times" onPress={() => navigate('Home')} />
        </View>
      </Bar>
      {chatbotUrl && chatbotKey ? (
        <WebPage uri={`${chatbotUrl}?appKey=${chatbotKey}`} title={TITLE} />
      ) : (
        <Message
          title="O chat não está disponível agora"
          actions={[
            ['Ver dúvidas frequentes', () => navigate('HelpZolt')],
            ['Ligar para a Zolt', () => navigate('SupportPhone')],
          ]}
        />
      )}
    </Column>
  );
}

const Column = styled(View)(theme => ({ flex: 1, backgroundColor: theme.colorsZolt.greys.white }));
const Bar = styled(View)(theme => ({
  minHeight: ValuePx(64),
  flexDirection: 'row',
  alignItems: 'center',
  gap: 16,
  paddingHorizontal: 16,
  backgroundColor: theme.colorsZolt.brands.secondary,
}));
