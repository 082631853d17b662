export { ToolTipModal } from './ToolTipModal';
