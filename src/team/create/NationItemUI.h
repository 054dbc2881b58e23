#pragma once

#include "engine/ui/TouchArea.h"

class Sprite;
struct TeamNationData;

/// One flag in a list of nations to choose from.
class NationItemUI : public Component, public TouchListener {
 public:
  void Describe(Fields& f) override;
  void AddCompanions() override { object().GetOrAdd<TouchArea>(); }

  void Apply(const TeamNationData& row);
  /// Marks the flag if it is that nation's.
  void SetSelect(int nationID);
  void OnClick() override;

  Ptr<const TeamNationData> data;
  /// Called with the nation's id.
  Callback<int> onclick;

 private:
  Ref<Sprite> sprite_nation;
  Ref<Object> select;
};
