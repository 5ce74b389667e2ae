import type { ReactNode } from 'react';
import { View } from 'react-native';
import { DynamicSvg } from '../../kit/DynamicSvg';
import { ScreenTitle } from '../../kit/ScreenTitle';
import { ValuePx } from '../../kit/theme';
import { Page } from '../../routes/Page';
import { pictures } from './pictures';

interface PINPageProps {
  heading: string;
  hasError: boolean;
  isKeyboardVisible: boolean;
  onLeave?: () => void;
  foot?: ReactNode;
  children: ReactNode;
}

/** Where a PIN is typed. The picture makes room for the keyboard. */
export const PINPage = ({ heading, hasError, isKeyboardVisible, onLeave, foot, children }: PINPageProps) => (
  <Page title="Senha de 4 dígitos" onLeave={onLeave} foot={foot}>
    <View style={{ flex: 1, alignItems: 'center', justifyContent: 'center', gap: ValuePx(24), padding: 16 }}>
      <View style={{ marginBottom: ValuePx(isKeyboardVisible ? 0 : 72) }}>
        <DynamicSvg
          SVG={hasError ? pictures.WrongPin : pictures.Lock}
          {...(isKeyboardVisible ? { width: 107, height: 100 } : { width: 176, height: 165 })}
        />
      </View>
      <ScreenTitle bold align="center" aria-level={2}>
        {heading}
      </ScreenTitle>
      {children}
    </View>
  </Page>
);
