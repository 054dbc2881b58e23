#pragma once

#include "economy/shop/userpackages/UserPackage.h"
#include "ui/screens/UIBase.h"

class Label;
class Sprite;
namespace Unit {
class ItemUnitUI;
}

/// The tile of a package whose contents the user chooses: its price, its limits, and some of the choices.
class UserPackageItemUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(const UserPackage::UserPackageSetInfo& packData);
  void OnClickPackage() { onClickPackage(data); }

  Callback<const UserPackage::UserPackageSetInfo&> onClickPackage;

 protected:
  void OnUpdate() override { ShowTime(); }

 private:
  void ShowIcons();
  void ShowTime();

  Ref<Label> label_PackageNum, label_PackagePrice, label_Time, label_BuyCount, label_Notice, label_BonusCount,
      label_Dim;
  Ref<Sprite> newCheckObj, sprite_PackageIcon;
  Ref<Object> timeGroup, bonusGroup, DimObj;
  std::vector<Ref<Unit::ItemUnitUI>> itemUI;
  UserPackage::UserPackageSetInfo data;
};
