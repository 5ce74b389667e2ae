import { useState } from 'react';
import { AssetImage } from '~/app/components/asset-image';
import { Button } from '~/app/components/button';
import { VSeparator } from '~/app/components/layout';
import { ModalComponent } from '~/app/components/modal';
import { Body, H2 } from '~/app/components/typography';
import { Localized } from '~/app/core/texts';
import { calmiquorTheme } from '~/app/core/theme';
import { openStoreLink } from './openStoreLink';

/** Suggests a newer version. Once declined it stays away until the suggestion comes anew. */
export function SoftUpdate({ storeLink }: { storeLink: string }) {
  const [isVisible, setVisible] = useState(true);
  const { title, description, buttons } = Localized.strings.placeholder.softUpdate;
  const decline = () => setVisible(false);

  return (
    <ModalComponent isVisible={isVisible} onClose={decline}>
      <AssetImage value="image.placeholder.appUpdate" size="xlarge" theme={calmiquorTheme} />
      <VSeparator />
      <H2 accessibilityLabel={title}>{title}</H2>
      <VSeparator />
      <Body accessibilityLabel={description}>{description}</Body>
      <VSeparator />
      <Button.Primary
        expanded
        text={buttons.accept}
        accessibilityLabel={buttons.accept}
        onTap={() => openStoreLink(storeLink)}
      />
      <VSeparator />
      <Button.Secondary
        expanded
        text={buttons.decline}
        accessibilityLabel={buttons.decline}
        onTap={decline}
      />
    </ModalComponent>
  );
}
