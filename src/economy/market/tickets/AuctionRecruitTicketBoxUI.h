#pragma once

#include "economy/market/AuctionRecords.h"
#include "ui/boxes/PopupUI.h"

class AuctionRecruitTicketTooltipUI;
class Button;
class Label;
class Toggle;

/// Asks which tickets shall pay for a card: the usual ones, by its price, or premium ones, by the player's overall.
class AuctionRecruitTicketBoxUI : public PopupUI {
 public:
  static void Open(const Auction::RecruitTicketInfo& ticket);
  static void Close();

  void Describe(Fields& f) override;

 private:
  NESTED_ENUM(Way, int, PremiumUI, FAUI, Max)

  void Apply();
  void Choose(Way way);
  void OnClickWay(Way way);
  void OnClickPurchase();

  Ref<Label> label_Title;
  std::array<Ref<Toggle>, ToInt(Way::Max)> toggle_Way;
  std::array<Ref<Label>, ToInt(Way::Max)> label_Held, label_Needed;
  Ref<Button> button_Purchase;
  Ref<AuctionRecruitTicketTooltipUI> uiToolTip;

  Auction::RecruitTicketInfo info;
  /// 0 for tickets that can't pay for this card.
  std::array<int, ToInt(Way::Max)> needed{};
  Way way_{};
};
