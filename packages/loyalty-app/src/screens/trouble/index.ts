export { ErrorStatus } from './ErrorStatus';
export { ExpiredSession } from './ExpiredSession';
export { FraudError } from './FraudError';
export { GenericError } from './GenericError';
export { IncompleteMemberError } from './IncompleteMemberError';
export { LimitChangeError } from './LimitChangeError';
export { Maintenance } from './Maintenance';
export { NewAppVersion } from './NewAppVersion';
