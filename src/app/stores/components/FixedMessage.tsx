import { Animate } from '@zq-bc/design-system';
import { useState } from 'react';
import { Animated, Easing } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { Touchable } from '~/app/components/touchable';
import { styledText } from '~/app/components/typography';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { storeEvents } from '../storeEvents';

interface FixedMessageProps {
  message: string;
  icon?: string;
  height?: number;
  /** The event that tells analytics when the customer closes the message */
  analyticsClose?: string;
}

const Strip = styled(Animated.View)(({ color, spacing }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  overflow: 'hidden',
  paddingLeft: spacing.regular,
  backgroundColor: color.grayXDark,
}));

const Message = styledText('xSmall', 'regular', ({ color }) => ({
  flex: 1,
  color: color.white,
  lineHeight: 18,
}));

const Icon = styled(AssetImage)(({ color }) => ({ width: 20, height: 20, tintColor: color.white }));
const Close = styled(Touchable)({ width: 44, minHeight: 44, alignItems: 'center', justifyContent: 'center' });

const shrink = (height: Animated.Value, toValue: number) =>
  Animate.timing(height, { toValue, duration: 200, easing: Easing.ease, useNativeDriver: false });

/** A message that stays above the content until the customer closes it. */
export function FixedMessage({ message, icon, height = 60, analyticsClose }: FixedMessageProps) {
  const [minHeight] = useState(() => new Animated.Value(height));
  const [isOpen, setOpen] = useState(true);
  const close = () => {
    if (analyticsClose) storeEvents.messageClosed(analyticsClose);
    setOpen(false);
    shrink(minHeight, 0).start();
  };
  return (
    <Strip style={{ minHeight }}>
      {isOpen && (
        <>
          {icon && <Icon value={icon} style={{ marginRight: 10 }} />}
          <Message>{message}</Message>
          <Close accessibilityLabel={Localized.strings.automationTestId.closeModal} onPress={close}>
            <Icon value="icon.atomic.close" />
          </Close>
        </>
      )}
    </Strip>
  );
}
