/*
 * Shows a centred message where a list of choices would stand, marked as a status for screen
 * readers. The button below it appears if the caller hands in onRetry, so a plain lack of choices
 * and a failed load share this component and differ in that property alone.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Button } from '~/app/components/button';
import { styledText } from '~/app/components/typography';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';

interface ScheduleEmptyInformationProps {
  info: ReactNode;
  /** Another try, after a failure */
  onRetry?: () => void;
}

/** Says that there is nothing to choose. */
export const ScheduleEmptyInformation = ({ info, onRetry }: ScheduleEmptyInformationProps) => (
  <Frame>
    <Info role="status">{info}</Info>
    {onRetry && <Button.Text text={Localized.strings.placeholder.error.button} onTap={onRetry} />}
  </Frame>
);

const Frame = styled(View)(({ spacing }) => ({ alignItems: 'center', marginTop: 2 * spacing.xGutter }));

const Info = styledText('medium', 'bold', ({ color, spacing }) => ({
  textAlign: 'center',
  marginHorizontal: spacing.gutter,
  color: color.black,
}));
