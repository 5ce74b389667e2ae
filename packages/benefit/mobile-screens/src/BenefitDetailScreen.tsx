import { Button, Icon } from '@zq-bc/design-system';
import { BrandText, Frame, type ScreenProps, useLoaded, useRefInject } from '@zq-bc/ports';
import type { BenefitCard, CategoryDiscounts } from '@zq-bc-benefit/business-impl/contracts';
import { type ReactNode, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { SwitchButton } from './components/SwitchButton';
import { useBenefits, useCardSwitch, useVisit } from './components/useBenefits';

type Category = keyof CategoryDiscounts;

const groups: [title: string, lines: [category: Category, words: string][]][] = [
  [
    'Medicamentos genéricos',
    [
      ['TG', 'em genéricos'],
      ['NG', 'em genéricos sem tarja'],
    ],
  ],
  [
    'Medicamentos de marca',
    [
      ['TM', 'em medicamentos de marca'],
      ['NT', 'em medicamentos sem tarja'],
    ],
  ],
  ['Perfumaria, higiene pessoal e beleza', [['DI', 'em outros produtos']]],
];

/** The kind of card that can have the customer's salary pay. */
const PAYROLL_DEBIT = 2;

function Box({ title, children, testID }: { title: string; children: ReactNode; testID: string }) {
  const borderColor = useRefInject('Theme').get('colors.globalBackground300');
  return (
    <View style={[styles.box, { borderColor }]} testID={testID}>
      <BrandText isHeading>{title}</BrandText>
      {children}
    </View>
  );
}

function ExclusiveDiscounts({ discounts }: { discounts: CategoryDiscounts }) {
  const given = groups.flatMap(([title, lines]) => {
    const shown = lines.filter(([category]) => discounts[category] > 0);
    return shown.length > 0 ? [{ title, shown }] : [];
  });
  return (
    <Box title="Descontos exclusivos" testID="text_DetalhesBeneficio">
      {given.map(({ title, shown }) => (
        <View key={title}>
          <BrandText isStrong>{title}</BrandText>
          {shown.map(([category, words]) => (
            <BrandText key={category}>
              • A partir de <BrandText isStrong>{`${discounts[category]}%`}</BrandText> {words}
            </BrandText>
          ))}
        </View>
      ))}
    </Box>
  );
}

/** "6052 8100 2003 1152" or "60528 1000 4417" */
const inGroups = (cardNumber: number) => String(cardNumber).replace(/^\d{5}(?=\d{8}$)|\d{4}(?=\d)/g, '$& ');

function CreditCard({ cardNumber, clientName }: BenefitCard) {
  const theme = useRefInject('Theme');
  const color = theme.get('colors.globalContentWhite');
  const number = inGroups(cardNumber);
  return (
    <View
      accessible
      role="img"
      testID="img_Cartao"
      accessibilityLabel={`Imagem com seu cartão benvira. O número do cartão é ${number}`}
      style={[styles.card, { backgroundColor: theme.get('colors.globalBrand500') }]}
    >
      <BrandText isStrong style={{ color }}>
        {number}
      </BrandText>
      <BrandText style={{ color }}>{clientName}</BrandText>
    </View>
  );
}

/** One benefit card: its switch, and what it saves. */
export function BenefitDetailScreen({ route }: ScreenProps<{ benefit: BenefitCard }>) {
  const { benefit } = route.params;
  useVisit();
  const [opened] = useState(benefit);
  const theme = useRefInject('Theme');
  const repository = useRefInject('BenefitsRepository');
  const navigation = useRefInject('BenefitNavigation');
  const analytics = useRefInject('AnalyticsBenefitController');
  const { cards } = useBenefits();
  const card = cards?.find(({ clientId }) => clientId === opened.clientId) ?? opened;
  const { notice, toggle } = useCardSwitch('benefit/detail');
  const { data } = useLoaded(() => repository.getBenefitDetail(card.clientId, card.cardNumber));
  const discounts = data?.PD?.[0];
  const openHelp = () => {
    analytics.sendEvent('clicou', 'ajuda_nao_encontrou_beneficio');
    navigation.navigateToFaq(1);
  };
  return (
    <Frame notice={notice}>
      <View style={styles.header}>
        <BrandText isHeading size={20} style={styles.grow}>
          {card.companyName}
        </BrandText>
        <SwitchButton card={card} onPress={() => toggle(card)} />
      </View>
      <CreditCard {...card} />
      {!card.onlineCheckout && (
        <BrandText>Este benefício vale só em nossas lojas físicas. Informe seu CPF no balcão.</BrandText>
      )}
      {card.cardDefault && (
        <Pressable
          role="button"
          testID="btn_Comprar"
          accessibilityLabel="Clique para comprar com esse benefício."
          style={styles.buy}
          onPress={() => void navigation.goToHome()}
        >
          <Icon symbol="zqicon-checkmark-circle" size="medium" color="#0B8043" />
          <BrandText isStrong style={styles.grow}>
            Comprar com este benefício
          </BrandText>
          <Icon symbol="zqicon-chevron-right" size="small" color={theme.get('colors.globalContent900')} />
        </Pressable>
      )}
      {discounts && <ExclusiveDiscounts discounts={discounts} />}
      {card.onlineCheckout && card.paymentType === PAYROLL_DEBIT && (
        <Box title="Desconto em folha" testID="text_DebitoEmFolha">
          <BrandText>
            Compre agora e pague direto no seu salário: escolha o desconto em folha ao fechar a compra.
          </BrandText>
        </Box>
      )}
      <Button
        fullWidth
        styleType="secondary"
        label="Precisa de ajuda?"
        testID="btn_Faq"
        accessibilityLabel="Clique se precisa de ajuda e maiores informações."
        onPress={openHelp}
      />
    </Frame>
  );
}

const styles = StyleSheet.create({
  grow: { flex: 1 },
  header: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  card: { minHeight: 180, justifyContent: 'flex-end', gap: 4, padding: 24, borderRadius: 12 },
  buy: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 48 },
  box: { gap: 8, padding: 16, borderWidth: 1, borderRadius: 8 },
});
