import { Button, Icon } from '@zq-bc/design-system';
import { BrandText, useRefInject } from '@zq-bc/ports';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

const LONGEST_NAME = 26;

const shortenFileName = (name: string): string =>
  name.length > LONGEST_NAME ? `${name.slice(0, LONGEST_NAME)}...` : name;

export function Frame({ children }: { children: ReactNode }) {
  const borderColor = useRefInject('Theme').get('colors.globalBackground500');
  return <View style={[styles.frame, { borderColor }]}>{children}</View>;
}

interface RemovableRowProps {
  children: ReactNode;
  /** What is removed, for screen readers. */
  label: string;
  onRemovePress: () => void;
}

export const RemovableRow = ({ children, label, onRemovePress }: RemovableRowProps) => (
  <View style={styles.row}>
    <View style={styles.content}>{children}</View>
    <Button
      size="small"
      styleType="icon-only"
      iconName="zqicon-delete"
      accessibilityLabel={`Remover ${label}`}
      onPress={onRemovePress}
    />
  </View>
);

export function FileName({ filename }: { filename: string }) {
  const theme = useRefInject('Theme');
  return (
    <View style={styles.row}>
      <View style={[styles.square, { backgroundColor: theme.get('colors.globalBrand100') }]}>
        <Icon symbol="zqicon-attach" size="medium" color={theme.get('colors.globalBrand500')} />
      </View>
      <BrandText style={styles.content}>{shortenFileName(filename)}</BrandText>
    </View>
  );
}

/** An attached file. */
export const FileComponent = (props: { filename: string; onRemovePress: () => void }) => (
  <Frame>
    <RemovableRow label={props.filename} onRemovePress={props.onRemovePress}>
      <FileName filename={props.filename} />
    </RemovableRow>
  </Frame>
);

const styles = StyleSheet.create({
  frame: { gap: 8, padding: 12, borderWidth: 1, borderRadius: 8 },
  row: { flexDirection: 'row', alignItems: 'center', columnGap: 12 },
  content: { flex: 1 },
  square: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center', borderRadius: 8 },
});
