import { useState } from 'react';

import { closeScreen } from '@/core/closeScreen';
import { withLogic } from '@/core/logic';
import type { ScreenProps } from '@/core/navigationRef';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { useSubmit } from '@/core/hooks/useSubmit';
import { useTranslator } from '@/core/hooks/useTranslator';
import { replaceAllBr } from '@/core/utils/parsers';

import * as actions from '../actions';
import { FIELDS, PRIVATE_COMMUNITY, PUBLIC_COMMUNITY } from '../constants';
import * as selectors from '../selectors';
import type { Community, CommunityRequest, Id } from '../types';

export interface EditCommunityProps extends Pick<ScreenProps, 'navigation' | 'route'> {
  communityId: Id;
}

const entriesOf = (community: Partial<Community> = {}): CommunityRequest => ({
  picture: community.groupImageURL,
  name: community.name,
  description: community.description && replaceAllBr(community.description),
  type: community.type,
});

/** The picture that the platform has is not sent back to it. */
const isUploaded = (picture?: string | null) => Boolean(picture?.startsWith('http'));

export const WithEditCommunityBase = withLogic(function useEditCommunity({
  communityId,
  navigation,
  route,
}: EditCommunityProps) {
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  const community = useAppSelector((state) => selectors.getSingleCommunity(state, communityId));
  const [entries, setEntries] = useState(() => entriesOf(community));
  const change = (fields: CommunityRequest) => setEntries((held) => ({ ...held, ...fields }));
  const { isSending, send } = useSubmit(() => closeScreen({ navigation, route }), { navigation });
  const { type } = entries;
  return {
    i18n,
    entries,
    isSaving: isSending,
    isPublic: type !== PRIVATE_COMMUNITY,
    changeName: (name: string) => change({ [FIELDS.NAME]: name }),
    changeDescription: (description: string) => change({ [FIELDS.DESCRIPTION]: description }),
    changePicture: (_base64?: string, picture?: string) => change({ [FIELDS.PICTURE]: picture }),
    togglePublic: () =>
      change({ [FIELDS.TYPE]: type === PRIVATE_COMMUNITY ? PUBLIC_COMMUNITY : PRIVATE_COMMUNITY }),
    save() {
      const { picture, ...others } = entries;
      const body = isUploaded(picture) ? others : entries;
      send(() => dispatch(actions.editCommunity(body, community?.id ?? communityId)));
    },
  };
});
