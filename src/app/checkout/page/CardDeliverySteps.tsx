/*
 * Draws the heading band for one seller: a box icon with the step text on the left, the item count
 * on the right, and the seller's name underneath. It keeps no state and reads nothing from the
 * cart; the caller passes finished numbers, and the localized strings turn them into words.
 */
import { View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { HBox, HSeparator, VBox, VSeparator } from '~/app/components/layout';
import { Body, Bold, H1 } from '~/app/components/typography';
import { Localized } from '~/app/core/texts';
import { styled, ThemeFlavor, useTheme } from '~/app/core/theme';

interface CardDeliveryStepsProps {
  /** Counted from 1. */
  currentStepIndex: number;
  /**
   * Goes into `stepInfo` unchanged together with the index, so a caller with a zero-based position
   * has to add 1: position 0 of 2 sellers arrives as 1 and 2.
   */
  totalSteps: number;
  totalItens: number;
  sellerName: string;
  noGutter?: boolean;
}

/** Heads a seller's part of the purchase. */
export function CardDeliverySteps(props: CardDeliveryStepsProps) {
  const { currentStepIndex, totalSteps, totalItens, sellerName, noGutter } = props;
  const { theme } = useTheme();
  // Renamed because the prop `totalItens` is already bound here: that one is the number, this one
  // the function that words it.
  const { stepInfo, totalItens: countItems } = Localized.strings.components.deliverySteps;
  return (
    <CardDeliveryStepsWrapperStyled>
      <VBox noGutter={noGutter}>
        <VSeparator />
        <HBox wrap alignItems="center" justifyContent="space-between">
          <HBox alignItems="center" style={{ flexShrink: 1 }}>
            <AssetImage
              value="icon.custom.box"
              size="xsmall"
              type={theme === ThemeFlavor.CALMIQUOR ? 'primary' : 'callToAction'}
            />
            <HSeparator small />
            <H1 style={{ flexShrink: 1 }}>{stepInfo(currentStepIndex, totalSteps)}</H1>
          </HBox>
          <Body>{countItems(totalItens)}</Body>
        </HBox>
        <VSeparator small />
        <Body>
          {Localized.strings.productDetail.sellerInfoCard.soldAndDeliveredBy} <Bold>{sellerName}</Bold>
        </Body>
        <VSeparator />
      </VBox>
    </CardDeliveryStepsWrapperStyled>
  );
}

/**
 * May stand below its use, because the component's body runs only on rendering, after the module
 * has been evaluated.
 */
const CardDeliveryStepsWrapperStyled = styled(View)(({ color }) => ({ backgroundColor: color.grayXLight }));
