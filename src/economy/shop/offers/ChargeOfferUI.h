#pragma once

#include "economy/items/widgets/SingleInfoUI.h"
#include "ui/screens/UIBase.h"

class Label;
class PackageInfoUI;
class Picture;
class WithdrawalButton;
struct ChargeOffer;

/// Sells an offer for real money: shows its picture and price, what it contains, and the bonus.
class ChargeOfferUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  /// False if a part of the offer is missing, so that it can't be sold.
  bool Apply(const ChargeOffer& offer);
  void OnClickBuy();

  Callback<> onBuy;

 private:
  void ShowContents(const ChargeOffer& offer);

  Ref<Label> label_Title, label_Desc, label_Warning, label_BonusMileage, label_Price;
  Ref<Picture> texture_Image;
  Ref<Object> go_BonusPoint, singleUI;
  SingleInfoUI singleInfoUI;
  Ref<PackageInfoUI> packageUI;
  Ref<WithdrawalButton> go_Withdrawal;
};
