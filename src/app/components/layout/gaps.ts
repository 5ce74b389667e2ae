import { StyleSheet, View, type ViewStyle } from 'react-native';
import { styled } from '~/app/core/theme';

/** A gap between stacked items. */
export const VSeparator = styled(View)<{ height?: number; small?: boolean; width?: number }>(
  (theme, { height, small, width }) => ({
    height: height ?? (small ? theme.spacing.small : theme.spacing.medium),
    width,
  }),
);

/** A gap between the items of a row. */
export const HSeparator = styled(View)<{ width?: ViewStyle['width']; small?: boolean }>(
  (theme, { width, small }) => ({ width: width ?? (small ? theme.spacing.small : theme.spacing.medium) }),
);

/** A line between blocks, `lines` points thick. */
export const LSeparator = styled(View)<{ lines?: number }>((theme, { lines = 1 }) => ({
  height: Math.max(lines, StyleSheet.hairlineWidth),
  backgroundColor: theme.color.grayLight,
}));

export const DividerGray = styled(View)(theme => ({
  alignSelf: 'stretch',
  height: 1,
  backgroundColor: theme.color.grayLight,
}));

export const DividerGrayVertical = styled(View)(theme => ({
  alignSelf: 'stretch',
  width: 1,
  backgroundColor: theme.color.grayLight,
}));
