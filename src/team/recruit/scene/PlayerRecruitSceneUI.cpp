#include "team/recruit/scene/PlayerRecruitSceneUI.h"

#include "engine/layout/Template.h"

TEMPLATE("PlayerRecruit/PlayerRecruitSceneUI", PlayerRecruitSceneUI)
