#pragma once

#include "engine/ui/TouchArea.h"
#include "ui/screens/UIBase.h"

class Label;
class Sprite;

/// An entry of a drop-down list; it handles the clicks of its own object.
class DropBoxListUI : public UIBase, public TouchListener {
 public:
  void Describe(Fields& f) override;
  void AddCompanions() override { object().GetOrAdd<TouchArea>(); }
  void OnClick() override { onClick(index, stringID); }

  void Apply(int textID, int position, bool isActive);
  void ActiveSelectBox(bool isActive);

  int index = 0, stringID = 0;
  /// Called with the entry's index and its string id.
  Callback<int, int> onClick;

 private:
  Ref<Sprite> sprite_SelectBox;
  Ref<Label> label_Desc;
};
