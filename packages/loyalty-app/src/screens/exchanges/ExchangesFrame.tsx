import { Announced } from '@zq-bc/design-system';
import { type ReactNode, useEffect } from 'react';
import { View } from 'react-native';
import { goBack, knowsRoute, navigate } from '../../core/navigation';
import { isStandAlone } from '../../core/settings';
import { Button } from '../../kit/Button';
import { Header } from '../../kit/Header';
import { KitIcon } from '../../kit/KitIcon';
import { scene } from '../../kit/picture';
import { TabBar } from '../../kit/TabBar';
import { Text } from '../../kit/Text';
import { Touchable } from '../../kit/Touchable';
import { useThemeContext, ValuePx } from '../../kit/theme';
import { useAnalytics } from '../../providers/AnalyticsProvider';

interface ExchangesFrameProps {
  isRecent: boolean;
  onChange: (isRecent: boolean) => void;
  children: ReactNode;
}

/** The title and the two tabs. In the programme's own app the screen is a tab itself, with nothing to go back to. */
export function ExchangesFrame({ isRecent, onChange, children }: ExchangesFrameProps) {
  const { analyticsZQEvent } = useAnalytics();
  const tab = isRecent ? 'recentes' : 'concluidas';

  useEffect(
    () => void analyticsZQEvent('screenView', { screenName: `/zolt/minhas-trocas/${tab}` }),
    [analyticsZQEvent, tab],
  );

  return (
    <View style={{ flex: 1 }}>
      {isStandAlone() ? (
        <Header titleLeft="Minhas trocas" />
      ) : (
        <Header titleCenter="Minhas trocas" iconLeft={{ iconSource: 'chevron-left', onPress: goBack }} />
      )}
      <View role="tablist" style={{ flexDirection: 'row' }}>
        <TabBar text="Recentes" active={isRecent} style={{ flex: 1 }} onPress={() => onChange(true)} />
        <TabBar text="Concluídas" active={!isRecent} style={{ flex: 1 }} onPress={() => onChange(false)} />
      </View>
      {children}
    </View>
  );
}

export const MoreButton = ({ loading, onPress }: { loading: boolean; onPress: () => void }) => (
  <Button
    text="Carregar mais"
    loading={loading}
    style={{ width: ValuePx(160), alignSelf: 'center', marginVertical: 24 }}
    onPress={onPress}
  />
);

const NoExchange = scene('gifts', 'exchange-alt');

export function EmptyReturnScreenNavigation() {
  const { brands } = useThemeContext().theme.colorsZolt;
  const params = { contentEventCategory: 'minhas-trocas', contentEventAction: 'clique:botao:sem-trocas' };
  return (
    <View style={{ alignItems: 'center', gap: 24, paddingVertical: 40, paddingHorizontal: 16 }}>
      <NoExchange />
      <Announced>
        <Text align="center">{'Todas as suas trocas realizadas aparecerão \npor aqui.'}</Text>
      </Announced>
      {knowsRoute('Catalog') && (
        <Touchable
          style={{ minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 8 }}
          onPress={() => navigate('Catalog', params)}
        >
          <Text bold colorName="secondary">
            Explore prêmios para trocar
          </Text>
          <KitIcon source="chevron-right" size={20} color={brands.secondary} />
        </Touchable>
      )}
    </View>
  );
}
