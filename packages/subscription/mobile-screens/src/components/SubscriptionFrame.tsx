import { Snackbar, ThemeProvider } from '@zq-bc/design-system';
import { BrandText, useRefInject } from '@zq-bc/ports';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

export interface Notice {
  message: string;
  isGood?: boolean;
}

interface SubscriptionFrameProps {
  title?: string;
  notice?: Notice;
  /** Stays in sight below what scrolls. */
  footer?: ReactNode;
  children: ReactNode;
}

/** A screen of subscriptions, which have their own colour in both brands. */
export function SubscriptionFrame({ title, notice, footer, children }: SubscriptionFrameProps) {
  const theme = useRefInject('Theme');
  const keyboard = useRefInject('KeyboardAvoidingViewFactory');
  const borderColor = theme.get('colors.globalBackground300');
  return (
    <ThemeProvider theme="subscription">
      <View style={[styles.screen, { backgroundColor: theme.get('colors.globalBackgroundWhite') }]}>
        {keyboard.create(
          <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
            {title && (
              <BrandText isHeading size={20}>
                {title}
              </BrandText>
            )}
            {children}
          </ScrollView>,
        )}
        {notice && (
          <View style={styles.notice}>
            <Snackbar type={notice.isGood ? 'positive' : 'negative'} message={notice.message} />
          </View>
        )}
        {footer && <View style={[styles.footer, { borderColor }]}>{footer}</View>}
      </View>
    </ThemeProvider>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { gap: 16, padding: 16, paddingVertical: 24 },
  notice: { padding: 16 },
  footer: { gap: 12, padding: 16, borderTopWidth: 1 },
});
