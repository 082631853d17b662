/*
 * Gathers sso and takeStart in one object for other features.
 */
import { sso } from './services/sso';
import { takeStart } from './services/starts';

export const services = { sso, takeStart };
