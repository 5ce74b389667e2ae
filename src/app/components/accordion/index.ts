export { Accordion } from './Accordion';
export { AccordionGroupStyled as AccordionGroup, AccordionTitle } from './accordionStyled';
