#pragma once

#include "match/simulation/records/PlayerRecorder.h"

class PlayerBase;

GAME_ENUM(E_PLAYER_POSITION, int, ePP_NONE, ePP_P, ePP_C, ePP_1B, ePP_2B, ePP_3B, ePP_SS, ePP_LF, ePP_CF, ePP_RF,
          ePP_BATTER, ePP_RUNNER_1B, ePP_RUNNER_2B, ePP_RUNNER_3B)

namespace Match {

/// One person on the field.
class Player {
 public:
  bool isPitcher() const { return playerRole == E_PLAYER_POSITION::ePP_P; }

  Ptr<IRecord> sBatterRec() const { return recorder ? recorder->seasonRecord.batter : nullptr; }
  Ptr<IRecord> sPitcherRec() const { return recorder ? recorder->seasonRecord.pitcher : nullptr; }
  Ptr<TotalRecord> totalRec() const { return recorder ? recorder->totalRecord : nullptr; }

  Ptr<PlayerBase> playerBase;
  Ptr<PlayerRecorder> recorder;
  E_PLAYER_POSITION playerRole = E_PLAYER_POSITION::ePP_NONE;
};

}  // namespace Match
