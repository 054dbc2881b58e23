/*
 * Decides whether a roster is legal, without changing anything. The places are split into pitchers
 * and the two lineups of batters; their slots are checked first, then the cards in them, and the
 * staff last. One set of people goes through the checks of players and staff, so that each sees
 * whom the former ones have found.
 */
#include "standin/roster/RosterRules.h"

#include "cards/rosters/LineupSlot.h"
#include "cards/staff/StaffTBL.h"
#include "cards/tables/PlayerTBL.h"
#include "standin/User.h"
#include "standin/myplayer/MyPlayers.h"
#include "team/roster/ManagePlayerLimitTBL.h"

namespace StandIn {
namespace {

using enum PlayerPosition;
using Lineup = std::vector<LineupPlace>;

Lineup PlacesOf(const Account& user, int rosterNo, LineupKind kind) {
  Lineup places;
  std::ranges::copy_if(user.lineup, std::back_inserter(places), [&](const LineupPlace& place) {
    return place.rosterNo == rosterNo && KindOf(PlayerPosition(place.position), place.isWithDH) == kind;
  });
  // `FillsEverySlot` compares each index with its turn, so it depends on this order.
  std::ranges::sort(places, {}, &LineupPlace::index);
  return places;
}

bool FillsEverySlot(const Lineup& places, LineupKind kind) {
  std::set<PlayerPosition> open{DH, C, FB, SB, TB, SS, LF, CF, RF};
  // Each position is taken out of the set when it is filled, so a second SS in the batting order
  // finds none left. Players behind the batting order must have the position `Max`. The indexes
  // have to run from 0 without gaps or repeats: 0, 1, 3 fails at the third place.
  for (int index = 0; const LineupPlace& place : places) {
    auto position = PlayerPosition(place.position);
    bool fits = kind == LineupKind::Pitcher ? position == RoleOfPitcherSlot(index)
                : index < kBattingOrderSize ? open.erase(position) == 1
                                            : position == Max;
    // Without a designated hitter, the place marked DH is the pitcher's turn at bat. It must have
    // the id 0, and no other place may.
    bool isPitchersTurn = kind == LineupKind::WithoutDH && position == DH;
    if (!fits || place.index != index++ || isPitchersTurn != (place.uniqueID == 0)) return false;
  }
  return Count(places) == SlotCountOf(kind);
}

std::multiset<int> CardsOf(const Lineup& places) {
  // A multiset keeps a card that is listed twice, so that the check of people can notice it.
  std::multiset<int> ids;
  for (const LineupPlace& place : places) ids.insert(place.uniqueID);
  ids.erase(0);
  return ids;
}

bool MayPlay(const User& user, const Lineup& places, bool arePitchers, std::set<int>& people) {
  std::map<int, int> ofKind;
  return std::ranges::all_of(CardsOf(places), [&](int id) {
    // Created players go in by their negative id, which cannot collide with the positive number of
    // another player.
    if (const CreatedPlayer* created = user.Of<MyPlayers>().Find(id))
      return created->isPitcher == arePitchers && people.insert(-id).second;
    const PlayerData* player = user.cards.contains(id) ? PlayerTBL::GetData(user.cards.at(id).playerID) : nullptr;
    // The limit is asked with the number of cards of that kind that came before: the third one
    // passes 2.
    return player && player->isPitcher() == arePitchers && people.insert(player->playerNO).second &&
           !ManagePlayerLimitTBL::IsFull(arePitchers, player->kind, ofKind[player->kind]++);
  });
}

bool MayCoach(const Account& user, const StaffLineup& staff, std::set<int>& people) {
  for (int slot = 0; slot < Count(staff); ++slot) {
    // An empty slot is allowed, unlike in the lineups.
    if (staff[slot] == 0) continue;
    const StaffData* row =
        user.staff.contains(staff[slot]) ? StaffTBL::Find(user.staff.at(staff[slot]).staffID) : nullptr;
    if (!row || ToInt(row->position) != slot + 1 || !people.insert(row->staffNO).second) return false;
  }
  return true;
}

}  // namespace

bool IsFielded(const User& user, int uniqueID) {
  return std::ranges::count(user.lineup, uniqueID, &LineupPlace::uniqueID) > 0;
}

bool IsLegalRoster(const User& user, int rosterNo) {
  using enum LineupKind;
  Lineup pitchers = PlacesOf(user, rosterNo, Pitcher), withDH = PlacesOf(user, rosterNo, WithDH),
         withoutDH = PlacesOf(user, rosterNo, WithoutDH);
  std::set<int> people;
  // Only one lineup of batters goes through `MayPlay`. The other has the same cards, and all of
  // them would count as duplicates.
  return FillsEverySlot(pitchers, Pitcher) && FillsEverySlot(withDH, WithDH) && FillsEverySlot(withoutDH, WithoutDH) &&
         CardsOf(withDH) == CardsOf(withoutDH) && MayPlay(user, pitchers, true, people) &&
         MayPlay(user, withDH, false, people) && MayCoach(user, At(user.staffLineups, rosterNo - 1), people);
}

}  // namespace StandIn
