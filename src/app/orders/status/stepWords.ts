/** Read aloud before a step of an order, whose colour alone shows how far it is. */
export const stepWords = {
  done: 'Concluído:',
  current: 'Etapa atual:',
  next: 'Próxima etapa:',
};
