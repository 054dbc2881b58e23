#include "modes/season/records/SeasonMainRecordUI.h"

#include "engine/layout/Template.h"

TEMPLATE("Season/SeasonMainRecordUI", SeasonMainRecordUI)
