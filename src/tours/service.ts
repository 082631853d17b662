import axios from 'axios';

import { getBaseUrl } from '@/core/sessionRecord';

export const completeProductTour = (body: object) =>
  axios.put<unknown>(getBaseUrl('users/show_tour_done'), body);
