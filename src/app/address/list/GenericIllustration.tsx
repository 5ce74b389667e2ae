import { Button } from '@zq-bc/design-system';
import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { Body, H2 } from '~/app/components/typography';
import { Localized } from '~/app/core/texts';

interface GenericIllustrationProps {
  iconPath: string;
  children: ReactNode;
}

/** A picture over what there is to say in place of the addresses. */
export const GenericIllustration = ({ iconPath, children }: GenericIllustrationProps) => (
  <ScrollView contentContainerStyle={{ alignItems: 'center', gap: 24, padding: 16, paddingTop: 80 }}>
    <AssetImage value={iconPath} size="xlarge" />
    {children}
  </ScrollView>
);

export const EmptyAddress = ({ children }: Pick<GenericIllustrationProps, 'children'>) => (
  <GenericIllustration iconPath="image.placeholder.newEmptyAddress">
    <H2 center>{children}</H2>
  </GenericIllustration>
);

/** Says that the addresses could not be loaded; `onTap` tries again. */
export function AddressError({ onTap }: { onTap: () => void }) {
  const { message, actionButton } = Localized.strings.addressList.error;
  return (
    <GenericIllustration iconPath="image.address.notFoundIllustrationWithoutBackground">
      <Body center>{message}</Body>
      <Button fullWidth styleType="ghost" label={actionButton} onPress={onTap} />
    </GenericIllustration>
  );
}
