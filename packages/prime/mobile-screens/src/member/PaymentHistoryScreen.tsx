import { ListItem } from '@zq-bc/design-system';
import { BrandText, useRefInject } from '@zq-bc/ports';
import { StyleSheet, View } from 'react-native';
import { ClubFrame } from '../components/ClubFrame';
import { formatDay, formatReais } from '../components/formats';
import { Loaded } from '../components/Loaded';

/** The latest charges of the membership. */
export function PaymentHistoryScreen() {
  const controller = useRefInject('PaymentHistoryController');
  return (
    <ClubFrame>
      <Loaded load={() => controller.getPaymentList()}>
        {payments =>
          payments.length === 0 ? (
            <BrandText>Ainda não há cobranças.</BrandText>
          ) : (
            <View style={styles.list}>
              {payments.map(({ externalId, externalUrl, creationDate, amount, lastCardNumber }) => (
                <ListItem
                  key={externalId}
                  iconName="zqicon-receipt-checkmark"
                  withActionIcon={Boolean(externalUrl)}
                  label={`${formatReais(amount)} em ${formatDay(creationDate)}`}
                  description={lastCardNumber && `Cartão final ${lastCardNumber}`}
                  onPress={externalUrl ? () => controller.goToInvoiceScreen(externalUrl) : undefined}
                />
              ))}
            </View>
          )
        }
      </Loaded>
    </ClubFrame>
  );
}

const styles = StyleSheet.create({ list: { margin: -16, marginTop: -24 } });
