#include "social/attendance/EventDailyCheckUI.h"

COMPONENT(EventDailyCheckUI)
