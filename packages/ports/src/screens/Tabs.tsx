import { TAB_ROLE, useLargeText } from '@zq-bc/design-system';
import { Pressable, StyleSheet, View } from 'react-native';
import { BrandText } from '../components/BrandText';
import { useRefInject } from '../container/DIProvider';

interface TabsProps {
  active: number;
  buttons: readonly { testID: string; title: string; onAction: () => void }[];
}

/** Chooses what a screen shows. */
export function Tabs({ active, buttons }: TabsProps) {
  const theme = useRefInject('Theme');
  const isLarge = useLargeText();
  if (buttons.length === 0) return null;
  const raised = [styles.raised, { backgroundColor: theme.get('colors.globalBackgroundWhite') }];
  return (
    <View
      role="tablist"
      style={[
        styles.frame,
        isLarge && styles.column,
        { backgroundColor: theme.get('colors.globalBackground100') },
      ]}
    >
      {buttons.map(({ testID, title, onAction }, index) => {
        const isActive = index === active;
        return (
          <Pressable
            key={testID}
            role={TAB_ROLE}
            aria-selected={isActive}
            accessibilityLabel={title}
            testID={testID}
            disabled={isActive}
            style={({ pressed }) => [
              styles.tab,
              !isLarge && styles.equal,
              isActive && raised,
              pressed && styles.pressed,
            ]}
            onPress={onAction}
          >
            <BrandText isStrong={isActive} size={14}>
              {title}
            </BrandText>
          </Pressable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flexDirection: 'row', padding: 4, borderRadius: 12 },
  column: { flexDirection: 'column' },
  tab: { alignItems: 'center', justifyContent: 'center', minHeight: 44, borderRadius: 8 },
  equal: { flex: 1 },
  raised: { boxShadow: '0px 1px 4px rgba(0, 0, 0, 0.16)' },
  pressed: { opacity: 0.6 },
});
