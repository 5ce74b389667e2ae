import { View } from 'react-native';
import { Root, Scroll } from '~/app/components/layout';
import { Navigation } from '~/app/core/navigation';
import type { PageParams, PageProps } from '~/app/core/page';
import { Localized } from '~/app/core/texts';
import { AnimatedCircleHeader, LeaveFlow, useStepVisit } from '../../components';
import { HeaderTitle } from '../../dashboard/HeaderTitle';
import { SchedulesCard } from '../../dashboard/SchedulesCard';
import { singleBookingEvents, singleBookingSteps } from '../singleBookingEvents';

/** Asks for whom the booking is. */
export function ScheduleRegisterStep4Page({ route: { params } }: PageProps<'ScheduleRegisterStep4Page'>) {
  return params?.store === undefined ? <LeaveFlow /> : <PersonStep {...params} />;
}

function PersonStep(params: PageParams<'ScheduleRegisterStep4Page'>) {
  const { store, analyticsScheduleType } = params;
  useStepVisit(singleBookingSteps.person(analyticsScheduleType));

  const choose = (forMe: boolean) => () => {
    singleBookingEvents.personChosen(analyticsScheduleType, forMe);
    Navigation.showModal('ScheduleRegisterStep4Modal', { ...params, forMe });
  };
  return (
    <Root>
      <Scroll>
        <AnimatedCircleHeader
          title={Localized.strings.schedule.registerStep4.title}
          subtitle={Localized.strings.schedule.registerStep4.subtitle}
          stepNumber={4}
          numberOfSteps={4}
        />
        <HeaderTitle isInset>{Localized.strings.schedule.registerStep4.person}</HeaderTitle>
        <View style={{ paddingHorizontal: 16 }}>
          <SchedulesCard isActive cardType="forMe" onPress={choose(true)} />
          {String(store.flag_version_api) === '0' && (
            <SchedulesCard isActive cardType="forOther" onPress={choose(false)} />
          )}
        </View>
      </Scroll>
    </Root>
  );
}
