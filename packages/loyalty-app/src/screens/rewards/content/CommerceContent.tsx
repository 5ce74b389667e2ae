import { View } from 'react-native';
import { navigate } from '../../../core/navigation';
import { type Brand, BrandCardCarousel } from '../../../kit/BrandCardCarousel';
import { HtmlContent } from '../../../kit/HtmlContent';
import { ValuePx } from '../../../kit/theme';
import type { ContentComponent } from '../../../providers/ProductOptionsProvider';

/** A text of the editors', in the programme's own letters */
export const WebContent = ({ html }: { html: string }) => (
  <View style={{ margin: ValuePx(16) }}>
    <HtmlContent html={html} />
  </View>
);

const showAllBrands = () => navigate('JoinAllPartners');

function renderBlock({ name, configuration }: ContentComponent) {
  const { webContent, products, displayCollectionName } = configuration ?? {};
  if (name === '_ZoltWebContent' && webContent) return <WebContent html={webContent} />;
  if (name === '_ZoltBrandRecomendation' && products)
    return (
      <View style={{ margin: ValuePx(16) }}>
        <BrandCardCarousel
          title={displayCollectionName}
          brandData={products as unknown as Brand[]}
          onPressTitleButton={showAllBrands}
          onPressItem={showAllBrands}
        />
      </View>
    );
  return null;
}

interface CommerceContentProps {
  components: ContentComponent[];
  loading: boolean;
}

/** What the editors have put on a page, block by block. Kinds that it doesn't know take no room. */
export function CommerceContent({ components, loading }: CommerceContentProps) {
  if (loading || !Array.isArray(components)) return null;
  return components.map((component, place) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: the same block may stand there twice
    <View key={place}>{renderBlock(component)}</View>
  ));
}
