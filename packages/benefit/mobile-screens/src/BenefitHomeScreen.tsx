import { useInFront, useRefInject } from '@zq-bc/ports';
import { useEffect } from 'react';
import { View } from 'react-native';
import { HeaderBack } from './components/HeaderBack';
import { useBenefits } from './components/useBenefits';

/** The customer's benefit cards, or first the introduction for who doesn't know them yet. */
export function BenefitHomeScreen() {
  const content = useRefInject('BenefitHomeContentFactory');
  const controller = useRefInject('BenefitController');
  const marks = useRefInject('BenefitCacheStoreController');
  const navigation = useRefInject('BenefitNavigation');
  const { cards, hasError } = useBenefits();
  const isInFront = useInFront();

  const load = async () => {
    const isIntroductionDue = await controller.getBenefitList();
    if (isIntroductionDue && isInFront()) navigation.navigateToBenefitOnboarding(1);
  };
  useRefInject('ScreenNavHook').useFocusEffect(() => void load(), []);
  useEffect(() => () => void marks.setSkippedOnboarding(false), [marks]);
  return (
    <View style={{ flex: 1 }}>
      {/* Screen readers are led to its title once, whatever shows below it. */}
      <HeaderBack
        title="Meus benefícios"
        testID="title_MeusBeneficios"
        accessibilityLabel="Meus Beneficios"
      />
      {content.create(cards, hasError, load)}
    </View>
  );
}
