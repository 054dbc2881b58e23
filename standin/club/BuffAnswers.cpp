// Buffs are bonuses that a club buys for all its members. It keeps them in stock, and puts them to work in its slots.

#include "social/club/buffs/BuffMessages.h"
#include "social/club/members/ClubAuthorityTBL.h"
#include "social/club/progress/ClubLevelUpTBL.h"
#include "standin/Answer.h"
#include "standin/club/ClubBuffs.h"
#include "standin/club/Clubs.h"
#include "standin/club/Talk.h"
#include "user/items/ClubBuffTBL.h"

using namespace StandIn;

namespace {

std::optional<Net::GProtocol::BuffChangeRefusal> Judge(Session& session, int claimedRank, int slot, int buffID) {
  using enum Net::GProtocol::BuffChangeRefusal;
  const Users& users = session.peers().users;
  int clubKey = session.user().clubKey;
  const StandIn::Club* club = FindClub(users, clubKey);
  const ClubMember* member = club ? club->Find(session.userKey) : nullptr;
  const ClubBuffData* buff = ClubBuffTBL::Find(buffID);
  if (!member) return InNoClub;
  if (ToInt(member->rank) != claimedRank) return RankOutOfDate;
  if (!ClubAuthorityTBL::IsAuthority(member->rank, ClubAuthority::isModifyBuff)) return NoRight;
  if (!buff) return UnknownBuff;
  if (slot >= ClubLevelUpTBL::Find(club->level())->buffSlotCount) return SlotClosed;
  if (club->level() < buff->needLevel) return LevelTooLow;
  if (!BuffsOf(users, clubKey).owned.contains(buffID)) return NoneLeft;
  return {};
}

/// Tells all members when the buff has run out, unless another one is in its slot by then.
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
  in.ReadByte();  // How many buffs to start, which is always one.
  if (auto refusal = Judge(session, rank, place, buffID)) return session.Reply(*refusal);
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
