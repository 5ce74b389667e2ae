export const CRASHLYTICS_STRINGS = {
  logType: {
    api: '[API]',
    error: '[ERROR]',
    event: '[EVENTO]',
    navigation: '[NAVEGAÇÃO]',
  },
  error: {
    analytics: {
      eventName: {
        name: '[ANALYTICS] - INVALID EVENT NAME STRING',
        details: {
          length: (current: number, minimum: number, maximum: number) =>
            `O nome do evento deve ter entre ${minimum} e ${maximum} caracteres. Quantidade atual: ${current}.`,
          char: 'O nome do evento possui caracteres inválidos.',
          prefix: 'O nome do evento utiliza um dos prefixos reservados.',
        },
      },
    },
    search: {
      invalidSuccessfulSearchResult: {
        name: '[GRAPHQL] - INVALID SUCCESSFUL SEARCH RESULT',
        details: "The GraphQL 'search' return doesn't have a truthy 'search' attribute.",
      },
    },
  },
};
