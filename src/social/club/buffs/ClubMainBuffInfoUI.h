#pragma once

#include "ui/screens/UIBase.h"

/// The buff slots in the club house.
// Partial: only its place there.
class ClubMainBuffInfoUI : public UIBase {
 public:
  void Apply() {}
};
