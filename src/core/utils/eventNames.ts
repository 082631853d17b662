const PERIODS = ['week', 'month', 'quarter', 'year'];

/** The part of an analytics event's name that tells a period: "week" gives "Week" or "ThisWeek". */
export const firebaseEventNamesHelper = (name: string, isPeriod = false): string =>
  (isPeriod && PERIODS.includes(name) ? `This ${name}` : name)
    .replace(/['’]/g, '')
    .replace(/([a-z])([A-Z])/g, '$1 $2')
    .split(/[^a-z\d\u00c0-\u024f]+/i)
    .map((word) => word.charAt(0).toUpperCase() + word.slice(1).toLowerCase())
    .join('');
