/*
 * Lays out one long page from fixed copy and from lists that the earning screens' modules hold, so
 * a change to those lists shows here as well. Words pads its content on all sides and spaces it,
 * Inset pads on the left only, and the step lists stand outside both. Two ways lead on from here:
 * a brand in the carousel opens JoinPartner with that partner, and a button opens PDV.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { knowsRoute, navigate } from '../../core/navigation';
import { BrandCardCarousel } from '../../kit/BrandCardCarousel';
import { Button } from '../../kit/Button';
import { PartnerImages } from '../../kit/PartnerImages';
import { PartnerReaisCarousel } from '../../kit/PartnerReaisCarousel';
import { StepList } from '../../kit/StepList';
import { Text } from '../../kit/Text';
import { styled, ValuePx } from '../../kit/theme';
import { useSelector } from '../../store/store';
import onlinePartnerBrands from '../earning/partnerGroups';
import { exchangeTutorialBoxes, pagZoltBoxes, participateProgramBoxes } from '../earning/partnerInfo';
import { partnersAbout, partnerVloDetails, withVlo } from '../earning/partners';
import { AboutPage } from './AboutPage';

/** Presents the programme: who runs it, and what its points are good for. */
export function WhoWeAre() {
  // Handed to withVlo together with the partners and their details, so the first carousel is
  // worked out anew when the configuration in the store changes. The brands of the second carousel
  // are a fixed import.
  const { configFeature } = useSelector(state => state.configFeatureReducer);
  // The PDV button depends on knowsRoute, so that it isn't offered where its press would lead
  // nowhere. The last step list takes the first four entries at most; slice gives back a shorter
  // list whole.
  return (
    <AboutPage>
      <Band>
        <Title large>{'Zolt é o ponto das\ngrandes marcas'}</Title>
      </Band>
      <Words>
        <Text>
          Somos o primeiro ecossistema de programas de fidelidade do Brasil. Uma empresa criada com carinho
          por QRB e QuorCalmitov
        </Text>
        <Title>Você junta zolt comprando nas grandes marcas</Title>
        <Text>
          Cada parceiro tem um jeito único de ganhar. Clique e descubra mais detalhes de como ganhar:
        </Text>
      </Words>
      <Inset>
        <PartnerReaisCarousel data={withVlo(partnersAbout, configFeature, partnerVloDetails)} />
      </Inset>
      <Words>
        <Title>Junta zolt comprando nas lojas on-line</Title>
        <Text>Aqui você junta muitos zolt comprando via Zolt</Text>
        <BrandCardCarousel
          hasTitle={false}
          buttonTitle={false}
          brandData={onlinePartnerBrands}
          onPressItem={partner => navigate('JoinPartner', { partner })}
        />
        <Title>E também usa os pontos do seu banco</Title>
        <View style={{ flexDirection: 'row', gap: ValuePx(16) }}>
          <Bank Logo={PartnerImages.Bexo} title="Transfira" rate="1 pto Bexo = R$ 1" />
          <Bank Logo={PartnerImages.Lumiro} title="Use PagZolt" rate="1 pto = R$ 1,50" />
        </View>
        <Title large>Troca seus zolt por prêmios</Title>
      </Words>
      <StepList bordered steps={exchangeTutorialBoxes} />
      <Words>
        <Title large>Ou usa PagZolt nas lojas das grandes marcas da Zolt</Title>
      </Words>
      <StepList bordered steps={pagZoltBoxes} />
      <Words>
        {knowsRoute('PDV') && <Button text="Saiba mais sobre o PagZolt" onPress={() => navigate('PDV')} />}
        <Title>Os benefícios de usar zolt são muitos!</Title>
      </Words>
      <StepList isSmall isEnumerated={false} steps={participateProgramBoxes.slice(0, 4)} />
      <View style={{ height: ValuePx(72) }} />
    </AboutPage>
  );
}

/**
 * A screen reader hears level 2 for both sizes; large changes the look alone, from h3 to h2.
 */
const Title = ({ large = false, children }: { large?: boolean; children: ReactNode }) => (
  <Text role="heading" aria-level={2} bold type={large ? 'h2' : 'h3'} style={{ marginTop: ValuePx(16) }}>
    {children}
  </Text>
);

interface BankProps {
  /**
   * Typed after one of the images, so that Bank can set width and height on whichever it is given.
   */
  Logo: typeof PartnerImages.Bexo;
  title: string;
  rate: string;
}

/** Another programme whose points count here */
const Bank = ({ Logo, title, rate }: BankProps) => (
  <BankBox>
    <Logo width={ValuePx(80)} height={ValuePx(48)} />
    <Text bold align="center">
      {title}
    </Text>
    <Text type="body2" align="center">
      {rate}
    </Text>
  </BankBox>
);

/**
 * Band and BankBox take a function because their colours come from the theme; Words and Inset need
 * nothing from it and take a plain object.
 */
const Band = styled(View)(theme => ({
  padding: 16,
  paddingBottom: ValuePx(32),
  backgroundColor: theme.colorsZolt.brands.primaryLight,
}));
const Words = styled(View)({ gap: ValuePx(12), padding: 16 });
/**
 * Without padding on the right, the carousel can run on to the edge of the screen.
 */
const Inset = styled(View)({ paddingLeft: 16 });
/**
 * With flex: 1 the two boxes share the row equally, however long their texts are.
 */
const BankBox = styled(View)(theme => ({
  flex: 1,
  alignItems: 'center',
  gap: ValuePx(8),
  padding: 16,
  borderWidth: 2,
  borderRadius: 8,
  borderColor: theme.colorsZolt.greys.grey2,
}));
