import { HelpNotice } from './HelpNotice';
import { pictures } from './pictures';

/** The programme lacks something that signing in needs. */
export const IncompleteMemberError = () => (
  <HelpNotice picture={pictures.IncompleteMember} title="Atualize o seu cadastro" />
);
