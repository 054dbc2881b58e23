/*
 * Answers the client's requests about the cards and staff of a team: locks, releases, more room,
 * records, new skills and play styles, and prices. A handler reads its fields in the order of the
 * packet, checks them against the session's user, changes that user in place and replies. Cards
 * and staff share Lock, Release and Extend, and the handlers pass in what differs, such as the
 * refusals and the worth. Skills, play styles and card locks go through MemberOf, so that created
 * players are served like ordinary cards.
 */
#include "cards/CardMessages.h"
#include "cards/PlayerBase.h"
#include "cards/staff/StaffBase.h"
#include "cards/tables/PlayerTBL.h"
#include "cards/tables/SkillChangeCostTBL.h"
#include "cards/tables/SkillListTBL.h"
#include "engine/base/Date.h"
#include "standin/Answer.h"
#include "standin/adverts/Adverts.h"
#include "standin/cards/OwnCard.h"
#include "standin/equipment/Wardrobe.h"
#include "standin/match/MatchTeam.h"
#include "standin/roster/RosterRules.h"
#include "standin/season/Seasons.h"
#include "standin/trade/Trades.h"
#include "standin/versus/VersusLobby.h"
#include "team/inventory/ManagePlayerReleaseTBL.h"
#include "team/inventory/ManageStaffReleaseTBL.h"

namespace {

using StandIn::Session;

constexpr uint8_t kNoSuchCard = 1, kCannotPay = 4;
constexpr int kRoomStep = 10;

bool HasAll(const auto& cards, const std::vector<int>& ids) {
  return std::ranges::all_of(ids, [&](int id) { return cards.contains(id); });
}

/// Locks or unlocks the cards that the request names. `lockOf` returns the lock of a card, or null for an unknown id.
void Lock(Session& session, PacketRead& in, auto lockOf) {
  std::vector<int> ids = in.ReadIDs();
  bool isLock = in.ReadInt32() != 0;
  // The ids are checked before the first lock is changed, so one unknown id leaves the locks as
  // they were.
  if (!std::ranges::all_of(ids, lockOf)) return session.Reply(kNoSuchCard);
  for (int id : ids) *lockOf(id) = isLock;
  session.Reply(kOK, isLock, Counted<uint8_t>(ids));
}

// The row is chosen by the overall of the card as OwnCard builds it, so growth and equipment
// count. An overall without a row is worth 0 gold. The id must belong to the user, which Release
// checks first.
int WorthOfCard(const StandIn::User& user, int id) {
  auto* row = ManagePlayerReleaseTBL::GetData(StandIn::OwnCard(user, id)->overall());
  return row ? row->releaseReturn : 0;
}

// The grade is known only to the built card, so the staff member is built just to look up the row.
// `at` throws for an unknown id, but Release has checked the ids by then.
int WorthOfStaff(const StandIn::User& user, int id) {
  Ptr<StaffBase> built = StaffBase::BuildCard(id, user.staff.at(id).staffID);
  auto* row = built ? ManageStaffReleaseTBL::GetData(built->grade()) : nullptr;
  return row ? row->releaseReturn : 0;
}

int SkillCostOf(const PlayerBase& player) {
  auto* row = SkillChangeCostTBL::GetData(player.cardKind());
  return row ? row->skillChangeCash : 0;
}

/// Picks another random skill for a batter or a pitcher; the higher its grade, the rarer.
int DrawSkill(StandIn::Peers& peers, const PlayerBase& player, int present) {
  constexpr int kOfBatters = 1, kOfPitchers = 2;
  // How likely the grades D to SS are, out of 1,000.
  static const std::vector<int> kGrades{400, 280, 180, 90, 40, 10};
  // DrawByWeight gives an index from 0, while grades count from 1: index 0, with 400 of 1,000, is
  // grade 1, and index 5, with 10 of 1,000, is grade 6.
  int type = player.isPitcher() ? kOfPitchers : kOfBatters, grade = 1 + StandIn::DrawByWeight(peers, kGrades).value();
  // The present skill is left out of the candidates, so a change never returns the same one.
  auto skills = SkillListTBL::FindRows([&](const SkillData& skill) {
    return skill.skillType == type && skill.skillGrade == grade && skill.uniqueID != present;
  });
  return At(skills, peers.Roll(Count(skills)))->uniqueID;
}

/// Finds one value, such as the skill, of the user's card with that id, or of the player whom they have created; null
/// for an unknown id.
template <class Value>
Value* MemberOf(StandIn::User& user, int id, Value StandIn::Card::* ofCard, Value StandIn::CreatedPlayer::* ofCreated) {
  // The result points into the user's own data, so writing through it changes the card itself. It
  // must not be used after the card is erased.
  if (auto card = user.cards.find(id); card != user.cards.end()) return &(card->second.*ofCard);
  StandIn::CreatedPlayer* created = user.Of<StandIn::MyPlayers>().Find(id);
  return created ? &(created->*ofCreated) : nullptr;
}

/// Turns the cards that the request names into gold, unless `whyNot` returns a refusal for one of them.
void Release(Session& session, PacketRead& in, auto& cards, auto whyNot, auto worthOf) {
  std::vector<int> ids = in.ReadIDs();
  if (!HasAll(cards, ids)) return session.Reply(kNoSuchCard);
  // Refusals are looked for in a loop of their own, before anything is sold, so a release is
  // carried out for the whole list or not at all.
  for (int id : ids) {
    if (auto refusal = whyNot(id)) return session.Reply(*refusal);
  }
  for (int id : ids) {
    // An id that the request names twice is still in the list after its card has gone; skipping it
    // pays for the card once.
    if (!cards.contains(id)) continue;
    // The worth is read from the card, so this has to come before the erase.
    session.user().gold += worthOf(session.user(), id);
    cards.erase(id);
  }
  session.Reply(kOK, Counted<uint8_t>(ids), session.user().gold);
}

// `room` refers to the user's own field, while `cost` is a copy, so raising the room doesn't alter
// the price being charged.
void Extend(Session& session, int& room, int cost) {
  int64_t& cash = session.user().cash;
  if (cash < cost) return session.Reply(kCannotPay);
  cash -= cost;
  room += kRoomStep;
  session.Reply(kOK, room, cash);
}

/// Writes the card's statistics, all zero before its first game.
auto LineOf(const StandIn::Lines::Players& players, int uniqueID) {
  // The counters are copied into the returned writer, which therefore doesn't depend on `players`
  // when it runs later. Each is sent in 16 bits.
  auto line = players.find(uniqueID);
  return [counters = line == players.end() ? StandIn::Counters() : line->second](PacketWriter& out) {
    for (int counter : counters) out.Write(int16_t(counter));
  };
}

}  // namespace

ANSWER(PROTOCOL_TYPE::R_TEAMCARD_LOCK) {
  StandIn::User& user = session.user();
  Lock(session, in,
       [&](int id) { return MemberOf(user, id, &StandIn::Card::isLock, &StandIn::CreatedPlayer::isLock); });
}
ANSWER(PROTOCOL_TYPE::R_TEAMSTAFF_LOCK) {
  auto& staff = session.user().staff;
  Lock(session, in, [&](int id) { return staff.contains(id) ? &staff[id].isLock : nullptr; });
}

ANSWER(PROTOCOL_TYPE::R_TEAMCARD_RELEASE) {
  using enum Net::GProtocol::ReleaseRefusal;
  StandIn::User& user = session.user();
  // Release calls this after it has found every id among the cards, so the lookup by `[]` doesn't
  // create an empty card. A locked card and a fielded one get the same refusal.
  auto whyNot = [&](int id) {
    return user.cards[id].isLock || IsFielded(user, id) ? std::optional(InUse) : std::nullopt;
  };
  Release(session, in, user.cards, whyNot, WorthOfCard);
  // Release sends its own reply and reports nothing back, so this runs after a refusal too.
  RemovePiecesOfGone(user);
}

ANSWER(PROTOCOL_TYPE::R_TEAMSTAFF_RELEASE) {
  using enum Net::GProtocol::StaffReleaseRefusal;
  StandIn::User& user = session.user();
  // The lock is tested first: a staff member who is both locked and in a lineup is refused as
  // Locked.
  auto whyNot = [&](int id) {
    bool isPosted = std::ranges::any_of(user.staffLineups, [&](const auto& staff) { return Contains(staff, id); });
    return user.staff[id].isLock ? std::optional(Locked) : isPosted ? std::optional(InLineup) : std::nullopt;
  };
  Release(session, in, user.staff, whyNot, WorthOfStaff);
}

ANSWER(PROTOCOL_TYPE::R_PLAYER_INVENTORY_EXTEND) {
  int& room = session.user().cardRoom;
  // The division drops the remainder before the multiplication, so the price rises in steps of 50
  // places: room for 40 costs 0, for 50 to 99 costs 10, and for 120 costs 20.
  Extend(session, room, room / 50 * 10);
}

ANSWER(PROTOCOL_TYPE::R_STAFF_INVENTORY_EXTEND) { Extend(session, session.user().staffRoom, 30); }

ANSWER(PROTOCOL_TYPE::R_TEAMCARD_RECORD) {
  int id = in.ReadInt32();
  bool isPitcher = in.ReadBoolean();
  const StandIn::Lines& season = session.user().Of<StandIn::Seasons>().current.mine;
  const auto& weeks = StandIn::VersusRecordOf(session.peers(), session.user().userKey).weeks;
  // The season's line comes first, then the number of weeks in one byte, then each week's index
  // and line, so the reader knows how many lines follow.
  session.Reply(id, LineOf(isPitcher ? season.pitching : season.batting, id), uint8_t(weeks.size()), [&](auto& out) {
    for (uint8_t kind = 0; const StandIn::VersusWeek& week : weeks)
      out.Write(kind++, LineOf(isPitcher ? week.pitchers : week.batters, id));
  });
}

ANSWER(PROTOCOL_TYPE::R_TEAMCARD_SKILL_REGRANT) {
  StandIn::User& user = session.user();
  int id = in.ReadInt32();
  int* skill = MemberOf(user, id, &StandIn::Card::skillUID, &StandIn::CreatedPlayer::skillUID);
  bool isByAdvert = in.ReadBoolean();
  auto& limit = At(user.Of<StandIn::Adverts>().counted, ADCOUNTLIMIT::SkillChange);
  if (!skill) return session.Reply(kNoSuchCard);
  // MemberOf has just found this id in the same two places where OwnCard looks, so there is a
  // player to build.
  Ptr<PlayerBase> player = StandIn::OwnCard(user, id);
  int cost = isByAdvert ? 0 : SkillCostOf(*player);
  // Spend comes last in the condition, so an advert is used up only when the request asks for it
  // and the card exists. `limit` is a reference, so the reply shows its values after that.
  if (user.cash < cost || (isByAdvert && !user.Of<StandIn::Adverts>().Spend(limit, ADCategory::SkillChange)))
    return session.Reply(kCannotPay);
  user.cash -= cost;
  *skill = DrawSkill(session.peers(), *player, *skill);
  session.Reply(kOK, id, *skill, user.cash, true, limit.views, limit.mostViews, limit.secondsToWait());
}

// The style goes round from 1 to 4: 2 becomes 3, and 4 becomes 1 again. It costs one of the named
// item.
ANSWER(PROTOCOL_TYPE::R_TEAMCARD_PLAYSTYLE_REGRANT) {
  StandIn::User& user = session.user();
  int id = in.ReadInt32(), itemID = in.ReadInt32();
  uint8_t* style = MemberOf(user, id, &StandIn::Card::playStyle, &StandIn::CreatedPlayer::playStyle);
  if (!style) return session.Reply(kNoSuchCard);
  if (!user.items.contains(itemID)) return session.Reply(kCannotPay);
  int left = --user.items[itemID].count;
  // The last one takes its entry with it, so that no item with a count of 0 stays behind; `left`
  // was copied before and can still be sent.
  if (left < 1) user.items.erase(itemID);
  *style = *style % 4 + 1;
  session.Reply(kOK, id, *style, itemID, /*spent*/ 1, left);
}

ANSWER(PROTOCOL_TYPE::R_CARD_PRICE) {
  int playerID, id;
  uint8_t enchant, rank;
  in.Into(playerID, id, enchant, rank);
  // A player whom a user has created can't be bought, and has no price.
  int64_t price = PlayerTBL::Find(playerID) ? StandIn::MarketPrice(playerID, enchant, rank) : 0;
  session.Reply(playerID, id, enchant, price, rank);
}
