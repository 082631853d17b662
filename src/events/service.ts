import axios from 'axios';

import { url } from '@/core/sessionRecord';

import type { Event } from './types';

export const joinEvent = (id: string | number, body: object) =>
  axios.post<Event>(url`memberships/events/${id}`, body);
