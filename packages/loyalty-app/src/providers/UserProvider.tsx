import { callRightNow } from '../core/callRightNow';
import { apiClient } from '../core/clients';
import { answerOf, isNo, statusOf } from '../core/failures';
import { canGoBack, goBack, navigate, reset } from '../core/navigation';
import type { Verdict } from '../core/outcome';
import { type CodeProof, toFraudInfo } from '../core/protectedRequest';
import { dnaStorage, memberNumberStorage } from '../core/session';
import { isStandAlone } from '../core/settings';
import { platform } from '../platform';
import { loadBalance } from '../store/balance';
import { dispatch, getState } from '../store/store';
import { useApiConfig } from './ApiConfigProvider';
import { useAuth } from './AuthProvider';
import { createProvider } from './createProvider';
import { useMain } from './MainProvider';
import { useParams } from './ParamsProvider';
import type { ProviderState } from './ProviderState';
import { useBackOnline } from './useBackOnline';
import { useProviderState } from './useProviderState';
import { useSignOut } from './useSignOut';

/** What the app reads of the programme's record of a member. */
export interface Member {
  MemberNumber: string;
  LoyMemberId: number;
  PartyNumber: string;
  StatusCode: string;
  CPF_c: string;
  ContactName: string;
  ContactFirstName: string;
  DateOfBirth: string;
  Email_c: string;
  Phone_c: string;
  PostalCode: string;
  Gender_c: string;
  AcceptFacebookPolicy_c: string;
  OptIn_WQ_c: string;
  OptIn_KX_c: string;
  OptIn_QU_c: string;
  OptIn_CT_c: string;
  OriginPartner_c: string;
  PartnerTier_c: string;
  MGMCode_c: string;
  PotentialFraudulent_c: boolean;
}

export const RedirectErrorTypes = {
  Fraud: 'PotentialFraudulent',
  IncompleteMember: 'IncompleteMember',
} as const;

export interface SignInRedirect {
  urlRedirect: string;
  RedirectError?: string;
  Application: string;
  BaseURL: string;
  SecAuthorizeFlow: string;
  /** The programme gave no answer. */
  isUnanswered?: boolean;
}

const initial = { user: {} as Partial<Member>, isLoadingUser: false };

interface Inputs {
  rightNowUrl: string;
  partner: string;
  jwtToken: string;
  isLogged?: boolean;
  signOut(): Promise<void>;
}

/** The empty text takes something back, so it goes along; what isn't given doesn't. */
const given = <Fields extends object>(fields: Fields): Partial<Fields> =>
  Object.fromEntries(
    Object.entries(fields).filter(([, value]) => value !== undefined && value !== null),
  ) as Partial<Fields>;

/** The code's screen takes the place of the form. The first screen stays: back from there would leave the programme. */
const closeForm = () => canGoBack() && goBack();

const digitsOf = (cpf: string) => cpf.replace(/\D/g, '');

function createOperations(self: ProviderState<typeof initial, Inputs>) {
  const findMemberNumber = async () => self.memberNumber || (await memberNumberStorage.getItem());

  /** Gives an empty text, or what went wrong; the record is then the programme's answer. */
  async function getUser(): Promise<unknown> {
    const { answer, failure } = await self.load<Member>({
      what: 'member',
      flag: 'isLoadingUser',
      send: async () => apiClient.get(`members/${await findMemberNumber()}`),
      done: ({ data }) => ({ user: data }),
      failed: reason => ({ user: reason as Partial<Member> }),
    });
    return answer ? '' : failure;
  }

  /** Asks whether the programme has made these changes. It keeps phones with the country's code. */
  async function hasChanged(changes: object): Promise<boolean> {
    const { answer } = await self.load<Member>({
      what: 'member',
      flag: 'isLoadingUser',
      send: async () => apiClient.get(`members/${await findMemberNumber()}`),
      done: ({ data }) => ({ user: data }),
    });
    const isHeld = ([name, value]: [string, unknown]) =>
      [`${value}`, `55${value}`].includes(`${answer?.data[name as keyof Member]}`);
    return answer !== undefined && Object.entries(changes).every(isHeld);
  }

  function askForCode(verdict: Verdict, updateMemberData: object): 'newMFA' {
    navigate('Mfa', { fraudInfo: toFraudInfo('updateMember', verdict), updateMemberData });
    return 'newMFA';
  }

  /** In the programme's own app the way on is the help centre, and back is out. */
  function showFraud(isInDoubt = false): void {
    const { rightNowUrl, isLogged, partner, jwtToken, signOut } = self.inputs;
    const goHome = () => reset({ index: 0, routes: [{ name: 'Home' }] });
    const isOwnApp = isStandAlone();
    navigate('ErrorStatus', {
      isInDoubt,
      headerVisible: true,
      subtitle: isOwnApp
        ? 'Para continuar a usar a Zolt será necessário confirmar alguns dados com a Central de Ajuda da Zolt.'
        : null,
      buttonText: isOwnApp ? 'Abrir Central de Ajuda' : null,
      redirect: isOwnApp
        ? () =>
            callRightNow(
              rightNowUrl,
              isLogged,
              platform().settings.DIST,
              partner,
              self.memberNumber,
              { navigate },
              jwtToken,
            )
        : null,
      goBack: isOwnApp ? () => signOut().then(goHome) : null,
    });
  }

  function onRefused(failure: unknown, hasCode: boolean, changes: object): 'newMFA' | false | undefined {
    const { status, data } = answerOf(failure) ?? {};
    const verdict: Verdict = Object(data);
    if (status !== 403) return undefined;
    if (hasCode) {
      if (verdict.Authorized !== false) return undefined;
      // After the last try the code screen has to say how long to wait.
      const isBlocked = Number(verdict.passcode_attempts_left) === 0;
      return ('Phone_c' in changes || isBlocked) && askForCode(verdict, changes);
    }
    if (verdict.Fraud === true) showFraud();
    else if (verdict.Fraud === false && verdict.Authorized === false) {
      closeForm();
      askForCode(verdict, changes);
    }
    return undefined;
  }

  return {
    getUser,
    /** Asks for the record where nobody has done so yet. */
    findUser(): void {
      const isHeld = Boolean(self.read().user.MemberNumber);
      if (self.memberNumber && !isHeld && !self.isLoading('member')) void getUser();
    },
    setUser: (change: Partial<Member>) => self.change({ user: { ...self.read().user, ...change } }),
    cleanUser: () => self.change({ user: {} }),
    /** Stops what the programme takes for a fraud. */
    showFraud,

    /**
     * Changes what is given. True: changed; "newMFA": the code screen is open; false: refused; nothing: it failed, or
     * another screen has taken over.
     */
    async updateUser(
      postalCode?: string | null,
      email?: string | null,
      phone?: string | null,
      gender?: string | null,
      facebookPolicy?: string | boolean | null,
      optInWQ?: string | null,
      optInKX?: string | null,
      optInQU?: string | null,
      optInCT?: string | null,
      code?: string | null,
      token?: string | null,
      transactionID?: string | null,
      capability?: string | null,
    ): Promise<true | 'newMFA' | false | undefined> {
      const changes = given({
        PostalCode: postalCode,
        Email_c: email,
        Phone_c: phone,
        Gender_c: gender,
        AcceptFacebookPolicy_c: facebookPolicy,
        OptIn_WQ_c: optInWQ,
        OptIn_KX_c: optInKX,
        OptIn_QU_c: optInQU,
        OptIn_CT_c: optInCT,
      });
      const hasCode = Boolean(code || token || transactionID);
      const proof: CodeProof = {
        ...(hasCode && given({ MFA_Token: token, MFA_TransactionID: transactionID, MFA_Code: code })),
        ...(capability && { Capability: capability }),
      } as CodeProof;
      try {
        if (!self.read().user.PartyNumber) await getUser();
        const { PartyNumber } = self.read().user;
        if (!PartyNumber) return undefined;
        const trust = hasCode ? proof : { ...proof, Dna: (await dnaStorage.getItem()) ?? null };
        const { status, data } = await apiClient.post<{ data?: Verdict }>(
          `members/${await findMemberNumber()}/${PartyNumber}`,
          { ...changes, ...trust },
        );
        if (status !== 200) return undefined;
        if (data.data?.Authorized === false) {
          // The code's screen stays, to say that the code was wrong.
          if (!hasCode) closeForm();
          return askForCode(data.data, changes);
        }
        await getUser();
        return true;
      } catch (failure) {
        if (!isNo(answerOf(failure)) && (await hasChanged(changes))) return true;
        return onRefused(failure, hasCode, changes);
      }
    },

    /** Asks for somebody who isn't signed in; an empty status comes with `error` and the answer's `status`. */
    async getMemberStatus(
      recaptcha: string,
      cpf: string,
    ): Promise<{ StatusCode: string; error?: boolean; status?: number }> {
      try {
        const path = `app/members/${digitsOf(cpf)}/status`;
        return (await apiClient.get<{ StatusCode: string }>(path, { headers: { recaptcha } })).data;
      } catch (failure) {
        return { error: true, StatusCode: '', status: statusOf(failure) };
      }
    },

    /** Where this member signs in. Without an answer nobody does. */
    async getMemberRedirect(cpf: string, recaptcha: string): Promise<SignInRedirect> {
      try {
        const path = `members/path-redirect?memberNumber=${digitsOf(cpf)}`;
        return (await apiClient.get<SignInRedirect>(path, { headers: { recaptcha } })).data;
      } catch (failure) {
        return {
          isUnanswered: !isNo(answerOf(failure)),
          urlRedirect: '',
          RedirectError: RedirectErrorTypes.Fraud,
          Application: '',
          BaseURL: '',
          SecAuthorizeFlow: '',
        };
      }
    },
  };
}

function useUserValue() {
  const { rightNowUrl } = useApiConfig().config;
  const { partner, jwtToken } = useParams();
  const { isLogged } = useAuth();
  const signOut = useSignOut();
  const { memberNumberContext } = useMain();
  const inputs = { rightNowUrl, partner, jwtToken, isLogged, signOut };
  const value = useProviderState(initial, createOperations, inputs);
  useBackOnline(() => {
    value.findUser();
    if (getState().balance.error) dispatch(loadBalance(memberNumberContext));
  });
  return value;
}

/** The programme's record of the member */
export const [UserProvider, useUser] = createProvider(useUserValue);
