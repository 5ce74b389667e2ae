export {
  AnimatedAssetImage,
  ASSET_POINTS,
  AssetImage,
  type AssetImageProps,
  type AssetSize,
} from './AssetImage';
export { paint } from './paint';
