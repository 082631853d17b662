/**
 * Builds the app's screen names and paths as plain strings out of one frozen table of functions.
 * Where a route takes parameters, each one defaults to its own name behind a colon, so a single
 * template yields both the registered pattern and the path of one item. Arguments go into the text
 * as they are, with no lookup, check or URL encoding, so a value with a slash in it would add a
 * segment. The table keeps no state and its functions can be called in any order; the exported key
 * type is derived from it and follows its entries.
 */
type RouteParameter = string | number;

/**
 * Every screen's name. Called without arguments a route gives the name under which the screen is
 * registered, placeholders included; called with arguments, the path of one item.
 */
export const ROUTES = Object.freeze({
  // Core screens and modals
  home: () => '/',
  // A default stands in only for undefined: userProfile() and userProfile(undefined) both give
  // "/users/:id", while 0 gives "/users/0" and an empty text gives "/users/". An id that isn't
  // known yet therefore yields the pattern rather than an error, so callers need the id before
  // they build the path.
  userProfile: (id: RouteParameter = ':id') => `/users/${id}`,
  // Names of this dotted form have no leading slash and take no parameter, so the same text serves
  // for registering and for opening the screen. Whatever such a screen needs to know can't be read
  // from its name.
  toast: () => 'Core.Toast',
  selectModal: () => 'Core.SelectModal',
  actionSheet: () => 'Core.ActionSheetModal',
  webView: () => 'Core.WebView',
  infoModal: () => 'Core.InfoModal',
  helperModal: () => 'Core.HelperModal',
  deletionWarning: () => 'Core.DeletionWarning',
  appRatingAlerts: () => 'Core.AppRatingAlerts',
  noConnection: () => 'Core.NoConnection',
  createFlow: () => 'Core.CreateFlow',
  icon: () => 'Core.Icon',
  videoPlayer: () => 'Core.VideoPlayer',
  // Tabs and the plus button
  explore: () => '/explore',
  blank: () => '/blank',
  plusTab: () => 'Other.PlusTab',
  plusTabModal: () => 'Other.PlusTabModal',
  earnPointsInfo: () => 'Other.DashboardEarnPointsInfo',
  // Sign-in, sign-up and account
  welcome: () => '/welcome',
  signInFlow: () => '/signin-flow',
  // Extends the path of signInFlow by one segment: signInStep(2) gives "/signin-flow/2". The
  // prefix is written out in both entries, so a change to one has to be made in the other too.
  signInStep: (step: RouteParameter = ':step') => `/signin-flow/${step}`,
  signup: () => '/signup',
  // A different path from signup, "/sign-up" against "/signup". The steps of signupStep continue
  // the form without the hyphen, so the two entries can't be swapped for each other.
  signUpWeb: () => '/sign-up',
  signupStep: (step: RouteParameter = ':step') => `/signup/${step}`,
  signout: () => '/signout',
  resetPassword: () => '/reset-password',
  changePassword: () => '/change-password',
  linkAccounts: () => '/link-accounts',
  corporateAccountLink: () => '/link-corporate-account',
  corporateAccountLinkStep: (step: RouteParameter = ':step') => `/link-corporate-account/${step}`,
  generalLoggedIn: () => '/general-logged-in',
  generalLoggedOut: () => '/general-logged-out',
  renderPolicy: () => '/renderPolicy',
  employeeID: () => '/employeeID',
  // Feed, score and leaderboard
  feeds: () => '/feeds',
  feedCreate: () => '/feeds/create',
  feedDetailsEdit: (streamItemId: RouteParameter = ':streamItemId') =>
    `/feeds/${streamItemId}/edit`,
  // The id takes the same place as the fixed word of feedCreate: feedDetails('create') would give
  // "/feeds/create". Code that matches paths by pattern has to tell the fixed word from an id.
  feedDetails: (streamItemId: RouteParameter = ':streamItemId') => `/feeds/${streamItemId}`,
  score: () => '/score',
  leaderboard: () => '/leaderboard',
  yourProgress: () => '/your-progress',
  feedPostEditor: () => 'Feeds.FeedPostEditor',
  // Comments, likes and reactions
  commentEdit: () => '/comment/edit',
  likes: () => '/likes',
  reactionsModal: () => '/reactionsModal',
  reactionsList: () => '/reactionsList',
  // Notifications
  notifications: () => '/notifications',
  priorityNotifications: () => '/priority-notifications',
  priorityNotificationsItem: () => '/priority-notification',
  // Onboarding
  interests: () => '/interests',
  objectives: () => '/objectives',
  topics: () => '/topics',
  EAPSelectOptions: () => '/EAP-select-options',
  EAPPrivacyPolicy: () => '/EAP-privacy-policy',
  EAPContact: () => '/EAP-contact',
  userGoals: () => '/user-goals',
  reachGoal: () => '/reach-goal',
  healthSurvey: () => '/health-survey',
  welcomeUser: () => '/welcome-user',
  pointsDescription: () => '/points-description',
  sampleTaskBreathe: () => '/sample-task',
  chooseGoal: () => '/choose-goal',
  onboardingFlow: () => '/onboardingFlow',
  onboarding: () => '/onboarding',
  // The steps continue the path of onboarding, not that of onboardingFlow: onboardingFlowStep(3)
  // gives "/onboarding/3", while onboardingFlow() gives "/onboardingFlow". A prefix check on
  // "/onboarding/" finds the steps but not the flow itself.
  onboardingFlowStep: (step: RouteParameter = ':step') => `/onboarding/${step}`,
  // The path of deviceDetails with "/onboarding" in front, so the same vendor has two paths:
  // "/onboarding/apps-devices/7" here and "/apps-devices/7" there. That keeps the two uses apart
  // by name.
  onboardingDeviceDetails: (vendorId: RouteParameter = ':vendorId') =>
    `/onboarding/apps-devices/${vendorId}`,
  onboardingChallengeDetails: (challengeId: RouteParameter = ':challengeId') =>
    `/onboarding/challenges/${challengeId}`,
  onboardingGoalActivityHistory: (challengeId: RouteParameter = ':challengeId') =>
    `/onboarding/challenges/${challengeId}/goal-activity-history`,
  // Me, profile and settings
  me: () => '/me',
  settings: () => '/settings',
  notificationsEmailsSettings: () => '/settings/notifications_emails',
  legals: (type: RouteParameter = ':type') => `/legals/${type}`,
  // Sits one segment below privacySettings: privacySettingsItem('email') gives
  // "/settings/privacy/email". Without a slug the result is the pattern, not the path of the list,
  // for which privacySettings is the one to call.
  privacySettingsItem: (slug: RouteParameter = ':slug') => `/settings/privacy/${slug}`,
  privacySettings: () => '/settings/privacy',
  feedback: () => '/feedback',
  profileEditor: () => '/me/editor',
  nameEditor: () => '/me/editor/name',
  personalEditor: () => '/me/editor/personal',
  locationEditor: () => '/me/editor/location',
  biometricsEditor: () => '/me/editor/biometrics',
  wellbeingInfo: () => '/me/wellbeingInfo',
  wellbeingScore: () => '/me/wellbeingScore',
  unsubscribeEmailsWithoutLogin: () => '/unsubscribe-emails',
  signoutSSO: () => '/signout-sso',
  smartModeSettings: () => '/settings/smartMode',
  account: () => '/settings/account',
  healthScoreFeedbackModal: () => '/settings/HealthScoreFeedbackModal',
  more: () => '/more',
  helpAndSupport: () => '/support',
  // Apps and devices
  appsDevices: () => '/apps-devices',
  deviceDetails: (vendorId: RouteParameter = ':vendorId') => `/apps-devices/${vendorId}`,
  deviceActivities: (vendorId: RouteParameter = ':vendorId') =>
    `/apps-devices/${vendorId}/activites`,
  onboardingDeviceActivities: (vendorId: RouteParameter = ':vendorId') =>
    `/onboarding/apps-devices/${vendorId}/activites`,
  // Unlike deviceDetails and deviceActivities, this path carries no vendor id, so it reads the
  // same for every device.
  deviceStatus: () => '/deviceStatus',
  // Communities
  communities: () => '/communities',
  createCommunity: () => '/communities/create',
  createCommunityStep: (step: RouteParameter = ':step') => `/communities/create/${step}`,
  communityDetails: (id: RouteParameter = ':id') => `/communities/${id}`,
  // The fixed word "list" puts the type in the third segment, which keeps it out of the place
  // where communityDetails has its id: communitiesList('mine') gives "/communities/list/mine",
  // communityDetails(4) gives "/communities/4".
  communitiesList: (type: RouteParameter = ':type') => `/communities/list/${type}`,
  // The arguments run against the order of the path: the id comes first in the call and second in
  // the text, so inviteToCommunity(4, 'communities') gives "/communities/4/invite". Both
  // parameters accept text, so the type checker doesn't notice a swap. inviteToChallenge and
  // inviteToEvent use the same template, and only the entity in the path tells their results
  // apart.
  inviteToCommunity: (entityId: RouteParameter = ':entityId', entity: RouteParameter = ':entity') =>
    `/${entity}/${entityId}/invite`,
  editCommunity: (id: RouteParameter = ':id') => `/communities/${id}/edit`,
  communityMembers: (id: RouteParameter = ':id') => `/communities/${id}/members`,
  // Achievements and rewards
  achievementDetails: (achievementId: RouteParameter = ':achievementId') =>
    `/achievements/details/${achievementId}`,
  myAchievements: () => '/achievements',
  rewards: () => '/rewards',
  rewardsDetails: () => '/rewards/details',
  productDetails: (productId: RouteParameter = ':productId') => `/rewards/product/${productId}`,
  productsList: () => '/rewards/products',
  orderRedemptionConfirmation: () => '/rewards/order-redemption-confirmation',
  orderShippingAddress: () => '/rewards/order-shipping-address',
  orderDetails: (orderId: RouteParameter = ':orderId') => `/rewards/order/${orderId}`,
  earnPartnersDetails: (partnerId: RouteParameter = ':partnerId') =>
    `/rewards/earn-partners/${partnerId}`,
  earnPartnersList: () => '/rewards/earn-partners',
  rewardsLearn: () => '/rewards/learn',
  howToEarn: () => '/rewards/how-to-earn',
  // Challenges, goals and activity tracking
  previousGoals: () => '/previous-goals',
  challengeDetails: (challengeId: RouteParameter = ':challengeId') => `/challenges/${challengeId}`,
  goalActivityHistory: (challengeId: RouteParameter = ':challengeId') =>
    `/challenges/${challengeId}/goal-activity-history`,
  // Ends in "-item" where goalActivityHistory stops at "history", and both take the challenge id
  // alone. The path says that one entry is shown but not which one.
  goalActivityHistoryDetails: (challengeId: RouteParameter = ':challengeId') =>
    `/challenges/${challengeId}/goal-activity-history-item`,
  competitionActivityHistory: (challengeId: RouteParameter = ':challengeId') =>
    `/challenges/${challengeId}/competition-activity-history`,
  competitionActivityHistoryDetails: (challengeId: RouteParameter = ':challengeId') =>
    `/challenges/${challengeId}/competition-activity-history-item`,
  challengeMembers: (challengeId: RouteParameter = ':challengeId') =>
    `/challenges/${challengeId}/members`,
  joinTeam: (challengeId: RouteParameter = ':challengeId') =>
    `/challenges/${challengeId}/join-team`,
  // Each parameter falls back by itself, so teamDetails(5) gives the mixed text
  // "/challenges/5/teams/:entityId", which is neither the pattern nor a path. Pass both or none:
  // teamDetails(5, 8) gives "/challenges/5/teams/8". An entity id of "create" would give the path
  // of teamCreate.
  teamDetails: (
    challengeId: RouteParameter = ':challengeId',
    entityId: RouteParameter = ':entityId',
  ) => `/challenges/${challengeId}/teams/${entityId}`,
  teamEdit: (challengeId: RouteParameter = ':challengeId', teamId: RouteParameter = ':teamId') =>
    `/challenges/${challengeId}/teams/${teamId}/edit`,
  teamCreate: (challengeId: RouteParameter = ':challengeId') =>
    `/challenges/${challengeId}/teams/create`,
  // The challenge comes first in the call and in the path, but the entity and its id change
  // places: inviteToTeam(5, 8, 'teams') gives "/challenges/5/teams/8/invite". Keep that order in
  // calls, as all three parameters have the same type.
  inviteToTeam: (
    challengeId: RouteParameter = ':challengeId',
    entityId: RouteParameter = ':entityId',
    entity: RouteParameter = ':entity',
  ) => `/challenges/${challengeId}/${entity}/${entityId}/invite`,
  // Names no enclosing challenge, unlike inviteToTeam: the challenge itself is the entity, as in
  // inviteToChallenge(5, 'challenges'), which gives "/challenges/5/invite".
  inviteToChallenge: (entityId: RouteParameter = ':entityId', entity: RouteParameter = ':entity') =>
    `/${entity}/${entityId}/invite`,
  challenges: () => '/challenges',
  // Has a first segment of its own, since a type placed after "/challenges/" would read like the
  // id in challengeDetails.
  challengesByType: (type: RouteParameter = ':type') => `/challenges-type/${type}`,
  activityLog: () => '/activity-log',
  activityLogModal: () => '/activity-log-modal',
  createChallenge: () => '/create-challenge',
  createChallengeStep: (step: RouteParameter = ':step') => `/create-challenge/${step}`,
  challengeRewardDetails: (challengeId: RouteParameter = ':challengeId') =>
    `/challenges/${challengeId}/reward`,
  leaderboardChallengesEmpty: () => 'Challenges.LeaderboardChallengesEmpty',
  activityTrackingModal: () => 'Challenges.ActivityTrackingModal',
  activityTrackingList: () => 'Challenges.ActivityTrackingList',
  activityTrackingCalendar: () => 'Challenges.ActivityTrackingCalendar',
  trackActivityForm: () => 'Challenges.TrackActivityForm',
  trackActivityDatepicker: () => 'Challenges.TrackActivityDatepicker',
  overTrackingModal: () => 'Challenges.OverTrackingModal',
  chooseActivityList: () => 'Challenges.ChooseActivityList',
  congratsFirstTrackChallenge: () => 'Challenges.CongratsFirstTrackChallenge',
  goalInfo: () => 'Challenges.GoalInfo',
  // The key and the name differ here: the screen goes by "Challenges.TeamList", so a search for
  // the key won't find the registered name.
  joinTeamList: () => 'Challenges.TeamList',
  editChallengeImage: (challengeId: RouteParameter = ':challengeId') =>
    `/challenges/${challengeId}/editImage`,
  setPersonalGoal: () => '/setPersonalGoal',
  teamChallengeActionSheet: (challengeId: RouteParameter = ':challengeId') =>
    `/teamChallengeActionSheet/${challengeId}`,
  // Events
  events: () => '/events',
  eventsAll: () => '/eventsAll',
  createEvent: () => '/events/create',
  eventDetails: (id: RouteParameter = ':id') => `/events/${id}`,
  // Here the arguments do follow the path: eventsList('past', 7) gives "/events/past/7". Other
  // event routes also have two segments after "/events", such as "/events/7/members" from
  // eventMembers, so the fixed words decide which one is meant.
  eventsList: (type: RouteParameter = ':type', userId: RouteParameter = ':userId') =>
    `/events/${type}/${userId}`,
  inviteToEvent: (entityId: RouteParameter = ':entityId', entity: RouteParameter = ':entity') =>
    `/${entity}/${entityId}/invite`,
  editEvent: (id: RouteParameter = ':id') => `/events/${id}/edit`,
  eventMembers: (id: RouteParameter = ':id') => `/events/${id}/members`,
  // Content library
  content: () => '/libraries',
  // The category comes first in the call but last in the path: contentList('sleep', 'video') gives
  // "/libraries/video/sleep". Called with the type alone in first place, it would put that type
  // where the category belongs and leave ":type" in the text. contentDetails has one segment after
  // "/libraries", which tells the two apart.
  contentList: (category: RouteParameter = ':category', type: RouteParameter = ':type') =>
    `/libraries/${type}/${category}`,
  contentDetails: (id: RouteParameter = ':id') => `/libraries/${id}`,
  // Resources
  resourcesList: () => '/resources',
  // Invitations and friends
  invitationsList: () => '/invitationsList',
  findFriendsAndFamily: () => '/find-friends-and-family',
  inviteByEmail: () => '/inviteByEmail',
  // Tours
  tourLayout: () => '/tour',
  newFeatureModal: () => 'Tours.NewFeatureModal',
  // Web platform paths
  streams: () => '/streams',
  // The singular "/user" paths carry no id, in contrast to userProfile, which names a user as in
  // "/users/7".
  userProf: () => '/user/profile',
  userDevices: () => '/user/devices',
  userObjectives: () => '/user/objectives',
  userStats: () => '/user/stats',
  userWellbeing: () => '/user/wellbeing',
  userWellbeingSurvey: () => '/user/wellbeingsurvey',
  userAccounts: () => '/user/accounts',
  partners: () => '/partners',
  partnerView: (partnerId: RouteParameter = ':partnerId') => `/partners/view/${partnerId}`,
  groups: () => '/groups',
  groupView: (id: RouteParameter = ':id') => `/groups/view/${id}`,
  // Differs from groupView only in the verb before the id: "/groups/accept/3" against
  // "/groups/view/3".
  groupAccept: (id: RouteParameter = ':id') => `/groups/accept/${id}`,
  challengeView: (challengeId: RouteParameter = ':challengeId') =>
    `/challenges/view/${challengeId}`,
  rewardsTransactions: () => '/rewards/transactions',
  userDevicesRedirect: () => '/user/devices_redirect',
  library: () => '/library',
  libraryView: (id: RouteParameter = ':id') => `/library/view/${id}`,
  // The word "view" precedes the id, so the same event reads "/events/view/9" here and "/events/9"
  // from eventDetails. Code that takes the id out of a path has to look one segment further.
  eventView: (id: RouteParameter = ':id') => `/events/view/${id}`,
  streamView: (streamItemId: RouteParameter = ':streamItemId') => `/streams/view/${streamItemId}`,
  userAchievementsRewards: () => '/user/achievements_rewards',
  homeLegals: (type: RouteParameter = ':type') => `/home/${type}`,
  emailsUnsubscribe: () => '/emails/unsubscribe',
  userPrivacy: () => '/users/index/privacy',
});

/**
 * Taken from the table, so an entry added, renamed or removed there changes this union at once,
 * and the type checker then reports the places that still use an old key.
 */
export type RouteKey = keyof typeof ROUTES;
