import { Platform } from 'react-native';
import { openLink } from '../../core/openLink';
import { Button } from '../../kit/Button';
import { useApiConfig } from '../../providers/ApiConfigProvider';
import { Notice } from './Notice';
import { pictures } from './pictures';

/** The programme no longer speaks with this version of its own app. */
export function NewAppVersion() {
  const { getConfigByName } = useApiConfig();
  const update = () => {
    const address = getConfigByName('appStores', Platform.OS);
    void openLink(address);
  };
  return (
    <Notice
      picture={pictures.NewVersion}
      title="Uma nova versão do app já está disponível!"
      titleType="h2"
      text="Para continuar juntando e trocando zolt é necessário atualizar seu aplicativo"
    >
      <Button text="Atualizar agora" onPress={update} />
    </Notice>
  );
}
