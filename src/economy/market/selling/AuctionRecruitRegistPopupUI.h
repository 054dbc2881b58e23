#pragma once

#include "ui/boxes/NotOpenYet.h"

/// What the user has bought, and what he has listed.
// Partial: only the entries that the market calls.
class AuctionRecruitRegistPopupUI {
 public:
  static void OpenRecruit() { ShowNotOpenYet(); }
  /// Draws the purchases anew, if they are shown.
  static void RefreshRecruit() { SkipNotOpenYet(); }
};
