export { AnimatedAssetImage, AssetImage, type AssetImageProps, type AssetSize } from './AssetImage';
