/*
 * Lists the regulations that concern the member and opens the chosen one in RegulationHtml. The
 * programme's own document is a fixed row, while the clubs' rows depend on the partner that
 * useParams gives.
 */
import { View } from 'react-native';
import { navigate } from '../../core/navigation';
import { partnerInitials } from '../../core/settings';
import { ListWithIcon } from '../../kit/ListWithIcon';
import { ValuePx } from '../../kit/theme';
import { useParams } from '../../providers/ParamsProvider';
import { Page } from '../../routes/Page';
import { Version } from './Version';

const { POMAR_DOCE, ULTRI, CALMIQUOR, CALMITOV, ZOLT } = partnerInitials;

/**
 * Each code has two uses: it is compared with the current partner, and it is the document name
 * passed to RegulationHtml.
 */
const clubs = [
  [POMAR_DOCE, 'Pomar Doce Mais'],
  [ULTRI, 'Clube Ultri'],
  [CALMIQUOR, 'Sua Calmi Quor'],
  [CALMITOV, 'Calmitov e Você'],
] as const;

/** The programme's rules and those of the partners' own clubs. Inside a partner's app there is only its own. */
export function AllRegulations() {
  const { partner } = useParams();
  // With ZOLT as the partner all four clubs pass; with CALMITOV only its own does. A partner that
  // is neither leaves just the programme's row.
  const shown = clubs.filter(([code]) => partner === ZOLT || partner === code);
  return (
    <Page title="Regulamentos">
      <Regulation title="Regulamento Zolt" titlePage="Regulamento" name="app" />
      {shown.map(([code, club]) => (
        <Regulation key={code} title={`Regulamento ${club}`} titlePage={club} name={code} />
      ))}
      <View style={{ flex: 1, justifyContent: 'flex-end', paddingBottom: ValuePx(45) }}>
        <Version />
      </View>
    </Page>
  );
}

interface RegulationProps {
  title: string;
  titlePage: string;
  /** The document's */
  name: string;
}

/**
 * Only titlePage and name are left in document, so the row's own title isn't sent along as a
 * parameter.
 */
const Regulation = ({ title, ...document }: RegulationProps) => (
  <ListWithIcon
    title={title}
    withSeparator
    isIconRight
    iconSourceRight={{ icon: 'chevron-right', size: 20 }}
    onPress={() =>
      navigate('RegulationHtml', {
        ...document,
        analyticsPreviousPage: 'minha-conta/sobre-a-zolt/regulamentos',
      })
    }
  />
);
