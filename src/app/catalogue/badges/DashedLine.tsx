import { useWindowDimensions } from 'react-native';
import Svg, { Line } from 'react-native-svg';
import { styled, useTheme } from '~/app/core/theme';
import { badgeLook } from './badgeStyled';

/** A dashed line across the screen, behind a badge that is centred on it. */
export function DashedLine() {
  const { width } = useWindowDimensions();
  const theme = useTheme();
  return (
    <Canvas width={width} height={1}>
      <Line x1={0} x2={width} y1={0.5} y2={0.5} stroke={badgeLook(theme).line} strokeDasharray="1 5" />
    </Canvas>
  );
}

const Canvas = styled(Svg)({ position: 'absolute', alignSelf: 'center', zIndex: -1 });
