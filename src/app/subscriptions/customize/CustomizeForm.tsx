import { Icon, BRAND_TOKENS as tokens } from '@zq-bc/design-system';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Button } from '~/app/components/button';
import { Root, Scroll } from '~/app/components/layout';
import { ProductHeader } from '~/app/components/product-header';
import { RadioButtonGroup } from '~/app/components/radio-button-group';
import { useContainer } from '~/app/core/StateContainer';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { SubscriptionDeliveryAddress } from '../address-block/SubscriptionDeliveryAddress';
import { SubscriptionCartProvider } from '../cart/SubscriptionCartProvider';
import { InformativeMessage } from '../components/InformativeMessage';
import { Label } from '../components/Label';
import { SubscriptionOpacityLayer } from '../components/SubscriptionOpacityLayer';
import { SubscriptionFlags } from '../SubscriptionFlags';
import type { SubscriptionFlowParams } from '../SubscriptionFlowParams';
import type { DeliveryChoice } from './useDeliveryChoice';

interface CustomizeFormProps {
  product: SubscriptionFlowParams['product'];
  choice: DeliveryChoice;
  loading: boolean;
  disabled?: boolean;
  onConfirm: () => void;
  testID: string;
  /** What this product's subscription also asks or tells */
  children?: ReactNode;
}

/** Asks when and where a product comes again. */
export function CustomizeForm(props: CustomizeFormProps) {
  const { product, choice, loading, disabled, onConfirm, testID, children } = props;
  const isAddressAsked = useContainer(SubscriptionFlags, state => state.subscriptionOnboardingAddress);
  const hasOthers = useContainer(SubscriptionCartProvider, ({ items }) =>
    items.some(({ sku }) => sku !== String(product.sku)),
  );
  const { customizeSubscription: texts, editDeliveryFrequency } = Localized.strings.subscriptions;
  const { period, frequency } = editDeliveryFrequency.radioItem;
  return (
    <Root>
      <Scroll testID={`${testID}-scroll`} contentContainerStyle={{ paddingBottom: 16 }}>
        <Section>
          <ProductHeader
            title={product.name}
            description={product.packageQty}
            brandName={product.brand ?? undefined}
            imgUrl={product.image ?? undefined}
          />
          <Units>
            <Icon symbol="zqicon-box" size="small" color={tokens.colorSubscription500} />
            <Label fontWeight={tokens.fontWeightBold}>{texts.units(choice.quantity)}</Label>
          </Units>
        </Section>
        {children}
        <RadioButtonGroup.Provider
          testID={`${testID}-period`}
          items={period}
          value={choice.period}
          onSelect={choice.setPeriod}
          containerProps={inset}
        />
        <RadioButtonGroup.Provider
          testID={`${testID}-frequency`}
          items={frequency}
          value={choice.frequency}
          onSelect={choice.setFrequency}
          containerProps={inset}
        />
        {isAddressAsked && (
          <SubscriptionDeliveryAddress
            address={choice.address}
            onChange={choice.setAddress}
            hasOthers={hasOthers}
          />
        )}
        <Section>
          <InformativeMessage
            testID={`${testID}-payment`}
            icon="zqicon-credit-card"
            iconColor={tokens.colorSubscription500}
            backgroundColor={tokens.colorSubscription100}
          >
            <Label>
              {texts.payment.text}
              <Label fontWeight={tokens.fontWeightBold}>{texts.payment.bold}</Label>
            </Label>
          </InformativeMessage>
        </Section>
      </Scroll>
      <Footer>
        <Button.Subscription
          expanded
          testID={`${testID}-confirm`}
          text={texts.confirm}
          loading={loading}
          disabled={disabled}
          onTap={onConfirm}
        />
      </Footer>
      <SubscriptionOpacityLayer loading={loading} />
    </Root>
  );
}

const inset = { paddingLeft: 16, paddingRight: 16 };

const Section = styled(View)({ padding: 16, paddingBottom: 0 });
const Units = styled(View)({ flexDirection: 'row', alignItems: 'center', columnGap: 8, marginTop: 8 });
const Footer = styled(View)({
  padding: 16,
  borderTopWidth: 1,
  borderColor: tokens.colorBackground300,
  backgroundColor: tokens.colorBackgroundWhite,
});
