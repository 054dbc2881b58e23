/*
 * Declares the last step before payment: `Open` fills the box, and `OnClickBuyPackage` acts on
 * what it stored.
 */
#pragma once

#include "economy/shop/userpackages/UserPackage.h"
#include "ui/boxes/PopupUI.h"

class Label;
class PackageListItem;
class WithdrawalButton;

/// Shows the package with the chosen contents, and sells it.
class UserPackageListInfoBox : public PopupUI {
 public:
  static void Open(const std::vector<UserPackage::UserPackageItem>& items,
                   const UserPackage::UserPackageSetInfo& packData);

  void Describe(Fields& f) override;
  void OnClickBuyPackage();

 private:
  Ref<Label> label_Buy, label_BonusCount;
  Ref<Object> bonusGroup;
  Ref<WithdrawalButton> group_Withdrawal;
  std::vector<Ref<PackageListItem>> selectObj;
  // Set by `Open`, so that the buy button works on the package that is on display.
  UserPackage::UserPackageSetInfo setInfo;
};
