#pragma once

#include "app/frame/NotOpenYet.h"
#include "economy/shop/UserPackage.h"

/// The packages whose contents the user chooses.
class UserPackageBoxUI {
 public:
  static void Open(const std::vector<UserPackage::UserPackageSetInfo>& /*list*/) { ShowNotOpenYet(); }
};
