#pragma once

#include "economy/market/AuctionRecords.h"
#include "ui/screens/UIBase.h"

class Button;
class Label;
namespace Unit {
class ScrollViewUI;
}

/// The prices that other users ask for the same player. Shows one grade at a time: an enchant level or a rank.
class AuctionRegistSamePlayerListUI : public UIBase {
 public:
  using Offers = std::vector<Auction::DefaultInfo>;

  void Describe(Fields& f) override;
  /// Begins with the grade of `card`.
  void Apply(Offers offers, const Auction::DefaultInfo& card);

 private:
  /// Grades 0 to 10 are enchant levels, those above are ranks.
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
