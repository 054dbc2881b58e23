#pragma once

#include "engine/ui/Arranger.h"

/// Puts its shown children into columns and rows. A column is as wide as its widest child, and a row as high as its
/// highest.
class Table : public Arranger {
 public:
  void Describe(Fields& f) override;
  std::optional<float> ContentSize(int axis) override;
  void PlaceChildren(int axis) override;

  /// 0 puts all into one row.
  int columns = 0;

 private:
  int LineOf(int position, int axis) const;
  std::vector<float> LineSizes(int axis) const;
};
