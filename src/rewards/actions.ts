import { request } from '@/app/request';

import { GET_REWARDS } from './actionTypes';
import * as service from './service';

export const getRewards = () => request(GET_REWARDS, service.getRewards);
