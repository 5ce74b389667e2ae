import type { Mutation, Query } from '../schema.generated.ts';
import { accountMutations, accountQueries } from './accounts.ts';
import { addressMutations, addressQueries } from './addresses.ts';
import { adherenceMutations, adherenceQueries } from './adherence.ts';
import { benefitMutations, benefitQueries } from './benefits.ts';
import type { Resolvers } from './Context.ts';
import { campaignQueries } from './campaigns.ts';
import { cardMutations, cardQueries } from './cards.ts';
import { caregiverMutations, caregiverQueries } from './caregivers.ts';
import { cartMutations, cartQueries } from './cart.ts';
import { catalogueMutations, catalogueQueries } from './catalogue.ts';
import { clubQueries } from './club.ts';
import { deliveryQueries } from './delivery.ts';
import { feedbackMutations } from './feedback.ts';
import { homeQueries } from './home.ts';
import { loyaltyMutations, loyaltyQueries } from './loyalty.ts';
import { missionMutations, missionQueries } from './missions.ts';
import { offerMutations, offerQueries } from './offers.ts';
import { orderMutations, orderQueries } from './orders.ts';
import { passwordMutations } from './passwords.ts';
import { paymentQueries } from './payments.ts';
import { prescriptionMutations } from './prescriptions.ts';
import { programmeMutations, programmeQueries } from './programmes.ts';
import { reminderMutations, reminderQueries } from './reminders.ts';
import { schedulingMutations, schedulingQueries } from './scheduling.ts';
import { searchQueries } from './search.ts';
import { sessionMutations, sessionQueries } from './sessions.ts';
import { storeLocatorQueries } from './storeLocator.ts';
import { storeQueries } from './stores.ts';
import { subscriptionCartMutations } from './subscriptionCart.ts';
import { subscriptionPackageMutations, subscriptionPackageQueries } from './subscriptionPackage.ts';
import { subscriptionMutations, subscriptionQueries } from './subscriptions.ts';
import { treatmentMutations } from './treatments.ts';

export const queries: Resolvers<Query> = {
  ...accountQueries,
  ...adherenceQueries,
  ...caregiverQueries,
  ...addressQueries,
  ...benefitQueries,
  ...campaignQueries,
  ...cardQueries,
  ...cartQueries,
  ...catalogueQueries,
  ...clubQueries,
  ...deliveryQueries,
  ...homeQueries,
  ...loyaltyQueries,
  ...missionQueries,
  ...offerQueries,
  ...orderQueries,
  ...paymentQueries,
  ...programmeQueries,
  ...reminderQueries,
  ...schedulingQueries,
  ...searchQueries,
  ...sessionQueries,
  ...storeLocatorQueries,
  ...storeQueries,
  ...subscriptionPackageQueries,
  ...subscriptionQueries,
  tagging: () => true,
};

export const mutations: Resolvers<Mutation> = {
  ...accountMutations,
  ...adherenceMutations,
  ...caregiverMutations,
  ...addressMutations,
  ...benefitMutations,
  ...cardMutations,
  ...cartMutations,
  ...catalogueMutations,
  ...feedbackMutations,
  ...loyaltyMutations,
  ...missionMutations,
  ...offerMutations,
  ...orderMutations,
  ...passwordMutations,
  ...prescriptionMutations,
  ...programmeMutations,
  ...reminderMutations,
  ...schedulingMutations,
  ...sessionMutations,
  ...subscriptionCartMutations,
  ...subscriptionMutations,
  ...subscriptionPackageMutations,
  ...treatmentMutations,
};
