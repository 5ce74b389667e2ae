/*
 * Shows three dots whose pulses are staggered by one shared beat, and reads them out as a single
 * labelled element.
 */
import { View } from 'react-native';
import { Pulse, useBeat } from '~/app/components/pulse';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';

const dots = [0, 1, 2];
const BEAT = 400;

/** Says that an answer is being written. */
export function TypingDots() {
  // The floors turn it into a count per dot: beat 3 gives 1, 0, 0 and beat 4 gives 1, 1, 0.
  const beat = useBeat(BEAT);
  return (
    <Row accessible accessibilityLabel={Localized.strings.chat.typing}>
      {dots.map(dot => (
        <Pulse key={dot} beat={Math.floor((beat - dot) / dots.length)} duration={BEAT}>
          <Dot />
        </Pulse>
      ))}
    </Row>
  );
}

const Row = styled(View)({ flexDirection: 'row', gap: 6, height: 64, alignItems: 'center', paddingLeft: 20 });
const Dot = styled(View)(({ color }) => ({
  width: 10,
  height: 10,
  borderRadius: 5,
  backgroundColor: color.chatBot.gray,
}));
