/*
 * Lists what a member can do with the membership: see payments, change the card, or cancel. The
 * plan comes ready in the route params, while the user's name is loaded here, and the rows appear
 * together with it. Each row logs its name and then navigates.
 */
import { ListItem } from '@zq-bc/design-system';
import { BrandText, Frame, Loaded, Rows, type ScreenProps, useRefInject } from '@zq-bc/ports';
import { useEffect } from 'react';
import { View } from 'react-native';

/** Payments, card and end of the membership. */
export function ManagePrimeScreen({ route }: ScreenProps<'prime/manage-prime'>) {
  const controller = useRefInject('ManagePrimeController');
  // Not loaded again here: the cancellation row and the cancel flow both work with the plan the
  // caller passed in.
  const plan = route.params.userPlanInfo;
  useEffect(() => controller.analyticsLogEventScreenView(), [controller]);

  // Called while rendering, it only builds the press handler; logging and navigation wait for the
  // tap. The name is the one sent to analytics, not the label on screen.
  const open = (name: string, go: () => void) => () => {
    controller.analyticsLogEventClick(name);
    go();
  };
  return (
    <Frame title="Minha assinatura">
      <Loaded load={() => controller.getUserName()}>
        {name => (
          <>
            <View>
              <BrandText isStrong>{name}</BrandText>
              <BrandText>{controller.getModality()}</BrandText>
            </View>
            <Rows>
              <ListItem
                withActionIcon
                label="Histórico de pagamentos"
                onPress={open('historico de pagamentos', controller.goToPaymentHistory)}
              />
              <ListItem
                withActionIcon
                label="Trocar o cartão"
                onPress={open('trocar cartao', controller.goToChangeCard)}
              />
              {plan.showCancellation && (
                <ListItem
                  withActionIcon
                  label="Cancelar assinatura"
                  onPress={open('cancelar assinatura', () => controller.goToCancelPrime(plan))}
                />
              )}
            </Rows>
          </>
        )}
      </Loaded>
    </Frame>
  );
}
