#pragma once

#include "economy/shop/userpackages/UserPackage.h"
#include "ui/screens/UIBase.h"

class Label;
namespace Unit {
class ItemUnitUI;
}

/// An item that the user can put into a package.
class PackageListItem : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(const UserPackage::UserPackageItem& newItem);
  /// `chosen` is how often the item is already in the user's package. `isSelected` marks the item that the user has
  /// tapped last.
  void Mark(int chosen, bool isSelected);
  void OnClickItem() { onClickItem(item); }

  Callback<const UserPackage::UserPackageItem&> onClickItem;
  UserPackage::UserPackageItem item;

 private:
  Ref<Unit::ItemUnitUI> itemUI;
  Ref<Label> label_Name, label_Chosen;
  Ref<Object> checkIcon, selIcon;
};
