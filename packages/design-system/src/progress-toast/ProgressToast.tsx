import { View } from 'react-native';
import { Button, type ButtonProps } from '../button/Button';
import { Icon } from '../icon/Icon';
import { percentOf } from '../shared/percentOf';
import { BasicText } from '../theme/BasicText';
import { cardShadow } from '../theme/cardShadow';
import { styled } from '../theme/styled';

export interface ProgressToastProps {
  addedItems: number;
  /** Share of the benefit that is reached; from 100 on it is. */
  percentage: number;
  missingValueToBenefit?: string;
  benefit?: string;
  promotionalMechanics?: string;
  ActionsButton?: ButtonProps;
  iconComplete?: string;
  iconIncomplete?: string;
  testID?: string;
}

export function ProgressToast({
  addedItems,
  percentage,
  missingValueToBenefit,
  benefit,
  promotionalMechanics,
  ActionsButton,
  iconComplete = 'zqicon-truck-delivery-checkmark',
  iconIncomplete = 'zqicon-truck-delivery-fast',
  testID,
}: ProgressToastProps) {
  const isReached = percentage >= 100;
  const title = `${addedItems} ${addedItems > 1 ? 'itens adicionados' : 'item adicionado'}`;
  return (
    <Container testID={testID}>
      <Row>
        <Title>{title}</Title>
        <Button size="small" styleType="conversion-ghost" label="Ir para a cesta" {...ActionsButton} />
      </Row>
      <ProgressBackground
        accessible
        role="progressbar"
        aria-valuemin={0}
        aria-valuemax={100}
        aria-valuenow={percentOf(percentage)}
      >
        <ProgressForeground progress={percentage} />
      </ProgressBackground>
      <Row>
        <Icon symbol={isReached ? iconComplete : iconIncomplete} size="medium" colorName="colorBrand500" />
        {isReached ? (
          <Text>
            Sua compra possui <TextMedium>{benefit}</TextMedium> {promotionalMechanics}
          </Text>
        ) : (
          <Text>
            Com mais <TextMedium>{missingValueToBenefit}</TextMedium> ganhe <TextMedium>{benefit}</TextMedium>
            {'\n'}
            <TextMedium>{promotionalMechanics}</TextMedium>
          </Text>
        )}
      </Row>
    </Container>
  );
}

const Container = styled(View)(theme => ({
  width: '100%',
  gap: theme.spacingStackMicro,
  padding: theme.spacingInsetTiny,
  borderRadius: theme.borderRadiusRounded,
  backgroundColor: theme.colorBackgroundWhite,
  ...cardShadow(theme),
}));

const Row = styled(View)(theme => ({
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
  gap: theme.spacingInlineMicro,
}));

const Title = styled(BasicText)(theme => ({ flexShrink: 1, fontWeight: theme.fontWeightBold }));

const ProgressBackground = styled(View)(theme => ({
  height: 8,
  borderRadius: 4,
  overflow: 'hidden',
  backgroundColor: theme.colorBackground200,
}));

const ProgressForeground = styled(View)<{ progress: number }>((theme, { progress }) => ({
  height: '100%',
  width: `${percentOf(progress)}%`,
  borderRadius: 4,
  backgroundColor: theme.colorFeedbackPositivePure,
}));

const Text = styled(BasicText)({ flex: 1 });
const TextMedium = styled(BasicText)(theme => ({ fontWeight: theme.fontWeightMedium }));
