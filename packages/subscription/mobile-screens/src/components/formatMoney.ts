export const formatMoney = (value: number) => `R$ ${value.toFixed(2).replace('.', ',')}`;
