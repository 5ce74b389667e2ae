import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Button } from '~/app/components/button';
import { Root, Scroll } from '~/app/components/layout';
import { Container } from '~/app/core/container';
import { addTestId } from '~/app/core/format';
import { Navigation } from '~/app/core/navigation';
import type { PageProps } from '~/app/core/page';
import { useContainer } from '~/app/core/StateContainer';
import { AuthProvider, UserProvider } from '~/app/core/session';
import { Localized } from '~/app/core/texts';
import {
  AnimatedCircleHeader,
  ButtonContainer,
  getServiceTypeInfo,
  ScheduleEmptyInformation,
  ScheduleShimmer,
  TestCardOption,
  useStepVisit,
} from '../../components';
import { HeaderTitle } from '../../dashboard/HeaderTitle';
import type { ScheduleService } from '../../state/records';
import { BookingDraft } from '../BookingDraft';
import { singleBookingEvents, singleBookingSteps } from '../singleBookingEvents';
import { announceService } from './announceService';
import { readServiceLink } from './readServiceLink';
import { useServices } from './useServices';

/** Only these warn of something in their details. */
const codesWithWarning = [9999984, 9999981];

function subtitleOf(type: string): string | undefined {
  const { subtitle1, subtitle2, subtitle3, subtitle4 } = Localized.strings.schedule.registerStep1;
  const subtitles: Record<string, string> = {
    covid_test: subtitle1,
    rapid_test: subtitle1,
    vacine: subtitle2,
    service: subtitle3,
    combo: subtitle4,
  };
  return subtitles[type];
}

/** Chooses what one person books. */
export function ScheduleRegisterStep1Page({ route: { params = {} } }: PageProps<'ScheduleRegisterStep1'>) {
  const { deeplink, cardType = '' } = params;
  const { type, serviceId } = deeplink ? readServiceLink(deeplink) : { type: cardType, serviceId: undefined };
  const { services, isLoading, hasFailed, retry } = useServices(type, params.cardData);
  const [selected, setSelected] = useState<string>();
  const firstName = useContainer(UserProvider, () => Container.get(UserProvider).getUserFirstName());
  const { registerStep1 } = Localized.strings.schedule;
  useStepVisit(singleBookingSteps.service(type));

  const select = (service: ScheduleService) => {
    announceService(service, type);
    setSelected(service.id);
  };
  // What was typed for the last booking is no concern of this one.
  useEffect(() => Container.get(BookingDraft).clear(), []);

  const linked = useRef(serviceId);
  const selectLinked = useEffectEvent(() => {
    const service = services.find(({ id, active }) => id === linked.current && active === 'active');
    if (services.length > 0) linked.current = undefined;
    if (service) select(service);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: a link names a service that is known once the list is there
  useEffect(() => selectLinked(), [services]);

  const renderBottomSheet = ({ name, description, serviceDetails, code }: ScheduleService) => {
    singleBookingEvents.serviceExplained(type, name);
    Navigation.showOverlay('ScheduleBottomSheetWithWarning', {
      title: name,
      description: description ?? undefined,
      longDescription: serviceDetails?.longDescription ?? undefined,
      warningText: (codesWithWarning.includes(Number(code)) && serviceDetails?.message) || undefined,
      analyticsScheduleType: type,
      handleCloseBottomsheet: () => singleBookingEvents.serviceStepShown(type),
    });
  };

  const navigateToNextStep = () => {
    if (!Container.get(UserProvider).isLogged()) {
      void Container.get(AuthProvider).navigateToLogin();
      return;
    }
    const service = services.find(({ id }) => id === selected);
    if (!service) return;
    singleBookingEvents.serviceConfirmed(type, service.name);
    Navigation.push('ScheduleRegisterStep2Page', {
      ...params,
      service,
      cardType: type,
      cardData: services,
      analyticsScheduleType: type,
      topBar: { title: { text: getServiceTypeInfo(type)?.title } },
    });
  };

  const { general, automationTestId, scheduleFlow } = Localized.strings;
  const subtitle = subtitleOf(type);
  return (
    <Root>
      <Scroll contentContainerStyle={{ flexGrow: 1 }}>
        <AnimatedCircleHeader
          title={registerStep1.presentationForUser(firstName)}
          subtitle={registerStep1.scheduleYourTest}
          stepNumber={1}
          numberOfSteps={4}
        />
        {subtitle && <HeaderTitle isInset>{subtitle}</HeaderTitle>}
        {services
          .filter(({ active }) => active === 'active')
          .map(service => (
            <TestCardOption
              key={service.id}
              type={service.name}
              description={service.serviceDetails?.shortDescription}
              tags={service.serviceDetails?.tags ?? []}
              selected={service.id === selected}
              cardType={params.cardType}
              onPressInfo={() => renderBottomSheet(service)}
              onPressRadio={() => select(service)}
            />
          ))}
        {services.length === 0 &&
          (isLoading ? (
            <ScheduleShimmer />
          ) : hasFailed ? (
            <ScheduleEmptyInformation info={scheduleFlow.stepOne.failed} onRetry={retry} />
          ) : (
            <ScheduleEmptyInformation info={scheduleFlow.stepOne.empty} />
          ))}
      </Scroll>
      <ButtonContainer>
        <Button.Pure
          expanded
          text={general.continue}
          disabled={!selected}
          onTap={navigateToNextStep}
          {...addTestId(automationTestId.scheduling.buttonStepsSchedule(general.continue))}
        />
      </ButtonContainer>
    </Root>
  );
}
