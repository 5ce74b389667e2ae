import { TitleFocus } from '@zq-bc/design-system';
import { AssetImage } from '~/app/components/asset-image';
import { Button } from '~/app/components/button';
import { VSeparator } from '~/app/components/layout';
import { Pulse } from '~/app/components/pulse';
import { Body, Body2, Bold, Title } from '~/app/components/typography';
import type { PageProps } from '~/app/core/page';
import { Localized } from '~/app/core/texts';
import { openMailInbox } from '~/platform/mailInbox';
import { AccountBody } from '../components/AccountBody';

/** Says where the link to a new password went. */
export function ForgotPasswordSuccessPage({ route }: PageProps<'ForgotPasswordSuccessPage'>) {
  const { success, form } = Localized.strings.forgotPassword;
  const [sentTo, next, spam] = success.description;
  return (
    <AccountBody>
      <Pulse>
        <AssetImage value="image.custom.openEmail" size="xxlarge" style={{ alignSelf: 'center' }} />
      </Pulse>
      <TitleFocus>
        <Title center>{success.title}</Title>
      </TitleFocus>
      <Body2 center>
        {sentTo} <Bold>{route.params?.hatchedEmail || 'seu e-mail'}</Bold>.{'\n'}
        {next}
      </Body2>
      <VSeparator />
      <Body2 center>{spam}</Body2>
      <VSeparator height={24} />
      <Button.Primary expanded text={success.textButton} onTap={() => void openMailInbox()} />
      <VSeparator />
      <Body center>{`${success.sacMessage}${form.sacNumber} ou ${form.sacEmail}`}</Body>
    </AccountBody>
  );
}
