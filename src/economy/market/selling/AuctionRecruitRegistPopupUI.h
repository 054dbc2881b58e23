#pragma once

#include "economy/market/AuctionRecords.h"
#include "ui/boxes/PopupUI.h"

class BaseFrameUI;
class Button;
class Label;
namespace Unit {
class ScrollViewUI;
}

/// The user's listings, with what can be done with each, or his latest purchases.
class AuctionRecruitRegistPopupUI : public PopupUI {
 public:
  using Listing = Auction::DefaultRegistInfo;

  /// What the user wants with his listings.
  struct Actions {
    /// Cash in one, take it back, list it again, or sell it to the market itself.
    Callback<const Listing&> onClickSuccess, onClickFail, onClickReregist, onClickEventSell;
    /// Cash in all that are sold.
    Callback<> onRecvAll;
  };

  // Both open it for records that the server is yet to send.
  static void Open(Actions actions);
  static void OpenRecruit();
  // Show what the manager holds.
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
