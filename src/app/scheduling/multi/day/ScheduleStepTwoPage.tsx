import { clock, useNow } from '@zq-bc/ports';
import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import { Root, Scroll } from '~/app/components/layout';
import { Container } from '~/app/core/container';
import { Navigation } from '~/app/core/navigation';
import type { PageProps } from '~/app/core/page';
import { useContainer } from '~/app/core/StateContainer';
import { styled } from '~/app/core/theme';
import {
  AnimatedCircleHeader,
  LeaveFlow,
  ScheduleEmptyInformation,
  ScheduleHeaderTitle,
} from '../../components';
import { ScheduleProvider } from '../../state/ScheduleProvider';
import type { ChosenService } from '../MultiBookingParams';
import { multiBookingEvents } from '../multiBookingEvents';
import { leavingEvents, ScheduleStepAction } from '../ScheduleStepAction';
import { ScheduleNumberOfSelected } from './ScheduleNumberOfSelected';

const leaving = leavingEvents('schedulesteptwo');

/** Step two: for how many people. The days load meanwhile. */
export function ScheduleStepTwoPage({ route: { params } }: PageProps<'ScheduleStepTwoPage'>) {
  return params?.service === undefined ? <LeaveFlow /> : <NumberStep {...params} />;
}

function NumberStep(params: ChosenService) {
  const { service, serviceName, maxMulti } = params;
  const largest = useContainer(ScheduleProvider, state => state.maxMulti);
  const isKnown = !largest.loading && !largest.error;
  const [number, setNumber] = useState(0);
  const provider = Container.get(ScheduleProvider);
  const texts = provider.getScheduleStrings.stepTwo;

  // The next step says that they are missing, and asks again.
  const loadDays = useEffectEvent(() => provider.getMaxDaysToScheduleMulti(service).catch(() => {}));
  const today = useNow(clock.today);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another day has others
  useEffect(() => void loadDays(), [today]);

  return (
    <Root>
      <Scroll>
        <AnimatedCircleHeader title={texts.circleHeaderTitle} numberOfSteps={5} stepNumber={2} />
        <StepBody>
          <ScheduleHeaderTitle content={texts.title} />
          <ScheduleNumberOfSelected
            numberOfSchedule={isKnown ? largest.data : maxMulti}
            numberSelected={chosen => {
              multiBookingEvents.numberChosen(serviceName, chosen);
              setNumber(chosen);
            }}
          />
          {largest.error && (
            <ScheduleEmptyInformation
              info={texts.failed}
              onRetry={() => provider.getMaxMulti().catch(() => {})}
            />
          )}
        </StepBody>
      </Scroll>
      <ScheduleStepAction
        disabledNextBtn={number === 0}
        onTapNext={() => {
          multiBookingEvents.numberConfirmed(serviceName, number);
          Navigation.navigate('ScheduleStepThreePage', { ...params, numberOfSchedule: number });
        }}
        {...leaving}
      />
    </Root>
  );
}

/** What a step asks, away from the page's edges. */
export const StepBody = styled(View)(({ spacing }) => ({ padding: spacing.xLarge }));
