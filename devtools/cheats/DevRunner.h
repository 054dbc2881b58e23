#pragma once

#include "devtools/cheats/CheatManager.h"
#include "league/MatchTypes.h"
#include "match/fielding/DefenseTypes.h"

/// Puts runners on the bases of the match that this tool has started, sends them on, and shows how they react to a
/// batted ball or a catch.
class DevRunner : public Component {
 public:
  void Describe(Fields& f) override;

  void Reset();
  /// Sends a runner to a base; -1 is the one that he has reached.
  void SetBaseRun(E_PLAYER_POSITION eType, int nTargetBase);
  /// Puts the first batter of the order on that base if its flag (`bActive1B` to `bActive3B`) is set, else takes its
  /// runner off.
  void ActiveRunner(E_PLAYER_POSITION ePosition);
  void SetDefCatch();
  void SetCatchSuccess();
  /// Puts the batter back into his stance.
  void PlaySituation();

  bool bActive1B = false, bActive2B = false, bActive3B = false;
  HITBALL_CATCH_TYPE m_defResult = HITBALL_CATCH_TYPE::None;
  bool bCatchSuccess = false;
  /// The base to which the buttons in the inspector send a runner.
  int nBaseNum = 0;

  // These settings have no effect.
  bool bSteal1to2 = false, bSteal2to3 = false, bSteal3toH = false, bStealAll = false;
  bool bRunBack2to1 = false, bRunBack3to2 = false, bRunBackHto3 = false, bRunBackALL = false;
  bool bHalfway1B = false, bHalfway2B = false, bHalfway3B = false, bHalfwayALL = false;
  bool showUI = false, bSafe = false;
  int m_nLeadLevel = 0;

 private:
  Remark held{kHeldOnly};
};
