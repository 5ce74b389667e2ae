import { Button, Icon } from '@zq-bc/design-system';
import { BrandText, brandOf, Frame, joined, useRefInject, useTask } from '@zq-bc/ports';
import type { BenefitCard } from '@zq-bc-benefit/business-impl/contracts';
import { Pressable, StyleSheet, View } from 'react-native';
import { DollarSign } from '../components/DollarSign';
import { FlowerSpinner } from '../components/FlowerSpinner';
import { Description, FullScreen } from '../components/FullScreen';
import { SwitchButton } from '../components/SwitchButton';
import { useCardSwitch } from '../components/useBenefits';

/** The help's entry for who doesn't find a benefit. */
const NOT_FOUND = 6;

interface HelpButtonProps {
  label: string;
  accessibilityLabel: string;
  onPress?: () => void;
}

function HelpButton({ onPress, ...texts }: HelpButtonProps) {
  const navigation = useRefInject('BenefitNavigation');
  const open = () => {
    onPress?.();
    navigation.navigateToFaq(NOT_FOUND);
  };
  return <Button fullWidth styleType="secondary" testID="btn_Faq" {...texts} onPress={open} />;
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
    void analytics.eventListNavigateToDetail(card.companyName);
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
        accessibilityLabel={joined(
          ' ',
          card.companyName && `${card.companyName}.`,
          'Clique para visualizar mais detalhes do seu benefício',
        )}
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

/** The way to the introduction. */
function BenefitHomeOnboarding() {
  const theme = useRefInject('Theme');
  const navigation = useRefInject('BenefitNavigation');
  const analytics = useRefInject('AnalyticsBenefitController');
  const open = () => {
    void analytics.eventOnboardingShortcutOpen();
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
  icon?: string;
  cards: readonly BenefitCard[];
  onToggle: (card: BenefitCard) => void;
}

/** Cards that can be used in the same places. */
function BenefitGroup({ title, icon, cards, onToggle }: BenefitGroupProps) {
  const color = useRefInject('Theme').get('colors.globalBrand500');
  if (cards.length === 0) return null;
  return (
    <View style={styles.texts}>
      <View style={styles.title}>
        {icon && <Icon symbol={icon} size="medium" color={color} />}
        <BrandText isHeading style={styles.grow}>
          {title}
        </BrandText>
      </View>
      {cards.map(card => (
        <BenefitItem key={card.clientId} card={card} onToggle={() => onToggle(card)} />
      ))}
    </View>
  );
}

interface BenefitHomeContentProps {
  cards: readonly BenefitCard[];
  load: () => Promise<void>;
}

export function BenefitHomeContent({ cards, load }: BenefitHomeContentProps) {
  const flags = useRefInject('BenefitFeatureFlagController');
  const brand = brandOf(useRefInject('EnvironmentConfig'));
  const { messages, toggle } = useCardSwitch('home', load);
  return (
    <>
      <Frame>
        <View style={styles.texts}>
          <DollarSign size={38} />
          <BrandText
            isHeading
            size={20}
            testID="title_AtivarBeneficios"
            accessibilityLabel="Ative para aproveitar"
          >
            Ative para aproveitar!
          </BrandText>
          <BrandText testID="text_AtivarBeneficios">
            {`Confira as opções de descontos disponíveis no seu cadastro ${brand}.`}
          </BrandText>
          <BrandText isStrong testID="text_AtivarBeneficios">
            Você só pode ativar um benefício por vez.
          </BrandText>
        </View>
        <BenefitGroup
          title="Para comprar no app e nas lojas"
          icon="zqicon-phone-app"
          cards={cards.filter(({ onlineCheckout }) => onlineCheckout)}
          onToggle={toggle}
        />
        <BenefitGroup
          title="Para usar só nas lojas"
          cards={cards.filter(({ onlineCheckout }) => !onlineCheckout)}
          onToggle={toggle}
        />
        {flags.enableScreenOnboardingBenefit() && <BenefitHomeOnboarding />}
        <HelpButton
          label="Precisa de ajuda?"
          accessibilityLabel="Não encontrou seu benefício? Selecione para nosso canal de dúvidas frequentes"
        />
      </Frame>
      {messages}
    </>
  );
}

const help = {
  label: 'Ajuda',
  accessibilityLabel: 'Precisa de ajuda? Selecione para nosso canal de dúvidas frequentes',
};

export function BenefitHomeEmpty() {
  const analytics = useRefInject('AnalyticsBenefitController');
  return (
    <FullScreen
      picture="SearchWoman"
      title="Você não tem benefícios disponíveis no momento."
      titleTestID="text_AtivarBeneficios_Empty"
      footer={<HelpButton {...help} onPress={() => void analytics.eventHelp()} />}
    />
  );
}

export function BenefitHomeError({ load }: { load: () => Promise<void> }) {
  const [isTrying, start] = useTask();
  return (
    <FullScreen
      picture="YogaWoman"
      title="Desculpe! Ocorreu um erro para carregar seus benefícios."
      titleTestID="text_AtivarBeneficios_Error"
      footer={<HelpButton {...help} />}
    >
      <Description testID="text_AtivarBeneficios_Error">Tente novamente em instantes.</Description>
      <Button label="Tentar novamente" loading={isTrying} onPress={() => void start(load)} />
    </FullScreen>
  );
}

export function BenefitHomeLoading() {
  const color = useRefInject('Theme').get('colors.globalBrand500');
  return (
    <Frame isWhole>
      <FlowerSpinner styleSpinner={styles.waiting} size={35} color={color} />
    </Frame>
  );
}

const styles = StyleSheet.create({
  grow: { flex: 1 },
  waiting: { flex: 1, justifyContent: 'center' },
  texts: { gap: 8 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 8 },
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
