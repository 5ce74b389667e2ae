import { fieldNamed } from '@zq-bc/design-system';
import { useState } from 'react';
import { TextInput, View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { Touchable } from '~/app/components/touchable';
import { Localized } from '~/app/core/texts';
import { hues, styled, useTheme } from '~/app/core/theme';

interface InputMessageProps {
  placeholder: string;
  onPress: (text: string) => void;
}

/** Where the customer writes. */
export function ChatBotInputMessage({ placeholder, onPress }: InputMessageProps) {
  const { color } = useTheme();
  const [text, setText] = useState('');
  const canSend = text.trim() !== '';
  function send() {
    if (!canSend) return;
    onPress(text.trim());
    setText('');
  }
  return (
    <Bar>
      <Box hasText={canSend}>
        <Input
          multiline
          submitBehavior="blurAndSubmit"
          returnKeyType="send"
          placeholder={placeholder}
          placeholderTextColor={color.gray}
          {...fieldNamed(placeholder, { value: text, placeholder })}
          value={text}
          onChangeText={setText}
          onSubmitEditing={send}
        />
        <Send accessibilityLabel={Localized.strings.chat.send} disabled={!canSend} onPress={send}>
          <AssetImage
            value={canSend ? 'icon.chatBot.submitChatBot' : 'icon.chatBot.submitChatBotDisable'}
            height={24}
          />
        </Send>
      </Box>
    </Bar>
  );
}

const Bar = styled(View)(({ color }) => ({
  paddingTop: 8,
  paddingHorizontal: 16,
  paddingBottom: 20,
  backgroundColor: color.white,
  boxShadow: `0 -9px 8px ${color.grayLight}66`,
}));
const Box = styled(View)<{ hasText: boolean }>(({ border, color }, { hasText }) => ({
  minHeight: 56,
  flexDirection: 'row',
  alignItems: 'center',
  paddingLeft: 12,
  borderWidth: 1.5,
  borderColor: hasText ? color.chatBot.buttonText : 'transparent',
  borderRadius: border.radiusLarge,
  backgroundColor: hues.quiet,
}));
const Input = styled(TextInput)(({ color, fontFamily }) => ({
  flex: 1,
  maxHeight: 96,
  paddingVertical: 12,
  color: color.black,
  fontFamily: fontFamily.chatbot.regular,
  fontSize: 16,
}));
const Send = styled(Touchable)({ width: 44, height: 44, alignItems: 'center', justifyContent: 'center' });
