import axios from 'axios';

import { getBaseUrl } from '@/core/sessionRecord';

import type { ReactionEmoji } from './types';

export const getReactionEmojis = () => axios.get<ReactionEmoji[]>(getBaseUrl('emojis'));
