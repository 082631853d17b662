export interface ReactionEmoji {
  id: number;
  slug: string;
  emoji: string;
}

export interface SocialState {
  comments: Record<string, Record<string, unknown>>;
  likes: Record<string, Record<string, unknown>>;
  reactions: { emojis: ReactionEmoji[] };
}

declare module '@/core/state' {
  interface AppState {
    commentslikes: SocialState;
  }
  interface Features {
    social: typeof import('./index');
  }
}
