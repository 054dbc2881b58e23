#include "crafting/materials/MaterialPlayerConditionRegisterUI.h"

TEMPLATE("Legend/MaterialPlayerConditionRegisterUI", MaterialPlayerConditionRegisterUI)
