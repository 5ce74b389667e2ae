import { View } from 'react-native';
import { Icon } from '../icon/Icon';
import { useLargeText } from '../shared/useLargeText';
import { BasicText } from '../theme/BasicText';
import { FitContentContainer } from '../theme/FitContentContainer';
import { styled } from '../theme/styled';
import { useTokens } from '../theme/ThemeProvider';

const LOOKS = {
  neutral: { icon: 'colorContent500', ground: 'colorBackground100' },
  positive: { icon: 'colorFeedbackPositive500', ground: 'colorFeedbackPositive100' },
  informative: { icon: 'colorFeedbackInformative500', ground: 'colorFeedbackInformative100' },
  warning: { icon: 'colorFeedbackWarning500', ground: 'colorFeedbackWarning100' },
  negative: { icon: 'colorFeedbackNegative500', ground: 'colorFeedbackNegative100' },
  negativeAlternative: { icon: 'colorFeedbackNegativeAlternative500', ground: 'colorFeedbackNegative100' },
  subscription: { icon: 'colorSubscription500', ground: 'colorSubscription100' },
} as const;

export interface CardInformativeProps {
  color?: keyof typeof LOOKS;
  iconName?: string;
  title?: string;
  numberOfTitleLines?: number;
  label?: string;
  numberOfLabelLines?: number;
  fullWidth?: boolean;
}

export function CardInformative({
  color = 'neutral',
  iconName,
  title,
  numberOfTitleLines = 1,
  label,
  numberOfLabelLines = 1,
  fullWidth = false,
}: CardInformativeProps) {
  const theme = useTokens();
  const look = LOOKS[color];
  // Large letters need more lines, and the last one may say the most.
  const isLarge = useLargeText();
  return (
    <FitContentContainer fullWidth={fullWidth}>
      <Card style={{ backgroundColor: theme[look.ground] }}>
        {iconName && <Icon symbol={iconName} size="medium" color={theme[look.icon]} />}
        <Texts>
          {title ? <Title numberOfLines={isLarge ? undefined : numberOfTitleLines}>{title}</Title> : null}
          {label ? <Label numberOfLines={isLarge ? undefined : numberOfLabelLines}>{label}</Label> : null}
        </Texts>
      </Card>
    </FitContentContainer>
  );
}

const Card = styled(View)(theme => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: theme.spacingInlineMicro,
  padding: theme.spacingInsetTiny,
  borderRadius: theme.borderRadiusRounded,
}));

const Texts = styled(View)(theme => ({ flexShrink: 1, gap: theme.spacingStackNano }));

const Title = styled(BasicText)(theme => ({ fontWeight: theme.fontWeightBold }));

const Label = styled(BasicText)(theme => ({ color: theme.colorContent700 }));
