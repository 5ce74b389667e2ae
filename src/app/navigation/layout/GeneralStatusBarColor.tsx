/*
 * Draws a strip as high as the top inset, or of no height where that is unknown. The last look in
 * StatusStrip gives its colour, and without one the header's stays. With an overlay the strip
 * turns partly transparent over black, and a shade is laid on top.
 */
import { StatusBar, type StatusBarProps, View } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';
import { useContainer } from '~/app/core/StateContainer';
import { StatusStrip } from '~/app/core/StatusStrip';
import { hues, styled } from '~/app/core/theme';

export const StatusBarStyle = styled(View)(theme => ({
  height: initialWindowMetrics?.insets.top ?? 0,
  backgroundColor: theme.newHeader.backgroundColor,
}));

/** Paints the strip under the phone's status bar, which lets it shine through, in the header's colour. */
export default function GeneralStatusBarColor({
  statusBarWithOverlay = false,
  ...props
}: StatusBarProps & { statusBarWithOverlay?: boolean }) {
  const color = useContainer(StatusStrip, ({ looks }) => looks.at(-1)?.color);
  // The leading 0 covers an empty list, for which Math.max would give -Infinity. Of 0.2 and 0.5
  // the darker 0.5 counts.
  const shade = useContainer(StatusStrip, ({ shades }) => Math.max(0, ...shades));
  return (
    <View style={{ backgroundColor: 'black' }}>
      <StatusBarStyle
        style={{ opacity: statusBarWithOverlay ? 0.64 : 1, ...(color && { backgroundColor: color }) }}
      >
        <StatusBar barStyle="dark-content" {...props} />
      </StatusBarStyle>
      {statusBarWithOverlay && <Shade style={{ opacity: shade }} />}
    </View>
  );
}

const Shade = styled(View)({
  position: 'absolute',
  top: 0,
  right: 0,
  bottom: 0,
  left: 0,
  backgroundColor: hues.statusBar,
});
