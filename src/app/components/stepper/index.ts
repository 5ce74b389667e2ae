export { Stepper, type StepperProps } from './Stepper';
export { StepperButton } from './StepperButton';
