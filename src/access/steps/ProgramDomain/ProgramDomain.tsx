import { useTranslator } from '@/core/hooks/useTranslator';
import { Button, Input, Text } from '@/ui';

import { NextButton } from '../NextButton';
import { StepPage } from '../StepPage';

import { WithProgramDomainBase } from './useProgramDomain';

const MAX_LENGTH = 40;

/** Asks for the code by which the employer's programme is known. */
export const ProgramDomain = WithProgramDomainBase(function ProgramDomain(props) {
  const { text, error, isLoading, updateText, submit, showProgramCodeAlert } = props;
  const i18n = useTranslator();
  const isEnabled = text !== '';
  return (
    <StepPage
      title={i18n.t('signup')}
      footer={
        <NextButton
          isEnabled={isEnabled}
          isSending={isLoading}
          onPress={submit}
          testID="signup:id/next"
        />
      }
    >
      <Text>{i18n.t('programCode.instructions')}</Text>
      <Input
        name={i18n.t('programCodeLabel')}
        value={text}
        onChangeText={updateText}
        error={error}
        autoFocus
        autoCapitalize="none"
        autoCorrect={false}
        maxLength={MAX_LENGTH}
        returnKeyType="next"
        blurOnSubmit={false}
        onSubmitEditing={() => isEnabled && submit()}
        testID="signup:id/programCode"
      />
      <Button
        type="text"
        size="small"
        label={i18n.t('whatsMyProgramCode')}
        onPress={showProgramCodeAlert}
        testID="signup:id/whatsMyProgramCode"
      />
    </StepPage>
  );
});
