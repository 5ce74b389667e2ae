import type { ComponentType } from 'react';
import { navigate } from '../../core/navigation';
import { Button } from '../../kit/Button';
import { Link } from '../../kit/Link';
import type { PictureProps } from '../../kit/picture';
import { useThemeContext } from '../../kit/theme';
import { Notice } from './Notice';

interface HelpNoticeProps {
  picture: ComponentType<PictureProps>;
  pictureHeight?: number;
  title: string;
  /** Whoever is no member yet may have come here, and finds the way to an account. */
  offersAccount?: boolean;
}

/** Sends the member to the help centre, which alone can go on from here. */
export function HelpNotice({ offersAccount = false, ...props }: HelpNoticeProps) {
  const { brands } = useThemeContext().theme.colorsZolt;
  return (
    <Notice {...props} text="Para continuar, entre em contato com a gente pela Central de Ajuda Zolt.">
      <Button text="Abrir Central de Ajuda Zolt" onPress={() => navigate('HelpZolt')} />
      {offersAccount && (
        <Button
          text="Ainda não participo: criar conta"
          buttonBackgroundColor="primaryLight"
          onPress={() => navigate('CodeVerification')}
        />
      )}
      <Link
        text="Voltar para a tela inicial"
        buttonStyle={{ justifyContent: 'center' }}
        textStyle={{ color: brands.primaryDark, textDecorationLine: 'underline' }}
        onPress={() => navigate('Home')}
      />
    </Notice>
  );
}
