#pragma once

#include "economy/market/AuctionRecords.h"
#include "ui/screens/UIBase.h"

class Button;
class Label;

/// One of the user's listings or purchases: its trade number and its price. A listing also shows how long it still
/// runs, and buttons for what the user can do with it.
class AuctionDataUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(const Auction::DefaultRegistInfo& info);
  void ApplyRecruit(const Auction::DefaultInfo& info);

  /// `Success` collects the price, `Fail` takes the card back, `Reregist` lists it again, and `EventSell` sells it to
  /// the market itself.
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
