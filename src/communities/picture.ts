import type { ImageSource } from 'expo-image';

import { getImageProp } from '@/core/utils/images';

import type { Community } from './types';

/** A community's picture, or the one that stands for groups without any. */
export const pictureOf = (community?: Community) =>
  getImageProp(community?.groupImageURL || community?.imageURL) as ImageSource;

/** One of those who invited the member: the first. */
export const inviterOf = (community?: Community) => [community?.invitedBy ?? []].flat()[0];
