import { Button, ListItem } from '@zq-bc/design-system';
import { BrandText, formatDay, Loaded, Rows, type ScreenProps, useRefInject } from '@zq-bc/ports';
import {
  isUnderWay,
  type SubscriptionChange,
  type SubscriptionDetails,
} from '@zq-bc-subscription/business-impl/contracts';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { Box } from '../components/InformativeBox';
import { ProductRow } from '../components/ProductRow';
import { describeRhythm } from '../components/rhythm';
import { SubscriptionFrame } from '../components/SubscriptionFrame';
import { useChange } from '../components/useChange';
import { useFlashNotice } from '../components/useFlashNotice';
import { loadFailure, useSubscription } from '../components/useSubscription';
import { TrackingText } from './TrackingText';

const describeAddress = ({ address }: SubscriptionDetails) => {
  if (!address) return 'Adicione um endereço de entrega para sua assinatura';
  const { street, number, complement, district, city, uf } = address;
  return `${[street, number, complement].filter(Boolean).join(', ')}\n${district}, ${city} - ${uf}`;
};

const describeCard = ({ creditCard }: SubscriptionDetails) =>
  creditCard
    ? `Cartão final ${creditCard.lastNumbers}`
    : 'Adicione um cartão de crédito para a sua assinatura';

function Products({ subscription, isDisabled }: { subscription: SubscriptionDetails; isDisabled: boolean }) {
  const navigation = useRefInject('ISubscriptionNavigationController');
  const analytics = useRefInject('SubscriptionDetailsAnalytics');
  const { id, products, subscriptionTotalFormatted } = subscription;
  const edit = () => {
    analytics.send('handleEditProducts');
    navigation.navigateToEditProducts({ id });
  };
  return (
    <View>
      <BrandText isHeading>Produtos assinados</BrandText>
      {products.map(product => (
        <ProductRow key={product.id} product={product}>
          <BrandText isQuiet size={14}>{`Quantidade: ${product.quantity}`}</BrandText>
        </ProductRow>
      ))}
      <View style={styles.total}>
        <BrandText>Frete</BrandText>
        <BrandText>Grátis</BrandText>
      </View>
      {subscriptionTotalFormatted && (
        <View style={styles.total}>
          <BrandText isStrong>Total</BrandText>
          <BrandText isStrong>{subscriptionTotalFormatted}</BrandText>
        </View>
      )}
      <Button fullWidth styleType="secondary" label="Editar produtos" disabled={isDisabled} onPress={edit} />
    </View>
  );
}

interface DetailsProps {
  subscription: SubscriptionDetails;
  isLoading: boolean;
  reload: () => void;
  setNotice: ReturnType<typeof useFlashNotice>[1];
}

function Details({ subscription, isLoading, reload, setNotice }: DetailsProps) {
  const controller = useRefInject('ISubscriptionDetailsController');
  const navigation = useRefInject('ISubscriptionNavigationController');
  const addresses = useRefInject('AddressSelectionNavigation');
  const cards = useRefInject('PaymentCardSelectionNavigation');
  const navigator = useRefInject('Navigator');
  const analytics = useRefInject('SubscriptionDetailsAnalytics');
  /** Whatever came of a change: what is shown may no longer hold. */
  const tell: typeof setNotice = notice => {
    setNotice(notice);
    if (notice) reload();
  };
  const [isChanging, change] = useChange(tell, subscription.id);
  const { id, name, tracking, createdAt } = subscription;
  const isBusy = isLoading || isChanging;
  const isLocked = isUnderWay(subscription.tracking);
  /** Back from the list of what the customer can choose from. */
  const choose = (data: SubscriptionChange, what: string) => {
    navigator.goBack();
    change(
      () => controller.update({ subscriptionId: id, ...data }),
      () => tell({ message: `Você alterou o ${what} da sua assinatura`, isGood: true }),
      `Não foi possível alterar o ${what} da assinatura. Tente novamente`,
    );
  };
  const changeAddress = () => {
    analytics.send('addressClick');
    addresses.navigate(
      addressIdMSCustomers => choose({ addressIdMSCustomers }, 'endereço'),
      subscription.addressId ?? undefined,
    );
  };
  const changeCard = () => {
    analytics.send('paymentClick');
    cards.navigate(({ idString }) => choose({ walletIdMSWallet: idString }, 'cartão'));
  };
  const getHelp = () => {
    analytics.send('needHelpClick');
    navigation.navigateToNeedHelp(id);
  };
  return (
    <>
      {tracking && <TrackingText tracking={tracking} />}
      {isLocked && (
        <Box symbol="zqicon-warning" isWarning>
          <BrandText>
            Aguarde a entrega do seu pedido para mudar o nome, os produtos e a frequência.
          </BrandText>
        </Box>
      )}
      <Products subscription={subscription} isDisabled={isBusy || isLocked} />
      <Rows>
        <ListItem
          withActionIcon
          iconName="zqicon-edit"
          label="Nome da assinatura"
          description={name}
          disabled={isBusy || isLocked}
          onPress={() => navigation.navigateToSubscriptionPersonalization({ id, name })}
        />
        <ListItem
          withActionIcon
          iconName="zqicon-calendar-month"
          label="Frequência da entrega"
          description={describeRhythm(subscription)}
          disabled={isBusy || isLocked}
          onPress={() => navigation.navigateToSubscriptionDeliveryFrequency({ id })}
        />
        <ListItem
          withActionIcon
          iconName="zqicon-location"
          label="Endereço de entrega"
          description={describeAddress(subscription)}
          disabled={isBusy}
          onPress={changeAddress}
        />
        <ListItem
          withActionIcon
          iconName="zqicon-credit-card"
          label="Forma de pagamento"
          description={describeCard(subscription)}
          disabled={isBusy}
          onPress={changeCard}
        />
        <ListItem withActionIcon iconName="zqicon-help-circle" label="Preciso de ajuda" onPress={getHelp} />
      </Rows>
      <BrandText isQuiet size={14}>
        {`ID: ${id}`}
        {createdAt && `\nCriada em: ${formatDay(createdAt)}`}
      </BrandText>
    </>
  );
}

/** One subscription, and the ways to change it. */
export function SubscriptionDetailsScreen({ route: { params } }: ScreenProps<'subscription/details'>) {
  const analytics = useRefInject('SubscriptionDetailsAnalytics');
  useEffect(() => analytics.send('getSubscriptionDetails'), [analytics]);
  const [notice, setNotice] = useFlashNotice(params);
  const load = useSubscription(Number(params.id), true);
  const { loading: isLoading, retry: reload } = load;
  return (
    <SubscriptionFrame title={load.data?.name} notice={notice}>
      <Loaded load={load} failure={loadFailure}>
        {subscription => <Details {...{ subscription, isLoading, reload, setNotice }} />}
      </Loaded>
    </SubscriptionFrame>
  );
}

const styles = StyleSheet.create({
  total: { flexDirection: 'row', justifyContent: 'space-between', paddingVertical: 8 },
});
