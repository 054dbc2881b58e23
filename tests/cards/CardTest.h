#pragma once

#include "cards/CardManager.h"
#include "cards/PlayerFactory.h"
#include "cards/tables/PlayerTBL.h"
#include "tests/support/Tables.h"

/// `count` cells of one value, each with a comma before it.
inline std::string Cells(int count, int value) {
  std::string text;
  while (count-- > 0) text += "," + std::to_string(value);
  return text;
}

/// A line of the player table: the id, the flags without which the table leaves the row out, and 0 in all other cells.
/// `runs` replaces some of these: each text has the values for one or more cells side by side, and its key is the
/// column of the first.
inline std::string PlayerLine(int playerID, const std::map<int, std::string>& runs) {
  std::vector<std::string> cells(104, "0");
  cells[0] = std::to_string(playerID);
  cells[102] = cells[103] = "1";
  for (const auto& [first, run] : runs) std::ranges::copy(Split(run, ','), cells.begin() + first);
  return Join(cells, ",") + "\n";
}

inline std::vector<int> IdsOf(const CardList& cards) {
  std::vector<int> ids;
  for (const auto& card : cards) ids.push_back(card->uniqueID);
  return ids;
}
