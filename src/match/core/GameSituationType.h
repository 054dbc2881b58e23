#pragma once

namespace Match {

/// The kind of event in an entry of the play-by-play.
GAME_ENUM(GameSituationType, int, HIT, HIT_2B, HIT_3B, HR, BB, HBP, SF, SAC, E, SB, CS, OOB, PKO, SO, GO, G_RO, AO, GDP,
          TP, CHANGE_IN, CHANGE_OUT, Max)

}  // namespace Match
