import { lazy, Suspense, useContext, useEffect, useRef, useState, type RefObject } from 'react';
import { ActivityIndicator, Pressable, StatusBar, StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { STATUS_BAR_STYLE } from '@/core/constants';
import { useTranslator } from '@/core/hooks/useTranslator';
import type { AppNavigation } from '@/core/navigationRef';
import { followDevice, lockToPortrait } from '@/platform/screen';
import type { VideoHandle } from '@/platform/VideoView';
import { baseColors, spacing } from '@/theme';

import { CloseButton } from './CloseButton';
import { Image } from './Image';
import { isFunctionOrNone, routeScreen, type RouteScreenProps } from './routeScreen';
import { Text } from './Text';
import { useCloseOnce } from './useCloseOnce';

export interface VideoPlayerParams {
  videoUrl: string;
  /** Shown until the video starts. */
  posterUrl?: string;
  /** Called once when the player goes away, whatever the cause. */
  onClose?: () => void;
}

// The phone's player is large and seldom needed.
const VideoView = lazy(async () => ({
  default: (await import('@/platform/VideoView')).VideoView,
}));

type Stage = 'loading' | 'playing' | 'paused' | 'failed';

function enter(): void {
  StatusBar.setBarStyle(STATUS_BAR_STYLE.LIGHT);
  followDevice();
}

function leave(): void {
  lockToPortrait();
  StatusBar.setBarStyle(STATUS_BAR_STYLE.DARK);
}

/** The only screen that turns with the phone. Its video rests while another one, of a link, lies above. */
function useVideoScreen(
  navigation: AppNavigation,
  video: RefObject<VideoHandle | null>,
  onClose?: () => void,
): void {
  const [tellClosed] = useState(() => onClose);
  useEffect(() => {
    enter();
    const ends = [
      navigation.addListener('focus', enter),
      navigation.addListener('blur', () => {
        video.current?.pause();
        leave();
      }),
    ];
    return () => {
      ends.forEach((end) => end());
      leave();
      tellClosed?.();
    };
  }, [navigation, video, tellClosed]);
}

function VideoPlayerView({
  videoUrl,
  posterUrl,
  onClose,
  navigation,
}: VideoPlayerParams & RouteScreenProps) {
  const i18n = useTranslator();
  const insets = useContext(SafeAreaInsetsContext) ?? undefined;
  const [stage, setStage] = useState<Stage>('loading');
  const video = useRef<VideoHandle>(null);
  const close = useCloseOnce(navigation);
  useVideoScreen(navigation, video, onClose);

  return (
    <View style={styles.screen}>
      <View
        style={{
          ...styles.video,
          top: insets?.top,
          right: insets?.right,
          bottom: insets?.bottom,
          left: insets?.left,
        }}
      >
        <Suspense fallback={null}>
          <VideoView
            url={videoUrl}
            handle={video}
            style={styles.fill}
            onPlayingChange={(isPlaying) => setStage(isPlaying ? 'playing' : 'paused')}
            onEnd={close}
            onError={() => setStage('failed')}
          />
        </Suspense>
        {stage === 'loading' && (
          <View style={styles.fill} pointerEvents="none">
            {posterUrl ? (
              <Image source={{ uri: posterUrl }} contentFit="contain" style={styles.fill} />
            ) : null}
            <ActivityIndicator size="large" color={baseColors.white} style={styles.fill} />
          </View>
        )}
        {stage === 'failed' && (
          <View style={[styles.fill, styles.failure]}>
            <Text color={baseColors.white} accessibilityRole="alert" style={styles.message}>
              {i18n.t('dangerToastMessage')}
            </Text>
          </View>
        )}
        {stage === 'playing' && (
          // Pauses from anywhere; the controls underneath can be used once the video rests. Screen
          // readers go straight to them.
          <Pressable
            testID="videoPlayer:id/pause"
            accessible={false}
            aria-hidden
            onPress={() => video.current?.pause()}
            style={styles.fill}
          />
        )}
      </View>
      <CloseButton
        isModal
        buttonSize={spacing.s4}
        color={baseColors.white}
        onPress={close}
        containerStyle={styles.close}
      />
    </View>
  );
}

/** A video over the whole screen. */
export const VideoPlayer = routeScreen(VideoPlayerView, ({ onClose }: VideoPlayerParams) =>
  isFunctionOrNone(onClose),
);

const styles = StyleSheet.create({
  screen: { position: 'absolute', inset: 0, backgroundColor: baseColors.black },
  video: { position: 'absolute' },
  fill: { position: 'absolute', top: 0, left: 0, width: '100%', height: '100%' },
  failure: { alignItems: 'center', justifyContent: 'center', backgroundColor: baseColors.black },
  message: { maxWidth: 300, textAlign: 'center' },
  close: { position: 'absolute', top: 36, right: 16 },
});
