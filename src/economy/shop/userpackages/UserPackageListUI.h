#pragma once

#include "economy/shop/userpackages/UserPackage.h"
#include "ui/boxes/PopupUI.h"

class Button;
class Label;
class PackageListItem;
class ScrollView;
class WrapContent;

/// Fills a package: the user picks five of its items, and may pick one several times.
class UserPackageListUI : public PopupUI {
 public:
  static void Open(const UserPackage::UserPackageSetInfo& packData);
  /// The server has taken the choice.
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
  /// Everything that a tap may change.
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
