/*
 * Ties the costume tab's class to its layout template.
 */
#include "crafting/myplayer/creation/CostumeSettingUI.h"

TEMPLATE("Legend/MyPlayer/CostumeSettingUI", CostumeSettingUI)
