import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useRefInject } from '../container/DIProvider';
import { type Form, FormContext } from '../forms/useForm';
import { useMessageFloor } from '../messages/messageFloor';
import { NoticeBar } from './NoticeBar';
import { ScreenTitle } from './ScreenTitle';
import type { Notice } from './useNotice';

export interface FrameProps {
  title?: string;
  /** A bar in place of the app's own, or what else stays above what scrolls. */
  header?: ReactNode;
  /** What there is to say of the last thing that the customer did. */
  notice?: Notice;
  /** Stays in sight below what scrolls. */
  footer?: ReactNode;
  /** The app's tab bar stands below. */
  hasTabBar?: boolean;
  /** The content scrolls by itself, up to the edges. */
  isWhole?: boolean;
  form?: Pick<Form<never>, 'fields'>;
  /** What the keyboard's submit key does in the form's last field. */
  onSubmit?: () => void;
  children?: ReactNode;
}

/** A screen. */
export function Frame({ title, header, notice, footer, hasTabBar, isWhole, children, ...form }: FrameProps) {
  const theme = useRefInject('Theme');
  const keyboard = useRefInject('KeyboardAvoidingViewFactory');
  const bottomBar = useRefInject('BottomBarFactory');
  const borderColor = theme.get('colors.globalBackground300');
  const fields = form.form?.fields;
  const [foot, setFoot] = useState(0);
  useMessageFloor(foot);
  const content = isWhole ? (
    <View style={styles.screen}>{children}</View>
  ) : (
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
      {title && <ScreenTitle size={20}>{title}</ScreenTitle>}
      {children}
    </ScrollView>
  );
  return (
    <View style={[styles.screen, { backgroundColor: theme.get('colors.globalBackgroundWhite') }]}>
      {header}
      {keyboard.create(
        <>
          <FormContext value={fields ? { fields, onSubmit: form.onSubmit } : null}>{content}</FormContext>
          {notice && (
            <View style={styles.notice}>
              <NoticeBar notice={notice} />
            </View>
          )}
          <View onLayout={({ nativeEvent }) => setFoot(nativeEvent.layout.height)}>
            {footer && <View style={[styles.footer, { borderColor }]}>{footer}</View>}
            {hasTabBar && bottomBar.get()}
          </View>
        </>,
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { flexGrow: 1, gap: 16, padding: 16, paddingVertical: 24 },
  notice: { padding: 16 },
  footer: { gap: 12, padding: 16, borderTopWidth: 1 },
});
