import { useTranslator } from '@/core/hooks/useTranslator';
import { Button } from '@/ui';

import { EmailInput } from '../EmailInput';
import { StepPage } from '../StepPage';

import { WithFindDomainNameBase } from './useFindDomainName';

const INPUT_LENGTH = 200;

/** Has the name of the programme mailed to a member who doesn't know it. */
export const FindDomainName = WithFindDomainNameBase(function FindDomainName(props) {
  const { email, errorMessage, isLoading, onChangeEmail, sendEmailProgramName } = props;
  const i18n = useTranslator();
  return (
    <StepPage
      title={i18n.t('findProgramNameTitle')}
      footer={
        <Button
          label={i18n.t('findProgramNameButton')}
          type={isLoading ? 'processing' : 'primary'}
          disabled={isLoading}
          onPress={sendEmailProgramName}
          testID="findProgram:id/send"
        />
      }
    >
      <EmailInput
        name={i18n.t('findProgramNameDescription')}
        value={email}
        onChangeText={onChangeEmail}
        error={errorMessage}
        maxLength={INPUT_LENGTH}
        returnKeyType="send"
        blurOnSubmit={false}
        onSubmitEditing={sendEmailProgramName}
        testID="findProgram:id/email"
      />
    </StepPage>
  );
});
