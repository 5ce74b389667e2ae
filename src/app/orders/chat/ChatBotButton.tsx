import { AssetImage } from '~/app/components/asset-image';
import { Touchable } from '~/app/components/touchable';
import { styledText } from '~/app/components/typography';
import { styled, useTheme } from '~/app/core/theme';

interface ChatBotButtonProps {
  label: string;
  onPress: () => void;
  /** Stands as an answer in the conversation. */
  suggestion?: boolean;
}

export function ChatBotButton({ label, onPress, suggestion }: ChatBotButtonProps) {
  const { color } = useTheme();
  return (
    <Area suggestion={suggestion} accessibilityRole="button" onPress={onPress}>
      <Label>{label}</Label>
      {suggestion && (
        <AssetImage
          value="icon.atomic.chevronRight"
          style={{ width: 16, height: 16, tintColor: color.chatBot.buttonText }}
        />
      )}
    </Area>
  );
}

const Area = styled(Touchable)<{ suggestion?: boolean }>(({ border, color, cssShadow }, { suggestion }) => ({
  minHeight: 44,
  flexDirection: 'row',
  alignItems: 'center',
  alignSelf: 'flex-start',
  gap: 8,
  paddingVertical: 10,
  paddingHorizontal: 15,
  marginRight: 8,
  borderRadius: border.radiusLarge,
  ...(suggestion
    ? {
        marginTop: 8,
        marginLeft: 8,
        backgroundColor: color.chatBot.light,
        boxShadow: cssShadow.redesign.both.boxShadow,
      }
    : { borderWidth: 1, borderColor: color.chatBot.buttonText }),
}));
const Label = styledText('small', 'bold', ({ color }) => ({
  flexShrink: 1,
  color: color.chatBot.buttonText,
}));
