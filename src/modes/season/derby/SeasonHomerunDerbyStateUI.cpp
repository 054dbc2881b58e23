/*
 * Registers the derby's home panel as a component for layouts.
 */
#include "modes/season/derby/SeasonHomerunDerbyStateUI.h"

#include "engine/layout/Template.h"

COMPONENT(SeasonHomerunDerbyStateUI)
