/*
 * Turns table rows into badge recipes, links them into a tree and finds the lines drawn between
 * them. ReadRow only knows the parents of a badge, so Load has SetChilde derive the children
 * afterwards. The lookups and GetPath then search the loaded rows.
 */
#include "cards/recipes/TeamAbilityCreateTBL.h"

#include "cards/recipes/PlayerMaterialCells.h"

TABLE(TeamAbilityCreateTBL)

using Recipe = TeamAbilityCreateData;

Recipe TeamAbilityCreateTBL::ReadRow(const Row& row) {
  Recipe recipe{.teamAbilityID = row.Int(0),
                .teamAbilityType = row.Int(1),
                .column = row.Int(2),
                .row = row.Int(3),
                .parentID = row.Ints<Recipe::treeCount>(4),
                .completeTime = row.Int(8),
                .playerDatas = ReadPlayerMaterials(row, 17, Recipe::playerCount)};
  // Each trophy takes two cells, so the four fill cells 9 to 16, right before the player slots at
  // 17: slot 3 reads 15 and 16.
  for (int slot = 0; slot < Recipe::trophyCount; ++slot)
    recipe.trophyDatas[slot] = {row.Int(9 + 2 * slot), row.Int(10 + 2 * slot)};
  return recipe;
}

bool TeamAbilityCreateTBL::Load() {
  bool isLoaded = KeyedTable::Load();
  // Has to follow the base's Load, because a parent may stand further down in the table than its
  // child.
  SetChilde();
  return isLoaded;
}

void TeamAbilityCreateTBL::SetChilde() {
  for (const Recipe& child : *lstData) {
    for (int id : child.parentID) {
      // The first empty parent slot ends the list; ids behind it are not read.
      if (id == Recipe::kNoBadge) break;
      Recipe* parent = FindIf(*lstData, [&](const Recipe& recipe) { return recipe.teamAbilityID == id; });
      // A parent id without a recipe is passed over, and so is a child for which the parent has no
      // empty slot left.
      int* free = parent ? FindIf(parent->childeID, [](int slot) { return slot == Recipe::kNoBadge; }) : nullptr;
      if (free) *free = child.teamAbilityID;
    }
  }
}

const Recipe* TeamAbilityCreateTBL::GetDataByPlayerID(int playerID) {
  auto names = [&](const PlayerMaterialData& slot) { return slot.playerID == playerID; };
  // The check keeps an id of 0 or less from matching slots that hold the same value.
  return FindRow([&](const Recipe& recipe) { return playerID > 0 && FindIf(recipe.playerDatas, names); });
}

int TeamAbilityCreateTBL::maxRow() { return Rows().empty() ? 0 : std::ranges::max(Rows(), {}, &Recipe::row).row; }

std::vector<TreePosition> TeamAbilityCreateTBL::GetPath(const Recipe& parent, const Recipe& child) {
  const TreePosition start = parent.treePosition(), end = child.treePosition();
  auto isFree = [&](TreePosition cell) {
    auto blocks = [&](const Recipe& recipe) {
      return recipe.treePosition() == cell && FamilyOf(recipe.teamAbilityID) == FamilyOf(parent.teamAbilityID);
    };
    // The end is tested first, since the child itself stands there and would block it.
    return cell == end || (cell.row <= end.row && cell.column >= 0 && cell.column < kTreeColumns && !FindRow(blocks));
  };

  // Breadth-first search: `cameFrom` holds the cell before each one reached and also marks it as
  // visited. `emplace` fails for a known cell, so the first and therefore shortest way to it
  // stays.
  std::map<TreePosition, TreePosition> cameFrom;
  for (std::deque open{start}; !open.empty() && !cameFrom.contains(end); open.pop_front()) {
    for (DirectionType way : {DirectionType::Dir_D, DirectionType::Dir_L, DirectionType::Dir_R}) {
      TreePosition next = open.front().Next(way);
      if (isFree(next) && cameFrom.emplace(next, open.front()).second) open.push_back(next);
    }
  }
  std::vector<TreePosition> path;
  // Walks back from the child. If the search never reached it, the loop ends at once and the path
  // stays empty.
  for (TreePosition cell = end; cell != start && cameFrom.contains(cell); cell = cameFrom[cell]) path.push_back(cell);
  return path;
}
