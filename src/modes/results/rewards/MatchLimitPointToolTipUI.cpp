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

void MatchLimitPointToolTipUI::Apply(int modeType, int level, bool isShown) {
  goPool->Remove(grid->object());
  auto limits = MyPlayerPlaypointTBL::GetRecord(modeType, level);
  for (const MyPlayerPlaypointData* limit : limits)
    goPool->AddChild(grid->object())->Get<MatchLimitMaxPointItemUI>()->Apply(limit);
  if (!limits.empty()) FitBackgrounds(Count(limits));
  SetActiveInfo(isShown);
}

void MatchLimitPointToolTipUI::FitBackgrounds(int rowCount) {
  // The height of a row, and by how much each background is taller than all rows together.
  constexpr float kRow = 22.5f;
  constexpr int kFrame = 53, kInsideOfFrame = 48, kTable = 13, kLineBetweenColumns = -22;
  int rows = TruncToInt(kRow * rowCount);
  sprite_YelloBg->SetHeight(rows + kFrame);
  sprite_GrayBg->SetHeight(rows + kInsideOfFrame);
  sprite_ShadowBg->SetHeight(rows + kTable);
  sprite_LabelBg->SetHeight(rows + kLineBetweenColumns);
}
