export { type TabBarProps, TabPages } from './TabPages';
