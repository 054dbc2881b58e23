/*
 * Keeps the callback and its argument, so that every later click uses them again.
 */
#include "ui/controls/UIEventComponent.h"

COMPONENT(UIEventComponent)

void UIEventComponent::AddClickAction(Callback<std::any> action, std::any arg) {
  onClick = std::move(action);
  clickarg = std::move(arg);
}
