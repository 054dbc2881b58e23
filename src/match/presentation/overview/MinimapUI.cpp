#include "match/presentation/overview/MinimapUI.h"

#include "match/actors/Player.h"
#include "match/presentation/controls/running/Minimap.h"
#include "match/running/PlayerAIAttack.h"
#include "ui/screens/UIUtil.h"

namespace GameUI {

TEMPLATE("GamePlay/Overview/MinimapUI", MinimapUI)

void MinimapUI::Refresh() {
  using namespace Match::Minimap;
  for (int marker = 0; marker < Count(item_MinimapItem); ++marker) {
    const MinimapItemUI& item = item_MinimapItem[marker];
    Ref<Match::Player> player = PlayerOf(marker);
    bool isAtPlate = marker == kBatter && player && player->aiAttack() &&
                     player->aiAttack()->GetActionStatus() <= AttackStatus::wait;
    item.gameObject->SetActive(isAtPlate || IsShowRunner(player));
    if (!item.gameObject->activeSelf()) continue;
    UIUtil::SetActive(item.sprite_Batter, isAtPlate);
    UIUtil::SetActive(item.sprite_Runner, !isAtPlate);
    UIUtil::SetActive(UIUtil::SetLabel(item.label_Stat, std::to_string(RoundToInt(SpeedOf(*player)))), !isAtPlate);
    item.gameObject->localPosition =
        isAtPlate ? Vec3(0) : PlaceOf(*player, {widget_Minimap->width(), widget_Minimap->height()});
  }
}

}  // namespace GameUI
