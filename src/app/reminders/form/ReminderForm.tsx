import { useSubmission } from '@zq-bc/ports';
import { type ReactNode, useRef, useState } from 'react';
import { View } from 'react-native';
import { Button } from '~/app/components/button';
import { DateTimePickerField } from '~/app/components/date-time-picker-field';
import { InputLabelOverField } from '~/app/components/field-label';
import { Form, type FormHandle, type FormSubmitResult, Validators } from '~/app/components/form';
import { HBox, VSeparator } from '~/app/components/layout';
import { PickerField } from '~/app/components/picker-field';
import { TextField } from '~/app/components/text-field';
import { addTestId } from '~/app/core/format';
import { useQuery } from '~/app/core/query';
import { Localized } from '~/app/core/texts';
import { styled, useLargeText } from '~/app/core/theme';
import { firstDose, joinClock } from '../state/formClock';
import {
  productOf,
  type Reminder,
  type ReminderInput,
  type ReminderLooks,
  type ReminderSuggestion,
} from '../state/Reminder';
import { ModalEdit } from './ModalEdit';
import { ModalRebuyDate } from './ModalRebuyDate';
import { ReminderHeader } from './ReminderHeader';
import { Switch } from './Switch';
import { withNotices } from './withNotices';

/** A product as the search hands it over; one that was only suggested there has no more than a SKU and a name. */
export interface ReminderProduct {
  sku?: number | null;
  skuString?: string | null;
  name?: string | null;
  brand?: string | null;
  packageQty?: string | null;
}

export interface ReminderFormProps {
  /** The reminder that is edited, or what the back end suggests for the product. */
  reminder?: Reminder | ReminderSuggestion | null;
  product?: ReminderProduct;
  onSubmit: (input: ReminderInput) => Promise<void>;
  loading: boolean;
  submitButtonLabel: string;
  /** Keeps the hour of the reminder; else the first dose comes in an hour. */
  isInitialHoursCrescent?: boolean;
  /** Stands above the button. */
  children?: ReactNode;
}

interface FormData {
  dosage: string;
  interval: string;
  pharmaceuticalForm: string;
  startDate: Date;
  startHour: Date;
}

const days = () => ({ value: 3, label: Localized.strings.reminder.days });
const SOME = '[1-9]';

/** Asks how a product is taken, from when on, and what the customer wants to be told. */
export function ReminderForm(props: ReminderFormProps) {
  const { reminder, product, onSubmit, loading, submitButtonLabel, isInitialHoursCrescent, children } = props;
  const { form: texts, automationTestId } = Localized.strings;
  const { startDate, dosage, aspect, interval, intervalType, startHour, ...wishes } = texts.reminder;
  const ids = automationTestId.reminder.createForm;

  const form = useRef<FormHandle>(null);
  const [start] = useState(() => firstDose(reminder, isInitialHoursCrescent));
  const [unit, setUnit] = useState(reminder?.intervalType ?? days());
  const [isRebuyReminder, setRebuyReminder] = useState(reminder?.isRebuyReminder ?? true);
  const [isUsageReminder, setUsageReminder] = useState(reminder?.isUsageReminder ?? true);
  const [looks, setLooks] = useState<ReminderLooks>({});
  const [isEditingLooks, setEditingLooks] = useState(false);
  const [asked, setAsked] = useState<ReminderInput>();
  const [isSaving, run] = useSubmission();
  const isLarge = useLargeText();
  // Colours and shapes have the same ids, which the cache would mix up.
  const options = useQuery('reminder-options', undefined, { fetchPolicy: 'no-cache' });
  const units = options.data?.reminderOptions.intervalTypes ?? [unit];

  const read = (data: FormData): ReminderInput => ({
    productId: (reminder ? productOf(reminder) : product?.sku || product?.skuString) ?? '',
    dosage: Number(data.dosage),
    pharmaceuticalForm: data.pharmaceuticalForm,
    interval: Number(data.interval),
    intervalType: unit,
    startDate: joinClock(data.startDate, data.startHour),
    isRebuyReminder,
    isUsageReminder,
    isConfirmed: true,
    ...looks,
  });
  const submit = ({ data, error }: FormSubmitResult<FormData>) => {
    if (loading || Object.keys(error).length > 0) return;
    void run(async () => {
      await withNotices(isUsageReminder);
      await onSubmit(read(data));
    });
  };

  const askRebuyDate = () => {
    const { data, isComplete } = form.current?.peek() ?? {};
    if (isComplete) setAsked(read(data as FormData));
    // Shows what is missing.
    else void form.current?.getFormData();
  };

  return (
    <Form ref={form} onSubmit={submit}>
      <Form.Scroll keyboardAware>
        <ReminderHeader {...{ reminder, product, looks }} onEdit={() => setEditingLooks(true)} />
        <Content>
          <Form.Field
            name="startDate"
            initialValue={start}
            editable={!loading}
            validators={[Validators.IsDate(texts.birthdate.pattern)]}
            validationPlaceholder={startDate.description}
          >
            <InputLabelOverField label={startDate.label}>
              <DateTimePickerField
                mode="date"
                minDateTime={new Date(1900, 0, 1)}
                {...addTestId(ids.dateSelectorField)}
              />
            </InputLabelOverField>
          </Form.Field>
          <HBox>
            <HBox.Item>
              <Form.Field
                name="dosage"
                initialValue={String(reminder?.dosage || 1)}
                editable={!loading}
                validators={[Validators.regexValidate('required', dosage.required, SOME)]}
              >
                <InputLabelOverField label={dosage.label}>
                  <TextField type={TextField.Type.Numeric} maxLength={3} {...addTestId(ids.quantityField)} />
                </InputLabelOverField>
              </Form.Field>
            </HBox.Item>
            <HBox.Separator />
            <HBox.Item double={!isLarge}>
              <Form.Field
                name="pharmaceuticalForm"
                initialValue={reminder?.pharmaceuticalForm || aspect.placeholder}
                editable={false}
              >
                <InputLabelOverField label={aspect.label}>
                  <TextField {...addTestId(ids.quantityUnitField)} />
                </InputLabelOverField>
              </Form.Field>
            </HBox.Item>
          </HBox>
          <HBox>
            <HBox.Item>
              <Form.Field
                name="interval"
                initialValue={String(reminder?.interval || 1)}
                editable={!loading}
                validators={[Validators.regexValidate('required', interval.required, SOME)]}
              >
                <InputLabelOverField label={interval.label}>
                  <TextField type={TextField.Type.Numeric} maxLength={3} {...addTestId(ids.intervalField)} />
                </InputLabelOverField>
              </Form.Field>
            </HBox.Item>
            <HBox.Separator />
            <HBox.Item double={!isLarge}>
              <InputLabelOverField label={intervalType.label}>
                <PickerField
                  items={units}
                  value={unit.value}
                  loading={options.loading}
                  disabled={loading || options.loading}
                  onValueChange={value => setUnit(units.find(known => known.value === value) ?? unit)}
                  {...addTestId(ids.intervalUnitField)}
                />
              </InputLabelOverField>
            </HBox.Item>
          </HBox>
          <HBox>
            <HBox.Item>
              <Form.Field
                name="startHour"
                initialValue={start}
                editable={!loading}
                validators={[Validators.Required(startHour.required)]}
              >
                <InputLabelOverField label={startHour.label}>
                  <DateTimePickerField mode="time" {...addTestId(ids.hourSelectorField)} />
                </InputLabelOverField>
              </Form.Field>
            </HBox.Item>
            <HBox.Separator />
            <HBox.Item />
          </HBox>
          <Switch
            {...wishes.remindMeToBuy}
            value={isRebuyReminder}
            onSwitchChange={setRebuyReminder}
            onLinkTap={askRebuyDate}
            {...addTestId(ids.switchRemenderToBuy)}
          />
          <Switch
            {...wishes.remindMeToTake}
            value={isUsageReminder}
            onSwitchChange={setUsageReminder}
            {...addTestId(ids.switchRemenderToUse)}
          />
          {children ?? <VSeparator />}
          <Form.Submit>
            <Button.Primary
              expanded
              text={submitButtonLabel}
              loading={loading || isSaving}
              {...addTestId(ids.buttonCreate)}
            />
          </Form.Submit>
        </Content>
      </Form.Scroll>
      <ModalRebuyDate asked={asked} onClose={() => setAsked(undefined)} />
      <ModalEdit
        visible={isEditingLooks}
        options={options}
        selectedOptions={{ aspect: reminder?.aspect, color: reminder?.color, ...looks }}
        onClose={() => setEditingLooks(false)}
        onSave={setLooks}
      />
    </Form>
  );
}

const Content = styled(View)(({ spacing }) => ({ padding: spacing.gutter, gap: spacing.small }));
