import { useNow } from '@zq-bc/ports';
import type { ReactNode } from 'react';
import { ZivoType } from '~/app/core/enums';
import { capitalizeFirstLetters } from '~/app/core/format';
import { Localized } from '~/app/core/texts';
import { daysUntil, hasEnded } from '../state/offerDays';
import { isSuggestions, type Zivo, ZivoSectionIdType } from '../state/offerSections';
import { ZivoCard } from './ZivoCard';
import { ZivoPDPCard } from './ZivoPDPCard';
import type { BuiltCardProps, ZivoCardProps } from './zivoCardProps';

type Builder = (props: BuiltCardProps) => ReactNode;

/** A card with one picture; suggestions always have a gallery. */
const isSingle = ({ sectionId, images }: Zivo) =>
  sectionId !== ZivoSectionIdType.SUGESTOES_PRA_VOCE && (images?.length ?? 0) <= 1;

const buildPorcentagemCard: Builder = props => {
  const { description = '', productName, brands, qtyProducts, savingPercentage, images } = props.zivo;
  const single = isSingle(props.zivo);
  const names = brands ?? [];
  const group = single ? `${description} ${names[0] ?? ''}` : `${description}: ${names.join(', ')}`;
  return (
    <ZivoCard
      {...props}
      single={single}
      images={images ?? []}
      discount={savingPercentage?.value}
      textTitle={capitalizeFirstLetters(productName || group)}
      textSubtitle={
        !productName && qtyProducts
          ? `${qtyProducts} ${Localized.strings.zivo.card.qtyProducts(qtyProducts)}`
          : ''
      }
    />
  );
};

const buildLMPMCard: Builder = props => {
  const { type, lmpm, product, images } = props.zivo;
  const { take, forValue, forPercent } = Localized.strings.zivo.card;
  const isValue = type === ZivoType.LMPM_GRM_VALOR || type === ZivoType.LMPM_ITEM_VALOR;
  const terms = isValue ? forValue(lmpm?.price.label) : forPercent(lmpm?.savingPercentage.value);
  return (
    <ZivoCard
      {...props}
      single={isSingle(props.zivo)}
      images={images ?? []}
      discount={lmpm?.savingPercentage.value}
      textTitle={capitalizeFirstLetters(product?.name)}
      textSubtitle={take(lmpm?.qty, terms)}
      highlightSubtitle
    />
  );
};

const buildPDPPorcentagemCard: Builder = props => {
  const { type, savingPercentage, categoryName, brands } = props.zivo;
  const isBrand = type === ZivoType.MARCA_PORCENTAGEM;
  return (
    <ZivoPDPCard {...props}>
      <ZivoPDPCard.Percentage
        percentage={savingPercentage?.value}
        description={isBrand ? `${categoryName ?? ''}: ${(brands ?? []).join(',')}` : undefined}
      />
    </ZivoPDPCard>
  );
};

const buildPDPLMPMPorcentagemCard: Builder = props => (
  <ZivoPDPCard {...props}>
    <ZivoPDPCard.Percentage
      tagline={Localized.strings.zivo.card.take(props.zivo.lmpm?.qty, 'ganhe')}
      percentage={props.zivo.savingPercentage?.value}
    />
  </ZivoPDPCard>
);

const buildPDPLMPMValorCard: Builder = props => (
  <ZivoPDPCard {...props}>
    <ZivoPDPCard.Value
      tagline={Localized.strings.zivo.card.take(props.zivo.lmpm?.qty, 'pague')}
      value={props.zivo.lmpm?.price.label}
      titleText={Localized.strings.zivo.card.each}
    />
  </ZivoPDPCard>
);

const buildPDPDePorCard: Builder = props => (
  <ZivoPDPCard {...props}>
    <ZivoPDPCard.DePor oldPrice={props.zivo.oldPrice?.label} newPrice={props.zivo.price?.label} />
  </ZivoPDPCard>
);

/** Kinds that stand in neither table have no card there. */
const builders: Record<'zivo' | 'pdp', Partial<Record<string, Builder>>> = {
  zivo: {
    [ZivoType.GRM_PORCENTAGEM]: buildPorcentagemCard,
    [ZivoType.ITEM_PORCENTAGEM]: buildPorcentagemCard,
    [ZivoType.MARCA_PORCENTAGEM]: buildPorcentagemCard,
    [ZivoType.LMPM_GRM_PORCENTAGEM]: buildLMPMCard,
    [ZivoType.LMPM_ITEM_PORCENTAGEM]: buildLMPMCard,
    [ZivoType.LMPM_GRM_VALOR]: buildLMPMCard,
    [ZivoType.LMPM_ITEM_VALOR]: buildLMPMCard,
  },
  pdp: {
    [ZivoType.GRM_PORCENTAGEM]: buildPDPPorcentagemCard,
    [ZivoType.ITEM_PORCENTAGEM]: buildPDPPorcentagemCard,
    [ZivoType.MARCA_PORCENTAGEM]: buildPDPPorcentagemCard,
    [ZivoType.LMPM_GRM_PORCENTAGEM]: buildPDPLMPMPorcentagemCard,
    [ZivoType.LMPM_ITEM_PORCENTAGEM]: buildPDPLMPMPorcentagemCard,
    [ZivoType.LMPM_GRM_VALOR]: buildPDPLMPMValorCard,
    [ZivoType.LMPM_ITEM_VALOR]: buildPDPLMPMValorCard,
    [ZivoType.DE_POR]: buildPDPDePorCard,
  },
};

const groupKinds: readonly (string | undefined)[] = [
  ZivoType.GRM_PORCENTAGEM,
  ZivoType.LMPM_GRM_PORCENTAGEM,
  ZivoType.LMPM_GRM_VALOR,
];

function activeText(days?: number): string | undefined {
  if (days === undefined) return undefined;
  return Localized.strings.zivo.card.active(days);
}

const isOneProduct = ({ type, qtyProducts }: Zivo) => qtyProducts === 1 || type === ZivoType.ITEM_PORCENTAGEM;

/** The days that are left change while the card is shown. */
function DatedCard({ build, ...props }: ZivoCardProps & { build: Builder }): ReactNode {
  const { zivo, animationType, onGRMTap } = props;
  const { activateButton, viewSingleProduct, viewProducts } = Localized.strings.zivo;
  const daysToEnd = useNow(() => daysUntil(zivo.endDate));
  const isOver = useNow(() => hasEnded(zivo));
  const activated = Boolean(zivo.isActivated);
  const readButtonText = () => {
    if (activated && animationType) return isOneProduct(zivo) ? viewSingleProduct : viewProducts;
    if (isOver) return Localized.strings.zivo.card.over;
    return activated ? activeText(daysToEnd) : activateButton;
  };
  return build({
    ...props,
    daysToEnd,
    buttonText: readButtonText(),
    caption: zivo.endDate ? Localized.strings.zivo.card.validUntil(zivo.endDate) : undefined,
    activated,
    onGRMTap: groupKinds.includes(zivo.type) ? onGRMTap : undefined,
  });
}

/** The card that fits an offer's kind, on the offers page or on a product's. */
export function zivoCardFactory(props: ZivoCardProps, mode: 'zivo' | 'pdp' = 'zivo'): ReactNode {
  const { zivo, zivoSection } = props;
  // The place of the suggestions, while they wait for the customer's consent.
  const isPlaceholder = mode === 'zivo' && !zivo.type && isSuggestions(zivoSection);
  const build = isPlaceholder ? buildPorcentagemCard : builders[mode][zivo.type ?? ''];
  return build && <DatedCard build={build} {...props} />;
}
