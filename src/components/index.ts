/** The parts that nearly every screen uses, under one name each. */
export { BaseImage } from './Image/BaseImage';
export { PreviewBaseImage } from './Image/PreviewBaseImage';
export { Card } from './Card/Card';
export { Tags } from './Card/Tags';
export { CustomTabView } from './Layout/CustomTabView';
export { ImmersionBar } from './Layout/ImmersionBar';
export { Icon } from './Icon/Icon';
export { LogInfo } from './Timeline/LogInfo';
export { Toast } from './Toast/Toast';
