import { Dialog } from '../kit/Dialog';
import { Text } from '../kit/Text';

interface DoneBeforeProps {
  visible: boolean;
  title: string;
  text: string;
  /** Does the same once more. */
  again: [label: string, onPress: () => void];
  leave: [label: string, onPress: () => void];
  onClose: () => void;
}

/** Says that what the member has just confirmed was done when they confirmed it before, and asks whether they want it twice. */
export const DoneBefore = ({ visible, title, text, again, leave, onClose }: DoneBeforeProps) => (
  <Dialog
    visible={visible}
    hasHeader
    titleHeader={title}
    onClose={onClose}
    onRequestClose={onClose}
    hasPrimaryButton
    textPrimaryButton={leave[0]}
    onPressPrimaryButton={leave[1]}
    hasSecondaryButton
    textSecondaryButton={again[0]}
    onPressSecondaryButton={again[1]}
  >
    <Text align="center">{text}</Text>
  </Dialog>
);
