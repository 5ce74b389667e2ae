import { Icon } from '@zq-bc/design-system';
import { BrandText, Frame, type ScreenProps, useRefInject } from '@zq-bc/ports';
import type { BenefitFaqItem } from '@zq-bc-benefit/business-impl/contracts';
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { HeaderBack } from './components/HeaderBack';
import { useVisit } from './components/useBenefits';

interface AccordionItemProps extends BenefitFaqItem {
  defaultExpanded: boolean;
}

function AccordionItem({ question, answer, defaultExpanded }: AccordionItemProps) {
  const theme = useRefInject('Theme');
  const analytics = useRefInject('AnalyticsBenefitController');
  const [isOpen, setOpen] = useState(defaultExpanded);
  const toggle = () => {
    void analytics.eventFaqItem(isOpen, question);
    setOpen(!isOpen);
  };
  return (
    <View style={[styles.item, { borderColor: theme.get('colors.globalBackground300') }]}>
      <Pressable
        role="button"
        aria-expanded={isOpen}
        testID="btn_DuvidaBenvira"
        accessibilityLabel={`Clique para mais informações sobre ${question}`}
        style={styles.header}
        onPress={toggle}
      >
        <BrandText isStrong style={styles.grow}>
          {question}
        </BrandText>
        <Icon
          symbol={isOpen ? 'zqicon-chevron-up' : 'zqicon-chevron-down'}
          size="medium"
          color={theme.get('colors.globalBrand500')}
        />
      </Pressable>
      {isOpen && <BrandText testID="text_DuvidaBenvira">{answer}</BrandText>}
    </View>
  );
}

/** Answers to what customers ask about their benefits; one of them is open. */
export function BenefitFaqScreen({ route }: ScreenProps<'benefit/faq'>) {
  useVisit();
  const items = useRefInject('BenefitFaqController').getBenefitFaq();
  return (
    <Frame header={<HeaderBack title="Ajuda" testID="title_Ajuda" />}>
      <View>
        {items.map(item => (
          <AccordionItem key={item.id} {...item} defaultExpanded={item.id === route.params?.step} />
        ))}
      </View>
    </Frame>
  );
}

const styles = StyleSheet.create({
  grow: { flex: 1 },
  item: { paddingVertical: 8, borderBottomWidth: 1 },
  header: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 48 },
});
