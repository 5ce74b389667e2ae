import { useSubmission } from '@zq-bc/ports';
import { useCallback, useEffect, useState } from 'react';
import { Linking, ScrollView, View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { Button } from '~/app/components/button';
import { CheckboxField } from '~/app/components/checkbox-field';
import { DividerGray, VSeparator } from '~/app/components/layout';
import { Placeholder } from '~/app/components/placeholder';
import { Spinner } from '~/app/components/spinner';
import { Body, H1 } from '~/app/components/typography';
import { AnalyticsService } from '~/app/core/analytics';
import { Container } from '~/app/core/container';
import { addTestId } from '~/app/core/format';
import { captureException } from '~/app/core/logging';
import { useClosePage } from '~/app/core/navigation';
import type { PageProps } from '~/app/core/page';
import { useContainer } from '~/app/core/StateContainer';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { ZoltOneClickType } from './codes';
import { ZoltProvider } from './ZoltProvider';

export interface OneClickParams {
  /** How far the request has come, from the notification that tells of it. */
  oneclickStatusCode?: ZoltOneClickType | null;
}

function report(name: string, eventLabel = name): void {
  Container.get(AnalyticsService).sendEvent(name, {
    screenName: '/OneClick',
    eventCategory: 'fidelizacao',
    eventAction: 'clicou',
    eventLabel,
  });
}

interface StandingProps {
  image: string;
  title: string;
  description: string;
  buttonText: string;
  buttonTestId: string;
  onPress: () => void;
  /** For those whom the programme has refused. */
  onPressCall?: () => void;
}

/** How far the customer's request has come. */
const OneClickModal = ({ image, title, description, buttonText, ...actions }: StandingProps) => (
  <Page contentContainerStyle={{ flexGrow: 1, padding: 24 }}>
    <Middle>
      <AssetImage value={image} type={actions.onPressCall && 'primary'} size="xlarge" />
      <VSeparator height={24} />
      <H1 center>{title}</H1>
      <VSeparator small />
      <Body center>{description}</Body>
    </Middle>
    <Button.CallToAction
      expanded
      text={buttonText}
      onTap={actions.onPress}
      {...addTestId(actions.buttonTestId)}
    />
    {actions.onPressCall && (
      <>
        <VSeparator />
        <Button.Secondary
          expanded
          text={Localized.strings.zolt.one_click.try_again_registration.buttonCall}
          onTap={actions.onPressCall}
          {...addTestId(Localized.strings.automationTestId.zolt.buttonCall)}
        />
      </>
    )}
  </Page>
);

/** What joining means, and the request to do so. */
function ZoltTerms() {
  const zolt = Container.get(ZoltProvider);
  const [accepted, setAccepted] = useState(false);
  const [loading, submit] = useSubmission();
  const { title, description, checkbox, buttonText } = Localized.strings.zolt.one_click.terms;
  const ids = Localized.strings.automationTestId.zolt;
  const join = async () => {
    report(`zolt_oneclick_cadastrar_${zolt.state.lastScreen ?? 'home'}`, 'zolt_oneClick_cadastrar');
    await zolt.registerOneClick().catch(captureException);
  };
  return (
    <Page contentContainerStyle={{ flexGrow: 1, padding: 24 }}>
      <H1>{title}</H1>
      <VSeparator />
      <Body style={{ flexGrow: 1 }}>{description}</Body>
      <VSeparator />
      <DividerGray />
      <CheckboxField
        checked={accepted}
        accessibilityLabel={checkbox}
        onValueChange={(_, isTicked) => setAccepted(isTicked)}
        {...addTestId(ids.checkboxTerms)}
      >
        {checkbox}
      </CheckboxField>
      <VSeparator />
      <Button.CallToAction
        expanded
        text={buttonText}
        disabled={!accepted}
        loading={loading}
        onTap={() => void submit(join)}
        {...addTestId(ids.buttonFinishRegisterTermsZolt)}
      />
    </Page>
  );
}

/** Lets customers join the loyalty programme with one tap, and tells what came of it. */
export function OneClickPage({ route }: PageProps<OneClickParams>) {
  const told = route.params?.oneclickStatusCode;
  const zolt = Container.get(ZoltProvider);
  const closePage = useClosePage();
  const status = useContainer(ZoltProvider, state => state.statusOneClick);
  const isMember = useContainer(ZoltProvider, () => zolt.isMember());
  const balance = useContainer(ZoltProvider, state => state.balance);
  const hasFailed = useContainer(ZoltProvider, state => state.zoltError);
  const [loading, setLoading] = useState(true);
  const load = useCallback(async () => {
    setLoading(true);
    if (told === undefined) await zolt.loadBanner().catch(captureException);
    else zolt.setState({ statusOneClick: told, zoltError: false });
    setLoading(false);
  }, [told, zolt]);
  useEffect(() => void load(), [load]);

  if (loading) {
    return (
      <Middle>
        <Spinner />
      </Middle>
    );
  }
  // Members are not asked to join because the programme didn't answer.
  if (hasFailed) return <Placeholder type={Placeholder.Type.Generic} onTap={() => void load()} />;
  const texts = Localized.strings.zolt.one_click;
  const ids = Localized.strings.automationTestId.zolt;
  const closeWith = (event: string, label: string) => () => {
    report(event, label);
    closePage();
  };
  if (isMember || status === ZoltOneClickType.CONCLUDED) {
    const { balanceTotal, accurateZolt } = Localized.strings.zolt.home;
    const { title, description } = texts.completed_registration;
    return (
      <OneClickModal
        title={title}
        description={`${description}\n${balanceTotal}: ${balance} ${accurateZolt}`}
        buttonText={texts.information_received.buttonText}
        image="icon.custom.zolt.rocketCoins"
        buttonTestId={ids.buttonCloseCompletedRegistrationZolt}
        onPress={closeWith('zolt_oneClick_areazolt', 'oneClick_areazolt')}
      />
    );
  }
  if (status === ZoltOneClickType.RECEIVED) {
    return (
      <OneClickModal
        {...texts.information_received}
        image="icon.custom.zolt.sucessReceiveDataOneClick"
        buttonTestId={ids.buttonCloseInformationReceivedZolt}
        onPress={closeWith('zolt_oneClick_aguardando_home', 'oneClick_aguardando_home')}
      />
    );
  }
  if (status === ZoltOneClickType.ERROR) {
    return (
      <OneClickModal
        {...texts.try_again_registration}
        image="icon.custom.zolt.tryAgain"
        buttonTestId={ids.buttonOnClickTryAgain}
        onPress={() => {
          report('oneClick_tentar_novamente');
          zolt.setState({ statusOneClick: null });
        }}
        onPressCall={() => {
          report('oneClick_ligar_central');
          Linking.openURL(`tel:${Localized.strings.contact.phoneNumber}`).catch(captureException);
        }}
      />
    );
  }
  return <ZoltTerms />;
}

const Page = styled(ScrollView)(({ color }) => ({ flex: 1, backgroundColor: color.white }));
const Middle = styled(View)({ flexGrow: 1, alignItems: 'center', justifyContent: 'center' });
