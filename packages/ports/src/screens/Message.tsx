import { useAnnouncement } from '@zq-bc/design-system';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { BrandText } from '../components/BrandText';
import { Illustration, type IllustrationProps } from './Illustration';
import { ScreenTitle } from './ScreenTitle';

export interface MessageProps extends Partial<IllustrationProps> {
  title?: string;
  /** What screen readers say in the title's place. */
  titleLabel?: string;
  titleTestID?: string;
  text?: string;
  /** It says how something ended: screen readers tell also the text at once, as they do where there is no title. */
  isAlert?: boolean;
  /** What the customer can do about it. */
  children?: ReactNode;
}

/** Stands where a screen's content would be. */
export function Message({
  symbol,
  sign,
  size,
  title,
  text,
  isAlert = !title,
  children,
  ...ids
}: MessageProps) {
  const announced = useAnnouncement(isAlert ? text : undefined);
  const live = isAlert ? announced : undefined;
  return (
    <View style={styles.message}>
      {symbol && <Illustration symbol={symbol} sign={sign} size={size} />}
      {title && (
        <View {...live}>
          <ScreenTitle
            size={20}
            style={styles.text}
            testID={ids.titleTestID}
            accessibilityLabel={ids.titleLabel}
          >
            {title}
          </ScreenTitle>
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
