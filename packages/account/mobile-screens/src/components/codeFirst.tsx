import type { ScreenComponent, ScreenProps } from '@zq-bc/ports';
import { ChannelsScreen } from '../flows/ChannelsScreen';

/** A screen that follows a request for a code. Whom a link leads here without one gets to ask for it first. */
export const codeFirst = (Screen: ScreenComponent, needs: string, isForgotPasswordFlow?: boolean) =>
  function CodeFirst(props: ScreenProps<Record<string, unknown>>) {
    const { route } = props;
    if (route.params?.[needs]) return <Screen {...props} />;
    return <ChannelsScreen route={{ ...route, params: { isForgotPasswordFlow, ...route.params } }} />;
  };
