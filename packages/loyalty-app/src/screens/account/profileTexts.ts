export const genders = {
  FEMALE: 'Feminino',
  MALE: 'Masculino',
  TRANSGENDER: 'Transgênero',
  OTHER: 'Não listado',
  UNKNOWN: 'Prefiro não responder',
} as const;

/** Somebody may have left the question open, which the programme tells with a null. */
export const formatGender = (gender?: string | null): string | undefined =>
  gender === null ? genders.UNKNOWN : (genders as Record<string, string | undefined>)[gender ?? ''];

/** "+55 (11) 9 8765-4321" */
export const formatPhone = (phone?: string | null): string | undefined =>
  phone?.replace(/(\d{2})(\d{2})(\d)(\d{4})(\d{4})/, '+$1 ($2) $3 $4-$5');
