/*
 * Registers the recruit scene's UI class under its template path.
 */
#include "economy/market/scene/PlayerRecruitSceneUI.h"

#include "engine/layout/Template.h"

TEMPLATE("PlayerRecruit/PlayerRecruitSceneUI", PlayerRecruitSceneUI)
