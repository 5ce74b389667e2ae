interface ViewedItem {
  productId: string;
  productName: string;
  evgDescription: string;
  imageUrl: string;
  price: number;
  url: string;
}

/** Tells the campaign bridge what the customer looks at. Until the bridge is built nobody listens. */
export class ZqMcpProvider {
  viewItem(_item: ViewedItem): void {}
}
