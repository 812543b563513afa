import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { ToastSlice } from '@/core/toast/ToastSlice';
import type { MessageAttachment } from '@/domain/messaging/model/Message';
import { ToggleSwitch } from '@/forms/choice/ToggleSwitch';
import { textEntry } from '@/platform/input/textEntry';
import { IconPaperPlane } from '@/theme/icons/icons';
import { COLORS, METRICS } from '@/theme/tokens';
import { Button } from '@/ui/button/Button';
import { PAGE_COLUMN } from '@/ui/layout/PAGE_COLUMN';
import { addedToSent } from './addedToSent';
import { AnimatedTextArea } from './AnimatedTextArea';
import { AttachmentButton } from './AttachmentButton';
import { AttachmentsRow } from './AttachmentsRow';
import { t } from './texts';

const MAX_ATTACHMENTS = 6;
const MAX_LENGTH = 8192;

export interface Draft {
  text: string;
  isAnswerRequired: boolean;
  attachments: MessageAttachment[];
}

const EMPTY_DRAFT: Draft = { text: '', isAnswerRequired: false, attachments: [] };

/** Those of the open conversations: one that opens anew, over what is written elsewhere, takes its own along. */
const openDrafts = new Map<string, Draft>();

function useDraft(conversationId: string) {
  const [draft, setDraft] = useState(() => openDrafts.get(conversationId) ?? EMPTY_DRAFT);
  useEffect(() => {
    openDrafts.set(conversationId, draft);
    return () => void openDrafts.delete(conversationId);
  }, [conversationId, draft]);
  return [draft, setDraft] as const;
}

interface Props {
  conversationId: string;
  correspondantName: string;
  isDisabled: boolean;
  onSendMessage(draft: Draft): void;
  /** At each change of the text. */
  onChange(): void;
  onAddAttachmentEventTracker?(): void;
}

/** It keeps the draft to itself, so that typing draws nothing else again. */
export function ConversationInputMessage(props: Props) {
  const { conversationId, correspondantName, isDisabled, onSendMessage, onChange, onAddAttachmentEventTracker } = props;
  const dispatch = useDispatch();
  const [draft, setDraft] = useDraft(conversationId);
  const [isFocused, setFocused] = useState(false);
  const { text, isAnswerRequired, attachments } = draft;
  const changeDraft = (fields: Partial<Draft>) => setDraft((held) => ({ ...held, ...fields }));

  // A pick ends long after the press that began it.
  const latestAttachments = useRef(attachments);
  useEffect(() => void (latestAttachments.current = attachments), [attachments]);

  function addAttachments(picked: MessageAttachment[]) {
    const all = [...latestAttachments.current, ...picked];
    if (all.length > MAX_ATTACHMENTS) {
      dispatch(ToastSlice.actions.pushInfo({ message: { text: t('tooManyAttachments', { MAX_ATTACHMENTS }) } }));
    }
    changeDraft({ attachments: all.slice(0, MAX_ATTACHMENTS) });
  }

  // Not in the state: a keyboard's next word may come before the emptied field has been drawn.
  const lastSent = useRef({ text: '', next: '', time: 0 });

  function changeText(typed: string) {
    const sent = lastSent.current;
    const added = Date.now() - sent.time < textEntry.settlingMs ? addedToSent(sent.text, typed, sent.next) : undefined;
    // From the first text of its own, all that follows is the next message.
    if (added === undefined) sent.text = '';
    else sent.next = added;
    changeDraft({ text: added ?? typed });
    onChange();
  }

  function send() {
    lastSent.current = { text, next: '', time: Date.now() };
    setDraft(EMPTY_DRAFT);
    onSendMessage({ ...draft, text: text.trim() });
  }

  return (
    <View style={[styles.frame, isFocused && styles.focused]}>
      <View style={PAGE_COLUMN}>
        <AnimatedTextArea
          maxLines={5}
          maxLength={MAX_LENGTH}
          placeholder={t('input.placeholder', { correspondantName })}
          editable={!isDisabled}
          value={text}
          onChangeText={changeText}
          onFocus={() => setFocused(true)}
          onBlur={() => setFocused(false)}
          style={styles.text}
        />
        <AttachmentsRow
          attachments={attachments}
          onRemoveAttachment={(removed) => changeDraft({ attachments: attachments.filter((one) => one !== removed) })}
        />
        <View {...textEntry.keepFocusProps} style={styles.actions}>
          <AttachmentButton
            maximumAttachments={MAX_ATTACHMENTS - attachments.length}
            onPressButtonEventTracker={onAddAttachmentEventTracker}
            onAttachmentsSelected={addAttachments}
          />
          <ToggleSwitch
            label={t('answerRequired')}
            labelPosition="right"
            labelNumberOfLines={2}
            value={isAnswerRequired}
            disabled={isDisabled}
            onToggle={(value) => changeDraft({ isAnswerRequired: value })}
            style={styles.switch}
            labelStyle={styles.switchLabel}
          />
          <Button
            size="medium"
            aria-label={t('send')}
            icon={<IconPaperPlane size={METRICS.GRID_16} color={COLORS.WHITE} />}
            isDisabled={isDisabled || (!text.trim() && !attachments.length)}
            onPress={send}
            buttonStyle={styles.send}
          />
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { borderTopWidth: 1, borderTopColor: COLORS.GREY_1, backgroundColor: COLORS.WHITE },
  focused: { borderTopColor: COLORS.GREY_2 },
  text: { lineHeight: 24, paddingVertical: METRICS.SPACING_12, paddingHorizontal: METRICS.SPACING_24 },
  actions: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: METRICS.SPACING_8,
    paddingBottom: METRICS.SPACING_12,
    paddingHorizontal: METRICS.SPACING_24,
  },
  switch: { flex: 1 },
  // Where it takes two lines, they are no higher than the buttons.
  switchLabel: { fontSize: 14, lineHeight: 18 },
  send: { width: METRICS.GRID_40, paddingHorizontal: 0 },
});
