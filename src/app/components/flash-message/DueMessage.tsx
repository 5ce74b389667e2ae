import { InFrontContext, useAnnouncement } from '@zq-bc/design-system';
import { use, useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { type FlashMessageParams, FlashMessageService } from '~/app/core/messages';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { AssetImage } from '../asset-image';
import { LinkButton } from '../link-button';
import { TouchableOpacityIcon } from '../touchable';
import { styledText } from '../typography';
import { UNTIL_IN_FRONT } from './FlashMessage';

interface DueMessageProps {
  /** Other messages lie above it. */
  onHeight: (height: number) => void;
  /** The tab bar stands below it, and not the phone's own buttons. */
  isAboveBar?: boolean;
}

/** What the customer must do now, at the foot of the page that was in front, until it is done. */
export function DueMessage({ onHeight, isAboveBar }: DueMessageProps) {
  const [params, setParams] = useState<FlashMessageParams>();
  const isInFront = use(InFrontContext);
  const foot = use(SafeAreaInsetsContext)?.bottom;
  const announced = useAnnouncement(params?.message);

  const take = useEffectEvent((next: FlashMessageParams) => {
    if (isInFront) setParams(next);
  });
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    let toCome: string | undefined;
    const stops = [
      FlashMessageService.onStateChange(next => {
        if (!next?.due) return;
        toCome = next.due;
        // By then the page has gone that closes in the same step.
        timer = setTimeout(() => take(next), UNTIL_IN_FRONT);
      }),
      FlashMessageService.onSettled(due => {
        if (toCome === due) clearTimeout(timer);
        setParams(last => (last?.due === due ? undefined : last));
      }),
    ];
    return () => {
      clearTimeout(timer);
      for (const stop of stops) stop();
    };
  }, []);

  const { message, link, onLinkTap } = params ?? {};
  return (
    <View onLayout={({ nativeEvent }) => onHeight(nativeEvent.layout.height)}>
      {params && (
        <Bar {...announced} style={{ marginBottom: isAboveBar ? 0 : foot }}>
          <View style={{ flex: 1 }}>
            <Message>{message}</Message>
            {link && onLinkTap && <LinkButton text={link} onTap={onLinkTap} />}
          </View>
          <TouchableOpacityIcon
            accessibilityLabel={Localized.strings.components.flashMessage.accessibilityLabelCloseButton}
            onPress={() => setParams(undefined)}
          >
            <Cross value="icon.atomic.close" />
          </TouchableOpacityIcon>
        </Bar>
      )}
    </View>
  );
}

const Bar = styled(View)(({ color, spacing }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  paddingLeft: spacing.gutter,
  paddingVertical: 4,
  backgroundColor: color.warning2,
}));

const Message = styledText('small', 'regular', ({ color }) => ({
  paddingVertical: 8,
  color: color.store.black,
  lineHeight: 20,
}));

const Cross = styled(AssetImage)(({ color }) => ({ width: 20, height: 20, tintColor: color.store.black }));
