#pragma once

#include "economy/market/AuctionRecords.h"
#include "ui/boxes/PopupUI.h"

class BaseFrameUI;
class Button;
class Label;
namespace Unit {
class ScrollViewUI;
}

/// Shows the user's listings in the market, with buttons for what they can do with each. It can also show their latest
/// purchases (`OpenRecruit`).
class AuctionRecruitRegistPopupUI : public PopupUI {
 public:
  using Listing = Auction::DefaultRegistInfo;

  /// Called when the user does something with their listings.
  struct Actions {
    /// `onClickSuccess` collects the price of a sold card, and `onClickFail` takes an unsold one back.
    /// `onClickReregist` lists it again, and `onClickEventSell` sells it to the market itself.
    Callback<const Listing&> onClickSuccess, onClickFail, onClickReregist, onClickEventSell;
    /// The user collects the price of all sold cards.
    Callback<> onRecvAll;
  };

  // These open the popup before the server has sent the records.
  static void Open(Actions actions);
  static void OpenRecruit();
  // These show the records that `AuctionManager` has.
  static void Refresh();
  static void RefreshRecruit();
  static bool IsShowingListings();

  void Describe(Fields& f) override;

 private:
  static Ref<AuctionRecruitRegistPopupUI> Activate();
  void Apply();
  void ApplyRecruit();
  void SetTexts(StringId title, const Text& desc, StringId empty);
  void SetRows(int count, Callback<Object&, int, int> onFill);
  void Fill(Object& row, const Listing& listing);
  void OnClickSuccess(const Listing& listing);
  void OnClickFail(const Listing& listing);
  void OnClickRecv();

  Ref<BaseFrameUI> uiBoxFrame;
  Ref<Unit::ScrollViewUI> uiScrollView;
  Ref<Label> label_Desc, label_Empty;
  Ref<Object> go_EventSell, go_ListingHead;
  Ref<Button> button_Recv;
  Actions actions_;
};
