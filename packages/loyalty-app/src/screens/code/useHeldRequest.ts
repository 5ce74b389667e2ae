import { goBack, navigate } from '../../core/navigation';
import { type CodeProof, type FraudInfo, toFraudInfo } from '../../core/protectedRequest';
import { type Member, useUser } from '../../providers/UserProvider';

export interface HeldRequest {
  fraudInfo: FraudInfo;
  /** The change of a member's record that waits for the code */
  updateMemberData?: Partial<Member> | false;
}

/** What the programme knows of the code that it has sent */
export type CodeCheck = Partial<Omit<FraudInfo, 'fraudValidationOrigin' | 'repeat'>>;

/**
 * Sends once more what the programme has held back, now with the code. Gives the check that goes on when the code was wrong;
 * nothing when it was right or another screen says what has gone wrong.
 */
export function useHeldRequest({ fraudInfo, updateMemberData }: HeldRequest, isInFront: () => boolean) {
  const { updateUser } = useUser();

  const changeMember = async (proof: CodeProof): Promise<CodeCheck | undefined> => {
    const changes = updateMemberData || {};
    const result = await updateUser(
      changes.PostalCode,
      changes.Email_c,
      changes.Phone_c,
      changes.Gender_c,
      changes.AcceptFacebookPolicy_c,
      changes.OptIn_WQ_c,
      changes.OptIn_KX_c,
      changes.OptIn_QU_c,
      changes.OptIn_CT_c,
      proof.MFA_Code,
      proof.MFA_Token,
      proof.MFA_TransactionID,
      proof.Capability,
    );
    if (result === false || result === 'newMFA') return {};
    if (!isInFront()) return undefined;
    if (result) goBack();
    else {
      navigate('GenericError', {
        title: 'Ops! Algo deu errado',
        message: 'Não foi possível confirmar sua alteração. Tente novamente.',
      });
    }
    return undefined;
  };

  return async (proof: CodeProof): Promise<CodeCheck | undefined> => {
    if (!fraudInfo.repeat) return changeMember(proof);
    const outcome = await fraudInfo.repeat(proof);
    return outcome.kind === 'code'
      ? toFraudInfo(fraudInfo.fraudValidationOrigin, outcome.verdict)
      : undefined;
  };
}
