#include "social/attendance/Event7DayDailyCheckUI.h"

COMPONENT(Event7DayDailyCheckUI)
