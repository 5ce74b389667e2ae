import { Root, Scroll, VBox, VSeparator } from '~/app/components/layout';
import { ANALYTICS_STRINGS, AnalyticsService } from '~/app/core/analytics';
import { Container } from '~/app/core/container';
import { Navigation, type Subscription } from '~/app/core/navigation';
import { AppPageComponent, type PageProps } from '~/app/core/page';
import { Localized } from '~/app/core/texts';
import type { ProductDetail } from '../ProductDetail';
import { descriptionRuns } from './descriptionRuns';
import { Description, Title } from './descriptionTexts';
import { ProductInfoSection } from './ProductInfoSection';

/** All that is written about a product. A link can't name the product, so it closes at once. */
export class ProductDescriptionPage extends AppPageComponent<PageProps<{ product?: ProductDetail }>> {
  private visits?: Subscription;

  override componentDidMount() {
    const { key, params } = this.props.route;
    if (!params?.product) Navigation.close(key);
    this.visits = Navigation.events().bindComponent(this);
  }

  override componentWillUnmount() {
    this.visits?.remove();
  }

  override componentDidAppear() {
    Container.get(AnalyticsService).sendEvent(ANALYTICS_STRINGS.CART.PRESCRIPTION.OPEN_SCREEN);
  }

  override render() {
    const product = this.props.route.params?.product;
    if (!product) return null;
    return (
      <Root>
        <Scroll>
          <VBox>
            <VSeparator height={32} />
            <Description>
              {descriptionRuns(product.description ?? '').map(({ text, isBold }, index) => (
                // biome-ignore lint/suspicious/noArrayIndexKey: two parts may say the same
                <Description key={index} isBold={isBold}>
                  {text}
                </Description>
              ))}
            </Description>
            <VSeparator height={32} />
            <Title noGutter>{Localized.strings.productDetail.menu.info.title}</Title>
            <VSeparator />
            <ProductInfoSection product={product} />
            <VSeparator />
          </VBox>
        </Scroll>
      </Root>
    );
  }
}
