export interface PrivacyNotice {
  slug: string;
}

export interface PrivacySetting {
  privacyTypeId: number;
  [field: string]: unknown;
}

export interface SettingsState {
  /** Privacy notices that the member has dismissed. */
  isHiddenPrivacyInformationText: PrivacyNotice[];
  /** By `privacyTypeId`. */
  privacySettings: Record<string, PrivacySetting>;
  feedbackMetadata: unknown;
}

declare module '@/core/state' {
  interface AppState {
    settings: SettingsState;
  }
  interface Features {
    settings: typeof import('./index');
  }
}
