#pragma once

#include "crafting/myplayer/MyPlayerBase.h"

namespace StandIn {
class User;
}

// Players whom users have made themselves.

/// Another choice of everything than a new player has. Needs the tables.
MyPlayerCostumeData LooksOfHisOwn();

struct CreatedPlayers {
  int pitcher, shortstop;
};
/// Makes and trains two left-handers, of whom one has that place in the rotation of every roster, and the other is the
/// shortstop. Gives their unique ids. A user without a team gets one.
CreatedPlayers FieldCreatedPlayers(StandIn::User& user, int pitchingSlot = 1);
