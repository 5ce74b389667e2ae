import { View } from 'react-native';
import { Shimmer } from '~/app/components/shimmer';
import { Touchable } from '~/app/components/touchable';
import { hues, styled } from '~/app/core/theme';
import { StoreButtonCombo } from '../buttons/StoreButtonCombo';
import { StoreInfo } from '../info';
import type { Position, Store } from '../Store';

interface StoreMapCardProps {
  store: Store;
  location?: Position | null;
  loading?: boolean;
  cardWidth: number;
  isClickable?: boolean;
  onCardPress: () => void;
}

const Frame = styled(View)<{ cardWidth: number; isClickable?: boolean }>(
  ({ border, color, spacing }, { cardWidth, isClickable }) => ({
    width: cardWidth,
    marginVertical: spacing.medium,
    marginHorizontal: spacing.xSmall,
    borderRadius: border.radiusSmall,
    backgroundColor: color.white,
    boxShadow: isClickable ? `0px 2px 5px ${hues.shadow.map}` : undefined,
  }),
);
const Info = styled(Touchable)(({ spacing }) => ({ padding: spacing.regular }));
const Actions = styled(View)(({ spacing }) => ({ padding: spacing.regular, paddingTop: 0 }));

const Skeleton = () => (
  <Shimmer style={{ padding: 12, gap: 12 }}>
    <Shimmer.Text minWidth={40} maxWidth={60} />
    <Shimmer.Text minWidth={70} maxWidth={90} />
    <Shimmer.Text minWidth={50} maxWidth={70} />
    <Shimmer.Box height={20} />
  </Shimmer>
);

/** A store as a card along the lower edge of the map. */
export function StoreMapCard(props: StoreMapCardProps) {
  const { store, location, loading, cardWidth, isClickable, onCardPress } = props;
  return (
    <Frame cardWidth={cardWidth} isClickable={isClickable}>
      {loading ? (
        <Skeleton />
      ) : (
        <>
          <Info activeOpacity={1} onPress={isClickable ? onCardPress : undefined}>
            <StoreInfo store={store} userLocation={location} isCard shortText />
          </Info>
          <Actions>
            <StoreButtonCombo store={store} location={location} />
          </Actions>
        </>
      )}
    </Frame>
  );
}
