import { View } from 'react-native';
import { Text } from './Text';
import { styled } from './theme';

/** A field's name on its upper border. The control itself is read by it, so it isn't read again. */
export const BorderLabel = ({ ground, children }: { ground: string; children: string }) => (
  <OnBorder aria-hidden>
    <BehindText style={{ backgroundColor: ground }} />
    <Text bold colorName="grey6" style={{ fontSize: 12, lineHeight: 16 }}>
      {children}
    </Text>
  </OnBorder>
);

const OnBorder = styled(View)({
  position: 'absolute',
  top: 0,
  left: 8,
  paddingHorizontal: 4,
  transform: [{ translateY: '-50%' }],
  pointerEvents: 'none',
});

/** Hides the border. */
const BehindText = styled(View)({ position: 'absolute', top: '50%', bottom: 0, left: 0, right: 0 });
