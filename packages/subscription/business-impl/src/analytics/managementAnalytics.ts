import type {
  EditSubscriptionEvent,
  ListSubscriptionEvent,
  SubscriptionDetailsEvent,
  SubscriptionHelpEvent,
} from '../../analyticsContracts';
import { AbstractAnalytics } from './AbstractAnalytics';
import {
  SubscriptionAnalyticsCategories as Categories,
  SubscriptionAnalyticsEvents as Events,
  SubscriptionAnalyticsLabels as Labels,
  SubscriptionAnalyticsScreens as Screens,
} from './vocabulary';

const { SCREEN_VIEW, INTERACTION, CLICK } = Events;

const view = (screenName: string) => () => ({ name: SCREEN_VIEW, params: { screenName } });

const press = (screenName: string, eventLabel: string) => () => ({
  name: INTERACTION,
  params: { screenName, eventCategory: Categories.SUBSCRIPTION, eventAction: CLICK, eventLabel },
});

/** A press with an event of its own. */
const named = (name: string, screenName: string, eventLabel = name, eventCategory = name) => {
  const params = { screenName, eventLabel, eventCategory, eventAction: CLICK };
  return () => ({ name, params });
};

export class ListSubscriptionAnalytics extends AbstractAnalytics<ListSubscriptionEvent> {
  protected readonly events = {
    getListSubscription: view(Screens.LIST_SUBSCRIPTIONS),
    goToDetails: press(Screens.LIST_SUBSCRIPTIONS, 'detalhes_assinaturas'),
    suspensionPaymentProblem: press(Screens.LIST_SUBSCRIPTIONS, 'revisar_pagamento'),
    suspensionAddressProblem: press(Screens.LIST_SUBSCRIPTIONS, 'atualizar_endereco'),
    suspensionAddressPaymentProblem: press(Screens.LIST_SUBSCRIPTIONS, 'revisar_assinatura'),
  };
}

const { SUBSCRIPTIONS_DETAILS } = Screens;

export class SubscriptionDetailsAnalytics extends AbstractAnalytics<SubscriptionDetailsEvent> {
  protected readonly events = {
    getSubscriptionDetails: view(SUBSCRIPTIONS_DETAILS),
    handleEditProducts: named(
      Events.SUBSCRIPTIONS_DETAILS_PRODUCTS_EDIT,
      SUBSCRIPTIONS_DETAILS,
      Labels.SUBSCRIPTIONS_DETAILS_PRODUCTS_EDIT,
      Categories.SUBSCRIPTIONS_DETAILS_PRODUCTS_EDIT,
    ),
    addressClick: named(Events.SUBSCRIPTIONS_DETAILS_ADDRESS_CHANGE, SUBSCRIPTIONS_DETAILS),
    paymentClick: named(
      Events.SUBSCRIPTIONS_DETAILS_PAYMENT_CHANGE,
      SUBSCRIPTIONS_DETAILS,
      Labels.SUBSCRIPTIONS_DETAILS_PAYMENT_CHANGE,
    ),
    needHelpClick: named(Events.SUBSCRIPTIONS_DETAILS_NEED_HELP, SUBSCRIPTIONS_DETAILS),
  };
}

export class SubscriptionDetailsNeedHelpAnalytics extends AbstractAnalytics<SubscriptionHelpEvent> {
  protected readonly events = {
    getSubscriptionDetailsNeedHelp: () => ({
      name: Screens.NEED_HELP_PAGE_OPENED,
      params: { screenName: Screens.NEED_HELP_PAGE },
    }),
    cancelClick: named(
      Events.NEED_HELP_PAGE_CANCEL_CLICK,
      Screens.NEED_HELP_PAGE,
      'subscriptionHelp_cancelar_assinatura',
    ),
  };
}

export class EditSubscriptionAnalytics extends AbstractAnalytics<EditSubscriptionEvent> {
  protected readonly events = {
    openEditSubscription: () => ({
      name: SCREEN_VIEW,
      params: { screenName: Screens.SUBSCRIPTIONS_EDIT, eventLabel: 'subscriptionProductsEdit_openScreen' },
    }),
    editProductRemove: press(Screens.SUBSCRIPTIONS_EDIT, 'subscriptionProductsEdit_remove_click'),
    editProductAdd: press(Screens.SUBSCRIPTIONS_EDIT, 'subscriptionProductsEdit_add_click'),
    editProductSave: press(Screens.SUBSCRIPTIONS_EDIT, 'subscriptionProductsEdit_save_click'),
    editProductModalSave: press(Screens.SUBSCRIPTIONS_EDIT, 'subscriptionProductsEdit_modalSave_click'),
    editProductModalExit: press(Screens.SUBSCRIPTIONS_EDIT, 'subscriptionProductsEdit_modalExit_click'),
  };
}
