import { Tag } from '@zq-bc/design-system';
import { BrandText, joined, useRefInject, zipCodeInText } from '@zq-bc/ports';
import type { AddressRecord } from '@zq-bc-account/business-impl/contracts';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

interface AddressCardProps {
  address: AddressRecord;
  /** What can be done with it. */
  children?: ReactNode;
}

export function AddressCard({ address, children }: AddressCardProps) {
  const { name, streetType, street, number, complement, district, city, uf, zipCode, isDefault } = address;
  const borderColor = useRefInject('Theme').get('colors.globalBackground300');
  return (
    <View style={[styles.card, { borderColor }]}>
      <View style={styles.title}>
        <BrandText isStrong>{name || 'Endereço'}</BrandText>
        {isDefault && <Tag variant="secondary" colorType="brand" label="Principal" />}
      </View>
      <BrandText>{joined(', ', joined(' ', streetType, street), number, complement)}</BrandText>
      <BrandText isQuiet>{joined(', ', district, joined(' - ', city, uf), zipCodeInText(zipCode))}</BrandText>
      <View style={styles.actions}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { padding: 16, borderWidth: 1, borderRadius: 8 },
  title: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8, marginBottom: 4 },
  actions: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', marginLeft: -12 },
});
