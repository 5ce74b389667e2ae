/*
 * Renders the contents of four ways to earn: missions, marked products, online shops and Bexo card
 * points. The first two are plain text; the other two lead on to further screens. All share the
 * Step container, and none keeps state or decides whether it is shown.
 */
import { View } from 'react-native';
import { navigate } from '../../core/navigation';
import { BrandCardCarousel } from '../../kit/BrandCardCarousel';
import { HtmlContent } from '../../kit/HtmlContent';
import { Link } from '../../kit/Link';
import { scene } from '../../kit/picture';
import { Text } from '../../kit/Text';
import { Touchable } from '../../kit/Touchable';
import { styled, ValuePx } from '../../kit/theme';
import onlinePartnerBrands, { type OnlinePartnerBrand, partnerBexo } from './partnerGroups';

/**
 * Built once outside the component, because a new component type on each render would make React
 * mount the picture again.
 */
const Card = scene('credit-card', 'exchange-alt');

export const MissionStep = () => (
  <Step>
    <HtmlContent
      type="h3"
      html="<b>Compre e complete sua missão</b> para ganhar ainda mais zolt nos supermercados e farmácias."
    />
    <Text bold>Todo mês, uma nova missão.</Text>
    <Text>Importante: as missões das farmácias precisam ser iniciadas no app da Calmi Quor e Calmitov.</Text>
    <Text type="body2">Confira a sua missão no app do parceiro.</Text>
  </Step>
);

export const EarnMoreStep = () => (
  <Step>
    <HtmlContent type="h3" html="Compre produtos com o selo <b>ganhe + zolt</b> e ganhe zolt na hora!" />
    <Text type="body2">Confira os produtos selecionados no app do parceiro</Text>
  </Step>
);

interface BuyViaZoltStepProps {
  /**
   * Gets the whole brand that was pressed. The step leaves it to the caller what happens next,
   * unlike the link below the carousel, which navigates by itself.
   */
  handleNavigateToJoinPartner: (partner: OnlinePartnerBrand) => void;
}

export const BuyViaZoltStep = ({ handleNavigateToJoinPartner }: BuyViaZoltStepProps) => (
  <Step>
    <HtmlContent type="h3" html="Compre via Zolt e ganhe zolt nas <b>compras online</b>" />
    <BrandCardCarousel
      hasTitle={false}
      buttonTitle={false}
      brandData={onlinePartnerBrands}
      onPressItem={handleNavigateToJoinPartner}
    />
    <Link
      iconRight
      icon="chevron-right"
      text="Ver todas as lojas on-line"
      onPress={() => navigate('JoinAllPartners')}
    />
  </Step>
);

/**
 * The label replaces the separate texts for screen readers, and the test presses the frame by it.
 * partnerBexo is copied from the last entry of partnersJoin, so Bexo must stay last there for this
 * to open the "vunn-bexo" page.
 */
export const CardPointsStep = () => (
  <Step>
    <HtmlContent type="h3" html="<b>Transfira pontos Bexo</b> para a Zolt de graça!" />
    <Text type="body2">Acesse o app do parceiro</Text>
    <Frame
      accessibilityLabel="Bexo, 1 zolt a cada 1 pto"
      onPress={() => navigate('PartnerDetail', { partner: partnerBexo })}
    >
      <View style={{ width: '60%', alignItems: 'center' }}>
        <Card width={ValuePx(128)} height={ValuePx(96)} />
      </View>
      <Rate>
        <Text type="h3" bold>
          1 zolt
        </Text>
        <Text type="body2" bold>
          a cada 1 pto
        </Text>
      </Rate>
    </Frame>
  </Step>
);

/**
 * These styled parts may stand below the components that use them, since they are looked up at
 * render, after the module has finished loading.
 */
const Step = styled(View)({ gap: 8, padding: 16 });
const Frame = styled(Touchable)(theme => ({
  flexDirection: 'row',
  alignItems: 'center',
  paddingVertical: 8,
  borderWidth: 1,
  borderRadius: 8,
  borderColor: theme.colorsZolt.greys.grey2,
}));
/**
 * Takes the width left beside the picture's 60%. Stretching overrides the frame's centring, so the
 * dividing line runs the full inner height.
 */
const Rate = styled(View)(theme => ({
  flex: 1,
  alignSelf: 'stretch',
  justifyContent: 'center',
  paddingLeft: 16,
  borderLeftWidth: 1,
  borderColor: theme.colorsZolt.greys.grey2,
}));
