import core from './core.json';
import session from './session.json';
import kit from './kit.json';
import access from './access.json';
import tours from './tours.json';
import challengeModel from './challengeModel.json';
import tracking from './tracking.json';
import challengeCards from './challengeCards.json';
import challengeLists from './challengeLists.json';
import challengeDetails from './challengeDetails.json';
import challengeCreation from './challengeCreation.json';
import home from './home.json';
import feed from './feed.json';
import social from './social.json';
import points from './points.json';
import rewards from './rewards.json';
import devices from './devices.json';
import notifications from './notifications.json';
import onboarding from './onboarding.json';
import wellbeing from './wellbeing.json';
import content from './content.json';
import events from './events.json';
import communities from './communities.json';
import people from './people.json';
import settings from './settings.json';
import spare from './spare.json';

const texts: Record<string, string> = {
  ...core,
  ...session,
  ...kit,
  ...access,
  ...tours,
  ...challengeModel,
  ...tracking,
  ...challengeCards,
  ...challengeLists,
  ...challengeDetails,
  ...challengeCreation,
  ...home,
  ...feed,
  ...social,
  ...points,
  ...rewards,
  ...devices,
  ...notifications,
  ...onboarding,
  ...wellbeing,
  ...content,
  ...events,
  ...communities,
  ...people,
  ...settings,
  ...spare,
};

export default texts;
