#pragma once

#include "engine/scene/FieldList.h"
#include "engine/ui/Label.h"
#include "engine/ui/Sprite.h"
#include "ui/screens/UIBase.h"

namespace GameUI {

/// A map of the infield for an overview: the runners, and the batter while he waits at the plate.
class MinimapUI : public UIBase {
 public:
  void Describe(Fields& f) override { FIELDS(widget_Minimap, item_MinimapItem); }
  void Refresh();

 private:
  struct MinimapItemUI {
    Ref<Object> gameObject;
    Ref<Label> label_Stat;
    Ref<Sprite> sprite_Runner, sprite_Batter;
    RECORD_FIELDS(gameObject, label_Stat, sprite_Runner, sprite_Batter)
  };

  Ref<Sprite> widget_Minimap;
  std::vector<MinimapItemUI> item_MinimapItem;
};

}  // namespace GameUI
