#pragma once

#include "team/recruit/scouting/Scouter.h"
#include "ui/screens/UIBase.h"

class Button;
class DualCardItem;
class Label;

/// A player whom a scout has found, with his price. A tap turns his card over.
class ScoutPlayerListItem : public UIBase {
 public:
  void Describe(Fields& f) override;
  /// Hides itself for an unknown player.
  void Apply(const ScouterPlayer& player);

  /// Called with the player's number in the report.
  Callback<int> onClickRecruit;

 private:
  void OnClickRecruit() { onClickRecruit(playerIndex); }

  Ref<DualCardItem> card;
  Ref<Label> label_Price;
  Ref<Button> button_Recruit;
  Ref<Object> go_EffScoutOpen;
  int playerIndex = 0;
};
