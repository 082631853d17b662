export interface Slide {
  titleSlug: string;
  descriptionSlug: string;
  /** A glyph's name; it also identifies the slide. */
  icon_image: string;
  iconSize?: number;
  /** Left offset of the slide's animation, relative to its width. */
  ml?: string | number;
  mlAndroid?: string;
}

const tavlin = (icon_image: string, name: string, more: Partial<Slide>): Slide => ({
  icon_image,
  titleSlug: `titleSlug.${name}`,
  descriptionSlug: `descriptionSlug.${name}`,
  ...more,
});

const fernwise = (icon_image: string, name: string): Slide => ({
  icon_image,
  iconSize: 90,
  titleSlug: `titleSlug.${name}`,
  descriptionSlug: 'descriptionSlug.none',
});

/** The welcome screen's slides by edition; editions without a list show the first one's. */
export const slides: Record<string, Slide[] | undefined> = {
  tavlin: [
    tavlin('leaf-heart', 'habits', { ml: 0 }),
    tavlin('bullseye-arrow', 'joinChallenge', { iconSize: 90, ml: '-14.28%', mlAndroid: '-25%' }),
    tavlin('chart-line', 'getSocial', { iconSize: 90, ml: '-28.56%', mlAndroid: '-50%' }),
  ],
  myfernwise: [
    fernwise('icon_Redeem', 'icon_redeem_text'),
    fernwise('Icon_Move', 'icon_move_text'),
    fernwise('icon_Rewards', 'icon_reward_text'),
    fernwise('Icon_Phone', 'icon_phone_text'),
  ],
};
