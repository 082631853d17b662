import type { AppNavigation } from '@/core/navigationRef';
import { withLogic } from '@/core/logic';
import { ROUTES } from '@/core/routes';
import { useTranslator } from '@/core/hooks/useTranslator';
import { baseColors } from '@/theme';

import { ListItem } from './ListItem';
import { Switch } from './Switch';
import { Text } from './Text';

export interface PublicVisibilitySwitchProps {
  /** 1 for everybody, 0 for invited members. */
  isPublic: number;
  entityType: 'challenge' | 'community' | 'event';
  /** Asks the caller to flip the visibility. */
  makePublic: () => void;
  navigation: AppNavigation;
}

export const WithPublicVisibilitySwitchBase = withLogic(function usePublicVisibilitySwitch(
  props: PublicVisibilitySwitchProps,
) {
  const i18n = useTranslator();
  const entityType = i18n.t(`core.entities.${props.entityType}`);
  const text = (key: string) => i18n.t(`publicVisibilitySwitch.${key}`, { entityType });
  return {
    content: {
      title: text('label.title'),
      subtitle: text('label.subtitle'),
      text: text('modalSubtitle.public'),
      leftLabel: text('footerButton.makePublic'),
      rightLabel: text('footerButton.keepPrivate'),
    },
  };
});

/** Opens something to everybody, once the member has confirmed it, or closes it again. */
export const PublicVisibilitySwitch = WithPublicVisibilitySwitchBase(
  function PublicVisibilitySwitch({ isPublic, makePublic, navigation, content }) {
    const toggle = () => {
      if (isPublic) {
        makePublic();
        return;
      }
      navigation.push(ROUTES.infoModal(), {
        iconName: 'question',
        text: content.text,
        isButtonVisible: false,
        buttons: [
          { text: content.leftLabel, onPress: () => makePublic(), isBoldText: true },
          { text: content.rightLabel },
        ],
      });
    };
    return (
      <ListItem
        title={
          <Text size="lgMedium" color={baseColors.black}>
            {content.title}
          </Text>
        }
        subtitle={
          <Text size="smRegular" color={baseColors.grey40}>
            {content.subtitle}
          </Text>
        }
        bottomDivider={false}
        underlayColor="transparent"
        hideChevron
        rightElement={
          <Switch
            value={isPublic === 1}
            onValueChange={toggle}
            accessibilityLabel={content.title}
          />
        }
      />
    );
  },
);
