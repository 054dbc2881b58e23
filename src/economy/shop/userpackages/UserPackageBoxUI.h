/*
 * Declares a popup that takes a list of packages when it opens, with a scrolling grid and a member
 * that can hold such a list.
 */
#pragma once

#include "economy/shop/userpackages/UserPackage.h"
#include "ui/boxes/PopupUI.h"

class ScrollView;
class WrapContent;

/// The packages whose contents the user chooses.
class UserPackageBoxUI : public PopupUI {
 public:
  static void Open(std::vector<UserPackage::UserPackageSetInfo> list);

  void Describe(Fields& f) override;
  void Init() override;

 private:
  Ref<ScrollView> scroll_Package;
  Ref<WrapContent> grid_Package;
  std::vector<UserPackage::UserPackageSetInfo> userMgr;
};
