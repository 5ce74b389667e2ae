import { DOUBLE_TAP, KeyboardArea, notePageChange, TitleFocus, useTitleFocus } from '@zq-bc/design-system';
import { useMessageFloor } from '@zq-bc/ports';
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { type HostInstance, Platform, ScrollView, useWindowDimensions } from 'react-native';
import { addTestId } from '~/app/core/format';
import { useDarkenedStrip } from '~/app/core/StatusStrip';
import { Localized } from '~/app/core/texts';
import { useLargeText } from '~/app/core/theme';
import { focusView } from '~/platform/focusView';
import { Backdrop } from '../backdrop';
import { useLeadingPress } from '../button';
import { DividerGray, VSeparator } from '../layout';
import { BottomSheetHeader } from './BottomSheetHeader';
import {
  BoldTitleStyled,
  BottomSheetDragIndicatorStyled,
  BottomSheetOverlayStyled,
  BottomSheetWrapperStyled,
  CloseButtonStyled,
  CloseContent,
  CloseIconStyled,
  DragArea,
  MaxBottomSheetWrapperStyledHeight,
} from './bottomSheetStyled';
import { useSheetMotion } from './useSheetMotion';

/** What the body leaves free of the sheet's greatest height. */
const BODY_RESERVE = 80;
/** How much of the window a sheet may take when its letters are large */
const LARGE_SHARE = 0.85;

export interface BottomSheetProps {
  children?: ReactNode;
  /** Called when the sheet is to go; it never removes itself. */
  onClose: () => void;
  title?: string;
  subtitle?: string;
  maxHeight?: number;
  fullScreen?: boolean;
  /** Stands in place of the handle bar and the title; the sheet is dragged by it. */
  header?: ReactNode;
  disableDrag?: boolean;
  /** Hides the handle bar, and with it the dragging. */
  hideDragIndicator?: boolean;
  /** Shows a close button where the handle bar is hidden. */
  showCloseButton?: boolean;
  accessibilityLabel?: string;
  disableOverlayTap?: boolean;
  disableBounce?: boolean;
  /** Terms have a bold title and a divider of their own. */
  fromTerm?: boolean;
  /** Centres the title whenever it is given, whatever its value. */
  centerTitle?: unknown;
  hideHeaderDivider?: boolean;
  headerPaddingHorizontal?: number;
  flexStart?: boolean;
}

function SheetTitle(props: BottomSheetProps) {
  const { title, subtitle, fromTerm, hideHeaderDivider, headerPaddingHorizontal, flexStart } = props;
  if (!title) return null;
  if (fromTerm) {
    return (
      <>
        <TitleFocus>
          <BoldTitleStyled role="heading">{title}</BoldTitleStyled>
        </TitleFocus>
        <DividerGray />
      </>
    );
  }
  return (
    <BottomSheetHeader
      title={title}
      subtitle={subtitle}
      hideDivider={hideHeaderDivider}
      paddingHorizontal={headerPaddingHorizontal || 0}
      centerTitle={props.centerTitle !== undefined}
      flexStart={flexStart}
    />
  );
}

/** A panel that rises from the bottom edge over a dimmed layer. */
export function BottomSheet(props: BottomSheetProps) {
  const { children, onClose, fullScreen, hideDragIndicator, showCloseButton, disableOverlayTap } = props;
  const window = useWindowDimensions();
  const usualHeight = props.maxHeight || MaxBottomSheetWrapperStyledHeight;
  const maxHeight = useLargeText() ? Math.max(usualHeight, window.height * LARGE_SHARE) : usualHeight;
  const { displacement, panHandlers, close, measure } = useSheetMotion(maxHeight, {
    onClose,
    isDraggable: !hideDragIndicator && !props.disableDrag,
    disableBounce: props.disableBounce,
  });
  const tapClose = useLeadingPress(onClose, DOUBLE_TAP);
  const [height, setHeight] = useState(0);
  useMessageFloor(fullScreen ? 0 : height);
  useDarkenedStrip(!fullScreen && 'sheet');
  const body = useTitleFocus('', true);
  const sheet = useRef<HostInstance>(null);
  useEffect(() => {
    notePageChange();
    if (Platform.OS === 'web') focusView(sheet.current);
    return () => notePageChange();
  }, []);

  return (
    <KeyboardArea>
      <BottomSheetOverlayStyled accessibilityViewIsModal>
        <Backdrop
          accessibilityLabel={Localized.strings.general.close}
          onPress={disableOverlayTap ? undefined : close}
          style={{ flex: 1 }}
          {...addTestId(Localized.strings.automationTestId.bottomSheetBackdrop)}
        />
        <BottomSheetWrapperStyled
          ref={sheet}
          edges={['bottom']}
          fullScreen={fullScreen}
          maxHeight={maxHeight}
          onLayout={({ nativeEvent }) => {
            measure(nativeEvent.layout.height);
            setHeight(nativeEvent.layout.height);
          }}
          style={{ transform: [{ translateY: displacement }] }}
        >
          {hideDragIndicator && (
            <CloseContent>
              {showCloseButton ? (
                <CloseButtonStyled
                  accessibilityLabel={props.accessibilityLabel ?? Localized.strings.general.close}
                  onPress={tapClose}
                >
                  <CloseIconStyled value="icon.atomic.close" />
                </CloseButtonStyled>
              ) : (
                <VSeparator />
              )}
            </CloseContent>
          )}
          <DragArea {...panHandlers} testID="bottom-sheet-drag">
            {props.header}
            {!hideDragIndicator && !props.header && (
              <>
                {!showCloseButton && <VSeparator />}
                <BottomSheetDragIndicatorStyled />
              </>
            )}
            {!props.header && <SheetTitle {...props} />}
          </DragArea>
          <ScrollView
            innerViewRef={body}
            alwaysBounceVertical={false}
            keyboardShouldPersistTaps="handled"
            style={{ flexGrow: 0, maxHeight: maxHeight - BODY_RESERVE }}
          >
            {children}
          </ScrollView>
        </BottomSheetWrapperStyled>
      </BottomSheetOverlayStyled>
    </KeyboardArea>
  );
}
