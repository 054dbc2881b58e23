/*
 * Keeps a user's lineups with at most one for each roster number, and builds such a set from the
 * signed-in user's own rosters. GetMyLineupInfo copies cards, team name and uniform into new
 * lineups, so changes to these do not reach the rosters.
 */
#include "team/users/UserLineupInfo.h"

#include "cards/PlayerBase.h"
#include "cards/equipment/UniformUtility.h"
#include "cards/rosters/RosterManager.h"
#include "team/roster/TeamLineupInfo.h"
#include "user/items/ItemManager.h"

namespace {

// Returns 0 if the roster wears no uniform item.
int UniformSpecOf(int rosterNo) {
  Ptr<ItemData> worn = ItemManager::Inst().GetUniformItemByRosterNo(rosterNo);
  return worn ? Manage::Utility::GetUniformSpecID(worn->nItemID) : 0;
}

void PlaceCopies(const Roster::Cards& cards, TeamLineupInfo& lineup) {
  for (const Ptr<PlayerBase>& card : cards) {
    if (card) lineup.SetPlayer(card->Clone());
  }
}

}  // namespace

Ptr<UserLineupInfo> UserLineupInfo::GetMyLineupInfo(const std::string& name, int teamNo,
                                                    const RosterManager& rosterMgr) {
  auto mine = MakePtr<UserLineupInfo>(0, name);
  for (const Ptr<Roster>& roster : rosterMgr.rosters) {
    if (!roster) continue;
    auto lineup = MakePtr<TeamLineupInfo>(roster->rosterNo, teamNo);
    lineup->SetTeamName(name);
    lineup->SetTeamUniform(UniformSpecOf(roster->rosterNo));
    PlaceCopies(roster->GetLineupBatters(), *lineup);
    PlaceCopies(roster->GetLineupPitchers(), *lineup);
    // Without overwriting, the first of two rosters with the same number is kept.
    mine->AddTeamLineup(lineup, false);
  }
  return mine;
}

// A replaced lineup moves to the end: overwriting roster 1 in the order 1, 2, 3 gives 2, 3, 1. The
// null test must stay first, since the other tests call roster().
bool UserLineupInfo::AddTeamLineup(Ptr<ILineupInfo> lineup, bool isOverwrite) {
  if (!lineup || (!isOverwrite && GetTeamLineup(lineup->roster()))) return false;
  RemoveLineup(lineup->roster());
  lineupList.push_back(std::move(lineup));
  return true;
}

Ptr<ILineupInfo> UserLineupInfo::GetTeamLineup(int roster) const {
  auto* found = FindIf(lineupList, [roster](const auto& lineup) { return lineup->roster() == roster; });
  return found ? *found : nullptr;
}

bool UserLineupInfo::RemoveLineup(int roster) {
  return std::erase_if(lineupList, [roster](const auto& lineup) { return lineup->roster() == roster; }) > 0;
}
