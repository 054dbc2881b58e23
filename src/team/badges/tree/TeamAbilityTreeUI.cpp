/*
 * Fills a fixed grid of items with the badges of one type and draws the lines between them. `Init`
 * creates the items once for both types, and `Apply` gives them new badges each time. The lines
 * are rebuilt only when the type changes, but their light is updated on each call, since a badge
 * may have been completed in between.
 */
#include "team/badges/tree/TeamAbilityTreeUI.h"

#include "cards/recipes/TeamAbilityCreateTBL.h"
#include "cards/rosters/TeamAbilityTBL.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Grid.h"
#include "engine/ui/ScrollView.h"
#include "team/badges/TeamAbilityLineTBL.h"
#include "team/badges/tree/TeamAbilityItem.h"
#include "team/badges/tree/TeamAbilityTreeLine.h"

TEMPLATE("TeamManage/TeamAbility/TeamAbilityTreeUI", TeamAbilityTreeUI)

static const TeamAbilityData* BadgeAt(TeamAbilityType type, TreePosition cell) {
  // A cell without a recipe gives null, which leaves its item blank.
  const auto* recipe = TeamAbilityCreateTBL::FindRow([&](const TeamAbilityCreateData& each) {
    return FamilyOf(each.teamAbilityID) == type && each.treePosition() == cell;
  });
  return recipe ? TeamAbilityTBL::Find(recipe->teamAbilityID) : nullptr;
}

void TeamAbilityTreeUI::Describe(Fields& f) { FIELDS(scrollVeiw, grid, go_Lines, itemPrefab, linePrefab); }

void TeamAbilityTreeUI::Init() {
  for (int left = TeamAbilityCreateTBL::maxRow() * kTreeColumns; left > 0; --left) {
    treeDatas.push_back(Instantiate(itemPrefab, grid->object())->Get<TeamAbilityItem>());
    // The lambda reads `onClickItem` at the time of the tap, because the screen sets it only after
    // `Init`.
    treeDatas.back()->onClick = {this, [this] { onClickItem(); }};
  }
}

void TeamAbilityTreeUI::Apply(TeamAbilityType type) {
  SetTree(type);
  // `curType` starts as `None`, so the first call for batters or pitchers builds the lines too.
  if (std::exchange(curType, type) != type) {
    SetLine(type);
    scrollVeiw->ResetPosition();
  }
  for (const auto& line : lstTreeLine) line->Refresh();
}

void TeamAbilityTreeUI::SetTree(TeamAbilityType type) {
  // Cells run row after row: with four columns, cell 6 would be row 1, column 2.
  for (int cell = 0; cell < Count(treeDatas); ++cell)
    treeDatas[cell]->Apply(BadgeAt(type, {cell / kTreeColumns, cell % kTreeColumns}));
}

void TeamAbilityTreeUI::SetLine(TeamAbilityType type) {
  go_Lines->DestroyChildren();
  // Goes together with destroying the children; otherwise `Apply` would refresh lines that are
  // gone.
  lstTreeLine.clear();
  for (const TeamAbilityLineData* piece : TeamAbilityLineTBL::GetDataByPlayerType(type)) {
    lstTreeLine.push_back(Instantiate(linePrefab, go_Lines)->Get<TeamAbilityTreeLine>());
    lstTreeLine.back()->Apply(*piece, {grid->cellWidth, grid->cellHeight});
  }
}
