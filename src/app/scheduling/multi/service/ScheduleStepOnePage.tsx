import { useEffect, useEffectEvent, useState } from 'react';
import { Root, VSeparator } from '~/app/components/layout';
import { Container } from '~/app/core/container';
import { Navigation } from '~/app/core/navigation';
import type { PageProps } from '~/app/core/page';
import { useContainer } from '~/app/core/StateContainer';
import { openLogin, UserProvider } from '~/app/core/session';
import {
  AnimatedCircleHeader,
  getServiceTypeInfo,
  ScheduleEmptyInformation,
  ScheduleHeaderTitle,
  ScheduleShimmer,
} from '../../components';
import { BookingDraft } from '../../single/BookingDraft';
import type { ScheduleService } from '../../state/records';
import { ScheduleProvider } from '../../state/ScheduleProvider';
import { multiBookingEvents } from '../multiBookingEvents';
import { leavingEvents, ScheduleStepAction } from '../ScheduleStepAction';
import { ScheduleCardService } from './ScheduleCardService';

const leaving = leavingEvents('schedulestepone');

/** What the entry has handed on, or else the services of the type as the back end knows them now. */
function useServices(cardType: string, cardData?: readonly ScheduleService[]) {
  const [found, setFound] = useState<readonly ScheduleService[]>([]);
  const [isLoading, setLoading] = useState(!cardData);
  const [hasFailed, setFailed] = useState(false);
  const load = useEffectEvent(async () => {
    if (cardData) return;
    setLoading(true);
    const provider = Container.get(ScheduleProvider);
    const held = await provider.scheduleFilterServices(cardType);
    if (held) setFound(held);
    setFailed(!(await provider.getServices()));
    const newest = await provider.scheduleFilterServices(cardType);
    if (newest) setFound(newest);
    setLoading(false);
  });
  const [tries, setTries] = useState(0);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each try asks anew
  useEffect(() => void load(), [tries]);
  return { services: cardData ?? found, isLoading, hasFailed, retry: () => setTries(tries + 1) };
}

/** Step one: which service is booked. */
export function ScheduleStepOnePage({ route: { params } }: PageProps<'ScheduleStepOnePage'>) {
  const { cardType = '', cardData, serviceId } = params ?? {};
  const { services, isLoading, hasFailed, retry } = useServices(cardType, cardData);
  const [service, setService] = useState('');
  const [serviceName, setServiceName] = useState('');
  const firstName = useContainer(UserProvider, () => Container.get(UserProvider).getUserFirstName());
  // A link may name one that isn't offered, or not any more.
  const isOffered = services.some(({ id }) => id === service);
  const provider = Container.get(ScheduleProvider);
  const texts = provider.getScheduleStrings.stepOne;

  const open = useEffectEvent(() => {
    Container.get(BookingDraft).clear();
    multiBookingEvents.serviceStepShown(cardType);
    // Without an answer one person can be booked.
    provider.getMaxMulti().catch(() => {});
  });
  useEffect(() => open(), []);

  const goOn = () => {
    multiBookingEvents.serviceChosen(cardType, serviceName);
    if (!Container.get(UserProvider).isLogged()) {
      openLogin();
      return;
    }
    Navigation.navigate('ScheduleStepTwoPage', {
      ...params,
      service,
      serviceName,
      cardType,
      maxMulti: provider.state.maxMulti.data,
      topBar: { title: { text: getServiceTypeInfo(cardType)?.title ?? '' } },
    });
  };

  return (
    <Root>
      <ScheduleCardService
        data={services}
        defaultValue={serviceId}
        serviceSelected={(id, name) => {
          setService(id);
          setServiceName(name);
        }}
        header={
          <>
            <AnimatedCircleHeader
              title={texts.circleHeaderTitle(firstName)}
              subtitle={texts.circleHeaderSubTitle}
              numberOfSteps={5}
              stepNumber={1}
            />
            <ScheduleHeaderTitle content={texts.title} isPadding />
            <VSeparator />
          </>
        }
        placeholder={
          isLoading ? (
            <ScheduleShimmer />
          ) : hasFailed ? (
            <ScheduleEmptyInformation info={texts.failed} onRetry={retry} />
          ) : (
            <ScheduleEmptyInformation info={texts.empty} />
          )
        }
      />
      <ScheduleStepAction disabledNextBtn={!isOffered} onTapNext={goOn} {...leaving} />
    </Root>
  );
}
