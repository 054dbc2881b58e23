#pragma once

/// The box of passes, services and packages.
class SpecialItemBoxUI {
 public:
  /// Acts on a box that is open.
  static void Refresh_PremiumServiceUI(bool /*bEnable*/) {}
};
