import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { navigate } from '../../core/navigation';
import { HtmlContent } from '../../kit/HtmlContent';
import { KitIcon } from '../../kit/KitIcon';
import { PartnerReaisCarousel } from '../../kit/PartnerReaisCarousel';
import { scene } from '../../kit/picture';
import { Text } from '../../kit/Text';
import { Touchable } from '../../kit/Touchable';
import { styled, useThemeContext, ValuePx } from '../../kit/theme';
import { Page } from '../../routes/Page';
import { useSelector } from '../../store/store';
import { PartnerApp, PartnerBigBrands } from './partnerGroups';
import { partnerVloDetails, withVlo } from './partners';
import { BuyViaZoltStep, CardPointsStep, EarnMoreStep, MissionStep } from './steps';

const ways = [
  { id: 1, title: 'Missão', Drawing: scene('trophy', 'check'), content: <MissionStep /> },
  { id: 2, title: 'Ganhe + zolt', Drawing: scene('tag', 'plus'), content: <EarnMoreStep /> },
  {
    id: 3,
    title: 'Compre via Zolt',
    Drawing: scene('shopping-bag', 'mobile-alt'),
    content: (
      <BuyViaZoltStep
        handleNavigateToJoinPartner={partner => navigate('JoinPartner', { partner: { ...partner } })}
      />
    ),
  },
  { id: 4, title: 'Pontos do cartão', Drawing: scene('credit-card', 'sync'), content: <CardPointsStep /> },
];

/** What each partner gives, and four ways to earn more */
export function JoinZoltAffiliate() {
  const features = useSelector(state => state.configFeatureReducer.configFeature);
  const [selected, setSelected] = useState([1]);
  const toggle = (id: number) =>
    setSelected(held => (held.includes(id) ? held.filter(other => other !== id) : [...held, id]));

  return (
    <Page title="Juntar zolt">
      <Section>
        <Text type="h3" bold role="heading" aria-level={2}>
          Junte zolt nas compras em grandes marcas ou lojas on-line
        </Text>
        <Text>Depois troque seus zolt por prêmios incríveis ou descontos nas suas compras do dia a dia</Text>
        <HtmlContent type="h3" html="Nos <b>mercados e farmácias,</b> você ganha em compras:" />
      </Section>
      <Row>
        <PartnerReaisCarousel data={PartnerApp} />
      </Row>
      <Section>
        <HtmlContent
          type="h3"
          html="Nas <b>outras grandes marcas,</b> você ganha em compras nas lojas físicas:"
        />
      </Section>
      <Row>
        <PartnerReaisCarousel data={withVlo(PartnerBigBrands, features, partnerVloDetails)} />
      </Row>
      <Section>
        <Text type="h3" bold role="heading" aria-level={2}>
          É Comprou, ganhou!
        </Text>
        <Text>Basta informar o CPF.</Text>
        <HtmlContent type="h3" html="E tem mais jeitos de <b>turbinar seus zolt:</b>" />
      </Section>
      <View style={{ gap: 16, padding: 16, paddingBottom: 32 }}>
        {ways.map(({ id, title, Drawing, content }) => (
          <WayCard
            key={id}
            title={title}
            picture={<Drawing width={ValuePx(96)} height={ValuePx(72)} />}
            isOpen={selected.includes(id)}
            onPress={() => toggle(id)}
          >
            {content}
          </WayCard>
        ))}
      </View>
    </Page>
  );
}

interface WayCardProps {
  title: string;
  picture: ReactNode;
  isOpen: boolean;
  onPress: () => void;
  children: ReactNode;
}

function WayCard({ title, picture, isOpen, onPress, children }: WayCardProps) {
  const { brands } = useThemeContext().theme.colorsZolt;
  return (
    <Card>
      <Head aria-expanded={isOpen} onPress={onPress}>
        {picture}
        <Text type="h3" bold style={{ flex: 1 }}>
          {title}
        </Text>
        <KitIcon source={isOpen ? 'chevron-up' : 'chevron-down'} size={24} color={brands.primary} />
      </Head>
      {isOpen && children}
    </Card>
  );
}

const Section = styled(View)({ gap: 8, paddingTop: 24, paddingHorizontal: 16 });
const Row = styled(View)({ paddingLeft: 16 });
const Card = styled(View)(theme => ({
  borderWidth: 1,
  borderRadius: 8,
  borderColor: theme.colorsZolt.greys.grey2,
}));
const Head = styled(Touchable)({ flexDirection: 'row', alignItems: 'center', gap: 16, padding: 16 });
