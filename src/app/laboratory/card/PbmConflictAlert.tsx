import { memo } from 'react';
import { AlertContent } from '~/app/components/alert-content';
import { HBox, VSeparator } from '~/app/components/layout';
import { ModalComponent } from '~/app/components/modal';
import { Thumbnail } from '~/app/components/thumbnail';
import { Body, BodyBold } from '~/app/components/typography';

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
    <ModalComponent isVisible={isVisible} onClose={onCancelTap} accessibilityLabel="Conflito de descontos">
      <AlertContent
        title="Conflito de descontos"
        loading={loading}
        neutral={{ text: 'Voltar', onTap: onCancelTap }}
        alert={{ text: 'Cancelar desconto', onTap: onAlertTap }}
      >
        <Body>Você já possui desconto no seguinte programa:</Body>
        <VSeparator />
        <HBox wrap vAlign="center">
          <HBox.Item>
            <Thumbnail img={{ uri: pbm.logoUrl }} size="xmedium" />
          </HBox.Item>
          <HBox.Item double>
            <BodyBold type="secondary">Programa já ativado</BodyBold>
            <Body>{pbm.name ?? ''}</Body>
          </HBox.Item>
        </HBox>
        <VSeparator />
        <Body>Deseja cancelar o atual para ativar o desconto selecionado?</Body>
      </AlertContent>
    </ModalComponent>
  );
});
