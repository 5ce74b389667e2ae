import { Announced } from '@zq-bc/design-system';
import { type ReactNode, useEffect, useState } from 'react';
import { View } from 'react-native';
import { Button } from '~/app/components/button';
import { styledText } from '~/app/components/typography';
import { useRetryOnReturn } from '~/app/core/query';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';

interface ScheduleEmptyInformationProps {
  info: ReactNode;
  /** Another try, after a failure. It comes by itself when the customer is back, or online again. */
  onRetry?: () => unknown;
  /** What the customer can do about it */
  action?: { text: string; onTap: () => unknown };
}

/** Says that there is nothing to choose. */
export function ScheduleEmptyInformation({ info, onRetry, action }: ScheduleEmptyInformationProps) {
  // What has just failed would fail again.
  const [isShown, setShown] = useState(false);
  useEffect(() => setShown(true), []);
  useRetryOnReturn(isShown && onRetry !== undefined && onRetry);
  const button = action ?? (onRetry && { text: Localized.strings.placeholder.error.button, onTap: onRetry });
  return (
    <Frame>
      <Announced>
        <Info>{info}</Info>
      </Announced>
      {button && <Button.Secondary text={button.text} onTap={() => void button.onTap()} />}
    </Frame>
  );
}

const Frame = styled(View)(({ spacing }) => ({
  alignItems: 'center',
  gap: spacing.medium,
  marginTop: 2 * spacing.xGutter,
  marginBottom: spacing.medium,
}));

const Info = styledText('medium', 'bold', ({ color, spacing }) => ({
  textAlign: 'center',
  marginHorizontal: spacing.gutter,
  color: color.black,
}));
