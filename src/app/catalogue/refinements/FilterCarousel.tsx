import { ScrollView, View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { BodyBold } from '~/app/components/typography';
import { styled } from '~/app/core/theme';

interface FilterCarouselProps {
  title?: string;
  /** Takes no room, as long as nothing in it has loaded. */
  hide?: boolean;
  children: React.ReactNode;
}

/** A titled row that scrolls sideways. */
export function FilterCarousel({ title, hide, children }: FilterCarouselProps) {
  const text = title?.trim();
  return (
    <View style={{ marginVertical: hide ? 0 : 16 }}>
      {!hide && text && (
        <Heading>
          <AssetImage value="icon.custom.iconFeaturedBrand" size="xsmall" />
          <BodyBold role="heading">{text}</BodyBold>
        </Heading>
      )}
      <ScrollView
        horizontal
        bounces={false}
        removeClippedSubviews
        scrollEventThrottle={16}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={{ paddingHorizontal: 16, gap: 8 }}
      >
        {children}
      </ScrollView>
    </View>
  );
}

const Heading = styled(View)(theme => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: theme.spacing.small,
  paddingHorizontal: theme.spacing.gutter,
  paddingBottom: theme.spacing.regular,
}));
