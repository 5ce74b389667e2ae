/*
 * Shows partners in a carousel, each as a square logo box with a title below and, where it
 * applies, a tag in the corner. The sizes follow the width of the column, so box and logo shrink
 * and grow together.
 */
import { useColumn } from '@zq-bc/design-system';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Carousel } from './Carousel';
import { PartnerLogo } from './PartnerLogo';
import { Text } from './Text';
import { styled, useThemeContext, ValuePx } from './theme';

export interface Partner {
  /** The logo's key, such as "pomar-doce". */
  name: string;
  title: string;
  /**
   * Wins over isLumiroAvailable: with both set, the one tag reads "disponível online" on purple.
   * The pink tag needs this to be falsy.
   */
  isOnlineAvailable?: boolean;
  isLumiroAvailable?: boolean;
}

export interface PartnerCarouselProps {
  partners: readonly Partner[];
  style?: StyleProp<ViewStyle>;
}

/** The programme's partners, and where else their points count. */
export function PartnerCarousel({ partners, style }: PartnerCarouselProps) {
  const { purple, pink } = useThemeContext().theme.colorsZolt.brands;
  // Half of the column once 48 is taken off: a column of 360 gives a box of 156 and, after another
  // 48, a logo of 108. The column has to be wider than 144 for the logo's size to stay above zero.
  const side = (useColumn().width - 48) / 2;
  return (
    <Carousel
      data={partners}
      style={style}
      renderItem={({ name, title, isOnlineAvailable, isLumiroAvailable }) => (
        <View style={{ alignItems: 'center', paddingHorizontal: ValuePx(8) }}>
          <LogoView style={{ width: side, height: side }}>
            <PartnerLogo partnerName={name} size={side - 48} />
          </LogoView>
          <Text type="h3" bold colorName="grey4" style={{ marginTop: ValuePx(16) }}>
            {title}
          </Text>
          {(isOnlineAvailable || isLumiroAvailable) && (
            <AvailableTag style={{ backgroundColor: isOnlineAvailable ? purple : pink }}>
              <Text type="cap2" bold align="center" colorName="white">
                disponível {isOnlineAvailable ? 'online' : 'Lumiro'}
              </Text>
            </AvailableTag>
          )}
        </View>
      )}
    />
  );
}

const LogoView = styled(View)(theme => ({
  alignItems: 'center',
  justifyContent: 'center',
  borderWidth: ValuePx(2),
  borderRadius: ValuePx(8),
  borderColor: theme.colorsZolt.greys.grey2,
}));
/**
 * Placed against the whole item, its direct parent, and not against the logo box. Being absolute,
 * it lies over the top corner without pushing the title down. The two rounded corners are the
 * outer top one and the one diagonally opposite.
 */
const AvailableTag = styled(View)({
  position: 'absolute',
  top: 0,
  right: 0,
  width: '75%',
  minHeight: ValuePx(32),
  alignItems: 'center',
  justifyContent: 'center',
  borderTopRightRadius: ValuePx(8),
  borderBottomLeftRadius: ValuePx(8),
});
