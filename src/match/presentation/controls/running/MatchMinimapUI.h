#pragma once

#include "engine/ui/Label.h"
#include "engine/ui/Sprite.h"
#include "match/presentation/hosts/PlayScreen.h"

/// Shows where the runners are, and how fast they are, while the ball is in play.
class MatchMinimapUI : public PlayScreen {
 public:
  void Describe(Fields& f) override { FIELDS(widget_Minimap, item_MinimapItem, label_Speed); }
  using PlayScreen::OnUpdate;
  void OnUpdate(StateType) override { Apply(); }

 private:
  bool IsShownIn(StateType state) const override { return state == StateType::Control; }
  void Apply() override;

  Ref<Sprite> widget_Minimap;
  std::vector<Ref<Object>> item_MinimapItem;
  std::vector<Ref<Label>> label_Speed;
};
