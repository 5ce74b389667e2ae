/*
 * Shows the partners as tiles and opens a search narrowed to the one pressed. The partners come
 * from a shared provider and aren't requested here, so an empty list leaves just the introduction.
 * A press sets up the shared search before the search screen opens.
 */
import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';
import { Text } from '../../../kit/Text';
import { useAnalytics } from '../../../providers/AnalyticsProvider';
import type { Refinement } from '../../../providers/CatalogProvider';
import { useproductCategories as useProductCategories } from '../../../providers/ProductCategoriesProvider';
import type { ScreenProps } from '../../../routes/family';
import { Page } from '../../../routes/Page';
import { PartnerTile } from './PartnerTile';
import { useNewSearch, useRefine } from './useRefine';

/** Everybody whose rewards can be had for points */
export function AllPartners({ navigation }: ScreenProps) {
  const { partnersCarousel } = useProductCategories();
  const { trackScreenView, trackLogEvent } = useAnalytics();
  const beginAnew = useNewSearch();
  const refine = useRefine();

  // The effect event sees the current tracking function although the effect has no dependencies,
  // so the view is reported on mount and not again at later renders.
  const begin = useEffectEvent(() => void trackScreenView('page_view', 'explorar/parceiros-troca'));
  useEffect(() => begin(), []);

  const goBack = () => {
    void trackLogEvent('explorar-parceiros-troca', 'clique:botao', 'voltar');
    navigation.goBack();
  };
  const open = (partner: Refinement) => {
    void trackLogEvent('explorar-parceiros-troca', 'clique:opcao', partner.label);
    // The order matters: the earlier search is put aside first, and the partner then refines the
    // new one. The other way round, the partner would be chosen within the old search.
    beginAnew();
    refine(partner);
    navigation.navigate('Search', { analyticsCategory: partner.label });
  };

  return (
    <Page title="Parceiros para trocar" onLeave={goBack}>
      <Text style={{ padding: 16 }}>
        Na Zolt você encontra diversos parceiros para usar e trocar seus pontos zolt. Toque para explorar os
        prêmios de cada parceiro.
      </Text>
      <View
        style={{
          flexDirection: 'row',
          flexWrap: 'wrap',
          justifyContent: 'space-between',
          rowGap: 24,
          width: 328,
          alignSelf: 'center',
          paddingBottom: 32,
        }}
      >
        {partnersCarousel.map(partner => (
          <PartnerTile key={partner.link} partner={partner} onPress={open} />
        ))}
      </View>
    </Page>
  );
}
