#pragma once

namespace Match {
class Player;
}

/// What the maps of the infield share.
namespace Match::Minimap {

/// The index of the batter's marker. Those before it belong to the runners from first, second and third.
constexpr int kBatter = 3;

Ref<Player> PlayerOf(int marker);
/// True if the player is on the base paths: neither out nor home.
bool IsShowRunner(const Ref<Player>& player);
float SpeedOf(const Player& player);
/// The player's place on a map of this size, counted from home plate. The diamond fills the map.
Vec3 PlaceOf(const Player& player, Vec2 minimapSize);

}  // namespace Match::Minimap
