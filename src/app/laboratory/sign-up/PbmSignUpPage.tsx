import { useSubmission } from '@zq-bc/ports';
import { useEffect, useEffectEvent, useState } from 'react';
import type { FormSubmitResult } from '~/app/components/form';
import { Root } from '~/app/components/layout';
import { OverlayLoading } from '~/app/components/loading';
import { Container } from '~/app/core/container';
import { PbmStatusType } from '~/app/core/enums';
import { removeMaskCpf } from '~/app/core/format';
import { mutate } from '~/app/core/graphql';
import { showError } from '~/app/core/messages';
import { Navigation } from '~/app/core/navigation';
import { AppPageComponent, type PageProps } from '~/app/core/page';
import { useContainer } from '~/app/core/StateContainer';
import { UserProvider } from '~/app/core/session';
import { Localized } from '~/app/core/texts';
import type { PbmActivationResult } from '../PbmProvider';
import { PbmSignUpForm } from './PbmSignUpForm';
import { type SignUpFormData, toSignUpRecord } from './toSignUpRecord';

export interface PbmSignUpParams {
  pbm?: PbmActivationResult['pbm'];
  sku?: number;
  skuString?: string;
  /** With which the discount was asked for. */
  cpf: string;
  /** Runs when the sign-up is done and the page has closed. */
  onSuccess?: () => void;
  formType?: string;
}

/** The logged-in customer, when it is they who sign up. */
function useApplicant(cpf: string) {
  const session = Container.get(UserProvider);
  const [user] = useState(() => {
    const isOwn = session.isLogged() && removeMaskCpf(session.getUserCPF()) === removeMaskCpf(cpf);
    return (isOwn && session.state.user) || undefined;
  });
  const address = useContainer(session, state => state.defaultAddress);
  useEffect(() => {
    if (user) void session.getUserAddress();
  }, [user, session]);
  return { initialUser: user, initialAddress: user && address };
}

function SignUp({ params, pageKey }: { params: PbmSignUpParams; pageKey: string }) {
  const { pbm, sku, skuString, cpf, formType: flow, onSuccess } = params;
  const [loading, submit] = useSubmission();
  const applicant = useApplicant(cpf);
  const formType = pbm?.formType;

  const refuse = useEffectEvent(() => {
    showError(Localized.strings.pbm.signUp.error);
    Navigation.close(pageKey);
  });
  useEffect(() => {
    if (!formType) refuse();
  }, [formType]);

  async function save({ data, error }: FormSubmitResult<SignUpFormData>) {
    if (Object.keys(error).length > 0) return;
    const signUp = toSignUpRecord(data, { sku, skuString, cpf });
    let message = Localized.strings.pbm.signUp.error;
    const onError = (failure: Error) => {
      message = failure.message || message;
    };
    const answer = await mutate('pbm-sign-up', { signUp, flow }, { onError, whenLost: 'repeat' });
    if (answer?.signUpPbm.status !== PbmStatusType.sucesso) showError(message);
    else if (Navigation.close(pageKey)) onSuccess?.();
  }
  if (!formType) return null;
  return (
    <>
      <PbmSignUpForm
        {...{ pbm, formType, loading }}
        {...applicant}
        onSubmit={result => void submit(() => save(result))}
      />
      {loading && <OverlayLoading />}
    </>
  );
}

/** Where customers join a laboratory's programme. */
export class PbmSignUpPage extends AppPageComponent<PageProps<'PbmSignUpPage'>> {
  override render() {
    const { params = { cpf: '' }, key } = this.props.route;
    return (
      <Root>
        <SignUp params={params} pageKey={key} />
      </Root>
    );
  }
}
