import { Button } from '@zq-bc/design-system';
import type { ReactNode } from 'react';
import { Navigation } from '~/app/core/navigation';
import { ConfirmationSheet } from './ConfirmationSheet';

interface HomeSheetProps {
  title: string;
  closeButton: string;
  subtitle?: ReactNode;
  children?: ReactNode;
}

const goHome = () => Navigation.navigate('HomeAdherence');

/** Says that something is done, and leads to the programme's home. */
export const HomeSheet = ({ title, subtitle, closeButton, children }: HomeSheetProps) => (
  <ConfirmationSheet picture="hands_tap" title={title} subtitle={subtitle} onClose={goHome}>
    {children}
    <Button fullWidth label={closeButton} onPress={goHome} />
  </ConfirmationSheet>
);
