/*
 * On every update, puts each runner's marker at his place on the map and writes his speed in the
 * label of the same index. `Match::Minimap` decides who is shown and where.
 */
#include "match/presentation/controls/running/MatchMinimapUI.h"

#include "app/text/TextUtility.h"
#include "match/actors/Player.h"
#include "match/presentation/controls/running/Minimap.h"
#include "ui/screens/UIUtil.h"

COMPONENT(MatchMinimapUI)

void MatchMinimapUI::Apply() {
  constexpr StringId kSpeed{910135};
  using namespace Match::Minimap;
  Vec2 size{widget_Minimap->width(), widget_Minimap->height()};
  for (int marker = 0; marker < Count(item_MinimapItem); ++marker) {
    Ref<Match::Player> runner = PlayerOf(marker);
    item_MinimapItem[marker]->SetActive(IsShowRunner(runner));
    // `PlayerOf` may give null, and the lines below dereference the runner.
    if (!IsShowRunner(runner)) continue;
    item_MinimapItem[marker]->localPosition = PlaceOf(*runner, size);
    UIUtil::SetLabel(AtOrEmpty(label_Speed, marker),
                     Manage::Utility::GetStringFormat(kSpeed, RoundToInt(SpeedOf(*runner))));
  }
}
