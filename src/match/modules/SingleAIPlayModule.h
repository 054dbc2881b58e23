#pragma once

#include "match/modules/SinglePlayModule.h"

namespace Match {

/// The computer plays both sides at the speed that the user chose, and only the deciding pitch of an at-bat is thrown.
/// No match is played so at present: `PlayModuleType::SingleAI` gives the relay, which builds on this.
class SingleAIPlayModule : public SinglePlayModule {
 public:
  void Initialize() override;
  PlayModuleType GetModuleType() const override { return PlayModuleType::SingleAI; }
  float CalcTimeScale(StateType state) const override;

 protected:
  void OnEnterPitcherAdmission() override { gameMgr.SetGameState(StateType::BatterAdmission); }
  void OnUpdatePitcherAdmission() override {}
  void OnEnterBatterAdmission() override;
  void OnUpdateBatterAdmission() override { gameMgr.SetGameState(StateType::PitchAndSteal); }
  void OnEnterPlayerStatusView() override { gameMgr.SetGameState(StateType::PitchAndSteal); }
  void OnEnterPitchAndSteal() override;
  void OnUpdatePitchAndSteal() override;
  void OnEnterThrowStart() override;
  void OnEnterThrow() override;
  void OnUpdateThrow() override;

  /// Begins the match, unless it is under way, with both sides in the computer's hands.
  void LetComputerPlay(PlayType playType);
  void OverlookTheField();

 private:
  void ActWhenDue();
};

}  // namespace Match
