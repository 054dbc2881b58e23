#pragma once

#include "match/modules/SinglePlayModule.h"

namespace Match {

/// The computer plays both sides at the speed that the user has chosen, and only the deciding pitch of an at-bat is
/// shown. No match uses this module itself: for `PlayModuleType::SingleAI`, `GameModule` creates a `RelayPlayModule`,
/// which derives from it.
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

  /// Lets the computer control both sides, and begins the match if it has not begun yet.
  void LetComputerPlay(PlayType playType);
  void OverlookTheField();

 private:
  void ActWhenDue();
};

}  // namespace Match
