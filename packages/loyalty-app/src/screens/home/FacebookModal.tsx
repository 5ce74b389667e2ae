import { ModalView } from '../../kit/ModalView';
import { Text } from '../../kit/Text';

interface FacebookModalProps {
  visibleFacebookPermission: boolean;
  facebookPolicyAccept: (accepted: boolean) => void;
}

/** Asks whether the programme may use what a social network knows of the member. */
export const FacebookModal = ({ visibleFacebookPermission, facebookPolicyAccept }: FacebookModalProps) => (
  <ModalView
    visible={visibleFacebookPermission}
    titleHeader="Permissões"
    hasBackButton={false}
    hasPrimaryButton
    textPrimaryButton="Aceito"
    onPressPrimaryButton={() => facebookPolicyAccept(true)}
    hasSecondaryButton
    textSecondaryButton="Não aceito"
    onPressSecondaryButton={() => facebookPolicyAccept(false)}
  >
    <Text>
      Com essa permissão podemos oferecer prêmios e descontos personalizados para você. Seus dados não serão
      compartilhados nem usados para outra finalidade.
    </Text>
  </ModalView>
);
