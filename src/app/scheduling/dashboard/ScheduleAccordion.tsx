import { Accordion, AccordionGroup } from '~/app/components/accordion';
import { styledText } from '~/app/components/typography';
import { Navigation } from '~/app/core/navigation';
import { dashboardEvents } from './dashboardEvents';

interface ScheduleAccordionProps {
  data: readonly { id: string; title: string; body: string }[];
}

const Question = styledText('small', 'regular', ({ color }) => ({ color: color.black }));

/** What customers ask about the services. The answers open in a sheet. */
export const ScheduleAccordion = ({ data }: ScheduleAccordionProps) => (
  <AccordionGroup isSchedule hasDivisor>
    {data.map(({ id, title, body }) => (
      <Accordion
        key={id}
        hasDivisor
        header={() => <Question>{title}</Question>}
        onHeaderTap={() => {
          dashboardEvents.questionOpened(title);
          Navigation.showOverlay('ScheduleBottomSheet', { title, description: body });
        }}
      />
    ))}
  </AccordionGroup>
);
