#pragma once

#include "ui/look/LabelOptionData.h"

class Row;

/// Reads six cells.
LabelOptionInfo ReadLabelOption(const Row& row, int first);

/// The art and the name styles of a card's faces, as its kind or its awakening gives them.
struct CardLook {
  /// Reads 37 cells.
  static CardLook Read(const Row& row, int first);

  std::string szYearIconLarge, szYearIconSmall, szLargeBottomBar, szSmallBottomBar;
  std::string frontKindDeco, smallKindDeco, backKindDeco, frontBG, smallBG, backBG;
  std::string frontEffectTemplate, smallEffectTemplate;
  LabelOptionInfo frontLabel, backLabel, smallLabel, listItemLabel;
  std::string iconName64;
};
