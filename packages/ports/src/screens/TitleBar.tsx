import { Button, type ButtonProps } from '@zq-bc/design-system';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useRefInject } from '../container/DIProvider';
import { ScreenTitle } from './ScreenTitle';

interface TitleBarProps {
  title: string;
  /** What screen readers say in the title's place. */
  titleLabel?: string;
  titleTestID?: string;
  back?: ButtonProps;
  close?: ButtonProps;
  /** Stands below the title. */
  children?: ReactNode;
}

/** A `Frame`'s header for a screen that brings its own. */
export function TitleBar({ title, titleLabel, titleTestID, back, close, children }: TitleBarProps) {
  const backgroundColor = useRefInject('Theme').get('colors.globalBrandHeader');
  return (
    <View style={[styles.bar, { backgroundColor }]}>
      <View style={styles.corner}>
        {back && <Button styleType="icon-only" iconName="zqicon-chevron-left" {...back} />}
      </View>
      <View style={styles.middle}>
        <ScreenTitle style={styles.text} accessibilityLabel={titleLabel} testID={titleTestID}>
          {title}
        </ScreenTitle>
        {children}
      </View>
      <View style={styles.corner}>
        {close && <Button styleType="icon-only" iconName="zqicon-dismiss" {...close} />}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 56,
    paddingHorizontal: 4,
    zIndex: 1,
    boxShadow: '0px 1px 4px rgba(0, 0, 0, 0.16)',
  },
  corner: { width: 48 },
  middle: { flex: 1, paddingVertical: 8 },
  text: { textAlign: 'center' },
});
