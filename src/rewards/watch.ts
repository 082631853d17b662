import { getBaseUrl, global } from '@/core/sessionRecord';
import { t } from '@/i18n';
import { Platform } from '@/platform/os';
import { onWatchNear, sendToWatch, type WatchMessage } from '@/platform/watch';

import type { CompanyLevel, UserLevels } from './types';

/** A message that doesn't arrive is followed by the next one, and nobody waits for it. */
async function send(message: WatchMessage): Promise<void> {
  if (Platform.OS !== 'ios') return;
  await sendToWatch(message).catch((error: Error) =>
    console.log('No message to the watch:', error.message),
  );
}

function getEarnString(
  score: string | number,
  levelScore: number,
  points: number,
  rewardName?: string,
): string {
  if (!rewardName || !levelScore) return '';
  const isReached = Number(score) >= levelScore && score !== 0;
  return isReached ? t('reachedHighestLevel') : `${t('earn')} ${points} ${rewardName}`;
}

const sendSession = () => send({ 'tavlin-token': global.token, baseURL: getBaseUrl('') });
let isFollowed = false;

/** What the companion app on a paired watch is told. */
export const appleWatchHelper = {
  /** Gives it the session that it reads the member's progress with, and again when it comes within reach. */
  async sendAuthTokenAndSubdomainToWatch(): Promise<void> {
    if (!isFollowed && Platform.OS === 'ios') onWatchNear(() => void sendSession());
    isFollowed = true;
    await sendSession();
  },

  /** Gives it the way to the next level. */
  sendUserLevelToWatch(
    levels: UserLevels,
    externalRewardsName: string | undefined,
    nextCompanyLevel: CompanyLevel | null | undefined,
  ): Promise<void> {
    const { scoreForPeriod = '0', nextLevelName, currentLevelName } = levels;
    const levelScore = Number(nextCompanyLevel?.score) || 0;
    const externalRewardPoints = nextCompanyLevel?.externalRewardPoints ?? 0;
    return send({
      nextLevel: levels.nextLevel ?? '',
      scoreForPeriod,
      levelScore,
      nextLevelName: nextLevelName || currentLevelName || '0',
      externalRewardsName: externalRewardsName ?? '',
      externalRewardPoints,
      earnString: getEarnString(
        scoreForPeriod,
        levelScore,
        externalRewardPoints,
        externalRewardsName,
      ),
    });
  },
};
