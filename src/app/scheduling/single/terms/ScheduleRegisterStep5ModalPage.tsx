import { useState } from 'react';
import { View } from 'react-native';
import { Button } from '~/app/components/button';
import { Root, Scroll } from '~/app/components/layout';
import { H1 } from '~/app/components/typography';
import { Navigation, useClosePage } from '~/app/core/navigation';
import type { PageParams, PageProps } from '~/app/core/page';
import { Localized } from '~/app/core/texts';
import { ButtonContainer, LeaveFlow, useStepVisit } from '../../components';
import { singleBookingEvents, singleBookingSteps } from '../singleBookingEvents';
import { TermRow } from './TermRow';
import { useBooking } from './useBooking';

/** Asks for the customer's consent, and books. */
export function ScheduleRegisterStep5ModalPage({
  route: { params },
}: PageProps<'ScheduleRegisterStep5Modal'>) {
  return params?.phoneState === undefined ? <LeaveFlow /> : <Terms {...params} />;
}

function Terms(params: PageParams<'ScheduleRegisterStep5Modal'>) {
  const { forMe, analyticsScheduleType } = params;
  const [isPolicyAccepted, setPolicyAccepted] = useState(false);
  const [areTermsAccepted, setTermsAccepted] = useState(false);
  const { isSending, isRefused, book } = useBooking(params);
  const closePage = useClosePage();
  useStepVisit(singleBookingSteps.terms(analyticsScheduleType, forMe));

  const cancel = () => {
    singleBookingEvents.termsRefused(analyticsScheduleType, forMe);
    closePage();
  };
  const confirm = () => {
    singleBookingEvents.termsAccepted(analyticsScheduleType, forMe);
    if (isPolicyAccepted && areTermsAccepted) book();
  };

  const { terms, general } = Localized.strings;
  return (
    <Root>
      <Scroll contentContainerStyle={{ padding: 16, gap: 8 }}>
        <H1>{terms.modalStrings.modalTitle}</H1>
        <TermRow
          text={terms.modalStrings.readPolicyTerms}
          term={terms.politicTerms}
          isAccepted={isPolicyAccepted}
          onChange={setPolicyAccepted}
          analyticsScheduleType={analyticsScheduleType}
        />
        <TermRow
          text={terms.modalStrings.readUseTerms}
          term={terms.generalTerms}
          isAccepted={areTermsAccepted}
          onChange={setTermsAccepted}
          analyticsScheduleType={analyticsScheduleType}
          mgVertical
        />
        {isRefused && (
          <Button.Lightest
            expanded
            text={Localized.strings.schedule.registerStep5.otherHours}
            // That step is still open. Its hours have been asked for anew, and all that was typed is kept.
            onTap={() => Navigation.navigate('ScheduleRegisterStep3Page', params)}
          />
        )}
      </Scroll>
      <ButtonContainer>
        <View style={{ flexDirection: 'row', gap: 8 }}>
          <View style={{ flex: 1 }}>
            <Button.BlackInWhite onlyText expanded text={general.cancel} onTap={cancel} />
          </View>
          <View style={{ flex: 1 }}>
            <Button.Pure
              expanded
              text={general.continue}
              loading={isSending}
              disabled={!isPolicyAccepted || !areTermsAccepted}
              onTap={confirm}
            />
          </View>
        </View>
      </ButtonContainer>
    </Root>
  );
}
