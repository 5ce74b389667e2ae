import { Announced } from '@zq-bc/design-system';
import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';
import type { Club, RegulationName } from '../../content/regulations';
import { goBack } from '../../core/navigation';
import { Header } from '../../kit/Header';
import { Separator } from '../../kit/Separator';
import { Text } from '../../kit/Text';
import { Toggle } from '../../kit/Toggle';
import { useAnalytics } from '../../providers/AnalyticsProvider';
import type { ScreenProps } from '../../routes/family';
import { RegulationText } from './RegulationText';
import { useClubOptIn } from './useClubOptIn';

interface RegulationParams {
  name: RegulationName;
  titlePage?: string;
  /** Whoever reads it is registering. */
  optinPage?: boolean;
  /** A cross at the right in place of the arrow */
  backButtonRight?: boolean;
  goBack?: () => void;
  /** The page is reported beneath this path; an empty one counts too. */
  analyticsPreviousPage?: string;
}

/** One of the programme's regulations, and for a partner's club the way in */
export function RegulationHtml({ route }: ScreenProps<RegulationParams>) {
  const { name, titlePage = '', optinPage, backButtonRight, analyticsPreviousPage: path } = route.params;
  const { trackScreenView, trackLogEvent } = useAnalytics();

  const reportPage = useEffectEvent(() => {
    if (path !== undefined) void trackScreenView('page_view', path ? `${path}/${titlePage}` : titlePage);
  });
  useEffect(() => reportPage(), []);

  const leave = () => {
    if (path !== undefined) void trackLogEvent(titlePage, 'clique:botao', 'voltar');
    (route.params.goBack ?? goBack)();
  };

  return (
    <View style={{ flex: 1 }}>
      <Header
        titleCenter={titlePage}
        {...(backButtonRight
          ? { iconRight: { iconSource: 'times', onPress: leave } }
          : { iconLeft: { iconSource: 'chevron-left', onPress: leave } })}
      />
      <RegulationText name={name} />
      {name !== 'app' && name !== 'privacidade' && (
        <OptInBar club={name} titlePage={titlePage} isRegistering={optinPage} />
      )}
    </View>
  );
}

interface OptInBarProps {
  club: Club;
  titlePage: string;
  isRegistering?: boolean;
}

function OptInBar({ club, titlePage, isRegistering }: OptInBarProps) {
  const { isIn, isSaving, hasFailed, toggle } = useClubOptIn(club, isRegistering);
  const text = `Li e aceito o regulamento ${titlePage}`;
  return (
    <View>
      <Separator big />
      <View style={{ minHeight: 100, flexDirection: 'row', alignItems: 'center', gap: 16, padding: 16 }}>
        <View style={{ flex: 1, gap: 4 }}>
          <Text type="body2">{text}</Text>
          {hasFailed && (
            <Announced>
              <Text type="cap1" bold colorName="errorDark">
                Não foi possível salvar sua escolha. Tente novamente.
              </Text>
            </Announced>
          )}
        </View>
        <Toggle accessibilityLabel={text} check={isIn} isDisabled={isSaving} onClick={() => void toggle()} />
      </View>
    </View>
  );
}
