/*
 * Draws a sheet at the foot of a dimmed, fading window: a header, a scrolling body and, below the
 * scroll area, room for up to two buttons. Visibility belongs to the caller. The header's icon, a
 * press above the sheet and the window's own close request run the same function, which only calls
 * onClose, so the sheet stays until visible comes in as false. Props that the component doesn't
 * name go on to the window after the defaults and so replace them, for example animationType.
 */
import { Window } from '@zq-bc/design-system';
import type { ReactNode } from 'react';
import { Image, type ImageSourcePropType, type ModalProps, Pressable, ScrollView, View } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';
import { Button } from './Button';
import { Header } from './Header';
import { KitIcon } from './KitIcon';
import { Text } from './Text';
import { styled, useThemeContext } from './theme';

/**
 * The flags decide what is drawn, not the texts: a textPrimaryButton without hasPrimaryButton
 * draws no button, and a labelImage without hasImage isn't shown.
 */
export interface ModalViewProps extends ModalProps {
  titleHeader?: string;
  /** Called by the header's icon and by a press above the sheet. */
  onClose?: () => void;
  /** A cross at the right in place of the arrow at the left. */
  closeHeader?: boolean;
  /**
   * With false the header gets no icon at all, and closeHeader has no effect.
   */
  hasBackButton?: boolean;
  /**
   * Adds the pressable area that fills the space above the sheet. Without it a press on the
   * backdrop isn't handled here.
   */
  closeOutsideModal?: boolean;
  /**
   * Governs the picture, titleImage and labelImage together. hasIcon and imageSource count only
   * when this is set.
   */
  hasImage?: boolean;
  /** A closed store in place of the image. */
  hasIcon?: boolean;
  imageSource?: ImageSourcePropType;
  /**
   * Also names the window for screen readers when titleHeader is missing or empty, even if
   * hasImage is off.
   */
  titleImage?: string;
  labelImage?: string;
  hasPrimaryButton?: boolean;
  textPrimaryButton?: string;
  /**
   * Neither button closes the sheet by itself, so a handler that should end the dialogue has to
   * make the caller change visible.
   */
  onPressPrimaryButton?: () => void;
  hasSecondaryButton?: boolean;
  textSecondaryButton?: string;
  onPressSecondaryButton?: () => void;
  children?: ReactNode;
}

/** A sheet at the foot of the screen. It shows for as long as its caller says. */
export function ModalView({
  visible = false,
  titleHeader,
  onClose,
  closeHeader = false,
  hasBackButton = true,
  closeOutsideModal = false,
  hasImage = false,
  hasIcon = false,
  imageSource,
  titleImage,
  labelImage,
  hasPrimaryButton = false,
  textPrimaryButton,
  onPressPrimaryButton,
  hasSecondaryButton = false,
  textSecondaryButton,
  onPressSecondaryButton,
  children,
  ...window
}: ModalViewProps) {
  const { brands } = useThemeContext().theme.colorsZolt;
  // Callers tell a choice from a mere closing by what they are called with.
  const close = () => onClose?.();
  // Spread into Header, so that it receives one icon prop or none. With hasBackButton and
  // closeHeader both true it gets iconRight with the cross; with hasBackButton alone it gets
  // iconLeft with the arrow. The "as const" keeps the icon names as literal types instead of plain
  // strings.
  const icon = hasBackButton
    ? closeHeader
      ? { iconRight: { iconSource: 'times', onPress: close } as const }
      : { iconLeft: { iconSource: 'chevron-left', onPress: close } as const }
    : {};
  const textStyle = { color: brands.secondary };

  return (
    <Window
      transparent
      statusBarTranslucent
      animationType="fade"
      visible={visible}
      aria-label={titleHeader || titleImage}
      onRequestClose={close}
      {...window}
    >
      <Backdrop accessibilityViewIsModal>
        <Sheet>
          <Header titleCenter={titleHeader} style={{ borderRadius: 12 }} {...icon} />
          <ScrollView
            tabIndex={0}
            keyboardShouldPersistTaps="handled"
            style={{ alignSelf: 'stretch', flexGrow: 0 }}
          >
            {hasImage && (
              <View style={{ alignItems: 'center' }}>
                {hasIcon ? (
                  <KitIcon source="store-slash" size={52} color={brands.black} />
                ) : (
                  <Image
                    source={imageSource}
                    style={{ width: 48, height: 48, marginTop: 49, marginBottom: 21.49, overflow: 'visible' }}
                  />
                )}
                <Text
                  align="center"
                  style={{ marginTop: 16, fontSize: 20, lineHeight: 24, color: brands.black }}
                >
                  {titleImage}
                </Text>
                <Text
                  align="center"
                  style={{
                    marginTop: 16,
                    marginHorizontal: 16,
                    fontSize: 16,
                    lineHeight: 24,
                    color: brands.secondaryDark,
                  }}
                >
                  {labelImage}
                </Text>
              </View>
            )}
            {children && <View style={{ paddingHorizontal: 16, paddingBottom: 16 }}>{children}</View>}
          </ScrollView>
          <View style={{ alignSelf: 'stretch', paddingTop: 16, paddingHorizontal: 16 }}>
            {hasPrimaryButton && (
              <Button
                text={textPrimaryButton}
                textStyle={textStyle}
                style={{ marginBottom: hasSecondaryButton ? 16 : 24 }}
                onPress={() => onPressPrimaryButton?.()}
              />
            )}
            {hasSecondaryButton && (
              <Button
                text={textSecondaryButton}
                buttonBackgroundColor="primaryLight"
                textStyle={textStyle}
                style={{ marginBottom: 24 }}
                onPress={() => onPressSecondaryButton?.()}
              />
            )}
          </View>
        </Sheet>
        {closeOutsideModal && (
          <Pressable
            aria-hidden
            testID="outside"
            tabIndex={-1}
            style={{ flex: 1, minHeight: 48 }}
            onPress={close}
          />
        )}
      </Backdrop>
    </Window>
  );
}

/**
 * The reversed column puts the first child, the sheet, at the bottom. The pressable area follows
 * it in the tree and so lies above it, where flex 1 gives it the height that is left.
 */
const Backdrop = styled(View)({
  flex: 1,
  // The sheet comes first for the keyboard and for screen readers.
  flexDirection: 'column-reverse',
  backgroundColor: 'rgba(0, 0, 0, 0.5)',
});

/**
 * The cap and the shrinking keep a strip free above the sheet. In a window 800 high the sheet
 * takes at most 752, which leaves the 48 that the pressable area asks for. At 600 the cap alone
 * would leave 36, so flexShrink lets the sheet give way to 552. The window metrics can be null,
 * and then no bottom inset is added.
 */
const Sheet = styled(View)(({ colorsZolt: { backgrounds } }) => ({
  maxHeight: '94%',
  flexShrink: 1,
  alignItems: 'center',
  // The window reaches down to the phone's own buttons.
  paddingBottom: initialWindowMetrics?.insets.bottom ?? 0,
  borderWidth: 2,
  borderColor: backgrounds.emphasisLight,
  borderTopLeftRadius: 12,
  borderTopRightRadius: 12,
  backgroundColor: backgrounds.lightDefault,
  boxShadow: '0 -4px 4px rgba(42, 42, 42, 0.16)',
}));
