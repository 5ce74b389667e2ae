import { View } from 'react-native';
import { VBox, VSeparator } from '~/app/components/layout';
import { LoadingState } from '~/app/components/loading-state';
import { Placeholder } from '~/app/components/placeholder';
import { Shimmer } from '~/app/components/shimmer';
import { Body, H1 } from '~/app/components/typography';
import type { QueryData } from '~/app/core/graphql';
import { useQuery } from '~/app/core/query';
import { Localized } from '~/app/core/texts';

type SellerDetail = NonNullable<QueryData<'get-seller-detail'>['sellerDetail']>;

const SellerInfoCard = ({ title, description }: { title: string; description: string }) => (
  <View>
    <H1 noGutter>{title}</H1>
    <VSeparator small />
    <Body>{description}</Body>
    <VSeparator />
  </View>
);

const SellerInfoCardShimmer = () => (
  <View>
    <Shimmer.Text width="60%" height={20} />
    <VSeparator small />
    <Shimmer.Text width="40%" />
    <VSeparator />
  </View>
);

const addressLine = ({ street, number, complement }: SellerDetail['address']) =>
  `${street ?? ''}, ${number ?? ''} ${complement ?? ''}`;

/** The legal data of the company that sells a product. */
export function SellerInfo({ sellerId, sellerName }: { sellerId: string; sellerName: string }) {
  // biome-ignore lint/plugin: each seller has a record, so none is a failure as well
  const { data, loading, retry } = useQuery('get-seller-detail', { sellerId });
  const seller = data?.sellerDetail;
  const { legalName, cnpj, address } = Localized.strings.components.sellerInfoBottomSheet;

  return (
    <VBox>
      <H1 center noGutter>
        {sellerName}
      </H1>
      <VSeparator height={36} />
      <LoadingState loading={loading} error={!loading && !seller} data={Boolean(seller)}>
        <LoadingState.Shimmer>
          <SellerInfoCardShimmer />
          <SellerInfoCardShimmer />
          <SellerInfoCardShimmer />
        </LoadingState.Shimmer>
        <LoadingState.ErrorPlaceholder>
          <Placeholder type={Placeholder.Type.Generic} onTap={() => void retry()} />
        </LoadingState.ErrorPlaceholder>
        <SellerInfoCard title={legalName} description={seller?.legalName ?? ''} />
        <SellerInfoCard title={cnpj} description={seller?.cnpj ?? ''} />
        <SellerInfoCard title={address} description={seller ? addressLine(seller.address) : ''} />
      </LoadingState>
    </VBox>
  );
}
