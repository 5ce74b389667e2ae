/*
 * Asks for confirmation and then signs the member out. The parent decides whether the dialog is
 * visible, while isLeaving covers the time that logout takes: the main button shows it as loading,
 * and cancelling or closing does nothing until it is over.
 */
import { useState } from 'react';
import { navigate } from '../../core/navigation';
import { Dialog } from '../../kit/Dialog';
import { useAnalytics } from '../../providers/AnalyticsProvider';
import { useAuth } from '../../providers/AuthProvider';
import { tellFailure } from './tellFailure';

interface LogoutDialogProps {
  visible: boolean;
  onClose: () => void;
}

export function LogoutDialog({ visible, onClose }: LogoutDialogProps) {
  const { logout } = useAuth();
  const { trackLogEvent } = useAnalytics();
  const [isLeaving, setLeaving] = useState(false);
  const close = () => {
    if (!isLeaving) onClose();
  };

  async function handlePressPrimaryButtonDialog() {
    void trackLogEvent('minha-conta/modal-sair-da-conta', 'clique:botao', 'sair-da-conta');
    setLeaving(true);
    // Turns a rejection into false, so that the steps below run either way and the dialog can't
    // stay stuck in its loading state.
    const hasLeft = await logout().then(
      () => true,
      () => false,
    );
    if (hasLeft) navigate('HomePage');
    setLeaving(false);
    onClose();
    // Told only after onClose, so that the message doesn't come up while the dialog is still meant
    // to be open.
    if (!hasLeft) tellFailure('Não foi possível sair da conta. Tente novamente mais tarde.');
  }

  return (
    <Dialog
      visible={visible}
      hasHeader
      titleHeader="Sair da conta"
      label="Tem certeza de que quer sair?"
      hasPrimaryButton
      textPrimaryButton="Sair da conta"
      loadingPrimaryButton={isLeaving}
      onPressPrimaryButton={handlePressPrimaryButtonDialog}
      hasSecondaryButton
      textSecondaryButton="Cancelar"
      onPressSecondaryButton={close}
      onClose={close}
      onRequestClose={close}
    />
  );
}
