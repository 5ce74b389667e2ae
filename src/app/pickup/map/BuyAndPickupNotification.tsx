import { Animate, Announced } from '@zq-bc/design-system';
import { useEffect, useState } from 'react';
import { Animated, View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { useNativeDriver } from '~/app/components/motion';
import { Body, BodyBold } from '~/app/components/typography';
import { hues, styled } from '~/app/core/theme';

const HIDDEN = -100;

interface BuyAndPickupNotificationProps {
  text: string;
  isStoreSelectable: boolean;
  show: boolean;
}

/** Slides in over the map when the store on show is short of something, and out with its last text. */
export function BuyAndPickupNotification({ text, isStoreSelectable, show }: BuyAndPickupNotificationProps) {
  const [offset] = useState(() => new Animated.Value(HIDDEN));
  const [message, setMessage] = useState({ text: '', isBold: false });
  if (show && message.text !== text) setMessage({ text, isBold: isStoreSelectable });
  useEffect(() => {
    Animate.timing(offset, { toValue: show ? 0 : HIDDEN, duration: 300, useNativeDriver }).start();
  }, [offset, show]);
  const Message = message.isBold ? BodyBold : Body;
  return (
    <Place aria-hidden={!show}>
      <Animated.View style={{ transform: [{ translateY: offset }] }}>
        <Announced isChange>
          <Bar>
            <AssetImage value="icon.custom.icAlert" size="xxsmall" />
            <Message style={{ flex: 1 }}>{message.text}</Message>
          </Bar>
        </Announced>
      </Animated.View>
    </Place>
  );
}

/** Cuts off what has slid out. */
const Place = styled(View)({
  position: 'absolute',
  top: 0,
  left: 0,
  right: 0,
  overflow: 'hidden',
  paddingBottom: 4,
  pointerEvents: 'none',
});
const Bar = styled(View)(({ color }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  columnGap: 4,
  padding: 16,
  borderBottomLeftRadius: 4,
  borderBottomRightRadius: 4,
  backgroundColor: color.white,
  boxShadow: `0px 1px 3px ${hues.shadow.map}`,
}));
