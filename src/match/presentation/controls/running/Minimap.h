#pragma once

namespace Match {
class Player;
}

/// What the maps of the infield share.
namespace Match::Minimap {

/// The markers before his are those of the runners from first, second and third.
constexpr int kBatter = 3;

Ref<Player> PlayerOf(int marker);
/// He is on the base paths: neither out nor home.
bool IsShowRunner(const Ref<Player>& player);
float SpeedOf(const Player& player);
/// From home plate, on a map that the diamond fills.
Vec3 PlaceOf(const Player& player, Vec2 minimapSize);

}  // namespace Match::Minimap
