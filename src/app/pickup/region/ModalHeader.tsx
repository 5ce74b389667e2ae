import type { ReactNode } from 'react';
import { View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { Scroll } from '~/app/components/layout';
import { Body, H2 } from '~/app/components/typography';

interface ModalHeaderProps {
  icon: string;
  title: string;
  description?: string;
  children?: ReactNode;
}

/** Says what the customer is asked for, above the controls for it. */
export const ModalHeader = ({ icon, title, description, children }: ModalHeaderProps) => (
  <Scroll contentContainerStyle={{ padding: 24, gap: 16 }}>
    <View style={{ alignItems: 'center' }}>
      <AssetImage value={icon} size="large" type="buyAndPickUp.bgButton" />
    </View>
    <H2 center>{title}</H2>
    {description && <Body center>{description}</Body>}
    {children}
  </Scroll>
);
