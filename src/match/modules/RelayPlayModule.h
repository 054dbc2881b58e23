#pragma once

#include "match/modules/SingleAIPlayModule.h"
#include "match/simulation/SimulationResult.h"

class RelayMatchSimulator;

namespace Match {

/// Plays a match without showing it: the field is empty, and the screens report what happens. The simulator decides
/// each turn at once. A turn is a plate appearance, a steal, a substitution or a change of sides.
class RelayPlayModule : public SingleAIPlayModule {
 public:
  void Initialize() override;
  /// Puts the players back on the field for the module that takes over.
  void Destroy() override;

  /// Called when the screens have shown the turn; until then the match stays in `TurnEnd`.
  static void OnEffectCompleteTurnEnd();
  static HitResult GetHitResultBySimuResult(SimulationResult result);

  SimulationTurnResult turnResult = SimulationTurnResult::_NONE;

 protected:
  static constexpr float nextBatterTime = 1, pitchAndStealTime = 1;

  void OnEnterMatchInfo() override;
  void OnEnterBatterAdmission() override;
  void OnUpdateBatterAdmission() override { GoOnAfter(nextBatterTime, StateType::PitchAndSteal); }
  void OnEnterPitchAndSteal() override;
  void OnUpdatePitchAndSteal() override;
  /// Only goes on to the next state, because the simulator has already counted the runs.
  void OnEnterScore() override { gameMgr.SetGameState(StateType::TurnEnd); }
  void OnUpdateScore() override {}
  void OnEnterTurnEnd() override;
  void OnUpdateTurnEnd() override {}
  void OnExitTurnEnd() override;
  void OnEnterChangeInning() override;
  void OnUpdateChangeInning() override;
  void OnExitChangeInning() override;
  void OnExitChangeInningEnd() override { HandOutRoles(); }
  void OnEnterChangePlayer() override;
  void OnUpdateChangePlayer() override { GoOnAfter(changePlayerTime, StateType::PitchAndSteal); }
  void OnEnterGameEnd() override;

 private:
  static RelayMatchSimulator& relaySimulator();

  static void HandOutRoles();
  void SimulateTurn();
  StateType ChooseStateAfterNarration();
  void EmptyTheField();
  void SetActive_Judge(bool active);
  void ClearCount();

  /// True once this module has announced a batter. If it takes over during a plate appearance, it announces the batter
  /// first, because the simulator decides the whole plate appearance at once.
  bool isBatterUp = false;
};

}  // namespace Match
