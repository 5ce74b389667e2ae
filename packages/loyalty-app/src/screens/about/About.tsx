/*
 * Draws the menu of what there is to read about the programme, inside the frame that AboutPage
 * gives. Three fixed rows open screens of the app; below them come rows for the social networks
 * that the configuration has a link for, and last the version. All of them are drawn by Row, which
 * reports a press under ABOUT before acting on it.
 */
import { navigate } from '../../core/navigation';
import { openLink } from '../../core/openLink';
import type { IconName } from '../../kit/KitIcon';
import { ListWithIcon } from '../../kit/ListWithIcon';
import { Text } from '../../kit/Text';
import { useAnalytics } from '../../providers/AnalyticsProvider';
import { useApiConfig } from '../../providers/ApiConfigProvider';
import { ABOUT, AboutPage } from './AboutPage';
import { Version } from './Version';

const networks = ['Facebook', 'Instagram', 'Linkedin', 'Youtube', 'Twitter'];

/** Leads to what the programme says of itself. */
export function About() {
  const { getConfigByName } = useApiConfig();
  // The lower-case name looks up the link and later serves as React key and report label. A
  // network without a link is dropped: if only Instagram and Youtube have one, two rows appear,
  // and with none at all the heading goes too.
  const links = networks
    .map(title => ({
      title,
      name: title.toLowerCase(),
      link: getConfigByName('socialNetworks', title.toLowerCase()),
    }))
    .filter(({ link }) => link);

  return (
    <AboutPage>
      <Row title="Quem somos" label="quem-somos" onPress={() => navigate('WhoWeAre')} />
      <Row title="Regulamentos" label="regulamentos" onPress={() => navigate('AllRegulations')} />
      <Row
        title="Aviso de Privacidade"
        label="politica-de-privacidade"
        onPress={() =>
          navigate('RegulationHtml', {
            titlePage: 'Aviso de Privacidade',
            name: 'privacidade',
            analyticsPreviousPage: ABOUT,
          })
        }
      />
      {links.length > 0 && (
        <Text role="heading" aria-level={2} colorName="grey5" style={{ padding: 16, paddingTop: 24 }}>
          Redes sociais oficiais
        </Text>
      )}
      {links.map(({ title, name, link }) => (
        <Row
          key={name}
          title={title}
          testID={`About ${title}`}
          label={name}
          icon="external-link-alt"
          onPress={() => void openLink(link)}
        />
      ))}
      <Version />
    </AboutPage>
  );
}

interface RowProps {
  title: string;
  /** What the press is called in reports */
  label: string;
  testID?: string;
  /**
   * Left out for pages of the app, which get the chevron; the network rows pass their own icon
   * because they open a link.
   */
  icon?: IconName;
  onPress: () => void;
}

function Row({ title, label, testID, icon = 'chevron-right', onPress }: RowProps) {
  const { trackLogEvent } = useAnalytics();
  return (
    <ListWithIcon
      title={title}
      testID={testID}
      withSeparator
      isIconRight
      iconSourceRight={{ icon, size: 20 }}
      onPress={() => {
        // Not awaited, so that a slow report doesn't hold up the press.
        void trackLogEvent(ABOUT, 'clique:link', label);
        onPress();
      }}
    />
  );
}
