#pragma once

#include "engine/scene/Component.h"
#include "user/items/ItemUnit.h"

class Label;

/// A row of reward items with their tool tips, or a notice if there are none.
class RewardRowUI : public Component {
 public:
  void Describe(Fields& f) override;
  /// Shows the rewards, and skips invalid ones.
  void Apply(std::span<const ItemUnit> items);

  /// The text that shows if there are no rewards.
  StringId emptyId{911163};

 private:
  Ref<Object> goItems;
  /// The cell that is copied for each item.
  Ref<Object> cell;
  Ref<Label> label_Empty;
};
