import { Button, Icon } from '@zq-bc/design-system';
import { BrandText, Frame, useInFront, useRefInject, useTask, Waiting } from '@zq-bc/ports';
import type { BenefitCard } from '@zq-bc-benefit/business-impl/contracts';
import { useEffect } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { FullScreen } from './components/FullScreen';
import { SwitchButton } from './components/SwitchButton';
import { useBenefits, useCardSwitch } from './components/useBenefits';

const route = 'benefit/home';

/** The help's entry for who doesn't find a benefit. */
const NOT_FOUND = 6;

function HelpButton({ label, onPress }: { label: string; onPress?: () => void }) {
  const navigation = useRefInject('BenefitNavigation');
  const open = () => {
    onPress?.();
    navigation.navigateToFaq(NOT_FOUND);
  };
  return (
    <Button
      fullWidth
      styleType="secondary"
      label={label}
      testID="btn_Faq"
      accessibilityLabel="Não encontrou seu benefício? Selecione para nosso canal de dúvidas frequentes"
      onPress={open}
    />
  );
}

interface BenefitItemProps {
  card: BenefitCard;
  onToggle: () => void;
}

function BenefitItem({ card, onToggle }: BenefitItemProps) {
  const theme = useRefInject('Theme');
  const navigation = useRefInject('BenefitNavigation');
  const analytics = useRefInject('AnalyticsBenefitController');
  const isOrange = card.cardColor?.includes('Laranja');
  const openDetail = () => {
    analytics.tellClick(route, `detalhes_beneficio_${card.companyName}`);
    navigation.navigateToBenefitDetail(card);
  };
  return (
    <View
      style={[
        styles.row,
        {
          borderColor: theme.get('colors.globalBackground300'),
          borderLeftColor: theme.get(isOrange ? 'colors.globalTagAlternative' : 'colors.globalBrand300'),
        },
      ]}
    >
      <Pressable
        role="button"
        style={styles.name}
        testID="card_Beneficio"
        accessibilityLabel={`${card.companyName}. Clique para visualizar mais detalhes do seu benefício`}
        onPress={openDetail}
      >
        <BrandText isStrong numberOfLines={1} style={styles.grow}>
          {card.companyName}
        </BrandText>
        <Icon symbol="zqicon-chevron-right" size="small" color={theme.get('colors.globalContent900')} />
      </Pressable>
      <SwitchButton card={card} onPress={onToggle} />
    </View>
  );
}

function IntroductionLink() {
  const theme = useRefInject('Theme');
  const navigation = useRefInject('BenefitNavigation');
  const analytics = useRefInject('AnalyticsBenefitController');
  const open = () => {
    analytics.tellClick('benefit/onboarding', 'onboarding_atalho_iniciar');
    navigation.navigateToBenefitOnboarding(1);
  };
  return (
    <Pressable
      role="button"
      testID="btn_OnboardingAtalho"
      style={[styles.link, { backgroundColor: theme.get('colors.globalBackground100') }]}
      onPress={open}
    >
      <Icon symbol="zqicon-info-circle" size="medium" color={theme.get('colors.globalBrand500')} />
      <BrandText style={styles.grow}>Entenda sua área de benefícios!</BrandText>
      <Icon symbol="zqicon-chevron-right" size="small" color={theme.get('colors.globalContent900')} />
    </Pressable>
  );
}

interface BenefitGroupProps {
  title: string;
  cards: readonly BenefitCard[];
  onToggle: (card: BenefitCard) => void;
}

/** Cards that can be used in the same places. */
function BenefitGroup({ title, cards, onToggle }: BenefitGroupProps) {
  if (cards.length === 0) return null;
  return (
    <View style={styles.texts}>
      <BrandText isHeading>{title}</BrandText>
      {cards.map(card => (
        <BenefitItem key={card.clientId} card={card} onToggle={() => onToggle(card)} />
      ))}
    </View>
  );
}

interface BenefitHomeContentProps {
  cards: readonly BenefitCard[];
  load: () => void;
}

function BenefitHomeContent({ cards, load }: BenefitHomeContentProps) {
  const flags = useRefInject('BenefitFeatureFlagController');
  const isQuor = useRefInject('EnvironmentConfig').getFlagName().toUpperCase() === 'CALMIQUOR';
  const { notice, toggle } = useCardSwitch(route, load);
  return (
    <Frame notice={notice}>
      <View style={styles.texts}>
        <BrandText isHeading size={20}>
          Ative para aproveitar!
        </BrandText>
        <BrandText>
          {`Confira as opções de descontos disponíveis no seu cadastro ${isQuor ? 'Calmiquor' : 'Calmitov'}.`}
        </BrandText>
        <BrandText isStrong>Você só pode ativar um benefício por vez.</BrandText>
      </View>
      <BenefitGroup
        title="Para comprar no app e nas lojas"
        cards={cards.filter(({ onlineCheckout }) => onlineCheckout)}
        onToggle={toggle}
      />
      <BenefitGroup
        title="Para usar só nas lojas"
        cards={cards.filter(({ onlineCheckout }) => !onlineCheckout)}
        onToggle={toggle}
      />
      {flags.enableScreenOnboardingBenefit() && <IntroductionLink />}
      <HelpButton label="Precisa de ajuda?" />
    </Frame>
  );
}

/** The customer's benefit cards, or first the introduction for who doesn't know them yet. */
export function BenefitHomeScreen() {
  const controller = useRefInject('BenefitController');
  const onboarding = useRefInject('BenefitOnboardingController');
  const navigation = useRefInject('BenefitNavigation');
  const analytics = useRefInject('AnalyticsBenefitController');
  const { cards, hasError } = useBenefits();

  const isInFront = useInFront();

  const [isTrying, submit] = useTask();

  const ask = async () => {
    const isIntroductionDue = await controller.getBenefitList();
    if (isIntroductionDue && isInFront()) navigation.navigateToBenefitOnboarding(1);
  };
  const load = () => void ask();
  useRefInject('ScreenNavHook').useFocusEffect(load, []);
  useEffect(() => () => onboarding.setSkippedOnboarding(false), [onboarding]);

  if (hasError) {
    return (
      <FullScreen
        symbol="zqicon-tag-percentage"
        sign="zqicon-warning-circle"
        title="Desculpe! Ocorreu um erro para carregar seus benefícios."
        footer={<HelpButton label="Ajuda" />}
      >
        <BrandText style={styles.centred}>Tente novamente em instantes.</BrandText>
        <Button label="Tentar novamente" loading={isTrying} onPress={() => void submit(ask)} />
      </FullScreen>
    );
  }
  if (!cards) return <Waiting style={styles.grow} />;
  if (cards.length > 0) return <BenefitHomeContent cards={cards} load={load} />;
  const tellHelp = () => analytics.sendEvent('clicou', 'ajuda_nao_encontrou_beneficio');
  return (
    <FullScreen
      symbol="zqicon-tag-percentage"
      sign="zqicon-search"
      title="Você não tem benefícios disponíveis no momento."
      footer={<HelpButton label="Ajuda" onPress={tellHelp} />}
    />
  );
}

const styles = StyleSheet.create({
  grow: { flex: 1 },
  centred: { textAlign: 'center' },
  texts: { gap: 8 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingRight: 12,
    borderWidth: 1,
    borderLeftWidth: 8,
    borderRadius: 8,
  },
  name: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 64, paddingLeft: 12 },
  link: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16, borderRadius: 8 },
});
