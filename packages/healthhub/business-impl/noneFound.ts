/** What there is to say of each list of the store step that comes without anything in it */
export const noneFound = {
  storeSearchresults: 'Nenhuma loja foi localizada, tente novamente com outro filtro',
  storeSelectionResults: 'Nenhum horario disponível',
  storesStatesResults: 'Não foi possível localizar os estados',
  storesCitiesResults: 'Não foi possível localizar as cidades',
  storesDistrictsResults: 'Não foi possível localizar os bairros',
};
