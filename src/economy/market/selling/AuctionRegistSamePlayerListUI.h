#pragma once

#include "economy/market/AuctionRecords.h"
#include "ui/screens/UIBase.h"

class Button;
class Label;
namespace Unit {
class ScrollViewUI;
}

/// What others ask for the same player, one grade at a time.
class AuctionRegistSamePlayerListUI : public UIBase {
 public:
  using Offers = std::vector<Auction::DefaultInfo>;

  void Describe(Fields& f) override;
  /// Starts with the grade of `card`.
  void Apply(Offers offers, const Auction::DefaultInfo& card);

 private:
  /// Enchants from 0 to 10, then the ranks above.
  void ShowGrade(int grade);
  void OnClickUp();
  void OnClickDown();

  Ref<Unit::ScrollViewUI> uiScrollView;
  Ref<Button> button_Up, button_Down;
  Ref<Label> label_Grade;
  Ref<Object> goListNone;

  Offers offers_;
  int grade_ = 0;
};
