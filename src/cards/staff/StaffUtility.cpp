/*
 * Works out what staff add to players, builds the texts of their cards, and compares cards for
 * sorting. `ApplyStaff` rebuilds the players' staff stats from the team's staff, while the search
 * for a team effect and the count of shared styles read the rosters in `RosterManager`. The
 * comparers return zero for equal cards, which lets `ListSort` pass on to the next one.
 */
#include "cards/staff/StaffUtility.h"

#include "app/text/TextUtility.h"
#include "cards/PlayerBase.h"
#include "cards/rosters/RosterManager.h"
#include "cards/rosters/TeamInfo.h"
#include "cards/staff/StaffBase.h"
#include "cards/utility/StatUtility.h"
#include "league/TeamUtility.h"

namespace Staff::StaffUtility {

using Manage::Utility::GetString;

void ApplyStaff(const Match::TeamInfo& teamInfo) {
  Ptr<StaffBase> manager = teamInfo.GetStaffManager();
  for (const Ptr<PlayerBase>& card : teamInfo.cards()) {
    if (!card) continue;
    // Cleared first, so that applying the staff again does not add their stats twice. This happens
    // even without a manager, and the players then gain nothing.
    card->staffStatus().Reset();
    for (const Ptr<StaffBase>& staff : teamInfo.GetStaffs()) {
      // The staff member's style must match the manager's here and the player's in the other
      // overload, so only players of the manager's style gain stats.
      if (manager && staff && staff->staffStyle == manager->staffStyle) ApplyStaff(*staff, *card);
    }
  }
}

void ApplyStaff(const StaffBase& staff, PlayerBase& player) {
  if (staff.staffStyle != player.playStyle) return;
  for (int stat = 0; stat < kStatCount; ++stat) {
    if (staff.addStatus[stat] > 0) player.staffStatus().Add(PlayerAddStat{stat}, staff.addStatus[stat]);
  }
}

Ptr<StaffBase> GetTeamEffStaff(TeamEffectType type, int teamNo) {
  Ptr<StaffBase> best;
  for (int rosterNo = Roster::defRosterNo; rosterNo <= Roster::maxRosterNo; ++rosterNo) {
    Ptr<Roster> roster = RosterManager::Inst().FindRoster(rosterNo);
    // A roster that does not exist counts as one without staff.
    for (const Ptr<StaffBase>& staff : roster ? roster->GetLineupStaffs() : Roster::Staffs()) {
      if (!staff || staff->teamNo() != teamNo || staff->teamEffectType() != type) continue;
      // The strict comparison keeps the earlier card on a tie: with 3,000,000 in the first roster
      // and again in the second, the first roster's card is returned.
      if (!best || staff->teamEffectVal() > best->teamEffectVal()) best = staff;
    }
  }
  return best;
}

std::string GetPosition(Position pos) {
  if (pos < Position::Manager || pos > Position::Batter) return {};
  // The ids are consecutive: 941109 for `Manager`, 941110 for `Pitcher` and 941111 for `Batter`.
  return GetString(941109 + ToInt(pos) - ToInt(Position::Manager));
}

std::string GetStatDesc(const Ptr<StaffBase>& staff) {
  return staff ? Manage::Utility::GetStatDesc(staff->addStatus) : "";
}

std::string GetTeamEffDesc(const Ptr<StaffBase>& staff) {
  constexpr StringId kForPlayers{941034};
  std::string effect = GetTeamEffDesc_Upgrade(staff);
  if (effect.empty()) return {};
  std::string club =
      Manage::Utility::GetTeamName(staff->teamNo(), UnitEnum::Language::English, UnitEnum::Length::Short);
  return Format(GetString(kForPlayers), club) + "\n" + effect;
}

std::string GetTeamEffDesc_Upgrade(const Ptr<StaffBase>& staff) {
  // The type is also checked with `IsDefined`, so a number outside the enum gives no text either.
  if (!staff || staff->teamEffectType() == TeamEffectType::None || !IsDefined(staff->teamEffectType())) return {};
  // The value is in millionths of a percent: 2,500,000 gives "+2.5%" and 3,000,000 gives "+3%".
  return Format("{0} +{1:0.##}%", GetString(staff->teamEffectNameID()),
                static_cast<float>(staff->teamEffectVal() / 1'000'000));
}

std::string GetSameStyleDesc(const StaffBase& manager, int rosterNo, bool isDH) {
  constexpr StringId kSameStyle{941105};
  Ptr<Roster> roster = RosterManager::Inst().FindRoster(rosterNo);
  // The maximum is one less than the roster's size because the manager is not counted against
  // himself. Without a roster the text says 0 of 0.
  return Manage::Utility::GetStringFormat(kSameStyle,
                                          roster ? roster->GetSamePlayStyleCount(manager.staffStyle, isDH) : 0,
                                          roster ? Roster::GetMaxCount() - 1 : 0);
}

using Item = const Ptr<StaffBase>&;

// Roster 2 is tested first, so a card in both rosters ranks 1, and only a card in roster 1 but not
// in 2 ranks 2.
static int RosterRank(Item staff) { return staff->IsIncludeToRoster(2) ? 1 : staff->IsIncludeToRoster(1) ? 2 : 0; }

int CompareByStaffID(Item left, Item right) { return Compare(left->staffID(), right->staffID()); }
int CompareByTeam(Item left, Item right) { return Compare(left->teamNo(), right->teamNo()); }
int CompareByName(Item left, Item right) { return CompareNames(left->fullName(), right->fullName()); }
// Swapping the arguments reverses an order; the other reversed comparers do the same.
int DesCompareByName(Item left, Item right) { return CompareByName(right, left); }
int CompareByGrade(Item left, Item right) { return Compare(right->grade(), left->grade()); }
int DesCompareByGrade(Item left, Item right) { return CompareByGrade(right, left); }
int CompareByPosition(Item left, Item right) { return Compare(left->staffPosition(), right->staffPosition()); }
int CompareByRoster(Item left, Item right) { return Compare(RosterRank(left), RosterRank(right)); }
int CompareByLocked(Item left, Item right) { return Compare(left->isLock, right->isLock); }
int CompareByUniqueID(Item left, Item right) { return Compare(left->uniqueID, right->uniqueID); }
int DesCompareByUniqueID(Item left, Item right) { return CompareByUniqueID(right, left); }
int CompareByStyle(Item left, Item right) { return Compare(right->staffStyle, left->staffStyle); }

// The result is a three-way order, not a "less than": a negative number would also count as true,
// so a sort that wants a bool must test for below 0. With an empty list all cards are equal.
int ListSort::operator()(Item left, Item right) const {
  for (StaffComparer* compare : lstSort) {
    if (int order = compare(left, right)) return order;
  }
  return 0;
}

}  // namespace Staff::StaffUtility
