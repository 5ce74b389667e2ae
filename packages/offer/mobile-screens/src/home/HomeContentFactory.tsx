/*
 * Chooses what fills the offers' place, by the first case that holds: a skeleton while loading, a
 * message with a retry after an error, an invitation to explore when there are no sections, and
 * otherwise the offers. The retry asks the offers' controller to load again, and the outcome comes
 * back as new props.
 */
import { Button } from '@zq-bc/design-system';
import { BrandText, Message, useRefInject } from '@zq-bc/ports';
import type { ComponentProps } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Skeleton } from '../components/Skeleton';
import { HomeOfferComponent, type HomeOfferProps } from './HomeOfferComponent';

/** Stands where the offers would be. */
const FullMessage = (props: ComponentProps<typeof Message>) => (
  <ScrollView contentContainerStyle={{ flexGrow: 1 }}>
    <Message {...props} />
  </ScrollView>
);

/**
 * Takes the retry from its caller, so it isn't tied to one load; the second button leads to the
 * app's home instead.
 */
export function ConnectionErrorTryAgainComponent({ onRetry }: { onRetry: () => void }) {
  const home = useRefInject('HomeController');
  return (
    <FullMessage symbol="zqicon-tag-percentage" sign="zqicon-warning-circle" title="Algo deu errado">
      <Button fullWidth label="Tentar novamente" onPress={onRetry} />
      <Button fullWidth styleType="ghost" label="Explore" onPress={() => void home.goToHome()} />
    </FullMessage>
  );
}

function ConnectionErrorExploreComponent() {
  const home = useRefInject('HomeController');
  return (
    <FullMessage
      symbol="zqicon-tag-percentage"
      sign="zqicon-search"
      title="Estamos trabalhando nas melhores ofertas para você"
    >
      <BrandText size={16} style={styles.centred}>
        Enquanto aguarda, que tal explorar nosso aplicativo?
      </BrandText>
      <Button fullWidth label="Explorar" onPress={() => void home.goToHome()} />
    </FullMessage>
  );
}

const Pair = ({ height }: { height: number }) => (
  <View style={styles.pair}>
    <Skeleton height={height} style={styles.grow} />
    <Skeleton height={height} style={styles.grow} />
  </View>
);

/**
 * Screen readers get one element, "Carregando", and not a row of empty boxes. What is taller than
 * the screen is cut off, as the placeholder doesn't scroll.
 */
const SectionListPlaceholderHomeOffer = () => (
  <View accessible accessibilityLabel="Carregando" aria-busy style={styles.placeholder}>
    <Pair height={62} />
    <Skeleton height={128} />
    <Skeleton height={40} style={{ borderRadius: 40 }} />
    <Skeleton height={20} width="30%" style={{ marginTop: 16 }} />
    <Skeleton height={20} />
    <Pair height={300} />
    <Pair height={300} />
  </View>
);

interface HomeContentProps extends HomeOfferProps {
  isLoading: boolean;
  /**
   * Serves here only to tell that something failed; the message on the screen has a fixed text.
   */
  errorMessage: string;
}

/** The offers, or what is to say in their place. */
export function HomeContentFactory({ isLoading, errorMessage, ...offers }: HomeContentProps) {
  const home = useRefInject('OfferHomeController');
  // Comes before the error, so a retry shows the skeleton even while the old message is still
  // held. It also takes the offers off the screen during a reload, and their selected tab and
  // scroll position go with them.
  if (isLoading) return <SectionListPlaceholderHomeOffer />;
  if (errorMessage) return <ConnectionErrorTryAgainComponent onRetry={() => void home.onLoad()} />;
  if (offers.offerSections.length === 0) return <ConnectionErrorExploreComponent />;
  // The key makes a new section start the offers afresh, since their first tab is read only on
  // mounting: a change from "0" to "2" then begins at the third section.
  return <HomeOfferComponent key={offers.section} {...offers} />;
}

const styles = StyleSheet.create({
  centred: { textAlign: 'center' },
  grow: { flex: 1 },
  pair: { flexDirection: 'row', gap: 16 },
  placeholder: { flex: 1, gap: 16, padding: 16, overflow: 'hidden' },
});
