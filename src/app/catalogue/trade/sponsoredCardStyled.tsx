import { useColumn } from '@zq-bc/design-system';
import { View, type ViewProps } from 'react-native';
import { Triggerable } from '~/app/components/native-ad';
import { Spinner } from '~/app/components/spinner';
import { styled } from '~/app/core/theme';

/** Two of them stand side by side. */
const useHalfWidth = () => (useColumn().width - 32) / 2 - 8;

/** The place of an advertised product's card. */
export const ProductItemNativeAdContent = ({ style, ...props }: ViewProps) => (
  <View {...props} style={[{ width: useHalfWidth() }, style]} />
);

/** Takes the presses on all of the card. */
export const TriggerableContent = (props: Parameters<typeof Triggerable>[0]) => (
  <Triggerable {...props} style={{ width: useHalfWidth(), height: '100%' }} />
);

export const ColumnSponsoredProduct = styled(View)({ flexDirection: 'row', flexGrow: 1, marginTop: 4 });
export const ContentFooter = styled(View)({ justifyContent: 'flex-end' });

/** Which product the ad names is still being found out. */
export const LoadingProduct = () => (
  <Centre>
    <Spinner />
  </Centre>
);

const Centre = styled(View)({ flexGrow: 1, minHeight: 400, alignItems: 'center', justifyContent: 'center' });
