/*
 * Loads the user and works out a standing, on which everything else depends. Members go on to the
 * route the host asked for and new users to the code verification, both by replacing this screen.
 * Any other standing stays here with a message and its buttons. While the standing is open, or the
 * screen is about to be replaced, the waiting view is shown.
 */
import { StackActions } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { knowsRoute } from '../../core/navigation';
import { useMain } from '../../providers/MainProvider';
import { useParams } from '../../providers/ParamsProvider';
import { useUser } from '../../providers/UserProvider';
import type { ScreenProps } from '../../routes/family';
import { Message } from '../../routes/Message';
import { fromHost } from '../../routes/rules';
import { Waiting } from '../../routes/Waiting';
import { loadBalance } from '../../store/balance';
import { dispatch } from '../../store/store';
import { type Standing, standingOf } from './standing';

/**
 * "member" and "new" are excluded because they lead to another screen; a further standing without
 * a text here fails the type check.
 */
const messages: Record<Exclude<Standing, 'member' | 'new'>, { title: string; text: string }> = {
  underWay: {
    title: 'Recebemos seu pedido',
    text: 'Seu cadastro na Zolt está em andamento. Em breve seus pontos aparecem aqui.',
  },
  stopped: {
    title: 'Seu cadastro não está ativo',
    text: 'Para usar a Zolt, fale com a Central de Ajuda Zolt.',
  },
  refused: {
    title: 'Sua sessão na Zolt terminou',
    text: 'Volte para a loja e abra a Zolt novamente.',
  },
  unknown: {
    title: 'Não foi possível carregar seus dados',
    text: 'Verifique sua conexão e tente novamente.',
  },
};

/** The first screen: looks up who has come, and leads on from there. */
export function Greeting({ route, navigation }: ScreenProps) {
  const { initialRoute, initialRouteParams, onGoBack } = useParams();
  const { user, getUser } = useUser();
  const { memberNumberContext } = useMain();
  const [isLoading, setIsLoading] = useState(true);
  // Undefined during each load, so a retry passes through undefined. The effect on standing
  // therefore runs again even if the outcome is the same as before.
  const standing = isLoading ? undefined : standingOf(user);

  const load = async () => {
    setIsLoading(true);
    await getUser();
    setIsLoading(false);
  };
  const begin = useEffectEvent(() => {
    // Most who come are members, and want to see their points.
    dispatch(loadBalance(memberNumberContext));
    // Not chained to the balance: both requests are under way together.
    void load();
  });
  useEffect(() => begin(), []);

  /** Another screen may lie over this one by now, and stays. */
  const giveWayTo = (name: string, params: object) =>
    navigation.dispatch({
      ...StackActions.replace(name, params),
      source: route.key,
      target: navigation.getState().key,
    });

  const leadOn = useEffectEvent(() => {
    // A route the app does not know falls back to Home.
    const name = knowsRoute(initialRoute) ? initialRoute : 'Home';
    // fromHost is spread last, so the host's own parameters cannot override its fields.
    if (standing === 'member') giveWayTo(name, { ...initialRouteParams, ...fromHost });
    else if (standing === 'new') giveWayTo('CodeVerification', fromHost);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: once it is known who has come
  useEffect(() => leadOn(), [standing]);

  // Also narrows the type: below this line standing is a key of messages.
  if (!standing || standing === 'member' || standing === 'new') return <Waiting />;
  const ways: Partial<Record<Standing, [string, () => void]>> = {
    unknown: ['Tentar novamente', () => void load()],
    stopped: ['Ligar para a Zolt', () => navigation.navigate('SupportPhone')],
  };
  // Undefined for "underWay" and "refused", which then offer just the way back to the shop;
  // "unknown" and "stopped" get their own button first.
  const way = ways[standing];
  const back: [string, () => void] = ['Voltar para a loja', onGoBack];
  return <Message {...messages[standing]} actions={way ? [way, back] : [back]} />;
}
