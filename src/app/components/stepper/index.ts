export { Stepper, type StepperHandle, type StepperProps } from './Stepper';
export { StepperButton } from './StepperButton';
