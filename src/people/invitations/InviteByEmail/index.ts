export { InviteByEmail } from './InviteByEmail';
