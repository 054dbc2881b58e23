#include "crafting/select/ProductionSelectSceneUI.h"

#include "engine/scene/FieldList.h"

TEMPLATE("Legend/ProductionSelectSceneUI", ProductionSelectSceneUI)

void ProductionSelectSceneUI::Describe(Fields& f) {
  f("OnClickLegend", this, [this] { onClickLegend(); });
  f("OnClickNewCard", this, [this] { onClickNewCard(); });
  f("OnClickMyPlayer", this, [this] { onClickMyPlayer(); });
}
