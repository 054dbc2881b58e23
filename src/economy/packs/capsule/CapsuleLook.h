#pragma once

namespace Capsule {

/// The colours of a special kind of prize.
struct Look {
  /// `name` is for the text, `glow` for the light behind the prize in the list, and `rays` for the three lights that
  /// shine when its capsule opens.
  Color name, glow;
  std::array<Color, 3> rays;
};

/// Only special kinds of prizes have a look of their own; any other `type` gets that of the last special kind.
const Look& LookOf(uint8_t type);
/// "Legend Pack x1"; empty for an unknown item.
std::string PrizeName(int itemUID, int count);

}  // namespace Capsule
