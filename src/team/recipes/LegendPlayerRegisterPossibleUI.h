#pragma once

#include "cards/PlayerBase.h"
#include "ui/screens/UIBase.h"

class ScrollView;
class WrapContent;

/// A list of cards from which the user chooses one to give up. Cards in no roster come first, from the lowest overall
/// to the highest.
class LegendPlayerRegisterPossibleUI : public UIBase {
 public:
  static constexpr int kNoCard = -1;

  void Describe(Fields& f) override;
  void Init() override;

  void Apply(CardList cards);
  int selectPlayerUID() const { return selectPlayerUID_; }

  /// Called when the choice changes; true if a card is chosen.
  Callback<bool> onSelect;

 private:
  void SetWrapContent(Object& cell, int wrapIndex, int realIndex);
  void OnClickCard(int uid);

  Ref<ScrollView> scrollUI;
  Ref<WrapContent> wrapContent;
  CardList lstPlayerBase;
  int selectPlayerUID_ = kNoCard;
};
