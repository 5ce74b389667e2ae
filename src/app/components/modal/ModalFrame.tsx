import { Animate, useTitleFocus, Window } from '@zq-bc/design-system';
import { type ReactNode, useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { Localized } from '~/app/core/texts';
import { useTheme } from '~/app/core/theme';
import { AssetImage } from '../asset-image';
import { Backdrop } from '../backdrop';
import { useNativeDriver } from '../motion';
import {
  ModalBody,
  ModalBottomOverlay,
  ModalOverlay,
  ModalTouchableCloseStyled,
  ModalWrapperStyled,
} from './ModalStyled';

/** How far the card comes down into its place. */
const TRAVEL = 24;

interface ModalFrameProps {
  isVisible?: boolean;
  onClose?: () => void;
  children?: ReactNode;
  isAtBottom?: boolean;
  slides?: boolean;
  hideCloseButton?: boolean;
  dontCloseOnTapOutside?: boolean;
  accessibilityLabel?: string;
  closeTestID?: { testID?: string };
}

/** Brings the card in each time that its window opens, also after a page had covered it halfway. */
function Entrance({ children }: { children: ReactNode }) {
  const [shown] = useState(() => new Animated.Value(0));
  useEffect(() => {
    Animate.timing(shown, { toValue: 1, duration: 300, useNativeDriver }).start();
  }, [shown]);
  const translateY = shown.interpolate({ inputRange: [0, 1], outputRange: [-TRAVEL, 0] });
  return (
    <Animated.View style={{ flexShrink: 1, opacity: shown, transform: [{ translateY }] }}>
      {children}
    </Animated.View>
  );
}

/** Readers begin a window with its first control, which would be the close button. */
function Body({ hasCloseButton, children }: { hasCloseButton: boolean; children: ReactNode }) {
  const { spacing } = useTheme();
  const body = useTitleFocus('', true);
  return (
    <ModalBody
      innerViewRef={hasCloseButton ? body : undefined}
      bounces={false}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={{ padding: spacing.gutter, paddingTop: hasCloseButton ? 0 : spacing.gutter }}
    >
      {children}
    </ModalBody>
  );
}

/** A card over everything else. It closes only when its owner says so. */
export function ModalFrame({ isVisible = false, onClose, children, isAtBottom, ...props }: ModalFrameProps) {
  const { general } = Localized.strings;
  const canTapOutside = onClose && !props.dontCloseOnTapOutside;
  const Overlay = isAtBottom ? ModalBottomOverlay : ModalOverlay;

  return (
    <Window
      transparent
      aria-label={props.accessibilityLabel ?? general.notice}
      visible={isVisible}
      animationType={props.slides ? 'slide' : 'fade'}
      onRequestClose={() => onClose?.()}
    >
      <Overlay accessibilityViewIsModal aria-hidden={!isVisible}>
        <Backdrop
          // Beside a close button one more way out would only be in the way.
          accessibilityLabel={props.hideCloseButton && canTapOutside ? general.close : undefined}
          onPress={canTapOutside ? onClose : undefined}
          testID="modal-backdrop"
          style={StyleSheet.absoluteFill}
        />
        <Entrance>
          <ModalWrapperStyled isAtBottom={isAtBottom} edges={isAtBottom ? ['bottom'] : []}>
            {!props.hideCloseButton && (
              <ModalTouchableCloseStyled
                accessibilityLabel={general.close}
                onPress={onClose}
                {...props.closeTestID}
              >
                <AssetImage value="icon.atomic.clear" />
              </ModalTouchableCloseStyled>
            )}
            <Body hasCloseButton={!props.hideCloseButton}>{children}</Body>
          </ModalWrapperStyled>
        </Entrance>
      </Overlay>
    </Window>
  );
}
