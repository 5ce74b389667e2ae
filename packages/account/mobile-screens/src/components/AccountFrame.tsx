import { Snackbar } from '@zq-bc/design-system';
import { useRefInject } from '@zq-bc/ports';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { type FormCheck, FormContext } from './useForm';

export interface Notice {
  message: string;
  isGood?: boolean;
}

interface AccountFrameProps {
  title?: string;
  notice?: Notice;
  form?: FormCheck;
  onSubmit?: () => void;
  children: ReactNode;
}

/** A form's screen: its title, its fields, and what there is to say of the last try. */
export function AccountFrame({ title, notice, form, onSubmit, children }: AccountFrameProps) {
  const theme = useRefInject('Theme');
  const keyboard = useRefInject('KeyboardAvoidingViewFactory');
  const heading = {
    color: theme.get('colors.globalContent900'),
    fontFamily: theme.get('fontFamily.openSans'),
  };
  return (
    <View style={[styles.screen, { backgroundColor: theme.get('colors.globalBackgroundWhite') }]}>
      {keyboard.create(
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
          {title && (
            <Text role="heading" style={[styles.title, heading]}>
              {title}
            </Text>
          )}
          <FormContext value={form ? { fields: form.fields, onSubmit } : null}>{children}</FormContext>
        </ScrollView>,
      )}
      {notice && (
        <View style={styles.notice}>
          <Snackbar type={notice.isGood ? 'positive' : 'negative'} message={notice.message} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { gap: 16, padding: 16, paddingTop: 24 },
  title: { fontSize: 20, lineHeight: 28, fontWeight: '700' },
  notice: { padding: 16 },
});
