import { Image } from '~/app/components/image';
import { Touchable } from '~/app/components/touchable';
import { styled } from '~/app/core/theme';

const BOX = { width: 108, height: 64 };
const VECTOR_SHARE = 0.8;

const isVector = (uri: string) => uri.length > 3 && uri.toLowerCase().endsWith('svg');

interface BrandItemProps {
  imageUri: string;
  brandId: string;
  onPress?: (brandId: string) => void;
}

/** A brand's logo in a tile. Without `onPress` it is a mere picture. */
export function BrandItem({ imageUri, brandId, onPress }: BrandItemProps) {
  const share = isVector(imageUri) ? VECTOR_SHARE : 1;
  return (
    <Tile
      disabled={!onPress}
      aria-hidden={!onPress}
      tabIndex={onPress ? undefined : -1}
      onPress={() => onPress?.(brandId)}
    >
      <Image
        source={imageUri}
        contentFit="contain"
        style={{ width: BOX.width * share, height: BOX.height * share }}
      />
    </Tile>
  );
}

const Tile = styled(Touchable)(theme => ({
  width: 124,
  height: 80,
  alignItems: 'center',
  justifyContent: 'center',
  borderWidth: 1,
  borderColor: theme.color.grayLight,
  borderRadius: theme.border.radiusMedium,
  backgroundColor: theme.color.white,
}));
