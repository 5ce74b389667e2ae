import { Window } from '@zq-bc/design-system';
import type { ReactNode } from 'react';
import { Pressable, ScrollView, View } from 'react-native';
import { IconButton } from '../../kit/IconButton';
import { ScreenTitle } from '../../kit/ScreenTitle';
import { styled, ValuePx } from '../../kit/theme';

interface JoinZoltDialogProps {
  visible: boolean;
  titleHeader: string;
  onClickOutsideModal: () => void;
  hasCloseButton: boolean;
  onClickCloseButton: () => void;
  children: ReactNode;
}

/** A box in the middle, over the dimmed screen. */
export const JoinZoltDialog = ({
  visible,
  titleHeader,
  onClickOutsideModal,
  hasCloseButton,
  onClickCloseButton,
  children,
}: JoinZoltDialogProps) => (
  <Window
    transparent
    statusBarTranslucent
    animationType="fade"
    visible={visible}
    aria-label={titleHeader}
    onRequestClose={onClickCloseButton}
  >
    <View
      accessibilityViewIsModal
      style={{ flex: 1, alignItems: 'center', justifyContent: 'center', padding: 14 }}
    >
      <Backdrop aria-hidden tabIndex={-1} onPress={onClickOutsideModal} />
      <Box>
        <View
          style={{
            minHeight: ValuePx(75),
            flexDirection: 'row',
            alignItems: 'center',
            justifyContent: 'center',
            paddingHorizontal: ValuePx(48),
          }}
        >
          <ScreenTitle type="h4" align="center" colorName="secondary" numberOfLines={2}>
            {titleHeader}
          </ScreenTitle>
          {hasCloseButton && (
            <View style={{ position: 'absolute', right: 16, width: ValuePx(24) }}>
              <IconButton small iconSource="times" onPress={onClickCloseButton} />
            </View>
          )}
        </View>
        <ScrollView
          tabIndex={0}
          keyboardShouldPersistTaps="handled"
          style={{ flexGrow: 0 }}
          contentContainerStyle={{ gap: 16, padding: 16 }}
        >
          {children}
        </ScrollView>
      </Box>
    </View>
  </Window>
);

const Backdrop = styled(Pressable)({
  position: 'absolute',
  top: 0,
  right: 0,
  bottom: 0,
  left: 0,
  backgroundColor: 'rgba(0, 0, 0, 0.5)',
});
const Box = styled(View)(theme => ({
  width: 332,
  maxWidth: '100%',
  maxHeight: '100%',
  borderWidth: 2,
  borderRadius: 12,
  borderColor: theme.colorsZolt.backgrounds.emphasisLight,
  backgroundColor: theme.colorsZolt.backgrounds.lightDefault,
}));
