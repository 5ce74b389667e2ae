import { Animated, type StyleProp, View, type ViewStyle } from 'react-native';
import { styled, useThemeContext } from './theme';
import { useLoop } from './useLoop';

export interface ProgressIndicatorProps {
  values?: { current: number; total: number };
  /** Slides without end, where nobody knows how long it takes. */
  indeterminate?: boolean;
  /** Lies over what is filled. */
  style?: StyleProp<ViewStyle>;
}

/** Tenths of opacity: up to the full colour and down again. */
const SEGMENTS = Array.from({ length: 19 }, (_, place) => 10 - Math.abs(9 - place));

export const ProgressIndicator = ({ values, indeterminate = false, style }: ProgressIndicatorProps) => (
  <Track
    role="progressbar"
    aria-label={indeterminate ? 'Carregando' : 'Progresso'}
    aria-valuemin={0}
    aria-valuemax={values?.total}
    aria-valuenow={indeterminate ? undefined : values?.current}
  >
    {indeterminate ? (
      <InfiniteSlide style={style} />
    ) : (
      <Fill style={[values && { width: `${(values.current * 100) / values.total}%` }, style]} />
    )}
  </Track>
);

function InfiniteSlide({ style }: Pick<ProgressIndicatorProps, 'style'>) {
  const { brands } = useThemeContext().theme.colorsZolt;
  const progress = useLoop(true, { duration: 3000, native: false });
  const left = progress.interpolate({ inputRange: [0, 1], outputRange: ['-100%', '100%'] });
  return (
    <Animated.View style={{ position: 'absolute', left, width: 94, flexDirection: 'row' }}>
      {SEGMENTS.map((tenths, place) => (
        <View
          // biome-ignore lint/suspicious/noArrayIndexKey: a segment is its place in the row
          key={place}
          style={[
            { width: '10%', flexShrink: 0, height: 4, backgroundColor: brands.primary, opacity: tenths / 10 },
            style,
          ]}
        />
      ))}
    </Animated.View>
  );
}

const Track = styled(View)(theme => ({
  width: '100%',
  height: 4,
  borderRadius: 4,
  overflow: 'hidden',
  backgroundColor: theme.colorsZolt.greys.grey2,
}));

const Fill = styled(View)(theme => ({
  height: 4,
  borderRadius: 4,
  backgroundColor: theme.colorsZolt.brands.primary,
}));
