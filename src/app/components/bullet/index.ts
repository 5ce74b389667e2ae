export { Bullet, BulletItem, type BulletProps, BulletSize, BulletSizeHalf } from './Bullet';
