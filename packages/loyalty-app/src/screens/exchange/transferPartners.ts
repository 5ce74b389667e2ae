/** Partners whose points can be turned into the programme's. */
export const transferPartners = {
  bexo: {
    name: 'bexo',
    imageLink: '/file/general/logo-bexo_300x300px-01.png',
    linkUrl: 'vunn-bexo',
    title: 'Transferir pontos Bexo',
    id: 1,
  },
};
