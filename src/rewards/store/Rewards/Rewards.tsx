/*
 * Draws the store according to the one `body` value that the hook picks. The catalogue puts the
 * header inside its own list, so that it scrolls along; in the other states the header stands
 * above the content.
 */
import { StyleSheet, View } from 'react-native';

import { baseColors, commonPadding } from '@/theme';
import { Button, EmptyListSimple, ListLoading } from '@/ui';

import { StayingPage } from '../StayingPage';

import { Catalogue } from './Catalogue';
import { StoreHeader } from './StoreHeader';
import { WithRewardsBase } from './useRewards';

/** Where members spend what they have earned. */
export const Rewards = WithRewardsBase(function Rewards(props) {
  const { body, navigation } = props;
  // `marketingUrl!` holds because `useBody` answers 'marketing' only after finding that URL in the
  // same rewards state.
  return (
    <View style={[styles.page, { backgroundColor: baseColors.white }]}>
      {body === 'catalogue' ? <Catalogue {...props} /> : <StoreHeader {...props} />}
      {body === 'loading' && <ListLoading />}
      {body === 'closed' && <EmptyListSimple message={props.closedText} />}
      {body === 'marketing' && <StayingPage url={props.marketingUrl!} navigation={navigation} />}
      {body === 'outside' && (
        <View style={styles.outside}>
          <Button label={props.catalogLabel} onPress={props.onOpenExternalCatalog} />
        </View>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  page: { flex: 1 },
  outside: { flex: 1, justifyContent: 'center', padding: commonPadding },
});
