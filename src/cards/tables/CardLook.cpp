/*
 * Reads card looks from consecutive table cells, so the order of the cells must match the order of
 * the fields.
 */
#include "cards/tables/CardLook.h"

#include "app/tables/TableReader.h"

LabelOptionInfo ReadLabelOption(const Row& row, int first) {
  auto [name, effect, effectColor, gradation, top, bottom] = row.Ints<6>(first);
  return {.nameColorID = name,
          .effectOption = effect,
          .effColorID = effectColor,
          .isGradation = gradation > 0,
          .topGradationColorID = top,
          .botGradationColorID = bottom};
}

CardLook CardLook::Read(const Row& row, int first) {
  int cell = first;
  auto text = [&] { return row.Text(cell++); };
  auto label = [&] { return ReadLabelOption(row, std::exchange(cell, cell + 6)); };
  // Braces evaluate from left to right, which keeps `cell` in step: 12 texts, four labels from
  // offsets 12, 18, 24 and 30, and a text at 36.
  return {text(), text(), text(), text(),  text(),  text(),  text(),  text(), text(),
          text(), text(), text(), label(), label(), label(), label(), text()};
}
