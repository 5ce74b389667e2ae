import { BRAND_TOKENS, useColumn } from '@zq-bc/design-system';
import { Children, type ComponentProps, type ReactNode, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { SectionTitleCell } from '~/app/components/cell';
import { Image } from '~/app/components/image';
import { Touchable } from '~/app/components/touchable';
import { styled, useTheme } from '~/app/core/theme';
import type { CampaignBanner } from './campaignBanners';

interface RichCarouselProps {
  /** Stands over it. */
  title?: ComponentProps<typeof SectionTitleCell>;
  itemWidth: number;
  itemHeight: number;
  children: ReactNode;
}

/** Pages that stop in the middle, over a row of bullets. */
export function RichCarousel({ title, itemWidth, itemHeight, children }: RichCarouselProps) {
  const { width } = useColumn();
  const [page, setPage] = useState(0);
  const items = Children.toArray(children);
  const margin = (width - itemWidth) / 2;
  if (items.length === 0) return null;
  return (
    <View style={{ marginTop: title ? 0 : 24 }}>
      {title && <SectionTitleCell {...title} />}
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        automaticallyAdjustContentInsets={false}
        scrollEventThrottle={16}
        decelerationRate="fast"
        snapToOffsets={items.map((_, position) => itemWidth * position)}
        contentContainerStyle={{ paddingHorizontal: margin, height: itemHeight }}
        onScroll={({ nativeEvent }) =>
          setPage(Math.round((nativeEvent.contentOffset.x + 2 * margin) / itemWidth))
        }
      >
        {items}
      </ScrollView>
      <Bullets>
        {items.map((item, position) => (
          <Bullet key={(item as { key: string }).key} isCurrent={position === page} />
        ))}
      </Bullets>
    </View>
  );
}

interface RichBannerProps {
  width?: number;
  height?: number;
  banner: CampaignBanner;
  onPress: () => void;
  accessibilityLabel?: string;
  testID?: string;
}

export function RichBanner({ width = 298, height = 198, banner, onPress, ...touchable }: RichBannerProps) {
  const { border } = useTheme();
  return (
    <Touchable accessibilityRole="link" onPress={onPress} {...touchable}>
      <Image
        source={{ uri: banner.image }}
        contentFit="cover"
        style={{ width, height, borderRadius: border.radiusLarge }}
      />
    </Touchable>
  );
}

const Bullets = styled(View)({
  flexDirection: 'row',
  justifyContent: 'center',
  gap: 8,
  marginTop: 8,
  marginBottom: 16,
  pointerEvents: 'none',
});
const Bullet = styled(View)<{ isCurrent: boolean }>((_theme, { isCurrent }) => ({
  width: 6,
  height: 6,
  borderRadius: 4,
  backgroundColor: isCurrent ? BRAND_TOKENS.colorBackground500 : BRAND_TOKENS.colorContent300,
}));
