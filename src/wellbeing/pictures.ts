/** The bands of the score, as a plant that grows. */
export const BAND_PICTURES = {
  excellent: require('../../assets/pictures/band-excellent.png') as number,
  very_good: require('../../assets/pictures/band-very-good.png') as number,
  good: require('../../assets/pictures/band-good.png') as number,
  fair: require('../../assets/pictures/band-fair.png') as number,
  poor: require('../../assets/pictures/band-poor.png') as number,
};
export const heartBubble = require('../../assets/pictures/heart-bubble.png') as number;
