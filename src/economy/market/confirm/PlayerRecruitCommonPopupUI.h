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

/// A player who joins the team at once, for gold: from a scout, or put together from pieces.
struct NewPlayer {
  StringId title;
  Ptr<PlayerBase> card;
  int64_t gold = 0;
  Text desc;
};

/// The last question before a card changes hands, with the money that it costs or brings.
class PlayerRecruitCommonPopupUI : public PopupUI {
 public:
  /// The user's card at the price that he asks, and the fee for listing it.
  static void OpenRegist(const Auction::DefaultRegistInfo& listing, Callback<> onOk);
  /// What one sold card brings, or all of them.
  static void OpenRecruit(const Auction::DefaultInfo& sold, Callback<> onOk);
  static void OpenRecvAll(const std::vector<Auction::DefaultInfo>& sold, Callback<> onOk);
  /// Lights up the card before it answers `Ok`.
  static void OpenNewPlayer(const NewPlayer& player, Callback<> onOk);
  /// Without an answer: what it asks about is gone.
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
  /// The user has agreed, and the card lights up.
  bool isEffectRunning = false;
};
