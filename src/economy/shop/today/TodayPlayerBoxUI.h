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

/// The players on offer today. A purchase brings one of them. The user can also have them replaced, for diamonds or an
/// advert. Before a purchase or a replacement, the server is asked whether the players are still the same.
class TodayPlayerBoxUI : public UIBase {
 public:
  static void Open(const Ptr<GoodsData>& goods);
  // These do nothing if the box is closed.
  static void Close();
  /// Shows the new players after they have been replaced.
  static void Refresh();
  /// Goes on with what the user wanted, because the players are still the same.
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
  /// What the user is about to do; `Complete` shows the card that they have got.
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
  /// The price of replacing the players, on the button that asks for it and on the one that confirms it.
  std::vector<Ref<TriggerBtnUI>> refreshCosts;
  std::vector<Ref<Label>> refreshCounts;
  Ref<WithdrawalButton> group_Withdrawal;
  Ptr<GoodsData> goods;
  State state = State::Default;
};
