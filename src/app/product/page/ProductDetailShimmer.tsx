import { View } from 'react-native';
import { VSeparator } from '~/app/components/layout';
import { Shimmer } from '~/app/components/shimmer';
import { styled } from '~/app/core/theme';

/** The outline of a product's page. */
export const ProductDetailShimmer = () => (
  <Page>
    <Shimmer>
      <VSeparator />
      <Shimmer.Box width={240} height={240} style={{ alignSelf: 'center' }} />
      <VSeparator height={58} />
      <Shimmer.Text height={22} width="90%" />
      <VSeparator small />
      <Shimmer.Text height={16} width="40%" />
      <VSeparator small />
      <Shimmer.Text height={16} width="30%" />
      <VSeparator />
      <Shimmer.Box height={72} />
      <VSeparator height={32} />
      <Row>
        <Shimmer.Box width={144} height={48} />
        <Shimmer.Box width={144} height={48} />
      </Row>
      <VSeparator height={12} />
      <Shimmer.Box dark height={48} />
    </Shimmer>
  </Page>
);

const Page = styled(View)(theme => ({
  flex: 1,
  overflow: 'hidden',
  paddingHorizontal: theme.spacing.gutter,
  backgroundColor: theme.color.white,
}));
const Row = styled(View)({ flexDirection: 'row', justifyContent: 'space-between' });
