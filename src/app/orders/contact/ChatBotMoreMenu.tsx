/*
 * Draws a pressable card with icon, label and chevron that hands its press to the caller. What the
 * press opens is decided there, and so is whether the card keeps a margin of its own.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { useLeadingPress } from '~/app/components/button';
import { Touchable } from '~/app/components/touchable';
import { styledText } from '~/app/components/typography';
import { Localized } from '~/app/core/texts';
import { hues, styled } from '~/app/core/theme';

/**
 * Goes to `useLeadingPress` together with the caller's handler, so the card gets the hook's
 * handler and not `onPress` itself.
 */
const DOUBLE_TAP = 200;

interface ChatBotMoreMenuProps {
  /**
   * `memo` compares this by identity: a new arrow function on each render of the parent renders
   * the card again.
   */
  onPress: () => void;
  /** Brings its own side gutters. */
  marginHorizontal: boolean;
}

/** The way into the chat. */
export const ChatBotMoreMenu = memo(function ChatBotMoreMenu({
  onPress,
  marginHorizontal,
}: ChatBotMoreMenuProps) {
  return (
    <Card
      accessibilityRole="button"
      isInset={marginHorizontal}
      onPress={useLeadingPress(onPress, DOUBLE_TAP)}
    >
      <Start>
        <IconGround>
          <AssetImage value="icon.chatBot.messagesBubble" size="xsmall" />
        </IconGround>
        <Label>{Localized.strings.chat.startChat}</Label>
      </Start>
      <AssetImage value="icon.atomic.chevronRightBlack" size="xsmall" />
    </Card>
  );
});

/**
 * Without the inset the margin is 0, for parents that already have gutters.
 */
const Card = styled(Touchable)<{ isInset: boolean }>(({ color, spacing }, { isInset }) => ({
  minHeight: 80,
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
  marginHorizontal: isInset ? spacing.gutter : 0,
  padding: 20,
  borderRadius: 4,
  backgroundColor: color.white,
  boxShadow: `0 2px 8px ${color.grayLight}`,
}));
/**
 * Takes the width that is left, which pushes the chevron to the right edge.
 */
const Start = styled(View)({ flex: 1, flexDirection: 'row', alignItems: 'center', gap: 10 });
const IconGround = styled(View)(({ color }) => ({
  padding: 10,
  borderRadius: 10,
  backgroundColor: color.brand.lightest,
}));
const Label = styledText('medium', 'bold', { flexShrink: 1, color: hues.ink });
