import { clock } from '@zq-bc/ports';
import dayjs from 'dayjs';
import { type ReactNode, useEffect, useState } from 'react';
import { Text, View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { Localized } from '~/app/core/texts';
import { styled, useTheme } from '~/app/core/theme';
import { SlideIn } from './SlideIn';

interface CardBubbleProps {
  isUser?: boolean;
  /** Points at who speaks, where somebody else spoke before. */
  showTip?: boolean;
  showLogo?: boolean;
  createdAt: Date;
  children: ReactNode;
}

const MINUTE = 60_000;

/** "há alguns segundos" while a message is new, then when it came. */
function useTimeLabel(createdAt: Date): string {
  const [isNew, setIsNew] = useState(() => dayjs(clock.now()).isSame(createdAt, 'minute'));
  useEffect(() => {
    const timer = setTimeout(() => setIsNew(false), MINUTE);
    return () => clearTimeout(timer);
  }, []);
  return isNew ? Localized.strings.chat.now : dayjs(createdAt).format('HH:mm');
}

/** A speech bubble, at the left for the service and at the right for the customer. */
export function CardBubble({ isUser = false, showTip, showLogo, createdAt, children }: CardBubbleProps) {
  const { theme } = useTheme();
  const time = useTimeLabel(createdAt);
  const brand = theme === 'calmitov' ? 'calmitovLogo' : 'calmiquorLogo';
  return (
    <SlideIn fromRight={isUser}>
      {showLogo && (
        <AssetImage
          value={`image.custom.zolt.${brand}`}
          height={27.5}
          style={{ marginTop: 10, marginLeft: 8 }}
        />
      )}
      <Row isUser={isUser}>
        <Bubble isUser={isUser} showTip={showTip}>
          {children}
          <Time isUser={isUser}>{time}</Time>
        </Bubble>
      </Row>
    </SlideIn>
  );
}

interface Side {
  isUser: boolean;
}
const Row = styled(View)<Side>((_theme, { isUser }) => ({
  flexDirection: isUser ? 'row-reverse' : 'row',
  marginTop: 8,
  marginLeft: isUser ? 40 : 8,
  marginRight: isUser ? 8 : 40,
}));
const Bubble = styled(View)<Side & { showTip?: boolean }>(
  ({ border, color, cssShadow }, { isUser, showTip }) => ({
    flexShrink: 1,
    minWidth: 150,
    padding: 12,
    borderRadius: border.radiusLarge,
    [isUser ? 'borderTopRightRadius' : 'borderTopLeftRadius']: showTip ? 0 : border.radiusLarge,
    backgroundColor: isUser ? color.chatBot.dark : color.chatBot.light,
    boxShadow: cssShadow.redesign.both.boxShadow,
  }),
);
const Time = styled(Text)<Side>(({ color, fontFamily, spacing }, { isUser }) => ({
  alignSelf: 'flex-end',
  marginTop: spacing.small,
  color: isUser ? color.white : color.chatBot.gray,
  fontFamily: fontFamily.chatbot.regular,
  fontSize: 12,
}));
