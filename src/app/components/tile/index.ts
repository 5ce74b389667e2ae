export { Tile, TileImageBackgroundStyled, TileStyled } from './Tile';
