export const globalAddress = {
  labelAddress: 'Onde você quer receber?',
  badgePrincipal: 'Principal',
  buttonLabelEdit: 'Alterar',
  buttonLabelInsert: 'Inserir CEP',
  toolTip: {
    label: 'Escolha onde receber',
    subText: 'Com o seu CEP, mostramos preços, estoque e prazos da sua região.',
    button: 'Entendi',
  },
  location: { myLocation: 'Minha localização', activateLocation: 'Usar minha localização' },
  bottomSheet: {
    title: 'Onde você quer receber?',
    myAddresses: 'Ver meus endereços',
    addressList: {
      labelAddressFound: 'Endereço encontrado',
      labelListAddress: 'Meus endereços',
      failed: 'Não conseguimos carregar seus endereços.',
    },
  },
  bottomSheetAdjustAddress: {
    textPrimary: 'Confirme o endereço para receber sua compra',
    textPrimaryMoreThanOne: (zipCode: string) => `Você tem mais de um endereço com o CEP ${zipCode}`,
    textSecondaryMoreThanOne: 'Escolha em qual deles quer receber.',
    buttonContinue: 'Continuar',
    buttonChangeAddress: 'Escolher outro endereço',
  },
  automationTestId: { tooltip: 'global-address-tooltip', closeTooltipButton: 'global-address-tooltip-close' },
};
