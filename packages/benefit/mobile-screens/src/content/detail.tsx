import { Button, Icon } from '@zq-bc/design-system';
import { BrandText, formatDecimal, useRefInject } from '@zq-bc/ports';
import {
  type BenefitCard,
  type CategoryDiscounts,
  formatCardNumber,
  groupDiscounts,
} from '@zq-bc-benefit/business-impl/contracts';
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View, type ViewStyle } from 'react-native';
import { DollarSign } from '../components/DollarSign';
import { SwitchButton } from '../components/SwitchButton';

type Category = keyof CategoryDiscounts;

const titles = {
  generic: 'Medicamentos genéricos',
  branded: 'Medicamentos de marca',
  others: 'Perfumaria, higiene pessoal e beleza',
};

const words: Record<Category, string> = {
  TG: 'em genéricos',
  NG: 'em genéricos sem tarja',
  TM: 'em medicamentos de marca',
  NT: 'em medicamentos sem tarja',
  DI: 'em outros produtos',
};

interface BoxProps {
  title: string;
  sign?: ReactNode;
  children: ReactNode;
  testID: string;
}

function Box({ title, sign, children, testID }: BoxProps) {
  const borderColor = useRefInject('Theme').get('colors.globalBackground300');
  return (
    <View style={[styles.box, { borderColor }]} testID={testID}>
      <View style={styles.header}>
        {sign}
        <BrandText isHeading style={styles.grow}>
          {title}
        </BrandText>
      </View>
      {children}
    </View>
  );
}

export const ExclusiveDiscounts = ({ discounts }: { discounts: CategoryDiscounts }) => (
  <Box title="Descontos exclusivos" sign={<DollarSign size={32} />} testID="text_DetalhesBeneficio">
    {groupDiscounts(discounts).map(({ kind, categories }) => (
      <View key={kind}>
        <BrandText isStrong>{titles[kind]}</BrandText>
        {categories.map(category => (
          <BrandText key={category}>
            • A partir de <BrandText isStrong>{`${formatDecimal(discounts[category])}%`}</BrandText>{' '}
            {words[category]}
          </BrandText>
        ))}
      </View>
    ))}
  </Box>
);

export function ViewCreditCard({ cardNumber, clientName }: BenefitCard) {
  const theme = useRefInject('Theme');
  const color = theme.get('colors.globalContentWhite');
  const number = formatCardNumber(cardNumber);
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

interface BenefitDetailHeaderProps {
  card: BenefitCard;
  onToggle: (card: BenefitCard) => void;
}

export const BenefitDetailHeader = ({ card, onToggle }: BenefitDetailHeaderProps) => (
  <View style={styles.header}>
    <BrandText isHeading size={20} style={styles.grow} testID="tile_DetalhesBeneficio">
      {card.companyName}
    </BrandText>
    <SwitchButton card={card} onPress={() => onToggle(card)} />
  </View>
);

export function BuyWithBenefit({ style, onPress }: { style: ViewStyle; onPress: () => void }) {
  const theme = useRefInject('Theme');
  return (
    <Pressable
      role="button"
      testID="btn_Comprar"
      accessibilityLabel="Clique para comprar com esse benefício."
      style={[styles.buy, style]}
      onPress={onPress}
    >
      <Icon symbol="zqicon-checkmark-circle" size="medium" color="#0B8043" />
      <BrandText isStrong style={styles.grow}>
        Comprar com este benefício
      </BrandText>
      <Icon symbol="zqicon-chevron-right" size="small" color={theme.get('colors.globalContent900')} />
    </Pressable>
  );
}

export const PayrollDeduction = () => (
  <Box title="Desconto em folha" testID="text_DebitoEmFolha">
    <BrandText>
      Compre agora e pague direto no seu salário: escolha o desconto em folha ao fechar a compra.
    </BrandText>
  </Box>
);

export function HelpButton() {
  const navigation = useRefInject('BenefitNavigation');
  const analytics = useRefInject('AnalyticsBenefitController');
  const open = () => {
    void analytics.eventHelp();
    navigation.navigateToFaq(1);
  };
  return (
    <Button
      fullWidth
      styleType="secondary"
      label="Precisa de ajuda?"
      testID="btn_Faq"
      accessibilityLabel="Clique se precisa de ajuda e maiores informações."
      onPress={open}
    />
  );
}

const styles = StyleSheet.create({
  grow: { flex: 1 },
  header: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  card: { minHeight: 180, justifyContent: 'flex-end', gap: 4, padding: 24, borderRadius: 12 },
  buy: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 48 },
  box: { gap: 8, padding: 16, borderWidth: 1, borderRadius: 8 },
});
