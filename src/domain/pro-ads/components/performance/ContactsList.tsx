/*
 * Merges three lists of contacts, from mails, phone number requests and messages, into one with
 * the newest first. Each entry keeps the `kind` of its source, which decides its icon, its name
 * and what a press does: a message opens its conversation, and the two others show a short
 * explanation in a sheet. Long lists are drawn in two steps, the first rows at once and all of
 * them in a later render.
 */
import { useDeferredValue, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { memberName } from '@/domain/members/model/memberName';
import { formatDate } from '@/i18n/dates/formatDate';
import { formatAge } from '@/i18n/dates/relativeTime';
import { toLocalDate } from '@/i18n/dates/toLocalDate';
import { IconEmail, IconMember, IconPhone } from '@/theme/icons/icons';
import { IconMessage } from '@/theme/icons/twoStateIcons';
import { IconMibbleLetter } from '@/theme/illustrations/illustrations';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { RoundedUserImage } from '@/ui/avatar/RoundedUserImage';
import { TitledBlock } from '@/ui/layout/TitledBlock';
import { BottomSheetBody } from '@/ui/sheet/BottomSheetBody';
import { BottomSheetModal } from '@/ui/sheet/BottomSheetModal';
import { RipplePressable } from '@/ui/touch/RipplePressable';
import type { ClassifiedStats } from '../../model/ClassifiedStats';
import { NothingYet } from './NothingYet';
import { t } from './texts';

/**
 * Takes its shape from the messages; the entries of the two other lists must fit it too.
 */
type Contact = ClassifiedStats['messageReceivedFrom'][number] & { kind: 'lead' | 'phone' | 'message' };

const DAY = 86_400_000;
const AVATAR_SIZE = METRICS.GRID_48;
const FIRST_ROWS = 20;
const NOT_YET: Contact[] = [];

// One without a date comes last.
const timeOf = (date: string) => toLocalDate(date).getTime() || 0;
/**
 * Under a day old it reads as an age, and from 24 hours on as a day and month: 23 hours ago is an
 * age, 86,400,000 ms ago is a date. An entry with an unreadable date has time 0, so it takes the
 * second way.
 */
const dateTextOf = (date: string) => (Date.now() - timeOf(date) >= DAY ? formatDate(date, 'dd MMM') : formatAge(date));

function sortedContactsOf(stats?: ClassifiedStats) {
  const lists = [
    ['lead', stats?.leadReceivedFrom],
    ['phone', stats?.phoneNumberSeenAt],
    ['message', stats?.messageReceivedFrom],
  ] as const;
  // `flatMap` makes a new array, so sorting in place leaves the statistics from the store
  // untouched. The sort is stable: at equal times mails come before phone requests, and those
  // before messages. A missing list counts as empty.
  return lists
    .flatMap(([kind, list]) => (list ?? []).map((contact): Contact => ({ ...contact, kind })))
    .sort((a, b) => timeOf(b.date) - timeOf(a.date));
}

interface Props {
  stats?: ClassifiedStats;
  goToConversation(id: string): void;
}

/** Who wrote about an ad, by mail or in the messenger, and who asked for the phone number. */
export function ContactsList({ stats, goToConversation }: Props) {
  // The memo is needed for more than speed: the comparison by identity below works just if the
  // same statistics give the same array from one render to the next.
  const contacts = useMemo(() => sortedContactsOf(stats), [stats]);
  // There may be hundreds: the sheet opens on the first, and the others follow when there is time.
  const drawnContacts = useDeferredValue(contacts, NOT_YET);
  // The deferred value starts as `NOT_YET` and catches up in a background render. With 300
  // contacts, 20 rows are drawn first and 300 after; with 12, the cut already holds them all. New
  // statistics go through the same two steps, as the deferred value is then still the old list.
  const shownContacts = drawnContacts === contacts ? contacts : contacts.slice(0, FIRST_ROWS);
  // Its text stays while it slides away.
  const [tooltip, setTooltip] = useState<{ about: 'phone' | 'email'; isVisible: boolean }>();

  // Mails and phone requests have no conversation to open, so a press explains what they are.
  function openContact({ kind, conversationUrl }: Contact) {
    if (kind !== 'message') return setTooltip({ about: kind === 'phone' ? 'phone' : 'email', isVisible: true });
    // The id is the last part of the path: “/conversations/42” gives “42”. A missing address gives
    // undefined and one that ends in a slash gives an empty string, and in both cases nothing
    // opens.
    const id = conversationUrl?.split('/').pop();
    if (id) goToConversation(id);
  }

  // This return has to stay below the hooks, which must run in the same order at each render.
  // Absent statistics count as no contacts.
  if (!contacts.length) {
    return (
      <TitledBlock title={t('contacts.emptyTitle')}>
        <NothingYet
          picture={<IconMibbleLetter size={64} />}
          title={t('contacts.emptyState.title')}
          text={t('contacts.emptyState.description')}
        />
      </TitledBlock>
    );
  }

  // The title counts all contacts, even while just the first rows are drawn. Closing the tooltip
  // flips `isVisible` and keeps `about`, which its text is made from.
  return (
    <TitledBlock title={t('contacts.title', { total: contacts.length })}>
      {shownContacts.map((contact, index) => (
        // The same member may write twice, and a revealed number names nobody.
        <ContactRow key={index} contact={contact} onPress={() => openContact(contact)} />
      ))}
      <BottomSheetModal
        aria-label={tooltip && t(`contacts.tooltips.${tooltip.about}`)}
        isVisible={!!tooltip?.isVisible}
        onClose={() => setTooltip((now) => now && { ...now, isVisible: false })}
      >
        <BottomSheetBody>
          <Text fontWeight={600} style={[styles.name, styles.centred]}>
            {tooltip && t(`contacts.tooltips.${tooltip.about}`)}
          </Text>
        </BottomSheetBody>
      </BottomSheetModal>
    </TitledBlock>
  );
}

/**
 * A phone request shows a generic icon and an anonymous label, whatever the entry holds. The two
 * other kinds show the member's picture and name, with null passed on for a missing name.
 */
function ContactRow({ contact, onPress }: { contact: Contact; onPress(): void }) {
  const { kind, pictureUrl, memberFullName, date } = contact;
  return (
    <RipplePressable testID={`contact_${kind}`} onPress={onPress} style={styles.row}>
      {kind === 'phone' ? (
        <View style={[styles.disc, styles.anonymous]}>
          <IconMember size={20} color={COLORS.INFO} />
        </View>
      ) : (
        <RoundedUserImage source={{ uri: pictureUrl }} size={AVATAR_SIZE} />
      )}
      <View style={styles.words}>
        <Text fontWeight={600} style={styles.name}>
          {kind === 'phone' ? t('contacts.anonymous') : memberName({ fullName: memberFullName ?? null })}
        </Text>
        <Text size="small" style={styles.date}>
          {dateTextOf(date)}
        </Text>
      </View>
      <View style={[styles.disc, styles.end, kind === 'message' && styles.branded]}>
        {kind === 'phone' && <IconPhone size={20} color={COLORS.GREY_3} />}
        {kind === 'lead' && <IconEmail size={20} color={COLORS.GREY_3} />}
        {kind === 'message' && <IconMessage size={16} color={COLORS.WHITE} />}
      </View>
    </RipplePressable>
  );
}

/**
 * `disc` serves both the avatar and the smaller circle at the end of a row: a radius of half the
 * avatar is more than half of the smaller one, which is round as well.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: METRICS.SPACING_12, paddingVertical: METRICS.SPACING_4 },
  disc: { alignItems: 'center', justifyContent: 'center', borderRadius: AVATAR_SIZE / 2 },
  anonymous: { width: AVATAR_SIZE, height: AVATAR_SIZE, backgroundColor: COLORS.INFO_LIGHT },
  end: { width: METRICS.GRID_36, height: METRICS.GRID_36 },
  branded: { backgroundColor: COLORS.BRAND },
  words: { flex: 1 },
  name: { lineHeight: 22, color: COLORS.BLACK },
  date: { lineHeight: 20, color: COLORS.GREY_3 },
  centred: { textAlign: 'center' },
});
