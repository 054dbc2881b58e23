/*
 * Shows either the user's listings or their purchases in one popup, with rows filled from the
 * records in AuctionManager. Open and OpenRecruit only bring the popup up; Refresh and
 * RefreshRecruit then choose the mode and fill it. Buttons in a listing's row lead through Fill to
 * the callbacks in actions_, some of them after a further question. The popup changes no records
 * itself.
 */
#include "team/recruit/selling/AuctionRecruitRegistPopupUI.h"

#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "economy/market/AuctionManager.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Button.h"
#include "team/recruit/confirm/PlayerRecruitCommonPopupUI.h"
#include "team/recruit/selling/AuctionRecruitRegistListItem.h"
#include "team/recruit/selling/AuctionRegistMessageBoxUI.h"
#include "team/recruit/widgets/AuctionDataUI.h"
#include "ui/boxes/BoxFrames.h"
#include "ui/lists/ScrollViewUI.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("PlayerRecruit/AuctionRecruitRegistPopup", AuctionRecruitRegistPopupUI)

using Manage::Utility::GetStringFormat;

// Shared by both modes, so they work on the same popup and each has to set every part that the
// other changes.
Ref<AuctionRecruitRegistPopupUI> AuctionRecruitRegistPopupUI::Activate() {
  return MainUI::ActiveUI<AuctionRecruitRegistPopupUI>(UI::AuctionRecruitRegistPopupUI,
                                                       "PlayerRecruit/AuctionRecruitRegistPopup");
}

// Stores the callbacks that the row buttons use later. Refresh doesn't touch them, so they last
// until the next Open.
void AuctionRecruitRegistPopupUI::Open(Actions actions) { Activate()->actions_ = std::move(actions); }

void AuctionRecruitRegistPopupUI::OpenRecruit() { Activate(); }

void AuctionRecruitRegistPopupUI::Refresh() { Activate()->Apply(); }

void AuctionRecruitRegistPopupUI::RefreshRecruit() { Activate()->ApplyRecruit(); }

// The visibility of go_ListingHead doubles as the mark of the mode: Apply shows it and
// ApplyRecruit hides it.
bool AuctionRecruitRegistPopupUI::IsShowingListings() {
  auto popup = MainUI::GetUI<AuctionRecruitRegistPopupUI>(UI::AuctionRecruitRegistPopupUI);
  return popup && popup->isActive() && popup->go_ListingHead->activeSelf();
}

void AuctionRecruitRegistPopupUI::Describe(Fields& f) {
  PopupUI::Describe(f);
  FIELDS(uiBoxFrame, uiScrollView, label_Desc, label_Empty, go_EventSell, go_ListingHead, button_Recv);
  METHOD(OnClickRecv);
}

void AuctionRecruitRegistPopupUI::Apply() {
  constexpr StringId kMyListings{933033}, kAboutCashIn{933038}, kNothingListed{933050}, kCashInCount{933039};
  const AuctionManager& market = AuctionManager::Inst();
  SetTexts(kMyListings, kAboutCashIn, kNothingListed);
  UIUtil::SetActive(go_ListingHead, true);
  UIUtil::SetActive(go_EventSell, market.btEventSell != 0);
  // Each row looks its record up when it is filled, but the count is fixed here. After the records
  // change, Refresh has to run again to bring the two into line.
  SetRows(Count(market.registRecord),
          {this, [this](Object& row, int, int index) { Fill(row, AuctionManager::Inst().registRecord[index]); }});
  int sold = Count(market.SoldCards());
  UIUtil::SetActive(button_Recv, true);
  // The button stays visible with nothing sold, but is disabled and shows a count of 0.
  UIUtil::SetButtonEnable(button_Recv, sold > 0, GetStringFormat(kCashInCount, sold));
}

void AuctionRecruitRegistPopupUI::ApplyRecruit() {
  constexpr StringId kMyPurchases{933160}, kAboutPurchases{933098}, kNothingBought{933190};
  // Only goes into the description; the number of rows comes from recruitRecord.
  constexpr int kMostPurchases = 100;
  const AuctionManager& market = AuctionManager::Inst();
  SetTexts(kMyPurchases, GetStringFormat(kAboutPurchases, kMostPurchases), kNothingBought);
  UIUtil::SetActive(go_ListingHead, false);
  UIUtil::SetActive(go_EventSell, false);
  UIUtil::SetActive(button_Recv, false);
  SetRows(Count(market.recruitRecord), [](Object& row, int, int index) {
    row.Get<AuctionRecruitRegistListItem>()->ApplyRecruit(AuctionManager::Inst().recruitRecord[index]);
  });
}

void AuctionRecruitRegistPopupUI::SetTexts(StringId title, const Text& desc, StringId empty) {
  uiBoxFrame->SetTitleString(title);
  UIUtil::SetLabel(label_Desc, desc);
  UIUtil::SetLabel(label_Empty, empty);
}

// Installs the new fill callback before setting the count, so that rows of the new mode aren't
// filled by the callback of the old one. The scroll position starts afresh as well.
void AuctionRecruitRegistPopupUI::SetRows(int count, Callback<Object&, int, int> onFill) {
  UIUtil::SetActive(label_Empty, count == 0);
  uiScrollView->onWrapUpdate = std::move(onFill);
  uiScrollView->SetWrapContents(count);
  uiScrollView->ResetPosition();
}

// Binds a row to one listing. The handlers run long after this call, so they capture a copy of the
// listing, which stays valid if registRecord is replaced meanwhile. Assigning them anew on each
// fill keeps a reused row from acting on its former listing.
void AuctionRecruitRegistPopupUI::Fill(Object& row, const Listing& listing) {
  auto item = row.Get<AuctionRecruitRegistListItem>();
  item->Apply(listing);
  AuctionDataUI& data = *item->data();
  data.onClickSuccess = {this, [this, listing] { OnClickSuccess(listing); }};
  data.onClickFail = {this, [this, listing] { OnClickFail(listing); }};
  data.onClickReregist = {this, [this, listing] {
                            AppSound::PlayUISound(UIEffectSound::Ok);
                            actions_.onClickReregist(listing);
                          }};
  data.onClickEventSell = {this, [this, listing] {
                             AppSound::PlayUISound(UIEffectSound::Ok);
                             actions_.onClickEventSell(listing);
                           }};
}

// The price is collected only once the user has gone on from the popup that shows the card.
void AuctionRecruitRegistPopupUI::OnClickSuccess(const Listing& listing) {
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  PlayerRecruitCommonPopupUI::OpenRecruit(listing.defInfo,
                                          {this, [this, listing] { actions_.onClickSuccess(listing); }});
}

void AuctionRecruitRegistPopupUI::OnClickFail(const Listing& listing) {
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  constexpr StringId kAskWhat{933076}, kListAgain{933036}, kTakeBack{933035};
  AuctionRegistMessageBoxUI::Open(kAskWhat, kListAgain, kTakeBack,
                                  {this, [this, listing](MsgID id) {
                                     (id == MsgID::Ok ? actions_.onClickReregist : actions_.onClickFail)(listing);
                                   }});
}

void AuctionRecruitRegistPopupUI::OnClickRecv() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  // Hides the popup before the callback, so whatever onRecvAll opens doesn't compete with it.
  SetActive(false);
  actions_.onRecvAll();
}
