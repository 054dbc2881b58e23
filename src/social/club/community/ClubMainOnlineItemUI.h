#pragma once

#include "social/club/house/ClubMyInfoListUI.h"

/// Who of the club is online, as a card of the club house.
// Partial: only its place there.
class ClubMainOnlineItemUI : public ClubMyInfoListUI::IMenu {
 public:
  void Apply() override {}
};
