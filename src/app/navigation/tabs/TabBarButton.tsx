import {
  Icon,
  type Theme,
  useIsAboveKeyboard,
  useIsKeyboardShown,
  useThemeRecord,
} from '@zq-bc/design-system';
import type { ReactNode } from 'react';
import { Pressable, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Spared } from '~/app/components/lazy-section';
import { styled } from '~/app/core/theme';
import type { TabItem } from './tabItems';

/** The strip at the bottom that holds the tabs' buttons. It doesn't stand on the keyboard. */
export function TabBarStrip({ children, role }: { children: ReactNode; role?: 'tablist' }) {
  const { bottom } = useSafeAreaInsets();
  const isKeyboardShown = useIsKeyboardShown();
  const isLifted = useIsAboveKeyboard();
  return (
    <Spared>
      {!(isKeyboardShown && isLifted) && (
        <Strip role={role} style={{ paddingBottom: bottom }}>
          {children}
        </Strip>
      )}
    </Spared>
  );
}

export function TabIcon({ item, active }: { item: TabItem; active: boolean }) {
  return (
    <Icon
      symbol={active ? item.activeIcon : item.icon}
      size="medium"
      colorName={active ? 'colorBrandPure' : 'colorContent500'}
    />
  );
}

interface TabBarButtonProps {
  icon: ReactNode;
  label: string;
  active: boolean;
  role: 'tab' | 'button';
  testID?: string;
  onPress: () => void;
}

export function TabBarButton({ icon, label, active, onPress, ...rest }: TabBarButtonProps) {
  const { colorBrandPure, colorContent500 } = useThemeRecord<Theme>();
  return (
    <Area
      onPress={onPress}
      // Browsers know no selected buttons; phones tell of them.
      accessibilityState={{ selected: active }}
      aria-selected={rest.role === 'tab' ? active : undefined}
      {...rest}
    >
      {icon}
      <Label
        numberOfLines={1}
        maxFontSizeMultiplier={1.2}
        style={{ color: active ? colorBrandPure : colorContent500 }}
      >
        {label}
      </Label>
    </Area>
  );
}

const Strip = styled(View)(theme => ({
  flexDirection: 'row',
  backgroundColor: theme.color.white,
  borderTopWidth: 1,
  borderTopColor: theme.color.grayLight,
}));

const Area = styled(Pressable)({
  flex: 1,
  height: 56,
  alignItems: 'center',
  justifyContent: 'center',
  gap: 4,
});

const Label = styled(Text)(theme => ({
  fontFamily: theme.fontFamily.primary.medium,
  fontSize: 11,
  lineHeight: 16,
}));
