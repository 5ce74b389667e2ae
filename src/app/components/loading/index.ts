export { Loading, SmallLoading } from './Loading';
