import { later } from '~/app/components/later';

/** The adherence programme. Its code comes when the section is near. */
export const AdherenceCard = later(() =>
  import('~/app/adherence/shared').then(module => module.ProgrammeSection),
);
