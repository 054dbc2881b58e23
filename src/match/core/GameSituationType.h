#pragma once

namespace Match {

/// What one entry of the play-by-play tells of.
GAME_ENUM(GameSituationType, int, HIT, HIT_2B, HIT_3B, HR, BB, HBP, SF, SAC, E, SB, CS, OOB, PKO, SO, GO, G_RO, AO, GDP,
          TP, CHANGE_IN, CHANGE_OUT, Max)

}  // namespace Match
