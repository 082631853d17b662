/*
 * Lays out one group as a card: icon and title, centred texts, what it earns, and a button that
 * opens its flow. All wording, fallbacks and the press handler come ready from the wrapping logic.
 */
import { StyleSheet, View } from 'react-native';

import { components as challenges } from '@/challenges/components';
import { baseColors, spacing } from '@/theme';
import { Button, Text } from '@/ui';

import { WithTaskCardBase } from './useTaskCard';

const { Card, ChallengeCardHeaderIcon } = challenges;

/** A group of tasks, and the way into it. */
export const TaskCard = WithTaskCardBase(function TaskCard(props) {
  // Already formatted text, or undefined when there is nothing to earn; in that case the whole
  // line goes, the earn label included.
  const { points } = props;
  return (
    <Card.Container>
      <Card.Header title={props.title} icon={<ChallengeCardHeaderIcon icon={props.icon} />} />
      <Card.Body isGrey={false} style={styles.body}>
        <Text size="mdMedium" style={styles.centred}>
          {props.subtitle}
        </Text>
        <Text style={styles.centred}>{props.description}</Text>
        {points ? (
          <Text size="mdMedium">
            {props.earnText} <Text style={{ color: baseColors.primary }}>{points}</Text>
          </Text>
        ) : null}
      </Card.Body>
      <Card.Footer isGrey={false}>
        <View style={styles.button}>
          <Button size="medium" label={props.label} onPress={props.loadTaskFlow} />
        </View>
      </Card.Footer>
    </Card.Container>
  );
});

const styles = StyleSheet.create({
  body: { gap: spacing.s3 },
  centred: { textAlign: 'center' },
  button: { flex: 1 },
});
