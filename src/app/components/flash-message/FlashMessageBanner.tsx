import { Animate, useAnnouncement } from '@zq-bc/design-system';
import { type ComponentRef, useEffect, useRef, useState } from 'react';
import { Animated, type View } from 'react-native';
import { addTestId } from '~/app/core/format';
import {
  FlashMessageLayoutType,
  type FlashMessageParams,
  FlashMessageType,
  flashMessageDuration,
} from '~/app/core/messages';
import { Localized } from '~/app/core/texts';
import { HBox, HSeparator } from '../layout';
import { LinkButton } from '../link-button';
import { useNativeDriver } from '../motion';
import { TouchableOpacityIcon } from '../touchable';
import {
  FlashMessageAnimatableStyled,
  FlashMessageCancelStyled,
  FlashMessageIconStyled,
  FlashMessageTextStyled,
  FlashMessageWordsStyled,
  FlashMessageWrapper,
} from './FlashMessageStyled';
import { useKeyboardLift } from './useKeyboardLift';

const FADE = 300;

interface FlashMessageBannerProps {
  params: FlashMessageParams;
  isClosing: boolean;
  offset: number;
  onClose: () => void;
}

export function FlashMessageBanner({ params, isClosing, offset, onClose }: FlashMessageBannerProps) {
  const { type = FlashMessageType.Success, typeOfLayout = FlashMessageLayoutType.DEFAULT } = params;
  const { icon, message, link, onLinkTap, hasPaddingBottom } = params;
  const strings = Localized.strings.components.flashMessage;
  const wrapper = useRef<ComponentRef<typeof View>>(null);
  const { bottom, onLayout } = useKeyboardLift(wrapper, offset);
  const [opacity] = useState(() => new Animated.Value(0));

  const announced = useAnnouncement(typeOfLayout === FlashMessageLayoutType.INVISIBLE ? undefined : message);
  useEffect(() => {
    Animate.timing(opacity, { toValue: isClosing ? 0 : 1, duration: FADE, useNativeDriver }).start();
  }, [opacity, isClosing]);

  return (
    <FlashMessageWrapper
      ref={wrapper}
      onLayout={onLayout}
      bottom={bottom}
      isHidden={typeOfLayout === FlashMessageLayoutType.INVISIBLE}
      {...addTestId(strings.containerTestID)}
    >
      <FlashMessageAnimatableStyled
        {...announced}
        type={type}
        typeOfLayout={typeOfLayout}
        // Over a footer it has nothing to keep clear of.
        hasPaddingBottom={hasPaddingBottom && offset === 0}
        style={{ opacity }}
      >
        {icon && (
          <>
            <FlashMessageIconStyled type={type} value={icon} {...addTestId(strings.iconTestID)} />
            <HBox.Separator small />
          </>
        )}
        <FlashMessageWordsStyled>
          <FlashMessageTextStyled isLgpd={type === FlashMessageType.LgpdUpdate}>
            {message}
          </FlashMessageTextStyled>
          {link && onLinkTap && (
            <>
              <HSeparator />
              <LinkButton
                white
                text={link}
                accessibilityLabel={Localized.strings.general.button(link)}
                style={{ minHeight: 35, flexShrink: 1 }}
                onTap={() => {
                  onLinkTap();
                  onClose();
                }}
                {...addTestId(strings.linkTestID)}
              />
            </>
          )}
        </FlashMessageWordsStyled>
        {flashMessageDuration(params) < 0 && (
          <>
            <HBox.Separator />
            <TouchableOpacityIcon
              accessibilityLabel={strings.accessibilityLabelCloseButton}
              onPress={() => onClose()}
            >
              <FlashMessageCancelStyled value="icon.atomic.close" />
            </TouchableOpacityIcon>
          </>
        )}
      </FlashMessageAnimatableStyled>
    </FlashMessageWrapper>
  );
}
