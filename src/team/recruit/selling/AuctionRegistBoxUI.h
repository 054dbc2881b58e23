#pragma once

#include "economy/market/AuctionRecords.h"
#include "team/recruit/selling/AskedPrice.h"
#include "ui/boxes/PopupUI.h"

class AuctionRegistPadUI;
class AuctionRegistSamePlayerListUI;
class BaseFrameUI;
class CardUI;
class Label;

/// The popup in which the user sets the price of a card, to put it up for sale or, after nobody has bought it, to list
/// it again.
class AuctionRegistBoxUI : public PopupUI {
 public:
  using Offers = std::vector<Auction::DefaultInfo>;
  /// Gets the listing with the user's price, after they have confirmed it.
  using Complete = Callback<const Auction::DefaultRegistInfo&>;

  /// `offers` are the current offers for the same player.
  static void Open(const Auction::DefaultRegistInfo& listing, bool isReregist, Offers offers, Complete onClickRegist);

  void Describe(Fields& f) override;
  void Init() override;

 private:
  void Apply(Offers offers);
  void ShowPrice();
  void OnClickDigit(int digit);
  void OnClickRegist();
  void OnClickRegistOrCancel();
  bool CheckCommissionOk() const;

  Ref<BaseFrameUI> uiBoxFrame;
  Ref<CardUI> card;
  Ref<AuctionRegistPadUI> uiPad;
  Ref<AuctionRegistSamePlayerListUI> uiSamePlayerList;
  Ref<Label> label_Price, label_MinPrice, label_MaxPrice, label_PrevPrice;
  /// Shown when a card is listed again: the price that the user asked in its previous listing.
  Ref<Object> goReregist;

  Auction::DefaultRegistInfo info;
  Auction::AskedPrice price;
  bool bReregist = false;
  Complete onClickRegist;
};
