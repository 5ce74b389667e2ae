import { View } from 'react-native';
import { navigate } from '../../core/navigation';
import { Carousel } from '../../kit/Carousel';
import { ServiceCard } from '../../kit/ServiceCard';
import { Text } from '../../kit/Text';
import { ValuePx } from '../../kit/theme';
import { useAnalytics } from '../../providers/AnalyticsProvider';
import { useAuth } from '../../providers/AuthProvider';
import { type MenuEntry, partnerPage, service } from './service';
import { useOpenServices } from './useIsVisible';

const paramsOf = (entry: MenuEntry) =>
  ({
    Catalog: { contentEventCategory: 'home', contentEventAction: 'clique:cards' },
    PartnerDetail: partnerPage(entry),
  })[entry.navigateTo];

/** What the member can do with the programme */
export function ServiceMenu() {
  const { isLogged } = useAuth();
  const { trackLogEvent, analyticsZQEvent } = useAnalytics();
  const entries = useOpenServices(service);

  function report(label: string, eventLabel: string) {
    void trackLogEvent('home', 'clique:card:home', label);
    void analyticsZQEvent('interaction', {
      eventCategory: 'pontos_zolt',
      eventAction: 'clicou',
      eventLabel,
    });
  }

  function handleClickCard(index: number) {
    const entry = entries[index];
    if (!entry) return;
    if (entry.name === 'MGMEnabled') report('member-get-member', 'indicar amigos');
    else report(entry.title, entry.title);
    navigate(entry.navigateTo, paramsOf(entry));
  }

  if (entries.length === 0) return null;
  return (
    <View>
      <Text role="heading" aria-level={2} style={{ marginHorizontal: ValuePx(16) }}>
        Aqui você pode:
      </Text>
      <Carousel
        data={entries}
        contentContainerStyle={{ gap: ValuePx(16), paddingHorizontal: ValuePx(16), paddingTop: ValuePx(8) }}
        renderItem={({ icon, title, color, notLoggedDisabled, ...card }, index) => (
          <ServiceCard
            visible
            text={title}
            icon={icon}
            iconColor={color}
            disabled={notLoggedDisabled && !isLogged}
            isNew={card.isNew}
            hint={card.hint}
            titleHint={card.titleHint}
            testID={card.testID}
            onPress={() => handleClickCard(index)}
          />
        )}
      />
    </View>
  );
}
