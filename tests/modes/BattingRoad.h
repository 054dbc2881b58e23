#pragma once

#include "app/frame/Config.h"
#include "match/core/GameManager.h"
#include "match/core/Instance.h"
#include "match/core/Team.h"
#include "tests/support/CreatedPlayers.h"
#include "tests/support/Road.h"
#include "tests/support/match/ScriptedUser.h"
#include "user/UserBase.h"

/// For modes in which the user only bats: swings at every strike.
class BattingRoad : public Road {
 protected:
  /// With `now`, the clocks are stopped at that time.
  explicit BattingRoad(std::optional<DateTime> now = {}) {
    if (now) DateTime::MoveNow(*now - DateTime::UtcNow());
    Random::Seed(3);
    FieldCreatedPlayers(peers.user, 0);
    SignIn();
    UntilAnswered();
  }
  ~BattingRoad() override { Config::gameMaxInning = formerInningLimit; }

  void Back() {
    driver.Back();
    driver.Wait(0.4f);
  }

  static Match::GameManager& game() { return *Match::Instance::gameMgr; }
  static bool IsIn(Match::StateType state) { return Match::Instance::gameMgr && game().GetGameState() == state; }
  /// Swings at a pitch, or taps if the match waits for that.
  virtual void PlayFrame() = 0;
  void PlayUntil(const std::function<bool()>& done) {
    for (int frame = 0; !done(); ++frame) {
      if (frame > 60000) throw GameError("the match stands still");
      if (Match::Instance::gameMgr && game().attackTeam) PlayFrame();
      Frames();
    }
  }
  void PlayUntil(Match::StateType state) {
    PlayUntil([state] { return IsIn(state); });
  }
  /// Brings in the batter from that seat on the bench. False if the game refuses him.
  bool PinchHit(int seat) {
    Match::Team& team = *game().attackTeam;
    Match::ChangeData change;
    change.out = team.curBatter()->matchId();
    change.in = team.batters[Match::kBattingOrderLength + seat]->matchId();
    game().ReportPlayerChange(team, {change});
    UntilAnswered();
    return team.curBatter()->matchId() == change.in;
  }

  static int64_t Gold() { return UserBase::Inst().GetMoney(E_GAME_MONEY::eGM_POINT); }

  ScriptedUser batter{{.batting = 0.02f}};

 private:
  const int formerInningLimit = Config::gameMaxInning;
};
