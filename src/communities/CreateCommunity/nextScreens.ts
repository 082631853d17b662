import type { AppNavigation } from '@/core/navigationRef';

import {
  CREATE_COMMUNITY_DEFAULT_PROPS,
  CREATE_COMMUNITY_ITEM_IDS as ITEMS,
  CREATE_COMMUNITY_STEPS as STEPS,
  PRIVATE_COMMUNITY,
  PUBLIC_COMMUNITY,
} from '../constants';
import type { CommunityRequest, CreateStep } from '../types';

/** What a step of the wizard has chosen. */
export interface StepMessage {
  id: (typeof ITEMS)[keyof typeof ITEMS];
  data?: CommunityRequest;
}

/** What each step gets of the wizard. */
export interface StepProps {
  navigation: AppNavigation;
  onPress: (message: StepMessage) => void;
  /** Forgets what has been gathered. */
  clear: () => void;
}

interface NextScreen {
  /** The step that follows. */
  step?: CreateStep;
  /** What the new community takes of the message. */
  getData?: (data?: CommunityRequest) => CommunityRequest | undefined;
  /** An operation of the wizard's. */
  action?: '_finish';
}

const own: NextScreen['getData'] = (data) => data;

/** Where each choice leads. */
export const NEXT_SCREENS_CONFIG: Partial<Record<StepMessage['id'], NextScreen>> = {
  [ITEMS.communityType]: {
    step: STEPS.communityType,
    getData: (CREATE_COMMUNITY_DEFAULT_PROPS as Record<string, NextScreen['getData']>)[
      ITEMS.communityType
    ],
  },
  [ITEMS.publicCommunity]: {
    step: STEPS.communityName,
    getData: () => ({ type: PUBLIC_COMMUNITY }),
  },
  [ITEMS.privateCommunity]: {
    step: STEPS.communityName,
    getData: () => ({ type: PRIVATE_COMMUNITY }),
  },
  [ITEMS.publicCommunityName]: { step: STEPS.joinExisting, getData: own },
  [ITEMS.privateCommunityName]: { step: STEPS.communityDescription, getData: own },
  [ITEMS.communityDescription]: { step: STEPS.image, getData: own },
  [ITEMS.image]: { step: STEPS.image, getData: own },
  [ITEMS.finalize]: { getData: own },
  [ITEMS.created]: { action: '_finish' },
};
