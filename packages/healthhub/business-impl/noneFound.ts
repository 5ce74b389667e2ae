/** What there is to say when the store step finds no position, or a list comes without anything in it */
export const noneFound = {
  position: 'Ative a localização para ver as lojas mais perto de você.',
  storeSearchresults: 'Nenhuma loja foi localizada, tente novamente com outro filtro',
  storeSelectionResults: 'Nenhum horario disponível',
  storesStatesResults: 'Não foi possível localizar os estados',
  storesCitiesResults: 'Não foi possível localizar as cidades',
  storesDistrictsResults: 'Não foi possível localizar os bairros',
};
