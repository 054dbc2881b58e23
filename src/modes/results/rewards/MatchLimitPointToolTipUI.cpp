#include "modes/results/rewards/MatchLimitPointToolTipUI.h"

#include "app/helpers/GameObjectPool.h"
#include "crafting/myplayer/tables/MyPlayerPlaypointTBL.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Grid.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Match/MatchLimitMaxPointItem", MatchLimitMaxPointItemUI)
TEMPLATE("Match/MatchLimitPointToolTipUI", MatchLimitPointToolTipUI)

void MatchLimitMaxPointItemUI::Describe(Fields& f) { FIELDS(label_Record, label_MaxPoint); }

void MatchLimitMaxPointItemUI::Apply(const MyPlayerPlaypointData* data) {
  UIUtil::SetLabel(label_Record,
                   data ? Text(MyPlayerPlaypointTBL::GetStringID(data->modeType, data->recordType)) : "-");
  UIUtil::SetLabel(label_MaxPoint, data ? std::to_string(data->maxPlayPoint) : "-");
}

void MatchLimitPointToolTipUI::Describe(Fields& f) {
  HeldToolTipUI::Describe(f);
  FIELDS(sprite_YelloBg, sprite_GrayBg, sprite_ShadowBg, sprite_LabelBg, grid, goTemplate);
}

void MatchLimitPointToolTipUI::Init() {
  if (!goPool) goPool = GameObjectPool::MakeComponent(object(), goTemplate, 15, 1);
}

void MatchLimitPointToolTipUI::Apply(int type, int level, bool bActive) {
  goPool->Remove(grid->object());
  auto limits = MyPlayerPlaypointTBL::GetRecord(type, level);
  for (const MyPlayerPlaypointData* limit : limits)
    goPool->AddChild(grid->object())->Get<MatchLimitMaxPointItemUI>()->Apply(limit);
  if (!limits.empty()) FitBackgrounds(Count(limits));
  SetActiveInfo(bActive);
}

void MatchLimitPointToolTipUI::FitBackgrounds(int rowCount) {
  int rows = 22 * rowCount + rowCount / 2;
  for (const auto& [sprite, more] :
       {std::pair{sprite_LabelBg, -22}, {sprite_ShadowBg, 13}, {sprite_GrayBg, 48}, {sprite_YelloBg, 53}}) {
    if (sprite) sprite->SetHeight(rows + more);
  }
}
