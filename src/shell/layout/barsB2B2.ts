export { HeaderV2 } from '@/shell/header/HeaderV2';
export { TabBar2Body } from '@/shell/tab-bar/b2b2/TabBar2Body';
