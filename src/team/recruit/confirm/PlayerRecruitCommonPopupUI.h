#pragma once

#include "cards/PlayerBase.h"
#include "economy/market/AuctionRecords.h"
#include "ui/boxes/PopupUI.h"

class BaseFrameUI;
class CardUI;
class Label;
class ProceedsUI;
namespace Auction {
struct Proceeds;
}

/// A player whom the user gets for gold: found by a scout, or made from pieces.
struct NewPlayer {
  StringId title;
  Ptr<PlayerBase> card;
  int64_t gold = 0;
  Text desc;
};

/// The last question before the user gets or gives away a card, with the money that it costs or brings.
class PlayerRecruitCommonPopupUI : public PopupUI {
 public:
  /// Asks before the user's `own` card is put up for sale; shows the asked price and the fee.
  static void OpenRegist(const Ptr<PlayerBase>& own, const Auction::DefaultRegistInfo& listing, Callback<> onOk);
  /// These show what the user gets for one sold card, or for several.
  static void OpenRecruit(const Auction::DefaultInfo& sold, Callback<> onOk);
  static void OpenRecvAll(const std::vector<Auction::DefaultInfo>& sold, Callback<> onOk);
  /// Lights up the card before `onOk` is called.
  static void OpenNewPlayer(const NewPlayer& player, Callback<> onOk);
  /// Closes the popup without an answer, because what it asks about is gone.
  static void Close();

  void Describe(Fields& f) override;

 private:
  static Ref<PlayerRecruitCommonPopupUI> Activate(StringId title, const Text& desc, Callback<> onOk);
  void ShowCard(const Ptr<PlayerBase>& shown);
  void ShowCost(StringId title, int64_t gold);
  void ShowProceeds(const Auction::Proceeds& sale, const Text& tradeNo = {});
  void OnOk() override;
  void OnClose() override;
  Routine ActiveCardEffect();

  Ref<BaseFrameUI> uiBoxFrame;
  Ref<CardUI> card;
  Ref<Object> go_Card, go_CardEffect, go_Price, go_Cost;
  Ref<ProceedsUI> uiProceeds;
  Ref<Label> label_Price, label_CostTitle, label_CostValue, label_Desc;

  bool isEffectPopup = false;
  /// True after the user has agreed, while the card lights up.
  bool isEffectRunning = false;
};
