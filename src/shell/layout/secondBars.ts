export { HeaderV2 } from '@/shell/header/HeaderV2';
export { TabBar2Body } from '@/shell/tab-bar/second-family/TabBar2Body';
