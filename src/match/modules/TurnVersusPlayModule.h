#pragma once

#include "match/modules/SinglePlayModule.h"

namespace Match {

/// One turn of a match that two users play by turns: the user bats a half, reports it and leaves.
class TurnVersusPlayModule : public SinglePlayModule {
 public:
  PlayModuleType GetModuleType() const override { return PlayModuleType::TurnVersus; }
  void OnUpdate(StateType state) override;
  void OnExit(StateType state) override;

 private:
  static constexpr float continueInfoTime = 3, gameExitTime = 3;

  void OnUpdateMatchInfo() override;
  void OnUpdateChangeInning() override { gameMgr.SetGameState(StateType::ChangeInningEnd); }
  // The server opens the next half.
  void OnExitChangeInning() override {}
  void OnUpdateChangeInningEnd() override { LeaveOnceAnswered(); }
  void OnExitChangeInningEnd() override {}
  void OnEnterGameEnd() override;
  void OnUpdateGameEnd() override { LeaveOnceAnswered(); }
  void OnEnterGameExit() override {}
  void LeaveOnceAnswered();
};

}  // namespace Match
