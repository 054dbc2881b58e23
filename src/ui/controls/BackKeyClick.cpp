/*
 * Holds the back key while enabled, and turns it into a click unless something above this object
 * takes it.
 */
#include "ui/controls/BackKeyClick.h"

#include "engine/ui/BackKey.h"
#include "engine/ui/TouchArea.h"
#include "ui/screens/MainUI.h"

COMPONENT(BackKeyClick)

void BackKeyClick::OnEnable() {
  Input::GrabBackKey({&grab_.emplace(), [this] {
                        if (!MainUI::ShutsAbove(object())) object().Get<TouchArea>()->onClick.Raise(object());
                      }});
}
