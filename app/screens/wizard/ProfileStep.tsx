/*
 * Frames one step of the wizard: heading, explanation and button come from the texts of that step,
 * and the fields from the caller. The caller also decides what submitting does and when the form
 * is busy, and both are handed on to the form unchanged.
 */
import type { ReactNode } from 'react';
import { useDispatch } from 'react-redux';
import { Box } from '../../components/basics/Box';
import { LinkButton } from '../../components/basics/LinkButton';
import { SText } from '../../components/basics/SText';
import { FormPage } from '../../components/forms/FormPage';
import { config } from '../../core/config';
import { titled } from '../../core/texts/titled';
import { trans } from '../../core/texts/trans';
import wizard from '../../state/wizard';

interface Props {
  /**
   * Part of the text keys: 'image' reads 'wizard.image' and, for the button, 'wizard.image.btn'.
   */
  step: 'username' | 'image';
  children: ReactNode;
  onSubmit: () => void;
  busy: boolean;
}

/** Has a new member confirm a part of the profile. */
export function ProfileStep({ step, children, ...form }: Props) {
  const dispatch = useDispatch();
  const { title, text } = titled(`wizard.${step}`);
  // Outside development this is false, which renders nothing. Skipping moves on without submitting
  // the form.
  const skip = config.isDev && (
    <LinkButton
      cls="center secondary mb20"
      text={trans('wizard.skip')}
      onPress={() => dispatch(wizard.navigateToNextIfNeeded())}
    />
  );
  return (
    <Box types="grow white with-status-bar">
      <FormPage button={trans(`wizard.${step}.btn`)} notice={skip} {...form}>
        <SText role="heading" cls="size20 semibold center mb10">
          {title}
        </SText>
        <SText cls="secondary center mb30">{text}</SText>
        {children}
      </FormPage>
    </Box>
  );
}
