#pragma once

#include "economy/market/AuctionRecords.h"
#include "ui/screens/UIBase.h"

class Button;
class Label;

/// The trade of one card in the user's records: its trade number and price, and for a listing the time left and the
/// button for what can be done with it.
class AuctionDataUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(const Auction::DefaultRegistInfo& info);
  void ApplyRecruit(const Auction::DefaultInfo& info);

  /// The user collects the price, takes the card back, lists it again, or sells it to the market itself.
  Callback<> onClickSuccess, onClickFail, onClickReregist, onClickEventSell;

 private:
  void SetExpireTime(TimeSpan remainTime, bool isSold);
  void OnClickSuccess() { onClickSuccess(); }
  void OnClickFail() { onClickFail(); }
  void OnClickReregist() { onClickReregist(); }
  void OnClickEventSell() { onClickEventSell(); }

  Ref<Label> label_No, label_Price, label_ExpireTime;
  Ref<Object> go_Listing;
  Ref<Button> button_Success, button_Fail, button_Reregist, button_InatantSell;
};
