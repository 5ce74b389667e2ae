const place = (isPharmacy?: boolean) => (isPharmacy ? 'farmácia' : 'loja');

const plural = (count: number, one: string, many: string) => (count === 1 ? one : many);

export const buyAndPickUp = {
  missing: (count: number) => `${count} ${count === 1 ? 'produto indisponível' : 'produtos indisponíveis'}`,
  chosen: (filter: string) => `${filter}, selecionado`,
  pageTitle: 'Retirar na loja',
  pharmacy: 'Farmácia',
  change: 'Alterar',
  choosePharmacy: 'Farmácia escolhida!',
  updateCart: 'Sua cesta foi ajustada ao estoque da loja',
  acceptAndContinue: 'Aceitar e continuar',
  chooseAnotherStore: 'Escolher outra loja',
  searchForStores: 'Buscar lojas',
  searchOtherAddress: 'Buscar outro endereço',
  closeToMe: 'Perto de mim',
  capitalizedOpenMapButton: 'Ver mapa',
  someProductMissing: 'Alguns produtos estão em falta',
  unvailableBuyAndPickUp: 'Indisponível nesta loja',
  partialStock: (quantity: number) =>
    `${quantity} ${plural(quantity, 'unidade disponível', 'unidades disponíveis')}`,
  excludingFromCart: 'Vai sair da sua cesta',
  reducingTo: (cartQuantity: number, stock: number) => `De ${cartQuantity} para ${stock} na sua cesta`,
  adjustCart: {
    title: 'Esta loja não tem todos os produtos da sua cesta',
    subtitle: 'Veja o que muda na sua compra:',
    infoAdjustCart: 'Ao continuar, ajustamos sua cesta ao estoque da loja.',
  },
  closestStoresSection: {
    title: (section: number, count = 0, isPharmacy = false) => {
      if (section === 1) return `Outras ${place(isPharmacy)}s próximas`;
      const s = count > 1 ? 's' : '';
      return `${count} ${place(isPharmacy)}${s} próxima${s}`;
    },
  },
  showMoreStores: { label: (count: number | string) => `Ver mais ${count}` },
  filterButtons: { allPharmacy: 'Todas as farmácias', allItems: 'Com todos os itens' },
  askActiveUserLocation: {
    title: 'Encontre a loja mais perto',
    description: 'Ative sua localização para ver onde retirar sua compra.',
    icon: 'icon.custom.buyAndPickup.buyAndPickupMaps',
    failed: 'Não encontramos sua localização. Veja nos ajustes do aparelho se ela está ativada.',
  },
  searchByZipcode: {
    title: 'Onde você quer retirar?',
    description: 'Digite o CEP para ver as lojas mais próximas.',
  },
  searchByRegion: {
    title: 'Onde você quer retirar?',
    description: 'Escolha o bairro para ver as farmácias mais próximas.',
  },
  regionRequired: 'Escolha uma opção',
  noRegionFound: 'Não encontramos lojas com esse nome.',
  activateLocationButtonText: 'Ativar localização',
  searchNearestStoresByLocation: (isPharmacy?: boolean) =>
    `Buscar ${place(isPharmacy)} pela minha localização`,
  searchNearestStoresByZipcode: (isPharmacy?: boolean) =>
    isPharmacy ? 'Buscar farmácia por bairro' : 'Buscar loja por CEP',
  changeZipcodeTitle: (isPharmacy?: boolean) => `${isPharmacy ? 'Farmácias' : 'Lojas'} perto de`,
  neiborhood: {
    title: (text: string) => `Farmácias perto de ${text}`,
    cep: (button: string) => `${button} bairro`,
  },
  stateInputLabel: 'Estado',
  cityInputLabel: 'Cidade',
  districtInputLabel: 'Bairro',
  storeNotFoundWarning: (icon: string, isPharmacy?: boolean) =>
    icon === 'icon.custom.buyAndPickup.buyAndPickupMaps'
      ? `Buscar ${place(isPharmacy)} pela minha localização`
      : `Buscar ${place(isPharmacy)} por endereço`,
  notFoundStoreWarning: {
    title: (isPharmacy?: boolean) => `Não encontramos ${place(isPharmacy)}s perto de você`,
    titleWithoutStock: 'Nenhuma farmácia por perto tem todos os itens da sua cesta',
    titleNeighborhood: 'Não encontramos farmácias neste bairro',
    subtitle: 'Que tal buscar de outro jeito?',
  },
  unavailableProducts: {
    title: (store: string, count: number) =>
      `${count} ${plural(count, 'produto não está disponível', 'produtos não estão disponíveis')} em ${store}`,
    subtitle: 'Se quiser retirar nesta loja, remova da cesta:',
    confirmRemoveText: 'Quer continuar assim mesmo?',
    confirmRemoveButton: (count: number) => `Remover ${count} ${plural(count, 'produto', 'produtos')}`,
    mapWarning: (isNotSelectable: boolean, missing: number) =>
      isNotSelectable
        ? 'Nenhum produto da sua cesta nesta loja'
        : `${missing} ${plural(missing, 'produto em falta', 'produtos em falta')}`,
  },
  adjustment: {
    title: 'O valor será ajustado:',
    from: 'De',
    to: 'Para',
  },
  noProduct: 'Nenhum produto disponível',
};
