export const queries = {};
export const mutations = {};
