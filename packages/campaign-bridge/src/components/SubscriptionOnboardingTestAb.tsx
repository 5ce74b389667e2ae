import { Icon, Button as ProductButton } from '@zq-bc/design-system';
import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { Campaign } from '../Campaign';
import { TargetTypes, TrackActionEvents } from '../vocabulary';
import { type CampaignProps, withZqMcp } from '../withZqMcp';
import { Button } from './Button';

interface TestProps {
  /** Explains the subscription. */
  textBox: string;
  /** Label of the buy button in version B. */
  titleBtn: string;
  onTapBuy: (campaign: Campaign) => void;
  onTapBuyScheduled: (campaign: Campaign) => void;
  loadingBtn?: boolean;
  disabledBtn?: boolean;
  accessibilityLabelBtn?: string;
  /** Says that the product is in the cart already. */
  ProducInCartInformativeMessageComponentB?: ReactNode;
  /** Told whether the test shows. */
  isVisible?: (isVisible: boolean) => void;
  children?: ReactNode;
}

const SETTLING = 1000;
const SUBSCRIPTION = '#8D3FF9';

function Test({ mcpResponse, isVisible, ...props }: TestProps & CampaignProps) {
  const { original } = mcpResponse;
  const [isShown, setIsShown] = useState(false);
  const shows = Boolean(original) && !original?.isControlGroup;
  const tell = useEffectEvent(() => {
    setIsShown(shows);
    isVisible?.(shows);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each change is decided on anew
  useEffect(() => {
    const timer = setTimeout(() => tell(), SETTLING);
    return () => clearTimeout(timer);
  }, [shows]);

  if (!original || !isShown || !shows) return null;
  switch (original.data.componentType) {
    case 'versao_a':
      return <TestAContent {...props} campaign={original} />;
    case 'versao_b':
      return <TestBContent {...props} campaign={original} />;
    default:
      return null;
  }
}

type ContentProps = Omit<TestProps, 'isVisible'> & { campaign: Campaign };

const BuyButton = ({ campaign, label, ...props }: ContentProps & { label: string }) => (
  <ProductButton
    fullWidth
    styleType="conversion"
    label={label}
    loading={props.loadingBtn}
    disabled={props.disabledBtn}
    accessibilityLabel={props.accessibilityLabelBtn}
    onPress={() => props.onTapBuy(campaign)}
  />
);

function TestAContent(props: ContentProps) {
  const { campaign, textBox, children, ProducInCartInformativeMessageComponentB: inCart } = props;
  return (
    <View style={styles.block}>
      <View style={{ flexDirection: 'row', gap: 10 }}>
        <View style={{ width: '60%' }}>
          <Button
            label={campaign.data.ctaButtonTitle ?? ''}
            bgColor={inCart ? '#BDBDBD' : SUBSCRIPTION}
            disabled={Boolean(inCart)}
            onPress={() => props.onTapBuyScheduled(campaign)}
          />
        </View>
        <View style={{ flex: 1 }}>
          <BuyButton {...props} label="Comprar" />
        </View>
      </View>
      <View style={styles.bubble}>
        <View style={styles.pointer} />
        {inCart ?? <Text style={styles.hint}>{textBox}</Text>}
      </View>
      {children}
    </View>
  );
}

function TestBContent(props: ContentProps) {
  const { campaign, textBox, titleBtn, children, ProducInCartInformativeMessageComponentB: inCart } = props;
  return (
    <View style={styles.block}>
      <BuyButton {...props} label={titleBtn} />
      {children}
      <View style={styles.card}>
        <Text style={styles.cardTitle}>Assinatura Calmitov</Text>
        <Text>{textBox}</Text>
        {inCart ?? (
          <Button
            label={campaign.data.ctaButtonTitle ?? ''}
            bgColor={SUBSCRIPTION}
            onPress={() => props.onTapBuyScheduled(campaign)}
          >
            <Icon symbol="zqicon-reload" size="medium" color="#fff" />
          </Button>
        )}
      </View>
    </View>
  );
}

/** Tries out where a product's page offers to subscribe to it. */
export const SubscriptionOnboardingTestAb = withZqMcp<TestProps>({
  WrappedComponent: Test,
  target: TargetTypes.AppInformacoesProdutoBotaoCompraProgramada,
  trackAction: TrackActionEvents.AppPageViewProduct,
});

const styles = StyleSheet.create({
  block: { minWidth: 320, gap: 20, backgroundColor: '#fff' },
  bubble: { padding: 16, borderRadius: 8, backgroundColor: '#F0E6FF' },
  pointer: {
    position: 'absolute',
    top: -8,
    left: 50,
    width: 16,
    height: 16,
    backgroundColor: '#F0E6FF',
    transform: [{ rotate: '45deg' }],
  },
  hint: { color: '#4D2388', fontSize: 12, fontWeight: '600' },
  card: { minWidth: 288, gap: 20, padding: 16, borderWidth: 1, borderRadius: 8, borderColor: '#D5D7E0' },
  cardTitle: { color: SUBSCRIPTION, fontSize: 12, fontWeight: 'bold' },
});
