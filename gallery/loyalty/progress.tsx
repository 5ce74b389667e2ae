import {
  Bar,
  BlueBar,
  DefaultLabel,
  DefaultMarker,
  Loading,
  LoadingSticks,
  PaginationItems,
  ProgressIndicator,
  Slider,
} from '@zq-bc/loyalty-app/src/kit';
import { useState } from 'react';
import { View } from 'react-native';
import { inKit } from './inKit';

function Pages() {
  const [viewed, setViewed] = useState(12);
  return (
    <PaginationItems
      viewedItems={viewed}
      totalItems={30}
      disabled={viewed === 30}
      onPress={() => setViewed(Math.min(viewed + 12, 30))}
    />
  );
}

export const progress = inKit({
  Loading: () => <Loading />,
  LoadingSticks: () => (
    <View style={{ height: 160 }}>
      <LoadingSticks label="Carregando seus pontos" />
    </View>
  ),
  ProgressIndicator: () => (
    <View style={{ gap: 16 }}>
      <ProgressIndicator values={{ current: 1, total: 4 }} />
      <ProgressIndicator />
      <ProgressIndicator indeterminate />
    </View>
  ),
  PaginationItems: Pages,
  'PaginationItems loading': () => (
    <PaginationItems viewedItems={20} totalItems={100} label="parceiros" loading onPress={() => undefined} />
  ),
  'Range slider': () => (
    <View style={{ paddingTop: 48 }}>
      <DefaultLabel
        oneMarkerValue={500}
        oneMarkerLeftPosition={40}
        twoMarkerValue={9000}
        twoMarkerLeftPosition={200}
      />
      <Bar>
        <BlueBar style={{ right: '40%' }} />
        <Slider style={{ left: '60%' }} />
      </Bar>
      <View style={{ flexDirection: 'row', gap: 8, marginTop: 24 }}>
        <DefaultMarker enabled />
        <DefaultMarker />
      </View>
    </View>
  ),
});
