import { GenericFeedbackSkeleton, Header, Separator, ZoltAuthContainer } from './CardParts';
import { formatTimeWithUnit, secondsToMinutesAndSeconds } from './durations';
import { PinViewerDisplay } from './PinViewerDisplay';
import type { Credentials } from './service';
import { type CardStyles, useDarkModeStatus, useMergedStyles } from './styles';
import { TokenCatcher } from './TokenCatcher';
import { useAuthCard } from './useAuthCard';
import { AnimatedLogo } from './ZoltMark';

export interface ZoltAuthProps {
  credentials: Credentials;
  memberNumber: string;
  styles?: Partial<CardStyles>;
  darkStyles?: Partial<CardStyles>;
  adaptiveDark?: boolean;
  environment?: string;
}

type ViewProps = ReturnType<typeof useAuthCard> & { styles: CardStyles };

function ViewResolver({ styles, ...card }: ViewProps) {
  switch (card.view) {
    case 'PIN_VIEW':
      return (
        <PinViewerDisplay
          styles={styles}
          pin={card.pin}
          isVisible={card.isPinVisible}
          isLoading={card.isLoading}
          onVisibilityRequest={() => void card.onVisibilityRequest()}
        />
      );
    case 'TOKEN':
      return (
        <TokenCatcher
          styles={styles}
          phoneNumber={card.maskedPhone}
          tokenExpiration={card.codeExpirationTime}
          isLoading={card.isLoading}
          onTokenCompleted={card.onTokenCompleted}
          onResendRequest={card.onResendRequest}
          onIncidentRequest={() => void card.onIncidentRequest()}
        />
      );
    case 'TRIES_ERROR': {
      const wait = formatTimeWithUnit(secondsToMinutesAndSeconds(card.retryAfter));
      return (
        <GenericFeedbackSkeleton
          styles={styles}
          type="error"
          title="Você excedeu a quantidade de tentativas."
          text={`Tente novamente em ${wait} ou entre em contato com a Central de Ajuda Zolt.`}
        />
      );
    }
    case 'SUCCESS':
      return (
        <GenericFeedbackSkeleton
          styles={styles}
          type="success"
          title={`Sua solicitação ${card.incidentLookup} foi enviada para a Zolt com sucesso!`}
          text={`Em até ${card.daysToAnswer} dias você receberá uma mensagem da Central de Ajuda Zolt na sua caixa de e-mail.`}
        />
      );
    default:
      return (
        <GenericFeedbackSkeleton
          styles={styles}
          type="error"
          title="Ops! Ocorreu um erro inesperado"
          text="Tente novamente ou entre em contato com a Central de Ajuda Zolt."
        />
      );
  }
}

function AuthCard({ styles, darkStyles, adaptiveDark, ...member }: ZoltAuthProps) {
  const merged = useMergedStyles(styles, darkStyles, useDarkModeStatus(adaptiveDark));
  const card = useAuthCard(member);
  return (
    <ZoltAuthContainer
      style={styles?.container}
      darkStyle={darkStyles?.container}
      adaptiveDark={adaptiveDark}
    >
      {card.isRecognizing ? (
        <AnimatedLogo />
      ) : (
        <>
          <Header styles={merged} title={card.headerTitle} text={card.headerText} />
          {card.view === 'PIN_VIEW' && <Separator />}
          <ViewResolver styles={merged} {...card} />
        </>
      )}
    </ZoltAuthContainer>
  );
}

/** Shows a member's PIN for partners' tills, once it is sure that it is they who ask. */
export const ZoltAuth = (props: ZoltAuthProps) => <AuthCard key={props.memberNumber} {...props} />;
