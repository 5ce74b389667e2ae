import { TitleFocus } from '@zq-bc/design-system';
import { useState } from 'react';
import { View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { Button } from '~/app/components/button';
import { ModalComponent } from '~/app/components/modal';
import { ModalSubtitle, ModalTitle } from '~/app/components/typography';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { openStoreLink } from './openStoreLink';

/** Suggests a newer version. Once declined it stays away until the suggestion comes anew. */
export function SoftUpdate({ storeLink }: { storeLink: string }) {
  const [isVisible, setVisible] = useState(true);
  const { title, description, buttons } = Localized.strings.placeholder.softUpdate;
  const decline = () => setVisible(false);

  return (
    <ModalComponent isVisible={isVisible} onClose={decline}>
      <Content>
        <AssetImage value="image.placeholder.appUpdate" size="xlarge" />
        <TitleFocus>
          <ModalTitle accessibilityLabel={title}>{title}</ModalTitle>
        </TitleFocus>
        <ModalSubtitle accessibilityLabel={description}>{description}</ModalSubtitle>
        <Button.Primary expanded text={buttons.accept} onTap={() => openStoreLink(storeLink)} />
        <Button.Secondary expanded text={buttons.decline} onTap={decline} />
      </Content>
    </ModalComponent>
  );
}

const Content = styled(View)(theme => ({ alignItems: 'center', gap: theme.spacing.medium }));
