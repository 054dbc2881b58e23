#pragma once

#include "match/modules/SinglePlayModule.h"
#include "match/modules/homerun/HRDerby.h"

enum class CameraType : int;

namespace Match {

/// The user's batter hits home runs against the clock, without count, outs and runners. The number of the opponent's
/// home runs is decided in advance, and they are added one by one.
class HomerunDerbyModule : public SinglePlayModule {
 public:
  /// The parts of the outfield to which home runs have gone.
  struct HomerunDir {
    bool cycling() const { return left && center && right; }
    void Reset() { *this = {}; }
    bool left = false, center = false, right = false;
  };
  /// The points for one batted ball; always 0 in the season's derby.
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
  /// The share of his contact that a batter keeps at this concentration, in per cent. Each swing costs concentration,
  /// and each pitch that he lets pass restores some.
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
  // Called for a fair ball; `OnHomerun` instead if it is a home run.
  virtual void OnHit();
  virtual void OnHomerun();

  /// Puts the camera, the ball and the players in place for a pitch.
  void PreparePitch();
  /// Prepares a pitch over the middle of the plate, which it reaches after `milliseconds`.
  void ServePitch(int pitchID, float milliseconds);
  bool isHomerun() const { return gameInfo.hitResult == HitResult::Homerun; }
  bool isLongHomerun() const { return isHomerun() && gameInfo.impactDistance > hrBonusDistance; }
  float& remainTime() const { return hrDerby->info.playTime; }
  int& concentrate() const { return hrDerby->info.concentrate; }
  HRDerbyRound::Side userPlayer() const { return hrRound ? hrRound->GetUserPlayer() : nullptr; }
  HRDerbyRound::Side aiPlayer() const { return hrRound ? hrRound->GetAIPlayer() : nullptr; }

  /// Seconds on the clock between two pitches.
  static constexpr float throwTime = 3;

  const Ptr<HRDerby> hrDerby;
  Ptr<HRDerbyRound> hrRound;
  /// The next pitch comes when the clock is below this.
  float nextThrowTime = 0;
  /// Seconds that a long home run adds to the clock, and the distance from which a home run is a long one.
  float hrBonusTime = 0, hrBonusDistance = 0;
  bool isCalcTime = true;
  /// How many home runs in a row have followed the first; -1 while there is no first one.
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
  /// Of the three cameras that begin with `first`, the one for the direction of the ball: right, centre or left.
  CameraType CameraFor(CameraType first) const;

  float aiRemainTime = 0;
};

}  // namespace Match
