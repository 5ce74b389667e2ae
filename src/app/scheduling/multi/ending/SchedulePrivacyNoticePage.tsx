import { useTitleFocus } from '@zq-bc/design-system';
import { toTypedPeople } from '@zq-bc-healthhub/business-impl/contracts';
import { useState } from 'react';
import { CheckboxField } from '~/app/components/checkbox-field';
import { Form } from '~/app/components/form';
import { Root, Scroll } from '~/app/components/layout';
import { Link, styledText } from '~/app/components/typography';
import { Container } from '~/app/core/container';
import { FlashMessageLayoutType, showError } from '~/app/core/messages';
import { Navigation, usePageKey } from '~/app/core/navigation';
import type { PageProps } from '~/app/core/page';
import { Localized } from '~/app/core/texts';
import { LeaveFlow, ScheduleHeaderTitle, useBookingSubmission } from '../../components';
import { BookingDraft } from '../../single/BookingDraft';
import { multiSteps, showNewBooking } from '../../state/dashboardWays';
import type { SchedulingResult } from '../../state/records';
import { tellBooked } from '../../state/tellBooked';
import { StepBody } from '../day/ScheduleStepTwoPage';
import type { AnsweredBooking, EnteredPeople } from '../MultiBookingParams';
import { ScheduleStepAction } from '../ScheduleStepAction';

const tellError = (message: string) => showError(message, { typeOfLayout: FlashMessageLayoutType.MODERN });

/** Who then chooses other hours types nobody's data again. */
function keepPeople({ schedules, infoPersonResponsible: responsible }: EnteredPeople): void {
  const people = toTypedPeople(schedules, responsible).map(person => ({
    ...person,
    useUserLogginData: false,
  }));
  Container.get(BookingDraft).keepPeople(people, responsible);
}

/** The steps give way to the new booking. */
function showBooked(booking: AnsweredBooking): void {
  const leftButtons = [{ id: '0', icon: 'icon.atomic.close', onTap: showNewBooking }];
  const topBar = { ...booking.topBar, leftButtons };
  Container.get(BookingDraft).clear();
  Navigation.endFlow(Navigation.keyOf(multiSteps), multiSteps, 'ScheduleRegisterMultiSuccessPage', {
    ...booking,
    topBar,
  });
}

/** Asks for the consent to use everybody's data, and books. */
export function SchedulePrivacyNoticePage({ route: { params } }: PageProps<'SchedulePrivacyNoticePage'>) {
  return params?.schedules === undefined ? <LeaveFlow /> : <SchedulePrivacyNotice {...params} />;
}

function SchedulePrivacyNotice(params: EnteredPeople) {
  const { schedules, infoPersonResponsible, dateSelected, service, storeId } = params;
  const key = usePageKey();
  const isOpen = () => key !== undefined && Navigation.isOpen(key);
  const [agreed, setAgreed] = useState(false);
  const texts = Localized.strings.scheduleFlow.privacyNotice;

  const showResult = (saveScheduling: SchedulingResult | undefined, isFlowOpen: boolean) => {
    if (saveScheduling?.success) {
      if (isFlowOpen) showBooked({ ...params, saveScheduling });
      else tellBooked();
      return;
    }
    if (isFlowOpen) Container.get(BookingDraft).handleRefusal();
    if (isOpen()) Navigation.navigate('ScheduleRegisterMultiSuccessPage', { ...params, saveScheduling });
    else tellError(saveScheduling?.message || texts.genericError);
  };
  const request = {
    infoPersonResponsible,
    schedules,
    scheduleDate: dateSelected.date,
    serviceId: service,
    storeId,
  };
  const { isSending, book } = useBookingSubmission({
    firstStep: 'ScheduleStepOnePage',
    send(provider, ...hooks) {
      keepPeople(params);
      return provider.createScheduleMulti(request, ...hooks);
    },
    onAnswer: showResult,
    typeOfLayout: FlashMessageLayoutType.MODERN,
  });

  const { field } = texts.form.agreed;
  return (
    <Root>
      <Scroll>
        <StepBody>
          <ScheduleHeaderTitle ref={useTitleFocus()} content={texts.title} size="xLarge" />
          <Notice>
            {texts.disclaimer.part1}
            <Link role="link" onPress={() => Navigation.showOverlay('SchedulePrivacyNoticeModalPage')}>
              {texts.disclaimer.part2}
            </Link>
          </Notice>
          <Form>
            <Form.Field name={field}>
              <CheckboxField
                id={field}
                radius="radiusXXLarge"
                onValueChange={(_id, isTicked) => setAgreed(isTicked)}
              >
                {texts.agreed}
              </CheckboxField>
            </Form.Field>
          </Form>
        </StepBody>
      </Scroll>
      <ScheduleStepAction disabledNextBtn={!agreed} onLoading={isSending} onTapNext={book} />
    </Root>
  );
}

const Notice = styledText('small', 'regular', ({ color, spacing }) => ({
  marginVertical: spacing.gutter,
  color: color.grayDark,
  lineHeight: 22,
}));
