/*
 * Switches a card's touches on or off through the touch area on its own object.
 */
#include "cards/widgets/TouchCard.h"

#include "engine/ui/TouchArea.h"
#include "ui/screens/UIUtil.h"

void TouchCard::SetEnableCollider(bool isActive) { UIUtil::SetEnable(touchArea(), isActive); }

Ref<TouchArea> TouchCard::touchArea() const { return object().Get<TouchArea>(); }
