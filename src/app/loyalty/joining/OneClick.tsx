import { openAddress } from '@zq-bc/ports';
import { useEffect, useState } from 'react';
import { Platform, View } from 'react-native';
import { LoadingView } from '~/app/components/loading';
import { Placeholder } from '~/app/components/placeholder';
import { Container } from '~/app/core/container';
import { EnvironmentService } from '~/app/core/environment';
import { captureException } from '~/app/core/logging';
import { Navigation, useClosePage, usePageKey } from '~/app/core/navigation';
import { useRetryOnReturn } from '~/app/core/query';
import { useContainer } from '~/app/core/StateContainer';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { ZoltOneClickType } from '../codes';
import { ZoltProvider } from '../ZoltProvider';
import { findStep } from './findStep';
import { joiningEvents } from './joiningEvents';
import { leadOn } from './leadOn';
import { OneClickModal } from './OneClickModal';
import { ZoltTerms } from './ZoltTerms';

/** For the header's button. */
export function closeOneClick(pageKey: string): void {
  if (Navigation.close(pageKey)) joiningEvents.closed();
}

function callProgramme(): void {
  joiningEvents.serviceCalled();
  const phone = Container.get(EnvironmentService).getString('ZOLT_SERVICE_PHONE');
  openAddress(`${Platform.OS === 'ios' ? 'telprompt' : 'tel'}:${phone}`);
}

function retryInProgramme(): void {
  joiningEvents.triedAgain();
  Container.get(ZoltProvider).setState({ statusCode: null });
  leadOn(Navigation.topKey(), 'EmbeddedZolt');
}

/** Lets customers join the programme with one tap, and tells what came of it. Members get to their points. */
export function OneClick() {
  const key = usePageKey();
  const closePage = useClosePage();
  const status = useContainer(ZoltProvider, state => state.statusOneClick);
  const [state, setState] = useState<'loading' | 'failed' | 'status'>('loading');
  const load = async () => {
    setState('loading');
    const step = await findStep();
    if (step && step !== 'status') leadOn(key, step);
    else setState(step ?? 'failed');
  };
  const start = () => {
    load().catch(error => {
      captureException(error);
      setState('failed');
    });
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each visit
  useEffect(start, []);
  useRetryOnReturn(state === 'failed' && start);

  if (state === 'loading') {
    return (
      <Ground>
        <LoadingView />
      </Ground>
    );
  }
  if (state === 'failed') return <Placeholder type={Placeholder.Type.Generic} onTap={start} />;
  const { completed_registration, information_received, try_again_registration } =
    Localized.strings.zolt.one_click;
  const ids = Localized.strings.automationTestId.zolt;
  switch (status) {
    case ZoltOneClickType.ERROR:
      return (
        <OneClickModal
          isError
          image="icon.custom.zolt.tryAgain"
          text={try_again_registration.title}
          textDescription={try_again_registration.description}
          buttonText={try_again_registration.buttonText}
          buttonTestId={ids.buttonOnClickTryAgain}
          onPress={retryInProgramme}
          onPressCall={callProgramme}
        />
      );
    case ZoltOneClickType.RECEIVED:
      return (
        <OneClickModal
          image="icon.custom.zolt.sucessReceiveDataOneClick"
          text={information_received.title}
          textDescription={information_received.description}
          buttonText={information_received.buttonText}
          buttonTestId={ids.buttonCloseInformationReceivedZolt}
          onPress={() => {
            closePage();
            joiningEvents.receiptRead();
          }}
        />
      );
    case ZoltOneClickType.CONCLUDED:
      return (
        <OneClickModal
          image="icon.custom.zolt.rocketCoins"
          text={completed_registration.title}
          textDescription={completed_registration.description}
          buttonText={completed_registration.buttonText}
          buttonTestId={ids.buttonCloseCompletedRegistrationZolt}
          onPress={() => {
            leadOn(key, 'HomePageZolt');
            joiningEvents.memberAreaOpened();
          }}
        />
      );
    default:
      return <ZoltTerms />;
  }
}

const Ground = styled(View)(({ color }) => ({ flex: 1, backgroundColor: color.white }));
