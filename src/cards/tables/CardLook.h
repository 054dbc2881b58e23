#pragma once

#include "ui/look/LabelOptionData.h"

class Row;

/// Reads a label's colours and effects from six cells, the first of which is `first`.
LabelOptionInfo ReadLabelOption(const Row& row, int first);

/// The art and the name styles of a card's faces. They depend on the card's kind, and on whether it is awakened.
struct CardLook {
  /// Reads 37 cells, beginning with cell `first`.
  static CardLook Read(const Row& row, int first);

  std::string szYearIconLarge, szYearIconSmall, szLargeBottomBar, szSmallBottomBar;
  std::string frontKindDeco, smallKindDeco, backKindDeco, frontBG, smallBG, backBG;
  std::string frontEffectTemplate, smallEffectTemplate;
  LabelOptionInfo frontLabel, backLabel, smallLabel, listItemLabel;
  std::string iconName64;
};
