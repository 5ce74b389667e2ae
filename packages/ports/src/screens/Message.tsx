import { useAnnouncement } from '@zq-bc/design-system';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { BrandText } from '../components/BrandText';
import { Illustration, type IllustrationProps } from './Illustration';

export interface MessageProps extends Partial<IllustrationProps> {
  title?: string;
  /** What screen readers say in the title's place. */
  titleLabel?: string;
  titleTestID?: string;
  text?: string;
  /** It says how something ended: screen readers tell it at once. */
  isAlert?: boolean;
  /** What the customer can do about it. */
  children?: ReactNode;
}

/** Stands where a screen's content would be. */
export function Message({ symbol, sign, size, title, text, isAlert, children, ...ids }: MessageProps) {
  const announced = useAnnouncement(isAlert ? [title, text].filter(Boolean).join(' ') : undefined);
  const live = isAlert ? announced : undefined;
  return (
    <View style={styles.message}>
      {symbol && <Illustration symbol={symbol} sign={sign} size={size} />}
      {title && (
        <View {...live}>
          <BrandText
            isHeading
            size={20}
            style={styles.text}
            testID={ids.titleTestID}
            accessibilityLabel={ids.titleLabel}
          >
            {title}
          </BrandText>
        </View>
      )}
      {text && (
        <BrandText {...live} style={styles.text}>
          {text}
        </BrandText>
      )}
      {children}
    </View>
  );
}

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
