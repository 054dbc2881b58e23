#pragma once

#include "economy/market/AuctionRecords.h"
#include "ui/boxes/PopupUI.h"

class AuctionRecruitTicketTooltipUI;
class Button;
class Label;
class Toggle;

/// Asks with which tickets the user pays for a card: usual ones, whose number depends on its price, or premium ones,
/// whose number depends on the player's overall.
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
  /// How many tickets of each kind the card costs; 0 if that kind can't be used.
  std::array<int, ToInt(Way::Max)> needed{};
  Way way_{};
};
