import type { Ref } from 'react';
import { type HostInstance, Text, View } from 'react-native';
import { type AppTheme, styled } from '~/app/core/theme';

interface ScheduleHeaderTitleProps {
  ref?: Ref<HostInstance>;
  content: string;
  size?: 'medium' | 'xMedium' | 'large' | 'xLarge';
  /** Insets it from the page's top left corner. */
  isPadding?: boolean;
}

/** The title of a step. */
export const ScheduleHeaderTitle = ({
  ref,
  content,
  size = 'xMedium',
  isPadding = false,
}: ScheduleHeaderTitleProps) => (
  <Frame isPadding={isPadding}>
    <Title ref={ref} size={size} role="heading" aria-level={2} maxFontSizeMultiplier={1.7}>
      {content}
    </Title>
  </Frame>
);

const Frame = styled(View)<{ isPadding: boolean }>(({ spacing }, { isPadding }) =>
  isPadding ? { paddingTop: spacing.xLarge, paddingLeft: spacing.xLarge } : {},
);

const Title = styled(Text)<{ size: keyof AppTheme['fontSize'] & string }>((theme, { size }) => ({
  color: theme.color.black,
  fontFamily: theme.fontFamily.Inter.bold,
  fontSize: theme.fontSize[size as 'xMedium'],
}));
