import { View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { Button } from '~/app/components/button';
import { DividerGray } from '~/app/components/layout';
import { Body, BodySecondary, H2, H3 } from '~/app/components/typography';
import { capitalizeFirstLetters } from '~/app/core/format';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';

interface OfferEmptyStateProps {
  term: string;
  zivoTitle?: string;
  onBackToOffer: () => void;
}

/** No product of the offer has the term in its name. */
export const OfferEmptyState = ({ term, zivoTitle, onBackToOffer }: OfferEmptyStateProps) => (
  <Column>
    <View>
      <H2 numberOfLines={1}>
        {Localized.strings.catalogue.offerSearch.productsOf(capitalizeFirstLetters(zivoTitle))}
      </H2>
      <BodySecondary numberOfLines={1}>
        {Localized.strings.catalogue.offerSearch.nothingFor(term)}
      </BodySecondary>
    </View>
    <DividerGray />
    <Message>
      <AssetImage value="image.custom.zivo.emptyZivoSearch" size="xlarge" />
      <View>
        <H3 center>{Localized.strings.catalogue.offerSearch.empty.title}</H3>
        <H3 center>{Localized.strings.catalogue.offerSearch.empty.title2}</H3>
      </View>
      <View>
        <Body center>{Localized.strings.catalogue.offerSearch.empty.description}</Body>
        <Body center>{Localized.strings.catalogue.offerSearch.empty.description2}</Body>
      </View>
      <Button.Primary text={Localized.strings.catalogue.offerSearch.back} onTap={onBackToOffer} />
    </Message>
  </Column>
);

const Column = styled(View)(theme => ({ gap: theme.spacing.medium, padding: theme.spacing.gutter }));
const Message = styled(View)(theme => ({ alignItems: 'center', gap: theme.spacing.medium }));
