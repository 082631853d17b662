import { merge } from '../../merge';

export const texts = merge(require.context('.', false, /\.json$/));
