import type { KeyboardAvoidingViewFactory } from '@zq-bc-account/mobile-screens/contracts';
import type { ReactNode } from 'react';
import { KeyboardArea } from '~/app/components/keyboard-area';

export class KeyboardAvoidingViewFactoryImpl implements KeyboardAvoidingViewFactory {
  create(content: ReactNode) {
    return <KeyboardArea>{content}</KeyboardArea>;
  }
}
