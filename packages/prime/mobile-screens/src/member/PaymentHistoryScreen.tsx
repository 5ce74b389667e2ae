/*
 * Lists the charges with amount, day and card, or a text when there are none. A charge with a link
 * opens its invoice; one without is a plain row, with neither the action icon nor a press handler,
 * so that it does not look tappable.
 */
import { ListItem } from '@zq-bc/design-system';
import { Frame, formatDay, formatMoney, Loaded, useRefInject } from '@zq-bc/ports';
import { StyleSheet, View } from 'react-native';

/** The latest charges of the membership. */
export function PaymentHistoryScreen() {
  // Loads the list and also opens the invoice, to which it gives only the link of the charge.
  const controller = useRefInject('PaymentHistoryController');
  return (
    <Frame>
      <Loaded
        symbol="zqicon-receipt-checkmark"
        load={() => controller.getPaymentList()}
        empty="Ainda não há cobranças."
      >
        {payments => (
          <View style={styles.list}>
            {payments.map(({ externalId, externalUrl, creationDate, amount, lastCardNumber }) => (
              <ListItem
                key={externalId}
                iconName="zqicon-receipt-checkmark"
                withActionIcon={Boolean(externalUrl)}
                label={`${formatMoney(amount)} em ${formatDay(creationDate)}`}
                description={lastCardNumber && `Cartão final ${lastCardNumber}`}
                onPress={externalUrl ? () => controller.goToInvoiceScreen(externalUrl) : undefined}
              />
            ))}
          </View>
        )}
      </Loaded>
    </Frame>
  );
}

/**
 * Negative margins pull the list outwards by 16 at the sides and the bottom; marginTop overrides
 * the shorthand, so the top moves by 24.
 */
const styles = StyleSheet.create({ list: { margin: -16, marginTop: -24 } });
