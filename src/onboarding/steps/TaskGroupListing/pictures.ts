/** What the app promises on its first page. */
export const pictures = {
  apple: require('../../../../assets/pictures/welcome_apple_2x.png') as number,
  medals: require('../../../../assets/pictures/welcome_medals_2x.png') as number,
  coins: require('../../../../assets/pictures/welcome_coins_2x.png') as number,
  trophy: require('../../../../assets/pictures/welcome_trophy_2x.png') as number,
};
