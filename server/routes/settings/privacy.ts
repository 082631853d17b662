import type { Caller } from '../../caller';
import { say } from '../../data/activities';
import { PRIVACY_ROWS } from '../../data/privacy';
import { notFound, Refusal } from '../../http';
import type { Platform } from '../../platform';
import { hide, isHidden, type PrivacyArea } from '../../shared/people';

const FIRST_ID = 21;

function present({ world, userId, language }: Caller) {
  return PRIVACY_ROWS.map(({ slug, ...texts }, index) => {
    const disabled = isHidden(world, userId, slug as PrivacyArea);
    const words = Object.entries(texts).map(([name, text]) => [name, say(text, language)]);
    return {
      privacyTypeId: FIRST_ID + index,
      slug,
      ...Object.fromEntries(words),
      disabled,
      value: disabled,
    };
  });
}

/** What others see of a member. */
export function registerPrivacy({ control, route }: Platform): void {
  const checkOwner = ({ userId }: Caller, id?: string) => {
    if (String(userId) !== id) throw new Refusal(403, 'forbidden', '', 'user');
  };
  const checkArea = (slug?: string) => {
    if (!PRIVACY_ROWS.some((row) => row.slug === slug)) throw notFound('privacy setting');
  };

  route('GET', 'users/:userId/privacy_settings', (caller, { params }) => {
    checkOwner(caller, params.userId);
    return present(caller);
  });
  route('GET', 'users/:userId/privacy_settings/:slug', (caller, { params }) => {
    checkOwner(caller, params.userId);
    checkArea(params.slug);
    return present(caller).filter(({ slug }) => slug === params.slug);
  });
  route('PUT', 'users/:userId/privacy_settings/:slug', (caller, { params, body }) => {
    checkOwner(caller, params.userId);
    checkArea(params.slug);
    const { privacyTypeSlug, value } = body;
    if (privacyTypeSlug !== params.slug || typeof value !== 'boolean') {
      throw new Refusal(400, 'invalid_field', '', 'privacyTypeSlug or value');
    }
    hide(caller.world, caller.userId, params.slug!, value);
    return {};
  });

  control('POST', 'privacy/:slug', ({ world, userId }, { body, params }) => {
    hide(world, userId, params.slug!, body.isHidden !== false);
    return {};
  });
}
