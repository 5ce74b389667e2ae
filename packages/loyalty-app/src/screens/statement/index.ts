export { Extract } from './Extract';
export { PointsValidity } from './PointsValidity';
