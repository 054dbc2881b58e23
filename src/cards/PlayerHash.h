#pragma once

/// A player id and the player's model in a match.
struct PlayerHash {
  int nPlayerID = 0;
  Ref<Object> go;
};
