/*
 * Shows a neutral message bar that opens the chat when pressed. Children take the place of the
 * usual text, which is then left undefined so that the two don't appear together.
 */
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { navigate } from '../../core/navigation';
import { MessageBar } from '../../kit/MessageBar';
import { useThemeContext } from '../../kit/theme';

interface HelpBarProps {
  /** In place of the usual words */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  onPress?: () => void;
}

/** Leads to the programme's chat. */
export function HelpBar({ children, style, onPress }: HelpBarProps) {
  const { greys } = useThemeContext().theme.colorsZolt;
  return (
    <MessageBar
      status="neutral"
      icon="question-circle"
      iconColor={greys.grey5}
      showIconNavigation
      text={children ? undefined : 'Precisa de ajuda?<br>Fale com a gente pelo chat.'}
      style={style}
      onPress={() => {
        // Runs before the navigation, so a caller can report the press while its own screen is
        // still in front. It adds to the navigation and doesn't replace it.
        onPress?.();
        navigate('ChatBotPage');
      }}
    >
      {children}
    </MessageBar>
  );
}
