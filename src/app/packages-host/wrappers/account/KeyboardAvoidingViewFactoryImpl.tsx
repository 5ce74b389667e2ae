import type { KeyboardAvoidingViewFactory } from '@zq-bc-account/mobile-screens/contracts';
import type { ReactNode } from 'react';
import { KeyboardAvoidingView, StyleSheet } from 'react-native';

export class KeyboardAvoidingViewFactoryImpl implements KeyboardAvoidingViewFactory {
  create(content: ReactNode) {
    return (
      <KeyboardAvoidingView behavior="padding" keyboardVerticalOffset={0} style={styles.container}>
        {content}
      </KeyboardAvoidingView>
    );
  }
}

const styles = StyleSheet.create({ container: { flex: 1 } });
