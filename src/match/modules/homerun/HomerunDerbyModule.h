#pragma once

#include "match/modules/SinglePlayModule.h"
#include "match/modules/homerun/HRDerby.h"

enum class CameraType : int;

namespace Match {

/// The user's batter against the clock: no count, no outs, no runners. His opponent's home runs are decided before the
/// at-bat and come in one by one.
class HomerunDerbyModule : public SinglePlayModule {
 public:
  /// The fields that home runs have gone to.
  struct HomerunDir {
    bool cycling() const { return left && center && right; }
    void Reset() { *this = {}; }
    bool left = false, center = false, right = false;
  };
  /// What one batted ball is worth; nothing in the season's derby.
  struct HR_POINT {
    int totalPoint() const {
      return burningMult *
             (hitPoint + homerunPoint + distancePoint + comboPoint + objectPoint + cyclingPoint + aimHomerunPoint);
    }
    void Reset() { *this = {}; }
    int hitPoint = 0, homerunPoint = 0, distancePoint = 0, comboPoint = 0, objectPoint = 0, cyclingPoint = 0;
    int aimHomerunPoint = 0, burningMult = 1;
  };

  HomerunDerbyModule();
  void Initialize() override;
  PlayModuleType GetModuleType() const override { return PlayModuleType::HomerunDerby; }
  void OnUpdate(StateType state) override;
  /// In per cent: how much of his contact a batter keeps at that concentration.
  static int StatProbability(int concentration);

 protected:
  void OnEnterWait() override;
  void OnEnterMatchInfo() override;
  /// Waits for the user's tap.
  void OnUpdateMatchInfo() override {}
  void OnExitMatchInfo() override;
  void OnEnterPitchAndSteal() override;
  void OnUpdatePitchAndSteal() override {}
  void OnExitPitchAndSteal() override;
  void OnEnterThrowStart() override;
  void OnUpdateThrowStart() override {}
  void OnExitThrowStart() override;
  void OnEnterThrow() override;
  void OnEnterHit() override;
  void OnUpdateHit() override;
  void OnExitHit() override;
  void OnEnterThrowEnd() override;
  void OnUpdateThrowEnd() override {}
  void OnEnterTurnEnd() override;
  void OnUpdateTurnEnd() override;
  void OnExitTurnEnd() override;
  void OnEnterHomeRun() override { gameMgr.SetGameState(StateType::TurnEnd); }
  void OnUpdateHomeRun() override {}
  void OnEnterGameEnd() override {}
  void OnUpdateGameEnd() override {}
  // A fair ball has been hit.
  virtual void OnHit();
  virtual void OnHomerun();

  /// Camera, ball and players as they are before a pitch.
  void PreparePitch();
  /// Over the middle of the plate, which it reaches in so many thousandths of a second.
  void ServePitch(int pitchID, float milliseconds);
  bool isHomerun() const { return gameInfo.hitResult == HitResult::Homerun; }
  bool isLongHomerun() const { return isHomerun() && gameInfo.impactDistance > hrBonusDistance; }
  float& remainTime() const { return hrDerby->info.playTime; }
  int& concentrate() const { return hrDerby->info.concentrate; }
  HRDerbyRound::Side userPlayer() const { return hrRound ? hrRound->GetUserPlayer() : nullptr; }
  HRDerbyRound::Side aiPlayer() const { return hrRound ? hrRound->GetAIPlayer() : nullptr; }

  /// Seconds on the clock from one pitch to the next.
  static constexpr float throwTime = 3;

  const Ptr<HRDerby> hrDerby;
  Ptr<HRDerbyRound> hrRound;
  /// The next pitch may come once the clock is below this.
  float nextThrowTime = 0;
  /// What a long home run adds to the clock, and from where on it is one.
  float hrBonusTime = 0, hrBonusDistance = 0;
  bool isCalcTime = true;
  /// -1 until a streak begins.
  int hrCombo = -1;
  bool isCyclingHomerun = false;
  HomerunDir hrDir;
  HR_POINT hrPoint;

 private:
  void BringUpBatter();
  void RunClocks();
  void ReleaseAIHomerun();
  void EndAtBat();
  void Report(const HRDerbyRound::Side& side, int homeruns) const;
  void CelebrateHomerun();
  /// The one of three set-ups, from `first` on, that suits the ball's direction.
  CameraType CameraFor(CameraType first) const;

  float aiRemainTime = 0;
};

}  // namespace Match
