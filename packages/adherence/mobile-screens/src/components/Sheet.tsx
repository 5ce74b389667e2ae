import { BottomSheet, Button } from '@zq-bc/design-system';
import { type Notice, NoticeBar, ScreenTitle } from '@zq-bc/ports';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

export interface SheetProps {
  title?: string;
  accessibilityLabelTitle?: string;
  testIDTitle?: string;
  /** Stands beside the title, in place of the button that closes the sheet. */
  action?: ReactNode;
  notice?: Notice;
  onClose: () => void;
  children: ReactNode;
}

/** Lies over the screen for as long as it is there. */
export const Sheet = ({ title, action, notice, onClose, children, ...access }: SheetProps) => (
  <BottomSheet show closable={false} accessibilityLabel={title} onClose={onClose}>
    <View style={styles.header}>
      {title ? (
        <ScreenTitle
          style={styles.title}
          accessibilityLabel={access.accessibilityLabelTitle}
          testID={access.testIDTitle}
        >
          {title}
        </ScreenTitle>
      ) : (
        <View style={styles.title} />
      )}
      {action ?? (
        <Button
          styleType="black-icon-only"
          iconName="zqicon-dismiss"
          accessibilityLabel="fechar botão"
          testID="btn_fechar"
          onPress={onClose}
        />
      )}
    </View>
    <View style={styles.content}>{children}</View>
    {notice && <NoticeBar notice={notice} />}
  </BottomSheet>
);

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 48 },
  title: { flex: 1 },
  content: { gap: 16, paddingVertical: 8 },
});
