#pragma once

#include "ui/screens/UIBase.h"
#include "user/items/ItemUnit.h"

class Grid;
struct RulePackageData;

/// The contents of a package: a few items in large cells, or more in small ones.
class PackageInfoUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  /// Shows a valid bonus in a cell of its own. Shows nothing if `data` is null.
  void Apply(const RulePackageData* data, const ItemUnit& bonus = {});

 private:
  Ref<Grid> grid;
  Ref<Object> largeCell, smallCell;
};
