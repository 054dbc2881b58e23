#pragma once

#include "crafting/myplayer/MyPlayerBase.h"

namespace StandIn {
class User;
}

// Players whom users have made themselves. Both need the tables.

/// Another choice of everything than a new player has.
MyPlayerCostumeData LooksOfHisOwn();

struct CreatedPlayers {
  int pitcher, shortstop;
};
/// Makes and trains two left-handers. In every roster one is the second of the rotation, and the other a starter.
/// Gives their unique ids.
CreatedPlayers FieldCreatedPlayers(StandIn::User& user);
