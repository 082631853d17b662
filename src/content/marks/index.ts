export { BonusMark } from './BonusMark';
export { Bookmark } from './Bookmark';
export { PlayButton } from './PlayButton';
export { VideoBadge } from './VideoBadge';
