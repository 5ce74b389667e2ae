import { getTheme, InputToken, ThemeProvider } from '@zq-bc/design-system';
import { useState } from 'react';
import { Linking, Platform, View } from 'react-native';
import { BenviraProvider } from '~/app/benefits';
import { Root, Scroll } from '~/app/components/layout';
import { Body, Bold } from '~/app/components/typography';
import { ANALYTICS_STRINGS, AnalyticsService } from '~/app/core/analytics';
import { Container } from '~/app/core/container';
import { captureException } from '~/app/core/logging';
import { Navigation } from '~/app/core/navigation';
import { AppPageComponent, type PageProps } from '~/app/core/page';
import { Localized } from '~/app/core/texts';
import { ThemeFlavor } from '~/app/core/theme';
import { BenviraDebitToast } from './BenviraDebitToast';
import { reportDebit, reportDebitClick } from './payrollDebit';

export interface BenviraValidationParams {
  onValidateBenviraDebit?: () => void;
}

const TOKEN_LENGTH = 6;
const WRONG_TOKEN = 'Token expirado ou incorreto. Por favor, tente novamente.';
const boxes = Array.from({ length: TOKEN_LENGTH }, (_, index) => ({
  testID: `input-test-${index}`,
  accessibilityLabel: `Número ${index + 1} do token`,
}));

const { COMMON, CHECKOUT } = ANALYTICS_STRINGS.BENVIRA;
const screen = COMMON.SCREEN_NAME_VALIDATION_TOKEN;
const { EVENT_ACTION, EVENT_LABEL_SUCCESS, EVENT_LABEL_ERROR } = CHECKOUT.DEBIT.TOAST;
const reportOutcome = (label: string) =>
  reportDebit(COMMON.EVENT_NAME_NON_INTERACTION, screen, EVENT_ACTION, label);

/** Opens the programme's own app, which shows the token, or the place to get it. */
async function openBenviraApp(): Promise<void> {
  const { schemeURL, iosStoreURL, androidStoreURL } = Localized.strings.benvira.app;
  const address = schemeURL && `${schemeURL}://app`;
  const isInstalled = Boolean(address) && (await Linking.canOpenURL(address).catch(() => false));
  const store = Platform.OS === 'ios' ? iosStoreURL : androidStoreURL;
  await Linking.openURL(isInstalled ? address : store);
}

function TokenForm({ params, routeKey }: { params: BenviraValidationParams; routeKey: string }) {
  const texts = Localized.strings.benvira.payrollDebit.validationPage;
  const [token, setToken] = useState('');
  const [status, setStatus] = useState<'open' | 'checking' | 'done'>('open');
  const [isWrong, setWrong] = useState(false);
  const [isToastShown, setToast] = useState(false);

  function onSuccess() {
    setStatus('done');
    params.onValidateBenviraDebit?.();
    reportOutcome(EVENT_LABEL_SUCCESS);
    Navigation.close(routeKey);
  }
  function onError(error?: Error) {
    if (error?.message === WRONG_TOKEN) {
      setWrong(true);
      reportOutcome(EVENT_LABEL_ERROR);
    } else setToast(true);
  }
  async function validate() {
    setStatus('checking');
    setWrong(false);
    await Container.get(BenviraProvider).benviraDebit(token, { onSuccess, onError });
    setStatus(current => (current === 'done' ? current : 'open'));
    reportDebitClick(screen, CHECKOUT.DEBIT.VALIDATE_TOKEN.EVENT_LABEL);
  }
  return (
    <ThemeProvider theme={getTheme(ThemeFlavor.CALMIQUOR)}>
      <View style={{ flex: 1 }}>
        <Scroll contentContainerStyle={{ padding: 16, gap: 16 }}>
          <Body>
            <Bold>{texts.subtitle}</Bold>
          </Body>
          <Body>{texts.description}</Body>
          <InputToken
            autoFocus
            inputsProps={boxes}
            disabled={status === 'done'}
            disableInputs={status === 'checking'}
            error={isWrong}
            helperText={isWrong ? texts.inputErrorText : undefined}
            onChangeText={text => {
              setToken(text);
              setWrong(false);
            }}
            primaryButtonProps={{
              label: texts.buttons.tokenValidate,
              loading: status === 'checking',
              disabled: token.length !== TOKEN_LENGTH || status === 'done',
              onPress: () => void validate(),
            }}
            secondaryButtonProps={{
              icon: 'step',
              iconName: 'zqicon-open',
              label: texts.buttons.openBenviraApp,
              disabled: status === 'done',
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
  );
}

/** Confirms a payroll debit with the token from the programme's own app. */
export class BenviraValidationPage extends AppPageComponent<PageProps<BenviraValidationParams>> {
  override componentDidMount(): void {
    Container.get(AnalyticsService).sendEvent(COMMON.EVENT_NAME_VIEW, { screenName: screen });
  }

  override render() {
    const { params = {}, key } = this.props.route;
    return (
      <Root>
        <TokenForm params={params} routeKey={key} />
      </Root>
    );
  }
}
