import type { ReactNode } from 'react';
import { View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { Button } from '~/app/components/button';
import { HBox, VSeparator } from '~/app/components/layout';
import { LinkButton } from '~/app/components/link-button';
import { Spinner } from '~/app/components/spinner';
import { Body, H1 } from '~/app/components/typography';
import { addTestId } from '~/app/core/format';
import { toProfile } from '~/app/core/navigation';
import { openLogin, useCustomer } from '~/app/core/session';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { menuEvents } from './menuEvents';

function Header({ title, children }: { title: string; children: ReactNode }) {
  return (
    <HBox vAlign="center">
      <Avatar value="image.custom.avatar" />
      <HBox.Separator />
      <HBox.Item>
        <H1 noGutter>{title}</H1>
        {children}
      </HBox.Item>
    </HBox>
  );
}

const editProfile = () => toProfile()?.();

function logInOrSignUp(): void {
  menuEvents.login();
  openLogin();
}

/** Who is logged in, or the way to log in. */
export function MenuHeader() {
  const customer = useCustomer();
  const { automationTestId, moreMenu } = Localized.strings;
  if (customer === undefined) {
    return (
      <Block>
        <Spinner />
      </Block>
    );
  }
  if (customer) {
    return (
      <Block>
        <Header title={customer.name}>
          <LinkButton
            text={moreMenu.editAccount}
            onTap={editProfile}
            {...addTestId(automationTestId.moreMenuPage.changeProfileLink)}
          />
        </Header>
      </Block>
    );
  }
  const { title, description, button } = moreMenu.loginOrSignUp;
  return (
    <Block>
      <Header title={title}>
        <Body>{description}</Body>
      </Header>
      <VSeparator />
      <Button.Primary
        small
        expanded
        text={button}
        onTap={logInOrSignUp}
        {...addTestId(automationTestId.login.buttonLoginOrSignUp)}
      />
    </Block>
  );
}

const Block = styled(View)(({ spacing }) => ({ padding: spacing.gutter }));
const Avatar = styled(AssetImage)({ width: 48, height: 48 });
