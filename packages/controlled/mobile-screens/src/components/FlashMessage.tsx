import { Animate, Icon, useAnnouncement } from '@zq-bc/design-system';
import { BrandText, useRefInject, useShortMessage } from '@zq-bc/ports';
import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import type { MessageType } from '../contexts';

interface FlashMessageProps {
  title: string;
  show: boolean;
  /** In milliseconds. */
  duration?: number;
  /** Called when the message has gone by itself; its owner then hides it. */
  onClose: () => void;
  flashMessageType?: MessageType;
}

/** A message that slides in at the bottom, and out again. */
export function FlashMessage(props: FlashMessageProps) {
  const { title, show, duration = 3000, onClose, flashMessageType = 'error' } = props;
  const theme = useRefInject('Theme');
  const [position] = useState(() => new Animated.Value(0));
  const close = useEffectEvent(onClose);
  useEffect(() => {
    if (!show) return;
    const slide = (toValue: number, time: number) =>
      Animate.timing(position, { toValue, duration: time, useNativeDriver: true });
    position.setValue(0);
    slide(1, 500).start();
    const timer = setTimeout(() => slide(0, 200).start(({ finished }) => finished && close()), duration);
    return () => {
      clearTimeout(timer);
      position.stopAnimation();
    };
  }, [show, duration, position]);
  const announced = useAnnouncement(show ? title : undefined);
  if (!useShortMessage(show)) return null;

  const color = theme.get('colors.globalNeutralWhite');
  const kind = flashMessageType === 'error' ? 'NegativePure' : 'globalFeedbackPositive500';
  const translateY = position.interpolate({ inputRange: [0, 1], outputRange: [50, -50] });
  return (
    <Animated.View
      {...announced}
      style={[
        styles.message,
        { backgroundColor: theme.get(`colors.${kind}`), opacity: position, transform: [{ translateY }] },
      ]}
    >
      <Icon symbol="zqicon-warning-circle" size="medium" color={color} />
      <BrandText style={{ flex: 1, color }}>{title}</BrandText>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  message: {
    position: 'absolute',
    right: 16,
    bottom: 16,
    left: 16,
    zIndex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 12,
    padding: 16,
    borderRadius: 8,
  },
});
