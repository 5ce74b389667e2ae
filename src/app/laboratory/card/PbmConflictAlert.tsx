import { memo } from 'react';
import { AlertContent } from '~/app/components/alert-content';
import { HBox, VSeparator } from '~/app/components/layout';
import { ModalComponent } from '~/app/components/modal';
import { Thumbnail } from '~/app/components/thumbnail';
import { Body, BodyBold } from '~/app/components/typography';
import { Localized } from '~/app/core/texts';

interface PbmConflictAlertProps {
  /** The programme whose discount is in force. */
  pbm?: { logoUrl?: string | null; name?: string | null } | null;
  isVisible: boolean;
  loading: boolean;
  onAlertTap: () => void;
  onCancelTap: () => void;
}

/** A cart has one programme's discount: the customer keeps it or takes the new one. */
export const PbmConflictAlert = memo((props: PbmConflictAlertProps) => {
  const { pbm, isVisible, loading, onAlertTap, onCancelTap } = props;
  if (!pbm) return null;
  return (
    <ModalComponent
      isVisible={isVisible}
      onClose={onCancelTap}
      accessibilityLabel={Localized.strings.pbm.conflict.title}
    >
      <AlertContent
        title={Localized.strings.pbm.conflict.title}
        loading={loading}
        neutral={{ text: Localized.strings.general.back, onTap: onCancelTap }}
        alert={{ text: Localized.strings.pbm.conflict.cancel, onTap: onAlertTap }}
      >
        <Body>{Localized.strings.pbm.conflict.active}</Body>
        <VSeparator />
        <HBox wrap vAlign="center">
          <HBox.Item>
            <Thumbnail img={{ uri: pbm.logoUrl }} size="xmedium" />
          </HBox.Item>
          <HBox.Item double>
            <BodyBold type="secondary">{Localized.strings.pbm.conflict.tag}</BodyBold>
            <Body>{pbm.name ?? ''}</Body>
          </HBox.Item>
        </HBox>
        <VSeparator />
        <Body>{Localized.strings.pbm.conflict.question}</Body>
      </AlertContent>
    </ModalComponent>
  );
});
