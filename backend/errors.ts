import { GraphQLError } from 'graphql';

/** The app knows an expired session by exactly this text. */
export const sessionExpired = () =>
  new GraphQLError('jwt expired', { extensions: { exception: { type: 'ServiceException', status: 401 } } });

/** An error whose message the app shows to the customer wherever it happens. */
export const serviceError = (message: string, details: object = {}) =>
  new GraphQLError(message, { extensions: { exception: { type: 'ServiceException', ...details } } });

/** An error that the screen that asked handles by itself. */
export const businessError = (message: string, details: object = {}) =>
  new GraphQLError(message, { extensions: { exception: { type: 'BusinessException', ...details } } });
