#pragma once

#include "devtools/cheats/CheatManager.h"
#include "devtools/frame/Inspector.h"
#include "league/MatchTypes.h"

namespace Match {
class GameInfo;
}

/// Changes the inning, the count and the score of the match that this tool has started, plays its scenes, and freezes
/// it.
class cheat_util : public cheatBase {
 public:
  /// Called after each change of the inning, the count or the score.
  static inline Callback<> onEvent;

  void Describe(Fields& f) override;

  // These only change the numbers: a third strike does not put the batter out.
  void IncInning();
  void DecInning();
  void IncStrikeCount();
  void DecStrikeCount();
  void IncBallCount();
  void DecBallCount();
  void IncOutCount();
  void DecOutCount();
  void IncScore(bool bHome) { AddScore(bHome, 1); }
  void DecScore(bool bHome) { AddScore(bHome, -1); }

  void SetDirection();
  void SetEffAlwaysShow(bool bShow);

  int overallValue(bool home) const { return home ? overallHome : overallAway; }
  int admissionValue(bool bBatter) const { return bBatter ? batterAdmissionNO : pitcherAdmissionNO; }

  bool stop = false;
  IngameDirectionType ingameDirection = IngameDirectionType::Default;

  // These settings have no effect.
  bool speedAccept = false, staticOverall = false, forceLack = false, randomBallCount = false;
  bool useForceAdmission = false, useActive = false;
  float AISimulationSpeed = 0;
  int overallAway = 130, overallHome = 130, LackCount = 1000000, batterAdmissionNO = 1, pitcherAdmissionNO = 1;

 protected:
  void OnUpdate() override;

 private:
  static void Change(const std::function<void(Match::GameInfo&)>& change);
  static void AddScore(bool bHome, int runs);

  Remark now;
  Remark aboutStop{"After stop is cleared, the match stands until it next leaves a pause."};
};
