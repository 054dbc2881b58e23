/*
 * Ties the MaterialPlayerConditionRegisterUI class to its template path.
 */
#include "team/materials/MaterialPlayerConditionRegisterUI.h"

TEMPLATE("Legend/MaterialPlayerConditionRegisterUI", MaterialPlayerConditionRegisterUI)
