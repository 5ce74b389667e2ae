import { Snackbar } from '@zq-bc/design-system';
import { useShortMessage } from '@zq-bc/ports';
import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';

const SHOWN_FOR = 4000;

interface BenviraDebitToastProps {
  showToast: boolean;
  toastSettings: 'success' | 'error';
  title?: string;
  message?: string;
  onClose: () => void;
}

/** Tells over the page's foot for a moment what came of an attempt. */
export function BenviraDebitToast({ showToast, toastSettings, onClose, ...texts }: BenviraDebitToastProps) {
  const close = useEffectEvent(onClose);
  useEffect(() => {
    if (!showToast) return;
    const timer = setTimeout(() => close(), SHOWN_FOR);
    return () => clearTimeout(timer);
  }, [showToast]);
  if (!useShortMessage(showToast)) return null;
  return (
    <View style={{ position: 'absolute', right: 16, bottom: 16, left: 16 }}>
      <Snackbar type={toastSettings === 'success' ? 'positive' : 'negative'} {...texts} />
    </View>
  );
}
