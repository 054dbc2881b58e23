#pragma once

#include "economy/shop/UserPackage.h"
#include "ui/boxes/NotOpenYet.h"

/// The packages whose contents the user chooses.
// Partial: only the entry that other screens call.
class UserPackageBoxUI {
 public:
  static void Open(const std::vector<UserPackage::UserPackageSetInfo>& /*list*/) { SkipNotOpenYet(); }
};
