#pragma once

#include "ui/screens/UIBase.h"

namespace Club {
struct BuffSlot;
}

/// One buff slot: what is in it, or that it is empty or closed.
// Partial: only its place in other screens.
class ClubBuffItemUI : public UIBase {
 public:
  /// `idx` counts from 1.
  void Apply(const Club::BuffSlot& /*buffSlot*/, int /*idx*/) {}
};
