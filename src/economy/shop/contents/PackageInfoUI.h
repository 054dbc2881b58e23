#pragma once

#include "economy/items/ItemUnit.h"
#include "ui/screens/UIBase.h"

class Grid;
struct RulePackageData;

/// What a package holds: a few items in large cells, or more in small ones.
class PackageInfoUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  /// A valid bonus follows in a cell of its own. Empty without a package.
  void Apply(const RulePackageData* data, const ItemUnit& bonus = {});

 private:
  Ref<Grid> grid;
  Ref<Object> largeCell, smallCell;
};
