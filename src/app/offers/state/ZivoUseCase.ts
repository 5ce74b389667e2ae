import { Container } from '~/app/core/container';
import { mutate, rethrow } from '~/app/core/graphql';
import { UserProvider } from '~/app/core/session';
import { ZivoProvider } from './ZivoProvider';

/** Activates an offer for the customer. */
export class ZivoUseCase {
  async activate(zivoCode: string) {
    const answer = await mutate(
      'activate-zivo',
      { zivoCode },
      {
        onError: rethrow,
        async whenLost(ask) {
          const { zivoSections } = await ask('list-zivo', {
            vucCode: Container.get(UserProvider).getVucCode(),
          });
          const offers = zivoSections?.flatMap(({ zivoList }) => zivoList ?? []);
          const isActive = offers?.some(({ code, isActivated }) => code === zivoCode && isActivated);
          return isActive ? { activateZivo: { code: zivoCode } } : undefined;
        },
      },
    );
    if (answer) Container.get(ZivoProvider).updateZivoLists(answer);
    return answer;
  }
}
