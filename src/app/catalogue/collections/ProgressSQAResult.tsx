import { Button, BRAND_TOKENS as tokens } from '@zq-bc/design-system';
import { View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { Progress } from '~/app/components/progress';
import { Body, BodySecondary, Bold } from '~/app/components/typography';
import { Navigation } from '~/app/core/navigation';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { useCollectionProgress } from './useCollectionProgress';

/** Shows what is missing for the collection's discount, or that it is reached. */
export function ProgressSQAResult({ collectionId }: { collectionId: number }) {
  const progress = useCollectionProgress(collectionId);
  if (!progress?.showProgress) return null;
  const { discountApplied, quantityForDiscount, currentQuantity, labelDiscount } = progress;
  const texts = Localized.strings.sqa.progress;
  return (
    <Card>
      <Row>
        <AssetImage value={`icon.custom.${discountApplied ? 'doneSQAIcon' : 'addSQAIcon'}`} size="xsmall" />
        <Message>
          {discountApplied
            ? texts.doneQuantityText
            : texts.showQuantityText(quantityForDiscount - currentQuantity)}
          <Bold>{texts.showDiscountText(labelDiscount)}</Bold>
        </Message>
      </Row>
      {discountApplied ? (
        <Button
          fullWidth
          styleType="primary"
          label={texts.cartButton}
          onPress={() => Navigation.navigate('CartPage')}
        />
      ) : (
        <>
          <BodySecondary>
            {currentQuantity > 0 ? texts.quantityOfItems(currentQuantity) : texts.noItem()}
          </BodySecondary>
          <Progress
            max={quantityForDiscount}
            current={currentQuantity}
            color={tokens.colorFeedbackPositivePure}
            bgColor={tokens.colorNeutralLightest}
            height={8}
          />
        </>
      )}
    </Card>
  );
}

const Card = styled(View)(theme => ({
  gap: theme.spacing.small,
  marginVertical: theme.spacing.regular,
  marginHorizontal: theme.spacing.medium,
  padding: theme.spacing.medium,
  borderRadius: theme.border.radiusMedium,
  backgroundColor: theme.color.white,
  ...theme.cssShadow.default.both,
}));
const Row = styled(View)(theme => ({ flexDirection: 'row', alignItems: 'center', gap: theme.spacing.small }));
const Message = styled(Body)({ flex: 1 });
