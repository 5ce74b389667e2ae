import { Root } from '~/app/components/layout';
import { Placeholder } from '~/app/components/placeholder';
import { Navigation } from '~/app/core/navigation';
import { Localized } from '~/app/core/texts';
import type { ProductDetailStore } from './ProductDetailStore';

interface ProductDetailFailureProps {
  failure: ProductDetailStore['state']['failure'];
  onRetry: () => void;
}

/** Says why there is no product, and how to go on. */
export function ProductDetailFailure({ failure, onRetry }: ProductDetailFailureProps) {
  const { title, button } = Localized.strings.productDetail.notFound;
  const { EmptySearch, Generic, NoConnection } = Placeholder.Type;
  return (
    <Root>
      {failure === 'notFound' ? (
        <Placeholder
          type={EmptySearch}
          title={title}
          buttonText={button}
          onTap={() => Navigation.navigate('CategoryPage')}
        />
      ) : (
        <Placeholder type={failure === 'noConnection' ? NoConnection : Generic} onTap={onRetry} />
      )}
    </Root>
  );
}
