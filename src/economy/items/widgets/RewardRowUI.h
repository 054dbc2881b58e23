#pragma once

#include "economy/items/ItemUnit.h"
#include "engine/scene/Component.h"

class Label;

/// A row of reward items with their tool tips, or a notice when there is none.
class RewardRowUI : public Component {
 public:
  void Describe(Fields& f) override;
  /// Items that are not valid take no room.
  void Apply(std::span<const ItemUnit> items);

  /// The notice.
  StringId emptyId{911163};

 private:
  Ref<Object> goItems;
  /// An item cell.
  Ref<Object> cell;
  Ref<Label> label_Empty;
};
