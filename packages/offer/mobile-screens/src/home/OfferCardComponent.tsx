/*
 * Draws one offer as a card, with a button that first activates it and later opens its products.
 * The button takes its stage from the offer and not from a state of its own, so an activation
 * shows once the owner passes in the changed offer. Failures end as a notice through the home
 * context and leave the card in place.
 */
import { Button, useNotedStage } from '@zq-bc/design-system';
import { BrandText, isSessionOver, messageFor, useNow, useRefInject, useSubmission } from '@zq-bc/ports';
import { daysLeft, expiryText, hasEnded, type Offer } from '@zq-bc-offer/business-impl/contracts';
import { StyleSheet, View } from 'react-native';
import { DiscountTag, DiscountTagBlackFriday } from '../components/DiscountTag';
import { accessibilityLabels, testIds } from '../components/identifiers';
import { OfferPicture } from '../components/OfferPicture';
import { useShowProducts } from '../components/useShowProducts';
import { useHomeOffer } from './HomeOfferProvider';

interface OfferCardProps {
  offer: Offer;
  /** Of the section, in analytics. */
  label: string;
  /**
   * Takes no offer, so the owner binds it beforehand. It should reject on failure, since the
   * button makes its notice from that.
   */
  handleActivateOffer: () => Promise<void>;
}

/**
 * Compared exactly with an offer's sectionName; the Black Friday tag needs this section as well as
 * the flag.
 */
const SEASON = 'Super ofertas';
const PICTURE = 96;

function Discount({ savingPercentage: { label }, sectionName }: Offer) {
  const { blackFridayFlag } = useHomeOffer();
  // The minus is for the eye only: a label of "20%" shows as "-20%" and is read out as "Desconto
  // de 20%".
  const tag = {
    percentageText: `-${label}`,
    testID: testIds.home.offer.card.percentageTag,
    accessibilityLabel: accessibilityLabels.home.offer.card.percentageTag(label),
  };
  return blackFridayFlag && sectionName === SEASON ? (
    <DiscountTagBlackFriday title="Black" subTitle="Friday" {...tag} />
  ) : (
    <DiscountTag text="Oferta" {...tag} />
  );
}

/** Activates the offer; once that is done, it leads to the products. */
function OfferButton({ offer, label, handleActivateOffer }: OfferCardProps) {
  const home = useRefInject('OfferHomeController');
  const analytics = useRefInject('OfferAnalyticsController');
  const { notify } = useHomeOffer();
  const openProducts = useShowProducts();
  const [isRunning, submit] = useSubmission();
  useNotedStage(offer.isActivated);
  const screenName = `/ofertas/${label}`;

  const showProducts = async () => {
    // useShowProducts has already told the customer what went wrong, so all that is left is to
    // keep the failed opening out of analytics.
    if (!(await openProducts(offer))) return;
    analytics.showProducts(screenName);
    analytics.selectContent(screenName, offer);
  };
  // The user is looked up just to choose the event; the activation itself is asked for in both
  // cases.
  const activate = async () => {
    if (await home.getCurrentUser()) analytics.activateOffer(screenName);
    else analytics.onActiveOfferNotUserLogged();
    // The other offers stay as they are.
    await handleActivateOffer().catch(error => {
      if (!isSessionOver(error))
        notify(messageFor(error, 'Não foi possível ativar a oferta. Tente novamente.'));
    });
  };

  const isOver = useNow(() => hasEnded(offer.endDate));
  // An amount of 0 or 1 takes the singular.
  const products = offer.productAmount > 1 ? 'Ver produtos' : 'Ver produto';
  // Being active outweighs being over: an active offer past its end still leads to its products
  // and can be pressed, while one that wasn't activated in time reads "Encerrada" and is disabled.
  const text = offer.isActivated ? products : isOver ? 'Encerrada' : 'Ativar';
  // Both actions go through the same submission, so the button shows as loading while either one
  // runs.
  return (
    <Button
      fullWidth
      size="small"
      styleType={offer.isActivated ? 'conversion-secondary' : 'conversion'}
      label={text}
      // Many of these stand on a screen.
      accessibilityLabel={`${text}: ${offer.title}`}
      disabled={isOver && !offer.isActivated}
      loading={isRunning}
      onPress={() => void submit(offer.isActivated ? showProducts : activate)}
    />
  );
}

export function OfferCardComponent(props: OfferCardProps) {
  const { offer } = props;
  const border = useRefInject('Theme').get('colors.globalBackground200');
  // Takes the expiry line away once the offer has ended; the button works out the same for itself.
  const isOver = useNow(() => hasEnded(offer.endDate));
  const expiry = useNow(() => expiryText(daysLeft(offer.endDate)));
  return (
    <View style={[styles.card, { borderColor: border }]}>
      <View style={styles.centred}>
        <OfferPicture uri={offer.images[0]} size={PICTURE} />
      </View>
      <View style={styles.centred}>
        <Discount {...offer} />
      </View>
      <BrandText size={14} isStrong numberOfLines={3}>
        {offer.title}
      </BrandText>
      {offer.subtitle ? (
        <BrandText size={12} color="colors.globalContent700">
          {offer.subtitle}
        </BrandText>
      ) : null}
      {offer.lmpm && (
        <BrandText isStrong size={12} color="colors.globalBrand500">
          {offer.lmpm.label}
        </BrandText>
      )}
      <View style={styles.footer}>
        {offer.isActivated && (
          <BrandText isStrong size={12} color="colors.globalPositivePure" style={styles.text}>
            Oferta ativa
          </BrandText>
        )}
        <OfferButton {...props} />
        {!isOver && (
          <BrandText size={12} color="colors.globalPositivePure" style={styles.text}>
            {expiry}
          </BrandText>
        )}
      </View>
    </View>
  );
}

/**
 * The footer takes the spare height and sets its content at the end, so the buttons of cards of
 * equal height line up however long their texts are.
 */
const styles = StyleSheet.create({
  card: {
    flex: 1,
    gap: 6,
    padding: 8,
    borderWidth: 1,
    borderRadius: 4,
    backgroundColor: '#FFFFFF',
  },
  centred: { alignItems: 'center' },
  footer: { flexGrow: 1, justifyContent: 'flex-end', gap: 6 },
  text: { textAlign: 'center' },
});
