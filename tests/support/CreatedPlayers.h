#pragma once

#include "cards/myplayer/MyPlayerBase.h"

namespace StandIn {
class User;
}

// Players whom users have created themselves.

/// Returns looks that differ in every choice from those of a new player. Needs the tables.
MyPlayerCostumeData LooksOfHisOwn();

struct CreatedPlayers {
  int pitcher, shortstop;
};
/// Creates and trains two left-handers and puts them into every roster: a pitcher, at this place in the rotation, and a
/// shortstop. Returns their unique ids. A user without a team gets one.
CreatedPlayers FieldCreatedPlayers(StandIn::User& user, int pitchingSlot = 1);
