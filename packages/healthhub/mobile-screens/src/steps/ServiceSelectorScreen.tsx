import { CardInformative, ListItem } from '@zq-bc/design-system';
import { Loaded, Rows, type ScreenProps, ScreenTitle, useLoaded, useRefInject } from '@zq-bc/ports';
import { useState } from 'react';
import { Step } from '../components/Step';
import { StepHeader } from '../components/StepHeader';

/** Step one: which service is booked. */
export function ServiceSelectorScreen({ route }: ScreenProps<'healthhub/service-selector'>) {
  const controller = useRefInject('ServiceSelectionController');
  const normalizer = useRefInject('Normalizer');
  const [chosenId, choose] = useState(controller.getSavedAppointment().get('serviceId'));
  const { data: username } = useLoaded(() => controller.getUsername());
  const { category, categoryName } = route.params;
  const load = useLoaded(() => controller.getServices(category));
  // What was chosen before may not be offered any more.
  const chosen = load.data?.find(({ id }) => id === chosenId);
  const goOn = () => {
    controller.analyticsLogEventContinue();
    controller.continue();
  };
  return (
    <Step controller={controller} next={{ disabled: !chosen, onPress: goOn }}>
      <StepHeader
        step={1}
        title={username ? `Olá, ${username.split(' ')[0]}!` : 'Olá!'}
        subtitle="Agende para você e quem mais quiser."
      />
      <ScreenTitle size={18}>{categoryName || 'Escolha o serviço'}</ScreenTitle>
      <Loaded load={load} empty="Não há serviços deste tipo para agendar agora.">
        {services => (
          <Rows role="radiogroup">
            {services.map(service => {
              const { id, name, formatTime, formatValue } = service;
              const press = () => {
                controller.analyticsLogEventSelect(name);
                void controller.setService(id, name, formatTime, formatValue);
                choose(id);
              };
              return (
                <ListItem
                  key={id}
                  testID={normalizer.testID(name)}
                  label={name}
                  description={service.description ?? undefined}
                  secondaryText={formatValue ?? undefined}
                  radioProps={{ selected: id === chosenId, onPress: press }}
                  onPress={press}
                />
              );
            })}
          </Rows>
        )}
      </Loaded>
      {chosen?.disable_foreign && (
        <CardInformative
          fullWidth
          color="informative"
          iconName="zqicon-info-circle"
          numberOfLabelLines={3}
          label="Este serviço não está disponível em todas as regiões."
        />
      )}
    </Step>
  );
}
