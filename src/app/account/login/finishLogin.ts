import { Container } from '~/app/core/container';
import { Navigation } from '~/app/core/navigation';
import { type User, UserProvider } from '~/app/core/session';
import { ZoltProvider } from '~/app/loyalty';
import type { LoginRoute } from './loginParams';
import { ZivoUseCase } from './ZivoUseCase';

/** What follows once the session is open, each step after the one before. */
export async function finishLogin({ key, params = {} }: LoginRoute, user: User): Promise<void> {
  Navigation.close(key);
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
