#pragma once

#include "economy/shop/userpackages/UserPackage.h"
#include "ui/boxes/PopupUI.h"

class Button;
class Label;
class PackageListItem;
class ScrollView;
class WrapContent;

/// Lets the user choose the contents of a package: five items, of which several can be the same.
class UserPackageListUI : public PopupUI {
 public:
  static void Open(const UserPackage::UserPackageSetInfo& packData);
  /// Shows the box that sells the package, after the server has accepted the contents.
  static void OpenNext();

  void Describe(Fields& f) override;
  void Init() override;
  void OnClose() override;
  void OnClickSelect();
  void OnClickunSelect();
  void OnClickBuy();

 private:
  void Apply(const UserPackage::UserPackageSetInfo& packData);
  void OnClickItem(const UserPackage::UserPackageItem& item);
  int ChosenOf(int itemID) const;
  /// Redraws everything that a tap can change.
  void Refresh();

  Ref<Label> label_ItemInfo, label_ItemDesc;
  Ref<Button> btn_Select, btn_unSelect, btn_selectItem;
  Ref<ScrollView> scroll_Package;
  Ref<WrapContent> grid_Package;
  std::vector<Ref<PackageListItem>> selectObj;
  UserPackage::UserPackageSetInfo userPackageData;
  std::vector<UserPackage::UserPackageItem> lstPackageItem, lstSelItem;
  UserPackage::UserPackageItem selItem;
};
