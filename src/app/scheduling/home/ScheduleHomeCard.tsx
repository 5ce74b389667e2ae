import { Text, View } from 'react-native';
import { Image } from '~/app/components/image';
import { Touchable } from '~/app/components/touchable';
import { styledText } from '~/app/components/typography';
import { hues, styled, useLargeText } from '~/app/core/theme';

export const TEST_ID = {
  CONTAINER: 'SCHEDULE:CARD:CONTAINER',
  HEADER: 'SCHEDULE:CARD:HEADER',
  IMAGE: 'SCHEDULE:CARD:IMAGE',
  BODY: 'SCHEDULE:CARD:BODY',
  TITLE: 'SCHEDULE:CARD:TITLE',
  DESCRIPTION: 'SCHEDULE:CARD:DESCRIPTION',
  BUTTON: 'SCHEDULE:CARD:BUTTON',
  BUTTON_LABEL: 'SCHEDULE:CARD:BUTTON:LABEL',
};

interface ScheduleHomeCardProps {
  title: string;
  description: string;
  /** An address, or a picture of the app's own */
  image: string | number;
  color: string;
  onPressLabel: string;
  onPress: () => void;
  size?: 'medium' | 'large';
  testID?: string;
}

/** One kind of health service, with the way to book it. */
export function ScheduleHomeCard(props: ScheduleHomeCardProps) {
  const { title, description, image, color, onPressLabel, onPress, size = 'medium', testID } = props;
  const isLarge = size !== 'medium';
  const hasLargeText = useLargeText();
  return (
    <Card isLarge={isLarge} testID={testID ?? TEST_ID.CONTAINER}>
      <Header isLarge={isLarge} testID={TEST_ID.HEADER} style={{ backgroundColor: color }}>
        <Image
          source={typeof image === 'string' ? { uri: image } : image}
          contentFit="contain"
          style={{ width: 250, height: '100%' }}
          testID={TEST_ID.IMAGE}
        />
      </Header>
      <Body testID={TEST_ID.BODY}>
        <Title
          isLarge={isLarge}
          numberOfLines={hasLargeText ? undefined : 1}
          role="heading"
          aria-level={3}
          testID={TEST_ID.TITLE}
        >
          {title}
        </Title>
        <Description
          isLarge={isLarge}
          numberOfLines={hasLargeText ? undefined : 2}
          testID={TEST_ID.DESCRIPTION}
        >
          {description}
        </Description>
        <Action
          accessibilityLabel={`${onPressLabel}: ${title}`}
          hitSlop={{ top: 2, bottom: 2 }}
          onPress={onPress}
          testID={TEST_ID.BUTTON}
        >
          <Label testID={TEST_ID.BUTTON_LABEL}>{onPressLabel}</Label>
        </Action>
      </Body>
    </Card>
  );
}

interface Look {
  isLarge: boolean;
}

const Card = styled(View)<Look>(({ border, color }, { isLarge }) => ({
  width: isLarge ? '100%' : 250,
  minHeight: isLarge ? 308 : 266,
  borderRadius: isLarge ? 1.5 * border.radiusLarge : border.radiusMedium,
  backgroundColor: color.white,
  boxShadow: `0px 2px 3.84px ${hues.shadow.banner}`,
}));

const Header = styled(View)<Look>(({ border }, { isLarge }) => {
  const radius = isLarge ? 1.5 * border.radiusLarge : border.radiusMedium;
  return {
    height: isLarge ? 128 : 118,
    alignItems: 'center',
    overflow: 'hidden',
    borderTopLeftRadius: radius,
    borderTopRightRadius: radius,
  };
});

const Body = styled(View)(({ spacing }) => ({
  flexGrow: 1,
  paddingHorizontal: spacing.large,
  paddingTop: spacing.medium,
  paddingBottom: spacing.small,
}));

const Title = styled(Text)<Look>(({ color, fontFamily, fontSize }, { isLarge }) => ({
  minHeight: 20,
  color: color.black,
  fontFamily: fontFamily.primary.bold,
  fontSize: isLarge ? fontSize.large : fontSize.medium,
}));

const Description = styled(Text)<Look>(({ color, fontFamily, fontSize, spacing }, { isLarge }) => ({
  minHeight: isLarge ? 60 : 40,
  marginTop: isLarge ? spacing.large : spacing.small,
  color: color.grayDark,
  fontFamily: fontFamily.primary.regular,
  fontSize: isLarge ? fontSize.medium : fontSize.small,
  lineHeight: isLarge ? 24 : 20,
}));

const Action = styled(Touchable)({
  minHeight: 40,
  marginTop: 'auto',
  alignItems: 'center',
  justifyContent: 'center',
});

const Label = styledText('medium', 'bold', ({ color }) => ({ color: color.brand.pure }));
