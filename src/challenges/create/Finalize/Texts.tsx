import { useRef, type RefObject } from 'react';
import { StyleSheet, View, type ScrollView } from 'react-native';

import { CREATE_ENTITY_MAX_NAME_LEN } from '@/core/constants';
import type { ViewProps } from '@/core/logic';
import { windowSize } from '@/theme';
import { Input, type InputHandle, type InputProps } from '@/ui';

import type { CreateChallengeFinalizeBase } from './useCreateChallengeFinalize';

type Page = { page: RefObject<ScrollView | null> };

/** A field that comes up as it gets the focus: the picture and the heading above make way. */
function Field({ page, ...rest }: InputProps & Page) {
  const top = useRef(0);
  return (
    <Input
      {...rest}
      returnLayoutMeasurements={(_left, offset) => {
        top.current = offset;
      }}
      focusCallback={() => page.current?.scrollTo({ y: top.current + windowSize.height / 5 })}
    />
  );
}

/** The texts that the member gives; the keyboard leads from one to the next. */
export function Texts(props: ViewProps<typeof CreateChallengeFinalizeBase> & Page) {
  const { i18n, page } = props;
  const instruction = useRef<InputHandle>(null);
  const description = useRef<InputHandle>(null);
  return (
    <View>
      <Field
        page={page}
        testID="finalize:id/name"
        name={i18n.t('name')}
        placeholder={i18n.t('createChallenge.finalize.namePlaceholder')}
        value={props.name}
        onChangeText={props.setName}
        maxLength={CREATE_ENTITY_MAX_NAME_LEN}
        returnKeyType="next"
        blurOnSubmit={false}
        onSubmitEditing={() => instruction.current?.focusField()}
      />
      <Field
        page={page}
        ref={instruction}
        testID="finalize:id/instruction"
        name={i18n.t('instruction')}
        value={props.instruction}
        onChangeText={props.setInstruction}
        multiline
        heightInputContainerStyle={styles.tall}
        returnKeyType="next"
        onSubmitEditing={() => description.current?.focusField()}
      />
      <Field
        page={page}
        ref={description}
        testID="finalize:id/description"
        name={`${i18n.t('description')} (${i18n.t('optional')})`}
        value={props.description}
        onChangeText={props.setDescription}
        multiline
        heightInputContainerStyle={styles.tall}
        returnKeyType="done"
      />
    </View>
  );
}

const styles = StyleSheet.create({ tall: { height: 100 } });
