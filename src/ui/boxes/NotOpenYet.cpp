/*
 * Shows one fixed text as a toast with its block sprite off.
 */
#include "ui/boxes/NotOpenYet.h"

#include "ui/boxes/MessageUI.h"

void ShowNotOpenYet() { MessageUI::Active(StringId{800001}, {.isActiveBlock = false}); }
