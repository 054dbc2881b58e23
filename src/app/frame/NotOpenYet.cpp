#include "app/frame/NotOpenYet.h"

#include "ui/base/MessageUI.h"

void ShowNotOpenYet() { MessageUI::Active(StringId{800001}, {.isActiveBlock = false}); }
