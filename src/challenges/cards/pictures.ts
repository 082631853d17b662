/** The app's own pictures on the cards. */
export const pictures = {
  brand: require('../../../assets/pictures/brand.png') as number,
  confetti: require('../../../assets/pictures/confetti.png') as number,
  crown: require('../../../assets/pictures/crown.png') as number,
  goal: require('../../../assets/pictures/goal.png') as number,
  /** A goal that has not been set. */
  goalUnset: require('../../../assets/pictures/goal-unset.png') as number,
  scoreArrow: require('../../../assets/pictures/score-arrow.png') as number,
  smartMode: require('../../../assets/pictures/smart-mode.png') as number,
  trophy: require('../../../assets/pictures/trophy.png') as number,
  trophyWithStar: require('../../../assets/pictures/trophy-star.png') as number,
};
