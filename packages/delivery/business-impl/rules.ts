interface Deliverable {
  cdSubCategoria?: number | string | null;
  /** The stripe on a medicine's box, a number or its digit. */
  codTarja?: number | string | null;
}

interface Place {
  street?: string | null;
  district?: string | null;
  city?: string | null;
  state?: string | null;
}

const THERMOLABILE = 573;

/** Has to stay cool on its way. */
export const isThermolabile = ({ cdSubCategoria }: Deliverable): boolean =>
  Number(cdSubCategoria) === THERMOLABILE;

/** Sold only with a prescription that stays with the pharmacy. */
export const isControlledMedicine = ({ codTarja }: Deliverable): boolean => [3, 4].includes(Number(codTarja));

/** Whether a postal code is that of a street or a town. Of one that nobody knows there is at most the code. */
export const isKnownPlace = (found?: Place | null): boolean =>
  Boolean(found && (found.street || found.district || found.city || found.state));
