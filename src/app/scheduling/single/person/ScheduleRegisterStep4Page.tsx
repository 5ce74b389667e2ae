import { View } from 'react-native';
import { Root, Scroll } from '~/app/components/layout';
import { ANALYTICS_STRINGS } from '~/app/core/analytics';
import { Navigation } from '~/app/core/navigation';
import type { PageParams } from '~/app/core/page';
import { HeaderTitle } from '../../dashboard/HeaderTitle';
import { SchedulesCard } from '../../dashboard/SchedulesCard';
import { AnimatedCircleHeader, sendScheduleEvent, useStepVisit, withRecord } from '../../parts';

/** Asks for whom the booking is. */
export const ScheduleRegisterStep4Page = withRecord('store', PersonStep);

function PersonStep(params: PageParams<'ScheduleRegisterStep4Page'>) {
  const { store, analyticsScheduleType } = params;
  const screenName = `/${analyticsScheduleType}/escolha_tipo_agendamento`;
  const { REGISTER } = ANALYTICS_STRINGS.SCHEDULE;
  useStepVisit(screenName, isBack => REGISTER(isBack, analyticsScheduleType).STEP_4.MODAL.EVENT_NAME);

  const choose = (forMe: boolean) => () => {
    const label = forMe ? 'agendar_pessoal' : 'agendar_terceiros';
    sendScheduleEvent('selecao_pessoal', { screenName, category: 'tipo_agendamento', label });
    Navigation.showModal('ScheduleRegisterStep4Modal', { ...params, forMe });
  };
  return (
    <Root>
      <Scroll>
        <AnimatedCircleHeader
          title="Tipo de agendamento"
          subtitle="Selecione se o agendamento será para você ou para outra pessoa."
          stepNumber={4}
          numberOfSteps={4}
        />
        <HeaderTitle isInset>Agendamento para</HeaderTitle>
        <View style={{ paddingHorizontal: 16 }}>
          <SchedulesCard isActive cardType="forMe" onPress={choose(true)} />
          {String(store.flag_version_api) === '0' && (
            <SchedulesCard isActive cardType="forOther" onPress={choose(false)} />
          )}
        </View>
      </Scroll>
    </Root>
  );
}
