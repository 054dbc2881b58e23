/*
 * Adds up the power of lineups, turns power into grade letters and colours, and answers which
 * roster numbers the user can use. The overloads differ in where the cards come from: a roster's
 * slots, a plain card list or a match team; a team's power is its batters' plus its pitchers'.
 * `TeamPowerChange` ties this to `TeamPowerManager`, which holds the last reported values, and to
 * the box and the message that announce a new value.
 */
#include "team/roster/RosterUtility.h"

#include "cards/PlayerBase.h"
#include "cards/rosters/RosterManager.h"
#include "cards/rosters/TeamInfo.h"
#include "team/roster/ManagePowerRankingTBL.h"
#include "team/roster/RosterMessages.h"
#include "team/roster/TeamPowerChangeBoxUI.h"
#include "team/roster/TeamPowerManager.h"
#include "ui/look/ContentsColorTBL.h"

namespace Manage::Utility {
namespace {

constexpr int kRosterA = Roster::defRosterNo, kRosterB = kRosterA + 1;

/// How many steps the grade is above `D`; 0 for an unknown grade.
int StepOf(PowerRankingGrade grade) {
  // The result is 0 to 12, which fits the 13 letters and, halved, the 7 colours below. A new grade
  // needs changes in all three places.
  return grade >= PowerRankingGrade::D && grade <= PowerRankingGrade::SSS ? ToInt(grade) - 1 : 0;
}

int PowerOf(int rosterNo, LineupKind kind) {
  Ptr<Roster> roster = RosterManager::Inst().FindRoster(rosterNo);
  return roster ? GetLineupPower(roster->Slots(kind)) : 0;
}

}  // namespace

int GetLineupPower(const Lineup& lineup) {
  int power = 0;
  for (const LineupSlot& slot : lineup) {
    bool pitches = IsPitcherPosition(slot.position);
    // Bench batters are those with an index of `kBattingOrderSize` or more. Pitchers count at any
    // index, and the slot's position, not the card, decides which power is taken.
    if (slot.playerBase && (pitches || slot.index < kBattingOrderSize)) power += slot.playerBase->GetPower(pitches);
  }
  return power;
}

int GetBatterPower(const CardList& batterLineup) {
  int power = 0;
  for (const auto& card : batterLineup) {
    // The index comes from the card and not from its place in the list, so the card must have been
    // read through the lineup in question beforehand.
    if (card && card->batterIndex < kBattingOrderSize) power += card->GetPower(false);
  }
  return power;
}

int GetPitcherPower(const CardList& pitcherLineup) {
  int power = 0;
  for (const auto& card : pitcherLineup) {
    if (card) power += card->GetPower(true);
  }
  return power;
}

int GetBatterPower(int rosterNo, bool isWithDH) { return PowerOf(rosterNo, BattingKind(isWithDH)); }
int GetPitcherPower(int rosterNo) { return PowerOf(rosterNo, LineupKind::Pitcher); }
int GetTeamPower(int rosterNo, bool isWithDH) { return GetBatterPower(rosterNo, isWithDH) + GetPitcherPower(rosterNo); }
int GetTeamPower(const Roster& roster, bool isWithDH) {
  return GetLineupPower(roster.Slots(BattingKind(isWithDH))) + GetLineupPower(roster.Slots(LineupKind::Pitcher));
}

void TeamPowerChange(int rosterNo, bool showsChange) {
  if (!IsValidRoster(rosterNo)) return;
  TeamPowerManager& known = TeamPowerManager::Inst();
  int previous = known.GetTeamPower(rosterNo), pitchers = GetPitcherPower(rosterNo),
      batters = GetBatterPower(rosterNo, true);
  // A stored total of 0 means not yet known, so the first call for a roster reports even without a
  // difference.
  if (previous != 0 && !known.IsChangedTeamPower(rosterNo, pitchers, batters)) return;
  // The box compares totals only. If pitchers go from 500 to 600 and batters from 700 to 600, the
  // total stays 1200: no box opens, but the new parts are still stored and sent.
  if (showsChange && previous != 0 && previous != pitchers + batters) {
    TeamPowerChangeBoxUI::Open(rosterNo, previous, pitchers + batters);
  }
  // Must precede the notice, which sends the stored values of both rosters.
  known.SetTeamPower(rosterNo, pitchers, batters);
  Net::GProtocol::OnSend_N_TEAM_POWER_UPDATE(known.GetTeamPowerAllInfo());
}

int GetBatterPower(const Match::TeamInfo* teamInfo) {
  return teamInfo ? GetBatterPower(teamInfo->GetLineupBatters()) : 0;
}
int GetPitcherPower(const Match::TeamInfo* teamInfo) {
  return teamInfo ? GetPitcherPower(teamInfo->GetLineupPitchers()) : 0;
}
int GetTeamPower(const Match::TeamInfo* teamInfo) { return GetBatterPower(teamInfo) + GetPitcherPower(teamInfo); }

std::string GetString_PowerGrade(PowerRankingType type, int power) {
  constexpr const char* kLetters[] = {"D", "D+", "C", "C+", "B", "B+", "A", "A+", "S", "S+", "SS", "SS+", "SSS"};
  return kLetters[StepOf(ManagePowerRankingTBL::GetGrade(type, power))];
}

Color GetColor_PowerGrade(PowerRankingGrade grade) {
  using enum ContentsColorData::Color_Grade;
  constexpr ContentsColorData::Color_Grade kColors[] = {D, C, B, A, S, SS, SSS};
  // Two neighbouring steps share a colour: `C` is step 2 and `C+` step 3, and both halve to 1, the
  // colour `C`.
  return ContentsColorTBL::GetColor_Grade(kColors[StepOf(grade) / 2]);
}

bool IsValidRoster(int roster) { return RosterManager::Inst().IsValidRoster(roster); }
bool isRosterAdd() { return IsValidRoster(kRosterB); }

int GetChangeRoster(int curRoster) {
  // Roster 1 gives 2 and 2 gives 1; another number stays as it is.
  int other = curRoster == kRosterA ? kRosterB : curRoster == kRosterB ? kRosterA : curRoster;
  return IsValidRoster(other) ? other : curRoster;
}

}  // namespace Manage::Utility
