import { tidy, useSubmission } from '@zq-bc/ports';
import dayjs from 'dayjs';
import type { FormSubmitResult } from '~/app/components/form';
import { FormShimmer } from '~/app/components/form-shimmer';
import { Root } from '~/app/components/layout';
import { LoadingState } from '~/app/components/loading-state';
import { Placeholder } from '~/app/components/placeholder';
import { Container } from '~/app/core/container';
import { cleanFormatPhone } from '~/app/core/format';
import { mutate } from '~/app/core/graphql';
import { FlashMessageService, FlashMessageType } from '~/app/core/messages';
import { AppPageComponent } from '~/app/core/page';
import { useQuestion } from '~/app/core/question';
import { UserProvider } from '~/app/core/session';
import { Localized } from '~/app/core/texts';
import { type AccountData, AccountForm } from './AccountForm';

async function save({ cpf, birthdate, phoneMobile, phoneResidential, ...data }: AccountData): Promise<void> {
  const session = Container.get(UserProvider);
  const user = {
    ...data,
    name: tidy(data.name),
    email: tidy(data.email),
    phoneMobile: cleanFormatPhone(phoneMobile),
    phoneResidential: cleanFormatPhone(phoneResidential),
    birthdate: dayjs(birthdate).format('YYYY-MM-DD'),
  };
  const answer = await mutate('update-user', { user }, { whenLost: 'repeat' });
  if (!answer || !session.state.user) return;
  session.setUserInfo({ ...session.state.user, ...answer.updateUser });
  FlashMessageService.show({
    type: FlashMessageType.Success,
    message: Localized.strings.accountEdit.saved,
  });
}

function AccountEdit() {
  const [isSaving, submit] = useSubmission();
  const { data, error, retry } = useQuestion('user', undefined, { fetchPolicy: 'no-cache' });
  const user = data?.user;
  return (
    <Root>
      <LoadingState loading={!error} error={error} data={Boolean(user)}>
        <LoadingState.Shimmer>
          <FormShimmer />
        </LoadingState.Shimmer>
        <LoadingState.ErrorPlaceholder>
          <Placeholder type={Placeholder.Type.Generic} onTap={() => void retry()} />
        </LoadingState.ErrorPlaceholder>
        {user && (
          <AccountForm
            initialUser={user}
            loading={isSaving}
            onSubmit={({ data }: FormSubmitResult<AccountData>) => void submit(() => save(data))}
          />
        )}
      </LoadingState>
    </Root>
  );
}

/** Shows customers their own data, to be changed. */
export class AccountEditPage extends AppPageComponent {
  override render() {
    return this.props.guard?.authorized ? <AccountEdit /> : null;
  }
}
