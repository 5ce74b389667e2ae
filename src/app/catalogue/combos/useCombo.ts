import { useEffect, useEffectEvent } from 'react';
import { showError } from '~/app/core/messages';
import { useClosePage } from '~/app/core/navigation';
import { useQuery } from '~/app/core/query';
import { Localized } from '~/app/core/texts';
import type { Combo } from './combo';

/**
 * The combo that the page was opened with, brought up to date. The page closes when the combo is gone, and when nothing
 * is known of it.
 */
export function useCombo(opened: Partial<Combo>): Partial<Combo> {
  const { id = '', sku } = opened;
  const { data, error } = useQuery('search-combo-by-id', { id }, { fetchPolicy: 'no-cache' });
  const combo = data?.searchComboById;
  const isGone = data !== undefined && !combo;
  const isUnknown = error !== undefined && !sku;
  const closePage = useEffectEvent(useClosePage());
  useEffect(() => {
    if (isGone || isUnknown) closePage();
    if (isGone) showError(Localized.strings.catalogue.combo.gone, {}, true);
  }, [isGone, isUnknown]);
  return combo ?? opened;
}
