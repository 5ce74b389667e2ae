import { useEffect, useEffectEvent, useState } from 'react';
import { query } from '~/app/core/graphql';
import { FlashMessageService, FlashMessageType } from '~/app/core/messages';
import { useClosePage } from '~/app/core/navigation';
import type { Combo } from './combo';

const GONE = 'Desculpe. Combo de desconto não existe mais.';

/**
 * The combo that the page was opened with, brought up to date. The page closes when the combo is gone, and when nothing
 * is known of it.
 */
export function useCombo(opened: Partial<Combo>): Partial<Combo> {
  const [combo, setCombo] = useState(opened);
  const { id = '' } = opened;
  const isUnknown = !opened.sku;
  const closePage = useEffectEvent(useClosePage());
  useEffect(() => {
    let current = true;
    void query('search-combo-by-id', { id }, { fetchPolicy: 'no-cache' }).then(answer => {
      if (!current) return;
      if (answer?.searchComboById) {
        setCombo(answer.searchComboById);
        return;
      }
      if (answer || isUnknown) closePage();
      if (answer) FlashMessageService.show({ message: GONE, type: FlashMessageType.Error }, true);
    });
    return () => {
      current = false;
    };
  }, [id, isUnknown]);
  return combo;
}
