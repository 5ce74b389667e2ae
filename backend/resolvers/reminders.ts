/*
 * Answers a customer's questions about medicine reminders and keeps the records in
 * `context.state.reminders`. Creating and updating both pass through `toReminder`, which checks
 * the doses, looks the product up and works out the dates, so that nothing is stored before those
 * steps succeed. Updating and removing start from `findReminder`, which ties a record to the
 * customer behind the token. The suggestion, the options and the rebuy date need no customer and
 * store nothing.
 */
import { findProduct } from '../data/products.ts';
import { colors, type ReminderRecord } from '../data/reminders.ts';
import { serviceError } from '../errors.ts';
import { medicines } from '../pictures/drawMedicine.ts';
import { clockOf, findDates, intervalTypes, unitOf } from '../reminders/reminderDates.ts';
import type {
  IntervalType,
  MutationCreateReminderArgs,
  MutationRemoveReminderArgs,
  MutationUpdateReminderArgs,
  QueryReminderRebuyDateArgs,
  QueryReminderSuggestionArgs,
  Reminder,
  ReminderInput,
  ReminderSuggestion,
} from '../schema.generated.ts';
import type { Context } from './Context.ts';
import { requireCustomer } from './customerOf.ts';

type Doses = Pick<ReminderInput, 'dosage' | 'interval' | 'intervalType' | 'startDate'>;

/** Gives the interval's unit by its full name. */
function check({ dosage, interval, intervalType, startDate }: Doses): IntervalType {
  const unit = intervalTypes.find(({ value }) => value === intervalType.value);
  // The negated comparisons refuse NaN as well as zero and negative amounts; `dosage <= 0` would
  // let NaN through.
  if (!unit || !(dosage > 0) || !(interval > 0) || Number.isNaN(Date.parse(startDate)))
    throw serviceError('Confira a quantidade, o intervalo e a data do lembrete.');
  // The entry of our own list is returned, so the label that gets stored doesn't depend on what
  // the client sent beside the value.
  return unit;
}

function toReminder(input: ReminderInput, old?: Reminder): Omit<Reminder, 'reminderId'> {
  const intervalType = check(input);
  const productIdString = input.productIdString ?? String(input.productId ?? '');
  const product = findProduct(productIdString);
  if (!product) throw serviceError('Este produto não existe mais.');
  const { aspect, color } = input;
  // Later keys win: the product's name, brand and quantity and the computed dates replace whatever
  // the input holds under those names. A missing aspect or color falls back to that of the old
  // reminder, and stays undefined for a new one.
  return {
    ...input,
    productIdString,
    productName: product.name,
    productBrand: product.brand,
    productQuantity: product.packageQty,
    intervalType,
    ...findDates(input, product),
    aspect: aspect ?? old?.aspect,
    color: color ?? old?.color,
  };
}

/**
 * Someone else's reminder gets the same answer as one that doesn't exist. The record itself is
 * returned, not a copy: `updateReminder` writes into it and `removeReminder` finds it by identity.
 */
function findReminder(
  reminderId: number,
  token: string | null | undefined,
  context: Context,
): ReminderRecord {
  const { user } = requireCustomer({ token }, context);
  const found = context.state.reminders.find(
    reminder => reminder.reminderId === reminderId && reminder.customerId === user.id,
  );
  if (!found) throw serviceError('Este lembrete não existe mais.');
  return found;
}

/** What the package counts: "30 comprimidos" are taken one by one, a syrup by the spoon. */
function reminderSuggestion({
  productId,
  productIdString,
}: QueryReminderSuggestionArgs): ReminderSuggestion | null {
  const product = findProduct(productIdString ?? productId);
  if (!product?.substance) return null;
  const unit = unitOf(product);
  // The starting proposal is one dose a day: 5 for a product counted in ml, 1 for any other unit.
  return {
    productId: product.sku,
    productIdString: String(product.sku),
    productName: product.name,
    productBrand: product.brand,
    productQuantity: product.packageQty,
    dosage: unit === 'ml' ? 5 : 1,
    pharmaceuticalForm: unit,
    interval: 1,
    intervalType: { value: 3, label: 'Dias' },
    startDate: clockOf(Date.now()),
    isRebuyReminder: true,
    isUsageReminder: true,
    isConfirmed: false,
  };
}

export const reminderQueries = {
  listReminder: (asked: { token?: string | null }, context: Context): Reminder[] => {
    const { user } = requireCustomer(asked, context);
    return context.state.reminders.filter(({ customerId }) => customerId === user.id);
  },
  reminderSuggestion,
  reminderOptions: (_asked: object, { origin }: Context) => ({
    intervalTypes,
    colors,
    aspects: medicines.map(({ name, label }, index) => ({
      id: String(index + 1),
      value: `${origin}/pictures/medicines/${name}.svg`,
      label,
    })),
  }),
  reminderRebuyDate({ reminderRebuyDate: asked }: QueryReminderRebuyDateArgs): string {
    check(asked);
    const { rebuyDates, endDate } = findDates(asked, findProduct(asked.productId));
    // When the dates hold no rebuy day, the end of the treatment stands in for it.
    return rebuyDates[0] ?? endDate;
  },
};

export const reminderMutations = {
  createReminder({ reminder, token }: MutationCreateReminderArgs, context: Context): Reminder {
    const { user } = requireCustomer({ token }, context);
    // `toReminder` runs before `nextId`, so a refused input uses up no id.
    const created = { ...toReminder(reminder), reminderId: context.state.nextId(), customerId: user.id };
    context.state.reminders.push(created);
    return created;
  },
  updateReminder({ reminderId, reminder, token }: MutationUpdateReminderArgs, context: Context): Reminder {
    const found = findReminder(reminderId, token, context);
    // The arguments are worked out first, so if `toReminder` throws, the stored record stays as it
    // was. Otherwise it changes in place and keeps its position in the list.
    return Object.assign(found, toReminder(reminder, found));
  },
  removeReminder({ reminderId, token }: MutationRemoveReminderArgs, context: Context): boolean {
    const found = findReminder(reminderId, token, context);
    context.state.reminders = context.state.reminders.filter(other => other !== found);
    return true;
  },
};
