/*
 * Substitutes players of computer teams in the test match by running the change manager from start
 * to completion and reporting the result to the match. The fielding team goes first, and the
 * batting team then gets its chance to answer with a pinch hitter.
 */
#include "devtools/cheats/cheat_pitcher.h"

#include "devtools/frame/Inspector.h"
#include "engine/scene/FieldList.h"
#include "match/computer/AIPlayerFunction.h"
#include "match/core/GameManager.h"
#include "match/core/MatchChangeManager.h"
#include "match/core/Team.h"

using namespace Match;

INSPECT_ENUM(PitchRelease)
INSPECT_ENUM(BaseType)

namespace {

/// Returns false if nothing has changed.
bool Substitute(GameManager& match, Team& team, const Ptr<Player>& in, const Ref<Player>& out) {
  // An empty slot counts as no change, and the change manager is not even started.
  if (!in) return false;
  // The argument tells whether the team is the one at bat.
  match.changeMgr.Start(&team == match.attackTeam.get());
  match.changeMgr.Change(in->matchId().id, out->matchId().id);
  ChangeList changes = match.changeMgr.ChangeComplete();
  if (!changes.empty()) match.ReportPlayerChange(team, changes);
  return !changes.empty();
}

}  // namespace

void cheat_pitcher::Describe(Fields& f) {
  FIELDS(reliever, held, pitchReleaseAccept, pitchRelease, pitchID, ballSpeedRate, pitchPosX, pitchPosY, holdBase,
         aimPow);
  f("ChangePitcher", this, [this] { ChangePitcher(reliever); });
}

void cheat_pitcher::ChangePitcher(int nIndex) {
  GameManager* match = TestMatch();
  if (!match) return;
  Team &fielding = *match->defenseTeam, &batting = *match->attackTeam;
  if (nIndex != -1 && fielding.isAI()) {
    // If the new pitcher does not come in, the batting team gets no turn either.
    if (!Substitute(*match, fielding, AtOrEmpty(fielding.pitchers, nIndex), fielding.pitcher())) return;
  }
  if (!batting.isAI()) return;
  Substitute(*match, batting, AtOrEmpty(batting.batters, AIPlayerFunction::CheckBatterChange()), batting.curBatter());
}
