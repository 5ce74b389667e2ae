import { Snackbar } from '@zq-bc/design-system';
import { useShortMessage } from '@zq-bc/ports';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';

interface SnackbarProps {
  title: string;
  show: boolean;
  /** In milliseconds. */
  duration?: number;
  /** Its time is over; its owner then hides it. */
  onClose?: () => void;
}

interface BarProps extends SnackbarProps {
  type: 'positive' | 'negative';
  testID: string;
}

function Bar({ title, show, duration = 3000, onClose, type, testID }: BarProps) {
  const close = useEffectEvent(() => onClose?.());
  useEffect(() => {
    if (!show) return;
    const timer = setTimeout(() => close(), duration);
    return () => clearTimeout(timer);
  }, [show, duration]);
  if (!useShortMessage(show)) return null;
  return (
    <View testID={testID} style={styles.bar}>
      <Snackbar type={type} message={title} />
    </View>
  );
}

export const SnackbarSuccess = (props: SnackbarProps) => (
  <Bar type="positive" testID="toast_Ativado" {...props} />
);

export const SnackbarError = (props: SnackbarProps) => <Bar type="negative" testID="toast_Erro" {...props} />;

const styles = StyleSheet.create({
  bar: { position: 'absolute', right: 16, bottom: 16, left: 16, zIndex: 1 },
});
