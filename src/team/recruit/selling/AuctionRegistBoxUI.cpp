/*
 * Lets the user set a price for one card and passes the finished listing to the caller. Open
 * stores the listing and Apply shows it; the pad then changes price, and ShowPrice has to follow
 * each change. OnClickRegist checks the price and asks for confirmation, after which
 * OnClickRegistOrCancel checks fee and listing count and calls onClickRegist.
 */
#include "team/recruit/selling/AuctionRegistBoxUI.h"

#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "cards/PlayerFactory.h"
#include "cards/utility/SearchUtility.h"
#include "cards/widgets/CardUI.h"
#include "economy/MoneyUtility.h"
#include "economy/market/AuctionManager.h"
#include "engine/scene/FieldList.h"
#include "team/recruit/confirm/PlayerRecruitCommonPopupUI.h"
#include "team/recruit/selling/AuctionRegistPadUI.h"
#include "team/recruit/selling/AuctionRegistSamePlayerListUI.h"
#include "team/recruit/selling/SaleTerms.h"
#include "ui/boxes/BoxFrames.h"
#include "ui/boxes/MessageUI.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("PlayerRecruit/AuctionRegistBoxUI", AuctionRegistBoxUI)

using Manage::Utility::GetMoneyText;

void AuctionRegistBoxUI::Open(const Auction::DefaultRegistInfo& listing, bool isReregist, Offers offers,
                              Complete onClickRegist) {
  auto box = MainUI::ActiveUI<AuctionRegistBoxUI>(UI::AuctionRegistPopupUI, "PlayerRecruit/AuctionRegistBoxUI");
  if (!box) return;
  box->info = listing;
  box->bReregist = isReregist;
  box->onClickRegist = std::move(onClickRegist);
  // Comes last because Apply reads info and bReregist.
  box->Apply(std::move(offers));
}

void AuctionRegistBoxUI::Describe(Fields& f) {
  PopupUI::Describe(f);
  FIELDS(uiBoxFrame, card, uiPad, uiSamePlayerList, label_Price, label_MinPrice, label_MaxPrice, label_PrevPrice,
         goReregist);
  METHOD(OnClickRegist);
}

void AuctionRegistBoxUI::Init() {
  uiPad->Init();
  uiPad->onClickDigit = {this, &AuctionRegistBoxUI::OnClickDigit};
  uiPad->onClickLow = {this, [this] {
                         price.SetLowest();
                         ShowPrice();
                       }};
  uiPad->onClickHigh = {this, [this] {
                          price.SetHighest();
                          ShowPrice();
                        }};
}

void AuctionRegistBoxUI::Apply(Offers offers) {
  constexpr StringId kListAgain{933070}, kListPlayer{933069};
  const Auction::DefaultInfo& listed = info.defInfo;
  uiBoxFrame->SetTitleString(bReregist ? kListAgain : kListPlayer);
  Ptr<PlayerBase> own = Manage::Utility::FindPlayerCard(info.uID);
  // Prefers the user's own card, found by uID. If it isn't found, a card built from the listing's
  // ID, enchant and rank takes its place.
  card->Apply(own ? own : PlayerFactory::BuildNewCard(listed.playerID, listed.enchant, listed.rank));
  // Starts from the average price. Replacing the whole object also drops digits typed for an
  // earlier card.
  price = {info.avgPrice, info.minPrice, info.maxPrice};
  UIUtil::SetLabel(label_MinPrice, GetMoneyText(price.lowest));
  UIUtil::SetLabel(label_MaxPrice, GetMoneyText(price.highest));
  UIUtil::SetActive(goReregist, bReregist);
  UIUtil::SetLabel(label_PrevPrice, GetMoneyText(info.prevPrice));
  uiSamePlayerList->Apply(std::move(offers), listed);
  ShowPrice();
}

void AuctionRegistBoxUI::ShowPrice() { UIUtil::SetLabel(label_Price, price.ColoredText()); }

void AuctionRegistBoxUI::OnClickDigit(int digit) {
  constexpr StringId kPriceTooHigh{933108};
  // A refused digit leaves the price as it was, so the label needs no update.
  if (!price.Type(digit)) return MessageUI::Active(kPriceTooHigh, {.activeTime = 2});
  ShowPrice();
}

void AuctionRegistBoxUI::OnClickRegist() {
  constexpr StringId kPriceTooLow{933084};
  AppSound::PlayUISound(UIEffectSound::Ok);
  // Checked here and not on each digit, because a price passes through low values while it is
  // typed: on the way to 53,000 with a unit of 1,000 it is 5,000 first.
  if (price.isTooLow()) return MessageUI::Active(kPriceTooLow);
  // Has to be set before info goes to the confirmation popup and, later, to the fee calculation
  // and the caller.
  info.userPrice = price.price();
  PlayerRecruitCommonPopupUI::OpenRegist(card->playerBase, info, {this, &AuctionRegistBoxUI::OnClickRegistOrCancel});
}

bool AuctionRegistBoxUI::CheckCommissionOk() const {
  return Manage::App::Utility::HasMoney(E_GAME_MONEY::eGM_POINT, Auction::ListingFeeOf(info));
}

// Runs once the user has confirmed. If a check fails, the box stays open with its price, so they
// can try again.
void AuctionRegistBoxUI::OnClickRegistOrCancel() {
  constexpr StringId kFeeNotPaid{933086}, kNoMoreListings{933082};
  if (!CheckCommissionOk()) return MessageUI::Active(kFeeNotPaid);
  // Listing a card again is exempt from the limit on the number of listings.
  if (!bReregist && AuctionManager::Inst().IsRegistCountMax()) return MessageUI::Active(kNoMoreListings);
  SetActive(false);
  onClickRegist(info);
}
