import { changesOf, knownAfter, tidy, useSubmission } from '@zq-bc/ports';
import dayjs from 'dayjs';
import { useRef, useState } from 'react';
import type { FormSubmitResult } from '~/app/components/form';
import { FormShimmer } from '~/app/components/form-shimmer';
import { Root } from '~/app/components/layout';
import { LoadingState } from '~/app/components/loading-state';
import { Placeholder } from '~/app/components/placeholder';
import { Container } from '~/app/core/container';
import { cleanFormatPhone } from '~/app/core/format';
import { mutate } from '~/app/core/graphql';
import { FlashMessageService, FlashMessageType } from '~/app/core/messages';
import type { PageProps } from '~/app/core/page';
import { useQuery } from '~/app/core/query';
import { type User, UserProvider } from '~/app/core/session';
import { Localized } from '~/app/core/texts';
import { type AccountData, AccountForm } from './AccountForm';

/** What the form changes, as the back end is sent it. */
const toInput = ({ name, email, phoneMobile, phoneResidential, gender }: Partial<User | AccountData>) => ({
  name: tidy(name ?? ''),
  email: tidy(email ?? ''),
  phoneMobile: cleanFormatPhone(phoneMobile ?? ''),
  phoneResidential: cleanFormatPhone(phoneResidential ?? ''),
  gender,
});

function Profile({ user }: { user: User }) {
  const [isSaving, submit] = useSubmission();
  const saved = { ...toInput(user), birthdate: user.birthdate?.slice(0, 10) };
  /** What may hold: the data as they were saved, and what was sent since without an answer. */
  const known = useRef<readonly (typeof saved)[]>([saved]);

  async function save({ birthdate, ...data }: AccountData) {
    const session = Container.get(UserProvider);
    const typed = {
      ...toInput(data),
      birthdate: birthdate ? dayjs(birthdate).format('YYYY-MM-DD') : undefined,
    };
    const change = { user: changesOf(typed, ...known.current) };
    const answer = await mutate('update-user', change, {
      whenLost: 'repeat',
      onError: failure => {
        known.current = knownAfter(known.current, typed, failure);
      },
    });
    if (!answer || !session.state.user) return;
    known.current = [typed];
    session.setUserInfo({ ...session.state.user, ...answer.updateUser });
    const { saved: message } = Localized.strings.accountEdit;
    FlashMessageService.show({ type: FlashMessageType.Success, message });
  }
  return (
    <AccountForm
      initialUser={user}
      loading={isSaving}
      onSubmit={({ data }: FormSubmitResult<AccountData>) => void submit(() => save(data))}
    />
  );
}

function AccountEdit() {
  // The form keeps the answer that it began with, also while its customer logs in again.
  const [user, setUser] = useState<User>();
  const { data, error, retry } = useQuery('user', user && null, { fetchPolicy: 'no-cache' });
  if (data?.user && !user) setUser(data.user);
  return (
    <Root>
      <LoadingState loading={!error} error={error} data={Boolean(user)}>
        <LoadingState.Shimmer>
          <FormShimmer />
        </LoadingState.Shimmer>
        <LoadingState.ErrorPlaceholder>
          <Placeholder type={Placeholder.Type.Generic} onTap={() => void retry()} />
        </LoadingState.ErrorPlaceholder>
        {user && <Profile user={user} />}
      </LoadingState>
    </Root>
  );
}

/** Shows customers their own data, to be changed. */
export const AccountEditPage = ({ guard }: PageProps) => (guard?.authorized ? <AccountEdit /> : null);
