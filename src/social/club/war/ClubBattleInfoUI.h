#pragma once

#include "ui/screens/UIBase.h"

/// How the club war stands, in the club house.
// Partial: only its place there.
class ClubBattleInfoUI : public UIBase {
 public:
  void Apply() {}
};
