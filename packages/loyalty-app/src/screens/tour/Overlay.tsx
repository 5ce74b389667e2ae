import { View } from 'react-native';
import { styled } from '../../kit/theme';
import { layers } from './layers';

/** Darkens its siblings but for what is lit, and keeps touches from them. */
export const Overlay = styled(View)(theme => ({
  position: 'absolute',
  top: 0,
  bottom: 0,
  left: 0,
  right: 0,
  zIndex: layers.dimmed,
  backgroundColor: theme.colorsZolt.overley.dark,
}));
