#pragma once

#include "cards/PlayerBase.h"
#include "ui/screens/UIBase.h"

class ScrollView;
class WrapContent;

/// A list of cards of which the user picks one to give up; those that he can best spare come first.
class LegendPlayerRegisterPossibleUI : public UIBase {
 public:
  static constexpr int kNoCard = -1;

  void Describe(Fields& f) override;
  void Init() override;

  void Apply(CardList cards);
  int selectPlayerUID() const { return selectPlayerUID_; }

  /// Whether a card is picked now.
  Callback<bool> onSelect;

 private:
  void SetWrapContent(Object& cell, int wrapIndex, int realIndex);
  void OnClickCard(int uid);

  Ref<ScrollView> scrollUI;
  Ref<WrapContent> wrapContent;
  CardList lstPlayerBase;
  int selectPlayerUID_ = kNoCard;
};
