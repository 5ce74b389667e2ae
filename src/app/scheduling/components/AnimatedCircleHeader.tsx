import { TitleFocus } from '@zq-bc/design-system';
import { memo } from 'react';
import { View } from 'react-native';
import { styledText } from '~/app/components/typography';
import { hues, styled } from '~/app/core/theme';
import { AnimatedCircle, type AnimatedCircleProps } from './AnimatedCircle';

interface AnimatedCircleHeaderProps extends AnimatedCircleProps {
  title?: string;
  subtitle?: string;
}

/** Says where in a booking the customer is. */
export const AnimatedCircleHeader = memo(function AnimatedCircleHeader({
  title,
  subtitle,
  ...circle
}: AnimatedCircleHeaderProps) {
  const heading = title ? (
    <Title role="heading" aria-level={1}>
      {title}
    </Title>
  ) : null;
  return (
    <Row>
      <AnimatedCircle {...circle} />
      <Column>
        {/* The bar above says the same on each step. */}
        {heading && circle.stepNumber > 1 ? <TitleFocus>{heading}</TitleFocus> : heading}
        {subtitle ? <Subtitle>{subtitle}</Subtitle> : null}
      </Column>
    </Row>
  );
});

const Row = styled(View)({
  flexDirection: 'row',
  alignItems: 'center',
  marginTop: 26,
  marginHorizontal: 16,
  gap: 16,
});

const Column = styled(View)({ flex: 1 });

const Title = styledText('medium', 'bold', { color: hues.ink, lineHeight: 24 });

const Subtitle = styledText('small', 'regular', ({ color }) => ({ color: color.gray }));
