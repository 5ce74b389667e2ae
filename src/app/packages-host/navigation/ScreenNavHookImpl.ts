import { useNavigation, usePreventRemove } from '@react-navigation/native';
import type { ScreenNavHook } from '@zq-bc/ports';
import { mayClose, useClosePage, usePageKey } from '~/app/core/navigation';
import { useFocusEffect, useVisitEffect } from '~/app/core/page';

export class ScreenNavHookImpl implements ScreenNavHook {
  readonly useClosePage = useClosePage;
  readonly useVisitEffect = useVisitEffect;
  readonly useFocusEffect = useFocusEffect;

  useLeaveQuestion(isDue: boolean, ask: (leave: () => void) => void): void {
    const navigation = useNavigation();
    const key = usePageKey();
    usePreventRemove(isDue, ({ data: { action } }) => {
      if (mayClose(key)) ask(() => navigation.dispatch(action));
    });
  }
}
