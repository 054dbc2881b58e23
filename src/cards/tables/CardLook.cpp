#include "cards/tables/CardLook.h"

#include "app/tables/TableReader.h"

CardLook CardLook::Read(const Row& row, int first) {
  int cell = first;
  auto text = [&] { return row.Text(cell++); };
  auto label = [&] {
    auto [name, effect, effectColor, gradation, top, bottom] = row.Ints<6>(std::exchange(cell, cell + 6));
    return LabelOptionInfo{.nameColorID = name,
                           .effectOption = effect,
                           .effColorID = effectColor,
                           .isGradation = gradation > 0,
                           .topGradationColorID = top,
                           .botGradationColorID = bottom};
  };
  return {text(), text(), text(), text(),  text(),  text(),  text(),  text(), text(),
          text(), text(), text(), label(), label(), label(), label(), text()};
}
