#include "crafting/monster/list/MonsterMainSceneUI.h"

#include "app/text/TextUtility.h"
#include "crafting/monster/MonsterManager.h"
#include "crafting/widgets/CraftCardUI.h"
#include "engine/ui/WrapContent.h"
#include "team/recipes/Production.h"

TEMPLATE("Monster/MonsterMainSceneUI", MonsterMainSceneUI)

using namespace Manage::Utility;

namespace {

CraftCardRow RowOf(const MonsterMaterialInfo& card) {
  constexpr StringId kCrafted{823709}, kMaterialsReady{823707};
  CraftCardRow row{.playerID = card.playerID, .progress = 1, .isComplete = card.isReward};
  int there = card.GetRegisterCount(), total = card.GetTotalMaterialCount();
  if (!card.isReward && total > 0) row.progress = float(there) / float(total);
  row.hasNotice = !card.isReward && Production::HasNamedCard(card.lstPlayer);
  row.status = card.isReward ? GetString(kCrafted) : GetStringFormat(kMaterialsReady, TruncToInt(row.progress * 100));
  return row;
}

}  // namespace

void MonsterMainSceneUI::Describe(Fields& f) { FIELD(grid); }

void MonsterMainSceneUI::Init() { grid->onFill = {this, &MonsterMainSceneUI::Fill}; }

void MonsterMainSceneUI::Apply() { grid->SetCount(Count(MonsterManager::Inst().lstData)); }

void MonsterMainSceneUI::Fill(Object& cell, int /*place*/, int index) {
  const MonsterMaterialInfo& card = At(MonsterManager::Inst().lstData, index);
  cell.name = Format("Entry{0}", index);
  auto open = [this, type = card.eventType, id = card.monsterID] { onClickMonsterCard(type, id); };
  cell.Get<CraftCardUI>()->Apply(RowOf(card), {this, open});
}
