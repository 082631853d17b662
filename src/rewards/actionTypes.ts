/*
 * Builds the action types of the rewards state, all under one prefix that keeps them apart from
 * equally named types elsewhere. Types for requests go through `createActionTypes`, and the
 * actions hand the result to `request` or read its `NAME` to remove a stored error. Types for
 * plain actions are bare strings.
 */
import { createActionTypes } from '@/core/requests';

import { NAME } from './constants';

const PREFIX = NAME.toUpperCase();
/**
 * The prefix is `REWARDS`, so `typesOf('GET_LEVELS')` passes on `REWARDS/GET_LEVELS`.
 */
const typesOf = (verb: string) => createActionTypes(`${PREFIX}/${verb}`);

export const GET_REWARDS = typesOf('GET_REWARDS');
export const GET_HEROS = typesOf('GET_HEROS');
export const GET_REWARDS_PRODUCTS = typesOf('GET_REWARDS_PRODUCTS');
export const GET_REWARDS_PRODUCT = typesOf('GET_REWARDS_PRODUCT');
export const REDEEM_REWARDS_PRODUCT = typesOf('REDEEM_REWARDS_PRODUCT');
export const GET_REWARDS_TRANSACTIONS = typesOf('GET_REWARDS_TRANSACTIONS');
export const GET_REWARDS_ORDERS = typesOf('GET_REWARDS_ORDERS');
export const GET_REWARDS_ORDER = typesOf('GET_REWARDS_ORDER');
export const GET_REWARDS_CATEGORIES = typesOf('GET_REWARDS_CATEGORIES');
export const GET_LEVELS = typesOf('GET_LEVELS');
export const GET_ACHIEVEMENTS = typesOf('GET_ACHIEVEMENTS');
export const GET_UPCOMING_ACHIEVEMENTS = typesOf('GET_UPCOMING_ACHIEVEMENTS');
export const GET_REWARD_REDEMPTION_TOKEN = typesOf('GET_REWARD_REDEMPTION_TOKEN');
export const GET_SHIPPING_ADDRESS = typesOf('GET_SHIPPING_ADDRESS');
export const GET_EARNPARTNERS_PARTNERS = typesOf('GET_EARNPARTNERS_PARTNERS');
export const GET_EARNPARTNERS_PARTNER = typesOf('GET_EARNPARTNERS_PARTNER');
export const GET_EARNPARTNERS_CATEGORIES = typesOf('GET_EARNPARTNERS_CATEGORIES');
export const UPDATE_EARNPARTNERS_LINK = typesOf('UPDATE_EARNPARTNERS_LINK');

/**
 * Clearing sends no request, so this string goes straight into an action's `type`, without the set
 * that `createActionTypes` makes.
 */
export const CLEAR_REWARD_REDEMPTION_TOKEN = `${PREFIX}/CLEAR_REWARD_REDEMPTION_TOKEN`;
export const CLEAR_REDEEM_REWARD_ORDER_ID = `${PREFIX}/CLEAR_REDEEM_REWARD_ORDER_ID`;
/** Credentials come back from the phone's key chain. */
export const RECALL_CREDENTIALS = `${PREFIX}/RECALL_CREDENTIALS`;
