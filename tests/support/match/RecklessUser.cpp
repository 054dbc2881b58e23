/*
 * Presses the controls of whichever team the user has, with dice that make a run repeatable for a
 * given seed. Act is the entry point: it looks at the state of the match, deals with skips, pauses
 * and changes of mode first, and then hands over to Bat or Field. A request to change players
 * pauses the match, and Substitute answers that pause in a later call.
 */
#include "tests/support/match/RecklessUser.h"

#include "match/actors/PlayerManager.h"
#include "match/core/MatchChangeManager.h"
#include "match/core/Team.h"
#include "match/core/Utility.h"
#include "match/physics/BallManager.h"

using namespace Match;

// Below(61) gives 0 to 60, so each coordinate is off the centre by -0.3 to 0.3.
Vec2 RecklessUser::NearTheZone() {
  return Vec2(Utility::strikeZoneCenter) + Vec2(Below(61) - 30, Below(61) - 30) / 100.f;
}

void RecklessUser::Act() {
  StateType state = match.GetGameState();
  if (state == StateType::PlayerStatusView || OneIn(90)) commands.OnSkip();
  // While a change of state is pending, nothing but a skip is pressed.
  if (match.GetNextGameState() != StateType::None) return;
  if (state == StateType::Pause) return match.gameInfo.isMyPause ? Substitute() : void();
  if (OneIn(match.isViewGame() ? 300 : 6000))
    match.isViewGame() ? commands.OnManualMode(true) : commands.OnViewMode(true);
  // A network game limits the pauses, so one must be left.
  bool mayCallTime = !match.isNetworkGame() || match.userTeam().pauseCount > 0;
  if (state == StateType::PitchAndSteal && !match.isViewGame() && OneIn(900) && mayCallTime)
    return commands.OnChangePlayer();
  if (match.attackTeam->isControl()) Bat(state);
  if (match.defenseTeam->isControl()) Field(state);
}

void RecklessUser::Bat(StateType state) {
  if (state == StateType::PitchAndSteal) {
    E_PLAYER_POSITION runner = kRunnerRoles[Below(3)];
    if (OneIn(150) && match.playerMgr.GetPlayer(runner)) commands.OnSteal(runner, true), match.CheckStealToggle();
    // Rolled anew in each frame before the pitch, so the last roll counts. One in three sets a
    // mark of 2 to let the pitch go by; the others lie between 0.72 and 0.91 of its flight.
    swingAt = OneIn(3) ? 2 : 0.72f + Below(20) / 100.f;
  }
  if (state == StateType::ThrowStart && OneIn(600)) commands.OnPressBunt(BuntType(Below(2)));
  if (state == StateType::Throw && OneIn(100)) commands.OnReleaseBunt(BuntType::Left, false);
  if (state == StateType::Throw && match.ballMgr.pitchRatio > swingAt && !match.gameInfo.swing.isBuntReady) {
    commands.OnLevelHit(match.ballMgr.splineZeroPos);
  }
  if (state == StateType::Control && OneIn(90)) commands.OnRun(BaseType(Below(4)), OneIn(2));
  if (state == StateType::Control && OneIn(300)) commands.OnRunAll(OneIn(2));
}

void RecklessUser::Field(StateType state) {
  if (state == StateType::Control && OneIn(45)) commands.OnThrow(BaseType(Below(5)));
  if (state != StateType::PitchAndSteal || !OneIn(20)) return;
  int base = Below(3);
  // A pick-off throw needs a runner on that base; the base and the runner's role share one index.
  if (OneIn(4) && match.playerMgr.GetPlayer(kRunnerRoles[base])) return commands.OnHold(BaseType(base));
  if (OneIn(40)) return commands.OnBallsThrow();
  commands.OnPitch(NearTheZone(), match.defenseTeam->pitcher()->playerStatus->GetRandomPitchType(),
                   PitchRelease(Below(4)), 0.5f, 0.5f);
}

void RecklessUser::Substitute() {
  MatchChangeManager& changes = match.changeMgr;
  changes.Start(match.attackTeam->isMyTeam());
  int place = Below(Count(changes.mainPlayers));
  auto& others = changes.isOffense ? changes.subOffenders
                 : place == 0      ? changes.subDefenders
                 : OneIn(2)        ? changes.subOffenders
                                   : changes.mainPlayers;
  int other = others.empty() ? -1 : Below(Count(others));
  // Within the main players the one at index 0 is not swapped; from the other lists any index will
  // do.
  if (other >= 0 && (other > 0 || &others != &changes.mainPlayers)) {
    changes.Change(others[other].matchId().id, changes.mainPlayers[place].matchId().id);
  }
  ChangeList list = changes.ChangeComplete();
  // The pause must be answered either way: a pause without any change is ended by a cancel.
  list.empty() ? commands.OnChangePlayerCancel() : commands.OnChangePlayerComplete(list);
}
