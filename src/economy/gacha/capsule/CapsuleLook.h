#pragma once

namespace Capsule {

/// The colours of a special kind of prize.
struct Look {
  /// The colours of the prize's name and of the light behind it in the list, then those of the three lights that shine
  /// when a capsule with this prize opens.
  Color name, glow;
  std::array<Color, 3> rays;
};

/// Kinds that aren't special look like the last special one.
const Look& LookOf(uint8_t type);
/// "Legend Pack x1"; empty for an unknown item.
std::string PrizeName(int itemUID, int count);

}  // namespace Capsule
