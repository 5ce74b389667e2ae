import { Button, TitleFocus } from '@zq-bc/design-system';
import { useSubmission } from '@zq-bc/ports';
import { View } from 'react-native';
import { BenviraProvider } from '~/app/benefits';
import { BottomSheet } from '~/app/components/bottom-sheet';
import { useCloseOnBack } from '~/app/components/header';
import { useEndWithSession } from '~/app/components/login-guard';
import { Body, H2 } from '~/app/components/typography';
import { Container } from '~/app/core/container';
import { Navigation } from '~/app/core/navigation';
import type { PageProps } from '~/app/core/page';
import { UserProvider } from '~/app/core/session';
import { Localized } from '~/app/core/texts';
import { showPaymentError } from '../showPaymentError';

export interface CancelDebitParams {
  cartToken: string;
  /** The customer keeps the debit. */
  onDismiss?: () => void;
  onCancelDebit?: () => void;
}

function CancelDebit({ params, routeKey }: { params: CancelDebitParams; routeKey: string }) {
  const texts = Localized.strings.benvira.payrollDebit.bottomSheet;
  const [loading, submit] = useSubmission();
  useEndWithSession(routeKey);
  function keep() {
    params.onDismiss?.();
    Navigation.close(routeKey);
  }
  async function change() {
    const benefits = Container.get(BenviraProvider);
    await benefits.cancelDebit({ cartToken: params.cartToken });
    if (benefits.state.canceledDebit) params.onCancelDebit?.();
    else if (Container.get(UserProvider).isLogged()) showPaymentError(texts.error);
    Navigation.close(routeKey);
  }
  useCloseOnBack(true, keep);
  return (
    <BottomSheet hideDragIndicator showCloseButton hideHeaderDivider onClose={keep}>
      <View testID={texts.testIdContent} style={{ gap: 16, padding: 16, paddingTop: 0 }}>
        <TitleFocus>
          <H2>{texts.title}</H2>
        </TitleFocus>
        <Body>{texts.subtitle}</Body>
        <Button
          fullWidth
          styleType="secondary"
          label={texts.changeButton}
          loading={loading}
          testID={texts.testIdChangePaymentMethod}
          onPress={() => void submit(change)}
        />
        <Button
          fullWidth
          styleType="primary"
          label={texts.continueButton}
          testID={texts.testIdButtonContinue}
          onPress={keep}
        />
      </View>
    </BottomSheet>
  );
}

/** Asks before a payroll debit that was confirmed gives way to another payment. */
export const BenviraCancelDebitBottomSheet = ({
  route: { params, key },
}: PageProps<'BenviraCancelDebitBottomSheet'>) =>
  params ? <CancelDebit params={params} routeKey={key} /> : null;
