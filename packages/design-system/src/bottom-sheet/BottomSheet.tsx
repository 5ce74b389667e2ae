import type { ReactNode } from 'react';
import { Pressable, ScrollView, type ScrollViewProps, View } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';
import { Button } from '../button/Button';
import { useTitleFocus } from '../shared/useTitleFocus';
import { Window } from '../shared/Window';
import { styled } from '../theme/styled';

export interface BottomSheetProps {
  show: boolean;
  /** Called when the customer closes the sheet by its own control. */
  onClose: () => void;
  /** Called when the sheet is left in any other way: by a tap beside it, the back button or Escape. */
  onDismiss?: () => void;
  /** Whether the sheet has a control to close it; else its content does. */
  closable?: boolean;
  /** Names the sheet for screen readers. */
  accessibilityLabel?: string;
  children: ReactNode;
}

/** Rises over the page. What is higher than the screen scrolls. */
export function BottomSheet({
  show,
  onClose,
  onDismiss = onClose,
  closable = true,
  accessibilityLabel,
  children,
}: BottomSheetProps) {
  // Its window reaches down to the screen's edge, also where the page beneath it doesn't.
  const bottom = initialWindowMetrics?.insets.bottom ?? 0;
  return (
    <Window transparent statusBarTranslucent visible={show} animationType="slide" onRequestClose={onDismiss}>
      <Backdrop accessibilityViewIsModal accessibilityLabel={accessibilityLabel}>
        <Pressable style={{ flex: 1 }} aria-hidden tabIndex={-1} onPress={onDismiss} />
        <Sheet>
          {closable && (
            <Close>
              <Button
                size="small"
                styleType="black-icon-only"
                iconName="zqicon-dismiss"
                accessibilityLabel="Fechar"
                onPress={onClose}
              />
            </Close>
          )}
          <Body style={{ padding: 16, paddingTop: closable ? 0 : 24, paddingBottom: 24 + bottom }}>
            {children}
          </Body>
        </Sheet>
      </Backdrop>
    </Window>
  );
}

/** Screen readers begin here, unless one of its texts is the sheet's title. */
const Body = ({ style, children }: Pick<ScrollViewProps, 'style' | 'children'>) => (
  <ScrollView
    innerViewRef={useTitleFocus('', true)}
    keyboardShouldPersistTaps="handled"
    style={{ flexGrow: 0 }}
    contentContainerStyle={style}
  >
    {children}
  </ScrollView>
);

const Backdrop = styled(View)({ flex: 1, backgroundColor: 'rgba(0, 0, 0, 0.4)' });

const Sheet = styled(View)(theme => ({
  maxHeight: '85%',
  borderTopLeftRadius: 16,
  borderTopRightRadius: 16,
  backgroundColor: theme.colorBackgroundWhite,
}));

const Close = styled(View)({ alignItems: 'flex-end', padding: 8 });
