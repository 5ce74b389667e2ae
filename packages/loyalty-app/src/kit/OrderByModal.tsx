/*
 * Offers a fixed list of sort orders in a sheet and hands the choice on twice: to the sort
 * provider, and to the caller through onClose. Closing by the header takes the same callback
 * without an argument. The caller owns visible, and each time it turns true a screen view is
 * reported.
 */
import { useEffect, useEffectEvent } from 'react';
import { useAnalytics } from '../providers/AnalyticsProvider';
import { type SortType, useSort } from '../providers/SortProvider';
import { ModalView } from './ModalView';
import { SelectList } from './SelectList';
import { useThemeContext } from './theme';

export interface OrderByModalProps {
  title?: string;
  visible?: boolean;
  /** Without a choice the member has only closed the sheet. */
  onClose: (choice?: SortType) => void;
  /** Begins the name under which the sheet is reported. */
  contentEventCategory?: string;
}

/**
 * The first entry has no value, so choosing it stores an undefined value as the default order. In
 * the others a field and a direction are joined by a bar, 0 for ascending and 1 for descending.
 */
const options: SortType[] = [
  { name: 'Mais Relevante (Padrão)' },
  { name: 'Preço: Menor ao maior', value: 'sku.activePrice|0' },
  { name: 'Preço: Maior ao menor', value: 'sku.activePrice|1' },
  { name: 'Alfabética: A a Z', value: 'product.zolt_transformedDisplayName|0' },
  { name: 'Alfabética: Z a A', value: 'product.zolt_transformedDisplayName|1' },
];

/** Chooses the order of the rewards. */
export function OrderByModal({
  title = 'Ordenação',
  visible = false,
  onClose,
  contentEventCategory,
}: OrderByModalProps) {
  const { colorsZolt, fontsZolt, typography } = useThemeContext().theme;
  const { setSortType } = useSort();
  const { trackScreenView, trackLogEvent } = useAnalytics();

  // An effect event reads the latest category without making it a dependency, so a new category
  // doesn't report an open sheet again. The filter drops a missing category: "catalogo" gives
  // "catalogo/ordenacao", and none gives "ordenacao" without a leading slash.
  const reportShown = useEffectEvent(
    () => void trackScreenView('page_view', [contentEventCategory, 'ordenacao'].filter(Boolean).join('/')),
  );
  useEffect(() => {
    if (visible) reportShown();
  }, [visible]);

  // Copies only name and value, so other fields on a list item go no further. The sort is set
  // before onClose runs, and the report isn't awaited.
  function choose({ name, value }: SortType) {
    setSortType({ name, value });
    onClose({ name, value });
    void trackLogEvent('ordenacao', 'clique:opcao', name);
  }

  // The wrapper around onClose drops whatever the sheet might pass, so a mere closing can't look
  // like a choice.
  return (
    <ModalView closeHeader titleHeader={title} visible={visible} onClose={() => onClose()}>
      <SelectList
        disableSelectAll
        multiSelect={false}
        items={options}
        id="value"
        name="name"
        testIdOrigin="modalOrdenar"
        onChangeText={choose}
        style={{ width: '100%' }}
        styleContainerEachItem={{
          width: '100%',
          minHeight: 56,
          borderBottomWidth: 2,
          borderColor: colorsZolt.greys.grey2,
        }}
        textStyle={{
          fontFamily: fontsZolt.regular,
          fontSize: typography.h4.size,
          lineHeight: typography.h4.lineHeight,
          color: colorsZolt.greys.grey8,
        }}
      />
    </ModalView>
  );
}
