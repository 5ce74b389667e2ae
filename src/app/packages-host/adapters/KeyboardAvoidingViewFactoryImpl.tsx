import { KeyboardArea } from '@zq-bc/design-system';
import type { KeyboardAvoidingViewFactory } from '@zq-bc/ports';
import type { ReactNode } from 'react';

export class KeyboardAvoidingViewFactoryImpl implements KeyboardAvoidingViewFactory {
  create(content: ReactNode) {
    return <KeyboardArea>{content}</KeyboardArea>;
  }
}
