import type { Words } from './activities';

export interface TaskPlan {
  slug: string;
  points: number;
  title?: Words;
  subtitle?: Words;
  description?: Words;
  /** Left for later by the first walk through the app. */
  isForLater?: boolean;
  /** Whoever skips all has to do it all the same, where the insurer asks for it. */
  isRequired?: boolean;
}

export interface GroupPlan {
  slug: string;
  icon: string;
  minutes: number;
  /** The title of its first page. */
  name: Words;
  /** On cards and in lists. */
  title: Words;
  subtitle: Words;
  description: Words;
  mainTitle?: Words;
  mainDescription: Words;
  action?: Words;
  tasks: TaskPlan[];
}

const words = (en: string, fr: string): Words => ({ en, fr });
const step = (slug: string, points = 0, more: Partial<TaskPlan> = {}): TaskPlan => ({
  slug,
  points,
  ...more,
});

/** What new members are asked to do, in the order of the walk. */
export const TASK_GROUPS: GroupPlan[] = [
  {
    slug: 'sample_task',
    icon: 'clipboard-check',
    minutes: 2,
    name: words('Track an activity', 'Enregistrez une activité'),
    title: words('Deep breathing', 'Respiration profonde'),
    subtitle: words('Take 3 deep breaths', 'Prenez 3 grandes respirations'),
    description: words('In through the nose, out slowly', 'Inspirez par le nez, expirez lentement'),
    mainTitle: words('Try it out', 'Faites un essai'),
    mainDescription: words(
      'What you do for yourself earns {{point_name}}. Take three deep breaths, then tap the plus.',
      'Ce que vous faites pour vous rapporte des {{point_name}}. Respirez profondément trois fois, puis touchez le plus.',
    ),
    tasks: [
      step('welcome_user', 0, {
        title: words('Welcome, {userFirstName}!', 'Bienvenue, {userFirstName}!'),
        subtitle: words(
          'A few steps, and the app is yours. Each of them earns something.',
          'Quelques étapes, et l’application est à vous. Chacune rapporte quelque chose.',
        ),
        description: words(
          'Your employer and your insurer never see your answers.',
          'Ni votre employeur ni votre assureur ne voient vos réponses.',
        ),
      }),
      step('complete_profile', 25),
      step('task_tracked', 0, {
        title: words('Nice one!', 'Bravo!'),
        subtitle: words(
          'You have {total_points} points this week. Each level asks for a little more.',
          'Vous avez {total_points} points cette semaine. Chaque niveau en demande un peu plus.',
        ),
      }),
      step('level_breakdown', 0, {
        subtitle: words(
          'Reach levels and win badges, and you are paid in {rewardCurrency}.',
          'Atteignez des niveaux et gagnez des badges : ils vous rapportent des {rewardCurrency}.',
        ),
      }),
      step('rewards', 0, {
        title: words('Treat yourself', 'Faites-vous plaisir'),
        subtitle: words(
          'Spend your {reward_currency_name} on things like these.',
          'Dépensez vos {reward_currency_name} pour des choses comme celles-ci.',
        ),
      }),
    ],
  },
  {
    slug: 'apps_and_devices',
    icon: 'watch-fitness',
    minutes: 3,
    name: words('Let your phone count', 'Laissez compter votre téléphone'),
    title: words('Connect an app or device', 'Connectez une appli ou un appareil'),
    subtitle: words('Track without typing', 'Enregistrez sans rien saisir'),
    description: words(
      'Your steps and workouts come in by themselves and earn %{point_name}.',
      'Vos pas et vos entraînements arrivent tout seuls et rapportent des %{point_name}.',
    ),
    mainTitle: words('Let your phone count', 'Laissez compter votre téléphone'),
    mainDescription: words(
      'Connect a watch or an app, and your activities come in by themselves.',
      'Connectez une montre ou une appli, et vos activités arrivent toutes seules.',
    ),
    tasks: [
      step('apps_devices_info'),
      step('apps_devices_platform', 0, { isForLater: true }),
      step('apps_devices', 100),
    ],
  },
  {
    slug: 'set_goals',
    icon: 'bullseye-arrow',
    minutes: 1,
    name: words('Choose a goal', 'Choisissez un objectif'),
    title: words('Choose a goal', 'Choisissez un objectif'),
    subtitle: words('Start a healthy habit', 'Prenez une bonne habitude'),
    description: words(
      'Small goals last longest. Pick one to begin with.',
      'Les petits objectifs durent le plus longtemps. Choisissez-en un pour commencer.',
    ),
    mainDescription: '',
    tasks: [step('choose_a_goal', 50)],
  },
  {
    slug: 'personalize',
    icon: 'user',
    minutes: 2,
    name: words('Make it yours', 'À votre image'),
    title: words('Tell us what you like', 'Dites-nous ce que vous aimez'),
    subtitle: words('Communities, topics, objectives', 'Communautés, sujets, objectifs'),
    description: words(
      'We look for people and articles that suit you.',
      'Nous cherchons des gens et des articles qui vous conviennent.',
    ),
    mainTitle: words(
      'Make {{programName}} yours, {{firstName}}',
      '{{programName}} à votre image, {{firstName}}',
    ),
    mainDescription: words(
      'Three short lists, and we know what to suggest.',
      'Trois courtes listes, et nous savons quoi vous proposer.',
    ),
    tasks: [
      step('personalize_info'),
      step('interests', 20, { isRequired: true }),
      step('health_topics', 20),
      step('health_objectives', 20),
    ],
  },
  {
    slug: 'health_survey',
    icon: 'heartbeat',
    minutes: 5,
    name: words('How are you doing?', 'Comment allez-vous?'),
    title: words('Take the wellbeing survey', 'Répondez au questionnaire de bien-être'),
    subtitle: words('Find out your score', 'Découvrez votre résultat'),
    description: words(
      'A few questions on how you eat, move and feel.',
      'Quelques questions sur votre alimentation, vos mouvements et votre humeur.',
    ),
    mainDescription: words(
      'A few questions on how you eat, move and feel. Your answers stay with you.',
      'Quelques questions sur votre alimentation, vos mouvements et votre humeur. Vos réponses restent entre nous.',
    ),
    tasks: [
      step('health_survey_info'),
      step('health_survey', 150),
      step('health_survey_results'),
      step('recommended_goals', 50),
    ],
  },
  {
    slug: 'eap',
    icon: 'hands-helping',
    minutes: 2,
    name: words('Help is available', 'De l’aide est à votre portée'),
    title: words(
      'Your employee and family assistance',
      'Votre programme d’aide aux employés et aux familles',
    ),
    subtitle: words('Talk to somebody', 'Parlez à quelqu’un'),
    description: words(
      'Counsellors for you and your family, free of charge.',
      'Des conseillers pour vous et vos proches, sans frais.',
    ),
    mainDescription: '',
    tasks: [step('eap_intro'), step('eap_survey', 10), step('eap_contact', 10)],
  },
  {
    slug: 'notifications',
    icon: 'bell',
    minutes: 1,
    name: words('Notifications', 'Notifications'),
    title: words('Turn on notifications', 'Activez les notifications'),
    subtitle: words('Never miss a cheer', 'Ne manquez aucun encouragement'),
    description: words(
      'We tell you when a friend cheers you on.',
      'Nous vous prévenons quand un ami vous encourage.',
    ),
    mainDescription: '',
    tasks: [step('notifications', 10)],
  },
];
