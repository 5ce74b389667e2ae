import type { ComponentType } from 'react';
import type { PictureProps } from '../../kit/picture';
import { useAuth } from '../../providers/AuthProvider';
import type { ScreenProps } from '../../routes/family';
import { HelpNotice } from './HelpNotice';
import { pictures } from './pictures';

/** The programme takes whoever asks for somebody else. */
export function FraudError({
  route,
}: ScreenProps<{ customImage?: ComponentType<PictureProps> } | undefined>) {
  const { customImage } = route.params ?? {};
  const { isLogged } = useAuth();
  return (
    <HelpNotice
      picture={customImage ?? pictures.Fraud}
      pictureHeight={customImage ? 200 : 230}
      title="Ops! Ocorreu um erro inesperado. 😞"
      offersAccount={!isLogged}
    />
  );
}
