#pragma once

#include "modes/season/derby/match/HomerunDerbyModule.h"

struct HomerunSpecialBallData;
enum class SpecialBallKind : int;

namespace Match {

/// The home run race, in which the user's batter hits alone and against the clock. He gets points for the distance of
/// his hits, for home runs in a row, for hitting targets, and for home runs to every part of the outfield. Now and then
/// a special ball comes, which is faster or slower, curves, multiplies the points, or brings an item.
class HomerunModeModule : public HomerunDerbyModule {
 public:
  void Initialize() override;
  PlayModuleType GetModuleType() const override { return PlayModuleType::HomerunMode; }

 protected:
  void OnEnterWait() override { gameMgr.SetGameState(StateType::MatchInfo); }
  void OnEnterMatchInfo() override;
  void OnEnterBatterAdmission() override;
  void OnUpdateBatterAdmission() override;
  void OnEnterPitcherAdmission() override;
  void OnUpdatePitcherAdmission() override;
  void OnEnterPitchAndSteal() override;
  void OnUpdatePitchAndSteal() override;
  void OnExitPitchAndSteal() override;
  void OnEnterHit() override;
  void OnExitTurnEnd() override;
  void OnEnterHomeRun() override;
  void OnUpdateHomeRun() override;
  void OnUpdateGameEnd() override { GoOnAfter(homerunEndTime, StateType::GameExit); }
  void OnHit() override;
  void OnHomerun() override;

 private:
  static constexpr float countdownTime = 3, specialEffectTime = 2, targetEffectTime = 1, homerunEndTime = 2;

  HRModeInfo& hrInfo() const { return hrDerby->hrInfo; }
  /// The data of this pitch if it is a special ball of that kind, else null.
  const HomerunSpecialBallData* specialBall(SpecialBallKind kind) const;
  /// The factor for this ball's points; above 1 in the burning time (see `HRModeInfo`) and for some special balls.
  int rate() const;
  bool hasHitTarget() const;

  void ApplyBurningStats();
  void AnnounceBullsEye();
  void DrawSpecialBall();
  void ScoreCombo();
  void ScoreTarget();
  void ScoreDirection();
  void ShowDirections() const { gameInterface.OnStadiumHR(hrDir.left, hrDir.center, hrDir.right); }

  int specialBallID = -1;
};

}  // namespace Match
