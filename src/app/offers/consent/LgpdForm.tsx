import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { Button } from '~/app/components/button';
import { Form } from '~/app/components/form';
import { DividerGray, VSeparator } from '~/app/components/layout';
import { RadioItem } from '~/app/components/radio-item';
import { Touchable } from '~/app/components/touchable';
import { Body, BodyBold, H3 } from '~/app/components/typography';
import { addTestId } from '~/app/core/format';
import { Navigation } from '~/app/core/navigation';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { consentNames, type LgpdRecord } from './LgpdProvider';
import { pictureOf, type Topic, topicParams } from './topics';

interface LgpdFormProps {
  /** The customer came to change something, and sees all questions at once. */
  isMenu: boolean;
  defaultValues?: LgpdRecord | null;
  loading: boolean;
  /** Gets the answers, and those that the form began with. Without answers the customer accepts everything. */
  onSubmit: (answers: LgpdRecord | undefined, shown: LgpdRecord) => void;
}

/** A topic with the way to what stands behind it. */
const TopicItem = ({ topic, title }: { topic: Topic; title: string }) => (
  <TopicRow
    accessibilityLabel={`${title}: ${Localized.strings.lgpdInfoDetail.header}`}
    onPress={() => Navigation.push('LgpdInfoDetailPage', topicParams(topic))}
  >
    <AssetImage value={pictureOf(topic)} size="medium" />
    <H3 style={{ flex: 1 }}>{title}</H3>
    <AssetImage value="icon.atomic.chevronRight" size="xsmall" />
  </TopicRow>
);

function Question({ name, label, value }: { name: string; label: string; value?: string | null }) {
  const { accept, notAccept } = Localized.strings.lgpd.form;
  const { buttonAccept, buttonNotAccept } = Localized.strings.automationTestId.lgpd;
  return (
    <View>
      <VSeparator small />
      <BodyBold>{label}</BodyBold>
      <Form.Field name={name} initialValue={value ?? undefined}>
        <Pair>
          <View style={{ flex: 1 }}>
            <RadioItem
              noGutter
              id="S"
              label={accept}
              accessibilityLabel={`${label}: ${accept}`}
              {...addTestId(buttonAccept(name))}
            />
          </View>
          <View style={{ flex: 1 }}>
            <RadioItem
              noGutter
              id="N"
              label={notAccept}
              accessibilityLabel={`${label}: ${notAccept}`}
              {...addTestId(buttonNotAccept(name))}
            />
          </View>
        </Pair>
      </Form.Field>
    </View>
  );
}

const Group = ({ children }: { children: ReactNode }) => (
  <View>
    {children}
    <VSeparator />
    <DividerGray />
  </View>
);

/** The six questions in their three groups. New customers may also accept all of it at once. */
export function LgpdForm({ isMenu, defaultValues, loading, onSubmit }: LgpdFormProps) {
  const [isOpen, setOpen] = useState(isMenu);
  const [shown] = useState(defaultValues ?? {});
  const texts = Localized.strings.lgpd.form;
  const { topics } = texts;
  const ask = (name: keyof LgpdRecord, label: string) =>
    isOpen && <Question name={name} label={label} value={shown[name]} />;
  return (
    <Form
      onSubmit={({ data }) =>
        onSubmit(Object.fromEntries(consentNames.map(name => [name, data[name]])), shown)
      }
    >
      <Group>
        <TopicItem topic="communication" title={topics.communication} />
        {isOpen && <Body>{texts.radioCommunication}</Body>}
        {ask('sms', texts.sms)}
        {ask('email', texts.email)}
        {ask('telefone', texts.phone)}
        {ask('notificacao_app', texts.notification)}
      </Group>
      <Group>
        <TopicItem topic="pbm" title={topics.pbm} />
        {ask('pbm', texts.radioPbm)}
      </Group>
      <Group>
        <TopicItem topic="zivo" title={topics.zivo} />
        {ask('site_app_farmacia', texts.radioZivo)}
      </Group>
      <VSeparator height={24} />
      {!isMenu && (
        <>
          <Button.CallToAction
            expanded
            text={texts.acceptAll}
            loading={loading}
            onTap={() => onSubmit(undefined, shown)}
          />
          <VSeparator />
        </>
      )}
      {isOpen ? (
        <Form.Submit>
          <Button.Secondary expanded text={texts.save} loading={loading} />
        </Form.Submit>
      ) : (
        <Button.Secondary expanded text={texts.choose} onTap={() => setOpen(true)} />
      )}
    </Form>
  );
}

const TopicRow = styled(Touchable)({
  minHeight: 72,
  flexDirection: 'row',
  alignItems: 'center',
  gap: 16,
});
const Pair = styled(View)({ flexDirection: 'row', gap: 8 });
