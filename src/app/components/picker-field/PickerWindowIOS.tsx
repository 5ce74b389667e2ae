import { Window } from '@zq-bc/design-system';
import type { ReactNode } from 'react';
import { Pressable } from 'react-native';
import { Localized } from '~/app/core/texts';
import { LinkButton } from '../link-button';
import {
  PickerIOSHeaderStyled,
  PickerIOSModalMaskStyled,
  PickerIOSModalPositionStyled,
} from './PickerStyled';

interface PickerWindowIOSProps {
  /** The field's name */
  accessibilityLabel?: string;
  visible: boolean;
  onTapMask: () => void;
  onOk: () => void;
  onRequestClose: () => void;
  disabled?: boolean;
  children: ReactNode;
}

/** Holds a wheel at the bottom of the screen, with an "OK" over it. */
export function PickerWindowIOS({
  accessibilityLabel,
  visible,
  onTapMask,
  onOk,
  onRequestClose,
  disabled,
  children,
}: PickerWindowIOSProps) {
  return (
    <Window
      saysName
      aria-label={accessibilityLabel}
      transparent
      animationType="fade"
      visible={visible}
      onRequestClose={onRequestClose}
    >
      <PickerIOSModalPositionStyled>
        <Pressable
          style={{ flex: 1 }}
          accessibilityLabel={Localized.strings.general.close}
          onPress={onTapMask}
          testID="picker-mask"
        >
          <PickerIOSModalMaskStyled />
        </Pressable>
        <PickerIOSHeaderStyled>
          <LinkButton
            text={Localized.strings.general.ok}
            onTap={onOk}
            disabled={disabled}
            style={{ minWidth: 64, minHeight: 44 }}
          />
        </PickerIOSHeaderStyled>
        {children}
      </PickerIOSModalPositionStyled>
    </Window>
  );
}
