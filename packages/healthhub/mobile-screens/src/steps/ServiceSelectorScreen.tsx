import { CardInformative, ListItem } from '@zq-bc/design-system';
import {
  BrandText,
  Loaded,
  type RouteParams,
  Rows,
  type ScreenProps,
  useLoaded,
  useRefInject,
} from '@zq-bc/ports';
import { useState } from 'react';
import { Step } from '../widgets/Step';
import { StepHeader } from '../widgets/StepHeader';

/** Step one: which service is booked. */
export function ServiceSelectorScreen({ route }: ScreenProps<RouteParams<'healthhub/service-selector'>>) {
  const controller = useRefInject('ServiceSelectionController');
  const [chosen, choose] = useState(controller.getSavedAppointment().service);
  const { data: username } = useLoaded(() => controller.getUsername());
  const { category, categoryName } = route.params;
  return (
    <Step controller={controller} next={{ disabled: !chosen, onPress: () => controller.continue() }}>
      <StepHeader
        step={1}
        title={username ? `Olá, ${username.split(' ')[0]}!` : 'Olá!'}
        subtitle="Agende para você e quem mais quiser."
      />
      <BrandText isHeading size={18}>
        {categoryName || 'Escolha o serviço'}
      </BrandText>
      <Loaded
        load={() => controller.getServices(category)}
        empty="Não há serviços deste tipo para agendar agora."
      >
        {services => (
          <Rows role="radiogroup">
            {services.map(service => {
              const press = () => {
                controller.setService(service);
                choose(service);
              };
              return (
                <ListItem
                  key={service.id}
                  label={service.name}
                  description={service.description ?? undefined}
                  secondaryText={service.formatValue ?? undefined}
                  radioProps={{ selected: service.id === chosen?.id, onPress: press }}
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
