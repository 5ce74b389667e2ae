import { Snackbar } from '@zq-bc/design-system';
import { BrandText, useRefInject } from '@zq-bc/ports';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

interface ClubFrameProps {
  title?: string;
  /** What went wrong with the last thing that the customer tried. */
  failure?: string;
  children: ReactNode;
}

/** A screen of the club. */
export function ClubFrame({ title, failure, children }: ClubFrameProps) {
  const backgroundColor = useRefInject('Theme').get('colors.globalBackgroundWhite');
  return (
    <View style={[styles.screen, { backgroundColor }]}>
      <ScrollView contentContainerStyle={styles.content}>
        {title && (
          <BrandText isHeading size={20}>
            {title}
          </BrandText>
        )}
        {children}
      </ScrollView>
      {failure && (
        <View style={styles.failure}>
          <Snackbar type="negative" message={failure} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { gap: 16, padding: 16, paddingVertical: 24 },
  failure: { padding: 16 },
});
