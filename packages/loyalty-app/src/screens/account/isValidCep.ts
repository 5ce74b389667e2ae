/** Checks a postal code as it is typed. One that isn't complete yet isn't wrong. */
export function isValidCep(cep: string, report: (message: string, isWrong: boolean) => void): void {
  if (!cep) report('O campo CEP é obrigatório', true);
  else if (/^(\d)\1{4}-\1{3}$/.test(cep)) report(INVALID_CEP, true);
  else report('', false);
}

export const INVALID_CEP = 'O CEP informado é inválido. Por favor, preencha novamente';
