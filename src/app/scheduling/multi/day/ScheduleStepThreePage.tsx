import { useEffect, useState } from 'react';
import { Root, VSeparator } from '~/app/components/layout';
import { Container } from '~/app/core/container';
import { Navigation } from '~/app/core/navigation';
import type { PageProps } from '~/app/core/page';
import { useContainer } from '~/app/core/StateContainer';
import { useTheme } from '~/app/core/theme';
import {
  AnimatedCircleHeader,
  LeaveFlow,
  ScheduleEmptyInformation,
  ScheduleHeaderTitle,
  ScheduleShimmer,
} from '../../components';
import type { ScheduleDayToSchedule } from '../../state/records';
import { ScheduleProvider } from '../../state/ScheduleProvider';
import type { ChosenNumber } from '../MultiBookingParams';
import { multiBookingEvents } from '../multiBookingEvents';
import { leavingEvents, ScheduleStepAction } from '../ScheduleStepAction';
import { ScheduleDateSelected } from './ScheduleDateSelected';

const leaving = leavingEvents('schedulestepthree');

/** Step three: on which day. */
export function ScheduleStepThreePage({ route: { params } }: PageProps<'ScheduleStepThreePage'>) {
  return params?.numberOfSchedule === undefined ? <LeaveFlow /> : <DayStep {...params} />;
}

function DayStep(params: ChosenNumber) {
  const { service, serviceName } = params;
  const provider = Container.get(ScheduleProvider);
  const { data, loading, error } = useContainer(ScheduleProvider, state => state.maxDaysToScheduleMulti);
  const [isWaiting, setWaiting] = useState(true);
  const [chosen, setChosen] = useState<ScheduleDayToSchedule>();
  const days = data?.scheduleGetMaxDaysToSchedule.daysToSchedule ?? [];
  // It may be over meanwhile.
  const day = days.find(({ date }) => date === chosen?.date);
  const { spacing } = useTheme();
  const { stepThree: texts, components } = provider.getScheduleStrings;

  // The next step must know how stores can be looked for.
  useEffect(() => {
    const done = () => setWaiting(false);
    Container.get(ScheduleProvider).getFeatureFlagNeighborhoodSearch().then(done, done);
  }, []);

  const tell = ({ date }: ScheduleDayToSchedule) => multiBookingEvents.dayChosen(serviceName, date);
  const retry = () => provider.getMaxDaysToScheduleMulti(service).catch(() => {});
  const notice = error ? (
    <ScheduleEmptyInformation info={texts.failed} onRetry={retry} />
  ) : (
    <ScheduleEmptyInformation info={components.scheduleDateSelected.empty} />
  );
  return (
    <Root>
      <ScheduleDateSelected
        daysToSchedule={days}
        dateSelected={pressed => {
          tell(pressed);
          setChosen(pressed);
        }}
        header={
          <>
            <AnimatedCircleHeader title={texts.circleHeaderTitle} numberOfSteps={5} stepNumber={3} />
            <ScheduleHeaderTitle content={texts.title} isPadding />
            <VSeparator height={spacing.gutter} />
          </>
        }
        placeholder={loading ? <ScheduleShimmer /> : notice}
      />
      <ScheduleStepAction
        disabledNextBtn={!day || isWaiting}
        onTapNext={() => {
          if (!day) return;
          tell(day);
          Navigation.navigate('ScheduleStepFourPage', { ...params, dateSelected: day });
        }}
        {...leaving}
      />
    </Root>
  );
}
