import { useSubmission } from '@zq-bc/ports';
import { useEffect } from 'react';
import { View } from 'react-native';
import { Button } from '~/app/components/button';
import { Root, Scroll } from '~/app/components/layout';
import { H1 } from '~/app/components/typography';
import { Container } from '~/app/core/container';
import { Navigation, type Subscription, toStores } from '~/app/core/navigation';
import { AppPageComponent, type PageProps } from '~/app/core/page';
import { useContainer } from '~/app/core/StateContainer';
import { openLogin, useCustomer } from '~/app/core/session';
import { Localized } from '~/app/core/texts';
import { benefitEvents } from '../benefitEvents';
import { ActivateBenviraButton } from '../components/ActivateBenviraButton';
import { openBenefitHelp } from '../components/openBenefitHelp';
import { BenviraProvider } from '../state/BenviraProvider';
import { type BenviraCard, BenviraCardPaymentType } from '../state/BenviraState';
import { CardBenefitList, PaybillDiscount } from './CardBenefitList';
import { CardImage } from './CardImage';
import { UseCardPlaceHolder } from './UseCardPlaceHolder';

const findActiveCompany = () => Container.get(BenviraProvider).getActiveBenefitInfo().companyName;

function openHomePage(): void {
  benefitEvents.shopPressed(findActiveCompany());
  Navigation.popToRoot();
  Navigation.navigate('NewHomePage');
}

function openStoreLocator(): void {
  benefitEvents.storesPressed();
  toStores()?.();
}

function openHelpPage({ onlineCheckout }: BenviraCard): void {
  benefitEvents.detailsHelpPressed(Boolean(onlineCheckout), findActiveCompany());
  openBenefitHelp('benvira#01');
}

async function toggle({ clientId, companyName }: BenviraCard, isActive: boolean): Promise<void> {
  const benefits = Container.get(BenviraProvider);
  if (isActive) {
    benefitEvents.switchPressed('details', false, findActiveCompany());
    await benefits.disabledBenviraCard();
  } else {
    benefitEvents.switchPressed('details', true, companyName);
    await benefits.activeBenviraCard({ clientId });
  }
}

async function load({ clientId, cardNumber }: BenviraCard): Promise<void> {
  const benefits = Container.get(BenviraProvider);
  await benefits.getBenviraCardInfos({ clientId, cardNumber });
  await benefits.isBenviraDebitEnabled();
}

function CardDetails({ card }: { card: BenviraCard }) {
  const { activeCard, loading, selectedCardInfos, benviraDebitEnabled } = useContainer(
    BenviraProvider,
    state => state,
  );
  const [, submit] = useSubmission();
  const customer = useCustomer()?.id;
  // Also after a login over the page, which has forgotten what it knew.
  useEffect(() => {
    if (customer) void load(card);
  }, [customer, card]);
  const isActive = activeCard?.cardNumber === card.cardNumber;
  const color = card.cardColor?.toLowerCase() === 'verde' ? 'green' : 'orange';
  const hasDebit = card.paymentType === BenviraCardPaymentType.BENVIRA_DEBIT;
  return (
    <View style={{ gap: 16, padding: 16 }}>
      <View style={{ flexDirection: 'row', alignItems: 'center', gap: 12 }}>
        <View style={{ flex: 1 }}>
          <H1>{card.companyName}</H1>
        </View>
        {card.onlineCheckout && (
          <ActivateBenviraButton
            width={96}
            loading={loading}
            active={isActive}
            onTap={() => (customer ? void submit(() => toggle(card, isActive)) : openLogin())}
          />
        )}
      </View>
      <CardImage name={card.clientName} number={card.cardNumber} color={color} />
      <UseCardPlaceHolder
        color={color}
        usable={card.onlineCheckout}
        active={isActive}
        onPressFindStores={openStoreLocator}
        onPressUseCard={openHomePage}
      />
      {card.onlineCheckout && (
        <>
          <CardBenefitList
            discounts={selectedCardInfos?.discounts.PD?.[0]}
            isBenviraCare={card.isBenviraCare}
            basketValue={card.basketValue}
          />
          {benviraDebitEnabled && hasDebit && <PaybillDiscount />}
        </>
      )}
      <Button.Primary
        outlined
        expanded
        text={Localized.strings.benvira.help}
        onTap={() => openHelpPage(card)}
      />
    </View>
  );
}

type DetailsProps = PageProps<'BenviraCardDetailsPage'>;

/** One benefit card: where it counts, what it saves, and its switch. A link can't name it, so it closes at once. */
export class BenviraCardDetailsPage extends AppPageComponent<DetailsProps> {
  private visits?: Subscription;
  private comesFromOrder = this.props.route.params?.benefitButtonClickedCheck;

  override componentDidMount() {
    this.visits = Navigation.events().bindComponent(this);
    if (!this.props.route.params?.card) Navigation.pop();
  }

  override componentWillUnmount() {
    this.visits?.remove();
  }

  override componentDidAppear() {
    if (this.comesFromOrder) {
      benefitEvents.detailsOpenedFromOrder();
      this.comesFromOrder = false;
      return;
    }
    benefitEvents.detailsOpened();
  }

  override render() {
    const { card } = this.props.route.params ?? {};
    return (
      <Root>
        <Scroll>{card && <CardDetails card={card} />}</Scroll>
      </Root>
    );
  }
}
