/*
 * Asks for the partner's promotional content whenever the screen comes to the front, and draws its
 * blocks through `CommerceContent`. The request's result isn't used directly: blocks, name and
 * loading flag are read from the shared product options. An empty name after a finished request
 * counts as failure and brings up the error with its button, which runs the same `load`.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { contentKeys, contentPage } from '../../../core/content';
import { ErrorApi } from '../../../kit/ErrorApi';
import { Header } from '../../../kit/Header';
import { LoadingSticks } from '../../../kit/LoadingSticks';
import { Percentage, ValuePx } from '../../../kit/theme';
import { useParams } from '../../../providers/ParamsProvider';
import { useProductOptions } from '../../../providers/ProductOptionsProvider';
import type { ScreenProps } from '../../../routes/family';
import { CommerceContent } from './CommerceContent';

/** The partner's promotions, as the editors have laid them out */
export function PromotionalCategory({ navigation }: ScreenProps) {
  const { partner } = useParams();
  const { productOptions, displayName, loading, getProductOptions } = useProductOptions();

  // Tells "not asked yet" from "asked, and nothing came": on the first render there is no name and
  // perhaps no loading either, which would otherwise show the error at once.
  const [wasAsked, setWasAsked] = useState(false);

  // Must keep its identity between renders, because `useFocusEffect` runs again for each new
  // function. A change of partner does make a new one, and so loads that partner's page.
  const load = useCallback(() => {
    const key = `${contentKeys[partner]}-${contentPage.PROMOTIONAL_CATEGORY}`;
    // The flag stays true from then on; during another try it is `loading` that hides the error.
    void getProductOptions(key).then(() => setWasAsked(true));
  }, [getProductOptions, partner]);
  useFocusEffect(load);

  return (
    <View style={{ flex: 1 }}>
      <Header
        titleCenter={displayName}
        iconLeft={{ iconSource: 'chevron-left', onPress: navigation.goBack }}
      />
      <ScrollView showsVerticalScrollIndicator={false} style={{ marginBottom: ValuePx(32) }}>
        {loading && (
          <View style={{ marginTop: Percentage(25) }}>
            <LoadingSticks />
          </View>
        )}
        {wasAsked && !loading && !displayName && <ErrorApi hasButton buttonAction={load} />}
        <CommerceContent components={productOptions} loading={loading} />
      </ScrollView>
    </View>
  );
}
