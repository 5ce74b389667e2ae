import { by, firstTestIds, ids } from './firstTestIds';

const campaign = (label: string, labelAux: string) => ({
  label,
  labelAux,
  accessibilityLabel: label,
  accessibilityLabelAux: labelAux,
});

/**
 * Marks for interface automation. The ones of controls that show only a picture, and of prices and tags, are
 * spoken as well, so they are written as phrases.
 */
export const automationTestId = {
  ...firstTestIds,
  bottomSheetBackdrop: 'bottom-sheet-backdrop',
  buttonCallToAction: by('button'),
  buyButton: 'Adicionar à cesta',
  iconEditAddress: 'Editar endereço',
  informativeIcon: 'informative-icon',
  passwordHidden: (isHidden: boolean) => (isHidden ? 'Mostrar senha' : 'Esconder senha'),

  forgotPassword: ids('forgotPassword', 'receiveSms', 'receiveEmail', 'buttonConfirm', 'buttonCall'),
  changePassword: ids(
    'changePassword',
    'currentPasswordField',
    'newPasswordField',
    'confirmNewPasswordField',
    'buttonSave',
  ),
  moreMenuPage: {
    changeProfileLink: 'moreMenu-changeProfileLink',
    menuItem: by('moreMenu'),
    switchOption: ({ label, activated }: { label: string; activated?: boolean }) =>
      `moreMenu-${label}-${activated ? 'on' : 'off'}`,
  },
  help: { helpItems: by('help') },
  contact: ids('contact', 'phone', 'email'),
  lgpd: { buttonAccept: by('lgpd-accept'), buttonNotAccept: by('lgpd-notAccept') },

  buyPage: { links: { categoryMore: 'home-categoryMore' } },
  categoryPage: { category: by('category'), subCategory: by('subCategory') },
  filterPage: {
    ...ids('filter', 'buttonApplyFilters', 'buttonClearFilter'),
    buttonCloseFilter: 'Fechar filtros',
    filterType: by('filterType'),
    filterItem: by('filterItem'),
  },

  productItem: {
    ...ids('product', 'cardClickableItem', 'productName', 'productQtd', 'productValue'),
    buttonStepperMinus: 'Diminuir quantidade',
    buttonStepperPlus: 'Aumentar quantidade',
  },
  cardProduct: {
    carouselProducts: 'Deslize para ver mais produtos',
    oldPrice: (label: string) => `Preço anterior: ${label}`,
    price: (label: string) => `Preço: ${label}`,
  },
  cardProductAccessibilityTagMechanics: {
    tagBenvira: 'Preço com o seu benefício',
    tagPbm: 'Preço com Desconto do Laboratório',
  },
  productDetailPage: {
    ...ids('productDetail', 'help', 'returnAndExchangeConditions', 'newProductPrice', 'oldProductPrice'),
    tagMechanics: (label: string) => label,
  },
  mechanicsBlackFriday: {
    heat: campaign('Esquenta', 'Black Friday'),
    blackfriday: campaign('Black', 'Friday'),
    cyberweek: campaign('Cyber', 'Week'),
  },

  cartPage: {
    ...ids('cart', 'cardClickableItem', 'inputCep'),
    buttonRemoveProduct: 'Remover produto',
    productDetails: ids('cart', 'subTotalPrice', 'discountPrice', 'deliveryPrice'),
  },
  checkoutPage: {
    coupon: ids('checkout', 'couponField', 'applyCoupon'),
    payments: ids('checkout', 'buttonSelectPaymentString', 'alertBox'),
    shippings: { deliveryButton: by('checkout-delivery') },
    productDetails: ids('checkout', 'subTotalPrice', 'discountPrice', 'deliveryPrice', 'totalPrice'),
    storeDetails: ids('checkout', 'storeName', 'storeAddress', 'openHours'),
  },
  creditCard: {
    ...ids('creditCard', 'buttonNewCreditCard', 'cardCreditCardItem'),
    creditCardForm: ids(
      'creditCard',
      'buttonUseNewCreditCart',
      'buttonUseOtherCreditCart',
      'selectInstallments',
    ),
  },
  address: ids(
    'address',
    'buttonChooseAddress',
    'buttonChooseOtherAddress',
    'buttonNewAddress',
    'cardAddress',
  ),
  addressCreate: {
    ...ids('addressForm', 'zipCode', 'street', 'district', 'city', 'state'),
    duplicateAddressInfo: ids(
      'addressCreate',
      'buttonUseThisAddress',
      'exitButtonWithoutSaving',
      'registerNewAddress',
    ),
  },
  addressList: 'address-list',

  orderListPage: ids('orderList', 'orderStatus'),
  orderDetailPage: ids(
    'orderDetail',
    'buttonAddCart',
    'cardClickableItem',
    'trackOrderButtonTimeline',
    'subTotalPrice',
    'deliveryPrice',
    'totalPrice',
    'cupomDiscount',
  ),
  billetComponent: ids('billet', 'billetNumber', 'copyNumber', 'downloadBillet'),
  pixComponent: ids('pix', 'pixNumber', 'copyCode'),

  benefit: ids('benefit', 'buttonBenefitNeedHelp'),
  pbm: {
    ...ids('pbm', 'pbmField', 'buttonApplyDiscount'),
    signUp: {
      ...ids(
        'pbmSignUp',
        'radioDoctorBoardTypeField',
        'doctorBoardNumberField',
        'radioDoctorStateField',
        'doctorNameField',
        'buttonSave',
      ),
      checkboxTerm: by('pbmSignUp-term'),
    },
  },
  zivo: ids('zivo', 'zivoBanner'),
  storeList: { buttonShowStoresMap: 'Ver lojas no mapa', buttonShowStoreList: 'Ver lojas em lista' },
  reminder: {
    ...ids('reminder', 'buttonCreateNewReminder'),
    createForm: ids(
      'reminder',
      'quantityField',
      'quantityUnitField',
      'intervalField',
      'intervalUnitField',
      'dateSelectorField',
      'hourSelectorField',
      'switchRemenderToBuy',
      'switchRemenderToUse',
      'buttonCreate',
    ),
  },
  scheduling: {
    ...ids('scheduling', 'buttonLeftTab', 'buttonRightTab', 'noSchedulingText'),
    cardServiceType: by('scheduling-service'),
    buttonStepsSchedule: by('scheduling-step'),
    stepTwo: ids(
      'scheduling',
      'buttonSelectDate',
      'searchStoreInput',
      'buttonUseMyLocation',
      'cardSelectStore',
    ),
  },
  zolt: {
    ...ids(
      'zolt',
      'buttonCall',
      'buttonChangePoints',
      'buttonCloseCompletedRegistrationZolt',
      'buttonCloseInformationReceivedZolt',
      'buttonCompleteRegister',
      'buttonFinishRegisterTermsZolt',
      'buttonGatherAndChange',
      'buttonOnClickTryAgain',
      'buttonParticipateZolt',
      'buttonProgram',
      'buttonRegisterOrSignIn',
      'buttonRegistrationStatus',
      'buttonSeeContact',
      'buttonSeeFaq',
      'buttonSeeProducts',
      'buttonSeeRegulation',
      'buttonToZolt',
      'buttonWhatIsZolt',
      'buttonZoltMissionMonth',
      'checkboxTerms',
    ),
    buttonCloseTerms: 'Fechar',
  },
};
