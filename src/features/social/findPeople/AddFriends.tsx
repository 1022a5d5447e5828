/*
 * Shows search results while there is a search text, and otherwise one of two tabs, suggestions or
 * phone contacts. The people from all three sources go into one relationship state, from which
 * each row takes its status. A follow starts straight from the row, while an unfollow first puts
 * the person in `leaving`, which opens a dialogue to confirm it. Contacts without a profile get an
 * invitation button instead.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useLoadMore } from '#/core/async/useLoadMore';
import { useRead } from '#/core/async/useRead';
import { onConnected } from '#/core/backend/connection';
import type { Cursor } from '#/core/backend/documents';
import { type PublicProfile, searchUsersForFriends, useAuth } from '#/features/accounts';
import { shareFriendInvite } from '#/features/sharing';
import { useTranslation } from '#/i18n';
import { ProfileItemRow } from '#/ui/avatars/ProfileItemRow';
import { ActionStatus, ActionStatusButton } from '#/ui/buttons/ActionStatusButton';
import { TextButton } from '#/ui/buttons/TextButton';
import { GoBackHeader } from '#/ui/headers/GoBackHeader';
import { UnderlineTabBar } from '#/ui/headers/UnderlineTabBar';
import { SafeAreaContainerView } from '#/ui/layout';
import { AnimatedSearchInput } from '#/ui/search/AnimatedSearchInput';
import { useResultAnnouncement } from '#/ui/search/useResultAnnouncement';

import { type ContactInvite, findContacts } from './contactMatches';
import { FriendItemWithActionStatus } from './FriendItemWithActionStatus';
import { InviteFooter } from './InviteFooter';
import { ListNote, PeopleList } from './PeopleList';
import { fetchSuggestedUsersFeed } from './suggestedUsers';
import { UnfollowDialogue } from './UnfollowDialogue';
import { useRelationships } from './useRelationships';

type Search = { viewerId: string; text: string };

/**
 * Brings the search's answer into the shape useLoadMore pages by: lastDoc becomes the cursor that
 * comes back as `after`.
 */
async function searchPage({ viewerId, text }: Search, after: Cursor | null) {
  const page = await searchUsersForFriends(viewerId, text, undefined, after);
  return { datas: page.users, cursor: page.lastDoc, hasMore: page.hasMore };
}

/** Where one finds people to follow: by their names, among suggestions and in the phone's contacts. */
export function AddFriends() {
  const { t } = useTranslation();
  const viewerId = useAuth().user?.uid;
  const [isFieldFocused, setIsFieldFocused] = useState(false);
  // Trimmed before it is stored, so typing nothing but spaces leaves the tabs in place.
  const [text, setText] = useState('');
  const [tab, setTab] = useState<'suggested' | 'contacts'>('suggested');
  // Set at the first press on the contacts tab and not unset again, so the contacts aren't read
  // before somebody wants them.
  const [wereContactsWanted, setWereContactsWanted] = useState(false);
  const [leaving, setLeaving] = useState<PublicProfile | null>(null);

  // Without a text or a signed-in viewer there is nothing to search for, which null says.
  const found = useLoadMore(viewerId && text ? { viewerId, text } : null, searchPage);
  // An error counts as unavailable only while nobody was found. It is the same condition that puts
  // the error note in place of the results below.
  useResultAnnouncement(text, {
    ...found,
    nbHits: found.datas.length,
    isUnavailable: found.error !== null && !found.datas.length,
  });
  const suggested = useRead(
    { excludeUserIds: viewerId ? [viewerId] : [] },
    fetchSuggestedUsersFeed,
  );
  // Asked once, however often the person comes back to the tab.
  const contacts = useRead(wereContactsWanted && viewerId ? viewerId : null, findContacts);
  const { matches = [], invites = [] } = contacts.data ?? {};

  // The other lists do this by themselves. Here no failure says whether it was the connection.
  const findMissingContacts = useEffectEvent(() => {
    // Only a read that ended in an error is repeated, so a reconnection doesn't read contacts
    // again that are already there.
    if (contacts.error) void contacts.refresh();
  });
  // Subscribes once, on mount. The effect event still sees the contacts of the latest render, so
  // they needn't be a dependency.
  useEffect(() => onConnected(() => findMissingContacts()), []);

  // Takes in the lists that aren't on screen too; somebody found in two of them is in this array
  // twice, under one uid.
  const relationships = useRelationships(viewerId, [
    ...found.datas,
    ...(suggested.data ?? []),
    ...matches,
  ]);
  const invite = () => void shareFriendInvite(t);

  const personRow = (friend: PublicProfile) => (
    <FriendItemWithActionStatus
      friend={friend}
      status={relationships.statusOf(friend.uid)}
      onFollow={({ uid }) => void relationships.follow(uid)}
      onRequestUnfollow={setLeaving}
    />
  );
  // A profile has a uid and an invitation only an id, which tells them apart. The invitation's id
  // is a digest of the address and fills the uid that the row's profile needs.
  const contactRow = (contact: PublicProfile | ContactInvite) =>
    'uid' in contact ? (
      personRow(contact)
    ) : (
      <View style={styles.invite}>
        <View style={styles.person}>
          <ProfileItemRow profile={{ uid: contact.id, username: contact.name }} />
        </View>
        <ActionStatusButton
          title={t('Friends.InviteRowButton')}
          accessibilityLabel={t('Common.Controls.InviteName', { name: contact.name })}
          state={ActionStatus.Default}
          onPress={invite}
        />
      </View>
    );

  // The search list is keyed by its text, so a new search mounts a new list instead of keeping the
  // scroll position of the last one. An error replaces the list only when it is empty: if a later
  // page fails, the people already found stay.
  return (
    <SafeAreaContainerView>
      <GoBackHeader
        type="title_left"
        title={t('Social.FriendsSection.Title')}
        rightButton={<TextButton title={t('Friends.InviteRowButton')} onPress={invite} />}
      />
      <View style={styles.search}>
        <AnimatedSearchInput
          focused={isFieldFocused}
          placeholder={t('Friends.SearchPlaceholder')}
          isClearButtonVisible
          onFocus={() => setIsFieldFocused(true)}
          onCancelPress={() => setIsFieldFocused(false)}
          onSearch={(typed) => setText(typed.trim())}
        />
      </View>
      {text === '' && (
        <UnderlineTabBar
          tabs={[
            { key: 'suggested', label: t('Friends.SuggestedTab') },
            { key: 'contacts', label: t('Friends.ContactsTab') },
          ]}
          activeKey={tab}
          onChange={(key) => {
            setTab(key);
            if (key === 'contacts') setWereContactsWanted(true);
          }}
        />
      )}
      <View style={styles.list}>
        {text !== '' && found.error && !found.datas.length && (
          <ListNote text={t('Creator.Main.Search.Error')} />
        )}
        {text !== '' && !(found.error && !found.datas.length) && (
          <PeopleList
            key={text}
            items={found.datas}
            keyOf={({ uid }) => uid}
            renderItem={personRow}
            emptyText={t('Settings.Account.YourFriends.NoUsersFound')}
            isLoading={found.isLoading}
            isLoadingMore={found.isLoadingMore}
            onEndReached={() => void found.loadMore()}
          />
        )}
        {text === '' && tab === 'suggested' && (
          <PeopleList
            items={suggested.data ?? []}
            keyOf={({ uid }) => uid}
            renderItem={personRow}
            emptyText={t('Friends.SuggestedEmpty')}
            isLoading={suggested.isLoading}
          />
        )}
        {text === '' && tab === 'contacts' && (
          <PeopleList<PublicProfile | ContactInvite>
            items={[...matches, ...invites]}
            keyOf={(contact) => ('uid' in contact ? contact.uid : `invite-${contact.id}`)}
            renderItem={contactRow}
            emptyText={t('Friends.ContactsV2Placeholder')}
            isLoading={contacts.isLoading}
          />
        )}
      </View>
      <InviteFooter onPress={invite} />
      <UnfollowDialogue
        user={leaving}
        status={leaving ? relationships.statusOf(leaving.uid) : undefined}
        onCancel={() => setLeaving(null)}
        onConfirm={() => {
          // `leaving` keeps this render's person after the setter, so the dialogue can close first
          // and the unfollow still knows whom it is about.
          setLeaving(null);
          if (leaving) void relationships.unfollow(leaving.uid);
        }}
      />
    </SafeAreaContainerView>
  );
}

/**
 * The invite row has the same gap and paddings as the row of a person, so both kinds of contact
 * line up.
 */
const styles = StyleSheet.create({
  search: { paddingHorizontal: 18, paddingBottom: 16 },
  list: { flex: 1 },
  invite: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 6,
    paddingHorizontal: 12,
  },
  person: { flex: 1 },
});
