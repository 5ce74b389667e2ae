import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { VBox, VSeparator } from '~/app/components/layout';
import { LoadingState } from '~/app/components/loading-state';
import { Placeholder } from '~/app/components/placeholder';
import { Shimmer } from '~/app/components/shimmer';
import { Body, H1 } from '~/app/components/typography';
import { type QueryData, query } from '~/app/core/graphql';
import { Localized } from '~/app/core/texts';

type SellerDetail = QueryData<'get-seller-detail'>['sellerDetail'];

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

const addressLine = ({ street, number, complement }: NonNullable<SellerDetail>['address']) =>
  `${street ?? ''}, ${number ?? ''} ${complement ?? ''}`;

/** The legal data of the company that sells a product. */
export function SellerInfo({ sellerId, sellerName }: { sellerId: string; sellerName: string }) {
  const [seller, setSeller] = useState<SellerDetail>();
  const [failed, setFailed] = useState(false);
  const { legalName, cnpj, address } = Localized.strings.components.sellerInfoBottomSheet;

  useEffect(() => {
    if (failed) return;
    let isOpen = true;
    void query('get-seller-detail', { sellerId }).then(answer => {
      if (!isOpen) return;
      setSeller(answer?.sellerDetail);
      setFailed(!answer?.sellerDetail);
    });
    return () => {
      isOpen = false;
    };
  }, [sellerId, failed]);

  return (
    <VBox>
      <H1 center noGutter>
        {sellerName}
      </H1>
      <VSeparator height={36} />
      <LoadingState loading={!seller && !failed} error={failed} data={Boolean(seller)}>
        <LoadingState.Shimmer>
          <SellerInfoCardShimmer />
          <SellerInfoCardShimmer />
          <SellerInfoCardShimmer />
        </LoadingState.Shimmer>
        <LoadingState.ErrorPlaceholder>
          <Placeholder type={Placeholder.Type.Generic} onTap={() => setFailed(false)} />
        </LoadingState.ErrorPlaceholder>
        <SellerInfoCard title={legalName} description={seller?.legalName ?? ''} />
        <SellerInfoCard title={cnpj} description={seller?.cnpj ?? ''} />
        <SellerInfoCard title={address} description={seller ? addressLine(seller.address) : ''} />
      </LoadingState>
    </VBox>
  );
}
