// The buffs that a club owns, and those that work in its slots.

#include "social/club/buffs/ClubBuffTBL.h"
#include "social/club/members/ClubAuthorityTBL.h"
#include "social/club/progress/ClubLevelUpTBL.h"
#include "standin/Answer.h"
#include "standin/club/ClubBuffs.h"
#include "standin/club/Clubs.h"
#include "standin/club/Talk.h"

using namespace StandIn;

namespace {

enum ChangeResult : uint8_t {
  kChanged,
  kNoClub,
  kNoRight,
  kClosedSlot,
  kNoneLeft,
  kLowLevel = 6,
  kUnknownBuff,
  kRankOutOfDate
};

ChangeResult Judge(Session& session, int claimedRank, int slot, int buffID) {
  const Users& users = session.peers().users;
  int clubKey = session.user().clubKey;
  const StandIn::Club* club = FindClub(users, clubKey);
  const ClubMember* member = club ? club->Find(session.userKey) : nullptr;
  const ClubBuffData* buff = ClubBuffTBL::Find(buffID);
  if (!member) return kNoClub;
  if (ToInt(member->rank) != claimedRank) return kRankOutOfDate;
  if (!ClubAuthorityTBL::IsAuthority(member->rank, ClubAuthority::isModifyBuff)) return kNoRight;
  if (!buff) return kUnknownBuff;
  if (slot >= ClubLevelUpTBL::Find(club->level())->buffSlotCount) return kClosedSlot;
  if (club->level() < buff->needLevel) return kLowLevel;
  ClubBuffs buffs = BuffsOf(users, clubKey);
  return buffs.owned.contains(buffID) ? kChanged : kNoneLeft;
}

/// All members hear that a slot is empty again, unless another buff came into it.
void EndLater(Peers& peers, int clubKey, int place, const ClubBuffs::Slot& slot) {
  peers.After(slot.ends - DateTime::UtcNow(), [&peers, clubKey, place] {
    if (BuffsOf(peers.users, clubKey).slots.contains(place)) return;
    TellMembers(peers, clubKey, [&](Session& member) {
      member.Send(PROTOCOL_TYPE_CX::E_CLUB_BUFF_CHANGE, uint8_t(place), /*buff*/ 0, /*seconds*/ 0);
    });
  });
}

}  // namespace

ANSWER(PROTOCOL_TYPE::R_CLUB_BUFF_INFO) {
  int clubKey = session.user().clubKey;
  if (clubKey == 0) return session.Reply(kInNoClub);
  ClubBuffs buffs = BuffsOf(session.peers().users, clubKey);
  session.Reply(
      kOK,
      Counted<uint8_t>(buffs.owned, [](PacketWriter& out, const auto& owned) { out.Write(owned.first, owned.second); }),
      Counted<uint8_t>(buffs.slots, [](PacketWriter& out, const auto& slot) {
        out.Write(uint8_t(slot.first), slot.second.buffID, SecondsLeft(slot.second));
      }));
}

ANSWER(PROTOCOL_TYPE_CX::R_CLUB_BUFF_CHANGE_CONFIRM) {
  Peers& peers = session.peers();
  int rank = in.ReadByte(), place = in.ReadByte(), buffID = in.ReadInt32(), clubKey = session.user().clubKey;
  in.ReadByte();  // Always one.
  if (ChangeResult result = Judge(session, rank, place, buffID)) return session.Reply(uint8_t(result));
  ClubBuffs& buffs = EditBuffs(peers.users, clubKey);
  int left = --buffs.owned[buffID];
  if (left == 0) buffs.owned.erase(buffID);
  int seconds = ClubBuffTBL::Find(buffID)->remainTime;
  buffs.slots[place] = {buffID, DateTime::UtcNow() + TimeSpan::FromSeconds(seconds)};
  session.Reply(kOK, uint8_t(place), buffID, seconds, left);
  TellMembers(
      peers, clubKey,
      [&](Session& member) { member.Send(PROTOCOL_TYPE_CX::E_CLUB_BUFF_CHANGE, uint8_t(place), buffID, seconds); },
      session.userKey);
  TellNews(peers, clubKey, NewsFeeds::FeedType::BuffChange, session.userKey, buffID);
  EndLater(peers, clubKey, place, buffs.slots[place]);
}
