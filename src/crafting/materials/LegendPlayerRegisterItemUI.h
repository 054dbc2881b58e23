#pragma once

#include "ui/screens/UIBase.h"

class CardUI;
class Label;
class PlayerBase;

/// A card that fits a slot, small or large, with a mark for the rosters that it stands in.
class LegendPlayerRegisterItemUI : public UIBase {
 public:
  void Describe(Fields& f) override;

  void Apply(const Ptr<PlayerBase>& card, bool isSelected = false);
  int uniqueID() const;
  /// False, after a toast, for a card that is locked or stands in a roster.
  bool CheckSpare() const;

  /// Gets the unique id; only for a card that can be spared.
  Callback<int> onClickCard;

 private:
  void SetRosterState(bool bARoster, bool bBRoster);
  void OnClickCard(int uid);

  Ref<CardUI> cardUI;
  Ref<Object> go_AllRosterGroup, go_RoasterGroup;
  Ref<Label> label_Roster;
};
