/*
 * Registers the component, whose methods are inline in its header.
 */
#include "social/missions/packages/MissionPackageBoxUI.h"

COMPONENT(MissionPackageBoxUI)
