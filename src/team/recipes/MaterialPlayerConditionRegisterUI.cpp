/*
 * Ties the widget to its template; its methods are inline in the header.
 */
#include "team/recipes/MaterialPlayerConditionRegisterUI.h"

TEMPLATE("Legend/MaterialPlayerConditionRegisterUI", MaterialPlayerConditionRegisterUI)
