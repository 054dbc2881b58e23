#pragma once

class PlayerBase;

namespace Match {

// Partial: only what a match team is built from.
/// An entrant of a home-run derby.
struct HRDerbyPlayer {
  Ptr<PlayerBase> player;
  int teamID = 0;
  bool isUserCtrl = false;
};

// Partial: the same.
/// An entrant within one pairing.
struct HRDerbyPlayerEx {
  Ptr<HRDerbyPlayer> player;
};

}  // namespace Match
