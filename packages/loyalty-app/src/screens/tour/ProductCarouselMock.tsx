import { ProductCard } from '../../kit/ProductCard';
import { ValuePx } from '../../kit/theme';
import { bannerMock } from './bannerMock';
import { Mock } from './Mock';

export const ProductCarouselMock = () => (
  <Mock style={{ width: '100%', flexDirection: 'row', marginBottom: ValuePx(12), paddingLeft: ValuePx(16) }}>
    {[0, 1, 2].map(index => (
      <ProductCard
        key={index}
        index={index}
        name="Nome do Produto"
        oldPrice={23_000}
        price={20_000}
        imageUrl={bannerMock}
        style={{ marginRight: ValuePx(8) }}
      />
    ))}
  </Mock>
);
