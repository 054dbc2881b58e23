#pragma once

#include "cards/PlayerEnums.h"

class CardUI;

/// An aid for artists: a click shows a made-up card on all three faces.
class AwakeningCardSample : public Component {
 public:
  void Describe(Fields& f) override;
  void OnClick();

  int cardID = 0, enchant = 10, rank = 3, skillUID = 340517;
  bool isAwakening = false, isLock = false, isCondition = false;
  ConditionState condition = ConditionState::Normal;
  PlayStyle playStyle = PlayStyle::RED;

 private:
  Ref<CardUI> frontCard, backCard, smallCard;
};
