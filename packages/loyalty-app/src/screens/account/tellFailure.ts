import { navigate } from '../../core/navigation';

/** Says what went wrong in the member's account, on a page that leads back here. */
export const tellFailure = (message: string): void =>
  navigate('GenericError', {
    title: 'Ops! Algo deu errado',
    message,
    tag: true,
    contentEventCategory: 'minha-conta',
  });

export const NOT_CHANGED = 'Não foi possível alterar esta informação. Tente novamente mais tarde.';
