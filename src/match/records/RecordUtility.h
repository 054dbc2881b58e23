#pragma once

class IRecord;
namespace Match {
class Player;
}

/// The statistics that the current match shows for a player; which ones depends on the game mode.
namespace Manage::Utility {

Ptr<IRecord> GetRecord(const Match::Player& player);
/// The record of the batter at the plate, or of the pitcher on the mound.
Ptr<IRecord> GetRecord(bool isBatter);

}  // namespace Manage::Utility
