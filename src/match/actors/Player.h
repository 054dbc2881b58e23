#pragma once

#include "match/actors/PlayerStatus.h"
#include "match/core/LineupData.h"
#include "match/simulation/records/PlayerRecorder.h"

class PlayerBase;

GAME_ENUM(E_PLAYER_POSITION, int, ePP_NONE, ePP_P, ePP_C, ePP_1B, ePP_2B, ePP_3B, ePP_SS, ePP_LF, ePP_CF, ePP_RF,
          ePP_BATTER, ePP_RUNNER_1B, ePP_RUNNER_2B, ePP_RUNNER_3B)

namespace Match {

/// One person on the field.
class Player {
 public:
  bool isPitcher() const { return playerRole == E_PLAYER_POSITION::ePP_P; }
  int realOverall() const { return playerStatus ? playerStatus->GetRealOverall() : 0; }
  /// Only pitchers tire.
  float StaminaRate() const;

  PlayerPosition batterPos() const { return lineupData.batter_pos; }
  PlayerPosition pitcherPos() const { return lineupData.pitcher_pos; }
  bool isLineupPitcher() const { return pitcherPos() != PlayerPosition::None; }
  PlayerPosition position() const { return isPitcher() || isLineupPitcher() ? pitcherPos() : batterPos(); }

  Ptr<IRecord> sBatterRec() const { return recorder ? recorder->seasonRecord.batter : nullptr; }
  Ptr<IRecord> sPitcherRec() const { return recorder ? recorder->seasonRecord.pitcher : nullptr; }
  Ptr<TotalRecord> totalRec() const { return recorder ? recorder->totalRecord : nullptr; }

  Ptr<PlayerBase> playerBase;
  LineupData lineupData;
  /// None in tool scenes.
  Ptr<PlayerStatus> playerStatus;
  Ptr<PlayerRecorder> recorder;
  E_PLAYER_POSITION playerRole = E_PLAYER_POSITION::ePP_NONE;
};

}  // namespace Match
