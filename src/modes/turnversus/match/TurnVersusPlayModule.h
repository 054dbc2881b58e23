#pragma once

#include "match/modules/SinglePlayModule.h"

namespace Match {

/// One turn of a match that two users play in turns: the user bats for a half-inning, reports it and leaves.
class TurnVersusPlayModule : public SinglePlayModule {
 public:
  PlayModuleType GetModuleType() const override { return PlayModuleType::TurnVersus; }
  void OnUpdate(StateType state) override;
  void OnExit(StateType state) override;

 private:
  static constexpr float continueInfoTime = 3, gameExitTime = 3;

  void OnUpdateMatchInfo() override;
  void OnUpdateChangeInning() override { gameMgr.SetGameState(StateType::ChangeInningEnd); }
  // The server begins the next half-inning, so this match ends here.
  void OnExitChangeInning() override {}
  void OnUpdateChangeInningEnd() override { LeaveOnceAnswered(); }
  void OnExitChangeInningEnd() override {}
  void OnEnterGameEnd() override;
  void OnUpdateGameEnd() override { LeaveOnceAnswered(); }
  void OnEnterGameExit() override {}
  void LeaveOnceAnswered();
};

}  // namespace Match
