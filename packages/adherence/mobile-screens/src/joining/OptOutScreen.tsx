import { Button } from '@zq-bc/design-system';
import { BrandText, Frame, useRefInject, useSubmission } from '@zq-bc/ports';
import { useState } from 'react';
import { ConfirmationSheet } from '../components/ConfirmationSheet';
import { Header } from '../components/Header';
import { useEvents } from '../components/useEvents';
import { useToldState } from '../components/useFlashMessage';
import { InformationRow } from '../support/InformationRow';

const title = {
  title: 'Descadastrar',
  accessibilityLabelTitle: 'título principal, descadastrar',
  testIDTitle: 'txt_descadastrar',
};

/** Lets a member leave the programme. */
export function OptOutScreen() {
  const controller = useRefInject('OptOutController');
  const send = useEvents('OptOut');
  const closePage = useRefInject('ScreenNavHook').useClosePage();
  const [, flashMessage] = useToldState(controller);
  const [isLeaving, submit] = useSubmission();
  const [isAsking, setAsking] = useState(false);
  const leave = async () => {
    send('OptOut');
    await controller.optOut();
  };
  const button = (
    <Button
      fullWidth
      styleType="conversion"
      label="Descadastrar"
      iconName="zqicon-delete"
      accessibilityLabel="descadastrar botão"
      testID="btn_descadastrar"
      onPress={() => setAsking(true)}
    />
  );
  return (
    <Frame header={<Header {...title} onBackPress={closePage} />} footer={button}>
      <BrandText
        isHeading
        size={20}
        accessibilityLabel="deseja se descadastrar do mais sorvexa"
        testID="txt_desejaDesc"
      >
        Deseja se descadastrar do + Sorvexa?
      </BrandText>
      <InformationRow
        icon="zqicon-calendar-month"
        text="Os lembretes vinculados aos seus medicamentos cadastrados serão excluídos"
        accessibilityLabel="os lembretes vinculados aos seus medicamentos cadastrados serão excluídos"
        testID="txt_lemb1"
      />
      <InformationRow
        icon="zqicon-coin-outline"
        text="A recompra de medicamentos cadastrados no + Sorvexa passará a não pontuar zolt"
        accessibilityLabel="a recompra de medicamentos cadastrados no mais sorvexa passará a não pontuar zolt"
        testID="txt_lemb2"
      />
      <InformationRow
        icon="zqicon-mail"
        text="As comunicações e dicas sobre saúde não serão mais enviadas por email ou sms."
        accessibilityLabel="as comunicações e dicas sobre saúde não serão mais enviadas por e-mail ou sms"
        testID="txt_lemb3"
      />
      {isAsking && (
        <ConfirmationSheet
          {...title}
          confirm={{ label: 'Descadastrar', testID: 'tbn_descadastra', onPress: () => void submit(leave) }}
          isBusy={isLeaving}
          notice={flashMessage}
          onClose={() => setAsking(false)}
        >
          <BrandText
            isStrong
            accessibilityLabel="tem certeza que deseja se descadastrar do mais sorvexa?"
            testID="txt_desejaDescadastrar"
          >
            Tem certeza de que deseja se descadastrar do + Sorvexa?
          </BrandText>
          <BrandText
            accessibilityLabel="ao se descadastrar você perderá o acesso aos benefícios oferecidos pelo serviço"
            testID="txt_vocePerdera"
          >
            Ao se descadastrar você perderá o acesso aos benefícios oferecidos pelo programa.
          </BrandText>
        </ConfirmationSheet>
      )}
    </Frame>
  );
}
