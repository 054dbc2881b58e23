#pragma once

#include "economy/shop/userpackages/UserPackage.h"
#include "ui/screens/UIBase.h"

class Label;
namespace Unit {
class ItemUnitUI;
}

/// One item that a package of choice may hold.
class PackageListItem : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(const UserPackage::UserPackageItem& newItem);
  /// How often it was chosen, and whether it is being looked at.
  void Mark(int chosen, bool isSelected);
  void OnClickItem() { onClickItem(item); }

  Callback<const UserPackage::UserPackageItem&> onClickItem;
  UserPackage::UserPackageItem item;

 private:
  Ref<Unit::ItemUnitUI> itemUI;
  Ref<Label> label_Name, label_Chosen;
  Ref<Object> checkIcon, selIcon;
};
