import { BRAND_TOKENS } from '@zq-bc/design-system';
import { View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { Button } from '~/app/components/button';
import { Progress } from '~/app/components/progress';
import { Thumbnail } from '~/app/components/thumbnail';
import { Body, BodyBold, H2 } from '~/app/components/typography';
import { useContainer } from '~/app/core/StateContainer';
import { Localized } from '~/app/core/texts';
import { hues, styled } from '~/app/core/theme';
import { BlackFridayProvider } from '../black-friday';
import { ComboTooltip } from './ComboTooltip';
import type { Combo } from './combo';

interface ComboHeaderProps {
  combo: Partial<Combo>;
  /** Units of the combo in the cart. */
  units: number;
  onOpenCart: () => void;
}

export const ComboProgress = ({ units, quantity }: { units: number; quantity: number }) => (
  <Progress
    max={quantity}
    current={units}
    color={hues.combo}
    bgColor={BRAND_TOKENS.colorContent300}
    height={8}
  />
);

/** What the combo is, and how far the customer is with it. */
export function ComboHeader({ combo, units, onOpenCart }: ComboHeaderProps) {
  const isSeason = useContainer(BlackFridayProvider, state => state.enable && !state.heatBlackFriday);
  const { title, quantity = 0, discount = 0, images } = combo;
  const texts = Localized.strings.discountComboPage;
  const percent = `${Math.round(discount)}%`;
  const tone = isSeason ? 'white' : 'grayXDark';
  return (
    <View>
      <AssetImage
        background
        value={`image.custom.${isSeason ? 'blackFriday.bannerCombo' : 'combo.background'}`}
      />
      <Intro>
        {images?.thumbnail && <Thumbnail fixedWidth img={{ uri: images.thumbnail }} size="xlarge" />}
        <Texts>
          <H2 type={tone} numberOfLines={3}>
            {title}
          </H2>
          <Body type={tone}>{Localized.strings.discountCombo.selectionProducts}</Body>
        </Texts>
      </Intro>
      {units < quantity ? (
        <Box>
          <Row>
            <AssetImage value="icon.custom.comboCartProgress" size="small" />
            <Texts>
              <BodyBold>{texts.progressBoxDescriptionBold(percent)}</BodyBold>
              <Body>{texts.progressBoxDescriptionQuantity(quantity)}</Body>
            </Texts>
          </Row>
          <ComboProgress units={units} quantity={quantity} />
          <ComboTooltip current={units} quantity={quantity} />
        </Box>
      ) : (
        <Box>
          <Success>
            <AssetImage value="icon.custom.combo_success" height={60} />
            <BodyBold center>{texts.ProgressBoxDescriptionTitle(percent)}</BodyBold>
            <Body center>{texts.ProgressBoxDescriptionSubTitle}</Body>
            <Button.Pure text={Localized.strings.catalogue.combo.toCart} onTap={onOpenCart} />
          </Success>
        </Box>
      )}
    </View>
  );
}

const Intro = styled(View)(theme => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: theme.spacing.medium,
  minHeight: 176,
  padding: theme.spacing.gutter,
}));
const Texts = styled(View)(theme => ({ flex: 1, gap: theme.spacing.small }));
const Row = styled(View)(theme => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: theme.spacing.medium,
}));
const Success = styled(View)(theme => ({ alignItems: 'center', gap: theme.spacing.small }));
const Box = styled(View)(theme => ({
  gap: theme.spacing.small,
  margin: theme.spacing.gutter,
  marginTop: 0,
  padding: theme.spacing.medium,
  borderRadius: theme.border.radiusMedium,
  backgroundColor: theme.color.white,
  ...theme.cssShadow.default.both,
}));
