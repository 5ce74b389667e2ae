import { Container } from '~/app/core/container';
import { Navigation } from '~/app/core/navigation';
import { type User, UserProvider } from '~/app/core/session';
import { ZoltProvider } from '~/app/loyalty';
import { ZivoUseCase } from '~/app/offers';
import type { LoginRoute } from './loginParams';

/** What follows once the session is open, step by step. Whoever left the login meanwhile wants none of it. */
export async function finishLogin({ key, params = {} }: LoginRoute, user: User): Promise<void> {
  if (!Navigation.close(key)) return;
  params.onSuccess?.(user);

  const offer = params.zivo?.code;
  if (offer && Container.get(UserProvider).getToken()) {
    const isActivated = await Container.get(ZivoUseCase)
      .activate(offer)
      .then(Boolean, () => false);
    if (!isActivated) return;
  }

  const loyalty = Container.get(ZoltProvider);
  if (loyalty.state.fromZoltCard) loyalty.navigateZolt();
}
