#pragma once

#include "ui/screens/UIBase.h"
#include "user/items/ItemUnit.h"

class Label;
class Sprite;

namespace Unit {
class ItemUnitUI;
}

/// A day of an attendance board with its gift. It gets a stamp when the user has attended it.
class Element_Daily : public UIBase {
 public:
  NESTED_ENUM(State, int, /*the next to attend*/ Open, /*still further ahead*/ Later, Checked,
              /*being stamped*/ Checking,
              /*can't be attended any more*/ Blocked)

  void Describe(Fields& f) override;
  void Apply(int nDay, const ItemUnit& item);
  void SetState(State state);
  /// Colours the strip behind the day's name.
  void SetDayColor(Color color);

  int day = 0;
  ItemUnit gift;
  /// Called when the stamp has landed.
  Callback<> endCheckAnimation;

 private:
  void End_Animation();

  Ref<Label> label_Day;
  Ref<Sprite> sprite_Day;
  Ref<Unit::ItemUnitUI> itemUI;
  Ref<Object> group_Normal, group_Animation, sprite_Block, sprite_Later;
};
