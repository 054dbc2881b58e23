#include "economy/shop/special/MonthlyServiceBoxUI.h"

COMPONENT(MonthlyServiceBoxUI)
