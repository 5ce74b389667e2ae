/** Whether an answer has prices in it: whatever is on sale names the one that it had before. */
export type GivesPrices<Data> = Data extends readonly (infer Item)[]
  ? GivesPrices<NonNullable<Item>>
  : Data extends object
    ? 'oldPrice' extends keyof Data
      ? true
      : true extends { [Key in keyof Data]: GivesPrices<NonNullable<Data[Key]>> }[keyof Data]
        ? true
        : false
    : false;
