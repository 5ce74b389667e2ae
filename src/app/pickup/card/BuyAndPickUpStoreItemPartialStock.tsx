import { View } from 'react-native';
import { DividerGray } from '~/app/components/layout';
import { Thumbnail } from '~/app/components/thumbnail';
import { Body, BodyBold } from '~/app/components/typography';
import { hues, styled, useTheme } from '~/app/core/theme';

interface BuyAndPickUpStoreItemPartialStockProps {
  title: string;
  subtitle: string;
  image: string;
  showDivider?: boolean;
  hasSpacingTop?: boolean;
  hasSubtitleRed?: boolean;
  /** Darkens the picture of a product that isn't there. */
  showOverlay?: boolean;
}

/** A product of the cart, and what a store's stock means for it. */
export function BuyAndPickUpStoreItemPartialStock(props: BuyAndPickUpStoreItemPartialStockProps) {
  const { title, subtitle, image, showDivider, hasSpacingTop, hasSubtitleRed, showOverlay } = props;
  const { color } = useTheme();
  return (
    <>
      <Row hasSpacingTop={hasSpacingTop}>
        <Picture>
          <Thumbnail img={{ uri: image }} size="small" fixedWidth />
          {showOverlay && <Shade />}
        </Picture>
        <View style={{ flex: 1 }}>
          <Body>{title}</Body>
          <BodyBold style={hasSubtitleRed && { color: color.global.feedback.negative500 }}>
            {subtitle}
          </BodyBold>
        </View>
      </Row>
      {showDivider && <DividerGray />}
    </>
  );
}

const Row = styled(View)<{ hasSpacingTop?: boolean }>(({ spacing }, { hasSpacingTop }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  columnGap: spacing.small,
  marginTop: hasSpacingTop ? spacing.large : 0,
  marginBottom: spacing.large,
}));
const Picture = styled(View)({ width: 56, height: 56, alignItems: 'center', justifyContent: 'center' });
const Shade = styled(View)({
  position: 'absolute',
  top: 0,
  right: 0,
  bottom: 0,
  left: 0,
  borderRadius: 4,
  backgroundColor: hues.veil.half,
});
