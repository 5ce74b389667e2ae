import { Container } from '~/app/core/container';
import { mutate, rethrow } from '~/app/core/graphql';
import { ZivoProvider } from './ZivoProvider';

/** Activates an offer for the customer. */
export class ZivoUseCase {
  async activate(zivoCode: string) {
    const answer = await mutate('activate-zivo', { zivoCode }, { onError: rethrow });
    if (answer) Container.get(ZivoProvider).updateZivoLists(answer);
    return answer;
  }
}
