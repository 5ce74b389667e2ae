import { Button, Drawing, logoArtwork } from '@zq-bc/design-system';
import { brandOf, ScreenTitle, useRefInject } from '@zq-bc/ports';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { accessibilityLabels, testIds } from './identifiers';

interface HeaderProps {
  showLogo?: boolean;
  title?: string;
  showBackButton?: boolean;
  /** At the end of the bar. */
  actions?: { key: string; component: ReactNode }[];
}

/** As large as in the app's own headers. */
function Logo({ name }: { name: 'calmiquor' | 'calmitov' }) {
  const { box, shapes } = logoArtwork[name];
  const [width, height] = box;
  return (
    <View
      accessible
      role="img"
      aria-label={name}
      style={{ height: 32, aspectRatio: width / height, alignSelf: 'flex-start' }}
    >
      <Drawing box={box} shapes={shapes} />
    </View>
  );
}

export function Header({ showLogo, title, showBackButton, actions = [] }: HeaderProps) {
  const theme = useRefInject('Theme');
  const close = useRefInject('ScreenNavHook').useClosePage();
  const isQuor = brandOf(useRefInject('EnvironmentConfig')) === 'Calmiquor';
  const backgroundColor = theme.get(isQuor ? 'colors.globalBrand100' : 'colors.globalBackgroundWhite');
  return (
    <View style={[styles.bar, { backgroundColor }]}>
      {showBackButton && (
        <Button
          styleType="icon-only"
          iconName="zqicon-chevron-left"
          testID={testIds.activatedOffers.backButton}
          accessibilityLabel={accessibilityLabels.activatedOffers.backButton}
          onPress={close}
        />
      )}
      <View style={styles.middle}>
        {showLogo && <Logo name={isQuor ? 'calmiquor' : 'calmitov'} />}
        {title && (
          <ScreenTitle size={16} testID={testIds.activatedOffers.screenTitle}>
            {title}
          </ScreenTitle>
        )}
      </View>
      {actions.map(({ key, component }) => (
        <View key={key}>{component}</View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 64,
    paddingHorizontal: 8,
    zIndex: 50,
    boxShadow: '0px 2px 4px rgba(54, 56, 68, 0.12)',
  },
  middle: { flex: 1, paddingHorizontal: 8 },
});
