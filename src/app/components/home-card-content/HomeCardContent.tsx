import { View } from 'react-native';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { LoadingState } from '../loading-state';
import { Placeholder } from '../placeholder';
import { Shimmer } from '../shimmer';
import { THUMBNAIL_SIZE, Thumbnail } from '../thumbnail';
import { Touchable } from '../touchable';

interface HomeCardContentProps {
  /** Addresses of the pictures. */
  images: readonly string[];
  loading: boolean;
  error: boolean;
  onItemTap?: () => void;
}

const placeholders = ['first', 'second', 'third', 'fourth'];

/** A row of small pictures in a card of the home page. */
export const HomeCardContent = ({ images, loading, error, onItemTap }: HomeCardContentProps) => (
  <LoadingState loading={loading} error={error} data={images.length > 0}>
    <LoadingState.Shimmer>
      <Shimmer>
        <Row>
          {placeholders.map(key => (
            <Shimmer.Icon key={key} width={THUMBNAIL_SIZE.xmedium} />
          ))}
        </Row>
      </Shimmer>
    </LoadingState.Shimmer>
    <LoadingState.ErrorPlaceholder>
      <Placeholder type={Placeholder.Type.Generic} />
    </LoadingState.ErrorPlaceholder>
    <LoadingState.EmptyState>
      <Placeholder type={Placeholder.Type.Generic} />
    </LoadingState.EmptyState>
    <Row>
      {images.map(uri => {
        const picture = <Thumbnail key={uri} img={{ uri }} size="xmedium" />;
        if (!onItemTap) return picture;
        return (
          <Touchable
            key={uri}
            accessibilityLabel={Localized.strings.zivo.viewSingleProduct}
            onPress={onItemTap}
          >
            {picture}
          </Touchable>
        );
      })}
    </Row>
  </LoadingState>
);

const Row = styled(View)({ flexDirection: 'row', justifyContent: 'center', gap: 8 });
