/*
 * Shows the member's record and offers ways to change it. Profile decides between the data, a
 * waiting sign and a retry, and mounts Data only once there is a member number. Each Row that can
 * be changed sends its kind and title to UpdateProfileInfo. WayOn closes the page with a bar whose
 * text and target depend on the partner.
 */
import { View } from 'react-native';
import { formatToCPF, fortmatedDateDDMMAA } from '../../core/formats';
import { goBack, navigate } from '../../core/navigation';
import { isStandAlone, partnerInitials } from '../../core/settings';
import { ListWithIcon, type ListWithIconProps } from '../../kit/ListWithIcon';
import { MessageBar } from '../../kit/MessageBar';
import { Text } from '../../kit/Text';
import { useThemeContext, ValuePx } from '../../kit/theme';
import { useAnalytics } from '../../providers/AnalyticsProvider';
import { useAuth } from '../../providers/AuthProvider';
import { useParams } from '../../providers/ParamsProvider';
import { useUser } from '../../providers/UserProvider';
import { Message } from '../../routes/Message';
import { Page } from '../../routes/Page';
import { useMemberPage } from '../../routes/useMemberPage';
import { Waiting } from '../../routes/Waiting';
import { Avatar } from './Avatar';
import { formatGender, formatPhone } from './profileTexts';
import { useMemberRecord } from './useMemberRecord';
import { useOwnApp } from './useOwnApp';

/**
 * Category of this page's reports. useProfileUpdate spells the same path out itself, with the
 * title of the change behind it, so a new value here has to be matched there.
 */
const PAGE = 'minha-conta/editar-perfil';

/** What the programme knows of the member. Only its own app changes it. */
export function Profile() {
  const { isLogged } = useAuth();
  const { user, isLoadingUser, getUser } = useMemberRecord();
  const { trackLogEvent } = useAnalytics();
  useMemberPage(PAGE);
  // Has to stay below the hooks: React needs the same hooks in the same order at each render, also
  // when the login state changes.
  if (!isLogged) return null;

  // Reports the press without waiting for the report, then goes back.
  const leave = () => {
    void trackLogEvent(PAGE, 'clique:botao', 'voltar');
    goBack();
  };
  return (
    <Page title={isStandAlone() ? 'Atualizar perfil' : 'Meu perfil'} onLeave={leave}>
      {user.MemberNumber ? (
        <Data />
      ) : isLoadingUser ? (
        <Waiting />
      ) : (
        <Message
          title="Não foi possível carregar seus dados"
          text="Verifique sua conexão e tente novamente."
          actions={[['Tentar novamente', () => void getUser()]]}
        />
      )}
    </Page>
  );
}

/**
 * Reads the user again from the provider, since Profile passes no props. Rows with a change carry
 * the kind, the title of the next page and the label for reports. The date of birth has none, so
 * it can't be pressed, and a line break stands in when there is no date to show.
 */
function Data() {
  const { MemberNumber, Email_c, Phone_c, Gender_c, DateOfBirth } = useUser().user;
  return (
    <>
      <View style={{ alignItems: 'center', gap: ValuePx(8), marginBottom: ValuePx(24) }}>
        <Avatar />
        <Text type="h4" colorName="grey5">
          CPF nº {formatToCPF(MemberNumber)}
        </Text>
      </View>
      <Row title="Email" label={Email_c} change={['email', 'Alterar E-mail', 'email']} />
      <Row title="Celular" label={formatPhone(Phone_c)} change={['phone', 'Alterar Celular', 'celular']} />
      <Row title="Gênero" label={formatGender(Gender_c)} change={['gender', 'Alterar gênero', 'genero']} />
      <Row title="Data de nascimento" label={fortmatedDateDDMMAA(DateOfBirth) || '\n'} />
      <WayOn />
      <View style={{ height: ValuePx(32) }} />
    </>
  );
}

interface RowProps extends Pick<ListWithIconProps, 'title' | 'label'> {
  /** The kind of change, its title, and what its press is called in reports */
  change?: [type: string, title: string, label: string];
}

function Row({ title, label, change }: RowProps) {
  const { partner } = useParams();
  const { trackLogEvent } = useAnalytics();
  // Both conditions are needed: the date of birth can't be changed even in the own app, and inside
  // a partner's app no row can.
  const canChange = change !== undefined && partner === partnerInitials.ZOLT;
  return (
    <ListWithIcon
      title={title}
      label={label}
      testID={`Profile ${title}`}
      withSeparator={change !== undefined}
      disabled={!canChange}
      disableTouch={!canChange}
      isIconRight={canChange}
      iconSourceRight={{ icon: 'chevron-right', size: 20 }}
      onPress={() => {
        // The empty fallback covers a row without a change, whose touch is disabled. For the
        // e-mail row this gives type "email", changeTitle "Alterar E-mail" and report "email".
        const [type, changeTitle, report = ''] = change ?? [];
        void trackLogEvent(PAGE, 'clique:link', report);
        navigate('UpdateProfileInfo', { type, title: changeTitle });
      }}
    />
  );
}

/** Where the member can have changed what isn't changed here */
function WayOn() {
  const { greys } = useThemeContext().theme.colorsZolt;
  const { partner } = useParams();
  const { trackLogEvent } = useAnalytics();
  const openOwnApp = useOwnApp();
  const look = { status: 'neutral', showIconNavigation: true, iconColor: greys.grey5 };

  // Inside a partner's app the profile is read-only, so the bar leads to the own app instead of
  // the help page.
  if (partner !== partnerInitials.ZOLT) {
    return (
      <MessageBar
        {...look}
        icon="info-circle"
        text="Para mais detalhes da sua conta e editar seu perfil acesse o app Zolt."
        onPress={openOwnApp}
      />
    );
  }
  return (
    <MessageBar
      {...look}
      icon="comment"
      text="Para alterar seu nome, data de nascimento ou cancelar seu cadastro, entre em contato."
      onPress={() => {
        // The shown sentence without its commas and full stop. It isn't derived from the text
        // above, so the two have to be kept in step by hand.
        const label = 'Para alterar seu nome data de nascimento ou cancelar seu cadastro entre em contato';
        void trackLogEvent(PAGE, 'clique:link', label);
        navigate('HelpZolt');
      }}
    />
  );
}
