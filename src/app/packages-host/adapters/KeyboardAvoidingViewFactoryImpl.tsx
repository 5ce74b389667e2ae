import type { KeyboardAvoidingViewFactory } from '@zq-bc/ports';
import type { ReactNode } from 'react';
import { KeyboardArea } from '~/app/components/keyboard-area';

export class KeyboardAvoidingViewFactoryImpl implements KeyboardAvoidingViewFactory {
  create(content: ReactNode) {
    return <KeyboardArea>{content}</KeyboardArea>;
  }
}
