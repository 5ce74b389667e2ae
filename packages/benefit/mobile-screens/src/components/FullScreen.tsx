import { BrandText, Frame, type FrameProps, Illustration } from '@zq-bc/ports';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { type Picture, pictures } from './pictures';

interface FullScreenProps extends Pick<FrameProps, 'header' | 'footer'> {
  picture: Picture;
  title?: string;
  /** What screen readers say in its place. */
  titleLabel?: string;
  titleTestID?: string;
  children?: ReactNode;
}

/** A picture, what it is about, and the way on. */
export const FullScreen = ({ header, footer, picture, title, children, ...ids }: FullScreenProps) => (
  <Frame header={header} footer={footer}>
    <View style={styles.message}>
      <Illustration {...pictures[picture]} />
      {title && (
        <BrandText
          isHeading
          size={20}
          style={styles.text}
          testID={ids.titleTestID}
          accessibilityLabel={ids.titleLabel}
        >
          {title}
        </BrandText>
      )}
      {children}
    </View>
  </Frame>
);

/** A line below the picture. */
export const Description = ({ testID, children }: { testID?: string; children: ReactNode }) => (
  <BrandText style={styles.text} testID={testID}>
    {children}
  </BrandText>
);

const styles = StyleSheet.create({
  message: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 24,
    padding: 16,
    paddingVertical: 40,
  },
  text: { textAlign: 'center' },
});
