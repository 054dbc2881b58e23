#pragma once

#include "ui/boxes/NotOpenYet.h"

class Roster;

/// A whole roster on one page.
// Partial: only the entry that other screens call.
class PreviewBoxUI {
 public:
  static void Open(const Ptr<Roster>& /*roster*/, bool /*isWithDH*/) { ShowNotOpenYet(); }
};
