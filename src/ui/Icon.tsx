import { DefaultIconSet } from '@/theme';

export { DefaultIconSet as Icon };
