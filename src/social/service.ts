import axios from 'axios';

import { getBaseUrl } from '@/app/session';

import type { ReactionEmoji } from './types';

export const getReactionEmojis = () => axios.get<ReactionEmoji[]>(getBaseUrl('emojis'));
