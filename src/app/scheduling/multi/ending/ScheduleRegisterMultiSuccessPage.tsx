import { Announced } from '@zq-bc/design-system';
import { formatCity } from '@zq-bc-healthhub/business-impl/contracts';
import { View } from 'react-native';
import { Button } from '~/app/components/button';
import { DividerGray, Root, Scroll, VSeparator } from '~/app/components/layout';
import { Placeholder } from '~/app/components/placeholder';
import { Navigation, useClosePage } from '~/app/core/navigation';
import { type PageProps, useVisitEffect } from '~/app/core/page';
import { useContainer } from '~/app/core/StateContainer';
import { Localized } from '~/app/core/texts';
import { onBackButton } from '~/platform/backButton';
import { AnimatedCircleHeader, ButtonContainer, getServiceTypeInfo, LeaveFlow } from '../../components';
import { formatAddressToCard } from '../../details/bookingTexts';
import { showNewBooking } from '../../state/dashboardWays';
import { ScheduleProvider } from '../../state/ScheduleProvider';
import type { AnsweredBooking } from '../MultiBookingParams';
import { ScheduleSuccessDetailItem } from './ScheduleSuccessDetailItem';

/** What came of the booking. */
export function ScheduleRegisterMultiSuccessPage({
  route: { params },
}: PageProps<'ScheduleRegisterMultiSuccessPage'>) {
  if (params?.schedules === undefined) return <LeaveFlow />;
  return params.saveScheduling?.success ? <Booked {...params} /> : <Refused {...params} />;
}

/** The hours have changed, so the way on leads back to them. */
function Refused(params: AnsweredBooking) {
  const { success: texts, privacyNotice } = Localized.strings.scheduleFlow;
  const close = useClosePage();
  return (
    <Announced text={texts.refused}>
      <Root>
        <Placeholder
          type={Placeholder.Type.Generic}
          title={texts.refused}
          description={params.saveScheduling?.message || privacyNotice.genericError}
          buttonText={texts.otherHours}
          onTap={() => Navigation.navigate('ScheduleStepFourPage', params)}
          sencodaryButtonText={texts.back}
          onTapSecondary={close}
        />
      </Root>
    </Announced>
  );
}

function Booked(params: AnsweredBooking) {
  const { service, cardType, cardData = [], dateSelected, store, schedules, infoPersonResponsible } = params;
  const { success: texts } = Localized.strings.scheduleFlow;
  const services = useContainer(
    ScheduleProvider,
    state => state.scheduleServices?.scheduleGetServices?.services,
  );
  // Only the way by the health page's cards has read them all.
  const name = [...cardData, ...(services ?? [])].find(({ id }) => id === service)?.name;

  useVisitEffect(() =>
    onBackButton(() => {
      showNewBooking();
      return true;
    }),
  );
  return (
    <Root>
      <Scroll>
        <AnimatedCircleHeader
          title={texts.title}
          numberOfSteps={5}
          stepNumber={5}
          hasFinished
          icon="icon.custom.schedule.checkSucess"
        />
        <VSeparator />
        <DividerGray />
        <View style={{ padding: 16, gap: 24 }}>
          <ScheduleSuccessDetailItem
            title={texts.service}
            icon="icon.custom.schedule.taskList"
            list={[[getServiceTypeInfo(cardType)?.title2, name].filter(Boolean).join(' - ')]}
          />
          <ScheduleSuccessDetailItem
            title={texts.date}
            icon="icon.custom.schedule.calendarScheduleDetail"
            brandColor
            list={[dateSelected.dateFormat]}
          />
          {store && (
            <ScheduleSuccessDetailItem
              title={texts.store}
              icon="icon.custom.schedule.shop"
              list={[store.name, formatAddressToCard(store.address), formatCity(store.address)].filter(
                Boolean,
              )}
            />
          )}
          <ScheduleSuccessDetailItem
            title={texts.people}
            icon="icon.custom.schedule.profileUser"
            bullet
            list={schedules.map(person => `${person.hour.hour} • ${person.name}`)}
          />
          <ScheduleSuccessDetailItem
            title={texts.responsible}
            icon="icon.custom.schedule.smartphone"
            list={[infoPersonResponsible.name, infoPersonResponsible.phone ?? ''].filter(Boolean)}
          />
          <ScheduleSuccessDetailItem
            title={texts.reminders}
            icon="icon.custom.schedule.clock"
            bullet
            list={texts.reminderList}
          />
        </View>
      </Scroll>
      <ButtonContainer>
        <Button.Pure expanded text={texts.continue} onTap={showNewBooking} />
      </ButtonContainer>
    </Root>
  );
}
