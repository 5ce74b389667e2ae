import { useEffect } from 'react';
import { Platform, StatusBar, View } from 'react-native';
import { partnerInitials } from '../core/settings';
import { platform } from '../platform';
import { useParams } from '../providers/ParamsProvider';
import { TRANSPARENT, useStatusBar } from './StatusBarProvider';

const { CALMIQUOR, CALMITOV } = partnerInitials;

/** How much room the programme leaves for the bar. Supermarkets' apps leave it themselves. */
const spacerHeight = (partner: string): number =>
  ['app', 'embedded'].includes(platform().settings.DIST) || [CALMIQUOR, CALMITOV].includes(partner as never)
    ? 40
    : 0;

/** Suits the top of the phone's screen to the programme's screen in front. Android's bar is always see-through. */
export function Statusbar() {
  const { color, contentStyle } = useStatusBar();
  const { partner } = useParams();
  useEffect(() => platform().paintStatusBar?.(color === TRANSPARENT ? 'white' : color), [color]);
  return (
    <>
      {Platform.OS === 'ios' && <View style={{ height: spacerHeight(partner), backgroundColor: color }} />}
      <StatusBar barStyle={contentStyle} />
    </>
  );
}
