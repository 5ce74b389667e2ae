import { Announced } from '@zq-bc/design-system';
import { useMessageFloor } from '@zq-bc/ports';
import { View } from 'react-native';
import { Button } from '~/app/components/button';
import { InputCaptionError } from '~/app/components/typography';
import { Navigation } from '~/app/core/navigation';
import { Localized } from '~/app/core/texts';
import { hues, styled } from '~/app/core/theme';
import { multiBookingEvents } from './multiBookingEvents';

/** Least height of the bar, which grows with its text */
export const SCHEDULE_STEP_ACTION_HEIGHT = 100;

interface ScheduleStepActionProps {
  /** Why it doesn't go on */
  notice?: string;
  onTapNext?: () => void;
  onTapCancel?: () => void;
  /** Runs when the customer gives up the booking. */
  onExitSchedule?: () => void;
  disabledNextBtn?: boolean;
  disabledCancelBtn?: boolean;
  onLoading?: boolean;
  onlyNext?: boolean;
}

/** The bar at the foot of each step. */
export function ScheduleStepAction(props: ScheduleStepActionProps) {
  const { notice, onTapNext, onTapCancel, onExitSchedule } = props;
  const { disabledNextBtn, disabledCancelBtn, onLoading, onlyNext } = props;
  const { btnNext, btnCancel } = Localized.strings.scheduleFlow.components.scheduleStepAction;
  useMessageFloor(SCHEDULE_STEP_ACTION_HEIGHT);
  const cancel = () => {
    Navigation.navigate('ScheduleCancelStepModalPage', { onExitSchedule });
    onTapCancel?.();
  };
  return (
    <Bar>
      {notice && (
        <Announced>
          <InputCaptionError style={{ width: '100%' }}>{notice}</InputCaptionError>
        </Announced>
      )}
      {!onlyNext && <Button.Text text={btnCancel} disabled={disabledCancelBtn} onTap={cancel} />}
      <Button.Pure
        text={btnNext}
        expanded={onlyNext}
        style={onlyNext && { flex: 1 }}
        disabled={disabledNextBtn}
        loading={onLoading}
        onTap={onTapNext}
      />
    </Bar>
  );
}

/** What every step's bar tells of an attempt to leave, and of leaving. */
export const leavingEvents = (step: string) => ({
  onTapCancel: () => multiBookingEvents.leavingTried(step),
  onExitSchedule: () => multiBookingEvents.left(step),
});

const Bar = styled(View)(({ color, spacing }) => ({
  width: '100%',
  minHeight: SCHEDULE_STEP_ACTION_HEIGHT,
  flexDirection: 'row',
  flexWrap: 'wrap',
  alignContent: 'center',
  alignItems: 'center',
  justifyContent: 'center',
  gap: spacing.small,
  paddingHorizontal: spacing.xGutter,
  paddingVertical: spacing.small,
  backgroundColor: color.white,
  boxShadow: `0px 12px 16px ${hues.shadow.step}`,
}));
