const table = `
Acre AC, Alagoas AL, Amapá AP, Amazonas AM, Bahia BA, Ceará CE, Distrito Federal DF, Espírito Santo ES, Goiás GO,
Maranhão MA, Mato Grosso MT, Mato Grosso do Sul MS, Minas Gerais MG, Pará PA, Paraíba PB, Paraná PR, Pernambuco PE,
Piauí PI, Rio de Janeiro RJ, Rio Grande do Norte RN, Rio Grande do Sul RS, Rondônia RO, Roraima RR, Santa Catarina SC,
São Paulo SP, Sergipe SE, Tocantins TO`;

/** The country's states, by name. */
export const stateBRArray = table.split(',').map(entry => {
  const text = entry.trim();
  return { name: text.slice(0, -3), abbreviation: text.slice(-2) };
});
