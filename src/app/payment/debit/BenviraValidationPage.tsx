import { getTheme, InputToken, ThemeProvider } from '@zq-bc/design-system';
import { openOutside, useSubmission } from '@zq-bc/ports';
import { useEffect, useState } from 'react';
import { Linking, Platform, View } from 'react-native';
import { BenviraProvider } from '~/app/benefits';
import { Root, Scroll } from '~/app/components/layout';
import { Body, Bold } from '~/app/components/typography';
import { Container } from '~/app/core/container';
import type { RequestFailure } from '~/app/core/graphql';
import { captureException } from '~/app/core/logging';
import { FlashMessageService, FlashMessageType } from '~/app/core/messages';
import { Navigation } from '~/app/core/navigation';
import type { PageProps } from '~/app/core/page';
import { openLogin, UserProvider } from '~/app/core/session';
import { Localized } from '~/app/core/texts';
import { ThemeFlavor } from '~/app/core/theme';
import { BenviraDebitToast } from './BenviraDebitToast';
import { debitEvents } from './debitEvents';

export interface BenviraValidationParams {
  onValidateBenviraDebit?: () => void;
}

const TOKEN_LENGTH = 6;
/** The back end's words. */
const WRONG_TOKEN = 'Token expirado ou incorreto. Por favor, tente novamente.';
const boxes = () =>
  Array.from({ length: TOKEN_LENGTH }, (_, index) => ({
    testID: `input-test-${index}`,
    accessibilityLabel: Localized.strings.benvira.payrollDebit.validationPage.digit(index + 1),
  }));

/** Opens the programme's own app, which shows the token, or the place to get it. */
async function openBenviraApp(): Promise<void> {
  const { schemeURL, iosStoreURL, androidStoreURL } = Localized.strings.benvira.app;
  const address = schemeURL && `${schemeURL}://app`;
  const isInstalled = Boolean(address) && (await Linking.canOpenURL(address).catch(() => false));
  const store = Platform.OS === 'ios' ? iosStoreURL : androidStoreURL;
  await openOutside(isInstalled ? address : store);
}

/** Confirms a payroll debit with the token from the programme's own app. */
export function BenviraValidationPage({ route: { params, key } }: PageProps<'BenviraValidationPage'>) {
  const texts = Localized.strings.benvira.payrollDebit.validationPage;
  const [token, setToken] = useState('');
  const [isChecking, submit] = useSubmission();
  const [isDone, setDone] = useState(false);
  const [isWrong, setWrong] = useState(false);
  const [isToastShown, setToast] = useState(false);
  useEffect(() => debitEvents.validationOpened(), []);

  function onSuccess() {
    setDone(true);
    params?.onValidateBenviraDebit?.();
    debitEvents.tokenAccepted();
    Navigation.close(key);
    FlashMessageService.show({ type: FlashMessageType.Success, message: texts.accepted }, true);
  }
  function onError(error?: RequestFailure) {
    if (error?.isForNobody) return;
    if (error?.message === WRONG_TOKEN) {
      setWrong(true);
      debitEvents.tokenRefused();
    } else setToast(true);
  }
  async function validate() {
    // Without its customer the back end would call any token wrong.
    if (!Container.get(UserProvider).isLogged()) {
      openLogin();
      return;
    }
    setWrong(false);
    await Container.get(BenviraProvider).benviraDebit(token, { onSuccess, onError });
    debitEvents.tokenSent();
  }
  return (
    <Root>
      <ThemeProvider theme={getTheme(ThemeFlavor.CALMIQUOR)}>
        <View style={{ flex: 1 }}>
          <Scroll contentContainerStyle={{ padding: 16, gap: 16 }}>
            <Body>
              <Bold>{texts.subtitle}</Bold>
            </Body>
            <Body>{texts.description}</Body>
            <InputToken
              autoFocus
              inputsProps={boxes()}
              disabled={isDone}
              disableInputs={isChecking}
              error={isWrong}
              helperText={isWrong ? texts.inputErrorText : undefined}
              onChangeText={text => {
                setToken(text);
                setWrong(false);
              }}
              primaryButtonProps={{
                label: texts.buttons.tokenValidate,
                loading: isChecking,
                disabled: token.length !== TOKEN_LENGTH || isDone,
                onPress: () => void submit(validate),
              }}
              secondaryButtonProps={{
                icon: 'step',
                iconName: 'zqicon-open',
                label: texts.buttons.openBenviraApp,
                disabled: isDone,
                onPress: () => void openBenviraApp().catch(captureException),
              }}
            />
          </Scroll>
          <BenviraDebitToast
            showToast={isToastShown}
            toastSettings="error"
            title={texts.toast.error}
            onClose={() => setToast(false)}
          />
        </View>
      </ThemeProvider>
    </Root>
  );
}
