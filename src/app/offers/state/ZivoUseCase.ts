import { Container } from '~/app/core/container';
import { mutateOrThrow } from '~/app/core/graphql';
import { UserProvider } from '~/app/core/session';
import { ZivoProvider } from './ZivoProvider';

/** Activates an offer for the customer. */
export class ZivoUseCase {
  async activate(zivoCode: string) {
    const answer = await mutateOrThrow(
      'activate-zivo',
      { zivoCode },
      {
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
    Container.get(ZivoProvider).updateZivoLists(answer);
    return answer;
  }
}
