/*
 * The third of four steps in booking for one person: it loads the store's days, lets the customer
 * choose a day and an hour, and hands both to the next page. Until there are days, it shows a
 * shimmer while loading or a message with a retry after a failure. The hours are worked out on
 * each render from the days, the selected day and the current time, so a choice can lapse while
 * the page is open.
 */
import { Announced } from '@zq-bc/design-system';
import { toCalendarDay, useMinute } from '@zq-bc/ports';
import {
  bookingNotices,
  getHoursAvailableToSchedule,
  hoursAt,
} from '@zq-bc-healthhub/business-impl/contracts';
import { type ComponentRef, useEffect, useRef, useState } from 'react';
import { type ScrollView, View } from 'react-native';
import { WarnContainer } from '~/app/components/bottom-sheet';
import { Button } from '~/app/components/button';
import { Root, Scroll } from '~/app/components/layout';
import { InputCaptionError } from '~/app/components/typography';
import { AN_EXPLANATION, FlashMessageService, FlashMessageType } from '~/app/core/messages';
import { Navigation } from '~/app/core/navigation';
import type { PageParams, PageProps } from '~/app/core/page';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import {
  AnimatedCircleHeader,
  ButtonContainer,
  IconMessage,
  LeaveFlow,
  ScheduleEmptyInformation,
  ScheduleShimmer,
  useStepVisit,
} from '../../components';
import { singleBookingEvents, singleBookingSteps } from '../singleBookingEvents';
import { ScheduleCalendar } from './ScheduleCalendar';
import { ScheduleHours } from './ScheduleHours';
import type { SingleDay } from './SingleDay';
import { useStoreDays } from './useStoreDays';

const Section = styled(View)(({ spacing }) => ({ paddingHorizontal: spacing.medium }));

/** Says why nothing can be chosen on the day that the customer had in mind, which is no failure. */
function tellFullDay(days: readonly SingleDay[], day: string): void {
  // An empty list reads as closed; a list with hours but none free reads as full. One free hour is
  // enough for no message at all.
  const hours = getHoursAvailableToSchedule(days, day);
  if (hours.some(({ available }) => available)) return;
  FlashMessageService.show({
    type: FlashMessageType.Info,
    message:
      hours.length > 0
        ? Localized.strings.schedule.registerStep3.full
        : Localized.strings.schedule.registerStep3.closed,
    messageDuration: AN_EXPLANATION,
    offsetHeight: 80,
  });
}

/** Chooses the day and the hour. */
export function ScheduleRegisterStep3Page({ route: { params } }: PageProps<'ScheduleRegisterStep3Page'>) {
  // The hooks sit in DayStep, so nothing is loaded or reported when the page is opened without a
  // store.
  return params?.store === undefined ? <LeaveFlow /> : <DayStep {...params} />;
}

function DayStep(params: PageParams<'ScheduleRegisterStep3Page'>) {
  const { store, datePreSelected, minDate, analyticsScheduleType } = params;
  const [day, setDay] = useState(datePreSelected);
  // What was pressed, kept even after that hour has gone. The button and the next step go by hour
  // below; a chosenHour without an hour is what brings up the notice above the button.
  const [chosenHour, setChosenHour] = useState<string>();
  // The loaded days are judged by the selected day, which is the preselected one until the
  // customer presses another.
  const { days, isLoading, retry } = useStoreDays(store.id, found => tellFullDay(found, day));
  const now = useMinute();
  const today = toCalendarDay(now);
  // Comparing texts works because the year comes first and the parts have fixed lengths:
  // "2024-05-10" < "2024-05-11". With those as minDate and today, the calendar starts at the 11th.
  const isFirstOver = minDate < today;
  const hours = hoursAt(now, days, day);
  // An hour that is over, or that somebody else has taken meanwhile, is no choice any more.
  const hour = hours.find(entry => entry.available && entry.hour === chosenHour)?.hour;
  const page = useRef<ComponentRef<typeof ScrollView>>(null);
  // A ref, because a new position needs no new render; the scrolling reads it when its timer
  // fires.
  const hoursTop = useRef(0);
  useStepVisit(singleBookingSteps.day(analyticsScheduleType));

  // biome-ignore lint/correctness/useExhaustiveDependencies: the hours of another day come into view
  useEffect(() => {
    // The wait leaves time for the new content to be laid out, so that the position is up to date.
    // Another change within 100 ms, or leaving the page, cancels the scroll.
    const timer = setTimeout(() => page.current?.scrollTo({ y: hoursTop.current, animated: true }), 100);
    return () => clearTimeout(timer);
  }, [day, days]);

  const handleScheduleCalendarSelection = (pressed: string) => {
    setDay(pressed);
    // Days share the same texts for hours: a "09:00" pressed for one day would otherwise stay
    // chosen on the next if it is free there.
    setChosenHour(undefined);
    // The message is about the day that was chosen before.
    FlashMessageService.hide();
    singleBookingEvents.dayChosen(analyticsScheduleType, pressed);
  };
  const handleScheduleHourSelection = (pressed: string) => {
    setChosenHour(pressed);
    singleBookingEvents.hourChosen(analyticsScheduleType, pressed);
  };
  const navigateToNextStep = () => {
    // Also narrows the type: past this line hour is a text, as the next page needs it.
    if (!hour) return;
    singleBookingEvents.momentConfirmed(analyticsScheduleType, day, hour);
    // Everything this step was opened with goes along, with the day and the hour added. It is hour
    // that is passed, the one checked against the free hours in this render.
    Navigation.push('ScheduleRegisterStep4Page', { ...params, scheduleDate: day, scheduleHour: hour });
  };

  const { registerStep3, dashboard } = Localized.strings.schedule;
  return (
    <Root>
      <Scroll ref={page}>
        <AnimatedCircleHeader
          title={Localized.strings.schedule.registerStep3.title}
          stepNumber={3}
          numberOfSteps={4}
        />
        {!days && !isLoading && (
          <ScheduleEmptyInformation info={Localized.strings.schedule.registerStep3.failed} onRetry={retry} />
        )}
        {!days && isLoading && <ScheduleShimmer />}
        {days && (
          <>
            <Section>
              <ScheduleCalendar
                availableDaysList={days}
                selected={day}
                minDate={isFirstOver ? today : minDate}
                onChange={handleScheduleCalendarSelection}
              />
            </Section>
            <Section
              onLayout={({ nativeEvent }) => {
                // The position is relative to the parent, so this section must stay directly
                // within the scrolled content for scrollTo to land on the hours.
                hoursTop.current = nativeEvent.layout.y;
              }}
            >
              {hours.some(({ available }) => available) ? (
                <ScheduleHours schedules={hours} selectedHour={hour} onChange={handleScheduleHourSelection} />
              ) : (
                <ScheduleEmptyInformation info={Localized.strings.schedule.registerStep3.noHours} />
              )}
              <WarnContainer>
                <IconMessage icon="icon.custom.infoSchedule" type="regionWarning" bold>
                  {registerStep3.calendar.warnText}
                </IconMessage>
              </WarnContainer>
            </Section>
          </>
        )}
      </Scroll>
      <ButtonContainer>
        {chosenHour && !hour && (
          <Announced>
            <InputCaptionError style={{ marginBottom: 8 }}>{bookingNotices.hourGone}</InputCaptionError>
          </Announced>
        )}
        <Button.Pure
          expanded
          text={dashboard.unavailableRegionSchedule.continue}
          disabled={!hour}
          onTap={navigateToNextStep}
        />
      </ButtonContainer>
    </Root>
  );
}
