import { knownAfter, useSubmission } from '@zq-bc/ports';
import { useEffect, useRef, useState } from 'react';
import { ScrollView } from 'react-native';
import { VSeparator } from '~/app/components/layout';
import { LinkButton } from '~/app/components/link-button';
import { LoadingView } from '~/app/components/loading';
import { useIsAskedBack } from '~/app/components/login-guard';
import { Placeholder } from '~/app/components/placeholder';
import { Body, H1 } from '~/app/components/typography';
import { Container } from '~/app/core/container';
import { captureException } from '~/app/core/logging';
import {
  FlashMessageDuration,
  FlashMessageService,
  FlashMessageType,
  getDefaultOffsetHeight,
  showError,
} from '~/app/core/messages';
import { Navigation } from '~/app/core/navigation';
import type { PageProps } from '~/app/core/page';
import { useRetryOnReturn } from '~/app/core/query';
import { useContainer } from '~/app/core/StateContainer';
import { openLogin, useCustomer } from '~/app/core/session';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { LoginInvitation } from '../card/LoginInvitation';
import { ZivoProvider } from '../state/ZivoProvider';
import { consentEvents } from './consentEvents';
import { LgpdForm } from './LgpdForm';
import { allGiven, LgpdProvider, type LgpdRecord } from './LgpdProvider';
import { openAccountRemoval } from './openAccountRemoval';

export interface ConsentParams {
  /** The customer was invited, and may accept everything at once. */
  dontShowForm?: boolean;
  /** The customer has to answer. */
  navigationType?: 'modal';
  /** Leads back to the loyalty programme, which asked for the consents. */
  goBackToZoltProgram?: () => void;
}

const showFailure = (message: string) =>
  showError(message, {
    offsetHeight: getDefaultOffsetHeight(),
    messageDuration: FlashMessageDuration.VeryLong,
  });

function read(): void {
  Container.get(LgpdProvider).shouldGetClientAgreements().catch(captureException);
}

/** Where customers say what may be done with their data. */
export function LgpdPage({ route }: PageProps<'LgpdPage'>) {
  const { dontShowForm, navigationType, goBackToZoltProgram } = route.params ?? {};
  const isFirstTime = navigationType === 'modal' || dontShowForm === true;
  const held = useContainer(LgpdProvider, state => state.resultLGPD.success);
  const isReading = useContainer(LgpdProvider, state => state.resultLGPDLoading);
  const isSaving = useContainer(LgpdProvider, state => state.setAgreementsLoading);
  const [, submit] = useSubmission();
  const customer = useCustomer();
  const customerId = customer?.id;
  const isAskedBack = useIsAskedBack();
  // The form keeps the answers that it began with, also while its customer logs in again.
  const [shown, setShown] = useState<LgpdRecord>();
  if (held && !shown) setShown(held);
  const texts = Localized.strings.lgpd;
  /** What may hold: the answers that were shown, or saved last, and what was sent since without an answer. */
  const known = useRef<readonly LgpdRecord[]>(undefined);

  useEffect(consentEvents.pageOpened, []);
  useEffect(() => {
    if (customerId) read();
  }, [customerId]);
  useRetryOnReturn(Boolean(customerId) && !isReading && !held && read);

  const save = async (answers: LgpdRecord | undefined, shown: LgpdRecord) => {
    if (!answers) consentEvents.allAccepted();
    const record = answers ?? allGiven;
    const consents = Container.get(LgpdProvider);
    if (consents.validateLgpdFormData(record)) {
      showFailure(texts.errorValidateMessage);
      return;
    }
    known.current ??= [shown];
    try {
      if (!(await consents.setClientAgreements(record, answers && known.current))) return;
      known.current = [record];
    } catch (error) {
      known.current = knownAfter(known.current, record, error);
      showFailure((error as Error).message);
      return;
    }
    consentEvents.saved(record as Required<LgpdRecord>);
    Container.get(ZivoProvider).renew().catch(captureException);
    const success = {
      type: FlashMessageType.LgpdUpdate,
      message: texts.messageSuccessUpdate,
      offsetHeight: 0,
      messageDuration: FlashMessageDuration.VeryLong,
    };
    FlashMessageService.show(success, true);
    if (!Navigation.isOpen(route.key)) return;
    Navigation.push('LgpdDonePage', {
      goBackToZoltProgram,
      isMenu: navigationType !== 'modal',
      previousComponentId: route.key,
    });
  };

  if (customer === null && !(shown && isAskedBack)) return <LoginInvitation />;
  if (isReading && !shown) return <LoadingView />;
  // Without the answers so far, the form would take them all back.
  if (!shown) return <Placeholder type={Placeholder.Type.Generic} onTap={read} />;
  return (
    <Page contentContainerStyle={{ flexGrow: 1, padding: 16, paddingBottom: 32 }}>
      {isFirstTime && <H1>{texts.mainModalTitle}</H1>}
      <Body>{isFirstTime ? texts.description2 : texts.description}</Body>
      <VSeparator />
      <LgpdForm
        isMenu={!isFirstTime}
        defaultValues={shown}
        loading={isSaving}
        onSubmit={(...given) => (customer ? void submit(() => save(...given)) : openLogin())}
      />
      {!isFirstTime && (
        <>
          <VSeparator />
          <LinkButton text={texts.removeAccount} onTap={openAccountRemoval} />
        </>
      )}
    </Page>
  );
}

const Page = styled(ScrollView)(({ color }) => ({ flex: 1, backgroundColor: color.white }));
