#pragma once

#include "ui/screens/UIBase.h"

class CardUI;
class Label;
class PlayerBase;

/// A card that fits a slot of a recipe, shown small or large, with a mark if it is in a roster.
class LegendPlayerRegisterItemUI : public UIBase {
 public:
  void Describe(Fields& f) override;

  void Apply(const Ptr<PlayerBase>& card, bool isSelected = false);
  int uniqueID() const;
  /// False for a card that is locked or in a roster; then a toast tells the user.
  bool CheckSpare() const;

  /// Gets the card's unique id. Not called for cards that are locked or in a roster.
  Callback<int> onClickCard;

 private:
  void SetRosterState(bool bARoster, bool bBRoster);
  void OnClickCard(int uid);

  Ref<CardUI> cardUI;
  Ref<Object> go_AllRosterGroup, go_RoasterGroup;
  Ref<Label> label_Roster;
};
