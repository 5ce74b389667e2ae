import { View } from 'react-native';
import { DividerGrayVertical, HBox, VSeparator } from '~/app/components/layout';
import { ProductItemShimmer } from '../product-card';

/** Two cards that are still loading. */
export const ResultsShimmer = () => (
  <View>
    <VSeparator />
    <VSeparator small />
    <HBox>
      <HBox.Item hAlign="center">
        <ProductItemShimmer customWidth="100%" />
      </HBox.Item>
      <DividerGrayVertical />
      <HBox.Item hAlign="center">
        <ProductItemShimmer customWidth="100%" />
      </HBox.Item>
    </HBox>
  </View>
);
