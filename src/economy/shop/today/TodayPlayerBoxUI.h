#pragma once

#include "ui/screens/UIBase.h"

class DraftSlotUI;
class DualCardItem;
class Label;
class PlayerBase;
class TodayPlayerItemUI;
class TriggerBtnUI;
class WithdrawalButton;
struct GoodsData;

/// The cards on offer today, of which a purchase brings one. Other players can be had for diamonds or for an advert.
/// Before each of these the server is asked whether the cards are still the same.
class TodayPlayerBoxUI : public UIBase {
 public:
  static void Open(const Ptr<GoodsData>& goods);
  // These act on a box that is open.
  static void Close();
  /// Other players have come.
  static void Refresh();
  /// The cards are still the same.
  static void SuccessPlayerListCheck();
  static void RefreshPurchase(int playerID, uint8_t playStyle);

  void Describe(Fields& f) override;
  void Init() override;
  bool Shuts() override;

  void OnClickPurchase();
  void OnClickRefreshDIA();
  void OnClickRefreshAD();
  void OnCardCheck();
  void OnClose() { Shuts(); }

 protected:
  void OnUpdate() override;

 private:
  /// What the user is about to do; `Complete` shows the card that he got.
  NESTED_ENUM(State, int, Default, Refresh_DIA, Refresh_AD, Complete)

  static Ref<TodayPlayerBoxUI> Shown();
  void Apply(const Ptr<GoodsData>& goods);
  void SetState(State state);
  void ShowRefreshCosts();
  void OnClickCard(const Ptr<PlayerBase>& card);
  void OnChecked();
  void RequestOthers(bool isCommercial);
  void ShowBought(const Ptr<PlayerBase>& card);

  Ref<Object> go_MainGroup, go_RefreshGroup, go_CompleteGroup, go_SelectObj, go_DIA_BTN, go_AD_BTN;
  std::vector<Ref<TodayPlayerItemUI>> lstItemUI;
  Ref<DualCardItem> dualCard;
  Ref<DraftSlotUI> completeItemUI;
  Ref<Label> label_RemainTime, label_Btn3_Price;
  /// On the button, and once more on the one that confirms it.
  std::vector<Ref<TriggerBtnUI>> refreshCosts;
  std::vector<Ref<Label>> refreshCounts;
  Ref<WithdrawalButton> group_Withdrawal;
  Ptr<GoodsData> goods;
  State state = State::Default;
};
