export { AlertComponent } from './AlertComponent';
export { BlockingLoading } from './BlockingLoading';
export { Button } from './Button';
export { getToastMessage, GlobalToast, Toast } from './GlobalToast';
export { Icon } from './Icon';
export { Input } from './Input';
export { Text } from './Text';
